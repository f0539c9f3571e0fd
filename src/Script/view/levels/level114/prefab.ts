/*
 * Places the pupils, the teacher and the props in the classroom and marks which are to be found.
 * Two finds need more than a tap: the sleeper appears when the cupboard opens, and the comic is
 * drawn out of the bag. The rows go from far to near, since later entries are painted over earlier
 * ones, and the pupils grow from 260 to 310 to 335 wide.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { answer, bundle, pic, ref } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { findLevel, odd, opens, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { FAR, MIDDLE, NEAR } from './drawings.ts';
import { Level_114 } from './script.ts';

/**
 * The cupboard's y is its foot, the sleeper's its middle: 200 wide makes both about 382 high, and
 * 254 + 191 = 445, so they coincide. The bag depends on the order mouth, book, front. The book
 * spans x 163 to 425 and the front starts at 308, so about 145 of the book stick out on the left,
 * bookmark first, while the rest stays covered until it is dragged. The three must keep the same y
 * of -745.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_114, {
      values: { tempNode1: ref('柜子'), tempNode2: ref('柜中补觉') },
      place: d.classroom,
      picture: [
        usual(d.award, -560, 660, 150),
        opens('柜子', d.cupboard, -570, 254, 200),
        answer('柜中补觉', d.napper, -570, 445, 200, { hidden: true, look: 'paper' }),
        usual(d.timetable, 425, 520, 100),
        usual(e('potted-plant'), -400, 240, 110),
        usual(e('wastebasket'), -15, 250, 90),
        usual(e('bucket'), -110, 245, 80),
        odd('带头睡觉', d.teacher, 170, 280, 270),
        odd('手动下课', d.clockSetter, 540, 270, 250),

        usual(d.swot, -540, FAR - 20, 260),
        odd('书中有手机', d.gamer, -270, FAR - 20, 260),
        usual(d.writer, 0, FAR - 20, 260),
        usual(d.reader, 270, FAR - 20, 260),
        usual(d.geometer, 540, FAR - 20, 260),

        odd('姜太公同学', d.angler, -520, MIDDLE, 310),
        usual(d.geographer, -175, MIDDLE, 310),
        odd('拖把替身', d.mop, 175, MIDDLE, 310),
        odd('课桌麻将', d.gambler, 520, MIDDLE, 310),
        usual(d.satchel(C.amber), -95, MIDDLE, 90),
        usual(d.satchel(C.orange), -470, FAR - 15, 70),
        usual(d.satchel(C.sky), 340, FAR - 15, 70),

        odd('课桌火锅', d.cook, -515, NEAR + 20, 335),
        usual(d.counter, -172, NEAR + 20, 335),
        odd('防师后视镜', d.lookout, 172, NEAR + 20, 335),
        usual(d.reader, 515, NEAR + 20, 335),
        usual(d.backShelf, 0, -875, 1380),
        usual(d.satchel(C.blue), -600, -835, 150),
        usual(d.satchel(C.red), -490, -840, 130),
        usual(d.flask(C.jade), -395, -838, 46),
        usual(d.flask(C.pink), -345, -838, 46),
        usual(d.satchel(C.violet), -230, -838, 150),
        usual(e('books'), -90, -842, 130),
        usual(d.flask(C.blue), 10, -838, 46),
        usual(d.satchel(C.leaf), 605, -838, 130),
        pic('书包', d.bagMouth, 395, -745, 260, { look: 'paper' }),
        answer('漫画书', d.comic, 294, -745, 262, { look: 'paper' }),
        pic('漫画书盖', d.bagFront, 420, -745, 224, { look: 'paper' }),

        answerStep('书向左拖，再点它', -300, -800),
        answerStep('点开柜子', -460, 720),
      ],
    }),
  },
  cover: d.cover,
});
