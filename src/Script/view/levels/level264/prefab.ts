/*
 * Sets up the filling station with its hints, its pages in front and its forecourt. Most of the
 * trickery lies in pairs at one spot: a pretty or dirty face that can be seen, and the true thing
 * under it or behind it that starts hidden or disguised. The names in the strings are how the
 * level finds its parts, so both sides have to change together. The debt itself comes from the
 * data module, as does MERCY, the line that the ice cream seller speaks.
 */
import { emoji as e } from '#art/kit/index.ts';
import { answer, circle, node, pic } from '#art/prefab/index.ts';
import { growingPages, person } from '#script/view/base/prefab.ts';
import { OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import { debtLevel, disguised, hammerAt, mallet, victim } from '#script/view/kinds/DebtLevel/prefab.ts';
import { looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt, { MERCY } from './data.ts';
import * as d from './drawings.ts';
import { Level_264 } from './script.ts';

/**
 * Lets the options below use the short form for parts that must not be seen at the start.
 */
const hidden = true;
const PAPER = { look: 'paper' } as const;
const BARE = { look: 'bare' } as const;
/**
 * Has no pages of its own, since the wheel and the prize are added by hand below.
 */
const dim = growingPages('抽奖', {});
/**
 * The children of the page come first and are kept, so that the wheel is added to them and does
 * not replace them. The wheel is 600 wide, which puts its rim 300 above the centre, and there the
 * pointer sits.
 */
const raffle = {
  ...dim,
  density: 1.2,
  children: [
    ...dim.children,
    pic('转盘', d.wheel, 0, 0, 600, BARE),
    pic('指针', d.pointer, 0, 300, 80),
    pic('请', d.invitation, 0, -380, undefined, BARE),
    pic('特等奖', d.prize, 0, 0, 640, { hidden }),
  ],
};

/**
 * Sizes and places hide things here. The true sign is 540 wide behind one of 560, so no edge
 * sticks out. The washer, 195 wide at -440, fits wholly behind the pump, which is 270 wide at
 * -420, and comes into view when the pump is pushed aside. The slab is 390 wide over a pit of 370.
 * Keep these margins when you resize something.
 */
export default debtLevel(Level_264, debt, {
  bill: '油钱',
  emblem: e('fuel-pump'),
  voices: { 女人: 'woman', 销售: 'worker', 冰淇淋女郎: 'beauty' },
  lines: { [OUCH.him]: 'worker', [MERCY]: 'beauty' },
  sounds: ['抽奖', ['电视', '收音机'], '暗格', '石头砸人', '砸地', '被子摩擦'],
  icons: { 加水站: d.waterTank, 今日油价: d.truePrices, 降价新闻: d.news },
  steps: [
    ['锤子砸招牌', mallet, d.fiveStars],
    ['锤子砸地板', mallet, d.slab],
    ['擦水塔和油价', d.cloth, d.muddyTank],
    ['加油机往右推', d.pump],
    ['抽奖，再点车衣', d.raffle],
    ['看电视和通知', d.telly],
  ],
  cover: d.cover,
  place: d.station,
  front: [
    { ...growingPages('电视', { 新闻: d.news }, 330), density: 3 },
    { ...growingPages('整改通知', { 通知: d.order }, 1000), density: 1 },
    raffle,
  ],
  picture: [
    // Overhead
    answer('最差加油站', d.worst, 0, 730, 540, { ...PAPER, hidden }),
    node('五星加油站', { at: [0, 730], size: [560, 160] }, [pic('牌', d.fiveStars, 0, 0, 560, PAPER)]),
    disguised('今日油价', d.muddyPrices, d.truePrices, -570, 500, 290),
    disguised('加水站', d.muddyTank, d.waterTank, -230, 495, 300),
    looks('降价新闻', { 关: d.telly, 开: d.news }, 290, 500, 300, [circle(300, 210)]),
    answer('整改通知', d.notice, 600, 500, 200, PAPER),

    // The pump
    odd('打气筒', d.airPump, -640, -135, 170),
    odd('油路清洗系统', d.washer, -440, -135, 195, { hidden }),
    pic('加油机', d.pump, -420, 55, 270, PAPER),
    odd('9.8号汽油', d.grade, -438, 240, 220),
    pic('抽奖', d.raffle, 240, -90, 240, PAPER),

    // The forecourt
    victim('销售', d.seller, 575, -590, { size: 1.15 }),
    pic('车', d.car, -290, -345, 680, PAPER, [pic('车衣', d.wrap, 0, 0, 680, { ...BARE, hidden })]),
    answer('个性车衣', d.decal, -280, -365, 250, { ...PAPER, hidden }),
    odd('回油管', d.siphon, 100, -540, 190),
    node('砸地板点', { at: [-220, -720], size: [430, 290] }, [
      pic('坑', d.pit, 0, 0, 370, BARE, [pic('地沟油', d.sludge, 0, 0, 370, BARE)]),
      pic('地板', d.slab, 0, 0, 390, BARE),
      pic('地板碎', d.rubble, 0, 0, 440, { ...PAPER, hidden }),
    ]),
    odd('地沟油', d.swill, -220, -780, 210, { hidden }),
    person('女人', d.driver, -600, -885, { size: 1.05, moods: { daiji: {} } }),
    victim('冰淇淋女郎', d.girl, 330, -885, { size: 1 }),
    odd('天价冰淇淋', d.cone, 480, -780, 160),
    odd('燃油宝', d.additive, 645, -865, 160),
    usual(d.pail, 640, -690, 140),
    pic('抹布', d.cloth, 640, -590, 160, PAPER),
    hammerAt(90, -740, 20),
  ],
});
