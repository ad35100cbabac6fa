/** A quiet background, 300 units wide and 400 high; the number varies its colours. */
export type Scene = (turn: number) => string;

const walls = [
  ['#f9e4da', '#f3c9b8', '#fff3ea'],
  ['#e3ecf5', '#c5d5e6', '#f5f9fc'],
  ['#e6efe4', '#c8dac5', '#f7fbf5'],
  ['#f3e6f0', '#dcc3d8', '#fdf6fb'],
  ['#f8ecd2', '#ecd4a4', '#fffaed'],
  ['#dfeeee', '#b9d6d6', '#f3fafa'],
] as const;

const wallOf = (turn: number) => walls[turn % walls.length] ?? walls[0];

const gradient = (id: string, from: string, to: string) =>
  `<defs><linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>`;

const sheet = (fill: string) => `<rect width="300" height="400" fill="${fill}"/>`;

const studio: Scene = (turn) => {
  const [wall, shade, light] = wallOf(turn);
  return `${gradient('studio', light, wall)}${sheet('url(#studio)')}<circle cx="150" cy="205" r="128" fill="${shade}" opacity=".55"/><circle cx="150" cy="205" r="98" fill="${light}" opacity=".5"/>`;
};

const sea: Scene = (turn) => {
  const sky = ['#fde3cf', '#d9ecf7', '#f9dbe0'][turn % 3];
  const boat = 30 + (turn % 4) * 8;
  return `${gradient('sea', sky ?? '', '#fff6ea')}${sheet('url(#sea)')}<circle cx="232" cy="112" r="30" fill="#fff" opacity=".75"/><path d="M0 190c40-14 70-14 110-4s90 8 190-6v220H0z" fill="#a9c6cf"/><path d="M0 236c60-10 120 6 180 0s90-8 120-4v168H0z" fill="#8fb4c0"/><path d="M${boat} 196h38l-7 10h-24z" fill="#fff"/><path d="M${boat + 18} 160v32h-17zM${boat + 21} 168v24h13z" fill="#fff" opacity=".9"/><path d="M84 92q7-8 13 0q7-8 13 0M118 74q5-6 10 0q5-6 10 0" stroke="#7d97a3" stroke-width="2" stroke-linecap="round"/>`;
};

const hills: Scene = (turn) => {
  const sky = ['#fbeed6', '#e4eff6', '#fbe4dc'][turn % 3];
  return `${gradient('hills', sky ?? '', '#fffaf2')}${sheet('url(#hills)')}<circle cx="66" cy="104" r="26" fill="#fff" opacity=".8"/><path d="M0 210 70 138l46 44 52-66 132 104v180H0z" fill="#c4d2cf"/><path d="M0 250c50-34 96-34 150-10s104 16 150-14v174H0z" fill="#a5bfae"/><path d="M0 300c70-30 150-26 300-6v106H0z" fill="#8eae99"/><path d="m30 262 12-40 12 40zM246 250l13-46 13 46zM270 262l9-32 9 32z" fill="#7b9d88"/>`;
};

const room: Scene = (turn) => {
  const [wall, shade, light] = wallOf(turn + 2);
  return `${sheet(wall)}<rect x="22" y="42" width="92" height="132" rx="4" fill="#fff"/><path d="M28 48h37v57H28zM71 48h37v57H71zM28 111h37v57H28zM71 111h37v57H71z" fill="#d6e9f2"/><path d="M28 105V76l37-28v57zM71 168v-24l37-30v54z" fill="#fff" opacity=".45"/><path d="M270 210c-8-50-2-92 14-122-30 18-40 66-30 122zM262 212c-16-36-40-56-64-60 14 16 34 40 50 62z" fill="#94b39a"/><path d="M272 212c2-38 12-66 28-84v60l-16 26z" fill="#7fa287"/><path d="M240 208h60v60h-50z" fill="${shade}"/><path d="M0 330h300v70H0z" fill="${light}" opacity=".6"/>`;
};

const books: Scene = (turn) => {
  const colors = ['#c98f7a', '#8fa7b8', '#b7a07c', '#95ab97', '#b08ba0', '#d9bf94', '#7f93a6'];
  const shelf = (row: number) =>
    Array.from({ length: 17 }, (_, place) => {
      const height = 52 + ((place * 7 + row * 5 + turn) % 5) * 5;
      const color = colors[(place * 3 + row * 2 + turn) % colors.length];
      return `<rect x="${place * 18 - 2}" y="${row * 92 + 82 - height}" width="${14 + (place % 3)}" height="${height}" rx="1.5" fill="${color}"/>`;
    }).join('');
  const board = (row: number) =>
    `<rect y="${row * 92 + 82}" width="300" height="8" fill="#e0c9ab"/>`;
  return `${sheet('#f3e5d1')}<g opacity=".62">${[0, 1, 2, 3].map((row) => shelf(row) + board(row)).join('')}</g>`;
};

const garden: Scene = (turn) => {
  const [, shade, light] = wallOf(turn + 4);
  const leaf = (x: number, y: number, angle: number, fill: string) =>
    `<path transform="translate(${x} ${y}) rotate(${angle})" d="M0 0c34-30 34-82 0-116-34 34-34 86 0 116z" fill="${fill}"/>`;
  return `${sheet('#e9f1e3')}<circle cx="150" cy="170" r="120" fill="${light}" opacity=".8"/>${leaf(24, 190, -24, '#b4cdb0')}${leaf(0, 250, 18, '#9dbd9c')}${leaf(278, 180, 22, '#b4cdb0')}${leaf(304, 250, -14, '#9dbd9c')}${leaf(60, 110, -60, '#c6dac0')}${leaf(244, 100, 62, '#c6dac0')}<circle cx="40" cy="70" r="9" fill="${shade}"/><circle cx="262" cy="58" r="7" fill="${shade}"/><circle cx="276" cy="74" r="5" fill="${shade}"/>`;
};

const evening: Scene = (turn) => {
  const [from, to] = [
    ['#6f7fa3', '#e9b7a4'],
    ['#7a6f9b', '#f0bfae'],
    ['#577f93', '#e8cda4'],
  ][turn % 3] ?? ['', ''];
  const lights = Array.from({ length: 15 }, (_, place) => {
    const [x, y] = [(place * 67 + turn * 23) % 300, 40 + ((place * 43 + turn * 11) % 190)];
    return `<circle cx="${x}" cy="${y}" r="${7 + (place % 4) * 4}" fill="#ffe7b8" opacity="${0.16 + (place % 3) * 0.1}"/>`;
  }).join('');
  return `${gradient('evening', from ?? '', to ?? '')}${sheet('url(#evening)')}${lights}`;
};

export const scenes: Scene[] = [studio, sea, garden, room, hills, books, evening];
