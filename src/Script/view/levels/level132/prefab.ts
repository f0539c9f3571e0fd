/*
 * Lays out the river battle: tents and flags far off, then the wall, the far row, the flagship and
 * the near row. Plain scenery, tappable odd things and decoys stand in one list, each entry
 * carrying its drawing, x, y and width. The straw men that were hit appear twice: whole in the
 * list, and again as small close-ups built from the hits table. Level_132 supplies the behaviour,
 * and its twins must name the one odd thing that is placed twice.
 */
import { C, emoji as e, tent } from '#art/kit/index.ts';
import { bundle, drawn, flat } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_132 } from './script.ts';

/**
 * These turn an x into the y of a row, so the x stands twice in an entry, as in -360, FAR(-360),
 * and both must change when a figure moves. Bales and shields subtract a fixed amount from the
 * same row, mostly 45 and 105, and so follow it.
 */
const { WALL, FAR, FLAGSHIP, NEAR } = d;

/** By what has hit them: the bar shows that from close by. */
const hits = {
  爱神之箭: d.smitten,
  穿云葱: d.leeked,
  火箭: d.rocketed,
  鼠标箭头: d.clicked,
  羊肉串: d.skewered,
  鸡毛令箭: d.dusted,
  皮搋子: d.plunged,
};

/**
 * Eleven odd entries give ten things to find, because 草鞋 is both adrift on the river and slapped
 * on the flagship. The first duck is a decoy with the same alive settings as the drifting sandal,
 * so movement alone proves nothing. The pictures take their keys from hits: 火箭 becomes img/w火箭, so
 * a key there has to match the name used in the list. 草鞋, 违停罚单 and 羽毛球 have no close-up here.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_132, {
      place: d.river,
      picture: [
        usual(tent('#d9d5bd'), -560, 600, 330),
        usual(tent('#c9c3a6'), -320, 660, 290),
        usual(d.flag('曹', C.navy), -670, 620, 105),
        usual(d.flag('魏', C.navy), -140, 640, 100),
        usual(d.flag('曹', C.navy), 650, 720, 66),
        usual(d.archer, -630, WALL(-630), 200),
        usual(d.emptyHanded, -440, WALL(-440), 200),
        usual(d.archer, -250, WALL(-250), 200),
        usual(d.warlord, -60, WALL(-60), 210),
        flat(d.palisade, 0, 0, 1500),
        usual(d.order, 290, 735, 470, { turn: -11 }),
        usual(d.reeds, -680, 410, 140),
        usual(d.reeds, 540, 630, 110),
        usual(d.volley, -70, 440, 220),
        usual(d.volley, 330, 530, 200),
        usual(d.skiff, -500, 290, 340),

        usual(d.straw(0), -360, FAR(-360), 240),
        odd('爱神之箭', d.smitten, -120, FAR(-120), 240),
        usual(d.straw(1), 120, FAR(120), 240),
        odd('穿云葱', d.leeked, 360, FAR(360), 240),
        odd('火箭', d.rocketed, 600, FAR(600), 240, alive({ turn: 2, seconds: 0.4 })),
        odd('草鞋', d.adrift, -610, 100, 180, alive({ turn: 3, rise: 4 })),

        usual(d.bale, -235, FAR(-235) - 45, 110),
        usual(d.harvest, 5, FAR(5) - 45, 95),
        usual(d.harvest, 240, FAR(240) - 45, 95),
        usual(d.bale, 480, FAR(480) - 45, 110),
        usual(d.shield, -110, FAR(-110) - 105, 76),
        usual(d.shield, 130, FAR(130) - 105, 76),
        usual(d.shield, 370, FAR(370) - 105, 76),
        decoy(e('duck'), -660, -30, 90, alive({ turn: 3, rise: 4 })),
        usual(e('duck'), -580, -40, 56),

        odd('鼠标箭头', d.clicked, -560, FLAGSHIP(-560), 240),
        odd('羊肉串', d.skewered, -320, FLAGSHIP(-320), 240),
        usual(d.cabin, 40, FLAGSHIP(40), 470),
        usual(d.sail, 610, FLAGSHIP(610), 220),
        odd('违停罚单', d.ticket, 612, -30, 180),
        odd('草鞋', d.slapped, 395, FLAGSHIP(395), 240),

        usual(d.bale, -440, FLAGSHIP(-440) - 45, 110),
        usual(d.harvest, -205, FLAGSHIP(-205) - 40, 105),
        usual(d.harvest, 280, FLAGSHIP(280) - 45, 95),
        usual(d.bale, 520, FLAGSHIP(520) - 45, 110),
        usual(d.harvest, 655, FLAGSHIP(655) - 35, 90),
        usual(d.shield, -100, FLAGSHIP(-100) - 105, 80),
        usual(d.shield, 40, FLAGSHIP(40) - 105, 80),
        usual(d.shield, 180, FLAGSHIP(180) - 105, 80),

        odd('鸡毛令箭', d.dusted, -570, NEAR(-570), 240),
        decoy(d.straw(2), -340, NEAR(-340), 220, alive({ turn: 2 })),
        odd('皮搋子', d.plunged, -110, NEAR(-110), 240),
        usual(d.straw(3), 110, NEAR(110), 230),
        usual(d.straw(1), 330, NEAR(330), 240),
        usual(d.straw(4), 550, NEAR(550), 220),
        usual(d.harvest, -450, NEAR(-450) - 45, 95),
        usual(d.bale, -225, NEAR(-225) - 45, 110),
        usual(d.harvest, 0, NEAR(0) - 45, 95),
        usual(d.bale, 220, NEAR(220) - 45, 110),
        odd('羽毛球', d.served, 445, NEAR(445) - 75, 185),
        usual(d.shield, 110, NEAR(110) - 105, 80),
        usual(d.shield, 330, NEAR(330) - 105, 80),
        usual(d.reeds, 650, -880, 180),
      ],
    }),
  },
  pictures: Object.fromEntries(
    Object.entries(hits).map(([name, man]) => [`img/w${name}`, drawn(d.closeTo(man), 110, { look: 'paper' })]),
  ),
  cover: d.cover,
});
