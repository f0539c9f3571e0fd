/*
 * Sets the stage for the pension level: the hints, the pages that open in front, and where
 * everybody and everything stands in the house. The strings are the link to Level_263, whose setUp
 * looks the parts up by the same names, so renaming a part here breaks its handler there. Ten
 * thousandths and prices are not set here; they come with the debt data. CODE is imported for both
 * the hint and the note, which keeps them the same as the code that opens the safe.
 */
import { C, clothTable, emoji as e, stool } from '#art/kit/index.ts';
import { node, pic, ref } from '#art/prefab/index.ts';
import { growingPages, person } from '#script/view/base/prefab.ts';
import { OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import { debtLevel, hammerAt, looseFloor, mallet, slab, victim } from '#script/view/kinds/DebtLevel/prefab.ts';
import * as s from '#script/view/kinds/DebtLevel/safe/prefab.ts';
import { looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt, { CODE } from './data.ts';
import * as d from './drawings.ts';
import { Level_263 } from './script.ts';

/**
 * One colour for the slab in the hint and the loose floor in the room, so that the player
 * recognises it.
 */
const SLAB = '#f6ead2';

/**
 * Four finds start hidden, the ledger, the bangle, the deed and the patent, and each lies at the
 * spot that has to be opened or broken first. The node 相框 covers exactly the photograph: 270 wide
 * from a drawing of 240 by 200 gives a height of 225, and its middle, 302, is half of that above
 * the photograph's 190. Move the two together, and the note with them.
 */
export default debtLevel(Level_263, debt, {
  bill: '养老钱',
  voices: { 继母: 'auntie', 弟弟: 'man', 男人: 'grandpa', 女人: 'woman' },
  lines: { [OUCH.her]: 'auntie', [OUCH.him]: 'man' },
  sounds: [...s.SAFE_SOUNDS, ['平板', '撒钱']],
  steps: [
    ['砸合照', mallet, d.photograph],
    ['砸墙', mallet, d.wall],
    [`输入${CODE}`, s.safeDoor],
    ['账本点两次', d.ledger],
    ['砸地板', mallet, slab(SLAB)],
    ['点开柜门', d.cupboard(false)],
    ['点开抽屉', d.drawerLooks.关],
    ['平板点两次', d.tablet],
  ],
  cover: d.cover,
  place: d.house,
  values: { xldNode: ref('挂绳') },
  front: [growingPages('电视', { 游戏: d.game }), growingPages('账本', { 账页: d.ledgerPage }, 580), s.punchClock()],
  picture: [
    // The gallery
    s.wallSafe(530, 700, odd('账本', d.ledger, 530, 610, 160, { hidden: true }), d.wall),
    usual(d.dresser, -80, 515, 300),
    looks('抽屉', d.drawerLooks, -80, 690, 264),
    odd('玉镯子', d.bangle, -80, 650, 150, { hidden: true }),
    odd('驻颜燕窝', d.nest, 220, 515, 180),
    looks('柜门', { 关: d.cupboard(false), 开: d.cupboard(true) }, -540, 680, 310),
    odd('房产证', d.deed, -540, 560, 170, { hidden: true }),

    // The wall, and the den
    s.note(CODE, -270, 300),
    odd('母女的合照', d.photograph, -260, 190, 270),
    node('相框', { at: [-260, 302], size: [270, 225] }),
    odd('貂皮抹布', d.mink, 620, 240, 200),
    pic('挂绳', d.hook, -560, 140, 60, { look: 'bare' }),
    odd('小灵通', d.oldPhone, -560, -90, 125),

    // The four. She stands left of the middle, so that her bubble leaves the note free.
    victim('继母', d.stepmother, -6, -440, { size: 1.4 }),
    victim('弟弟', d.brother, 490, -400, { size: 1.45 }),
    odd('巨婴奶瓶', d.bottle, 305, -220, 135, { turn: -10 }),
    odd('退休金卡', d.pensionCard, 500, -300, 180, { turn: 6 }),
    person('女人', d.daughter, -330, -560, { size: 1.3, moods: { daiji: {} } }),
    odd('保健床垫', d.mattress, -570, -245, 300),
    person('男人', d.father, -590, -760, { size: 1.2, moods: { daiji: {} } }),

    // In front
    usual(stool(C.steel), -160, -870, 130),
    usual(d.pickles, -160, -728, 120),
    looseFloor('砸地板点', SLAB, -20, -550, s.goldBricks()),
    odd('发明专利', d.patent, -20, -608, 220, { hidden: true }),
    pic('餐桌', clothTable(C.rose, 600, 220), 420, -790, 600, { look: 'paper' }),
    odd('帝王蟹', d.crab, 290, -700, 280),
    odd('平板', d.tablet, 580, -695, 230),
    usual(e('toolbox'), -360, -895, 190),
    hammerAt(-350, -740, -20),
  ],
});
