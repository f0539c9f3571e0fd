/*
 * Lays out the office from wall to foreground, with covers and what they hide as separate parts.
 * The script swaps, fades or moves the covers by name, and the shared safe pieces supply the wall
 * safe, the punch clock, the note and the breakable plant. Parts that start hidden, such as the
 * ledgers, the savings and the tooth, wait for the step that uncovers them.
 */
import { emoji as e } from '#art/kit/index.ts';
import { node, pic, ref } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import { OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import { debtLevel, hammerAt, mallet, pit, victim } from '#script/view/kinds/DebtLevel/prefab.ts';
import * as s from '#script/view/kinds/DebtLevel/safe/prefab.ts';
import { odd } from '#script/view/kinds/FindPicture/prefab.ts';
import debt, { CODE } from './data.ts';
import * as d from './drawings.ts';
import { Level_276 } from './script.ts';

/**
 * The picture is listed from back to front: the open door, the hare, then the shut door over it,
 * and likewise the pit under the hatch. The gleam of the watch is a node of its own, so finding
 * the watch does not remove it; values hands it to the script's field jinbiao, which switches it
 * off. CODE feeds the hint and the note here and the lock in the script, so the three agree.
 */
export default debtLevel(Level_276, debt, {
  bill: '已讨薪',
  voices: { 钱总: 'boss', 小姐姐: 'woman' },
  lines: { [OUCH.him]: 'boss' },
  sounds: s.SAFE_SOUNDS,
  icons: { 兔首: d.hareHead },
  steps: [
    ['砸盆栽', mallet, d.bonsai[0]],
    ['点掉名画', d.painting],
    [`输入${CODE}`, s.safeDoor],
    ['砸地毯', mallet, d.hatch],
    ['敲钱总', mallet, d.boss],
    ['点开书', d.manual],
    ['点开门', d.doorShut],
  ],
  cover: d.cover,
  place: d.office,
  values: { jinbiao: ref('表光') },
  front: [s.punchClock()],
  picture: [
    // The wall
    s.wallSafe(-430, 640, odd('账本', d.ledgers, -430, 550, 196, { hidden: true })),
    odd('名画', d.painting, -430, 495, 330),
    odd('游艇模型', d.yacht, -430, 280, 250),
    pic('开门', d.doorOpen, 470, 250, 280, { look: 'bare', hidden: true }),
    odd('兔首', d.hareOnStand, 470, -65, 220),
    pic('门', d.doorShut, 470, 250, 280, { look: 'bare' }),
    odd('期权证书', d.options, 470, 615, 210),

    // The two. He sits left of the middle, so that his bubble leaves the safe free.
    pic('电脑椅', d.throne, -10, 130, 440, { look: 'paper' }),
    victim('钱总', d.boss, -10, -190, { size: 1.7, slots: d.tooth }),
    odd('金表', d.watch, 180, 30, 130, { turn: -20 }),
    node('闪', {}, [pic('表光', e('sparkles'), 246, 170, 70, { look: 'bare' })]),
    odd('跑路行李', d.luggage, 610, -420, 210),
    person('小姐姐', d.clerk, -520, -860, { size: 1.45, moods: { daiji: {} } }),

    // His desk, and in front of it
    pic('办公桌', d.desk, -60, -245, 860, { look: 'paper' }),
    odd('茶饼', d.teaCake, -190, -135, 190),
    pic('书', d.manual, -264, -36, 184, { look: 'paper' }),
    odd('哭穷眼药水', d.eyeDrops, 60, -140, 115),
    odd('风水金蟾', d.toad, 270, -140, 165),
    odd('迟到罚单', d.fine, 170, -370, 150, { turn: 6 }),
    node('砸地板点', { at: [10, -580], size: [360, 200] }, [pic('坑', pit, 0, 0, 260, { look: 'bare' })]),
    pic('暗格外层', d.hatch, 10, -580, 290, { look: 'bare' }),
    odd('私房钱', d.savings, 10, -655, 230, { hidden: true }),
    s.breakable('盆栽', d.bonsai, 570, -680, 260),
    odd('金牙', s.goldTooth, -10, 130, 130, { hidden: true }),
    hammerAt(-170, -790, 70),
    s.note(CODE, 320, -770),
  ],
});
