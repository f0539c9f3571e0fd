import { call, Label, moveTo, type Node, type Picture, Sprite, scaleTo, together, type Vec2 } from '#engine';

/** How an icon comes to its slot: it 'shrinks' on a quick way, 'flies' slowly in its own size, or 'stays' there from the start. */
export type IconFlight = 'shrinks' | 'flies' | 'stays';

/** The scale at which a picture fits a square of that size; small ones are not made larger. */
const fitScale = (picture: Picture | null, size = 85): number =>
  picture ? Math.min(1, size / Math.max(...picture.full)) : 1;

/** The row of slots that the found answers fill. A slot has an "iconSprite", a "nameLabel" and a mark that shows while it is empty. */
export class AnswerBar {
  private readonly slots: Node[];

  /** Takes the slots that the bar has, and copies of `item` for those that it lacks. */
  constructor(bar: Node, item: Node | null, count: number) {
    this.slots = bar.children.slice(0, count);
    while (item && this.slots.length < count) this.slots.push(bar.addChild(item.clone()));
    for (const slot of this.slots) slot.active = true;
  }

  /** Takes everything out again. */
  empty(): void {
    for (const child of this.slots.flatMap((slot) => slot.children)) {
      child.active = child.name !== 'iconSprite' && child.name !== 'nameLabel';
    }
  }

  /**
   * Puts a found answer into a slot. Its icon comes from a point of the screen, where it is shown at that scale. `notes` are
   * texts for further labels of the slot.
   */
  fill(
    index: number,
    name: string,
    picture: Picture | null,
    from: Vec2,
    scale: number,
    flight: IconFlight,
    notes: Record<string, string> = {},
  ): void {
    const slot = this.slots[index];
    if (!slot) return;
    const texts: Record<string, string> = { nameLabel: name, ...notes };
    for (const child of slot.children) child.active = child.name === 'iconSprite' || child.name in texts;
    for (const [label, text] of Object.entries(texts)) slot.child(label).need(Label).text = text;
    const icon = slot.child('iconSprite');
    const { x, y } = icon;
    const size = 0.9 * fitScale(picture);
    icon.need(Sprite).picture = picture;
    icon.scale = size;
    if (flight === 'stays') return;
    const start = slot.toLocal(from);
    icon.setPosition(start.x, start.y);
    slot.zIndex = 1; // over the other slots on its way
    const landed = call(() => void (slot.zIndex = 0));
    if (flight === 'flies') icon.run(moveTo(0.85, x, y), landed);
    else {
      icon.scale = scale;
      icon.run(together(moveTo(0.35, x, y), scaleTo(0.35, size)), landed);
    }
  }
}
