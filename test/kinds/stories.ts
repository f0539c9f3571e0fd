import { expect } from 'vitest';
import { Label, type Node } from '#engine';
import type { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClueSet } from '#script/view/kinds/DialogueClue/tables.ts';
import type { Chapter, ClueStory } from '#script/view/kinds/StoryScene/clues/ClueStory.ts';
import { StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import type { XrayScene } from '#script/view/kinds/Xray/XrayScene.ts';
import { finger, type Played, play, playBare, put, run, touch } from '../playing.ts';

/** A story in which nothing happens by itself. */
export class Tale extends StoryScene {
  begun = 0;
  protected override begin(): void {
    this.begun++;
  }
}

/** name: [x, y, width, height] */
export type Things = Record<string, readonly [x: number, y: number, width: number, height?: number]>;

/** A bare story: a picture of 1500 x 2668, half as large behind a window as large as the screen, with these things in it. */
export const stage = <T extends StoryScene>(
  type: new () => T,
  things: Things = {},
  values: Partial<T> | ((root: Node) => Partial<T>) = {},
): Played<T> =>
  playBare<StoryScene>(type, (root) => {
    const content = put(put(root, 'window', 0, 0, 750, 1334), 'content', 0, 0, 1500, 2668).setScale(0.5);
    for (const [name, place] of Object.entries(things)) put(content, name, ...place);
    const speakItem = put(root, 'speakItem');
    speakItem.anchorY = 0;
    put(speakItem, 'bg');
    put(speakItem, '文字').add(Label);
    const [tips, hei, alertSB] = [put(root, 'tips'), put(root, 'hei'), put(root, 'alertSB')];
    put(tips, '文字').add(Label);
    for (const node of [speakItem, tips, hei, alertSB]) node.active = false;
    return { content, speakItem, tips, hei, alertSB, ...(typeof values === 'function' ? values(root) : values) };
  }) as Played<T>;

/** A story of the game to which the player said yes so many seconds ago. */
export async function dared<L extends LevelGameBase>(id: number, seconds = 0.4): Promise<Played<L>> {
  const played = await play<L>(id);
  played.dare(true);
  expect(played.events.splice(0)).toEqual(['open choiceView']);
  run(seconds);
  return played;
}

/** Finds clues in the present scene, and closes what they show from near. */
export function findClues(level: StoryScene, ...clues: readonly string[]): void {
  for (const clue of clues) {
    touch(level, `${clue}X`);
    const page = level.alertTX?.active;
    if (!page && level.viewport.enabled) continue;
    run(1.1);
    finger({ x: 375, y: 667 });
    run(page ? 0.3 : 1.1);
  }
}
/** Solves the present chapter: who is who, and then what is wrong with them. */
export function solve(level: ClueStory): void {
  const { roles = [], clues, twins } = level.story[level.chapter - 1] as Chapter;
  for (const role of roles) touch(level, level.part(`roleProp/${role}`), role);
  findClues(level, ...Object.keys(clues).map((clue) => twins?.[clue]?.at(-1) ?? clue));
}

/** Drags an x-ray lens to each thing, and taps that. */
export function uncover(level: XrayScene, ...things: readonly string[]): void {
  for (const thing of things) {
    touch(level, 'maskItem', { x: 375, y: 300 }, thing);
    touch(level, thing);
  }
}

/** Seconds to wait, parts to touch, and sets of clues, of which each but the last is heard out. */
export type Course = readonly (number | string | ClueSet)[];
export function go(level: StoryScene, ...steps: Course): void {
  for (const step of steps) {
    if (typeof step === 'number') run(step);
    else if (typeof step === 'string') touch(level, step);
    else {
      const clues = Object.keys(step.clues).map((clue) => (step.within ? `${step.within}/${clue}` : clue));
      go(level, ...clues.flatMap((clue) => [2.3, clue]).slice(1));
    }
  }
}
