/*
 * Runs a rescue in two views that lie side by side in one scene: a room, where a hand must come
 * free of a sofa, and a yard, where two swimmers each need something that floats. begin()
 * registers the taps and drags of both, and viewType keeps those of the other view silent. A drop
 * starts a method that changes nodes, queues later steps by the second and, after a wrong move,
 * asks for the fail view. rescue() leads from room to yard and sets a flag in GlobalData, so that
 * new attempts start in the yard until GameWin() clears it.
 */
import {
  animate,
  call,
  distance,
  jumpTo,
  Mask,
  moveBy,
  moveTo,
  type Node,
  repeat,
  sequence,
  type Touch,
  type TouchEvent,
  together,
  wait,
} from '#engine';
import { GlobalData } from '#script/data/GlobalData.ts';
import { playOnce } from '#script/view/base/playOnce.ts';
import { swings } from '#script/view/kinds/PropDrag/moves.ts';
import { PropDragScene, type Rule } from '#script/view/kinds/PropDrag/PropDragScene.ts';
import { FISH, HERO, type Line, YARD } from './data.ts';

/**
 * SOFA is the woman's puppet alone, without the couch, and HER is a second node for the same woman
 * in the pond.
 */
const [HIM, SOFA, HER, UNCLE] = ['小伙', '大嫂沙发', '大嫂水里', '大叔'];
/**
 * The win is counted against the length of this list, so a name added here also has to be saved.
 */
const SWIMMERS = [UNCLE, HER];
/** Where each effect belongs, by its clip. */
const EFFECTS = { shuichi_dian: '池塘里', loudian: '补电闸线', baozha: SOFA, shuihua: '小伙水里' };
/** A finger that travels so far does not tap. */
const TAP = 15;

/** First her hand is stuck in the sofa. Then he rescues her, and she is in the pond. */
export class Level_233 extends PropDragScene<Line> {
  override flyBack = 0;
  override lifted = 1;
  /** His words leave her face free. */
  override bubbleRow = 5;

  /** The room, or the yard. */
  private viewType = 0;
  /**
   * Moves only forwards. The hammer stirs in 'open' and smashes in the other two.
   */
  private toilet: 'shut' | 'open' | 'stirred' = 'shut';
  /**
   * Runs from 0 to 3: at 3 the stone's rule for the wheel stops matching and the wheel itself can
   * be dragged.
   */
  private wheelHits = 0;
  /**
   * A swimmer in this set no longer matches a drop of jacket or wheel, so nobody is saved twice.
   */
  private readonly saved = new Set<string>();

  /**
   * Both views are laid out whichever way the level starts, because rescue() leads on to the yard
   * without a second begin().
   */
  protected override begin(): void {
    this.enter('showImg');
    this.layOutRoom();
    this.layOutYard();
    if (GlobalData.isSceneGame_233) this.resume();
    else this.arrive();
  }

  /** Things stay as they were grasped. */
  protected override follow(copy: Node, { dx, dy }: Touch): void {
    // Adding the movement, and not jumping to the finger, keeps the distance at which the thing
    // was grasped.
    copy.setPosition(copy.x + dx, copy.y + dy);
  }

