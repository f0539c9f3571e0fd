import { game, jumpBy, moveBy, moveTo, type Node, quadIn, quadOut, scaleTo, together, turnBy } from '#engine';
import { showNow } from '#script/view/base/moves.ts';
import { RuleHorror } from '#script/view/kinds/RuleHorror/RuleHorror.ts';
import { blink, pulse } from '#script/view/kinds/StoryScene/effects.ts';
import { endings } from '#script/view/kinds/StoryScene/endings.ts';
import type { Part } from '#script/view/kinds/StoryScene/StoryScene.ts';
import type { Line, Passenger } from './data.ts';

const PLATFORM = '站台人/站台';
/** So many seconds the zombie needs for the other passengers. */
const MEAL = 5;

/** The first shift on the night bus: a jam, four stops, an attack on board and the terminal. */
export class Level_312 extends RuleHorror<Line> {
  override ending = endings.scream;
  /** The bus moves, and it speeds. */
  isRun = false;
  isSD = false;

  protected override begin(): void {
    this.viewport.enabled = false;
    this.music();
    this.timeline([
      [0.5, () => this.tell('第一天上班，希望出车能顺利。')],
      [2, () => this.offerRules(() => this.setOff())],
    ]);
  }

  /** Road, cab and door are all there at once. */
  override part(part: Part): Node {
    if (typeof part !== 'string') return part;
    const view = this.content.children.find((child) => child.name.startsWith('scene') && child.find(part));
    return view ? view.child(part) : super.part(part);
  }

  // ---- Driving

  private setOff(): void {
    this.runRold();
    this.speedLines('速度', () => this.isSD);
    this.runCar();
    this.scheduleOnce(this.onDuche, 2);
  }
  /** The two frames of the road take turns while the bus moves. */
  private runRold(): void {
    const frames = [...this.part('背景').children];
    const roll = (): void => {
      if (!this.isRun) return;
      this.hide(frames.slice(0, 1));
      this.show(frames.slice(1));
      frames.reverse();
    };
    this.schedule(roll, 0.4);
  }
  private runCar(): void {
    const { content } = this;
    const jolt = (most: number): number => (game.random() * 2 - 1) * most;
    let jolts = 0;
    const rattle = (): void => void (jolts++ % 2 ? content.setPosition(0, 0) : content.setPosition(jolt(5), jolt(10)));
    this.PlaySound('引擎启动声');
    this.schedule(rattle, 0.1);
    this.scheduleOnce(() => {
      this.unschedule(rattle);
      content.setPosition(0, 0);
      this.isRun = true;
      this.PlaySound('车辆行驶声');
    }, 1);
  }
  private speedUp(): void {
    this.isSD = this.isRun = true;
    this.PlaySound('加速声');
  }
  /** The platform comes nearer with somebody on it, and the bus stops there. */
  private pullIn(who: Passenger | '调度员', stopped: () => void): void {
    const view = (distance: string) => [`${PLATFORM}/${distance}`, `站台人/${who}/${distance}`];
    this.isRun = true;
    this.timeline([
      [0, () => this.show(view('远'), 0.5)],
      [1, () => this.hide(view('远'), 0.5)],
      [1.5, () => this.show(view('中'), 0.5)],
      [2.5, () => this.hide(view('中'), 0.5)],
      [3, () => this.show(view('近'), 0.5)],
      [4, () => (this.isRun = false)],
      [4, () => this.PlaySound('刹车声')],
      [4, stopped],
    ]);
  }

  // ---- The door

  /** The next stop. `boards` begins with the view of the door. */
  private stopFor(who: Passenger, boards: () => void): void {
    this.pullIn(who, () => {
      this.inTheDark(() => this.parts(['scene3', `车外/${who}`]).forEach(showNow));
      this.timeline([
        [1, () => this.remove(`${PLATFORM}/近`, `站台人/${who}/近`)],
        [1.5, () => this.moveDoor('开门', '关门', '气闸声')],
      ]);
      boards.call(this);
    });
  }
  private moveDoor(comes: string, goes: string, sound: string): void {
    this.hide(`scene3/${goes}`);
    this.show(`scene3/${comes}`);
    this.PlaySound(sound);
  }
  private closeDoor(): void {
    this.moveDoor('关门', '开门', '关门声');
  }
  private stepIn(who: Passenger): void {
    this.hide(`车外/${who}`);
    this.show(`车内/${who}`);
  }
  private takeSeat(who: Passenger): void {
    this.closeDoor();
    this.hide(`车内/${who}`);
    showNow(this.part(`后视镜/${who}`));
  }
  private lookAhead(): void {
    this.inTheDark(() => this.remove('scene3'));
  }

  // ---- There is no jam at night.

