import { game, instantiate, type Node, type Prefab, type TouchEvent, type Vec2 } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { NodePoolMag } from '#script/control/NodePoolMag.ts';
import { Cells } from '#script/view/base/erase/Cells.ts';
import { FingerControl } from '#script/view/base/touch/FingerControl.ts';
import { trace } from '#script/view/base/trace.ts';
import { inWorkingBox } from './workingBox.ts';

/** Seconds that must lie between two dabs. */
const PAUSE = 0.05;
/** With fewer cells left the area counts as covered: a small one does from the start. */
const FEW = 200;

declare module '#engine' {
  interface GameEvents {
    [GameEventName.TOUCH_TUMO_MOVE]: [control: TouchTuMo];
    [GameEventName.TOUCH_TUMO_UP]: [control: TouchTuMo, covered: boolean];
  }
}

/** A brush to drag that dabs an area. It tells `TOUCH_TUMO_MOVE`, and when let go `TOUCH_TUMO_UP`: is the area covered? */
export class TouchTuMo extends FingerControl {
  /** A dab; it covers the cells inside its rectangle. */
  tumo!: Prefab;
  /** The area, which gets the dabs as its children. */
  tumoTag!: Node;
  /** The brush's tip; it shows while the tool is dragged. */
  tumopos!: Node;
  /** The tip spins while it paints. */
  isRotion = false;
  /** All dabs lie on the area's middle line. */
  isChangY = false;

  private cells: Cells | null = null;
  private painting = false;
  private dabbedAt = Number.NEGATIVE_INFINITY;

  override start(): void {
    super.start();
    NodePoolMag.instance.createNodeCount(this.tumo.path, 5, this.tumo);
    this.scheduleOnce(this.resetTumo, 0.1);
  }
  override onDestroy(): void {
    super.onDestroy();
    NodePoolMag.instance.clearNode(this.tumo.path);
  }
  override update(): void {
    if (this.painting && this.isRotion) this.tumopos.angle += 5;
  }

  /** Measures anew; the dabs stay. */
  resetTumo(): void {
    this.cells = new Cells(this.tumoTag, 'middle');
  }
  /** Where it is now becomes its home. */
  settingLoca(): void {
    this.makeHome();
  }

  protected override keeps({ type }: TouchEvent): boolean {
    return type === 'touchstart' || type === 'touchmove';
  }

  protected override move({ touch }: TouchEvent): void {
    this.tumopos.opacity = 255;
    this.follow(touch);
    const at = this.tumopos.toWorld();
    if (!inWorkingBox(at, this.tumoTag)) return;
    this.painting = true;
    if (this.world.time - this.dabbedAt > PAUSE) this.dab(at);
    game.events.emit(GameEventName.TOUCH_TUMO_MOVE, this);
  }
  private dab(at: Vec2): void {
    const { x, y } = this.tumoTag.toLocal(at);
    const dab = NodePoolMag.instance.getNode(this.tumo.path) ?? instantiate(this.tumo);
    this.tumoTag.addChild(dab.setPosition(x, this.isChangY ? 0 : y));
    this.cells?.takeRect(dab.toWorld(), dab.width, dab.height);
    this.dabbedAt = this.world.time;
  }

  protected release(): void {
    this.tumopos.opacity = 0;
    this.painting = false;
    this.goHome();
    const covered = this.cells !== null && this.cells.left < FEW;
    if (covered) trace('涂抹成功');
    game.events.emit(GameEventName.TOUCH_TUMO_UP, this, covered);
  }
}
