/*
 * Draws the mountain temple and the people and things that are placed on it. `mountain` is put
 * together from small builders for roofs, ledges, steps, rails and flags, which work in a frame
 * with its origin in the middle and y downwards. The monks are mostly poses of `brother`, changed
 * through `as`, with props painted before or after the doll depending on what should hide what.
 * Smaller drawings count from their own top left corner.
 */
import {
  type Art,
  art,
  buddha,
  C,
  car,
  centred,
  cloud,
  dark,
  doll,
  emoji as e,
  letters,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  pine,
  rect,
  sign,
  stand,
  tag,
} from '#art/kit/index.ts';
import { payCode } from '#script/view/kinds/FindPicture/parts/drawings.ts';

const [SAFFRON, ROOF, STONE, BRONZE] = ['#f2a72e', '#7d3b2b', '#d9cdb4', '#8f7a45'];
/**
 * `x` is the middle and `y` the lower edge. The roof is 90 high and reaches 50 past `half` on each
 * side below, 50 short of it above: half 240 gives 580 at the bottom and 380 at the ridge. `half`
 * must stay above 50, or the ridge would cross itself.
 */
const eaves = (x: number, y: number, half: number): string =>
  path(`M${x - half - 50} ${y}q70 -10 100 -90H${x + half - 50}q30 80 100 90Z`, ROOF);
/** A ledge of the mountain, from its edge down. */
const ledge = (y: number, grass: string): string =>
  path(`M-750 ${y - 60}Q0 ${y - 110} 750 ${y - 60}V900H-750Z`, grass) +
  rect(-750, y + 30, 1500, 56, '#8f927a') +
  line(`M-750 ${y + 30}H750${many(15, (i) => `M${-720 + i * 104} ${y + 34}v48`)}`, dark(0.2), 6);
const tread = (i: number): string => {
  // The squared terms make the steps grow faster towards the viewer: step 0 lies at y -470 and is
  // 180 wide, step 25 at y 898.75 and is 680 wide, just reaching the lower edge of the picture.
  const [y, half] = [-470 + i * 26 + i * i * 1.15, 90 + i * 5 + i * i * 0.2];
  // A step is 30 + 2.4i high and the next one starts 27.15 + 2.3i lower, so they overlap all the
  // way down and no grass shows between them. Changing one of these slopes alone can open gaps.
  return rect(-half, y, half * 2, 30 + i * 2.4, STONE) + rect(-half, y + 14 + i, half * 2, 14 + i * 1.4, '#b5a88e');
};
/** The stairs' rail on the left (-1) or the right (1). */
const rail = (side: number): string =>
  line(`M${side * 94} -500L${side * 172} -110L${side * 340} 830`, '#b8342c', 12) +
  (
    [
      [94, -500],
      [132, -310],
      [172, -110],
      [222, 170],
      [280, 490],
      [340, 830],
    ] as const
  )
    .map(([x, y]) => line(`M${side * x} ${y - 10}v${70 + y / 20}`, ROOF, 16))
    .join('');
const FLAGS = [C.blue, C.white, C.red, C.jade, C.yellow];
/**
 * Hangs as many whole flags as fit, each 42 wide on a pitch of 52: from -750 to -230 there is room
 * for 10, and from 200 to 750 also 10, with the rest of the rope left bare. The fallback colour
 * only satisfies the type checker, as the remainder stays within the list.
 */
const bunting = (from: number, to: number, y: number): string =>
  line(`M${from} ${y}H${to}`, ROOF, 4) +
  many(Math.floor((to - from) / 52), (i) =>
    path(`M${from + 8 + i * 52} ${y}h42l-21 46Z`, FLAGS[i % FLAGS.length] ?? C.red),
  );
/**
 * The order runs from back to front. Each ledge fills everything down to y 900, so the lower ones
 * must follow the higher; the stairs come after all three, and the rails after the stairs. The
 * Buddha follows the temple so that he shows in its dark doorway.
 */
