/** The tiles of the pool and the slots of the row. They talk to the level through events. */
import { Component, distance, game, type Label, type Node } from '#engine';
import { DOUBLED } from './data.ts';

/** A tile offers a label, a slot gives one back, the row is full. */
export const OFFERED = 'answerNode_level7';
export const RETURNED = 'Answer_level7';
export const FULL = '表情包热梗IsFinsh';

declare module '#engine' {
  interface GameEvents {
    [OFFERED]: [label: Node];
    [RETURNED]: [label: Node];
    [FULL]: [];
  }
}

/** Where a label lies on its tile, and how large. */
export const HOME = { x: 0, y: 10, scale: 1.4 };

/** Takes taps until the row is full. */
class Tappable extends Component {
  protected IsClick = true;

  override onLoad(): void {
    game.events.on(FULL, () => void (this.IsClick = false), this);
  }
  override onDestroy(): void {
    game.events.offOwner(this);
  }
}

/** A tile of the pool. */
export class answerNode_level7 extends Tappable {
  label!: Label;
  /** A spare copy, for a character that may be needed twice. */
  label1!: Label;
  /** Says so, as long as both are there. */
  twice!: Node;

  override update(): void {
    this.twice.active = this.isHome(this.label) && this.isHome(this.label1);
  }

  /** Shows a character. */
  setData(character: string): void {
    this.label.text = character;
    this.label1.text = DOUBLED.includes(character) ? character : '';
  }
  private isHome({ text, node }: Label): boolean {
    return text !== '' && distance(node, HOME) < 0.01;
  }
  /** Offers a label that is at home. */
  OnClick(): void {
    const offer = [this.label, this.label1].find((label) => this.isHome(label));
    if (this.IsClick && offer) game.events.emit(OFFERED, offer.node);
  }
}

/** A slot of the row. */
export class Answer_level7 extends Tappable {
  /** Holds the character unseen: the player sees the tile's label, which has come here. */
  label!: Label;

  private answerNode: Node | null = null;

  /** Takes a tile's label. */
  SetData(answerNode: Node): void {
    this.answerNode = answerNode.setScale(1);
  }
  /** Sends it back. */
  OnClick(): void {
    if (!this.IsClick || !this.answerNode) return;
    game.events.emit(RETURNED, this.answerNode.setScale(HOME.scale));
    this.label.text = '';
    this.answerNode = null;
  }
}
