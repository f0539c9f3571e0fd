import { Component, type Node } from '#engine';
import { PopupMag } from '#script/control/PopupMag.ts';
import { byteDance, type HostTouch, type TtPoint } from '#script/control/platform/host.ts';
import { hostScreen } from '#script/control/platform/tt/hostScreen.ts';
import { TTAPI } from '#script/control/platform/tt/TTAPI.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';

/** Puts the game on the desktop. The host only does so inside its own touch event, so that one is listened to here. */
export class gameAdd extends Component {
  /** Where a touch closes the popup, and where it adds the game. */
  close!: Node;
  bt!: Node;

  override onEnable(): void {
    byteDance()?.onTouchEnd(this.touchBack);
  }
  override onDisable(): void {
    byteDance()?.offTouchEnd(this.touchBack);
    console.log('注销事件');
  }

  private readonly touchBack = ({ changedTouches: [touch] }: HostTouch<TtPoint>): void => {
    if (!touch) return;
    const point = hostScreen.toWorld(touch.screenX, touch.screenY);
    const [closes, adds] = [this.close.contains(point), this.bt.contains(point)];
    console.log('桌面坐标', point, closes, adds);
    if (closes) this.onClose();
    if (adds) this.addTubiao();
  };

  onClose(): void {
    PopupMag.instance.close(GameResourcesPath.gameAdd);
  }
  addTubiao(): void {
    TTAPI.addToZM();
  }
}
