/*
 * Draws everything for a level set in a cave: the things lying about, the room and its furniture,
 * the characters with what they wear, and the cover and answer list. Small helpers draw one leg,
 * leaf or lock of fur, which larger pictures repeat and turn. Things with two states keep one
 * frame size for both, so swapping them moves nothing. The remarks in finds are keyed by the
 * chores in data.ts, so the two have to change together.
 */
import {
  art,
  C,
  cropped,
  cut,
  dark,
  doll,
  drawer,
  emoji as e,
  glow,
  handprint,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  pillow,
  put,
  rect,
  room,
  silhouette,
  word,
} from '#art/kit/index.ts';
import { checklist } from '#script/view/base/prefab.ts';
import { hammer, perfume } from '#script/view/kinds/TidyUp/drawings.ts';
import { ROOM, says } from '#script/view/kinds/TidyUp/prefab.ts';
import type { chores } from './data.ts';

/**
 * Shared colours that link things: FOX is on the tail, the shed locks and the perfume, FUR on the
 * bull's hair and chest and on the bed's stripes, DENIM on both drawings of the jeans.
 */
const [FOX, FUR, DENIM] = ['#ff8a3c', '#5a3524', '#3f74c4'];
export const ROCK = '#6e5470';

// ---- What lies about
const brush = art(
  120,
  200,
  path('M60 198Q-10 150 14 80Q30 30 84 2Q78 40 102 80Q130 150 60 198', FOX) +
    path('M24 60Q44 22 84 2Q78 40 96 70L74 60L62 80L48 58z', C.white),
);
/**
 * The brush comes out about 167 high and ends near y 183, just over the top of the handle at 180,
 * so no gap shows.
 */
export const tail = mix(130, 270, rect(56, 180, 16, 86, C.oak, 8), [brush, 64, 100]);
/**
 * The white tip is at the top and the root at the bottom, so a lock turned outwards points its tip
 * away from the middle.
 */
const lock = art(
  44,
  88,
  path('M22 88Q-10 54 6 26Q14 8 34 0Q28 20 38 40Q48 66 22 88z', FOX, { stroke: '#d9662a', 'stroke-width': 3 }) +
    path('M11 20Q18 7 34 0Q29 16 34 31L25 24L19 33z', C.white),
);
/** Locks of shed fur, each so far from the middle and turned so. */
const locks = (far: number, width: number, ...turns: number[]): Part[] =>
  turns.map((turn) => {
    // A turn of 0 points straight up, hence sine for x and minus cosine for y. The factor 1.3
    // makes the ring wider than high: far 44 at -84 degrees lands at about 53, 95.
    const way = (turn * Math.PI) / 180;
    return [lock, 110 + far * 1.3 * Math.sin(way), 100 - far * Math.cos(way), width, turn];
  });
/**
 * The outer locks go from flat to upright, left and right in turn, so the upright ones end on top.
 * Four shorter ones then cover the roots in the middle.
 */
export const tuft = mix(220, 120, ...locks(44, 42, -84, 78, -58, 50, -36, 24, -8), ...locks(16, 34, -62, 66, -26, 22));
export const cucumber = e('cucumber');
export const scent = perfume(FOX);
/**
 * bend pushes the middle of the leg sideways, to the left if negative, while knee bend or not, the
 * top and the ankle stay at x. The last stroke is the foot, and the pink line the band at the top.
 */
const leg = (x: number, bend: number) =>
  line(`M${x} 20Q${x + bend} 110 ${x} 190l26 22`, '#2f2438', 32) + line(`M${x - 12} 22h24`, C.rose, 12);
/**
 * One drawing for the pair on the floor, the pair in the drawer, the one she holds up and the one
 * in the answer list.
 */
export const stockings = art(140, 235, leg(36, -14) + leg(90, 18));
/** Their tops are in a drawer that was shut on them. */
export const caught = cropped(mix(140, 210, [stockings, 70, 90]));
/**
 * The same pair turned by 80 degrees, so that it lies on the floor almost flat.
 */
export const dropped = mix(200, 130, [stockings, 100, 65, 110, 80]);
export const towel = art(
  200,
  230,
  path('M16 4H184L194 206Q150 230 104 212T8 220z', C.white) +
    line('M14 166H190M12 190H192', C.pink, 12) +
    line('M70 14V140M134 14V120', dark(0.08), 7),
);
/**
 * Keeps the white and pink of towel, so it is still known as the same one when folded.
 */
