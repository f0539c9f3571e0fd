import { call, fadeTo, scaleTo, together, wait } from '#engine';
import { Popup } from '#script/control/widgets/Popup.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';

/** Right or wrong, large over the screen. Nothing opens it so far: levels show "prefab/levelAni/" themselves. */
export class GameLevelAni extends Popup {
  override readonly path = GameResourcesPath.gameLevelAni;

  setData(kind: 'findRight' | 'findWrong'): void {
    const shown = this.node.child(kind);
    shown.active = true;
    shown.opacity = 0;
    shown.run(
      together(fadeTo(0.5, 255), scaleTo(0.5, 1.5)),
      wait(kind === 'findWrong' ? 2 : 0),
      call(() => this.closeAni()),
    );
  }

  closeAni(): void {
    this.close();
  }
}
