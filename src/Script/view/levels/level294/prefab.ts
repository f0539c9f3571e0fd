/*
 * Sets out the flat, its movable things and the wife's way home on top of progressLevel, with
 * Level_294 as the script. Names that start with 点击 belong to things that are tapped, those with
 * 移动 to things that are carried, so renaming a node changes how it is found. What belongs to the
 * flat lies in mapNode and shares the coordinates of the big drawing; buttons, warnings and the
 * wife herself are kept apart in above. Voice lines are made from the same table of chores that
 * gives her words.
 */
import { type Art, C, card, emoji, handprint, button as pill, steam } from '#art/kit/index.ts';
import {
  actor,
  addTimeButton,
  bundle,
  button,
  limitSeconds,
  node,
  pic,
  ref,
  spoken,
  text,
  use,
} from '#art/prefab/index.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { HitArea } from '#script/view/base/HitArea.ts';
import { beats, progressLevel, prop, standing } from '#script/view/kinds/PrefixItemScene/prefab.ts';
import { chores, GREETING } from './data.ts';
import * as d from './drawings.ts';
import { Level_294 } from './script.ts';

/**
 * Marks later looks and landing places that wait for their turn: 厕所开 lies at the spot of 点击厕所关,
 * and the clean bowls lie at the tap inside 灶台碗. Where the parent is hidden too, as there, both
 * have to be switched on before the picture is seen.
 */
const hidden = { hidden: true };
/** What she can say while her bubble shows. */
const verdicts = [...Object.values(chores), GREETING];
/** Her way home, left of the button that ends it: up there begins no swipe. */
const way = { x: -176, length: 290 };
/** Covers all that is to be seen of the flat, and takes its touches. */
const ROOM = [1600, 3600] as const;
/** A place under the tap. */
const sink = (x = -540, size: [number, number] = [560, 560]) => ({ at: [x, -400], size, hidden: true }) as const;
/** The second friend asleep, with his head so far from his middle, and what he dreams over it. */
const asleep = (n: 0 | 1 | 2, head: number, dream?: Art) =>
  prop(`点击朋友姿势${n + 1}`, d.poses[n], -420, -930, 580, { hidden: n > 0 }, [
    node('菜', { at: [head, -80], size: [800, 560] }),
    dream && pic('梦', dream, n ? 124 : -52, 135, 269, { look: 'paper' }),
  ]);
/**
 * Builds a card with the number in its name: tip(1, …) becomes 字幕/提示1. The card and its parent 字幕
 * both start hidden, so a warning is seen only when the two are switched on. Both cards lie at the
 * same point, the middle of 字幕.
 */
const tip = (n: number, words: string) =>
  pic(`提示${n}`, card(), 0, 0, undefined, { size: [560, 96], hidden: true }, [
    text('字', words, 0, 0, { size: 38, font: 'text', color: C.red }),
  ]);

/**
 * asleep(n) counts from 0 and the node names from 1, so asleep(0) gives 点击朋友姿势1, the one pose in
 * view at the start. A size can differ from the picture's width: the dish is drawn 170 wide but
 * its node is just 60 by 130, with a trigger of 170 by 130 inside. The three places at the tap
 * overlap, each for its own thing. Marks are measured from the middle of the bar: the house stands
 * at 290 / 2 + 34 = 179, the wife at -145. In sounds, a pair gives the name first and its
 * recording second.
 */