  private onDuche(): void {
    const ways = { 停车等待: () => this.waitInJam(), 油门: () => this.driveThrough() };
    this.timeline([
      [1, () => this.show('车/远')],
      [1, () => this.part('车/远').run(scaleTo(1, 2.5))],
      [2, () => this.hide('车/远')],
      [2, () => this.show(['车/近', '停车等待'])],
      [2, () => this.tell('这么晚了，怎么还堵车？')],
      [2, () => (this.isRun = false)],
      [2, () => this.choose(ways)],
    ]);
  }
  /** Either way the car comes close, and those in it turn round. */
  private closeIn(): void {
    this.remove('停车等待');
    this.part('车/近').run(scaleTo(1, 2));
    this.timeline([
      [1, () => this.hide('车/近')],
      [1, () => this.show('车/回头')],
    ]);
  }
  private waitInJam(): void {
    this.PlaySound('刹车声');
    this.closeIn();
    this.scheduleOnce(() => this.lose('夜里不会堵车，你却停下了'), 2);
  }
  private driveThrough(): void {
    this.speedUp();
    this.closeIn();
    this.timeline([
      [1, () => this.part('车/回头').run(scaleTo(1.2, 2))],
      [2, () => (this.isSD = false)],
      [2, () => this.stopFor('胖子', this.toScene2PZ)],
      [2.2, () => this.hide('车/回头', 1)],
    ]);
  }

  // ---- He asks the way, and must get no word.

  private toScene2PZ(): void {
    const answers = ['5站', '不知道', '路线牌'];
    const reply = (line: Line) => (): void => {
      this.remove(...answers);
      this.tell(line);
      this.lose('有人问路，你开了口', 2);
    };
    const point = (): void => {
      this.remove(...answers);
      this.showRoute();
    };
    this.timeline([
      [2.5, () => this.stepIn('胖子')],
      [3, () => this.say('车内/胖子', '师傅，这车到黄泉站嘛？')],
      [5, () => this.parts(answers).forEach(showNow)],
      [
        5,
        () => this.choose({ '5站': reply('还有五站'), 不知道: reply('我也不太清楚。'), 路线牌: point, 线路图: point }),
      ],
    ]);
  }
  private showRoute(): void {
    const man = '车内/胖子';
    this.timeline([
      [0, () => this.act(man, 'daiji_01')],
      [1, () => this.act(man, 'daiji_moren')],
      [1, () => this.say(man, '谢谢！', 1)],
      [2, () => this.act(man, 'daiji_02')],
      [2.5, () => this.act(man, 'daiji_03')],
      [3, () => this.takeSeat('胖子')],
      [4, () => this.lookAhead()],
      [5, () => this.stopFor('行李女', this.toScene2XLN)],
    ]);
  }

  // ---- Her luggage stays outside, and so does she.

  private toScene2XLN(): void {
    const woman = '车外/行李女';
    const shutOut = () =>
      this.timeline([
        [0, () => this.closeDoor()],
        [0.5, () => this.lookAhead()],
        [1.5, () => this.hide(woman)],
        [1.5, () => this.stopFor('僵尸', this.toScene2JS)],
      ]);
    this.lockFor(5);
    this.choose({ [woman]: () => this.lose('她的箱子，刚好还空着一个', 0), 按钮: shutOut });
    this.scheduleOnce(() => this.say(woman, '小哥哥，我行李太多了，能帮我拿一下嘛？', 3), 2);
  }

  // ---- One gets on without asking.

