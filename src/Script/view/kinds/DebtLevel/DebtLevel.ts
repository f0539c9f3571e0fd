import { type Label, type Node, quadOut, type Skeleton, scaleTo, type TouchEvent, turnTo, type Vec2 } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { growCloseUp } from '#script/view/base/closeUp.ts';
import { showEndView } from '#script/view/base/ending/EndView.ts';
import { beat, popUp, startle } from '#script/view/base/moves.ts';
import { ClickType } from '#script/view/base/PictureViewport.ts';
import { LEGIBLE } from '#script/view/base/verdict.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import type { LayoutForm } from '#script/view/kinds/FindPicture/layout.ts';
import type { Drop, Prop, PropRule } from '#script/view/kinds/FindPicture/Prop.ts';
import { COUNTS, type CounterForm, DebtCounter } from './DebtCounter.ts';
import {
  type DebtLevelData,
  type Line,
  linesOf,
  type PriceEntry,
  type SceneEntry,
  type SoundTimeTable,
} from './DebtLevelData.ts';
import { Dialogue, type TalkForm } from './Dialogue.ts';
import { overlooked } from './overlooked.ts';

/** How the end of a level may differ from the usual. */
export interface EndForm {
  /** This much may be left. */
  spare?: number;
  /** The counter is tested before the last find speaks: if too much is left, the closing line takes its place. */
  testsFirst?: boolean;
  /** Seconds from the last find to the success popup, where they are not those of its line. */
  winsAfter?: number;
  /** Seconds from the closing line to the restart, where they are not its own. */
  restartsAfter?: number;
  /** The music ends at the 'restart', or 'always'. */
  stopsMusic?: 'restart' | 'always';
  /** A win leads to the level's own `endView` in place of the success popup. */
  view?: boolean;
  /** Nothing ends at the last find: only the check button decides. */
  byButton?: boolean;
}

/** What the check button does. */
export interface CheckForm {
  /** What it wins by: the debt is gone, or so many 'finds' are made; 'nothing': whoever presses it has given up. */
  by?: 'finds' | 'nothing';
  /** Seconds until the verdict, and whether the whole seconds of `delayTime` come on top. */
  after?: number;
  waitsForLines?: boolean;
  /** Seconds from the closing line to the restart, where they are not those of `end`. */
  restartsAfter?(): number;
  /** What stands before `minMoney` in its label from then on. */
  prefix?: string;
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

/** What a line takes whose length the data do not tell. */
const USUAL_LINE = 2;
/** A prop that has come no farther has been tapped. */
const TAP_TRAVEL = 15;
/** The colour of a price that does not help. */
const FINE = 0xe5322d;

/**
 * Somebody wants money. Each find lowers what is owed, and he says why; after the last one it must be gone. Prices and lines
 * are those of the level's data file; `setUp` tells what can be dragged and opened.
 */
export class DebtLevel extends FindPicture {
  levelJsonData: DebtLevelData | null = null;
  /** Entries that the level has whatever its data file holds. */
  scripted: readonly PriceEntry[] = [];
  /** Shows what is owed. */
  moneyLabel!: Label;
  /** Those who can speak. The first one says what nobody else is named for. */
  dragonBoneArray: Skeleton[] = [];
  /** The bubble to copy, and where the copies stand. */
  speakItem!: Node;
  speeches!: Node;

  /** With this the player says that he is done; then the label shows the lowest that the counter can reach. */
  nowCheckBtn: Node | null = null;
  minMoneyLabel: Label | null = null;
  minMoney = 0;
  /** Says why a round is lost. */
  lackLabel: Label | null = null;

  /** Nobody is in a hurry, and a miss costs nothing. */
  override isPunishTime = false;
  override layout: LayoutForm = { top: 190, bottom: 385 };

