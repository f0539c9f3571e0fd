/*
 * Lays out the level on the shared prop-dragging base: the strip of props, the scene, the spoken
 * lines, the sounds and the cover and answer pictures. Level_224 looks up props, nodes and states
 * by the names given here, so a name changed in one place must be changed in both. Things that
 * come into play later stand in the scene hidden, already at their place and size, and the script
 * brings them in.
 */
import { C, cage, car, clock, emoji as e, puppet, sfx, splash } from '#art/kit/index.ts';
import { actor, bundle, limitSeconds, node, pic, states, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { cutPaper, person } from '#script/view/base/prefab.ts';
import { propDragLevel } from '#script/view/kinds/PropDrag/prefab.ts';
import { lines } from './data.ts';
import * as d from './drawings.ts';
import { Level_224 } from './script.ts';

/**
 * For the crowd in the middle, with twice the `seconds` of `booms`.
 */
const sways = use(Wobble, { turn: 2, rise: 12, seconds: 1.1 });
/**
 * Sits on the node 音响 and not on its pictures, so box and cable move as one.
 */
const booms = use(Wobble, { turn: 1.5, breath: 0.03, seconds: 0.55 });

/**
 * The empty node 5点钟 shares the clock's centre, 480, 440, but is 340 wide against 190, which gives
 * the alarm clock a roomier target than the picture. 溜冰鞋 and 烟 are children of 大妈, so they go
 * where she goes and are reached as 大妈/溜冰鞋 and 大妈/烟. The limits 2.8 and 3 equal the seconds the
 * script gives those two lines; change them together.
 */
export default bundle({
  prefabs: {
    'prefab/level': propDragLevel(Level_224, {
      place: d.square,
      meter: [e('angry-face'), e('neutral-face'), e('smiling-face-with-hearts')],
      lost: [d.aunt.as({ arms: ['hip', 'hip'], mood: 'proud' }), '越惹她，她越不走！'],
      props: [
        { 车: car() },
        { 香蕉: e('banana'), 香蕉皮: d.peel },
        { 刮炮: d.cracker },
        { 钥匙: e('key') },
        { 剪刀: e('scissors') },
        { 喇叭: e('megaphone') },
        { 溜冰鞋: e('roller-skate') },
        { 钟: e('alarm-clock') },
        { 水桶: d.bucket },
      ],
      scene: [
        // Across the street
        node('超市门口', { at: [-260, 200], size: [760, 500] }),
        pic('超市喇叭', e('megaphone'), -420, 84, 200, { hidden: true }),
        states('时钟', { 平时: clock(4, 35, C.wine), 五点: clock(5, 0, C.wine) }, 480, 440, 190),
        node('5点钟', { at: [480, 440], size: [340, 340] }),
        pic('大巴车', d.coach, -260, 130, 860, {}, [
          pic('司机', d.driverAtWheel, -212, 62, 112, { hidden: true, look: 'bare' }),
        ]),
        person('司机', d.driver, 340, -130, { size: 1 }),
        // On the square
        pic('中间围观群众', d.troupe, -20, -330, 820, { components: [sways] }),
        person('围观群众1', d.mother, -570, -580, { size: 1.1 }),
        person('围观群众2', d.neighbour, 590, -600, { size: 1.1 }),
        node('音响', { at: [-470, -800], size: [640, 460], components: [booms] }, [
          pic('箱', d.speaker, -100, 40, 245),
          pic('线', d.cable, 90, -90, 250, { look: 'bare' }),
        ]),
        states('狗笼', { 关: cage(d.dog), 开: cage() }, 580, -780, 280),
        actor('狗子', cutPaper(puppet(d.dog, { 走: 'walk', 跳舞: 'jump' })), 580, -810, 210, { hidden: true }),
        person('大妈', d.aunt, 0, -850, { size: 1.75, density: 1.2, ...d.looks }, [
          pic('溜冰鞋', d.skates, 0, -385, 220, { hidden: true }),
          states('烟', { 左: d.smoke(-1), 右: d.smoke(1) }, 0, 250, 520, { hidden: true }),
        ]),
        // What comes of the things
        pic('小汽车', car(C.blue), -1400, -860, 440, { hidden: true }),
        pic('湿', splash(), 0, -760, 520, { hidden: true }),
        pic('水', d.fall, 0, -80, 330, { hidden: true, look: 'bare' }),
        pic('倒水桶', d.bucket, -170, 250, 200, { hidden: true }),
        pic('爆炸', sfx('嘭！'), 0, -200, 560, { hidden: true }),
      ],
    }),
  },
  lines: {
    ...limitSeconds(lines, { 今天这事没有100个达不溜你别想走: 2.8, 今天这事没有300个达不溜你别想走: 3 }),
    退退退: ['auntie', '退！退！退！'],
    '邻居：这是跳舞的地吗': ['worker', '这是跳舞的地吗！'],
  },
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
  cover: d.cover,
  answer: d.answer,
});
