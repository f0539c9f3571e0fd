import { C, type Clip, emoji, filling, frame, groove, type Look, button as pill } from '#art/kit/index.ts';
import {
  type Art, button, type Child, click, limitSeconds, type NodeSpec, node, pic, ref, speech, spoken, use, type Values,
} from '#art/prefab/index.ts'; // biome-ignore format: a list
import { Mask, ProgressBar, Sprite, Widget } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { countdown, countdownRefs, levelRoot } from '#script/view/base/prefab.ts';
import type { Chore } from './chores.ts';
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
  /** What may happen to him on his way. */
  onWalker?: readonly Child[];
  /** On a screen wider than a phone's the whole room shows, between these margins. */
  wide?: { top: number; bottom: number };
  /** Close-ups, and whatever else lies over the screen. */
  over?: readonly Child[];
  /** What stands in the middle of the screen at first. */
  look?: number;
  values?: Values<L>;
}

/** How he looks, and what he holds, when he speaks of each chore: the `acts` of a `person`. */
export const says = <Name extends string>(finds: Record<Name, Partial<Look>>): Record<Name, Clip> =>
  Object.fromEntries(
    Object.entries(finds).map(([chore, look]) => [chore, { does: 'talk', ...(look as Partial<Look>) }]),
  ) as Record<Name, Clip>;

/** What he says of each chore, as the `lines` of a bundle: each within its seconds. */
export function remarks(voice: Parameters<typeof spoken>[0], chores: Record<string, Chore>) {
  const seconds = Object.fromEntries(Object.values(chores).map(([, line, seconds]) => [line, seconds]));
  return limitSeconds(spoken(voice, Object.keys(seconds)), seconds);
}

/** The prefab of a tidy-up: the room behind its window, the clock, his way home and the button that calls him. */
export function tidyUpLevel<L extends TidyUpLevel>(type: new () => L, room: Room<L>): NodeSpec {
  const { place, things, walker, onWalker = [], over = [], look = 0, values } = room;
  const judge = { ...room.judge, hidden: true };
  const height = 1334 - ABOVE - BELOW;
  const fill = (all: number) => use(Widget, { left: all, right: all, top: all, bottom: all });
  const wide = room.wide ? { top: room.wide.top - ABOVE, bottom: room.wide.bottom - BELOW } : null;
  const window = use(RoomWidget, { left: 8, right: 8, top: ABOVE, bottom: BELOW, ratio: ROOM.w / ROOM.h, wide });
  const painted = things.flat(9).filter((thing): thing is Child & object => !!thing && 'flat' in thing);
  const level: Values<TidyUpLevel> = {
    ...countdownRefs,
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
      node('房间', { at: [0, (BELOW - ABOVE) / 2], size: [734, height], components: [window] }, [
        node('showMask', { size: [734, height], components: [use(Mask), fill(0)] }, [
          node(
            'showImg',
            { at: [(-look * height) / ROOM.h, 0], size: [ROOM.w, ROOM.h], scale: height / ROOM.h, density: 1 },
            [
              node('布景', {}, [pic('底图', place, 0, 0, ROOM.w, {}, painted)]),
              ...things.flat(9).filter((thing) => !painted.includes(thing as Child & object)),
            ],
          ),
        ]),
        node('画框', { art: frame(), look: 'bare', size: [750, height + 16], components: [fill(-8)] }),
      ]),
      way(walker, onWalker),
      button('收拾好了', pill(C.red, 210, 92), 260, -588, 210, {
        label: '收拾好了',
        labelLook: { size: 40, color: C.white },
        clicks: click(ref('level'), type as new () => TidyUpLevel, 'NowCheck'),
        components: [use(SafeWidget, { bottom: 33 })],
      }),
      ...over,
      judge,
      speech(0, 0),
    ],
  );
}

/** He walks from the right end to his house at the left. */
const way = (walker: Art, onWalker: readonly Child[]): NodeSpec =>
  node('timeBar', { at: [-106, -588], size: [WAY, 60], components: [use(ProgressBar, { progress: 1, bar: ref('路', Sprite), length: WAY }), use(SafeWidget, { bottom: 49 })] }, [
    pic('路', filling(C.yellow), 0, 0, undefined, { size: [WAY, 30] }),
    pic('人', walker, WAY / 2, 26, 76, { z: 1 }, onWalker),
    pic('家', emoji('house'), -WAY / 2, 16, 90),
    pic('底', groove(), 0, 0, undefined, { size: [WAY, 30], z: -1 }),
  ]); // biome-ignore format: a tree
