import { fadeTo, forever, type Node, sequence } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import { Level_194 } from '#script/view/kinds/FindPicture/variants.ts';

/** What only a camera sees. */
const FILMED = ['挂山纸', '木匣子', '诡异的纸灯', '黑影', '祭字', '满头白发', '长明灯', '纸房子', '纸钱'];
/** What only the naked eye sees. */
const UNFILMED = ['透明女孩'];

/** Granny's birthday dinner. Through the phone's camera it is her funeral feast. */
export class Level_229 extends Level_194 {
  /** Puts the phone away. */
  closeCamera!: Node;

  private filming = false;
  private music = false;

  protected override setUp(): void {
    warnOfHorror();
    this.button('手机', () => {
      if (!this.filming) this.CheckNodeShow(true);
    });
    this.closeCamera.on('touchend', () => this.CheckNodeShow(true));
    this.button('柜门', () => this.turnCabinet());
    const find = (): void => {
      watch.disable();
      this.OnAnswer(this.part('破旧的手表'));
    };
    const watch = this.prop('破旧的手表', { missed: find }); // lies before the door, which would take the touch
    for (const lantern of this.part('di/2/灯笼树').children.slice(0, 6)) {
      lantern.run(forever(sequence(fadeTo(0.5, 255), fadeTo(0.2, 160))));
    }
    this.CheckNodeShow(false);
  }

  override onDestroy(): void {
    if (this.music) MySoundMag.instance.stopBGM();
  }

  /** Shows what is to be seen now; `toggle` first switches the camera on or off. */
  CheckNodeShow(toggle: boolean): void {
    if (toggle) this.switchCamera();
    this.show();
  }
  private switchCamera(): void {
    this.filming = !this.filming;
    const sound = MySoundMag.instance;
    if (!this.music) this.voice.music();
    else if (this.filming) sound.huifuMusic();
    else sound.puaseMusic();
    this.music = true;
  }

  /** There is one in each view. */
  private turnCabinet(): void {
    const open = !this.cabinetOpen;
    for (const view of this.part('di').children) {
      view.child('柜门开1').active = open;
      view.child('柜门关1').active = !open;
    }
    this.show();
  }
  private get cabinetOpen(): boolean {
    return this.part('di/1/柜门开1').active;
  }

  private show(): void {
    const { filming } = this;
    this.part('di/1').active = !filming;
    this.part('di/2').active = this.part('夜色').active = this.closeCamera.active = filming;
    for (const name of FILMED) this.part(name).active = filming;
    for (const name of UNFILMED) this.part(name).active = !filming;
    this.part('破旧的手表').active = filming && this.cabinetOpen;
  }
}
