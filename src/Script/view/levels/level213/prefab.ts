import { C, emoji as e, filling, groove, puppet, smoke, torch } from '#art/kit/index.ts';
import { type Art, actor, bundle, limitSeconds, node, pic, ref, spoken, use } from '#art/prefab/index.ts';
import { ProgressBar, Sprite } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { person } from '#script/view/base/prefab.ts';
import {
  firePlace,
  flames,
  iceBlock,
  pail,
  plank,
  plankAskew,
  stream,
  wine,
} from '#script/view/kinds/PropDrag/drawings.ts';
import { area, bare, flickers, later, propDragLevel } from '#script/view/kinds/PropDrag/prefab.ts';
import { type Patch, patches, seconds } from './data.ts';
import * as d from './drawings.ts';
import { Level_213 } from './script.ts';

const blows = { ...bare, components: [use(Wobble, { turn: 5, rise: 26, seconds: 0.9 })] };
const patch = (name: Patch, look: Art, x: number, y: number, height: number) =>
  node(name, { ...later, at: [x, y] }, [
    actor(`${name}动作`, puppet(look, { [patches[name]]: ['faint', 2] }), 0, 0, height, { density: 0.7 }),
  ]);
const pouring = (name: string, look: Art, width: number, color?: string) =>
  pic(name, look, 110, 130, width, later, [
    pic('倒水特效', stream(color), -220, 0, 150, { ...later, ...bare, angle: -45 }),
  ]);
const faces = [e('cold-face'), e('slightly-smiling-face'), e('smiling-face-with-hearts')];

const thermometer = node('WenDuJi', { at: [-130, 474], size: [260, 40], components: [use(ProgressBar, { progress: 1, bar: ref('好感', Sprite), length: 260 }), use(SafeWidget, { top: 178 })] }, [
  pic('底', groove(), 0, 0, undefined, { size: [272, 44] }),
  pic('好感', filling(C.red), 0, 0, undefined, { size: [260, 32] }),
  node('脸', { at: [-166, 2] }, faces.map((face, i) => pic(`${i}`, face, 0, 0, 76, { hidden: i > 0 }))),
]); // biome-ignore format: a tree

