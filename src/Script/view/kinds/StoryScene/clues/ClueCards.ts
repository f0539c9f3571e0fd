import { call, Label, moveTo, type Node, type Picture, Sprite, scaleTo, together, type Vec2 } from '#engine';

/** How the cards of a story look and come. */
export interface CardOptions {
  /** The longer side of a card's picture. */
  size: number;
  /** It swells to this size where the clue lies and flies to its slot from there. Without it the card is there at once. */
  swells?: number;
  /** How many seconds it swells; usually 0.1. */
  swellsFor?: number;
  /** The child that shows its picture; usually "img". */
  icon?: string;
  /** Where it lies in its slot, if not in the middle. */
  landsAt?: Vec2;
}

/** The box of found clues. Its children are the slots; a card is a copy of `item`, with a picture "img" and hidden labels. */
export class ClueCards {
  private cards: Node[] = [];

  constructor(
    /** Where cards fly: over everything else. */
    private readonly sky: Node,
    readonly box: Node,
    private readonly item: Node,
    private readonly options: CardOptions,
  ) {}

  /** A card comes `from` a point of the screen into the next slot, where its `labels` show: `{ font: '绳子' }`. */
  add(picture: Picture | null, labels: Record<string, string>, from: Vec2): void {
    const slot = this.box.children[this.cards.length];
    if (!slot) return;
    const { size, swells, landsAt = { x: 0, y: 0 } } = this.options;
    const card = this.item.clone();
    this.cards.push(card);
    card.active = true;
    const img = card.child(this.options.icon ?? 'img');
    if (picture) {
      img.need(Sprite).picture = picture;
      img.scale = size / Math.max(...picture.full);
    }
    const land = (): void => {
      slot.addChild(card).setPosition(landsAt.x, landsAt.y).setScale(1);
      for (const [name, text] of Object.entries(labels)) {
        card.child(name).active = true;
        card.child(name).need(Label).text = text;
      }
    };
    if (swells) this.fly(card, from, slot, swells, land);
    else land();
  }
  private fly(card: Node, from: Vec2, slot: Node, swells: number, land: () => void): void {
    const { x, y } = this.sky.toLocal(slot.toWorld());
    this.sky.addChild(card).setWorldPosition(from);
    card.run(scaleTo(this.options.swellsFor ?? 0.1, swells), together(scaleTo(0.5, 1), moveTo(0.5, x, y)), call(land));
  }

  /** Takes all cards away, also those on their way. */
  empty(): void {
    for (const card of this.cards) card.destroy();
    this.cards = [];
  }
}
