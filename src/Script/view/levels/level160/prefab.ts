/*
 * Places the pond's drawings as suspects and exhibits on the background and hands them to the
 * shared case level together with the case data, the victim and the reasons.
 */
import { caseLevel, exhibit, suspect } from '#script/view/kinds/CaseFile/prefab.ts';
import data from './data.ts';
import * as d from './drawings.ts';
import { Level_134 } from './script.ts';

/**
 * Suspects at y 596 stand on the jetty, painted from 560 to 604, each a little left of a rod.
 * `victim` must repeat an exhibit's name exactly, here 鱼钩.
 */
export default caseLevel(Level_134, 160, data, {
  place: d.place,
  board: '#2f8f9d',
  exhibits: [
    exhibit('蚯蚓', d.worms, 400, 228, 84),
    exhibit('奶黄包', d.bun, 494, 228, 84),
    exhibit('玉米', d.corn, 588, 228, 84),
    exhibit('西瓜', d.melon, 682, 228, 84),
    exhibit('琴盒', d.guitarCase, 182, 332, 200),
    exhibit('水桶', d.bucket, 430, 340, 76),
    exhibit('帐篷包', d.tentBag, 620, 336, 200),
    suspect('老张', d.veteran, 100, 596, 165),
    suspect('花姐', d.wisher, 330, 596, 165),
    suspect('教授', d.professor, 566, 596, 165),
    exhibit('鱼钩', d.crowned, 280, 998, 120),
    suspect('乌龟', d.turtle, 120, 1000, 130),
  ],
  victim: '鱼钩',
  reasons: ['挂着王冠的线连着他的鱼竿', '黄色，不会动，也没有馅', '够长，在漏水，猫都围着它'],
  cover: d.cover,
});
