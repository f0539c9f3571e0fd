/*
 * Sets out the quay and, inside a lens of the same size, the second picture that the magnifying
 * glass reveals. Both use the same coordinates, so each hidden find is placed over the ordinary
 * thing it belongs to: the next groom over the barrel, the chocolate over the gold. The bride is
 * measured from her feet through `TALL` and `down`, which keeps the figure, the wig, the mouths
 * and their touch areas in line.
 */
import { caption, pic, ref, spot, use } from '#art/prefab/index.ts';
import { Label } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { checkButton, debtLevel, floorTag } from '#script/view/kinds/DebtLevel/prefab.ts';
import { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import { glass, glassAt, lensView, tint } from '#script/view/kinds/FindPicture/parts/prefab.ts';
import { odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_247 } from './script.ts';

/**
 * The lens view must span the whole quay, or things near the edges would have no counterpart under
 * the glass.
 */
const size = [d.quay.w, d.quay.h] as const;
/** The bride is so many times as large as a doll, and stands there. */
const [TALL, FEET] = [2.4, -540];
/** The height of a point of her doll, counted from its top. */
const down = (y: number): number => FEET + (d.bride.h - y) * TALL;
const look = 'bare';
/**
 * The disguised man is centred on half the doll's height, while the bride is placed by her feet;
 * both calculations put him exactly over her. The buck teeth begin hidden, picture and touch area
 * alike, and share the place of the stubble that they replace.
 */
export default debtLevel(Level_247, debt, {
  bill: '彩礼',
  bar: false,
  icons: { 地中海: d.bald, 素颜: d.bare, 龅牙: d.toothy },
  steps: [
    ['照头顶，点两下', glass, d.bald],
    ['脸点一下，嘴两下', glass, d.toothy],
    ['照胸口、脚、丈母娘', glass, d.mother],
    ['照喜字和木桶', glass, d.barrel],
    ['照箱子和金条', glass, d.chest],
    ['最后点“就这价”', d.groom],
  ],
  cover: d.cover,
  values: {
    lens: ref('镜子', Lens),
    tipsNode: ref('tips'),
    minMoneyLabel: ref('minMoneyLabel', Label),
    nowCheckBtn: ref('nowCheckBtn'),
  },
  place: d.quay,
  picture: [
    usual(d.barrel, 560, 170, 260),
    usual(d.bride, 0, FEET, 300 * TALL),
    usual(d.mother, 530, -540, 500),
    usual(d.groom, -500, -560, 540),
    usual(d.catchOfDay, -530, -900, 380),
    usual(d.gold, -60, -930, 320),
    usual(d.chest, 450, -860, 360),

    lensView(
      '放大镜',
      size,
      tint(
        '底图',
        size,
        '#e3f6ee',
        [
          spot('地中海', 0, down(100), 340, 180),
          spot('素颜', 0, down(192), 340, 260),
          { ...spot('龅牙', 0, down(222), 200, 180), hidden: true },
          odd('变声器', d.changer, 0, -270, 180),
          odd('四十六码', d.feet, 0, -560, 180),
          odd('通缉令', d.wanted, -570, 510, 180),
          odd('下一位新郎', d.next, 560, 230, 180),
          odd('丈母娘', d.wife, 530, -180, 180),
          odd('巧克力金条', d.chocolate, -60, -870, 180),
          odd('一箱结婚证', d.licences, 450, -820, 180),
        ],
        [
          pic('真身', d.swindler, 0, down(d.bride.h / 2), 300 * TALL, { look }),
          pic('地中海', d.wig, 0, down(102), 200 * TALL, { look }),
          pic('素颜', d.stubble, 0, down(220), 132 * TALL, { look }),
          pic('龅牙', d.buckTeeth, 0, down(220), 132 * TALL, { look, hidden: true }),
        ],
      ),
    ),
  ],
  over: [floorTag('最低彩礼：50'), checkButton('就这价'), glassAt(150, 290, '放大镜', 90, 'plain')],
  front: [caption(0, -570, { width: 720, components: [use(SafeWidget, { bottom: 50 })] })],
});
