import type { Node } from '#engine';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { Popup } from '#script/view/popup/Popup.ts';
import { byteDance, type HostTouch } from '../platform/host.ts';
import { TTAPI } from '../platform/tt/TTAPI.ts';

/** Puts the game on the desktop. The host only does so inside its own touch event, so that one is listened to here. */
export class gameAdd extends Popup {
  override readonly path = GameResourcesPath.gameAdd;
  closeBt!: Node;
  bt!: Node;

  override onEnable(): void {
    byteDance()?.onTouchEnd(this.touchBack);
  }
  override onDisable(): void {
    byteDance()?.offTouchEnd(this.touchBack);
  }

  private readonly touchBack = ({ changedTouches: [touch] }: HostTouch): void => {
    if (!touch) return;
    const point = TTAPI.worldPoint(touch.screenX, touch.screenY);
    if (this.closeBt.contains(point)) this.onClose();
    if (this.bt.contains(point)) TTAPI.addToZM();
  };
}
