import type { Touches } from '../../core/touch.ts';

/** Where a point of the page lies in the world. */
type ToWorld = (e: MouseEvent) => readonly [x: number, y: number];

/** Hands the fingers and the mouse on an element to the game, and the wheel beside it, too. */
export function listenToFingers(element: HTMLElement, touches: Touches, toWorld: ToWorld): void {
  /** Fingers that the element holds, so that a lost one is cancelled once. */
  const down = new Set<number>();
  const on = <K extends keyof HTMLElementEventMap>(type: K, fn: (e: HTMLElementEventMap[K]) => void): void =>
    element.addEventListener(type, fn);
  // Or the browser takes drags for itself. Others may have a rule of their own for all elements.
  element.style.setProperty('touch-action', 'none', 'important');

  on('pointerdown', (e) => {
    if (e.button !== 0) return;
    down.add(e.pointerId);
    touches.down(...toWorld(e), e.pointerId);
    element.setPointerCapture(e.pointerId);
  });
  on('pointermove', (e) => {
    if (down.has(e.pointerId)) touches.move(...toWorld(e), e.pointerId);
  });
  on('pointerup', (e) => {
    if (down.delete(e.pointerId)) touches.up(...toWorld(e), e.pointerId);
  });
  const lost = ({ pointerId }: { pointerId: number }): void => {
    if (down.delete(pointerId)) touches.cancel(pointerId);
  };
  on('pointercancel', lost);
  on('lostpointercapture', lost);
  // A page that comes back never hears that they were lifted.
  addEventListener('pagehide', () => down.forEach((pointerId) => void lost({ pointerId })));
  element.parentElement?.addEventListener('wheel', (e) => {
    e.preventDefault();
    touches.wheel(...toWorld(e), -e.deltaY, -e.deltaX, e.timeStamp / 1000, e.ctrlKey);
  });
  on('contextmenu', (e) => e.preventDefault());
}
