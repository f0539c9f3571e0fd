/*
 * Builds the prefab of a memory level: a park table with a grid of cards, an old champion who
 * comments, and a notice for instructions and counts. A single hidden card serves as the pattern;
 * Level_38 copies it into the grid while playing and reaches the nodes through the names bound
 * here. The remarks feed both the commentator and the spoken lines, and the rounds travel as a
 * JSON file.
 */
import { C, card } from '#art/kit/index.ts';
import { bundle, drawn, jsonFile, node, pic, ref, speech, spoken, text, use } from '#art/prefab/index.ts';
import { Label, Layout, Sprite } from '#engine';
import { background, commentator, commented, levelRoot, livesCounter, person } from '#script/view/base/prefab.ts';
import { mapDatas, remarks } from './data.ts';
import * as d from './drawings.ts';
import { Level_38, LevelItem_38 } from './script.ts';

/**
 * Height shared by the table, the grid, the touch area and the start panel, so that they stay on
 * top of one another when it changes.
 */
const TABLE = -110;

const champion = commentator(
  node('大爷', { at: [-86, 262], size: [20, 20] }, [person('人', d.champion, -140, -150, { size: 0.8 })]),
  remarks,
  { longest: 13 },
);
/**
 * The names must match the children of itemNode below.
 */
const faces = use(LevelItem_38, {
  bg_Card: ref('./背'),
  bg_CardTrue: ref('./对'),
  bg_CardError: ref('./错'),
  tu_Sprite: ref('./图', Sprite),
});
/**
 * The start panel has no reference of its own: the script hides the parent of 倒数, so that label
 * must stay a direct child of the panel.
 */
const level = use(Level_38, {
  levelData: jsonFile('json/levelData', { mapDatas }),
  touchNode: ref('touchNode'),
  itemFather: ref('itemFather'),
  itemNode: ref('itemNode'),
  failLabel: ref('failLabel', Label),
  addCountBtn: ref('addCountBtn'),
  startCutDownLabel: ref('倒数', Label),
  gameCutDownLabel: ref('提示', Label),
  cutDownLabel: ref('秒', Label),
  lastCountLabel: ref('还差', Label),
  ...commented(champion),
});

/**
 * The grid is 568 wide because three cards of 176 and two gaps of 20 fill it: 528 + 40. 秒 and 还差
 * can share one spot since the script empties the one before it fills the other.
 */
export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [level],
      [
        background('公园', d.park),
        champion,
        pic('石桌', d.stoneTable, 0, TABLE, undefined, { look: 'bare', density: 1 }),
        pic('枸杞茶', d.flask, 270, 268, 62, { look: 'paper' }),
        node('itemFather', {
          at: [0, TABLE],
          size: [568, 568],
          components: [use(Layout, { kind: 'grid', gapX: 20, gapY: 20, fit: true })],
        }),
        node('touchNode', { at: [0, TABLE], size: [620, 620], hidden: true }),
        node('开场', { at: [0, TABLE] }, [
          text('规则', '记住哪几张牌有图案', 0, 170, { size: 52, color: C.butter }),
          text('倒数', '3', 0, -30, { size: 240, font: 'digits', color: C.white }),
        ]),
        pic('告示', card(), 0, -560, undefined, { size: [660, 104], look: 'paper' }, [
          text('提示', '大爷摆了五局，等你来破', -300, 0, { size: 42, font: 'text', align: 'left' }),
          text('秒', '', 248, 0, { size: 60, font: 'digits', color: C.jade }),
          text('还差', '', 248, 0, { size: 60, font: 'digits', color: C.jade }),
        ]),
        livesCounter(-40, true),
        node('itemNode', { size: [176, 176], hidden: true, components: [faces] }, [
          pic('背', d.back, 0, 0, undefined, { look: 'bare' }),
          pic('对', d.brightFace, 0, 0, undefined, { look: 'bare' }),
          pic('错', d.plainFace, 0, 0, undefined, { look: 'bare' }),
          node('图', { at: [0, 6], components: [use(Sprite)] }),
        ]),
        speech(0, 0),
      ],
    ),
  },
  pictures: Object.fromEntries(
    Object.entries(d.cards).map(([name, art]) => [`img/${name}`, drawn(art, 132, { look: 'bare' })]),
  ),
  sounds: [
    ['倒计时1', '点击按键'],
    ['倒计时2', '开始游戏'],
  ],
  lines: spoken('grandpa', Object.values(remarks)),
  cover: d.cover,
  answer: d.solution,
});
