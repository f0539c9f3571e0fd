/*
 * Builds the level from its drawings and hands the script the nodes it works with. The room and
 * its clues hang in `showImg`, which `showMask` cuts to the frame, while the slots, the clock and
 * the buttons stay outside. Clues carry the names that the answers use, and the script looks up
 * the curtain, the lock and the note by name too, so renaming a node breaks the play without a
 * type error. The spoken lines and their voices are taken from the rounds.
 */
import { C, card, button as pill, puppet } from '#art/kit/index.ts';
import {
  type Art,
  actor,
  addTimeButton,
  answer,
  answerSlot,
  bundle,
  button,
  circle,
  clock,
  jsonFile,
  lineLengths,
  type NodeSpec,
  node,
  overlay,
  pic,
  ref,
  speech,
  text,
  use,
} from '#art/prefab/index.ts';
import { Label, Mask, Skeleton, TouchBlocker } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { rocket } from '#script/view/base/fire/prefab.ts';
import { background, countdownRefs, levelRoot } from '#script/view/base/prefab.ts';
import { itemsOf, WHOLE } from './ClueRounds.ts';
import { CHARACTERS, PEOPLE, ROUNDS } from './data.ts';
import * as d from './drawings.ts';
import { Level_157 } from './script.ts';

/** The picture is twice as large as its drawings, and so are the places in it. */
const clue = (name: string, art: Art, x: number, y: number): NodeSpec =>
  answer(name, art, x * 2, y * 2, art.w * 2, { look: 'paper' });
/**
 * Makes a moving figure with two clips: 'daiji' is the idle one and 'shuohua' the talking one.
 * Place and height are doubled, as for the clues.
 */
const speaker = (name: string, who: typeof d.boy, x: number, y: number, height: number): NodeSpec =>
  actor(name, puppet(who, { daiji: 'idle', shuohua: 'talk' }), x * 2, y * 2, height * 2, {
    clips: ['daiji', 'shuohua'],
  });
const BUBBLE = { width: 500, height: 130, fontSize: 34, scale: 1.6 };
/**
 * The plain slots and the five character cells share this height. They can lie on one spot because
 * the script switches `answerFather` off in the round that uses the cells.
 */
const SLOTS = -474;
const low = (bottom: number) => ({ components: [use(SafeWidget, { bottom })] });
/**
 * Both the label refs and the cells are built from this, so `字0` to `字4` match. The cells are
 * centred, as (i - 2) * 138 runs from -276 to 276. The last round has just as many answers.
 */
const five = [0, 1, 2, 3, 4];

/**
 * A new name in PEOPLE needs a voice here as well.
 */
const VOICES = { 小草: 'boy', 金姐: 'auntie' } as const;
/**
 * A line of talk opens with its speaker's name, which is cut off and turned into a voice:
 * '小草找到了！密码是多少？' becomes '找到了！密码是多少？' with 'boy'. A line that opens with neither name leaves `who`
 * undefined and throws while the module loads.
 */
const lines = ROUNDS.flatMap(({ clickTalk }) => itemsOf(clickTalk)).map((said) => {
  const who = PEOPLE.find((name) => said.startsWith(name)) as (typeof PEOPLE)[number];
  return [said.slice(who.length), VOICES[who]] as const;
});

/**
 * The order of the nodes matters around the lock. The scenery has the same door at the same place
 * as the hidden lock, so the first tap on the curtain uncovers only that picture, and the lock
 * itself appears with the second. Its door is a child that lies over the inside of the safe and
 * can slide away at the end. The dark layer, the rocket, the fireworks and the greeting come last,
 * to lie over the rest.
 */
