import type { Node, Touch, TouchEvent, Vec2 } from '#engine';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { shake } from '#script/view/base/moves.ts';
import { ClickType, cover, PictureViewport, type ViewportOptions } from '#script/view/base/PictureViewport.ts';
import { ChildMoveEvent } from './ChildMoveEvent.ts';
import { Prop, type PropRule } from './Prop.ts';

/** A touch that ends farther from its start is no tap on a thing. */
const TAP_REACH = 10;

/**
 * What fingers can do in a find level: move and zoom the picture, and drag and tap things in it. Every touch passes through
 * a method that a level may override.
 */
export abstract class PictureLevel extends LevelGameBase {
  /** Takes the touches of the picture that lies in it. */
  eventNode!: Node;
  /** The window, and the picture behind it. */
  showMask!: Node;
  showImg!: Node;
  /** How large the picture can be made. */
  maxImageScale = 2;
  /** How else its viewport differs from the usual. */
  view: ViewportOptions & { maxImageScale?: never } = { fit: 'width' };
  /** Seconds in which a carried prop that was of no use flies home, and in which it takes no touches. */
  fliesHome = 0.25;
  propCooldown = 0;

  /** The uuids of what taps on the picture pass over: found answers, props, buttons. */
  clickNodeArray: string[] = [];
  /** Where each prop stood at first, by its uuid. */
  startPosMap: Record<string, Vec2> = {};
  /** How far the prop that was taken last has been dragged on the screen. */
  childeMoveLength = 0;

  private madeViewport?: PictureViewport;
  private readonly propOf = new Map<Node, Prop>();
  private readonly pressOf = new Map<Node, (finger: Vec2) => void>();

  override onEnable(): void {
    super.onEnable();
    this.viewport.enabled = true;
  }
  override onDisable(): void {
    super.onDisable();
    this.viewport.enabled = false;
  }

  /** The child of the picture with that name, or else a child of the level. */
  part(name: string): Node {
    return this.showImg.find(name) ?? this.node.child(name);
  }

  // ---- The picture

  /** Moves and zooms the picture. */
  get viewport(): PictureViewport {
    const { showImg: picture, showMask: mask, maxImageScale, view } = this;
    this.madeViewport ??= this.eventNode.add(PictureViewport, { picture, mask, listener: this, ...view });
    this.madeViewport.maxImageScale = maxImageScale; // a script may change it at any time
    return this.madeViewport;
  }
  /** What the fingers are doing: one of `ClickType`. */
  get clickType(): number {
    return this.viewport.clickType;
  }
  set clickType(mode: number) {
    this.viewport.clickType = mode;
  }
  /** How small the picture can be made. */
  get minImageScale(): number {
    return this.viewport.minImageScale;
  }
  set minImageScale(scale: number) {
    this.viewport.minImageScale = scale;
  }
  /** The fingers on the picture. */
  get currnetTouchs(): Touch[] {
    return this.viewport.currnetTouchs;
  }
  set currnetTouchs(touches: Touch[]) {
    this.viewport.currnetTouchs = touches;
  }
  /** How far they have come. */
  get moveLength(): number {
    return this.viewport.moveLength;
  }
  set moveLength(travel: number) {
    this.viewport.moveLength = travel;
  }

  onTouchStart(e: TouchEvent): void {
    this.viewport.onTouchStart(e);
  }
  onTouchMove(e: TouchEvent): void {
    this.viewport.onTouchMove(e);
  }
  onTouchUp(e: TouchEvent): void {
    this.viewport.onTouchUp(e);
  }
  _onMouseWheel(e: TouchEvent): void {
    this.viewport._onMouseWheel(e);
  }

  /** Keeps a node over the whole of its parent. */
  CheckChildPos(node: Node): void {
    cover(node);
  }
  /** Is a point of the screen in the node's box, made larger by `pad`? */
  CheckInRect(point: Vec2, node: Node, pad = 0): boolean {
    return this.viewport.CheckInRect(point, node, pad);
  }
  /** Do the boxes of two nodes touch? */
  CheckNodeRect(a: Node, b: Node): boolean {
    return this.viewport.CheckNodeRect(a, b);
  }
  /** Stops what a node is doing, and makes it tremble. */
  Shake(node: Node): void {
    node.stop();
    node.run(shake());
  }

