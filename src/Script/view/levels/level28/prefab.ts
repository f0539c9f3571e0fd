/*
 * Puts the character pieces, the scale and the ending into one bundle. The data say what a piece
 * is made of, and the looks say how it is coloured and how its parts are arranged.
 */
import { art, C, puppet } from '#art/kit/index.ts';
import { actor, bundle, pic, text } from '#art/prefab/index.ts';
import { background } from '#script/view/base/prefab.ts';
import { answerPage, joinLevel } from '#script/view/kinds/JoinPieces/prefab.ts';
import { pieces } from './data.ts';
import { body, cover, egg, market, pan } from './drawings.ts';
import { Level_28 } from './script.ts';

/**
 * Pieces with a combination also need an arrangement: 零 sets 令 below 雨, while 冷 sets its parts
 * side by side. Only six pieces lie on the table at first, and 零 is not among them; its parts come
 * from taking 雪 and 冷 apart. Names in looks and lying must exist in pieces.
 */
export default bundle({
  prefabs: {
    'prefab/level': joinLevel(Level_28, {
      pieces,
      looks: {
        雪: [C.blue, 'below'],
        冷: ['#3f7fff', 'beside'],
        尘: [C.wood, 'below'],
        毛: [C.orange],
        羽: [C.violet],
        山: [C.green],
        零: [C.red, 'below'],
        翎: [C.jade, 'beside'],
        岭: [C.green, 'beside'],
        雨: [C.blue],
        令: [C.wine],
        彐: [C.rose],
        冫: ['#3f7fff'],
        小: [C.plum],
        土: [C.walnut],
      },
      lying: { 雪: [-150, 55], 毛: [-60, 110], 冷: [115, 80], 山: [-140, -110], 尘: [-15, -55], 羽: [125, -75] },
      scene: [
        background('底图', market, 750),
        pic('秤', body, 0, 108, 520, {}, [
          text('chengLabel', '放上来称称', 0, -22, { size: 44, font: 'text', color: '#8dffb0', fit: [380, 80] }, {}, [
            text('零', '0.000', 0, 0, { size: 66, font: 'digits', color: '#8dffb0' }, { hidden: true }),
          ]),
        ]),
        pic('chengNode', art(4, 4, ''), 0, 316, 4, { look: 'bare' }, [pic('盘', pan, 0, -84, 400)]),
      ],
      ending: {
        shows: actor('eggdg', puppet(egg, { daiji: 'jump' }), 0, 350, 210, { hidden: true }),
        words: '轻到没有，原来是个零蛋！',
      },
    }),
  },
  lines: { 零蛋: ['girl', '零斤零两，零蛋一个！'] },
  cover,
  answer: answerPage(pieces, ['雪', '冷'], '放到秤上'),
});