export default bundle({
  prefabs: {
    'prefab/level': propDragLevel(Level_213, {
      place: d.hut,
      width: 2000,
      lost: [e('cold-face'), '一锅凉水，大嫂冻成了冰雕'],
      values: { WenDuJi: ref(thermometer, ProgressBar), LaoShuNode1: ref('LaoShuNode1') },
      above: [thermometer],
      props: [
        { 木板: plankAskew },
        { 报纸: d.news },
        { 胶带: d.tapeRoll },
        { 锤子: e('hammer') },
        { 铁桶: pail(false) },
        { 奶茶: e('bubble-tea') },
        { 锅: d.icyPot },
        { 酒: wine },
        { 火把: torch() },
        { 录音带: d.cassette },
      ],
      scene: [
        // What leaks
        area('窗户', -440, 160, 440, 400),
        area('房顶', 265, 530, 420, 300),
        node('水管', { at: [640, 110], size: [260, 440] }, [
          pic('水管喷水动画1', d.spray(130), -160, -110, 320, { ...bare, ...flickers }),
          pic('水管喷水动画2', d.spray(180), -160, -110, 320, { ...later, ...bare, ...flickers }),
        ]),
        node('飞雪特效', {}, [pic('窗户', d.gust, -380, 70, 400, blows), pic('房顶', d.gust, 310, 430, 340, blows)]),
        pic('窗户木板', d.boards, -440, 160, 440, { ...later, density: 0.7 }),
        pic('房顶木板', d.boards, 265, 530, undefined, { ...later, size: [370, 220], density: 0.7 }),
        pic('水管木板', plank, 640, 110, 260, { ...later, turn: 70 }),
        pic('水管胶带', d.binding, 640, 110, 130, later),
        patch('窗户报纸', d.news, -440, 160, 300),
        patch('窗户胶带', d.taped, -440, 160, 300),
        patch('房顶报纸', d.news, 265, 530, 230),
        patch('房顶胶带', d.taped, 265, 530, 230),
        patch('水管报纸', d.news, 640, 110, 170),
        pic('污水', d.sewage, 20, -810, 1400, { ...later, ...bare, density: 0.4 }),
        // On the line and on the table
        pic('湿衣服', d.wetJacket, 230, 205, 250),
        pic('干衣服', d.dryJacket, 0, 0, 250, later),
        pic('收音机开', d.radio(true), 300, -170, 250),
        pic('收音机关', d.radio(false), 300, -170, 250, later),
        area('收音机', 300, -170, 250, 212),
        pic('音符', e('musical-notes'), 410, -40, 110, { ...later, ...flickers }),
        pic('蜡烛', d.candle(false), 510, -175, 120),
        pic('燃烧蜡烛', d.candle(true), 510, -175, 120, later),
        // The fire
        pic('木架', d.rack, -490, -580, 440, { look: 'paper' }),
        area('架子', -490, -580, 440, 420),
        node('火堆', { at: [-490, -770], size: [400, 250] }, [
          pic('柴', firePlace, 0, 0, 320),
          pic('水渍', d.damp, 0, 0, 260, { ...later, ...bare }),
          pic('火特效', flames, 0, 70, 200, { ...later, ...bare, ...flickers }),
          pic('黑烟特效', smoke('#4a4458'), 0, 110, 240, { ...later, ...bare, ...flickers }),
        ]),
        pic('锅', d.pot, -490, -530, 230, {}, [pic('红薯', d.rawYam, 0, 30, 130, later)]),
        pic('煮熟红薯', e('roasted-sweet-potato'), -490, -470, 170, later),
        pic('对折的湿衣服', d.foldedWet, -490, -520, 230, later),
        pic('对折的干衣服', d.foldedDry, -490, -520, 230, later),
        pic('烤老鼠', d.roastRat, -490, -470, 300, later),
        pic('火堆酒', wine, -370, -640, 110, later),
        node('人物', { at: [-50, -380], size: [360, 700] }, [
          person('人物动作', d.lady, 0, -380, { size: 1.7, ...d.looks }),
          node('干衣服', later),
          pic('冰冻', iceBlock, 0, -30, 500, { ...later, ...bare, density: 0.5 }),
        ]),
        pouring('人物酒', wine, 110, C.pink),
        pouring('人物锅', d.icyPot, 230),
        // The larder, and who lives off it
        pic('完整的罐子2', d.winterStore, 630, -590, 220),
        pic('破罐子2_1', d.shard('#a8553f'), 630, -670, 190, later),
        pic('破罐子2_2', d.shard('#a8553f'), 770, -750, 100, { ...later, turn: 40 }),
        pic('红薯', d.rawYam, 625, -610, 200, later),
        pic('完整的罐子1', d.pickles, 440, -660, 220),
        pic('破罐子1_1', d.shard('#7f9a6a'), 440, -740, 190, later),
        pic('破罐子1_2', d.shard('#7f9a6a'), 570, -810, 100, { ...later, turn: 40 }),
        pic('黄瓜', e('cucumber'), 440, -660, 180, later),
        node('LaoShuNode1', { ...later, at: [1040, -850] }, [pic('老鼠行走', d.rat, 0, 0, 170, flickers)]),
        pic('老鼠站立', d.rat, 330, -840, 190, { ...later, turn: 35 }),
        pic('老鼠死亡', d.rat, 330, -870, 170, { ...later, turn: 180 }),
      ],
    }),
  },
  lines: {
    ...limitSeconds(
      spoken(
        'woman',
        Object.keys(seconds).filter((line) => !['暖和多了', '什么味道，好奇怪'].includes(line)),
      ),
      seconds,
    ),
    温暖: ['woman', '暖和多了'],
  },
  sounds: [
    ['bgm', '静思'],
    '物品掉落',
    '老鼠叫',
    ['木板', '敲木板'],
    ['报纸', '翻书'],
    ['胶带', '撕开'],
    ['打木头', '撬开'],
    ['打碎罐子', '瓦罐被打碎'],
    ['风雪', '风声'],
    ['乌梅子酱', '小曲'],
    ['点火', '燃烧'],
    ['倒酒', '倒水'],
    ['放锅', '咚'],
    ['熨烫衣服', '喷雾声'],
    ['水桶', '水花'],
  ],
  cover: d.cover,
  answer: d.answer,
});