  // How one debt level differs from the others.
  /** The list of the data file that it reads. */
  list: 'priceData' | 'itemData' = 'priceData';
  /** The entry that is said first, and after how many seconds. */
  opening = { entry: '开场', after: 1 };
  /** Who speaks at every find, whomever the data name. */
  finder = '';
  /** Seconds between a find and its line, and those of finds whose line comes later. */
  retortsAfter = 0;
  lateRetorts: Readonly<Record<string, number>> = {};
  /** Things that differ only in a digit, and the entries that they take in the order in which they are found. */
  inTurn: Record<string, readonly string[]> = {};
  /** What has been found stays in the picture, with a ring around it. */
  keepsFinds = false;
  /** -1: the bar shows prices with the opposite sign. */
  priceSign = 1;
  /** Clues that have not been looked at closely yet. A tap opens the page, and the tap that closes it finds the clue. */
  closeUps: Record<string, CloseUp> = {};
  counting: CounterForm = {};
  talk: TalkForm = {};
  end: EndForm = {};
  check: CheckForm = {};

  /** The entries by name, and the rest of the data file. */
  priceDataMap: Record<string, PriceEntry> = {};
  soundTime: SoundTimeTable = {};
  gameData: readonly SceneEntry[] = [];
  /** The entry of the last find. */
  clue: PriceEntry = { name: '' };
  counter = new DebtCounter(100000);
  protected dialogue!: Dialogue;
  /** What carried things can be used on. */
  private readonly targets: Drop[] = [];
  private hasAskedForMore = false;
  /** The entries of what has been found. */
  private readonly taken = new Set<PriceEntry>();
  /** When a button was pressed last. The picture takes that touch too, but one tap does one thing. */
  protected pressedAt = -1;

  /** What is still owed. */
  get needMoney(): number {
    return this.counter.left;
  }
  set needMoney(sum: number) {
    this.counter.left = sum;
  }

  override onLoad(): void {
    super.onLoad();
    const { soundTime = {}, gameData = [], [this.list]: entries = [] } = this.levelJsonData ?? {};
    for (const entry of [...entries, ...this.scripted]) this.priceDataMap[entry.name] = entry;
    this.soundTime = soundTime;
    this.gameData = gameData;
    this.counter.showOn(this.moneyLabel, { least: this.end.spare ?? 0, ...this.counting });
    this.dialogue = new Dialogue(this, this.talk);
  }
  override start(): void {
    super.start();
    this.unschedule(this.startTie);
    this.nowCheckBtn?.on('touchend', this.NowCheck, this);
    this.scheduleOnce(() => this.say(this.opening.entry), this.opening.after);
  }

  // ---- What a level's script can do

  /** Takes something off the debt, or adds it when it is below 0. */
  AddMoney(price: number): void {
    this.counter.pay(price);
    if (price < 0) this.shakeBill();
    else if (price > 0) this.moneyLabel.node.parent?.run(scaleTo(0.1, 1.12, 1.12, quadOut), scaleTo(0.2, 1));
    this.askForMore();
  }
  /** One thing gives way to another. */
  swap(gone: string, come: string): void {
    this.part(gone).active = false;
    this.part(come).active = true;
  }
  /** A carried thing that is only tapped answers all the same, and so does what it can be used on. */
  override carry(name: string, rule: PropRule): Prop {
    const missed = (): void => {
      rule.missed?.();
      if (this.childeMoveLength < TAP_TRAVEL) this.answerTap(this.part(name));
    };
    this.targets.push(...[rule.drop ?? []].flat());
    return super.carry(name, { ...rule, missed });
  }

  // ---- What is said

  /** Says the entry of that name, if there is one. */
  say(name: string): void {
    const entry = this.priceDataMap[name];
    if (entry) this.SayForData(entry);
  }
  /** Says the lines of an entry, each when the bubble before it is gone. */
  SayForData(entry: PriceEntry, voiced = true): void {
    this.converse(linesOf(entry), voiced);
  }
  /** Puts a line into somebody's bubble, and lets him talk. Every line passes through here. */
  ShowQiPaoKuang(who: string, text: string, voiced = true): void {
    this.dialogue.show(this.speaker(who), text, this.lengthOf(text), voiced);
  }
  /** How many seconds a line takes. */
  lengthOf(text = ''): number {
    const seconds = this.soundTime[text];
    return typeof seconds === 'number' ? seconds : USUAL_LINE;
  }
  private converse([line, ...rest]: readonly Line[], voiced: boolean): void {
    if (!line) return;
    const { who, text } = line;
    this.ShowQiPaoKuang(who, text, voiced);
    if (rest.length) this.dialogue.follow(this.speaker(who), this.lengthOf(text), () => this.converse(rest, voiced));
  }
  private speaker(name: string): Node {
    const dolls = this.dragonBoneArray;
    return (dolls.find(({ node }) => node.name === name) ?? dolls[0])?.node ?? this.showImg;
  }

