import { Component, game, instantiate, type PageView, type Prefab } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { net } from '#script/control/platform/http.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData, type LevelRow } from '#script/data/GlobalData.ts';
import { LevelItem, photoOf } from './LevelItem.ts';
import { leave } from './leave.ts';
import { PageItem } from './PageItem.ts';

/** Photos that take longer are not waited for. */
const PATIENCE = 2;
/** So long after the pages are made the list turns to one, which is whole from then on. */
const TURN = 0.1;

/** The player knows that photos need a reload, and has stayed. */
let isTold = false;

/** The level list: photos in an album, six to a page. */
export class LevelView extends Component {
  pageView!: PageView;
  pageItem!: Prefab;

  /** How many levels a page holds. */
  getScreen(): number {
    return 6;
  }

  /** Shows these levels, from the page where the player was. */
  showLevelViewByData(rows: readonly LevelRow[]): void {
    this.addItem(rows);
    this.unschedule(this.selectNowPager);
    this.scheduleOnce(this.selectNowPager, TURN);
    void this.fetchAhead();
  }

  /** Waits until the page on which it opens can be drawn, with its photos. */
  async photosAreThere(): Promise<void> {
    const first = this.firstPage * this.getScreen();
    const photos = GlobalData.curTypeLevelList
      .slice(first, first + this.getScreen())
      .flatMap((row) => photoOf(row) ?? []);
    const after = (seconds: number) => new Promise<void>((done) => this.scheduleOnce(() => done(), seconds));
    const decoded = photos.map((photo) => game.assets.decode(photo));
    await Promise.race([Promise.all([after(TURN), ...decoded]), after(PATIENCE)]);
  }

  /** While the player looks at the first page: the photos of the others, then the letters that any level will need. */
  private async fetchAhead(): Promise<void> {
    const { HomeImage, gamebase } = GameResourcesPath;
    if (!game.assets.get(HomeImage)) await this.fetchPhotos();
    const { assets } = game;
    const isShown = (): boolean => this.node.shown;
    const photos = await assets.loadDeferred(HomeImage, isShown); // on a slow net, a level has other things to bring
    const came = [assets.get(HomeImage), photos, await assets.loadDeferred(gamebase)];
    if (isTold || !isShown() || came.every(Boolean)) return;
    isTold = (await net.offerReload(isShown)) && isShown();
  }

  /** They did not come at the start. The list can do without them, and asks again each time it opens. */
  private async fetchPhotos(): Promise<void> {
    GameUtil.showTip('照片还在路上，先挑一关玩吧');
    if (!(await game.assets.load(GameResourcesPath.HomeImage)) || !this.isValid) return;
    for (const item of this.node.all(LevelItem)) item.showPictures();
  }

  private addItem(rows: readonly LevelRow[]): void {
    const perPage = this.getScreen();
    this.pageView.removeAllPages();
    for (let page = 0; page * perPage < rows.length; page++) {
      const node = instantiate(this.pageItem);
      node.need(PageItem).setData(page, perPage, rows);
      this.pageView.addPage(node);
    }
    GlobalData.levelLoad = true;
  }

  /** Back from a level: its page. From the home screen: the first one. */
  private get firstPage(): number {
    return GlobalData.back_state === 1 ? this.lastPlayed() : 0;
  }
  private selectNowPager(): void {
    const page = this.firstPage;
    if (GlobalData.back_state === 1) GlobalData.back_state = -1;
    this.pageView.turnTo(page, 0);
    this.pageView.content.children[page]?.need(PageItem).addItem(false);
  }

  /** The page of the level just played; when the list does not hold it, of the one with which the player began. */
  private lastPlayed(): number {
    const { curGameLevelId, firstGameLevelId } = GlobalData;
    const places = [curGameLevelId, firstGameLevelId].map((index) => GlobalData.getIdByTypeLevelList(index + 1));
    return Math.floor((places.find((place) => place >= 0) ?? 0) / this.getScreen());
  }

  /** The back button. */
  onBackHome(): void {
    leave(this);
  }
}
