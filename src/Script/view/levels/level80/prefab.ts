/*
 * Sets out the match on the stadium: twelve odd entries are the answers, and ordinary players,
 * loose balls and four decoys stand between them. A few drawings are used several times, flipped
 * or in another size, to fill the pitch. Sizes grow towards the goal in front: a runner is 140
 * wide at y 300 and 200 at y -270.
 */
import { bench, emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * The coach is a decoy and moves like the dunker and the keeper, so movement alone does not give
 * an answer away. The puzzled player appears both as an ordinary figure and as a decoy. Keep the
 * keeper at x 0 and 820 wide: his hammock hangs from ropes painted into the stadium, and any other
 * place or size would leave them apart.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.stadium,
      picture: [
        decoy(d.scoreboard, 0, 641, 446),
        usual(d.cheer('友谊第一'), -470, 546, 340),
        decoy(d.cheer('比赛倒数第一'), 430, 546, 340),
        usual(d.photographer, -570, 300, 110),
        usual(d.cornerFlag, -560, 330, 150),
        usual(bench(), -420, 370, 160),
        decoy(d.coach, -420, 320, 140, alive({ turn: 3 })),
        usual(d.runner, -280, 300, 140),
        usual(d.defender, 60, 330, 130, { flip: true }),
        usual(d.winger, 190, 270, 150),
        usual(d.winger, -370, 190, 140, { flip: true }),
        usual(d.runner, -200, 150, 150),
        usual(d.defender, 380, 180, 150),
        usual(d.runner, 340, 330, 130, { flip: true }),
        odd('三步上篮', d.dunker, -110, 250, 190, alive({ turn: 3 })),
        odd('角旗晾裤', d.laundryFlag, 540, 280, 190),

        odd('帽子戏法', d.conjurer, -520, 20, 230),
        usual(d.defender, -310, 40, 180),
        usual(d.dribbler, -130, -10, 190),
        odd('西瓜当球', d.melonKicker, 80, 10, 195),
        usual(d.puzzled, 270, 50, 165),
        decoy(d.puzzled, 420, -230, 185),
        odd('禁区种菜', d.gardener, 500, 0, 270),

        odd('真·铲球', d.shoveller, -500, -290, 280),
        odd('人墙三缺一', d.wall, -100, -320, 400),
        odd('红包当红牌', d.referee, 250, -260, 220),
        usual(d.runner, 570, -270, 200, { flip: true }),

        odd('跳水式假摔', d.diver, -450, -550, 320),
        usual(d.winger, -270, -560, 160),
        usual(d.winger, 300, -470, 185, { flip: true }),
        usual(d.defender, 170, -550, 200),
        odd('保龄球后卫', d.skittles, -60, -540, 200),
        odd('高尔夫点球', d.golfer, 470, -580, 290),
        usual(d.ball, -630, -800, 140),
        usual(d.ball, -520, -860, 160, { turn: 30 }),
        usual(d.ball, 520, -790, 130, { turn: 70 }),
        usual(d.ball, 630, -850, 160),
        usual(d.ball, 410, -880, 150, { turn: 20 }),
        usual(e('cup-with-straw'), -380, -870, 110),
        odd('门将午睡', d.keeper, 0, -850, 820, alive({ turn: 1, seconds: 2 })),
      ],
    }),
  },
  cover: d.cover,
});
