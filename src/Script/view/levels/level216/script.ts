/*
 * Runs the level in two halves: she must first be cooled from 40 degrees to 37, then kept alive
 * when a cold wave takes her to 30. begin() lays out a table of rules saying which thing works on
 * which under what conditions, and each rule calls a short method that animates the result and
 * reports a task with done(). The state of the game lives largely in which nodes are shown, so the
 * rules read it from there. Feeding the fire melts the ice and starts a 90 second countdown, and
 * several wrong moves end in faint() or an explosion.
 */
import { animate, call, hide, jumpTo, type Label, moveTo, type Node, scaleTo, together, turnBy, wait } from '#engine';
import { scoops, swings } from '#script/view/kinds/PropDrag/moves.ts';
import type { Rule } from '#script/view/kinds/PropDrag/PropDragScene.ts';
import { type ColdWave, ICE, SurvivalScene } from '#script/view/kinds/Survival/SurvivalScene.ts';
import type { Line } from './data.ts';

/**
 * The three stages of the fire, all children of the tinder. Each stage is removed when the next
 * one comes, and the rules tell from them how far the fire has got.
 */
const [DRILL, SMALL, BIG] = ['枯草堆1/木棍', '枯草堆1/小火特效', '枯草堆1/大火特效'];
/**
 * Taking the socks off lays out both, so one can go into a slingshot and the other into the filter
 * bottle.
 */
const SOCKS = ['袜子UI1', '袜子UI2'];
/** Where net and rod bring things out of the sea. */
const CATCH = [160, -1130] as const;
const PRESS = { on: 'press', always: true } as const;

/** An island, forty degrees, and she has dressed for winter. Then winter comes. */
export class Level_216 extends SurvivalScene<Line> {
  override levelNum = 216;
  /** The countdown of the cold. */
  Time!: Label;

  /**
   * These names must match the ones given to done(). The first set takes off 1 + 0.5 + 1.5 = 3
   * degrees, from 40 to 37; the second adds 2 + 1 + 1 + 3 = 7, the way from 30 back to 37.
   */
  override readonly tasks = [
    new Set(['椰子', '袜子', '披肩']),
    new Set(['钻木取火', '钻木取火变大', '吃烤鱼', '穿羽绒服']),
  ] as const;
  /**
   * The clip begins with 00 because shawl and socks are both off by the time the first set of
   * tasks is done.
   */
  override readonly wave: ColdWave<Line> = {
    after: 2,
    weather: ['下雪特效', '下雨特效'],
    degrees: 30,
    shivers: '00dou',
    says: ['啊！好冷！快帮我暖和起来', 3.5],
  };
  override winsAfter = 3;
  /**
   * Must agree with the 90 written into the label in prefab.ts, which stays as it is until the
   * first tick.
   */
  private TimeNum = 90;
  /** What the net has still to bring. */
  private readonly catches = [() => this.landCandle(), () => this.landDrum(), () => this.landFish()];

  protected override begin(): void {
    this.scheduleOnce(() => this.voice.music('海水'), 0.1);
    this.circle('海鸥');
    this.onTap('人物', () => void this.complains(), PRESS);
    this.onTap('枯树', () => this.replace('枯树', '枯草堆1', 0.5), PRESS);
    this.onTap('枯草堆1', () => this.drill(), PRESS);
    this.onTap('海鸥死亡', () => this.replace('海鸥死亡', '羽绒服', 1), PRESS);
    this.layOutTools();
    this.layOutComforts();
  }

