/*
 * Places the inn's suspects and objects on the courtyard background and hands them to the shared
 * case level with the case data, the victim and the reasons.
 */
import { caseLevel, exhibit, suspect } from '#script/view/kinds/CaseFile/prefab.ts';
import data from './data.ts';
import * as d from './drawings.ts';
import { Level_134 } from './script.ts';

/**
 * The hats and the pot stand within 4 of their shelves' top edges, so shelf and exhibit must move
 * together. `victim` has to spell 公鸡 as the exhibit does.
 */
export default caseLevel(Level_134, 162, data, {
  place: d.place,
  board: '#b5473c',
  exhibits: [
    exhibit('窗影', d.paperPane, 375, 446, 276),
    exhibit('乌纱帽', d.gauzeHat, 116, 302, 150),
    exhibit('斗笠', d.strawHat, 634, 304, 136),
    exhibit('铜锅', d.pot, 634, 412, 150),
    exhibit('公鸡', d.rooster, 375, 640, 210),
    exhibit('毛笔', d.brush, 120, 610, 124),
    exhibit('大刀', d.sabre, 640, 596, 150),
    exhibit('糖葫芦', d.haws, 500, 716, 124),
    suspect('县令', d.magistrate, 100, 1000, 190),
    suspect('书生', d.scholar, 290, 1000, 190),
    suspect('账房', d.clerk, 452, 1000, 190),
    suspect('镖师', d.escort, 636, 1000, 190),
  ],
  victim: '公鸡',
  reasons: ['影子很瘦，手里还拿着烟袋', '伤口又细又黏，还招蚂蚁', '“帽翅”是空心的，那是锅耳朵'],
  cover: d.cover,
});
