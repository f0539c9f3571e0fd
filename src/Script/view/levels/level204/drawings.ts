import {
  type Art,
  art,
  C,
  doll,
  emoji as e,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  rect,
  seated,
  stand,
  word,
} from '#art/kit/index.ts';
import { TAP_CARD } from '#script/view/kinds/DrawLines/prefab.ts';

export const mother = doll('woman', { hair: 'bun', wear: 'apron', arms: ['hip', 'give'], mood: 'happy' });
const family = [
  doll('granny', { wear: 'flowery', mood: 'happy' }),
  doll('grandpa', { wear: 'tang', on: ['glasses'] }),
  doll('woman', { hair: 'bob', on: ['square'], wear: 'coat' }),
  doll('uncle', { on: ['moustache'], wear: 'jacket', mood: 'nervous' }),
  doll('aunt', { on: ['earrings'], mood: 'laughing' }),
  doll('woman', { hair: 'ponytail', wear: 'hoodie', mood: 'bored' }),
  doll('man', { hair: 'spiky', wear: 'sweater', mood: 'smug' }),
  doll('boy', { wear: 'tang', mood: 'surprised' }),
];
/** The head alone. */
const portrait = (who: Art): Art => seated(who, { h: 220, w: 220, up: 20 });
export const pictures = family.map(portrait);

const [w, h] = TAP_CARD;
/** A slip of gold paper, and a red envelope with a white label. */
export const cards = [
  art(w, h, rect(0, 0, w, h, C.yellow, 8) + rect(5, 5, w - 10, h - 10, '#fff3c9', 5)),
  art(
    w,
    h,
    rect(0, 0, w, h, C.red, 10) + rect(22, 5, w - 34, h - 10, C.paper, 8) + path(`M${w} 16l-16 27 16 27z`, C.yellow),
  ),
] as const;

export const luck = mix(130, 130, path('M65 0 130 65 65 130 0 65z', C.red), [
  word('福', { font: 'brush', size: 70, color: C.yellow }),
  65,
  65,
  undefined,
  180,
]);
const crackers = art(
  60,
  640,
  line('M30 0V640', C.yellow, 3) +
    many(26, (i) =>
      move(rect(0, -7, 30, 14, C.red, 3) + rect(22, -7, 5, 14, C.yellow), 30, 20 + i * 24, 1, i % 2 ? 30 : 150),
    ),
);

/** Grandmother's door, where they all queue up with their presents. */
export const doorway = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#8e2430'),
  rect(-125, -63, 1000, 39, '#4c4568'),
  many(17, (i) => oval(i * 60 - 105, -24, 28, 16, C.amber)),
  [crackers, 375, 760],
  rect(-125, 1240, 1000, 447, '#eef3fa'),
  rect(-125, 1226, 1000, 22, C.walnut),
  many(40, (i) => move(rect(0, 0, 14, 7, C.red), -110 + ((i * 173) % 960), 1270 + ((i * i * 29) % 340), 1, i * 50)),
);
export const guests = mix(
  420,
  128,
  ...[0, 1, 4, 3].map((who, i) =>
    stand(
      family[who]!.as({ arms: ['hip', 'raise'], holds: { right: 'envelope' } }),
      156 + i * 76,
      114 + (i % 2) * 12,
      66,
    ),
  ),
  stand(family[7]!.as({ arms: ['bow', 'bow'], mood: 'nervous' }), 36, 118, 66),
);

export const cover = photo(
  '#b3323c',
  [luck, 150, 64, 76],
  [family[0]!, 70, 180, 116],
  [family[1]!, 230, 176, 116],
  [family[7]!, 150, 196, 110],
  [e('red-envelope'), 250, 60, 50, 14],
);
