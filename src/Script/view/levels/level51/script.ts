/*
 * Runs the level as five stages: the door and the woman, the three hairs, the bow, the six marks
 * and the farewell. A touch goes through onTouchStart, which picks a node, then onTouchMove, which
 * drags it or ends the touch early, then onTouchUp, which acts by stage. ShowLevel is the one
 * place where a stage begins, and it resets the progress and the list of touchable nodes together.
 * Delays in the code are matched to the clips and fades they wait for.
 */
import {
  distance,
  fadeTo,
  moveBy,
  type Node,
  repeat,
  Skeleton,
  scaleTo,
  sequence,
  type TouchEvent,
  together,
  turnBy,
  turnTo,
  type Vec2,
  wait,
} from '#engine';
import { followFinger } from '#script/view/base/followFinger.ts';
import { fadeIn, shakeHead, showOnly } from '#script/view/base/moves.ts';
import { lock } from '#script/view/base/screenLock.ts';
import { CharacterScene } from '#script/view/kinds/CharacterScene/CharacterScene.ts';

/** What can be touched in each stage; of two under the finger the first is. */
const STAGES = [['女', '口门', '点击区域'], ['点1', '点2', '点3'], ['头'], ['低头'], []] as const;
/** What he says as his hairs go. */
const PLUCKED = ['哎哟', '再拔就没了', '哎哟'] as const;
const MARKS = 6;
/** Where the door can be taken hold of. */
const DOOR = { shut: -4, open: 150 };

/** 尚 becomes a monk: the woman leaves his heart, the hairs his head, and six marks are burnt into it. */
export class Level_51 extends CharacterScene {
  override levelNum = 51;
  /** Hears every touch. */
  eventNode!: Node;
  /** The scene. */
  gameView!: Node;

  private currLevel = 0;
  private canClickNode: Node[] = [];
  /**
   * Hairs pulled in stage 1 or marks burnt in stage 3; ShowLevel sets it back to 0.
   */
  private levelProgress = 0;
  /**
   * Changes only when a swing has finished, not when it starts.
   */
  private menIsOpen = false;
  /** What the finger came down on, and how far it has gone since. */
  private currCheckNode: Node | null = null;
  private moveLength = 0;

  override start(): void {
    super.start();
    followFinger(this.eventNode, this, { down: this.onTouchStart, move: this.onTouchMove, up: this.onTouchUp });
    this.ShowLevel(0);
  }

  private part(name: string): Node {
    return this.gameView.child(name);
  }
  /**
   * The last face serves both stage 3 and stage 4, hence the limit of 3. Stage 4 has an empty
   * list, so no touch finds a node any more.
   */
  private ShowLevel(stage: 0 | 1 | 2 | 3 | 4): void {
    this.currLevel = stage;
    this.levelProgress = 0;
    this.canClickNode = STAGES[stage].map((name) => this.part(name));
    this.cue(`${stage}`);
    showOnly(this.part('头/脸'), Math.min(stage, 3));
  }

  /**
   * Inactive nodes are passed over: while the door is shut the woman is inactive, and a finger on
   * her place takes the door instead.
   */
  private onTouchStart({ touch }: TouchEvent): void {
    this.currCheckNode = this.canClickNode.find((node) => node.active && CheckInRect(touch, node)) ?? null;
    this.moveLength = 0;
    if (this.currLevel === 0) this.clingOn(touch);
  }
  private onTouchMove(event: TouchEvent): void {
    const { currCheckNode: node } = this;
    if (!node) return;
    const { x, startX, dx, dy } = event.touch;
    this.moveLength += Math.abs(dx) + Math.abs(dy);
    // Measured from where the finger came down, to the right to open and to the left to shut. From
    // 300, reaching 350 does nothing and 351 opens it.
    if (node.name === '口门' && (this.menIsOpen ? startX - x : x - startX) > 50) {
      this.swingDoor(!this.menIsOpen);
      // Ends the touch at once, so one long swipe cannot swing the door twice. More than 50 has
      // been travelled by then, so the hint for a tap is not given.
      this.onTouchUp(event);
    } else if (node.name === '女' || this.currLevel === 1) node.setPosition(node.x + dx, node.y + dy);
    else if (this.currLevel === 2 && x - startX < -80) this.onTouchUp(event);
  }
  /**
   * The node is cleared before anything else, so the real release after an early end finds nothing
   * and returns. Hairs, woman and head respond to any release, even without a drag; only the hint
   * asks for a movement of at most 10.
   */
  private onTouchUp({ touch }: TouchEvent): void {
    const { currCheckNode: node } = this;
    if (!node) return;
    this.currCheckNode = null;
    if (node.name === '女') this.turnOut(node);
    else if (this.currLevel === 1) this.pluck(node);
    else if (this.currLevel === 2) this.bow();
    else if (this.currLevel === 3) this.burn(node, touch);
    else if (this.moveLength <= 10) this.KouTween();
  }

