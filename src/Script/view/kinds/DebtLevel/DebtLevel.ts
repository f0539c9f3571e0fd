import { type Label, type Node, quadOut, scaleTo, type Touch, type TouchEvent, turnTo } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { growCloseUp } from '#script/view/base/closeUp.ts';
import { showEndView } from '#script/view/base/ending/EndView.ts';
import type { LayoutOptions } from '#script/view/kinds/FindPicture/layout.ts';
import { type CounterOptions, DebtCounter } from './DebtCounter.ts';
import { linesOf, type PriceEntry } from './DebtLevelData.ts';
import { TalkingPicture } from './TalkingPicture.ts';

/** How the end of a level may differ from the usual. */
export interface EndOptions {
  /** The debt is tested before the last find speaks: if too much is left, the closing line takes its place. */
  testsFirst?: boolean;
  /** False: the closing line is only heard. */
  bubble?: boolean;
  /** Seconds from the closing line to the restart, where they are not its own. */
  restartsAfter?: number;
  /** The music ends at the restart. */
  stopsMusic?: boolean;
  /** A win leads to the level's own `endView` in place of the success popup. */
  view?: boolean;
}

/** A page of `growingPages` in front of the level: its scale, the seconds in which it grows, and what else happens then. */
export interface CloseUp {
  /** The overlay, where it bears another name than the clue; and which of its pages, where it has several. */
  overlay?: string;
  page?: string;
  to: number;
  seconds: number;
  opens?(): void;
}

/** The colour of a price that does not help. */
const FINE = 0xe5322d;

/**
 * Somebody wants money. Each find lowers what is owed, and he says why; after the last one it must be gone. Prices and lines
 * are those of the level's data file; `setUp` tells what can be dragged and opened.
 */
export class DebtLevel extends TalkingPicture {
  /** Shows what is owed. */
  moneyLabel!: Label;
  /** So much may be left in the end. */
  minMoney = 0;
  /** With this the player says that he is done; then the label shows how much may be left. */
  nowCheckBtn: Node | null = null;
  minMoneyLabel: Label | null = null;

  /** Nobody is in a hurry, and a miss costs nothing. */
  override isPunishTime = false;
  override layout: LayoutOptions = { top: 190, bottom: 385 };

  // How one debt level differs from the others.
  /** Who speaks at every find, whomever the data name. */
  finder = '';
  /** Things that differ only in a digit, and the entries that they take in the order in which they are found. */
  inTurn: Record<string, readonly string[]> = {};
  /** What has been found stays in the picture, with a ring around it. */
  keepsFinds = false;
  /** -1: the bar shows prices with the opposite sign. */
  priceSign = 1;
  /** Clues that have not been looked at closely yet. A tap opens the page, and the tap that closes it finds the clue. */
  closeUps: Record<string, CloseUp> = {};
  counting: CounterOptions = {};
  end: EndOptions = {};

  /** The entry of the last find. */
  clue: PriceEntry = { name: '' };
  counter = new DebtCounter(100000);
  /** The last touch that a button has taken. The picture takes it too, but one tap does one thing. */
  protected pressed: Touch | null = null;

  /** What is still owed. */
  get needMoney(): number {
    return this.counter.left;
  }
  set needMoney(sum: number) {
    this.counter.left = sum;
  }

  override onLoad(): void {
    super.onLoad();
    this.counter.showOn(this.moneyLabel, this.counting);
  }
  override start(): void {
    super.start();
    this.unschedule(this.startTie);
    this.nowCheckBtn?.on('touchend', () => this.hasEnded || this.NowCheck());
  }

  /** Takes something off the debt, or adds it when it is below 0. */
  AddMoney(price: number): void {
    this.counter.pay(price);
    if (price < 0) this.shakeBill();
    else if (price > 0) this.moneyLabel.node.parent?.run(scaleTo(0.1, 1.12, 1.12, quadOut), scaleTo(0.2, 1));
  }
  private shakeBill(): void {
    this.moneyLabel.node.parent?.run(...[-5, 4, -3, 2, 0].map((angle) => turnTo(0.07, angle)));
  }
  /** One thing gives way to another. */
  swap(gone: string, come: string): void {
    this.part(gone).active = false;
    this.part(come).active = true;
  }

  // ---- What a tap comes to