export const mountain = centred(
  1500,
  1800,
  rect(-750, -900, 1500, 1800, '#ffdf9e') + oval(0, -700, 380, 300, light(0.35)),
  path('M-750 -560L-560 -800L-380 -600L380 -600L600 -830L750 -620V0H-750Z', '#c2c58a'),
  ledge(-470, '#7fa568') + ledge(-60, '#69965c') + ledge(380, '#558552'),
  rect(-220, -700, 440, 232, SAFFRON) +
    rect(-70, -630, 140, 162, '#54281f', 6) +
    eaves(0, -690, 240) +
    eaves(0, -790, 130) +
    rect(-130, -792, 260, 14, SAFFRON),
  many(2, (i) => oval(-146 + i * 292, -580, 40, 40, ROOF)),
  [buddha(), 0, -534, 112],
  many(26, tread) + rail(-1) + rail(1),
  bunting(-750, -230, -400) + bunting(200, 750, -400),
  line('M350 -740V-460M670 -740V-460', '#b8342c', 24) + eaves(510, -730, 180),
  [cloud(), -600, -820, 220],
);
export const bell = mix(
  240,
  260,
  line('M120 4V40', C.ink, 14) +
    path('M40 90Q40 30 120 30T200 90V200L228 252H12L40 200Z', BRONZE) +
    line('M42 84H198', dark(0.25), 8),
  [payCode, 120, 140],
  letters('88元一下', 120, 220, 38, C.butter),
);

/**
 * The common monk: bald, in saffron, hands in prayer. A change here reaches every pose made from
 * him below, as each `as` call names only what differs.
 */
const brother = doll('man', {
  hair: 'bald',
  wear: 'robe',
  colors: [SAFFRON, ROOF],
  arms: ['pray', 'pray'],
  mood: 'blink',
});
export const praying = brother;
export const sweeper = brother.as({ arms: ['down', 'give'], holds: { right: 'broom' }, mood: 'idle' });
export const pilgrim = doll('granny', { facing: 'back', wear: 'padded', holds: { right: 'cane' } });
export const climber = doll('woman', { facing: 'back', hair: 'ponytail', wear: 'tracksuit' });
/**
 * The monk gets long hair first, and a skin-coloured cap is then painted over the crown. The hair
 * left showing below its edge, and the line along that edge, reveal the false bald head.
 */
export const baldCap = mix(
  260,
  450,
  [brother.as({ hair: 'long', hairColor: '#c9502e', mood: 'nervous' }), 130, 225],
  path('M44 138Q40 52 130 50T216 138Q130 104 44 138Z', C.skin) +
    line('M44 138Q130 104 216 138', C.shade, 7) +
    oval(100, 76, 22, 9, light(0.7)),
);
export const glutton = brother.as({
  build: 'round',
  mood: 'drunk',
  posture: 'sit',
  arms: ['cheer', 'cheer'],
  holds: { left: 'beer', right: 'drumstick' },
});
/**
 * The book covers the monk's lap and the two skin ovals come last, over its left and right edges,
 * so that he seems to hold it.
 */
export const reader = (title: string, mood: 'greedy' | 'blink'): Art =>
  mix(
    240,
    422,
    [brother.as({ posture: 'sit', mood }), 120, 211],
    rect(24, 262, 192, 106, C.navy, 8) + rect(36, 282, 168, 66, C.paper),
    letters(title, 120, 315, 52),
    oval(24, 320, 13, 17, C.skin) + oval(216, 320, 13, 17, C.skin),
  );
/**
 * The blower is rolled up here; `blown` is the same toy stretched out, with a dragon's head on its
 * end.
 */
export const piper = mix(
  260,
  392,
  [brother.as({ build: 'child', mood: 'kiss', hat: 'party', arms: ['hip', 'mouth'] }), 110, 196],
  line('M118 212H222q34-4 30-34t-34-22q-18 10-6 26', C.rose, 20) +
    line('M150 212H222', C.yellow, 20, { 'stroke-dasharray': '1 32' }),
  path('M112 204L146 198V226L112 220Z', C.blue),
);
export const blown = mix(
  240,
  100,
  line('M12 60H180', C.rose, 22) + line('M12 60H180', C.white, 22, { 'stroke-dasharray': '1 36' }),
  [e('dragon-face'), 194, 50, 92],
);
/**
 * `burning` is painted before the bowl, whose rim starts at y 136. Whatever stands in it should
 * reach at least that far down, as the sticks of `joss` and `sausages` do by ending at 140.
 */
export const censer = (...burning: (Part | string)[]): Art =>
  mix(
    220,
    260,
    ...burning,
    line('M60 220l-12 32M160 220l12 32', BRONZE, 18) +
      path('M22 150H198Q196 236 110 236T22 150Z', BRONZE) +
      rect(6, 136, 208, 24, '#ab9556', 10),
  );
