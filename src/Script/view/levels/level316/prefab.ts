/*
 * Places the twelve finds, the couple and the rag over the chamber. A find is named after its key
 * in `excuses` with an X added, and the groom's three acts carry the names listed in `nerves`. Two
 * finds start hidden under a cover of the same size at the same spot: the grin under the veil, and
 * the writing under the whitewashed wall, which takes the rag.
 */
import { C } from '#art/kit/index.ts';
import { answer, bundle, pic } from '#art/prefab/index.ts';
import { answerStep, avoidOverlap, person } from '#script/view/base/prefab.ts';
import { findStory } from '#script/view/kinds/StoryScene/clues/prefab.ts';
import * as d from './drawings.ts';
import { Level_316 } from './script.ts';

/**
 * `as const` keeps 'bare' a literal type; `sign` takes it over through the spread.
 */
const bare = { look: 'bare' } as const;
/** In a red room the finds are ringed in yellow. */
const sign = { ...bare, pen: C.yellow };

/**
 * The cover pictures bear the plain names 阴笑 and 墙壁, while the finds beneath them end in X.
 */
export default bundle({
  prefabs: {
    'prefab/level': findStory(Level_316, {
      place: d.chamber,
      captionAt: { bottom: 344 },
      scene: [
        ...[-580, 580].map((x) => avoidOverlap(pic('灯笼', d.lantern, x, 790, 200, bare), 110)),
        answer('破门X', d.brokenDoor, -570, 70, 310, sign),
        answer('人影X', d.figureOutside, 570, 400, 330, sign),
        pic('墙壁', d.whitewash, 570, 70, 330, bare),
        answer('我不甘心X', d.writing, 570, 70, 330, { ...sign, hidden: true }),
        answer('抓痕X', d.scratches, -255, 380, 170, sign),
        answer('红眼X', d.redEyes, 225, -400, 180, sign),
        pic('新娘', d.bride, 0, -70, 570, bare),
        answer('小刀X', d.knife, 262, -150, 190, { ...sign, turn: -25 }),
        answer('阴笑X', d.grin, 0, 30, 300, { ...sign, hidden: true }),
        pic('阴笑', d.veil, 0, 30, 300, bare),
        answer('恐怖头饰X', d.headdress, 0, 235, 290, sign),
        answer('三长两短X', d.joss, 560, -245, 200, sign),
        answer('污渍X', d.spill, 10, -590, 300, sign),
        answer('烟雾X', d.skullSmoke, 398, -590, 180, sign),
        person('新郎', d.groom, -460, -1060, {
          ...bare,
          size: 1.9,
          moods: { 心动: {} },
          acts: {
            心虚: { does: 'idle', mood: 'nervous' },
            发抖: { does: 'tremble', mood: 'terrified', arms: ['cheeks', 'give'] },
            认了: { does: 'idle', mood: 'greedy' },
          },
        }),
        answer('绿水X', d.greenWine, -250, -680, 160, sign),
        pic('抹布', d.rag, 610, -476, 180),
        answerStep('点开红盖头', 0, 880),
        answerStep('把抹布拖到白墙上，再点字', 0, 750),
      ],
    }),
  },
  sounds: ['成功', '恐怖转场'],
  cover: d.cover,
});
