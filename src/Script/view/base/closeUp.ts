import { call, type Node, wait } from '#engine';
import { fadeIn, fadeOut, showOnly } from './moves.ts';

/**
 * Opens a page to look at closely: one of those in `pages`, which has a "bg" and a "group". A tap closes it, though not in
 * its first seconds if it `stays`.
 */
export function closeUp(pages: Node, name: string, closed: () => void = () => {}, stays = 0): void {
  showOnly(pages.child('group'), name);
  fadeIn(pages, 0.2);
  const close = (): void => {
    fadeOut(pages, 0.2);
    closed();
  };
  pages.run(
    wait(stays),
    call(() => void pages.child('bg').once('touchend', close)),
  );
}
