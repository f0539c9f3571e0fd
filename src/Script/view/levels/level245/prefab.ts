/*
 * Builds the level's prefab, its answer picture and its cover from one table of views of the same
 * dorm. The `painted` things are mere scenery, `plain` holds what the bare eye can find together
 * with the three props, and the other keys list what each prop reveals. That makes 4 plain finds,
 * 3 under the glass, 2 for the camera and 3 in the mirror, 12 in all, as the title in texts.ts
 * promises.
 */
import { books, C, emoji as e, laptop, stool, tableLamp } from '#art/kit/index.ts';
import { bundle, states } from '#art/prefab/index.ts';
import { alive, decoy, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import { answerOf, glassLevel, hiddenProp, type Views } from '#script/view/kinds/MultiViewFind/prefab.ts';
import data from './data.ts';
import * as d from './drawings.ts';
import { DESK, LOFT, SHELF } from './drawings.ts';
import { Level_245 } from './script.ts';

/**
 * The roommate stands on this line, and the long tongue and the frog's head are placed from it
 * through `NECK`, so moving it moves them together.
 */
const FEET = -660;
/** The height of the roommate's neck, who is shown half as large again. */
const NECK = FEET + 1.5 * (d.roommate.h - d.roommate.joints.neck[1]);

/**
 * Several revealed finds share place and size with a painted thing, such as the tub and the well,
 * both at -530, -830 and 280 wide. Move such a pair together, or the thing underneath will show
 * beside its replacement.
 */
const views: Views = {
  place: d.dorm,
  painted: [
    usual(d.peeker, -460, LOFT + 20, 470),
    usual(d.rules, -590, 640, 190),
    usual(d.idol, 560, 590, 190),
    usual(e('t-shirt'), 320, 656, 170),
    usual(d.family, -590, SHELF, 190),
    usual(books(), -400, SHELF, 150),
    usual(laptop(), -570, DESK, 240),
    usual(tableLamp(C.amber), -390, DESK, 120),
    usual(d.note, 580, SHELF + 20, 170),
    usual(d.milkTea, 340, DESK, 180),
    usual(d.timetable, 580, DESK, 190),
    usual(stool(C.blue), -330, -450, 170),
    usual(d.thermos(C.red), -670, -560, 100),
    usual(d.thermos(C.jade), -570, -550, 100),
    usual(e('basketball'), 660, -520, 130),
    usual(d.tub, -530, -830, 280),
    usual(e('running-shoe'), 630, -670, 140),
  ],
  plain: [
    odd('荷叶被子', d.lotusQuilt, 460, LOFT + 10, 430),
    odd('蝌蚪全家福', d.tadpoles, 340, SHELF, 190),
    odd('带蹼的脚印', d.webbedPrints, -160, -850, 380),
    { ...decoy(d.roommate, 0, FEET, 450), name: '人' },
    states('书包', { 关: { art: d.shutBag, look: 'paper' }, 开: { art: d.openBag, look: 'paper' } }, 400, -520, 240),
    odd('一堆恶心的虫子', d.bugs, 330, -820, 300, { ...alive({ turn: 3, seconds: 0.5 }), hidden: true }),
    hiddenProp('放大镜', -330, -240, -42),
    hiddenProp('照相机', -600, 545, -8),
    hiddenProp('镜子', -270, SHELF + 80, 10),
  ],
  放大镜: [
    odd('寻母启事', d.searchNotice, 580, SHELF + 20, 170),
    odd('蛙卵奶茶', d.spawnTea, 340, DESK, 180),
    odd('冬眠假条', d.winterLeave, 580, DESK, 190),
  ],
  照相机: [odd('长舌头', d.tongue, -150, NECK + 30, 330), odd('窗外的亲戚', d.relatives, 0, 146, 320)],
  镜子: [
    odd('蛤蟆真身', d.frogHead, 0, NECK - 24, 340),
    odd('天鹅女神', d.swan, 560, 590, 190),
    odd('老家的井', d.well, -530, -830, 280),
  ],
  plainStep: '点开书包\n再点这些',
};

export default bundle({
  prefabs: { 'prefab/level': glassLevel(Level_245, views, data, d.ending) },
  sounds: [['bgm', '偷偷摸摸']],
  answer: answerOf({ ...views, painted: [views.painted, usual(d.openBag, 400, -656, 240)] }),
  cover: d.cover,
});
