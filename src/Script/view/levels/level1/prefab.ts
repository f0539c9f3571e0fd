/*
 * Puts the lantern fair together: the tree of the level, the armatures, the sounds, the spoken
 * lines and the data file. Nearly everything hangs on the answers' characters as names. For a
 * riddle, `level1` first looks for a node of that name in `aniContent`, then for the armature that
 * `answerList` gives, and otherwise writes 口 on the stage. The riddles supply the keys of the
 * tables and lines, so a new one needs a clue here or in `moving`, and a lantern to hang on.
 */
import { C, card, emoji, puppet } from '#art/kit/index.ts';
import { actor, bundle, jsonFile, lineLengths, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Skeleton } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { background, levelRoot } from '#script/view/base/prefab.ts';
import { riddles } from './data.ts';
import * as d from './drawings.ts';
import { level1 } from './script.ts';

/**
 * With the eight answers they make twelve characters, one for each hook. `initGame` writes the
 * i-th character into the i-th child of `answerContent`, so the number of hooks must keep up with
 * both lists.
 */
const decoys = ['呆', '闪', '叶', '囚'];
/**
 * Only a clue in `moving` is named as an armature: 困 leads to "ani/困", while 咬 has its clue ready
 * as a node below.
 */
const answerList = Object.fromEntries(Object.keys(riddles).map((key) => [key, key in d.moving ? key : '']));
const rocks = (turn: number, seconds: number, rise = 0) => ({ components: [use(Wobble, { turn, seconds, rise })] });

/**
 * A node must bear the name of its answer, or `showClue` will not find it. It is moved to the
 * stage when its turn comes, not copied, and is destroyed with the rest of the stage once the
 * riddle is solved.
 */
const clues = [
  node('咬', { hidden: true }, [
    pic('朋友', d.bitten, 104, 20, 180, rocks(5, 0.3)),
    actor('口', puppet(d.biter, { dong: 'pulse' }), -84, -16, 236),
  ]),
  node('吵', { hidden: true }, [
    pic('邻居', d.deafened, 136, 10, 150, rocks(9, 0.5)),
    pic('口', d.shouter, -80, -10, 270, rocks(3, 0.25)),
  ]),
  node('问', { hidden: true }, [
    pic('门框', d.gate, 0, 10, 390),
    pic('口', d.asker, -4, -50, 150, rocks(6, 2)),
    pic('问号', d.why, 50, 70, 90, rocks(10, 1.2, 8)),
    pic('问号', d.why, -180, 20, 110, rocks(10, 1.5, 8)),
    pic('问号', d.why, 210, 60, 120, rocks(10, 1.7, 8)),
  ]),
  node('叹', { hidden: true }, [
    pic('日历', d.monday, 124, 20, 150, { turn: 6 }),
    pic('口', d.sigher, -80, -14, 250, rocks(2, 2.4, 8)),
  ]),
];
/**
 * Three rows of four: x is -267, -89, 89 or 267, and y is -302, -444 or -586. For i = 6 that gives
 * (89, -444).
 */
const hooks = Array.from({ length: 12 }, (_, i) => [(i % 4) * 178 - 267, -302 - Math.floor(i / 4) * 142] as const);
const lanterns = hooks.map(([x, y]) => pic('灯笼', d.lantern, x, y, 150, { look: 'bare' }));
/**
 * The holders share the lanterns' places but are nodes of their own. A dragged character raises
 * its holder's zIndex within `answerContent`, and the lanterns stay behind in the tree.
 */
const holders = hooks.map((at, i) => node(`灯${i}`, { at }));
/**
 * Comes after the holders in `answerContent`, because the characters are dealt out to the first
 * children by index. Being in there, it also disappears with them when the parade starts.
 */
const howTo = pic('说明', card(440, 62, C.wine, 24), 0, -36, 440, { look: 'paper' }, [
  text('字', '把谜底拖到月亮上', -24, 0, { size: 38, font: 'text', color: C.butter }),
  pic('手指', emoji('backhand-index-pointing-down-light'), 172, -12, 76, rocks(0, 0.9, 12)),
]);
const level = use(level1, {
  levelData: jsonFile('json/levelData', { answerList, soundTime: lineLengths(), answerShow: riddles }),
  decoys,
  answerContent: ref('answerContent'),
  gameContent: ref('gameContent'),
  aniContent: ref('aniContent'),
  answerShowContent: ref('answerShowContent'),
  textPrefab: ref('textPrefab'),
  aniPrefab: ref('aniPrefab'),
});

/**
 * The dragon waits at x 930: it is 900 wide, so its left edge is at 480, beyond the root's edge at
 * 375. The spoken lines lose their line break; `replace` takes out only the first, which is enough
 * for riddles of two lines.
 */
export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [level],
      [
        background('灯会', d.fair, 900, { density: 1.25 }),
        pic('answerShowContent', d.slip, 0, -144, 620, { look: 'paper' }, [
          text('谜面', '', 10, 0, { size: 42, font: 'text', lineHeight: 52 }),
        ]),
        node('gameContent', { at: [0, 180], size: [400, 400] }),
        lanterns,
        node('answerContent', {}, [holders, howTo]),
        node('aniContent', {}, clues),
        node('gameOverAni', { at: [930, -20], hidden: true }, [
          pic('龙', d.dragon, 0, 140, 900, { density: 1.25, ...rocks(3, 0.5) }),
        ]),
        node('textPrefab', { size: [150, 130], hidden: true }, [
          text('字', '口', 0, 5, { size: 80, font: 'text', color: C.wine, outline: [3, C.paper] }),
        ]),
        node('aniPrefab', { hidden: true, components: [use(Skeleton)] }),
      ],
    ),
  },
  armatures: Object.fromEntries(
    Object.entries(d.moving).map(([key, [art, dong]]) => [
      `ani/${key}`,
      { puppet: puppet(art, { dong }), height: art.h },
    ]),
  ),
  sounds: [
    ['level1/成功', '成功'],
    ['level1/错误', '错误'],
    ['bgm', '舞狮'],
  ],
  lines: Object.fromEntries(Object.entries(riddles).map(([key, words]) => [key, ['boy', words.replace('\n', '')]])),
  texts: { text: decoys },
  cover: d.cover,
  answer: d.solution,
});
