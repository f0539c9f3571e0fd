import type { Label } from '#engine';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { Popup } from '../Popup.ts';

interface TimeUpData {
  /** The video was watched, and how many rewards it earned. */
  sureFunc?: (watched: boolean, count?: number) => void;
  cancelFunc?: () => void;
}

/** Time is up: more of it for a video, or the level again. */
export class gameconfirm extends Popup {
  override readonly path = GameResourcesPath.gameconfirm;
  /** Tells what a video brings. */
  addTime!: Label;
  private bindData: TimeUpData = {};

  setData(data: TimeUpData): void {
    this.bindData = data;
  }

  override start(): void {
    GamePlatform.show_FullScreenVideo1();
    this.addTime.text = `看个视频，多${GlobalData.videoAddTime}秒`;
  }

  sureSelect(): void {
    const done = (watched: boolean, count?: number): void => {
      if (!watched || !this.isValid) return;
      this.bindData.sureFunc?.(watched, count);
      this.close();
    };
    GamePlatform.showRewardedVideoAd(done, () => {}, {
      multiton: true,
      multitonRewardMsg: GlobalData.lookVideoStr_Time,
      multitonRewardTimes: 2,
      progressTip: false,
    });
  }

  cancelSelect(): void {
    this.bindData.cancelFunc?.();
    this.close();
  }
}
