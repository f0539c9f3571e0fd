/*
 * Runs a level in two stages: first she must be rid of the bomb, the thirst and the poison, then
 * she must be kept from freezing. `begin` gives each thing that can be dragged its rules, and a
 * rule that fits calls an action, which changes nodes at once or on a timeline and reports its
 * task with `done`. The scene itself holds most of the state: rules ask which nodes are shown, so
 * showing or removing a node opens or closes later steps. The bomb's countdown runs beside all
 * this until the bomb is thrown. Mistakes end in `ShowGameFailView`, many of them by way of
 * `collapse`.
 */
import {
  call,
  distance,
  hide,
  type Label,
  moveBy,
  moveTo,
  type Node,
  type Touch,
  together,
  turnBy,
  type Vec2,
  wait,
} from '#engine';
import { swings } from '#script/view/kinds/PropDrag/moves.ts';
import type { Rule } from '#script/view/kinds/PropDrag/PropDragScene.ts';
import { type ColdWave, ICE, SurvivalScene } from '#script/view/kinds/Survival/SurvivalScene.ts';
import type { Line } from './data.ts';

/**
 * 火堆 is the pile of wood and FIRE the flames in it, so rules can tell a pile that is only built
 * from one that burns. CACTUS and SPRING are likewise two states of one node.
 */
const [BOMB, CAPE, FIRE] = ['人物/炸弹', '人物/羽毛披肩', '火堆/火堆特效'];
const [CACTUS, SPRING] = ['仙人掌/仙人掌', '仙人掌/仙人掌倒水特效'];
const [CLEAN, DIRTY] = ['矿泉水瓶/清水', '矿泉水瓶/脏水'];
/** Laid down, they hang on the stick and go where it goes. */
const SOCKS = ['袜子UI', '木棍/双袜'];
/** So far from her the bomb can be thrown away. */
const REACH = 100;
/** The spade digs a mound that is nearer than this. */
const MOUND = 170;
/** What was dug out leaves its hole behind. */
const dug = { taken: (copy: Node): void => void (copy.child('沙坑').active = false) };

/** A desert, a bomb, and socks that a scorpion does not survive. */
export class Level_223 extends SurvivalScene<Line> {
  override levelNum = 223;
  /** The bomb's display. */
  ZhaDanTimeLabel!: Label;

  /**
   * The names must match the strings given to `done`. The wires also look here to see whether the
   * bomb is still to be dealt with.
   */
  override readonly tasks = [
    new Set(['扔掉炸弹', '中毒消失', '喝水']),
    new Set(['点燃火堆', '吃烤秃鹫', '穿披肩', '庇护所', '吃烤蝎子']),
  ] as const;
  override readonly wave: ColdWave<Line> = {
    after: 3,
    weather: ['下雪特效'],
    degrees: 20,
    shivers: 'dou1',
    says: ['好冷', 2.5],
  };
  /**
   * Must equal the text that the prefab puts on the display, as the label is first written on the
   * first tick, with 119.
   */
  private ZhaDanTime = 120;
  /** What is still under the sand. */
  private readonly ChanZiArr = ['土拨鼠', '污水', '石油桶', '防风打火机', '破布'];

  protected override begin(): void {
    this.circle('秃鹫');
    this.she('我好害怕快救救我', 2.5);
    this.schedule(this.ZhaDanAni, 1);
    this.layOutTools();
    this.layOutComforts();
  }

