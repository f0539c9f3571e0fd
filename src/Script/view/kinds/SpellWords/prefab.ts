import { C, emoji, key } from '#art/kit/index.ts';
import {type Child, type NodeSpec, node, pic, ref, speech, text, use, type Values,
} from '#art/prefab/index.ts'; // biome-ignore format: a list
import { Label } from '#engine';
import { countdown, levelRoot, timed } from '#script/view/base/prefab.ts';
import { SafeWidget } from '#script/view/parts/SafeWidget.ts';
import { Announcer } from './Announcer.ts';
import type { IdiomGridData } from './IdiomGridData.ts';
import type { LinkGame } from './LinkGame.ts';
import { LinkGameItem } from './LinkGameItem.ts';

/** From one cell to the next, and what of it a finger must touch: one that cuts a corner does not catch the cell there. */
const PITCH = 128;
const TOUCHED = 110;
const MARGIN = 18;

interface Grid {
  levelData: IdiomGridData;
  /** Fills the screen, also that of a long phone. */
  place: Child;
  /** Stands above the grid, from the middle of its upper edge. */
  scene: readonly Child[];
  /** What comes to light with a word, named by it; in the scene. */
  sights: readonly NodeSpec[];
  /** Whoever says which word is to be found next, one of the scene: see `announcer`. */
  announcer?: NodeSpec;
}

/** The prefab of a level in which words are spelled in a grid. */
export function spellLevel(type: new () => LinkGame, levelNum: number, level: Grid): NodeSpec {
  const { levelData, place, scene, sights, announcer: speaker } = level;
  const rows = levelData.shuzi.map((row) => [...row]);
  const [w, h] = [PITCH * (rows[0]?.length ?? 0), PITCH * rows.length];
  const values: Values<LinkGame> = {
    levelNum,
    levelData,
    ...timed,
    layout: ref('layout'),
    sights: ref('sights'),
    ...(speaker && { announcer: ref(speaker, Announcer) }),
  };
  const cell = (character: string, column: number, row: number): NodeSpec =>
    node(
      character,
      {
        at: [(column + 0.5) * PITCH - w / 2, h / 2 - (row + 0.5) * PITCH],
        size: [TOUCHED, TOUCHED],
        is: [use(LinkGameItem, { bg: ref('./bg'), character })],
      },
      [
        pic('bg', key(), 0, 0, undefined, { size: [PITCH - 8, PITCH - 8], look: 'paper' }),
        text('zi', character, 0, 8, { size: 74, font: 'text' }),
      ],
    );
  const bottom = -667 + MARGIN;
  return levelRoot(
    [use(type, values)],
    [
      place,
      ...countdown(),
      node('桌', { size: [750, 1334], is: [use(SafeWidget, { bottom: 0 })] }, [
        node('景', { at: [0, bottom + h] }, [
          ...scene,
          node(
            'sights',
            {},
            sights.map((sight) => ({ ...sight, hidden: true })),
          ),
        ]),
        node(
          'layout',
          { at: [0, bottom + h / 2], size: [w, h] },
          rows.flatMap((row, y) => row.map((character, x) => cell(character, x, y))),
        ),
      ]),
    ],
  );
}

/** Somebody who says at a tap which word is to be found. His bubbles hang at (x, y) above his middle. */
export function announcer(who: NodeSpec, x: number, y: number, words: { idle: string; refuses: string }): NodeSpec {
  const [width, height] = [330, 96];
  const bubble = (name: string, hidden: boolean, inside: readonly Child[], say = ''): NodeSpec => {
    const { children, ...balloon } = speech(0, 0, { name, words: say, width, height, fontSize: 38, hidden });
    return { ...balloon, children: [...children, ...inside] };
  };
  const ear = pic('喇叭', emoji('speaker-high-volume'), -104, 92, 64, { look: 'bare' });
  return {
    ...who,
    is: [...(who.is ?? []), use(Announcer, { looks: ref('听令'), playSoundTime: ref('playSoundTime', Label) })],
    children: [
      ...who.children,
      node('听令', { at: [x, y] }, [
        bubble('showSprite', false, [], words.idle),
        bubble('playFlag', true, [
          ear,
          text('playSoundTime', '0.0', 36, 92, { size: 54, font: 'digits', color: C.orange }),
        ]),
        bubble('别急', true, [], words.refuses),
      ]),
    ],
  };
}
