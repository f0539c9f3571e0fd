import { C, word } from '#art/kit/index.ts';
import { type Child, jsonFile, type NodeSpec, node, pic, ref, use, type Values } from '#art/prefab/index.ts';
import { Label } from '#engine';
import { levelRoot } from '#script/view/base/prefab.ts';
import { fill } from '#script/view/parts/prefab.ts';
import { type Pieces, pieceFile } from './CharCombineRecord.ts';
import type { Level_28 } from './Level_28.ts';

interface Table {
  pieces: Pieces;
  /** The colour of each, and how it is made of its two parts. */
  looks: Record<string, readonly [color: string, build?: 'beside' | 'below']>;
  /** What lies on the table at first, and where. */
  lying: Record<string, readonly [x: number, y: number]>;
  /** Behind the pieces, with "chengNode" and "chengLabel" in it. */
  scene: readonly Child[];
  /** Before them, hidden: "eggdg" and "endLabel". */
  ending: readonly Child[];
}

/** The prefab of a level in which pieces of characters are joined, taken apart and weighed. */
export function joinLevel(type: new () => Level_28, levelNum: number, table: Table): NodeSpec {
  const { pieces, looks, lying, scene, ending } = table;
  const values: Values<Level_28> = {
    levelNum,
    levelData: jsonFile('json/levelData', pieceFile(pieces)),
    eventNode: ref('eventNode'),
    ziFather: ref('ziFather'),
    itemCloneBaseFather: ref('itemCloneBaseFather'),
    chengNode: ref('chengNode'),
    chengLabel: ref('chengLabel', Label),
    endLabel: ref('endLabel'),
    eggdg: ref('eggdg'),
  };
  /** As large as a square of 100. What is made of others holds these hidden, where they stand in it. */
  const piece = (name: string, x = 0, y = 0, hidden = false): NodeSpec => {
    const [color = C.ink, build] = looks[name] ?? [];
    const [first, second] = pieces[name]?.combination ?? [];
    const [dx, dy] = build === 'beside' ? [-42, 0] : [0, 42];
    return pic(name, word(name, { font: 'text', color, weight: 3 }), x, y, 100, { hidden }, [
      first !== undefined && piece(first, dx, dy, true),
      second !== undefined && piece(second, -dx, -dy, true),
    ]);
  };
  const inPlay = Object.entries(lying).map(([name, at]) => piece(name, ...at));
  const toCopy = Object.keys(pieces).map((name) => piece(name));
  return levelRoot(
    [use(type, values)],
    [
      ...scene,
      node('ziFather', { at: [0, -290], size: [360, 270], scale: 1.5 }, inPlay),
      node('itemCloneBaseFather', { hidden: true }, toCopy),
      ...ending,
      node('eventNode', { size: [750, 1334], is: [fill()] }),
    ],
  );
}
