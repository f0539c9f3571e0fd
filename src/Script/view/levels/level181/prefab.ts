/*
 * Sets out level 181 by handing the room and its pieces to `findLevel`, and bundles the result
 * with sounds and cover. The script finds pieces by the names given here, so a new name has to be
 * changed there as well. Pieces built with `later` start hidden until the script brings them on in
 * the course of tea, key and lock.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, looks, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { SILL, TABLE, WALL } from './drawings.ts';
import { Level_181 } from './script.ts';

/**
 * `as const` keeps the look as the literal 'paper' rather than any string.
 */
const cutOut = { look: 'paper' } as const;
const later = { ...cutOut, hidden: true };

/**
 * For `odd`, `usual` and `decoy` the height is that of the foot, for `pic` and `looks` that of the
 * middle. The wardrobe stands at -130 and is 500 high, so the balloons on top of it stand at 370.
 * The 伴娘 line adds half her height to her foot at -660 for the same reason.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_181, {
      place: d.chamber,
      underCorner: e('butterfly'),
      picture: [
        decoy(d.eager, -194, SILL, 190),
        decoy(d.hopeful, 0, SILL, 190),
        odd('伴狼', d.wolf, 194, SILL, 190),
        usual(d.joy, -180, 260, 190),
        odd('双洗临门', d.laundry, 180, 260, 190),
        tapArea(0, 200, 130, 400),
        odd('蜜月', d.honeymoon, -530, 420, 190),
        odd('闹洞房', d.burrow, -410, WALL, 180),
        odd('昏鲨', d.shark, -615, WALL - 300, 250),

        usual(d.balloons, 430, 370, 190),
        odd('分子钱', d.molecule, 625, 370, 190),
        usual(d.wardrobe, 535, WALL - 30, 380),
        pic('柜门', d.doors, 535, 116, 328, cutOut),
        pic('锁', e('locked'), 535, 90, 130, cutOut),
        odd('红色高跟鞋', d.meatShoe, 535, -100, 180, later),

        odd('龟蜜', d.turtle, -190, WALL - 130, 270, alive({ turn: 1, seconds: 3 })),
        decoy(d.pusher, 190, WALL - 130, 270, alive({ turn: 2, seconds: 0.7 })),
        odd('彩鲤', d.gift, 570, -600, 300),
        looks('伴娘', { 口渴: d.thirsty, 解渴: d.quenched }, 130, -660 + (140 * d.thirsty.h) / d.thirsty.w, 280),
        pic('喝奶茶', d.drinking, 130, -450, 280, later),
        pic('条件', d.terms, 370, -283, 340, cutOut),
        decoy(d.bride, -320, -850, 370),

        usual(d.cup, 280, TABLE - 40, 150),
        odd('奶茶', d.milkTea, 455, TABLE - 44, 180),
        usual(d.cup, 630, TABLE - 40, 150),
        pic('奶茶动', e('bubble-tea'), 455, TABLE + 70, 190, later, [
          pic('洒', e('sweat-droplets'), 60, 70, 60, later),
        ]),
        pic('钥匙', e('key'), 240, -520, 150, later),

        answerStep('先点奶茶，拖给伴娘', 300, -830),
        answerStep('再把钥匙拖到锁上', 340, -150),
        answerStep('最后点鞋', 520, 230),
      ],
    }),
  },
  sounds: ['点击锁', '喝奶茶', '开锁', '锁掉落'],
  cover: d.cover,
});
