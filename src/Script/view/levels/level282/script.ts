/*
 * Switches one scene between day and night and leaves the puzzles to its helpers. At the start it
 * dresses the scene for day and wires the helpers; a tap on the cat then goes through stroke and
 * turnTo to dress, which shows and hides nodes by name. How far the door and the funeral have come
 * decides there which night nodes may appear.
 */
import { fadeTo, hide, wait } from '#engine';
import { BagAdventure } from '#script/view/kinds/Adventure/BagAdventure.ts';
import { type Line, lines } from './data.ts';
import { Funeral } from './Funeral.ts';
import { Mirror } from './Mirror.ts';
import { SealedDoor } from './SealedDoor.ts';
import { Wedding } from './Wedding.ts';

const BELLS = ['铃铛1', '铃铛2'];

/** A wedding by day is a funeral by night, and the black cat goes from one to the other. */
export class Level_282 extends BagAdventure<Line> {
  override readonly voiced = lines;
  private isNight = false;
  private isFistNight = true;
  private readonly door = new SealedDoor(this);
  private readonly funeral = new Funeral(this);

  protected override begin(): void {
    const { door } = this;
    this.turnTo(false);
    this.scheduleOnce(() => this.callHer(), 1);
    this.onTap('黑猫', () => this.stroke());
    this.onTap('宁采臣', () => this.callHer());
    for (const bell of BELLS) this.onTap(bell, () => this.takeBell(bell));
    new Wedding(this).wire();
    // The mirror is made once, by day, so it gets a function to ask with and not the value of that
    // moment.
    new Mirror(this, { isNight: () => this.isNight, riceTaken: () => door.setNvguiOut() }).wire();
    door.wire();
    this.funeral.wire();
  }

  private callHer(): void {
    this.speak('宁采臣', this.isNight ? '小倩是你吗' : '小倩你在哪');
    this.mime('宁采臣', 'shuohua', 1.5, 'daiji');
  }
  private takeBell(bell: string): void {
    // Both go dead at once, so a quick second tap cannot put another bell into the bag.
    this.disable(...BELLS);
    this.hide(BELLS.filter((other) => other !== bell));
    this.bag.pickUp(bell, { as: '铃铛', sound: null, locks: false, after: 1.5 });
  }

  // ---- Day and night

  private stroke(): void {
    const flash = this.part('alertB');
    flash.active = true;
    flash.opacity = 1;
    // At full strength from 0.05 to at least 0.15 seconds, the flash covers the change of scene at
    // 0.1. The first night holds it longer.
    flash.run(fadeTo(0.05, 255), wait(this.isFistNight ? 0.6 : 0.1), fadeTo(0.05, 0), hide());
    this.turnTo(!this.isNight);
    if (!this.isFistNight) return;
    this.isFistNight = false;
    this.timeline([
      [0.7, () => this.setState('黑猫', 2)],
      [0.7, () => this.PlaySound('猫叫')],
      [1, () => this.callHer()],
      [2, () => this.setState('黑猫', 1)],
    ]);
  }
  private turnTo(night: boolean): void {
    this.lockFor(1);
    this.music(night ? '夜晚bgm' : '结婚bgm');
    this.scheduleOnce(() => this.dress(night), 0.1);
  }
  /** What belongs to the day or to the night says so in its name. */
  private dress(night: boolean): void {
    const { isOpenMen } = this.door;
    // Exceptions by name; a night node without an entry counts as present. Once the door is open
    // it stays away and the urn takes its turn.
    const there: Record<string, boolean> = { 晚上门: !isOpenMen, 晚上骨灰: isOpenMen, 晚上狗: this.funeral.isShowGou };
    for (const node of this.content.subtree()) {
      if (node.name.includes('白天')) node.active = !night;
      if (node.name.includes('晚上')) node.active = night && (there[node.name] ?? true);
    }
    this.isNight = night;
    this.setState('黑猫', night ? 1 : 0);
    this.bag.hold('锤子', !night);
  }
}
