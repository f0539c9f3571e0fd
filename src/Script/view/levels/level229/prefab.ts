/*
 * Lays out a dinner hall in two views, what the naked eye sees under di/1 and what the phone's
 * camera sees under di/2. The script switches between them by node name, so the names here and in
 * its lists have to agree. Eight decoys of the first view share place and size with a hidden odd
 * picture: ribbons and 挂山纸 both take -520, 600, 190. Moving one of a pair alone would make the
 * thing jump when the camera comes on.
 */
import { C, emoji as e, hotpot, jar, oldChair, oldTable, wardrobe } from '#art/kit/index.ts';
import { bundle, node, pic, ref } from '#art/prefab/index.ts';
import { alive, closeButton, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import { cameraCorners, light } from '#script/view/kinds/MultiViewFind/prefab.ts';
import * as d from './drawings.ts';
import { FLOOR, TABLE } from './drawings.ts';
import { Level_229 } from './script.ts';

const CABINET = [570, 262] as const;
const PHONE = [60, -690] as const;
/**
 * Shared by the tree's picture and its tap area, as the picture sits under di and can't be hit
 * itself.
 */
const TREE = [-530, FLOOR + 310] as const;
/**
 * Points within the tree picture, named 灯笼1 to 灯笼6 in this order. The script fades the tree's
 * first six children, so a seventh entry would stay dim at opacity 160.
 */
const ORANGES = [
  [-94, 151],
  [-57, 119],
  [-21, 88],
  [21, 62],
  [62, 36],
  [99, 146],
] as const;
const filmed = { hidden: true };

/**
 * Builds a new pair per call, one for each view. turnCabinet looks up both names in every child of
 * di, and the hidden open door is what cabinetOpen reads as closed.
 */
const cabinet = () => [
  pic('柜门开1', wardrobe(C.wood, { open: true }), ...CABINET, 300, { hidden: true, look: 'paper' }),
  pic('柜门关1', wardrobe(C.wood), ...CABINET, 300, { look: 'paper' }),
];
// "di" has no size, so nothing in its two views is hit: a tap on them is a miss.
const byEye = node('1', {}, [
  cabinet(),
  decoy(d.ribbons, -520, 600, 190),
  decoy(d.longLife, 0, 470, 240),
  decoy(d.lantern, 300, 576, 180),
  decoy(d.present, -130, 270, 180),
  decoy(d.oilLamp, 90, 270, 180),
  decoy(d.granny, -150, TABLE, 310),
  decoy(d.cake, -530, -660, 250),
  decoy(d.envelopes, 310, -840, 240),
]);
/**
 * yardByNight has the place and size of the ordinary yard, and so covers it while filming. The
 * lanterns start at 160, the low end of the script's fade.
 */
const byCamera = node('2', { hidden: true }, [
  cabinet(),
  decoy(d.yardByNight, -530, FLOOR, 390),
  pic(
    '灯笼树',
    d.orangeTree,
    ...TREE,
    320,
    { look: 'paper' },
    ORANGES.map(([x, y], i) => pic(`灯笼${i + 1}`, d.treeLantern, x, y, 50, { opacity: 160, look: 'bare' })),
  ),
  cameraCorners('摄像框'),
]);

/**
 * The fourteen odd pictures match the number in the title. The door is a bare node of 300 by 440
 * listed just ahead of the watch, which therefore lies in front of it.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_229, {
      values: { closeCamera: ref('关闭相机') },
      fixed: [closeButton('关闭相机')],
      place: d.hall,
      picture: [
        usual(d.yard, -530, FLOOR, 390),
        usual(d.lantern, -220, 576, 180),
        usual(d.lattice, 300, 300, 220),
        usual(oldTable(C.walnut, 480), -20, FLOOR - 20, 430),
        usual(jar(), 320, FLOOR - 20, 150),
        [-460, -150, 160, 470].map((x) => usual(oldChair(), x, TABLE - 170, 250)),
        usual(d.uncle, 160, TABLE, 310),
        usual(d.table, 0, TABLE - 640, 1500),
        usual(d.rice, -460, -400, 140),
        usual(d.rice, 250, -400, 140),
        usual(d.dish(e('fried-shrimp'), e('fried-shrimp')), -250, -620, 260),
        usual(hotpot(), 60, -410, 260),
        usual(d.dish(e('dumpling'), e('dumpling'), e('dumpling')), 350, -620, 270),
        usual(e('teapot'), 620, -560, 170),
        usual(d.dish(e('peach'), e('peach')), -560, -850, 290),
        usual(d.rice, -250, -850, 220),
        node('di', {}, [byEye, byCamera]),

        odd('透明女孩', d.girl, -460, TABLE, 290, alive({ turn: 0, rise: 4, seconds: 3 })),
        odd('敲碗', d.drummer, 470, TABLE - 62, 300, alive({ turn: 1.5, seconds: 0.5 })),
        odd('饭上插香', d.offering, -150, -480, 180),
        odd('炸毛黑猫', d.cat, 580, 480, 200),
        odd('挂山纸', d.graveStreamers, -520, 600, 190, filmed),
        odd('祭字', d.mourning, 0, 470, 240, filmed),
        odd('诡异的纸灯', d.paperLamp, 300, 576, 180, filmed),
        odd('黑影', d.shadow, 300, 314, 192, { ...filmed, look: 'bare' }),
        odd('木匣子', d.casket, -130, 270, 180, filmed),
        odd('长明灯', d.everLamp, 90, 270, 180, filmed),
        odd('满头白发', d.whiteHaired, -150, TABLE, 310, filmed),
        odd('纸房子', d.paperHouse, -530, -660, 250, filmed),
        odd('纸钱', d.paperMoney, 310, -840, 240, filmed),
        node('柜门', { at: CABINET, size: [300, 440] }),
        odd('破旧的手表', d.watch, 570, 66, 180, filmed),
        pic('手机', d.phone, ...PHONE, 230, { look: 'paper' }),
        node('夜色', { hidden: true }, [light('滤镜', '#0c2a66', 105)]),
        tapArea(...TREE, 300, 410, 'di/2/灯笼树'),
        tapArea(-460, TABLE + 100, 230, 200), // the chair that is empty in the photo
      ],
    }),
  },
  sounds: [['bgm', '夜半']],
  cover: d.cover,
});
