/*
 * Draws the people, the pet and the shop of a chat about a shrunken pullover, and the phone that
 * the chat appears on. The two dolls are reused: the prefab makes portraits of them, and the cover
 * takes the customer again in another mood. Layers are listed from back to front, so the hamster's
 * head comes last and covers the collar of the pullover.
 */
import {
  box,
  C,
  doll,
  emoji as e,
  line,
  mix,
  nerd,
  oval,
  photo,
  print,
  rect,
  room,
  stand,
  tag,
  word,
} from '#art/kit/index.ts';

export const assistant = doll('woman', {
  hair: 'bob',
  hat: 'headphones',
  wear: 'hoodie',
  colors: [C.orange],
  mood: 'happy',
  arms: ['down', 'wave'],
});
export const customer = nerd.as({ mood: 'furious' });

/** The pullover has found its wearer. */
export const hamster = mix(
  160,
  190,
  oval(56, 182, 16, 8, C.blush) + oval(104, 182, 16, 8, C.blush),
  line('M46 116L16 146M114 116l30 30', C.jade, 26) + oval(10, 154, 9, 9, C.blush) + oval(150, 154, 9, 9, C.blush),
  rect(34, 96, 92, 82, C.jade, 26) + line('M38 146l14-12l14 12l14-12l14 12l14-12l14 12', C.white, 6),
  [e('hamster'), 80, 60, 124],
);

const returned = mix(240, 200, stand(box(), 120, 200, 240), [tag('退货', C.red), 120, 124, 130, -6]);

/** The shop is a store room full of what has been sent back. */
export const storeRoom = mix(
  1100,
  1700,
  [
    room({ w: 1100, h: 1700, edge: 1450, wall: '#cfe6f7', paper: 'boards', floor: 'slabs', ground: '#c9c3d6' }),
    550,
    850,
  ],
  stand(returned, 600, 650, 200),
  stand(box(), 610, 510, 140, 4),
  ...[240, 440, 660, 870].map((x) => stand(box(), x, 1700, 210)),
);

/**
 * The screen of 700 by 940 leaves a rim of 20 at both sides of the body.
 */
export const phone = mix(
  740,
  990,
  rect(0, 0, 740, 990, C.night, 50) + rect(20, 24, 700, 940, '#fff3e8', 26) + rect(310, 9, 120, 8, C.plum, 4),
);
/**
 * A white field of 510, a gap of 16 and an orange button of 134 add up to the width of 660. The
 * button's word sits at 526 + 67 = 593, the middle of the button.
 */
export const entry = mix(
  660,
  58,
  rect(0, 0, 510, 58, C.white, 29) + rect(526, 0, 134, 58, C.orange, 29),
  [print('对方正在输入……', 30, C.steel), 150, 28],
  [word('发送', { size: 36, color: C.white }), 593, 28],
);

export const cover = photo(C.sky, [hamster, 200, 112, 90], stand(box('', true), 200, 240, 150), [
  customer.as({ mood: 'surprised' }),
  84,
  190,
  180,
]);
