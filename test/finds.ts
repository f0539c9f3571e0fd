import { game, Label, Node, Sprite, type Vec2 } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { finger, type Played, playBare, put } from './playing.ts';

/** name: [x, y, size]; digits only tell apart what is called the same. */
type Things = Record<string, readonly [x: number, y: number, size: number]>;

/** A level on a screen of 750 x 1334: a picture of 1400 x 1400 in a window of 700 x 700, with answers and plain things. */
export function stage<T extends FindPicture>(
  type: new () => T,
  { answers = {}, things = {}, ...values }: { answers?: Things; things?: Things } & Partial<T> = {},
): Played<T> & { picture: Node; locks: boolean[] } {
  const locks: boolean[] = [];
  const played = playBare<FindPicture>(type, (root) => {
    game.events.on(GameEventName.LOCK_SCREEN, (on: boolean) => void locks.push(on));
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

/** A finger comes down on a point of the screen, is moved by each of the steps and lifted. */
export function swipe({ x, y }: Vec2, ...steps: readonly (readonly [dx: number, dy: number])[]): void {
  const move = ([dx, dy]: readonly [number, number]): Vec2 => ({ x: (x += dx), y: (y += dy) });
  finger({ x, y }, ...steps.map(move));
}
