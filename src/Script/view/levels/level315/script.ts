/*
 * Runs a chain of scenes in which a right choice leads to the next scene and a wrong one restarts
 * the level. Each `toSceneN` method sets its scene up, plays a timeline of speech and movement,
 * and then opens the choices through `ask`; the method behind the right choice plays the way out
 * and calls the next `toSceneN`. Between scenes she runs: `startRunning` sets the scene bobbing,
 * `stepsInTheDark` covers the change, and `halt` has to follow. The last scene differs, as a chain
 * of three taps races a countdown there.
 */
import { forever, inRows, jumpBy, Label, moveBy, powerInOut, quadIn, scaleTo, turnBy } from '#engine';
import { showNow } from '#script/view/base/moves.ts';
import { RuleHorror } from '#script/view/kinds/RuleHorror/RuleHorror.ts';
import { lookToEnd, pulse } from '#script/view/kinds/StoryScene/effects.ts';
import { endings } from '#script/view/kinds/StoryScene/endings.ts';
import type { Part } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { LAST_SECONDS, type Line } from './data.ts';

/** A finger that moves the scene has chosen nothing. */
const TAP = { within: 20 };
/**
 * For steps that must not run twice, such as the spray, the right road and the three taps at the
 * gate.
 */
const ONCE = { ...TAP, once: true };

/** The way home from the office, before three in the morning. Everybody on it is kind, and nobody is human. */
export class Level_315 extends RuleHorror<Line> {
  override pinches = true;
  /**
   * Taken when `restart` is called without an ending; `vanish` passes another one.
   */
  override ending = endings.eaten;
  override bubbleRow = 12;
  protected override readonly grabbed = ['喷雾', '铁钳', '路牌', '路障'];
  /** She runs as fast as she can. */
  isSpeed = false;

  protected override begin(): void {
    this.enter('scene1');
    this.music();
    // The speed lines get a function and not a value, so that later changes of `isSpeed` reach
    // them.
    this.timeline([
      [0.5, () => this.speedLines('spead', () => this.isSpeed)],
      [0.5, () => this.toScene1()],
    ]);
  }

  // ---- How she gets on

  /** The next scene, seen whole. */
  private reach(scene: string): void {
    // `findRoad` leaves the content scaled to 1 and moved aside. Actions still running are stopped
    // first, or they would go on changing the position and scale set here.
    this.content.stop();
    this.content.setPosition(0, 0).setScale(0.5);
    this.enter(scene);
  }
  /** The scene bobs and comes nearer. */
  private startRunning(seconds: number): void {
    // This never ends by itself, so whoever starts a run has to plan a `halt` after it.
    this.scene.run(forever(jumpBy(0.5, 0, 0, -50)));
    this.scene.run(scaleTo(seconds, 1.2));
  }
  /** The dark lifts, and she stands still. */
  private halt(): void {
    this.hide('hei');
    // Stopping can catch the scene in mid-bob and partly enlarged, hence the reset. Callers list
    // `halt` ahead of the step that enters the next scene, because it works on `this.scene`.
    this.scene.stop();
    this.scene.setPosition(0, 0).setScale(1);
  }
  private stepsInTheDark(): void {
    this.show('hei');
    this.PlaySound('高跟鞋');
  }
  /** A line in a box that is part of the scene. */
  private box(part: Part, line: Line, seconds: number): void {
    // Ten characters to a row suit the box. The line is also the name under which its sound is
    // played.
    for (const label of this.part(part).all(Label)) label.text = inRows(line, 10);
    this.show(part);
    this.PlaySound(line);
    this.scheduleOnce(() => this.hide(part), seconds);
  }
  /** A choice. Those ways that are buttons come with it; they go with its first tap, and then it is `settled`. */
  private ask(ways: Record<string, () => void>, settled?: () => void): void {
    // Keys with the prefix `btns/` are buttons to be brought in; other keys are parts that already
    // stand in the scene. At the werewolf two buttons come up, while 包 is simply made tappable.
    const buttons = Object.keys(ways).filter((name) => name.startsWith('btns/'));
    const taken = (go: () => void) => (): void => {
      // The buttons go whichever way was taken, even if it was a part of the scene. This comes
      // before `go`, which may already start a restart or the next scene.
      this.remove(...buttons);
      settled?.();
      go();
    };
    this.parts(buttons).forEach(showNow);
    const choices = Object.fromEntries(Object.entries(ways).map(([name, go]) => [name, taken(go)]));
    this.choose(choices, TAP);
  }
  /** The end, in which nobody is heard eating. */
  private vanish(): void {
    this.restart(0, endings.cry);
  }

  // ---- The office

  private toScene1(): void {
    // Handed to `offerRules` as what comes after the rules, so nothing in it runs yet.
    const leave = () =>
      this.timeline([
        [0.5, () => this.stepsInTheDark()],
        [1, () => this.hide('hei')],
        [1, () => this.toScene2()],
      ]);
    this.box('speak', '老板，下班了，我先回家了。', 2);
    this.scheduleOnce(() => this.offerRules(leave), 2);
  }

  // ---- A car stops.

