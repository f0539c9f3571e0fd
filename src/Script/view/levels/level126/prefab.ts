/*
 * Builds the typo hunt from one marked-up list, which yields the shown words, the right words and
 * the answer sheet. Level_126 copies the three small prefabs at start: a row for each list entry,
 * a word for each of its texts, and the tail once at the end. They go into the scrolling content
 * node.
 */
import { C, stamp } from '#art/kit/index.ts';
import { asset, bundle, jsonFile, node, pic, ref, spoken, text, use, VIDEO_TIME } from '#art/prefab/index.ts';
import { Layout, Mask, ScrollView } from '#engine';
import { corrections } from '#script/view/kinds/TypoHunt/drawings.ts';
import {
  backdrop,
  clockAndCount,
  counted,
  hunting,
  huntRoot,
  reading,
  VIEW,
} from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { asRight, asShown } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';
import { list, remarks } from './data.ts';
import { clipboard, cover, hall, rule, wife } from './drawings.ts';
import { Level_126 } from './script.ts';

/**
 * One reader serves the hunting options, the scene and the root, so all three mean the same
 * figure.
 */
const reader = reading(wife, -260, remarks, { mood: 'furious' });
/**
 * Both tables come from the same rows in the same order, because the level pairs words by
 * position. The row 新鲜, 波{菠}菜, 6元 gives 菠菜 in originWord and 波菜 in showWord.
 */
const level = use(Level_126, {
  ...hunting({ reader }),
  ...counted,
  levelJsonData: jsonFile('json/levelJsonData', {
    originWord: list.map((row) => row.map(asRight)),
    showWord: list.map((row) => row.map(asShown)),
  }),
  showMask: ref('showMask'),
  showImg: ref('showImg'),
  scrollContent: ref('content'),
  wordNode: asset.prefab('prefab/word'),
  wordLayoutNode: asset.prefab('prefab/wordLayout'),
  wordTailNode: asset.prefab('prefab/wordTail'),
});
/**
 * The mask has the clipboard's own size, 740 by 920; on start the level scales showImg to fit
 * inside it.
 */
const scene = [
  backdrop('门厅', hall),
  reader,
  node('showMask', { at: [0, -216], size: [740, 920] }, [
    pic('showImg', clipboard, 0, 0, undefined, { look: 'paper', density: 1.5 }),
  ]),
];

/**
 * The content hangs by its top edge from the top of the view, so it grows downwards as rows come
 * in. Level_126 finds "wordLay" and "money" by name. The total in the tail is plain text:
 * 6+800+25+18+300+999+2+30+60+9 = 2249, so it must be changed along with any price.
 */
export default bundle({
  prefabs: {
    'prefab/level': huntRoot(level, { scene, reader }, clockAndCount(VIDEO_TIME), [
      node(
        '清单',
        {
          at: [0, VIEW.y],
          size: [VIEW.w, VIEW.h],
          components: [use(Mask), use(ScrollView, { content: ref('content') })],
        },
        [
          node('content', {
            at: [0, VIEW.h / 2],
            size: [VIEW.w, VIEW.h],
            anchor: [0.5, 1],
            components: [use(Layout, { kind: 'column', fit: true, top: 10 })],
          }),
        ],
      ),
    ]),
    'prefab/word': text('word', '', 0, 0, { size: 56, font: 'text', lineHeight: 90 }),
    'prefab/wordLayout': node('row', { size: [VIEW.w, 112] }, [
      pic('线', rule, 0, -52, undefined, { look: 'bare' }),
      node('wordLay', {
        at: [-326, 0],
        anchor: [0, 0.5],
        components: [use(Layout, { kind: 'row', fit: true, gapX: 30 })],
      }),
      text('money', '', 330, 0, { size: 46, font: 'text', color: C.blue, align: 'right' }),
    ]),
    'prefab/wordTail': node('tail', { size: [VIEW.w, 190] }, [
      text('合计', '合计2249元\n请老婆大人报销', -110, 0, { size: 50, color: C.navy }),
      pic('章', stamp('驳回'), 210, 0, 200, { look: 'bare', turn: -12 }),
    ]),
  },
  lines: spoken('wife', Object.values(remarks)),
  cover,
  answer: corrections(list.flat()),
});
