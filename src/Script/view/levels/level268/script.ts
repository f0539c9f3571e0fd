import { call, forever, type Node, repeat, Skeleton, sequence, type TouchEvent, wait } from '#engine';
import { LongPress } from '#script/view/base/LongPress.ts';
import { showOnly } from '#script/view/base/moves.ts';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import type { EndOptions } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { PictureDebt } from '#script/view/kinds/DebtLevel/PictureDebt.ts';
import { isOn } from '#script/view/kinds/DebtLevel/tools.ts';
import type { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import type { LayoutOptions } from '#script/view/kinds/FindPicture/layout.ts';
import { SceneLayers } from '#script/view/kinds/FindPicture/SceneLayers.ts';

const [LIGHT, DARK] = [0, 1];
const GREETER = '迎宾小姐姐';
/** What looks different without the lights. */
const CHANGED = ['资料室', '死亡告知书'];

/** A thing's first two pictures change places, and stay so for a moment. */
function flicker(thing: Node) {
  const [first, second] = thing.children as [Node, Node];
  const change = (): void => {
    first.active = !first.active;
    second.active = !first.active;
  };
  return sequence(call(change), wait(0.25));
}

/** The bill for a cut finger. Whoever opens the morgue sees the clinic with its lights out. */
export class Level_268 extends PictureDebt {
  declare lens: Lens;
  override layout: LayoutOptions = { top: 275 };
  override end: EndOptions = { stopsMusic: true };

  private scenes!: SceneLayers;
  private beenInDark = false;

  protected override setUp(): void {
    this.scenes = new SceneLayers(this, [{ lens: '光明放大镜' }, { lens: '黑暗放大镜' }]);
    this.ignoreTaps('底图', '暗场景', '光明镜片', '黑暗镜片', GREETER);
    const exit = this.showMask.child('closeViewBtn');
    exit.on('touchend', () => this.SceneSwitch(LIGHT));

    const [morgue, button] = [this.part('太平间'), this.part('太平间按钮')];
    morgue.once('found', () => this.acceptTaps(morgue)); // it stays a door
    this.lens.takes = (touch) => {
      const pressed = button.active && this.CheckInRect(touch, button);
      const leaves = isOn(touch, exit);
      if (pressed) this.OnAnswer(morgue);
      else if (leaves) this.SceneSwitch(LIGHT);
      return pressed || leaves;
    };

    // What the glass is about to expose loses its shine.
    const doctor = this.part('医生').need(Skeleton);
    this.whileSeen('杀猪刀', (seen) => doctor.show('刀', seen ? '无光' : '闪亮'));
    this.whileSeen('医者人心', (seen) => void (this.part('底图/医者人心/光').active = !seen));

    const greeter = this.part(GREETER);
    this.preventMiss(GREETER);
    const released = ({ type, touch, currentTarget }: TouchEvent): void => {
      const moved = currentTarget !== greeter && this.lens.dragged;
      if (type !== 'touchend' || moved || !isOn(touch, greeter)) return;
      for (const press of presses) press.destroy();
      this.unmask(greeter);
    };
    // She feels a finger through the glass and its long handle, too.
    const presses = [greeter, ...this.lens.node.children].map((node) => node.add(LongPress, { seconds: 1, released }));

    this.SceneSwitch(LIGHT);
    warnOfHorror();
  }
  private whileSeen(name: string, changes: (seen: boolean) => void): void {
    const thing = this.part(name);
    this.lens.node.on('look', () => changes(thing.shown));
  }

  /** She flickers like a bad tube, and then shows her true face. Only that can be found. */
  private unmask(greeter: Node): void {
    const reveal = (): void => {
      showOnly(greeter, 2);
      this.acceptTaps(greeter);
    };
    this.node.run(repeat(8, flicker(greeter)), call(reveal));
  }

  /** Switches the lights on or off. */
  SceneSwitch(scene: number): void {
    const dark = scene === DARK;
    for (const name of [GREETER, '暗场景', '底图/太平间/暗']) this.part(name).active = dark;
    for (const name of CHANGED) showOnly(this.part(`底图/${name}`), scene);
    this.showMask.child('closeViewBtn').active = dark;
    this.part('太平间按钮').active = !dark && this.beenInDark;

    const television = this.part('底图/电视');
    television.stop();
    for (const picture of television.children) picture.active = false;
    if (dark) television.run(forever(flicker(television)));

    if (dark && !this.beenInDark) this.voice.music();
    this.beenInDark ||= dark;
    this.scenes.show(scene);
  }

  protected override succeed(after: number): void {
    super.succeed(after);
    this.silence(after);
  }
  override OnAnswer(thing: Node): boolean {
    if (thing.name.startsWith('太平间')) this.SceneSwitch(DARK);
    return super.OnAnswer(thing);
  }
}
