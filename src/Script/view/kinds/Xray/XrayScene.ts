import type { Node, Touch } from '#engine';
import { shakeHead } from '#script/view/base/moves.ts';
import type { ViewportOptions } from '#script/view/base/PictureViewport.ts';
import type { UIJumpText } from '#script/view/base/UIJumpText.ts';
import { type Part, type Parts, StoryScene } from '../StoryScene/StoryScene.ts';
import { HandLens } from './HandLens.ts';

/** The name of everything that the lens sees through holds it. */
export const XRAY = '透视';

/** A story in which things are found with the lens: it shows what they hide, and a tap on it points that out. */
export abstract class XrayScene<Line extends string = string> extends StoryScene<Line> {
  maskItem!: Node;
  /** The ring to copy. */
  quan!: Node;
  /** The number on the screen. */
  font!: UIJumpText;

  override frightening = true;
  override view: ViewportOptions = { maxImageScale: 1.2 };
  /** What the scene scrolls by in a frame, over its scale, while the lens is held at its edge. */
  scrollStep = 4;

  lens!: HandLens;
  answerCount = 0;
  /** What can still be found; where two lie under the finger, the last is. */
  protected answerNodes: readonly Node[] = [];

  override onLoad(): void {
    super.onLoad();
    this.lens = new HandLens(this, this.maskItem, {
      scrollStep: this.scrollStep,
      moved: (touch) => this.moveMask(touch),
      tapped: (touch) => this.pointOut(touch),
    });
  }

  /** An answer was found, and has its ring. */
  protected abstract OnAnswer(answer: Node): void;
  /** A finger has moved the lens. */
  protected moveMask(_touch: Touch): void {}

  /** The children of the present scene whose names hold that. */
  protected named(sign: string): Node[] {
    return this.scene.children.filter(({ name }) => name.includes(sign));
  }
  /** From now on these can be found, once they are shown. */
  protected seek(answers: Parts): void {
    this.answerNodes = this.parts(answers);
  }
  /** A thing has no secret any more: it is the same inside the lens as outside. */
  protected runMaskImg(part: Part, ringed = false): void {
    const thing = this.part(part);
    const mask = thing.child('mask');
    const [secret] = mask.children as [Node];
    const [ordinary] = thing.child('maskx').children as [Node];
    secret.active = false;
    mask.addChild(ordinary.clone()).setPosition(secret.x, secret.y);
    if (ringed) this.ring(ordinary);
  }
  /** Draws the ring around a node. */
  protected ring(node: Node): void {
    const ring = node.addChild(this.quan.clone());
    ring.setPosition(0, 0).setSize(node.width * 1.1 + 40, node.height * 1.1 + 40).active = true;
  }

  private pointOut(touch: Touch): void {
    const hit = this.answerNodes.filter((node) => node.active && this.viewport.CheckInRect(touch, node)).pop();
    if (!hit) {
      this.maskItem.child('镜片').run(shakeHead());
      return;
    }
    this.answerNodes = this.answerNodes.filter((answer) => answer !== hit);
    this.runMaskImg(hit, true);
    this.OnAnswer(hit);
  }
}
