import type { Label, Node, TouchEvent } from '#engine';
import type { FindTipEntry } from '../FindPicture/FindTipEntry.ts';
import { contentOf, MultiViewFind } from './MultiViewFind.ts';

/** Where in the picture the frame lies whenever it is brought out. */
export const FRAME_HOME = { x: 0, y: -270 };
/** So much larger a thing counts for a frame that moves. */
const REACH = 200;

/** Its magnifier is a frame that lies in the picture: a finger inside it moves the frame, and any other the picture. */
export class FrameFind extends MultiViewFind {
  levelData: FindTipEntry[] = [];
  /** The words of a panel, which is their parent, and the button that closes it. */
  daAnLabel!: Label;
  daAnCloseBtn!: Node;

  /** The frame, while it is out. */
  protected currCtrlNode: Node | null = null;

  override start(): void {
    super.start();
    this.daAnCloseBtn.on('touchend', () => void (this.panel.active = false));
  }

  protected get records(): readonly FindTipEntry[] {
    return this.levelData;
  }
  protected get panel(): Node {
    return this.daAnLabel.node.parent as Node;
  }

  protected magnify(frame: Node | null): void {
    this.currCtrlNode = frame;
    if (!frame) return;
    frame.setPosition(FRAME_HOME.x, FRAME_HOME.y);
    contentOf(frame).setPosition(0, 0);
    this.reveal(frame, frame.width);
  }

  override onTouchMove(e: TouchEvent): void {
    const frame = this.currCtrlNode;
    if (frame && this.currnetTouchs.length !== 2 && this.CheckInRect(e.touch, frame)) this.drag(frame, e);
    else super.onTouchMove(e);
  }
  private drag(frame: Node, { touch }: TouchEvent): void {
    const { showImg } = this;
    const content = contentOf(frame);
    const { x, y } = frame;
    frame.setPosition(x + touch.dx / showImg.scale, y + touch.dy / showImg.scale);
    this.viewport.keep(frame);
    content.setPosition(content.x + x - frame.x, content.y + y - frame.y);
    this.moveLength += Math.abs(touch.dx) + Math.abs(touch.dy);
    this.reveal(frame, REACH);
    this.frameMoved();
  }
  /** The frame has been dragged a step. */
  protected frameMoved(): void {}

  private reveal(frame: Node, pad: number): void {
    const middle = frame.toWorld();
    for (const thing of contentOf(frame).children) thing.active = this.CheckInRect(middle, thing, pad);
  }
}