export const foldedTowel = art(
  170,
  80,
  rect(0, 0, 170, 80, C.white, 22) + line('M12 42H158', C.lilac, 5) + line('M120 6V74M140 6V74', C.pink, 10),
);
/**
 * 牛仔裤 in wears repeats this cloth, waistband and light hems at the size of the bull. Recolour
 * both, or the jeans change when he puts them on.
 */
export const jeans = art(
  190,
  250,
  path('M24 4H166L186 244H112L95 90L78 244H4z', DENIM) +
    rect(22, 4, 146, 24, '#2c5596', 5) +
    line('M28 62q30 0 32-30M162 62q-30 0-32-30M95 30V80', C.amber, 4) +
    line('M12 234H74M116 234H180', C.sky, 16),
);
/**
 * Squeezed swaps the cap for a blob of cream. Tube, label and frame stay the same in both.
 */
export const cream = (squeezed: boolean) =>
  mix(
    110,
    200,
    squeezed ? oval(55, 22, 26, 20, C.white) : rect(34, 12, 42, 36, C.white, 8),
    path('M24 44H86L104 196H6z', C.rose),
    [word('脱\n毛', { color: C.white, size: 54 }), 55, 122, 52],
  );
export const can = mix(90, 200, rect(32, 2, 26, 26, C.white, 6), rect(6, 24, 78, 172, C.jade, 24), [
  word('清\n新', { color: C.white, size: 54 }),
  45,
  112,
  52,
]);
export const vacuum = art(
  220,
  380,
  line('M170 20L80 330', C.silver, 16) +
    line('M170 20q44-6 34 44', C.navy, 18) +
    line('M150 100L118 210', C.violet, 66) +
    line('M136 146L122 194', C.sky, 38) +
    path('M30 326H126L150 372H6z', C.navy) +
    rect(4, 362, 148, 14, C.violet, 7),
);
/**
 * Four streaks that narrow from 180 apart at the bottom to 68 at the top, which makes the air seem
 * to be drawn upwards.
 */
export const suction = art(
  200,
  90,
  line('M10 80Q50 60 66 14M70 86Q86 50 88 14M130 86Q114 50 112 14M190 80Q150 60 134 14', C.white, 8),
);
export const print = handprint('#ff9fd0');
/**
 * The leg of the bed, mended with a bracket or broken off. Both share a 200 by 170 frame; the
 * mended one leaves the lower part empty, where the broken one has its splinters.
 */
export const foot = (whole: boolean) =>
  art(
    200,
    170,
    whole
      ? rect(70, 0, 60, 80, C.walnut) +
          rect(60, 22, 80, 36, C.oak, 6) +
          oval(74, 40, 6, 6, C.silver) +
          oval(126, 40, 6, 6, C.silver)
      : path('M66 0H134V40L118 24L104 52L88 28L66 46z', C.walnut) +
          path('M60 110L80 124L62 138L84 150L70 164L190 158L186 98z', C.walnut) +
          line('M30 60l-20-14M26 92H4M164 56l22-18', C.yellow, 9),
  );

// ---- The cave
export const cave = mix(
  ROOM.w,
  ROOM.h,
  [
    room({ ...ROOM, edge: 860, wall: '#a98aa0', paper: 'stone', floor: 'earth', ground: '#c9a98a', skirt: ROCK }),
    1200,
    750,
  ],
  [200, 1000, 1850].map((x) => glow(x, 330, 300)).join(''),
  path('M960 1060H1420L1500 1420H880z', '#a8453a') + line('M980 1082H1400L1472 1398H908z', C.amber, 7),
  path(`M0 0H2400V90${many(20, (i) => `L${2340 - i * 120} ${130 + ((i * 67) % 110)}L${2280 - i * 120} 70`)}z`, ROCK),
  path('M0 0H90Q20 400 70 880L0 940zM2400 0H2330Q2390 400 2350 880L2400 940z', ROCK),
  path('M0 1500V1340L50 1260L90 1420L140 1370L190 1500zM2400 1500V1320L2350 1250L2310 1430L2260 1390L2220 1500z', ROCK),
);
/**
 * A round hole in the rock with a border of 26, the common base of the lit and the night view, so
 * both line up.
 */
const opening = (inside: string) => oval(200, 200, 198, 198, ROCK) + oval(200, 200, 172, 172, inside);
export const blind = art(400, 400, opening('#ffe9b8'));
export const night = mix(
  400,
  400,
  opening('#35407a'),
  [e('crescent-moon'), 240, 140, 100],
  [e('palm-tree'), 150, 260, 150],
);
/**
 * The hole has radius 160 and the view behind it 172, so the rim overlaps by 12. The amber ring
 * fills just that overlap, from 160 to 172. The sill comes last and lies across the lower edge.
 */
