/*
 * Lays out a find-the-oddities level with two places on one spot. The square and its finds are
 * there from the start; the platform picture is hidden above them, with its own finds and a way
 * back in the layer 站内. Level_234 looks nodes up by the names given here, so renaming one means
 * changing the script as well. The same lists also feed the answer sheet, so a moved find is
 * ringed in its new place.
 */
import { C, icon, round } from '#art/kit/index.ts';
import { bundle, caption, circle, drawn, node, pic } from '#art/prefab/index.ts';
import { answerSheet, ringed } from '#script/view/kinds/FindPicture/parts/answer/prefab.ts';
import { layer } from '#script/view/kinds/FindPicture/parts/prefab.ts';
import { alive, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { ROAD, SQUARE, STEPS } from './drawings.ts';
import { Level_234 } from './script.ts';

const bare = { look: 'bare' } as const;

/**
 * Plain people and a taxi among the finds. They also go to the answer sheet, so its picture of the
 * square is as full as the real one.
 */
const passersBy = [
  usual(d.porter, -600, STEPS - 40, 200),
  usual(d.traveller, 290, STEPS - 40, 200),
  usual(d.granny, 620, STEPS - 60, 200),
  usual(d.student, -90, SQUARE - 40, 250),
  usual(d.taxi, 540, ROAD - 20, 370),
];
/**
 * Eight of the twelve finds: seven odd nodes and the circle on 三轮车. The body hangs in 车位 apart
 * from the circle, as the script moves each by itself.
 */
const outside = [
  pic('进站口', d.entrance, 0, 260, 340, bare),
  odd('人山人海', d.crowds, -500, 514, 500, bare),
  odd('春运', d.springBearer, -360, STEPS - 50, 200, alive({ turn: 1.5, seconds: 1.6 })),
  odd('拉客', d.tout, -480, SQUARE - 20, 440),
  odd('满嘴跑火车', d.boaster, 500, SQUARE, 400),
  odd('行车记录仪', d.scribe, -312, ROAD + 200, 200, { z: 1 }),
  node('三轮车', { at: [-420, ROAD + 200], size: [560, 400] }, [
    node('车位', {}, [pic('车身', d.tricycle, 0, 0, 560, { look: 'paper' })]),
    circle(560, 360),
  ]),
  pic('三轮车拖动', d.pushRight, -420, ROAD + 130, 560, { ...bare, hidden: true }),
  odd('请注意倒车', d.parrot, -125, ROAD + 192, 230, { hidden: true }),
  odd('车票', d.ticket, 170, SQUARE - 74, 210, { z: 2 }),
];
/**
 * The other four finds, in reach only while the platform shows.
 */
const inside = [
  odd('绿皮车', d.melonCoach, 370, 4, 720, bare),
  odd('站票', d.standing, -380, -370, 190, alive({ turn: 2 })),
  odd('硬座', d.hardSeat, 10, -860, 280),
  odd('月台', d.moonStand, 520, -480, 280),
];
/** Board, train, people and luggage: only the bare platform leads back. */
const painted = [
  tapArea(0, 695, 660, 170),
  tapArea(-380, 200, 720, 420),
  tapArea(-610, -190, 170, 340),
  tapArea(-150, -195, 170, 330),
  tapArea(130, -190, 230, 350),
  tapArea(-545, -660, 250, 400),
  tapArea(-275, -660, 250, 400),
  tapArea(280, -790, 220, 180),
];

/**
 * wins has to equal the finds in both lists, 8 + 4. Positions count from the middle with y
 * upwards: the board is centred on 750, 205 in the drawing, which makes its tap area 0, 695.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_234, {
      place: d.square,
      wins: 12,
      picture: [
        passersBy,
        tapArea(620, -590, 180, 180), // the way back ends over it
        layer('站外', outside),
        pic('蒙版', d.platform, 0, 0, 1500, { ...bare, hidden: true, density: 0.9 }),
        layer('站内', [...inside, ...painted, pic('closeBtn', round(icon('close'), C.red), 620, -590, 180)], true),
      ],
      front: [caption(176, 362, { name: '2', width: 228 })],
    }),
  },
  pictures: { 'img/w三轮车': drawn(d.tricycle, 120) },
  lines: {
    列车到站: ['speaker', '开往老家的列车到站了，请带好年货上车。'],
    倒车请注意: ['robot', '倒车，请注意！倒车，请注意！'],
  },
  answer: answerSheet(
    [ringed(d.square, [...passersBy, ...outside]), ringed(d.platform, inside)],
    ['点三轮车，再往右推，点出现的鹦鹉', '点地上的车票，再把它拖到进站口', '站里还有四处，点空白处出站'],
  ),
  cover: d.cover,
});
