import { animate, call, clamp, fadeTo, hide, moveTo, type Node, type ProgressBar, wait } from '#engine';
import { showNow, showOnly } from '#script/view/base/moves.ts';
import { pours, scoops, swings } from '#script/view/kinds/PropDrag/moves.ts';
import { PropDragScene, type Rule } from '#script/view/kinds/PropDrag/PropDragScene.ts';
import { type Line, type Patch, patches, seconds } from './data.ts';

const FULL = 10;
const [FIRE, SOAKED, DRESSED] = ['火堆/火特效', '火堆/水渍', '人物/干衣服'];
const PLANKS = ['窗户木板', '房顶木板'];
const SPRAYS = ['水管/水管喷水动画1', '水管/水管喷水动画2'] as const;
const [WET, DRY] = ['对折的湿衣服', '对折的干衣服'];
/** Where the rat comes in, looks around, and leaves. */
const RAT = { from: 1040, stands: 330, to: 150 };

/** A hut that leaks in three places, and a lady who is used to better. */
export class Level_213 extends PropDragScene<Line> {
  override levelNum = 213;
  /** Her favour. */
  WenDuJi!: ProgressBar;
  LaoShuNode1!: Node;

  override locksAtEnd = false;
  /** The favour that has been earned, and what a drink adds while it lasts. */
  private earned = 0;
  private tipsy = 0;
  private isRatDead = false;

  get HaoGanZhiNum(): number {
    return Math.min(FULL, this.earned + this.tipsy);
  }

  protected override begin(): void {
    this.WenDuJi.progress = 0.05;
    this.scheduleOnce(() => this.voice.music(), 0.1);
    this.scheduleOnce(this.ShowLaoShuNode, 2);
    this.onTap('收音机', () => this.props.child('录音带').active && this.openRadio(this.lacks('收音机开')), {
      always: true,
    });
    this.layOutStrip();
    this.layOutHut();
  }

  private layOutStrip(): void {
    const openings = ['窗户', '房顶'];
    const patch = (on: string, what: Patch): Rule => ({
      on,
      hidden: [`${on}木板`, what],
      do: () => this.patch(what),
    });
    const pipe = (other: string, then: () => void): Rule => ({
      on: '水管',
      hidden: [other, '水管胶带', '污水'],
      do: then,
    });
    const hit = (on: string, shown: string, sound: string, then: () => void): Rule => ({
      on,
      shown,
      do: () => this.swing(sound, then),
    });
    this.use('奶茶', [{ on: '人物', do: () => this.giveTea() }]);
    this.use('锅', [
      { on: '人物', do: () => this.freeze() },
      { on: '架子', hidden: ['锅', DRY, WET, '烤老鼠'], do: () => this.place('锅', '放锅') },
    ]);
    this.use('木板', [
      ...openings.map((on) => ({ on, hidden: `${on}木板`, do: () => this.board(on) })),
      pipe('水管木板', () => this.flood()),
    ]);
    this.use('报纸', [patch('窗户', '窗户报纸'), patch('房顶', '房顶报纸'), pipe('水管报纸', () => this.patchPipe())]);
    this.use('胶带', [patch('窗户', '窗户胶带'), patch('房顶', '房顶胶带'), pipe('水管报纸', () => this.tapePipe())]);
    this.use('锤子', [
      ...openings.map((on) => hit(on, `${on}木板`, '打木头', () => this.unboard(on))),
      hit('完整的罐子1', '完整的罐子1', '打碎罐子', () => this.breakJar(1, '黄瓜')),
      hit('完整的罐子2', '完整的罐子2', '打碎罐子', () => this.breakJar(2, '红薯')),
      { on: '老鼠站立', shown: '老鼠站立', do: () => this.killRat() },
    ]);
    this.use('录音带', [{ on: '收音机开', shown: '收音机开', do: () => this.playTape() }]);
    this.use('火把', [
      { on: '火堆', hidden: [FIRE, '污水'], do: () => this.light() },
      { on: '蜡烛', shown: '蜡烛', do: () => this.place('燃烧蜡烛', '点火', '蜡烛') },
    ]);
    this.use('酒', [
      { on: '火堆', hidden: [SOAKED, FIRE, '污水'], do: () => this.soak() },
      { on: '人物', when: () => this.first('drink'), do: () => this.drink() },
    ]);
    this.use('铁桶', [{ on: '污水', shown: '污水', do: () => this.bail() }]);
  }
  private layOutHut(): void {
    const take = (name: string, rule: Rule, look = name): void => this.use(name, [rule], { always: true, look });
    take('燃烧蜡烛', { on: '人物', do: () => this.she('从来没有过的感觉') });
    take('黄瓜', { on: '人物', do: () => this.feed('你怎么知道我在减肥', 1) });
    take('煮熟红薯', { on: '人物', do: () => this.feed('吃这个人家会漏气的', 1) });
    take('烤老鼠', { on: '人物', do: () => this.feed('我什么档次，你给我吃这个!', 0) });
    take('红薯', { on: '锅', shown: '锅', do: () => this.fillPot() });
    take('湿衣服', { on: '架子', hidden: ['烤老鼠', '煮熟红薯'], do: () => this.hangUp() });
    take(DRY, { on: '人物', do: () => this.dress() }, '干衣服');
    take('老鼠死亡', { on: '架子', shown: FIRE, hidden: [WET, DRY, '煮熟红薯'], do: () => this.roastRat() });
  }

