/*
 * Assembles the debt level from its drawings, its debt data and its script. The names given here
 * are what the script works with: it swaps 丝袜1 or 丝袜2 for 穿过的丝袜, and uses 大嫂的腿 as the place to
 * drop it. Finds marked hidden lie at the spot that gives them up, such as the window, the floor
 * tile or the chest. The icons are keyed by slot name, so both stockings share the one entry 丝袜.
 */
import { C, drawers, emoji as e, shelf, stool } from '#art/kit/index.ts';
import { answer, node, pic } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import { debtLevel, FLOOR_HIT, hammerAt, inFront, mallet } from '#script/view/kinds/DebtLevel/prefab.ts';
import { spiedWindow } from '#script/view/kinds/DebtLevel/stories/prefab.ts';
import { looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_238 } from './script.ts';

/**
 * The 0 picks the drawer to pull out and does not mean closed; the shut chest is the one drawn
 * without that option.
 */
const [shut, open] = [drawers(C.pink), drawers(C.pink, { open: 0 })];

/**
 * The tile's own size is replaced by FLOOR_HIT after looks() has built it, so its node no longer
 * follows the drawing's size. 大哥头 and 大嫂的腿 carry no picture: they only mark areas over the two
 * people, and must move with them. 穿过的丝袜 starts hidden and is shown by the swap, placed so that
 * the drawn legs lie over hers.
 */
export default debtLevel(Level_238, debt, {
  bill: '信用卡',
  voices: { 大嫂: 'beauty', 大哥: 'boss' },
  sounds: ['砸墙'],
  icons: { 丝袜: d.stocking, 穿过的丝袜: d.hairy },
  steps: [
    ['钱包递给窗外', d.wallet, d.shut],
    ['锤子砸地砖', mallet, d.tile],
    ['点开抽屉', open],
    ['先点走一只丝袜', d.stocking],
    ['另一只给大嫂穿', d.stocking, d.groomer],
  ],
  cover: d.cover,
  place: d.parlour,
  picture: [
    // The walls
    usual(d.shopSign, -440, 660, 460),
    usual(d.kennels, -615, -200, 210),
    odd('美容欠条', d.debtNote, -480, 450, 180),
    usual(d.pegs, 40, 720, 280),
    odd('丝袜1', d.stocking, -15, 520, 115),
    odd('丝袜2', d.stocking, 105, 520, 115),
    spiedWindow(480, 610, { pane: d.pane, shut: d.blind(360), open: d.blind(60), who: d.brother }),
    odd('大哥的馈赠', d.gift, 480, 430, 240, { hidden: true }),
    usual(shelf(C.oak, 280), 110, 240, 280),
    usual(e('lotion-bottle'), 45, 280, 120),
    usual(e('soap'), 170, 280, 110),

    // The tub and the chest
    usual(e('bubbles'), 0, 105, 150),
    odd('粉色贵宾', d.poodle, -210, 80, 320),
    pic('浴缸', d.tub, -170, 5, 560, { look: 'paper' }),
    looks('抽屉', { 关: shut, 开: open }, 480, -20, 320),
    odd('男士金项链', d.chain, 560, -20, 170, { hidden: true }),
    odd('男士钱包', d.wallet, 400, 140, 170),
    odd('海岛机票', d.ticket, 600, 140, 200),

    // The two, and what he has brought along
    { ...looks('地砖', { 好: d.tile, 碎: d.shards }, 80, -290, 280), size: FLOOR_HIT },
    odd('地上人间金卡', d.card, 80, -350, 210, { hidden: true }),
    person('大哥', d.collector, -400, -880, {
      size: 1.4,
      moods: { daiji1: [{}, { mood: 'shout' }], daiji2: { mood: 'hurt', on: ['goatee', 'plaster'] } },
    }),
    node('大哥头', { at: [-400, -470], size: [280, 280] }),
    odd('钓鱼竿', d.rod, -620, -860, 180),
    inFront(e('bucket'), -655, -810, 170),
    odd('磨牙饼干', d.biscuits, -170, -670, 160),
    odd('可洗红漆', d.paint, -60, -880, 180),
    usual(stool(C.blue), 190, -860, 190),
    odd('萝卜公章', d.stamp, 190, -665, 180),
    person('大嫂', d.groomer, 550, -870, {
      size: 1.3,
      moods: { daiji: {}, daiji1: { mood: 'shy' }, daiji2: { mood: 'wink', arms: ['hip', 'hip'] } },
    }),
    node('大嫂的腿', { at: [550, -710], size: [280, 340] }),
    answer('穿过的丝袜', d.onLegs, 550, -805, 208, { hidden: true, look: 'bare' }),
    hammerAt(355, -360, 78),
  ],
});
