import { game } from '#engine';
import { net } from '#script/control/platform/http.ts';
import { registerExports } from '#script/control/registerExports.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';

/** One step of the start-up: a bundle of the shell, or the code that many levels share. False when it does not come. */
export async function loadSub(name: string): Promise<boolean> {
  if (name !== GameResourcesPath.levelScript) return (await game.assets.load(name)) !== null;
  try {
    registerExports(await net.code(import('../view/base/shared.ts')));
    return true;
  } catch (error) {
    console.error('公共代码加载失败', error);
    return false;
  }
}