  private she(says: Line, sound?: string | null): void {
    this.say('人物', says, seconds[says], sound);
  }
  /** The thing in the hand takes its place in the hut, perhaps that of others. */
  private place(thing: string, sound: string, ...instead: string[]): void {
    this.useUp();
    this.remove(...instead);
    showNow(this.part(thing));
    this.PlaySound(sound);
  }

  // ---- Her favour

  private AddHaoGanZhiNum(points: number): void {
    this.earned = Math.min(FULL, this.earned + points);
    if (this.has(DRESSED)) {
      this.playClip('人物', 'er1');
      this.scheduleOnce(this.settle, 1);
    }
    this.showFavour();
    this.judge();
  }
  private ReduceHaoGanZhiNum(points: number): void {
    this.earned = Math.max(0, this.earned - points);
    this.showFavour();
  }
  private judge(): void {
    const isFrozen = !this.lacks(['人物锅', '人物/冰冻']);
    if (this.earned === FULL && !this.tipsy && !isFrozen && this.has([...PLANKS, '水管胶带'])) this.win(2);
  }
  private showFavour(): void {
    const bar = this.WenDuJi;
    bar.node.run(animate(0.25, bar, { progress: clamp(this.HaoGanZhiNum / FULL, 0.05, 1) }));
    showOnly(bar.node.child('脸'), Math.floor(this.HaoGanZhiNum / 4));
  }
  /** In dry clothes she is warm, unless it still draws. */
  private settle(): void {
    if (this.has(DRESSED)) this.playClip('人物', this.has(PLANKS) ? 'er1' : 'er2');
  }

  // ---- Repairs

  private board(opening: string): void {
    this.place(`${opening}木板`, '木板');
    this.part(`飞雪特效/${opening}`).active = false;
    if (this.has(PLANKS)) this.remove('飞雪特效');
    this.AddHaoGanZhiNum(1);
  }
  private unboard(opening: string): void {
    this.remove(`${opening}木板`);
    this.show(['飞雪特效', `飞雪特效/${opening}`], 0);
    this.PlaySound('风雪');
    this.ReduceHaoGanZhiNum(1);
    this.settle();
  }
  private patch(what: Patch): void {
    this.place(what, what.slice(2));
    this.lockFor(2);
    this.doll(what).play(patches[what], 1);
    this.AddHaoGanZhiNum(1);
    this.timeline([
      [1.2, () => this.PlaySound('物品掉落')],
      [2, () => this.remove(what)],
      [2, () => this.ReduceHaoGanZhiNum(1)],
    ]);
  }
  private patchPipe(): void {
    this.remove(...SPRAYS);
    this.patch('水管报纸');
    this.scheduleOnce(() => this.show(SPRAYS[1], 0), 2);
  }
  private tapePipe(): void {
    this.place('水管胶带', '胶带', ...SPRAYS);
    this.AddHaoGanZhiNum(1);
  }
  /** What cannot go on comes up through the floor. */
  private flood(): void {
    this.place('水管木板', '木板', ...SPRAYS);
    this.lockFor(2.5);
    this.AddHaoGanZhiNum(1);
    this.she('什么味道，好奇怪', null);
    this.timeline([
      [1.5, () => this.hide('水管木板', 1)],
      [2.5, () => this.remove(SOAKED)],
      [2.5, () => this.show('污水', 0.5)],
      [3, () => this.remove(FIRE, SPRAYS[1])],
      [3, () => this.ReduceHaoGanZhiNum(1)],
    ]);
  }
  private bail(): void {
    const dry = (): void => {
      this.remove('污水', SOAKED);
      this.show(SPRAYS[0], 0);
      if (!this.isRatDead) this.ShowLaoShuNode();
    };
    this.useUp(1.8).run(scoops());
    this.lockFor(2.8);
    this.timeline([
      [0.5, () => this.PlaySound('水桶')],
      [1.8, () => this.hide('污水', 1)],
      [2.8, dry],
    ]);
  }
  private swing(sound: string, then: () => void): void {
    this.useUp(1.1).run(wait(0.5), swings(0.2, -45, 45, 0));
    this.timeline([
      [0.5, () => this.PlaySound(sound)],
      [1.1, then],
    ]);
  }
  private breakJar(jar: number, food: string): void {
    this.remove(`完整的罐子${jar}`);
    this.show([`破罐子${jar}_1`, `破罐子${jar}_2`, food], 0);
  }