  /** To the first touch, even of what she wears, she only complains. */
  private complains(): boolean {
    // True for the first touch in the heat and false from then on. A caller that gets true must
    // drop what it was about to do, since the touch was spent on the complaint.
    const does = this.isHot && this.first('hot');
    if (does) this.she('啊！好热！快帮我凉快凉快', 3);
    return does;
  }
  private layOutTools(): void {
    // Looks the fire up each time a rule is tried. Reading this.burns here directly would fix the
    // answer at the start, when nothing burns.
    const burns = (): boolean => this.burns;
    // Both socks share these conditions: the gull is still there, no slingshot is on the screen
    // and no jacket has been won, so a second shot cannot begin during the first.
    const sling = (sock: string, then: () => void): Rule => ({
      on: sock,
      shown: [sock, '海鸥'],
      hidden: ['弹弓', '羽绒服'],
      do: then,
    });
    this.use('礁石', [{ on: '破船', shown: '破船', do: () => this.smashBoat() }]);
    // The two rules for the tinder exclude each other: the stick goes in while none of the three
    // stages is there, and wood feeds the fire only once the small one burns. The palm answers a
    // single time.
    this.use(
      '木棍堆',
      [
        { on: '椰树', when: () => this.first('palm'), do: () => this.shakePalm() },
        { on: '枯草堆1', shown: '枯草堆1', hidden: [DRILL, SMALL, BIG], do: () => this.make(DRILL) },
        { on: '枯草堆1', shown: SMALL, do: () => this.feedFire() },
        { on: '绳子', shown: '绳子', do: () => this.join(['绳子', '鱼钩'], '鱼竿') },
        sling('袜子UI1', () => this.shootGull()),
        sling('袜子UI2', () => this.shootJacket()),
        { on: '鱼', shown: '鱼', do: () => this.join(['鱼'], '烤鱼串') },
      ],
      { look: '木棍堆/木棍' },
    );
    // A second way to the tinder, besides the tap on the dead tree.
    this.use('枯草堆', [{ on: '枯草堆1', hidden: '枯草堆1', do: () => this.make('枯草堆1') }]);
    this.use('铁丝网', [{ on: '披肩UI', shown: '披肩UI', do: () => this.join(['披肩UI'], '渔网') }]);
    this.use('鱼竿', [{ on: '大海', do: () => this.castRod() }]);
    this.use('渔网', [{ on: '大海', do: () => this.castNet() }], { taken: (net) => void (net.angle = -80) });
    // Accepted with or without a fire; laySkewer() and drill() between them see to it that
    // grilling starts when both are there.
    this.use('烤鱼串', [{ on: '枯草堆1', shown: '枯草堆1', do: () => this.laySkewer() }]);
    this.use('蜡烛', [
      { on: '枯草堆1', hidden: '过滤水瓶', when: burns, do: () => this.show('蜡烛/蜡烛火焰', 0) },
      { on: '人物', shown: '蜡烛/蜡烛火焰', do: () => this.PlaySound('好奇怪的感觉') },
    ]);
    this.use('箱子', [
      { on: '人物', do: () => this.giveBox() },
      { on: '枯草堆1', when: burns, do: () => this.flare() },
    ]);
    this.use('汽油桶', [{ on: '枯草堆1', when: burns, do: () => this.blowUp() }]);
  }
  private layOutComforts(): void {
    // A garment counts as worn while it is present and not fully transparent. The two digits name
    // the clip, shawl first: 11daiji with both, 01daiji with the shawl off, 00daiji with neither.
    const wears = (thing: string): number => +(this.has(thing) && this.part(thing).opacity > 0);
    const dress = (): void => this.playClip('人物', `${wears('披肩')}${wears('袜子')}daiji`);
    // `when` has a side effect: the first attempt in the heat makes her complain and is refused.
    // The clip is chosen anew both when a garment is picked up and when it goes back.
    const worn = { when: () => !this.complains(), taken: dress, returned: dress };
    // Filtered or not, sea water ends the game in the same way; an empty bottle does nothing here.
    const drinks = (bottle: string): Rule => ({
      on: '人物',
      shown: `${bottle}/清水`,
      hidden: ICE,
      do: () => this.drinkSea(),
    });
    // No target is named, so the shawl may be dropped anywhere.
    this.use('披肩', [{ do: () => this.takeOff('披肩', ['披肩UI'], -1.5, '谢谢你', 1.2) }], worn);
    this.use('袜子', [{ do: () => this.takeOff('袜子', SOCKS, -0.5, '这样舒服多了', 1.5) }], worn);
    this.use('青椰子', [{ on: '人物', do: () => this.drinkCoconut() }]);
    this.use('矿泉水瓶', [
      ...SOCKS.map((sock) => ({ on: sock, shown: sock, hidden: '过滤水瓶', do: () => this.makeFilter(sock) })),
      drinks('矿泉水瓶'),
      { on: '大海', hidden: '矿泉水瓶/清水', do: () => this.fill('矿泉水瓶') },
    ]);
    this.use('过滤水瓶', [
      drinks('过滤水瓶'),
      { on: '大海', hidden: ['过滤水瓶/清水', ICE], do: () => this.fill('过滤水瓶') },
    ]);
    // Ice bars the jacket and the cooked fish, so in the cold the big fire has to come first. In
    // the heat there is no ice, and the jacket can be given with bad results.
    this.use('羽绒服', [{ on: '人物', hidden: ICE, do: () => this.putOnJacket() }]);
    this.use('烤鱼串烤熟', [{ on: '人物', hidden: ICE, do: () => this.eatFish() }]);
  }

