import { game, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { Popup } from '#script/control/widgets/Popup.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { goToLevel, nextLevel } from '#script/view/game/nextLevel.ts';

/** The end of a level with a way forward or back. Nothing opens it so far. */
export class gamereset extends Popup {
  override readonly path = GameResourcesPath.gamereset;
  protected override readonly kept = true;

  next_back!: Node;
  back_back!: Node;
  private showtype = 1;

  setData(showtype: number): void {
    this.showtype = showtype;
  }

  override onEnable(): void {
    this.back_back.active = this.showtype === 1;
    this.next_back.active = this.showtype !== 1 && nextLevel() !== null;
    if (this.next_back.active) PopupMag.instance.close(GameResourcesPath.gametip);
  }

  /** The next level. */
  onNext(): void {
    const next = nextLevel();
    if (next) void goToLevel(next, () => this.close());
  }

  /** To the level list. */
  back(): void {
    GlobalData.openLevel = true;
    game.events.emit(GameEventName.BACK_HOME);
    this.close();
  }

  /** The level before this one. */
  onRset(): void {
    const last = GlobalData.getLastLevelId(GlobalData.curGameLevelId + 1);
    if (last) void goToLevel(last, () => this.close());
  }
}
