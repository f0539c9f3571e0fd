import { Component, game, instantiate, type PageView, type Prefab } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData, type LevelRow } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import { LevelItem } from './LevelItem.ts';
import { leave } from './leave.ts';
import { PageItem } from './PageItem.ts';

const PER_PAGE = 6;

/** The level list: photos in an album, six to a page. */
export class LevelView extends Component {
  pageView!: PageView;
  pageItem!: Prefab;

  /** Shows these levels, from the page where the player was. */
  showLevelViewByData(rows: readonly LevelRow[]): void {
    this.addItem(rows);
    this.unschedule(this.selectNowPager);
    this.scheduleOnce(this.selectNowPager, 0.1);
    void this.fetchAhead();
  }

  /** While the player looks at the first page: the photos of the others, then the letters that any level will need. */
  private async fetchAhead(): Promise<void> {
    if (!game.assets.get(GameResourcesPath.HomeImage)) await this.fetchPhotos();
    for (const name of [GameResourcesPath.HomeImage, GameResourcesPath.gamebase]) await game.assets.complete(name);
  }

  /** They did not come at the start. The list can do without them, and asks again each time it opens. */
  private async fetchPhotos(): Promise<void> {
    GameUtil.showTip('照片还在路上,先挑一关玩吧');
    if (!(await game.assets.load(GameResourcesPath.HomeImage)) || !this.isValid) return;
    for (const item of this.node.all(LevelItem)) item.showPictures();
  }

  private addItem(rows: readonly LevelRow[]): void {
    this.pageView.removeAllPages();
    for (let page = 0; page * PER_PAGE < rows.length; page++) {
      const node = instantiate(this.pageItem);
      node.need(PageItem).setData(page, PER_PAGE, rows);
      this.pageView.addPage(node);
    }
    GlobalData.levelLoad = true;
  }

  /** Back from a level: its page. From the home screen: the first one. */
  private selectNowPager(): void {
    const pages = this.pageView.pageCount;
    if (pages === 0) return;
    let page = 0;
    if (GlobalData.back_state === 1) {
      GlobalData.back_state = -1;
      page = Math.min(this.lastPlayed(), pages - 1);
    }
    this.pageView.turnTo(page, 0);
    this.pageView.content.children[page]?.need(PageItem).addItem(false);
  }

  /** The page of the level just played; of the last level reached when the list does not hold it; else the first. */
  private lastPlayed(): number {
    const rows = GlobalData.curTypeLevelList;
    const place = (index: number) => rows.findIndex((row) => row.id === index + 1);
    const at = place(GlobalData.curGameLevelId);
    return Math.floor(Math.max(0, at >= 0 ? at : place(GmData.instance.getNowLevel())) / PER_PAGE);
  }

  /** The back button. */
  onBackHome(): void {
    leave(this);
  }
}
