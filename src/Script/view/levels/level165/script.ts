/*
 * Plays a poem as a chain of drag, tap and swipe puzzles. `currLevel` names the stage in play, and
 * `stages` holds the test and the action for a character let go in that stage. A touch fills
 * `held`, moves add to its way or carry the character, and `onTouchUp` hands both to the current
 * stage; a plain `false` sends a carried character home. An action usually enters the next stage
 * first and then plays its voices and animations on timers, with `lock` holding off the finger
 * where a scene must finish.
 */
import {
  type Action,
  call,
  colorTo,
  distance,
  fadeTo,
  forever,
  hide,
  Label,
  moveBy,
  moveTo,
  type Node,
  repeat,
  Skeleton,
  scaleTo,
  sequence,
  type TouchEvent,
  to,
  together,
  turnBy,
  type Vec2,
  wait,
} from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { followFinger } from '#script/view/base/followFinger.ts';
import type { VoiceOptions } from '#script/view/base/LevelVoice.ts';
import { fadeIn, fadeOut, shake, shakeHead, showOnly } from '#script/view/base/moves.ts';
import { lock, unlock } from '#script/view/base/screenLock.ts';
import { CharacterScene } from '#script/view/kinds/CharacterScene/CharacterScene.ts';
import { HEIGHT, POEM_STAGES, type PoemStage, SIGNS } from './data.ts';

export { HitView } from './HitView.ts';

const [BLACK, RED, WHITE] = [0x000000, 0xff0000, 0xffffff];
/** How far the hair must be pulled up, and the way of a finger that no longer taps. */
const STRETCH = 60;
/**
 * Compared with the summed way: 10 across and 4 down is still a tap, 10 and 5 make 15 and are not.
 */
const TAP = 15;

/**
 * Ends at 1.3, not at the 1.5 the figures stand at, so whoever needs the old size must set it
 * again, as `calm` does.
 */
const throb = (): Action => sequence(scaleTo(0.2, 1.7), scaleTo(0.2, 1.5), scaleTo(0.2, 1.3));
/**
 * World positions, since a character and its target can hang under different parents. A gap equal
 * to `reach` is already too far.
 */
const near = (a: Node, b: Node, reach: number): boolean => distance(a.toWorld(), b.toWorld()) < reach;

/** 岳 lives through his poem on the rampart, line by line. After the last comes the traitor's turn: `HitView`. */
export class Level_165 extends CharacterScene {
  override levelNum = 165;
  override speech: VoiceOptions = { overlap: true };

  /** The picture, the characters that can be touched, and the weather. */
  bgNode!: Node;
  /**
   * `start` makes each direct child of this node touchable; the stages then tell them apart by
   * name.
   */
  ziFather!: Node;
  /**
   * `rage` switches the whole node on and `settle` switches it off; 雨, 虹 and 沙 are switched one by
   * one in between.
   */
  effectFather!: Node;
  /** The poem, and what follows it. */
  view1!: Node;
  view2!: Node;

  /**
   * Mostly changed through `enter`; `moveHead` sets it directly to hold back the mark.
   */
  private currLevel: PoemStage = '拖岳到城墙';
  /** The character under the finger: where it lay, and how far the finger has gone in the way that counts. */
  private held: { node: Node; startPos: Vec2; way: number; carried: boolean } | null = null;
  /**
   * 拉丘 sums the upward pull and stops at 60; the others count taps or swipes, and 点击路牌 is also the
   * index into `SIGNS`.
   */
  private readonly counts = { 拉丘: 0, 双击岳: 0, 点击路牌: 0, 尘与土: 0 };

