import { bundle } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_132 } from './script.ts';

const { WALL, FAR, FLAGSHIP, NEAR } = d;

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_132, 132, {
      place: d.river,
      picture: [
        usual(d.archer, -630, WALL(-630), 200),
        usual(d.emptyHanded, -440, WALL(-440), 200),
        usual(d.archer, -250, WALL(-250), 200),
        usual(d.warlord, -60, WALL(-60), 210),
        usual(d.order, 290, 735, 470, { turn: -11 }),

        usual(d.straw(0), -360, FAR(-360), 240),
        odd('爱神之箭', d.smitten, -120, FAR(-120), 240),
        usual(d.straw(1), 120, FAR(120), 240),
        odd('穿云葱', d.leeked, 360, FAR(360), 240),
        odd('火箭', d.rocketed, 600, FAR(600), 240, alive({ turn: 2, seconds: 0.4 })),
        odd('草鞋', d.adrift, -610, 170, 180, alive({ turn: 3, rise: 4 })),

        odd('鼠标箭头', d.clicked, -560, FLAGSHIP(-560), 240),
        odd('羊肉串', d.skewered, -320, FLAGSHIP(-320), 240),
        usual(d.cabin, 40, FLAGSHIP(40), 470),
        usual(d.sail, 610, FLAGSHIP(610), 220),
        odd('违停罚单', d.ticket, 612, -30, 180),
        odd('草鞋', d.slapped, 395, FLAGSHIP(395), 240),

        odd('鸡毛令箭', d.dusted, -570, NEAR(-570), 240),
        decoy(d.straw(2), -340, NEAR(-340), 220, alive({ turn: 2 })),
        odd('皮搋子', d.plunged, -110, NEAR(-110), 240),
        usual(d.straw(3), 110, NEAR(110), 230),
        odd('羽毛球', d.served, 330, NEAR(330), 240),
        usual(d.straw(4), 550, NEAR(550), 220),
      ],
    }),
  },
  cover: d.cover,
});
