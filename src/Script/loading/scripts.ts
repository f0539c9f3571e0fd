import { register } from '#engine';
import { Dimond } from '#script/control/overlay/Dimond.ts';
import { LoadHeiPing } from '#script/control/overlay/LoadHeiPing.ts';
import { LockScreen } from '#script/control/overlay/LockScreen.ts';
import { Power } from '#script/control/overlay/Power.ts';
import { PrefabCompomet } from '#script/control/overlay/PrefabCompomet.ts';
import { Tip } from '#script/control/view/Tip.ts';
import { EfBtClick } from '#script/control/widgets/EfBtClick.ts';
import { SlapOn } from '#script/control/widgets/motion/SlapOn.ts';
import { Turns } from '#script/control/widgets/motion/Turns.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { ScreenOnclick } from '#script/control/widgets/ScreenOnclick.ts';
import { TesselButton } from '#script/control/widgets/TesselButton.ts';
import { CommonNodeCtrl } from '#script/view/game/CommonNodeCtrl.ts';
import { Game } from '#script/view/game/Game.ts';
import { Home } from '#script/view/home/Home.ts';
import { LevelItem } from '#script/view/levellist/LevelItem.ts';
import { LevelTypeItem } from '#script/view/levellist/LevelTypeItem.ts';
import { LevelTypeView } from '#script/view/levellist/LevelTypeView.ts';
import { LevelView } from '#script/view/levellist/LevelView.ts';
import { PageDots } from '#script/view/levellist/PageDots.ts';
import { PageItem } from '#script/view/levellist/PageItem.ts';
import { addPower } from '#script/view/popup/addPower/addPower.ts';
import { choiceView } from '#script/view/popup/choiceView/choiceView.ts';
import { gameAdd } from '#script/view/popup/gameAdd/gameAdd.ts';
import { gameconfirm } from '#script/view/popup/gameconfirm/gameconfirm.ts';
import { DingYue } from '#script/view/popup/gameDingyue/DingYue.ts';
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
import { Setting } from '#script/view/popup/setting/Setting.ts';
import { wuxianPower } from '#script/view/popup/wuxianPower/wuxianPower.ts';
import { Loading } from './Loading.ts';

// The components that the shell's prefabs name.
register({
  addPower, AutoLoadGameTis, choiceView, CommonNodeCtrl, Dimond, DingYue, EfBtClick, Game, gameAdd, gameconfirm, gamefail,
  GameLevelAni, gameRelive, gamereset, gameshare, gamestart, gamesucess, gametip, gameunlock, Home, LevelItem, LevelTypeItem, LevelTypeView,
  LevelView, LoadHeiPing, Loading, LockScreen, PageDots, PageItem, Power, PrefabCompomet, resetData, SafeWidget, ScreenOnclick,
  Setting, SlapOn, TesselButton, Tip, Turns, Wobble, wuxianPower,
}); // biome-ignore format: a table
