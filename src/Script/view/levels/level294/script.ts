/*
 * Runs a tidying level against the clock: taps and drags settle chores, and when the bar fills or
 * the wife is called, one verdict wins or restarts the level. Most handlers record a finished
 * chore in a shared set, but the two fridge chores are judged from the scene as it stands at that
 * moment. Most dragged things share one wiring that lifts them into the map and notes when the
 * press began; the heavy friend has a separate one. The verdict sets the lock, which also stops
 * the clock, so a full bar cannot bring a second one.
 */
import { call, fadeTo, forever, hide, moveBy, moveTo, type Node, scaleTo, sequence, together, wait } from '#engine';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { showNow } from '#script/view/base/moves.ts';
import { lockUntilPopup } from '#script/view/base/screenLock.ts';
import { type Drop, GROWS, type ItemRule } from '#script/view/kinds/PrefixItemScene/PrefixItemScene.ts';
import { ProgressScene } from '#script/view/kinds/PrefixItemScene/ProgressScene.ts';
import { type Chore, chores, GREETING } from './data.ts';

const STREAM = '点击电脑屏幕特写';
const POSES = ['点击朋友姿势1', '点击朋友姿势2', '点击朋友姿势3', '移动朋友姿势4'];
/** Seconds: a press that is only a poke, and one that lifts the heavy friend. */
const POKE = 0.1;
const HEAVE = 0.5;

/** The flat is a mess and the wife is on her way. Ten things must be right before she is in. */
export class Level_294 extends ProgressScene {
  mapNode!: Node;
  addGet!: Node;

  protected override reach = 0.5;
  protected override edges = { 菜: 2, 啤酒: 1, 巴掌拍: 1 };
  mCurTime = 0;
  mTotalTime = 80;
  /** When the last drag began. */
  private mClickPYTime = 0;
  /** The second friend's pose, from 1. */
  mCurPYNum = 1;
  /**
   * Chores settled for good: entries are added and never taken back. 酒瓶 and 朋友 are not looked up
   * here, as isDone reads them from the scene.
   */
  private readonly done = new Set<Chore>();

  protected override taps = {
    冰箱打开上: (door: Node) => this.swing(door),
    冰箱打开下: (door: Node) => this.swing(door),
    厕所关: () => this.toiletDoor(),
    厕所儿子: (son: Node) => {
      this.PlaySound('小孩笑');
      this.swap([son, '点击厕所关/logo'], ['儿子']);
      this.done.add('小孩');
    },
    电脑屏幕: () => {
      this.closeStream(); // or its music would run twice
      this.PlaySound('直播间bgm', true);
      // Cancels the scroll, so that content.x + x * scale comes to 0. With content.x at -300 and
      // scale 1.5, x is 200.
      this.part(STREAM).x = -this.content.x / this.content.scale;
      this.appear(STREAM);
    },
    电脑屏幕特写: () => this.closeStream(),
    关闭电脑跳舞: () => {
      this.closeStream();
      this.disable('点击电脑屏幕');
      this.appear('点击电脑屏幕/logo');
      this.playClip('移动朋友1', 'mihu');
      this.done.add('直播');
    },
    老公: () => this.PlaySound('老公呼噜声'),
    朋友姿势1: () => this.turnOver(),
    朋友姿势2: () => this.turnOver(),
    朋友姿势3: () => this.turnOver(),
  };

