import { Component, instantiate, type Node, type PageView, type Prefab } from '#engine';
import { CenterEvent } from '#script/control/event/CenterEvent.ts';
import { EventCenter } from '#script/control/event/EventCenter.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { LevelTypeItem } from './LevelTypeItem.ts';
import { leave } from './leave.ts';

/** The level categories, four to a page. No scene holds it so far: the home screen opens one category at once. */
export class LevelTypeView extends Component {
  pageView!: PageView;
  /** Copied for every page; its child "content" takes the tiles. */
  pageItem!: Node;
  levelItem!: Prefab;

  override start(): void {
    this.addItem();
  }

  /** The last place on a page, counted from 0. */
  getScreen(): number {
    return 3;
  }

  private addItem(): void {
    this.pageView.removeAllPages();
    const hidden = new Set(GlobalData.gmConfig.closeType.split(','));
    let page: Node | null = null;
    GlobalData.gameCfg.levelTypeData.forEach((row, index) => {
      if (row.hideFlag || hidden.has(String(row.id))) return;
      if (!page || page.child('content').children.length > this.getScreen()) {
        page = this.pageItem.clone();
        page.active = true;
        this.pageView.addPage(page);
      }
      const tile = instantiate(this.levelItem);
      tile.need(LevelTypeItem).setData(row, () => this.choose(index));
      page.child('content').addChild(tile);
    });
    GlobalData.levelLoad = true;
  }

  private choose(index: number): void {
    EventCenter.emit(CenterEvent.enterCategory, index);
    leave(this);
  }

  /** The back button. */
  onBackHome(): void {
    leave(this, () => {
      MySoundMag.instance.stopBGM();
      MySoundMag.instance.playBGM('sound/主要背景音乐', GameResourcesPath.home);
    });
  }
}
