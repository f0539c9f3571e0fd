/*
 * Lays out level 248 for the shared debt level: its steps with their pictures, the voices, and the
 * things in the room from the wall to the foreground. Positions count from the centre of the 1500
 * by 1800 penthouse, with y growing upwards. Names tie this layout to the script, which looks its
 * parts up by them, so a name has to change in both. Pieces marked `hidden` wait for a blow, an
 * opened drawer or the safe.
 */
import { C, door, emoji as e, table } from '#art/kit/index.ts';
import { circle, node, pic } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import { OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import { debtLevel, hammerAt, looseFloor, mallet, slab, victim } from '#script/view/kinds/DebtLevel/prefab.ts';
import * as s from '#script/view/kinds/DebtLevel/safe/prefab.ts';
import { looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt, { CODE } from './data.ts';
import * as d from './drawings.ts';
import { Level_248 } from './script.ts';

/**
 * Used for the slab in the steps and for the loose floor in the picture, so that both show the
 * same tile.
 */
const TILE = '#eef1f8';

/**
 * CODE goes into the step text, the note and, through the script, the lock, so they cannot
 * disagree. The bare 机芯 sits at the same spot as the computer and before it in the list, and
 * remains on the table once the case is wrecked.
 */
export default debtLevel(Level_248, debt, {
  bill: '已讨回',
  voices: { 小三: 'beauty', 男人: 'man', 女人: 'woman', 小女孩: 'girl' },
  lines: { [OUCH.her]: 'beauty', [OUCH.him]: 'man' },
  sounds: s.SAFE_SOUNDS,
  icons: { 电脑: d.computer[0] },
  steps: [
    ['砸花盆', mallet, d.flowerPot[0]],
    ['砸墙', mallet, d.wall],
    [`输入${CODE}`, s.safeDoor],
    ['砸电脑', mallet, d.computer[0]],
    ['砸地板', mallet, slab(TILE)],
    ['点开上层抽屉', d.shutDrawer],
  ],
  cover: d.cover,
  place: d.penthouse,
  front: [s.punchClock()],
  picture: [
    // The wall
    usual(door(C.walnut, { open: true, behind: '#8a7ba0', w: 290, h: 720 }), -590, -105, 290),
    person('女人', d.mother, -590, -270, { size: 1.4, moods: { daiji: {} } }),
    s.wallSafe(-285, 250, odd('私房钱', d.savings, -328, 155, 190, { hidden: true }), d.wall),
    odd('跑车钥匙', d.carKey, -590, 635, 150),
    odd('陈年欠条', d.oldDebt, -290, 530, 150, { turn: -5 }),

    // The four
    pic('沙发', d.couch, 380, 10, 680, { look: 'paper' }),
    person('小女孩', d.daughter, -375, -330, { size: 1.1, moods: { daiji: {} } }),
    victim('小三', d.mistress, 425, -230, { size: 1.45 }),
    victim('男人', d.father, -20, -290, { size: 1.6 }),
    odd('高尔夫拖把', d.golfMop, 640, -330, 180),
    odd('金饭碗', d.goldBowl, -200, -50, 160),
    odd('名牌补丁', d.patch, -5, -190, 170),

    // In front
    usual(table(C.walnut, 540, 200), -450, -880, 540),
    node('砸电脑点', { at: [-590, -545], size: [300, 300] }, [pic('机芯', d.chassis, 0, -60, 170, { look: 'bare' })]),
    s.breakable('电脑', d.computer, -590, -545, 220, [circle(220, 280)]),
    odd('9090TI显卡', d.graphicsCard, -590, -665, 220, { hidden: true }),
    odd('龙虾泡面', d.noodles, -340, -690, 200),
    usual(e('chopsticks'), -225, -690, 90),
    looseFloor('砸地板点', TILE, -20, -460, s.goldBricks()),
    odd('金色防水层', d.goldLayer, -20, -505, 240, { hidden: true }),
    odd('贵族狗', d.poodle, 300, -560, 230),
    usual(d.chest, 560, -880, 330),
    looks('抽屉2', { 关: d.shutDrawer, 开: d.openDrawer(d.moth) }, 560, -785, 290),
    looks('抽屉1', { 关: d.shutDrawer, 开: d.openDrawer() }, 560, -635, 290),
    odd('结婚戒指', e('ring'), 500, -675, 150, { hidden: true }),
    odd('头等舱机票', d.tickets, 570, -535, 210),
    { ...s.breakable('花盆', d.flowerPot, 40, -725, 200), size: [300, 300] },
    hammerAt(-440, -820, 80),
    s.note(CODE, 250, -720),
  ],
});
