import { game, type Node } from '#engine';
import { BaseData } from '#script/data/BaseData.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { Popup } from '#script/view/popup/Popup.ts';
import { GameEventName } from '../GameEventName.ts';
import { PopupMag } from '../PopupMag.ts';
import { GamePlatform } from '../platform/GamePlatform.ts';
import { showTip } from '../view/Tip.ts';

/** Unlimited stamina for today: a point for each video. */
export class wuxianPower extends Popup {
  override readonly path = GameResourcesPath.wuxianPower;
  /** Its children picture the points: the first none, the last all. */
  powerCount!: Node;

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
    this.close();
  }

  /** The watch button. */
  openWuxian(): void {
    if (this.full) {
      showTip('已经开启无限体力');
      return;
    }
    GamePlatform.showRewardedVideoAd(
      (watched) => watched && BaseData.instance.addWuxianPower(),
      () => showTip('视频拉取失败'),
    );
  }

  /** Who wants no unlimited stamina may still want one point. */
  override onClose(): void {
    super.onClose();
    PopupMag.instance.open(GameResourcesPath.addpower);
  }
}