  /**
   * The order of the hammer's rules counts: the one for the open toilet stands before the one
   * without a condition, which catches the shut and the stirred toilet.
   */
  private layOutRoom(): void {
    const here = { when: () => this.viewType === 0 };
    this.onStillTap('马桶', 0, () => this.liftLid());
    // The switch does not answer until unlockBox() has taken the cover away.
    this.onStillTap('电箱', 0, () => this.lacks('电箱/盖子') && this.throwSwitch());
    this.use(
      '锤子',
      [
        { on: '马桶', when: () => this.toilet === 'open', do: () => this.stir() },
        { on: '马桶', do: () => this.smashToilet() },
        { on: '大嫂手', do: () => this.smashHand() },
      ],
      here,
    );
    this.use('泡沫水', [{ on: '大嫂手', do: () => this.rescue() }], here);
    this.use('钥匙', [{ on: '电箱', do: () => this.unlockBox() }], here);
    this.use('电闸线', [{ on: '补电闸线', do: () => this.mendWire() }], here);
  }
  private layOutYard(): void {
    const here = { when: () => this.viewType === 1 };
    // Gives one rule for each swimmer, tested at the time of the drop, so a rescue made in the
    // meantime is taken into account.
    const saves = (then: (who: string) => void): Rule[] =>
      SWIMMERS.map((on) => ({ on, when: () => !this.saved.has(on), do: () => then(on) }));
    this.onStillTap('车盖', 1, () => this.lacks('杠杆鱼') && this.liftHood());
    this.onStillTap('吊车绳子', 1, () => this.takeRope());
    this.use(
      '石头',
      [
        { on: '车轮', when: () => this.wheelHits < 3, do: () => this.knockWheel() },
        { on: '绳子', shown: '绳子', do: () => this.setState('绳子', '绑石头') },
        { on: '池塘里', do: () => this.splash() },
      ],
      here,
    );
    this.use(
      '救生衣',
      saves((who) => this.giveJacket(who)),
      here,
    );
    // The view need not be asked for: wheelHits rises only through the stone, which works only in
    // the yard.
    this.use(
      '车轮',
      saves((who) => this.save(who, 'quan')),
      { when: () => this.wheelHits === 3 },
    );
    this.use('冻鱼', [{ on: '车盖', do: () => this.propHood() }], here);
    this.use('电瓶', [{ on: '抽水机', shown: '杠杆鱼', do: () => this.electrify() }], here);
    // The bare rope is thrown at the empty spot of 小伙水里 and does no harm, while with the stone
    // tied on it hits a swimmer and loses.
    this.use(
      '绳子',
      [
        { on: '池塘里', hidden: '绳子/绑石头', do: () => this.ThrowOneNode('小伙水里', () => this.splash()) },
        ...SWIMMERS.map((on) => ({ on, shown: '绳子/绑石头', do: () => this.stone(on) })),
      ],
      here,
    );
    this.use(HIM, [{ on: '池塘里', do: () => this.kickIn() }], here);
  }

  /**
   * Adds up the finger's path on both axes, so a drag that returns to its start is not taken for a
   * tap: 8 to the right and 8 back make 16, which is over the limit. The view is compared at the
   * time of the tap, since the handlers of both views stay registered.
   */
  private onStillTap(name: string, view: number, answer: () => void): void {
    const node = this.part(name);
    let travelled = 0;
    node.on('touchstart', () => void (travelled = 0), this);
    node.on('touchmove', ({ touch }: TouchEvent) => void (travelled += Math.abs(touch.dx) + Math.abs(touch.dy)), this);
    this.onTap(node, () => travelled < TAP && this.viewType === view && answer());
  }
  /** One effect at a time: where it belongs, or on somebody. */
  private ShowEffectNode(effect: keyof typeof EFFECTS, on = EFFECTS[effect]): void {
    // All effects share this node, so a second call moves it away from the first; callers have to
    // space them out.
    const node = this.part('effectNode');
    const { x, y } = this.part(on);
    node.setPosition(x, y).active = true;
    playOnce(node, effect, () => this.remove(node));
  }

  // ---- The room

