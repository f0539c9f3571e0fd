import { distance, Label, Layout, type Node, repeat, scaleTo, sequence, type TouchEvent, type Vec2 } from '#engine';
import { shuffled } from '#script/common/shuffled.ts';
import type { Commentator } from '#script/view/base/Commentator.ts';
import { followFinger } from '#script/view/base/followFinger.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { Lives } from '#script/view/base/Lives.ts';
import { popUp } from '#script/view/base/moves.ts';
import { showVerdict, soundVerdict } from '#script/view/base/verdict.ts';
import type { NamedSlotData } from './NamedSlotData.ts';

/** A finger picks a tile from so near, and a tile must be let go so near a slot. */
const REACH = 100;
const NEAR = 50;
/** The width of a character in a frame that fits its word. */
const LETTER = 40;

const placesOf = (parent: Node): Map<Node, Vec2> => new Map(parent.children.map((n) => [n, { x: n.x, y: n.y }]));
/** How far from a point of the screen the child of that node lies, or would lie at home. */
const gap = (parent: Node, at: Vec2, point: Vec2): number => distance(parent.toWorld(at), point);

/** Words to drag onto their places in a picture. A slot takes the word that is its name; the third mistake begins it anew. */
export class Level_23 extends LevelGameBase {
  override levelNum = 23;
  override clock: ClockOptions = { unit: '', loud: false, pulse: 'swells' };

  levelData!: NamedSlotData;
  /** Takes all touches. */
  eventNode!: Node;
  /** The tiles, and what is copied for those that it lacks: "zi" in the frame "kuang". */
  answerFather!: Node;
  answerItem!: Node;
  /** The slots. What lies in one is hidden until it is filled. */
  questFather!: Node;
  failLabel!: Label;
  /** Says the lines, if they are not to come from nowhere. */
  commentator: Commentator | null = null;
  /** So many right drops win, and so many wrong ones lose. */
  answerCount = 11;
  failTime = 3;
  /** A tile stays after a right drop. */
  isMoreAnswer = false;
  /** The tiles lie in a new order each time. */
  shuffles = true;
  /** Their frames are as wide as their words. */
  fitsWords = false;
  /** The picture with the slots flinches at a right drop. */
  flinches = false;

  private lives!: Lives;
  private held: Node | null = null;
  /** Where the tiles lie, and the slots that are still free, in their parents. */
  private answerWPos = new Map<Node, Vec2>();
  private questWPos = new Map<Node, Vec2>();
  private answerNum = 0;
  private readonly said = { rightSound: 0, errorSound: 0 };

  override start(): void {
    super.start();
    const { failLabel, failTime } = this;
    this.lives = this.node.add(Lives, { failLabel, failTime, out: () => this.restart(0.5) });
    followFinger(this.eventNode, this, { down: this.onTouchStart, move: this.onTouchMove, up: this.onTouchUp });
    this.StartSet();
  }

  private StartSet(): void {
    const { answerFather, levelData } = this;
    (this.shuffles ? shuffled(levelData.Answer) : levelData.Answer).forEach((word, i) => {
      const tile = answerFather.children[i] ?? answerFather.addChild(this.answerItem.clone());
      tile.active = true;
      tile.name = word;
      tile.child('zi').need(Label).text = word;
      if (this.fitsWords) tile.child('kuang').width = LETTER * word.length;
    });
    const layout = answerFather.get(Layout);
    if (layout?.enabled) {
      layout.apply();
      layout.enabled = false;
    }
    this.scheduleOnce(() => {
      this.answerWPos = placesOf(answerFather);
      this.questWPos = placesOf(this.questFather);
    }, 0.5);
  }

  private onTouchStart({ touch }: TouchEvent): void {
    if (this.time) this.gameStartFlag = true;
    let nearest = REACH;
    for (const [tile, at] of this.answerWPos) {
      const far = gap(this.answerFather, at, touch);
      if (!tile.active || far >= nearest) continue;
      nearest = far;
      this.held = tile;
    }
    if (this.held) this.held.zIndex = 1;
  }
  private onTouchMove({ touch }: TouchEvent): void {
    this.held?.setPosition(this.held.x + touch.dx, this.held.y + touch.dy);
  }
  private onTouchUp(): void {
    const tile = this.held;
    if (!tile) return;
    this.held = null;
    if (!this.hasEnded) this.judge(tile);
    const { x, y } = this.answerWPos.get(tile) as Vec2;
    tile.setPosition(x, y).zIndex = 0;
  }

  private judge(tile: Node): void {
    const here = tile.toWorld();
    const [slot] = [...this.questWPos].find(([, at]) => gap(this.questFather, at, here) < NEAR) ?? [];
    const isRight = slot?.name === tile.name;
    this.sayNext(isRight ? 'rightSound' : 'errorSound');
    if (!slot) return;
    soundVerdict(isRight);
    if (isRight) this.fill(slot, tile);
    else {
      showVerdict(this.node, false, this.node.toLocal(slot.toWorld()));
      this.lives.lose();
    }
  }
  private fill(slot: Node, tile: Node): void {
    this.questWPos.delete(slot);
    for (const child of slot.children) popUp(child);
    tile.active = this.isMoreAnswer;
    if (this.flinches) {
      this.questFather.stop();
      this.questFather.setScale(1).run(repeat(2, sequence(scaleTo(0.125, 0.9), scaleTo(0.125, 1))));
    }
    if (++this.answerNum >= this.answerCount) this.win(1);
  }
  private sayNext(list: keyof typeof this.said): void {
    const lines = this.levelData[list] ?? [];
    const line = lines[this.said[list]++ % lines.length];
    this.commentator?.feel(list === 'rightSound' ? 'right' : 'wrong');
    if (line === undefined) return;
    if (this.commentator) this.commentator.say(line);
    else this.PlaySound(line);
  }
}
