/*
 * Lays out the print's lucky sayings, its decoys, and the pieces that the level script switches on
 * and off. The sheet is drawn with y counting down from its top, while places here count up from
 * its middle: the window's centre at 350 becomes 550, and the door's at 1516 becomes -616. Hidden
 * pieces are put in place beforehand and found by name, so the names must agree with the script.
 * Eight `odd` pieces and four `answer` pieces make the twelve sayings of the title.
 */
import { emoji as e } from '#art/kit/index.ts';
import { answer, bundle, flat, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { LOWER, UPPER } from './drawings.ts';
import { BLESSINGS, Level_107 } from './script.ts';

/** The middles of the window and of the door. */
const [WINDOW, DOOR] = [550, -616];
const bare = { look: 'bare' } as const;
/**
 * For pieces that stay out of sight until the script sets them active.
 */
const unseen = { ...bare, hidden: true };

/**
 * Things that replace each other share a centre and a scale: the closed and the open window are
 * both 740 wide at WINDOW, and the five joined blessings cover the single ones at DOOR. The open
 * window also starts at opacity 0, because the script fades it in, and lets touches through to
 * what lies beneath. The pasted blessings are named from BLESSINGS, with the same prefix the
 * script uses to look them up.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_107, {
      place: d.sheet,
      underCorner: e('mouse-face'),
      picture: [
        decoy(d.lantern, -480, 640, 120, bare),
        decoy(d.lantern, 480, 640, 120, bare),
        decoy(d.crackers, 655, 480, 70, bare),
        usual(d.luckyCloud, -630, 590, 140, bare),
        decoy(d.plum, -590, 250, 220, bare),
        decoy(d.magpie, -520, 490, 90, bare),
        usual(d.luckyCloud, 560, 235, 220, bare),
        [-150, -60, 30, 120, 210].map((x, i) => usual(d.hanging(i), x, 168, 80, bare)),

        odd('马上有钱', d.horse, -560, UPPER, 290, bare),
        decoy(d.grandpa, -320, UPPER, 220, bare),
        odd('喜上眉梢', d.brows, -140, UPPER, 240, bare),
        odd('年年有鱼', d.carp, 140, UPPER, 320, { ...bare, ...alive({ turn: 2 }) }),
        decoy(d.girl, 390, UPPER, 190, { ...bare, ...alive({ turn: 2 }) }),
        odd('三羊开泰', d.goats, 590, UPPER, 250, bare),

        decoy(d.teapot, -520, -448, 80, bare),
        decoy(d.peaches, -625, -448, 140, bare),
        odd('好柿花生', d.persimmon, -380, -448, 190, bare),
        decoy(d.buns, 380, -448, 170, bare),
        odd('蒸蒸日上', d.sunrise, 580, -448, 180, bare),
        odd('步步糕升', d.cakes, -580, LOWER + 10, 250, bare),
        decoy(d.lotus, -290, LOWER + 10, 110, bare),
        decoy(d.lotus, -400, LOWER + 10, 90, bare),
        decoy(d.vase, 300, LOWER + 10, 130, bare),
        decoy(d.vase, 405, LOWER + 10, 90, bare),
        odd('碎碎平安', d.shards, 585, LOWER + 10, 220, bare),

        node('xinnian_zi', { at: [0, WINDOW], hidden: true }, [
          pic('升空', d.rockets, 0, 0, 740, { ...bare, density: 0.8 }),
          pic('yanhua_zi_ske1', d.bursts, 0, 0, 740, { ...unseen, density: 0.8, ...alive({ rise: 6, seconds: 0.8 }) }),
        ]),
        answer('开春大吉', d.shut, 0, WINDOW, 740, bare),
        answer('吉星高照', d.shining, 0, WINDOW + 90, 290, unseen),
        answer('新年快乐', d.greeting, 0, WINDOW - 130, 520, {
          ...unseen,
          ...alive({ turn: 3, breath: 0.1, seconds: 0.4 }),
        }),
        pic('窗户开', d.opened, 0, WINDOW, 740, { ...unseen, opacity: 0, density: 0.8, touchThrough: true }),

        flat(d.blessing, 0, DOOR, 160, bare),
        node(
          '门上',
          { at: [0, DOOR] },
          BLESSINGS.map((name, i) => pic(`贴好的${name}`, d.blessing, d.CORNERS[i]![0], d.CORNERS[i]![1], 160, unseen)),
        ),
        answer('五福临门', d.fiveBlessings, 0, DOOR, 370, { ...unseen, ...alive({ turn: 3, seconds: 0.4 }) }),
        pic('福1', d.blessing, -630, 770, 160, bare),
        pic('福2', d.blessing, 350, 190, 160, bare),
        pic('福4', d.blessing, -340, -590, 160, bare),
        pic('福5', d.blessing, -290, 190, 160, bare),
        pic('吉星', d.star, 560, 390, 200, bare),
        tapArea(0, -560, 420, 500), // the door that waits for them

        answerStep('点开窗户，再点烟花字', 0, 850),
        answerStep('把吉星拖到夜空高处', 100, 270),
        answerStep('四个福拖到门中间，再点门', 0, -850),
      ],
    }),
  },
  sounds: ['烟花'],
  cover: d.cover,
});
