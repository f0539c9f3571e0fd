/*
 * Plays a hiding game in stages: during a countdown the player brings two figures to their spots
 * and into the poses the stage data names. ShowLevel resets a stage, countDown unlocks the screen
 * and starts the ticks, and WillCome locks it again and hands over to BadGuyCome. The finger
 * handlers change positions, poses and the box, and BadGuyCome reads that state back through
 * isHidden to choose between restart, the next stage and the win. Dragging, tapping and swiping
 * can arise from the same touch, so TapCounter and moveLength together settle whether it was a
 * tap.
 */
import { call, distance, hide, type Label, moveTo, type Node, Skeleton, type TouchEvent, type Vec2 } from '#engine';
import { followFinger } from '#script/view/base/followFinger.ts';
import { hudOf } from '#script/view/base/Hud.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { showOnly } from '#script/view/base/moves.ts';
import { lock, unlock } from '#script/view/base/screenLock.ts';
import { gameStartPos, type PoseStageData, type PoseStageEntry } from './data.ts';
import { TapCounter } from './TapCounter.ts';

const SECONDS = 15;
/** So far from his spot one is still hidden; from twice as far he snaps to it where a stage lets him. */
const TOLERANCE = 25;
/**
 * TAP bounds the whole path of a finger that still counts as tapping; SWIPE is the path in one
 * direction that a push on a body part must exceed.
 */
const [TAP, SWIPE] = [15, 50];
/** So far beside whom he has found he stops, towards the middle: both of them can be seen. */
const BESIDE = 215;
/** The stages with rules of their own. */
const [BOX, STATUE, TABLE] = [1, 2, 3];

/** 西门庆 is coming, four times over, and he overlooks whatever stands still in the right place. */
export class Level_76 extends LevelGameBase {
  override levelNum = 76;
  /**
   * Indexed by currLevel, like the children of bgFather and the entries of levelData, so all three
   * must keep the same order.
   */
  mapArray!: Node[];
  bgFather!: Node;
  /**
   * The index in this pair also picks the start position, the pose lists and the node pos1 or
   * pos2, so the man has to stay first.
   */
  roleArray!: [man: Node, woman: Node];
  cutdownLabel!: Label;
  comeNode!: Node;
  badGuy!: Node;
  levelData!: PoseStageData;

  currLevel = 0;
  private cutDownTime = SECONDS;
  /** Where each of them is in the poses that a tap goes through. */
  private roleStatusIndexs = [0, 0];
  /**
   * The pose last played, whether a tap or a swipe brought it. The verdict compares these names,
   * not the indexes above.
   */
  private roleAnimationName = ['daiji1', 'daiji1'];
  private roleInBox = false;
  private readonly taps = new TapCounter();
  /** Where the one stood whom the finger holds, and how far it has come. */
  private currCheckPos: Vec2 = { x: 0, y: 0 };
  /**
   * Adds up every step of the finger, not the distance from the start: 8 to the right and 8 back
   * make 16, too much for a tap.
   */
  private moveLength = 0;

  override start(): void {
    super.start();
    const [man, woman] = this.roleArray;
    for (const role of this.roleArray) this.AddEvent(role);
    this.onSwipe(man.child('head_man'), 'down', () => this.pushHead(man, 'daiji4'));
    this.onSwipe(woman.child('head_woman'), 'down', () => this.pushHead(woman, 'daiji7'));
    this.onSwipe(woman.child('foot_woman'), 'right', () => this.strike(woman, 'daiji2'));
    for (const end of ['touchend', 'touchcancel']) this.box.on(end, this.swapBox, this);
    this.ShowLevel();
    hudOf(this).hide('gametitle');
  }
  override update(dt: number): void {
    this.taps.pass(dt);
  }

  private get map(): Node {
    return this.mapArray[this.currLevel] as Node;
  }
  /**
   * Taken from its own stage and not from the current one, because start hooks up its listeners
   * while stage 0 is still set.
   */
  private get box(): Node {
    return (this.mapArray[BOX] as Node).child('box');
  }
  private get stage(): PoseStageEntry {
    return this.levelData.data[this.currLevel] as PoseStageEntry;
  }
  private spotOf(role: Node): Node {
    return this.map.child(`pos${this.roleArray.indexOf(role) + 1}`);
  }
  private isPosed(role: Node): boolean {
    const i = this.roleArray.indexOf(role);
    return this.roleAnimationName[i] === this.stage.animation[i];
  }
  private isHidden(role: Node): boolean {
    return distance(role, this.spotOf(role)) <= TOLERANCE && this.isPosed(role);
  }
  /** What stands lower is in front. */
  private sort(node: Node, forward = 0): void {
    node.zIndex = this.map.height - node.y + forward;
  }

  // ---- A stage

