/*
 * Builds the five scenes in the order of the story and bundles them with voices, sounds, cover and
 * answer page. Each call of clues yields three things that go to different places: nodes into the
 * scene, pictures into the bundle and cards onto the answer page. A new clue therefore needs an
 * entry in the data and an area here, and the rest follows.
 */
import { C, photo, sfx, word } from '#art/kit/index.ts';
import { bundle, type Child, node, pic, states, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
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
import { ghost, inClearing, robber, voices } from './data.ts';
import * as draw from './drawings.ts';
import { Level_310 } from './script.ts';

/**
 * Shared by every scene but the clearing, which has its own 0.54.
 */
const SCALE = 0.4;
const bare = { look: 'bare' } as const;
/** The view closes in on it. */
const near = { look: 'bare', density: 1.5 } as const;

/**
 * The hands and the hint start hidden. Both hands use one drawing, and the scale of -1 turns it
 * into the right one.
 */
const woods = scene(1, SCALE, { ...draw.woods, density: 0.95 }, [
  pic('草丛', draw.thicket, 10, 0, 520, near),
  pic('小草', draw.tallGrass, 10, -20, 200, { ...bare, components: [use(Wobble, { turn: 3, seconds: 0.9 })] }),
  states(
    '主角',
    {
      舒服: draw.scholar.as({ mood: 'proud', arms: ['hold', 'hold'], facing: 'left' }),
      吓到: draw.scholar.as({ mood: 'terrified', arms: ['hold', 'hold'], facing: 'right' }),
    },
    -215,
    -290,
    380,
  ),
  pic('左手', draw.hand, -40, -130, 160, { hidden: true, density: 1.8 }),
  pic('右手', draw.hand, 60, -130, 160, { hidden: true, scale: [-1, 1], density: 1.8 }),
  node('提示', { hidden: true }, [pic('叫声', sfx('救命呀'), 80, 230, 300), here(80, -110)]),
]);

const demon: Standing = [draw.demon, -173, -220, 1.12];
/**
 * Areas are given as x, y, width and height from the middle, with y growing upwards, while the
 * drawing counts downwards. The lantern painted at (-130, -330) thus has its area at (-130, 330).
 */
const clearingClues = clues(inClearing, [[draw.clearing, 0, 0]], {
  不明液体: [-226, -318, 210, 110],
  灯笼: [-130, 330, 130, 170],
  衣服: [20, -190, 210, 160],
  毛发: [156, -364, 150, 110],
  皮衣: [220, 200, 190, 360],
  项链: [236, -156, 120, 120],
});
const clearing = scene(2, 0.54, { ...draw.clearing, density: 0.9 }, [
  figure(
    demon,
    {
      daiji: { does: 'idle', mood: 'proud', eyes: null, facing: 'right' },
      daiji_01: { does: 'tremble', mood: 'evil', arms: ['hold', 'grab'] },
    },
    '动作',
    { density: 2.4 },
  ),
  clearingClues.nodes,
]);

/**
 * Hangs to the right of the door on both visits. The veiled and the bare statue share one spot and
 * one width, so showing one and hiding the other looks like pulling off the cloth.
 */
const guardian = node('钟馗像', { at: [292, 100], size: [170, 270] }, [
  pic('金光', draw.halo, 0, 20, 280, { ...bare, hidden: true, density: 0.7 }),
  pic('一半', draw.veiledStatue, 0, 0, 150, { look: 'paper' }),
  pic('全部', draw.statue, 0, 0, 150, { hidden: true }),
  here(-20, -190, { hidden: true }),
]);
/** The cottage from within: what the open door shows, and whatever stands in it. */
const atDoor = (number: number, outside: Child, inside: Child) =>
  scene(number, SCALE, { ...draw.cottage, density: 0.95 }, [
    pic('门开', draw.openDoor, 0, 0, undefined, { ...bare, hidden: true, density: 1 }, [outside]),
    pic('门关', draw.shutDoor, 0, 50, undefined, { ...bare, density: 1 }),
    guardian,
    inside,
  ]);
/**
 * What lies behind a visitor in the clue pictures. It repeats the cottage and the open door of
 * atDoor, so that a close-up matches the scene.
 */
const doorway = [
  [draw.cottage, 0, 0],
  [draw.openDoor, 0, 0],
] satisfies Parameters<typeof clues>[1];

/**
 * Used for the moving figure and for the still one in the clue pictures, so both stand in the same
 * place. The areas below do not follow it and have to be shifted by hand.
 */
const first: Standing = [draw.girl, 20, -330, 1.75];
const robberClues = clues(robber, [...doorway, still(first)], {
  衣服: [20, -150, 310, 310],
  毛发: [-108, 262, 130, 130],
  袖箭: [-196, -96, 150, 110],
  伤痕: [88, 100, 100, 110],
  项链: [20, -30, 110, 110],
});
/**
 * The shadow comes before the figure and so lies beneath her. The two robbery poses spread the
 * same bandit look, which keeps her bald and armed whether she is silent or talking.
 */
const firstVisit = atDoor(3, null, [
  node('女一', { hidden: true }, [
    pic('影子', draw.shadow, 20, -378, 280, bare),
    figure(first, {
      ...talks,
      daiji_qiangjie: { does: 'idle', ...draw.bandit },
      daiji_qiangjie说话: { does: 'talk', ...draw.bandit },
    }),
  ]),
  robberClues.nodes,
]);

const second: Standing = [draw.lady, -10, -330, 1.75];
/**
 * The missing shadow belongs to the background here, at y 384 counted downwards; the node in the
 * scene and the clue's area have -384 for the same spot.
 */
const ghostClues = clues(ghost, [...doorway, [draw.noShadow, -10, 384, 260], still(second)], {
  缝合印记: [-54, 80, 130, 140],
  针线包: [-156, -96, 130, 140],
  灯笼: [156, -130, 140, 210],
  衣服液体: [-30, -170, 110, 130],
  没有影子: [-10, -384, 280, 140],
});
/**
 * The captured demon is a child of the open door, so it can only be seen while the door stands
 * open. The unmasked demon and the apparition start hidden beside the visitor.
 */
const secondVisit = atDoor(4, pic('门特效', draw.captured, 0, 10, undefined, { ...bare, hidden: true, density: 0.9 }), [
  node('女二', { hidden: true }, [pic('没影', draw.noShadow, -10, -384, 260, bare), figure(second, talks)]),
  pic('鬼动作', draw.unmasked, -30, 40, 640, {
    hidden: true,
    density: 0.85,
    components: [use(Wobble, { rise: 14, seconds: 1.6 })],
  }),
  pic('钟馗显灵', draw.apparition, 0, 0, undefined, { ...bare, hidden: true, density: 0.7 }),
  ghostClues.nodes,
]);

/**
 * Starts hidden and at scale 0, so it needs both changed to be seen. The picture sits in a child,
 * which makes it grow out of the node's point low in the room.
 */
const sleep = scene(5, SCALE, { ...draw.bedside, density: 0.68 }, [
  node('鬼动作', { at: [0, -320], scale: 0, hidden: true }, [
    pic('鬼', draw.unmasked, -30, 60, 640, { density: 0.85 }),
  ]),
]);

const refusal = word('拒绝', { size: 120, color: C.blue });

/**
 * The robber's demand has a voice of its own. It is written after the spread, because the later of
 * two equal keys wins; placed before it, the line could fall back to her usual voice.
 */
export default bundle({
  severalScenes: true,
  prefabs: {
    'prefab/level': dialogueLevel(Level_310, {
      scenes: [woods, clearing, firstVisit, secondVisit, sleep],
      sets: [inClearing, robber, ghost],
      cards: [meanwhile('一时辰后'), node('重来', { hidden: true }, [goOn('点一下重来', -440)])],
      above: [
        either('ChooseBtn1', '同意', '拒绝'),
        either('ChooseBtn2', '同意', '拒绝'),
        lone('开门', C.jade),
        visited('草丛后面有什么', '能让她借宿吗'),
      ],
    }),
  },
  pictures: { ...clearingClues.pictures, ...robberClues.pictures, ...ghostClues.pictures },
  lines: {
    ...voiced(voices, { 主角: 'scholar', 女1: 'auntie', 女2: 'beauty', '': 'ghost' }),
    '女1/快把值钱的交出来。': ['boss', '快把值钱的交出来。', 0.8],
  },
  sounds: [
    ['bgm', '夜半'],
    ['女生尖叫', '尖叫'],
    '敲门声',
    '开门声',
    '关门',
    '恐怖转场',
    '女鬼笑',
    '男人惨叫',
    '成功',
    '道具被找到成功反馈',
  ],
  cover: photo(C.navy, draw.cover.svg),
  answer: solution(
    ['拨开草丛，找六处', ...clearingClues.cards],
    ['第一位身上找五处', ...robberClues.cards],
    ['拒绝她，再点“开门”', refusal],
    ['第二位身上找五处', ...ghostClues.cards],
    ['再拒绝，马上\n点门右边的钟馗像', refusal, draw.veiledStatue],
  ),
});
