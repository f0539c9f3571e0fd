import { colorTo, Label, type Node } from '#engine';
import { drags } from '../Drag.ts';
import type { CardOptions } from './ClueCards.ts';
import { FindScene } from './FindScene.ts';

/** One scene of a clue story: who is who, and then what is wrong with them. */
export interface Chapter<Line extends string = string> {
  /** Told until everybody has his name; where the story has a `narration` it stands there, unspoken. */
  readonly opening?: Line;
  /** Names to be put on the figures that bear them. */
  readonly roles?: readonly string[];
  /** What else comes to light when a role has its name: `{ 女人: '上半身' }`. */
  readonly reveals?: Readonly<Record<string, string>>;
  /** From one name in the bar to the next. */
  readonly apart?: number;
  /** What is said when the search begins: who, what, for how many seconds. */
  readonly says: readonly [who: string, line: Line, seconds?: number];
  /** The clues, and what is told about each. One that has a page shows it first. */
  readonly clues: Readonly<Record<string, Line>>;
  /** Who says that, if the caption does not. */
  readonly speaker?: string;
  /** Clues that have several answers. */
  readonly twins?: Readonly<Record<string, readonly string[]>>;
  /** How many complete the chapter, if not all. */
  readonly finds?: number;
}

/** The usual room for a name in the bar, and how wide the bar is. */
const APART = 240;
const BAR = 700;

/**
 * A story in chapters, "scene1", "scene2" ... of the picture. Figures are shadows until the player has dragged their names
 * onto them; then the clues can be found. Each step is a method that a story may tell otherwise: `introduce`, `placed`,
 * `findClues`, `found`, `turnPage`, `close`.
 */
export abstract class ClueStory<Line extends string = string> extends FindScene<Line> {
  /** The bar with the names, and the sign that says what to do with them. */
  roleProp: Node | null = null;
  roleBox: Node | null = null;
  /** Shows each chapter's opening. */
  narration: Node | null = null;

  abstract readonly story: readonly Chapter<Line>[];
  override pinches = true;
  override card: CardOptions = { size: 120 };
  /** Seconds between a chapter's last find and what follows. */
  pause = 2;

  /** Counts from 1. */
  chapter = 0;

  protected override begin(): void {
    this.music();
    this.scheduleOnce(() => this.open(1), 0.5);
  }

  /** The present chapter. */
  protected get now(): Chapter<Line> {
    return this.story[this.chapter - 1] as Chapter<Line>;
  }

  /** Goes on in that chapter, where nothing can be found yet. */
  protected open(chapter: number): void {
    this.chapter = chapter;
    this.enter(`scene${chapter}`);
    this.answerNodes = [];
    this.cards?.empty();
    this.introduce();
  }

  /** What comes before the clues: the opening, and the names. It ends in `findClues`. */
  protected introduce(): void {
    const { opening, roles = [], apart = Math.min(APART, BAR / roles.length) } = this.now;
    if (opening) this.narrate(opening);
    if (!this.roleProp || roles.length === 0) {
      this.findClues();
      return;
    }
    this.turnBar(true);
    for (const label of this.roleProp.children) label.active = roles.includes(label.name);
    const labels = roles.map((role) => (this.roleProp as Node).child(role));
    labels.forEach((label, i) => {
      label.setPosition((i - (roles.length - 1) / 2) * apart, 0).setScale(Math.min(1, (apart - 10) / label.width));
      const hit = (): void => {
        label.active = false;
        this.placed(label.name);
        if (!labels.some(({ active }) => active)) this.findClues();
      };
      this.drag(label, { ...drags.label, on: [this.scene.child(label.name)], do: hit });
    });
  }
  private narrate(opening: Line): void {
    if (!this.narration) {
      this.showCaption(opening, Number.POSITIVE_INFINITY);
      return;
    }
    for (const label of this.narration.all(Label)) label.text = opening;
    this.show(this.narration);
  }
  /** A figure has got its name, and steps out of the dark. */
  protected placed(role: string): void {
    const figure = this.scene.child(role);
    figure.child('?').active = false;
    figure.run(colorTo(0.3, 0xffffff));
    for (const part of [figure.find('名牌'), this.now.reveals?.[role]]) if (part) this.show(part);
  }

  /** From now on the chapter's clues can be found. */
  protected findClues(): void {
    const { opening, clues, twins = {}, finds = Object.keys(clues).length, says } = this.now;
    if (opening && !this.narration) this.hideCaption();
    this.twins = twins;
    this.finds = finds;
    this.turnBar(false);
    this.search();
    this.say(...says);
  }
  /** Below the picture lie the names at first, and then the cards or the counter. */
  private turnBar(toNames: boolean): void {
    for (const node of [this.roleProp, this.roleBox]) if (node) node.active = toNames;
    for (const node of [this.propBox, this.counter?.node.parent]) if (node) node.active = !toNames;
  }

  /** Digits only tell apart what is called the same. */
  protected override labelsOf(clue: string): Record<string, string> {
    return { font: clue.replace(/\d/g, '') };
  }
  protected override found(clue: string): void {
    const { clues, speaker } = this.now;
    const line = clues[clue] as Line;
    const tell = (): void => {
      if (speaker) {
        this.lines.quiet();
        this.say(speaker, line);
      } else this.showCaption(line);
      this.count();
    };
    if (this.alertTX?.child('group').find(clue)) this.page(clue, { stays: 1, closed: tell });
    else tell();
  }

  protected override complete(): void {
    this.scheduleOnce(() => (this.chapter < this.story.length ? this.turnPage() : this.close()), this.pause);
  }
  /** A chapter is over, and it is not the last. */
  protected turnPage(): void {
    this.inTheDark(() => this.open(this.chapter + 1));
  }
  /** The last chapter is over. */
  protected close(): void {
    this.win();
  }
}
