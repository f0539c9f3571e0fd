import {
  type Art,
  art,
  C,
  couplet,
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
  puppet,
  rect,
  room,
  word,
} from '#art/kit/index.ts';
import { actor, bundle, pic, text } from '#art/prefab/index.ts';
import { announcer, spellLevel } from '#script/view/kinds/SpellWords/prefab.ts';
import { grid } from './data.ts';
import { LinkGame } from './script.ts';

// ---- The guest, and the table on which everything happens
const glutton = doll('uncle', {
  build: 'stout',
  hair: 'slick',
  on: ['moustache'],
  wear: 'floral',
  arms: ['raise', 'hip'],
  holds: { left: 'chopsticks' },
  mood: 'happy',
});
const cloth = art(
  750,
  1100,
  rect(0, 0, 750, 1100, '#d94a4f') +
    many(60, (i) =>
      rect((i % 6) * 125 + (Math.floor(i / 6) % 2) * 62.5, Math.floor(i / 6) * 110, 62.5, 110, light(0.12)),
    ) +
    rect(0, 0, 750, 20, light(0.35)),
);

// ---- Dishes, each served as ordered: 150 x 130
const dish = (...parts: Parameters<typeof mix>[2][]): Art =>
  mix(
    150,
    130,
    oval(75, 108, 72, 20, '#d5cfdf'),
    oval(75, 102, 72, 20, C.white),
    oval(75, 102, 52, 12, '#ece7f3'),
    ...parts,
  );
const plum = (x: number, y: number) => oval(x, y, 19, 18, '#7fbf3f') + oval(x - 6, y - 6, 5, 4, light(0.6));
const date = (x: number, y: number, r: number) =>
  oval(x, y, r, r * 0.7, '#a8262b') +
  oval(x - r * 0.3, y - r * 0.25, r * 0.3, r * 0.14, light(0.5)) +
  line(`M${x + r * 0.2} ${y + r * 0.1}q${r * 0.2} ${r * 0.2} ${r * 0.4} 0`, dark(0.3), 4);
const bottle = (x: number, color: string, name: string) =>
  rect(x - 9, 6, 18, 26, color, 4) +
  rect(x - 12, 2, 24, 12, C.ink, 4) +
  rect(x - 26, 28, 52, 76, color, 14) +
  rect(x - 21, 44, 42, 42, C.white, 6) +
  mix(1, 1, [word(name, { font: 'text', size: 32 }), x, 64]).svg;
const monk = (x: number, y: number) =>
  oval(x, y, 24, 26, C.skin) +
  many(3, (i) => oval(x - 8 + i * 8, y - 17, 2.5, 2.5, C.wood)) +
  oval(x - 8, y, 3, 4, C.ink) +
  oval(x + 8, y, 3, 4, C.ink) +
  oval(x, y + 12, 5, 6, C.wine);
const DISHES: Record<string, Art> = {
  望梅止渴: dish(
    plum(56, 86),
    plum(94, 86),
    plum(75, 64),
    path('M14 100V70Q14 12 75 12Q136 12 136 70V100z', 'rgba(174,221,255,0.5)'),
    oval(75, 10, 9, 9, C.steel),
    line('M34 70Q36 34 62 28', light(0.9), 7),
    [e('locked'), 118, 92, 42],
  ),
  添油加醋: dish(bottle(44, C.amber, '油'), bottle(106, '#6b3128', '醋')),
  囫囵吞枣: dish(date(75, 64, 58)),
  鸡毛蒜皮: dish([e('feather'), 46, 66, 76], [e('garlic'), 104, 72, 66], [e('feather'), 84, 38, 50, 70]),
  僧多粥少: dish(
    monk(26, 44),
    monk(75, 34),
    monk(124, 44),
    monk(50, 66),
    monk(100, 66),
    path('M52 84H98Q96 110 84 110H66Q54 110 52 84z', C.blue),
    oval(75, 84, 23, 6, C.white),
  ),
  天上掉馅饼: mix(
    220,
    100,
    oval(110, 56, 106, 42, '#b8762f'),
    oval(110, 46, 106, 42, '#f0b35e'),
    many(14, (i) => oval(38 + (i % 7) * 24, 32 + Math.floor(i / 7) * 22 + (i % 2) * 6, 4, 2.5, C.paper)),
    path('M150 78Q170 60 206 60Q196 82 160 89z', C.walnut),
  ),
};

const moods = {
  showSprite: 'idle',
  playFlag: 'talk',
  别急: { does: 'talk', mood: 'angry' },
  收工: { does: 'idle', mood: 'dizzy' },
} as const;
const guest = announcer(
  actor('老饕', puppet(glutton, moods), -130, 196, (250 * glutton.h) / glutton.w, { clips: Object.keys(moods) }),
  212,
  54,
  { idle: '点我，听我点菜', refuses: '我没点这个！' },
);

export default bundle({
  prefabs: {
    'prefab/level': spellLevel(LinkGame, 14, {
      levelData: grid,
      place: pic('饭馆', room({ w: 750, h: 1624, wall: '#f7dcae' }), 0, 0, undefined, { look: 'bare', density: 1 }),
      announcer: guest,
      scene: [
        pic('上联', couplet('只点成语'), -322, 290, 74, { look: 'paper' }),
        pic('下联', couplet('概不外卖'), 322, 290, 74, { look: 'paper' }),
        guest,
        pic('桌布', cloth, 0, 150 - 550, 750, { look: 'paper', density: 1 }),
        pic('茶壶', e('teapot'), 92, 184, 104),
        pic('馋猫', e('cat'), 226, 190, 112),
        ...[0, 1, 2, 3, 4].map((i) => pic('空盘', dish(), i * 146 - 292, 90, 122)),
      ],
      sights: grid.chengyu.map((name, i) =>
        i === 5
          ? pic(name, DISHES[name]!, -130, 338, 168, { turn: -5 })
          : pic(name, DISHES[name]!, i * 146 - 292, 90, 122, {}, [
              text('名', name, 0, -52, { size: 28, font: 'text', color: C.white, outline: [7, C.wine] }),
            ]),
      ),
    }),
  },
  lines: {
    望梅止渴: ['boss', '来一份，望梅止渴！'],
    添油加醋: ['boss', '再来个，添油加醋！'],
    囫囵吞枣: ['boss', '上一盘，囫囵吞枣！'],
    鸡毛蒜皮: ['boss', '凉菜要，鸡毛蒜皮！'],
    僧多粥少: ['boss', '主食要，僧多粥少！'],
    天上掉馅饼: ['boss', '甜点嘛，天上掉馅饼！'],
  },
  cover: photo(C.rose, [glutton, 110, 170, 170], [DISHES.望梅止渴!, 220, 180, 120]),
  answer: mix(
    556,
    470,
    ...grid.chengyu.flatMap((name, i): [Art, number, number, number?][] => {
      const [x, y] = [(i % 3) * 186 + 92, Math.floor(i / 3) * 235 + 84];
      return [
        [DISHES[name]!, x, y, 150],
        [word(`${i + 1} ${name}`, { size: 28, font: 'text', color: C.red }), x, y + 92],
      ];
    }),
  ),
});