export default bundle({
  prefabs: {
    'prefab/level': progressLevel(Level_294, {
      place: d.flat,
      scene: [
        node('mapNode', {}, [
          // Upstairs
          standing('点击厕所关', d.toiletDoor, -870, 165, 330, {}, [
            pic('logo', d.cries, 70, -130, 300, { look: 'bare', components: [use(HitArea)] }),
          ]),
          standing('厕所开', d.closet, -870, 165, 330, hidden),
          standing('厕所马桶', d.seat, -860, 180, 220, hidden),
          prop('点击厕所儿子', d.stuck, -860, 460, 230, hidden),
          standing('儿子', d.son, -640, 40, 270, hidden),
          standing('点击电脑屏幕', d.live, -330, 326, 380, {}, [
            pic('logo', d.dead, 0, 0, 380, { hidden: true, look: 'bare' }),
          ]),
          prop('窗户', d.openWindow, 620, 520, 540, {}, [
            pic('窗户关', d.shutWindow, 0, -38, 424, { hidden: true, look: 'bare' }),
          ]),
          node('移动朋友1', { at: [140, 300], size: [330, 500] }, [
            actor('logo', d.heavyFriend, 0, 0, 500),
            pic('字条', d.note('死沉！长按再拖'), 0, -235, 350, { turn: -3, components: [use(HitArea)] }),
          ]),
          // The kitchen
          standing('冰箱', d.fridge, -980, -760, 360, {}, [
            prop('啤酒水', d.full, 0, 210, 84, { hidden: true, size: [560, 400] }),
            prop('朋友', d.chilled, 0, -130, 270, { hidden: true, size: [400, 520] }),
          ]),
          prop('点击冰箱打开上', d.fridgeDoor(260, '啤酒我数过\n一瓶不许少'), -980, -210, 360),
          prop('点击冰箱打开下', d.fridgeDoor(416, '超大容量\n能装下人'), -980, -552, 360),
          pic('水', d.water, -500, -390, 50, { hidden: true, look: 'bare', z: 1 }),
          node('灶台锅', sink()),
          node('灶台碗', sink(), [pic('logo', d.clean, 0, 0, 200, hidden)]),
          node('移动灶台啤酒', sink(-600, [300, 400]), [pic('logo', d.full, 0, 30, 90, hidden)]),
          // Full of both sorts, so that it takes neither.
          pic('垃圾桶', d.dustbin, 170, -630, 190, { look: 'paper' }, [
            pic('剩菜', d.burnt, -20, 130, 140, { look: 'paper' }),
            pic('啤酒瓶', d.empty, 40, 146, 56, { look: 'paper', turn: 155 }),
          ]),
          // The living room
          actor('老公', d.husband, 760, -480, 500, {}, [
            pic('anim', emoji('zzz'), 170, 190, 130, { components: [beats] }),
          ]),
          node('点击老公', { at: [760, -480], size: [320, 480] }),
          prop('脸', handprint(), 810, -440, 90, { hidden: true, look: 'bare', size: [600, 600] }),
          prop('桌上水渍', d.spill('#b5402e', 2), 860, -866, 220, { look: 'bare', size: [440, 400] }),
          prop('地面水渍', d.spill('#9a7440', 5), 70, -960, 360, { look: 'bare', size: [520, 400] }),
          asleep(0, -60, d.dreams[0]),
          asleep(1, 60, d.dreams[1]),
          asleep(2, -60),
          prop('移动朋友姿势4', d.poses[3], -420, -930, 580, hidden),
          // What is carried about
          node('移动锅', { at: [-130, -330], size: [340, 400] }, [
            pic('anim', d.flames, -10, 90, 320, { look: 'bare', components: [beats] }),
            pic('logo', steam(), -20, 70, 150, { hidden: true, look: 'bare' }),
            pic('锅', d.pot, 30, -66, 330, { look: 'paper' }),
            // Narrow, or the view would slide away from the hungry friend: see `edges`.
            prop('移动菜', d.burnt, -10, -10, 170, { size: [60, 130] }, [
              node('trigger', { size: [170, 130] }),
              node('凉锅', { at: [40, -32], size: [340, 200] }),
            ]),
          ]),
          standing('移动啤酒', d.empty, 420, -874, 86),
          standing('移动碗筷脏', d.dirty, 610, -880, 190),
          prop('移动巴掌拍', d.slapper, 380, -270, 150),
          standing('移动拖把', d.mop, 1020, 50, 190, {}, [node('trigger', { at: [0, -100], size: [240, 480] })]),
          prop('点击电脑屏幕特写', d.stream, 0, 100, 1200, { hidden: true, z: 900, density: 0.8, size: ROOM }, [
            pic('线', emoji('musical-notes'), 0, 200, 220, { look: 'bare' }),
            pic('人物', d.dancer, 0, 10, 520),
            prop('点击关闭电脑跳舞', d.off, 420, 440, 240),
          ]),
        ]),
      ],
      bar: way,
      marks: [pic('家', emoji('house'), way.length / 2 + 34, 6, 66), pic('logo', d.woman, -way.length / 2, 8, 62)],
      above: [
        addTimeButton(-230, -600, { label: '老婆慢点', components: [use(SafeWidget, { bottom: 18 })] }),
        button('addGet', pill(C.red, 168, 76), 146, 472, 168, {
          label: '收拾好了',
          labelLook: { size: 36 },
          components: [use(SafeWidget, { top: 166 })],
        }),
        actor('女人', d.wife, 0, -330, 620, { hidden: true, density: 1.3 }),
        node('字幕', hidden, [tip(1, '高空抛物，可是违法的！'), tip(2, '垃圾桶早就满了！')]),
      ],
      values: { mapNode: ref('mapNode'), addTimeBtn: ref('addTimeBtn'), addGet: ref('addGet') },
    }),
  },
  lines: {
    ...limitSeconds(spoken('woman', verdicts), 2.2),
    痴汉笑死: ['worker', '嘿嘿嘿嘿！'],
    小孩笑: ['boy', '哈哈哈哈！'],
  },
  // biome-ignore format: a table
  sounds: [
    ['bgm1', '偷偷摸摸'], '直播间bgm', '开门', '水龙头流水', '吃东西', '扇巴掌声', '拖地声',
    ['冰箱', '开柜门'], ['老公呼噜声', '打呼噜'], ['朋友2呼噜声', '打呼噜'], ['拿碗筷', '秤盘'], ['拖动酒瓶', '拖动音效'],
    ['水灭火', '喷香水'], ['朋友1被压手惨叫', '惨叫'], ['禁止', '错误'],
  ],
  cover: d.cover,
  answer: d.answer,
});
