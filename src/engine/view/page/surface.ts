import type { Touches } from '../../core/touch.ts';
import type { Room, Surface } from '../platform.ts';
import type { ScreenFit } from '../screen.ts';
import { listenToFingers } from './fingers.ts';
import { overlay, placeOverlay } from './overlay.ts';

/**
 * A canvas in an element as wide as the page. It is just as large as the world: what is left of the element shows around it.
 */
export class PageSurface implements Surface {
  readonly canvas = document.createElement('canvas');
  /** Of the world, in design units. */
  private width = 1;

  constructor(private readonly parent: HTMLElement) {
    parent.append(this.canvas, overlay());
  }

  room(): Room {
    return { width: this.parent.clientWidth, height: this.parent.clientHeight, pixelRatio: devicePixelRatio };
  }

  lay({ width, height, scale }: ScreenFit) {
    this.width = width;
    this.canvas.style.width = `${width * scale}px`;
    this.canvas.style.height = `${height * scale}px`;
    placeOverlay(this.canvas, scale);
    return { x: 0, y: 0, width, height };
  }

  listen(touches: Touches, resized: () => void, hiddenOrShown: () => void): void {
    listenToFingers(this.canvas, touches, (e) => {
      const box = this.canvas.getBoundingClientRect();
      const scale = box.width / this.width; // as it is seen: others may have enlarged the page
      // Browsers before 2024 leave that out of boxes, but not out of touches.
      const zoom = document.documentElement.clientWidth / this.parent.getBoundingClientRect().width;
      return [(e.clientX / zoom - box.left) / scale, (box.bottom - e.clientY / zoom) / scale];
    });
    new ResizeObserver(resized).observe(this.parent);
    let ratio = devicePixelRatio;
    // No event tells for certain that the window is on another screen.
    setInterval(() => {
      if (ratio === devicePixelRatio) return;
      ratio = devicePixelRatio;
      resized();
    }, 500);
    document.addEventListener('visibilitychange', hiddenOrShown);
  }

  nextFrame(refresh: (now: number) => void): void {
    requestAnimationFrame(refresh);
  }
}
