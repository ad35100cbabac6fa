import { deflateSync } from 'node:zlib';

const side = 140;

/** 1 inside a shape, 0 outside, and between the two on its edge. */
const cover = (distance: number) => Math.min(1, Math.max(0, 0.5 - distance));

const circle = (x: number, y: number, radius: number) => (px: number, py: number) =>
  Math.hypot(px - x, py - y) - radius;

const ellipse = (x: number, y: number, wide: number, high: number) => (px: number, py: number) =>
  (Math.hypot((px - x) / wide, (py - y) / high) - 1) * Math.min(wide, high);

const shapes = {
  male: [circle(70, 56, 25), ellipse(70, 142, 50, 48)],
  female: [
    circle(70, 54, 27),
    // Hair that widens down to the chin.
    (x: number, y: number) => Math.max(Math.abs(x - 70) - 27 - (y - 54) * 0.16, 54 - y, y - 88),
    ellipse(70, 146, 48, 48),
  ],
};

function checksum(bytes: Buffer): number {
  let sum = 0xffffffff;
  for (const byte of bytes) {
    sum ^= byte;
    for (let bit = 0; bit < 8; bit += 1) sum = (sum >>> 1) ^ (sum & 1 ? 0xedb88320 : 0);
  }
  return (sum ^ 0xffffffff) >>> 0;
}

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const [length, check] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  check.writeUInt32BE(checksum(body));
  return Buffer.concat([length, body, check]);
}

/** The picture of a member who has none yet, drawn as a PNG: phones show no SVG in its place. */
export function silhouette(gender: keyof typeof shapes): Buffer {
  const [back, front] = [
    [240, 241, 245],
    [193, 198, 212],
  ];
  const rows: number[] = [];
  for (let y = 0; y < side; y += 1) {
    rows.push(0);
    for (let x = 0; x < side; x += 1) {
      const share = Math.max(...shapes[gender].map((shape) => cover(shape(x + 0.5, y + 0.5))));
      for (const part of [0, 1, 2])
        rows.push(Math.round((back?.[part] ?? 0) * (1 - share) + (front?.[part] ?? 0) * share));
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(side, 0);
  header.writeUInt32BE(side, 4);
  // Eight bits for each of red, green and blue.
  header.set([8, 2], 8);
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.from(rows))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
