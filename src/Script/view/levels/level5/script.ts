/*
 * Rebuilds the poem stage by stage, with `curGameIndex` pointing into `gameTouchData`. A dropped
 * tile goes to `onMoveTextOver`, which shows its part and lets `onOverText` see whether the stage
 * is full. Then `nextCallBack` moves on at once, or a gesture is cued and the stage stays until
 * the handlers of that gesture call `nextCallBack`. The longest such chain is in stage 8: both
 * halves bent, the hair pulled, the branch shaken three times, the blossoms shed. Names of nodes
 * and marks must match those in the prefab.
 */
import {
  type Action,
  call,
  distance,
  fadeTo,
  game,
  moveBy,
  type Node,
  repeat,
  Skeleton,
  sequence,
  type TouchEvent,
  to,
  together,
  turnBy,
  turnTo,
  type Vec2,
  wait,
} from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { followFinger } from '#script/view/base/followFinger.ts';
import type { VoiceOptions } from '#script/view/base/LevelVoice.ts';
import { fadeIn, popUp, shake, shakeHead } from '#script/view/base/moves.ts';
import { lock } from '#script/view/base/screenLock.ts';
import { CharacterScene } from '#script/view/kinds/CharacterScene/CharacterScene.ts';
import { gameTouchData } from './data.ts';

/** How far a swipe must go, and how long the hair is at rest. */
const SWIPE = 150;
const HAIR = 43;
/** How the poet takes a line; to all others he listens with a doubt. */
const MOODS: Readonly<Record<string, string>> = {
  '噢，好家伙': '睡',
  呕吐声: '吐',
  这味儿有点大啊: '吐',
  哎呦: '惊',
  念诗四句: '乐',
  棺材板: '惊',
};

/** A spring morning's poem on a garden wall, put together from the parts of its characters. */
export class level5 extends CharacterScene {
  override levelNum = 5;
  override locksAtEnd = false;
  override speech: VoiceOptions = { overlap: true };

  /** The tray, and the picture. */
  textConent!: Node;
  bgNode!: Node;

  /**
   * Goes up only in `nextCallBack`. After stage 8 it is 9, which has no entry, so any tile is then
   * refused.
   */
  private curGameIndex = 1;
  /** The parts of 春 that lie in their place, and the halves of 腋 that are bent apart. */
  private readonly done = new Set<string>();
  private shakes = 0;
  private shaking = false;

  override start(): void {
    super.start();
    for (const character of this.textConent.children)
      this.carry(character, (home) => this.onMoveTextOver(character, home));
    // These two can be moved only in stage 3 and once 日 has brought out 春2. When both are in place
    // the stage moves on, which also fixes them there.
    for (const part of [this.part('春1'), this.part('春2')])
      this.carry(
        part,
        (home) => this.onMoveChunTextOver(part, home),
        () => this.curGameIndex === 3 && this.part('春2').active,
      );
    this.onSwipe('处Touch', 1, () => this.onTouchChu());
    this.onSwipe('月', -1, () => this.bend('月', 30));
    this.onSwipe('夜', 1, () => this.bend('夜', -30));
    this.part('鸟').on('touchend', this.onTouchBird, this);
    this.part('毛')
      .on('touchmove', this.onMoveMaoText, this)
      .on('touchend', this.onMoveMaoTextOver, this)
      .on('touchcancel', this.onMoveMaoTextOver, this);
    this.cue('1');
  }

  private part(name: string): Node {
    return this.bgNode.child(name);
  }
  protected override say(line: string): void {
    super.say(line);
    this.part('诗人')
      .need(Skeleton)
      .play(MOODS[line] ?? '疑', 0);
  }
  /** A longer line, to which the player must listen. Only then the marks say where to go on. */
  private remark(line: string, seconds: number): void {
    // The lock and the hidden marks last equally long. The whole `cues` node is switched off, so a
    // mark chosen in the meantime appears when the time is up.
    this.say(line);
    lock(this, seconds);
    this.cues.active = false;
    this.scheduleOnce(() => (this.cues.active = true), seconds);
  }

