import type { ScreenFit } from '../screen.ts';

let sheet: HTMLElement | null = null;

/** Lies over the canvas and holds what only the browser can do. One of its pixels is a design unit. */
export function overlay(): HTMLElement {
  if (!sheet) {
    sheet = document.createElement('div');
    sheet.style.cssText = 'position:absolute;pointer-events:none;transform-origin:0 0;overflow:hidden';
  }
  return sheet;
}

/** Puts it where the canvas is. */
export function placeOverlay(canvas: HTMLElement, { width, height, scale }: ScreenFit): void {
  const { style } = overlay();
  style.left = `${canvas.offsetLeft}px`;
  style.top = `${canvas.offsetTop}px`;
  style.width = `${width}px`;
  style.height = `${height}px`;
  style.transform = `scale(${scale})`;
}