  protected override onEvent(): void {
    this.scene = this.mapNode;
    this.tapItems([...this.mapNode.children, ...this.part(STREAM).children]);
    this.onTap(this.addGet, () => this.callHer(), { on: 'press' });
    this.carry('移动锅', { on: { 灶台锅: (spot, pot) => this.quench(spot, pot) } });
    this.carry('移动巴掌拍', { on: { 脸: (mark, hand) => this.slap(mark, hand) } });
    this.carry('移动碗筷脏', { on: { 灶台碗: (spot, dishes) => this.wash(spot, dishes) } }, '拿碗筷');
    const feed = POSES.slice(0, 3).map((pose): [string, Drop] => [
      `${pose}/菜`,
      (mouth, dish) => this.feed(mouth, dish),
    ]);
    this.carry('移动锅/移动菜', { on: { ...this.waysOut('剩菜'), ...Object.fromEntries(feed) } });
    this.catches(this.part('移动锅/移动菜/trigger'));
    const refill: Drop = (spot, bottle) => this.refill(spot, bottle);
    this.carry('移动啤酒', { on: { 移动灶台啤酒: refill, ...this.waysOut('啤酒瓶') } }, '拖动酒瓶');
    // A short press turns pose 4 back into pose 1, while a longer drag that misses the fridge only
    // sends the friend home.
    this.carry('移动朋友姿势4', {
      on: { '冰箱/朋友': this.intoFridge('下') },
      laid: (friend) => this.putBack(friend, () => this.onChangePYStatus()),
    });
    this.wireMop();
    this.wireHeavyFriend();
  }
  protected override startGame(): void {
    this.mTotalTime = GamePlatform.is_TT_GAME() ? 80 : 240;
    this.countdownTime = 0;
    this.onShowDanceRole();
  }

  // ---- Her way home

  get countdownTime(): number {
    return this.mCurTime;
  }
  set countdownTime(seconds: number) {
    // Time stands still under the lock. That also keeps a full bar from calling onTimeOver again
    // on the next frame.
    if (this.locked) return;
    const bar = this.progressNode;
    this.mCurTime = seconds;
    bar.progress = Math.min(1, seconds / this.mTotalTime);
    // Measured from the middle of the bar: 20 of 80 seconds is a progress of 0.25, so the logo
    // stands at -0.25 of the length.
    bar.node.child('logo').x = (bar.progress - 0.5) * bar.length;
    if (bar.progress === 1) this.onTimeOver();
  }
  override update(dt: number): void {
    if (!this.isstop) this.countdownTime += dt;
  }
  override VideoCallBack(): void {
    this.countdownTime = 0;
  }
  private callHer(): void {
    this.remove(this.addGet, 'addTimeBtn');
    this.onTimeOver();
  }
  /** What is in the fridge counts only while its door is shut. */
  isDone(chore: Chore): boolean {
    if (chore === '酒瓶') return this.part('冰箱/啤酒水').active && !this.isOpen('上');
    if (chore === '朋友') return !this.part('移动朋友1').active && this.part('冰箱/朋友').active && !this.isOpen('下');
    return this.done.has(chore);
  }
  private onTimeOver(): void {
    // The first open chore, in the key order of data.ts, picks her line. The result is held from
    // here on, so a rinse that ends while she speaks no longer changes it.
    const undone = (Object.keys(chores) as Chore[]).find((chore) => !this.isDone(chore));
    const mood = undone ? 'shengqi' : 'weixiao';
    this.locked = true;
    lockUntilPopup(this);
    this.closeStream();
    this.appear('女人');
    this.playClip('女人', `${mood}_shuohua`);
    this.say('女人', undone ? chores[undone] : GREETING, 2 + GROWS);
    this.scheduleOnce(() => {
      this.playClip('女人', mood);
      if (undone) this.restart();
      else this.win();
    }, 2 + GROWS);
  }

  // ---- What is tapped

