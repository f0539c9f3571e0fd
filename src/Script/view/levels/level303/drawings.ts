import {
  type Art,
  art,
  C,
  clock,
  type Doll,
  dark,
  doll,
  emoji,
  flip,
  glow,
  goods,
  lamplight,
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
  SKINS,
  silhouette,
  stand,
  stool,
  wardrobe,
  word,
} from '#art/kit/index.ts';
import { type PersonOptions, strip } from '#script/view/base/prefab.ts';

// ---- The shop, seen from behind the counter. It is painted wider and higher than the scene.
const [WIDE, HIGH, FLOOR] = [2000, 3300, -120];
const at = (x: number, y: number): [number, number] => [WIDE / 2 + x, HIGH / 2 - y];
const on = (thing: Art, x: number, width: number, ground = FLOOR) => stand(thing, ...at(x, ground), width);
const walls = room({
  w: WIDE,
  h: HIGH,
  edge: HIGH / 2 - FLOOR,
  wall: '#cfe0d8',
  paper: 'tiles',
  floor: 'tiles',
  ground: '#d8d3c6',
  panels: '#7fb3a0',
});
const lamp = mix(420, 50, rect(0, 0, 420, 40, '#fdfdf0', 14), rect(0, 34, 420, 12, C.steel, 4));
const shelves = goods(['bread', 'canned-food', 'bubble-tea', 'cheese-wedge'], 4);
const furniture = [
  on(shelves, 285, 420),
  on(goods(['soap', 'candy', 'glass-of-milk'], 4), -950, 420),
  on(wardrobe(C.wood), 575, 340),
  on(goods(), 1060, 420),
];
export const shop = art(
  WIDE,
  HIGH,
  lamplight(
    mix(WIDE, HIGH, [walls, WIDE / 2, HIGH / 2], [lamp, ...at(-330, 1010)], [lamp, ...at(330, 1010)], ...furniture),
    'eerie',
    [
      [...at(-330, 880), 900, '#eafff4'],
      [...at(330, 880), 900, '#eafff4'],
    ],
  ),
);
export const counter = art(
  WIDE,
  1180,
  rect(0, 6, WIDE, 1174, '#8a5a44') +
    rect(0, 6, WIDE, 614, '#b98a63') +
    rect(0, 6, WIDE, 20, light(0.4)) +
    rect(0, 600, WIDE, 44, dark(0.3)) +
    line(
      many(7, (i) => `M${i * 330 + 60} 660V1180`),
      dark(0.16),
      10,
    ),
);

// ---- Doors and what is on the counter
const night =
  rect(0, 0, 400, 760, '#1f1b45') +
  many(12, (i) => rect(30 + ((i * 97) % 330), 250 + ((i * 71) % 260), 26, 34, i % 3 ? '#4a4390' : '#ffe48a', 3)) +
  rect(0, 560, 400, 200, '#2c2750');
const dawn =
  rect(0, 0, 400, 760, '#ffd6a0') +
  glow(200, 480, 190, '#fff6d0', 0.95) +
  oval(200, 480, 74, 74, C.yellow) +
  rect(0, 490, 400, 270, '#7fb38a') +
  path('M155 490H245L370 760H30z', '#d9c9a8');
const panes = (open: boolean) =>
  open
    ? path('M20 24L130 70V776L20 800z', 'rgba(200,235,250,0.55)')
    : rect(20, 24, 400, 776, 'rgba(200,235,250,0.22)') +
      line('M220 24V800', C.steel, 16) +
      rect(186, 380, 12, 120, C.silver, 6) +
      rect(242, 380, 12, 120, C.silver, 6) +
      path('M70 24h70L40 400v-200z', light(0.25));
export const glassDoor = (open: boolean, morning = false) =>
  mix(
    440,
    800,
    rect(0, 0, 440, 800, C.steel, 8),
    [art(400, 760, morning ? dawn : night), 220, 404],
    panes(open),
    rect(110, 40, 220, 62, C.red, 8),
    [word('24小时', { color: C.white, size: 44 }), 220, 70],
  );
export const shade = silhouette(doll('woman', { hair: 'long', wear: 'dress' }), '#0d0a1f');
const squares = [
  [0, 0],
  [5, 0],
  [0, 5],
  [3, 1],
  [2, 3],
  [4, 3],
  [6, 4],
  [3, 6],
  [5, 6],
  [4, 5],
  [1, 3],
];
const code = (size = 160) =>
  art(
    size,
    size,
    rect(0, 0, size, size, C.white, 10) +
      squares
        .map(([x = 0, y = 0], i) =>
          rect(
            size * (0.1 + x * 0.115),
            size * (0.1 + y * 0.115),
            size * (i < 3 ? 0.23 : 0.11),
            size * (i < 3 ? 0.23 : 0.11),
            C.ink,
            3,
          ),
        )
        .join(''),
  );
