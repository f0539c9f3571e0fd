import { game, type Node, type TouchEvent, type Vec2 } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { FingerControl } from '#script/view/base/touch/FingerControl.ts';
import type { BrushType } from './TouchChachu.ts';
import { inWorkingBox } from './workingBox.ts';

declare module '#engine' {
  interface GameEvents {
    [GameEventName.TOUCH_CHA_MOVE1]: [name: string];
    [GameEventName.TOUCH_CHA_MOVE]: [brush: Vec2, type: BrushType, width: number, height: number];
    [GameEventName.TOUCH_CHA_UP]: [type: BrushType, name: string];
  }
}

/** An eraser to drag over a `TouchChachu`. It returns home when let go. */
export class TouchCha extends FingerControl {
  /** While the brush is around this node, each move tells `TOUCH_CHA_MOVE1`. */
  cha!: Node;
  /** The brush, a child of the tool: its size is that of what it erases. */
  guachu!: Node;
  type: BrushType = 2;
  /** The brush shows only while the tool is dragged. */
  isChang = false;

  protected override move({ touch }: TouchEvent): void {
    const { guachu } = this;
    if (this.isChang) guachu.opacity = 255;
    this.follow(touch);
    const at = guachu.toWorld();
    if (inWorkingBox(at, this.cha)) game.events.emit(GameEventName.TOUCH_CHA_MOVE1, this.node.name);
    game.events.emit(GameEventName.TOUCH_CHA_MOVE, at, this.type, guachu.width, guachu.height);
  }

  protected release(): void {
    this.goHome();
    game.events.emit(GameEventName.TOUCH_CHA_UP, this.type, this.node.name);
    if (this.isChang) this.guachu.opacity = 0;
  }
}