  /** His heart beats: that is where to begin. */
  private KouTween(): void {
    // One beat takes 0.5, so a round of two beats and a pause lasts 1.25 and the four rounds 5.
    // Stopping first keeps a second tap from running two beats at once.
    const beat = sequence(scaleTo(0.25, 1.2), scaleTo(0.25, 1));
    this.say('问世间');
    if (!this.menIsOpen) this.cue('开门');
    this.part('口').stop();
    this.part('口').run(repeat(4, sequence(beat, beat, wait(0.25))));
  }
  private swingDoor(open: boolean): void {
    if (open) {
      // A beat cut short may leave the heart enlarged, so its scale is put back before the door
      // swings.
      this.part('口').stop();
      this.part('口').setScale(1);
    }
    this.cue();
    this.say('开关门');
    // As long as the delay below, so menIsOpen is up to date before the door can be swiped again.
    lock(this, 0.5);
    this.part('口/开门的龙骨')
      .need(Skeleton)
      .play(open ? 'kai' : 'guan', 1);
    this.scheduleOnce(() => {
      // The touch box follows the leaf over its hinge: from -4 to 150 is 154, the width of the
      // leaf.
      this.part('口门').x = open ? DOOR.open : DOOR.shut;
      this.menIsOpen = this.part('女').active = this.part('口/里面').active = open;
      if (open) this.say('娇羞笑声');
    }, 0.5);
  }
  /**
   * The door falls shut behind her, and the room is hidden only after 0.5, when the leaf covers
   * it. She lands tilted on the ground and waits there for the ending.
   */
  private turnOut(woman: Node): void {
    this.part('口/开门的龙骨').need(Skeleton).play('guan', 1);
    this.scheduleOnce(() => void (this.part('口/里面').active = false), 0.5);
    woman.setPosition(0, -200).angle = 45;
    showOnly(woman, '气');
    this.say('哎呀');
    this.ShowLevel(1);
  }

  /** With somebody in his heart no hair comes out. */
  private clingOn(finger: Vec2): void {
    // The hairs are not touchable in stage 0, so they are looked up here by the names of stage 1.
    const hairs = STAGES[1].map((name) => this.part(name));
    hairs.find((hair) => CheckInRect(finger, hair))?.run(shakeHead());
  }
  /**
   * The outcry depends on how many hairs are gone, not on which one, so they may be pulled in any
   * order. A pulled hair leaves the list at once and cannot be caught again while it falls.
   */
  private pluck(hair: Node): void {
    this.cue();
    hair.run(moveBy(2, 0, -2000));
    this.say(PLUCKED[this.levelProgress++] as string);
    this.canClickNode = this.canClickNode.filter((node) => node !== hair);
    if (this.levelProgress === PLUCKED.length) this.ShowLevel(2);
  }

  /**
   * The face changes to the ordained one while the head fades out; it is seen properly when the
   * head comes back after the sixth mark.
   */
  private bow(): void {
    for (const name of ['头', '口']) this.part(name).run(fadeTo(1, 0));
    fadeIn(this.part('低头'), 1);
    this.ShowLevel(3);
  }
  /**
   * Marks lie 110 apart across and down, so with a reach of 50 a finger can never hit two. A place
   * already burnt is skipped and does not count again.
   */
  private burn(pate: Node, finger: Vec2): void {
    const at = pate.toLocal(finger);
    const mark = pate.children.find((mark) => !mark.active && distance(mark, at) < 50);
    if (!mark) return;
    this.cue();
    mark.active = true;
    this.say('木鱼');
    if (++this.levelProgress < MARKS) return;
    for (const [name, opacity] of [
      ['头', 255],
      ['口', 255],
      ['低头', 0],
    ] as const) {
      // Fades left over from the bow would otherwise work against these.
      this.part(name).stop();
      this.part(name).run(fadeTo(1, opacity));
    }
    this.ShowLevel(4);
    // Waits until the upright figure has faded back in.
    this.scheduleOnce(() => this.renounce(), 1);
  }

  /**
   * She straightens up in 0.5, pulses for 0.75 and waits 1.55, so she flies off at 2.8. That falls
   * between 滚 at 2.75 and the sound of the kick at 3, and her flight is over at 3.8, before the
   * win at 4.5.
   */
  private renounce(): void {
    this.say('施主请自重');
    this.part('女').run(
      turnTo(0.5, 0),
      repeat(3, sequence(scaleTo(0.125, 1.3), scaleTo(0.125, 1))),
      wait(1.55),
      together(scaleTo(1, 0.6), moveBy(1, 300, 750), turnBy(1, 1800)),
    );
    this.timeline([
      [1.25, () => this.part('头/左脚').need(Skeleton).play('ti', 1)],
      [2.75, () => this.say('滚')],
      [3, () => this.say('被踢')],
    ]);
    this.win(4.5);
  }
}

/** Does a point of the screen lie in a node's box, however that is turned? */
function CheckInRect(point: Vec2, node: Node): boolean {
  // The box stays upright even if the node is turned, and its edge counts as inside. At scale 1
  // the woman's 140 by 170 reaches 70 to either side and 85 up and down.
  const { x, y } = node.toWorld();
  return (
    Math.abs(point.x - x) <= (node.width * node.scaleX) / 2 && Math.abs(point.y - y) <= (node.height * node.scaleY) / 2
  );
}