  /** Lets a node lie under the finger while it `may`, and tells where it came from when it is let go. */
  private carry(node: Node, dropped: (home: Vec2) => void, may = () => node.active): void {
    // Read once, when the level starts, so a node goes back to its first place however often it
    // has been moved.
    const home = { x: node.x, y: node.y };
    const follow = ({ touch }: TouchEvent): void => void (may() && node.setWorldPosition(touch));
    // The node is brought to the finger before `dropped` is called, because the handler for 春
    // measures from where the node lies.
    const drop = (e: TouchEvent): void => {
      follow(e);
      if (may()) dropped(home);
    };
    followFinger(node, this, { down: follow, move: follow, up: drop });
  }
  /** The first swipe on a part to the right (1) or to the left (-1). */
  private onSwipe(name: string, way: 1 | -1, swiped: () => void): void {
    const node = this.part(name);
    const onMoveTouch = ({ touch }: TouchEvent): void => {
      // Multiplying by `way` makes the wanted direction positive: 160 to the left with -1 gives
      // 160, which is over 150. Exactly 150 is not enough.
      if ((touch.x - touch.startX) * way <= SWIPE) return;
      // Comes before the callback, so the moves that follow in the same swipe do not set it off
      // again.
      node.offOwner(this);
      swiped();
    };
    node.on('touchmove', onMoveTouch, this);
  }

  // ---- The stages

  private onMoveTextOver(character: Node, home: Vec2): void {
    // Where the tile is dropped does not matter, only whether the stage takes it: in stage 2, 人
    // gives 春1 and all others give nothing.
    const target = gameTouchData[this.curGameIndex]?.takes[character.name];
    if (!target) {
      character.setPosition(home.x, home.y).run(shakeHead());
      return;
    }
    // A hidden tile fails the `may` of `carry`, so it cannot be placed twice.
    character.active = false;
    this.part(target).active = true;
    this.onOverText();
    this.PlaySound_Other('放置正确');
  }
  /** Goes on if the stage has all its characters. */
  private onOverText(): void {
    const { takes = {}, shows, remark, gesture } = gameTouchData[this.curGameIndex] ?? {};
    const targets = Object.values(takes);
    if (!targets.every((name) => this.part(name).active)) return;
    // Hiding must come before showing. In stage 5, 处 and 处1 are in both lists and have to end up
    // visible; in stage 8, 腋 goes and its halves 月 and 夜 take its place.
    for (const name of targets) this.part(name).active = !shows;
    for (const name of shows ?? []) this.part(name).active = true;
    MySoundMag.instance.playSound('level57/放置正确', GameResourcesPath.res1);
    if (remark) this.remark(...remark);
    // With a gesture the stage number stays as it is, and the handler of the gesture moves on
    // later.
    if (gesture) this.cue(gesture);
    else this.nextCallBack();
  }
  private nextCallBack(): void {
    // `left` is the stage just finished. The number is already raised when the mark is chosen, so
    // leaving 4 shows mark 5.
    const left = this.curGameIndex++;
    this.cue(`${this.curGameIndex}`);
    if (left === 4) {
      fadeIn(this.part('树枝/花'), 1.5);
      this.remark('噢，好家伙', 6);
    } else if (left === 5) this.remark('处对象？', 5);
    else if (left === 8) {
      this.remark('花落知多少', 2);
      fadeIn(this.part('花字'), 1);
      this.scheduleOnce(() => this.onGameWin(), 2.5);
    }
  }

  // ---- The gestures between them

  private onMoveChunTextOver(part: Node, home: Vec2): void {
    const spring = this.part('春');
    // Measured between the middles of the nodes. A piece that was in place and is dragged 100 or
    // more away is struck from `done`, goes home and gets its mark back.
    const isFar = distance(part, spring) >= 100;
    this.cues.child(`拼春/放${part.name}`).active = isFar;
    if (isFar) {
      this.done.delete(part.name);
      part.setPosition(home.x, home.y);
      return;
    }
    // 春1 shares its middle with the whole character, while 春2 is centred on its own strokes and
    // belongs 40 lower.
    part.setPosition(spring.x, spring.y - (part.name === '春2' ? 40 : 0));
    this.done.add(part.name);
    if (!this.done.has('春1') || !this.done.has('春2')) return;
    this.remark('春？春天？', 7);
    this.nextCallBack();
  }

  private onTouchChu(): void {
    const leave = (): void => this.nextCallBack();
    // The copy slides from -280 to -180, into the second square. The stage moves on when it
    // arrives, after 0.5 s.
    this.bgNode.addChild(this.part('处Touch').clone()).run(moveBy(0.5, 100, 0), call(leave));
  }

