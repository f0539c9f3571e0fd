import { game, type Node } from '#engine';
import { showNow } from '#script/view/base/moves.ts';
import { RuleHorror } from '#script/view/kinds/RuleHorror/RuleHorror.ts';
import { endings } from '#script/view/kinds/StoryScene/endings.ts';
import type { Part } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { type Line, type Passenger, PLATFORM } from './data.ts';
import { onDuche } from './stops.ts';

/** The first shift on the night bus: a jam, four stops, an attack on board and the terminal. */
export class Level_312 extends RuleHorror<Line> {
  override ending = endings.scream;
  protected override readonly grabbed = ['scene3/夹子'];
  /** The bus moves, and it speeds. */
  isRun = false;
  isSD = false;

  protected override begin(): void {
    this.viewport.enabled = false;
    this.music();
    this.timeline([
      [0.5, () => this.showCaption('第一天上班，希望出车能顺利。')],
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
    this.scheduleOnce(() => onDuche(this), 2);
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
  speedUp(): void {
    this.isSD = this.isRun = true;
    this.PlaySound('加速声');
  }
  /** The platform comes nearer with somebody on it, and the bus stops there. */
  pullIn(who: Passenger | '调度员', stopped: () => void): void {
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
  stopFor(who: Passenger, boards: (bus: this) => void): void {
    this.pullIn(who, () => {
      this.inTheDark(() => this.parts(['scene3', `车外/${who}`]).forEach(showNow));
      this.timeline([
        [1, () => this.remove(`${PLATFORM}/近`, `站台人/${who}/近`)],
        [1.5, () => this.moveDoor('开门', '关门', '气闸声')],
      ]);
      boards(this);
    });
  }
  private moveDoor(comes: string, goes: string, sound: string): void {
    this.hide(`scene3/${goes}`);
    this.show(`scene3/${comes}`);
    this.PlaySound(sound);
  }
  closeDoor(): void {
    this.moveDoor('关门', '开门', '关门声');
  }
  stepIn(who: Passenger): void {
    this.hide(`车外/${who}`);
    this.show(`车内/${who}`);
  }
  takeSeat(who: Passenger): void {
    this.closeDoor();
    this.hide(`车内/${who}`);
    showNow(this.part(`后视镜/${who}`));
  }
  lookAhead(): void {
    this.inTheDark(() => this.remove('scene3'));
  }
}
