import { Label } from '#engine';
import type { StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { type Played, playBare, put } from '../../playing.ts';

/** name: [x, y, width, height] */
export type Things = Record<string, readonly [x: number, y: number, width: number, height?: number]>;

/** A bare story: a picture of 1500 x 2668, half as large behind a window as large as the screen, with these things in it. */
export const stage = <T extends StoryScene>(
  type: new () => T,
  things: Things = {},
  values: Partial<T> = {},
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
    return { content, speakItem, tips, hei, alertSB, ...values };
  }) as Played<T>;
