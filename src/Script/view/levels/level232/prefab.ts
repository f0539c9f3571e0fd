/*
 * Assembles a find-the-oddities level that has two states, lamps on and lamps off, and hands it to
 * MidnightShadowPlay. What both states share stands in `theatre`, while the oddities are split
 * into two layers of five, together the ten that `wins` asks for. The order of `picture` is the
 * order of drawing, so cord, lamps and ghost fire stay above the night.
 */
import { C } from '#art/kit/index.ts';
import { answer, bundle, node, pic } from '#art/prefab/index.ts';
import { answerSheet, ringed } from '#script/view/kinds/FindPicture/parts/answer/prefab.ts';
import { layer } from '#script/view/kinds/FindPicture/parts/prefab.ts';
import { alive, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { BACK_ROW, BOARDS, FRONT_ROW, SCREEN } from './drawings.ts';
import { MidnightShadowPlay } from './script.ts';

const bare = { look: 'bare' } as const;
const unseen = { look: 'bare', hidden: true } as const;
/**
 * The wall lamp and the ever-burning lamp share SCONCE, so one appears exactly where the other
 * hangs.
 */
const [LANTERN, SCONCE] = [
  [600, 670],
  [-610, 320],
] as const;

/**
 * Each bench stands before its viewers in the list, so they are drawn over it.
 */
const theatre = [
  usual(d.general, -270, SCREEN, 250, bare),
  usual(d.lady, -20, SCREEN, 250, bare),
  usual(d.drummer, -590, BOARDS, 250),
  usual(d.coins, -200, BOARDS, 190),
  usual(d.benchRow, 0, FRONT_ROW - 80, 1500),
  usual(d.viewer('granny', {}), -590, FRONT_ROW, 250),
  usual(d.viewer('uncle', {}), -110, FRONT_ROW, 250),
  usual(d.viewer('aunt', { colors: [C.amber] }), 130, FRONT_ROW, 250),
  usual(d.benchRow, 0, BACK_ROW - 60, 1500),
  usual(d.viewer('man', { hat: 'straw', wear: 'padded' }), -570, BACK_ROW, 310),
  usual(d.viewer('woman', { hair: 'plait', wear: 'sweater' }), 290, BACK_ROW, 310),
  usual(d.viewer('grandpa', { colors: [C.navy] }), 580, BACK_ROW, 310),
];
/**
 * The striker is 283 wide because its canvas is 340 and not 300: 340 / 300 * 250 is about 283, the
 * scale of the other puppets.
 */
const byLight = [
  odd('皮影罢工', d.striker, 260, SCREEN, 283, bare),
  odd('无人伴奏', d.fiddle, 600, BOARDS, 200, alive({ turn: 2, seconds: 1.4 })),
  odd('冥币打赏', d.hellMoney, 200, BOARDS, 190),
  odd('纸人观众', d.paperGuest, 600, FRONT_ROW, 250),
  odd('回头客', d.regular, -280, BACK_ROW, 310),
];
/**
 * The night has to come first: it dims the theatre below it but leaves the oddities after it
 * bright.
 */
const inTheDark = [
  node('夜色', {}, [pic('黑', d.night, 0, 0, 1500, { ...bare, density: 0.1 })]),
  odd('幕后黑手', d.bigHand, -130, 350, 380, { ...bare, ...alive({ turn: 2 }) }),
  odd('挂票', d.hanger, -590, 500, 200, { ...bare, ...alive({ turn: 3 }) }),
  odd('举头看戏', d.headUp, 370, FRONT_ROW, 240, bare),
  odd('骨灰级粉丝', d.fan, -350, FRONT_ROW, 260, { ...bare, ...alive({ turn: 4, seconds: 0.9 }) }),
  answer('长明灯', d.everLamp, ...SCONCE, 240, unseen),
];
/**
 * Each lamp holds its lit and unlit picture under one node. The small flame belongs to the unlit
 * one.
 */
const lamps = [
  node('灯笼', { at: LANTERN }, [
    pic('亮', d.lanternOn, 0, 40, 260, bare),
    pic('灭', d.lanternOff, 0, 40, 260, unseen),
  ]),
  node('壁灯', { at: SCONCE, size: [180, 220] }, [
    pic('亮', d.sconceOn, 0, 0, 180, bare),
    pic('灭', d.sconceOff, 0, 0, 180, unseen, [
      pic('火苗', d.flame, 0, 60, 110, { ...unseen, ...alive({ breath: 0.08, seconds: 0.7 }) }),
    ]),
  ]),
];
const cord = pic('灯笼开关', d.cord, 600, 470, 190, { look: 'paper' });

/**
 * The answer sheet rings the lit hall on the left and the dark one on the right; the right one
 * leaves out the lamps, which are drawn lit.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(MidnightShadowPlay, {
      place: d.hall,
      wins: 10,
      picture: [
        theatre,
        layer('灯亮', byLight),
        layer('灯灭', inTheDark, true),
        cord,
        lamps,
        pic('鬼火', d.ghostFire, 10, -700, 190, { ...unseen, ...alive({ turn: 5, breath: 0.05, seconds: 1.2 }) }),
      ],
    }),
  },
  sounds: [['bgm', '音乐盒']],
  answer: answerSheet(
    [ringed(d.hall, [...theatre, cord, ...lamps, ...byLight]), ringed(d.hall, [...theatre, ...inTheDark, cord])],
    ['灯亮时找左图的五处', '往下拉灯绳关灯，再找右图', '把鬼火拖到左墙的壁灯上，点长明灯'],
  ),
  cover: d.cover,
});
