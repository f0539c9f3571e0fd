/*
 * Runs a room that must be tidy before the wife walks in. setUp binds taps and drags to small
 * methods, and those that finish a chore raise its count in `done` before any flight or animation
 * starts, so the count holds even while the thing is still moving. Whether the cabinet or the
 * drawer is open is not stored in a field but read from the scene, from the picture that is
 * active. Sequences end with the change of picture, so that the room alters when the thing arrives
 * and not when it is let go.
 */
import { call, hide, moveBy, type Node, repeat, Skeleton, sequence, turnTo, type Vec2, wait } from '#engine';
import { fadeOut, showOnly } from '#script/view/base/moves.ts';
import { Lurker } from '#script/view/kinds/TidyUp/Lurker.ts';
import { TidyUpLevel } from '#script/view/kinds/TidyUp/TidyUpLevel.ts';
import { chores, TASTY, tufts } from './data.ts';

/**
 * The shadow sits inside the masked node 狐狸精, so it is cut off at that node's edges when it moves.
 */
const SHADOW = '窗户/狐狸精/狐狸精阴影';
/**
 * Child of the closed door: once the cabinet opens, the print is still active itself but no longer
 * shown.
 */
const HANDPRINT = '柜子/关/手印';

/** The Bull King has had a fox to visit, and his wife is on her way home with her fan. */
export class Level_235 extends TidyUpLevel<keyof typeof chores> {
  /** Where the vacuum cleaner sucks. */
  xihuiNode!: Node;

  override readonly chores = chores;
  override entrance: TidyUpLevel['entrance'] = { from: { x: 0, y: -1000 }, to: { x: 0, y: -500 } };
  private fox!: Lurker;

  private get bull(): Skeleton {
    return this.part('阿牛').need(Skeleton);
  }

  protected override setUp(): void {
    // The fox is made first because the next line hands it to the window's tap handling.
    this.fox = new Lurker(this.part('窗户'), this.part(SHADOW), 0.5);
    // The count serves as the index of the picture: 0 shows 没尾巴, 1 shows 有尾巴.
    this.lurksAt('窗户', this.fox, () => showOnly(this.part(SHADOW), this.done.收狐狸尾巴));
    this.fixed('柜子', () => this.turnCabinet(!this.isOpen('柜子')));
    // The stockings follow the drawer, caught when it shuts and free when it opens.
    this.fixed('抽屉', () => showOnly(this.part('黑丝'), this.turn('抽屉') ? '开' : '关'));
    this.fixed('黑丝', () => this.pullDown());

    this.carry('袜子', { 抽屉: { when: () => this.isOpen('抽屉'), do: (it) => this.putInDrawer(it) } });
    // The guard is asked about the cabinet as it is at that moment, so the towel is accepted only
    // while the doors stand open.
    const store = { when: () => this.isOpen('柜子'), do: (towel: Node) => this.putInCabinet(towel) };
    // One towel does two chores: it wipes the print while it is moved and is put away when
    // dropped.
    this.carry('浴巾', { 柜子: store }, { grows: 1, moved: (finger) => this.wipe(finger) });
    this.carry('牛仔裤', { 阿牛: (jeans) => this.putOn(jeans) }, { grows: 1 });
    this.carry('锤子', { 床脚: (hammer) => this.mend(hammer) }, { grows: 1 });
    // No drop targets here: the cleaner does its work while it is moved, and the value returned on
    // release tells whether it is finished with.
    this.carry(
      '吸尘器',
      {},
      { grows: 1, pressed: () => this.runVacuum(true), moved: () => this.suck(), released: () => this.putVacuumDown() },
    );
    // Two rival targets for one cucumber, each with a count of its own.
    this.carry('黄瓜', { '阿牛/牛嘴': (it) => this.feed(it), 垃圾桶: (it) => this.throwAway(it) });
    this.carry('肛塞', { 窗户: (tail) => this.handOut(tail, '收狐狸尾巴') });
    // Spraying him does not use up the bottle. It flies home afterwards and can still be handed
    // out at the window, but the guard allows just one spraying.
    this.carry('香水', {
      窗户: (bottle) => this.handOut(bottle, '扔香水'),
      阿牛: { when: () => !this.done.牛喷香水, cooldown: 1.25, do: (bottle) => this.sprayBull(bottle) },
    });
    this.carry('脱毛膏', { 阿牛: (cream) => this.rubIn(cream) });
    const can = this.part('空气清新剂/图');
    // The picture inside is turned, not the carried node, so the can stands upright in the hand
    // while its parent keeps its angle.
    this.carry(
      '空气清新剂',
      {},
      { pressed: () => void (can.angle = 0), released: ({ finger }) => this.releaseCan(can, finger) },
    );
  }

  protected override complain(chore: keyof typeof chores): void {
    console.log(chores[chore][1]);
    super.complain(chore);
  }

