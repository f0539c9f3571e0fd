/*
 * Builds the level in which wrong characters are hunted on a till slip. The shop, address, wishes
 * and thanks are printed here character by character, while the dishes are empty rows that the
 * script fills from `ziJson` when the level starts. The order of the rows in the column and of the
 * sections in the data must agree with the script, which finds the first dish by its index.
 */
import { bundle, jsonFile, type NodeSpec, node, pic, ref, spoken, text, use } from '#art/prefab/index.ts';
import { avoidOverlap } from '#script/view/base/prefab.ts';
import { corrections } from '#script/view/kinds/TypoHunt/drawings.ts';
import {
  backdrop,
  cells,
  clockAndCount,
  column,
  copied,
  counted,
  group,
  hunting,
  huntRoot,
  listed,
  type Pen,
  placed,
  reading,
  scrolling,
  VIEW,
} from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { asShown, sectionsFile } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';
import { dishes, printed, remarks } from './data.ts';
import { barcode, courier, cover, dashes, landing, promise, receipt } from './drawings.ts';
import { Level_155 } from './script.ts';

/**
 * One pen for the printed rows and for the cells the script writes with, so both kinds of text
 * match.
 */
const till: Pen = { w: 84, h: 84, size: 58 };

/** A row that is printed already, its lines centred or from the left; `more` is room below them. */
function row(name: string, lines: readonly string[], { centred = false, more = 0 } = {}): NodeSpec {
  // One line makes a row of 84 + 32 = 116; with `more` at 100 it is 216.
  const height = lines.length * till.h + 32 + more;
  const lineAt = (words: string, k: number): NodeSpec => {
    // Counts the characters as they are shown, not as written in the data. Four of them centred
    // start at -168, while -336 is the left edge of eight cells of 84.
    const left = centred ? (-asShown(words).length * till.w) / 2 : -336;
    // Lines go down from the top, 16 below the edge. A single line in a row of 116 lands at 0; in
    // one of 216 it lands at 50, which leaves the foot free for the barcode.
    const at = [0, height / 2 - 16 - (k + 0.5) * till.h] as const;
    return node(
      `group${k + 1}`,
      { at },
      placed(words, till, (i) => [left + (i + 0.5) * till.w, 0]),
    );
  };
  return node(name, { size: [VIEW.w, height] }, [
    lines.map(lineAt),
    more
      ? pic('条码', barcode, 0, (more - height) / 2, undefined, { look: 'bare' })
      : pic('虚线', dashes, 0, -height / 2, undefined, { look: 'bare' }),
  ]);
}
/**
 * The script looks up "group", "count" and "piece" by these names. The hidden one is the pattern
 * it copies for the second dish and those after it.
 */
const dish = (name: string, hidden = false): NodeSpec =>
  node(name, { size: [VIEW.w, 100], hidden }, [
    group('group', -336, -8),
    text('count', '', 116, -8, { size: 42, font: 'text', align: 'left' }),
    text('piece', '', 326, -8, { size: 42, font: 'text', align: 'right' }),
  ]);

const reader = reading(courier, 240, remarks, { mood: 'wronged' });
/**
 * The two empty sections stand for the shop and the address, so that the first dish has index 2
 * both in the data and among the rows.
 */
const level = use(Level_155, {
  ...hunting({ reader }),
  ...counted,
  ...listed,
  ...copied,
  ziJson: jsonFile('json/ziJson', sectionsFile([[], [], ...dishes])),
  muneItem: ref('muneItem'),
});
const scene = [
  backdrop('楼道', landing),
  avoidOverlap(pic('袋子', promise, 0, -740, undefined, { look: 'bare' })),
  reader,
  pic('小票', receipt, 0, VIEW.y, undefined, { look: 'paper' }),
];

/**
 * The pattern row stays outside the column, or it would count as a row of the slip. The answer
 * lists the texts in the order in which the slip is read.
 */
export default bundle({
  prefabs: {
    'prefab/level': huntRoot(level, { scene, reader }, clockAndCount(), [
      scrolling(
        column({}, [
          row('店名', printed.shop, { centred: true }),
          row('地址', printed.address),
          dish('第一道'),
          row('备注', printed.wishes),
          row('结尾', printed.thanks, { centred: true, more: 100 }),
        ]),
      ),
      dish('muneItem', true),
      cells(till),
    ]),
  },
  lines: spoken('lad', Object.values(remarks)),
  cover,
  answer: corrections([...printed.shop, ...printed.address, ...dishes.flat(), ...printed.wishes, ...printed.thanks]),
});
