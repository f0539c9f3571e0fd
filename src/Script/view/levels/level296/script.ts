/*
 * Runs a level in which a sleeping woman is disturbed in eight ways, in an order the player
 * chooses. `begin` wires the taps and drags; each way plays its own show and hands its timed steps
 * to `wake`, which locks input, puts her back to sleep and lets `checkOver` count. The eighth
 * count leads to one of two endings, chosen by whether the extra was bought. The alarm clock and
 * the shot chicken bypass `wake`, so they count nothing.
 */
import {
  animate,
  clamp,
  fadeTo,
  game,
  hide,
  moveTo,
  type Node,
  Sprite,
  type TimelineStep,
  type Vec2,
  wait,
} from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import type { ViewportOptions } from '#script/view/base/PictureViewport.ts';
import { playOnce } from '#script/view/base/playOnce.ts';
import { type DragOptions, drags } from '#script/view/kinds/StoryScene/Drag.ts';
import { explode } from '#script/view/kinds/StoryScene/effects.ts';
import { type Parts, StoryScene, TAP_TRAVEL } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { BRIDE } from './data.ts';

/**
 * Must equal the number of ways that end in `wake`, each of which can happen once; with a higher
 * number the level could not be won.
 */
const SCENES = 8;
const ASLEEP = 'meizi_01';
/** A drag that carries nothing, and leaves the view where it is. */
const SWIPE = { along: 'nowhere', scrolls: false } as const;
/** What trembles with the bed. */
const ON_THE_BED = ['床', '被子', '进度条', '妹子', '闹钟', '罐子', '遥控器', '粉饼'];

/** She sleeps through anything. Eight ways to wake her work for a moment each; only the alarm clock does not. */
export class Level_296 extends StoryScene {
  /** Offers the easter egg in `alertCD`. */
  caidanBtn!: Node;
  /**
   * `wireOffer` finds its children by the names bg, btn and btn2.
   */
  alertCD!: Node;
  /** A flash of light. */
  alertX!: Node;

  override view: ViewportOptions = { maxImageScale: 1.2 };
  override dragging: DragOptions = { ...drags.ghost, ghost: 'picture', aim: 'middle', scrolls: 'carrying' };

  /** Scenes played. */
  count = 0;
  /** The easter egg is bought. */
  isCD = false;

  /**
   * The clock and the remote have clips that would play at once, so their time is stopped until
   * `ring` and `chill` set it back to 1.
   */
  protected override begin(): void {
    for (const still of ['闹钟', '遥控器']) this.doll(still).timeScale = 0;
    this.wireOffer();
    this.scheduleOnce(this.wire, 0.5);
  }

  private wire(): void {
    this.wireDrawer('电视柜', '弹弓');
    this.wireDrawer('床头柜', '筋膜枪');
    // The slingshot has two targets and is needed for both: the jar is a way of its own, the
    // chicken only yields the feather.
    this.drag('弹弓', { on: ['柱子鸡', '罐子'], again: true, do: (target) => this.shoot(target) });
    this.drag('羽毛A', { on: ['妹子', '被子'], stays: true, do: () => this.tickle() });
    this.drag('筋膜枪', { on: ['床', '妹子', '被子'], do: () => this.shakeBed() });
    this.drag('遥控器', { on: ['空调'], stays: true, do: () => this.chill() });
    // `isCD` is read at the moment of the drop, so the extra counts if it is bought at any time
    // before the frog is used.
    this.drag('青蛙', { on: ['鱼缸'], do: () => (this.isCD ? this.carryPrincess() : this.kissFrog()) });
    // A finger that travels further than this is moving the view and must not set off the alarm,
    // which costs all progress.
    this.onTap('闹钟', () => this.ring(), { once: true, within: TAP_TRAVEL });
    this.wireRope();
    this.wireNoodles();
    this.wireWindow();
  }
  /**
   * The handle is switched off as the drawer opens, so it no longer lies over the thing that
   * appears there.
   */
  private wireDrawer(furniture: string, thing: string): void {
    const handle = this.part(`${furniture}抽屉/把手`);
    const open = (): void => {
      handle.active = false;
      this.setState(furniture, '开');
      this.part(thing).active = true;
    };
    this.onTap(handle, open, { once: true });
  }