  private ShowLevel(): void {
    const { map } = this;
    this.roleStatusIndexs = [0, 0];
    this.roleAnimationName = ['daiji1', 'daiji1'];
    this.roleInBox = false;
    for (const other of this.mapArray) other.active = other === map;
    showOnly(this.bgFather, this.currLevel);
    this.roleArray.forEach((role, i) => {
      const [x, y] = gameStartPos[i] as readonly [number, number];
      map.addChild(role).setPosition(x, y).need(Skeleton).play('daiji1', 0);
    });
    this.cutDownTime = SECONDS;
    this.cutdownLabel.text = `${SECONDS}s`;
    (this.cutdownLabel.node.parent as Node).active = true;
    this.comeNode.active = true;
    this.timeline([
      [0.5, () => this.roleArray.forEach((role) => void this.sort(role))],
      [2, () => this.countDown()],
    ]);
  }
  private countDown(): void {
    this.comeNode.active = false;
    unlock(this);
    this.schedule(this.WillCome, 1);
    this.PlaySound('bgm2');
  }
  private WillCome(): void {
    // A tick that falls into a stop is dropped and the number stays, so the countdown takes longer
    // instead of jumping.
    if (this.isstop) return;
    this.cutdownLabel.text = `${--this.cutDownTime}s`;
    if (this.cutDownTime > 0) return;
    this.unschedule(this.WillCome);
    lock(this);
    (this.cutdownLabel.node.parent as Node).active = false;
    this.BadGuyCome();
  }

  // ---- He comes

  private BadGuyCome(): void {
    const { badGuy } = this;
    // A copy is sorted, since roleArray must keep its order. He walks in from the left, so the
    // leftmost figure out of place is the one he finds.
    const roles = [...this.roleArray].sort((a, b) => a.x - b.x);
    // In the box stage the right spots and poses are not enough: unless she has been packed into
    // the box, the leftmost figure is found after all.
    const found =
      roles.find((role) => !this.isHidden(role)) ?? (this.currLevel === BOX && !this.roleInBox ? roles[0] : undefined);
    this.PlaySound('西门庆出场');
    badGuy.x = -350;
    badGuy.active = true;
    if (found) {
      // Someone at x -100 makes him stop at 115, someone at 100 at -115.
      badGuy.run(
        moveTo(2, found.x < 0 ? found.x + BESIDE : found.x - BESIDE, badGuy.y),
        call(() => this.discover(found)),
      );
      // Set going together with the walk, so 7.5 has to cover its 2 seconds and the 4 that
      // discover waits before the startled pose.
      this.restart(7.5);
      return;
    }
    badGuy.run(moveTo(2, 350, badGuy.y), hide());
    if (this.currLevel === this.levelData.data.length - 1) this.win(3);
    else this.scheduleOnce(this.goOn, 3);
  }
  private goOn(): void {
    this.currLevel++;
    this.ShowLevel();
  }
  private discover(role: Node): void {
    const isMan = role === this.roleArray[0];
    this.ShowTalk();
    this.PlaySound(isMan ? '武大郎被发现' : '潘金莲被发现');
    // Before whatever hides him.
    const mark = this.node.child('破绽');
    mark.setWorldPosition(role.toWorld(mark)).active = true;
    this.scheduleOnce(() => {
      mark.active = false; // the start has one of its own
      // Twice the map's height on top of the usual order lifts the figure before the things that
      // hid it.
      this.sort(role, this.map.height * 2);
      role.need(Skeleton).play('jing', 1);
      this.PlaySound(isMan ? '男的惊讶' : '女的惊讶');
    }, 4);
  }
  private ShowTalk(): void {
    let swaps = 0;
    this.schedule(() => showOnly(this.badGuy, ++swaps % 2), 0.2, 15);
  }

  // ---- The finger

