/*
 * Builds the festival street as a level in which characters are dragged onto points. `scene` holds
 * the grey things and, hidden at the same places, their coloured forms, which the script swaps in
 * as characters land. What belongs to a point goes into `onPoints`, the riddles into a covering
 * node in `over`. Names tie all this to the script, which finds nodes by them, and some have to
 * match each other: 花灯1 and 花灯2 name both a point and the riddle it opens.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import {
  type Art,
  bundle,
  type Child,
  limitSeconds,
  type NodeOptions,
  type NodeSpec,
  node,
  overlay,
  pic,
} from '#art/prefab/index.ts';
import { firework, rocket } from '#script/view/base/fire/prefab.ts';
import { background } from '#script/view/base/prefab.ts';
import { grey } from '#script/view/kinds/UpColor/drawings.ts';
import { cloth, dropLevel, note, shapes, threeRows } from '#script/view/kinds/UpColor/prefab.ts';
import * as d from './drawings.ts';
import { Level_171 } from './script.ts';

const BARE: NodeOptions = { look: 'bare', density: 1.5 };
/**
 * Starts hidden for the script to switch on. Where a scale of 0 is added, the script has to scale
 * the piece up as well, or it stays invisible.
 */
const LATER: NodeOptions = { ...BARE, hidden: true };
/**
 * Layers hung at x = 0; `y` places the middle of the drawing, up being positive.
 */
const wide = (name: string, art: Art, y: number, hidden = false): Child =>
  background(name, art, undefined, { at: [0, y], hidden });
/** The pot lands three and a half times as large as it is written here. */
const inPot = (name: string, art: Art, y: number, hidden = false, children: Child[] = []): Child =>
  pic(name, art, 0, y / 3.5, art.w / 3.5, { look: 'bare', density: 5, hidden }, children);

/**
 * Everything a lantern can become, in one spot. The script shows 框 and 底 at the second character,
 * 彩色 at the third, the strip at the fourth and 团圆 at the fifth. The strip is anchored at its top
 * edge and starts at scale 0, so it grows downwards from the foot.
 */
const lantern = (color: string, flower: Art, answer: string): Child[] => [
  pic('线条', d.bareLantern, 0, 0, 150, { look: 'rim', density: 1.5 }),
  pic('灯笼纸条', d.riddleStrip, 0, -84, 90, { ...LATER, anchor: [0.5, 1], scale: 0 }),
  pic('框', d.lanternFrame, 0, 0, 150, LATER),
  pic('底', d.lanternFoot, 0, -75, 60, LATER),
  pic('彩色', d.paintedLantern(color, flower), 0, -3, 140, LATER),
  pic('团圆', d.solved(answer), 0, -3, 90, LATER),
];
/**
 * The texts follow the characters as they land. 点□ stands twice because 灯 is made of two of them,
 * 火 and 丁; after that 花 and 谜 fill the square.
 */
const lanternNote = (name: string, x: number): NodeSpec => note(name, x, 140, '点□', '点□', '□灯', '猜灯□');
/**
 * A `side` of -1 mirrors the lion so that it faces left. The scroll is mirrored again within it,
 * -1 times -1 being 1, so its writing stays readable. It starts with no height and its anchor at
 * the top, for the script to unroll.
 */
const dancer = (coat: string, fur: string, side: number): Child[] => [
  pic('舞者', d.lion(coat, fur), 0, 0, 200, { ...LATER, scale: [side, 1] }, [
    node('吐联', { art: d.lionScroll, at: [32, -14], size: [36, 0], anchor: [0.5, 1], look: 'bare', scale: [side, 1] }),
  ]),
];
/**
 * One grey lion serves both sides; the scene mirrors the right one.
 */
const asleep = grey(d.lion(C.red, C.butter, false));
const FIRE = ['火', C.red, shapes.NARROW] as const;
const NAIL = ['丁', C.orange, shapes.NARROW] as const;
const FLOWER = ['花', C.rose] as const;
const RIDDLE = ['谜', C.violet] as const;
const DANCE = ['舞', '#d99400'] as const;

/**
 * The tray has exactly the 20 characters that the level uses up: five 火 (one for each lantern, two
 * for the sky lantern, one under the pot), three 丁, three 花, two 谜, two 舞 and one each of 团, 圆, 哥,
 * 欠 and 宵. Taking one away leaves a part that can't be finished. In `yanHuaFather` the three
 * coloured fireworks are patterns that the script clones by index, so they have to stay the first
 * three children. Where a point has two places, the second is where its note stands.
 */