  // ---- What a tap comes to

  protected override tapped(thing: Node): void {
    if (this.pressedAt !== this.world.time) this.OnAnswer(thing);
  }
  override onChildJustClick(e: TouchEvent): void {
    this.pressedAt = this.world.time;
    super.onChildJustClick(e);
  }
  /** What wants a tap swells when it is pulled, unless that has moved the picture. */
  override onTouchUp(e: TouchEvent): void {
    const pulled = this.clickType === ClickType.panning && this.moveLength >= TAP_TRAVEL;
    super.onTouchUp(e);
    if (!pulled || this.showImg.scale > this.minImageScale) return;
    this.under({ x: e.touch.startX, y: e.touch.startY }, this.checkNodeArray)?.run(startle());
  }
  /** People answer a tap with their line. Of things only those can be found that the data know. */
  override OnAnswer(thing: Node): boolean {
    const closeUp = this.closeUps[thing.name];
    if (closeUp) {
      this.lookClosely(thing, closeUp);
      return false;
    }
    const isClue = thing.find('Circle')?.active === false;
    const clue = this.priceDataMap[this.entryOf(thing)];
    if (!isClue || (!clue && this.priceDataMap[this.replyOf(thing.name)])) {
      this.answerTap(thing);
      return false;
    }
    if (this.decided) return false;
    if (!clue) {
      console.error(`"${thing.name}" can be found, but nobody knows what it is worth`);
      return false;
    }
    this.clue = clue;
    return super.OnAnswer(thing);
  }
  /** Something has been tapped that is no clue, or not yet: somebody has a line about it, or at least it moves. */
  private answerTap(thing: Node): void {
    const reply = this.priceDataMap[this.replyOf(thing.name)];
    if (reply) this.SayForData(reply);
    else thing.run(startle());
  }
  /** What waits for a tool answers a tap, too. */
  protected override missed(at: Vec2): void {
    const target = this.targets.find(({ on, when }) => on.shown && (when?.() ?? true) && this.CheckInRect(at, on));
    if (target) this.answerTap(target.on);
    super.missed(at);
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
    const name = this.slotName(this.clue);
    return { name, nameLabel: this.titles[name] ?? name, priceLabel: `${this.priceSign * (this.clue.price ?? 0)}` };
  }
  protected override found(thing: Node): void {
    const { clue, finder } = this;
    const price = this.answerIcons[this.answerNum - 1]?.node.parent?.find('priceLabel');
    if (price && (clue.price ?? 0) <= 0) price.color = FINE;
    this.taken.add(clue);
    this.AddMoney(clue.price ?? 0);
    if (!this.keepsFinds) thing.active = false;
    if (this.end.testsFirst && this.answerNum >= this.answerCount && !this.settled) return;
    const retort = (): void => this.SayForData(finder ? { ...clue, sayGuyName: finder } : clue);
    if (this.pause) this.scheduleOnce(retort, this.pause);
    else retort();
    super.found(thing);
  }

  /** Seconds between the last find and its line. */
  private get pause(): number {
    return this.lateRetorts[this.clue.name] ?? this.retortsAfter;
  }

  // ---- How it ends

