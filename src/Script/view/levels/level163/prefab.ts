import { bundle, inTime } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { DITTY, Level_163 } from './script.ts';

const { hung, GROUND } = d;

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_163, 163, {
      place: d.fair,
      picture: [
        odd('八十岁公主', d.princess, ...hung(0)),
        decoy(d.children(1, 'boy'), ...hung(1), alive({ turn: 2 })),
        odd('地中海小辫', d.bunches, ...hung(2)),
        usual(d.children(3, 'girl', { hat: 'bow', arms: ['hold', 'show'], holds: { right: 'lollipop' } }), ...hung(3)),
        odd('奶瓶泡枸杞', d.wolfberries, ...hung(4)),
        usual(d.children(5, 'boy', { hat: 'cap', arms: ['cheeks', 'cheeks'], mood: 'scared' }), ...hung(5)),
        odd('退休小朋友', d.reader, ...hung(6)),
        odd('兔耳总裁', d.director, ...hung(7), alive({ turn: 2 })),
        usual(d.children(8, 'girl', { hair: 'buns', hat: 'party', mood: 'dazzled' }), ...hung(8)),
        odd('棒棒糖下酒', d.tippler, ...hung(9)),

        odd('跪求免票', d.kneeler, -570, GROUND + 30, 300),
        odd('络腮胡宝宝', d.pram, -230, GROUND - 10, 290),
        odd('打滚的老爸', d.tantrum, 140, GROUND - 10, 380),
        odd('摇摇车', d.coinRide, 540, GROUND + 20, 340, alive({ turn: 3, seconds: 0.6 })),
      ],
    }),
  },
  lines: inTime({ 摇摇车: ['girl', '摇呀摇，摇呀摇，老板也是乖宝宝！'] }, { 摇摇车: DITTY }),
  cover: d.cover,
});
