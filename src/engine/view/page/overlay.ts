let sheet: HTMLElement | null = null;

/**
 * Lies over the canvas and holds what only the browser can do. One of its pixels is a design unit. It has no size: night
 * modes give every element a colour, and it would cover the game.
 */
export function overlay(): HTMLElement {
  if (!sheet) {
    sheet = document.createElement('div');
    sheet.style.cssText = 'position:absolute;pointer-events:none;transform-origin:0 0';
  }
  return sheet;
}

/** Puts it where the canvas is. */
export function placeOverlay(canvas: HTMLElement, scale: number): void {
  const { style } = overlay();
  style.left = `${canvas.offsetLeft}px`;
  style.top = `${canvas.offsetTop}px`;
  style.transform = `scale(${scale})`;
}