  private arrive(): void {
    this.say(SOFA, '救救我');
    this.playClip(HIM, 'pao');
    this.part(HIM).run(
      moveTo(1.5, ...HERO.stands),
      call(() => this.playClip(HIM, 'daiji1')),
    );
    // Her cry is limited to 0.9 seconds in the prefab, so his answer follows it directly.
    this.scheduleOnce(() => this.say(HIM, '别怕我来了'), 0.9);
  }
  /**
   * Later taps do nothing, which keeps a stirred toilet from becoming 'open' again.
   */
  private liftLid(): void {
    if (this.toilet !== 'shut') return;
    this.toilet = 'open';
    this.remove('马桶盖');
  }
  /**
   * The hammer is used up and comes back at 2.5 seconds. It can then still lose the level, as a
   * blow on the stirred toilet smashes it.
   */
  private stir(): void {
    this.toilet = 'stirred';
    this.useUp();
    this.setState('马桶', '搅过');
    this.show('马桶/搅拌', 0);
    this.PlaySound('马桶搅拌');
    this.timeline([
      [2, () => this.show('泡沫水', 0.5)],
      [2.5, () => this.remove('马桶/搅拌')],
      [2.5, () => this.show('锤子', 0)],
    ]);
  }
  /**
   * Two swings of 0.15 seconds, to -40 and then to 60, take 0.3, and both callers time the damage
   * for that moment. The dragged copy swings on while the hammer's own node is taken away.
   */
  private strike(): void {
    this.keep().run(swings(0.15, -40, 60));
    this.remove('锤子');
    this.PlaySound('锤子砸');
  }
  private smashToilet(): void {
    const bursts = (): void => {
      const flood = this.part('shui_dong/水');
      this.setState('马桶', '马桶破');
      // The lid is still there if the toilet was shut, and the foam if it had been stirred, so
      // both are removed.
      this.remove('马桶盖', '泡沫水');
      this.PlaySound('马桶碎');
      this.PlaySound_Other('水泡');
      this.show('shui_dong', 0);
      // The water stands on y -1650, so a height of 1344 brings its surface to -306.
      flood.run(animate(2, flood, { height: 1344 }));
    };
    this.strike();
    this.scheduleOnce(bursts, 0.3);
    this.ShowGameFailView(4, '马桶一碎，水漫金山');
  }
  private smashHand(): void {
    this.strike();
    this.timeline([
      [0.3, () => this.doll(SOFA).play('da', 1)],
      [0.3, () => this.PlaySound('嘶啊（被蛰）')],
      [0.9, () => this.say(HIM, '我真不是故意的')],
    ]);
    this.ShowGameFailView(3, '手肿了，更拔不出来了');
  }
  /**
   * Neither thing found here helps: the lever flings her off, and the loose wire shorts the sofa.
   */
  private unlockBox(): void {
    this.remove('电箱/盖子');
    this.show('电闸线', 0);
    this.PlaySound('开电闸门');
  }
  private throwSwitch(): void {
    const flung = (): void => {
      this.doll(SOFA).play('tan', 1);
      // She rises by 2200 with one and a half turns, while the couch stays behind in the backdrop.
      this.part(SOFA).run(together(moveBy(0.8, -200, 2200), swings(0.8, 540)));
      this.PlaySound('弹飞');
    };
    this.setState('电箱', '合闸');
    this.PlaySound('电闸');
    this.timeline([
      [0.5, flung],
      [0.7, () => this.PlaySound_Other('尖叫')],
    ]);
    this.ShowGameFailView(2.5, '电动沙发把大嫂弹飞了');
  }
  private mendWire(): void {
    // Waits for 0.6 seconds, the length of the sparks, because the blast needs the same effect
    // node.
    const shorts = (): void => {
      this.ShowEffectNode('baozha');
      this.PlaySound('爆炸');
      this.show('短路爆炸', 0);
    };
    this.show('电线/接好', 0.5);
    this.PlaySound('短路电流');
    this.ShowEffectNode('loudian');
    this.timeline([
      [0.6, shorts],
      [0.8, () => this.playClip(SOFA, 'hei')],
      [1.5, () => this.remove('短路爆炸')],
      [1.5, () => this.say(SOFA, '好奇怪的感觉')],
    ]);
    this.ShowGameFailView(3, '乱接电线，沙发短路了');
  }

