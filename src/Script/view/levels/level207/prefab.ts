/*
 * Lays out a search for ten things too good to be true in a sleeping clerk's dream. Seven are in
 * plain sight; the bonus, the soaring shares and the million start hidden, each beside a named
 * picture: the blind, the screen and the phone. The real desk below holds only usual things and
 * decoys.
 */
import { bundle, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { DESK, ROW, WALL } from './drawings.ts';
import { Level_207 } from './script.ts';

/**
 * The three answer steps belong to the three hidden finds, so moving a blind, screen or phone
 * means moving its step. The falling and rising charts share one spot inside the screen's node,
 * with the rising one hidden at first. The spoken amount matches the 1000000 drawn in paid.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_207, {
      place: d.office,
      picture: [
        odd('项目奖金', d.bonus, -430, 350, 370, { hidden: true }),
        pic('窗帘', d.blind, -430, 520, 410, { look: 'paper' }),
        odd('上一休六', d.calendar, -20, 510, 240),
        node('显示屏', { at: [410, 610], size: [400, 300] }, [
          pic('跌', d.falling, 0, 0, 400, { look: 'paper' }),
          pic('涨', d.rising, 0, 0, 400, { look: 'paper', hidden: true }),
        ]),
        odd('股市飙升', d.rocket, 410, 460, 400, { hidden: true }),

        odd('奶茶管够', d.cooler, -600, WALL - 60, 180),
        usual(d.palm, -420, WALL + 20, 150),
        odd('打印钞票', d.mint, -220, WALL + 20, 230),
        decoy(d.colleague, 50, WALL + 30, 260),
        odd('一稿就过', d.client, 330, WALL + 20, 260),
        odd('三点下班', d.leaver, 580, WALL - 10, 240, alive({ turn: 3 })),

        odd('老板捶背', d.massage, -440, ROW, 370, alive({ turn: 1, seconds: 0.4 })),
        usual(d.sideTable, -60, ROW + 10, 230),
        pic('手机', d.phone, -60, ROW + 230, 180, { look: 'paper', ...alive({ turn: 4, seconds: 0.3 }) }),
        odd('日入百万', d.paid, -60, ROW + 326, 320, { hidden: true }),
        odd('头发浓密', d.coder, 290, ROW, 310),
        usual(d.palm, 570, ROW + 20, 190),

        usual(d.files, -590, DESK, 220),
        decoy(d.sleeper, -290, DESK, 370, alive({ turn: 1, seconds: 2 })),
        usual(d.supper, 0, DESK - 10, 150),
        usual(d.files, 220, DESK, 170),
        usual(d.midnight, 520, DESK, 230),

        answerStep('往上拉', -430, 800),
        answerStep('点一下，再点', 440, 500),
        answerStep('点手机，再点消息', -60, -550),
      ],
    }),
  },
  pictures: { 'img/w股市飙升': d.rising },
  lines: { 蜀汉宝3: ['speaker', '蜀汉宝到账，一百万元。'] },
  cover: d.cover,
});