  private onTouchBird(): void {
    const [bird, dropping] = [this.part('鸟'), this.part('鸟屎')];
    const step = (seconds: number, dx: number): Action => sequence(moveBy(seconds, dx, 0), wait(0.2));
    const land = (): void => {
      this.say('呕吐声');
      this.nextCallBack();
    };
    const relieve = (): void => {
      dropping.active = true;
      dropping.run(moveBy(0.5, 0, -160), call(land), fadeTo(0.5, 0));
    };
    // One tap is enough; a second during the flight would start it all again and later skip a
    // stage.
    bird.offOwner(this);
    this.cue();
    MySoundMag.instance.playSound('level57/黄鹂叫', GameResourcesPath.res1);
    this.say('闻啼鸟');
    // The steps of 50, -100 and 50 add up to nothing, so the bird is back above the dropping when
    // that appears. This takes 2.2 s, the fall another 0.5, and then stage 8 begins.
    bird.run(
      step(0.3, 50),
      step(0.6, -100),
      step(0.3, 50),
      repeat(2, sequence(moveBy(0.1, 0, 30), moveBy(0.1, 0, -30))),
      call(relieve),
    );
  }

  private bend(half: string, degrees: number): void {
    this.part(half).run(turnBy(0.5, degrees));
    this.cues.child(`掰腋/掰${half}`).active = false;
    this.done.add(half);
    // The halves can be bent in either order; the hair shows only after the second.
    if (!this.done.has('月') || !this.done.has('夜')) return;
    this.part('毛').active = true;
    this.cue('拔毛');
  }
  private onMoveMaoText({ currentTarget: hair, touch }: TouchEvent): void {
    const { x, y } = hair.toLocal(touch);
    const strand = hair.child('aniNode');
    // The strand hangs from its upper end, and `atan2` gives -90 for a finger straight below, so
    // adding 90 makes that angle 0. A finger straight to the right gives 90.
    strand.angle = (Math.atan2(y, x) * 180) / Math.PI + 90;
    strand.height = Math.hypot(x, y);
  }
  private onMoveMaoTextOver({ currentTarget: hair, touch }: TouchEvent): void {
    const strand = hair.child('aniNode');
    strand.height = distance(hair.toWorld(), touch);
    // Up to 50 the strand springs back to its length at rest and can be pulled again. Beyond that
    // it is out, and its listeners go.
    if (strand.height <= 50) {
      strand.height = HAIR;
      strand.angle = 0;
      return;
    }
    hair.offOwner(this);
    this.cue();
    strand.run(
      to(0.3, { height: 10 }),
      to(0.3, { height: 30 }),
      call(() => this.onTouchYeMao()),
    );
  }
  private onTouchYeMao(): void {
    const loosenBlossoms = (): void => {
      // The branch does not listen before this, so earlier taps on it are not counted. 月 needs 2 s
      // to fly off, while the remark locks the screen for 5.
      this.part('树枝').on('touchend', this.shakeBranch, this);
      this.cue('摇树');
    };
    this.say('哎呦');
    this.part('毛').run(together(fadeTo(0.5, 0), moveBy(0.5, 0, -100)));
    this.scheduleOnce(() => {
      this.remark('夜来风雨声', 5);
      this.part('月').run(together(turnBy(2, 360), moveBy(2, -500, -500)), call(loosenBlossoms));
      this.part('夜').run(turnTo(0.5, 0));
    }, 1.5);
  }

  private shakeBranch({ currentTarget: branch }: TouchEvent): void {
    // One shake lasts 0.4 s, and taps during it are ignored. After the third none count, so the
    // blossoms are shed once.
    if (this.shaking || this.shakes === 3) return;
    this.shaking = true;
    this.shakes++;
    const rest = (): void => {
      this.shaking = false;
      if (this.shakes === 3) this.shed(branch.child('花'));
    };
    branch.run(repeat(2, sequence(turnTo(0.1, -2), turnTo(0.1, 0))), call(rest));
  }
  private shed(blossoms: Node): void {
    this.cue();
    for (const blossom of blossoms.children) {
      // Up to 200 to either side, and between 200 and 300 down.
      const fall = moveBy(2, game.random() * 400 - 200, -200 - game.random() * 100);
      blossom.run(together(fall, turnBy(2, 360 + game.random() * 360)), fadeTo(0.5, 0));
    }
    // The last stage ends after 1 s, while the blossoms are still falling.
    this.scheduleOnce(() => this.nextCallBack(), 1);
  }

  private onGameWin(): void {
    this.say('念诗四句');
    this.scheduleOnce(() => {
      this.say('棺材板');
      popUp(this.part('棺材'));
      this.part('棺材').run(repeat(12, shake()));
    }, 10);
    // Called at once, with 15 for the 10 s of the poem and the 5 of the coffin's line.
    this.win(15);
  }
}
