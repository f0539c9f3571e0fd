import { GameUtil } from '#script/control/GameUtil.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { Popup } from '#script/control/widgets/Popup.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';

interface ReliveData {
  /** The video was watched: go on in place. */
  sureFunc?: () => void;
  cancelFunc?: () => void;
}

/** The player has failed: a second life for a video, or the level again. */
export class gameRelive extends Popup {
  override readonly path = GameResourcesPath.gameRelive;
  private bindData: ReliveData = {};

  setData(data: ReliveData): void {
    this.bindData = data;
  }

  override start(): void {
    GamePlatform.show_FullScreenVideo1();
  }

  sureSelect(): void {
    const done = (): void => {
      this.bindData.sureFunc?.();
      this.close();
    };
    GameUtil.showVideo(done, { owner: this });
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