  /** What each stage does with a character that is let go after so long a way; false if it does not take it. */
  private readonly stages: Record<PoemStage, (node: Node, way: number) => unknown> = {
    // A failed test yields `false`, an action that ran yields `undefined`. `onTouchUp` compares
    // strictly, so an action called here must not return `false`.
    拖岳到城墙: (node) => this.isOn(node, '岳', '墙') && this.mountWall(),
    // A release before the full 60 is refused, but the pull so far is kept: 35 and later 25 more
    // will do.
    拉丘字: () => this.counts.拉丘 === STRETCH && this.enter('拖怒字'),
    拖怒字: (node) => node.name === '怒' && this.isOverHero(node) && this.rage(node),
    拖日字: (node) => this.isOn(node, '日', '天空') && this.clearUp(node),
    双击岳字: (node, way) => node.name === '岳' && way < TAP && this.moveHead(),
    拖动秦字: (node) => this.isOn(node, '秦', '空白处') && this.denounce(node),
    // 箭 and 金 may come in either order: the bow is drawn without a foe, and `aim` waits until one
    // stands.
    拖动箭字或者金字: (node) =>
      node.name === '箭'
        ? near(node, this.hero, 100) && this.drawBow(node)
        : !this.foeStands && this.isOn(node, '金', '金处') && this.raiseFoe(node),
    尘与土: (node, way) => node.name === '金' && way < TAP && this.stirDust(node),
    点击路牌: (node, way) => node.name === '路牌' && way > 30 && this.march(),
    滑动月亮: (node, way) => node.name === '日' && way > 20 && this.nightfall(node),
    // Either of the two may be the one that moves. 点 is switched on four seconds into the dust
    // scene and quick swipes can get here sooner, hence the test of `active`.
    合成白字: (node) =>
      ['日', '点'].includes(node.name) &&
      this.zi('点').active &&
      near(this.zi('日'), this.zi('点'), 100) &&
      this.makeWhite(node),
    拖动白字: (node) => node.name === '白' && near(node, this.hero, 100) && this.turnGrey(node),
  };

  override start(): void {
    super.start();
    for (const character of this.ziFather.children)
      followFinger(character, this, { down: this.onTouchStart, move: this.onTouchMove, up: this.onTouchUp });
    // The second move takes no time and undoes the first exactly, so the streaks start over
    // without drifting away.
    this.effectFather.child('雨/丝').run(forever(sequence(moveBy(0.25, -50, -200), moveBy(0, 50, 200))));
    this.effectFather.child('沙/丝').run(forever(sequence(moveBy(0.25, 200, 50), moveBy(0, -200, -50))));
    this.enter('拖岳到城墙');
  }

  /**
   * Takes a path too: `岳/zi/丘` reaches down into the hero's own parts.
   */
  private zi(name: string): Node {
    return this.ziFather.child(name);
  }
  private get hero(): Node {
    return this.zi('岳');
  }
  /** 金 has taken the field, whatever has become of it since. */
  private get foeStands(): boolean {
    // `raiseFoe` hides the 字 of 金 and nothing in this class shows it again, so this stays true
    // through the hit and the dust.
    return !this.zi('金/字').active;
  }
  /**
   * Actions with a scene to play call `cue()` without a name right after this, so that the mark
   * waits until the scene is over.
   */
  private enter(stage: PoemStage): void {
    this.currLevel = stage;
    this.cue(stage);
  }
  private isOn(node: Node, name: string, place: string): boolean {
    return node.name === name && near(node, this.bgNode.child(place), 200);
  }
  /**
   * A box above the hero: less than 100 to either side and between 0 and 300 higher. With the hero
   * at y 200, a character at 350 is in the middle of it, one at 200 is out.
   */
  private isOverHero({ x, y }: Node): boolean {
    return Math.abs(x - this.hero.x) < 100 && Math.abs(y - this.hero.y - 150) < 150;
  }
  /**
   * Copies local coordinates from a child of `bgNode` to one of `ziFather`, so the two parents
   * must share origin and scale.
   */
  private putOn(node: Node, place: string): Node {
    const { x, y } = this.bgNode.child(place);
    return node.setPosition(x, y);
  }
  /** Shows the hero as he is written, or as one of the figures that move. */
  private pose(name: 'zi' | '头' | '急' | '弓', clip?: string, times = 1): void {
    for (const figure of ['zi', '头', '急', '弓']) this.hero.child(figure).active = figure === name;
    if (clip) this.hero.child(name).need(Skeleton).play(clip, times);
  }
  /** Says a line, and goes on when it is over; at once, if it is not heard. */
  private sayThen(line: string, then: () => void): void {
    // Read again right after `playSound` returns, so a length counts only if the callback has run
    // by then; otherwise it is still 0 and `then` follows at once.
    let heard = 0;
    MySoundMag.instance.playSound(`sound/${line}`, 'level165', null, false, (seconds) => void (heard = seconds));
    this.write(line, heard);
    this.PlaySoundCallBack(heard, then);
  }
  /**
   * Up to 0.1 seconds `then` runs inside this very call, so callers must finish their own set-up,
   * such as a pose or a lock, before they come here.
   */
  private PlaySoundCallBack(seconds: number, then: () => void): void {
    if (seconds > 0.1) this.scheduleOnce(then, seconds);
    else then();
  }

