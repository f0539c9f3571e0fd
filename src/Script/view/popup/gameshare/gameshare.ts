import { Component, game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { TTAPI } from '#script/control/platform/tt/TTAPI.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData, type LevelRow } from '#script/data/GlobalData.ts';

const TOO_SHORT = '21105';

/** Shares the recording of a level for a stamina point. It has no prefab, and nothing opens it so far. */
export class gameshare extends Component {
  playShare(): void {
    this.level();
    TTAPI.shareRecord(
      () => {
        console.log('分享成功');
        game.events.emit(GameEventName.AWARD_POWER);
      },
      (code) => {
        if (String(code) === TOO_SHORT) GameUtil.showTip('录屏时间过短');
      },
    );
  }

  /** Leads on to the level's introduction. */
  onClose(): void {
    const row = this.level();
    const leveldata = { ...row, title: row?.levelTitle, leveltext: row?.levelTip };
    PopupMag.instance.open(GameResourcesPath.gamestart, { leveldata, type: 2 });
  }

  /** The current level, or the first one. */
  private level(): LevelRow | undefined {
    const { level } = GlobalData.gmData;
    if (!level[GlobalData.curGameLevelId]) GlobalData.curGameLevelId = 0;
    return level[GlobalData.curGameLevelId];
  }
}
