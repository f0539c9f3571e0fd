import { type Label, type Node, quadOut, scaleTo, turnTo } from '#engine';
import { GlobalData } from '#script/data/GlobalData.ts';
import type { ClockForm } from '#script/view/base/LevelTimer.ts';
import { Speech } from '#script/view/base/Speech.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { type Debt, speakers } from './Debt.ts';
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
  private readonly buttons = new Map<Node, (thing: Node) => void>();
  /** The last find, and the seconds that its line takes. */
  private clue = { name: '', price: 0, line: '' };
  private seconds = 0;

  override onLoad(): void {
    super.onLoad();
    this.speakers = speakers(this.debt);
    this.counter = new DebtCounter(this.moneyLabel, this.debt.owes, this.counting);
    const bubble = GlobalData.gmConfig.isOpenHQTalk ? this.speakItem : null;
    this.lines = new Speech(this.voice, this.speeches, bubble, null, 10);
  }
  override start(): void {
    super.start();
    const { opening } = this.debt;
    if (opening) this.scheduleOnce(() => this.say(opening), 1);
  }

  // ---- What a level's script can do

  /** Whoever has that line says it, and nobody else speaks any more. Gives the seconds that it takes. */
  say(line: string): number {
    const seconds = Math.max(READABLE, this.voice.seconds(line));
    this.lines.quiet();
    this.lines.say(this.part(this.speakers[line] ?? this.debt.claimant), line, seconds);
    return seconds;
  }
  /** Takes something off the debt, or adds it when it is below 0. */
  pay(price: number): void {
    this.counter.pay(price);
    const box = this.moneyLabel.node.parent;
    if (price < 0) box?.run(...[-5, 4, -3, 2, 0].map((angle) => turnTo(0.07, angle)));
    else box?.run(scaleTo(0.1, 1.12, 1.12, quadOut), scaleTo(0.2, 1));
  }
  /** One thing gives way to another. */
  swap(gone: string, come: string): void {
    this.part(gone).active = false;
    this.part(come).active = true;
  }
  /** Something that taps set off, until it is passed over. It is no find by itself. */
  override button(name: string, press: (thing: Node) => void): void {
    this.buttons.set(this.part(name), press);
  }

  // ---- What a tap comes to

  protected override tapped(thing: Node): void {
    const press = this.buttons.get(thing);
    const line = this.reply(thing.name);
    if (press) press(thing);
    else if (line) this.say(line);
    else this.find(thing);
  }
  /** What somebody says when he is tapped. */
  protected reply(name: string): string | undefined {
    return this.debt.taps?.[name];
  }

  /** Only what the table knows can be found. */
  override find(thing: Node): boolean {
    if (thing.find('Circle')?.active !== false) return false;
    const name = this.nameOf(thing);
    const clue = this.debt.clues[name];
    if (!clue) {
      console.error(`"${name}" can be found, but nobody knows what it is worth`);
      return false;
    }
    const [price, line] = clue;
    this.clue = { name, price, line };
    return super.find(thing);
  }
  /** What a thing is called in the table of clues, and in its slot. */
  protected nameOf({ name }: Node): string {
    const kind = name.replace(/\d+$/, '');
    const names = this.debt.inTurn?.[kind];
    const found = this.showImg.children.filter((c) => c.name.startsWith(kind) && c.find('Circle')?.active).length;
    return names?.[found] ?? name;
  }
  protected override card(): { name: string; [label: string]: string } {
    return { name: this.clue.name, priceLabel: `${this.clue.price}` };
  }
  protected override found(thing: Node): void {
    this.pay(this.clue.price);
    this.seconds = this.say(this.clue.line);
    if (!this.keepsFinds) thing.active = false;
    super.found(thing);
  }

  // ---- How it ends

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