  // ---- The finger

  private onTouchStart({ currentTarget: node }: TouchEvent): void {
    // The position is copied as numbers, because dragging changes `node.x` and `node.y`. A new
    // touch replaces the old record.
    this.held = { node, startPos: { x: node.x, y: node.y }, way: 0, carried: false };
  }
  private onTouchMove({ touch: { dx, dy } }: TouchEvent): void {
    const { held } = this;
    if (!held) return;
    const { node } = held;
    // The move that completes the pull makes `stretch` call `onTouchUp`, which empties
    // `this.held`. The local `held` keeps the rest of this call valid, and later moves of the same
    // finger stop at the check above.
    if (node.name === '岳' && this.currLevel === '拉丘字') this.stretch(Math.max(0, dy));
    else held.way += this.wayOf(node, dx, dy);
    if (!this.isLoose(node)) return;
    held.carried = true;
    node.setPosition(node.x + dx, node.y + dy);
  }
  /** How much of a move counts. */
  private wayOf({ name }: Node, dx: number, dy: number): number {
    // The sign counts downward moves alone, and going back up takes nothing off: 20 down, 10 up
    // and 15 down make 35.
    if (name === '路牌') return Math.max(0, -dy);
    if (name === '日' && this.currLevel === '滑动月亮') return Math.max(0, dy);
    return Math.abs(dx) + Math.abs(dy);
  }
  private isLoose({ name }: Node): boolean {
    const stage = this.currLevel;
    if (name === '岳') return stage === '拖岳到城墙';
    // 日 can be dragged up to its own stage, is fixed while it serves as the sun, and comes loose
    // again for 白. This leans on the order of `POEM_STAGES`.
    if (name === '日') return stage === '合成白字' || POEM_STAGES.indexOf(stage) <= POEM_STAGES.indexOf('拖日字');
    return name === '金' ? !this.foeStands : name !== '路牌';
  }
  private onTouchUp(): void {
    const { held } = this;
    if (!held) return;
    // Emptied before the stage acts. When `stretch` has already ended the touch, the real release
    // finds null and does nothing.
    this.held = null;
    const refused = this.stages[this.currLevel](held.node, held.way) === false;
    // A character that was merely tapped or swiped has not left its place, so it is neither moved
    // nor shaken.
    if (refused && held.carried) held.node.setPosition(held.startPos.x, held.startPos.y).run(shakeHead());
  }

  // ---- 怒发冲冠，潇潇雨歇

