import { Slider } from '#script/view/base/Slider.ts';
import type { Story } from './data.ts';

/** Gives what plays a sound, though at most once a second. */
export function scraping(story: Story, sound: string): () => void {
  let quietUntil = 0;
  return () => {
    if (story.world.time < quietUntil) return;
    quietUntil = story.world.time + 1;
    story.PlaySound(sound);
  };
}

interface Snap {
  /** Hears whether it goes to the left anchor. */
  snapped?(left: boolean): void;
  /** Let go while the scene is locked, it stays where it is. */
  freezes?: boolean;
}

/** A heavy thing that is pushed between two anchors, and snaps to the nearer one. */
export function slide(
  story: Story,
  part: string,
  anchors: readonly [left: string, right: string],
  scrape: () => void,
  { snapped, freezes }: Snap = {},
): void {
  const node = story.part(part);
  const [left, right] = anchors.map((name) => story.part(`pointNode/${name}`).x - node.x) as [number, number];
  const slider: Slider = node.add(Slider, {
    range: [left, right],
    when: () => !story.busy,
    released: (at: number) => {
      if (freezes && story.busy) return;
      const isLeft = at < (left + right) / 2;
      slider.slideTo(isLeft ? left : right, 0.1);
      snapped?.(isLeft);
    },
  });
  node.on('touchmove', () => story.busy || scrape());
}
