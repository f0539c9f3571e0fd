/*
 * Gives one stamina point for a watched video. The point, the closing and the success tip all wait
 * for the video's callback; a failed video brings a tip and leaves the popup open.
 */
import { GameUtil } from '#script/control/GameUtil.ts';
import { showTip } from '#script/control/view/Tip.ts';
import { Popup } from '#script/control/widgets/Popup.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';

/** A stamina point for a video. */
export class addPower extends Popup {
  override readonly path = GameResourcesPath.addpower;

  /** The close button. */
  closeView(): void {
    this.close();
  }

  /** The watch button. */
  addPower(): void {
    // Checked before the video, so that nobody watches one for a point that would exceed the
    // maximum.
    if (BaseData.instance.power >= GlobalData.maxpower) {
      showTip('体力已满');
      return;
    }
    GameUtil.showVideo(
      () => {
        BaseData.instance.addPowerCount(1);
        this.close();
        showTip('体力获得成功');
      },
      { failed: () => showTip('暂无视频') },
    );
  }
}