  private mountWall(): void {
    // 1.5 is the standing size from here on; `calm` and the other figures use the same.
    this.putOn(this.hero, '墙').setScale(1.5);
    for (const part of ['丘', '山']) this.zi(`岳/zi/${part}`).color = BLACK;
    for (const part of ['披风', 'zi/眼']) fadeIn(this.hero.child(part), 0.3);
    this.enter('拉丘字');
    this.scheduleOnce(() => this.say('旁白/第一句是'), 0.5);
  }
  private stretch(more: number): void {
    // `more` is never negative, so the hair does not sink back, and a jump from 50 by 25 ends at
    // 60, not 75.
    const pulled = Math.min(STRETCH, this.counts.拉丘 + more);
    this.counts.拉丘 = pulled;
    this.hero.height = HEIGHT.岳 + pulled;
    this.zi('岳/zi/丘').height = HEIGHT.丘 + pulled;
    // Ends the touch without waiting for the finger to lift. The count must be stored by now,
    // since the stage tests it for exactly 60.
    if (pulled === STRETCH) this.onTouchUp();
  }
  /**
   * The helpers come first, but the order of play is: 怒 swells over the hero and vanishes after 1
   * second, the hair reddens and sinks until 1.6, then `fume`, and `rain` once the line is over.
   * The lock holds until two seconds after that.
   */
  private rage(anger: Node): void {
    const hair = this.zi('岳/zi/丘');
    lock(this);
    const rain = (): void => {
      this.effectFather.active = true;
      hair.color = BLACK;
      this.pose('zi');
      this.scheduleOnce(() => {
        unlock(this);
        this.say('旁白/这雨也太大了');
        this.cue('拖日字');
      }, 2);
    };
    const fume = (): void => {
      this.pose('急', 'ji', 8);
      this.sayThen('诗/怒发冲冠', rain);
    };
    // Takes this scene's touch handlers off 怒, so it cannot be picked up again while it fades into
    // the scene.
    anger.offOwner(this);
    anger.child('字').color = RED;
    anger
      .setPosition(this.hero.x - 5, this.hero.y + 110)
      .setScale(0)
      .run(scaleTo(0.3, 0.5));
    this.enter('拖日字');
    this.cue();
    // The hero's own box shrinks at once; the hair in it follows after 1.3 seconds.
    this.hero.height = HEIGHT.岳;
    hair.run(
      wait(1),
      call(() => void (anger.active = false)),
      colorTo(0.3, RED),
      to(0.3, { height: HEIGHT.丘 }),
      call(fume),
    );
  }
  private clearUp(sun: Node): void {
    this.bgNode.child('太阳').active = this.effectFather.child('虹').active = true;
    this.putOn(sun, '天空').child('字').color = BLACK;
    this.enter('双击岳字');
    // Switches off the two children and leaves `effectFather` itself on, because the sand of
    // `stirDust` needs it.
    this.scheduleOnce(() => {
      for (const name of ['虹', '雨']) this.effectFather.child(name).active = false;
      this.say('诗/潇潇雨歇');
    }, 2);
  }

  // ---- 抬望眼，仰天长啸

  private moveHead(): void {
    // The first tap keeps the stage and plays the nod; the second raises the head and moves on.
    if (++this.counts.双击岳 === 1) {
      this.pose('头', 'di');
      this.say('岳飞/点头');
      this.takeTime(2.5);
      return;
    }
    this.pose('头', 'tai');
    this.say('诗/抬望眼');
    // Set without `enter`, which would show the mark now; `takeTime` shows it after the six
    // seconds.
    this.currLevel = '拖动秦字';
    this.scheduleOnce(() => this.say('旁白/抬望眼然后呢'), 2);
    this.takeTime(6);
  }
  /** No touch counts for so many seconds, and so no mark asks for one. */
  private takeTime(seconds: number): void {
    lock(this, seconds);
    this.cue();
    // `currLevel` is read when the time is up, so a stage set in the meantime gets its mark.
    this.scheduleOnce(() => this.cue(this.currLevel), seconds);
  }
  private denounce(traitor: Node): void {
    // `throb` may be cut off anywhere between 1.3 and 1.7, so the size is set after the stop.
    const calm = (node: Node): void => {
      node.stop();
      node.setScale(1.5);
    };
    traitor.offOwner(this);
    traitor.child('字').color = BLACK;
    traitor.child('帽').active = true;
    this.putOn(traitor, '空白处').setScale(1.5).run(forever(throb()));
    this.enter('拖动箭字或者金字');
    this.cue();
    lock(this);
    this.sayThen('旁白/秦桧来了', () => {
      calm(traitor);
      this.say('岳飞/从未见过如此厚颜无耻之人');
      this.hero.run(forever(throb()));
      // Times run from the end of the first line. The reminder is due at 5 + 7 = 12 seconds, 2.5
      // after the finger is free again.
      this.timeline([
        [3.8, () => calm(this.hero)],
        [5, () => this.say('诗/仰天长啸，壮怀激烈')],
        [5, () => this.scheduleOnce(this.CheckJian, 7)],
        [9.5, () => unlock(this)],
        [9.5, () => this.cue('拖动箭字或者金字')],
      ]);
    });
  }