  private get burns(): boolean {
    // One of the two flames is enough: the small fire alone already sets off the petrol.
    return !this.lacks([SMALL, BIG]);
  }
  private replace(old: string, thing: string, seconds: number): void {
    this.remove(old);
    this.show(thing, seconds);
  }
  /** The thing in the hand and these become another. */
  private join(parts: string[], thing: string): void {
    this.remove(...parts);
    this.make(thing);
  }

  // ---- Against the heat

  private smashBoat(): void {
    const stone = this.lend(0.6);
    const { x, y } = stone;
    this.PlaySound('打木头');
    // The moves are absolute, hence the resting place read beforehand. They take 4 × 0.1 = 0.4
    // seconds, within the 0.6 for which the stone is lent.
    stone.run(...[50, -50, 50, -50].map((d) => moveTo(0.1, x + d, y + d)));
    this.timeline([
      [0.6, () => this.replace('破船', '木棍堆', 0)],
      [0.6, () => this.PlaySound('生成木材')],
    ]);
  }
  private shakePalm(): void {
    const nut = this.part('青椰子');
    const { x, y } = nut;
    this.PlaySound('打木头');
    this.lend(1.45).run(swings(0.15, 45, 0));
    this.part('椰树/椰树').run(wait(0.3), ...[20, -20, 20, -20].map((to) => moveTo(0.1, to, 0)));
    this.scheduleOnce(() => {
      this.remove('椰树/椰树/椰子');
      // The loose nut starts where the one on the tree hung: -20 + 876 = 856, which is the palm's
      // 660 plus 196. It lands after 0.95 + 0.5 = 1.45 seconds, just as the loan of the stick
      // ends.
      nut.setPosition(x, y + 876).active = true;
      nut.run(moveTo(0.5, x, y));
    }, 0.95);
  }
  private drinkCoconut(): void {
    this.useUp();
    this.PlaySound('喝');
    this.done('椰子', -1);
  }
  private takeOff(task: string, laid: string[], degrees: number, line: Line, seconds: number): void {
    this.make(laid);
    this.she(line, seconds);
    this.done(task, degrees);
  }

  // ---- Fire

  private drill(): void {
    // Without a stick in the tinder a tap has no effect.
    if (this.lacks(DRILL)) return;
    this.PlaySound('点击摩擦');
    this.part(DRILL).run(swings(0.06, 10, -10, 10, 0));
    // The first turn brings only smoke; the stick stays in, and the next tap lights the fire.
    if (this.first('turn')) {
      this.show('枯草堆1/黑烟特效', 0);
      return;
    }
    this.remove(DRILL, '枯草堆1/黑烟特效');
    this.show(SMALL, 0);
    this.done('钻木取火', 2);
    // A fire in the heat loses the game at once. Otherwise a skewer that was laid on the cold
    // tinder starts to grill now.
    if (this.isHot) {
      this.gauge.UpDateWenNum(42);
      this.faint(0, '四十度还生火，她中暑了');
    } else if (this.has('枯草堆1/火堆烤鱼串')) this.grill();
  }
  private feedFire(): void {
    this.remove(SMALL);
    this.make(BIG);
    // This opens the way to the fish and the jacket, whose rules are closed while the ice is
    // there, and from here the countdown runs.
    this.hide(ICE, 1);
    this.ShowTime();
    this.done('钻木取火变大', 1);
  }
  private laySkewer(): void {
    this.make('枯草堆1/火堆烤鱼串');
    if (this.burns) this.grill();
  }
  private grill(): void {
    // A lock that is already running is left alone.
    if (!this.locked) this.lockFor(0.5);
    this.hide('枯草堆1/火堆烤鱼串', 0.5);
    this.show('枯草堆1/火堆烤鱼串烤熟', 0.5);
    // Raw and cooked skewer fade into each other on the same spot; afterwards the one over the
    // fire gives way to a loose one that can be handed to her.
    this.scheduleOnce(() => this.replace('枯草堆1/火堆烤鱼串烤熟', '烤鱼串烤熟', 0), 0.5);
  }
  private flare(): void {
    this.useUp();
    // Just the flame that is burning swells to double size, holds for half a second and drops back
    // to 1.
    for (const fire of this.parts([SMALL, BIG])) if (fire.active) fire.run(scaleTo(0.25, 2), wait(0.5), scaleTo(0, 1));
  }

