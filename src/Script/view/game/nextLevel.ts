import { game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData, type LevelRow } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';

export const LOAD_FAILED = '关卡加载失败,请检查网络';

/** The level after the current one, if there is any. */
export const nextLevel = (): LevelRow | null => GlobalData.getNextLevelId(GlobalData.curGameLevelId + 1) ?? null;

let moving = false;

/**
 * Goes on to another level inside the game scene, under the black cover. False when it does not load: the player is told
 * and stays in the level where he was. A second call before the first has ended does nothing.
 */
export async function goToLevel(row: LevelRow, loaded: () => void = () => {}): Promise<boolean> {
  if (moving) return false;
  moving = true;
  const before = GlobalData.curGameLevelId;
  GlobalData.curGameLevelId = row.id - 1;
  GmData.instance.addLevel(row.levelResId);
  game.events.emit(GameEventName.load_Screen, 1);
  let ok = false;
  await ResourcesMag.instance.audoLoadImage(row.id - 1, (done) => void (ok = done));
  moving = false;
  if (ok) {
    game.events.emit(GameEventName.GAME_NEXT);
    loaded();
  } else {
    GlobalData.curGameLevelId = before;
    GameUtil.showTip(LOAD_FAILED);
  }
  game.events.emit(GameEventName.load_Screen, 3);
  return ok;
}

/** For levels that skip ahead by themselves. Nothing happens after the last one. False when the next does not load. */
export async function skipToNextLevel(): Promise<boolean> {
  const next = nextLevel();
  if (!next) return true;
  MySoundMag.instance.playSound('sound/关卡进入', GameResourcesPath.home);
  return goToLevel(next);
}