  private isOpen(door: '上' | '下'): boolean {
    // Opacity is the record of the door's state: swing flips it between 255 (shut) and 0 (open),
    // so fading this node in any other way would upset the fridge rules.
    return this.part(`点击冰箱打开${door}`).opacity === 0;
  }
  private swing(door: Node): void {
    door.opacity = 255 - door.opacity;
    this.PlaySound('冰箱');
  }
  private toiletDoor(): void {
    // Read before the loop below changes it. The boy shows only behind an open door and the logo
    // only on a shut one, and both stay away once he is found.
    const opens = !this.part('厕所开').active;
    this.PlaySound('开门');
    for (const part of this.parts(['厕所开', '厕所马桶'])) part.active = opens;
    this.part('点击厕所儿子').active = opens && !this.done.has('小孩');
    this.part('点击厕所关/logo').active = !opens && !this.done.has('小孩');
  }
  private closeStream(): void {
    this.voice.stop('直播间bgm');
    this.remove(STREAM);
  }
  private onShowDanceRole(): void {
    const flip = call((node) => void (node.scaleX *= -1));
    const back = call((node) => void Object.assign(node, { x: 0, opacity: 255 }));
    // Slides out while fading for 0.8 s, then flips and snaps back. Two drifts flip twice per
    // round, so the scale ends as it began, and the figure flips on the same beat.
    const drift = (way: number) => sequence(together(moveBy(0.8, way, 0), fadeTo(0.8, 0)), flip, back);
    this.part(`${STREAM}/人物`).run(forever(sequence(wait(0.8), flip)));
    this.part(`${STREAM}/线`).run(forever(sequence(drift(-200), drift(200))));
  }
  private turnOver(): void {
    this.PlaySound('朋友2呼噜声');
    this.onChangePYStatus();
  }
  private onChangePYStatus(): void {
    // Goes round from 1 to 4 and starts again: 3 % 4 + 1 is 4, and 4 % 4 + 1 is 1.
    this.mCurPYNum = (this.mCurPYNum % POSES.length) + 1;
    this.swap(POSES, POSES.slice(this.mCurPYNum - 1, this.mCurPYNum));
  }

  // ---- What is dragged

  /** It comes under the finger at once, out of whatever it lay in. */
  private carry(part: Node | string, rule: ItemRule, sound?: string): void {
    const item = this.part(part);
    this.dragItem(item, {
      ...rule,
      pressed: (touch) => {
        this.mClickPYTime = this.world.time;
        if (item.parent !== this.mapNode) this.mapNode.addChild(item);
        item.setWorldPosition(touch);
        if (sound) this.PlaySound(sound);
      },
    });
  }
  /** A finger on this part of an item takes the item, too. */
  private catches(part: Node | null): void {
    part?.on('touchstart', () => {}, this);
  }
  private get held(): number {
    return this.world.time - this.mClickPYTime;
  }
  private putBack(friend: Node, poked: () => void): void {
    this.onHomeing(friend);
    if (this.held <= POKE) poked();
  }
  /**
   * The friend does not follow the finger until it has been down for 0.5 s. A press of up to 0.1 s
   * plays the laugh, and a release in between merely sends the friend home.
   */
  private wireHeavyFriend(): void {
    const friend = this.part('移动朋友1');
    const pushOut = (window: Node): void => {
      this.PlaySound('朋友1被压手惨叫');
      this.spent.add(window);
      this.swap([friend], [window.child('窗户关')]);
    };
    this.dragItem(friend, {
      along: 'nowhere',
      on: { 窗户: pushOut },
      pressed: () => (this.mClickPYTime = this.world.time),
      moved: (touch) => this.held >= HEAVE && this.follow(friend, touch),
      laid: () => this.putBack(friend, () => this.PlaySound('痴汉笑死')),
    });
  }
  private intoFridge(door: '上' | '下'): Drop {
    return (inside, item) => {
      if (!this.isOpen(door)) return false;
      this.swap([item], [inside]);
    };
  }
  /** The bin takes one sort of rubbish, and the window none. */
  private waysOut(sort: '剩菜' | '啤酒瓶'): Record<string, Drop> {
    return {
      垃圾桶: (bin, item) => {
        // What lies in the bin first decides: with 剩菜 in it, a bottle is refused. Neither sort
        // settles a chore here, since 菜 is recorded by feed alone and 酒瓶 needs the filled bottle
        // in the fridge.
        if (bin.children.some((other) => other.active && other.name !== sort)) return this.refuse(2);
        this.swap([item], [bin.child(sort)]);
      },
      窗户: () => this.refuse(1),
    };
  }
  private refuse(tip: 1 | 2): false {
    const words = this.part(`字幕/提示${tip}`);
    if (tip === 1) this.PlaySound('禁止');
    this.appear('字幕');
    // The last refusal's words may still be rising, and that run would go on to move and hide the
    // new ones.
    words.stop();
    showNow(words.setPosition(0, 0));
    words.run(moveBy(0.5, 0, 150), wait(0.5), fadeTo(0.5, 0), hide());
    return false;
  }

