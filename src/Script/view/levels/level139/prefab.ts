/*
 * Places the drawn suspects and exhibits in the snow scene and hands them, with the case data, to
 * the shared case level.
 */
import { caseLevel, exhibit, suspect } from '#script/view/kinds/CaseFile/prefab.ts';
import data from './data.ts';
import * as d from './drawings.ts';
import { Level_134 } from './script.ts';

/**
 * Positions are in the coordinates of the scene drawing, so they must follow its shadows, bench
 * and table. Only two suspects pass a further picture, the card with their own track.
 */
export default caseLevel(Level_134, 139, data, {
  place: d.place,
  board: '#5c8fc4',
  exhibits: [
    suspect('兔子', d.rabbit, 170, 318, 140),
    suspect('旺财', d.dog, 385, 312, 130),
    suspect('山羊', d.goat, 590, 318, 150),
    exhibit('雪人', d.snowman, 375, 596, 200),
    exhibit('保温杯', d.flask, 62, 550, 66),
    exhibit('吹风机', d.dryer, 156, 554, 90),
    exhibit('火锅', d.hotpot, 640, 514, 124),
    suspect('王大爷', d.grandpa, 90, 960, 180, d.grandpaCard),
    suspect('小美', d.lady, 250, 984, 170, d.ladyCard),
    suspect('小明', d.skier, 495, 984, 170),
    suspect('李大妈', d.walker, 655, 960, 180),
  ],
  victim: '雪人',
  reasons: ['脚印两边都有点，是两根手杖', '水洼里漂的是枸杞，没有红油', '嘴是橙色的，还挂着胡萝卜缨'],
  cover: d.cover,
});
