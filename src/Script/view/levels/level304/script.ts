/*
 * Runs the cabin level: wire() ties each prop to its target, and each drop, tap or pull starts a
 * short scene. Such a scene mostly sets the lock, plays its steps and ends in finish(), which
 * unlocks and adds one to checkCount. The time bar counts down beside this in update(); when it is
 * empty the player is offered more time or boards. Boarding, by button or by refusal, goes through
 * onSubmit(), which compares the count with FIXES and then wins or restarts.
 */
import {
  call,
  fadeTo,
  forever,
  type Label,
  moveBy,
  moveTo,
  type Node,
  powerIn,
  type Sprite,
  scaleTo,
  sequence,
  type TimelineStep,
  together,
  turnBy,
  turnTo,
  wait,
} from '#engine';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { showNow } from '#script/view/base/moves.ts';
import { playOnce } from '#script/view/base/playOnce.ts';
import { Slider } from '#script/view/base/Slider.ts';
import { type DragOptions, drags } from '#script/view/kinds/StoryScene/Drag.ts';
import { slideToEdge } from '#script/view/kinds/StoryScene/effects.ts';
import { StoryScene, storyClock, TAP_TRAVEL } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { Level_304_JZZ } from './Signature.ts';

/**
 * Passed on because prefab.ts takes both components from this module.
 */
export { Level_304_JZZ };

/**
 * One each for window, drunkard, stain, hole, licence, durian, gong, glue, chair and plate.
 * Dressing the cleaner is a step on the way and adds nothing.
 */
const FIXES = 10;
/** How high the cushion springs, and how long the spring then is. */
const [LEAP, SPRING] = [600, 666];

/** The passenger has paid ten thousand, and the cabin is a wreck. Ten things must at least look right before she boards. */
export class Level_304 extends StoryScene {
  alertJZZ!: Node;
  submit!: Node;
  /** The time bar, its marker and its label. */
  timeV!: Sprite;
  timeS!: Node;
  timeLab!: Label;

  /**
   * The ghost matters to wireDurian(), which looks up the stink under ghost/ while the durian is
   * carried.
   */
  override dragging: DragOptions = { ...drags.ghost, scrolls: 'carrying' };
  override clock: ClockOptions = { ...storyClock, timeUp: () => this.offerTimeOrBoard() };

  /** The seconds of a full bar. */
  timeMax = 999;
  /**
   * onSubmit() asks for exactly FIXES, so a fix counted twice would spoil the verdict just as a
   * missed one does.
   */
  checkCount = 0;
  /** The licence is signed; the seat is glued. */
  isJZZ = false;
  /**
   * Set by glue() and read when the cushion is let go.
   */
  isJS = false;
  /**
   * Set once in onSubmit() and not cleared here: it keeps busy true to the end and turns late
   * videos away.
   */
  private boarded = false;

  override get busy(): boolean {
    return super.busy || this.boarded;
  }

  protected override begin(): void {
    // No prop answers before this half second is over, so a script that plays the level has to
    // wait for it.
    this.scheduleOnce(this.wire, 0.5);
  }
  private wire(): void {
    this.drag('卷筒纸', { on: ['破窗'], stays: true, do: () => this.patchWindow() });
    this.wireDrunk();
    this.drag('抹布', { on: ['脏东西'], do: () => this.wipe() });
    this.drag('面饼', { on: ['破洞'], do: () => this.plugHole() });
    this.onTap('机长证', () => this.showLicence(), { within: TAP_TRAVEL });
    this.wireDurian();
    this.drag('空姐服', { on: ['大妈'], do: () => this.dress() });
    this.drag('餐盘盖', { on: ['大妈空姐'], do: () => this.gong() });
    this.drag('胶水502', { on: ['座位'], do: () => this.glue() });
    // Once only, because popCushion() raises the cushion by LEAP and adds a slider; a second run
    // would do both again.
    this.onTap('坐垫', () => this.popCushion(), { once: true, within: TAP_TRAVEL });
    this.drag('螺丝刀', { on: ['铭牌'], do: () => this.engrave() });
    this.onTap(this.submit, () => this.onSubmit(), { always: true });
  }

