/*
 * Lays out the cabin as a tree of named nodes and registers the level's voice lines and sounds.
 * The names are the contract: script.ts finds its props by them, through calls such as part('坐垫')
 * or drag('抹布'), and values hands nodes and components to the fields of Level_304. Where a fix
 * swaps pictures, both are placed from the start with one hidden, as with 坏椅子 and 好椅子 at the same
 * spot. Order in the scene list matters too: 榴莲 follows 空姐服 at nearly the same place, and a hand
 * that reaches there takes 榴莲 first.
 */
import { C, filling, groove, button as pill, puppet } from '#art/kit/index.ts';
import { actor, addTimeButton, bundle, button, drawn, node, overlay, pic, ref, text, use } from '#art/prefab/index.ts';
import { Label, Sprite, TouchBlocker } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { HitArea } from '#script/view/base/HitArea.ts';
import { storyLevel } from '#script/view/kinds/StoryScene/prefab.ts';
import * as d from './drawings.ts';
import { Level_304, Level_304_JZZ } from './script.ts';

/**
 * For parts that wait unseen until the script calls show or showNow on them, such as 空姐 or the
 * bite of 榴莲.
 */
const hidden = { hidden: true };
/**
 * The const assertion keeps the type as the literal 'paper'; without it the objects that spread
 * this one would carry a plain string.
 */
const paper = { look: 'paper' } as const;
const bare = { look: 'bare' } as const;
/**
 * For the copy of a prop that sits under the thing it works on. The script hides the dragged prop
 * and shows the copy, so 抹布 and 螺丝刀 exist twice and the copy must be addressed by path, as in
 * 脏东西/抹布.
 */
const works = { hidden: true, components: [use(Wobble, { turn: 18, rise: 20, seconds: 0.3 })] };
/**
 * Shared by the time bar and its add button, which sit at the same height, so that both get the
 * same top distance.
 */
const belowTitle = { components: [use(SafeWidget, { top: 159 })] };

/**
 * The clip names are those that script.ts plays. feed() ends its lock when zhangzui_chi is over,
 * so these 1.6 seconds also decide how long the level stays locked; the bite takes 1 second to
 * shrink and has to fit within them.
 */
const cleaning = puppet(d.cleaner, {
  baojie: 'idle',
  zhangzui_chi: { does: 'eat', seconds: 1.6, mood: 'happy', arms: d.cleaner.look.arms },
});
/**
 * onSubmit() picks between these two by the count of fixes: daiji_kaixin for the full count,
 * daiji_fahuo for any other.
 */
const boarding = puppet(d.passenger, {
  daiji_kaixin: 'happy',
  daiji_fahuo: { does: 'rage', arms: d.passenger.look.arms },
});

/**
 * Several numbers here are repeated in script.ts and must change together. The filling is 800
 * wide, so timeS runs from x 400 when full to -400 when empty, which update() works out. 弹簧 starts
 * at scale 0.1 with its anchor at the foot, which fits the slider's 1 - 600 / 666 = 0.099 for a
 * cushion down on the seat. 水桶 starts at (0, -250), where feed() puts it back. 座位 and 铭牌 are sized
 * nodes that serve as drop targets for 胶水502 and 螺丝刀.
 */
