import { game, type Label, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { showTip } from '#script/control/view/Tip.ts';
import { Popup } from '#script/control/widgets/Popup.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';

/** Unlimited stamina for today: a point for each video. */
export class wuxianPower extends Popup {
  override readonly path = GameResourcesPath.wuxianPower;
  /** Its children picture the points: the first none, the last all. */
  powerCount!: Node;
  /** For prefabs from outside: nothing is written here. */
  label: Label | null = null;
  powerNode: Node | null = null;
  wuxianNode: Node | null = null;

  override start(): void {
    game.events.on(GameEventName.UPDATE_WUXIAN, this.updateView, this);
    game.events.on(GameEventName.UPDATE_POWER, this.updateView, this);
    this.updateView();
  }
  override onDestroy(): void {
    game.events.offOwner(this);
  }

  private get full(): boolean {
    return BaseData.instance.wuxianpower >= GlobalData.maxpower;
  }

  private updateView(): void {
    this.powerCount.children.forEach((child, i) => {
      child.active = i === BaseData.instance.wuxianpower;
    });
    if (this.full) this.scheduleOnce(this.celebrate, 0.1);
  }
  private celebrate(): void {
    showTip('已开启无限体力');
    this.closeView(2);
  }

  /** The watch button. */
  openWuxian(): void {
    if (this.full) {
      showTip('已经开启无限体力');
      return;
    }
    GameUtil.showVideo(() => BaseData.instance.addWuxianPower(), { failed: () => showTip('视频拉取失败') });
  }

  /** The close button. Who wants no unlimited stamina may still want one point; 2 offers none. */
  closeView(kind?: unknown): void {
    this.close();
    if (kind !== 2) PopupMag.instance.open(GameResourcesPath.addpower);
  }
}
