import type { Vec2 } from '../../core/geometry.ts';
import type { Touches } from '../../core/touch.ts';
import type { HostTouch } from '../../host.ts';
import type { Room, Surface } from '../platform.ts';
import { fitScreen, type ScreenFit } from '../screen.ts';
import { host } from './host.ts';
import { screenCanvas } from './pixi.ts';

/** The canvas is the whole screen, and the world lies in the middle of the room on it. */
class HostSurface implements Surface {
  readonly canvas = screenCanvas;
  /** How many design units at its top the game leaves empty, in a world of this height. */
  headroom = (_height: number): number => 0;
  /** The world's lower left corner on the screen, and the size of a design unit. */
  private place = { x: 0, y: 0, scale: 1 };

  /** All of the screen; but where the notch or the host's own buttons would cover something, it begins lower. */
  room(): Room {
    const { screenWidth: width, screenHeight, pixelRatio, safeArea } = host.getSystemInfoSync();
    const menu = host.getMenuButtonLayout?.() ?? host.getMenuButtonBoundingClientRect?.();
    const covered = Math.max(safeArea?.top ?? 0, menu?.bottom ?? 0);
    const firstRow = (top: number): number => {
      const { height, scale } = fitScreen(width, screenHeight - top);
      return top + this.headroom(height) * scale;
    };
    let top = 0;
    while (firstRow(top) < covered) top++;
    return { width, height: screenHeight - top, pixelRatio };
  }

  lay({ width, height, scale }: ScreenFit) {
    const { screenWidth, screenHeight } = host.getSystemInfoSync();
    const room = this.room();
    const x = (screenWidth - width * scale) / 2;
    const y = screenHeight - (room.height + height * scale) / 2;
    this.place = { x, y: y + height * scale, scale };
    return { x: x / scale, y: y / scale, width: screenWidth / scale, height: screenHeight / scale };
  }

  /** Where a point of the screen lies in the world. */
  readonly toWorld = (screenX: number, screenY: number): Vec2 => {
    const { x, y, scale } = this.place;
    return { x: (screenX - x) / scale, y: (y - screenY) / scale };
  };

  listen(touches: Touches, resized: () => void, hiddenOrShown: () => void): void {
    const each =
      (act: 'down' | 'move' | 'up') =>
      ({ changedTouches }: HostTouch): void => {
        for (const finger of changedTouches) {
          const [left, top] = 'clientX' in finger ? [finger.clientX, finger.clientY] : [finger.screenX, finger.screenY];
          const { x, y } = this.toWorld(left, top);
          touches[act](x, y, finger.identifier);
        }
      };
    host.onTouchStart(each('down'));
    host.onTouchMove(each('move'));
    host.onTouchEnd(each('up'));
    host.onTouchCancel(({ changedTouches }) => {
      for (const { identifier } of changedTouches) touches.cancel(identifier);
    });
    host.onWindowResize?.(resized);
    host.onHide(() => {
      for (const { id } of touches.touches) touches.cancel(id); // nobody will tell when they are lifted
    });
    host.onShow(hiddenOrShown);
  }

  nextFrame(refresh: (now: number) => void): void {
    requestAnimationFrame(() => refresh(Date.now()));
  }
}

export const surface = new HostSurface();