  /** One way to wake her: nothing answers for so many seconds, then she sleeps again and it counts. */
  private wake(seconds: number, steps: readonly TimelineStep[]): void {
    this.locked = true;
    // The two closing steps are put after the caller's own, so a caller's clean-up due at the same
    // second stands before the count. `seconds` should not be less than the caller's last step, or
    // input would return while the scene still runs.
    this.timeline([...steps, [seconds, () => this.playClip('妹子', ASLEEP)], [seconds, () => this.checkOver()]]);
  }
  private checkOver(): void {
    const bar = this.part('进度条/值');
    // The count goes up before the division: the first scene fills the bar to 1 / 8, the eighth to
    // 1.
    bar.run(animate(0.2, bar.need(Sprite), { fill: ++this.count / SCENES }));
    // Input is given back only while scenes remain; after the last one it stays locked through the
    // ending.
    if (this.count < SCENES) this.unlock();
    else if (this.isCD) this.wakeAsBeauty();
    else this.wakeAsBride();
  }

  // ---- The eight ways

  private shoot(target: Node): void {
    const [sling, shot] = [this.part('弹弓'), this.part('弹弓A')];
    // Locked for the length of the shot, so nothing else can start. Both outcomes take over from
    // here: `wake` keeps the lock, `pluck` releases it.
    this.locked = true;
    sling.active = false;
    shot.setPosition(target.x, target.y).active = true;
    this.PlaySound('弹弓');
    playOnce(this.doll(shot), 'gongji', () => {
      sling.active = true;
      shot.active = false;
      if (target.name === '罐子') this.freeMosquitoes(target);
      else this.pluck();
    });
  }
  /** All that is left of the chicken is a feather. */
  private pluck(): void {
    this.hide('柱子鸡');
    this.show(['羽毛A', '烟雾A']);
    this.PlaySound('砰烟雾');
    playOnce(this.doll('烟雾A'), 'newAnimation', () => this.hide('烟雾A'));
    // Unlocks by itself because the chicken does not wake her and adds nothing to the count.
    this.unlock();
  }
  private freeMosquitoes(jar: Node): void {
    this.PlaySound('玻璃瓶子碎');
    this.hide(['罐子/罐子', '罐子/蚊子1']);
    this.show('罐子/蚊子2');
    // Moves the whole jar node, so the swarms inside travel with it. It arrives after 1.5 seconds,
    // before the largest swarm appears at 2.5.
    jar.run(wait(0.5), moveTo(1, 70, -190));
    this.wake(5.5, [
      ...[0, 1.5, 2.5].map((at): TimelineStep => [at, () => this.PlaySound('蚊子声')]),
      [2.5, () => this.hide('罐子/蚊子2', 0.5)],
      [2.5, () => this.show('罐子/蚊子3', 0.5)],
      [3.5, () => this.PlaySound('嗯好痒')],
      [3.5, () => this.hide(['妹子', jar])],
      [3.5, () => this.show('妹子抓痒')],
      [5.5, () => this.hide('妹子抓痒')],
      [5.5, () => this.show('妹子')],
    ]);
  }
  /**
   * The feather glides to her in 0.2 seconds and only then swings, five times as fast, as she
   * laughs.
   */
  private tickle(): void {
    const feather = this.doll('羽毛A');
    feather.node.run(moveTo(0.2, 65, -250));
    this.wake(2.2, [
      [0.2, () => (feather.timeScale = 5)],
      [0.2, () => this.playClip('妹子', 'meizi_02')],
      [0.2, () => this.PlaySound('挠痒痒笑声')],
      [2.2, () => (feather.timeScale = 1)],
      [2.2, () => this.hide('羽毛A')],
    ]);
  }
  private shakeBed(): void {
    this.hide('筋膜枪');
    // This second gun is a child of the bed, so it trembles along with it.
    this.show('床/筋膜枪');
    this.playClip('妹子', 'meizi_04');
    this.PlaySound('震动');
    // `tremble` is called while this list is built, so the shaking starts at once; the function it
    // returns is the step that stops it after 2 seconds.
    this.wake(2, [
      [2, this.tremble(ON_THE_BED, 10, 0.05)],
      [2, () => this.hide('床/筋膜枪')],
    ]);
  }
  /**
   * The states are chosen by index, in the order the prefab lists them: 1 is 冷, 0 is 暖.
   */
  private chill(): void {
    this.doll('遥控器').timeScale = 1;
    this.PlaySound('遥控器');
    this.wake(4, [
      [1, () => this.hide('遥控器')],
      [1, () => this.show('风')],
      [1, () => this.setState('空调/温度', 1)],
      [1, () => this.PlaySound('空调风声')],
      [1.5, () => this.PlaySound('寒冷')],
      [1.5, () => this.playClip('妹子', 'meizi_03')],
      [4, () => this.hide('风')],
      [4, () => this.setState('空调/温度', 0)],
    ]);
  }
  /** Only half of him turns into a prince. */
  private kissFrog(): void {
    this.hide('青蛙');
    this.show('鲜花A');
    this.wake(5, [
      ...this.flash(2, '青蛙王子'),
      [2.3, () => this.PlaySound('青蛙痴汉笑声')],
      [5, () => this.hide(['鲜花A', '青蛙王子'])],
    ]);
  }
  /**
   * Takes 9 seconds against 5 for the plain frog. The nested picture appears at 4.3 over the
   * first, and hiding the outer one at the end takes both away.
   */
  private carryPrincess(): void {
    this.hide('青蛙');
    this.PlaySound('变装bgm配音');
    this.show('公主抱A');
    this.wake(9, [
      [4, () => this.note('公主殿下，该起床了。', 5)],
      ...this.flash(4, '公主抱A/gongzhubao'),
      [9, () => this.hide('公主抱A')],
    ]);
  }

