/*
 * Sets ten named oddities, ordinary equipment and decoys on and around the station. Positions
 * count from the picture's middle with y upwards. Pieces fixed to the hull must follow its slant:
 * the windows climb from -510, -315 to 375, 75, a slope of 0.44, which is that of 24 degrees.
 * Panels and the hatch also take a turn of -24, while floating things turn freely.
 */
import { bundle, pic } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_221 } from './script.ts';

/**
 * The whistler carries a child picture that starts hidden, and its position is relative to him.
 * The tap area has its own place in the picture, so if he moves, it must be moved too. The three
 * oddities that bob share that motion with a decoy astronaut, so movement alone does not mark an
 * answer.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_221, {
      place: d.orbit,
      picture: [
        usual(d.solarPanel, -460, 420, 300, { turn: -24 }),
        odd('黄符电池板', d.charmedPanel, -380, 235, 300, { turn: -24 }),
        usual(d.solarPanel, -90, -440, 300, { turn: -24 }),
        usual(d.solarPanel, -10, -625, 300, { turn: -24 }),
        usual(d.crewWindow('woman', 'terrified'), -510, -315, 180),
        odd('船壳手印', d.prints, -335, -240, 180),
        usual(d.crewWindow('man', 'asleep'), -70, -120, 180),
        odd('舷窗大眼', d.eyeWindow, 110, -40, 180),
        usual(d.crewWindow('uncle', 'nervous'), 375, 75, 180),
        odd('敲舱门的', d.knocking, 560, 160, 300, { turn: -24 }),

        odd('月亮在偷看', d.moon, 590, 640, 220),
        odd('真空蜡烛', d.candlelit, -590, 660, 200, { turn: -16 }),
        usual(d.satellite, -290, 680, 180, { turn: 30 }),
        odd('骷髅队友', d.skeleton, 220, 430, 240, { turn: 28, ...alive({ turn: 3, rise: 8, seconds: 3 }) }),
        decoy(d.astronaut('scared'), -70, 330, 220, { turn: -50, ...alive({ turn: 3, rise: 8, seconds: 3 }) }),
        usual(d.tools, 20, 620, 230),
        usual(d.cargo, -630, 220, 170),
        decoy(d.snack, -650, 420, 80, { turn: 40 }),
        usual(d.astronaut('surprised'), -200, 70, 160, { turn: -20 }),
        usual(d.mechanic, -250, -690, 190, { turn: 30 }),
        usual(d.cargo, -640, -500, 140, { turn: 30 }),

        odd('吹口哨', d.whistler, -470, -810, 290, { turn: -14 }, [
          pic('知音', d.company, -150, 110, 200, { hidden: true, look: 'paper', turn: 18 }),
        ]),
        odd('触手安全绳', d.tethered, 560, -400, 350, { turn: 10 }),
        decoy(d.astronaut('thinking'), 260, -700, 200, { turn: 160 }),
        odd('失重僵尸', d.hopper, 530, -850, 230, { turn: 64, ...alive({ turn: 4, rise: 8, seconds: 3 }) }),
        usual(d.satellite, 50, -860, 160, { turn: -50 }),
        tapArea(-610, -500, 200, 300), // where the whistler's company shows
      ],
    }),
  },
  sounds: ['恐怖口哨'],
  cover: d.cover,
});
