/*
 * Builds the joining level from the pieces of data.ts, gives them colours and places, and sets the
 * meter and the mother's entrance around them. The script Level_93 looks up 分贝仪 and then 暗灯 by
 * these names to show the loudness, so the names and their nesting must stay. The sound 全名 of the
 * winning piece is likewise the key of the spoken line below.
 */
import { art, C, puppet } from '#art/kit/index.ts';
import { actor, bundle, pic, text } from '#art/prefab/index.ts';
import { background, overTitle } from '#script/view/base/prefab.ts';
import { answerPage, joinLevel } from '#script/view/kinds/JoinPieces/prefab.ts';
import { pieces } from './data.ts';
import { cover, laboratory, meter, mother, sign, unlit } from './drawings.ts';
import { Level_93 } from './script.ts';

/**
 * 暗灯 is anchored at its right edge, so scaling it uncovers the lamps from the left: at 60 of 120
 * decibels it is half as wide and ten of the 20 lamps show. In looks, a second word stands at just
 * those pieces that have a combination, and lying places the six that come first in data.ts.
 */
export default bundle({
  prefabs: {
    'prefab/level': joinLevel(Level_93, {
      pieces,
      looks: {
        雷: [C.violet, 'below'],
        鸣: [C.jade, 'beside'],
        好: [C.rose, 'beside'],
        闯: [C.blue, 'beside'],
        犬: [C.oak],
        虫: [C.green],
        妈: [C.red, 'beside'],
        吠: [C.oak, 'beside'],
        吗: [C.orange, 'beside'],
        问: [C.navy, 'beside'],
        如: [C.wine, 'beside'],
        蚂: [C.walnut, 'beside'],
        闽: [C.jade, 'beside'],
        虽: [C.plum, 'below'],
        独: [C.steel, 'beside'],
        犸: [C.walnut, 'beside'],
        雨: [C.blue],
        田: [C.green],
        口: [C.red],
        鸟: [C.jade],
        女: [C.rose],
        子: [C.orange],
        门: [C.navy],
        马: [C.wood],
      },
      // Whatever is taken apart, nothing comes to lie on another.
      lying: { 鸣: [-137, 62], 犬: [31, 110], 雷: [162, 84], 虫: [31, 4], 闯: [-124, -88], 好: [136, -86] },
      scene: [
        background('消音室', laboratory, 750, { density: 1.25 }),
        overTitle('招牌', sign),
        pic('分贝仪', meter, 0, 104, 500, { look: 'paper' }, [
          pic('暗灯', unlit, 214, 13, undefined, { look: 'bare', anchor: [1, 0.5] }),
          text('chengLabel', '请上台喊一嗓子', 0, -56, { size: 44, font: 'text', color: C.white, fit: [420, 70] }, {}, [
            text('爆表', '爆表了！', 0, 0, { size: 60, font: 'text', color: C.pink }, { hidden: true }),
          ]),
        ]),
        pic('chengNode', art(4, 4, ''), 0, 316, 4, { look: 'bare' }),
      ],
      ending: {
        shows: actor('eggdg', puppet(mother, { daiji: ['rage', 3] }), 0, 380, 300, { hidden: true }),
        words: '王！小！明！我数到三！',
      },
    }),
  },
  lines: { 全名: ['auntie', '王小明！我数到三！'] },
  cover,
  answer: answerPage(pieces, ['好', '闯'], '放到话筒前的台上'),
});
