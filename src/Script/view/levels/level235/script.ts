import { call, hide, moveBy, type Node, repeat, Skeleton, sequence, turnTo, type Vec2, wait } from '#engine';
import { fadeOut, showOnly } from '#script/view/base/moves.ts';
import { Bin } from '#script/view/kinds/TidyUp/Bin.ts';
import { Lurker } from '#script/view/kinds/TidyUp/Lurker.ts';
import { TidyUpLevel } from '#script/view/kinds/TidyUp/TidyUpLevel.ts';
import { asides, chores, TASTY, tufts } from './data.ts';

const SHADOW = '窗户/狐狸精/狐狸精阴影';
const HANDPRINT = '柜子/关/手印';

/** The Bull King has had a fox to visit, and his wife is on her way home with her fan. */
export class Level_235 extends TidyUpLevel<keyof typeof chores> {
  /** Where the vacuum cleaner sucks. */
  xihuiNode!: Node;

  override readonly chores = chores;
  override readonly tidier = '阿牛';
  override entrance = { from: { x: 0, y: -1000 }, to: { x: 0, y: -500 } };
  private fox!: Lurker;

  private get bull(): Skeleton {
    return this.part('阿牛').need(Skeleton);
  }

  protected override setUp(): void {
    this.fox = new Lurker(this.part('窗户'), this.part(SHADOW), 0.5);
    this.lurksAt('窗户', this.fox, () => showOnly(this.part(SHADOW), this.done.收狐狸尾巴));
    this.fixed('柜子', () => this.turnCabinet(!this.isOpen('柜子')));
    this.fixed('抽屉', () => this.turn('抽屉'));
    this.fixed('黑丝', () => this.pullDown(), asides.黑丝);

    this.carry('袜子', {
      抽屉: { when: () => this.isOpen('抽屉') || asides.抽屉, do: (it) => this.putInDrawer(it) },
      柜子: asides.柜里丝袜,
      垃圾桶: asides.扔丝袜,
      窗户: asides.扔丝袜,
    });
    let wiped = false;
    const stowable = (): boolean | string => {
      const open = this.isOpen('柜子');
      if (!this.done.擦手印) return open ? asides.先擦手印 : this.knows('擦手印');
      return open || (!wiped && asides.柜子);
    };
    this.carry(
      '浴巾',
      {
        柜子: { when: stowable, do: (towel) => this.putInCabinet(towel) },
        抽屉: asides.抽屉浴巾,
      },
      { grows: 1, picked: () => void (wiped = false), moved: (finger) => void (wiped ||= this.wipe(finger)) },
    );
    this.carry('牛仔裤', { 阿牛: (jeans) => this.putOn(jeans), 柜子: asides.收裤子 }, { grows: 1 });
    this.carry('锤子', { 床脚: (hammer) => this.mend(hammer) }, { grows: 1 });
    this.carry(
      '吸尘器',
      {},
      { grows: 1, picked: () => this.runVacuum(true), moved: () => this.suck(), released: () => this.putVacuumDown() },
    );
    this.carry('黄瓜', {
      '阿牛/牛嘴': (it) => this.feed(it),
      垃圾桶: new Bin(this, '垃圾桶', '垃圾桶黄瓜', 0.25).place,
    });
    const hidden = { 抽屉: asides.藏起来, 柜子: asides.藏起来, 垃圾桶: asides.藏起来 };
    this.carry('肛塞', { 窗户: (tail) => this.handOut(tail, '收狐狸尾巴'), ...hidden });
    this.carry('香水', {
      窗户: (bottle) => this.handOut(bottle, '扔香水'),
      阿牛: { when: () => !this.done.牛喷香水, busy: 1.25, do: (bottle) => this.sprayBull(bottle) },
      ...hidden,
    });
    this.carry('脱毛膏', { 阿牛: (cream) => this.rubIn(cream) });
    const can = this.part('空气清新剂/图');
    this.carry(
      '空气清新剂',
      {},
      { picked: () => void (can.angle = 0), released: ({ finger }) => this.releaseCan(can, finger) },
    );
    this.traceOf('修床脚', '床脚');
    this.traceOf('吸毛', ...tufts);
    this.traceOf('空气清新剂', '味道');
  }

  /** She puts her tail on again, but goes only when she has her perfume too. */
  private handOut(thing: Node, chore: '收狐狸尾巴' | '扔香水'): void {
    const { done, fox } = this;
    this.did(chore);
    const both = done.收狐狸尾巴 && done.扔香水;
    if (both) this.lock('窗户');
    const caught = (): void => {
      if (both) fox.leave();
      else if (chore === '收狐狸尾巴') fox.stepAside(1, () => showOnly(this.part(SHADOW), 1));
    };
    this.putAway(thing, '窗户', caught);
  }

