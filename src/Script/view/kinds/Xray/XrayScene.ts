import { distance, fadeTo, type Node, remove, type Touch, wait } from '#engine';
import { shakeHead, startle } from '#script/view/base/moves.ts';
import type { ViewForm } from '#script/view/base/PictureViewport.ts';
import type { UIJumpText } from '#script/view/base/UIJumpText.ts';
import { type Part, type Parts, StoryScene } from '../StoryScene/StoryScene.ts';
import { HandLens } from './HandLens.ts';

/** The name of everything that the lens sees through holds it. */
export const XRAY = '透视';
/** So long a secret lies open when it is found: while somebody has a word for it. */
const EXPOSED = 2.5;
/** So near on the screen the lens feels a secret. */
const SENSES = 230;

/** A story in which things are found with the lens: it shows what they hide, and a tap on it points that out. */
export abstract class XrayScene<Line extends string = string> extends StoryScene<Line> {
  maskItem!: Node;
  /** The ring to copy. */
  quan!: Node;
  /** The number on the screen. */
  font!: UIJumpText;

  override frightening = true;
  override view: ViewForm = { maxImageScale: 1.2 };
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
    this.schedule(this.senseSecrets, 1.2);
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
  /** A thing has no secret any more: after a last look at that, it is the same inside the lens as outside. */
  protected runMaskImg(part: Part, ringed = false): void {
    const thing = this.part(part);
    const mask = thing.child('mask');
    const [secret] = mask.children as [Node];
    const [ordinary] = thing.child('maskx').children as [Node];
    if (thing.shown) this.expose(thing, secret);
    secret.active = false;
    mask.addChild(ordinary.clone()).setPosition(secret.x, secret.y);
    if (ringed) this.ring(ordinary);
  }
  /** Draws the ring around a node. */
  protected ring(node: Node): void {
    const ring = node.addChild(this.quan.clone());
    ring.setPosition(0, 0).setSize(node.width * 1.1 + 40, node.height * 1.1 + 40).active = true;
  }
  private expose(thing: Node, secret: Node): void {
    const copy = thing.addChild(secret.clone()).setPosition(0, 0);
    copy.run(wait(EXPOSED), fadeTo(0.5, 0), remove());
  }

  /** The glass beats near a secret. */
  private senseSecrets(): void {
    const { maskItem } = this;
    const isNear = (answer: Node): boolean => answer.shown && distance(answer.toWorld(), maskItem.toWorld()) < SENSES;
    if (maskItem.shown && !this.decided && this.answerNodes.some(isNear)) maskItem.child('镜片').run(startle());
  }
  /** Who has seen through a thing may tap it when the lens has gone on: he is told how it is done. */
  protected override onFinger(touch: Touch): void {
    const isHit = (answer: Node): boolean => answer.shown && this.viewport.CheckInRect(touch, answer);
    if (this.maskItem.shown && this.answerNodes.some(isHit)) this.note('把放大镜拖到它上面，再点一下');
    else super.onFinger(touch);
  }

  private pointOut(touch: Touch): void {
    const hit = this.answerNodes.findLast((answer) => answer.active && this.viewport.CheckInRect(touch, answer));
    if (!hit) {
      this.maskItem.child('镜片').run(shakeHead());
      return;
    }
    this.answerNodes = this.answerNodes.filter((answer) => answer !== hit);
    this.runMaskImg(hit, true);
    this.OnAnswer(hit);
  }
}
