import { game, type Label, type Node, type Picture, type Touch } from '#engine';
import { type Part, StoryScene } from '../StoryScene.ts';
import { type CardOptions, ClueCards } from './ClueCards.ts';

/** How a found answer is marked. */
interface RingOptions {
  /** Seconds in which its "Circle" fades in. */
  fade: number;
  /** So many seconds after the find it fades out again. */
  goes?: number;
}

/**
 * A story with things to find. Each child of the scene whose name holds the `sign` is an answer, and the rest of its name
 * is its clue: "报纸X" is found as "报纸". One that is hidden or has no size cannot be found. Where no other answer lies, its
 * child "身" counts, too: a whole figure for a face.
 */
export abstract class FindScene<Line extends string = string> extends StoryScene<Line> {
  /** Takes a card for each find: a copy of `item`. */
  propBox: Node | null = null;
  item: Node | null = null;
  /** Says how many were found. */
  counter: Label | null = null;

  // How one story differs from the others.
  sign = 'X';
  /** How many finds complete a scene. */
  finds = 12;
  /** Clues that have several answers, which are found together and count once: `{ 指甲: ['指甲1', '指甲2'] }`. */
  twins: Readonly<Record<string, readonly string[]>> = {};
  /** A tap on nothing costs time. */
  missCosts = false;
  ring: RingOptions = { fade: 1 };
  card: CardOptions = { size: 84, swells: 2 };
  /** Stands before a clue in the path of its card's picture. */
  cardPictures = 'imgw/w';
  /** Stands before the counter's numbers. */
  counterWords = '线索:';
  override locksAtEnd = false;
  override forgivesAtEnd = false;

  /** Finds in the present scene. */
  answerCount = 0;
  /** The box that is filled now, where a story has several. */
  protected prop: Node | null = null;
  /** What can still be found; where two lie under the finger, the first is. */
  protected answerNodes: readonly Node[] = [];
  protected cards: ClueCards | null = null;

  override onLoad(): void {
    super.onLoad();
    if (this.propBox && this.item) this.cards = new ClueCards(this.node, this.propBox, this.item, this.card);
  }

  /** From now on cards go into that box, which is shown in place of the last one: a slot for each find. Null: there is none. */
  protected openBox(part: Part | null): void {
    if (this.prop) this.prop.active = false;
    this.prop = part === null ? null : this.part(part);
    if (!this.prop) return;
    this.prop.active = true;
    this.finds = this.prop.children.length;
    this.cards = new ClueCards(this.node, this.prop, this.item as Node, this.card);
  }

  /** From now on the answers of the present scene can be found, and count anew. */
  protected search(): void {
    this.gather();
    this.answerCount = 0;
    this.count(0);
  }
  /** The same, but the count runs on. */
  protected gather(): void {
    this.answerNodes = this.scene.children.filter(({ name }) => name.includes(this.sign));
  }
  /** These clues can no longer be found. */
  protected forget(...clues: string[]): void {
    this.answerNodes = this.answerNodes.filter((answer) => !clues.includes(this.clueOf(answer)));
  }

  /** An answer was tapped: it is marked, with its twins, and taken. */
  protected OnAnswer(answer: Node): void {
    const clue = this.clueOf(answer);
    for (const twin of this.answerNodes) if (this.clueOf(twin) === clue) this.mark(twin);
    this.forget(clue);
    this.PlaySound('成功');
    this.propToBox(answer);
  }
  /** It gets its card, and is `found`; at once, unless the level shows it closely first. */
  protected propToBox(answer: Node): void {
    const clue = this.clueOf(answer);
    this.cards?.add(this.pictureOf(clue, answer), this.labelsOf(clue), answer.toWorld());
    this.found(clue);
  }
  /** Shows that an answer was found. */
  protected mark(answer: Node): void {
    const circle = answer.find('Circle');
    const { fade, goes } = this.ring;
    if (!circle) return;
    this.show(circle, fade);
    if (goes) this.scheduleOnce(() => this.hide(circle, fade), goes);
  }
  /** What the labels of a clue's card say. */
  protected labelsOf(clue: string): Record<string, string> {
    return { font: clue };
  }
  /** A clue was found. It counts at once, unless the level lets it wait. */
  protected found(_clue: string): void {
    this.count();
  }
  /** Counts a find. */
  protected count(more = 1): void {
    this.answerCount += more;
    if (this.counter) this.counter.text = `${this.counterWords}${this.answerCount}/${this.finds}`;
    if (this.answerCount === this.finds) this.complete();
  }
  /** Everything in the scene was found. */
  protected complete(): void {
    this.win();
  }

  /** The clue that an answer stands for. */
  protected clueOf({ name }: Node): string {
    const own = name.replace(this.sign, '');
    return Object.keys(this.twins).find((clue) => this.twins[clue]?.includes(own)) ?? own;
  }
  /** The picture that the bundle has for the card, or else the answer's own. */
  protected pictureOf(clue: string, answer: Node): Picture | null {
    const bundle = game.assets.get(`level${this.levelNum}`);
    const path = this.cardPictures + clue;
    return bundle?.picture(bundle.has('pictures', path) ? path : `img/w${answer.name}`) ?? null;
  }

  /** The answer that a tap there finds. */
  protected answerAt(touch: Touch): Node | undefined {
    const shown = this.answerNodes.filter(({ active }) => active);
    return (
      shown.find((answer) => this.viewport.CheckInRect(touch, answer)) ??
      shown.find((answer) => answer.find('身')?.contains(touch))
    );
  }
  protected override onFinger(touch: Touch): void {
    const hit = this.locked ? undefined : this.answerAt(touch);
    if (hit) {
      this.OnAnswer(hit);
      return;
    }
    super.onFinger(touch);
    if (this.missCosts && !this.locked) this.TimePunish();
  }
}