export default bundle({
  prefabs: {
    'prefab/level': dropLevel(Level_171, {
      tray: threeRows(7),
      // biome-ignore format: row by row
      characters: [
        FIRE, FLOWER, ['哥', C.blue, shapes.NARROW], NAIL, RIDDLE, FIRE, DANCE,
        ['圆', C.jade], NAIL, FIRE, ['宵', C.navy], FLOWER, ['欠', C.blue, shapes.NARROW], FIRE,
        RIDDLE, DANCE, FLOWER, FIRE, ['团', C.jade], NAIL,
      ],
      points: {
        花灯1: [
          [-268, 255],
          [-268, 140],
        ],
        花灯2: [
          [268, 255],
          [268, 140],
        ],
        天空: [[0, 446]],
        舞狮1: [
          [-272, -20],
          [-272, -122],
        ],
        舞狮2: [
          [272, -20],
          [272, -122],
        ],
        孔明灯: [
          [0, 70],
          [0, -66],
        ],
        唱歌: [
          [0, -220],
          [0, -326],
        ],
        汤圆: [
          [0, -230],
          [110, -326],
        ],
      },
      onPoints: {
        花灯1: lantern(C.rose, e('cherry-blossom'), '团'),
        花灯2: lantern(C.jade, e('lotus'), '圆'),
        舞狮1: dancer(C.red, C.butter, 1),
        舞狮2: dancer(C.amber, C.white, -1),
        唱歌: [
          pic('歌手', d.singer, 0, 0, 86, { hidden: true, look: 'bare', density: 3 }, [
            pic('面筋', d.skewer, -34, 36, 16, { look: 'bare', hidden: true }),
          ]),
        ],
      },
      scene: [
        wide('灰天', d.daySky, 452),
        wide('天空', d.nightSky, 452, true),
        pic('月亮线条', d.moonOutline, 0, 446, 140, BARE),
        wide('远处', d.distance, 46),
        node('bg', {}, [pic('Yanhua', d.lastingFireworks, 0, 470, 750, { ...LATER, density: 1 }), rocket(0, 0, 500)]),
        node(
          'yanHuaFather',
          {},
          [C.rose, C.sky, C.leaf].map((color, i) =>
            pic(`烟花${i}`, firework(color), 0, 0, 200, { ...LATER, density: 1, scale: 0 }),
          ),
        ),
        wide('灰地', grey(d.paving), -180),
        wide('地面', d.paving, -180, true),
        wide('灰街', grey(d.street), 0),
        pic('灰摊', grey(d.vendor), -266, -246, 200, BARE),
        pic('灰屋', grey(d.neighbours), 280, -246, 190, BARE),
        pic('灰孩子', grey(d.wishers), 0, 0, 220, BARE),
        node('街道颜色', { hidden: true }, [
          wide('街', d.street, 0),
          pic('摊', d.vendor, -266, -246, 200, BARE),
          pic('屋', d.neighbours, 280, -246, 190, BARE),
          pic('孩子', d.wishers, 0, 0, 220, BARE),
        ]),
        pic('花灯亮', d.lampGlow, 0, 255, 750, { ...LATER, density: 0.3 }),
        pic('牌匾1', d.gilded('花好月圆', true), -146, 118, undefined, LATER),
        pic('牌匾2', d.gilded('阖家团聚', true), 146, 118, undefined, LATER),
        pic('牌匾', d.gilded('团团圆圆'), 0, 248, undefined, LATER),
        pic('qingyuanxiao', d.banner, 0, 190, undefined, LATER),
        pic('纸灯', grey(d.skyLantern), 0, 70, 110, { look: 'rim', density: 1.5 }),
        pic('舞狮1', d.lionMat, -259, -108, 230, LATER),
        pic('舞狮2', d.lionMat, 259, -108, 230, LATER),
        pic('睡狮1', asleep, -272, -20, 200, BARE),
        pic('睡狮2', asleep, 272, -20, 200, { ...BARE, scale: [-1, 1] }),
        pic('孔明灯', d.skyLantern, 0, 70, 110, LATER),
        pic('哑巴歌手', grey(d.singer.as({ mood: 'speechless', arms: ['down', 'show'] })), 0, -220, 130, {
          look: 'rim',
          density: 1.5,
        }),
        pic('窗', d.openWindow, 287, -262, 170, LATER),
        node('锅', { at: [287, -262], size: [60, 60], hidden: true }, [
          inPot('锅底', d.potBody, -20, false, [inPot('锅口', d.potMouth, 41)]),
          inPot('水', d.water, 21, true),
          inPot('生元宵', d.dumplings, 42, true),
          inPot('小人', d.potFace, -34),
          inPot('火', d.flames, -84, true),
          inPot('锅盖', d.lid, 50),
        ]),
        pic('元宵', d.supper, 0, -214, 220, LATER),
        node('揭盖', { hidden: true }, [note('揭盖', 0, -326, '点开锅盖')]),
        node('下锅', { hidden: true }, [note('下锅', 0, -326, '煮元□')]),
        cloth('#fbe9cf', C.wine),
        pic('元宵快乐', d.greeting, 0, -510, 600, { ...LATER, density: 1 }),
      ],
      notes: [
        lanternNote('花灯1', -268),
        lanternNote('花灯2', 268),
        note('天空', 0, 368, '放烟□'),
        note('舞狮1', -272, -122, '□狮'),
        note('舞狮2', 272, -122, '□狮'),
        note('孔明灯', 0, -66, '孔明□', '孔明□', '再点□'),
        note('唱歌', 0, -326, '唱□', '唱□'),
        note('汤圆', 110, -326, '', '生□'),
      ],
      over: [
        node('other', { size: [2400, 2400], hidden: true }, [
          node('花灯1', {}, [
            overlay('暗', C.night, { hidden: false, opacity: 170 }),
            pic('谜面', d.riddle('四面围墙不透风\n一位才子坐当中'), 0, 60, 540, BARE),
          ]),
          node('花灯2', {}, [
            overlay('暗', C.night, { hidden: false, opacity: 170 }),
            pic('谜面', d.riddle('四四方方一座城\n守城只有一员将'), 0, 60, 540, BARE),
          ]),
        ]),
      ],
    }),
  },
  sounds: [
    '拖动弹回',
    '舞狮',
    '开窗',
    '很多烟花',
    ['灯', '打火机'],
    ['花灯', '合成成功'],
    ['锅', '小锣'],
    ['合成锅字', '水泡'],
    ['煮元宵', '煮'],
    ['火', '火焰'],
  ],
  lines: limitSeconds(
    {
      出灯谜: ['girl', '猜灯谜喽！'],
      歌开场白: ['man', '街坊们，我来献唱一首！'],
      烤面筋: ['man', '烤面筋，香又香！'],
      烦死了: ['auntie', '烦死了！'],
    },
    { 歌开场白: 3.2, 烤面筋: 2.9 },
  ),
  cover: d.cover,
  answer: d.solution,
});
