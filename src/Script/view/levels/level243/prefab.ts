/*
 * Sets up the bathroom level on the shared debt frame, with its bill, voices, icons, hint steps
 * and picture. Finds in plain view lie among harmless things, while the gift, the gold card and
 * the chain stay hidden until the window, the floor tile or the drawer has been dealt with. The
 * script, the price data and these parts meet through the names, which therefore have to agree.
 */
import { C, door, drawers, emoji as e, shelf, washingMachine } from '#art/kit/index.ts';
import { node, pic } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import { debtLevel, FLOOR_HIT, hammerAt, inFront, mallet } from '#script/view/kinds/DebtLevel/prefab.ts';
import { spiedWindow } from '#script/view/kinds/DebtLevel/stories/prefab.ts';
import { looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_243 } from './script.ts';

/**
 * The same chest twice, the second with its first drawer pulled out. The open one is also the
 * picture of a hint step. The local name shut means the chest, while d.shut is the window.
 */
const [shut, open] = [drawers(C.violet), drawers(C.violet, { open: 0 })];

/**
 * Both stockings on the rail use the clean drawing, and the dirty one appears only as an icon, so
 * the picture doesn't tell which is which. The blind gets 360 to cover the glass and 60 to show
 * the man behind it. For the tile, the size comes after the spread so that FLOOR_HIT replaces
 * whatever size the looks bring along. The node at 330, 100 has no picture and only marks the
 * collector's head. The tub follows the parcels and the pail follows the hammer, so each stands in
 * front.
 */
export default debtLevel(Level_243, debt, {
  bill: '信用卡',
  voices: { 大嫂: 'woman', 大哥: 'guard' },
  sounds: ['砸墙'],
  icons: { 袜子: d.stocking(false), 没洗的袜子: d.stocking(true) },
  steps: [
    ['钱包还给窗外', d.wallet, d.shut],
    ['锤子砸地砖', mallet, d.tile],
    ['点开抽屉', open],
  ],
  cover: d.cover,
  place: d.bathroom,
  picture: [
    // The wall
    spiedWindow(-520, 630, { pane: d.pane, shut: d.blind(360), open: d.blind(60), who: d.boss }),
    odd('大哥的馈赠', d.gift, -580, 440, 210, { hidden: true }),
    usual(shelf(C.white, 480), 60, 590, 480),
    usual(e('lotion-bottle'), -100, 625, 140),
    usual(e('soap'), 30, 620, 110),
    usual(e('roll-of-paper'), 190, 625, 130),
    usual(door(C.paper, { w: 280, h: 760 }), 600, -110, 280),
    odd('闺女书包', d.bag, 620, 390, 200),
    usual(d.rail, -130, 250, 210),
    odd('丝袜1', d.stocking(false), -175, 85, 96),
    odd('丝袜2', d.stocking(false), -85, 85, 96),
    usual(washingMachine(), -70, -180, 260),
    odd('男士钱包', d.wallet, 20, 75, 130),

    // The two
    usual(d.ringLight, -630, -260, 220),
    person('大嫂', d.streamer, -390, -270, { size: 1.35, moods: { daiji: {}, daiji1: { mood: 'shy' } } }),
    odd('粉丝灯牌', d.board, 615, -560, 215, { turn: 6 }),
    person('大哥', d.collector, 330, -320, {
      size: 1.45,
      moods: { daiji1: [{}, { mood: 'shout' }], daiji2: { mood: 'hurt' } },
    }),
    node('大哥头', { at: [330, 100], size: [280, 280] }),
    odd('催收小抄', d.notes, 170, -110, 160, { turn: -8 }),
    odd('实习工牌', d.badge, 330, -185, 150),
    odd('纹身贴', d.tattoo, 480, -140, 150, { turn: 10 }),
    odd('增高鞋垫', d.shoe, 330, -385, 200),

    // In front
    usual(d.parcels, -390, -640, 640),
    odd('新款包包', d.handbag, -240, -655, 210),
    pic('浴缸', d.tub, -380, -755, 700, { look: 'paper' }),
    odd('穿过的丝袜', d.worn, -560, -845, 170),
    { ...looks('地砖', { 好: d.tile, 碎: d.shards }, 20, -450, 240), size: FLOOR_HIT },
    odd('金卡', d.goldCard, 20, -520, 200, { hidden: true }),
    hammerAt(170, -710, 12),
    inFront(d.pail, 160, -810, 180),
    looks('抽屉', { 关: shut, 开: open }, 550, -715, 320),
    odd('男士金项链', d.chain, 550, -730, 160, { hidden: true }),
    odd('存钱罐', d.piggy, 610, -570, 190),
    usual(e('lipstick'), 445, -560, 100),
  ],
});
