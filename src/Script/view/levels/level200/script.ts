import {
  type Action,
  call,
  fadeTo,
  jumpTo,
  moveBy,
  moveTo,
  type Node,
  remove,
  scaleTo,
  together,
  turnBy,
  wait,
} from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { popUp, showNow } from '#script/view/base/moves.ts';
import { pours, swings } from '#script/view/kinds/PropDrag/moves.ts';
import { PropDragScene } from '#script/view/kinds/PropDrag/PropDragScene.ts';

const [TIED, STRONG, DRUNK] = ['被绑貂蝉', '金刚貂蝉', '金刚貂蝉/醉酒表情'];
const RIDER = '窗户/窗外/吕布人物';
const RUSTLE = '被子摩擦';
/** Where he comes from, waits and goes, seen through the window. */
const ROAD = { from: [380, 40], waits: [0, -40], to: [-400, -120] } as const;

/** Every way out of this room leads to 董卓, except the legal one. */
export class Level_200 extends PropDragScene {
  override levelNum = 200;
  /** The agreement, close up. */
  LiHunXieYi!: Node;

  override locksAtEnd = false;
  /** How much she has drunk, tied and strong. */
  private readonly drinks = { tied: 0, strong: 0 };
  /** The window is opening and closing. */
  private IsChuangHuAni = false;

  protected override begin(): void {
    this.scheduleOnce(() => this.music(), 0.1);
    this.onTap(TIED, () => this.has('水渍') && this.PlaySound('救救我'), { on: 'press' });
    this.onTap('离婚协议书', () => this.divorce(), { on: 'press' });
    this.onTap('窗户', () => this.air(), { always: true });
    for (const way of ['梯子', '绳子']) this.onTap(way, () => this.climb(way), { always: true });

    this.use('铁桶', [{ on: TIED, hidden: '水渍', do: () => this.wake() }]);
    this.use('菠菜罐头', [{ on: TIED, shown: ['水渍', TIED], do: () => this.eatSpinach() }]);
    this.use('酒', [
      { on: TIED, shown: ['水渍', TIED], do: () => this.drinkTied() },
      { on: '金刚貂蝉头', shown: STRONG, do: () => this.drinkStrong() },
      { on: '伤口', shown: [STRONG, DRUNK], do: () => this.disinfect() },
      { on: '伤口', shown: STRONG, do: () => this.sting() },
    ]);
    this.use('被子', [
      { on: '梯子破洞', hidden: '绳子', do: () => this.putUp('绳子', '梯子', '被单绳结') },
      { on: STRONG, shown: STRONG, do: () => this.tuckIn() },
    ]);
    this.use('木板', [{ on: '梯子破洞', hidden: '梯子', do: () => this.putUp('梯子', '绳子', '放梯子') }]);
    this.use('晾衣杆', [{ on: '窗户', hidden: '晾衣杆', do: () => this.signal() }]);
    this.use('铁丝', [
      { on: '门锁', shown: '关门', do: () => this.comesIn(0, '董卓门口探头', '锁一响，董卓就来了！') },
    ]);
    this.use('扫把', [{ on: '地面上的绷带', shown: '地面上的绷带', do: () => this.sweep() }]);
    this.use('簸箕/律师函', [
      { on: '窗户', shown: '晾衣杆', do: () => this.deliver() },
      { do: () => this.keep().destroy() },
    ]);
  }
  override onDestroy(): void {
    super.onDestroy();
    this.voice.stop(RUSTLE);
  }

  /** While she struggles, the quilt rustles again two seconds after whatever cut it off. */
  override PlaySound(name: string, loop = false): number {
    if (this.doll('PlayAni1').animation === 'dong21') this.scheduleOnce(this.rustle, 2);
    return super.PlaySound(name, loop);
  }
  private rustle(): void {
    MySoundMag.instance.stopAll();
    this.PlaySound(RUSTLE, true);
  }

  // ---- The way to freedom

