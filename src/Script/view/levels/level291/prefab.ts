/*
 * Assembles level 291 for the engine: the scene tree, the voiced lines, the sounds, the cover and
 * the pictures of the solution. The pictures come from drawings.ts and the words and price from
 * data.ts, while script.ts finds the nodes by the names given here. Those names are therefore a
 * contract: the ones with tricks must equal the keys in data.ts, and those hidden at the start are
 * switched on when the lights fail.
 */
import { C, clownFace, photo } from '#art/kit/index.ts';
import { bundle, node, overlay, pic, states } from '#art/prefab/index.ts';
import { person, strip } from '#script/view/base/prefab.ts';
import { masked, seenThrough, xray, xrayLevel } from '#script/view/kinds/Xray/prefab.ts';
import { GREETING, NEWS, PRICE, soundOf, tricks } from './data.ts';
import {
  bones, brother, coolBox, curtain, decay, guest, hostess, kidneys, lamp, newsFlash, parlour, patient, secrets,
  sinister,
} from './drawings.ts'; // biome-ignore format: a list
import { Level_291 } from './script.ts';

/**
 * Turns names of secrets into their uncovered pictures for the solution. A name that is not in
 * secrets fails to compile.
 */
const seen = (...names: (keyof typeof secrets)[]) => names.map((name) => seenThrough(secrets[name]));
/**
 * The greeting and the first entry of each of the 11 tricks make 12 lines in the hostess's voice.
 * Their keys are built with soundOf, just as script.ts does when she speaks, so both sides have to
 * go on using it.
 */
const lines = [GREETING, ...Object.values(tricks).map(([line]) => line)];

/**
 * Scene positions count from the middle, with y upwards. The couch stands at (620, 2420) in the
 * parlour, which is (-330, -770) here; the patient, 420 high and centred at -560, ends at the same
 * -770. Move one and the other must follow. The invisible curtain area under pointNode likewise
 * has to stay on the drawn curtain, as the lens is tested against it. The order of the lamp's
 * states and of the wall's children matters too, because the script selects them by index.
 */
export default bundle({
  prefabs: {
    'prefab/level': xrayLevel(Level_291, {
      width: 1800,
      counts: ['价格 ¥', PRICE],
      lens: { at: [-300, 30] },
      place: parlour,
      scene: [
        pic('客人', patient, -330, -560, 860, { look: 'bare' }),
        node('墙', {}, [
          node('粉'),
          node('黑', { hidden: true }, [
            overlay('暗', '#12301f', { hidden: false, opacity: 165 }),
            pic('裂缝', decay, 0, 600, 1700, { look: 'bare', density: 0.5 }),
          ]),
        ]),
        states('灯', { 粉: { art: lamp(C.rose), look: 'bare' }, 绿: { art: lamp(C.leaf), look: 'bare' } }, 142, 1169, 200), // biome-ignore format: a row
        xray('透视电视', secrets.电视, -126, 690, 352),
        xray('透视木板', secrets.木板, 470, 690, 480),
        xray('透视锦旗', secrets.锦旗, -190, 375, 240),
        xray('透视血渍', secrets.血渍, 345, 340, 200),
        xray('透视小丑', { looks: brother }, -540, 250, 390, { hidden: true }),
        pic('帘子', curtain, -540, 300, 400, { look: 'paper', hidden: true }),
        xray('透视冰箱', { looks: coolBox }, 595, -30, 290),
        xray('透视腰子', { hides: kidneys }, 595, -30, 290, { hidden: true }),
        xray('透视盒子', secrets.盒子, -300, -790, 240),
        xray('透视马桶', secrets.马桶, 560, -1090, 260),
        person('女人', hostess, 240, -900, { size: 1.9 }),
        node('透视女人', { at: [240, -472], size: [570, 855], hidden: true }, [
          node('maskx', {}, [person('样子', sinister, 0, -428, { size: 1.9 })]),
          masked('mask', [pic('真相', bones, 0, 0, 570, { look: 'bare' })]),
        ]),
        xray('透视手持', secrets.手持, 470, -570, 250, { hidden: true }),
        xray('透视果盘', secrets.果盘, -490, -1020, 330),
        xray('透视酒杯', secrets.酒杯, -130, -1010, 230),
        node('pointNode', {}, [node('帘子', { at: [-540, 300], size: [380, 700] })]),
      ],
      over: [
        overlay('alertDS', '#160d28', {}, [pic('新闻', newsFlash, 0, 0, 700, { look: 'bare', density: 1.2 })]),
        overlay('alertXC', '#3a0618', {}, [pic('脸', clownFace(), 0, 0, 860, { look: 'bare', density: 1 })]),
      ],
    }),
  },
  lines: {
    ...Object.fromEntries(lines.map((line) => [soundOf(line), ['beauty', line, 2] as const])),
    [NEWS]: ['narrator', '本市发生多起失踪案，请市民注意防备', 3],
  },
  sounds: [['bgm1', '夜半'], '成功', '电流声', '诡异转场1'],
  cover: photo('#a8486f', [hostess, 206, 170, 150], [guest, 92, 186, 140]),
  answer: strip(
    ['把放大镜拖上去点一下：\n果盘 锦旗 酒杯 马桶', ...seen('果盘', '锦旗', '酒杯', '马桶')],
    ['停电后：窗户 挂画 电视\n冰箱 花束 床下的盒子', ...seen('木板', '血渍', '电视'), coolBox, ...seen('手持', '盒子')],
    ['再把放大镜拖过帘子', curtain, brother],
  ),
});