  /**
   * A rule without `on` is not tied to a target: the bomb's asks how far the finger is, and the
   * spade digs wherever it is let go. The cactus rule of the spade stands before that one, so that
   * a drop on the cactus can fell it.
   */
  private layOutTools(): void {
    const wire = (name: string): Rule => ({
      on: `${BOMB}/${name}`,
      when: () => this.tasks[0].has('扔掉炸弹'),
      do: () => this.cut(name),
    });
    const warn = (): void => void (this.has(BOMB) && this.first('pliers') && this.she('你可别剪错了', 1.5));
    this.use(BOMB, [{ when: (finger) => this.isOff(finger), do: () => this.throwBomb() }], {
      taken: () => this.jolt(),
    });
    this.use('老虎钳', [wire('红线'), wire('蓝线')], { taken: warn });
    this.use('菜刀', [
      { on: '仙人掌', shown: CACTUS, do: () => this.fell(this.lend(1.4), -50) },
      { on: '兽骨', shown: '兽骨', do: () => this.chopBone() },
      { on: '小兽骨', shown: '小兽骨', do: () => this.makeSpade() },
    ]);
    this.use('小兽骨', [{ on: '菜刀', shown: '菜刀', do: () => this.makeSpade() }]);
    this.use('铲子', [
      {
        on: '仙人掌',
        shown: CACTUS,
        // With nothing left to dig, felling the cactus is the spade's last work and it is used up;
        // otherwise it is lent and comes back. `dig` makes the same choice from the other side.
        do: () => this.fell(this.ChanZiArr.length ? this.lend(1.4) : this.useUp(1.4), -20),
      },
      { when: () => this.ChanZiArr.length > 0, do: () => this.dig() },
    ]);
    this.use('木棍', [
      { on: '袜子UI', shown: '袜子UI', hidden: '弹弓', do: () => this.shootVulture() },
      { on: '火堆', hidden: '火堆', do: () => this.build('火堆') },
      { on: '破布', shown: '破布', do: () => this.buildShelter() },
    ]);
    this.use('防风打火机', [{ on: '火堆', shown: '火堆', do: () => this.light() }], dug);
    this.use('石油桶', [{ on: '火堆', shown: FIRE, do: () => this.thaw() }], dug);
    this.use('绳子', [{ on: '秃鹫羽毛', shown: '秃鹫羽毛', do: () => this.sewCape() }]);
  }
  private layOutComforts(): void {
    const roast = (meat: string): Rule => ({ on: '火堆', shown: FIRE, do: () => this.make(meat, 0.5) });
    // While the ice is on her these rules do not fit, so food, drink and the cape have to wait for
    // the barrel to blow it off.
    const toHer = (then: () => void): Rule => ({ on: '人物', hidden: ICE, do: then });
    // The scorpion's node has a child of the same name, the dead one, which `takeOffSocks`
    // switches to.
    const isDead = (): boolean => this.has('蝎子/蝎子');
    this.use('袜子', [{ do: () => this.takeOffSocks() }]);
    this.use('矿泉水瓶', [
      { on: '仙人掌', shown: SPRING, do: () => this.fill('清水', '脏水') },
      { on: '污水', shown: '污水', do: () => this.fill('脏水', '清水') },
      { ...toHer(() => this.drink()), shown: CLEAN },
      { ...toHer(() => this.poison('脏水喝不得！')), shown: DIRTY },
    ]);
    // The cure needs both the wound and a dead scorpion. Once the wound is removed, the fire is
    // the one target left for the marmot.
    this.use('土拨鼠', [{ on: '袜子2', shown: '人物/伤口', when: isDead, do: () => this.cure() }, roast('烤土拨鼠')], {
      ...dug,
      when: () => this.marmotAgrees(),
    });
    this.use('秃鹫肉', [roast('烤秃鹫')]);
    this.use('蝎子', [roast('考蝎子')], { when: isDead });
    this.use('烤秃鹫', [toHer(() => this.eat('吃烤秃鹫', '嗯，还是鸟好吃！', 2))]);
    this.use('考蝎子', [toHer(() => this.eat('吃烤蝎子', '我什么档次，你就给我吃这个', 2.5))]);
    this.use('烤土拨鼠', [toHer(() => this.poison('它吸过蝎子毒，吃不得！'))]);
    this.use('羽毛披肩', [toHer(() => this.putOnCape())]);
  }

  protected override winterCame(): void {
    // The print is a child of the rag. If the rag is still buried, the print is seen as soon as
    // that is dug up.
    this.show('破布/印', 1);
  }

  // ---- The bomb