  // ---- 三十功名尘与土

  private CheckJian(): void {
    // Scheduled as the method itself, not wrapped in a function, so that `drawBow` can cancel it
    // with the same reference.
    this.say('旁白/射点什么');
  }
  private raiseFoe(foe: Node): void {
    // This also hides 字, which turns `foeStands` true: 金 can no longer be dragged or placed a
    // second time.
    for (const part of foe.children) part.active = ['旗', '金甲', '马'].includes(part.name);
    this.cues.child('拖动箭字或者金字/金').active = false;
    this.putOn(foe, '金处').setScale(1.5);
    // The width stays at 1.5 and the height alone swings, one second a step.
    foe.run(forever(sequence(...[1.7, 1.5, 1.3].map((height) => scaleTo(1, 1.5, height)))));
  }
  private drawBow(arrow: Node): void {
    const bow = this.hero.child('弓');
    const aim = (what: string): void => {
      // Asked anew after every round of the drawn bow, so the hero holds his aim for as long as
      // the foe is missing.
      if (what !== 'loop' || !this.foeStands) return;
      // Without this a further round during the two seconds would schedule a second shot.
      bow.off('skeleton', aim);
      this.cue();
      this.say('岳飞/看我百步穿杨');
      this.scheduleOnce(() => this.shoot(), 2);
    };
    this.unschedule(this.CheckJian);
    arrow.active = this.cues.child('拖动箭字或者金字/箭').active = false;
    this.pose('弓', 'she1');
    this.scheduleOnce(() => {
      this.pose('弓', 'she2', 0);
      bow.on('skeleton', aim);
    }, 0.75);
  }
  private shoot(): void {
    const [foe, arrow] = [this.zi('金'), this.hero.child('飞箭')];
    const hit = (): void => {
      this.say('旁白/中箭');
      foe.stop();
      showOnly(this.putOn(foe, '金处').setScale(1.5), '金甲');
      foe.child('金甲').need(Skeleton).play('chen', 1);
      this.pose('zi');
    };
    const loose = (): void => {
      // The arrow is a child of the hero, so the foe's place must be turned into the hero's own,
      // scaled coordinates.
      const { x, y } = this.hero.toLocal(foe.toWorld());
      arrow.active = true;
      arrow.run(moveTo(0.5, x, y), call(hit), hide());
      // Three copies wait 1.2, 1.35 and 1.5 seconds, so they rise one after another once the arrow
      // has struck at 0.5.
      for (const k of [0, 1, 2]) this.gainMerit(1.2 + 0.15 * k);
    };
    const crumble = (): void => {
      this.say('诗/三十功名');
      foe.child('金甲').active = false;
      foe.child('尘').active = foe.child('土').active = true;
      // The stage is entered before the shot and without a lock, so two quick taps may already
      // have left it; its mark must not come back then.
      if (this.currLevel === '尘与土') this.cue('尘与土');
    };
    this.pose('弓', 'she3');
    this.enter('尘与土');
    this.cue();
    this.zi('秦').active = false;
    this.zi('路牌').active = true;
    this.coverSign();
    this.timeline([
      [0.3, loose],
      [1.8, crumble],
    ]);
  }
  private gainMerit(after: number): void {
    // A fresh copy for each, so that the three can overlap. It is transparent until its wait is
    // over.
    const merit = appendCopy(this.hero, this.hero.child('expLabel'));
    merit.opacity = 0;
    merit.run(wait(after), fadeTo(0.1, 255), moveTo(1.2, 0, 120), hide());
  }
  private Shake(node: Node): void {
    node.stop();
    node.run(shake(0.02, 2));
  }
  private stirDust(dust: Node): void {
    // Put back first and stopped before shaking, so a second tap during the two seconds neither
    // adds up shakes nor shifts 金.
    this.Shake(this.putOn(dust, '金处'));
    if (++this.counts.尘与土 < 2) return;
    const [grain, dot] = [dust.child('尘3'), this.zi('点')];
    const storm = (): void => {
      this.effectFather.child('沙').active = true;
      this.say('旁白/风沙');
    };
    const blowDot = (): void => {
      dot.active = true;
      dot.run(together(moveBy(2, -200, -300), turnBy(2, 720)));
    };
    const settle = (): void => {
      this.effectFather.active = false;
      this.say('诗/尘与土');
      // The stage as it is by now: the sign could be swiped during these five seconds.
      this.cue(this.currLevel);
    };
    this.enter('点击路牌');
    this.cue();
    grain.active = true;
    grain.run(moveTo(0.5, 80, 21));
    this.timeline([
      [1, storm],
      [2.5, () => dust.run(together(moveBy(2, 500, 800), turnBy(2, 720), fadeTo(2, 0)))],
      [4, blowDot],
      [5, settle],
    ]);
  }