  /** What may be left. */
  private get goal(): number {
    return this.end.spare ?? this.minMoney;
  }
  /** Is the debt gone? */
  protected get settled(): boolean {
    return this.needMoney <= this.goal;
  }
  /** How many finds are still to be made. */
  private get missing(): number {
    return Math.max(0, this.answerCount - this.answerNum);
  }
  /** What was lacking when a round is lost, and what to do about it. */
  protected get lack(): string {
    if (this.check.by === 'finds') return `还差${this.missing}处，\n再找找！`;
    const lacking = this.needMoney - this.goal;
    const clue = overlooked(Object.values(this.priceDataMap), this.taken, lacking);
    const advice = clue ? `漏了${this.nameOf(clue)}！` : '红字的别再碰！';
    return `还差${this.owed(lacking)}，\n${advice}`;
  }
  /** What a lost round calls a clue that the player has not found. */
  protected nameOf({ name }: PriceEntry): string {
    return this.titles[name] ?? name.replace(/\d$/, '');
  }
  /** How a sum that is lacking is written. */
  protected owed(sum: number): string {
    return this.counter.write(sum);
  }
  /** The debt is gone and slots are free: they beat, and when everybody has finished somebody says that they must be filled. */
  private askForMore(): void {
    const wants = this.settled && !this.end.byButton;
    this.answerIcons.forEach(({ node: { parent: slot } }, i) => {
      slot?.stop();
      slot?.setScale(1);
      if (wants && i >= this.answerNum) slot?.run(beat(0.4, 1.1));
    });
    if (!wants || this.hasAskedForMore || this.answerNum >= this.answerCount) return;
    this.hasAskedForMore = true;
    const ask = (): void => {
      const rest = this.voice.lineLeft;
      if (rest > 0) this.scheduleOnce(ask, rest + 0.1);
      else if (!this.decided) this.say('凑数');
    };
    this.scheduleOnce(ask, this.pause + 1);
  }
  protected override complete(held: number): void {
    const { testsFirst, winsAfter, restartsAfter = 0, stopsMusic, byButton } = this.end;
    if (byButton) return;
    const wait = this.pause + this.lengthOf(linesOf(this.clue)[0]?.text) + held;
    if (this.settled) {
      this.succeed(winsAfter ?? wait);
      if (stopsMusic === 'always') this.silence(winsAfter ?? wait);
    } else if (!this.priceDataMap.失败)
      this.lose(Math.max(wait, LEGIBLE - restartsAfter)); // nobody says why
    else this.lose(testsFirst ? 0 : wait);
  }
  /** The check button has been pressed. */
  NowCheck(): void {
    if (this.decided) return;
    const { by, after = 0, waitsForLines, restartsAfter, prefix = '' } = this.check;
    const passes = by === 'finds' ? !this.missing : !by && this.settled;
    const wait = after + (waitsForLines ? Math.floor(this.delayTime) : 0);
    if (this.minMoneyLabel) this.minMoneyLabel.text = `${prefix}${this.minMoney}`;
    if (passes) this.succeed(wait);
    else this.lose(wait, restartsAfter?.());
  }
  /** It is won, and shows so after so many seconds. */
  protected succeed(after: number): void {
    if (this.end.view) this.decide(after, () => this.ShowGameEnd());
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
    const closing = this.priceDataMap.失败;
    const [line] = closing ? linesOf(closing) : [];
    const { stopsMusic } = this.end;
    const restartsAfter = lasts ?? (line ? this.lengthOf(line.text) : 0);
    this.scheduleOnce(this.showLack, Math.min(after, COUNTS));
    this.scheduleOnce(() => {
      this.shakeBill();
      this.say('失败');
    }, after);
    if (stopsMusic) this.silence(after + restartsAfter);
    this.restart(after + restartsAfter);
  }
  private showLack(): void {
    const note = this.lackLabel?.node.parent;
    if (!this.lackLabel || !note) return;
    this.lackLabel.text = this.lack;
    popUp(note);
  }
  private silence(after: number): void {
    this.scheduleOnce(() => MySoundMag.instance.stopBGM(), after);
  }
  private shakeBill(): void {
    this.moneyLabel.node.parent?.run(...[-5, 4, -3, 2, 0].map((angle) => turnTo(0.07, angle)));
  }
}
