import { game, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { net } from '#script/control/platform/http.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData, type LevelRow } from '#script/data/GlobalData.ts';
import { GmData, OFFERED } from '#script/data/GmData.ts';

/** Tells the player that a level has not come. */
export async function tellLoadFailed(isWanted: () => boolean): Promise<void> {
  if (!(await net.offerReload(isWanted))) GameUtil.showTip('关卡加载失败,请检查网络');
}

/** The level after the current one, if there is any. */
export const nextLevel = (): LevelRow | null => GlobalData.getNextLevelId(GlobalData.curGameLevelId + 1);

/** The next level counts as reached, and with it the current one as done. */
export function reachNext(): void {
  const next = nextLevel();
  if (next) GmData.instance.addLevel(next.levelResId);
}

/** The second time that a level comes is the last, won or not: one that is too hard would stop the player for good. */
function countOffer({ levelResId }: LevelRow): void {
  if (GmData.instance.isLock(levelResId, OFFERED)) reachNext();
  else GmData.instance.setLevelTip(levelResId, OFFERED);
}

/** The scene that is on its way to another level. */
let moving: Node | null | undefined;
/** The player leaves the scene, and wants no other level there. */
export const cancelMove = (): void => void (moving = undefined);

/**
 * Goes on to another level inside the game scene, under the black cover. False when it does not load: the player is told
 * and stays in the level where he was. A second call before the first has ended does nothing, and so does the
 * first once the player leaves the scene: both give no answer.
 */
export async function goToLevel(row: LevelRow, loaded: () => void = () => {}): Promise<boolean | undefined> {
  const scene = game.scenes.current;
  if (moving === scene) return;
  moving = scene;
  console.log('下下一关Id', row);
  const before = GlobalData.curGameLevelId;
  GlobalData.curGameLevelId = row.id - 1;
  GmData.instance.addLevel(row.levelResId);
  game.events.emit(GameEventName.load_Screen, 1);
  const ok = await ResourcesMag.instance.audoLoadImage(row.id - 1);
  if (moving !== scene || game.scenes.current !== scene) return;
  moving = undefined;
  if (ok) {
    countOffer(row);
    game.events.emit(GameEventName.GAME_NEXT);
    loaded();
  } else {
    GlobalData.curGameLevelId = before;
    void tellLoadFailed(() => game.scenes.current === scene && GlobalData.curGameLevelId === before);
  }
  game.events.emit(GameEventName.load_Screen, 3);
  return ok;
}

/** What has become of the way to the next level. Only who has arrived has paid for it. */
export type NextLevelResult = 'arrived' | 'no stamina' | 'not loaded';

/**
 * Goes on for one stamina, or offers more; the last level is played again. `leaving` is called as the way begins, `arrived` at
 * its end.
 */
export async function playNextLevel({
  needsPower = GlobalData.gmConfig.isOpenTiLi,
  leaving = () => {},
  arrived = () => {},
} = {}): Promise<NextLevelResult> {
  if (needsPower && BaseData.instance.power <= 0) {
    PopupMag.instance.open(GameResourcesPath.wuxianPower);
    return 'no stamina';
  }
  MySoundMag.instance.playSound('sound/关卡进入', GameResourcesPath.home);
  leaving();
  const next = nextLevel();
  if (next && !(await goToLevel(next, arrived))) return 'not loaded';
  BaseData.instance.usePowerCount(1);
  if (!next) {
    game.events.emit(GameEventName.GAME_NEXT);
    arrived();
  }
  return 'arrived';
}

/** Back to the level list: the next level counts as reached all the same. One that is on its way does so already. */
export function leaveForList(): void {
  if (moving !== game.scenes.current) reachNext();
  GlobalData.openLevel = true;
  game.events.emit(GameEventName.BACK_HOME);
}

/**
 * For levels that skip ahead by themselves. Nothing happens after the last one. False when the next does not load
 * and the player is still there.
 */
export async function skipToNextLevel(): Promise<boolean> {
  const next = nextLevel();
  if (!next) return true;
  MySoundMag.instance.playSound('sound/关卡进入', GameResourcesPath.home);
  return (await goToLevel(next)) !== false;
}
