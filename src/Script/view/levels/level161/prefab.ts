/*
 * Places the lift's riders and their belongings on the background and hands them to the shared
 * case level with the case data, the victim and the reasons.
 */
import { caseLevel, exhibit, suspect } from '#script/view/kinds/CaseFile/prefab.ts';
import data from './data.ts';
import * as d from './drawings.ts';
import { Level_134 } from './script.ts';

/**
 * The positions answer to shapes in `place`: parcels at 140 and 610, shadows beneath the rest.
 * Names are matched as text, so `victim` has to repeat 打工人 exactly.
 */
export default caseLevel(Level_134, 161, data, {
  place: d.place,
  board: '#8a6bb0',
  exhibits: [
    suspect('大爷', d.elder, 140, 658, 200),
    suspect('绅士', d.gentleman, 297, 658, 200),
    suspect('白领', d.clerk, 450, 658, 200),
    suspect('网红', d.streamer, 606, 658, 200),
    exhibit('榴莲', d.durian, 140, 812, 96),
    exhibit('大喇叭', d.megaphone, 610, 812, 104),
    exhibit('打工人', d.victim, 375, 876, 310),
    exhibit('唢呐', d.suona, 130, 954, 120),
    exhibit('臭豆腐', d.tofu, 624, 974, 104),
    exhibit('烤红薯', d.yams, 272, 1000, 116),
    exhibit('尖叫鸡', d.chicken, 462, 992, 150),
  ],
  victim: '打工人',
  reasons: ['他和白领有一个撒谎，凶手是男的', '只有它被吃掉了', '只有它还能响，还被踩过'],
  cover: d.cover,
});
