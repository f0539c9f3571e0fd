/*
 * Draws everything the level shows, from the powder boxes to the flat, its two tenants, the list
 * photo and the answer sheet. Small helpers return pieces of SVG that `art` and `mix` assemble on
 * canvases of fixed size. Things that change during play are drawn as sets on matching canvases,
 * such as the three floor slabs and the three ovens, so that one can replace another on the spot.
 * `wife` and `husband` are base dolls from which the other scenes derive variants.
 */
import {
  art,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  put,
  rect,
  room,
  word,
} from '#art/kit/index.ts';
import { checklist } from '#script/view/base/prefab.ts';
import { bedstead, crackedWall, doors, gapFor, mattress, townWindow } from '#script/view/kinds/TidyUp/drawings.ts';
import { ROOM, says } from '#script/view/kinds/TidyUp/prefab.ts';
import type { chores } from './data.ts';

/**
 * Repairs are painted in the same tones as the room, so they blend in. `SUN` is translucent
 * because it is laid over the floor.
 */
export const [WALL, FLOOR, UNITS, SUN] = ['#f9d9d6', '#e9c9a0', '#8fb4d9', 'rgba(255,200,140,0.3)'];
/** Its headboard is a shell of silk. */
export const bed = bedstead(
  C.amber,
  path(`M30 230V120${'q55-150 110 0'.repeat(6)}V230z`, '#b98aa8') +
    line(
      many(5, (i) => `M${140 + i * 110} 120V230`),
      dark(0.14),
      7,
    ) +
    many(6, (i) => oval(85 + i * 110, 120, 11, 11, C.amber)),
);
/**
 * Shared by the whole durian and its cut parts, so the pieces match; the noodles borrow `FLESH`
 * too.
 */
const [HUSK, FLESH] = ['#9bb43c', '#ffe066'];

// ---- The powder, and where it can go
export const powder = art(
  120,
  110,
  oval(60, 36, 46, 35, C.plum) +
    oval(60, 36, 37, 27, '#d9f1ff') +
    line('M44 40l22-20M60 48l16-14', C.white, 5) +
    rect(2, 76, 116, 22, C.plum, 10) +
    oval(60, 90, 58, 19, C.plum) +
    oval(60, 78, 58, 20, C.amber) +
    oval(60, 78, 47, 14, '#f5c9a0'),
);
/** Where a box would fit. */
export const gap = gapFor(powder, 'M5 80V90A55 17 0 0 0 115 90V80Q114 68 94 60A43 33 0 1 0 26 60Q6 68 5 80z');
/**
 * Each spike points up from a base 66 from the centre to a tip at 96, then turns around (105, 100)
 * in steps of 20 degrees. The fruit's body, drawn afterwards with radius 76, hides the bases. A
 * full ring takes 18 spikes, since 18 * 20 = 360.
 */
const spikes = (from: number, count: number) =>
  many(count, (i) => path('M-15-66L0-96L15-66z', HUSK, { transform: `translate(105 100) rotate(${from + i * 20})` }));
/**
 * Four marks to a row, 28 apart, with odd rows shifted by 8. For i = 5 that is row 1, column 1: x
 * = 52 + 28 + 8 = 88, and 26 below the first row.
 */
const studs = (y: number, rows: number) =>
  line(
    many(
      rows * 4,
      (i) => `M${52 + (i % 4) * 28 + (Math.floor(i / 4) % 2) * 8} ${y + Math.floor(i / 4) * 26}l8-12 8 12`,
    ),
    '#6a8a24',
    4,
  );
export const durian = art(
  210,
  200,
  spikes(0, 18) + oval(105, 100, 76, 76, HUSK) + studs(68, 4) + line('M105 26l10-22', C.walnut, 11),
);
/**
 * The lower half has the spikes from 100 to 260 degrees. The two pale ovals come after the shell,
 * so that they look like the cut rim and the hollow.
 */
export const husk = art(
  210,
  200,
  spikes(100, 9) +
    path('M27 100a78 76 0 0 0 156 0z', HUSK) +
    oval(105, 100, 82, 26, '#fff4d0') +
    oval(105, 102, 66, 17, '#e6d49a') +
    studs(146, 1),
);
/**
 * Spikes from -80 to 80 degrees, which together with those of `husk` complete the ring of 18.
 */
export const huskTop = art(
  210,
  130,
  spikes(-80, 9) + path('M27 104a78 78 0 0 1 156 0z', HUSK) + studs(62, 2) + rect(25, 98, 160, 14, '#fff4d0', 7),
);
export const flesh = art(
  140,
  120,
  path('M14 80Q10 26 62 30Q122 14 128 66Q128 98 70 94Q24 102 14 80', FLESH) + line('M66 36Q78 62 68 88', C.amber, 5),
);
/**
 * Every repeat is one crest and one trough and moves 28 to the right, as `t` mirrors the curve
 * before it. Eight repeats from x = 38 therefore end at 262, still within the slab.
 */
