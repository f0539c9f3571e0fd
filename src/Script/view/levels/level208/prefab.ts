/*
 * Assembles the level: the room, the pictures, an empty list for the cards, and the templates from
 * which the script copies cards and lines. It also makes a tip picture for each round and names
 * the lines he speaks, which have to match the ones the script plays.
 */
import { bundle, caption, drawn, jsonFile, node, pic, ref, spoken, text, use } from '#art/prefab/index.ts';
import { background, countdown, countdownRefs, levelRoot } from '#script/view/base/prefab.ts';
import { CARD, rounds } from './data.ts';
import { cover, flatlet, illustrations, note, solution, thread, ticked } from './drawings.ts';
import { ItemNode_208, Level_208 } from './script.ts';

/**
 * The words reach the script as a JSON file made from rounds, so they are kept in one place.
 */
const level = use(Level_208, {
  ...countdownRefs,
  levelData: jsonFile('json/levelData', rounds),
  LineNode: ref('LineNode'),
  ItemNode: ref('ItemNode'),
  ItemList: ref('ItemList'),
  illustrations: ref('illustrations'),
  tipsNode: ref('tips'),
});
/**
 * The key becomes the node's name, by which the script shows it. Just the first entry starts out
 * visible, so 开场1 has to stay at the top of illustrations.
 */
const pictures = Object.entries(illustrations).map(([name, art], i) =>
  pic(name, art, 0, 210, undefined, { hidden: i > 0, look: 'rim' }),
);

/**
 * In a card the order counts: ItemBg covers the paper but must stay below ItemLabel, or the mark
 * would hide the word.
 */
export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [level],
      [
        background('家', flatlet, undefined, { density: 1.25 }),
        node('illustrations', { at: [0, -50], density: 1.4 }, pictures),
        node('ItemList'),
        caption(0, 350, { width: 420 }),
        ...countdown(),
        node('ItemNode', { size: CARD, hidden: true, components: [use(ItemNode_208)] }, [
          pic('纸', note, 0, 0, undefined, { look: 'paper' }),
          pic('ItemBg', ticked, 0, 0, undefined, { look: 'bare', hidden: true }),
          text('ItemLabel', '', 0, 3, { size: 50, font: 'text' }),
        ]),
        pic('LineNode', thread, 0, 0, undefined, { look: 'bare', anchor: [0, 0.5], hidden: true }),
      ],
    ),
  },
  pictures: {
    'tis/level208Tis_1': drawn(solution(rounds.Game1answerList), 556, { look: 'bare' }),
    'tis/level208Tis_2': drawn(solution(rounds.Game2answerList), 556, { look: 'bare' }),
  },
  lines: spoken('man', ['我快憋不住了', '你这不对吧', '哎呀搞错了', '这也太快了吧']),
  cover,
  answer: solution(rounds.Game1answerList),
});