  private toScene2(): void {
    const ways = {
      'btns/搭车1': () => this.vanish(),
      'btns/搭车2': () => this.offendDriver(),
      人影: () => this.runToFriend(),
    };
    this.reach('scene2');
    lookToEnd(this, 'right');
    this.show('车', 0.5);
    this.PlaySound('刹车声');
    this.timeline([
      [0.5, () => this.say('车', '美女，搭车嘛？送你一程。')],
      [2.5, () => this.ask(ways)],
    ]);
  }
  private offendDriver(): void {
    this.show('texie');
    this.PlaySound('恐怖转场');
    this.PlaySound('你别不识抬举。');
    // These 2 seconds are why the test waits 3.5 for this trap and 1.5 for the other button.
    this.scheduleOnce(() => this.vanish(), 2);
  }
  private runToFriend(): void {
    // Times count from the start of the timeline, not from the step before. The speed lines last
    // from 2 to 3, and the dark from 3 to 4.5 hides the change of scene.
    this.timeline([
      [0, () => this.showCaption('不用了，我朋友在前面等我。')],
      [2, () => (this.isSpeed = true)],
      [2, () => this.startRunning(1)],
      [2, () => this.hide('车', 0.5)],
      [2, () => this.PlaySound('喘气声')],
      [3, () => this.PlaySound('啊')],
      [3, () => (this.isSpeed = false)],
      [3, () => this.stepsInTheDark()],
      [3.5, () => this.PlaySound('哎呀')],
      [4.5, () => this.halt()],
      [4.5, () => this.toScene3()],
    ]);
  }

  // ---- Her friend is a werewolf.

  private toScene3(): void {
    const lookBack = (): void => this.restart();
    const openBag = (): void => {
      this.setState('包', 1);
      // The spray takes its place and its tap only now, so it cannot be used before the bag is
      // open.
      showNow(this.part('喷雾'));
      this.onTap('喷雾', () => this.spray(), ONCE);
    };
    this.reach('scene3');
    this.timeline([
      [0.5, () => this.say('狼人', '需要我帮忙嘛？你不是说我是你朋友嘛？', 3)],
      [3.5, () => this.ask({ 'btns/回头1': lookBack, 'btns/回头2': lookBack, 包: openBag })],
    ]);
  }
  private spray(): void {
    // The mist is a child of the can: it turns with it here, and goes when the can is hidden.
    this.part('喷雾').setPosition(-170, -470).angle = -30;
    showNow(this.part('喷雾/雾'));
    this.timeline([
      [0, () => this.PlaySound('喷雾声')],
      [0.5, () => this.PlaySound('喷雾声')],
      [1, () => this.hide(['喷雾', '狼人'])],
      [1, () => this.PlaySound('狼人惨叫')],
      [1.2, () => this.hide(['女人', '包'])],
      [1.2, () => this.startRunning(1)],
      [1.2, () => this.PlaySound('喘气声')],
      [1.2, () => this.stepsInTheDark()],
      [2.2, () => this.halt()],
      [2.2, () => this.toScene4()],
    ]);
  }

  // ---- The sweeper knows a shortcut.

  private toScene4(): void {
    const ways = {
      左路: () => this.vanish(),
      // The right road appears when the map is closed, not when it is opened.
      手机: () => this.page('手机', { closed: () => this.findRoad() }),
    };
    this.reach('scene4');
    this.timeline([
      [0, () => this.startRunning(1.3)],
      [0, () => this.PlaySound('喘气声')],
      [1, () => this.show('hei')],
      [1.5, () => this.halt()],
      [1.5, () => this.show(['环卫', '左路', '手机'])],
      [1.5, () => lookToEnd(this, 'left')],
      [2, () => this.say('环卫', '姑娘，回幸福小区吧？走左边这条路更近。', 3)],
      [5, () => lookToEnd(this, 'left')],
      [5, () => this.ask(ways)],
    ]);
  }
  private findRoad(): void {
    const { content } = this;
    const take = () =>
      this.timeline([
        [0, () => this.stepsInTheDark()],
        [0.5, () => this.hide('hei')],
        [0.5, () => this.toScene5()],
      ]);
    this.show('右路');
    this.hide('环卫');
    this.PlaySound('突然出现');
    content.run(scaleTo(0.4, 1));
    // At full scale the content may be larger than the view, so it is shifted by half of what
    // overflows, and by nothing if it fits. Content 1900 wide under a root 750 wide moves by -575;
    // a height of 2000 gives -500.
    this.look(-Math.max(0, (content.width - this.world.root.width) / 2), -Math.max(0, content.height / 2 - 500));
    this.onTap('右路', take, ONCE);
  }

  // ---- A toy in the bin

