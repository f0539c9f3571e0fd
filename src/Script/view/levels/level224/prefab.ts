import {
  art,
  bus,
  C,
  cage,
  car,
  clock,
  dark,
  doll,
  emoji as e,
  faceOf,
  land,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  puppet,
  put,
  rect,
  sfx,
  splash,
  stand,
  streetLamp,
  tree,
  word,
} from '#art/kit/index.ts';
import { actor, bundle, node, pic, states, use } from '#art/prefab/index.ts';
import { person, strip } from '#script/view/base/prefab.ts';
import { propDragLevel } from '#script/view/kinds/PropDrag/prefab.ts';
import { Wobble } from '#script/view/motion/Wobble.ts';
import { lines } from './data.ts';
import { Level_224 } from './script.ts';

// ---- The square, painted wider and higher than the scene
const [WIDE, HIGH, EDGE] = [2000, 2600, 1240];
const ground = land({ w: WIDE, h: HIGH, edge: EDGE, far: 'city', floor: 'slabs', ground: '#e3d3c4', clouds: 5 });
const market = art(
  900,
  620,
  rect(0, 60, 900, 560, '#ffd98a', 10) +
    rect(-10, 40, 920, 40, C.orange, 10) +
    rect(60, 176, 780, 120, C.red, 14) +
    put(word('便民超市', { color: C.white, size: 92 }), 450, 236) +
    rect(60, 350, 240, 230, '#bfe9fb', 8) +
    rect(600, 350, 240, 230, '#bfe9fb', 8) +
    ['watermelon', 'red-apple', 'tangerine', 'leafy-green']
      .map((food, i) => put(e(food as 'watermelon'), [120, 236, 664, 780][i]!, 520, 100))
      .join('') +
    rect(336, 330, 228, 290, C.walnut, 8) +
    rect(350, 344, 96, 276, '#d8f3ff') +
    rect(454, 344, 96, 276, '#d8f3ff') +
    many(9, (i) => path(`M${20 + i * 96} 304h96v24q-48 36-96 0z`, i % 2 ? C.paper : C.red)),
);
const school = art(
  420,
  700,
  rect(20, 90, 380, 610, '#f6b8a2', 8) +
    path('M0 110L210 0L420 110z', C.wine) +
    rect(60, 390, 300, 76, C.night, 10) +
    put(word('实验小学', { color: C.yellow, size: 58 }), 210, 430) +
    rect(150, 520, 120, 180, C.wood, 8) +
    rect(50, 520, 70, 90, '#c9ecff', 6) +
    rect(300, 520, 70, 90, '#c9ecff', 6),
);
const square = mix(
  WIDE,
  HIGH,
  [ground, WIDE / 2, HIGH / 2],
  stand(tree(), 150, EDGE + 20, 380),
  stand(market, 740, EDGE + 20, 880),
  stand(school, 1480, EDGE + 20, 420),
  stand(tree(C.green), 1850, EDGE + 30, 400),
  rect(0, EDGE + 20, WIDE, 150, '#8a8399'),
  many(9, (i) => rect(i * 240 + 40, EDGE + 88, 130, 14, C.paper, 6)),
  rect(0, EDGE + 166, WIDE, 22, '#b9aebd'),
  stand(streetLamp(), 1215, EDGE + 230, 130),
);

// ---- Who is here
const aunt = doll('aunt', { wear: 'floral', colors: [C.red, C.yellow, C.violet], mood: 'happy' });
const friend = doll('aunt', {
  hair: 'bun',
  wear: 'floral',
  colors: [C.red, C.yellow, C.violet],
  mood: 'happy',
  arms: ['hip', 'cheer'],
});
const mother = doll('woman', { hair: 'ponytail', wear: 'shirt', arms: ['cross', 'cross'], mood: 'suspicious' });
const neighbour = doll('uncle', { wear: 'pajamas', arms: ['head', 'head'], mood: 'sulky' });
const driver = doll('man', { wear: 'police', hat: 'cap', build: 'tall' });
const dog = e('dog');
const talk = { arms: ['hip', 'point'] } as const;

// ---- Things
const speaker = mix(
  230,
  330,
  rect(0, 0, 230, 330, C.night, 18),
  rect(12, 12, 206, 306, '#4a3d63', 12),
  oval(115, 90, 52, 52, C.steel),
  oval(115, 90, 24, 24, C.ink),
  oval(115, 222, 82, 82, C.steel),
  oval(115, 222, 40, 40, C.ink),
  oval(100, 206, 12, 12, light(0.5)),
);
const cable = art(300, 90, line('M6 20Q70 96 150 50T290 60', C.ink, 12) + rect(270, 40, 30, 36, C.ink, 6));
const peel = mix(
  150,
  130,
  path(
    'M74 10Q92 10 90 34Q100 76 146 96Q150 112 136 112Q96 108 78 74Q66 112 20 122Q6 120 12 106Q52 90 60 34Q58 10 74 10z',
    C.yellow,
  ),
  path('M66 10h18v16H66z', C.walnut),
  line('M76 40Q80 76 130 102M70 50Q62 90 22 112', dark(0.15), 5),
);
const cracker = mix(
  130,
  190,
  rect(30, 50, 70, 130, C.red, 12),
  rect(30, 70, 70, 18, C.yellow),
  rect(30, 140, 70, 18, C.yellow),
  line('M65 50Q62 24 84 14', C.walnut, 7),
  [e('sparkles'), 96, 20, 56],
);
const bucket = (water: boolean) =>
  mix(
    170,
    180,
    path('M14 40H156L138 172H32z', C.blue),
    oval(85, 40, 72, 20, C.navy),
    water ? oval(85, 42, 62, 15, '#9fdcf5') : '',
    line('M16 42Q85-40 154 42', C.steel, 8),
  );