const curls = (x: number, y: number, count: number, rows: number) =>
  line(
    many(rows, (r) => `M${x} ${y + r * 20}${many(count, () => 'q7-14 14 0t14 0')}`),
    '#d9a53a',
    6,
  );
/**
 * The red wrapper is painted over the noodles, so its zigzag edge looks torn open and only their
 * upper part sticks out.
 */
export const noodles = mix(
  150,
  140,
  rect(14, 4, 122, 70, FLESH, 14),
  curls(20, 24, 4, 2),
  path('M4 56l24-10 24 12 24-12 24 12 22-12 24 10V138H4z', C.red),
  [word('方便面', { color: C.white }), 75, 98, 120],
);
/**
 * Narrower at the back (248) than at the front (300), to lie flat in perspective. The cracked,
 * plugged and mended floors share it, so swapping them moves no edge.
 */
const SLAB = 'M26 0H274L300 150H0z';
export const plugged = art(300, 150, path(SLAB, FLESH) + curls(38, 22, 8, 6));
/**
 * The cracks spread from (150, 76), near the middle, and the dark wash sets this slab off from the
 * floor around it.
 */
export const crackedFloor = art(
  300,
  150,
  path(SLAB, FLOOR) +
    path(SLAB, dark(0.08)) +
    line(
      'M150 76L104 50L56 58M150 76L200 44L250 50M150 76L176 116L236 130M150 76L96 112L40 120M104 50L110 14',
      '#5b4a63',
      6,
    ),
);
/** Its tiles go on those around it, and the sun falls on its upper edge as there. */
export const mendedFloor = art(
  300,
  150,
  clip(
    path(SLAB, C.ink),
    rect(0, 0, 300, 150, FLOOR) +
      many(4, (i) => rect(i * 120 - 90, i % 2 ? -25 : 95, 120, 120, light(0.28))) +
      rect(0, 0, 300, 44, SUN),
  ),
);
/**
 * Wider than the cracked wall it covers: 250 against 236 in the scene.
 */
export const plaster = art(250, 322, rect(0, 0, 250, 322, WALL, 10));
export const niche = art(220, 220, rect(0, 0, 220, 220, '#3b2a45', 8) + rect(0, 200, 220, 20, '#b9694f', 4));
/**
 * The wedding photo slides down between these two lines. They are 520 long, which is about the
 * photo's 260 plus the 270 it travels.
 */
export const rails = art(230, 520, line('M14 8V512M216 8V512', '#d9aeb0', 10));
/**
 * `inside` comes last, so it lies over the casing and the knobs.
 */
const oven = (inside: string) =>
  art(260, 260, rect(0, 0, 260, 250, '#4a4f66', 12) + many(3, (i) => oval(60 + i * 70, 32, 14, 14, C.silver)) + inside);
/**
 * The glass is opaque, so whatever should be seen through it has to be drawn after the door.
 */
const ovenDoor = (glass: string) =>
  rect(14, 62, 232, 174, C.silver, 10) + rect(34, 100, 192, 116, glass, 10) + rect(50, 74, 160, 12, C.white, 6);
/** It is on: whatever goes in will burn. */
const blaze = many(3, (i) => put(e('fire'), 72 + i * 58, 168, 84));
/**
 * The keys are the state names by which the script turns and blends the oven. All three share one
 * canvas, so the casing stays still while the front changes.
 */
export const ovens = {
  关: oven(ovenDoor(C.butter) + blaze),
  开: oven(
    rect(20, 66, 220, 140, C.butter, 8) +
      blaze +
      line('M30 150H230', C.steel, 5) +
      path('M20 204H240L260 258H0z', C.silver),
  ),
  烤: oven(ovenDoor(C.orange) + put(powder, 130, 164, 90)),
};

// ---- The flat
export const home = mix(
  ROOM.w,
  ROOM.h,
  [room({ ...ROOM, edge: 860, wall: WALL, paper: 'plain', floor: 'tiles', ground: FLOOR }), 1200, 750],
  rect(1760, 0, 640, 850, '#fff6ea') +
    line(many(8, (i) => `M1760 ${i * 100 + 80}H2400`) + many(6, (i) => `M${1760 + i * 110} 0V850`), '#ecd9c4', 4),
  rect(0, 0, 2400, 60, '#d9aeb0'),
  line(
    many(6, (i) => `M${i * 293} 70q146 90 293 0`),
    C.wood,
    4,
  ),
  many(18, (i) => oval(49 + i * 97.7, i % 3 === 1 ? 128 : 108, 12, 15, [C.yellow, C.pink, C.sky][i % 3] as string)),
);
export const worktop = art(
  620,
  300,
  rect(10, 20, 600, 280, UNITS, 8) +
    rect(28, 50, 140, 226, light(0.25), 8) +
    rect(180, 50, 140, 226, light(0.25), 8) +
    rect(0, 0, 620, 30, C.white, 10),
);
export const parcel = (label: string) =>
  mix(
    240,
    190,
    path('M30 0H210L240 40H0z', '#e6b97e'),
    rect(0, 40, 240, 150, '#d3a060', 6),
    rect(104, 0, 32, 76, C.butter),
    [word(label, { color: C.walnut }), 120, 132, 120],
  );
