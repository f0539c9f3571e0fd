/*
 * Lays out the scene of level 252 and ties it to the script, the debt data and the drawings.
 * debtLevel gets the answer steps, sounds and icons, then the picture, a list in which later
 * entries lie in front of earlier ones. The part names are the contract with Level_252, which
 * looks them up as strings, so a rename has to be made in both places. Parts marked hidden wait
 * until play brings them out, such as the toilet behind its door.
 */
import { emoji as e, mix, sofa } from '#art/kit/index.ts';
import { circle, node, pic, spot } from '#art/prefab/index.ts';
import { growingPages, person } from '#script/view/base/prefab.ts';
import { OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import { debtLevel, hammerAt, looseFloor, mallet, slab, victim } from '#script/view/kinds/DebtLevel/prefab.ts';
import * as s from '#script/view/kinds/DebtLevel/safe/prefab.ts';
import { looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt, { CODE } from './data.ts';
import * as d from './drawings.ts';
import { Level_252 } from './script.ts';

/**
 * Shared by the loose floor and its icon in the answer steps, so that both show the same wood.
 */
const PLANK = '#e0ac7a';
/**
 * The ring as the uncle wears it, on a canvas of his own height. It sits at x 46 of 300, which is
 * 104 left of the middle; at his size of 1.55 that is 161, and from his place at -80 it comes to
 * -241, the x of the 金戒指 spot. Move or resize him and the spot has to follow.
 */
const ringed = mix(300, d.uncle.h, [d.goldRing, 46, 272, 70]);

/**
 * CODE feeds the answer step and the note here and the lock in the script, so the three cannot
 * drift apart.
 */
export default debtLevel(Level_252, debt, {
  bill: '教育金',
  voices: { 女人: 'auntie', 男人: 'boss', 高中生: 'lad' },
  lines: { [OUCH.her]: 'auntie', [OUCH.him]: 'boss' },
  sounds: [...s.SAFE_SOUNDS, ['推拉门', '开窗'], ['电视', '电视噪音'], ['剪破', '剪刀']],
  icons: { 青花瓷花瓶: d.vase[0], 碎花瓶: d.shards, 金戒指: d.goldRing, 电视机: d.litSet },
  steps: [
    ['先砸花瓶', mallet, d.vase[0]],
    ['砸墙', mallet, d.wall],
    [`输入${CODE}`, s.safeDoor],
    ['砸地板', mallet, slab(PLANK)],
    ['敲叔叔', mallet, d.uncle],
    ['开抽屉剪沙发', e('scissors'), d.patch],
    ['点开厕所门', d.leaf],
    ['电视点两次', d.dimSet],
  ],
  cover: d.cover,
  place: d.parlour,
  front: [growingPages('电视', { 节目: d.litSet }), s.punchClock()],
  picture: [
    // The wall
    s.wallSafe(-540, 600, odd('硬币', d.coins, -540, 500, 190, { hidden: true }), d.wall),
    pic('吊灯', d.lantern, 600, 750, 150, { look: 'paper' }),
    odd('蛐蛐别墅', d.cricketVilla, 110, 440, 190),
    odd('告密鹦鹉', d.parrot, 380, 590, 220),
    odd('翡翠马桶', d.jadeToilet, 600, -95, 210, { hidden: true }),
    node('厕所门', { at: [585, 225], size: [260, 660] }, [pic('门扇', d.leaf, 0, 0, 260, { look: 'paper' })]),

    // The family
    person('高中生', d.student, -590, -260, { size: 1.35, moods: { daiji: {} } }),
    odd('饭费账单', d.foodBill, -370, 240, 140, { turn: 5 }),
    victim('女人', d.aunt, 330, -250, { size: 1.35 }),
    victim('男人', d.uncle, -80, -290, {
      size: 1.55,
      moods: { daiji: {}, da2: { mood: 'beaten' } },
      slots: { 戒指: { on: 'left', shows: { 金: ringed }, first: '金' } },
    }),
    spot('金戒指', -241, -20, 180),
    odd('文玩核桃', d.walnuts, 90, -50, 160),

    // In front
    usual(d.sideboard, -510, -880, 420),
    looks('电视机', { 关: d.dimSet, 开: d.litSet }, -510, -505, 360, [circle(360, 256)]),
    looks('抽屉', d.drawerLooks, -510, -755, 370),
    looseFloor('砸地板点', PLANK, 110, -440, s.goldBricks()),
    odd('塑料防水层', d.plastic, 110, -485, 240, { hidden: true }),
    usual(d.plinth, -160, -890, 210),
    s.breakable('青花瓷花瓶', d.vase, -160, -610, 180, [circle(180, 260)]),
    node('砸花瓶点', { at: [-160, -660], size: [200, 380] }),
    pic('小男孩', d.cousin, 620, -400, 270, { look: 'paper' }),
    usual(sofa('#b5403f'), 450, -880, 580),
    usual(d.slit, 340, -745, 190),
    pic('补丁', d.patch, 340, -672, 200, { look: 'paper' }),
    odd('私房钱', d.savings, 340, -747, 200, { hidden: true }),
    odd('胎教钢琴课', d.lessons, 570, -760, 170, { turn: 6 }),
    odd('金牙', s.goldTooth, -80, 20, 130, { hidden: true }),
    { ...looks('剪刀', { 静: e('scissors'), 剪: d.snipping }, -600, -735, 170), hidden: true },
    hammerAt(100, -770, 14),
    s.note(CODE, -170, -800),
  ],
});
