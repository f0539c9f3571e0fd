import { GameSaveDataMag } from '#script/control/GameSaveDataMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { TTAPI } from '#script/control/platform/tt/TTAPI.ts';
import { Popup } from '#script/control/widgets/Popup.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';

/** The testers' panel behind the twentieth tap on the home screen's upper left corner. */
export class resetData extends Popup {
  override readonly path = GameResourcesPath.resetData;

  onResetData(): void {
    if (GamePlatform.is_TT_GAME()) {
      GameSaveDataMag.delAllData();
      TTAPI.delLocaFile();
      TTAPI.exit();
    }
    this.onClose();
  }

  openWuXian(): void {
    if (BaseData.instance.wuxianpower >= GlobalData.maxpower) return;
    for (let i = 0; i < 3; i++) BaseData.instance.addWuxianPower();
  }

  openWuAd(): void {
    GlobalData.wuAd = true;
  }
}