  /** She is free, and he carries her out. He does not see the fish. */
  private rescue(): void {
    const [him, hand, her] = this.parts([HIM, '大嫂手', SOFA]) as [Node, Node, Node];
    const foam = this.scene.addChildInPlace(this.useUp(2)).setPosition(hand.x + 50, hand.y - 35);
    // The copy makes a second blob 90 further left. pullsFree() has to destroy it by hand.
    const more = this.scene.addChild(foam.clone()).setPosition(hand.x - 40, hand.y + 10);
    // One round goes 20, -40 and 20 across and ends where it began. Two rounds of 1 second fill
    // the 2 seconds until she comes free.
    for (const blob of [foam, more])
      blob.run(repeat(2, sequence(moveBy(0.25, 20, 30), moveBy(0.5, -40, -60), moveBy(0.25, 20, 30))));
    const pullsFree = (): void => {
      this.doll(her).play('chou', 1);
      more.destroy();
    };
    const stands = (): void => {
      this.remove(her);
      this.show('大嫂原地', 0);
    };
    const fetches = (): void => {
      this.hide('大嫂原地', 1);
      this.playClip(him, 'zou');
      him.run(moveTo(0.2, -30, HERO.stands[1]));
    };
    // He stops at x 1500, 140 short of where he will lie, and the scene has moved 0.68 of 2040,
    // about 1387. slips() covers what is left of both in a quarter of a second.
    const carries = (): void => {
      this.playClip(him, 'zou1');
      this.show('小伙/抱着', 0.3);
      this.PlaySound('嗯哼，有你真好！');
      him.run(moveTo(3, HERO.lies[0] - 140, HERO.lies[1]));
      this.scene.run(moveTo(3, -YARD * 0.68, 0));
    };
    const slips = (): void => {
      this.PlaySound('滑动2');
      this.viewType = 1;
      this.scene.run(moveTo(0.25, -YARD, 0));
      this.part('冻鱼').run(moveTo(0.25, ...FISH));
      this.doll(him).play('shuai', 1);
      him.run(together(moveTo(0.25, ...HERO.lies), swings(0.25, -80)));
    };
    // The puppet from the sofa is used again: it appears beside him, jumps for 0.5 seconds from
    // 7.49 and at 7.99 gives way to the node in the pond.
    const flies = (): void => {
      const to = this.part(HER);
      this.remove('小伙/抱着');
      her.setPosition(him.x + 130, him.y + 120).active = true;
      this.playClip(her, 'fei');
      this.PlaySound('尖叫');
      her.run(together(jumpTo(0.5, to.x, to.y, 400), swings(0.5, -200)));
    };
    const lands = (): void => {
      this.remove(her);
      this.show(SWIMMERS, 0);
      this.splash(HER);
    };
    // Both locks last until the slide is over, 7.2 + 0.25, so the yard cannot be played while he
    // is still falling.
    this.lockScreen(7.45);
    this.lockFor(7.45);
    this.playClip(her, 'daiji1');
    this.say(her, '这东西滑溜溜的');
    // The times count from the drop and depend on the moves above: the walk from 4 takes 0.2, the
    // carrying from 4.2 takes 3, and the slip begins at 7.2. Change one length and the later
    // entries have to shift. The flag is set at 7.45, so whoever leaves earlier starts in the
    // room.
    this.timeline([
      [2, pullsFree],
      [3, () => this.playClip(her, 'bao')],
      [3.5, stands],
      [4, fetches],
      [4.2, carries],
      [5, () => this.say('小伙/抱着', '嗯哼，有你真好！', 2, null)],
      [7.2, slips],
      [7.45, () => void (GlobalData.isSceneGame_233 = true)],
      [7.49, flies],
      [7.7, () => this.doll(him).play('pa', 1)],
      [7.99, lands],
      [8.2, () => this.playClip(him, 'pa1')],
      [9.29, () => this.say(HER, '救救我')],
      [10.29, () => this.say(UNCLE, '救我救我')],
    ]);
  }

  // ---- The yard

