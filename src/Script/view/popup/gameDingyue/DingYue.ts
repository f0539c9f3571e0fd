import { TTAPI } from '#script/control/platform/tt/TTAPI.ts';
import { Popup } from '#script/control/widgets/Popup.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';

/** Asks the player to subscribe to the game's messages. */
export class DingYue extends Popup {
  override readonly path = GameResourcesPath.gameDingyue;

  onClickDing(): void {
    TTAPI.dingyue(() => this.onClose());
  }
}
