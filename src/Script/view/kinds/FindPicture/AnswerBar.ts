import { call, Label, moveTo, type Node, Sprite, scaleTo, together, type Vec2 } from '#engine';

/** How an icon comes to its slot: it 'shrinks' on a quick way, 'flies' slowly in its own size, or 'stays' there from the start. */
export type IconFlight = 'shrinks' | 'flies' | 'stays';

/** The row of slots that the found answers fill. A slot has an "iconSprite" and a "nameLabel"; a "问号" shows while it is empty. */
export class AnswerBar {
  private readonly slots: Node[];

  /** Takes the slots that the bar has, and copies of `item` for those that it lacks. */
  constructor(bar: Node, item: Node | null, count: number) {
    this.slots = bar.children.slice(0, count);
    while (item && this.slots.length < count) this.slots.push(bar.addChild(item.clone().setScale(1)));
    for (const slot of this.slots) slot.active = true;
  }

  /** The icon and the name of each slot. */
  get icons(): Sprite[] {
    return this.slots.map((slot) => slot.child('iconSprite').need(Sprite));
  }
  get labels(): Label[] {
    return this.slots.map((slot) => slot.child('nameLabel').need(Label));
  }

  /** Shows a slot as filled: its icon, and texts by the names of their labels. */
  fill(index: number, texts: Record<string, string>): void {
    const slot = this.slots[index];
    if (!slot) return;
    for (const child of slot.children) {
      if (child.name === '问号') child.active = false;
      else if (child.name === 'iconSprite' || child.name in texts) child.active = true;
    }
    for (const [label, text] of Object.entries(texts)) slot.child(label).need(Label).text = text;
  }

  /** Brings a slot's icon from a point of the screen, where it is shown at that scale. */
  fly(index: number, from: Vec2, scale: number, flight: IconFlight): void {
    const slot = this.slots[index];
    if (!slot || flight === 'stays') return;
    const icon = slot.child('iconSprite');
    const { x, y, scale: size } = icon;
    icon.setWorldPosition(from);
    slot.zIndex = 1; // over the other slots on its way
    const landed = call(() => void (slot.zIndex = 0));
    if (flight === 'flies') icon.run(moveTo(0.85, x, y), landed);
    else {
      icon.scale = scale;
      icon.run(together(moveTo(0.35, x, y), scaleTo(0.35, size)), landed);
    }
  }
}
