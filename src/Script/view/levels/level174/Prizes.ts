import {
  Component,
  fadeTo,
  hide,
  type Node,
  type Sprite,
  scaleTo,
  type TimelineStep,
  together,
  turnBy,
  wait,
} from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { showOnly } from '#script/view/base/moves.ts';
import { playOnce } from '#script/view/base/playOnce.ts';
import { lock, unlock } from '#script/view/base/screenLock.ts';
import type { Chase } from './Chase.ts';
import type { SpecialPrize } from './data.ts';
import type { Level_174 } from './script.ts';

/** Announces the special prizes, shows them, and pays them when they are tapped. */
export class Prizes extends Component {
  level!: Level_174;
  /** Child 0 is the announcement; child 1 has a view for each prize, by its name. */
  ZhongJiangView!: Node;
  /** The announcement's burst and title. */
  zjDI!: Node;
  zjTypeSprite!: Sprite;
  chase!: Chase;

  /** What a tap on the view does now. */
  private tapped: (() => void) | null = null;

  private get views(): Node {
    return this.ZhongJiangView.children[1] as Node;
  }

  override start(): void {
    for (const view of this.views.children) view.on('touchend', this.onTap, this);
  }
  private onTap(): void {
    const { tapped } = this;
    if (!tapped) return;
    this.tapped = null;
    lock(this.level);
    tapped();
  }
  private awaitTap(tapped: () => void): void {
    this.tapped = tapped;
    unlock(this.level);
  }

  /** The name of the prize fills the screen; then its view comes. */
  ShowWinSpecial(prize: SpecialPrize): void {
    const { level } = this;
    level.maks_pic.active = false;
    level.PlaySound('弹出1');
    GameUtil.LoadSprite(`img/${prize}`, this.zjTypeSprite, level.levelNum);
    this.ZhongJiangView.active = true;
    showOnly(this.ZhongJiangView, 0);
    for (const node of [this.zjDI, this.zjTypeSprite.node]) {
      node.stop();
      node.setScale(0).opacity = 255;
      node.run(scaleTo(0.5, 1.5), wait(1), together(scaleTo(0.25, 2.5), fadeTo(0.25, 0)));
    }
    this.scheduleOnce(() => {
      const view = this.views.child(prize);
      level.buyNextBtn.active = true;
      showOnly(this.ZhongJiangView, 1);
      showOnly(this.views, prize);
      popIn(view);
      this[prize](view);
    }, 1.75);
  }

  private 三羊开泰(): void {
    this.awaitTap(() => this.pay(2000));
  }
  private 二龙戏珠(view: Node): void {
    const [dragons, treasure] = view.children as [Node, Node];
    const glitter = (on: boolean): void => {
      for (const name of ['背光', '金币']) treasure.child(name).active = on;
    };
    const bringChest = (): void => {
      dragons.run(scaleTo(0.5, 0), hide());
      popIn(treasure);
      glitter(false);
      playOnce(treasure.child('宝箱'), 'daiji2');
    };
    this.level.PlaySound('神龙');
    treasure.active = false;
    popIn(dragons);
    dragons.child('龙图').run(turnBy(2, 720));
    this.timeline([
      [2, bringChest],
      [3, () => playOnce(treasure.child('宝箱'), 'kai')],
      [4, () => this.level.PlaySound('奖励')],
      [5, () => glitter(true)],
      [5, () => this.awaitTap(() => this.pay(100_000))],
    ]);
  }
  private 四马难追(view: Node): void {
    const contents = (on: boolean): void => {
      for (const name of ['文本', '金币']) view.child(name).active = on;
    };
    contents(false);
    playOnce(view.child('红包'), 'daiji1');
    this.awaitTap(() =>
      this.timeline([
        [0, () => playOnce(view.child('红包'), 'kai')],
        [1, () => this.level.PlaySound('奖励')],
        [2, () => contents(true)],
        [2, () => this.awaitTap(() => this.pay(100_000))],
      ]),
    );
  }
  private 五虎上将(): void {
    this.ZhongJiangView.active = false;
    this.level.PlaySound('虎啸');
    this.scheduleOnce(() => this.level.HuXiaoShanLin(), 2);
  }
  private 鸡犬不宁(view: Node): void {
    const { level } = this;
    const pieces = level.pieces.node;
    const compensate = (): void => {
      const rain = view.child('金币');
      level.PlaySound('金币');
      this.AddGoldTween(50, 1_000_000);
      rain.active = true;
      rain.run(wait(3), hide());
      level.win(4);
    };
    this.ZhongJiangView.active = false;
    this.chase.begin(pieces.child('鸡'), pieces.children.find(({ scale }) => scale === 0) as Node, () => {
      this.ZhongJiangView.active = true;
      level.PlaySound('系统错误');
      this.awaitTap(compensate);
    });
  }

  private pay(amount: number): void {
    const { level } = this;
    level.coinFly.playAnim(this.views.toWorld(), 80);
    level.PlaySound('金币');
    this.AddGoldTween(20, amount);
    this.scheduleOnce(() => {
      if (level.isRich) {
        level.win(0);
        return;
      }
      this.ZhongJiangView.active = false;
      unlock(level);
    }, 2.5);
  }
  /** Counts an amount into the balance, step by step. */
  private AddGoldTween(steps: number, total: number): void {
    const add = (): void => void (this.level.moneyNum += Math.round(total / steps));
    this.timeline(Array.from({ length: steps }, (_, i): TimelineStep => [1 + 0.05 * i, add]));
  }
}

function popIn(node: Node): void {
  node.active = true;
  node.setScale(0).run(scaleTo(0.5, 1));
}
