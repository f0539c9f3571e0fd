/*
 * Draws a quiz stage and its cast. A figure pairs a doll with extra head art on a canvas of the
 * same size, so the prefab can animate the two together and still can flatten them into one
 * picture. The stage pieces are sized to fit the positions the prefab gives to lamps, names and
 * numbers.
 */
import {
  type Art,
  art,
  C,
  centred,
  cloud,
  type Doll,
  dark,
  doll,
  HAIR,
  light,
  line,
  many,
  mix,
  monkeyKing,
  move,
  oval,
  path,
  photo,
  rect,
  SKINS,
  stretch,
  word,
} from '#art/kit/index.ts';

/** A doll, and what the kit lacks of its head, drawn around the middle of its face. */
export interface Figure {
  who: Doll;
  head: Art;
}
/**
 * Head art has the middle of the face as its origin, and the shift by 150, 164 puts it on the
 * doll. Without head art the layer stays empty.
 */
const figure = (who: Doll, head = ''): Figure => ({ who, head: art(who.w, who.h, move(head, 150, 164)) });
/**
 * Mirrors at x = 0, so the svg has to be drawn around that axis, before any move.
 */
const both = (svg: string): string => `${svg}<g transform="scale(-1 1)">${svg}</g>`;
export const still = ({ who, head }: Figure): Art => art(who.w, who.h, who.svg + head.svg);

export const monkey = figure(
  doll('man', {
    ...monkeyKing.hair,
    wear: 'servant',
    colors: [C.yellow, C.red],
    arms: ['hip', 'hip'],
    mood: 'smug',
  }),
  monkeyKing.head,
);
/**
 * The order counts: the prefab makes one button per entry, and the script labels the buttons in
 * the order in which askers first appear in the questions. An entry out of place would get
 * another's name.
 */
export const askers: Record<string, Figure> = {
  唐僧: figure(doll('man', { hair: 'bald', hat: 'monk', wear: 'monk', arms: ['pray', 'pray'] })),
  铁扇公主: figure(
    doll('woman', { hair: 'cloud', wear: 'hanfu', colors: [C.jade], arms: ['hip', 'show'], holds: { right: 'fan' } }),
  ),
  牛魔王: figure(
    doll('man', { hair: 'tuft', skin: '#9d8fa8', wear: 'armour', build: 'stout', on: ['snout'], arms: ['hip', 'hip'] }),
    both(path('M40-62Q110-60 104-140Q150-50 56-30z', '#c98a3a')) + line('M-10 30a11 11 0 1 0 20 0', C.yellow, 5),
  ),
  龙王: figure(
    doll('grandpa', {
      hair: 'slick',
      hairColor: C.red,
      skin: SKINS.green,
      wear: 'emperor',
      colors: [C.blue],
      on: ['wisps'],
    }),
    both(line('M34-70L58-136M46-102l36-10M52-120l-20-20', C.amber, 13)),
  ),
  老君: figure(
    doll('grandpa', {
      hair: 'topknot',
      hairColor: HAIR.white,
      wear: 'taoist',
      on: ['long'],
      arms: ['down', 'show'],
      holds: { right: 'gourd' },
    }),
  ),
};
export const pigsy = still(
  figure(
    doll('man', {
      hair: 'bald',
      skin: '#ffc2c2',
      wear: 'servant',
      colors: [C.navy],
      build: 'round',
      on: ['snout'],
      mood: 'hungry',
      arms: ['down', 'raise'],
    }),
    both(path('M54-44Q128-50 116 40Q70 30 60-4z', '#f7a3a8')),
  ),
);
/**
 * Seven beads hang in an arc: the middle one at y 142, the outermost at 142 - 9 * 4.4 = 102.4.
 */
export const sandy = still(
  figure(
    doll('man', {
      hair: 'balding',
      hairColor: HAIR.red,
      wear: 'robe',
      colors: [C.wood],
      on: ['beard'],
      mood: 'wronged',
      arms: ['raise', 'down'],
    }),
    many(7, (i) => oval(-45 + i * 15, 142 - (i - 3) ** 2 * 4.4, 10, 10, C.walnut)),
  ),
);

/**
 * Coordinates count from the middle. The 22 bulbs divide half a turn into 21 steps, so the first
 * and the last sit at the two ends, 352 to either side.
 */
export const studio = centred(
  750,
  1624,
  rect(-500, -875, 1000, 1750, '#2b2466'),
  many(4, (i) => oval(0, -120, 560 - i * 100, 560 - i * 100, 'rgba(130,110,255,0.13)')),
  many(22, (i) => oval(Math.cos((i * Math.PI) / 21) * 352, -160 - Math.sin((i * Math.PI) / 21) * 330, 9, 9, C.butter)),
  both(path('M300-812h50L340 140H20z', 'rgba(255,240,190,0.14)')),
  [word('?', { font: 'digits', size: 230, color: '#8f7bff' }), 0, -130],
  rect(-170, -520, 340, 72, C.amber, 20) + rect(-162, -512, 324, 56, '#d9362f', 14),
  [word('天庭打假大会', { size: 44, color: C.butter }), 0, -484],
  rect(-500, 120, 1000, 755, '#463a94'),
  [cloud('#8f86d8'), -330, 110, 300],
  [cloud('#8f86d8'), 340, 116, 300],
  [cloud('#b3abf0'), 0, 130, 260],
  both(oval(185, 222, 170, 30, dark(0.3))),
);
/**
 * The dark strip is 256 wide and holds the prefab's five lamps of 44 at steps of 49, which take up
 * 240.
 */
export const podium = centred(
  300,
  170,
  path('M-138-60H138L124 85H-124z', '#d9362f'),
  rect(-150, -85, 300, 30, C.amber, 12),
  rect(-124, 66, 248, 19, dark(0.2)),
  rect(-128, -30, 256, 66, dark(0.35), 30),
);
export const lamp = (color: string): Art => art(44, 44, oval(22, 22, 21, 21, color) + oval(15, 14, 7, 5, light(0.5)));
export const table = stretch(art(120, 120, rect(0, 0, 120, 120, '#1d184a') + rect(0, 0, 120, 12, C.amber)), 30);
export const seat = art(
  136,
  230,
  rect(0, 0, 136, 230, '#fbe7bd', 18) + rect(0, 186, 136, 44, C.red, 14) + oval(114, 22, 20, 20, C.jade),
);
export const backing = art(340, 500, rect(0, 0, 340, 500, C.amber, 60) + rect(10, 10, 320, 480, '#fff3d6', 52));
export const balloon = art(520, 220, rect(0, 0, 520, 176, C.white, 50) + path('M226 170l24 48l44-48z', C.white));

const twin = still(monkey);
export const cover = photo(
  '#463a94',
  [twin, 84, 160, 150],
  [twin, 216, 160, 150],
  [word('?', { font: 'digits', size: 90, color: C.yellow }), 150, 66],
);
const FUR = monkeyKing.hair.hairColor;
/**
 * Two ears a side, painted before the monkey in unmasked so that they lie behind the head.
 */
const moreEars = move(
  both(many(2, (i) => oval(78, -34 + i * 84, 22, 22, FUR) + oval(81, -34 + i * 84, 12, 12, C.blush))),
  150,
  164,
);
export const unmasked = mix(
  twin.w,
  twin.h,
  moreEars,
  still({ ...monkey, who: monkey.who.as({ mood: 'laughing' }) }).svg,
);
