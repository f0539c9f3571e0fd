import { Component, type Node, type Sprite } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import type { LevelCategory } from '#script/data/levels.ts';

/** A level category as a card. */
export class LevelTypeItem extends Component {
  itembbg!: Sprite;
  levelbg!: Sprite;
  /** Shown only until the card knows its category. */
  itembg: Node[] = [];
  /** Holds one badge a flag: "light", "new", "moon", "hot". */
  itemNode!: Node;

  private row!: LevelCategory;
  private chosen: () => void = () => {};

  setData(row: LevelCategory, chosen: () => void): void {
    this.row = row;
    this.chosen = chosen;
    for (const badge of this.itemNode.children) badge.active = badge.name === row.levelFlag;
  }

  override start(): void {
    for (const node of this.itembg) node.active = false;
    GameUtil.gameboudelImg(this.levelbg, `titleTypeLevel${this.row.id}`, GameResourcesPath.HomeImage);
    GameUtil.gameboudelImg(this.itembbg, `titleTypeLevelBg${this.row.id}`, GameResourcesPath.HomeImage);
  }

  openGame(): void {
    this.chosen();
  }
}
