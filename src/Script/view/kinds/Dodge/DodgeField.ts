import { distance, game, type Label, type Node, register, remove, scaleTo, type TouchEvent, type Vec2 } from '#engine';
import { hudOf } from '#script/view/base/Hud.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { Swarm } from './Swarm.ts';

register({ Swarm });

/** The player stays between these. */
export interface Bounds {
  LeftX: number;
  RightX: number;
  TopX: number;
  BottomX: number;
}

/** The player goes so many times as far as the finger. */
export const DRAG = 1.5;
/** A bullet is seldom born nearer to the player than this. */
const ELBOW_ROOM = 80;

const randomNum = (a: number, b: number): number => Math.trunc(game.random() * (b - a + 1) + a);

/** A field on which the player is dragged out of harm's way, with a clock of its own. */
export abstract class DodgeField extends LevelGameBase {
  /** Hears the finger. */
  TouchNode!: Node;
  PlayerNode!: Node;
  /** The parent of all bullets, with their `Swarm`. */
  BulletList!: Node;
  /** Grows for a second where something that stays on the field will be. */
  shadow!: Node;
  TimeLabel!: Label;

  abstract readonly bounds: Bounds;
  /** What the clock says. */
  abstract NowTime: number;
  /** The player has held out long enough: whoever is caught now has won. */
  protected abstract readonly hasHeldOut: boolean;
  /** The player has been dragged. */
  IsMove = false;
  /** The player has been caught. */
  IsGameOver = false;
  override locksAtEnd = false;
  /** Where the next two chasers will be. */
  private foretold: Vec2[] = [];

  /** All that flies. */
  get swarm(): Swarm {
    return this.BulletList.need(Swarm);
  }

  override onLoad(): void {
    super.onLoad();
    this.TimeLabel.text = '';
    this.TouchNode.on('touchmove', this.touchMoveEvent, this);
    this.scheduleOnce(() => {
      hudOf(this).hide('gametitle', 'vvs');
      hudOf(this).move('backhome', -295, 575);
    }, 0.1);
  }

  /** The player is dragged for the first time. */
  protected firstMove?(): void;

  /** A step that would reach a bound is dropped, on that axis only. */
  private touchMoveEvent({ touch }: TouchEvent): void {
    if (this.IsGameOver) return;
    if (!this.IsMove) this.firstMove?.();
    this.IsMove = true;
    const { PlayerNode: player, bounds } = this;
    const [x, y] = [player.x + DRAG * touch.dx, player.y + DRAG * touch.dy];
    if (x > bounds.LeftX && x < bounds.RightX) player.x = x;
    if (y > bounds.BottomX && y < bounds.TopX) player.y = y;
  }

  /** Sets the clock and writes it. */
  protected showTime(seconds: number): void {
    this.NowTime = seconds;
    this.TimeLabel.text = `${seconds}s`;
  }

  // ---- Two more chasers every second

  /** From now on they come. */
  protected startChase(): void {
    this.foretellPair();
    this.schedule(this.AddBulletNode, 1);
  }
  protected abstract addChaser(at: Vec2): void;
  protected AddBulletNode(): void {
    for (const place of this.foretold) this.addChaser(this.GetBulletPos(place));
    this.foretellPair();
  }
  private foretellPair(): void {
    this.foretold = [this.GetBulletPos(), this.GetBulletPos()];
    this.foretold.forEach(this.foretell);
  }
  /** Something will be there in a second. */
  protected readonly foretell = ({ x, y }: Vec2): void => {
    const shadow = this.shadow.clone().setPosition(x, y).setScale(0.3);
    this.shadow.parent?.addChild(shadow);
    shadow.active = true;
    shadow.run(scaleTo(1, 1), remove());
  };

  /** Anywhere on the field, or `at` a place drawn before; one too near the player is drawn again, twice at most. */
  protected GetBulletPos(at = this.anywhere(), redraws = 2): Vec2 {
    const isNear = distance(at, this.PlayerNode) < ELBOW_ROOM;
    return redraws > 0 && isNear ? this.GetBulletPos(this.anywhere(), redraws - 1) : at;
  }
  private anywhere(): Vec2 {
    const { LeftX, RightX, TopX, BottomX } = this.bounds;
    return { x: randomNum(LeftX, RightX), y: randomNum(TopX, BottomX) };
  }

  /** The player is caught: a win, or he is squashed and the level begins anew. */
  protected GameOver(): void {
    this.IsGameOver = true;
    if (this.hasHeldOut) {
      this.win(2);
      return;
    }
    this.PlayerNode.run(scaleTo(1, 4, 0));
    this.restart(1.5);
  }
}