  override onChildJustClick(e: TouchEvent): void {
    this.pressed = e.touch;
    super.onChildJustClick(e);
  }
  protected override tapped(thing: Node, finger: Touch): void {
    if (finger !== this.pressed) super.tapped(thing, finger);
  }
  /** People answer a tap with their line. Of things only those can be found that the data know. */
  override OnAnswer(thing: Node): boolean {
    const closeUp = this.closeUps[thing.name];
    if (closeUp) {
      this.lookClosely(thing, closeUp);
      return false;
    }
    const reply = this.priceDataMap[this.replyOf(thing.name)];
    if (reply) this.SayForData(reply);
    if (reply || this.hasEnded || thing.find('Circle')?.active !== false) return false;
    const clue = this.priceDataMap[this.entryOf(thing)];
    if (!clue) {
      console.error(`"${thing.name}" can be found, but nobody knows what it is worth`);
      return false;
    }
    this.clue = clue;
    return super.OnAnswer(thing);
  }
  private lookClosely(thing: Node, closeUp: CloseUp): void {
    const closed = (): void => {
      delete this.closeUps[thing.name];
      this.OnAnswer(thing);
    };
    growCloseUp(this.node.child(closeUp.overlay ?? thing.name), { ...closeUp, closed });
    closeUp.opens?.();
  }
  /** The name of the entry that somebody says when he is tapped. */
  protected replyOf(name: string): string {
    return `点击${name}`;
  }
  /** The name of the entry that a thing takes when it is found. */
  protected entryOf({ name }: Node): string {
    const kind = name.replace(/\d+$/, '');
    const found = this.showImg.children.filter((c) => c.name.startsWith(kind) && c.find('Circle')?.active).length;
    return this.inTurn[kind]?.[found] ?? name;
  }
  /** What the slot of a clue calls it, which is also the name of its icon. */
  protected slotName({ name }: PriceEntry): string {
    return name;
  }
  protected override card(): { name: string; [label: string]: string } {
    return { name: this.slotName(this.clue), priceLabel: `${this.priceSign * (this.clue.price ?? 0)}` };
  }
  protected override found(thing: Node): void {
    const { clue, finder } = this;
    const { price = 0 } = clue;
    const tag = this.answerIcons[this.answerNum - 1]?.node.parent?.find('priceLabel');
    if (tag && price <= 0) tag.color = FINE;
    this.AddMoney(price);
    if (!this.keepsFinds) thing.active = false;
    if (this.end.testsFirst && this.answerNum >= this.answerCount && !this.settled) return;
    this.SayForData(finder ? { ...clue, sayGuyName: finder } : clue);
    super.found(thing);
  }

  // ---- How it ends

  /** Is the debt gone? */
  protected get settled(): boolean {
    return this.needMoney <= this.minMoney;
  }
  protected override complete(held: number): void {
    const wait = this.lengthOf(linesOf(this.clue)[0]?.text) + held;
    if (this.settled) this.succeed(wait);
    else this.lose(this.end.testsFirst && this.priceDataMap.失败 ? 0 : wait);
  }
  /** The check button has been pressed. */
  NowCheck(): void {
    this.judge(this.settled, 1, 2.2);
  }
  /** The player is done, and learns after so many seconds whether he has won. */
  protected judge(wins: boolean, after: number, restartsAfter?: number): void {
    const { minMoneyLabel: floor } = this;
    if (floor) floor.text = floor.text.replace(/？+/, `${this.minMoney}`);
    if (wins) this.succeed(after);
    else this.lose(after, restartsAfter);
  }
  /** It is won, and shows so after so many seconds. */
  protected succeed(after: number): void {
    if (this.end.view) this.endLevel(after, () => this.ShowGameEnd());
    else this.win(after);
  }
  /** It is won. After so many seconds that entry is said, and the success popup follows when it `lasts` no longer. */
  protected winWith(entry: string, after: number, lasts = this.lengthOf(this.priceDataMap[entry]?.str)): void {
    this.scheduleOnce(() => this.say(entry), after);
    this.win(after + lasts);
  }
  /** The first speaker has the last word and fades away, and the level's own last page comes up. */
  ShowGameEnd(): void {
    this.say('成功');
    showEndView(this.node, this.dragonBoneArray[0]?.node);
  }
  /** Too much is left. After so many seconds the claimant has the last word, and then the level begins anew. */
  protected lose(after: number, lasts = this.end.restartsAfter): void {
    const { bubble = true, stopsMusic } = this.end;
    const closing = this.priceDataMap.失败;
    const [line] = closing ? linesOf(closing) : [];
    const restartsAfter = after + (lasts ?? (line ? this.lengthOf(line.text) : 0));
    this.scheduleOnce(() => {
      this.dialogue.cut();
      this.shakeBill();
      if (bubble) this.say('失败');
      else if (line) this.PlaySound(line.text);
    }, after);
    if (stopsMusic) this.silence(restartsAfter);
    this.restart(restartsAfter);
  }
  protected silence(after: number): void {
    this.scheduleOnce(() => MySoundMag.instance.stopBGM(), after);
  }
}