  private isOpen(name: '抽屉' | '柜子'): boolean {
    return this.part(`${name}/开`).active;
  }
  private turnCabinet(open: boolean): void {
    showOnly(this.part('柜子'), Number(open));
    this.PlaySound(open ? '开柜门' : '关柜门');
    this.part('干净浴巾').active = open && this.done.收浴巾 > 0;
  }
  /** Tells whether it has just been wiped off. */
  private wipe(finger: Vec2): boolean {
    if (!this.part(HANDPRINT).shown || !this.wipes(finger, '浴巾', HANDPRINT)) return false;
    this.did('擦手印');
    this.part(HANDPRINT).active = false;
    this.PlaySound('擦厕所');
    return true;
  }
  private putInCabinet(towel: Node): void {
    this.did('收浴巾');
    this.putAway(towel, '柜子', () => this.turnCabinet(false));
  }
  private pullDown(): void {
    this.part('黑丝').active = false;
    this.part('袜子').active = true;
  }
  private putInDrawer(stockings: Node): void {
    this.did('收丝袜');
    this.lock('抽屉');
    stockings.run(
      this.flyTo('抽屉', 0, 35),
      hide(),
      call(() => showOnly(this.part('抽屉'), '关')),
    );
  }

  private putOn(jeans: Node): void {
    this.did('穿裤子');
    this.putAway(jeans, '阿牛', () => this.bull.show('裤子', '牛仔裤'));
  }
  private feed(cucumber: Node): void {
    this.did('处理黄瓜');
    const eat = (): void => {
      this.PlaySound('吃黄瓜');
      this.bull.play('吃', 0);
      this.scheduleOnce(() => {
        this.bull.play('站着', 0);
        this.say(this.part('阿牛'), TASTY, 2);
      }, 2);
    };
    this.putAway(cucumber, '阿牛/牛嘴', eat);
  }
  private sprayBull(bottle: Node): void {
    this.done.牛喷香水 = 1;
    const hiss = (): void => {
      this.PlaySound_Other('喷香水');
      this.mutter(this.knows('牛喷香水'));
      this.flash('香水/雾', 1);
    };
    bottle.run(this.flyTo('阿牛/牛嘴', 200, -120), call(hiss), wait(1), this.flyHome(bottle, 0));
  }
  /** Where no hair is left, nobody sees the bald patch that a small hand has made. */
  private rubIn(cream: Node): void {
    this.did('脱毛');
    const [swing, x, y] = this.done.穿裤子 ? [20, 40, -60] : [50, 70, -110];
    const squeeze = (): void => {
      cream.angle = 90;
      showOnly(cream, '挤');
      this.PlaySound('挤压');
    };
    const rub = sequence(moveBy(0.3, swing, 0), moveBy(0.6, -2 * swing, 0), moveBy(0.3, swing, 0));
    cream.run(
      this.flyTo('阿牛', x, y),
      call(squeeze),
      rub,
      hide(),
      call(() => this.bull.show('胸毛', null)),
    );
  }

  private mend(hammer: Node): void {
    this.did('修床脚');
    const blows = repeat(2, sequence(turnTo(0.35, 30), turnTo(0.15, -50)));
    const mended = call(() => showOnly(this.part('床脚'), '好'));
    hammer.run(
      this.flyTo('床脚', 110, 0),
      call(() => this.PlaySound('木板')),
      blows,
      hide(),
      mended,
    );
  }
  private releaseCan(can: Node, finger: Vec2): boolean {
    if (this.drop('空气清新剂', { 床点: (it) => this.freshen(it), 阿牛: asides.喷我 }, finger)) return true;
    can.angle = -90;
    return false;
  }
  private freshen(can: Node): void {
    this.did('空气清新剂');
    const hiss = (): void => {
      this.PlaySound('空气清新剂');
      this.flash('空气清新剂/雾', 1);
      fadeOut(this.part('味道'), 1);
    };
    can.run(this.flyTo('床点', 200, 90), call(hiss), wait(1), hide());
  }

  private runVacuum(on: boolean): void {
    this.xihuiNode.active = on;
    if (!on) this.voice.stop('吸尘器');
  }
  private suck(): void {
    const tuft = tufts.find((name) => this.part(name).active && this.isOn(this.xihuiNode.toWorld(), name));
    if (!tuft) return;
    this.part(tuft).active = false;
    this.PlaySound('吸尘器');
    this.did('吸毛');
  }
  private putVacuumDown(): boolean {
    const clean = this.done.吸毛 === tufts.length;
    this.runVacuum(false);
    this.part('吸尘器').active = !clean;
    return clean;
  }
}
