/*
 * Draws the pictures for a chase on a pond, where cats in tubs hunt a fish. One function draws the
 * three cats from their colours, tool and hat; the fish, the missiles, the sweeping paw with its
 * lane and the shield are separate pieces for the prefab to move. The pond is laid out around its
 * centre, so its coordinates run negative to the left and upwards. Cover and answer list reuse the
 * same pieces and change with them.
 */
import {
  type Art,
  art,
  bush,
  C,
  centred,
  cleaver,
  dark,
  dice,
  emoji as e,
  faded,
  fence,
  fit,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  stand,
  tag,
  word,
} from '#art/kit/index.ts';
import { checklist } from '#script/view/base/prefab.ts';
import { halo, heart, legend, thrown, token, wisp } from '#script/view/kinds/Dodge/drawings.ts';

/**
 * Has the same 40 by 130 frame as the spoon, so either can be handed to `sailor` as the tool.
 */
const fork = art(
  40,
  130,
  line('M5 5v30q0 14 15 14t15-14V5M20 5v44', '#8f9bb0', 8) +
    line('M20 50v30', '#8f9bb0', 9) +
    line('M20 80v42', C.rose, 15),
);

const spoon = art(40, 130, oval(20, 28, 19, 27, '#8f9bb0') + line('M20 50v72', '#8f9bb0', 10));

/** A cat with a bib, who goes to sea in a tub with a tool in its paw. */
function sailor(coat: string, marks: string, tub: string, tool: Art, hat = ''): Art {
  // With k at -1 or 1 this mirrors the ear about x 120: the outer shape starts at 56 or at 184.
  const ear = (k: number) =>
    path(`M${120 + k * 64} 96l${k * 4} -66l${-k * 52} 32z`, coat) +
    path(`M${120 + k * 58} 78l${k * 2} -34l${-k * 26} 18z`, C.blush);
  // Not mirrored like the ears: both glints sit at x + 3, so that the light falls from one side.
  const eye = (x: number) =>
    oval(x, 102, 15, 16, '#fff6b8') + oval(x, 105, 7, 12, C.ink) + oval(x + 3, 99, 3, 3, C.white);
  // Painted from back to front. The wall of the tub comes after the body and hides its lower half;
  // the paws come last, so that they lie over the rim and the right one covers the end of the
  // tool.
  return mix(
    240,
    260,
    oval(120, 180, 100, 22, dark(0.6)),
    oval(120, 176, 66, 48, coat),
    ear(-1) + ear(1),
    oval(120, 108, 72, 58, coat),
    line('M104 56v18M120 52v24M136 56v18', marks, 7),
    path('M84 156q36 14 72 0l-36 44z', C.white),
    eye(92) + eye(148),
    line('M74 84l30 8M166 84l-30 8', marks, 6),
    oval(120, 132, 28, 20, light(0.85)),
    oval(127, 143, 8, 11, C.rose) + path('M112 120h16l-8 10z', C.pink),
    line('M102 134q10 8 18-3q8 11 18 3M76 122l-34-6M76 132l-34 6M164 122l34-6M164 132l34 6', C.ink, 3),
    hat,
    fit(tool, 212, 120, 54, 110),
    path('M20 180q100 34 200 0l-16 56q-84 28-168 0z', tub),
    line('M26 202q94 32 188 0', light(0.4), 6),
    oval(56, 186, 19, 15, coat) + oval(204, 176, 19, 16, coat),
  );
}
/**
 * Uses the coordinates of `sailor`, centred on x 120. The band reaches down to 60, past the top of
 * the head at 108 - 58 = 50, so no gap shows.
 */
const toque =
  oval(98, 26, 22, 20, C.white) +
  oval(120, 20, 24, 20, C.white) +
  oval(142, 26, 22, 20, C.white) +
  rect(92, 30, 56, 30, C.white, 6);
