import { Component, game, type Label, type Sprite } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData, type LevelRow } from '#script/data/GlobalData.ts';

/** A level in the list: a photo taped into the album. */
export class LevelItem extends Component {
  /** The level's picture, and the tape that holds it. */
  levelbg!: Sprite;
  bgSprite!: Sprite;
  title!: Label;

  private row!: LevelRow;
  levelId = 0;

  setData(row: LevelRow): void {
    this.row = row;
    this.levelId = row.id - 1;
  }

  override start(): void {
    this.showPictures();
    game.events.on(GameEventName.UPDATE_WUXIAN_GuanQia, this.showPictures, this);
  }
  override onDestroy(): void {
    game.events.offOwner(this);
  }

  private showPictures(): void {
    if (this.row.levelTitle === '催更') return;
    const place = GlobalData.getIdByTypeLevelList(this.row.id);
    GameUtil.gameboudelImg(this.bgSprite, `img/new/${(place % 2) + 1}`, GameResourcesPath.home);
    const photo = `title${this.row.levelResId}`;
    if (game.assets.get(GameResourcesPath.HomeImage)?.has('pictures', photo)) {
      GameUtil.gameboudelImg(this.levelbg, photo, GameResourcesPath.HomeImage);
    }
    this.title.text = this.row.levelTitle ?? '';
  }

  openGame(): void {
    GamePlatform.show_FullScreenVideo1();
    MySoundMag.instance.playSound('sound/关卡进入', GameResourcesPath.home);
    GlobalData.curGameLevelId = this.levelId;
    void game.scenes.load(GameResourcesPath.GAME_Scene);
  }
}
