import { Component, game, type Node, type Picture, Sprite } from '#engine';

/** Lets a node show a card's face. One that is missing is logged, and changes nothing. */
export function showFace(node: Node, card: string): void {
  const sprite = node.need(Sprite);
  sprite.picture = game.assets.get('level289')?.picture(`pai/${card}`) ?? sprite.picture;
}

/** So much of a card shows from under the next one, and in its corners. */
const EDGE = 0.35;

/** One card on the table. */
export class Level_289_Pai extends Component {
  pai!: Node;
  /** Its name. */
  data = '';

  override onLoad(): void {
    this.node.ts = this;
  }
  /** It is this card. */
  setData(card: string): void {
    this.data = card;
    showFace(this.pai, card);
  }
  /** Another lies on it: what is covered must not show through when the column fades. */
  cover(): void {
    this.pai.need(Sprite).assign({ mode: 'filled', fillFrom: 'top', fill: EDGE });
  }
}

/** Holds all faces, each under its card's name. */
export class Level_289_Paiimg extends Component {
  [card: `${'A' | 'B' | 'C' | 'D' | 'X'}${number}`]: Picture;

  override onLoad(): void {
    this.node.ts = this;
  }
}
