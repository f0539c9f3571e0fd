/*
 * Sets up the yard of level 236 for NoodleYard: words, voices, icons, the steps of the hint, and
 * the picture itself from the wall to the front. Parts made with odd, answer, person, node or pic
 * carry a name by which the script or a test can reach them, while `usual` takes none and is for
 * scenery. Several finds start hidden and appear when something is used on something else.
 */
import { bench, C, emoji as e, hole, lanterns, table, vat } from '#art/kit/index.ts';
import { answer, node, pic } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import { debtLevel, hammerAt, mallet } from '#script/view/kinds/DebtLevel/prefab.ts';
import { odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { NoodleYard } from './script.ts';

/**
 * Both worn stockings lie at the same place and size over her legs. They stay hidden until the
 * script puts one on, and it does so only while the other is off.
 */
const ON_HER = { hidden: true, look: 'bare' } as const;

/**
 * The patch has the same centre as the hole and is 270 wide against 210, so it covers the hole
 * completely. The savings lie there too, hidden. 大嫂的腿 is an area without a picture, 280 by 340,
 * that gives the stockings a target larger than the legs drawn. The reeking stocking is listed
 * under three names, with and without the digit, so that either form finds its icon.
 */
export default debtLevel(NoodleYard, debt, {
  bill: '医药费',
  voices: { 大嫂: 'woman', 面馆老板: 'man', 大师: 'elder' },
  sounds: ['砸墙'],
  icons: { 丝袜: d.stocking, 大嫂的丝袜: d.reeking, 大嫂穿过的丝袜: d.reeking, 大嫂穿过的丝袜2: d.reeking },
  steps: [
    ['锤子砸墙缝', mallet, d.patch],
    ['丝袜泡进奶里', d.stocking, d.milk],
    ['另一只给大嫂穿', d.stocking, d.wife],
  ],
  cover: d.cover,
  place: d.yard,
  picture: [
    // The wall
    usual(lanterns(3, '面面面'), -520, 640, 390),
    pic('破洞', hole(), -590, 370, 210, { look: 'bare' }),
    pic('补墙缝', d.patch, -590, 370, 270, { look: 'bare' }),
    odd('私房钱', d.savings, -590, 290, 200, { hidden: true }),
    odd('赊账牌', d.slate, -310, 260, 220),
    odd('招生海报', d.poster, 10, 90, 225),
    pic('钢丝', d.wire, 543, 449, 294, { look: 'bare' }),
    odd('轻功钢丝', d.winch, 645, 110, 190),

    // The three
    person('大嫂', d.wife, -570, -330, {
      size: 1.3,
      moods: { daiji: {}, daiji1: { mood: 'shy' }, daiji2: { mood: 'proud', arms: ['hip', 'hip'] } },
    }),
    node('大嫂的腿', { at: [-570, -170], size: [280, 340] }),
    answer('大嫂穿过的丝袜', d.onLegs(C.white), -570, -265, 208, ON_HER),
    answer('大嫂穿过的丝袜2', d.onLegs(C.pink), -570, -265, 208, ON_HER),
    person('面馆老板', d.cook, -290, -340, { size: 1.3, moods: { daiji: {} } }),
    person('大师', d.master, 400, -220, { size: 1.25, moods: { daiji: [{}, { mood: 'shout' }] } }),
    odd('橡皮大刀', d.sabre, 620, -370, 210),
    odd('香蕉皮', d.peel, 320, -400, 200),
    usual(vat(), 20, -310, 230),
    odd('擀面杖', d.pin, 20, -170, 240),

    // In front
    usual(d.noodles, -490, -900, 440),
    odd('丝袜1', d.stocking, -610, -670, 110),
    odd('丝袜2', d.stocking, -500, -670, 110),
    usual(table(C.wood, 460, 230), 0, -880, 460),
    pic('ad钙', d.milk, -110, -555, 145, { look: 'paper' }),
    odd('丝袜奶茶', d.tea, -110, -670, 180, { hidden: true }),
    usual(e('steaming-bowl'), 100, -675, 170),
    usual(bench(C.oak), 490, -880, 460),
    odd('饼干砖', d.wafers, 380, -770, 200),
    odd('徒弟工资', d.wages, 600, -770, 180),
    hammerAt(0, -815, 80),
  ],
});
