/*
 * Lays out the haunted house as a find-the-picture level: the hall as the place, then figures,
 * furniture, a tap area and answer steps, with sounds, a spoken line and a cover. Eleven ghosts
 * come from `odd`; the twelfth, 懒鬼, is a plain `pic` with a circle of its own, which makes the
 * dozen of the title. The script looks pictures up by these names and addresses the children of 门帘
 * and 电视机 by position, so renaming a picture it uses or reordering those children breaks it.
 */
import { cabinet, dresser, emoji as e, treasureChest } from '#art/kit/index.ts';
import { bundle, circle, flat, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { GALLERY, HALL } from './drawings.ts';
import { Level_170 } from './script.ts';

/**
 * `as const` keeps the literal 'bare'; without it the type would widen to string.
 */
const bare = { look: 'bare' } as const;
const cutOut = { look: 'paper' } as const;
/**
 * Six pictures start with this, and each is brought in by the script: 吸血鬼, 食尸鬼, 机灵鬼, 懒鬼, the open
 * curtain 开 and the 鬼影 on the screen.
 */
const hidden = { hidden: true };

/**
 * The minute hand starts at 180 degrees because each tap on the clock takes off 90: 180, 90, 0,
 * which is midnight on the second tap.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_170, {
      place: d.hall,
      underCorner: e('chipmunk'),
      picture: [
        usual(d.forefather, -620, 590, 180),
        odd('鬼脸', d.grimace, -420, 590, 180),
        usual(d.foremother, -220, 590, 180),
        usual(d.crock, -620, GALLERY, 180),
        usual(d.crock, -430, GALLERY, 180),
        odd('陶器鬼', d.potter, -240, GALLERY, 180),
        pic('钟', d.face, 10, 660, 210, cutOut, [pic('分针', d.minuteHand, 0, 40, 22, { angle: 180, ...bare })]),
        odd('吸血鬼', d.hanging, 235, 530, 200, hidden),
        odd('鬼哭狼嚎', d.duet, 540, GALLERY, 340, alive({ turn: 2, seconds: 1.2 })),

        pic('门帘', d.doorway, -560, HALL + 270, 300, bare, [
          pic('影子', d.gone, 0, -70, 220, bare),
          pic('关', d.cloth, 0, 40, 280, cutOut),
          pic('开', d.drawn, 0, 40, 280, { ...hidden, ...cutOut }),
        ]),
        odd('食尸鬼', d.ghoul, -560, HALL - 184, 270, hidden),
        odd('鬼打墙', d.builder, -230, 20, 270, alive({ turn: 2, rise: 7, seconds: 1 })),
        odd('胆小鬼', d.coward, 150, 40, 260, alive({ turn: 3, seconds: 0.3 })),
        usual(cabinet('#8a5a44', 460, 200), 560, HALL - 20, 320),
        pic('电视机', d.set, 560, HALL + 244, 280, cutOut, [
          pic('雪花', d.nothing, -25, -16, 172, bare),
          pic('鬼影', d.something, -25, -16, 172, { ...bare, ...hidden }),
        ]),
        odd('机灵鬼', d.clever, 535, HALL + 160, 260, hidden),
        usual(dresser('#8a5a44'), 265, HALL - 10, 230),
        odd('鬼剃头', d.barber, 150, HALL - 170, 320),
        usual(e('candle'), 60, GALLERY, 110),
        decoy(treasureChest(), 230, GALLERY, 170),

        decoy(d.guard, -620, -870, 240, alive({ turn: 1, seconds: 2 })),
        odd('内鬼', d.mole, -410, -870, 240, alive({ turn: 1, seconds: 2.4 })),
        decoy(d.collector, -170, -830, 270, alive({ turn: 2, seconds: 0.8 })),
        odd('穷鬼', d.poor, 70, -800, 230, alive({ turn: 2, rise: 7, seconds: 4 })),
        usual(d.notice, -350, -220, 110, { turn: -4 }),
        flat(d.inside, 460, -712, 476, bare),
        // The ring goes around what the coffin leaves of him.
        pic('懒鬼', d.sleeper, 460, -736, 250, { ...cutOut, ...hidden }, [circle(250, 150, 0, 36)]),
        pic('棺材底', d.front, 460, -780, 500, cutOut),
        pic('棺材', d.lid, 460, -672, 510, cutOut),
        tapArea(265, HALL + 135, 230, 290), // the mirror

        answerStep('点两下钟', 10, 500),
        answerStep('点门帘，等一会儿', -400, -60),
        answerStep('点两下电视', 500, 150),
        answerStep('盖子左滑三次', 450, -510),
      ],
    }),
  },
  sounds: ['时钟', '12点报时', '食尸鬼出现', '地板碎裂', ['bgm', '夜半']],
  lines: { '谁掀我被子？': 'ghost' },
  cover: d.cover,
});
