/*
 * Lays out a level of ten finds in a living room, with the chat page kept in front of the picture.
 * Two finds, 弄坏天花板 and 表情包轰炸, start hidden, and Level_274 shows them after the ceiling or the
 * phone has been used. The script finds these nodes by name.
 */
import { C } from '#art/kit/index.ts';
import { answer, bundle, pic, text } from '#art/prefab/index.ts';
import { answerStep, growingPages } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_274 } from './script.ts';

/**
 * 天花板 and 手机 are plain pictures because a tap on them only starts something; the script makes them
 * buttons. The nine odd entries and the one answer make up the ten of the title. The wrong tile is
 * bare, so that it passes for part of the floor.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_274, {
      place: d.livingRoom,
      picture: [
        pic('天花板', d.bulge, 170, 750, 380, { look: 'bare' }, [
          pic('咚咚', d.knocks, -120, -60, 116, { look: 'bare', turn: -12 }),
          pic('窟窿', d.hole, 0, 0, 380, { look: 'bare', hidden: true }),
        ]),
        odd('弄坏天花板', d.neighbour, 170, 490, 290, { hidden: true }),

        answer('地砖贴反', d.wrongTile, 516, -265, 380, { look: 'bare' }),
        odd('口红画墙', d.artist, -420, -90, 400),
        odd('书排错了', d.outOfOrder, 425, 370, 310),
        usual(d.inOrder, 425, 150, 310),
        usual(d.pot, 600, -120, 150),
        odd('神仙作业', d.pupil, -30, -190, 290),
        odd('二哈拆家', d.husky, 310, -200, 350, alive({ turn: 1, seconds: 0.3 })),
        odd('给电脑洗澡', d.washer, -540, -470, 340),

        usual(d.coffeeTable, 60, -700, 760),
        odd('蛋糕挖心', d.cake, -150, -540, 220),
        odd('悬崖咖啡', d.tipping, 440, -590, 190, alive({ turn: 4, seconds: 0.5 })),
        usual(d.cup, 250, -520, 110),
        pic('手机', d.phone, 80, -450, 180, { look: 'paper' }),
        odd('表情包轰炸', d.stickers, 80, -520, 220, { hidden: true }),
        decoy(d.arm, -370, -900, 760),
        text('血压', '180', -107, -760, { size: 96, font: 'digits', color: C.red }),

        answerStep('先点裂缝', -230, 780),
        answerStep('点开手机再关上', 200, -680),
      ],
      // The screen is shown at 0.7 of its size.
      front: [{ ...growingPages('手机屏幕', { 群聊: d.chat }, 800), density: 1.2 }],
    }),
  },
  cover: d.cover,
});
