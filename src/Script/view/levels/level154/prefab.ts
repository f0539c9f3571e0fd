/*
 * Puts the drawings of the case in their places and hands them, with the data and the script
 * class, to `caseLevel`.
 */
import { caseLevel, exhibit, suspect } from '#script/view/kinds/CaseFile/prefab.ts';
import data from './data.ts';
import * as d from './drawings.ts';
import { Level_134 } from './script.ts';

/**
 * Places are in the units of the 750 by 1040 backdrop, with y as the line a thing stands on. The
 * monitor also passes its bare footage, without the stand. `victim` repeats the name of an
 * exhibit, so the two must be changed together.
 */
export default caseLevel(Level_134, 154, data, {
  place: d.place,
  board: '#d9822b',
  exhibits: [
    exhibit('摄像头', d.camera, 50, 185, 90),
    exhibit('仪容镜', d.mirror, 272, 390, 300),
    exhibit('监控', d.monitor, 640, 384, 110, d.footage),
    exhibit('石膏像', d.bust, 372, 594, 280),
    suspect('门卫', d.porter, 110, 672, 170),
    suspect('保洁', d.cleaner, 640, 738, 170),
    exhibit('篮球', d.balls.篮球, 260, 712, 84),
    exhibit('足球', d.balls.足球, 378, 700, 84),
    exhibit('排球', d.balls.排球, 494, 716, 84),
    suspect('大壮', d.burly, 170, 1004, 190),
    suspect('阿飞', d.swift, 375, 1004, 190),
    suspect('豆子', d.reserve, 580, 1004, 190),
  ],
  victim: '石膏像',
  pages: d.proofs,
  cover: d.cover,
});
