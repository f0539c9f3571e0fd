import { game, Label, Node, Sprite, type Vec2 } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import type { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import type { MultiViewFind } from '#script/view/kinds/MultiViewFind/MultiViewFind.ts';
import { act, finger, type Played, playBare, put } from '../playing.ts';

/** name: [x, y, size]; digits only tell apart what is called the same. */
type Things = Record<string, readonly [x: number, y: number, size: number]>;

/** A level on a screen of 750 x 1334: a picture of 1400 x 1400 in a window of 700 x 700, with answers and plain things. */
export function stage<T extends FindPicture>(
  type: new () => T,
  { answers = {}, things = {}, ...values }: { answers?: Things; things?: Things } & Partial<T> = {},
): Played<T> & { picture: Node; locks: boolean[] } {
  const locks: boolean[] = [];
  const played = playBare<FindPicture>(type, (root) => {
    game.events.on(GameEventName.LOCK_SCREEN, (on) => void locks.push(on));
    const eventNode = put(root, 'eventNode', 0, 0, 700);
    const showMask = put(eventNode, 'showMask', 0, 0, 700);
    const showImg = put(showMask, 'showImg', 0, 0, 1400);
    const lay = (all: Things): Node[] =>
      Object.entries(all).map(([name, place]) => put(showImg, name.replace(/\d$/, ''), ...place));
    lay(things);
    for (const answer of lay(answers)) put(answer, 'Circle').active = false;
    const answerItem = new Node('answerItem');
    put(answerItem, 'iconSprite').add(Sprite);
    put(answerItem, 'nameLabel').add(Label);
    const time = put(root, 'time').add(Label);
    put(time.node, '-5', 0, -10).add(Label);
    return {
      eventNode,
      showMask,
      showImg,
      answerFather: put(root, 'answerFather', 0, -500),
      answerItem,
      time,
      ...values,
    };
  }) as Played<T>;
  return { ...played, picture: played.level.showImg, locks };
}

/** Carries a magnifying glass over a thing, in small steps. */
export function slide(glass: Node, thing: Node): void {
  const [from, to] = [glass.toWorld(), thing.toWorld()];
  const along = (part: number): Vec2 => ({ x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part });
  finger(from, ...Array.from({ length: 40 }, (_, i) => along((i + 1) / 40)));
}
/** Looks at a thing through the glass of the level, and taps it there. */
export function inspect(level: FindPicture, thing: string | Node): void {
  const node = typeof thing === 'string' ? level.part(thing) : thing;
  slide((level.lens as Lens).node, node);
  finger(node.toWorld());
}
/** Takes up a prop that gives another view of the picture, and opens that view. */
export function lookWith(level: MultiViewFind, prop: string): void {
  act(level, prop, 0.5);
  finger(level.btnFather.child(prop));
}