  /** It ticks. */
  private ZhaDanAni(): void {
    if (this.isstop || this.hasEnded) return;
    if (this.ZhaDanTime > 0) {
      this.ZhaDanTimeLabel.text = `${--this.ZhaDanTime}`;
      return;
    }
    // Reached on the tick after the display has shown 0, so 120 seconds on the clock last 121
    // ticks.
    this.goOff(0, '炸弹可不等人！');
  }
  /** Is a finger far enough from where the bomb hangs on her? Until then it stays there. */
  private isOff(finger: Vec2): boolean {
    return distance(this.part(BOMB).toWorld(), finger) > REACH;
  }
  /**
   * Until the finger is more than REACH away the bomb is not moved along: at 99 it still hangs on
   * her, at 102 it follows.
   */
  protected override follow(thing: Node, finger: Touch): void {
    if (thing.name !== '炸弹' || this.isOff(finger)) super.follow(thing, finger);
  }
  private jolt(): void {
    // Stops at 0, so that with 3 seconds left the next tick sets the bomb off. The label is not
    // written here: from 100 the count drops to 95, and the next tick shows 94.
    this.ZhaDanTime = Math.max(0, this.ZhaDanTime - 5);
    if (this.first('bomb') && !this.lines.isSaying(this.part('人物'))) this.she('喂！你到底是在救我还是害我！', 2);
  }
  private cut(wire: string): void {
    // The wire sits inside the turned bomb, which hangs on her, so its place is taken through
    // world coordinates into those of the scene, where the pliers are put.
    const { x, y } = this.content.toLocal(this.part(`${BOMB}/${wire}`).toWorld());
    this.useUp(1.4)
      .setPosition(x, y - 70)
      .run(swings(0.2, -5, 0), hide());
    this.scheduleOnce(() => this.remove(`${BOMB}/${wire}`), 0.9);
    this.goOff(0.4, '剪哪根都会炸，扔掉它呀！');
  }
  /**
   * Everything counts from `after`. For a cut wire, 0.4, the fuse sounds at 0.4, the bang comes at
   * 0.9, she is black with soot at 1.4 and the level is lost at 3.4.
   */
  private goOff(after: number, why: string): void {
    const bang = (): void => {
      this.PlaySound('爆炸');
      this.show('爆炸特效', 0);
      this.remove(BOMB);
    };
    this.timeline([
      [after, () => this.PlaySound('爆炸计时')],
      [after + 0.5, bang],
      [after + 1, () => this.playClip('人物', 'hei')],
      [after + 1, () => this.hide('爆炸特效')],
    ]);
    this.ShowGameFailView(after + 3, why);
  }
  private throwBomb(): void {
    const bomb = this.useUp(0.8);
    const bang = (): void => {
      this.setState(bomb, '爆炸特效');
      this.PlaySound('爆炸');
    };
    // Without this the countdown would run on and lose the level although the bomb is gone.
    this.unschedule(this.ZhaDanAni);
    this.lockFor(1.8);
    bomb.run(together(moveTo(0.3, 300, 900), turnBy(0.3, 360)), call(bang));
    this.scheduleOnce(() => {
      // `daiji4` is her pose while the socks are still there; `takeOffSocks` itself goes over to
      // `daiji3`.
      this.playClip('人物', this.has('袜子') ? 'daiji4' : 'daiji3');
      this.she('谢谢你', 1);
      this.done('扔掉炸弹', -1);
    }, 0.8);
  }

  // ---- Tools and water