  // ---- What sea and sky give

  private castRod(): void {
    const rod = this.useUp(4).setPosition(-20, -940);
    const box = this.part('箱子');
    const { x, y } = box;
    const land = (): void => {
      box.setPosition(...CATCH).active = true;
      box.run(
        together(jumpTo(0.5, x, y, 400), turnBy(0.5, 720)),
        wait(0.25),
        call(() => this.setState(box, '箱子2')),
      );
    };
    // The box leaves the sea at 3.5, flies for 0.5 and opens after another 0.25, which makes 4.25.
    // The cast takes 2 seconds and the pull 1.5, as set for the puppet in prefab.ts.
    this.lockFor(4.25);
    this.setState(rod, '鱼竿动作');
    this.doll(rod).play('shuai', 1);
    this.timeline([
      [2, () => this.doll(rod).play('ti', 1)],
      [3.5, land],
    ]);
  }
  private castNet(): void {
    // The catches come in a fixed order: candle, drum, fish. The cast holds because the net is not
    // shown again after the last one, so no fourth throw finds the list empty.
    const land = this.catches.shift() as () => void;
    const isLast = !this.catches.length;
    const net = this.useUp(1.8).setPosition(-30, -1100);
    const sweep = (seconds: number, angle: number, x: number) =>
      together(swings(seconds, angle), moveTo(seconds, x, 0));
    const full = call(() => void (net.child('渔网/鱼动作').active = isLast));
    net.child('渔网').run(wait(0.5), sweep(0.5, 30, 100), sweep(0.3, 80, -100), full);
    // Landing starts at 1.8. The jump ashore takes 0.5, giving 2.3, and the fish flaps until 1.5
    // after landing, giving 3.3.
    this.lockFor(isLast ? 3.3 : 2.3);
    this.scheduleOnce(() => {
      if (!isLast) this.show('渔网', 0);
      land();
    }, 1.8);
  }
  private ashore(name: string): Node {
    const thing = this.part(name);
    // The place set in prefab.ts is read before the thing is moved out to sea, as it is where the
    // jump ends.
    const { x, y } = thing;
    thing.setPosition(...CATCH).active = true;
    thing.run(jumpTo(0.5, x, y, 200));
    return thing;
  }
  private landCandle(): void {
    this.ashore('蜡烛');
  }
  private landDrum(): void {
    this.show('汽油桶', 0.5);
  }
  private landFish(): void {
    const fish = this.ashore('鱼');
    this.timeline([
      [0.5, () => this.setState(fish, '鱼动作')],
      [1.5, () => this.setState(fish, '鱼')],
    ]);
  }
  private shootGull(): void {
    this.useUp();
    this.lockFor(3.25);
    this.replace('袜子UI1', '礁石', 0);
    // 1 + 0.25 + 0.5 = 1.75, the moment at which the gull cries. What falls is the dead gull, and
    // a tap on it then gives the jacket.
    this.shoot('海鸥', [1, 0.25, 0.5], () => this.show('海鸥死亡', 1));
    this.timeline([
      [0.5, () => this.PlaySound('发射')],
      [1.75, () => this.PlaySound('海鸥')],
    ]);
  }
  /** The second sock wastes no time on plucking. */
  private shootJacket(): void {
    this.useUp();
    this.lockFor(1.3);
    this.replace('袜子UI2', '礁石', 0);
    this.shoot('海鸥', [0.2, 0.1, 0.5], () => this.show('羽绒服', 0));
  }
  private makeFilter(sock: string): void {
    // The water is carried over before the bottle is turned into the filter bottle, so a full one
    // stays full and an empty one still has to be filled.
    this.part('过滤水瓶/清水').active = this.has('矿泉水瓶/清水');
    this.join([sock], '过滤水瓶');
  }
  private fill(name: string): void {
    const bottle = this.lend(1.8);
    // Names the water both by its path and as a child of the lent node, so that both show it even
    // if they are not the same node.
    const full = call(() => this.show([`${name}/清水`, bottle.child('清水')], 0));
    bottle.run(scoops(), full);
  }