  /** Taps on the picture pass over these: what only covers or decorates something. */
  ignoreTaps(...parts: (Node | string)[]): void {
    for (const part of parts) {
      const { uuid } = this.nodeOf(part);
      if (!this.clickNodeArray.includes(uuid)) this.clickNodeArray.push(uuid);
    }
  }
  /** Taps on the picture no longer pass over it. */
  acceptTaps(part: Node | string): void {
    const { uuid } = this.nodeOf(part);
    this.clickNodeArray = this.clickNodeArray.filter((passed) => passed !== uuid);
  }

  // ---- Things to drag

  /** Makes a part of the picture a thing to drag, push or tap on its own, as the rule says. */
  prop(part: Node | string, rule: PropRule): Prop {
    const node = this.nodeOf(part);
    const prop = new Prop(node, rule, this.viewport);
    this.propOf.set(node, prop);
    this.ignoreTaps(node);
    this.startPosMap[node.uuid] = { x: node.x, y: node.y };
    this.AddChildEvent(node);
    return prop;
  }
  /** A prop that follows the finger over everything else, and flies home when it is let go where it is of no use. */
  carry(name: string, rule: PropRule): Prop {
    const { fliesHome: back, propCooldown } = this;
    return this.prop(name, { drag: true, lifts: true, back, cooldown: rule.back === true ? 0 : propCooldown, ...rule });
  }
  /** Makes a child of the picture follow the finger; `onChildTouchUp` can judge where it is let go. */
  StartAddNodeEvent(name: string): void {
    this.prop(this.clickNodeData[name] ?? name, { drag: true });
  }
  /** Sends a node's touches to the three methods below. The first may let it have the finger: `clickType` tells. */
  AddChildEvent(node: Node): void {
    const relay = node.get(ChildMoveEvent) ?? node.add(ChildMoveEvent);
    const start = (e: TouchEvent): void => {
      this.onChildTouchStart(e);
      if (this.clickType === ClickType.holding) this.propAt(node)?.take(e.touch);
    };
    relay.StartSet(start, this.onChildTouchMove.bind(this), this.onChildTouchUp.bind(this));
  }
  /** A level may also make a thing follow the finger by giving it a place in `startPosMap` itself. */
  private propAt(node: Node): Prop | undefined {
    if (!this.propOf.has(node) && node.uuid in this.startPosMap)
      this.propOf.set(node, new Prop(node, { drag: true }, this.viewport));
    return this.propOf.get(node);
  }

  onChildTouchStart(e: TouchEvent): void {
    if (this.viewport.hold(e.touch)) this.childeMoveLength = 0;
  }
  onChildTouchMove(e: TouchEvent): void {
    const prop = this.propOf.get(e.currentTarget);
    if (!prop || this.clickType !== ClickType.holding) return;
    this.childeMoveLength += Math.abs(e.touch.dx) + Math.abs(e.touch.dy);
    prop.onMove(e);
  }
  onChildTouchUp(e: TouchEvent): void {
    this.propOf.get(e.currentTarget)?.onEnd(e);
  }

  // ---- Things to tap

  /** Makes a part answer taps. `once`: only the first one counts. */
  button(name: string, tapped: (part: Node, finger: Vec2) => void, once = false): void {
    const node = this.part(name);
    this.addButton(node, (finger) => {
      if (once) this.removeButton(node);
      tapped(node, finger);
    });
  }
  /** Sends the end of a touch on a node to `onChildJustClick`, which tells `tapped`; the picture's own taps pass over it. */
  addButton(node: Node, tapped?: (finger: Vec2) => void): void {
    if (tapped) this.pressOf.set(node, tapped);
    this.ignoreTaps(node);
    this.removeButton(node);
    node.on('touchend', this.onChildJustClick, this);
  }
  /** It answers no more taps. The picture's own still pass over it. */
  removeButton(node: Node): void {
    node.off('touchend', this.onChildJustClick, this);
  }
  onChildJustClick({ currentTarget, touch }: TouchEvent): void {
    if (Math.hypot(touch.x - touch.startX, touch.y - touch.startY) > TAP_REACH) return;
    this.pressOf.get(currentTarget)?.(touch);
  }

  private nodeOf(part: Node | string): Node {
    return typeof part === 'string' ? this.part(part) : part;
  }
}