  private fell(tool: Node, angle: number): void {
    // The cactus begins to fade at 0.9 and is gone at 1.4, just when the dripping stump appears.
    // From then on the bottle can be filled here.
    tool.run(wait(0.5), swings(0.2, angle, 0));
    this.timeline([
      [0.9, () => this.PlaySound('砍')],
      [0.9, () => this.hide(CACTUS, 0.5)],
      [1.4, () => this.show(SPRING, 0)],
    ]);
  }
  private chopBone(): void {
    this.lend(1.4).run(wait(0.5), swings(0.2, -20, 0));
    this.scheduleOnce(() => {
      this.PlaySound('砍');
      this.hide('兽骨', 0.5);
      this.show('小兽骨', 0.5);
    }, 0.9);
  }
  private makeSpade(): void {
    this.make('铲子', 0.5);
    this.remove('菜刀', '小兽骨');
  }
  private dig(): void {
    // The order of the finds is fixed, wherever she digs. The rule has made sure that the list is
    // not empty.
    const find = this.part(this.ChanZiArr.shift() as string);
    // Asked after the find has left the list: on the fifth dig the list is empty, and if the
    // cactus is down too the spade has no work left and is used up.
    const spade = !this.ChanZiArr.length && this.has(SPRING) ? this.useUp(1.4) : this.lend(1.4);
    const found = (): void => {
      spade.opacity = 0;
      this.remove(`${find.name}沙包`);
      this.show(find, 0.5);
    };
    // Must come before the spade is placed: it reads where the spade was let go, and it may move
    // the find, beside which the spade is then set.
    this.comeUpAt(spade, find);
    this.PlaySound('铲子铲土');
    spade.setPosition(find.x - 50, find.y + 110).run(swings(0.2, 30, 0), wait(0.5), call(found));
  }
  /** Nobody sees what lies under which mound: the next find changes places with what lies where she digs. */
  private comeUpAt(spade: Vec2, find: Node): void {
    const mound = (name: string): Node => this.part(`${name}沙包`);
    // The find has already left the list, so digging at its own mound, or near none, changes
    // nothing.
    const other = this.ChanZiArr.find((name) => distance(mound(name), spade) < MOUND);
    if (!other) return;
    const [own, dug] = [mound(find.name), mound(other)];
    // For example, the marmot's mound is at 570, -780 and she digs at the dirty water's, -570,
    // -1170: the shift is -1140, -390. The marmot goes from 570, -690 to -570, -1080, and the
    // water goes the opposite way to 570, -725. Thing and mound move by the same amount, so each
    // keeps its distance from its own mound.
    const [dx, dy] = [dug.x - own.x, dug.y - own.y];
    for (const node of [find, own]) node.setPosition(node.x + dx, node.y + dy);
    for (const node of [this.part(other), dug]) node.setPosition(node.x - dx, node.y - dy);
  }
  private fill(water: string, other: string): void {
    const bottle = this.lend(0.75);
    // The bottle holds one kind of water, so the other is taken out of both the real bottle and
    // the copy that is seen being filled. The real one gets its water after 0.75 seconds, when the
    // copy's time is up.
    this.remove(`矿泉水瓶/${other}`, bottle.child(other));
    this.show(bottle.child(water), 0.25);
    this.scheduleOnce(() => this.show(`矿泉水瓶/${water}`, 0), 0.75);
  }
  private drink(): void {
    this.keep().destroy();
    // A later drink ends here: the task is not reported again and the water stays in the bottle.
    if (!this.first('drink')) return;
    this.remove(CLEAN);
    this.she('这样舒服多了', 1.5);
    this.done('喝水', -1);
  }

  // ---- The scorpion and the marmot

  private takeOffSocks(): void {
    // The scorpion sets out at 0.5 and needs a second, so the sting at 1.5 meets it on arrival. It
    // dies at 2.5, and the lock of 3.5 also covers the second for which she cries out. The wound
    // shown then is what the marmot's cure waits for.
    const scorpion = this.part('蝎子');
    const comes = (): void => {
      this.show('人物/脚气特效', 0);
      scorpion.active = true;
      scorpion.run(moveTo(1, 190, -400));
    };
    const stings = (): void => {
      this.doll(scorpion).play('zhe', 1);
      this.PlaySound('蝎子死亡');
    };
    const dies = (): void => {
      this.setState(scorpion, '蝎子');
      scorpion.setPosition(290, -470);
      this.show(['人物/伤口', '土拨鼠/梦'], 0);
      this.PlaySound('嘶啊（被蛰）');
      this.she('啊。。。', 1);
    };
    this.make(SOCKS, 0.5);
    this.lockFor(3.5);
    this.playClip('人物', 'daiji3');
    this.she('谢谢你', 1);
    this.timeline([
      [0.5, comes],
      [1.5, stings],
      [2.5, dies],
    ]);
  }
  /**
   * Decides whether the marmot can be picked up. The first try is refused with the line about its
   * melon, and so is any other while that line is shown; after that it agrees.
   */
  private marmotAgrees(): boolean {
    if (this.lines.isSaying(this.part('土拨鼠'))) return false;
    if (!this.first('melon')) return true;
    this.marmotSays('别动我的瓜');
    this.scheduleOnce(() => this.playClip('土拨鼠', 'xi'), 1.5); // now there is none to touch
    return false;
  }
  private marmotSays(line: Line): void {
    this.say('土拨鼠', line, 1.5);
  }
  /**
   * The sucking takes 2 seconds. Then the marmot fades in until 3, swells while it speaks for 1.5,
   * and at 4.5 settles into its swollen idle clip. Removing the wound also closes the rule that
   * led here.
   */
  private cure(): void {
    this.make('人物/嘴巴动作');
    this.lockFor(3);
    this.PlaySound('嘴唇解毒');
    this.timeline([
      [2, () => this.remove('人物/伤口', '人物/嘴巴动作', '人物/脚气特效', '土拨鼠/梦')],
      [2, () => this.done('中毒消失', -1)],
      [2, () => this.show('土拨鼠', 1)],
      [3, () => this.doll('土拨鼠').play('bian', 1)],
      [3, () => this.marmotSays('真上头')],
      [4.5, () => this.playClip('土拨鼠', 'daiji2')],
    ]);
  }

