/*
 * Runs the level from the queue to the win. A tap on the corridor leads into the washroom, where
 * wire() connects doors, occupants, newspaper, props and watch. Doors and occupants answer through
 * OnAnswer, props through offer(), and each starts a timed skit. The skits share the lock: it is
 * set when one starts and released by settle() or unlock(), while the skits that end in a restart
 * or a win keep it. Who has been uncovered is not stored apart, it is read from the active
 * occupant nodes. Only the watch, held and wound, leads to win().
 */
import {
  call,
  distance,
  eased,
  Label,
  moveBy,
  moveTo,
  type Node,
  powerInOut,
  repeat,
  scaleTo,
  sequence,
  together,
  turnBy,
  type Vec2,
  wait,
} from '#engine';
import { showNow } from '#script/view/base/moves.ts';
import { Slider } from '#script/view/base/Slider.ts';
import { FindScene } from '#script/view/kinds/StoryScene/clues/FindScene.ts';
import { type DragOptions, drags } from '#script/view/kinds/StoryScene/Drag.ts';
import { cycle, explode } from '#script/view/kinds/StoryScene/effects.ts';
import { TAP_TRAVEL } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { CHORUS, HEADLINE, OCCUPANTS, type Occupant, occupants } from './data.ts';

/**
 * In the order of OCCUPANTS: the index of a door picks who sits behind it.
 */
const DOORS = ['点击门1', '点击门2', '点击门3'];
/**
 * The cast tells the compiler that there are three, so none of the names can be undefined.
 */
const [BEAUTY, LANDLADY, GAMER] = OCCUPANTS as [Occupant, Occupant, Occupant];
/** So high a prop must be lifted to be out of its box. */
const OUT_OF_BOX = 100;
/** Where the landlady's bowl is, and the corners that the rocket visits. */
const BOWL = { x: -220, y: -240 };
/**
 * Each leg takes 0.2 seconds whatever its length, so the long ones look faster. The first starts
 * from the middle, 0, 0.
 */
const FLIGHT = [[750, -150], [-200, -640], [-750, 150], [200, 640], [0, -600]] as const; // biome-ignore format: a path

/** Three colleagues spend their working hours in the three stalls. Nothing gets them out, except the end of the day. */
export class Level_300 extends FindScene {
  /** The clock that races. */
  alertSJ!: Node;

  /**
   * The names of the doors and of the occupants begin with this. The other things are wired by
   * hand in wire().
   */
  override sign = '点击';
  override dragging: DragOptions = { ...drags.ghost, scrolls: 'leaving' };

  protected override begin(): void {
    this.enter('scene1');
    this.timeline([
      [1, () => this.onTap('背景', () => this.squeezeIn(), { once: true })],
      [1, () => this.showCaption('唉哟，这么多人啊。')],
    ]);
  }
  /**
   * Wiring waits until the fade of 0.5 seconds is over and scene2 has been entered, so nothing in
   * the washroom answers before that.
   */
  private squeezeIn(): void {
    this.show(['scene2', 'prop', 'propBox'], 0.5);
    this.lookAtStalls();
    this.timeline([
      [0.5, () => this.enter('scene2')],
      [0.5, () => this.wire()],
      [0.5, () => this.showCaption('总算是挤进来了！')],
    ]);
  }
  /**
   * Brings the view back to the stalls at half size. The player may have moved it, so skits that
   * concern all three call this first or on the way.
   */
  private lookAtStalls(): void {
    this.content.run(together(scaleTo(0.5, 0.5), moveTo(0.5, 80, 0)));
  }

