/** The shell's own classes, for scripts that come from outside: a global object that exists before any scene. */
import { GetDataUtil } from './common/GetDataUtil.ts';
import { GameEventName } from './control/GameEventName.ts';
import { GameUtil } from './control/GameUtil.ts';
import { MySoundMag } from './control/MySoundMag.ts';
import { PopupMag } from './control/PopupMag.ts';
import { GamePlatform } from './control/platform/GamePlatform.ts';
import { ResourcesMag } from './control/ResourcesMag.ts';
import { GameResourcesPath } from './data/GameResourcesPath.ts';
import { GlobalData } from './data/GlobalData.ts';
import { GmData } from './data/GmData.ts';
import { LevelGameBase } from './view/base/LevelGameBase.ts';
import { CommonNodeCtrl } from './view/game/CommonNodeCtrl.ts';
import { ChildMoveEvent } from './view/kinds/FindPicture/ChildMoveEvent.ts';
import { FindPicture } from './view/kinds/FindPicture/FindPicture.ts';

export const VexoSubGame = {
  VexoGame_Zento: {
    GameEventName,
    GmData,
    GlobalData,
    GameUtil,
    MySoundMag,
    GamePlatform,
    PopupMag,
    GameResourcesPath,
    LevelGameBase,
    CommonNodeCtrl,
    ChildMoveEvent,
    GetDataUtil,
    FindPicture,
    ResourcesMag,
  },
};
Object.assign(globalThis, { VexoSubGame });