  private toScene2JS(): void {
    const inside = this.part('车内/僵尸');
    const leap = (): void => {
      this.remove('车外/僵尸');
      showNow(inside.setPosition(0, 225));
      inside.run(moveTo(0.5, 0, 0, quadIn));
      inside.child('人').run(scaleTo(0.5, 1, 1, quadIn));
      this.act(inside, 'daiji_02');
    };
    this.timeline([
      [2, () => this.part('车外/僵尸/人').run(together(moveBy(0.5, 0, 250, quadOut), scaleTo(0.5, 1, 1, quadOut)))],
      [2.5, leap],
      [3, () => inside.run(jumpBy(1, 600, 0, 200))],
      [4, () => this.hide(inside)],
      [4.5, () => this.closeDoor()],
      [5, () => this.lookAhead()],
      [6, () => this.tell('怎么什么奇怪的人都有')],
      [8, () => this.onChezhanD()],
    ]);
  }
  private onChezhanD(): void {
    this.isRun = true;
    this.timeline([
      [1, () => this.PlaySound('尖叫')],
      [1.5, () => this.PlaySound('咀嚼声')],
      [2, () => this.playJSYR()],
    ]);
  }
  /** Each second there is one less on board. */
  private playJSYR(): void {
    const lastPlatform = this.passPlatforms();
    const calm = pulse(this, '后视镜');
    let eaten = 0;
    const decide = (): void => {
      this.unschedule(tick);
      this.disarm('后视镜', '油门');
      calm();
    };
    const caught = (why: string): void => {
      decide();
      this.pounce(why);
    };
    const tick = (): void => (eaten < MEAL ? this.countDown(eaten++) : caught('车里只剩你一个了'));
    showNow(this.part('后视镜/花屏'));
    this.show('车内还剩');
    tick();
    this.schedule(tick, 1);
    this.onTap('后视镜', () => caught('你看了后视镜，它也看见了你'));
    this.onTap('油门', () => {
      decide();
      this.speedUp();
      blink(this, '箭头');
      this.onTap('刹车', () => this.brake(lastPlatform), { once: true });
    });
  }
  private countDown(state: number): void {
    const counter = this.part('车内还剩');
    this.pose(counter, state);
    counter.children[state]?.run(scaleTo(0.5, 1.2), scaleTo(0.5, 1));
    this.PlaySound('心跳声');
  }
  /** Platforms flash by. Gives what makes the next one the last. */
  private passPlatforms(): () => void {
    const { children } = this.part(PLATFORM);
    let passed = 0;
    let last = false;
    const flash = (): void => {
      const platform = children.filter((_, i) => i === passed % children.length);
      passed++;
      this.show(platform, 0.5);
      if (last) this.unschedule(flash);
      else this.scheduleOnce(() => this.hide(platform, 0.5), 1);
    };
    this.schedule(flash, 1.5);
    return () => void (last = true);
  }
  private pounce(why: string): void {
    const face = this.part('僵尸特写');
    this.hide('车内还剩');
    showNow(face);
    face.x += 2000;
    face.run(moveBy(0.2, -2000, 0));
    this.PlaySound('恐怖转场');
    this.lose(why);
  }
  /** He has no seat belt. */
  private brake(lastPlatform: () => void): void {
    const zombie = this.part('碎玻璃/僵尸');
    lastPlatform();
    this.part('箭头').stop();
    this.remove('箭头');
    this.isSD = this.isRun = false;
    this.hide('车内还剩');
    this.show('碎玻璃');
    this.PlaySound('碎玻璃');
    this.timeline([
      [0.5, () => showNow(zombie)],
      [0.5, () => zombie.run(together(moveTo(0.5, 0, 650), turnBy(0.5, 720), scaleTo(0.5, 0)))],
      [2, () => this.remove('后视镜/花屏', ...this.part(PLATFORM).children)],
      [2, () => this.stopFor('屁股女', this.toScene2PGN)],
    ]);
  }

  // ---- Her card is not to be touched.

  private toScene2PGN(): void {
    const woman = '车内/屁股女';
    const ways = { [woman]: () => this.lose('夹子就在旁边，你偏要用手', 0), 'scene3/夹子': () => this.useClip(woman) };
    this.lockFor(5);
    this.choose(ways, { tools: ['scene3/夹子'] });
    this.timeline([
      [2.5, () => this.stepIn('屁股女')],
      [3, () => this.act(woman, 'daiji_02')],
      [3, () => this.say(woman, '哥哥，能帮我拿一下交通卡嘛？')],
    ]);
  }
  private useClip(woman: string): void {
    this.timeline([
      [0, () => this.remove('scene2/夹子')],
      [0, () => this.hide('scene3/夹子')],
      [0, () => this.show('夹子A')],
      [0.5, () => this.act(woman, 'daiji_02_meika')],
      [0.5, () => this.pose('夹子A', 1)],
      [0.5, () => this.remove(`${woman}/卡`)],
      [1, () => this.hide('夹子A')],
      [1, () => this.say(woman, '谢谢哥哥。')],
      [3, () => this.act(woman, 'daiji_03')],
      [4, () => this.takeSeat('屁股女')],
      [6, () => this.lookAhead()],
      [7, () => this.pullIn('调度员', () => this.onChezhanF())],
    ]);
  }

  // ---- He says that it is over. It is one minute to six.

  private onChezhanF(): void {
    const man = 'scene1/调度员';
    const ways = { 'scene2/开门': () => this.lose('还差一分钟，你开了门', 0), 手机: () => this.checkPhone() };
    this.timeline([
      [0, () => this.hide('站台人/调度员/近')],
      [0, () => this.show(man)],
      [0.5, () => this.say(man, '辛苦了兄弟，下班吧！')],
      [2, () => blink(this, '箭头2')],
      [2, () => this.choose(ways)],
    ]);
  }
  private checkPhone(): void {
    const showTime = (state: number): void => {
      this.pose('手机', state);
      this.pose('时间', state);
    };
    this.timeline([
      [0, () => this.remove('箭头2')],
      [0, () => showNow(this.part('时间'))],
      [0, () => showTime(0)],
      [1, () => showTime(1)],
      [1, () => this.tell('终于下班了。')],
      [2, () => this.win()],
    ]);
  }
}