  private wireRope(): void {
    // Resting heights are stored once, so repeated pulls are measured from the same place and do
    // not add up.
    const hanging = this.parts(['绳子', '探照灯']).map((node) => ({ node, y: node.y }));
    /** The searchlight comes down twice as far as the rope. */
    const lower = (pull: number, seconds: number): void =>
      hanging.forEach(({ node, y }, i) => {
        // Stops a return that is still under way, which would otherwise go on pulling against the
        // finger.
        node.stop();
        if (seconds) node.run(moveTo(seconds, node.x, y + (i + 1) * pull));
        else node.y = y + (i + 1) * pull;
      });
    let pull = 0;
    this.drag('绳子', {
      ...SWIPE,
      moved: ({ y, startY }) => {
        // y grows upward, so a pull is negative. It is held between -100 and 0: the rope cannot be
        // pushed up, and a pull of 200 counts as 100.
        pull = clamp(y - startY, -100, 0);
        lower(pull, 0);
      },
      // Exactly 90 is not enough and lets the rope slide back; 91 sets off the light.
      end: () => (pull < -90 ? this.dazzle(lower) : lower(0, 0.2)),
    });
  }
  private dazzle(lower: (pull: number, seconds: number) => void): void {
    this.PlaySound('开灯声');
    // Switched off so that this way cannot be counted twice.
    this.disable('绳子');
    lower(-100, 0.2);
    this.wake(2.7, [
      [0.2, () => this.show('探照灯/光')],
      [0.2, () => this.PlaySound('灯照刺眼')],
      [0.2, () => this.playClip('妹子', 'meizi_05')],
      [2.2, () => this.hide('探照灯/光')],
      [2.2, () => lower(0, 0.2)],
    ]);
  }

  /** 螺丝 and 粉 make 螺蛳粉, whichever is dropped on the other. */
  private wireNoodles(): void {
    const pair = this.parts(['螺丝', '粉饼']);
    const draggedTo = new Map<Node, Vec2>();
    // x and y are read from the target on entry, before the loop moves anything, so the bowl is
    // sent to where the target lay.
    const cook = ({ x, y }: Node): void => {
      for (const [thing, at] of draggedTo) thing.setPosition(at.x, at.y);
      this.hide(pair);
      this.stink(x, y);
    };
    for (const thing of pair) {
      // Each of the two accepts only the other, and its latest place is noted as it is dragged.
      const moved = (): void => void draggedTo.set(thing, { x: thing.x, y: thing.y });
      this.drag(thing, { on: pair.filter((other) => other !== thing), moved, do: cook });
    }
  }
  private stink(x: number, y: number): void {
    const { content } = this;
    // Starts the bowl at the point of the content that lies over its parent's origin, wherever the
    // player has scrolled. With content at x 100 and scale 2 that is -50, since 100 + 2 * -50 = 0.
    const bowl = this.part('螺蛳粉A').setPosition(-content.x / content.scale, -content.y / content.scale);
    this.show(bowl);
    bowl.run(moveTo(0.2, x, y));
    this.PlaySound('螺蛳粉毒气');
    this.wake(2.5, [
      [0.5, () => this.playClip('妹子', 'meizi_06')],
      [0.5, () => this.PlaySound('被臭到恶心')],
      [2.5, () => this.hide(bowl)],
    ]);
  }

