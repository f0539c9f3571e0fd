/*
 * Arranges the flat as a picture hunt with a hidden last step behind the wall. Things on the list
 * are odd, usual or a decoy, and after them come nodes that start hidden: fragments, dust and a
 * loose hammer. The answer text gives the order of play: drag the big hammer to the wall, then tap
 * the neighbour.
 */
import { emoji as e } from '#art/kit/index.ts';
import { answer, bundle, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { FLOOR } from './drawings.ts';
import { HAMMER, Level_49 } from './script.ts';

/**
 * The wall is 620 high and placed by its middle, so 310 above FLOOR puts its foot on the floor.
 * The neighbour and the dust use the same point.
 */
const WALL = [30, FLOOR + 310] as const;
const later = { look: 'paper', hidden: true } as const;
/**
 * Three columns 180 apart and rows 150 apart spread the pieces over the wall. Piece 11 is in
 * column 2, row 3, at 210, -160, turned by 77.
 */
const shard = (i: number) =>
  pic('碎块', d.shard, -150 + (i % 3) * 180, 290 - Math.floor(i / 3) * 150, 200, { look: 'paper', angle: i * 7 });

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_49, {
      place: d.flat,
      margin: 10,
      picture: [
        odd('半空的门', d.highDoor, -570, 330, 220),
        usual(d.window, -200, 430, 260),
        odd('画的窗户', d.paintedWindow, 110, 430, 260),
        odd('吊扇削灯', d.fanAndLamp, 520, 565, 360),
        odd('外机进屋', d.outdoorUnit, 530, 270, 290),
        odd('淋浴插座', d.wetSocket, -620, FLOOR + 20, 200),
        odd('龙头太长', d.shortTap, -381, FLOOR - 40, 240),
        odd('撞墙楼梯', d.deadStairs, 530, FLOOR - 20, 380),
        pic('墙', d.wall, ...WALL, 560, { look: 'paper' }),
        answer('隔壁邻居', d.neighbour, ...WALL, 560, later),

        usual(d.sacks, -610, -430, 210),
        usual(e('toolbox'), 640, -440, 150),
        odd('刷漆没退路', d.painter, -552, -870, 350),
        odd('西瓜安全帽', d.melonHead, -234, -690, 230),
        decoy(d.owner, -90, -885, 240, alive({ turn: 2 })),
        odd('锯自己这头', d.sawyer, 190, -720, 350, alive({ turn: 1 })),
        odd('80大锤', d.foreman, 570, -880, 300),
        usual(e('construction'), 300, -885, 140),

        node(
          '墙碎',
          { hidden: true },
          Array.from({ length: 12 }, (_, i) => shard(i)),
        ),
        pic('灰尘', d.dust, ...WALL, 700, { hidden: true, look: 'bare' }),
        pic('隐藏锤子', d.hammer, 480, -770, HAMMER, { hidden: true, look: 'sticker', size: [440, 200] }),
        answerStep('点大锤，拖到墙上，再点邻居', 0, -840),
      ],
    }),
  },
  sounds: [['碎石', '地板碎裂']],
  lines: { 大锤八十: ['worker', '八十！八十！八十！'], 惊呼: ['boss', '啊！这是我家！'] },
  cover: d.cover,
});
