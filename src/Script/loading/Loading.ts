import { animate, Component, game, type Label, type Node, type Prefab, type ProgressBar } from '#engine';
import { NodePoolMag } from '#script/control/NodePoolMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { net } from '#script/control/platform/http.ts';
import { TTAPI } from '#script/control/platform/tt/TTAPI.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import { takeTexts } from '#script/data/takeTexts.ts';
import { chooseChannel } from './channel.ts';
import { loadSub } from './loadSub.ts';
import { logIn } from './login.ts';

/** The first scene: loads what the home screen needs while a bar fills up. */
export class Loading extends Component {
  static I: Loading;

  pro!: ProgressBar;
  pro_tx!: Label;
  /** The sparkle under a tapping finger. */
  efdianji!: Prefab;
  /** The screen cover and the input lock: they live on when this scene ends. */
  overlays: Node[] = [];
  /** Shown when a bundle could not be loaded; its button tries again. */
  failure!: Node;

  /** How far it has come, 0 to 1. */
  addpro = 0;
  private tryAgain: () => void = () => {};

  override onLoad(): void {
    Loading.I = this;
    TTAPI.getLaunchOptionsSync();
  }

  override start(): void {
    const since = game.now().getTime();
    for (const overlay of this.overlays) game.scenes.keep(overlay);
    void this.loadPhotos();
    TTAPI.lookUpdate();
    game.world.touches.multiTouch = false;
    NodePoolMag.instance.createNodeCount('bt', 1, this.efdianji);
    GmData.instance.initData();
    BaseData.instance.initData();
    chooseChannel();
    void logIn();
    void this.loadBundles(since);
    TTAPI.authorize();
  }

  /** The list's pictures: nobody waits for them here, and the list can do without them. */
  private async loadPhotos(): Promise<void> {
    console.log('开始加载', GameResourcesPath.HomeImage);
    const photos = await game.assets.load(GameResourcesPath.HomeImage);
    console.log('加载成功', GameResourcesPath.HomeImage);
    GlobalData.HomeImageLoad = true;
    const [first] = photos?.list('pictures').map((path) => photos.picture(path)) ?? [];
    if (first) await game.assets.decode(first); // and with it the page on which the list opens
  }

  private async loadBundles(since: number): Promise<void> {
    const names = GameResourcesPath.subs;
    this.showProgress(0);
    for (const [i, name] of names.entries()) {
      while (!(await loadSub(name))) await this.askToRetry();
      console.log('加载成功', name);
      this.showProgress((i + 1) / (names.length + 1));
    }
    console.log('分包加载时长:', (game.now().getTime() - since) / 1000);
    takeTexts(game.assets.get(GameResourcesPath.home));
    this.showProgress(1);
    const timecontent = game.now().getTime() - since;
    console.log('loading加载时长', timecontent);
    if (GamePlatform.is_TT_GAME()) TTAPI.douYingPoint('load_time', { timecontent });
    while (!(await game.scenes.load(GameResourcesPath.Home_Scene))) await this.askToRetry();
  }

  private showProgress(share: number): void {
    this.addpro = share;
    console.log('数值', share);
    this.pro_tx.text = `${Math.round(share * 100)}%`;
    this.pro.node.run(animate(0.2, this.pro, { progress: share }));
  }

  /** Says that the net is gone and waits for the button. */
  private askToRetry(): Promise<void> {
    this.failure.active = true;
    void net.offerReload(() => this.failure.shown);
    return new Promise((resolve) => void (this.tryAgain = resolve));
  }
  /** The retry button. */
  retry(): void {
    this.failure.active = false;
    this.tryAgain();
  }
}