  /** Whoever has come this far begins here again. */
  private resume(): void {
    // Sets at once what rescue() reaches by moving: scene, fish and man take the end positions of
    // slips(). The angle of -80 is written in both places and has to agree.
    this.viewType = 1;
    this.scene.x = -YARD;
    this.part('冻鱼').setPosition(...FISH);
    this.part(HIM).setPosition(...HERO.lies).angle = -80;
    this.playClip(HIM, 'pa1');
    this.remove(SOFA);
    this.show(SWIMMERS, 0);
  }
  /**
   * Without a name, undefined is handed on, and the default place for the splash applies.
   */
  private splash(on?: string): void {
    this.ShowEffectNode('shuihua', on);
    this.PlaySound('落水');
  }
  /**
   * Moves the doll inside the masked node and not that node itself, so the body disappears at the
   * water line.
   */
  private sink(who: string): void {
    this.doll(who).node.run(moveBy(2, 0, -500));
  }
  private knockWheel(): void {
    this.PlaySound('石头砸车');
    const wheel = this.part('车轮');
    // The count rises before it is compared. Hits 1 and 2 rock the wheel and leave it 15 lower
    // each time; hit 3 throws it 160 to the left, where it can be taken.
    if (++this.wheelHits === 3) wheel.run(together(moveBy(0.5, -160, -20), swings(0.5, -60)));
    else wheel.run(sequence(moveBy(0.06, -70, 0), moveBy(0.12, 70, -15)));
  }
  /**
   * The mask goes off because the swell lies below its edge and would stay hidden. The name is
   * added before the size is read, so the second rescue wins at once.
   */
  private save(who: string, by: 'yi' | 'quan'): void {
    this.useUp();
    this.saved.add(who);
    this.part(who).need(Mask).enabled = false;
    this.playClip(who, by);
    this.show([`${who}/人/${by}`, `${who}/人/浪`], 0);
    if (this.saved.size === SWIMMERS.length) this.GameWin();
  }
  /** One jacket, two in the water. */
  private giveJacket(who: string): void {
    this.save(who, 'yi');
    // With the wheel loose there is something left for the other swimmer, or the save above has
    // already won. Otherwise nothing is left, and the other one sinks.
    if (this.wheelHits === 3) return;
    const other = who === HER ? UNCLE : HER;
    this.sink(other);
    this.say(other, other === HER ? '救救我咕咕咕' : '救我救我咕咕咕');
    this.ShowGameFailView(3, '先备齐两样，再下手救人');
  }
  /**
   * Clearing the flag makes the next start begin in the room. A loss leaves it set.
   */
  private GameWin(): void {
    GlobalData.isSceneGame_233 = false;
    this.PlaySound('谢谢你');
    this.win(2);
  }