export const ginger = sailor('#ffab47', '#d9741c', C.oak, spoon);
export const sooty = sailor('#56506a', '#2f2a40', C.rose, fork);
export const chef = sailor('#e9e2dc', '#a89a92', '#5b5670', cleaver(), toque);
/**
 * Swims to the left. The fins are painted first, so that the body covers their roots.
 */
export const fish = mix(
  100,
  80,
  path('M62 40L98 8q-10 32 0 64zM30 16q16-20 34 4zM36 66q12 14 22-4z', C.red),
  oval(38, 42, 36, 28, C.orange) + oval(36, 56, 24, 12, C.butter),
  line('M48 28q8 8 0 16M58 34q6 7 0 14', C.red, 3),
  oval(22, 34, 11, 11, C.white) + oval(20, 35, 5, 5, C.ink) + oval(6, 48, 4, 5, C.wine),
);

export const bubble = token(C.paper);
const chopsticks = art(
  140,
  30,
  path('M0 2l140 8v3L0 11z', C.red) + path('M0 19l140-2v3L0 28z', C.red) + rect(14, 2, 8, 26, C.yellow),
);
export const cutlery = { 叉子: thrown(fork, 90), 筷子: chopsticks };
export const spices = {
  花椒: wisp('#b3161b', '#ff4a2e'),
  胡椒: wisp('#2b2140', '#3a2a5e'),
  八角: wisp('#7a3b10', '#ffc021'),
};
/** What makes it jump. */
export const pulse = heart('#ff1f5a');
/**
 * The smaller disc lies over the larger one, which leaves a clear yellow ring 65 - 54 = 11 wide.
 */
export const shell = mix(
  130,
  130,
  oval(65, 65, 65, 65, 'rgba(255,226,110,.6)') + oval(65, 65, 54, 54, 'rgba(69,52,110,.5)'),
  [e('shield'), 65, 67, 82],
);
export const aura = halo('rgba(255,226,110,.35)', C.yellow);

/** A foreleg of the ginger cat, claws out. */
export const paw = art(
  700,
  140,
  rect(0, 22, 620, 96, '#ffab47', 40) +
    many(7, (i) => path(`M${i * 76 + 30} 22h34l-17 52z`, '#d9741c')) +
    many(3, (i) => path(`M660 ${22 + i * 38}l40 10l-40 10z`, C.white)) +
    oval(610, 70, 66, 68, '#ffab47') +
    oval(598, 70, 28, 32, C.pink) +
    many(3, (i) => oval(i === 1 ? 652 : 638, 32 + i * 38, 14, 13, C.pink)),
);
/** Where it sweeps. */
export const lane = mix(
  640,
  146,
  rect(0, 3, 640, 140, 'rgba(255,255,255,.2)'),
  line('M0 3h640M0 143h640', C.white, 5, { 'stroke-dasharray': '4 16' }),
  [faded(word('猫爪航道  请勿停留', { size: 46, color: C.navy }), 0.55), 320, 73],
);

/**
 * One roll feeds first the stones and then the ripples. Adding a stone or swapping `bank` and
 * `ripples` therefore changes what the later pieces draw.
 */
const roll = dice(173);
/**
 * Takes two rolls, size before colour. For rolls from 0 to below 1 the radius runs from 34 to
 * below 46, and the colour index stays within 0 to 2.
 */
const stone = (x: number, y: number): string => {
  const [r, color] = [34 + roll() * 12, ['#b6b3c4', '#cfcbd6', '#a19db3'][Math.floor(roll() * 3)] as string];
  return (
    oval(x, y + 7, r, r * 0.9, dark(0.25)) +
    oval(x, y, r, r * 0.9, color) +
    oval(x - 8, y - 12, r * 0.45, r * 0.25, light(0.35))
  );
};
/**
 * Covers the straight edges of the water, at x -364 and 364 and at y -450 and 600. In the rows the
 * stones stand 68 apart, twice the smallest radius, so neighbours at least touch.
 */
