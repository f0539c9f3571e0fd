import { emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/** What is drawn on the page throws no shadow. */
const FLAT = { look: 'bare' } as const;

export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, 205, {
      place: d.page,
      picture: [
        usual(d.mark, 640, 740, 130, FLAT),
        usual(d.baby, -230, 358, 230, FLAT),
        usual(d.doodle(e('teddy-bear')), -60, 368, 90, FLAT),
        usual(d.doodle(e('package')), 400, 366, 100, FLAT),
        usual(d.doodle(e('basketball')), 475, 362, 60, FLAT),
        usual(d.doodle(e('drum')), -420, 364, 90, FLAT),
        usual(d.doodle(e('locomotive')), -510, 364, 70, FLAT),
        odd('花盆藏钱', d.savings, 170, 358, 230, FLAT),

        odd('加班打游戏', d.dad, -495, -20, 300, FLAT),
        usual(d.doodle(e('light-bulb')), -325, 280, 70, { turn: 180, look: 'bare' }),
        odd('背书玩手机', d.sister, -155, -15, 290, FLAT),
        usual(d.aunt, 175, -18, 290, FLAT),
        usual(d.doodle(e('alarm-clock')), 335, -22, 70, FLAT),
        odd('戒酒藏酒', d.grandpa, 505, -25, 290, FLAT),

        odd('减肥吃蛋糕', d.mum, -520, -428, 270, FLAT),
        usual(d.uncle, -255, -432, 250, FLAT),
        odd('球砸花瓶', d.vase, 10, -432, 280, FLAT),
        usual(d.flower, 250, -430, 250, FLAT),
        odd('金鱼进猫嘴', d.cat, 510, -425, 290, FLAT),
        usual(d.doodle(e('framed-picture')), 250, -135, 90, FLAT),
        usual(d.doodle(e('red-paper-lantern')), -620, -115, 80, FLAT),
        usual(d.doodle(e('red-paper-lantern')), 610, -110, 80, FLAT),
        usual(d.doodle(e('three-oclock')), -260, -135, 80, FLAT),

        usual(d.laundry, -540, -780, 270, FLAT),
        odd('被子画地图', d.quilt, -245, -800, 280, FLAT),
        odd('腿疼跳舞', d.granny, 70, -810, 310, FLAT),
        odd('狗替我吃菜', d.greens, 400, -830, 290, FLAT),
        usual(d.doodle(e('deciduous-tree')), 630, -740, 190, FLAT),
        usual(d.doodle(e('baby-chick')), 620, -850, 80, FLAT),
        usual(d.doodle(e('baby-chick')), 550, -870, 60, FLAT),
        usual(d.doodle(e('mushroom')), -100, -870, 60, FLAT),
        usual(d.doodle(e('snail')), 220, -870, 70, FLAT),
        usual(d.doodle(e('tulip')), -640, -865, 80, FLAT),
        usual(e('crayon'), -480, -910, 150, { turn: 30 }),
      ],
    }),
  },
  cover: d.cover,
});
