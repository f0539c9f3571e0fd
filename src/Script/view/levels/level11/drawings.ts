/*
 * Draws the two people of the chat, the grandmother's room, her phone and the cover. The figures
 * are bases to be varied with as: the cover puts a phone in her hand instead of the magnifier, and
 * prefab.ts empties her hands for the portrait.
 */
import {
  C,
  dark,
  doll,
  emoji as e,
  flower,
  granny,
  light,
  line,
  many,
  mix,
  photo,
  rect,
  room,
  word,
} from '#art/kit/index.ts';

export const grandmother = granny.as({
  on: ['glasses'],
  mood: 'suspicious',
  arms: ['down', 'raise'],
  holds: { right: 'magnifier' },
});
export const swindler = doll('man', {
  hat: ['beanie', C.navy],
  on: ['sunglasses', 'stubble'],
  wear: 'hoodie',
  mood: 'evil',
});

const award = mix(
  220,
  160,
  rect(0, 0, 220, 160, C.red, 8) + rect(12, 12, 196, 136, '#fff1c2', 4),
  [word('优秀教师', { font: 'brush', color: C.red, size: 44 }), 110, 60],
  [flower(), 110, 116, 50],
);

/** Her sitting room; her awards hang on the wall. */
export const sittingRoom = mix(
  1100,
  1700,
  [room({ w: 1100, h: 1700, edge: 1400, wall: '#f6d9c4', paper: 'flowers' }), 550, 850],
  [award, 320, 510],
  [award, 540, 500, 170, 3],
  rect(0, 1400, 1100, 300, '#c8553d') +
    line(`${many(12, (i) => `M${i * 100} 1400v300`)}M0 1560h1100M0 1650h1100`, light(0.25), 22),
);

/** Her phone, with keys for old fingers. */
export const phone = mix(
  740,
  990,
  rect(0, 0, 740, 990, C.wine, 50) + rect(20, 24, 700, 852, '#eef0f4', 20) + rect(310, 9, 120, 8, dark(0.4), 4),
);
/**
 * Made to fit the phone's lower edge: the screen ends at 876 of 990, and prefab.ts sets the keys
 * 436 below the phone's middle, at 495 + 436 = 931, so they fill 896 to 966.
 */
export const keys = mix(
  320,
  70,
  rect(0, 0, 140, 70, C.leaf, 34) + rect(180, 0, 140, 70, C.white, 34),
  [e('telephone-receiver'), 70, 35, 52],
  [word('110', { font: 'digits', size: 50, color: C.red }), 250, 34],
);

export const cover = photo(
  C.lilac,
  [swindler, 222, 150, 150],
  [grandmother.as({ holds: { right: 'phone' } }), 92, 190, 190],
);
