import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { Popup } from '#script/view/popup/Popup.ts';
import { TTAPI } from '../platform/tt/TTAPI.ts';

/** Asks the player to subscribe to the game's messages. */
export class DingYue extends Popup {
  override readonly path = GameResourcesPath.gameDingyue;

  onClickDing(): void {
    TTAPI.dingyue(() => this.onClose());
  }
}
