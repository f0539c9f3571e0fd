/*
 * Builds the prison cell in which the player hides the traces of an escape, and hands it to the
 * level class with its voices, sounds and answer. The chores table is used on two paths: remarks()
 * makes the monk's spoken lines from it, and the poses in d.finds carry the same keys, so what he
 * says and what he holds up belong together. The monk appears twice, as the small walker and as
 * the large judge, each with a hidden bump of his own, and values passes references to both, along
 * with the page display.
 */
import { boom, C, cobweb, hole, plaque, smoke, table, talisman, toilet } from '#art/kit/index.ts';
import { bundle, closeUps, flat, limitSeconds, node, pic, ref, states, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { person } from '#script/view/base/prefab.ts';
import { brazier, crackedWall } from '#script/view/kinds/TidyUp/drawings.ts';
import { remarks, tidyUpLevel } from '#script/view/kinds/TidyUp/prefab.ts';
import { chores, OOPS, OUCH } from './data.ts';
import * as d from './drawings.ts';
import { Level_239 } from './script.ts';

/**
 * Positions that coincide must be changed together. 对讲机点 marks the niche at 790, 230 behind 暗格板子,
 * and 藏逃生工具点 marks the pit at 960, -330 under 草影. Covers are listed after what they hide. In the
 * window the husband sits inside a mask of 340, which clips him within the 400 wide frame, and the
 * frame follows him so that its bars stand in front. 焊好 is a child of the frame and stays aligned
 * with it. The folded maps give their own widths, 212 and 180, in place of the 400 meant for the
 * open one.
 */
export default bundle({
  prefabs: {
    'prefab/level': tidyUpLevel(Level_239, {
      place: d.cell,
      walker: d.monk.as({ facing: 'left' }),
      onWalker: [pic('包', d.bump, 0, 34, 22, { hidden: true, anchor: [0.5, 0] })],
      judge: person('法海', d.monk, 0, -1000, { size: 2, density: 1.3, moods: {}, acts: d.finds }, [
        pic('头上的包', d.bump, 30, 268, 70, { hidden: true, anchor: [0.5, 0] }),
      ]),
      wide: { top: 300, bottom: 300 },
      look: -20,
      over: [closeUps({ 家书: d.page })],
      values: { touNode: ref('头上的包'), barTouNode: ref('timeBar/人'), pages: ref('alertTX') },
      things: [
        // Furniture
        flat(plaque('回头是岸'), -780, 540, 320),
        flat(cobweb(), -1100, 400, 180, { look: 'bare' }),
        [-400, 400].map((x) => flat(talisman(), x, 420, 54)),
        flat(hole('#2c3a7a'), 1040, 370, 200, { look: 'bare' }),
        flat(d.cot, -200, -170, 600),
        flat(table(C.wood, 420, 190), -740, -140, 420),
        flat(d.rail, 690, 230, 440),
        flat(d.niche, 790, 230, 180, { look: 'bare' }),
        flat(d.pit, 960, -330, 280, { look: 'bare' }),
        // What stays in its place
        pic('墙裂', crackedWall('#6d7699'), 1040, 370, 240, { look: 'bare' }),
        node('窗户', { at: [130, 340], size: [400, 400] }, [
          pic('天', d.sky, 0, 0, 400, { look: 'bare' }),
          node('外面', { size: [340, 340], components: [use(Mask)] }, [pic('tou', d.husband, -10, -70, 270)]),
          pic('人影', d.floating, 0, 0, 170, { hidden: true }),
          pic('kuang', d.bars, 0, 0, 400, { look: 'bare' }, [
            pic('焊好', d.welded, 0, 0, 400, { hidden: true, look: 'bare' }),
            pic('缺口', d.barGap, 88, -17, 99, { look: 'bare' }),
          ]),
          pic('shou', d.hand, 120, -140, 130, { flip: true }),
          pic('dianhan _zi', d.sparks, 30, 80, 260, { hidden: true, look: 'bare' }),
        ]),
        pic('马桶', toilet(), -1070, -130, 200, {}, [pic('冲水', d.swirl, 0, 12, 150, { hidden: true, look: 'bare' })]),
        node('火盆', { at: [250, -250], size: [340, 380] }, [pic('火', brazier, 0, 0, 250)]),
        node('对讲机点', { at: [790, 230], size: [200, 240] }),
        node('藏逃生工具点', { at: [960, -330], size: [300, 220] }),
        pic('暗格板子', d.board, 790, 230, 210, { look: 'paper' }),
        pic('草影', d.hay, 960, -250, 400, { look: 'paper' }),
        person('白素贞', d.snake, -90, -300, { size: 1.2, moods: d.looks }, [
          pic('放屁', smoke('#d8e67a'), 190, -130, 200, { hidden: true, look: 'bare' }),
        ]),
        node('白素贞嘴', { at: [-90, -30] }),
        node('镣铐点', { at: [-90, -260], size: [300, 460] }, [pic('戴上', d.shackles, 0, 0, 150, { hidden: true })]),
        // What lies about
        states(
          '地图',
          { 摊开: d.map, 对折: { art: d.halfMap, width: 212 }, 折好: { art: d.foldedMap(160), width: 180 } },
          -760,
          270,
          400,
        ),
        pic('囚服', d.uniform, -250, 370, 190),
        pic('雨伞', d.umbrella, 500, -440, 250, { turn: 24 }),
        pic('镣铐', d.shackles, -380, -110, 190),
        pic('家书', d.letter, -850, 20, 115),
        pic('对讲机', d.radio, -660, 36, 120),
        pic('逃生工具', d.hook, -300, -560, 240),
        states('酒', { 整: d.cracked, 碎: d.shards }, -640, -420, 180),
        pic('铁棍', d.bar, -812, -455, 120, { turn: 30 }),
        pic('电焊', d.welder, 850, -590, 220),
        states('红薯', { 生: d.rawPotato, 熟: d.roastPotato }, 110, -540, 140),
        pic('爆炸特效', boom(), 150, -130, 600, { hidden: true, look: 'bare', scale: 1.3, density: 0.8, z: 2 }),
      ],
    }),
  },
  lines: {
    ...remarks('elder', chores),
    ...limitSeconds({ [OUCH]: 'elder', [OOPS]: 'beauty' }, { [OUCH]: 2.7 }),
  },
  sounds: [
    '滑动2',
    ['打碎罐子', '瓦罐被打碎'],
    '电焊',
    '石头砸人',
    '放屁',
    '爆炸',
    '马桶抽水',
    '暗格',
    '草垛挪开',
    ['电梯ding', '电梯'],
  ],
  cover: d.cover,
  answer: d.answer,
});
