import { type Node, scaleTo } from '#engine';
import { showNow } from '#script/view/base/moves.ts';
import type { CardOptions } from '../StoryScene/clues/ClueCards.ts';
import { FindScene } from '../StoryScene/clues/FindScene.ts';

/** What is heard when a clue is found. */
export interface Clue {
  /** The caption while its close-up opens. */
  readonly opens?: string;
  /** Who says what, once its card is on the way. */
  readonly says?: readonly [who: string, line: string];
  /** Its close-up waits for a touch, however long that takes. */
  readonly stays?: boolean;
}

/** Seconds that a close-up is open, that it fades, and that a line takes which the story has not timed. */
const OPEN = 2;
const FADE = 1;
export const LINE = 2;

/**
 * A story in parts, on stages of which one shows at a time. A part is over when its box is full of clues. A clue that has
 * a node of its name and "特写" is looked at closely first.
 */
export abstract class StagedClueLevel extends FindScene {
  abstract readonly clues: Readonly<Record<string, Clue>>;
  /** What follows each part, from the moment its last clue counts. */
  protected abstract readonly partEnds: readonly (() => void)[];
  /** The seconds of its lines. */
  readonly durations: Readonly<Record<string, number>> = {};
  /** Seconds in which a close-up grows; with 0 it is there at once. */
  grows = 0;

  override pinches = true;
  override bubbleRow = 11;
  override card: CardOptions = { size: 84, swells: 2, landsAt: { x: 0, y: -15 } };

  /** Parts that are over. */
  parlId = 0;
  private readonly foundNodes = new Set<Node>();

  override onLoad(): void {
    super.onLoad();
    this.scene = this.content.child('stage1');
  }

  /** While it is set the stage can be neither moved nor searched. */
  get isState(): boolean {
    return !this.viewport.enabled;
  }
  set isState(still: boolean) {
    this.viewport.enabled = !still;
  }

  /** From now on the clues of this stage can be found. The rings of those found before go. */
  protected initAnswer1(): void {
    this.search();
    for (const clue of this.answerNodes) clue.child('Circle').active = false;
    this.answerNodes = this.answerNodes.filter((clue) => !this.foundNodes.has(clue));
  }
  /** These parts are there at once. */
  protected appear(...parts: string[]): void {
    for (const part of this.parts(parts)) showNow(part);
  }

  /** How long a line takes. */
  protected seconds(line: string): number {
    return this.durations[line] ?? LINE;
  }
  /** A line in the caption. */
  protected onShuohua(line: string): void {
    this.showCaption(line, this.seconds(line));
  }
  /** A line in a bubble, in place of the one before. */
  protected onShuohua1(who: string, line: string): void {
    this.lines.quiet();
    this.say(who, line, this.seconds(line));
  }

  protected override propToBox(answer: Node): void {
    const clue = this.clueOf(answer);
    const closeUp = this.node.find(`${clue}特写`);
    this.foundNodes.add(answer);
    if (closeUp) this.onShowTeXie(clue, closeUp, () => super.propToBox(answer));
    else super.propToBox(answer);
  }
  private onShowTeXie(clue: string, closeUp: Node, then: () => void): void {
    const { opens, stays } = this.clues[clue] ?? {};
    const closed = (): void => {
      this.isState = false;
      then();
    };
    const close = (): void => {
      closeUp.offOwner(this);
      this.unschedule(close);
      this.hide(closeUp, FADE);
      this.scheduleOnce(closed, FADE);
    };
    showNow(closeUp);
    if (this.grows) closeUp.setScale(0).run(scaleTo(this.grows, 1));
    this.isState = true;
    if (opens) this.onShuohua(opens);
    closeUp.on('touchstart', close, this);
    if (!stays) this.scheduleOnce(close, OPEN);
  }

  protected override found(clue: string): void {
    const says = this.clues[clue]?.says;
    this.count();
    if (says) this.onShuohua1(...says);
  }

  protected override complete(): void {
    this.answerCount = 0;
    this.partEnds[this.parlId++]?.();
  }
}
