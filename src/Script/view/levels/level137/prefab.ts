/*
 * Fills the cart of level 137 with its wares and passes them to findLevel with the level class.
 * The script reaches parts by name, so names such as 土豆1 and 加热 must agree on both sides; a name
 * with a number is the loose piece that belongs to the basket of that name. What has yet to be
 * made or opened starts hidden: the script shows 薯片, 冰糖葫芦 and 爆米花, while 私藏曲奇 waits in exactly the
 * place of 针线盒.
 */
import { type Art, C, emoji as e } from '#art/kit/index.ts';
import { answer, bundle, node, pic, ref } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, opens, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { RAIL, SHELF, STREET, TOP, TRAY } from './drawings.ts';
import { Level_137 } from './script.ts';

/**
 * Offsets from the basket: the first, -100, 62, ends up at -100 - 550 = -650 and -270 + 62 + 40 =
 * -168. The first three get a picture 200 high and the last two only 90, which gives the lower row
 * more to take hold of than the berry itself.
 */
const HAWS = [
  [-100, 62],
  [0, 62],
  [100, 62],
  [-45, 115],
  [45, 115],
] as const;
/** Lies unseen over a heap; the piece that is taken from it shows while it is held. */
const handful = (name: string, piece: Art, x: number, y: number) =>
  node(name, { at: [x, y], size: [240, 220] }, [pic('手里', piece, 0, 0, 150, { hidden: true, look: 'paper' })]);

/**
 * A ware's y is the line it stands on, so one that hangs is lowered by its own height. The hung
 * frame is 160 by 200: at a width of 170 it is about 212 high, and from RAIL - 210 its string just
 * reaches the rail. Width and drop therefore change together. The machine's node is 440 by 308
 * because its 400 by 280 drawing is shown at 440, which keeps the touch area equal to the picture.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_137, {
      values: { tempNode1: ref('针线盒'), tempNode2: ref('私藏曲奇') },
      place: d.cart,
      picture: [
        usual(d.hung(e('kite')), -600, RAIL - 210, 170),
        usual(d.hung(e('ogre')), -430, RAIL - 210, 170),
        usual(d.hung(e('bell')), -270, RAIL - 160, 125),
        usual(d.hung(e('folding-hand-fan')), -40, RAIL - 160, 125),
        usual(d.hung(e('red-paper-lantern')), -155, RAIL - 140, 110),
        usual(d.ring(C.blue), 130, RAIL - 210, 170),
        usual(d.ring(C.orange), 290, RAIL - 210, 170),
        odd('甜甜圈', d.doughnut, 455, RAIL - 222, 180),
        decoy(d.ring(C.rose), 620, RAIL - 210, 170, alive({ turn: 2 })),

        usual(e('teddy-bear'), 260, SHELF, 140),
        usual(d.pencils, 410, SHELF, 150),
        odd('辣条', d.spicyStrips, 590, SHELF, 170),

        usual(e('abacus'), -210, TOP, 90),
        usual(e('alarm-clock'), -690, TOP, 70),
        usual(d.pinwheel(C.blue), 110, TOP, 140),
        odd('棉花糖', d.candyFloss, 265, TOP, 160),
        usual(d.rattle, 415, TOP, 130),
        usual(d.pinwheel(C.rose), 535, TOP, 120),
        usual(e('yarn'), 650, TOP, 100),
        pic('削土豆点', d.peeler, -570, 170, 280, { look: 'paper' }, [
          pic('碎屑', d.shavings, 0, 40, 240, { hidden: true, look: 'paper', ...alive({ turn: 12, seconds: 0.3 }) }),
        ]),
        odd('薯片', d.crisps, -370, TOP, 220, { hidden: true }),
        answer('冰糖葫芦', d.candiedHaws, -575, 200, 190, { hidden: true, look: 'paper' }),

        odd('山楂', d.haws, -550, TRAY, 320),
        odd('土豆', d.potatoes, -250, TRAY, 230),
        usual(e('thread'), -85, TRAY, 90),
        odd('棒棒糖', d.lollipops, 55, TRAY, 180),
        opens('针线盒', d.sewingTin, 275, TRAY, 220),
        odd('私藏曲奇', d.biscuits, 275, TRAY, 220, { hidden: true }),
        odd('一盘玉米', d.corn, 560, TRAY, 250),

        usual(d.hung(e('scissors')), -660, TRAY - 190, 120),
        usual(d.hung(e('ping-pong')), 70, TRAY - 190, 120),
        usual(d.hung(e('socks')), -540, TRAY - 150, 90),
        usual(d.hung(e('gloves')), 680, TRAY - 170, 100),
        odd('泡泡糖', d.chewer, -500, STREET, 360, {}, [pic('泡泡', d.bubble, 0, -24, 130, { look: 'bare' })]),
        usual(d.hung(e('womans-hat')), -370, TRAY - 190, 120),
        usual(d.toyCrate, -180, STREET, 270),
        usual(e('wood'), 680, STREET, 90),
        node('爆米花机', { at: [480, -700], size: [440, 308] }, [
          pic('加热', d.hotPopper, 0, 0, 440, { hidden: true, look: 'paper' }),
          pic('空着', d.coldPopper, 0, 0, 440, { look: 'paper' }),
          pic('炸开', d.bang, -150, 20, 480, { hidden: true, look: 'paper' }),
        ]),
        odd('爆米花', e('popcorn'), 130, STREET, 230, { hidden: true }),

        HAWS.map(([x, y], i) =>
          pic(`山楂${i + 1}`, d.haw(i < 3 ? 200 : 90), x - 550, TRAY + y + 40, 104, { look: 'paper' }),
        ),
        handful('土豆1', e('potato'), -250, TRAY + 95),
        handful('棒棒糖1', e('lollipop'), 50, TRAY + 105),
        handful('一盘玉米1', e('ear-of-corn'), 560, TRAY + 95),
        tapArea(-550, TRAY + 95, 320, 190, '山楂'), // the basket, between those that are left in it
        tapArea(-495, 125, 310, 330), // stick and peeler

        answerStep('土豆在削皮刀上来回蹭', -270, 610),
        answerStep('竹签串3颗山楂，再放棒棒糖', -150, 500),
        answerStep('玉米拖进机器，再点机器', 200, -480),
        answerStep('点开针线盒', 300, -350),
      ],
    }),
  },
  sounds: ['爆米花'],
  cover: d.cover,
});
