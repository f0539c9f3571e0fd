import { call, Label, Layout, type Node, Sprite, scaleTo, within } from '#engine';
import { oneOf, shuffled } from '#script/common/shuffled.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { around } from '#script/view/base/erase/Cells.ts';
import { type ScratchCell, ScratchCover } from '#script/view/base/erase/ScratchCover.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { VoiceOptions } from '#script/view/base/LevelVoice.ts';
import { fadeIn, fadeOut } from '#script/view/base/moves.ts';
import { lock, unlock } from '#script/view/base/screenLock.ts';
import { Coin_fly_to_wallet } from './Coin_fly_to_wallet.ts';
import { type ItemType, RIDDLES, TIGER, type Ticket } from './data.ts';
import { Prizes } from './Prizes.ts';
import { SpecialPieces } from './SpecialPieces.ts';

export { Chase } from './Chase.ts';
export { Coin_fly_to_wallet, Prizes, ScratchCover, SpecialPieces };

const PRICE = 20;
const GOAL = 1_000_000;

/** An animal under the cover; its node bears its name. */
interface Item {
  node: Node;
  amount: number;
  /** What must be scratched off to settle it. */
  cells: readonly ScratchCell[];
  settled: boolean;
}

/** Scratch tickets, one after another, from a hundred yuan to a million. */
export class Level_174 extends LevelGameBase {
  override levelNum = 170;
  override speech: VoiceOptions = { overlap: true };

  levelData!: { typeData: readonly ItemType[]; gameData: readonly Ticket[] };
  /** Where the finger scratches, and the cover's picture. */
  ticketNode!: Node;
  maks_pic!: Node;
  /** The items, and the one that is copied: "typeSprite", "moneyLabel", "isWin" and the box "eventNode". */
  itemFather!: Node;
  itemNode!: Node;
  /** The winning symbol, with the label "倍数". */
  winIconSprite!: Sprite;
  /** The ticket's small print. */
  riddle!: Label;
  /** The balance in the wallet and on the machine. */
  moneyLabel!: Label;
  moneyLabel_jz!: Label;
  buyBtn!: Node;
  closeBtn!: Node;
  buyNextBtn!: Node;
  /** Its node is the ticket view; the machine is the child "jizi". */
  coinFly!: Coin_fly_to_wallet;
  pieces!: SpecialPieces;
  prizes!: Prizes;

  /** The name of the animal that wins. */
  currWinType = '';
  items: Item[] = [];
  private currGameLevel = 0;
  private balance = 0;

  /** The balance. Its labels follow at once. */
  get moneyNum(): number {
    return this.balance;
  }
  set moneyNum(amount: number) {
    this.balance = amount;
    this.moneyLabel.text = this.moneyLabel_jz.text = String(amount);
  }
  /** Is it enough to win? */
  get isRich(): boolean {
    return this.balance >= GOAL;
  }

  override start(): void {
    super.start();
    this.moneyNum = 100;
    this.ticketNode.on('scratch', this.settleCleared, this);
    this.buyBtn.on('touchend', this.buy, this);
    this.closeBtn.on('touchend', () => this.IsShowView(false), this);
    this.buyNextBtn.on('touchend', this.NextGame, this);
    this.scheduleOnce(() => this.voice.music(), 0.3);
  }

  private buy(): void {
    this.IsShowView(true);
    this.reset();
  }
  private NextGame(): void {
    this.currGameLevel = (this.currGameLevel + 1) % this.levelData.gameData.length;
    this.reset();
  }
  private IsShowView(ticket: boolean): void {
    const [machine, view] = [this.node.child('jizi'), this.coinFly.node];
    lock(this, 0.2);
    fadeOut(ticket ? machine : view, 0.2);
    fadeIn(ticket ? view : machine, 0.2);
  }

  // ---- A new ticket