  /**
   * The mouse and the rocket may be dropped anywhere on the background. The mouse also needs the
   * landlady to be uncovered; otherwise freeMouse is not called and the prop is not spent.
   */
  private wire(): void {
    this.search();
    this.onTap('报纸', () => this.readPaper(), { within: TAP_TRAVEL });
    this.wireWatch();
    this.offer('老鼠', ['背景'], (mouse, at) => this.part(LANDLADY).active && this.freeMouse(mouse, at));
    this.offer('窜天猴', ['背景'], (rocket) => this.launch(rocket));
    this.offer('锤子', ['水管'], (hammer, at) => this.burstPipe(hammer, at));
    this.offer('直播架', OCCUPANTS, (_stand, _at, who) => this.goLive(who));
    this.offer('筋膜枪', [BEAUTY], (gun, at) => this.massage(gun, at));
    this.offer('剪刀', ['电线'], (scissors, at) => this.cutCable(scissors, at));
  }
  /**
   * The drop point is measured in the box. At a height of 99 nothing happens, from 100 on the prop
   * is used. Without this limit a small slip inside the box could set off a prop that accepts the
   * whole background.
   */
  private offer(name: string, on: readonly string[], use: (prop: Node, at: Vec2, target: Node) => void): void {
    const prop = this.part(`propBox/${name}`);
    this.drag(prop, { on, again: true, do: (target, at) => at.y >= OUT_OF_BOX && use(prop, at, target) });
  }
  /** A prop is spent on a skit: it fades in its box, or `at` the place of its drop. */
  private useUp(prop: Node, at?: Vec2): void {
    // The caller must see to the end of this lock, by settle(), unlock() or a restart. The stand
    // of goLive does not come through here, so it can serve one occupant after another.
    this.locked = true;
    this.disable(prop);
    if (at) prop.setPosition(at.x, at.y);
    this.hide(prop);
  }

  // ---- What they have to say

  /** A door or an occupant was tapped. */
  protected override OnAnswer(hotspot: Node): void {
    this.locked = true;
    // An occupant is not among the doors, so indexOf gives -1, the lookup gives undefined and the
    // tap counts as one on a person.
    const behind = OCCUPANTS[DOORS.indexOf(hotspot.name)];
    if (behind) this.openDoor(hotspot, behind);
    else this.grumble(hotspot.name as Occupant);
  }
  private openDoor(door: Node, who: Occupant): void {
    // Without width the door no longer catches taps or drops while its picture is still fading.
    door.width = 0;
    this.hide(door, 0.5);
    this.show(who, 0.5);
    this.PlaySound('开门');
    this.scheduleOnce(() => {
      // The cable is laid out with no width, so scissors cannot hit it through the closed door. It
      // can be hit from now on.
      if (who === GAMER) this.part('电线').width = 160;
      this.grumble(who);
    }, 0.5);
  }
  private grumble(who: Occupant): void {
    this.say(who, occupants[who].annoyed);
    this.playClip(who, 'daiji_shuohua');
    this.settle(2, [who]);
  }
  /** After so many seconds they idle again, and the player may go on. */
  private settle(after: number, who: readonly Occupant[]): void {
    // Callers pass the length of their skit. Too short a time would let the player start another
    // one in the middle of it.
    this.lockFor(after);
    this.scheduleOnce(() => this.playClip(who, 'daiji'), after);
  }
  /**
   * Occupants start hidden and become active when their door opens. Before that the list is empty,
   * and a chorus is simply silent.
   */
  private get seen(): Occupant[] {
    return OCCUPANTS.filter((who) => this.part(who).active);
  }
  /** All who are seen say the same. */
  private chorus(line: string, seconds: number, voiceOf: (who: Occupant) => string | null): void {
    // The voice is chosen per speaker, because shared words have a recording for each. clockOff
    // returns null and plays one recording for all three.
    for (const who of this.seen) this.say(who, line, seconds, voiceOf(who));
  }

  /**
   * The answer comes when the page closes, not when it opens. The lock set here lasts until
   * settle() in deny takes it over.
   */
  private readPaper(): void {
    const deny = (): void => {
      this.playClip(this.seen, 'daiji_shuohua');
      this.chorus(CHORUS.paper, 1.5, (who) => occupants[who].voice + CHORUS.paper);
      this.lookAtStalls();
      this.settle(2, this.seen);
    };
    this.locked = true;
    this.PlaySound(HEADLINE);
    this.page('报纸', { stays: 3, closed: deny });
  }

  // ---- The props

  private freeMouse(prop: Node, at: Vec2): void {
    const mouse = this.part('老鼠');
    // The drop point is in the box's coordinates, but the mouse runs in the scene's, so it goes by
    // way of the world.
    const from = this.scene.toLocal(this.part('propBox').toWorld(at));
    // 500 units a second and a little extra: from 500 units away it runs for 1.2 seconds.
    const runs = distance(from, BOWL) / 500 + 0.2;
    this.useUp(prop);
    this.PlaySound('老鼠');
    this.show(mouse.setPosition(from.x, from.y));
    // Mirrored when it starts to the right of the bowl and must run left.
    if (from.x > BOWL.x) this.doll(mouse).node.scaleX = -1;
    mouse.run(moveTo(runs, BOWL.x, BOWL.y));
    // All steps hang on the length of the run. At the bowl the clip is frozen, and a second later
    // the mouse is gone.
    this.timeline([
      [runs, () => (this.doll(mouse).timeScale = 0)],
      [runs, () => this.say(LANDLADY, '嗯，又加餐了！')],
      [runs, () => this.playClip(LANDLADY, 'jialaoshu')],
      [runs, () => this.PlaySound('老鼠')],
      [runs + 1, () => this.hide(mouse)],
    ]);
    this.settle(runs + 1, [LANDLADY]);
  }