  private wake(): void {
    const water = this.part('水渍');
    const splash = (): void => {
      showNow(water);
      water.setScale(3).run(together(scaleTo(1, 1), fadeTo(1, 0)));
      this.PlaySound('泼水在脸上');
    };
    const stirs = (): void => {
      this.PlaySound('谁');
      this.playClip('PlayAni1', 'daiji11');
    };
    const struggles = (): void => {
      if (this.lacks(TIED)) return;
      this.PlaySound(RUSTLE, true);
      this.remove(`${TIED}/晕倒表情`);
      this.show(`${TIED}/醒的表情`, 0);
      this.playClip('PlayAni1', 'dong21');
    };
    this.lend(2).run(wait(0.5), swings(0.25, 45));
    this.timeline([
      [0.75, splash],
      [1.75, stirs],
      [2.75, struggles],
    ]);
  }
  private eatSpinach(): void {
    const tears = (): void => {
      const quilt = this.part('被子');
      const glow = this.part('被子发光/被子发光');
      const { x, y } = this.content.toLocal(this.props.child('被子').toWorld());
      const lies = call(() => popUp(this.props.child('被子')));
      const dims = call(() => this.remove('被子发光'));
      this.show([quilt, '被子发光'], 0);
      glow.setScale(0).run(together(scaleTo(1, 1), turnBy(1, 360)));
      quilt.setScale(0).run(scaleTo(1, 1), wait(1), dims, together(scaleTo(1, 0), moveTo(1, x, y)), lies);
      this.PlaySound('撕开被子');
      this.show('地面上的绷带', 1);
    };
    const grows = (): void => {
      this.remove('PlayAni1');
      if (this.lacks(['盖被子', '爬梯子', '爬绳子'])) popUp(this.part('PlayAni2'));
    };
    MySoundMag.instance.stopAll();
    this.PlaySound('吃菠菜');
    this.show(STRONG, 0);
    this.remove(TIED);
    this.doll('PlayAni1').play('bao', 1);
    this.timeline([
      [1, () => this.PlaySound('嘿哈')],
      [2, tears],
      [3, grows],
    ]);
  }
  private sweep(): void {
    this.useUp(1.8).run(swings(0.1, 10, 0, -10, 0, 10, 0, -10, 0));
    this.show('地面上的绷带/eff', 0);
    this.PlaySound('扫地');
    this.timeline([
      [0.8, () => this.hide('地面上的绷带', 1)],
      [1.8, () => popUp(this.part('簸箕'))],
    ]);
  }
  private signal(): void {
    this.part('窗户').stop();
    this.unschedule(this.rustle);
    this.openWindow(4);
    this.remove('窗户/风特效');
    this.show('晾衣杆', 0);
    this.PlaySound('开窗');
    this.part(RIDER).run(wait(0.5), this.sounds('电动车'), moveTo(0.5, ...ROAD.waits), this.sounds('特工登场'));
  }
  /** He is off with the letter, and back with the answer. */
  private deliver(): void {
    const paper = this.part('离婚协议书');
    const { x, y } = paper;
    const thrown = (): void => {
      const from = this.part('窗户');
      paper.setPosition(from.x, from.y).setScale(0).active = true;
      paper.run(
        wait(0.5),
        this.sounds('物品掉落'),
        together(scaleTo(1.2, 1), turnBy(1.2, 720), jumpTo(1.2, x, y, 260, 2)),
      );
    };
    this.keep().run(wait(0.5), fadeTo(0.5, 0), remove());
    this.remove('簸箕/律师函');
    this.part(RIDER).run(
      wait(1),
      moveTo(1, ...ROAD.to),
      moveTo(0, ...ROAD.from),
      this.sounds('电动车'),
      wait(1),
      moveTo(0.5, ...ROAD.waits),
      call(thrown),
    );
  }
  private divorce(): void {
    this.show(this.LiHunXieYi);
    this.scheduleOnce(() => this.PlaySound('老娘终于解脱了，胜利音效'), 2);
    this.win(5);
  }

  // ---- What leads nowhere

