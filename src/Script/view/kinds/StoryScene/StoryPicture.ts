import { call, moveTo, type Node, Skeleton, scaleTo, wait } from '#engine';
import { openCloseUp } from '#script/view/base/closeUp.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { fadeIn, fadeOut, showNow, showOnly } from '#script/view/base/moves.ts';

/** A node of the story, or its name or path. */
export type Part = Node | string;
export type Parts = Part | readonly Part[];

/** What is seen of a story: who and what is in its picture, how they look, and what covers them. */
export abstract class StoryPicture extends LevelGameBase {
  /** The picture with everybody and everything in it. Its parent is the window through which it is seen. */
  content!: Node;
  /** Where parts are looked for first. */
  scene!: Node;
  /** Pages to look at closely: "bg" closes them, "group" holds them by name. */
  alertTX: Node | null = null;
  /** Black over everything. */
  hei: Node | null = null;

  override onLoad(): void {
    super.onLoad();
    this.scene = this.content;
  }

  /** The node of that name or path: in the present scene, or else in the picture, or else in the level. */
  part(part: Part): Node {
    if (typeof part !== 'string') return part;
    return this.scene.find(part) ?? this.content.find(part) ?? this.node.child(part);
  }
  parts(parts: Parts): Node[] {
    return [parts].flat().map((part) => this.part(part));
  }
  /** Goes on in another scene of the picture. */
  enter(scene: string): void {
    this.scene.active = this.scene === this.content;
    this.scene = this.content.child(scene);
    this.scene.active = true;
  }

  show(parts: Parts, seconds = 0.2): void {
    for (const part of this.parts(parts)) fadeIn(part, seconds);
  }
  hide(parts: Parts, seconds = 0.2): void {
    for (const part of this.parts(parts)) fadeOut(part, seconds);
  }
  /** Takes parts away at once. */
  remove(...parts: Part[]): void {
    for (const node of this.parts(parts)) node.active = false;
  }
  /** Shows one of a part's children, by its name or place, instead of the others. */
  setState(part: Part, which: string | number): void {
    showOnly(this.part(part), which);
  }
  /** The first doll in a part. */
  doll(who: Part): Skeleton {
    return this.part(who).all(Skeleton)[0] as Skeleton;
  }
  /** Dolls go on in another clip. */
  playClip(who: Parts, clip: string): void {
    for (const node of this.parts(who)) node.all(Skeleton)[0]?.play(clip, 0);
  }
  /** A part jumps into the player's face. */
  pop(part: Part): void {
    const node = this.part(part);
    const { scale } = node;
    showNow(node);
    node.scale = scale * 0.2;
    node.run(scaleTo(0.2, scale));
  }
  /** Something changes while the screen is black: after so many seconds, when it begins to get light again. */
  inTheDark(change: () => void, seconds = 0.5, fade = 0.2): void {
    const { hei } = this;
    if (hei) this.show(hei, fade);
    this.scheduleOnce(() => {
      if (hei) this.hide(hei, fade);
      change();
    }, seconds);
  }

  /** Moves the view, usually to the middle of the picture. */
  look(x = 0, y = 0, seconds = 0.5): void {
    this.content.run(moveTo(seconds, x, y));
  }
  /** Sets the view at once, usually to the middle of the picture at its usual size. */
  resetView(x = 0, y = 0, scale = 0.5): void {
    this.content.setPosition(x, y).setScale(scale);
  }
  /** Opens a page to look at closely. A tap closes it, though not in its first seconds if it `stays`. */
  page(name: string, { stays = 0, closed = () => {} } = {}): void {
    const pages = this.alertTX as Node;
    openCloseUp(pages, name, closed, stays);
    const sign = pages.find('继续');
    if (!sign) return;
    sign.active = false;
    pages.run(
      wait(stays),
      call(() => this.show(sign)),
    );
  }
}
