/*
 * Builds the level from the shared debt frame, the price data and the drawings. The settings give
 * the bill its title, voices, sounds, icons and hint steps, and the picture list then fills the
 * room from the wall to the things in front. Names tie it all together: the script, the data and
 * the tests look parts up by them. The tea and the savings are hidden at first and appear only
 * after the right tool has been dragged to the right place.
 */
import { airConditioner, C, clock, emoji as e, hole, pane, picture, sofa, table } from '#art/kit/index.ts';
import { pic } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import { debtLevel, hammerAt, inFront, mallet } from '#script/view/kinds/DebtLevel/prefab.ts';
import { odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_242 } from './script.ts';

/**
 * The patch and the hole share the point -560, 650, so the hole shows as soon as the patch is
 * gone. The ketchup's tube hangs 67 to the left of the bag, which puts its tap area at 612 - 67 =
 * 545, and that area counts for the ketchup by name. The second mood of the woman, daiji1, is
 * played by the script when her worn stocking is found, so its key must stay.
 */
export default debtLevel(Level_242, debt, {
  bill: '医药费',
  voices: { 大嫂: 'woman', 老实人: 'man', 赖哥: 'worker' },
  sounds: ['砸墙'],
  icons: { 袜子: d.stocking, 袜子2: d.pair, 大嫂的丝袜: d.worn },
  steps: [
    ['锤子砸墙缝', mallet, d.patch],
    ['丝袜泡进奶里', d.stocking, d.milk],
  ],
  cover: d.cover,
  place: d.home,
  picture: [
    // The wall
    usual(pane({ cloth: C.orange }), 520, 450, 440),
    usual(airConditioner(), -110, 700, 340),
    usual(picture(e('wedding')), -385, 400, 190),
    usual(clock(3, 10), 140, 600, 160),
    pic('破洞', hole(), -560, 650, 210, { look: 'bare' }),
    pic('补墙缝', d.patch, -560, 650, 300, { look: 'bare' }),
    odd('私房钱', d.savings, -560, 570, 210, { hidden: true }),
    odd('X光片', d.xray, 615, 545, 210),

    // The couple
    usual(sofa(C.rose), -400, -150, 680),
    person('大嫂', d.wife, -570, -240, {
      size: 1.35,
      moods: { daiji: [{}, { mood: 'shout' }], daiji1: { mood: 'shy' } },
    }),
    person('老实人', d.husband, -270, -260, { size: 1.35, moods: { daiji: {} } }),
    odd('拳击手套', d.gloves, 10, 290, 220),

    // The patient
    usual(d.dripStand, 590, -290, 260),
    usual(d.wheelchair, 330, -340, 520),
    person('赖哥', d.conman, 330, -280, { size: 1.75, moods: { daiji: {} } }, [
      pic('石膏', d.plaster, 50, -296, 130, { look: 'paper' }),
    ]),
    odd('番茄酱', d.ketchup, 612, 230, 175, {}, [pic('管子', d.tube, -67, -226, 160, { look: 'bare' })]),
    tapArea(545, 133, 160, 216, '番茄酱'), // its tube
    odd('群演证', d.extra, 325, -130, 180),
    odd('轮滑鞋', e('roller-skate'), 270, -400, 180),
    odd('租的拐杖', d.crutch, -10, -310, 180),

    // In front
    usual(d.rack, -470, -860, 520),
    odd('丝袜1', d.stocking, -610, -613, 85),
    odd('丝袜2', d.stocking, -490, -613, 85),
    usual(d.laundry, -380, -770, 280),
    usual(d.basket, -380, -880, 300),
    odd('大嫂穿过的丝袜', d.worn, -340, -870, 170),
    usual(table(C.oak, 520, 230), 90, -860, 520),
    pic('ad钙', d.milk, -610, -686, 150, { look: 'paper' }),
    odd('奶茶', d.tea, -605, -808, 150, { hidden: true }),
    odd('碰瓷秘籍', d.manual, -20, -655, 165),
    usual(e('teapot'), 220, -660, 160),
    hammerAt(90, -805, 78),
    odd('舞王奖杯', d.cup, 450, -700, 180),
    odd('体检报告', d.report, 620, -730, 175, { turn: 8 }),
    inFront(d.holdall, 535, -795, 380),
  ],
});