  /**
   * Hood and battery change together, so the battery is never on view under a closed hood.
   */
  private openHood(open: boolean): void {
    this.part('车盖/盖').angle = open ? -25 : 0;
    this.part('电瓶').active = open;
  }
  private liftHood(): void {
    this.openHood(true);
    this.PlaySound('打开车盖');
    // The method is passed unbound, so it relies on the scheduler calling it with this scene as
    // its this.
    this.scheduleOnce(this.dropHood, 0.2);
  }
  private dropHood(): void {
    // The fish may have been put in during the 0.2 seconds of waiting; then the hood has to stay
    // up and the battery in reach.
    if (this.has('杠杆鱼')) return;
    this.openHood(false);
    this.PlaySound('关闭车盖');
  }
  /**
   * Works on a closed hood as well, since it opens the hood itself.
   */
  private propHood(): void {
    this.useUp();
    this.show('杠杆鱼', 0);
    this.openHood(true);
  }
  /**
   * Skulls stand in for the swimmers for 1 second; then the swimmers return and sink until the
   * level is lost at 2.
   */
  private electrify(): void {
    const skulls = this.parts(['大叔骷髅头', '大嫂骷髅头']);
    let flash = 0;
    const drown = (): void => {
      this.remove(...skulls);
      this.show(SWIMMERS, 0);
      for (const who of SWIMMERS) this.sink(who);
      this.PlaySound('咕咕咕');
    };
    this.useUp();
    this.setState('抽水机', '通电');
    this.playClip(SWIMMERS, 'daiji1');
    this.ShowEffectNode('shuichi_dian');
    this.PlaySound('短路电流');
    this.remove(...SWIMMERS);
    this.show(skulls, 0);
    this.schedule(
      () => {
        flash++;
        // The count is 1 at the first call, so the states run 1, 0, 1: 暗, 亮, 暗.
        for (const skull of skulls) this.setState(skull, flash % 2);
      },
      0.1,
      9,
    );
    this.scheduleOnce(drown, 1);
    this.ShowGameFailView(2, '水没抽干，人先通电了');
  }
  /**
   * The rope on the crane and the coil are two nodes, and only the coil can be dragged or tied to
   * the stone.
   */
  private takeRope(): void {
    this.remove('吊车绳子');
    this.show('绳子', 0.5);
  }
  /** He whirls the rope for 0.4 seconds, and its end flies for one. */
  private ThrowOneNode(at: string, arrives: () => void): void {
    const [from, to] = [this.part(HIM), this.part(at)];
    const rope = this.part('甩绳').setPosition(from.x + 200, from.y + 160);
    const [line, head] = [rope.child('绳子根'), rope.child('绳子头')];
    const reach = distance(rope, to);
    const back = (): void => {
      this.remove(rope);
      this.show('绳子', 0);
      arrives();
    };
    this.useUp();
    this.PlaySound('甩绳子');
    // The plus makes 0 or 1 of the answer, which picks coil or stone by their order in the prefab.
    this.setState(head, +this.has('绳子/绑石头'));
    rope.active = true;
    // With the parent turned towards the target, its children need to move along x only. From
    // (1840, -140) to the woman at (2080, 290) it is 240 across and 430 up: an angle of about 61
    // degrees and a reach of about 492.
    rope.angle = (Math.atan2(to.y - rope.y, to.x - rope.x) * 180) / Math.PI;
    line.width = head.x = 0;
    // Four quarter turns of 0.1 seconds make the 0.4 of whirling, and the swing of no length sets
    // the angle back to 0. The strand waits for the same 0.4 and then grows as fast as the end
    // flies, so the two stay joined until back() runs at 1.4.
    head.run(swings(0.1, 90, 180, 270, 360), swings(0, 0), moveTo(1, reach, 0));
    line.run(wait(0.4), animate(1, line, { width: reach }));
    this.scheduleOnce(back, 1.4);
  }
  private stone(who: string): void {
    this.ThrowOneNode(who, () => {
      this.playClip(who, 'bao');
      this.PlaySound_Other('石头砸人');
      this.PlaySound(who === HER ? '嘶啊（被蛰）' : '惨叫');
    });
    // The stone arrives at 1.4 seconds, so the sinking at 2.2 leaves 0.8 for the hit to be seen.
    this.timeline([
      [2.2, () => this.sink(who)],
      [2.2, () => this.PlaySound(who === HER ? '咕咕咕' : '救我救我咕咕咕')],
    ]);
    this.ShowGameFailView(5.5, '这叫落井下石！');
  }
  private kickIn(): void {
    const { x, y } = this.part('小伙水里');
    // The dragged copy of him covers the last stretch in 0.2 seconds; then the swimmer at the same
    // spot takes over.
    this.scene.addChildInPlace(this.useUp(0.2)).run(moveTo(0.2, x, y));
    this.PlaySound('哎呀');
    this.timeline([
      [0.2, () => this.splash()],
      [0.2, () => this.show('小伙水里', 0)],
      [1, () => this.say('小伙水里', '我不会游泳')],
      [2, () => this.sink('小伙水里')],
    ]);
    this.ShowGameFailView(4.5, '好了，现在要救三个');
  }
}
