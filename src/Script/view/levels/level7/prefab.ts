/*
 * Lays out the caption-spelling level: the wall of pictures, a row for slots, a grid for tiles,
 * and the two small prefabs that the level script copies at run time. One list of phrases feeds
 * the level data, the names of the pictures and the pauses, so the clue shown and the word
 * expected agree. The script finds its nodes through the refs, which go by name, so a node and its
 * ref must be renamed together.
 */
import { badge, C, card, key, slot } from '#art/kit/index.ts';
import { asset, bundle, click, jsonFile, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Button, Label, Layout } from '#engine';
import { TesselButton } from '#script/control/widgets/TesselButton.ts';
import { avoidOverlap, background, levelRoot, overTitle } from '#script/view/base/prefab.ts';
import { exhibits, type MemePhraseData, type Phrase } from './data.ts';
import { ban, cover, guard, memes, museum, name, solution, visitor } from './drawings.ts';
import { level7 } from './script.ts';
import { Answer_level7, answerNode_level7, HOME } from './tiles.ts';

const phrases = Object.keys(exhibits) as Phrase[];
/**
 * 1.4 is the pause in seconds that the script adds to the length of its verdict after a right
 * phrase; a phrase without an entry would get 3.
 */
const data: MemePhraseData = { Answer: phrases, SoundTime: Object.fromEntries(phrases.map((phrase) => [phrase, 1.4])) };

/**
 * The node bears the phrase as its name, because the script picks the clue by that name. The first
 * one starts visible, and the script switches among them afterwards.
 */
const exhibit = (phrase: Phrase) =>
  node(phrase, { hidden: phrase !== phrases[0] }, [
    pic('画', memes[phrase], 0, 0, 484, { look: 'bare', density: 1.4 }),
    pic('标签', card(60, 60, C.butter, 10), 0, -246, undefined, { size: [460, 60], look: 'paper' }),
    text('提示', exhibits[phrase], 0, -246, { size: 34, font: 'text' }),
  ]);
/**
 * A label must start exactly at HOME, since a tile offers only labels that lie within 0.01 of it.
 */
const letter = (name: string) => text(name, '', HOME.x, HOME.y, { size: 48, font: 'text' }, { scale: HOME.scale });
/**
 * One tile carries two labels, so that a doubled character can be tapped twice: label is offered
 * first and label1 after it, when label has left home. The badge starts hidden and the tile
 * switches it on while both are there.
 */
const tile = pic(
  'answerNode',
  key(C.paper),
  0,
  0,
  undefined,
  {
    size: [96, 108],
    look: 'bare',
    components: [
      use(answerNode_level7, { label: ref('./label', Label), label1: ref('./label1', Label), twice: ref('./twice') }),
      use(Button, { clicks: [click(ref('.'), answerNode_level7, 'OnClick')] }),
      use(TesselButton, { isScale: false }),
    ],
  },
  [letter('label1'), letter('label'), pic('twice', badge('×2'), 33, 38, 40, { look: 'bare', hidden: true })],
);
/**
 * Its width of 70 equals the SLOT by which the script widens the row. The label has opacity 0 but
 * still holds the character, which is how the script tells a free slot from a taken one.
 */
const blank = node(
  'Answer',
  {
    size: [70, 76],
    components: [
      use(Answer_level7, { label: ref('./Label', Label) }),
      use(Button, { clicks: [click(ref('.'), Answer_level7, 'OnClick')] }),
      use(TesselButton, { isScale: false }),
    ],
  },
  [
    pic('框', slot(120, 120), 0, 7, 66, { look: 'bare', density: 3 }),
    text('Label', '', 0, 0, { font: 'text' }, { opacity: 0 }),
  ],
);

const level = use(level7, {
  levelData: jsonFile('json/levelData', data),
  Title: ref('Title', Label),
  memes: ref('memes'),
  Answer: asset.prefab('prefab/Answer'),
  answerNode: asset.prefab('prefab/answerNode'),
  answerContent1: ref('answerContent1'),
  answerContent2: ref('answerContent2'),
});

/**
 * The grid fits 21 tiles, the script's POOL: seven across take 7 × 96 + 6 × 6 = 708, and three
 * rows take 3 × 108 + 2 × 8 = 340. Change the tile size, the gaps or POOL and the grid has to
 * follow. The keys of lines are the phrases themselves, as the script plays a sound by the phrase
 * that was spelled.
 */
export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [level],
      [
        background('展厅', museum, 900, { density: 1.25 }),
        avoidOverlap(pic('告示', ban, 0, -772, undefined, { look: 'bare' })),
        overTitle('匾', name),
        pic('保安', guard, -312, -92, 190),
        pic('观众', visitor, 318, -92, 190),
        node('memes', { at: [0, 268] }, phrases.map(exhibit)),
        text('Title', '', 0, 0, { font: 'text' }, { hidden: true }),
        node('answerContent1', { at: [0, -104], size: [280, 76], scale: 1.36, components: [use(Layout)] }),
        node('answerContent2', {
          at: [0, -446],
          size: [708, 340],
          components: [use(Layout, { kind: 'grid', gapX: 6, gapY: 8 })],
        }),
      ],
    ),
    'prefab/Answer': blank,
    'prefab/answerNode': tile,
  },
  lines: {
    吃瓜群众: ['auntie', '吃瓜群众！再来一块！'],
    我裂开了: ['lad', '我裂开了！有胶水吗？'],
    蓝瘦香菇: ['girl', '蓝瘦，香菇！'],
    笑出猪叫: ['man', '笑出猪叫！哼哼！'],
    鸭梨山大: ['man', '鸭梨山大！救命！'],
    糟糕糟糕: ['worker', '糟糕糟糕！我的蛋糕！'],
    下班变加班: ['boss', '下班变加班！'],
  },
  cover,
  answer: solution,
});