  private reset(): void {
    const { rightId, disposition, specialId = [], special } = this.levelData.gameData[this.currGameLevel] as Ticket;
    const winner = this.typeOf(rightId);
    const prize = oneOf(winner.Price);
    const symbol = this.winIconSprite.node;
    this.PlaySound('购买');
    this.moneyNum -= PRICE;
    this.buyNextBtn.active = false;
    this.maks_pic.active = true;
    this.currWinType = winner.name;
    this.draw(this.winIconSprite, winner);
    symbol.x = 228;
    symbol.child('倍数').need(Label).text = '';
    this.riddle.text = special ? RIDDLES[special] : '刮出中奖生肖，就得它下面的奖金';

    const order = shuffled(disposition);
    this.items = order.map((id, i) => this.deal(i, this.typeOf(id), id === rightId ? prize : bait()));
    this.itemFather.need(Layout).apply();
    this.ticketNode.need(ScratchCover).reset();
    for (const item of this.items) item.cells = this.cellsOver(item.node.child('eventNode'));

    const loose = this.items.filter((_, i) => specialId.includes(order[i] as number)).map(({ node }) => node);
    this.pieces.clear();
    if (special && specialId.length)
      this.pieces.ShowSpecialEvent(special, specialId.includes(-1) ? [...loose, symbol] : loose);
  }
  private deal(place: number, type: ItemType, amount: number): Item {
    const node = this.itemFather.children[place] ?? appendCopy(this.itemFather, this.itemNode);
    node.name = type.name;
    this.draw(node.child('typeSprite').need(Sprite), type);
    node.child('moneyLabel').need(Label).text = String(amount);
    node.child('isWin').active = false;
    return { node, amount, cells: [], settled: false };
  }
  private cellsOver(area: Node): ScratchCell[] {
    const box = around(this.ticketNode.toLocal(area.toWorld()), area.width, area.height);
    return this.ticketNode.need(ScratchCover).cells.filter(({ rect }) => within(rect, box));
  }
  private typeOf(id: number): ItemType {
    return this.levelData.typeData.find((type) => type.id === id) as ItemType;
  }
  private draw(sprite: Sprite, { name }: ItemType): void {
    GameUtil.LoadSprite(`img/字/${name}`, sprite, this.levelNum);
  }

  // ---- What it pays

  private settleCleared(): void {
    for (const item of this.items) if (!item.settled && item.cells.every(({ isHit }) => isHit)) this.GetItemMoney(item);
  }
  private GetItemMoney(item: Item): void {
    item.settled = true;
    if (item.node.name === this.currWinType) this.payOut(item);
    this.pieces.setFree(item.node, item.node.child('typeSprite').need(Sprite));
    if (!this.items.every(({ settled }) => settled)) return;
    this.maks_pic.active = false;
    this.buyNextBtn.active = true;
    if (this.isRich) this.win(1);
  }
  private payOut({ node, amount }: Item): void {
    this.moneyNum += amount;
    node.child('isWin').active = true;
    this.coinFly.playAnim(node.toWorld());
    this.PlaySound('金币');
  }

  /** All other animals of the ticket turn into tigers, and pay. */
  HuXiaoShanLin(): void {
    const tiger = this.typeOf(TIGER);
    const amount = oneOf(tiger.Price);
    const others = this.items.filter(({ node }) => node.name !== tiger.name);
    const convert = (item: Item): void => {
      const sprite = item.node.child('typeSprite').need(Sprite);
      Object.assign(item, { amount, settled: true }).node.name = tiger.name;
      item.node.child('moneyLabel').need(Label).text = String(amount);
      sprite.node.run(
        scaleTo(0.2, 0),
        scaleTo(0.2, 1),
        call(() => item.node.name === tiger.name && this.draw(sprite, tiger)),
      );
      this.payOut(item);
    };
    this.timeline([
      ...others.map((item, i) => [0.5 * i, () => convert(item)] as const),
      [0.5 * (others.length - 1), () => (this.isRich ? this.win(1) : unlock(this))],
    ]);
  }
}

/** What an animal that does not win would have paid. */
const bait = (): number => Math.max(10, GameUtil.limitInteger(0, 10) * 10 ** GameUtil.limitInteger(0, 4));
