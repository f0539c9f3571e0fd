import { game, type Label, type Node } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { furtherVideos } from '#script/control/platform/host.ts';
import { Popup } from '#script/control/widgets/Popup.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData, type LevelRow } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';

const PAGE = 6;
/** Costs three videos, one after another. */
const DEAR_LEVEL = 280;

/** Unlocks a level for a video, and with several videos its neighbours too. Nothing opens it so far. */
export class gameunlock extends Popup {
  override readonly path = GameResourcesPath.gameunlock;
  /** The counter of the level that costs several videos. */
  moreVideo!: Node;
  moreLabel!: Label;
  readonly maxCount = 3;
  currCount = 0;
  private levelIndex = 0;

  private get row(): LevelRow {
    return GlobalData.gmData.level[this.levelIndex] as LevelRow;
  }

  setData(levelIndex: number): void {
    this.levelIndex = levelIndex;
  }

  override start(): void {
    MySoundMag.instance.playSound('sound/未解锁', GameResourcesPath.home);
  }

  override onEnable(): void {
    this.currCount = 0;
    this.moreVideo.active = this.row.id === DEAR_LEVEL;
    this.moreLabel.text = `0/${this.maxCount}`;
  }

  openGame(): void {
    const failed = () => GameUtil.showTip('视频拉取失败');
    if (this.moreVideo.active) {
      GameUtil.showVideo(() => this.countVideo(), { failed });
      return;
    }
    const further = furtherVideos(GlobalData.lookVideoStr_Level);
    GameUtil.showVideo((count = 1) => this.unlock(count), { failed, further });
  }

  private countVideo(): void {
    this.currCount++;
    const left = this.maxCount - this.currCount;
    if (left <= 0) {
      this.unlock(1);
      return;
    }
    GameUtil.showTip(`还需观看${left}次视频解锁关卡`);
    this.moreLabel.text = `${this.currCount}/${this.maxCount}`;
  }

  /** One reward opens the level, two its page of the list, three the whole list. */
  private unlock(rewards: number): void {
    const list = GlobalData.curTypeLevelList;
    const at = list.findIndex((row) => row.id === this.row.id);
    const page = Math.floor(at / PAGE) * PAGE;
    const more = rewards === 3 ? list : rewards === 2 && at >= 0 ? list.slice(page, page + PAGE) : [];
    for (const row of more) GmData.instance.addLevel_NoSave(row.levelResId, 'p');
    GmData.instance.addLevel(this.row.levelResId, 'p');
    GlobalData.curGameLevelId = this.levelIndex;
    void game.scenes.load(GameResourcesPath.GAME_Scene);
    MySoundMag.instance.playSound('sound/关卡解锁', GameResourcesPath.home);
  }
}
