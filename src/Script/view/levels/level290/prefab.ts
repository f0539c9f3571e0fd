import { art, C, dark, emoji, finger, oval, rect } from '#art/kit/index.ts';
import { actor, bundle, limitSeconds, node, overlay, pic, spoken, text, use } from '#art/prefab/index.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { HitArea } from '#script/view/base/HitArea.ts';
import { BAR, beats, progressLevel, prop, standing } from '#script/view/kinds/PrefixItemScene/prefab.ts';
import { BOYS_WISH, GOAL, mSoundTimeObj, patter, requests, WISH } from './data.ts';
import * as d from './drawings.ts';
import { Level_290 } from './script.ts';

const hidden = { hidden: true };
const sparkle = (x: number, y: number, width = 110) =>
  pic('anim', emoji('sparkles'), x, y, width, { hidden: true, look: 'bare', components: [beats] });

/** What the fund pays for at each step, where it is anything. */
const REWARDS = { 2: emoji('t-shirt'), 6: emoji('school'), 7: emoji('woman-teacher-light'), 8: emoji('books') };
const step = (n: number) => {
  const reward = REWARDS[n as keyof typeof REWARDS];
  return node(`${n}`, { at: [(n / GOAL - 0.5) * BAR - 18, 0] }, [
    reward
      ? pic('奖', reward, 0, 4, 54)
      : pic('点', art(14, 14, oval(7, 7, 7, 7, '#e6cfae')), 0, 0, 14, { look: 'bare' }),
    pic('logo', emoji('red-heart'), reward ? 18 : 0, reward ? -20 : 0, 30, hidden),
  ]);
};
const comment = ([name, words]: [string, string], i: number) =>
  pic(
    name,
    art(310, 44, rect(0, 0, 310, 44, dark(0.62), 22)),
    i % 2 ? 162 : -162,
    50 - Math.floor(i / 2) * 50,
    310,
    { look: 'bare' },
    [text('字', words, 0, 1, { size: 28, font: 'text', color: C.white })],
  );

export default bundle({
  prefabs: {
    'prefab/level': progressLevel(Level_290, {
      place: d.village,
      scene: [
        standing('学校', d.school, 470, 150, 660, hidden, [sparkle(-280, 190, 150)]),
        standing('玉米地', d.field, -850, -330, 620),
        standing('手机支架', d.stand, 500, -400, 220, hidden),
        pic('影', d.shadow, 30, -520, 340, { hidden: true, look: 'bare' }),
        actor('主播', d.streamer, 0, -170, 700, hidden),
        node('移动头', { at: [0, -60], size: [340, 340] }),
        node('靶子攻击', { at: [60, -150], hidden: true }, [
          pic('靶', d.board, 0, 30, 700, { look: 'paper', density: 0.6 }),
          actor('主播', d.target, 0, -20, 700),
          pic('飞镖', d.dart, -250, 150, 170, hidden),
          pic('点他', finger(), -460, -740, 130, { z: 1, components: [beats] }),
        ]),
        node('男小孩位置', { at: [-540, -700] }),
        actor('点击男小孩', d.boy, -400, -640, 540, {}, [
          sparkle(-150, -90),
          pic('眼罩', d.blindfold, -14, 34, 280, hidden),
          pic('飞镖', d.dart, 150, 0, 150, hidden),
        ]),
        actor('点击女小孩', d.girl, 480, -680, 540, {}, [sparkle(150, -90)]),
        prop('点击手机', d.phone, 40, -860, 200, { turn: 65, look: 'sticker', components: [beats] }),
        prop('移动靶子', d.board, 880, -50, 300, hidden),
        standing('移动铁铲', d.shovel, 1070, -820, 150, hidden),
        standing('移动玉米', d.corn, 40, -1240, 280, hidden),
        standing('移动电钻', d.drill, -450, -1112, 270, hidden, [
          pic('logo', d.cob, -120, 50, 170, { ...hidden, components: [use(HitArea)] }),
        ]),
        standing('移动石头', d.stone, 680, -1220, 300, {}, [
          pic('logo', d.jade, 0, 0, 300, hidden),
          pic('铁铲', d.shovel, -220, 250, 130, { hidden: true, turn: -45 }),
        ]),
        node('场景遮罩', {}, [
          node('支教老师', { at: [-450, 1630], hidden: true }, [
            pic('logo', d.parachute, 0, 400, 460),
            pic('影', d.shadow, 0, -235, 240, { look: 'bare' }),
            pic('老师', d.teacher, 0, 0, 350),
            sparkle(150, 160),
          ]),
          pic('车子', d.lorry, 1700, -1080, 800, { hidden: true, density: 0.8 }),
          actor('火箭', d.rocket, 0, 0, 480, hidden),
        ]),
      ],
      marks: [
        node(
          'layout',
          {},
          Array.from({ length: GOAL }, (_, i) => step(i + 1)),
        ),
      ],
      above: [
        node(
          '弹幕',
          { at: [0, 370], size: [640, 150], hidden: true, components: [use(SafeWidget, { top: 240 })] },
          Object.entries(requests).map(comment),
        ),
        pic('手机特写', d.call, 0, 0, 420, { hidden: true, density: 1.4 }),
      ],
      over: [overlay('白屏', C.white)],
    }),
  },
  lines: limitSeconds(
    { ...spoken('lad', Object.values(patter)), [WISH]: 'girl', [BOYS_WISH]: ['boy', WISH] },
    mSoundTimeObj,
  ),
  sounds: [
    ['bgm1', '静思'],
    '电话铃声',
    '钱到账',
    '电钻',
    '惨叫',
    ['铁铲打石头', '砸锁'],
    ['摇头歌', '摇头舞'],
    ['挖土歌', '过年'],
  ],
  cover: d.cover,
  answer: d.answer,
});