export const rim = art(
  400,
  400,
  cut(oval(200, 200, 160, 160, '#000'), rect(0, 0, 400, 400, ROCK, 90)) +
    oval(200, 200, 166, 166, 'none', { stroke: C.amber, 'stroke-width': 12 }) +
    rect(20, 330, 360, 34, '#b9a6bd', 8),
);
/**
 * Only the left leg is drawn. The other is left to foot, which has a broken and a mended state.
 * The front board comes last and covers the lower edge of the blanket.
 */
export const bed = mix(
  720,
  480,
  path('M60 230V90Q20 60 16 4Q70 50 130 50H590Q650 50 704 4Q700 60 660 90V230z', C.walnut),
  oval(360, 120, 44, 44, 'none', { stroke: C.amber, 'stroke-width': 12 }),
  rect(50, 380, 60, 100, C.walnut, 10),
  path('M70 200H650L710 340H10z', C.amber),
  many(7, (i) => path(`M${120 + i * 78} 204q22 50-8 110q46-50 36-110z`, FUR)),
  [pillow(C.wine), 150, 200, 150],
  rect(4, 330, 712, 70, C.wood, 14),
);
/**
 * The chest without its drawer. At 290 wide it leaves 10 on either side of a drawer of 270.
 */
export const chest = art(
  290,
  170,
  rect(0, 0, 290, 150, '#2c6b5c', 10) + rect(16, 140, 34, 30, C.walnut, 6) + rect(240, 140, 34, 30, C.walnut, 6),
);
const DRAWER = { w: 270, h: 140, face: 112, lip: 84, color: '#3f9c84', pulled: '#4fb399' };
/**
 * Both looks are made from the same measures, so the drawer keeps its place and size when it
 * opens.
 */
export const drawerLooks = { 关: drawer(false, DRAWER), 开: drawer(true, DRAWER) };
/**
 * The remainder by 17 makes the foam uneven without chance: the eight bubbles sit between y 46 and
 * 61, the same way each time.
 */
export const tub = art(
  340,
  300,
  path('M10 60H330L300 296H40z', C.oak) +
    line('M90 70L102 290M170 70V290M250 70L238 290', dark(0.14), 5) +
    line('M22 130H318M36 240H304', C.walnut, 14) +
    oval(170, 60, 162, 40, C.walnut) +
    oval(170, 60, 144, 30, '#9fdcf5') +
    many(8, (i) => oval(60 + i * 32, 46 + ((i * 7) % 17), 22, 19, C.white)),
);
/**
 * Drawn straight up from its own foot and turned about 170, 330, so all the leaves fan out from
 * one point. Upright, the tip reaches y 10, which leaves little room in the frame.
 */
const leaf = (turn: number, color: string) =>
  `<g transform="translate(170 330) rotate(${turn})">${oval(0, -180, 46, 140, color)}${line('M0 0V-300', '#93b49a', 7)}</g>`;
/** What the cave is named for. */
export const plantain = art(
  340,
  420,
  leaf(-24, '#5d7f68') + leaf(24, '#5d7f68') + leaf(0, '#70947a') + path('M104 316H236L218 416H122z', ROCK),
);
/**
 * Two equal ovals 12 apart, the darker one below, give the slab its thickness.
 */
export const stoneTable = art(
  420,
  220,
  path('M130 60H290L320 216H100z', '#857089') + oval(210, 54, 208, 44, '#857089') + oval(210, 42, 208, 40, '#b9a6bd'),
);

// ---- Who lives here, and who does not
export const bull = doll('man', {
  hair: 'spiky',
  hairColor: FUR,
  skin: '#c98f63',
  hat: ['horns', C.butter],
  wear: 'trunks',
  build: 'round',
  mood: 'nervous',
});
/**
 * Fourteen steps of 0.449 make about 6.286, one full turn, so the tufts close into an even ring.
 * Another number of tufts needs another step. The frame is 300 by 450, like the other things he
 * wears.
 */
const pelt = art(
  300,
  450,
  many(14, (i) => oval(150 + Math.cos(i * 0.449) * 44, 294 + Math.sin(i * 0.449) * 28, 13, 13, FUR)) +
    oval(150, 294, 46, 30, FUR),
);
/**
 * Three places on the bull, each with the look it starts with and the looks it can show. first has
 * to be a key of shows. Only 裤子 has a second look, the jeans over the shorts. The pictures have
 * the full size of the figure and carry their position in them, so they are laid on without any
 * offset.
 */
