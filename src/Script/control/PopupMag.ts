import { backOut, type Component, call, game, instantiate, Node, remove, scaleTo, to, wait } from '#engine';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GameEventName } from './GameEventName.ts';
import { lockScreen } from './overlay/LockScreen.ts';
import { ScreenHold } from './overlay/ScreenHold.ts';
import { showTip } from './view/Tip.ts';

/** In front of everything in the scene. */
const FRONT = 1000;
/** Where a tap has closed a popup, a place of this size takes all others until so many seconds after it. */
const SECOND_TAP = { size: 100, seconds: 0.5 };

/** Opens and closes popups. A popup is a prefab whose component bears the last part of its path. */
export class PopupMag {
  static readonly instance = new PopupMag();

  /** The node of each popup that is shown, or was closed without being destroyed. */
  readonly view = new Map<string, Node>();
  /** Paths of the open popups, the topmost last. */
  nowpops: string[] = [];
  /** What ends a popup that is on its way out. */
  private readonly closing = new Map<string, () => void>();

  /**
   * Shows a popup, unless it is open; one that is just closing is gone at once, and a new one comes. `setData` of its
   * component gets the data before anything else of it runs.
   */
  open(path: string, data?: unknown, bundle: string = GameResourcesPath.gamebase, animated = true): void {
    this.closing.get(path)?.();
    if (this.nowpops.includes(path)) return;
    const node = this.view.get(path) ?? this.make(path, bundle);
    if (!node) {
      game.events.emit(GameEventName.LOCK_SCREEN, false);
      showTip('窗口卡住了，再点一次');
      return;
    }
    if (data !== undefined && data !== null) this.give(path, node, data);
    this.nowpops.push(path);
    node.scale = 1;
    node.opacity = animated ? 0 : 255;
    const scene = game.scenes.current ?? game.world.root;
    (scene.find('Canvas') ?? scene).addChild(node);
    if (!animated) return;
    node.run(
      wait(0.05),
      lockScreen(true),
      call(() => void (node.scale = 0)),
      to(0.15, { scale: 1, opacity: 255 }, backOut),
      lockScreen(false),
      call(() => game.events.emit(GameEventName.POP_CHANG_OPEN, path)),
    );
  }

  /** Hides a popup that is shown; with `destroy` false it is kept for the next time. */
  close(path: string, destroy = true, closed?: () => void): void {
    const node = this.view.get(path);
    if (!node?.parent || this.closing.has(path)) return;
    const gone = (): void => {
      this.closing.delete(path);
      node.stop();
      node.detach();
      game.events.emit(GameEventName.POP_CHANG_CLOSE, path);
      this.nowpops = this.nowpops.filter((p) => p !== path);
      if (destroy) {
        this.view.delete(path);
        node.destroy();
      }
      if (typeof closed === 'function') closed(); // a button may have given its event
    };
    this.closing.set(path, gone);
    this.takeSecondTap(node.parent);
    node.stop();
    node.add(ScreenHold); // at once: on a slow phone a second tap comes before the next frame
    node.run(scaleTo(0.15, 0), call(gone));
  }

  /** The scene ends, and with it all popups that are shown. */
  cleanPop(): void {
    for (const path of this.nowpops) this.view.delete(path);
    this.nowpops = [];
    this.closing.clear();
  }

  /** Hurried people tap twice: that must reach neither what lay beneath the popup nor what comes after it. */
  private takeSecondTap(canvas: Node): void {
    const { lifted } = game.world.touches;
    const left = lifted.time + SECOND_TAP.seconds - game.world.time;
    if (left <= 0) return;
    const place = new Node('second tap').setSize(SECOND_TAP.size, SECOND_TAP.size);
    place.zIndex = FRONT + 1;
    place.on('touchstart', () => {});
    canvas.addChild(place).setWorldPosition(lifted);
    place.run(wait(left), remove());
  }

  private make(path: string, bundle: string): Node | null {
    const prefab = game.assets.get(bundle)?.prefab(path);
    if (!prefab) return null;
    const node = instantiate(prefab);
    node.zIndex = FRONT;
    this.view.set(path, node);
    return node;
  }

  private give(path: string, node: Node, data: unknown): void {
    const popup = node.components.find((component) => 'setData' in component);
    if (!popup) throw new Error(`popup "${path}" has no component that takes data`);
    console.log('弹出进行赋值');
    (popup as Component & { setData(data: unknown): void }).setData(data);
  }
}