export const codeStand = mix(
  230,
  330,
  rect(0, 0, 230, 290, C.jade, 16),
  [code(), 115, 160, 180],
  [word('扫码付款', { color: C.white, size: 42 }), 115, 36],
  path('M70 288h90l30 40H40z', C.ink),
);
export const scanner = art(
  300,
  270,
  line('M62 64H2', C.red, 6) +
    line('M196 96L172 214', '#3b3148', 50) +
    line('M162 112q-20 8-14 34', C.red, 12) +
    path('M70 14H240q34 0 34 34v20q0 36-36 40L70 114z', '#3b3148') +
    rect(54, 8, 26, 112, C.steel, 6) +
    rect(58, 24, 12, 80, C.red, 3) +
    rect(108, 34, 112, 52, C.white, 4) +
    line('M120 42V78M134 42V78M156 42V78M186 42V78M208 42V78', C.ink, 6) +
    line('M145 42V78M170 42V78M198 42V78', C.ink, 3) +
    line('M168 236q40 36 122 14', '#3b3148', 10),
);
export const note = mix(
  230,
  280,
  rect(0, 0, 230, 280, '#f0d890', 6),
  [word('守则', { font: 'brush', size: 74, color: C.wine }), 115, 60],
  line('M30 124H200M30 158H200M30 192H200M30 226H150', '#b98c35', 8),
);
export const crates = mix(
  460,
  330,
  [emoji('package'), 120, 210, 230],
  [emoji('package'), 330, 210, 230],
  [emoji('package'), 225, 90, 210],
);
export const onHook = mix(200, 200, [emoji('telephone'), 100, 110, 190]);
export const offHook = mix(
  200,
  200,
  [emoji('telephone'), 100, 130, 160],
  [emoji('telephone-receiver'), 130, 50, 110, -30],
);
export const ringing = (wide: number) =>
  art(
    300,
    160,
    line(
      many(
        2 + wide,
        (i) =>
          `M${66 - i * 22} ${56 - i * 14}q-22 ${24 + i * 14} 0 ${48 + i * 28}M${234 + i * 22} ${56 - i * 14}q22 ${24 + i * 14} 0 ${48 + i * 28}`,
      ),
      C.yellow,
      9,
    ),
  );
export const dial = art(
  200,
  200,
  oval(100, 100, 98, 98, C.navy) +
    oval(100, 100, 80, 80, C.white) +
    many(12, (i) => `<g transform="rotate(${i * 30} 100 100)">${rect(97, 28, 6, i % 3 ? 8 : 16, C.ink, 3)}</g>`) +
    line('M100 100V40', C.ink, 8),
);
export const hourHand = art(20, 100, line('M10 8V50', C.red, 12));

// ---- What customers bring
export const wine = art(
  80,
  200,
  path('M30 14H50V58Q74 70 74 100V186Q74 196 62 196H18Q6 196 6 186V100Q6 70 30 58z', '#2f8f5b') +
    rect(27, 2, 26, 26, C.red, 5) +
    rect(6, 108, 68, 60, C.paper) +
    put(word('酒', { size: 48, color: C.wine }), 40, 138),
);
const money = mix(150, 130, [emoji('yen-banknote'), 75, 65, 150]);
const deadPhone = mix(
  110,
  180,
  rect(0, 0, 110, 180, C.ink, 18),
  rect(8, 14, 94, 150, '#120c1c', 8),
  line('M32 56h46v76H32zM48 48h14', C.white, 6),
  rect(38, 116, 34, 10, C.red),
);
const wallet = mix(220, 190, [money, 150, 120, 140, 14], [deadPhone, 66, 94, 104]);
export const snack = mix(300, 200, [emoji('sandwich'), 80, 110, 140], [emoji('beverage-box'), 210, 100, 150]);
/** Lies around what is to be scanned. */
export const sights = art(
  360,
  250,
  line('M8 58V8H58M302 8H352V58M352 192V242H302M58 242H8V192', C.white, 12) + line('M30 125H330', C.red, 6),
);
export const payCode = mix(170, 290, rect(0, 0, 170, 290, C.ink, 24), rect(12, 24, 146, 240, C.white, 10), [
  code(),
  85,
  144,
  130,
]);