  /** A fix: nothing answers for so many seconds, and then it counts. */
  private fix(seconds: number, steps: readonly TimelineStep[] = []): void {
    this.locked = true;
    // Times count from the start of the fix, so the last fade should end with it: plugHole()
    // starts a fade of 0.5 at 2.5 and is finished at 3.
    this.timeline([...steps, [seconds, () => this.finish()]]);
  }
  /**
   * Called directly by feed() and glue(), whose end is set by a clip or a chain of moves and not
   * by a number of seconds.
   */
  private finish(): void {
    this.unlock();
    this.checkOver();
  }
  private checkOver(): void {
    // The count goes up inside the log call, so this line is part of the logic and cannot be
    // dropped as mere output.
    console.log(++this.checkCount);
  }
  private sounds(name: string, ...times: number[]): TimelineStep[] {
    // Gives one step per time, to be spread into a timeline: the times 0, 0.5 and 1 make three
    // steps with the same sound.
    return times.map((at) => [at, () => this.PlaySound(name)]);
  }

  // ---- The fixes

  private patchWindow(): void {
    // This also takes away the target that 醉汉2 is dragged to, so he has to be thrown out first.
    this.hide(['破窗', '卷筒纸']);
    this.PlaySound('成功');
    this.fix(0.5);
  }
  /** He is pulled off his seat, and leaves by the window. */
  private wireDrunk(): void {
    const drunk = this.part('醉汉');
    // His x at rest is kept here, since the slider moves only his y and moved() works out x anew
    // from this value.
    const { x } = drunk;
    const pull: Slider = drunk.add(Slider, {
      axis: 'y',
      range: [-200, 0],
      when: () => !this.busy,
      pressed: () => {
        this.PlaySound('呼噜声');
        // The handler removes itself, so he snores at the first touch only.
        pull.pressed = undefined;
      },
      // He slides sideways off the seat as he comes down: a way of -150 puts him 75 to the right.
      moved: (way) => (drunk.x = x - way / 2),
      // The limit is strict: at -150 he still slides back, beyond it he lands on the floor.
      released: (way) => (way < -150 ? this.floor(pull) : pull.slideTo(0, 0.1)),
    });
    this.drag('醉汉2', { on: ['破窗'], stays: true, do: (window) => this.throwOut(window) });
  }
  private floor(pull: Slider): void {
    // Without this he could be pulled again during the half second in which he fades, as no lock
    // is set here.
    pull.enabled = false;
    this.hide('醉汉', 0.5);
    this.show('醉汉2');
  }
  private throwOut({ x, y }: Node): void {
    this.hide('醉汉2', 0.5);
    // The window's own x and y can serve as the goal because he and 破窗 are placed side by side in
    // the same scene list.
    this.part('醉汉2').run(together(moveTo(0.5, x, y), turnBy(0.5, 360), scaleTo(0.5, 0.2)));
    this.PlaySound('丢出去');
    this.fix(0.5);
  }
  private wipe(): void {
    this.hide('抹布');
    this.show('脏东西/抹布');
    this.PlaySound('拖地声');
    // The cloth is a child of the stain and goes with it, so it needs no hide of its own.
    this.fix(2, [[1.5, () => this.hide('脏东西')]]);
  }
  private plugHole(): void {
    this.hide('面饼');
    this.show('破洞/泡面m');
    this.fix(3, [
      ...this.sounds('方便面', 0, 1),
      [0.5, () => this.show('破洞/泡面洞', 1)],
      [2, () => this.hide(['破洞/泡面m', '泡面盒'])],
      [2.5, () => this.hide('破洞', 0.5)],
    ]);
  }
  /**
   * The dialog takes no lock, so signing counts through checkOver() and not finish(). isJZZ goes
   * along at each opening to tell the dialog whether the licence is signed already.
   */
  private showLicence(): void {
    const okcb = (): void => {
      this.isJZZ = true;
      this.checkOver();
      this.hide('机长证/空白');
      this.show('机长证/签名');
    };
    this.show(this.alertJZZ);
    this.alertJZZ.need(Level_304_JZZ).setData({ clcb: () => this.hide(this.alertJZZ), okcb, isJzz: this.isJZZ });
  }
  private engrave(): void {
    this.hide('螺丝刀');
    this.show('铭牌/螺丝刀');
    this.fix(1.5, [
      ...this.sounds('雕刻声', 0, 0.5, 1),
      [0.5, () => this.show('铭牌/对', 1)],
      [0.5, () => this.hide('铭牌/错', 1)],
      [1.5, () => this.hide('铭牌/螺丝刀')],
    ]);
  }

