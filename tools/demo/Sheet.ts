import { Component, game, instantiate, Label, type Node, register } from '#engine';

/** A page that prefab.ts has drawn: cards, each with a line for what its component has told. */
export class Sheet extends Component {
  /** Puts the page of that name on the stage; `components` are those that its prefab names. */
  static async show(name: string, stage: Node, components: Record<string, new () => Component>): Promise<Sheet> {
    register({ Sheet, ...components });
    const [bundle] = await Promise.all([game.assets.load('demo'), game.assets.load('res1')]);
    const prefab = bundle?.prefab(name);
    if (!prefab) throw new Error(`the demo has no page "${name}"`);
    return stage.addChild(instantiate(prefab)).need(Sheet);
  }

  /** Writes below a card's name. */
  say(card: string, words: string): void {
    this.node.child(`${card}/told`).need(Label).text = words;
  }

  /** What the prefab's handlers call: the page hears it as an event of the card's name. */
  heard(what: unknown, card: string): void {
    this.node.emit(card, what);
  }
}
