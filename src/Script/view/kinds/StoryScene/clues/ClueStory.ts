import { colorTo, type Node } from '#engine';
import { FindScene } from './FindScene.ts';

/** One scene of a clue story: who is who, and then what is wrong with them. */
export interface Chapter<Line extends string = string> {
  /** Told until everybody has his name. */
  readonly opening: Line;
  /** Names to be put on the figures that bear them. */
  readonly roles: readonly string[];
  /** What is said then: who, what, for how many seconds. */
  readonly says: readonly [who: string, line: Line, seconds?: number];
  /** The clues, and what is told about each. One that has a page shows it first. */
  readonly clues: Readonly<Record<string, Line>>;
  /** How many complete the chapter, if not all. */
  readonly finds?: number;
  /** Begins at this side of the picture. */
  readonly from?: 'left' | 'right';
}

/** From one name in the bar to the next. */
const APART = 240;

/**
 * A story in chapters, "scene1", "scene2" ... of the picture. Figures are shadows until the player has dragged their names
 * onto them; then the clues can be found.
 */
export abstract class ClueStory<Line extends string = string> extends FindScene<Line> {
  /** The bar with the names. */
  roleProp!: Node;
  abstract readonly story: readonly Chapter<Line>[];
  /** Counts from 1. */
  chapter = 0;

  protected override begin(): void {
    this.music();
    this.scheduleOnce(() => this.open(1), 0.5);
  }

  /** A chapter's figures have got their names, and its clues can be found. */
  protected named(): void {}

  private open(chapter: number): void {
    this.chapter = chapter;
    this.enter(`scene${chapter}`);
    const { opening, roles, from } = this.now;
    if (from) this.lookTo(from);
    this.tell(opening, Number.POSITIVE_INFINITY);
    this.turnBar(true);
    for (const label of this.roleProp.children) label.active = roles.includes(label.name);
    roles.forEach((role, i) => void this.label(role, (i - (roles.length - 1) / 2) * APART));
  }
  private get now(): Chapter<Line> {
    return this.story[this.chapter - 1] as Chapter<Line>;
  }
  /** Below the picture lie the names at first, and then the cards. */
  private turnBar(toNames: boolean): void {
    this.roleProp.active = toNames;
    if (this.propBox) this.propBox.active = !toNames;
  }

  private label(role: string, x: number): void {
    const label = this.roleProp.child(role).setPosition(x, 0);
    const figure = this.scene.child(role);
    const hit = (): void => {
      this.disarm(label);
      label.active = false;
      figure.child('?').active = false;
      figure.run(colorTo(0.3, 0xffffff));
      if (!this.now.roles.some((name) => this.roleProp.child(name).active)) this.findClues();
    };
    this.drag(label, { onto: [figure], hit, again: true });
  }

  private findClues(): void {
    const { clues, finds = Object.keys(clues).length, says } = this.now;
    this.hush();
    this.finds = finds;
    this.turnBar(false);
    this.search();
    this.named();
    this.say(...says);
  }

  protected override found(clue: string): void {
    const line = this.now.clues[clue] as Line;
    const tell = (): void => {
      this.tell(line);
      this.count();
    };
    if (this.alertTX?.child('group').find(clue)) this.page(clue, { stays: 1, closed: tell });
    else tell();
  }

  protected override complete(): void {
    const next = (): void => {
      if (this.chapter === this.story.length) this.close();
      else this.inTheDark(() => this.open(this.chapter + 1));
    };
    this.scheduleOnce(next, 2);
  }
  /** The last chapter is over. */
  protected close(): void {
    this.win();
  }
}
