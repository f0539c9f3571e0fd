/*
 * Lays out the five scenes of the story and hands them, with the clue sets, buttons, voices and
 * sounds, to dialogueLevel and bundle. The script reaches nodes, clips and sounds by the names
 * given here, so a rename has to be made in both places. Each visitor's stance is kept in one
 * constant that feeds both the moving figure and the still picture for her clues, which keeps the
 * press areas on the right spots.
 */
import { C, cropped, sfx, word } from '#art/kit/index.ts';
import { bundle, type Child, node, pic, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { HitArea } from '#script/view/base/HitArea.ts';
import { background } from '#script/view/base/prefab.ts';
import {
  clues,
  dialogueLevel,
  either,
  figure,
  goOn,
  here,
  lone,
  meanwhile,
  type Standing,
  scene,
  solution,
  still,
  talks,
  visited,
  voiced,
} from '#script/view/kinds/DialogueClue/prefab.ts';
import { cat, inCorridor, voices, wife } from './data.ts';
import * as draw from './drawings.ts';
import { Level_306 } from './script.ts';

const SCALE = 0.4;
const bare = { look: 'bare' } as const;

/**
 * The same node hangs in the three hall scenes, though only the second visit makes use of it. Its
 * children are placed relative to (282, 130), so the gleam at -60 is centred at y 70, on the links
 * and not on the plate. The gleam and the pointing hand start hidden.
 */
const chain = node('防盗栓', { at: [282, 130], size: [170, 300] }, [
  pic('金光', draw.gleam, 0, -60, undefined, { ...bare, hidden: true, density: 0.1 }),
  pic('链', draw.chain, 0, 0, undefined, { look: 'paper' }),
  here(-30, -190, { hidden: true }),
]);
/** The hall, with what lies on the landing and who stands there. */
const atDoor = (number: number, outside: Child, inside: Child) =>
  scene(number, SCALE, draw.hall, [
    outside,
    pic('门开', draw.openDoor, -304, 10, undefined, { ...bare, hidden: true, density: 1.1 }),
    pic('门关', draw.shutDoor, 0, 10, undefined, { ...bare, density: 1 }),
    inside,
    chain,
  ]);

/**
 * Here the door is one node that can be pressed, with the hint inside it, so hiding the door hides
 * the hint too. The cry starts hidden and the script shows it for a second.
 */
const scream = scene(1, SCALE, draw.hall, [
  chain,
  node('门', { at: [0, 10], size: [530, 860] }, [
    pic('门板', draw.shutDoor, 0, 0, undefined, { ...bare, density: 1 }),
    node('提示', { hidden: true }, [here(26, 176), goOn('凑近猫眼看看', 370)]),
  ]),
  figure(
    [draw.hero.as({ mood: 'scared', arms: ['cheeks', 'cheeks'], facing: 'right' }), -190, -640, 1.55],
    { daiji: 'idle' },
    '主角',
  ),
  pic('啊', sfx('啊！'), 110, -190, 300, {
    hidden: true,
    density: 1,
    components: [use(Wobble, { turn: 5, seconds: 0.15 })],
  }),
]);

const prowler: Standing = [draw.prowler, 80, -150, 1.3];
/**
 * Each area is a centre x and y, then a width and a height, with y upwards. The puddle's area at
 * -284, 110 high, covers -339 to -229, which is 229 to 339 in the painting. The keys have to be
 * those of inCorridor.
 */
const corridorClues = clues(inCorridor, [[draw.corridor, 0, 0], still(prowler)], {
  不明液体: [156, -284, 236, 110],
  金色头发: [-50, -334, 150, 86],
  指甲: [-24, -250, 120, 86],
  尾巴: [210, -52, 110, 216],
  耳朵: [80, 286, 240, 142],
  手里的布: [-216, -246, 120, 110],
});
/**
 * The clip daiji_02 turns her to the front, and only then does her drawing add eyes, whiskers and
 * mouth.
 */
const peephole = scene(2, 1.5, draw.corridor, [
  figure(
    prowler,
    { daiji: 'idle', daiji_02: { does: 'shake', facing: 'front', mood: 'evil', arms: ['grab', 'grab'] } },
    '猫妖动作',
    { density: 2 },
  ),
  corridorClues.nodes,
]);

const first: Standing = [draw.blonde, 0, -420, 2];
/**
 * The hair clue gets three more areas further down, placed relative to its own centre: the first,
 * at y 83, ends up at 262 + 83 = 345 in the scene.
 */
const wifeClues = clues(wife, [[draw.hall, 0, 0], still(first)], {
  金色头发: [0, 262, 270, 130],
  美甲: [190, 50, 120, 130],
  衣服上的猫毛: [-4, -110, 130, 116],
  缝补的袖子: [-152, -82, 120, 110],
  污渍: [40, -236, 130, 110],
});
/** Her hair also frames her face. */
const curls = [[0, 83, 300, 60], [-145, -110, 80, 370], [135, -110, 60, 370]].map(([x = 0, y = 0, ...size], i) =>
  node(`卷发${i}`, { at: [x, y], size: size as [number, number], components: [use(HitArea)] }),
); // biome-ignore format: a list
const firstVisit = atDoor(
  3,
  node('女一', { hidden: true }, [figure(first, talks)]),
  wifeClues.nodes.map((clue) =>
    clue.name === '金色头发' ? { ...clue, children: [...clue.children, ...curls] } : clue,
  ),
);

const second: Standing = [draw.catWoman, 14, -420, 1.9];
/**
 * The paw prints stand at y 340 in the picture but at -340 as an area, since drawings count
 * downwards.
 */
const catClues = clues(cat, [[draw.hall, 0, 0], [draw.pawPrints, -176, 340], still(second)], {
  猫脚印: [-176, -340, 170, 150],
  眼睛: [14, 104, 250, 118],
  六根手指: [-186, 44, 150, 150],
  尾巴: [208, -162, 124, 280],
  猫耳朵发夹: [14, 296, 370, 216],
});
/**
 * The mask cuts the half-open door to the opening. The leaf, 530 wide, is squeezed by 0.68 to
 * about 360 and centred at -85, so it covers -265 to 95 and leaves a gap up to 265. The head comes
 * before the leaf in the list, so it starts out behind it and slides into that gap.
 */
const secondVisit = atDoor(
  4,
  [
    pic('脚印', draw.pawPrints, -176, -340, undefined, bare),
    node('女二', { hidden: true }, [figure(second, { ...talks, daiji_guiyi: { does: 'float', ...draw.unmasked } })]),
  ],
  [
    node('门微开', { at: [0, 10], size: [530, 860], hidden: true, components: [use(Mask)] }, [
      pic('缝', draw.darkGap, 0, 0, undefined, { ...bare, density: 0.5 }),
      pic('猫妖探头', draw.peeker, -62, 80, 392, { ...bare, angle: -38 }),
      pic('门扇', draw.shutDoor, -85, 0, undefined, { ...bare, density: 1, scale: [0.68, 1] }),
    ]),
    catClues.nodes,
  ],
);

/**
 * The beast waits at scale 0, out of sight, until the script enlarges it and moves it to the
 * middle.
 */
const sleep = scene(5, SCALE, draw.bedroom, [pic('猫', draw.beast, 0, -400, 800, { scale: 0, density: 0.8 })]);

export default bundle({
  severalScenes: true,
  prefabs: {
    'prefab/level': dialogueLevel(Level_306, {
      scenes: [scream, peephole, firstVisit, secondVisit, sleep],
      sets: [inCorridor, wife, cat],
      cards: [meanwhile('几分钟后')],
      frame: background('猫眼', cropped(draw.peephole), undefined, { density: 0.85, hidden: true }),
      above: [
        either('ChooseBtn', '看见', '没看见'),
        lone('关门', C.red),
        visited('门外有什么不对劲', '她有哪里不对劲'),
      ],
    }),
  },
  pictures: { ...corridorClues.pictures, ...wifeClues.pictures, ...catClues.pictures },
  lines: voiced(voices, { 女1: 'woman', 女2: 'beauty', 主角: 'man', '': 'man' }),
  sounds: [
    ['bgm', '夜半'],
    '男人惨叫',
    '敲门声',
    '开门声',
    '关门',
    '恐怖转场',
    '女鬼笑',
    '咀嚼声',
    '道具被找到成功反馈',
  ],
  cover: draw.cover,
  answer: solution(
    ['点门，从猫眼里找六处', ...corridorClues.cards],
    ['第一位身上找五处\n怎么回答都行', ...wifeClues.cards],
    ['第二位身上找五处', ...catClues.cards],
    ['对她说“没看见”', word('没看见', { size: 120, color: C.blue })],
    ['门一关，三秒内\n点门右边的门链', draw.shutDoor, draw.chain],
  ),
});
