import type { Label, Node } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { furtherVideos } from '#script/control/platform/host.ts';
import { Popup } from '#script/control/widgets/Popup.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { fadeIn } from '#script/view/base/moves.ts';

interface TimeUpData {
  /** What a video brings, where it is not the same as everywhere. */
  seconds?: number;
  /** The video was watched, and how many rewards it earned. */
  sureFunc?: (watched: boolean, count?: number) => void;
  cancelFunc?: () => void;
}

/** Seconds until there is anything to press: it comes up under fingers that are busy, and one choice costs all finds. */
const STARTLED = 0.7;

/** Time is up: more of it for a video, or the level again. */
export class gameconfirm extends Popup {
  override readonly path = GameResourcesPath.gameconfirm;
  /** Tells what a video brings. */
  addTime!: Label;
  /** Both buttons, hidden at first. */
  choice!: Node;
  private bindData: TimeUpData = {};

  setData(data: TimeUpData): void {
    this.bindData = data;
  }

  override start(): void {
    GamePlatform.show_FullScreenVideo1();
    const { seconds = GlobalData.videoAddTime } = this.bindData;
    this.addTime.text = `看个视频，多${seconds}秒`;
    this.scheduleOnce(() => fadeIn(this.choice, 0.1), STARTLED);
  }

  sureSelect(): void {
    const done = (count?: number): void => {
      this.bindData.sureFunc?.(true, count);
      this.close();
    };
    GameUtil.showVideo(done, { owner: this, further: furtherVideos(GlobalData.lookVideoStr_Time) });
  }

  cancelSelect(): void {
    this.bindData.cancelFunc?.();
    this.close();
  }

  /** For prefabs from outside: despite its name it only closes the popup. */
  backHome(): void {
    this.close();
  }
}