// ---- Customers, as they stand at the counter
/** Whoever breaks a rule sees the other face. */
export function ghastly(who: Doll): Art {
  const { neck } = who.joints;
  const pale = who.as({ eyes: 'bloody', skin: SKINS.ghost, mood: 'haunting', arms: ['grab', 'grab'], holds: {} });
  return mix(320, 340, [pale, 160 + who.w / 2 - neck[0], 190 + who.h / 2 - (neck[1] - 70)]);
}
export const barGirl = doll('woman', {
  hair: 'wavy',
  hairColor: '#c9502e',
  wear: 'evening',
  colors: [C.violet, C.yellow],
  mood: 'drunk',
  arms: ['shrug', 'shrug'],
  holds: { left: [flip(wine), 62, 0, 0.5, 0.85], right: [money, 104, 0, 0.2, 0.7] },
});
export const barGirlLooks: PersonOptions = {
  moods: {
    站着: {},
    没电: { mood: 'wronged', holds: { left: [flip(wine), 62, 0, 0.5, 0.85], right: [wallet, 140, 0, 0.2, 0.8] } },
  },
  acts: { zhuangtai_02_meidongxi: { does: 'idle', arms: ['hip', 'chin'], holds: {} } },
};
export const kid = doll('boy', { wear: 'overalls', mood: 'hungry', arms: ['down', 'point'] });
export const kidLooks: PersonOptions = {
  moods: { 站着: {}, 拿到: { arms: ['down', 'high'], mood: 'laughing' } },
  acts: {
    搬: { does: 'walk', arms: ['carry', 'carry'], mood: 'happy' },
    够: { does: 'idle', facing: 'back', arms: ['high', 'high'] },
  },
};
export const classmate = doll('girl', {
  build: 'slim',
  hair: 'ponytail',
  wear: 'pinafore',
  mood: 'happy',
  arms: ['behind', 'wave'],
});
export const redDress = doll('woman', {
  hair: 'drape',
  wear: 'dress',
  skin: SKINS.pale,
  mood: 'bored',
  arms: ['down', 'down'],
});

// ---- From inside the cupboard
export const slats = art(
  WIDE,
  HIGH,
  rect(0, 0, WIDE, 560, '#1d1420') +
    rect(0, 2480, WIDE, 820, '#1d1420') +
    many(11, (i) => rect(0, 560 + i * 186, WIDE, 56, '#2a1c26') + rect(0, 560 + i * 186, WIDE, 10, light(0.08))) +
    rect(0, 0, 320, HIGH, '#241824') +
    rect(1680, 0, 320, HIGH, '#241824') +
    line('M320 0V3300M1680 0V3300', dark(0.4), 16),
);
export const stranger = silhouette(doll('man', { hat: 'top', wear: 'coat', build: 'tall' }), '#120c1c');
export const eye = art(
  260,
  260,
  oval(130, 130, 126, 126, '#fff6ea') +
    line('M30 90q50 20 60 44M230 90q-40 10-56 40M60 200q30-20 44-34M200 206q-16-26-40-40', C.red, 6) +
    oval(130, 130, 62, 62, C.wine) +
    oval(130, 130, 30, 46, C.night) +
    oval(150, 104, 14, 14, C.white),
);

// ---- The photo in the list, and the answer
export const cover = photo(
  '#4f7f74',
  [goods(['bread', 'canned-food', 'bubble-tea'], 4), 232, 128, 110],
  [glassDoor(false), 88, 118, 96],
  [shade, 88, 140, 76],
  rect(0, 198, 300, 50, '#b98a63'),
  [doll('man', { wear: 'apron', mood: 'scared', arms: ['cheeks', 'cheeks'], facing: 'left' }), 206, 186, 136],
);
export const answer = strip(
  ['先点桌上的守则\n看完点一下关上', note],
  ['先点二维码\n再点她手里的酒', codeStand, wine],
  ['别碰玩具\n点右边的凳子', stool()],
  ['敲门时点右边的柜子\n人走了再推门出去', wardrobe(C.wood, { open: true })],
  ['别答话\n点她的东西扫码', snack],
  ['遮着脸的客人来了\n点扫码枪', scanner],
  ['接电话，把箱子拖远\n螺丝刀拖到钟上，再点下班', onHook, crates, emoji('screwdriver'), clock(6, 0, C.navy)],
);