export const joss = many(3, (i) => line(`M${60 + i * 50} 140V40`, C.wine, 9) + oval(60 + i * 50, 36, 7, 9, C.orange));
/**
 * Uses the same three places as `joss`, x 60, 110 and 160, so either set fits the censer.
 */
export const sausages = many(
  3,
  (i) =>
    line(`M${60 + i * 50} 140V8`, C.butter, 6) +
    rect(42 + i * 50, 18, 36, 98, '#d1452f', 18) +
    line(`M${50 + i * 50} 46l20 -8m-20 32l20 -8m-20 32l20 -8`, '#7d2418', 5),
);
export const mount = mix(
  380,
  250,
  stand(car(C.yellow), 190, 250, 370),
  [e('sparkles'), 340, 110, 70],
  [tag('方丈专车', ROOF), 180, 44, 230],
);
/**
 * The tropical fish is painted after the net and looks caught in it, while the other fish is
 * painted before and stays in the water.
 */
export const pond = mix(
  400,
  330,
  oval(200, 246, 198, 82, '#a9a58f') + oval(200, 242, 178, 66, '#63b7c4'),
  [e('fish'), 110, 240, 80],
  [brother.as({ mood: 'evil', arms: ['grab', 'down'], posture: 'kneel' }), 310, 130, 200],
  line('M250 150L180 200', C.oak, 10) +
    path('M130 200Q160 310 210 206Z', light(0.6)) +
    line('M130 200Q170 180 210 206Q160 226 130 200', C.white, 6),
  [e('tropical-fish'), 168, 222, 70],
  [sign('放生池', ROOF), 86, 110, 160],
);
export const abbot = doll('uncle', {
  hair: 'bald',
  hat: 'monk',
  wear: 'monk',
  build: 'round',
  on: ['long'],
  mood: 'smug',
  arms: ['down', 'pray'],
});
/**
 * Repeats the blue, the yellow and the VIP of `fuelCard`, so that this scrap can be recognised as
 * belonging with the card.
 */
export const hem = mix(90, 60, rect(4, 4, 82, 52, C.blue, 6), letters('VIP', 45, 30, 32, C.yellow));
/**
 * The skin-coloured oval at the upper left corner reads as the hand that pulls the robe open.
 */
export const openRobe = mix(
  400,
  230,
  path('M300 6L20 0Q-6 110 14 222L300 206Z', '#c92c24') +
    line('M300 6L20 0Q-6 110 14 222L300 206', C.yellow, 8) +
    path('M250 8H366L386 200H236Z', C.white) +
    line('M270 10Q310 110 350 10', C.amber, 16) +
    oval(22, 18, 20, 18, C.skin),
);
export const fuelCard = mix(
  200,
  140,
  rect(0, 0, 200, 140, C.blue, 14) + rect(0, 84, 200, 56, C.white, 14),
  [e('fuel-pump'), 48, 44, 70],
  letters('VIP', 140, 44, 46, C.yellow),
  letters('加油卡', 100, 112, 46),
);
/**
 * The shoe is painted before the bag, which hides what lies below y 74, so it sticks out of the
 * top.
 */
export const shoppingBag = mix(
  180,
  230,
  line('M54 80Q54 6 90 6T126 80', C.ink, 9),
  [e('high-heeled-shoe'), 128, 58, 90],
  path('M12 74H168L178 228H2Z', C.rose),
  letters('免税店', 90, 154, 48, C.white),
);
export const donor = doll('aunt', { posture: 'kneel', arms: ['pray', 'pray'], mood: 'moved', facing: 'left' });
export const almsBox = mix(
  190,
  160,
  rect(0, 16, 190, 144, '#b8342c', 8) + rect(50, 30, 90, 12, C.ink, 6),
  letters('功德箱', 95, 100, 50, C.yellow),
);
/**
 * The pieces overlap by 4 to 6, as where the roof ends at 58 and the lamp house starts at 54, so
 * no gaps show between them.
 */
export const stoneLamp = art(
  110,
  230,
  rect(38, 110, 34, 100, STONE) +
    rect(14, 204, 82, 26, '#b5a88e', 6) +
    rect(20, 54, 70, 62, STONE) +
    rect(38, 68, 34, 34, C.amber) +
    path('M0 58L55 6L110 58Z', '#8f927a'),
);

export const cover = photo(
  '#ffdf9e',
  path('M120 90H180L260 250H40Z', STONE),
  [pine('#2f6b45'), 46, 140, 100],
  [pine('#2f6b45'), 256, 130, 100],
  [abbot, 150, 140, 150],
);
