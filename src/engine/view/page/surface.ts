import type { Touches } from '../../core/touch.ts';
import type { Room, Surface } from '../platform.ts';
import type { ScreenFit } from '../screen.ts';
import { listenToFingers } from './fingers.ts';
import { overlay, placeOverlay } from './overlay.ts';

/** A canvas in an element, just as large as the world: what is left of the element shows around it. */
export class PageSurface implements Surface {
  readonly canvas = document.createElement('canvas');
  private scale = 1;

  constructor(private readonly parent: HTMLElement) {
    parent.append(this.canvas, overlay());
  }

  room(): Room {
    return { width: this.parent.clientWidth, height: this.parent.clientHeight, pixelRatio: devicePixelRatio };
  }

  lay(fit: ScreenFit) {
    const { width, height, scale } = fit;
    this.scale = scale;
    this.canvas.style.width = `${width * scale}px`;
    this.canvas.style.height = `${height * scale}px`;
    placeOverlay(this.canvas, fit);
    return { x: 0, y: 0, width, height };
  }

  listen(touches: Touches, resized: () => void, hiddenOrShown: () => void): void {
    listenToFingers(this.canvas, touches, (e) => {
      const box = this.canvas.getBoundingClientRect();
      return [(e.clientX - box.left) / this.scale, (box.bottom - e.clientY) / this.scale];
    });
    new ResizeObserver(resized).observe(this.parent);
    let ratio = devicePixelRatio;
    setInterval(() => {
      if (ratio !== (ratio = devicePixelRatio)) resized(); // no event tells for certain that the window is on another screen
    }, 500);
    document.addEventListener('visibilitychange', hiddenOrShown);
  }

  nextFrame(refresh: (now: number) => void): void {
    requestAnimationFrame(refresh);
  }
}
