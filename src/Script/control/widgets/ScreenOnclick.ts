import { Component, type TouchEvent } from '#engine';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { MySoundMag } from '../MySoundMag.ts';
import { NodePoolMag } from '../NodePoolMag.ts';

/** A sparkle and a click wherever the player taps its node, which covers the screen. */
export class ScreenOnclick extends Component {
  override onEnable(): void {
    this.node.on('touchend', this.sparkle, this);
    this.node.on('touchcancel', this.sparkle, this);
  }
  override onDisable(): void {
    this.node.offOwner(this);
  }

  private sparkle({ touch }: TouchEvent): void {
    const node = NodePoolMag.instance.getNode('bt');
    MySoundMag.instance.playSound('sound/bttt', GameResourcesPath.gamebase);
    if (node) this.node.addChild(node).setWorldPosition(touch);
  }
}
