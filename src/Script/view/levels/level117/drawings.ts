/*
 * Draws the park where two notices hang under an umbrella, and the figures for the host, the
 * ending and the cover. The same son and umbrella are reused across these pictures, so a change to
 * either shows in more than one place.
 */
import {
  art,
  bench,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  land,
  light,
  line,
  mix,
  PHONE,
  paper,
  path,
  photo,
  print,
  rect,
  silhouette,
  stand,
  willow,
} from '#art/kit/index.ts';

// ---- The park's marriage market: two notices pegged to an umbrella
const DOME = 'M0 330Q20 50 370 30Q720 50 740 330q-92-50-185 0q-92-50-185 0q-92-50-185 0q-92-50-185 0z';
/**
 * One outline serves as both fill and clip, so the pale panels cannot spill past the scalloped
 * rim.
 */
const umbrella = art(
  740,
  900,
  line('M370 10V850q0 40-36 40t-36-40', C.walnut, 14) +
    path(DOME, '#ff7fa0') +
    clip(
      path(DOME, '#000'),
      path('M370 30Q210 110 185 340H370zM370 30Q720 50 740 340H555Q530 110 370 30z', light(0.35)),
    ),
);
/**
 * The sheet is 340 wide on a canvas of 346, with the rest left for its shadow. The words are
 * therefore centred on 170, not 173.
 */
const notice = (words: string) =>
  mix(
    346,
    450,
    rect(4, 18, 342, 432, dark(0.2), 8),
    rect(0, 10, 340, 432, C.paper, 8),
    rect(156, 0, 28, 40, C.blue, 6),
    line('M20 92H320', '#e6cfae', 3),
    [print(words, 27, C.wood), 170, 66],
  );
const scout = doll('granny', {
  on: ['wrinkles', 'glasses'],
  arms: ['behind', 'hold'],
  holds: { right: 'magnifier' },
  mood: 'suspicious',
});
const son = doll('man', { hair: 'balding', wear: 'checked', on: ['glasses'], mood: 'nervous' });
export const place = mix(
  750,
  1624,
  [land({ ...PHONE, edge: 930, far: 'forest', ground: '#e3d5c0', floor: 'slabs', clouds: 3 }), 375, 812],
  stand(willow(), 720, 960, 360),
  stand(bench(), 230, 1030, 180),
  [umbrella, 375, 690],
  [notice('男，38岁，有房（合租）'), 201, 690],
  [notice('女，芳龄保密，会点外卖'), 553, 690],
  stand(son, 652, 1064, 86),
  stand(scout, 714, 1066, 92),
);
export const mother = doll('aunt', { on: ['rouge'], hat: 'flower' });
/**
 * The groom is the son with mood and clothes replaced, so he keeps his hair and glasses.
 */
export const newlyweds = mix(
  480,
  440,
  [silhouette(e('red-heart'), '#ffc9d6'), 240, 220, 480],
  stand(son.as({ mood: 'love', wear: 'groom' }), 170, 380, 190),
  stand(doll('woman', { wear: 'bride', hat: 'phoenix', mood: 'blink' }), 310, 380, 190),
);

export const cover = photo(
  '#cdeec0',
  [umbrella, 150, 160, 210],
  [paper('相'), 104, 150, 74, -5],
  [paper('亲'), 196, 150, 74, 5],
  stand(scout, 256, 280, 76),
);