  private AddEvent(role: Node): void {
    // Nobody can be moved once the time is up, and she cannot be moved once she is in the box.
    const isFree = (): boolean => this.cutDownTime > 0 && !(this.roleInBox && role === this.roleArray[1]);
    const take = (): void => {
      this.currCheckPos = { x: role.x, y: role.y };
      this.moveLength = 0;
      this.taps.touch(role);
    };
    const carry = ({ touch, target }: TouchEvent): void => {
      // Touches on the head reach this handler too, with the head as target. In the table stage
      // they must not drag the figure along, and her foot must not do so in any stage.
      if (!isFree() || target.name === 'foot_woman' || (this.currLevel === TABLE && target !== role)) return;
      role.setPosition(role.x + touch.dx, role.y + touch.dy);
      this.moveLength += Math.abs(touch.dx) + Math.abs(touch.dy);
      this.sort(role, -30);
    };
    const release = (): void => {
      if (!isFree()) return;
      // Both tests are needed: a touch on a body part has cleared the counter, and a wandering
      // finger has used up its path. Whatever fails either of them is treated as the end of a
      // drag.
      if (this.taps.isTap && this.moveLength < TAP) this.nextPose(role);
      else this.drop(role);
    };
    followFinger(role, this, { down: take, move: carry, up: release });
  }
  /** A touch on a part of the body is no tap. Heads take their owners along until the last stage, her feet never. */
  private onSwipe(zone: Node, way: 'down' | 'right', swiped: () => void): void {
    let far = 0;
    const rest = (): void => {
      far = 0;
      this.taps.clear();
    };
    const move = ({ touch }: TouchEvent): void => {
      // Steps the other way count as 0 and are not taken off: 30 down, 10 up and 25 down make 55
      // and set it off. Starting again from 0 lets one long swipe work more than once.
      far += Math.max(0, way === 'down' ? -touch.dy : touch.dx);
      if (far <= SWIPE) return;
      far = 0;
      swiped();
    };
    followFinger(zone, this, { down: rest, move, up: rest });
  }
  private strike(role: Node, pose: string): void {
    if (this.roleInBox && role === this.roleArray[1]) return;
    // roleStatusIndexs stays as it is, so after a swipe the next tap goes on from the last tapped
    // pose.
    this.roleAnimationName[this.roleArray.indexOf(role)] = pose;
    role.need(Skeleton).play(pose, 1);
  }
  private pushHead(role: Node, pose: string): void {
    this.PlaySound('骨折');
    this.strike(role, pose);
  }
  private nextPose(role: Node): void {
    const i = this.roleArray.indexOf(role);
    const poses = this.stage.changeAnimation[i] as readonly string[];
    // Wraps round at the end: with three poses the index goes 0, 1, 2 and back to 0.
    const next = ((this.roleStatusIndexs[i] as number) + 1) % poses.length;
    this.roleStatusIndexs[i] = next;
    this.taps.clear();
    this.strike(role, poses[next] as string);
  }
  private swapBox(): void {
    const { box } = this;
    if (this.roleInBox || this.cutDownTime <= 0) return;
    const opens = !box.child('开').active;
    this.taps.clear();
    // Child 1 is shown for open and child 0 for closed.
    showOnly(box, +opens);
  }

  private drop(role: Node): void {
    const [man, woman] = this.roleArray;
    // Measured before the stage rules below, because those may move the figure.
    const overlaps = Math.abs(man.x - woman.x) < 100 && Math.abs(man.y - woman.y) < 250;
    const isPlaced = this.currLevel === STATUE ? this.joinStatue(role) : this.currLevel === TABLE && this.furnish(role);
    if (overlaps && !isPlaced) this.putBack(role);
    // Measured after a possible putBack, so a figure sent back to where it stood is judged by that
    // place.
    if (this.currLevel === BOX && role === woman && distance(woman, this.spotOf(woman)) <= 30) this.pack(woman);
  }
  private putBack(role: Node): void {
    role.setPosition(this.currCheckPos.x, this.currCheckPos.y);
  }
  private snap(role: Node): boolean {
    const spot = this.spotOf(role);
    if (distance(role, spot) > 2 * TOLERANCE) return false;
    role.setPosition(spot.x, spot.y);
    return true;
  }
  private pack(woman: Node): void {
    // She gets in only while the box is open and she is in the right pose; otherwise she returns
    // to where the finger took her up.
    if (!this.box.child('开').active || !this.isPosed(woman)) {
      this.putBack(woman);
      return;
    }
    this.snap(woman);
    showOnly(this.box, 0);
    this.sort(this.box, 1);
    this.roleInBox = true;
  }
  /** He lends her two more arms. */
  private joinStatue(role: Node): boolean {
    const [man, woman] = this.roleArray;
    // He may snap to his spot, but false still lets drop send him back if he overlaps her.
    if (role === man) {
      this.snap(man);
      return false;
    }
    const isNear = Math.abs(woman.x - man.x) < 60 && Math.abs(woman.y - man.y) < 100;
    if (!isNear || !this.isPosed(man) || !this.isPosed(woman)) return false;
    // Standing 10 higher puts her 10 further back, and the extra 30 brings her 20 in front of him.
    // The snap that follows changes her place but leaves this order alone.
    this.sort(woman.setPosition(man.x + 10, man.y + 10), 30);
    this.snap(woman);
    return true;
  }
  /** The table is a little too low for him. */
  private furnish(role: Node): boolean {
    const snaps = this.snap(role);
    // Only he is shortened, to nine tenths, and he gets his full height back as soon as he is
    // dropped away from the spot.
    if (role === this.roleArray[0]) role.scaleY = snaps ? 0.9 : 1;
    return snaps;
  }
}
