import { type Label, type Node, register, scaleTo, type TouchEvent } from '#engine';
import { shuffled } from '#script/common/shuffled.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { Lives, offerRevive } from '#script/view/base/Lives.ts';
import { showOnly } from '#script/view/base/moves.ts';
import { lock, unlock } from '#script/view/base/screenLock.ts';
import { soundVerdict } from '#script/view/base/verdict.ts';
import { type ChoseQuestData, WRONG } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';
import { QuestLevel } from '#script/view/kinds/QuestWalk/QuestLevel.ts';
import { rows, type Stage, stages, ZiMoveType } from './data.ts';
import { boundsOf, LevelItem_64 } from './LevelItem_64.ts';

register({ LevelItem_64 });

/** The player's tile goes so many times as far as the finger. */
export const REACH = 1.5;
/** Seconds in which the question comes and goes. */
const TURN = 0.25;

/** A shadow play in four acts. The hero dodges his pursuers, and is then asked about what he had no time to look at. */
export class Level_64 extends QuestLevel {
  override levelNum = 64;
  /** The question view. */
  view1!: Node;
  /** The countdown. */
  gameOpenLabel!: Label;
  playerNode!: Node;
  playerLabel!: Label;
  /** Takes the drag. */
  touchNode!: Node;
  /** Copied for each pursuer. */
  ziItem!: Node;
  /** The field; the player is its first child. */
  ziFather!: Node;
  /** One child for each stage. */
  scenery!: Node;
  /** Lives at first, and those that are left. */
  failTime = 3;
  failLabel!: Label;

  protected override gaps = { two: 60, more: 60, pictures: 60, rows: 90 };

  /** Right answers so far: the stage and the question on show. */
  private questLevel = 0;
  /** Seconds left. */
  private startTime = 0;
  /** The pursuers who have not come yet. */
  private waiting: string[] = [];
  private playing = true;
  private lives!: Lives;

  /** The play is frozen: between two stages, or behind the hint popup. */
  get IsGameOver(): boolean {
    return !this.playing || this.isstop;
  }
  private get stage(): Stage {
    return stages[this.questLevel] as Stage;
  }

  override start(): void {
    super.start();
    this.lives = this.node.add(Lives, {
      failTime: this.failTime,
      failLabel: this.failLabel,
      out: () => (GamePlatform.isBrowser() ? (this.lives.failCount = 0) : offerRevive()),
      revived: () => this.again(),
    });
    this.touchNode.on('touchmove', this.touchMoveEvent, this);
    this.beginStage();
  }

  // ---- Dodging

  private beginStage(): void {
    const { seconds, hero, foes } = this.stage;
    this.view1.run(scaleTo(TURN, 0));
    this.GetNewZiArray();
    this.scheduleOnce(() => {
      unlock(this);
      this.playing = true;
    }, TURN);
    this.startTime = seconds;
    this.waiting = [...foes];
    this.playerLabel.text = hero;
    showOnly(this.scenery, this.questLevel);
    this.showTime();
    this.schedule(this.StartCutDown, 1, Number.POSITIVE_INFINITY, 0.5);
  }
  private again(): void {
    this.playing = true;
    this.beginStage();
  }
  private GetNewZiArray(): void {
    for (const tile of this.ziFather.children.slice(1)) tile.destroy();
    MySoundMag.instance.playSound('sound/任务牌', GameResourcesPath.game);
    this.playerNode.setPosition(0, 0);
  }
  private showTime(): void {
    this.gameOpenLabel.text = `再坚持:${this.startTime}S`;
  }

  private StartCutDown(): void {
    if (this.IsGameOver) return;
    this.showTime();
    if (--this.startTime < 0) this.ask();
    else this.sendWave();
  }
  private sendWave(): void {
    const { moves, wave, drawn, fires = 0 } = this.stage;
    const lanes = shuffled(rows);
    for (let i = 0; i < fires; i++) this.send('火', ZiMoveType.原地火);
    for (let i = 0; i < wave; i++) {
      const character = drawn ? shuffled(this.waiting)[0] : this.waiting.shift();
      if (character) this.send(character, moves, lanes[i]);
    }
  }
  /** Only those who cross the field keep to their row. */
  private send(character: string, kind: ZiMoveType, row = 0): void {
    const tile = appendCopy(this.ziFather, this.ziItem);
    tile.y = row;
    tile.need(LevelItem_64).StartSet(this.playerNode, this, character, kind);
  }

  private touchMoveEvent({ touch }: TouchEvent): void {
    if (this.IsGameOver) return;
    const { playerNode } = this;
    const bounds = boundsOf(this.ziFather);
    const [x, y] = [playerNode.x + touch.dx * REACH, playerNode.y + touch.dy * REACH];
    if (Math.abs(x) < bounds.x) playerNode.x = x;
    if (Math.abs(y) < bounds.y) playerNode.y = y;
  }

  /** A tile has caught the player. */
  HitDie(): void {
    const { touches } = this.world;
    const steering = touches.heldIn(this.touchNode);
    lock(this);
    for (const finger of steering) touches.take(finger, this.touchNode); // the lock has let go of it
    this.freeze();
    soundVerdict(false);
    this.playerNode.run(scaleTo(1, 1, 0));
    this.scheduleOnce(() => {
      this.playerNode.scaleY = 1;
      if (!this.survives()) return;
      this.again();
    }, 2);
  }
  private freeze(): void {
    this.playing = false;
    this.unschedule(this.StartCutDown);
  }
  /** Takes a life, and tells whether the play goes on by itself: in a browser lives never run out. */
  private survives(): boolean {
    this.lives.lose();
    return this.lives.left > 0;
  }

  // ---- Answering

  private ask(): void {
    this.freeze();
    this.showProgress(this.questLevel + 1);
    this.ShowData(this.levelData.data[this.questLevel]?.id);
    this.view1.run(scaleTo(TURN, 1));
  }

  protected override answered({ toIds }: ChoseQuestData, i: number): void {
    const right = toIds?.[i] !== WRONG;
    this.judge(right);
    if (right) this.questLevel++;
    else if (!this.survives()) return;
    if (this.questLevel === this.levelData.data.length) {
      this.win(1);
      return;
    }
    lock(this);
    this.scheduleOnce(() => this.beginStage(), 1);
  }
}
