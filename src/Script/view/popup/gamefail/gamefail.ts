/*
 * Ends a lost level: each time it is enabled it silences what is playing, closes the tip popup,
 * stops the recording, asks for an interstitial ad and plays the failure sound. The player then
 * tries again, goes home or opens the tip, and the first two go out as game events.
 */
import { game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { TTAPI } from '#script/control/platform/tt/TTAPI.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { Popup } from '#script/control/widgets/Popup.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';

/** The level is lost. Opens on GAME_OVER, which no level sends so far. */
export class gamefail extends Popup {
  override readonly path = GameResourcesPath.gamefail;
  protected override readonly kept = true;

  override onEnable(): void {
    // This has to come before the failure sound at the end, which it would otherwise cut off.
    MySoundMag.instance.stopAll();
    PopupMag.instance.close(GameResourcesPath.gametip);
    MySoundMag.instance.stopBGM();
    TTAPI.stopRecord();
    GamePlatform.showInterstitialAd(
      () => {},
      () => {},
    );
    MySoundMag.instance.playSound('sound/gamefail', GameResourcesPath.gamebase);
  }

  /** The level again. */
  nextGame(): void {
    // The loading is not awaited, so GAME_NEXT goes out without waiting for the images.
    void ResourcesMag.instance.audoLoadImage(GlobalData.curGameLevelId);
    game.events.emit(GameEventName.GAME_NEXT, true);
    this.close();
  }

  backLevel(): void {
    GlobalData.openLevel = true;
    // BACK_HOME goes out from the callback of close. openLevel is set before the event and
    // back_state after it, so a listener run by the emit still finds the old back_state.
    this.close(() => {
      game.events.emit(GameEventName.BACK_HOME);
      GlobalData.back_state = 2;
    });
  }

  /**
   * Opens the popup that onEnable closed, and leaves this one open.
   */
  showTip(): void {
    PopupMag.instance.open(GameResourcesPath.gametip);
  }
}
