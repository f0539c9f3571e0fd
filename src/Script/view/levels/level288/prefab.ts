/*
 * Lays out the house with its gable, back wall and floor, and ties it to Level_288 through
 * evidenceLevel. Drawings come from drawings.ts, and values and spoken lines from data.ts; the
 * names of picks link cards, things and pages. Finds that have to be uncovered start hidden at the
 * place where they will appear. The notebook is an overlay of its own, in which Level_10_BJB turns
 * two charts by dragging and reports the one that is tapped.
 */
import { C, finger, light } from '#art/kit/index.ts';
import { actor, bundle, type NodeSpec, node, overlay, pic, ref, states, text, use } from '#art/prefab/index.ts';
import { Mask, Sprite, TouchBlocker } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { HitArea } from '#script/view/base/HitArea.ts';
import { crack, pit } from '#script/view/kinds/EvidencePick/drawings.ts';
import { evidenceLevel, hatch, lyingHammer, shrinkable, voiced } from '#script/view/kinds/EvidencePick/prefab.ts';
import { NEWS, PAGE, picks, remarks } from './data.ts';
import * as d from './drawings.ts';
import { Level_10_BJB, Level_288 } from './script.ts';

const bare = { look: 'bare' } as const;
/**
 * The rose heart lies on the pale one at the same place and size, so at fill 0 the meter looks
 * empty and then rises from the bottom.
 */
const fills = use(Sprite, { mode: 'filled', fillFrom: 'bottom', fill: 0 });
/**
 * The mask is the window that takes the touches, and the group is what slides behind it. The
 * second chart hangs at -PAGE, so it fills the window when the group stands at PAGE, which is also
 * the upper limit of a drag.
 */
const pager = use(Level_10_BJB, { mask: ref('alertBJB/mask'), group: ref('mask/group') });
/** Keeps a thing moving until it is taken, and has a finger to point at it: nothing else can be done before. */
const calling = (x: number, y: number, thing: NodeSpec): NodeSpec =>
  node(`${thing.name}处`, { at: [x, y], components: [use(Wobble, { turn: 6, breath: 0.08, seconds: 0.9 })] }, [
    {
      ...thing,
      children: [...thing.children, pic('手', finger(), 140, -60, 130, { hidden: true, components: [use(HitArea)] })],
    },
  ]);

/**
 * Order is depth here: the painted sign comes after the condemned one and hides it, and the corner
 * of the card comes before the man so that he stands on most of it. His five looks are the first
 * children, matching the numbers in Skin, with the smoke last so that it covers them; a node put
 * in front would shift those numbers. In bijibenA the states are named 上升 and 下降 like the picks.
 * The spoken NEWS line is longer than its key, which is just the name it is played by.
 */
export default bundle({
  prefabs: {
    'prefab/level': evidenceLevel(Level_288, {
      proofs: picks,
      cards: d.cards,
      color: '#96466a',
      meterAt: 'right',
      meter: [
        '爱慕值',
        pic('空心', d.heart(light(0.2)), 0, 6, 130, bare),
        pic('aimuImg', d.heart(C.rose), 0, 6, 130, { ...bare, components: [fills] }),
      ],
      anchors: { cz1: [270, -20], cz2: [-140, -520, 30], ydk: [230, -520], mb: [0, 830, 20] },
      place: d.place,
      scene: [
        // The gable
        calling(0, 830, shrinkable('危房', d.ruin, 0, 0, 420)),
        pic('屋子', d.painted, 0, 830, 440, bare),
        // The back wall
        states('窗户', d.windows, -130, 370, 320),
        shrinkable('墓景房', d.cemetery, -130, 370, 288, true),
        hatch('抽屉', d.drawers, 290, 115, 360, pic('健身卡', d.gymCard, 300, 140, 200, { turn: -6 })),
        pic('电视', d.tv, 290, 350, 340, {}, [pic('画面', d.news, 0, 22, 314, { ...bare, hidden: true })]),
        pic('通知单', d.bill, 620, 370, 150, { turn: 5 }),
        // The floor
        pic('笔记本', d.notebook, -300, -95, 270),
        node('地板', { at: [-340, -680], size: [320, 190] }, [
          pic('裂缝', crack, 0, 0, 320, bare),
          pic('敲碎', pit, 0, 0, 360, { ...bare, hidden: true }),
        ]),
        pic('卡角', d.clubCard, 54, -396, 150, { turn: 215 }), // behind him
        node('猪八戒', { at: [30, -240], size: [300, 620] }, [
          Object.entries(d.skins).map(([name, skin], i) =>
            actor(name, skin, 0, 30, 690, { hidden: i > 0, density: 0.75 }),
          ),
          actor('烟雾', d.puff, 0, 60, 460, { hidden: true, density: 0.4 }),
        ]),
        node('老太婆', { at: [-570, -440], size: [260, 540] }, [actor('人', d.auntie, 0, 30, 600)]),
        node('女孩', { at: [430, -400], size: [240, 580] }, [actor('人', d.admirer, 0, 30, 650)]),
        pic('冒牌包包', d.bag, 620, -560, 190, {}, [
          pic('标签', d.priceTag, -40, -60, 190, { hidden: true, turn: -12 }),
        ]),
        hatch('衣柜', d.wardrobes, -550, 270, 340, pic('JK服', d.uniform, -550, 300, 220)),
        pic('抹布', d.rag, 390, 750, 150),
        lyingHammer(-300, 840, 12),
        calling(-340, -660, pic('情书', d.letter, 0, 0, 220, { hidden: true, turn: -8 })),
        pic('夜店卡', d.clubCard, 138, -418, 200, { hidden: true, turn: 10 }),
        pic('颜值面具', d.mask, 30, -110, 300, { hidden: true }),
        node('bijibenA', { at: [-100, 100], hidden: true }, [
          states('动画', { 上升: d.rising, 下降: d.falling }, 0, 0, 700),
        ]),
        { ...shrinkable('dianshiA', d.news, 100, 430, 1000, true), density: 0.7 },
      ],
      pages: Object.fromEntries(
        Object.entries(d.pages).map(([name, page]) => [name, pic(name, page, 0, 0, 580, { density: 1.2 })]),
      ),
      over: [
        node('alertBJB', { size: [2400, 2400], hidden: true, density: 1.25, components: [pager, use(TouchBlocker)] }, [
          overlay('bg', C.night, { hidden: false, opacity: 190 }),
          pic('机身', d.lid, 0, -2, 720),
          node('mask', { at: [0, 40], size: [600, PAGE], components: [use(Mask)] }, [
            node('group', {}, [
              pic('第一页', d.rising, 0, 0, 600, bare),
              pic('第二页', d.falling, 0, -PAGE, 600, bare),
            ]),
          ]),
          text('提示', '点一下屏幕，把这一页给她看', 0, -340, { size: 42, color: C.white }),
        ]),
      ],
    }),
  },
  lines: {
    ...voiced('boss', [...Object.values(picks), remarks.boast, remarks.ouch]),
    ...voiced('granny', [remarks.auntie]),
    ...voiced('woman', [remarks.girl]),
    [NEWS]: ['narrator', `${NEWS}，同时交往八个女友。`],
  },
  sounds: ['成功', '敲木板', ['xxx', '砰烟雾'], ['bgm1', '侦探']],
  cover: d.cover,
  answer: d.answer,
});
