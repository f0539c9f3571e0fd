import { game, type Label, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { Popup } from '#script/control/widgets/Popup.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';

interface IntroData {
  leveldata: { id: number; title?: string; leveltext?: string; star?: number; type?: number };
  /** 2: opened after a share. */
  type?: number;
}

/** Introduces a level and takes its stamina. Only the share popup opens it, which nothing opens so far. */
export class gamestart extends Popup {
  override readonly path = GameResourcesPath.gamestart;
  title!: Label;
  gametext!: Label;
  /** Holds the stars "star_1" to "star_7". */
  starcount!: Node;
  /** From here the stamina icon flies. */
  tagpos!: Node;

  private leveldata: IntroData['leveldata'] = { id: 1 };
  private type = 1;

  setData({ leveldata, type = 1 }: IntroData): void {
    this.leveldata = leveldata;
    this.type = type;
  }

  override onEnable(): void {
    this.title.text = this.leveldata.title ?? '';
    this.gametext.text = this.leveldata.leveltext ?? '';
    this.starcount.children.forEach((star, i) => void (star.active = i < (this.leveldata.star ?? 0)));
  }

  startGame(): void {
    const base = BaseData.instance;
    const spend = () => {
      base.usePowerCount(1);
      this.play();
    };
    if (base.wuxianpower >= 2) this.play();
    else if (base.power <= 0) PopupMag.instance.open(GameResourcesPath.addpower);
    else if (!game.events.listens(GameEventName.POWER_FEI)) spend();
    // Whoever shows the icon's flight goes on when it has arrived.
    else game.events.emit(GameEventName.POWER_FEI, this.tagpos.toWorld(), spend);
  }

  private play(): void {
    GlobalData.curGameLevelId = this.leveldata.id - 1;
    if (this.type === 2) {
      game.events.emit(GameEventName.GAME_RESET_DEL);
      this.close();
    } else if (this.leveldata.type === 1) void game.scenes.load(GameResourcesPath.GAME_Scene);
  }

  override onClose(): void {
    this.close();
    if (this.type !== 2) return;
    game.events.emit(GameEventName.LOCK_SCREEN, false);
    game.events.emit(GameEventName.BACK_HOME);
  }
}