export const bags = mix(300, 190, [e('shopping-bags'), 96, 96, 180], [e('high-heeled-shoe'), 236, 136, 104]);
/** It has been getting longer all month. */
export const bill = mix(
  150,
  230,
  path('M0 0H150V230l-19-14-19 14-18-14-19 14-19-14-18 14-19-14L0 230z', C.white),
  [word('账单', { color: C.red }), 75, 46, 100],
  line(
    many(5, (i) => `M20 ${96 + i * 24}h${56 - (i % 2) * 16}M104 ${96 + i * 24}h26`),
    C.steel,
    7,
  ),
  oval(75, 6, 9, 9, C.rose),
);
/** On a roof lies what has gone that way before. */
export const window = mix(600, 460, townWindow('#ffc9a0', '#b48cb0').svg, [e('handbag'), 126, 222, 72]);
/** The wind blows in. */
export const curtain = art(
  800,
  460,
  rect(136, 0, 664, 14, C.walnut, 7) +
    path('M150 0H200V360Q180 430 120 404Q70 380 0 420Q50 330 84 230Q130 120 150 0', '#fff4f6') +
    line('M164 6Q156 150 110 260Q80 340 50 388M184 6Q184 180 150 290Q130 350 112 392', '#f0c3cf', 6),
);

// ---- Who lives here
export const wife = doll('woman', {
  hair: 'wavy',
  hairColor: '#6b4433',
  on: ['earrings'],
  wear: 'pajamas',
  colors: [C.violet],
  posture: 'sit',
  mood: 'nervous',
  arms: ['hold', 'hold'],
});
/**
 * The script plays 化妆, 煞白 and 熏黑 by these names, so renaming a key means changing the script too.
 */
export const looks = {
  素颜: {},
  化妆: { on: ['rouge'], mood: 'happy' },
  熏黑: { on: ['soot'], mood: 'dizzy' },
  煞白: { on: ['rouge'], skin: C.white, mood: 'speechless' },
} as const;
/**
 * The scene's walker and judge, the wedding photo, the cover and the finds all start from this
 * doll; a change here shows in each of them.
 */
export const husband = doll('man', {
  hair: 'neat',
  on: ['square'],
  wear: 'suit',
  mood: 'happy',
  arms: ['hip', 'show'],
});
/**
 * Both dolls are altered copies. The wife's needs a new posture and emptied colours, because the
 * base doll sits in violet pajamas.
 */
export const wedding = mix(
  270,
  260,
  rect(0, 0, 270, 260, C.amber, 10),
  rect(16, 16, 238, 228, C.sky),
  [husband.as({ arms: ['down', 'down'] }), 90, 130, 140],
  [wife.as({ posture: 'stand', wear: 'wedding', colors: [], hat: 'flower', mood: 'love' }), 178, 130, 140],
);
/** What he has found, and what he makes of it. */
export const finds = says<keyof typeof chores>({
  砸到头: { hat: 'bandage', holds: { right: [powder, 90, 0, 0.5, 0.9] }, mood: 'beaten' },
  人变白: { mood: 'terrified' },
  被炸黑: { holds: { right: 'luggage' } },
  地板没修复: { holds: { right: 'magnifier' }, mood: 'suspicious' },
  空调外机藏钱: { holds: { right: 'duster' } },
  失败通用: { holds: { right: [e('credit-card'), 90, 0, 0.5, 0.8] }, mood: 'cry' },
});

// ---- The photo in the list, and the answer
export const cover = photo(
  WALL,
  rect(0, 200, 300, 60, FLOOR),
  [husband.as({ mood: 'suspicious', holds: { right: 'briefcase' } }), 220, 140, 116],
  [wife.as({ posture: 'stand', mood: 'shy' }), 88, 134, 124],
  ...[46, 98, 150, 72, 124].map((x, i) => put(powder, x, i < 3 ? 222 : 194, 50)),
);
/**
 * The boxes in these rows add up to the whole pile: 1 + 1 + 2 + 3 + 2 + 3 + 3 + 1 = 16. If
 * `STACKS` or a place's capacity changes, the rows have to be counted again.
 */
export const answer = checklist(
  ['给老婆用1盒\n只能1盒', wife],
  ['扔出窗外1盒\n只能1盒', window],
  ['切榴莲，肉给老婆\n藏2盒，再盖上', durian],
  ['锤子砸墙\n藏3盒', crackedWall(WALL)],
  ['砸地板，放1盒\n盖方便面，再1盒', noodles],
  ['结婚照往下划\n藏3盒', wedding],
  ['点开吊柜\n藏3盒', doors(UNITS, 300, 260).关.art],
  ['床垫往右划\n底下藏1盒', mattress(C.pink)],
  ['烤箱、空调外机\n都不能藏', ovens.关],
  ['最后点\n“收拾好了”', husband],
);