  /** She puts her tail on again, but goes only when she has her perfume too. */
  private handOut(thing: Node, chore: '收狐狸尾巴' | '扔香水'): void {
    const { done, fox } = this;
    done[chore]++;
    // Worked out before the flight, so the callback acts on the state at the moment of the drop.
    // Tail first: she steps aside and her shadow gains the tail, and the perfume then sends her
    // off. Perfume first: nothing moves until the tail follows, and then she leaves at once.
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
    // Children are picked by index here: false becomes 0, which is 关, and true becomes 1, which is
    // 开.
    showOnly(this.part('柜子'), Number(open));
    this.PlaySound(open ? '开柜门' : '关柜门');
    // The folded towel is a sibling of the cabinet, not a child, so it has to be switched along
    // with the doors.
    this.part('干净浴巾').active = open && this.done.收浴巾 > 0;
  }
  private wipe(finger: Vec2): void {
    // `shown` also fails when a parent is hidden, so the print can't be wiped through an open
    // door; after the first wipe it is inactive and can't count twice.
    if (!this.part(HANDPRINT).shown || !this.isOn(finger, HANDPRINT)) return;
    this.done.擦手印++;
    this.part(HANDPRINT).active = false;
    this.PlaySound('擦厕所');
  }
  private putInCabinet(towel: Node): void {
    this.done.收浴巾++;
    this.putAway(towel, '柜子', () => this.turnCabinet(false));
  }
  /**
   * Exchanges the pair hanging from the drawer for the loose one on the floor, which is the one
   * bound to a drag.
   */
  private pullDown(): void {
    this.part('黑丝').active = false;
    this.part('袜子').active = true;
  }
  private putInDrawer(stockings: Node): void {
    this.done.收丝袜++;
    // Locked before the flight starts, so that a tap on the way can't shut the drawer ahead of the
    // stockings.
    this.lock('抽屉');
    stockings.run(
      this.flyTo('抽屉', 0, 35),
      hide(),
      call(() => showOnly(this.part('抽屉'), '关')),
    );
  }

  private putOn(jeans: Node): void {
    this.done.穿裤子++;
    this.putAway(jeans, '阿牛', () => this.bull.show('裤子', '牛仔裤'));
  }
  private feed(cucumber: Node): void {
    this.done.处理黄瓜++;
    // Runs on arrival: two seconds of chewing, then he stands again and gives his remark.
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
  private throwAway(cucumber: Node): void {
    this.done.垃圾桶黄瓜++;
    this.putAway(cucumber, '垃圾桶', () => this.PlaySound('扔垃圾'));
  }
  private sprayBull(bottle: Node): void {
    this.done.牛喷香水++;
    const hiss = (): void => {
      this.PlaySound('喷香水');
      this.flash('香水/雾', 1);
    };
    // The bottle waits as long as the cloud is flashed, one second, before it flies home.
    bottle.run(this.flyTo('阿牛/牛嘴', 200, -120), call(hiss), wait(1), this.flyHome(bottle, 0));
  }
  /** Where no hair is left, nobody sees the bald patch that a small hand has made. */
  private rubIn(cream: Node): void {
    this.done.脱毛++;
    // With trousers on, the strokes are shorter and centred elsewhere than on the bare bull.
    const [swing, x, y] = this.done.穿裤子 ? [20, 40, -60] : [50, 70, -110];
    const squeeze = (): void => {
      cream.angle = 90;
      showOnly(cream, '挤');
      this.PlaySound('挤压');
    };
    // The three moves cancel out: with a swing of 50 they are +50, -100 and +50, so the tube ends
    // where it began after 1.2 seconds.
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
    this.done.修床脚++;
    // A slow lift and a quick blow, half a second together, done twice: one second of hammering
    // before the leg changes.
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
  /**
   * True means the can landed on the bed and was used. Otherwise it is laid flat again, as the
   * prefab has it.
   */
  private releaseCan(can: Node, finger: Vec2): boolean {
    if (this.drop('空气清新剂', { 床点: (it) => this.freshen(it) }, finger)) return true;
    can.angle = -90;
    return false;
  }
  private freshen(can: Node): void {
    this.done.空气清新剂++;
    const hiss = (): void => {
      this.PlaySound('空气清新剂');
      this.flash('空气清新剂/雾', 1);
      fadeOut(this.part('味道'), 1);
    };
    // The cloud is a child of the can, so hiding the can before the second is over would cut the
    // cloud short.
    can.run(this.flyTo('床点', 200, 90), call(hiss), wait(1), hide());
  }

  /**
   * Keeps the picture at the nozzle and the sound in step; both start on pressing and stop on
   * release.
   */
  private runVacuum(on: boolean): void {
    this.xihuiNode.active = on;
    if (on) this.PlaySound('吸尘器');
    else this.voice.stop('吸尘器');
  }
  private suck(): void {
    // Measured from the nozzle, not from the finger. A tuft already gone is inactive and is passed
    // over, so it can't count twice; one call takes at most one tuft.
    const tuft = tufts.find((name) => this.part(name).active && this.isOn(this.xihuiNode.toWorld(), name));
    if (!tuft) return;
    this.part(tuft).active = false;
    this.done.吸毛++;
  }
  /**
   * The cleaner is switched off in either case, but disappears only when the count has reached the
   * number of tufts. Until then it can be picked up again.
   */
  private putVacuumDown(): boolean {
    const clean = this.done.吸毛 === tufts.length;
    this.runVacuum(false);
    this.part('吸尘器').active = !clean;
    return clean;
  }
}
