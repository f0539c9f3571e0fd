import {
  badge,
  C,
  type Clip,
  emoji,
  filling,
  fit,
  frame,
  groove,
  type Look,
  mix,
  button as pill,
  rect,
  word,
} from '#art/kit/index.ts';
import {
  type Art, button, type Child, click, type NodeSpec, node, pic, ref, speech, use, type Values,
} from '#art/prefab/index.ts'; // biome-ignore format: a list
import { Mask, ProgressBar, Sprite, Widget } from '#engine';
import { countdown, levelRoot, timed } from '#script/view/base/prefab.ts';
import { SafeWidget } from '#script/view/parts/SafeWidget.ts';
import { RoomWidget } from './RoomWidget.ts';
import type { TidyUpLevel } from './TidyUpLevel.ts';

/** The room in its own units; a phone shows half of its width. */
export const ROOM = { w: 2400, h: 1500 };
/** What the screen keeps for clock and buttons above and below the room. */
const ABOVE = 235;
const BELOW = 165;
const WAY = 426;

interface Room<L extends TidyUpLevel> {
  /** The backdrop, as large as `ROOM`. */
  place: Art;
  /** Furniture (`flat`) and whatever the script names, the hindmost first. */
  things: readonly Child[];
  /** Whoever comes home: a `person`. */
  judge: NodeSpec;
  /** The same person on his way. */
  walker: Art;
  /** What stands in the middle of the screen at first. */
  look?: number;
  values?: Values<L>;
}

/** How he looks, and what he holds, when he speaks of each chore: the `acts` of a `person`. */
export const says = <Name extends string>(finds: Record<Name, Partial<Look>>): Record<Name, Clip> =>
  Object.fromEntries(
    Object.entries(finds).map(([chore, look]) => [chore, { does: 'talk', ...(look as Partial<Look>) }]),
  ) as Record<Name, Clip>;

/** The answer as a list in two columns that the hint popup shows whole: every chore in order, and its thing. */
export function checklist(...steps: readonly (readonly [words: string, thing: Art])[]): Art {
  const [width, height] = [556, 470];
  const rows = Math.ceil(steps.length / 2);
  const [w, h] = [width / 2, height / rows];
  const entries = steps.flatMap(([words, thing], i) => {
    const [x, y] = [Math.floor(i / rows) * w, (i % rows) * h];
    const label = word(words, { font: 'text', size: 23, gap: 0.3 });
    const wide = Math.min(label.w, w - 96);
    return [
      rect(x + 3, y + 3, w - 6, h - 6, C.white, 14),
      rect(x + 7, y + 7, 78, h - 14, '#dff1fb', 11),
      fit(thing, x + 48, y + h / 2 + 2, 64, h - 26),
      fit(badge(`${i + 1}`), x + 18, y + 17, 36, 30),
      fit(label, x + 88 + (w - 94) / 2, y + h / 2, wide, h - 12),
    ];
  });
  return mix(width, height, ...entries);
}

/** The prefab of a tidy-up: the room behind its window, the clock, his way home and the button that calls him. */
export function tidyUpLevel<L extends TidyUpLevel>(type: new () => L, levelNum: number, room: Room<L>): NodeSpec {
  const { place, things, walker, look = 0, values } = room;
  const judge = { ...room.judge, hidden: true };
  const height = 1334 - ABOVE - BELOW;
  const fill = (all: number) => use(Widget, { left: all, right: all, top: all, bottom: all });
  const window = use(RoomWidget, { left: 8, right: 8, top: ABOVE, bottom: BELOW, ratio: ROOM.w / ROOM.h });
  const painted = things.flat(9).filter((thing): thing is Child & object => !!thing && 'flat' in thing);
  const level: Values<TidyUpLevel> = {
    levelNum,
    ...timed,
    eventNode: ref('showMask'),
    showMask: ref('showMask'),
    showImg: ref('showImg'),
    timeBar: ref('timeBar', ProgressBar),
    wuDaLang: ref(judge),
    speakItem: ref('speakItem'),
  };
  return levelRoot(
    [use(type, { ...level, ...values } as Values<L>)],
    [
      ...countdown(),
      node('房间', { at: [0, (BELOW - ABOVE) / 2], size: [734, height], is: [window] }, [
        node('showMask', { size: [734, height], is: [use(Mask), fill(0)] }, [
          node(
            'showImg',
            { at: [(-look * height) / ROOM.h, 0], size: [ROOM.w, ROOM.h], scale: height / ROOM.h, density: 1 },
            [
              node('布景', {}, [pic('底图', place, 0, 0, ROOM.w, {}, painted)]),
              ...things.flat(9).filter((thing) => !painted.includes(thing as Child & object)),
            ],
          ),
        ]),
        node('画框', { art: frame(), look: 'bare', size: [750, height + 16], is: [fill(-8)] }),
      ]),
      way(walker),
      button('收拾好了', pill(C.red, 210, 92), 260, -588, 210, {
        label: '收拾好了',
        labelLook: { size: 40, color: C.white },
        clicks: click(ref('level'), type as new () => TidyUpLevel, 'NowCheck'),
        is: [use(SafeWidget, { bottom: 33 })],
      }),
      judge,
      speech(0, 0),
    ],
  );
}

/** He walks from the right end to his house at the left. */
const way = (walker: Art): NodeSpec =>
  node('timeBar', { at: [-106, -588], size: [WAY, 60], is: [use(ProgressBar, { progress: 1, bar: ref('路', Sprite), length: WAY }), use(SafeWidget, { bottom: 49 })] }, [
    pic('路', filling(C.yellow), 0, 0, undefined, { size: [WAY, 30] }),
    pic('人', walker, WAY / 2, 26, 76),
    pic('家', emoji('house'), -WAY / 2, 16, 90),
    pic('底', groove(), 0, 0, undefined, { size: [WAY, 30], z: -1 }),
  ]); // biome-ignore format: a tree