const fall = art(
  380,
  560,
  path('M60 0Q190 30 240 190L300 470Q190 560 60 470Q40 210 20 40z', 'rgba(110,200,250,0.85)') +
    line('M80 40Q180 90 200 440M110 20Q220 100 250 420M60 80Q110 200 110 450', light(0.7), 12),
);

const dancer = person(
  '大妈',
  aunt,
  0,
  -850,
  {
    size: 1.75,
    density: 1.2,
    moods: {
      舞1: talk,
      舞2: talk,
      着凉: { arms: ['cross', 'cross'], mood: 'cold' },
      溜冰: { arms: ['reach', 'reach'], mood: 'proud' },
      摔倒: { arms: ['flop', 'flop'], mood: 'hurt' },
      炸黑: { on: ['soot'], arms: ['flop', 'flop'], mood: 'speechless' },
    },
    acts: {
      舞1: 'dance',
      舞2: 'cheer',
      退: { does: 'strike', mood: 'shout' },
      着凉: 'freeze',
      跑路: { does: 'run', arms: ['cheer', 'cheer'], mood: 'greedy' },
    },
  },
  [
    node('溜冰鞋', { at: [0, -385], hidden: true }, [
      pic('左', e('roller-skate'), -58, 0, 104),
      pic('右', e('roller-skate'), 58, 0, 104),
    ]),
  ],
);

export default bundle({
  prefabs: {
    'prefab/level': propDragLevel(Level_224, 224, {
      place: square,
      meter: [e('angry-face'), e('neutral-face'), e('smiling-face-with-hearts')],
      lost: [aunt.as({ arms: ['hip', 'hip'], mood: 'proud' }), '大妈：这地我包了！'],
      props: [
        { 车: car() },
        { 香蕉: e('banana'), 香蕉皮: peel },
        { 刮炮: cracker },
        { 钥匙: e('key') },
        { 剪刀: e('scissors') },
        { 喇叭: e('megaphone') },
        { 溜冰鞋: e('roller-skate') },
        { 钟: e('alarm-clock') },
        { 水桶: bucket(true) },
      ],
      scene: [
        node('超市门口', { at: [-260, 200], size: [420, 360] }),
        pic('超市喇叭', e('loudspeaker'), -420, 84, 200, { hidden: true }),
        states('时钟', { 平时: clock(4, 35, C.wine), 五点: clock(5, 0, C.wine) }, 480, 440, 190),
        node('5点钟', { at: [480, 400], size: [300, 320] }),
        pic('大巴车', bus(C.jade, '旅游专线'), -260, 130, 860, {}, [
          pic('司机', faceOf('happy'), -190, 72, 110, { hidden: true, look: 'bare' }),
        ]),
        person('司机', driver, 250, -160, { size: 0.85, moods: { 等: { arms: ['hip', 'wave'] } } }),
        pic(
          '中间围观群众',
          mix(900, 470, [friend, 150, 240, 300], [friend.as({ hair: 'perm', arms: ['cheer', 'hip'] }), 750, 240, 300]),
          0,
          -260,
          820,
          { is: [use(Wobble, { turn: 2, rise: 12, seconds: 1.1 })] },
        ),
        person('围观群众1', mother, -570, -620, { size: 1.1, moods: { 烦: {} } }),
        person('围观群众2', neighbour, 570, -620, { size: 1.1, moods: { 烦: {} } }),
        pic('音响', speaker, -590, -790, 220, { is: [use(Wobble, { turn: 1.5, breath: 0.03, seconds: 0.55 })] }, [
          pic('线', cable, 180, -120, 250, { look: 'bare' }),
        ]),
        states('狗笼', { 关: cage(dog), 开: cage() }, 590, -800, 250),
        actor('狗子', puppet(dog, { 走: 'walk', 跳舞: 'jump' }), 590, -830, 210, { hidden: true }),
        dancer,
        pic('小汽车', car(C.blue), -1000, -700, 440, { hidden: true }),
        pic('湿', splash(), 0, -760, 520, { hidden: true }),
        pic('水', fall, 0, -80, 330, { hidden: true, look: 'bare' }),
        pic('倒水桶', bucket(true), -170, 250, 200, { hidden: true }),
        pic('爆炸', sfx('嘭！'), 0, -200, 560, { hidden: true }),
      ],
    }),
  },
  lines: { ...lines, 退退退: ['auntie', '退！'], '邻居：这是跳舞的地吗': ['boss', '这是跳舞的地吗！'] },
  sounds: [
    ['舞曲1', '广场舞'],
    ['躲闪', '摇头舞'],
    '点击狗笼',
    '汽车喇叭',
    '摔倒',
    '爆炸',
    '开车',
    '剪刀',
    '放学铃',
    '喷水',
  ],
  cover: photo(C.rose, [aunt.as({ arms: ['hip', 'cheer'] }), 150, 200, 250]),
  answer: strip(['钥匙给司机\n大巴车开走', e('key'), bus()], ['喇叭放在超市门口\n全场一折', e('megaphone')]),
});
