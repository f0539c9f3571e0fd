import { C } from '#art/kit/index.ts';
import { bundle, click, limitSeconds, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import { PANGS } from './data.ts';
import * as d from './drawings.ts';
import { COUNTER, GATE, ROAD, WALL } from './drawings.ts';
import { Level_201, UIScrollSelectY } from './script.ts';

const paper = { look: 'paper' } as const;
const hidden = { ...paper, hidden: true } as const;

const SIGN = [364, 198] as const;
const turns = use(UIScrollSelectY, {
  content: ref('./国名'),
  deltaY: 92,
  minScale: 0.7,
  selectEvents: [click(ref('level'), Level_201, 'ShowLabelCheck')],
});
const nameWheel = node('女儿国牌匾', { at: [340, WALL - 15], size: SIGN, components: [use(Mask), turns] }, [
  node(
    '国名',
    { size: SIGN },
    ['乌鸡国', '车迟国', '女儿国', '宝象国'].map((name, i) =>
      text(name, name, 0, i * 92, { size: 92, color: C.yellow }),
    ),
  ),
]);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_201, {
      place: d.road,
      picture: [
        odd('小白龙', d.dragon, -450, 590, 260, { hidden: true }),
        pic('yu', d.rain, -450, 530, 400, { look: 'bare', ...alive({ turn: 1, seconds: 0.3 }) }),
        pic('小白龙云', d.raincloud, -450, 730, 500, paper),
        odd('孙悟空', d.monkey, 620, 520, 200, alive({ turn: 3 })),
        decoy(d.wingless, -40, WALL + 14, 181),
        odd('金翅大鹏', d.roc, -40, WALL + 14, 380, { hidden: true }),
        nameWheel,

        pic('疯狂星期四海报', d.poster, -540, GATE + 160, 330, paper),
        decoy(d.guard, 610, GATE - 30, 230),
        odd('女儿国国王', d.queen, 340, GATE - 30, 230, { hidden: true }),
        odd('唐僧', d.pilgrim, 90, GATE - 100, 240, { hidden: true }),
        node('唐僧脸', { at: [90, GATE + 80] }, [
          pic('乔装', d.traveller, 0, 0, 240, paper),
          pic('哭脸', d.weeping, 0, 0, 240, hidden),
        ]),

        odd('红孩儿', d.fireChild, -540, ROAD, 340),
        odd('托塔天王', d.king, -180, ROAD + 60, 300, { hidden: true }),
        pic(
          '小二',
          d.waiter,
          -145,
          ROAD + 258,
          370,
          paper,
          [0, 1, 2].map((i) => pic(`蛋挞${i + 1}`, d.tart, 50, -18 + i * 39, 92 - i * 16, hidden)),
        ),
        node('孕妇', { at: [330, ROAD + 190], size: [220, 370] }, [
          pic('产前', d.expecting, 0, 0, 250, paper),
          pic('产后', d.relieved, 0, 0, 250, hidden),
          pic('胎动', d.kicks, 0, -100, 250, hidden),
          pic('莲花', d.lotus, 240, -150, 200, hidden),
        ]),
        odd('哪吒', d.nezha, 570, ROAD + 50, 210, { hidden: true }),

        odd('猪八戒', d.pig, -310, COUNTER + 80, 250),
        decoy(d.customer, 60, COUNTER + 80, 260),
        odd('沙僧', d.friar, 410, COUNTER + 80, 240),
        usual(d.drink, -640, COUNTER - 30, 190),
        usual(d.fries, 235, COUNTER - 10, 150),
        usual(d.plate, -380, COUNTER - 70, 280),
        usual(d.plate, 20, COUNTER - 70, 260),
        pic('鸡翅', d.wings, -380, COUNTER + 5, 240, paper),
        pic('蛋挞', d.tart, 20, COUNTER, 190, paper),
        tapArea(-165, ROAD + 258, 270, 380),
        tapArea(90, GATE + 80, 200, 340),

        answerStep('横着推开', -450, 540),
        answerStep('转到女儿国', 400, 560),
        answerStep('点三次', 330, -330),
        answerStep('鸡翅给鸟，蛋挞给小二三次', 0, -850),
      ],
    }),
  },
  sounds: ['白龙马叫', '哪吒出生'],
  lines: limitSeconds(
    {
      点击第一下: ['woman', '都怀三年半了！'],
      点击第二下: ['woman', '他又踢我！'],
      点击第三下: ['woman', '啊！'],
      哪吒: ['boy', '小爷来也！'],
      唐僧哭: ['scholar', '陛下，贫僧只是路过啊！'],
    },
    PANGS,
  ),
  cover: d.cover,
});