export default bundle({
  prefabs: {
    'prefab/level': storyLevel(Level_304, {
      place: d.cabin,
      width: 1500,
      captionAt: { bottom: 170 },
      scene: [
        // In the wall
        pic('破窗', d.brokenWindow, -520, 590, 340, bare),
        pic('破洞', d.hole, 260, 220, 250, bare, [
          pic('泡面洞', d.plug, 0, 0, 250, { ...bare, hidden: true }),
          pic('泡面m', d.noodles, 40, 20, 170, works),
        ]),
        pic('机长证', d.pinned, 606, 530, 250, { turn: -5 }, [
          pic('空白', d.unsigned, 6, -65, 190, { ...bare, turn: -5 }),
          pic('签名', d.signed, 6, -65, 190, { ...bare, turn: -5, hidden: true }),
        ]),
        // The seats
        pic('躺平', d.layDown, -500, -470, 360, { ...bare, opacity: 190 }),
        pic('卷筒纸', d.roll, -500, -302, 150), // he sits on it
        pic('醉汉', d.drunk, -530, -50, 440),
        pic('坏椅子', d.brokenChair, -80, -120, 400, paper),
        pic('好椅子', d.goodChair, -80, -120, 400, { ...paper, hidden: true }),
        node('座位', { at: [-80, -90], size: [400, 580] }, [
          pic('胶', d.smear, 0, -160, 320, { ...bare, hidden: true }),
        ]),
        pic('弹簧', d.spring, -80, -256, 170, { ...bare, anchor: [0.5, 0], scale: [1, 0.1] }),
        node('坐垫', { at: [-80, -180], size: [340, 190] }, [pic('垫', d.cushion, 16, 24, 330, { angle: 12 })]),
        node('铭牌', { at: [-80, -340], size: [320, 180] }, [
          pic('错', d.wrongPlate, 0, 0, 280, paper),
          pic('对', d.rightPlate, 0, 0, 280, { ...paper, hidden: true }),
          pic('螺丝刀', d.screwdriver, 90, -40, 180, works),
        ]),
        // In the aisle
        pic('脏东西', d.mess, 20, -590, 380, bare, [pic('抹布', d.rag, 0, 0, 200, works)]),
        actor('大妈', cleaning, 425, -330, 680, {}, [
          pic('水桶', d.bucket, 0, -250, 190),
          pic('一口', d.durian, 0, 10, 220, hidden),
        ]),
        pic('大妈空姐', d.dressed, 425, -330, 456, hidden),
        pic('空姐', d.attendant, 425, -324, 456, hidden),
        pic('醉汉2', d.floored, -440, -400, 520, hidden),
        // On the trolley
        pic('泡面盒', d.cup, -630, -850, 156, paper),
        pic('面饼', d.noodles, -450, -852, 176),
        pic('餐盘盖', d.lid, -220, -846, 240),
        pic('空姐服', d.uniform, 30, -838, 140),
        pic('榴莲', d.durian, 30, -830, 220, {}, [
          pic('臭味1', d.stink, -50, 150, 110, { ...bare, opacity: 0, components: [use(HitArea)] }),
          pic('臭味2', d.stink, 60, 140, 100, { ...bare, opacity: 0, components: [use(HitArea)] }),
        ]),
        pic('胶水502', d.glue, -540, -1088, 190),
        pic('螺丝刀', d.screwdriver, -270, -1092, 180),
        pic('抹布', d.rag, 0, -1108, 200),
        // What comes of it
        pic('动画502', d.glue, -130, -60, 190, { hidden: true, turn: 200 }),
        pic('餐盘盖A1', d.lid, 0, -250, 380, { hidden: true, angle: 90 }),
        pic('餐盘盖A2', d.lid, 900, -250, 380, { hidden: true, angle: -90 }),
        actor('游客', boarding, -420, -300, 900, hidden, [
          pic('火', d.fire, 0, 300, 700, { ...bare, hidden: true, density: 0.6 }),
          pic('真好', d.remark('这飞机真好，\n票价值了！'), 290, 600, 760, { ...paper, hidden: true, density: 0.7 }),
          pic('破飞机', d.remark('什么破飞机，\n机票还敢要一万块？'), 290, 600, 760, {
            ...paper,
            hidden: true,
            density: 0.7,
          }),
        ]),
      ],
      above: [
        node('时间条', { at: [-84, 477], size: [520, 62], ...belowTitle }, [
          node('槽', { art: groove(830, 84, C.navy), scale: 0.62, ...bare, density: 1 }, [
            node('timeV', {
              components: [use(Sprite, { picture: drawn(filling(C.orange, 800, 60), 800, bare), mode: 'filled' })],
            }),
            pic('timeS', d.marker, 400, 0, 110),
          ]),
          text('timeLab', '时间:999', 0, 1, { size: 30, color: C.white, outline: [4, C.navy] }),
        ]),
        addTimeButton(284, 477, belowTitle),
        button('submit', pill(C.rose, 230, 110), 236, -570, 230, {
          label: '登机',
          labelLook: { size: 56 },
          components: [use(SafeWidget, { bottom: 40 })],
        }),
      ],
      over: [
        node(
          'alertJZZ',
          {
            size: [2400, 2400],
            hidden: true,
            components: [use(TouchBlocker), use(Level_304_JZZ, { bg: ref('./bg'), my: ref('my'), bi: ref('bi') })],
          },
          [
            overlay('bg', C.night, { hidden: false, opacity: 190 }),
            pic('证', d.licence, 0, 100, 660, { ...bare, density: 1.4, components: [use(TouchBlocker)] }),
            node('my', { at: [70, -76], size: [400, 130] }, [
              pic('空白', d.blank, 0, 0, 400, bare),
              pic('签名', d.signed, 0, 0, 400, { ...bare, opacity: 0 }),
            ]),
            pic('bi', d.pen, 160, -320, 160),
          ],
        ),
      ],
      values: {
        alertJZZ: ref('alertJZZ'),
        submit: ref('submit'),
        timeV: ref('timeV', Sprite),
        timeS: ref('timeS'),
        timeLab: ref('timeLab', Label),
        addTimeBtn: ref('addTimeBtn'),
      },
    }),
  },
  texts: { title: '0123456789', text: '0123456789' },
  lines: {
    欢迎光临: 'clerk',
    '这飞机真好，票价值了！': 'beauty',
    '什么破飞机，机票还敢要一万块？': ['beauty', '什么破飞机，机票还敢要一万块？', 3],
  },
  sounds: [
    '成功',
    '呼噜声',
    '丢出去',
    '拖地声',
    '挤压声',
    '弹簧',
    '雕刻声',
    '打锣声',
    '写字',
    ['方便面', '擦洗'],
    ['吃榴莲', '咀嚼声'],
  ],
  cover: d.cover,
  answer: d.answer,
});