  // ---- Against the cold

  /** There is always another stick. */
  private build(thing: string): void {
    this.make(thing, 1);
    this.scheduleOnce(() => this.show('木棍', 0), 1);
  }
  private buildShelter(): void {
    this.remove('破布');
    this.build('庇护所');
    // Reported when the shelter has finished appearing. In the heat it loses instead: the heat
    // tells at 1, she falls at 2, and the level is lost at 4.
    this.scheduleOnce(() => this.done('庇护所', 5), 1);
    if (this.isHot) this.overheat(1, '大热天捂在棚里，她中暑了');
  }
  private light(): void {
    // From here on the rules that ask for FIRE fit, so meat can be roasted and the barrel blown
    // up.
    this.make(FIRE);
    this.PlaySound('打火机');
    this.scheduleOnce(() => this.PlaySound('燃烧'), 0.5);
    this.done('点燃火堆', 5);
    if (this.isHot) this.overheat(0, '大热天烤火，她中暑了');
  }
  private thaw(): void {
    this.make('爆炸特效');
    this.lockFor(3.5);
    // Lets the rules that give her something fit again.
    this.remove(ICE);
    this.PlaySound('爆炸');
    this.part(FIRE).scale = 1.5;
    this.timeline([
      [0.5, () => this.playClip('人物', 'hei')],
      [1.5, () => this.remove('爆炸特效')],
      [1.5, () => this.she('现在暖和多了', 2)],
      [3.5, () => this.playClip('人物', this.has(CAPE) ? 'daiji31' : 'dou1')],
    ]);
  }
  private shootVulture(): void {
    this.useUp();
    this.lockFor(2.55);
    // The socks go with the stick, so the one that comes back at 2.55 is bare and the sling cannot
    // be used a second time.
    this.remove('木棍', ...SOCKS);
    this.shoot('秃鹫', [0.5, 0.25, 0.3], () => this.show(['秃鹫羽毛', '秃鹫肉'], 1));
    this.timeline([
      [0.5, () => this.PlaySound('发射')],
      [2.55, () => this.show('木棍', 0)],
    ]);
  }
  private sewCape(): void {
    this.useUp();
    this.remove('秃鹫羽毛', '绳子');
    this.show('羽毛披肩', 1);
  }
  private putOnCape(): void {
    this.make(CAPE);
    if (this.isHot) {
      this.playClip('人物', 're31');
      this.overheat(0, '大热天披羽毛，她中暑了');
      return;
    }
    this.playClip('人物', 'daiji31');
    this.done('穿披肩', 3, 3);
    // Asked after `done`, which may have ended the level: she says this if the cape was the last
    // thing wanting.
    if (this.hasEnded) this.she('现在暖和多了', 2);
  }
  private eat(task: string, line: Line, seconds: number): void {
    this.useUp();
    this.she(line, seconds);
    this.done(task, 2);
  }

  // ---- What ends badly

  private overheat(after: number, why: string): void {
    this.scheduleOnce(() => this.she('好热', 1), after);
    this.collapse(after + 1, 'dao2', why);
  }
  private poison(why: string): void {
    this.useUp();
    this.playClip('人物', this.has(CAPE) ? 'du21' : 'du1');
    this.she('这东西有毒', 1.5);
    this.collapse(1.5, 'dao1', why);
  }
  /**
   * The socks go at once and the rest after `after` seconds, when she falls. The level is lost 2
   * seconds later, so a poisoning, with 1.5, takes 3.5. The cactus is lifted just above her, 999
   * against 998, so that she lies behind it.
   */
  private collapse(after: number, clip: string, why: string): void {
    this.remove('袜子');
    this.scheduleOnce(() => {
      this.lines.quiet();
      this.remove(CAPE, BOMB, '人物/伤口', '人物/脚气特效');
      this.part('仙人掌').zIndex = 999;
      this.part('人物').zIndex = 998;
      const doll = this.doll('人物');
      doll.timeScale = 1.5;
      doll.node.scaleX *= -1; // she falls to the left, and slides back into the picture
      doll.play(clip, 1);
      this.part('人物').run(moveBy(0.5, 400, 0));
    }, after);
    this.ShowGameFailView(after + 2, why);
  }
}
