// The figures are Avataaars by Pablo Stanley (avataaars.com), free for personal and commercial use.
import * as avataaars from '@dicebear/avataaars';
import { createAvatar } from '@dicebear/core';
import { serviceAccountId } from '../world/members';
import { eyeColorAnswer, hairColors, looks, type Option, skins } from './looks';
import { type Scene, scenes } from './scenes';

const clothes: Option<'clothing'>[][] = [
  ['collarAndSweater', 'blazerAndShirt', 'shirtCrewNeck', 'blazerAndSweater', 'shirtVNeck'],
  ['shirtScoopNeck', 'collarAndSweater', 'blazerAndSweater', 'shirtVNeck', 'shirtCrewNeck'],
];

const clothesColors = [
  '5b7c99',
  '7d9a86',
  'a8647a',
  '3f4a5f',
  'c98b6b',
  '8c7aa9',
  'b3a58f',
  '4f7f83',
];
const scarfColors = ['b98fa0', '8fa3b5', 'c9a98b'];

const blush =
  '<g fill="#ee7d6b" fill-opacity=".2"><ellipse cx="99" cy="137" rx="11" ry="7"/><ellipse cx="165" cy="137" rx="11" ry="7"/></g>';
const lightInEyes =
  '<g fill="#fff"><circle cx="32.4" cy="19.6" r="1.9"/><circle cx="84.4" cy="19.6" r="1.9"/></g>';
const lashes =
  '<path d="M20.5 19.5c4.5-7 14-7.5 18.5-1M72.5 18.5c4.5-6.5 14-6 18.5 1" stroke="#33231d" stroke-width="2.4" stroke-linecap="round"/>';

/** Brown, hazel, green, blue. */
const eyeColors = ['#33231d', '#5d4320', '#3b5a41', '#3a5a7d'] as const;

/** Gives the plain drawing some life: colour in the cheeks, clear eyes, lips. */
function enliven(svg: string, isWoman: boolean, areEyesOpen: boolean, eyeColor: string): string {
  const [body = '', eyesOn = ''] = svg.split('<g transform="translate(76 90)">');
  const [eyes = '', rest = ''] = eyesOn.split(/(?<=<\/g>)([\s\S]*)/);
  const clearEyes = eyes
    .replaceAll('fill="#000" fill-opacity=".6"', `fill="${eyeColor}"`)
    .replace('</g>', `${areEyesOpen ? lightInEyes + (isWoman ? lashes : '') : ''}</g>`);
  const face = isWoman ? body.replace('fill="#000" fill-opacity=".6"', 'fill="#b2475b"') : body;
  return `${face.replace('#FF4F6D', '#e0707f')}${blush}<g transform="translate(76 90)">${clearEyes}${rest}`;
}

/** The figure alone, 280 units wide and high, without a background. */
function figure(person: number, picture: number): string {
  const [hair, hairColor, skin, beard, glasses] = looks[person % looks.length] ?? [
    'bob',
    'brown',
    'light',
  ];
  const isWoman = person % 2 === 0;
  const areEyesOpen = picture % 2 === 1;
  const pick = <Item>(list: Item[], place: number): Item[] => {
    const item = list[place % list.length];
    return item === undefined ? [] : [item];
  };
  const svg = createAvatar(avataaars, {
    seed: `${person}`,
    top: [hair],
    hairColor: [hairColors[hairColor]],
    hatColor: pick(scarfColors, Math.floor(person / 6)),
    skinColor: [skins[skin]],
    eyes: [areEyesOpen ? 'default' : 'happy'],
    eyebrows: ['defaultNatural'],
    mouth: [(person + picture) % 3 === 1 ? 'twinkle' : 'smile'],
    facialHair: beard ? [beard] : [],
    facialHairColor: [hairColors[hairColor]],
    facialHairProbability: beard ? 100 : 0,
    accessories: glasses ? [glasses] : [],
    accessoriesColor: ['3c4f5c'],
    accessoriesProbability: glasses ? 100 : 0,
    clothing: pick(clothes[isWoman ? 1 : 0] ?? [], Math.floor(person / 2) + picture),
    clothesColor: pick(clothesColors, Math.floor(person / 2) * 3 + person + picture * 3),
  }).toString();
  const drawing = svg.replace(/^<svg[^>]*>|<metadata[\s\S]*<\/metadata>|<\/svg>$/g, '');
  const eyeColor = eyeColors[eyeColorAnswer(person + 1001) - 1] ?? eyeColors[0];
  return enliven(drawing, isWoman, areEyesOpen, eyeColor);
}

/**
 * A member's picture: upright with a scene around the person, or, for small sizes, the face alone.
 * Small ones fill circles and squares, large ones cards and pages.
 */
export function portrait(memberId: number, picture: number, size: number): string {
  if (memberId === serviceAccountId) return emblem(size);
  const person = memberId - 1001;
  const scene: Scene =
    scenes[(person * 3 + Math.floor(person / 7) + picture) % scenes.length] ?? (() => '');
  const isFace = size <= 140;
  const [width, height] = isFace ? [size, size] : [size, (size * 4) / 3];
  const view = isFace ? '44 100 212 212' : '0 0 300 400';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${view}" fill="none">${scene(person)}<svg x="-15" y="70" width="330" height="330" viewBox="0 0 280 280">${figure(person, picture)}</svg></svg>`;
}

/** The service's own account shows two people as one heart. */
const emblem = (size: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 100 100"><defs><linearGradient id="brand" x2="1" y2="1"><stop stop-color="#ff7aa2"/><stop offset="1" stop-color="#ff427a"/></linearGradient></defs><path fill="url(#brand)" d="M0 0h100v100H0z"/><path fill="#fff" d="M50 75C33 62 24 52 24 41c0-9 7-15 14-15 5 0 9 2.5 12 7z"/><path fill="#fff" fill-opacity=".72" d="M50 75c17-13 26-23 26-34 0-9-7-15-14-15-5 0-9 2.5-12 7z"/></svg>`;
