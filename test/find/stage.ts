import { vi } from 'vitest';
import { game, Label, Node, Sprite, type Vec2 } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import type { FindPicture } from '#script/view/FindPicture/FindPicture.ts';

export const FRAME = 1 / 58;
/** Lets time pass. */
export function run(seconds: number): void {
  for (let i = 0; i < Math.round(seconds / FRAME); i++) game.step(FRAME);
}

/** name: [x, y, width, height, 'answer' | 'thing'?]; hidden ones begin with "-" */
type Things = Record<string, readonly [x: number, y: number, size: number]>;

const put = (parent: Node, name: string, x = 0, y = 0, width = 0, height = width): Node =>
  parent.addChild(new Node(name).setPosition(x, y).setSize(width, height));

/** A level on a screen of 750 x 1334: a picture of 1400 x 1400 in a window of 700 x 700, with answers and plain things. */
export function stage<T extends FindPicture>(
  type: new () => T,
  { answers = {}, things = {}, ...values }: { answers?: Things; things?: Things } & Partial<T> = {},
): { level: T; picture: Node; opened: string[]; locks: boolean[] } {
  game.reset();
  game.world.touches.multiTouch = false;
  const opened: string[] = [];
  vi.spyOn(PopupMag.instance, 'open').mockImplementation((path) => void opened.push(path));
  const locks: boolean[] = [];
  game.events.on(GameEventName.LOCK_SCREEN, (on: boolean) => void locks.push(on));

  const root = new Node('level').setPosition(375, 667).setSize(750, 1334);
  const eventNode = put(root, 'eventNode', 0, 0, 700);
  const showMask = put(eventNode, 'showMask', 0, 0, 700);
  const showImg = put(showMask, 'showImg', 0, 0, 1400);
  for (const [name, [x, y, size]] of Object.entries(things)) put(showImg, name.replace(/\d$/, ''), x, y, size);
  for (const [name, [x, y, size]] of Object.entries(answers)) {
    put(put(showImg, name.replace(/\d$/, ''), x, y, size), 'Circle').active = false;
  }
  const bar = put(root, 'answerFather', 0, -500);
  const item = new Node('answerItem');
  put(item, 'iconSprite').add(Sprite);
  put(item, 'nameLabel').add(Label);
  const time = put(root, 'time').add(Label);
  put(time.node, '-5', 0, -10).add(Label);
  const level = root.add(type);
  level.give({ eventNode, showMask, showImg, answerFather: bar, answerItem: item, time, ...values });
  game.world.root.addChild(root);
  run(0.1);
  return { level, picture: showImg, opened, locks };
}

/** A finger on the screen: `from` the middle of the picture, moved by each of the steps and lifted. */
export function touch(at: Vec2, ...moves: readonly (readonly [dx: number, dy: number])[]): void {
  const touches = game.world.touches;
  let { x, y } = at;
  touches.down(x, y);
  for (const [dx, dy] of moves) {
    x += dx;
    y += dy;
    touches.move(x, y);
    game.step(FRAME);
  }
  touches.up(x, y);
}
