import { Label, type Node } from '#engine';
import { StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { type Played, playBare, put } from './playing.ts';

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