  private launch(prop: Node): void {
    const rocket = this.part('窜天猴');
    const legs = FLIGHT.map(([x, y], i) => {
      const [fromX, fromY] = FLIGHT[i - 1] ?? [0, 0];
      // The drawing points up, while atan2 counts from the right, hence the 90. The first leg goes
      // to 750, -150: about -11 degrees, so the angle becomes about -101. It is set by a call
      // within the sequence, so the rocket turns when the leg begins.
      const turn = (): void => void (rocket.angle = (Math.atan2(y - fromY, x - fromX) * 180) / Math.PI - 90);
      return sequence(call(turn), moveTo(0.2, x, y));
    });
    this.useUp(prop);
    this.show(rocket);
    this.PlaySound('窜天猴');
    rocket.run(
      wait(0.2),
      ...legs,
      call(() => this.wreck()),
    );
  }
  /**
   * There is no settle() here: the lock from launch() holds until the restart.
   */
  private wreck(): void {
    this.lookAtStalls();
    explode(this, 1, () => {
      this.show('厕所爆炸');
      this.hide('爆炸A', 0.5);
      this.PlaySound('咕噜咕噜');
    });
    this.scheduleOnce(() => this.restart(2), 3);
  }

  private burstPipe(prop: Node, at: Vec2): void {
    const hammer = this.part('水管/锤子');
    // The pair holds the clip for standing under the umbrella and the one for talking under it.
    const shelter = (talking: 0 | 1): void => {
      for (const who of this.seen) this.playClip(who, occupants[who].umbrella[talking]);
    };
    this.useUp(prop, at);
    this.show(hammer);
    hammer.angle = -20;
    // From -20 the hammer draws back to -40 and swings to 60. The swing ends after 0.4 seconds,
    // which is when the pipes are exchanged below.
    hammer.run(
      turnBy(0.2, -20),
      turnBy(0.2, 100),
      turnBy(0.1, -20),
      call(() => this.hide(hammer)),
    );
    this.timeline([
      [0.4, () => this.hide('水管/水管1')],
      [0.4, () => this.show(['水管/水管2', '下雨A'])],
      [0.4, () => shelter(0)],
      [0.4, () => this.PlaySound('锤子')],
      [0.6, () => this.PlaySound('水管喷水')],
      [1, () => shelter(1)],
      [1, () => this.chorus(CHORUS.pipe, 2, (who) => occupants[who].voice + CHORUS.pipe)],
      [1, () => this.lookAtStalls()],
      [3, () => this.hide('下雨A')],
    ]);
    this.settle(3, this.seen);
  }

  private goLive(streamer: Node): void {
    const who = streamer.name as Occupant;
    const [line, seconds, clip] = occupants[who].live;
    // One frame serves all three stalls, so it is moved to whoever got the stand.
    this.part('直播').x = streamer.x;
    this.show('直播', 0.5);
    this.say(who, line, seconds);
    this.playClip(who, clip);
    this.settle(seconds, [who]);
    this.scheduleOnce(() => this.hide('直播', 0.5), seconds);
  }

  /** She takes it badly, and she knows what a whistle does to somebody who is waiting. */
  private massage(prop: Node, at: Vec2): void {
    // This skit ends in a restart at 6 seconds, so it never hands the lock back.
    const [gun, foam] = [`${BEAUTY}/筋膜枪`, `${BEAUTY}/泡沫`];
    this.useUp(prop, at);
    this.show(gun);
    this.show(foam, 0.5);
    this.PlaySound('震动');
    cycle(this, foam, 0.2);
    this.playClip(BEAUTY, 'chandou_daiji');
    this.timeline([
      [2, () => this.hide(gun)],
      [2, () => this.hide(foam, 0.5)],
      [2, () => this.playClip(BEAUTY, 'fengnv_daiji')],
      [2, () => this.say(BEAUTY, '你敢对我这样。')],
      [3.2, () => this.playClip(BEAUTY, 'chuikoushao_daiji')],
      [3.2, () => this.PlaySound('口哨')],
      [4.5, () => this.showCaption('我憋不住了。')],
      [4.5, () => this.playClip('小姐姐', 'ku')],
      [6, () => this.restart()],
    ]);
  }