export const wears = {
  鼻子: {
    on: 'head',
    first: '鼻环',
    shows: {
      鼻环: art(
        300,
        450,
        oval(150, 182, 30, 15, '#f0c39c') +
          oval(138, 181, 5, 6, FUR) +
          oval(162, 181, 5, 6, FUR) +
          line('M139 184q11 22 22 0', C.amber, 5),
      ),
    },
  },
  胸毛: {
    on: 'all',
    first: '手印',
    shows: { 手印: mix(300, 450, pelt.svg, [handprint('#f0c39c'), 150, 294, 48, 14]) },
  },
  裤子: {
    on: 'all',
    first: '裤衩',
    shows: {
      裤衩: mix(
        300,
        450,
        path('M84 336H216L214 402H158L150 378L142 402H86z', C.white),
        rect(84, 332, 132, 14, C.red, 6),
        ...[108, 150, 192].map((x, i) => put(e('red-heart'), x, i === 1 ? 362 : 376, 24)),
      ),
      牛仔裤: art(
        300,
        450,
        path('M86 338H214L206 426H156L150 376L144 426H94z', DENIM) +
          rect(84, 334, 132, 16, '#2c5596', 6) +
          oval(150, 342, 8, 6, C.amber) +
          line('M98 422H140M160 422H202', C.sky, 9),
      ),
    },
  },
} as const;
/**
 * Her usual look, with the fan in her right hand. Most entries in finds put the thing she found in
 * that hand or change her mood.
 */
export const wife = doll('woman', {
  hair: 'cloud',
  on: ['earrings'],
  wear: 'hanfu',
  colors: [C.jade, C.navy],
  mood: 'angry',
  arms: ['hip', 'show'],
  holds: { right: 'fan' },
});
/** What she has found, and what she makes of it. */
export const finds = says<keyof typeof chores>({
  修床脚: {},
  收狐狸尾巴: { holds: { right: [tail, 80, 0, 0.5, 0.9] }, mood: 'suspicious' },
  空气清新剂: { mood: 'sick' },
  垃圾桶黄瓜: { holds: { right: [cucumber, 100, 0, 0.3, 0.8] } },
  收丝袜: { holds: { right: [stockings, 70, 0, 0.5, 0.1] }, mood: 'suspicious' },
  牛喷香水: { mood: 'sick' },
  脱毛: { mood: 'suspicious' },
  处理黄瓜: { holds: { right: [cucumber, 100, 0, 0.3, 0.8] } },
  吸毛: { holds: { right: [tuft, 110, 0, 0.5, 0.9] }, mood: 'suspicious' },
  擦手印: {},
  收浴巾: { holds: { right: [towel, 90, 0, 0.5, 0.1] } },
  穿裤子: { holds: { right: [jeans, 90, 0, 0.5, 0.1] } },
  扔香水: { holds: { right: [scent, 80, 0, 0.5, 0.9] }, mood: 'love' },
});
const vixen = doll('woman', { hair: 'wavy', hat: 'cat', wear: 'evening', arms: ['hip', 'wave'] });
/**
 * One flat colour turns the vixen into a shadow. The tail is painted before her and so stays
 * behind her back; without it the frame is the same, so she does not jump when she gets it.
 */
export const fox = (tailed: boolean) =>
  silhouette(mix(380, 450, tailed ? [brush, 80, 210, 130, -20] : '', [vixen, 210, 225]), '#a8566b');

// ---- The photo in the list, and the answer
export const cover = photo(
  '#a98aa0',
  rect(0, 200, 300, 60, '#c9a98a'),
  path('M0 0H300V40L260 66L230 36L180 58L140 34L90 62L50 36L0 60z', ROCK),
  [wife, 218, 150, 116],
  [bull.as({ wear: 'armour', mood: 'terrified', posture: 'kneel', arms: ['pray', 'pray'] }), 92, 146, 130],
);
/**
 * Hints paired with a picture, in an order that works. The rows do not match the finds one to one:
 * the towel's covers both 擦手印 and 收浴巾, and the last is the closing tap.
 */
export const answer = checklist(
  ['浴巾擦掉柜门手印\n再点开柜子放进去', towel],
  ['点下丝袜\n再放进抽屉', stockings],
  ['狐狸尾巴\n塞给窗外的狐狸', tail],
  ['香水也塞给她\n别喷给老牛', scent],
  ['锤子\n拖到断了的床脚', hammer],
  ['清新剂\n拖到床上', can],
  ['脱毛膏\n拖给老牛', cream(false)],
  ['牛仔裤\n拖给老牛', jeans],
  ['黄瓜\n喂到老牛嘴里', cucumber],
  ['吸尘器的吸头\n扫过两堆毛', vacuum],
  ['最后点\n“收拾好了”', wife],
);