  // ---- Against the cold

  private eatFish(): void {
    this.useUp();
    this.she('这就是海的味道', 2.5);
    this.done('吃烤鱼', 1);
  }
  private giveBox(): void {
    this.useUp();
    this.she('谢谢老板', 1.2);
  }
  private putOnJacket(): void {
    this.useUp();
    if (this.isHot) {
      // Sets the gauge outright, whatever she has taken off so far, and returns before the task
      // can count as done.
      this.gauge.UpDateWenNum(42);
      this.playClip('人物', '20re');
      this.she('好热', 1);
      this.faint(1.5, '四十度穿羽绒服，她中暑了');
      return;
    }
    this.playClip('人物', '20daiji');
    this.she('这样就暖和多了', 2.2);
    this.done('穿羽绒服', 3);
  }

  /** She is free, and the cold will be back. */
  private ShowTime(): void {
    this.show(this.Time.node);
    // The method itself is handed over, not an arrow around it, so that unschedule can find it
    // again by the same reference.
    this.schedule(this.UpDataTime, 1);
  }
  /** A second of the cold has passed. */
  private UpDataTime(): void {
    const { node } = this.Time;
    // Win or loss, the first tick after the end clears the label and the frost and stops the
    // clock.
    if (this.hasEnded) {
      this.remove(node, '冰面');
      this.unschedule(this.UpDataTime);
      return;
    }
    if (this.isstop) return;
    // Counts down before writing, so the first tick shows 89. Ticks during a pause return above
    // and cost no time.
    this.Time.text = `寒流来袭还剩${--this.TimeNum}秒`;
    if (this.TimeNum <= 0) {
      this.unschedule(this.UpDataTime);
      this.show(ICE, 0);
      this.ShowGameFailView(1.5, '太慢啦，她冻成了冰棍');
      return;
    }
    // The swell and return take 0.5 + 0.5 seconds, exactly one tick, so the pulses do not overlap.
    if (this.TimeNum <= 10) node.run(scaleTo(0.5, 1.2), scaleTo(0.5, 1));
    // Passed once, at 6. Frost and waves then take six seconds and are complete when the clock
    // reaches 0.
    if (this.TimeNum !== 6) return;
    const waves = this.part('海浪');
    this.show('冰面', 6);
    waves.run(animate(6, waves, { height: 600 }));
  }

  // ---- What ends badly

  private drinkSea(): void {
    this.useUp();
    this.she('好奇怪的味道', 1.5);
    this.faint(2, '海水可不能喝！');
  }
  private blowUp(): void {
    this.make('爆炸特效');
    this.PlaySound('爆炸');
    this.part('爆炸特效').run(wait(1), hide());
    // The swap to the singed picture happens halfway through the second for which the explosion
    // covers her.
    this.timeline([
      [0.5, () => this.remove(ICE, '人物/人物动作')],
      [0.5, () => this.show('人物/黑人', 0)],
    ]);
    this.ShowGameFailView(3.5, '火上浇油，暖和过头了');
  }
  /**
   * She falls after the given delay and the failure view follows 2 seconds later, so faint(1.5)
   * loses at 3.5.
   */
  private faint(after: number, why: string): void {
    this.scheduleOnce(() => {
      this.PlaySound('哎呀');
      this.remove('披肩', '袜子');
      // Clips that start with 2 show her in the jacket. With no clip playing the test also fails,
      // and she gets the plain fainting clip.
      if (!this.doll('人物').animation?.startsWith('2')) this.playClip('人物', '00yun'); // without the jacket
      this.part('人物').zIndex = 1;
      this.part('人物/人物动作').run(together(swings(0.5, 90), moveTo(0.5, 0, -260)));
    }, after);
    this.ShowGameFailView(after + 2, why);
  }
}
