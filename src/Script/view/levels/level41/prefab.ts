/*
 * Lays out the fridge level: the place, the things on its shelves, the spoken lines and the cover.
 * The ten things made with odd are the ones to find, and those made with usual fill the shelves
 * between them. The names given to odd matter beyond this list, because the level's script looks
 * up the parts named in REMARKS, and the walk and the test touch them by name. The same REMARKS
 * supply the lines, so a remark's key must be at once the name of a part and the name of its line.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, limitSeconds } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_41, REMARKS } from './script.ts';

/**
 * The things are grouped by shelf, and within a group those at the back come before those in
 * front: on the top shelf, for example, 395 to 410 precede 365 to 370. The crisper follows the
 * vegetables that lie behind its front. Each remark turns into an entry such as 恒河水 with the voice
 * 'man' and its words, and limitSeconds gets 1.2 for them all.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_41, {
      place: d.icebox,
      picture: [
        usual(d.bottle(C.white), -590, 400, 100),
        usual(d.bottle(C.white), -500, 395, 100),
        usual(d.boxes(C.leaf, C.amber, C.pink), 190, 405, 150),
        usual(e('watermelon'), -150, 410, 190),
        usual(e('glass-of-milk'), -590, 370, 130),
        odd('鲱鱼罐头', d.herring, -370, 370, 240, alive({ turn: 2, seconds: 0.5 })),
        usual(e('canned-food'), -180, 370, 130),
        odd('光绪年腊肉', d.oldHam, 30, 370, 250),
        usual(e('cheese-wedge'), 220, 365, 120),

        usual(d.bottle(C.orange), -240, 55, 110),
        usual(d.bottle('#a8465e'), -135, 55, 110),
        usual(e('pineapple'), 190, 45, 190),
        usual(d.pickles, -560, 20, 160),
        odd('老坛酸袜', d.socks, -385, 20, 180),
        usual(d.jelly([e('cherries'), 110, 100, 90]), -195, 20, 180),
        odd('仰望星空', d.stargazy, 30, 20, 250),
        usual(e('tomato'), 225, 15, 110),

        usual(d.boxes(C.red, C.leaf, C.oak), -530, -295, 170),
        usual(d.skewers, -215, -300, 120),
        usual(d.skewers, 100, -295, 120),
        usual(d.boxes(C.amber, C.pink, C.leaf), 215, -295, 140),
        usual(d.dish(e('cut-of-meat')), -550, -330, 190),
        odd('拖鞋牛排', d.sole, -325, -330, 240),
        odd('麻辣毛蛋', d.hairyEggs, -60, -330, 250),
        usual(d.dish(e('sandwich')), 180, -330, 190),

        usual(e('ear-of-corn'), -300, -620, 160),
        usual(e('broccoli'), -420, -610, 150),
        usual(e('carrot'), 20, -650, 150),
        usual(e('leafy-green'), -420, -700, 190),
        usual(e('eggplant'), -290, -700, 150),
        odd('土豆成林', d.grove, -130, -690, 230),
        usual(e('potato'), 0, -700, 110),
        usual(d.crisper, -290, -745, 700),
        odd('鼠条三明治', d.sleeper, 180, -670, 240),

        usual(d.bottle('#e6fbff', '泉水'), 425, 395, 110),
        odd('恒河水', d.holyWater, 600, 395, 180),
        usual(d.bottle(C.red), 430, 25, 110),
        usual(d.bottle('#6b4433'), 540, 25, 110),
        usual(d.bottle(C.amber, '香油'), 645, 25, 110),
        usual(d.eggs, 490, 15, 220),
        usual(e('lemon'), 650, 15, 90),
        odd('假牙果冻', d.dentures, 470, -365, 200),
        usual(d.bottle(C.leaf), 610, -355, 110),
        usual(e('honey-pot'), 640, -365, 120),
        usual(d.bottle('#6b4433', '酱油'), 425, -745, 100),
        usual(e('beverage-box'), 520, -745, 100),
        decoy(d.inspector, -610, -910, 300),
        decoy(d.owner, 640, -900, 270),
      ],
    }),
  },
  lines: limitSeconds(Object.fromEntries(Object.entries(REMARKS).map(([name, words]) => [name, ['man', words]])), 1.2),
  cover: d.cover,
});
