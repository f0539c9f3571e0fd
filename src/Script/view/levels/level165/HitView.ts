import { Component, call, game, moveTo, type Node, type ProgressBar, remove, together, turnBy, wait } from '#engine';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import type { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { showOnly } from '#script/view/base/moves.ts';

/** The children of the face: two at rest, and then three that flinch. */
const FACE = { calm: 0, battered: 1, flinching: 2 };

/** A face to slap and to throw things at, until it has had enough. */
export class HitView extends Component {
  /** The level that this ends. */
  level!: LevelGameBase;
  /** The buttons of the slap, the shoe and the plunger. */
  btnFather!: Node;
  headNode!: Node;
  /** Copied for each blow. */
  handNode!: Node;
  shoreNode!: Node;
  matongsaiNode!: Node;
  /** Shows how much he can still take. */
  hpBar!: ProgressBar;

  private readonly maxHitCount = 20;
  private hitCount = this.maxHitCount;
  /** Seconds for which he still flinches. */
  private delayShowFace = 0;

  override start(): void {
    this.btnFather.children.forEach((button, i) => void button.on('click', () => this.OnBtnClick(i), this));
    this.hpBar.progress = 1;
  }
  override update(dt: number): void {
    if (this.delayShowFace === 0) return;
    this.delayShowFace = Math.max(0, this.delayShowFace - dt);
    if (this.delayShowFace === 0)
      showOnly(this.headNode, this.hitCount <= this.maxHitCount / 2 ? FACE.battered : FACE.calm);
  }

  private OnBtnClick(weapon: number): void {
    const blow = appendCopy(this.node, [this.handNode, this.shoreNode, this.matongsaiNode][weapon] as Node);
    if (weapon === 0) this.slap(blow);
    else this.fling(blow);
  }
  private slap(hand: Node): void {
    const strike = (): void => {
      showOnly(hand, 1);
      this.ShowFace(1);
    };
    hand.run(wait(0.1), call(strike), wait(0.1), remove());
  }
  private fling(thing: Node): void {
    const land = (): void => {
      thing.destroy();
      this.ShowFace(Math.floor(game.random() * 3));
    };
    thing.children[0]?.run(together(moveTo(0.4, 0, 250), turnBy(0.4, 3600)), call(land));
  }

  private ShowFace(kind: number): void {
    showOnly(this.headNode, FACE.flinching + kind);
    this.delayShowFace = 0.1;
    this.hitCount = Math.max(0, this.hitCount - 1);
    this.hpBar.progress = this.hitCount / this.maxHitCount;
    if (this.hitCount === 0) this.level.win(1);
    this.level.PlaySound_Other('甩耳光');
  }
}
