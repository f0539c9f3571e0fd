import {
  animate,
  fadeTo,
  Label,
  moveBy,
  type Node,
  remove,
  type Skeleton,
  type Sprite,
  scaleTo,
  turnTo,
} from '#engine';
import { shakeHead, showNow } from '#script/view/base/moves.ts';
import { UIJumpText } from '#script/view/base/UIJumpText.ts';
import { type DragOptions, drags } from '#script/view/kinds/StoryScene/Drag.ts';
import { cycle, lookToEnd } from '#script/view/kinds/StoryScene/effects.ts';
import { type Part, StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { type Line, STAGE, WEIGHT } from './data.ts';
import { Level_308_JHB, Level_308_YYC } from './popups.ts';

const HERO = '主角';
const COACH = '教练';

/** A month to lose 140 斤. No machine does much by itself: each needs a reason. */
export class Level_308 extends StoryScene<Line> {
  /** The number that floats away, the bar and its number. */
  item!: Node;
  tizhong!: Sprite;
  tzfont!: Node;

  override pinches = true;
  override dragging: DragOptions = { ...drags.ghost, scrolls: 'carrying' };

  /** What is left to lose. */
  tzCount = WEIGHT;
  /** He may use the treadmill, the bike, the bench, and may squat. */
  canPB = true;
  canDC = true;
  canGL = true;
  canSD = true;
  /** His reasons: the cactus is on the treadmill, the coach has come, she stands by the bench, she is in his arms. */
  isXRZ = false;
  isJL = false;
  isGLJL = false;
  isBao = false;
  /** He has swum, and he has signed. */
  isYY = false;
  isJHB = false;

  /** Which of his four bodies he has. */
  get status(): number {
    return Math.max(0, Math.floor((WEIGHT - 1 - this.tzCount) / STAGE));
  }

  protected override begin(): void {
    const lament = (): void => {
      this.hide('点我');
      this.drag(HERO, { along: 'nowhere' }); // not yet, but the room stays under the finger
      this.body(HERO).play('daiji_pang', 0);
      this.say(HERO, '下个月就要和女神见面了，可咋办呐。', 3);
      this.scheduleOnce(this.onEvent, 2);
    };
    this.scheduleOnce(() => this.onTap(HERO, lament, { once: true, on: 'press' }), 0.5);
  }
  private onEvent(): void {
    this.carry(HERO, {
      跑步机: () => this.onPaobuji(),
      单车: () => this.onDanche(),
      杠铃椅: () => this.onGanglingyi(),
      游泳池: () => this.onYouyong(),
    });
    this.drag('仙人掌1', { on: ['仙人掌2'], do: () => this.plantCactus() });
    this.drag('哑铃', { on: [HERO], do: () => this.liftDumbbell() });
    this.onTap('名片', () => this.callCoach(), { once: true });
    this.onTap('计划表', () => this.openPlan());
    this.onTap('抽屉', () => this.openDrawer(), { once: true, always: true });
    this.onTap('手机', () => this.checkPhone(), { once: true, always: true });
  }
  /** Somebody can be taken to these places, again and again. */
  private carry(who: string, places: Record<string, () => void>): void {
    const start = (): void => void this.content.child('ghost').setScale(0.6);
    this.drag(who, { on: Object.keys(places), again: true, start, do: ({ name }) => places[name]?.() });
  }
  /** He does not do again what he has no new reason for. */
  private balks(stale: boolean): boolean {
    if (stale) this.part(HERO).run(shakeHead());
    return stale;
  }

  // ---- His body

  /** Lets a figure of him show the body that he has now, and gives that. */
  private stage(figure: Part): Node {
    this.setState(figure, this.status);
    return this.part(figure).children[this.status] as Node;
  }
  private body(figure: Part): Skeleton {
    return this.doll(this.stage(figure));
  }
  private subTizhong(amount: number): void {
    const loss = this.part(HERO).addChild(this.item.clone());
    this.tzCount = Math.max(0, this.tzCount - amount);
    this.tzfont.need(UIJumpText).string = this.tzCount;
    this.tizhong.node.run(animate(0.5, this.tizhong, { fill: this.tzCount / WEIGHT }));
    this.stage(HERO);
    loss.need(Label).text = `-${amount}`;
    showNow(loss);
    loss.run(moveBy(1, 0, 50));
    loss.run(fadeTo(1.5, 0), remove());
    if (this.tzCount > 0) return;
    this.body(HERO).play('shuai', 0);
    this.scheduleOnce(() => this.win(), 2);
  }

  // ---- The view

  private overview(): void {
    this.look(0, 0, 0.2);
    this.content.run(scaleTo(0.2, 0.5));
  }
  /** He is away at a machine. */
  private leave(): void {
    this.locked = true;
    this.remove(HERO);
  }
  private comeBack(): void {
    this.unlock();
    this.show(HERO);
    this.overview();
  }
  /** A page, and after it a close-up that waits a second for its tap. */
  private reveal(page: string, closeUp: string, shown: () => void, tapped: () => void): void {
    const dismiss = (): void => {
      this.hide(closeUp);
      tapped();
    };
    const closed = (): void => {
      this.overview();
      this.show(closeUp);
      shown();
      this.scheduleOnce(() => this.onTap(closeUp, dismiss, { once: true }), 1);
    };
    this.hide(page);
    this.page(page, { closed });
  }

  // ---- The treadmill, and a cactus behind him

  private plantCactus(): void {
    this.remove('仙人掌1');
    this.show('仙人掌2/仙人掌');
    this.isXRZ = this.canPB = true;
  }
  private onPaobuji(): void {
    if (this.balks(!this.canPB)) return;
    this.canPB = false;
    const runner = this.part('跑步机/跑步');
    const stopBelt = cycle(this, '跑步机/履带', 0.1);
    const stepOff = (): void => {
      stopBelt();
      this.hide(runner);
      this.comeBack();
    };
    this.leave();
    this.stage(runner);
    showNow(runner);
    runner.x = -30;
    this.PlaySound('喘气声');
    lookToEnd(this, 'left');
    if (this.isXRZ) this.flee(runner, stepOff);
    else this.flag(runner, stepOff);
  }
  private flag(runner: Node, stepOff: () => void): void {
    runner.run(moveBy(1.5, 280, 0));
    this.timeline([
      [1.5, stepOff],
      [1.5, () => this.say(HERO, '实在跑不动了！')],
      [1.5, () => this.subTizhong(2)],
    ]);
  }
  private flee(runner: Node, stepOff: () => void): void {
    runner.x += 100;
    runner.run(moveBy(0.7, 180, 0), moveBy(1, -280, 0));
    this.timeline([
      [0.7, () => this.show('跑步机/受击')],
      [0.7, () => this.say(this.stage(runner), '哎哟！')],
      [0.7, () => (this.body(runner).timeScale = 2)],
      [0.9, () => this.hide('跑步机/受击')],
      [1.7, stepOff],
      [1.7, () => this.subTizhong(15)],
      [1.7, () => this.hide('仙人掌2')],
    ]);
  }

  // ---- The coach, and all that he can do while she looks on

  private callCoach(): void {
    const bow = (): void => {
      const coach = this.part('教练特写/教练');
      coach.angle = -90;
      coach.run(turnTo(0.2, 0));
      this.PlaySound('女生出场bgm');
    };
    this.reveal('名片', '教练特写', bow, () => {
      this.show(COACH);
      this.say(COACH, '训练开始吧！');
      this.isJL = this.canDC = true;
      this.carry(COACH, { [HERO]: () => this.hug(), 杠铃椅: () => this.onGanglingyiJL() });
    });
  }

  private onDanche(): void {
    if (this.balks(!this.canDC)) return;
    this.canDC = false;
    this.locked = true;
    this.overview();
    this.show('单车特写');
    for (const node of this.parts(['单车特写/主角', '单车特写/车'])) node.x = this.isJL ? -200 : -50;
    if (this.isJL) this.showOff(this.body('单车特写/主角'));
    else this.pant(this.body('单车特写/主角'));
    this.PlaySound('动感单车');
  }
  private pant(rider: Skeleton): void {
    rider.play('cai_qichuan', 0);
    this.PlaySound('大喘气');
    this.scheduleOnce(() => this.dismount(3), 2);
  }
  private showOff(rider: Skeleton): void {
    rider.play('cai_selang', 0);
    this.timeline([
      [0, () => showNow(this.part('单车特写/教练'))],
      [0, () => this.show('单车特写/speak')],
      [0.5, () => showNow(this.part('单车特写/速度2'))],
      [0.5, () => (rider.timeScale = 2)],
      [0.5, () => this.PlaySound('给我看看你行不行，加油喔！')],
      [3, () => this.dismount(20)],
    ]);
  }
  private dismount(amount: number): void {
    this.unlock();
    this.hide('单车特写');
    this.subTizhong(amount);
  }

  private onGanglingyiJL(): void {
    showNow(this.part('杠铃椅/教练'));
    this.say('杠铃椅/教练', '我相信你可以的，加油哦！');
    this.remove(COACH);
    this.isGLJL = this.canGL = true;
  }
  private onGanglingyi(): void {
    if (this.balks(!this.canGL)) return;
    this.canGL = false;
    const lifter = this.part('杠铃椅/主角');
    const getUp = (): void => {
      this.show('杠铃椅/杠铃');
      this.hide(lifter);
      this.comeBack();
    };
    this.leave();
    this.remove('杠铃椅/杠铃', '杠铃椅/教练');
    showNow(lifter);
    lookToEnd(this, 'right');
    if (this.isGLJL) this.liftWithOneHand(lifter, getUp);
    else this.strain(lifter, getUp);
  }
  private strain(lifter: Node, getUp: () => void): void {
    this.setState(this.stage(lifter), '压着');
    this.body(lifter).play('daiji_jugangling', 0);
    this.body(lifter).timeScale = 0;
    this.PlaySound('喘气声');
    this.timeline([
      [1.5, getUp],
      [1.5, () => this.say(HERO, '太..太..重了...')],
    ]);
  }
  private liftWithOneHand(lifter: Node, getUp: () => void): void {
    this.setState(this.stage(lifter), '举起');
    this.body(lifter).play('jugang_danshou', 0);
    this.body(lifter).timeScale = 1;
    this.PlaySound('1212兴奋');
    this.timeline([
      [2.5, getUp],
      [2.5, () => this.subTizhong(20)],
      [2.5, () => this.show(COACH)],
    ]);
  }

  private liftDumbbell(): void {
    if (this.balks(!this.canSD)) return;
    this.remove('哑铃');
    this.onShendun('深蹲站', 0.5);
    this.PlaySound('1212累');
    this.say(HERO, '一二一二');
    this.timeline([
      [2, () => this.subTizhong(1)],
      [2, () => this.show('哑铃')],
    ]);
  }
  private hug(): void {
    if (this.balks(this.isBao)) return;
    this.isBao = true;
    this.remove(COACH);
    this.onShendun('深蹲抱', 0.25);
    this.say('深蹲抱', '哇！你好棒哦！！');
    this.timeline([
      [2, () => this.show(COACH)],
      [2, () => this.subTizhong(25)],
    ]);
  }
  /** For two seconds he goes down and up, each in so many seconds. */
  private onShendun(figure: string, every: number): void {
    const stop = cycle(this, this.stage(figure), every);
    this.canSD = false;
    this.leave();
    this.overview();
    showNow(this.part(figure));
    this.timeline([
      [2, stop],
      [2, () => this.remove(figure)],
      [2, () => this.comeBack()],
    ]);
  }

  // ---- What takes no machine

  private onYouyong(): void {
    if (this.balks(this.isYY)) return;
    const pool = this.part('泳池特写');
    const swum = (): void => {
      this.isYY = true;
      this.subTizhong(15);
    };
    this.show(pool);
    this.overview();
    pool.need(Level_308_YYC).setData({
      onSpeakSound: (who, line, seconds) => {
        this.lines.quiet();
        this.say(who, line as Line, seconds);
      },
      clcb: () => this.hide(pool),
      okcb: swum,
      isJzz: this.isYY,
    });
  }
  private openPlan(): void {
    const plan = this.part('alertJHB');
    const signed = (): void => {
      this.isJHB = true;
      this.show('计划表/签名');
      this.subTizhong(25);
    };
    this.show(plan);
    plan.need(Level_308_JHB).setData({ clcb: () => this.hide(plan), okcb: signed, isJzz: this.isJHB });
  }
  private openDrawer(): void {
    this.PlaySound('抽屉声');
    this.show(['抽屉/开', '手机']);
  }
  private checkPhone(): void {
    this.reveal(
      '手机',
      '帅哥特写',
      () => this.PlaySound('男生出场bgm'),
      () => this.onHuanxiang(),
    );
  }
  private onHuanxiang(): void {
    this.body(HERO).play('daiji_zhengchang_huanxiang', 0);
    this.PlaySound('痴汉笑');
    this.show('幻想');
    this.timeline([
      [1, () => this.hide('幻想')],
      [1, () => this.subTizhong(20)],
    ]);
  }
}