  private sounds(name: string) {
    return call(() => void this.PlaySound(name));
  }
  private openWindow(frame: number): void {
    for (const n of [1, 2, 3, 4]) this.part(`窗户/${n}`).active = n === frame;
  }
  private air(): void {
    if (this.IsChuangHuAni || this.has('晾衣杆')) return;
    const frames = (each: number, ...all: number[]) => all.flatMap((n) => [call(() => this.openWindow(n)), wait(each)]);
    const blows = (): void => {
      this.PlaySound('风吹');
      this.show('窗户/风特效', 0);
    };
    const shuts = (): void => {
      this.IsChuangHuAni = false;
      this.remove('窗户/风特效');
      this.PlaySound('关窗');
    };
    this.IsChuangHuAni = true;
    this.PlaySound('开窗');
    this.part('窗户').stop();
    this.part('窗户').run(...frames(0.125, 1, 2, 3, 4), call(blows), wait(0.5), call(shuts), ...frames(0.06, 3, 2, 1));
  }
  private putUp(way: string, other: string, sound: string): void {
    this.show(way, 0);
    this.remove(other);
    this.PlaySound(sound);
    this.goesToHole(0, -225);
  }
  private pour(then: () => void): void {
    this.useUp(1).run(pours());
    this.timeline([
      [0.5, () => this.PlaySound('倒酒')],
      [1, then],
    ]);
  }
  /** She takes two drinks; the third is one too many. */
  private swallow(count: number): void {
    if (count < 3) this.PlaySound(count === 1 ? '讨厌' : '再喝就醉了');
    else this.comesIn(1, '睡着董卓探头', '喝醉了，还怎么逃？');
  }
  private drinkTied(): void {
    this.pour(() => {
      this.swallow(++this.drinks.tied);
      this.playClip('PlayAni1', 'dong31');
      if (this.drinks.tied === 3) this.doll('PlayAni1').timeScale = 0;
    });
  }
  private drinkStrong(): void {
    this.pour(() => {
      this.swallow(++this.drinks.strong);
      if (this.drinks.strong > 1) return;
      this.show(DRUNK, 0);
      this.playClip('PlayAni2', 'daiji32');
    });
  }
  private disinfect(): void {
    this.pour(() => {
      this.playClip('PlayAni2', 'daiji11');
      this.remove('伤口');
    });
  }

  // ---- What brings 董卓

  private sting(): void {
    this.PlaySound('哎呀');
    this.playClip('PlayAni2', 'daiji22');
    this.ShowDongZhuoNode(0, '你怎么了婵婵', '疼得一叫，把董卓招来了');
  }
  private tuckIn(): void {
    this.useUp();
    this.remove('PlayAni2', DRUNK, '伤口');
    this.show('盖被子', 0);
    this.comesIn(1, '睡着董卓探头', '被窝太暖，她又睡着了');
  }
  private climb(way: string): void {
    if (this.lacks(STRONG)) return;
    if (this.has('伤口')) {
      this.PlaySound('脚受伤了');
      return;
    }
    const her = this.part(`爬${way}`);
    this.remove(STRONG, 'PlayAni2');
    this.show(her, 0);
    if (way === '梯子') this.PlaySound('爬梯子');
    her.run(
      moveBy(1, 0, 260),
      call(() => void (this.doll(her).timeScale = 0)),
    );
    this.ShowDongZhuoNode(1, '董卓洞口探头', '洞外面也是董卓！');
  }
  private ShowDongZhuoNode(after: number, line: string, why: string): void {
    this.goesToHole(after, -70, this.sounds(line));
    this.ShowGameFailView(after + 3.5, why);
  }
  /** He leaves the door, and rises behind the hole. */
  private goesToHole(after: number, y: number, ...then: Action[]): void {
    this.remove('关门/脚');
    this.part('洞口/DongZhuoNode').run(wait(after), moveTo(0.5, 0, y), ...then);
  }
  /** The door opens after so many seconds. */
  private comesIn(after: number, line: string, why: string): void {
    const him = this.part('开门/董卓');
    const opens = (): void => {
      this.remove('关门', '门锁', '洞口/DongZhuoNode'); // he is in one place
      this.PlaySound('开门');
    };
    const steps = (): void => {
      this.show(him);
      him.run(moveBy(1, -60, -50), this.sounds(line));
    };
    this.timeline([
      [after, opens],
      [after + 1, steps],
    ]);
    this.ShowGameFailView(after + 5, why);
  }
  protected override openFailView(): void {
    this.PlaySound('失败');
    showNow(this.gameFail);
    this.gameFail.child('shibaibg').setScale(0).run(scaleTo(0.5, 1));
  }
}