  /** The tap runs over a spot for so many seconds, while what it makes of something fades in. */
  private rinse(spot: Node, result: Node, seconds: number, then: () => void): void {
    const water = this.part('水');
    this.spent.add(spot);
    this.appear(spot, water);
    this.PlaySound('水龙头流水');
    // One water node serves every rinse, and a timer left from an earlier one would hide it too
    // soon.
    water.stop();
    water.run(wait(seconds), hide());
    this.show(result, seconds);
    this.scheduleOnce(then, seconds);
  }
  private quench(spot: Node, pot: Node): void {
    this.disable(pot);
    this.catches(pot.find('移动菜/凉锅')); // whoever pulls at the pan now means the dish in it
    pot.setPosition(spot.x, spot.y);
    this.rinse(spot, pot.child('logo'), 2, () => {
      this.remove(pot.child('anim'), spot);
      this.onHomeing(pot);
      this.done.add('铁锅');
    });
    this.PlaySound('水灭火');
  }
  private wash(spot: Node, dishes: Node): void {
    dishes.active = false;
    this.rinse(spot, spot.child('logo'), 1, () => {
      this.done.add('碗筷');
      this.hide(spot, 1);
    });
  }
  /**
   * The empty bottle vanishes and the spot itself becomes the full one. It is wired for dragging
   * only after its second under the tap, and only this full one has the fridge as a target.
   */
  private refill(spot: Node, bottle: Node): void {
    const on = { ...this.waysOut('啤酒瓶'), '冰箱/啤酒水': this.intoFridge('上') };
    bottle.active = false;
    this.rinse(spot, spot.child('logo'), 1, () => this.carry(spot, { on }, '拖动酒瓶'));
  }
  private feed(mouth: Node, dish: Node): void {
    const { x, y } = this.placeOf(mouth, dish);
    this.disable(dish);
    this.remove(...POSES.slice(0, 2).map((pose) => `${pose}/梦`)); // of food
    this.PlaySound('吃东西');
    // 菜 is recorded after the one-second flight, so a verdict during it still finds the chore
    // open.
    dish.run(
      together(moveTo(1, x, y), scaleTo(1, 0)),
      call(() => this.done.add('菜')),
      hide(),
    );
  }
  private slap(mark: Node, hand: Node): void {
    this.PlaySound('扇巴掌声');
    this.swap([hand, '点击老公', '老公/anim'], [mark]);
    this.playClip('老公', 'aizou');
    this.done.add('人没醒');
    this.scheduleOnce(() => {
      this.remove(mark);
      this.playClip('老公', 'zhengchang');
    }, 1);
  }
  /**
   * The mop is needed twice: it is disabled during a wipe, then sent home and wired afresh by
   * calling this method again. The stain's node name doubles as the chore key, so the two must
   * stay equal.
   */
  private wireMop(): void {
    const wipe: Drop = (stain, mop) => {
      const wiped = (): void => {
        this.onHomeing(mop);
        this.wireMop();
        this.done.add(stain.name as Chore);
      };
      this.PlaySound('拖地声');
      this.disable(mop);
      this.spent.add(stain);
      this.hide(stain, 0.8);
      // The steps add up to 0, so the mop ends where it began, and four times 0.2 s match the 0.8
      // s in which the stain fades.
      mop.run(...[-100, 100, 100, -100].map((way) => moveBy(0.2, way, 0)), call(wiped));
    };
    this.carry('移动拖把', { on: { 桌上水渍: wipe, 地面水渍: wipe } });
  }
}
