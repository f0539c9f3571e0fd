import {
  burst, C, counter, emoji, paperWindow, photo, room, sfx, shelf, slot, smoke, vat,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { bundle, flat, node, pic, ref, states, text, use } from '#art/prefab/index.ts';
import { Widget } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { background, countdown, countdownRefs, strip } from '#script/view/base/prefab.ts';
import { storyLevel } from '#script/view/kinds/StoryScene/prefab.ts';
import { HIDING, recipes } from './data.ts';
import * as d from './drawings.ts';
import { Level_309 } from './script.ts';

const paper = { look: 'paper' } as const;
const effect = {
  hidden: true,
  look: 'bare',
  density: 0.5,
  components: [use(Wobble, { turn: 8, breath: 0.12, seconds: 0.25 })],
} as const;
const thing = (name: keyof typeof d.raw, x: number, y: number, width: number) =>
  pic(name, d.raw[name], x, y, width, paper);

const kitchen = [
  background(
    '底图',
    room({
      w: 2700,
      h: 2800,
      edge: 1880,
      wall: '#f6e6c4',
      panels: '#cfe3d6',
      floor: 'slabs',
      ground: '#c9a888',
      ceiling: 'beams',
    }),
    undefined,
    { density: 0.7 },
    [
      flat(d.shrine, -1060, 500, 400),
      flat(paperWindow(), -510, 358, 350),
      flat(d.chillies, -150, 362, 86),
      flat(shelf(C.wood, 700), 350, 212, 720),
      flat(d.rail, 1030, 700, 520),
      flat(counter(C.oak, 900), -40, -262, 1560),
      flat(d.signpost, -40, -290, 900),
      flat(d.larder, 1060, -140, 460),
      flat(d.straw, -980, -944, 600),
      flat(d.hearth, -60, -940, 760),
      flat(d.basin, 980, -980, 700),
      flat(vat(), -590, -760, 260),
    ],
  ),
  pic('锅', d.pot, -60, -600, 600, paper, [
    pic('水', d.water, 0, 22, 440, { hidden: true, look: 'bare' }),
    pic('特效', smoke(C.white), 0, 160, 560, effect),
  ]),
  states('小孩', { 笑: d.boy, 哭: d.boy.as({ mood: 'sob' }) }, 470, -840, 500),
  thing('佛像', -1060, 440, 240),
  thing('喜', -510, 352, 180),
  thing('尼克号', 240, 392, 420),
  thing('水晶球', 590, 332, 200),
  thing('猪肉', 910, 510, 170),
  thing('排骨', 1170, 520, 220),
  thing('白糖', -650, 60, 190),
  node('开水瓶', { at: [-390, 110], size: [190, 320] }, [
    pic('开水瓶', d.raw.开水瓶, 0, 0, 190, paper),
    pic('倒水1', d.stream, 240, -60, 200, { hidden: true, look: 'bare' }),
  ]),
  thing('丸子', -90, 40, 260),
  thing('鸡翅', 240, 36, 270),
  thing('酒', 560, 80, 220),
  thing('牛奶', 960, -30, 160),
  thing('可乐', 1160, -16, 136),
  thing('墙', -1020, -620, 440),
  thing('猪', -930, -912, 320),
  thing('鱼', 800, -910, 210),
  thing('虾', 1000, -950, 180),
  thing('螃蟹', 1190, -910, 200),
  pic('竹子', d.raw.竹子, -590, -373, 175, paper, [pic('特效', sfx('啪！'), -40, 200, 340, effect)]),
];

const dishes = Object.entries(d.dishes);
const menu = node(
  'prop',
  { at: [0, -495], size: [720, 300], components: [use(Widget, { bottom: 22 })] },
  dishes.map(([dish, art], i) =>
    pic(`slot${i + 1}`, slot(136, 144), ((i % 5) - 2) * 144, i < 5 ? 76 : -76, 136, {}, [
      pic(dish, art, 0, 18, 112, { look: 'bare' }),
      text('菜名', dish, 0, -46, { size: 28, font: 'text', color: C.walnut }),
    ]),
  ),
);
/** Seen up to four times as large. */
const display = node('item', { hidden: true }, [
  pic('特效', burst(300, 280, C.butter), 0, -6, 184, { hidden: true, look: 'bare', density: 2.6 }),
  node(
    '食材',
    {},
    dishes.map(([dish, art]) =>
      pic(dish, d.labelled(dish, art), 0, -10, 112, { hidden: true, look: 'bare', density: 4.5 }),
    ),
  ),
]);
const threeFrom = (first: number) => {
  const three = recipes.slice(first, first + 3);
  const words = three.map(([, a, b]) => `${a}+${b}`.replace('尼克号', '船'));
  return [
    `${words[0]}　${words[1]}\n${words[2]}，拖进锅`,
    ...three.map(([, a]) => d.raw[a]),
    ...three.map(([, , b]) => d.raw[b]),
  ] as const;
};

export default bundle({
  prefabs: {
    'prefab/level': storyLevel(Level_309, {
      width: 2700,
      height: 2560,
      below: 340,
      scene: kitchen,
      above: [menu, ...countdown(), display],
      values: { ...countdownRefs, prop: ref('prop'), item: ref('item') },
    }),
  },
  sounds: ['成功', ['合成', '合成成功']],
  cover: photo(
    '#f6e6c4',
    [d.chillies, 44, 96, 40],
    [emoji('fire'), 150, 214, 70],
    [emoji('pig-face'), 112, 104, 86, -14],
    [emoji('fish'), 196, 80, 84, 40],
    [d.pot, 150, 150, 200],
    [emoji('red-question-mark'), 254, 60, 44, 14],
  ),
  answer: strip(threeFrom(0), threeFrom(3), threeFrom(6), [`${HIDING}：\n竹子拖给小孩`, d.raw.竹子, d.boy]),
});