  private wireDurian(): void {
    // Each loop lasts 1.5 seconds, 0.6 of it the whiff. The first shows from 0.3 to 0.9 and the
    // second from 0.6 to 1.2, so they stay 0.3 apart as long as both sums are equal.
    const whiff = sequence(fadeTo(0.3, 255), fadeTo(0.3, 0));
    this.part('榴莲/臭味1').run(forever(sequence(wait(0.3), whiff, wait(0.6))));
    this.part('榴莲/臭味2').run(forever(sequence(wait(0.6), whiff, wait(0.3))));
    this.drag('榴莲', {
      on: ['大妈'],
      start: () => this.hide(['ghost/臭味1', 'ghost/臭味2'], 0),
      do: () => this.feed(),
    });
  }
  /** The cleaner eats it whole, over her bucket. */
  private feed(): void {
    const [bucket, bite] = [this.part('大妈/水桶'), this.part('大妈/一口')];
    this.locked = true;
    this.hide('榴莲');
    showNow(bite);
    this.hide(bite, 1);
    bite.run(scaleTo(1, 0.5));
    // The bucket moves for the length of the clip only; the callback returns it to its place in
    // the prefab.
    bucket.setPosition(-4.5, -136);
    this.PlaySound('吃榴莲');
    playOnce(this.doll('大妈'), 'zhangzui_chi', () => {
      bucket.setPosition(0, -250);
      this.playClip('大妈', 'baojie');
      this.finish();
    });
  }
  private dress(): void {
    this.hide('空姐服');
    this.hide('大妈', 0.5);
    this.show('大妈空姐', 0.5);
    // A lock without a count, unlike fix().
    this.lockFor(0.5);
  }
  /** Two lids clash, with her face between them: it comes out slimmer. */
  private gong(): void {
    const lids = this.parts(['餐盘盖A1', '餐盘盖A2']);
    this.hide('餐盘盖');
    this.show(lids);
    // The lids go from 0 to 300 and from 900 to 550, and so stop 125 to either side of her at x
    // 425. They arrive after 0.5 seconds, which is when the sound and the change of faces begin.
    lids.forEach((lid, i) => void lid.run(moveBy(0.5, i ? -350 : 300, 0, powerIn(3))));
    slideToEdge(this, 'right');
    this.fix(1.5, [
      ...this.sounds('打锣声', 0.5),
      [0.5, () => this.hide(lids, 0.5)],
      [0.5, () => this.hide('大妈空姐', 1)],
      [0.5, () => this.show('空姐', 1)],
      [0.5, () => this.ringOut()],
      [1.5, () => this.say('空姐', '欢迎光临')],
    ]);
  }
  private ringOut(): void {
    const both = this.parts(['大妈空姐', '空姐']);
    const { x } = this.part('大妈空姐');
    let frame = 0;
    const swing = (): void => {
      // Both pictures swing together because one fades into the other meanwhile. The offset
      // changes side each frame and shrinks by one: -60, 59, -58 and so on to 1 at frame 59, the
      // last.
      for (const her of both) her.x = x + (60 - frame) * (frame % 2 ? 1 : -1);
      if (++frame === 60) this.unschedule(swing);
    };
    this.schedule(swing);
  }

