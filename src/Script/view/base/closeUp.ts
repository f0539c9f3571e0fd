import { call, type Node, scaleTo, wait } from '#engine';
import { fadeIn, fadeOut, showOnly } from './moves.ts';

/**
 * Opens a page to look at closely: one of those in `pages`, which has a "bg" and a "group". A tap closes it, though not in
 * its first seconds if it `stays`.
 */
export function openCloseUp(pages: Node, name: string, closed: () => void = () => {}, stays = 0): void {
  const group = pages.child('group');
  showOnly(group, group.child(name).name);
  const bg = pages.child('bg');
  bg.off('touchend', undefined, openCloseUp); // of a page that was open until now
  pages.stop();
  fadeIn(pages, 0.2);
  const close = (): void => {
    fadeOut(pages, 0.2);
    closed();
  };
  pages.run(
    wait(stays),
    call(() => void bg.once('touchend', close, openCloseUp)),
  );
}

/** How a page of `growCloseUp` opens, and what closing it does. */
export interface CloseUpOptions {
  /** The overlay's child that grows, by its place or name. */
  page?: number | string;
  /** The scale that it grows to; its own without one. */
  to?: number;
  /** 0 is there at once. */
  seconds?: number;
  /** A tap has closed it: the moment to find what it showed. */
  closed?: () => void;
}

/** Shows an overlay at once, and a page in it grows from nothing. A tap anywhere on it hides both. Open already, it stays so. */
export function growCloseUp(overlay: Node, { page = 1, to, seconds = 0.5, closed }: CloseUpOptions = {}): void {
  if (overlay.active) return;
  const grown = typeof page === 'string' ? overlay.child(page) : overlay.children[page];
  if (!grown) throw new Error(`"${overlay.name}" has no child ${page}`);
  const own = grown.scale;
  overlay.active = grown.active = true;
  const growing = grown.setScale(0).run(scaleTo(seconds, to ?? own));
  overlay.once('touchend', () => {
    growing.stop();
    grown.setScale(own);
    overlay.active = grown.active = false;
    closed?.();
  });
}
