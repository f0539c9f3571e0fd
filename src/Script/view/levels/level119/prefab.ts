/*
 * Builds the level by handing findLevel the Level_119 class, a wall as the setting and a list of
 * pictures, each with its drawing, x, y and size. The pictures share four row heights, and small
 * offsets lift or lower one against its row: TOP + 10 is 462, DESK - 50 is -875. Names given to
 * odd are the keys by which script.ts and walk.ts reach a find.
 */
import { bench, bin, bush, clock, emoji as e, streetLamp, tree } from '#art/kit/index.ts';
import { bundle, limitSeconds } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_119 } from './script.ts';

/** Where people stand in the three rows of screens, and the guard's desk. */
const [TOP, MIDDLE, LOW, DESK] = [452, 8, -436, -825];

/**
 * The ten odd entries are the ten finds that the title promises. The name 保安帽 has to match in
 * several places: the odd picture, the tap area 50 lower that lets a tap on the man count for his
 * cap, the spoken line and its limit here, and the part and sound in script.ts. The limit of 4
 * seconds equals the delayTime set there, so change both together.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_119, {
      place: d.wall,
      picture: [
        usual(d.resident('woman'), -650, TOP, 120),
        odd('照片刷脸', d.photoFace, -470, TOP, 220),
        usual(d.scanner, -310, TOP + 10, 80),
        usual(d.filmed(e('dove')), 60, 700, 80),
        usual(d.filmed(bush()), -150, TOP + 50, 140),
        odd('不翻只挖', d.digger, 90, TOP, 260),
        usual(d.resident('man', { wear: 'suit', mood: 'speechless' }), 325, TOP, 130),
        odd('骑马上楼', d.rider, 555, TOP, 290),

        usual(d.filmed(tree()), -630, MIDDLE + 70, 150),
        usual(d.filmed(e('tulip')), -550, MIDDLE + 10, 60),
        usual(d.filmed(e('tulip')), -670, MIDDLE + 4, 60),
        odd('用手走路', d.handstand, -390, MIDDLE + 6, 190),
        usual(d.filmed(e('lotus')), 170, MIDDLE + 10, 80),
        usual(d.filmed(e('duck')), 180, MIDDLE + 80, 80),
        odd('改用网捞', d.netter, -60, MIDDLE, 310),
        usual(d.filmed(streetLamp()), 300, MIDDLE + 60, 60),
        usual(d.resident('boy', { mood: 'happy' }), 385, MIDDLE, 110),
        odd('只停飞碟', d.saucer, 580, MIDDLE + 10, 250, alive({ turn: 2 })),

        usual(d.filmed(bin()), -660, LOW + 10, 80),
        decoy(d.resident('granny'), -550, LOW, 130),
        odd('垃圾跳伞', d.parachute, -370, LOW + 50, 200, alive({ turn: 4 })),
        usual(d.filmed(bench()), 110, LOW + 110, 200),
        decoy(
          d.resident('man', { wear: 'hoodie', arms: ['down', 'show'], holds: { right: [e('mobile-phone'), 84] } }),
          -140,
          LOW,
          140,
        ),
        odd('狗牵自己', d.dog, 90, LOW, 220),
        usual(d.resident('grandpa'), 330, LOW, 130),
        usual(d.filmed(e('dove')), 680, LOW + 10, 60),
        odd('摊不落地', d.hawker, 540, LOW, 210),

        usual(d.sleeper, 0, -782, 440),
        odd('保安帽', d.cap, 0, -640, 230),
        tapArea(0, -690, 300, 200, '保安帽'), // the man under it
        usual(e('telephone'), -600, DESK - 20, 150),
        usual(e('flashlight'), -420, DESK - 40, 110),
        usual(e('steaming-bowl'), -270, DESK - 30, 130),
        usual(e('keyboard'), 300, DESK - 50, 170),
        usual(e('radio'), 480, DESK - 20, 150),
        usual(e('teacup-without-handle'), 640, DESK - 20, 100),
        usual(clock(3, 0), 560, -640, 140),
      ],
    }),
  },
  lines: limitSeconds({ 保安帽: ['guard', '没睡，没睡！我在看帽子里的监控。'] }, { 保安帽: 4 }),
  cover: d.cover,
});