const bank =
  many(11, (i) => stone(i * 68 - 340, -450) + stone(i * 68 - 340, 600)) +
  many(16, (i) => stone(-364, i * 64 - 400) + stone(364, i * 64 - 400));
/**
 * Goes from near the centre out to the rim, then the long way round to a point r / 2 lower, which
 * leaves the notch on the right.
 */
const pad = (x: number, y: number, r: number) =>
  path(`M${x} ${y}l${r} ${-r * 0.25}a${r} ${r} 0 1 0 0 ${r * 0.5}z`, '#46b394');
/**
 * The flames come before the pot, so that it hides their tips: the middle one reaches -442, and
 * the bottom of the pot lies at -436.
 */
const stove =
  oval(230, -412, 74, 12, dark(0.25)) +
  line('M186-414l12-30M274-414l-12-30', C.ink, 7) +
  many(3, (i) => path(`M${194 + i * 24}-412q-6-16 12-30q18 14 12 30z`, i % 2 ? C.yellow : C.red)) +
  path('M164-474h132q-6 38-66 38t-66-38z', C.navy) +
  oval(230, -474, 66, 12, C.steel) +
  oval(230, -474, 57, 8, C.orange) +
  line('M206-488q-10-10 0-18M232-490q-10-12 0-22M258-488q-10-10 0-18', light(0.8), 5);
/**
 * A wave is 64 long and starts at 240 at most, so it ends by 304, short of the stones at 364.
 */
const ripples = many(16, () => line(`M${roll() * 540 - 300} ${roll() * 940 - 380}q16-9 32 0t32 0`, light(0.28), 4));

/** A garden pond with the table laid beside it. */
export const pond = centred(
  1000,
  1760,
  rect(-500, -880, 1000, 1760, '#93cf68'),
  rect(-500, -880, 1000, 230, '#c5ebff'),
  ...[-400, -140, 130, 400].map((x): Part => stand(bush('#5cae58'), x, -640, 300)),
  stand(fence(), -255, -600),
  stand(fence(), 255, -600),
  rect(-364, -450, 728, 1050, '#45b4d8', 40),
  rect(-300, -380, 600, 920, '#55c2e2', 160),
  oval(0, 60, 220, 340, '#62cbe8'),
  ripples,
  pad(-270, -340, 50) + pad(-200, -380, 30) + pad(280, 500, 52) + pad(-280, 470, 38) + pad(276, -120, 34),
  bank,
  [tag('禁止钓鱼，没说禁止捞', C.wine, { font: 'text' }), -170, -484, 330, -3],
  stove,
  path('M-250 684h500l36 180h-572z', C.white),
  many(5, (i) => path(`M${i * 100 - 250} 684h50l${(i - 2) * 15} 180h-58z`, 'rgba(248,49,47,.3)')),
  many(3, (i) => rect(-256 - i * 12, 710 + i * 60, 512 + i * 24, 28, 'rgba(248,49,47,.3)')),
  [e('fork-and-knife-with-plate'), 0, 740, 130],
  [e('salt'), -150, 726, 70],
  [e('lemon'), 150, 736, 64],
  [legend(shell, '只有小心心怕碰，盾牌护体3秒'), 0, 626],
);

export const cover = photo(
  '#55c2e2',
  pad(50, 60, 30),
  [ginger, 190, 116, 160],
  [fish, 76, 190, 80],
  line('M124 206q14-8 28 0t28 0', light(0.6), 5),
);

export const solution = checklist(
  ['拖动小鱼，\n留在下半场', fish],
  ['猫话成扇形，\n钻字缝', bubble],
  ['离开航道，\n猫爪会扫过来', ginger],
  ['餐具横着来，\n上下躲', sooty],
  ['别缩墙角，绕大圈\n遛调料，捡盾牌', shell],
  ['满60秒后\n被抓也算赢', e('hourglass-done')],
);
