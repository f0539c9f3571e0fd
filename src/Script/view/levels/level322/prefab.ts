import {
  airConditioner, C, cabinet, ceilingLamp, clock, cracks, curtains, drawers, drip, emoji, key, monitor, pane, photo, plant, portrait, room,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { answer, bundle, button, circle, flat, node, overlay, pic, spoken, text, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { person, strip } from '#script/view/base/prefab.ts';
import { glint } from '#script/view/kinds/Adventure/prefab.ts';
import { backdrop, clueLines, onBody, paced, STAGE, stagedLevel } from '#script/view/kinds/StagedClue/prefab.ts';
import { clues, durations, said, told } from './data.ts';
import * as d from './drawings.ts';
import { Level_322 } from './script.ts';

const SIZE = 2.2;
const [onSon, onDaughter] = [onBody(-390, -800, SIZE), onBody(370, -800, SIZE)];
const hidden = { hidden: true };
const worn = { hidden: true, look: 'bare' } as const;
const child = {
  size: SIZE,
  hidden: true,
  moods: { daiji: { mood: 'moved' }, shengqi: [{ mood: 'angry' }, { mood: 'shout' }] },
  acts: { facai: { does: 'idle', mood: 'greedy' } },
} as const;
const choice = (name: string, color: string, x: number) =>
  button(name, key(color, 540, 180), x, -990, 540, { label: name, labelLook: { size: 92 }, hidden: true });
const floats = [use(Wobble, { turn: 14, rise: 40, seconds: 1.1 })];

const home = [
  backdrop(
    room({
      ...STAGE,
      edge: 1540,
      wall: '#f0dcb4',
      paper: 'plain',
      panels: '#9fc4a4',
      floor: 'planks',
      ground: '#c9a17a',
      ceiling: 'beams',
    }),
    [
      flat(ceilingLamp(C.jade, 300), 0, 1330, 260),
      flat(cracks('#b79d72'), 420, 1200, 300, { look: 'bare' }),
      flat(d.homeWindow, -510, 760, 400),
      flat(d.familyPhoto, 60, 885, 260, { turn: -3 }),
      flat(d.calendar, 560, 780, 280),
      flat(cabinet(C.wood, 700, 260), 40, 170, 760),
      flat(d.washstand, -590, 190, 300),
      flat(d.leak, 600, 120, 260),
      flat(d.mat, 0, -720, 1440, { look: 'bare' }),
      flat(d.quilt, 0, -1440, 1900),
    ],
  ),
  pic('电视', d.oldSet, -70, 515, 440, { look: 'paper' }, [pic('新闻', d.newsScreen, -41, -38, 290, worn)]),
  pic('花瓶小', d.vase, 290, 430, 160, { look: 'paper' }, [{ ...glint(50, 80, 150), ...hidden }]),
  person('儿子', d.son, ...onSon(0, 0), child),
  answer('果篮X', d.fruit, -140, -720, 280, hidden),
  answer('手串X', d.beads, ...onSon(88, 132), 170, worn),
  answer('断角眼镜X', d.glasses, ...onSon(0, 276), 310, worn),
  answer('催婚短信X', d.sonsPhone, ...onSon(-98, 200), 150, hidden),
  person('女儿', d.daughter, ...onDaughter(0, 0), child),
  answer('保健品X', d.tonic, 150, -720, 230, hidden),
  answer('破衣服X', d.tear, ...onDaughter(2, 124), 170, worn),
  answer('小孩子X', d.grandson, 570, -660, 330, { hidden: true }),
  answer('茧手X', d.roughHand, ...onDaughter(-108, 152), 170, worn),
  choice('给儿子', C.blue, -340),
  choice('给女儿', C.rose, 340),
  node(
    'anim',
    hidden,
    [
      [-650, -60],
      [0, -120],
      [650, -20],
      [-480, -940],
      [-30, -1000],
      [470, -960],
    ].map(([x = 0, y = 0], i) => pic(`钱${i}`, emoji('money-with-wings'), x, y, 220, { components: floats })),
  ),
  pic('电视特写', d.newsSet, 0, 600, 1080, { hidden: true, look: 'paper', density: 0.8 }),
  node('拆迁通知', hidden, [
    overlay('bg', C.night, { hidden: false, opacity: 150 }),
    pic('通知', d.demolition, 0, 150, 1120, { turn: -3, look: 'bare', density: 0.65 }),
  ]),
];

const ward = [
  backdrop(
    room({
      ...STAGE,
      edge: 1800,
      wall: '#b9d9d6',
      paper: 'plain',
      panels: '#6fb0ae',
      floor: 'tiles',
      ground: '#aebbd0',
      ceiling: 'lights',
    }),
    [
      flat(pane({ sky: '#ffc9a0', cloth: C.mint, outside: emoji('fallen-leaf') }), -60, 800, 640),
      flat(clock(5, 50, C.jade), 500, 840, 200),
      flat(airConditioner(), -430, 1220, 460),
      flat(curtains('#b5ddf0', 200, 1100), 830, 500, 260),
      flat(monitor(), -600, 330, 280),
      flat(drip(), 260, 200, 240),
      flat(d.bedHead, -90, 110, 700),
      flat(drawers(C.white, { w: 260, rows: 3 }), -600, -300, 280),
      flat(d.slippers, 120, -900, 300),
      flat(plant(), 610, -830, 340),
    ],
  ),
  person('父亲', d.father, -90, -380, { size: 2, moods: { daiji: {} } }),
  pic('病床', d.blanket, -90, -520, 860, { look: 'paper', density: 0.75 }),
  answer('费用单X', d.longBill, -290, -790, 210, { look: 'paper' }),
  answer('合照X', d.familyPhoto, -600, -50, 250, { look: 'paper' }),
  answer('怀表X', d.watch, 110, -250, 180, { look: 'paper' }),
  person('病危通知X', d.nurse, 520, -500, { size: 2.1, moods: { daiji: {} } }, [
    pic('通知', d.board, 0, -220, 190, { look: 'paper' }),
    circle(380, 800, 0, -40),
  ]),
];

const eyelid = (name: string, anchor: number) =>
  pic(name, d.lid, 0, 0, undefined, { size: [2400, 1000], anchor: [0.5, anchor], look: 'bare' });

export default bundle({
  severalScenes: true,
  prefabs: {
    'prefab/level': stagedLevel(Level_322, {
      stages: [home, ward],
      parts: [4, 4, 4],
      closeUps: { 费用单: d.bill, 合照: d.familyPhoto, 怀表: d.watch, 催婚短信: d.urging },
      above: [
        node('eay', hidden, [eyelid('上', 0.02), eyelid('下', 0.98)]),
        node('mask', {}, [
          node('手机特写', { size: [2400, 2400], hidden: true }, [
            pic('图', d.familyChat, 0, 50, 580, { look: 'bare', density: 1.2 }),
            text('继续', '点一下继续', 0, -420, { size: 36, color: C.white }, hidden),
          ]),
        ]),
      ],
    }),
  },
  pictures: { 'imgw/w病危通知': d.board },
  lines: paced(
    {
      ...clueLines(clues, { 儿子: 'man', 女儿: 'woman', 病危通知X: 'clerk' } as const, 'grandpa'),
      ...spoken('grandpa', [told.rich, said.儿子.called, said.女儿.called]),
      ...spoken('man', [told.waking, said.儿子.greets, said.儿子.asks, said.儿子.leaves]),
      ...spoken('woman', [said.女儿.greets, said.女儿.asks, said.女儿.leaves]),
      [told.later]: ['narrator', '三天后'],
      重大新闻: ['speaker', '重大新闻！酱油瓶估价八千万！'],
    },
    { ...durations, 重大新闻: 4 },
  ),
  sounds: [['bgm', '伤心'], '成功'],
  cover: photo(
    '#f0dcb4',
    [d.son.as({ mood: 'greedy' }), 66, 170, 130],
    [d.daughter.as({ mood: 'moved' }), 236, 170, 130],
    [d.father.as({ mood: 'speechless' }), 150, 200, 150],
    [emoji('money-bag'), 150, 60, 70],
  ),
  answer: strip(
    ['费用单、合照、怀表\n再点护士，点手机', d.longBill, d.familyPhoto, d.watch, d.board],
    ['儿子的果篮、手串\n眼镜、手机', d.fruit, d.beads, d.glasses, d.sonsPhone],
    ['女儿的补品、破衣服\n孩子、手', d.tonic, d.tear, portrait(d.grandson), d.roughHand],
    ['谁也别给\n点电视旁的小花瓶', d.vase],
  ),
});
