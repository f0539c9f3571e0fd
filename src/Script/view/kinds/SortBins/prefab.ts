import { C, fit, mix, type Part, rect, word } from '#art/kit/index.ts';
import { type Art, type Child, jsonFile, type NodeSpec, node, pic, ref, speech, text, use } from '#art/prefab/index.ts';
import { Label, Widget } from '#engine';
import { levelRoot, livesCounter } from '#script/view/base/prefab.ts';
import type { Level_9 } from './Level_9.ts';
import { LevelItem_9 } from './LevelItem_9.ts';

export interface Bin {
  name: string;
  words: readonly string[];
  /** What it looks like, around the point at which it takes a word. */
  shows: readonly Child[];
}

interface Depot {
  scene: readonly Child[];
  /** They stand side by side at the height `binsAt`. */
  bins: readonly Bin[];
  binsAt: number;
  /** Where the lowest row of words travels, and the step to the next. */
  lane: { bottom: number; step: number };
  /** What a word is written on; it is stretched. */
  tile: Art;
}

/** The prefab of words to sort: its scene, the bins and the lane. */
export function sortLevel(type: new () => Level_9, { scene, bins, binsAt, lane, tile }: Depot): NodeSpec {
  const top = bins.map(({ words }) => words);
  const height = lane.step * Math.max(...top.map(({ length }) => length));
  const level = use(type, {
    levelData: jsonFile('json/levelData', { top }),
    itemFather: ref('itemFather'),
    baseItem: ref('baseItem'),
    endItemFather: ref('endItemFather'),
    failLabel: ref('failLabel', Label),
  });
  const stood = ({ name, shows }: Bin, i: number) =>
    node(name, { at: [((i + 0.5) / bins.length - 0.5) * 730, 0], size: [100, 100] }, shows);
  const travels = use(LevelItem_9, { label: ref('./字', Label) });
  return levelRoot(
    [level],
    [
      ...scene,
      node('endItemFather', { at: [0, binsAt] }, bins.map(stood)),
      node('itemFather', {
        at: [0, lane.bottom + height / 2],
        size: [750, height],
        components: [use(Widget, { left: 0, right: 0 })],
      }),
      pic(
        'baseItem',
        tile,
        0,
        0,
        undefined,
        { size: [tile.w, tile.h], hidden: true, look: 'paper', components: [travels] },
        [text('字', '', 0, -6, { size: 36, font: 'text' })],
      ),
      livesCounter(),
      speech(0, 0),
    ],
  );
}

/** The answer picture: a column for each bin, with its sign above its words. */
export function answerPage<Name extends string>(
  bins: Record<Name, Pick<Bin, 'words'>>,
  sign: (name: Name) => Art,
): Art {
  const names = Object.keys(bins) as Name[];
  const step = 556 / names.length;
  const column = (name: Name, i: number): (Part | string)[] => {
    const x = (i + 0.5) * step;
    return [
      rect(i * step + 3, 0, step - 6, 470, C.white, 16),
      fit(sign(name), x, 62, 110, 110),
      ...bins[name].words.map((words, k): Part => [word(words, { size: 30, font: 'text' }), x, 160 + k * 66]),
    ];
  };
  return mix(556, 470, ...names.flatMap(column));
}
