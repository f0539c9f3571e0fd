import { Component, game, type Label, type Picture, type Sprite } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData, type LevelRow } from '#script/data/GlobalData.ts';
import { tellLoadFailed } from '#script/view/game/nextLevel.ts';

/** The photo of a level; null until the photos have come. */
export function photoOf({ levelResId }: LevelRow): Picture | null {
  const photos = game.assets.get(GameResourcesPath.HomeImage);
  const path = `title${levelResId}`;
  return photos?.has('pictures', path) ? photos.picture(path) : null;
}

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

  /** Also when the photos have come late. */
  showPictures(): void {
    const { id, levelTitle } = this.row;
    if (levelTitle === '催更') return;
    const place = GlobalData.getIdByTypeLevelList(id);
    GameUtil.gameboudelImg(this.bgSprite, `img/new/${(place % 2) + 1}`, GameResourcesPath.home);
    this.levelbg.picture = photoOf(this.row) ?? this.levelbg.picture;
    this.showTitle();
  }

  /** On one line, or on two where it has a comma. */
  private showTitle(): void {
    const words = this.row.levelTitle.replace(/[，,]/, '\n');
    this.title.node.height = words.includes('\n') ? 70 : 36;
    this.title.text = words;
  }

  async openGame(): Promise<void> {
    GamePlatform.show_FullScreenVideo1();
    MySoundMag.instance.playSound('sound/关卡进入', GameResourcesPath.home);
    GlobalData.curGameLevelId = this.levelId;
    game.events.emit(GameEventName.load_Screen, 1);
    if (await game.scenes.load(GameResourcesPath.GAME_Scene)) return;
    void tellLoadFailed(() => this.node.shown);
    game.events.emit(GameEventName.load_Screen, 3);
  }
}
