/*
 * Builds level 228 from its data and drawings: tidyUpLevel gets the script class, the room, the
 * husband as walker and as judge, and a list of named things. The names are the bond between the
 * files, for Level_228 finds its parts and drop places by them, down to paths such as
 * '窗户/西门庆/西门庆阴影'; a name changed here has to be changed there. The judge takes his poses from
 * finds, and remarks turns the chores into his lines. 再喝就醉了 is added by hand because the script
 * lets 潘金莲 say it when she is offered a cup.
 */
import { C, couplet, earthStove, paperWindow, plaque, scrollPainting, shelf } from '#art/kit/index.ts';
import { type Art, bundle, flat, node, pic, states, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { person } from '#script/view/base/prefab.ts';
import { binOf, halfFolded } from '#script/view/kinds/TidyUp/drawings.ts';
import { remarks, tidyUpLevel } from '#script/view/kinds/TidyUp/prefab.ts';
import { chores } from './data.ts';
import * as d from './drawings.ts';
import { Level_228 } from './script.ts';

/** Dirty, and then clean. A finger need not be exact. */
const dish = (name: string, look: (dirty: boolean) => Art, x: number, y: number, width: number) =>
  states(name, { 脏: look(true), 净: look(false) }, x, y, width, { size: [124, 124] });

/**
 * Later things lie over earlier ones, so the furniture comes first and the foremost dishes, 碟子1
 * and 碟子6, after the others. States count from 0 in the order written: the script shows 1 for a
 * clean dish, a shut 马桶 and an open 抽屉. Places are middles: the doors, 400 high about 60, end at
 * -140, where the drawer, 140 high about -210, begins. Nodes without a picture, such as 点火点, lend
 * their size to a drop. 干净被子 starts hidden in the shut cabinet, and 被子 lists its looks by the
 * number of folds.
 */
export default bundle({
  prefabs: {
    'prefab/level': tidyUpLevel(Level_228, {
      place: d.home,
      walker: d.husband.as({ facing: 'left', arms: ['swing', 'down'] }),
      judge: person('大郎', d.husband, 0, -1000, { size: 2, density: 1.5, moods: {}, acts: d.finds }),
      look: 250,
      things: [
        // Furniture
        flat(d.beam, 0, 720, 2400),
        flat(couplet('来也匆匆'), -1140, 250, 84),
        flat(couplet('去也冲冲'), -980, 250, 84),
        flat(plaque('听雨轩'), -1060, 450, 240),
        flat(plaque('贤良淑德'), 0, 620, 330),
        flat(earthStove(), -710, -160, 560),
        flat(d.charred, -868, -290, 84, { turn: -12 }),
        flat(shelf(C.walnut, 380), -690, 190, 420),
        flat(scrollPainting(), -330, 340, 180),
        [-800, -470, 290, 1040].map((x) => flat(d.lantern, x, 560, 130)),
        flat(d.mat, 120, -490, 900),
        flat(d.bed, 620, 20, 560),
        flat(d.peg, 268, 292, 130),
        flat(d.cabinet, 1045, -20, 290),
        flat(d.table, 50, -330, 600),
        // Where things can be dropped
        node('床点', { at: [600, -100], size: [560, 440] }),
        node('点火点', { at: [-830, -250], size: [200, 190] }),
        node('灶台', { at: [-690, -60], size: [560, 380] }),
        node('潘金莲喝酒', { at: [470, -20], size: [240, 260] }),
        // What stays in its place
        node('窗户', { at: [0, 340], size: [380, 355] }, [
          node('西门庆', { size: [336, 310], z: 1, components: [use(Mask)] }, [
            pic('西门庆阴影', d.lover, 40, -60, 300, { look: 'bare', opacity: 190 }),
          ]),
          pic('关', paperWindow(C.walnut, null, 300, 280), 0, 0, 380, { look: 'paper' }),
          pic('开', d.outdoors, 0, 0, 380, { hidden: true, look: 'paper' }),
        ]),
        states('马桶', { 开: d.seat(true), 关: d.seat(false) }, -1060, -150, 230),
        pic('脏碗', d.basin, -705, 10, 240),
        node('垃圾桶', { at: [-1070, -440], size: [220, 240] }, [pic('桶', binOf('大郎', C.jade), 0, 0, 140)]),
        states('柜子', { 关: d.doors(false), 开: { art: d.doors(true), width: 420 } }, 1045, 60, 270, {}, [
          pic('被角', d.corner, 0, -90, 100, { look: 'paper' }),
        ]),
        states('抽屉', d.drawerLooks, 1045, -210, 270),
        // The bed
        states('干净被子', { 叠好: d.dry, 铺开: { art: d.drySpread, width: 300 } }, 1045, 146, 220, { hidden: true }),
        node('被子', { at: [735, -150], size: [290, 290] }, [
          pic('铺开', d.soakedSpread, 0, -58, 300, { look: 'paper' }),
          pic('对折', halfFolded(C.blue), 0, -30, 290, { hidden: true, look: 'paper' }),
          pic('叠好', d.soaked(210, 130, 2), 0, 20, 190, { hidden: true, look: 'paper' }),
        ]),
        person('潘金莲', d.wife, 470, -330, { size: 1.15, moods: d.dresses }),
        // What lies about
        pic('干净衣服', d.clothes, 268, 160, 180),
        node('拖把点', { at: [-560, -520], size: [320, 200] }, [pic('图', d.prints, 0, 0, 300, { look: 'bare' })]),
        node('拖把点1', { at: [330, -660], size: [320, 200] }, [
          pic('图', d.prints, 0, 0, 300, { flip: true, look: 'bare' }),
        ]),
        pic('拖把', d.mop, -370, -130, 120),
        dish('碟子2', d.plate, -125, -205, 120),
        dish('碟子3', d.plate, -8, -190, 120),
        dish('碟子4', d.plate, 108, -190, 120),
        dish('碟子5', d.plate, 225, -205, 120),
        dish('杯子2', d.cup, -10, -290, 84),
        dish('杯子1', d.cup, 110, -290, 84),
        dish('碟子1', d.rice, -132, -280, 124),
        dish('碟子6', d.rice, 232, -280, 124),
        pic('纸团1', d.letter, -775, -325, 130),
        pic('纸团2', d.letter, -120, -640, 130),
        pic('纸团3', d.letter, 620, -610, 130),
        pic('纸团4', d.letter, 840, -460, 130),
        pic('金簪子', d.pin, 470, -470, 190),
        node('场景点', { z: 1 }, [pic('鞋子', d.boot, 1010, -560, 130)]),
      ],
    }),
  },
  lines: {
    ...remarks('man', chores),
    再喝就醉了: ['beauty', '再喝人家就醉了'],
  },
  cover: d.cover,
  answer: d.answer,
});
