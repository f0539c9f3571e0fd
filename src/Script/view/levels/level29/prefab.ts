import { art, C, puppet } from '#art/kit/index.ts';
import { actor, bundle, pic, text } from '#art/prefab/index.ts';
import { background, besideNotch } from '#script/view/base/prefab.ts';
import { answerPage, joinLevel } from '#script/view/kinds/JoinPieces/prefab.ts';
import { pieces } from './data.ts';
import { amazed, cover, hourglass, pawnshop, scale, shelf } from './drawings.ts';
import { Level_28 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': joinLevel(Level_28, {
      pieces,
      looks: {
        宝: [C.rose, 'below'],
        明: [C.blue, 'beside'],
        村: [C.oak, 'beside'],
        金: [C.amber],
        贝: [C.pink],
        车: [C.violet],
        时: [C.red, 'beside'],
        守: [C.plum, 'below'],
        宋: [C.wood, 'below'],
        肘: [C.orange, 'beside'],
        杳: [C.steel, 'below'],
        钥: [C.amber, 'beside'],
        钰: [C.jade, 'beside'],
        钡: [C.steel, 'beside'],
        宀: [C.rose],
        玉: [C.jade],
        日: [C.orange],
        月: [C.blue],
        木: [C.oak],
        寸: [C.violet],
      },
      lying: { 明: [-125, 75], 金: [38, 84], 宝: [150, 70], 贝: [-160, -100], 车: [-52, -70], 村: [110, -85] },
      scene: [
        background('当铺', pawnshop, 750, { density: 1.25 }),
        besideNotch('搁板', shelf),
        pic('秤', scale, 0, 104, 480, { look: 'paper' }, [
          text('chengLabel', '有宝贝就放上来', 0, -66, { size: 46, font: 'text', fit: [390, 70] }, {}, [
            text('无价', '无价之宝', 0, 0, { size: 60, font: 'text', color: C.red }, { hidden: true }, [
              pic('掌柜', amazed, 257, 204, 250, { look: 'bare' }),
            ]),
          ]),
        ]),
        pic('chengNode', art(4, 4, ''), 0, 316, 4, { look: 'bare' }),
      ],
      ending: {
        shows: actor('eggdg', puppet(hourglass, { daiji: 'jump' }), 0, 346, 220, { hidden: true }),
        words: '寸金难买寸光阴！',
      },
    }),
  },
  lines: { 光阴: ['boss', '寸金难买寸光阴，小店收不起！'] },
  cover,
  answer: answerPage(pieces, ['明', '村'], '放到红垫子上'),
});
