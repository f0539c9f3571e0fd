import { game, type Label, type Node, quadOut, scaleTo, type Vec2 } from '#engine';
import { GlobalData } from '#script/data/GlobalData.ts';
import { FindPicture } from '#script/view/FindPicture/FindPicture.ts';
import type { ClockForm } from '#script/view/LevelTimer.ts';
import { shake } from '#script/view/moves.ts';
import { Speech } from '#script/view/StoryScene/Speech.ts';
import { type Clue, type Debt, speakers } from './Debt.ts';
import { type CounterForm, DebtCounter } from './DebtCounter.ts';

/** A bubble stays at least that long, however short its line. */
const READABLE = 1.4;

/**
 * Somebody wants money. Each find lowers what is owed, and he says why; after the last one it must be gone. A level brings
 * its table, and in `setUp` what can be dragged and opened.
 */
export abstract class DebtLevel extends FindPicture {
  abstract readonly debt: Debt;
  /** Shows what is owed. */
  moneyLabel!: Label;
  /** The bubble to copy, and where the copies stand. */
  speakItem!: Node;
  speeches!: Node;

  /** Nobody is in a hurry, and a miss costs nothing. */
  override clock: ClockForm = { seconds: Number.POSITIVE_INFINITY };
  override isPunishTime = false;

  // How one debt level differs from the others.
  counting: CounterForm = {};
  /** What has been found stays in the picture, with a ring around it. */
  keepsFinds = false;
  /** This much may be left in the end. */
  spare = 0;

  counter!: DebtCounter;
  protected lines!: Speech;
  protected speakers: Record<string, string> = {};
  /** When a button was tapped. */
  private pressed = -1;
  /** What is being found, and how long the line about it takes. */
  private clue = '';
  private seconds = 0;

  override onLoad(): void {
    super.onLoad();
    this.speakers = speakers(this.debt);
    this.counter = new DebtCounter(this.moneyLabel, this.debt.owes, this.counting);
    const bubble = GlobalData.gmConfig.isOpenHQTalk ? this.speakItem : null;
    this.lines = new Speech(this.voice, this.speeches, bubble, null);
  }
  override start(): void {
    super.start();
    const { opening } = this.debt;
    if (opening) this.scheduleOnce(() => this.say(opening), 1);
  }

  /** Whoever has that line says it, and nobody else speaks any more. Gives the seconds that it takes. */
  say(line: string): number {
    const seconds = Math.max(READABLE, this.voice.seconds(line));
    this.lines.quiet();
    this.lines.say(this.part(this.speakers[line] ?? this.debt.claimant), line, seconds);
    return seconds;
  }
  /** One thing gives way to another. */
  swap(gone: string, come: string): void {
    this.part(gone).active = false;
    this.part(come).active = true;
  }
  /** Takes something off the debt, or adds it when it is below 0. */
  pay(price: number): void {
    this.counter.pay(price);
    const box = this.moneyLabel.node.parent;
    if (price < 0) box?.run(shake());
    else box?.run(scaleTo(0.1, 1.12, 1.12, quadOut), scaleTo(0.2, 1));
  }

  /** A tap on a button means nothing that lies beneath it. */
  override button(name: string, tapped: (part: Node) => void, once?: boolean): void {
    const press = (part: Node): void => {
      this.pressed = game.world.time;
      tapped(part);
    };
    super.button(name, press, once);
  }
  protected override under(point: Vec2, things?: readonly Node[]): Node | undefined {
    return this.pressed === game.world.time ? undefined : super.under(point, things);
  }

  /** People speak when they are tapped. Everything else may be a find. */
  override find(thing: Node): boolean {
    const line = this.reply(thing.name);
    if (line) this.say(line);
    if (line || !thing.find('Circle')) return false;
    this.clue = this.nameOf(thing);
    if (this.debt.clues[this.clue]) return super.find(thing);
    console.error(`"${this.clue}" can be found, but nobody knows what it is worth`);
    return false;
  }
  /** What somebody says when he is tapped. */
  protected reply(name: string): string | undefined {
    return this.debt.taps?.[name];
  }
  /** What a thing is called in the table of clues, and in its slot. */
  protected nameOf({ name }: Node): string {
    const kind = name.replace(/\d+$/, '');
    const names = this.debt.inTurn?.[kind];
    const found = this.showImg.children.filter((c) => c.name.startsWith(kind) && c.find('Circle')?.active).length;
    return names?.[found] ?? name;
  }
  protected override card(): { name: string; [label: string]: string } {
    const [price] = this.debt.clues[this.clue] as Clue;
    return { name: this.clue, priceLabel: `${price}` };
  }
  protected override found(thing: Node): void {
    const [price, line] = this.debt.clues[this.clue] as Clue;
    this.pay(price);
    this.seconds = this.say(line);
    if (!this.keepsFinds) thing.active = false;
    super.found(thing);
  }

  protected override complete(held: number): void {
    if (this.counter.left <= this.spare) this.win(this.seconds + held);
    else this.lose(this.seconds + held);
  }
  /** Too much is left. After so many seconds the claimant has the last word, and the level begins anew. */
  protected lose(after: number): void {
    const { closing } = this.debt;
    if (closing) this.scheduleOnce(() => this.say(closing), after);
    this.restart(after + (closing ? this.voice.seconds(closing) : 0));
  }
}
