import { vi } from 'vitest';
import { game, Label, Node, type Vec2 } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import type { StoryScene } from '#script/view/StoryScene/StoryScene.ts';
import { enter, FRAME, realGame, run } from '../playing.ts';

export { run };

/** What the story tells the rest of the game, and when: "🔊 name", "open path", "restart". */
export interface Story<T extends StoryScene = StoryScene> {
  level: T;
  heard: string[];
  /** Answers the question whether the player dares. */
  dare(yes: boolean): void;
}

function listen(): Omit<Story, 'level'> {
  const heard: string[] = [];
  let asked: { sureFunc(): void; cancelFunc(): void } | undefined;
  game.world.touches.multiTouch = false;
  game.events.on(GameEventName.GAME_RESET_DEL, () => void heard.push('restart'));
  vi.spyOn(MySoundMag.instance, 'playSound').mockImplementation((path) => void heard.push(`🔊 ${path.slice(6)}`));
  vi.spyOn(MySoundMag.instance, 'playBGM').mockReturnValue();
  vi.spyOn(PopupMag.instance, 'open').mockImplementation((path, data) => {
    heard.push(`open ${path.slice(7)}`);
    asked = data as typeof asked;
  });
  const dare = (yes: boolean): void => (yes ? asked?.sureFunc() : asked?.cancelFunc());
  return { heard, dare };
}

/** A level as it is played, only undrawn and silent. */
export async function play<T extends StoryScene>(id: number): Promise<Story<T>> {
  realGame();
  const told = listen();
  const root = await enter(id);
  run(0.1);
  return { level: root.components[0] as T, ...told };
}

/** name: [x, y, width, height] */
export type Things = Record<string, readonly [x: number, y: number, width: number, height?: number]>;

/** A bare story: a picture of 1500 x 2668, half as large behind a window as large as the screen, with these things in it. */
export function stage<T extends StoryScene>(type: new () => T, things: Things = {}, values: Partial<T> = {}): Story<T> {
  game.reset();
  const told = listen();
  const put = (parent: Node, name: string, x = 0, y = 0, width = 0, height = width): Node =>
    parent.addChild(new Node(name).setPosition(x, y).setSize(width, height));
  const root = new Node('level').setPosition(375, 667).setSize(750, 1334);
  const content = put(put(root, 'window', 0, 0, 750, 1334), 'content', 0, 0, 1500, 2668).setScale(0.5);
  for (const [name, [x, y, width, height]] of Object.entries(things)) put(content, name, x, y, width, height);
  const speakItem = put(root, 'speakItem');
  speakItem.anchorY = 0;
  speakItem.active = false;
  put(speakItem, 'bg');
  put(speakItem, '文字').add(Label);
  const tips = put(root, 'tips');
  put(tips, '文字').add(Label);
  const [hei, alertSB] = [put(root, 'hei'), put(root, 'alertSB')];
  for (const node of [tips, hei, alertSB]) node.active = false;
  const level = root.add(type);
  level.give({ content, speakItem, tips, hei, alertSB, ...values });
  game.world.root.addChild(root);
  run(0.1);
  return { level, ...told };
}

/** Where a part of the story lies on the screen. */
const placeOf = (level: StoryScene, target: string | Vec2): Vec2 =>
  typeof target === 'string' ? level.part(target).toWorld() : target;

export function tap(level: StoryScene, part: string | Vec2): void {
  const { x, y } = placeOf(level, part);
  game.world.touches.down(x, y);
  run(0.05);
  game.world.touches.up(x, y);
  run(0.05);
}
/** A finger takes a part along these places and lets go over the last. */
export function drag(level: StoryScene, part: string, ...way: (string | Vec2)[]): void {
  const { touches } = game.world;
  const from = placeOf(level, part);
  touches.down(from.x, from.y);
  let at = from;
  for (const next of way) {
    at = placeOf(level, next);
    touches.move(at.x, at.y);
    game.step(FRAME);
  }
  touches.up(at.x, at.y);
  game.step(FRAME);
}