  private cutCable(prop: Node, at: Vec2): void {
    const halves = this.parts(['电线/剪刀1', '电线/剪刀2']);
    this.useUp(prop, at);
    this.show(halves);
    halves.forEach((half, i) => {
      // The second blade turns against the first, so the two open by 5 degrees and close by 25.
      // The cable parts at 0.4 seconds, as they meet.
      const way = i ? -1 : 1;
      half.run(turnBy(0.2, -5 * way), turnBy(0.2, 25 * way), turnBy(0.1, -5 * way));
    });
    // The hanging monitor fades while it falls, and another picture of it lies on the floor at 1.
    // No clip was changed, so unlock() is enough in place of settle().
    this.timeline([
      [0.4, () => this.hide(['电线/电线1', ...halves])],
      [0.4, () => this.show('电线/电线2')],
      [0.4, () => this.PlaySound('剪刀')],
      [0.5, () => this.part('显示器').run(together(moveBy(0.5, 100, -200), turnBy(0.5, 90)))],
      [0.5, () => this.hide('显示器', 0.5)],
      [1, () => this.show('显示器地上')],
      [1, () => this.say(GAMER, '在厕所玩电脑，亏你想的出。')],
      [3, () => this.unlock()],
    ]);
  }

  // ---- The way out

  /** While the watch is held, an arrow fades in. After a second it is there, and the watch can be wound upwards. */
  private wireWatch(): void {
    const watch = this.part('长按电子表');
    const arrow = watch.child('快进');
    // Runs at each release, also after too short a pull. The value goes back to 0 so that a second
    // try does not add to the first.
    const wound = (way: number): void => {
      this.hide(arrow, 0);
      winder.value = 0;
      if (way > 100) this.fastForward();
    };
    // The arrow takes 1 second to appear, the same as stuckFor, so a full arrow means that the
    // watch can be wound. The range is open because only the way at release counts.
    const winder = watch.add(Slider, {
      axis: 'y',
      range: [-Infinity, Infinity],
      gain: 1,
      stuckFor: 1,
      when: () => !this.busy,
      pressed: () => this.show(arrow, 1),
      released: wound,
    });
  }
  /**
   * The clock goes from 12:59 to 18:00 in 59 ticks. The first gives 58 and 12 + ceil(2 / 10) = 13;
   * the hour then moves on at 49, 39, 29, 19 and 9, and the last tick gives 00 and 12 + 6 = 18.
   * The ticks take under 2 seconds, so the result stands for a while before clockOff at 3.
   */
  private fastForward(): void {
    let minutes = 59;
    const tick = (): void => {
      minutes--;
      this.alertSJ.child('tm2').need(Label).text = `${minutes}`.padStart(2, '0');
      this.alertSJ.child('tm1').need(Label).text = `${12 + Math.ceil((60 - minutes) / 10)}`;
    };
    this.locked = true;
    this.disable('长按电子表');
    this.show(this.alertSJ);
    this.PlaySound('时针转动');
    this.node.run(eased(powerInOut(2), repeat(59, sequence(call(tick), wait(0.03)))));
    this.scheduleOnce(this.clockOff, 3);
  }
  /**
   * Occupants whose doors were never opened are shown too. This must come before the chorus, which
   * addresses only those who are active.
   */
  private clockOff(): void {
    this.hide([this.alertSJ, ...DOORS]);
    this.hide('长按电子表/电子表/之前', 0.5);
    this.show('长按电子表/电子表/之后', 0.5);
    for (const who of this.parts(OCCUPANTS)) showNow(who);
    this.lookAtStalls();
    this.timeline([
      [1, () => this.playClip(OCCUPANTS, 'daiji_shuohua')],
      [1, () => this.chorus('下班咯，下班咯。', 2, () => null)],
      [1, () => this.PlaySound('三人下班咯，下班咯。')],
      [3, () => this.hide(OCCUPANTS, 0)],
      [3, () => showNow(this.part('残影'))],
      [3, () => this.hide('残影', 1)],
      [3, () => this.playClip('小姐姐', 'xiao')],
      [3, () => this.PlaySound('跑出厕所')],
      [4, () => this.win()],
    ]);
  }
}