  private wireWindow(): void {
    let swipe = 0;
    this.drag('窗户', {
      ...SWIPE,
      moved: ({ x, startX }) => (swipe = x - startX),
      // Only a swipe of more than 100 to the right opens the window; one to the left stays
      // negative and does nothing.
      end: () => swipe > 100 && this.letNoiseIn(),
    });
  }
  private letNoiseIn(): void {
    // Each thud is gone after 0.4 seconds, before the next begins half a second later.
    const thud = (): void => {
      this.show('咚', 0.1);
      this.part('咚').run(wait(0.3), fadeTo(0.1, 0), hide());
    };
    this.disable('窗户');
    this.PlaySound('工地打桩声');
    this.hide('窗户/关');
    this.show('窗户/开');
    this.wake(3, [
      ...[0, 0.5, 1, 1.5, 2, 2.5].map((at): TimelineStep => [at, thud]),
      [1, () => this.playClip('妹子', 'meizi_07')],
      [3, this.tremble(this.viewport.node, 5, 0.03)],
      [3, () => this.hide('窗户/开')],
      [3, () => this.show('窗户/关')],
    ]);
  }

  /** They all jump the same way and back, `every` so many seconds. Gives what stops it. */
  private tremble(parts: Parts, reach: number, every: number): () => void {
    // The places are taken when the shaking starts and written back on each beat, so moving one of
    // these parts meanwhile would be undone.
    const homes = this.parts(parts).map((node) => ({ node, x: node.x, y: node.y }));
    const put = (dx: number, dy: number): void => {
      for (const { node, x, y } of homes) node.setPosition(x + dx, y + dy);
    };
    // Scales a random number to the range from -reach to reach: with reach 10, 0.75 gives 5.
    const roll = (): number => (game.random() * 2 - 1) * reach;
    let beats = 0;
    // Even beats jump, odd beats return home, so the parts do not drift away.
    const beat = (): void => (beats++ % 2 ? put(0, 0) : put(roll(), roll()));
    this.schedule(beat, every);
    return () => {
      this.unschedule(beat);
      // The stop may fall just after a jump, so the parts are put back home.
      put(0, 0);
    };
  }
  /** A flash, out of which somebody comes. */
  private flash(at: number, who: string): TimelineStep[] {
    // The figure is switched on as the light reaches its full strength, 0.3 seconds in: a flash at
    // 2 shows it at 2.3.
    return [
      [at, () => this.show(this.alertX, 0.3)],
      [at + 0.3, () => this.hide(this.alertX)],
      [at + 0.3, () => this.show(who)],
    ];
  }

  // ---- How it ends

  /** It goes off. */
  private ring(): void {
    this.locked = true;
    this.doll('闹钟').timeScale = 1;
    this.PlaySound('闹铃');
    // Goes straight to the explosion and the restart, without counting or unlocking.
    this.timeline([
      [1, () => this.hide('闹钟')],
      [1, () => explode(this, 0.5, () => this.restart())],
    ]);
  }
  private wakeAsBride(): void {
    this.timeline([
      ...this.flash(0.5, '新娘'),
      [0.8, () => this.hide('妹子')],
      [0.8, () => this.showCaption(BRIDE, 4)],
      [3, () => this.win()],
    ]);
  }
  private wakeAsBeauty(): void {
    this.PlaySound('彩蛋妹子bgm配音');
    this.show('美女');
    this.timeline([
      ...this.flash(3, '美女/meinv'),
      [3.3, () => this.note('睡饱了，果然判若两人。', 6)],
      [8, () => this.win()],
    ]);
  }

  private wireOffer(): void {
    const { alertCD, caidanBtn } = this;
    // Hiding the button along with the dialog keeps the extra from being bought again.
    const bought = (): void => {
      this.isCD = true;
      alertCD.active = caidanBtn.active = false;
    };
    const buy = (): void => GameUtil.showVideo(bought, { owner: this });
    this.onTap(caidanBtn, () => this.show(alertCD), { always: true });
    this.onTap(alertCD.child('bg'), () => this.hide(alertCD), { always: true });
    // The picture and the labelled button both start the same video.
    for (const button of ['btn', 'btn2']) this.onTap(alertCD.child(button), buy, { always: true });
  }
}