  // ---- 八千里路云和月，白了少年头

  private march(): void {
    // Counted up before reading, so the first swipe shows entry 1 and entry 0 is passed over.
    const [words, x, y, scale] = SIGNS[++this.counts.点击路牌] as (typeof SIGNS)[number];
    const sign = this.bgNode.child('路牌').setPosition(x, y).setScale(scale);
    sign.child('里程').need(Label).text = words;
    this.say(`旁白/${words}`);
    this.coverSign();
    // Leaving the stage at the last entry keeps the index inside `SIGNS`.
    if (this.counts.点击路牌 === SIGNS.length - 1) this.enter('滑动月亮');
  }
  /** Lays the sign's touch area over it, and the arrow below. */
  private coverSign(): void {
    const { x, y, width, height, scale } = this.bgNode.child('路牌');
    const area = this.zi('路牌').setPosition(x, y);
    // The area is not scaled itself, so the scale goes into its size: a sign 200 high at 1.2 needs
    // 240. Before the first swipe it keeps its own size.
    if (this.counts.点击路牌) area.setSize(width * scale, height * scale);
    this.cues.child('点击路牌').setPosition(x, y - (height * scale) / 2);
  }
  private nightfall(sun: Node): void {
    for (const name of ['月亮', '月']) fadeIn(this.bgNode.child(name), 1);
    fadeOut(this.bgNode.child('太阳'), 1);
    sun.angle = -35;
    sun.run(moveBy(0.3, 0, -300));
    this.enter('合成白字');
    this.say('诗/八千里路云和月');
  }
  /**
   * Takes the place of whichever of 日 and 点 was let go last.
   */
  private makeWhite({ x, y }: Node): void {
    this.zi('日').active = this.zi('点').active = false;
    this.zi('白').setPosition(x, y).active = true;
    this.enter('拖动白字');
  }
  private turnGrey(white: Node): void {
    white.active = false;
    this.cue();
    this.pose('zi');
    this.zi('岳/zi/丘').run(colorTo(1, WHITE));
    this.say('岳飞/哎');
    // Three rounds of 0.6 seconds, 1.8 in all, while the hair turns white in the first.
    this.hero.run(repeat(3, throb()));
    this.timeline([
      [1, () => this.say('诗/白了少年头')],
      [5.5, () => void (this.view1.active = false)],
      [5.5, () => void (this.view2.active = true)],
    ]);
  }
}
