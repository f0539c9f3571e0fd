/*
 * Assembles the hiding game from drawings and stage data and wires its parts to Level_76. Four
 * maps carry the target spots and four backgrounds the matching scenery, with only the first of
 * each visible at the start. One man and one woman serve as actors, and the script receives them
 * by reference together with the countdown, the banner and the pursuer. The clip names of the
 * puppets must cover the pose names in the stage data.
 */
import { C, type Clip, type Doll, emoji as e, type Look, button as pill, puppet } from '#art/kit/index.ts';
import { actor, bundle, jsonFile, node, pic, ref, states, text, use } from '#art/prefab/index.ts';
import { Label } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { background, levelRoot } from '#script/view/base/prefab.ts';
import { stages } from './data.ts';
import * as d from './drawings.ts';
import { Level_76 } from './script.ts';

/**
 * Turns a pose table into clips: each pose becomes a still, framed by the idle daiji1 and the
 * startled jing. A pose added to the table thus becomes playable without a change here.
 */
const hider = (who: Doll, poses: Record<string, Partial<Look>>) =>
  puppet(who, {
    daiji1: 'idle',
    ...Object.fromEntries(
      Object.entries(poses).map(([name, look]): [string, Clip] => [name, { does: 'still', ...look }]),
    ),
    jing: 'startle',
  });
/**
 * A zone has no picture, only a place and an area relative to its actor. The head zone at 105 with
 * height 60 covers y 75 to 135.
 */
const zone = (name: string, y: number, h: number) => node(name, { at: [0, y], size: [110, h] });
const size = { size: [150, d.HIGH], density: 1.6 } as const;

/**
 * The start point repeats the first entry of gameStartPos. The width given after the spread
 * replaces the shared one, so the order inside the braces matters.
 */
const man = actor('role1', hider(d.man, d.hisPoses), -70, -460, d.HIGH, { ...size, size: [200, d.HIGH] }, [
  zone('head_man', 105, 60),
]);
const woman = actor('role2', hider(d.woman, d.herPoses), 95, -460, d.HIGH, { ...size, size: [180, d.HIGH] }, [
  zone('head_woman', 105, 60),
  zone('foot_woman', -128, 50),
]);
/**
 * Target nodes come from the same spots as the painted silhouettes. The conditions add parts to
 * single stages: the actors to the first, the box to the second, the table top to the fourth,
 * where its high z keeps it above the man who holds it up.
 */
const maps = d.spots.map(([his, hers], stage) =>
  node(`map${stage}`, { size: [750, 1334], hidden: stage > 0 }, [
    node('pos1', { at: his }),
    node('pos2', { at: hers }),
    stage === 1 && states('box', d.boxes, hers[0], hers[1] - 4, 220),
    stage === 0 && [man, woman],
    stage === 3 && pic('桌面', d.tableTop, -190, -24, 340, { look: 'bare', z: 3000 }),
  ]),
);

export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [
        use(Level_76, {
          mapArray: maps.map((map) => ref(map)),
          bgFather: ref('bgFather'),
          roleArray: [ref(man), ref(woman)],
          cutdownLabel: ref('cutdown', Label),
          comeNode: ref('comeNode'),
          badGuy: ref('badGuy'),
          levelData: jsonFile('json/levelData', stages),
        }),
      ],
      [
        node(
          'bgFather',
          {},
          d.places.map((place, i) => background(`bg${i}`, place, undefined, { density: 1.4, hidden: i > 0 })),
        ),
        ...maps,
        pic('倒计时', pill(C.navy, 150, 70), -280, 460, 150, { components: [use(SafeWidget, { top: 172 })] }, [
          text('cutdown', '15s', 0, 3, { size: 46, font: 'digits', color: C.yellow }),
        ]),
        pic('comeNode', d.banner, 0, -200, 1000, { look: 'bare', density: 1 }, [
          text('字', '西门庆要来了，快藏好！', 0, 38, { size: 54, color: C.yellow }),
          text('玩法', '点人换姿势，拖到影子上', 0, -42, { size: 42, color: C.white }),
        ]),
        states('badGuy', { 闭嘴: d.rake, 张嘴: d.rake.as({ mood: 'shout' }) }, -350, -470, 290, {
          hidden: true,
          density: 1.3,
          components: [use(SafeWidget, { bottom: 0 })],
        }),
        pic('破绽', e('red-exclamation-mark'), 70, 130, 90, {
          hidden: true,
          components: [use(Wobble, { turn: 8, seconds: 0.4 })],
        }),
      ],
    ),
  },
  lines: {
    西门庆出场: ['scholar', '金莲，你在哪儿呀？'],
    武大郎被发现: ['scholar', '咦？这不是卖炊饼的大郎吗？'],
    潘金莲被发现: ['scholar', '金莲，原来你藏在这儿！'],
    男的惊讶: ['worker', '啊！'],
    女的惊讶: ['beauty', '啊！'],
  },
  sounds: [['bgm2', '紧张'], '骨折'],
  cover: d.cover,
  answer: d.answer,
});