export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [
        use(Level_157, {
          ...countdownRefs,
          peopleDGs: [ref('cao', Skeleton), ref('jin', Skeleton)],
          talkBGs: [ref('对话框1'), ref('对话框2')],
          endFiveLabels: five.map((i) => ref(`字${i}`, Label)),
          eventNode: ref('showMask'),
          showMask: ref('showMask'),
          showImg: ref('showImg'),
          answerFather: ref('answerFather'),
          answerItem: ref('answerItem'),
          titleLabel: ref('titleLabel', Label),
          pushBtn: ref('pushBtn'),
          levelData: jsonFile('json/levelData', {
            data: ROUNDS,
            peopleName: PEOPLE,
            soundTime: lineLengths(2.2),
            strName: CHARACTERS,
          }),
        }),
      ],
      [
        background('红纸', d.backdrop, 750, { density: 0.5 }),
        pic('画框', d.frame, 0, 38, 738, { look: 'bare' }),
        node('showMask', { at: [0, 38], size: [722, 798], components: [use(Mask)] }, [
          node('showImg', { size: [1900, 2100], scale: WHOLE, density: 0.8 }, [
            node('布景', {}, [
              pic('客厅', d.livingRoom, 0, 0, 1900, { look: 'bare', density: 0.7 }),
              pic('柜', d.safeDoor, -480, 400, 240, { look: 'bare' }),
            ]),
            pic('密码锁', d.safeInside, -480, 400, 260, { look: 'paper', hidden: true }, [
              pic('柜门', d.safeDoor, 0, 0, 240, { look: 'bare' }),
              circle(260, 260),
            ]),
            node('窗帘', { at: [-480, 410], size: [350, 396] }, [pic('布', d.curtain, 0, 0, 350, { look: 'paper' })]),
            clue('奖状', d.award, 212, 366),
            clue('福字', d.luckySign, 400, 385),
            clue('花瓶', d.vase, 306, 254),
            clue('球衣', d.jersey, -402, 320),
            clue('大衣', d.coat, -400, 16),
            clue('包包', d.bag, 410, 214),
            clue('鱼竿', d.rod, 418, -270),
            clue('靠垫', d.cushion, 226, -50),
            clue('酒坛', d.wineJar, 130, -232),
            clue('空红包', d.emptyPacket, -204, -236),
            clue('碎存钱罐', d.brokenPig, -110, -466),
            clue('地垫', d.mat, 330, -470),
            pic('手', d.aside, 580, 180, 290, { look: 'paper' }),
            speaker('cao', d.boy, -160, -40, 250),
            speaker('jin', d.mother, 40, -14, 300),
            speech(-60, 200, { name: '对话框1', ...BUBBLE }),
            speech(-130, 290, { name: '对话框2', tail: 'right', ...BUBBLE }),
          ]),
        ]),
        pic('题目', card(), 0, 484, undefined, { size: [700, 66] }, [
          text('titleLabel', '', 0, 0, { size: 36, font: 'text', fit: [670, 56] }),
        ]),
        node('answerFather', { at: [0, SLOTS] }),
        answerSlot('answerItem', { hidden: true }),
        node(
          '字节点',
          { at: [0, SLOTS], hidden: true },
          five.map((i) =>
            pic(`格${i}`, card(), (i - 2) * 138, 0, 124, {}, [
              text(`字${i}`, '？', 0, 0, { size: 92, font: 'brush', color: C.red, fit: [120, 120] }),
            ]),
          ),
        ),
        clock(-220, -618, low(14)),
        addTimeButton(-12, -618, low(14)),
        button('pushBtn', pill(C.orange, 240, 84), 220, -616, 240, { label: '提交', ...low(4) }),
        node('otherView', { size: [2400, 2400], hidden: true, components: [use(TouchBlocker)] }, [
          overlay('暗', C.night, { hidden: false, opacity: 170 }),
          pic('提示', d.passwordNote, 0, 90, 620, { look: 'bare', density: 1.25 }),
          button('关闭按钮', pill(C.jade, 240, 84), 0, -250, 240, { label: '去找字' }),
        ]),
        overlay('蒙版', C.night, { opacity: 130 }),
        rocket(0, -520, 860),
        pic('Yanhua', d.lastingFireworks, 0, 230, 750, { look: 'bare', hidden: true, density: 0.8 }),
        pic('新年快乐', d.greeting, 0, -100, 640, { look: 'bare', hidden: true, density: 1 }),
      ],
    ),
  },
  pictures: { 'img/w密码锁': d.safeDoor },
  sounds: ['很多烟花'],
  lines: Object.fromEntries(lines),
  texts: { brush: Object.values(CHARACTERS) },
  cover: d.cover,
  answer: d.solution,
});
