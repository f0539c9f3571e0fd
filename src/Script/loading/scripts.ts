import { register } from '#engine';
import { addPower } from '#script/control/overlay/addPower/addPower.ts';
import { Dimond } from '#script/control/overlay/Dimond.ts';
import { gameAdd } from '#script/control/overlay/gameAdd/gameAdd.ts';
import { DingYue } from '#script/control/overlay/gameDingyue/DingYue.ts';
import { LoadHeiPing } from '#script/control/overlay/LoadHeiPing.ts';
import { LockScreen } from '#script/control/overlay/LockScreen.ts';
import { Power } from '#script/control/overlay/Power.ts';
import { PrefabCompomet } from '#script/control/overlay/PrefabCompomet.ts';
import { Setting } from '#script/control/overlay/setting/Setting.ts';
import { wuxianPower } from '#script/control/overlay/wuxianPower/wuxianPower.ts';
import { EfBtClick } from '#script/control/view/EfBtClick.ts';
import { SlapOn } from '#script/control/view/motion/SlapOn.ts';
import { Turns } from '#script/control/view/motion/Turns.ts';
import { Wobble } from '#script/control/view/motion/Wobble.ts';
import { SafeWidget } from '#script/control/view/parts/SafeWidget.ts';
import { ScreenOnclick } from '#script/control/view/ScreenOnclick.ts';
import { TesselButton } from '#script/control/view/TesselButton.ts';
import { Tip } from '#script/control/view/Tip.ts';
import { CommonNodeCtrl } from '#script/view/game/CommonNodeCtrl.ts';
import { Game } from '#script/view/game/Game.ts';
import { Home } from '#script/view/home/Home.ts';
import { LevelItem } from '#script/view/levellist/LevelItem.ts';
import { LevelTypeItem } from '#script/view/levellist/LevelTypeItem.ts';
import { LevelTypeView } from '#script/view/levellist/LevelTypeView.ts';
import { LevelView } from '#script/view/levellist/LevelView.ts';
import { PageDots } from '#script/view/levellist/PageDots.ts';
import { PageItem } from '#script/view/levellist/PageItem.ts';
import { choiceView } from '#script/view/popup/choiceView/choiceView.ts';
import { gameconfirm } from '#script/view/popup/gameconfirm/gameconfirm.ts';
import { gamefail } from '#script/view/popup/gamefail/gamefail.ts';
import { GameLevelAni } from '#script/view/popup/gameLevelAni/GameLevelAni.ts';
import { gameRelive } from '#script/view/popup/gameRelive/gameRelive.ts';
import { gamereset } from '#script/view/popup/gamereset/gamereset.ts';
import { gameshare } from '#script/view/popup/gameshare/gameshare.ts';
import { gamestart } from '#script/view/popup/gamestart/gamestart.ts';
import { gamesucess } from '#script/view/popup/gamesucess/gamesucess.ts';
import { AutoLoadGameTis } from '#script/view/popup/gametip/AutoLoadGameTis.ts';
import { gametip } from '#script/view/popup/gametip/gametip.ts';
import { gameunlock } from '#script/view/popup/gameunlock/gameunlock.ts';
import { resetData } from '#script/view/popup/resetData/resetData.ts';
import { Loading } from './Loading.ts';

// The components that the shell's prefabs name.
register({
  addPower, AutoLoadGameTis, choiceView, CommonNodeCtrl, Dimond, DingYue, EfBtClick, Game, gameAdd, gameconfirm, gamefail,
  GameLevelAni, gameRelive, gamereset, gameshare, gamestart, gamesucess, gametip, gameunlock, Home, LevelItem, LevelTypeItem, LevelTypeView,
  LevelView, LoadHeiPing, Loading, LockScreen, PageDots, PageItem, Power, PrefabCompomet, resetData, SafeWidget, ScreenOnclick,
  Setting, SlapOn, TesselButton, Tip, Turns, Wobble, wuxianPower,
}); // biome-ignore format: a table