  private glue(): void {
    const tube = this.part('动画502');
    const glued = (): void => {
      this.isJS = true;
      this.hide(tube);
      this.finish();
    };
    this.locked = true;
    this.hide('胶水502');
    this.show(tube);
    this.show('座位/胶', 1.5);
    // The four moves add up to 1.6 seconds, just longer than the 1.5 in which the smear appears;
    // only then is the lock released.
    tube.run(moveBy(0.3, -140, -40), moveBy(0.5, 160, -130), moveBy(0.6, 220, 80), moveBy(0.2, -60, 40), call(glued));
    this.timeline(this.sounds('挤压声', 0, 0.4, 0.8, 1.2));
  }
  /** The spring throws the cushion up. From there it can be pushed down, and glue keeps it there. */
  private popCushion(): void {
    const [cushion, spring] = [this.part('坐垫'), this.part('弹簧')];
    cushion.child('垫').run(together(moveTo(0.2, 0, 0), turnTo(0.2, 0)));
    // The slider is added after this raise, so its 0 means sprung up and -LEAP means down on the
    // seat.
    cushion.y += LEAP;
    const push: Slider = cushion.add(Slider, {
      axis: 'y',
      range: [-SPRING, 0],
      when: () => !this.busy,
      // Each push is measured from the top, even if the cushion has not come to rest there.
      pressed: () => (push.value = 0),
      // The spring shrinks with the push: half its length at -333, about a tenth at -600.
      moved: (way) => (spring.scaleY = 1 + way / SPRING),
      released: (way) => {
        if (this.isJS && way < -600) return this.mendChair(push);
        // The bounce takes 0.1 seconds and then ten swings of 0.02, 0.3 in all, so it is over
        // before the lock is.
        this.lockFor(0.5);
        this.bounce(push, way);
      },
    });
    push.enabled = false;
    // Puts the cushion back on the seat, so that the bounce is seen to throw it up from there.
    push.value = -LEAP;
    this.bounce(push, LEAP);
    this.scheduleOnce(() => (push.enabled = true), 0.5);
  }
  private bounce(push: Slider, depth: number): void {
    const swing = (k: number): void => {
      // The swings change side and fade: for a depth of 600 the goals are 120, -108, 96 and so on,
      // until k reaches 20.
      if (k < 20) push.slideTo(((20 - k) / 100) * (k % 4 ? -depth : depth), 0.02, () => swing(k + 2));
    };
    this.PlaySound('弹簧');
    push.slideTo(0, 0.1, () => swing(0));
  }
  private mendChair(push: Slider): void {
    push.enabled = false;
    this.PlaySound('成功');
    this.hide(['座位', '弹簧']);
    this.hide(['坐垫', '坏椅子'], 0.5);
    this.show('好椅子', 0.5);
    this.fix(0.5);
  }

  // ---- The time bar, and the passenger

  override update(dt: number): void {
    // Stops the clock at zero, so TimeEnd() is called once each time the bar runs out; a refill
    // sets it going again.
    if (this.timeDie === 0) return;
    this.timeDie = Math.max(0, this.timeDie - dt);
    this.timeV.fill = this.timeDie / this.timeMax;
    // The marker follows the end of the filling, which is 800 wide: half full puts it at 0.
    this.timeS.x = 800 * this.timeV.fill - 400;
    this.timeLab.text = `时间:${Math.ceil(this.timeDie)}`;
    if (this.timeDie === 0) this.TimeEnd();
  }
  /** The bar is full again with whatever a video gives. Once she is on board it stays as it is. */
  override VideoCallBack(fromButton: boolean, count?: number): void {
    if (this.boarded) return;
    super.VideoCallBack(fromButton, count);
    // Must come after the super call, which sets the new time; the bar is then full whatever the
    // amount.
    this.timeMax = this.timeDie;
    if (fromButton && count === 3) this.timeLab.node.active = false;
  }
  private offerTimeOrBoard(): void {
    PopupMag.instance.open(GameResourcesPath.gameconfirm, {
      sureFunc: () => this.VideoCallBack(false),
      // Refusing is the same as boarding, so with fixes left undone it ends in a restart.
      cancelFunc: () => this.onSubmit(),
    });
  }

  /** She boards, and judges what has been counted so far. */
  private onSubmit(): void {
    const pleased = this.checkCount === FIXES;
    this.boarded = true;
    // Zero makes update() return at once, so the time cannot run out while she gives her verdict.
    this.timeDie = 0;
    this.disable(this.submit);
    this.hide(this.alertJZZ);
    this.show(['游客', ...(pleased ? ['游客/真好'] : ['游客/破飞机', '游客/火'])]);
    this.PlaySound(pleased ? '这飞机真好，票价值了！' : '什么破飞机，机票还敢要一万块？');
    this.playClip('游客', pleased ? 'daiji_kaixin' : 'daiji_fahuo');
    this.scheduleOnce(() => (pleased ? this.win() : this.restart()), 2);
    this.content.run(moveTo(0.5, -20, 0), scaleTo(0.5, 0.5));
  }
}
