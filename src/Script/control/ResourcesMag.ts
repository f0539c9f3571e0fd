import { type Bundle, game, type Prefab } from '#engine';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { idsIn } from '#script/data/levels.ts';
import { takeTexts } from '#script/data/takeTexts.ts';
import { MySoundMag } from './MySoundMag.ts';
import { net } from './platform/http.ts';
import { registerExports } from './registerExports.ts';

const LEVEL = 'prefab/level';
/** How many level bundles stay in memory. */
const KEPT = 6;

/** Loads levels, and keeps the last ones. */
export class ResourcesMag {
  static readonly instance = new ResourcesMag();

  /** Names of the level bundles in memory, the one used last at the end. */
  curCacheBunlds: string[] = [];
  /** Their prefabs, by bundle name and path with nothing between. */
  readonly imageData: Record<string, Prefab> = {};
  /** Bundles on their way: who asks for one meanwhile waits for the same. */
  private readonly coming = new Map<string, Promise<Bundle | null>>();

  /** Loads the level at this index of the level table. One of the last six is there at once. */
  async audoLoadImage(index: number, done?: (ok: boolean) => void): Promise<boolean> {
    const name = GlobalData.gmData.level[index]?.levelResId ?? '';
    const known = name + LEVEL in this.imageData;
    const ok = name !== '' && (known ? (await game.assets.load(name)) !== null : await this.loadImage([LEVEL], [name]));
    if (ok) this.keep(name);
    done?.(ok);
    return ok;
  }

  /** The pictures of all levels but this one leave the memory, until they are loaded again. */
  freeOtherPictures(playing = ''): void {
    for (const name of this.curCacheBunlds) if (name !== playing) game.assets.freePictures(name);
  }

  private keep(name: string): void {
    this.curCacheBunlds = [...this.curCacheBunlds.filter((other) => other !== name), name];
    while (this.curCacheBunlds.length > KEPT) this.releaseImage(LEVEL, this.curCacheBunlds.shift() as string);
  }

  /** Lets go of a level's prefab and of everything else in its bundle. */
  releaseImage(path: string, bundle: string): void {
    if (!this.imageData[bundle + path]) return;
    delete this.imageData[bundle + path];
    console.log('释放资源', bundle, '--', path);
    MySoundMag.instance.shifangSound(bundle);
    game.assets.release(bundle);
  }

  /** Loads prefabs, each from the bundle at the same place of the other list. Stops at the first that is not to be had. */
  async loadImage(
    paths: readonly string[],
    bundles: readonly string[],
    done?: (ok: boolean) => void,
  ): Promise<boolean> {
    let ok = true;
    for (let i = 0; ok && i < paths.length; i++) {
      const [path, name] = [paths[i] as string, bundles[i] as string];
      const prefab = (await this.loadBound(name))?.prefab(path);
      if (prefab) this.imageData[name + path] = prefab;
      console.log('缓存池中的关卡', Object.keys(this.imageData));
      ok = Boolean(prefab);
    }
    done?.(ok);
    return ok;
  }

  /** Lets go of the level list's photos. */
  releaseHomeImage(): void {
    game.assets.release(GameResourcesPath.HomeImage);
  }

  /** A prefab of a loaded bundle. */
  async loadGamePrefab(path: string, bundle: string, done?: (prefab: Prefab | null) => void): Promise<Prefab | null> {
    const prefab = game.assets.get(bundle)?.prefab(path) ?? null;
    done?.(prefab);
    return prefab;
  }

  /** Gets a level's bundle, from the CDN if the switches say so, and its code. Null when they are not to be had. */
  async loadBound(name: string, done?: (bundle: Bundle | null) => void): Promise<Bundle | null> {
    const coming = this.coming.get(name) ?? this.fetchLevel(name).finally(() => this.coming.delete(name));
    this.coming.set(name, coming);
    const bundle = await coming;
    done?.(bundle);
    return bundle;
  }

  /** With the first level come the letters that many levels write, and the sounds that only levels make. */
  private async fetchLevel(name: string): Promise<Bundle | null> {
    const since = game.now().getTime();
    const [bundle, hasLetters] = await Promise.all([
      this.fetchOwn(name),
      game.assets.loadDeferred(GameResourcesPath.gamebase),
      game.assets.loadDeferred(GameResourcesPath.game),
    ]);
    takeTexts(bundle);
    console.log(name, '加载时长:', game.now().getTime() - since, 'ms');
    return hasLetters ? bundle : null;
  }

  private async fetchOwn(name: string): Promise<Bundle | null> {
    if (idsIn(GlobalData.gmConfig.remoteLevel).has(Number(name.replace('level', '')))) {
      try {
        console.log('加载分包 【远程加载】');
        const { loadRemoteBundle } = await net.code(import('./remote/remoteBundle.ts'));
        const bundle = await loadRemoteBundle(name);
        if (bundle) return bundle;
        console.error('加载远程分包失败', 'resBundle is null');
      } catch (error) {
        console.error('加载远程分包失败', error);
      }
    }
    console.log('加载分包 【普通加载】');
    const [bundle, ready] = await Promise.all([game.assets.load(name), this.loadScript(name)]);
    if (bundle) console.log('加载成功', name);
    return ready ? bundle : null;
  }

  private async loadScript(name: string): Promise<boolean> {
    try {
      registerExports(await net.code(import('./levelCode.ts').then(({ scriptOf }) => scriptOf(name))));
      return true;
    } catch (error) {
      console.error(`关卡代码加载失败 "${name}"`, error);
      return false;
    }
  }
}