  private toScene5(): void {
    const ways = { 垃圾桶: () => this.restart(), 铁钳: () => this.useTongs() };
    this.reach('scene5');
    this.runOnTo(['路灯', '垃圾', '垃圾桶', '铁钳', '小孩']);
    // `runOnTo` keeps its own timeline beside this one: the parts appear at 1.5, so the child can
    // speak at 2. What `pulse` returns is passed as `settled` and called at the first tap.
    this.timeline([
      [2, () => this.say('小孩', '我的玩具掉垃圾桶了，能帮我捡一下嘛？')],
      [4, () => lookToEnd(this, 'left')],
      [4, () => this.ask(ways, pulse(this, '垃圾桶', 1.05))],
    ]);
  }
  /** Further along the same lane these are waiting, 1.5 seconds from now. */
  private runOnTo(parts: string[]): void {
    this.timeline([
      [0, () => this.startRunning(1.3)],
      [1, () => this.stepsInTheDark()],
      [1.5, () => this.halt()],
      [1.5, () => this.parts(parts).forEach(showNow)],
    ]);
  }
  private useTongs(): void {
    const ways = { 饭盒: () => this.takeBreakfast(), 猫: () => this.wakeCat() };
    // The lamp and the rubbish are used again as the next stretch of the lane. Hidden at 3, they
    // return at 4.5, when the run is over, and the colleague speaks at 5.
    this.timeline([
      [0, () => this.hide('铁钳')],
      [0, () => this.setState('小孩', 1)],
      [0, () => this.say('小孩', '谢谢！', 1)],
      [1, () => this.hide(['小孩', '垃圾桶/平常'])],
      [1, () => this.show('垃圾桶/原形')],
      [1, () => lookToEnd(this, 'left')],
      [3, () => this.look(0, 0, 0.2)],
      [3, () => this.hide(['垃圾桶', '路灯', '垃圾'])],
      [3, () => this.runOnTo(['路灯', '垃圾', '猫', '同事', '饭盒'])],
      [5, () => this.say('同事', '希希，我去上班了，我带了早餐，你要不要吃？', 3)],
      [8, () => this.ask(ways, pulse(this, '饭盒'))],
    ]);
  }

  // ---- A colleague's breakfast

  private takeBreakfast(): void {
    this.timeline([
      [0, () => this.hide('饭盒')],
      [0, () => this.showCaption('我把你早餐吃了，你吃什么？')],
      [2, () => this.playClip('同事', 'daiji_yinxiao')],
      [2, () => this.PlaySound('恐怖转场')],
      [2, () => this.PlaySound('阴险笑')],
      [3, () => this.restart()],
    ]);
  }
  private wakeCat(): void {
    // The lunchbox drops 700 and is not hidden with the rest. The empty run begins at 3 and takes
    // 1.5, which brings it to 4.5, the moment of scene6.
    this.timeline([
      [0, () => this.setState('猫', 1)],
      [0, () => this.PlaySound('猫叫')],
      [0.5, () => this.PlaySound('惊吓')],
      [0.5, () => this.playClip('同事', 'daiji_xiayitiao')],
      [0.5, () => this.part('饭盒').run(moveBy(0.5, 0, -700, quadIn))],
      [0.5, () => this.showCaption('真是可惜了')],
      [2, () => this.look(0, 0, 0.2)],
      [2, () => this.hide('同事')],
      [3, () => this.hide(['垃圾', '路灯', '猫'])],
      [3, () => this.runOnTo([])],
      [4.5, () => this.toScene6()],
    ]);
  }

  // ---- She has no boyfriend.

  private toScene6(): void {
    this.reach('scene6');
    // Equal to the wait before `lastSeconds`, which is where the taps are set up.
    this.lockFor(3);
    this.timeline([
      [0.5, () => this.box('男友/speak', '亲爱的，时间快到了，赶紧和我回家吧。', 2.5)],
      [3, () => this.lastSeconds()],
    ]);
  }
  private lastSeconds(): void {
    let passed = 0;
    // This and the next functions refer to constants declared further down. That works because
    // none is called before `tick()` below, when all of them exist.
    const stopCounting = (): void => {
      this.danger.unschedule(tick);
      this.remove('倒计时');
    };
    const tooLate = (): void => {
      stopCounting();
      this.vanish();
    };
    const tick = (): void => {
      this.PlaySound('心跳声');
      // `passed` is both the count and the index of the clock face. With LAST_SECONDS at 10 the
      // calls see 0 to 10, and the eleventh ends it; the comparison uses the value before the
      // increment.
      this.setState('倒计时', passed);
      if (passed++ === LAST_SECONDS) tooLate();
    };
    const home = (): void => {
      // The count stops before the win, or a later tick could still run into `tooLate`.
      stopCounting();
      this.win();
    };
    const clearWay = (): void => {
      this.hide('路障', 0.5);
      showNow(this.part('小巷'));
      this.onTap('小巷', home, ONCE);
    };
    const turnSign = (): void => {
      // 540 degrees are one and a half turns, so the pointer ends up facing the other way. The
      // roadblock takes a tap only from here on, and the alley only after the roadblock.
      this.part('路标').run(turnBy(1, 540, powerInOut(2)));
      this.PlaySound('路牌旋转');
      this.onTap('路障', clearWay, ONCE);
    };
    // Gives second zero its beat and its face; the schedule adds the later ones.
    tick();
    this.danger.schedule(tick, 1);
    this.onTap('路牌', turnSign, ONCE);
    this.onTap('男友', tooLate, TAP);
  }
}