  // ---- Fire

  private soak(): void {
    const bottle = this.part('火堆酒');
    this.place('火堆酒', '倒酒');
    this.lockFor(1.5);
    bottle.run(
      pours(),
      wait(0.5),
      call(() => this.show(SOAKED, 0)),
      hide(),
    );
  }
  private light(): void {
    if (this.lacks(SOAKED)) {
      this.useUp();
      this.show('火堆/黑烟特效', 0);
      this.scheduleOnce(() => this.remove('火堆/黑烟特效'), 2);
      return;
    }
    this.place(FIRE, '点火', SOAKED);
    if (this.has('锅/红薯')) this.cook(0.5);
    if (this.has(WET)) this.iron();
  }
  private fillPot(): void {
    this.useUp();
    this.show('锅/红薯', 0);
    if (this.has(FIRE)) this.cook(1);
  }
  private cook(fade: number): void {
    this.scheduleOnce(() => {
      this.remove('锅/红薯');
      this.show('煮熟红薯', fade);
    }, 1);
  }
  private hangUp(): void {
    this.useUp();
    this.remove('锅');
    this.show(WET, 0);
    if (this.has(FIRE)) this.iron();
  }
  private iron(): void {
    this.PlaySound('熨烫衣服');
    this.scheduleOnce(() => {
      this.remove(WET);
      this.show(DRY, 0);
    }, 1);
  }

  // ---- The rat

  private ShowLaoShuNode(): void {
    if (this.has('污水')) return;
    const rat = this.LaoShuNode1;
    const walker = rat.child('老鼠行走');
    const stands = (does: boolean) =>
      call(() => {
        walker.active = !does;
        this.part('老鼠站立').active = does;
      });
    const goes = (time: number, x: number) => moveTo(time, x, rat.y);
    rat.stop();
    showNow(rat.setPosition(RAT.from, rat.y));
    rat.run(
      stands(false),
      goes(2, RAT.stands),
      stands(true),
      wait(2),
      stands(false),
      goes(1, RAT.to),
      fadeTo(0.25, 0),
      wait(1.75),
      call(() => this.ShowLaoShuNode()),
    );
  }
  private killRat(): void {
    this.isRatDead = true;
    this.LaoShuNode1.stop();
    this.swing('老鼠叫', () => {
      this.remove('老鼠站立');
      this.show('老鼠死亡', 0);
    });
  }
  private roastRat(): void {
    this.useUp();
    this.remove('锅');
    this.show('烤老鼠', 1);
  }

  // ---- For her

  private feed(says: Line, points: number): void {
    this.useUp();
    if (points) this.AddHaoGanZhiNum(points);
    this.she(says);
  }
  private giveTea(): void {
    this.feed('喝在嘴里，暖在心里！', 2);
    this.remove(this.props.child('奶茶'));
  }
  private dress(): void {
    this.useUp();
    this.show(DRESSED, 0);
    this.AddHaoGanZhiNum(2);
    this.she('暖和多了', '温暖');
  }
  private openRadio(open: boolean): void {
    this.part('收音机开').active = open;
    this.part('收音机关').active = !open;
  }
  private playTape(): void {
    this.place('音符', '乌梅子酱');
    this.remove(this.props.child('录音带'));
    this.openRadio(false);
    this.AddHaoGanZhiNum(2);
  }
  /** After half a second it tips over her, for three quarters of one. */
  private pourOver(vessel: Node, flowsFrom: number): void {
    const flow = vessel.child('倒水特效');
    vessel.run(
      wait(0.5),
      swings(0.25, 45),
      wait(0.5),
      call(() => this.remove(flow)),
      swings(0.25, 0),
      hide(),
    );
    this.scheduleOnce(() => this.show(flow, 0), flowsFrom);
  }
  /** Wine warms, but not for long. */
  private drink(): void {
    const warms = (): void => {
      this.tipsy = 5;
      this.AddHaoGanZhiNum(0);
    };
    const wearsOff = (): void => {
      this.tipsy = 0;
      this.showFavour();
      this.judge();
    };
    this.place('人物酒', '倒酒');
    this.lockFor(4.5);
    this.pourOver(this.part('人物酒'), 0.75);
    this.timeline([
      [0.75, warms],
      [1.5, () => this.she('哎！一人我饮酒醉')],
      [4, wearsOff],
    ]);
  }
  private freeze(): void {
    this.useUp();
    this.locked = true;
    this.show('人物锅', 0);
    this.pourOver(this.part('人物锅'), 0.5);
    this.timeline([
      [0.5, () => this.show('人物/冰冻', 1)],
      [1.5, () => this.playClip('人物', this.has(DRESSED) ? 'er2' : 'daiji1')],
      [3.5, () => this.ShowGameFailView(0)],
    ]);
  }
}
