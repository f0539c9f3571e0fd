import { call, fadeTo, game, Label, type Node, type Picture, type Sprite } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { Popup } from '#script/control/widgets/Popup.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData, type LevelRow } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import type { AutoLoadGameTis } from './AutoLoadGameTis.ts';

const HINT = 1;
const ANSWER = 2;
/** How many times larger than its room a picture may be, across and down: it then scrolls. */
type Room = readonly [across: number, down: number];
const PLAIN: Room = [1, 1];
const DOWN: Room = [1, Number.POSITIVE_INFINITY];
const ALONG: Room = [Number.POSITIVE_INFINITY, 1];
/** Their answer pictures scroll, as those do that are much wider than high ("isTipScroll" in "json/levelData"). */
const LONG_ANSWERS = new Set([229, 232, 234, 237, 245, 257, 268, 294]);

/** An upright page needs no scrolling sideways: it stands in the middle. */
const isWide = ({ full: [width, height] }: Picture): boolean => width > height;

interface HintData {
  /** 2: call `back` when the popup closes. */
  type?: number;
  back?: () => void;
}

/** The hint, free of charge, and after it the answer, for a video. What was unlocked once stays so. */
export class gametip extends Popup {
  override readonly path = GameResourcesPath.gametip;

  /** What hides the hint, and the hint: a text, or a picture where the level has no text. */
  playtip!: Node;
  tipimg!: Node;
  tipSprite!: Sprite;
  /** What hides the answer, and the answer's text. */
  playanswer!: Node;
  answerimg!: Node;
  /** The answer can be had now; not yet. */
  answerok!: Node;
  answerImage!: Node;
  /** Says that the answer picture is on its way, while it is. */
  comingLabel!: Node;
  /** The answer picture: alone, or in one of two scrolling views. */
  curLevelTis!: Sprite;
  scrollNode!: Node;
  scrollImg!: Sprite;
  scrollNode_Row!: Node;
  scrollImg_Row!: Sprite;
  /** Several answer pictures. */
  curLevelViewTis!: AutoLoadGameTis;

  private leveldata!: LevelRow;
  private showtype = 1;
  private back: (() => void) | undefined;

  setData({ type = 1, back }: HintData): void {
    this.showtype = type;
    this.back = back;
  }

  override onEnable(): void {
    GamePlatform.show_FullScreenVideo1();
    this.leveldata = GlobalData.gmData.level[GlobalData.curGameLevelId] as LevelRow;
    this.updateText();
  }

  override onDisable(): void {
    if (this.showtype === 2) this.back?.();
  }

  /** For prefabs from outside: closes the popup, and lets the list open at this level's page. */
  backHome(): void {
    GlobalData.openLevel = true;
    this.close(() => void (GlobalData.back_state = 1));
  }

  /** The hint button. */
  showTip(): void {
    if (this.unlocked(HINT)) GameUtil.showTip('已解锁');
    else this.unlock(HINT);
  }

  /** The answer button. */
  showAnswer(): void {
    if (!this.unlocked(HINT) || this.unlocked(ANSWER)) {
      GameUtil.showTip(this.unlocked(HINT) ? '已解锁' : '请先看提示,再看答案');
      return;
    }
    GameUtil.showVideo(() => this.unlock(ANSWER));
  }

  private unlocked(what: number): boolean {
    return GmData.instance.isLock(this.leveldata.levelResId, what) === 'ok';
  }
  private unlock(what: number): void {
    GmData.instance.setLevelTip(this.leveldata.levelResId, what);
    if (this.isValid) this.updateText();
    MySoundMag.instance.playSound('sound/解锁答案', GameResourcesPath.gamebase);
  }

  /** Shows whatever is unlocked and not yet shown. */
  updateText(): void {
    if (this.unlocked(HINT) && this.playtip.active) this.revealHint();
    if (this.unlocked(ANSWER) && this.playanswer.active) this.revealAnswer();
  }

  private revealHint(): void {
    const { levelTip = '', levelResId } = this.leveldata;
    this.playtip.active = false;
    this.answerok.active = true;
    this.answerImage.active = false;
    this.reveal(this.tipimg, levelTip);
    if (!levelTip) this.showPicture(this.tipSprite, this.picture(`tishi/${levelResId}Tis`));
  }

  private revealAnswer(): void {
    this.playanswer.active = false;
    this.reveal(this.answerimg, this.leveldata.levelAnswer ?? '');
    game.events.emit(GameEventName.LOOK_ANSWER);
    const { levelResId, id } = this.leveldata;
    const own = this.node.find(`${levelResId}Tis`);
    if (own) own.active = true;
    const strip = this.curLevelViewTis.show(levelResId);
    if (strip) void this.announce(...strip);
    if (strip || id === 250) return;
    const picture = this.picture(`tis/${levelResId}Tis${this.round(id)}`);
    if (!picture) return;
    void this.announce(picture);
    if (id === 76) this.showPicture(this.scrollImg, picture, this.scrollNode, DOWN);
    else if (this.isLong(id, levelResId) && isWide(picture))
      this.showPicture(this.scrollImg_Row, picture, this.scrollNode_Row, ALONG);
    else this.showPicture(this.curLevelTis, picture);
  }

  private async announce(...pictures: Picture[]): Promise<void> {
    this.comingLabel.active = true;
    await Promise.all(pictures.map((picture) => game.assets.decode(picture)));
    if (this.isValid) this.comingLabel.active = false;
  }

  /** Level 208 is played in two rounds, each with its own answer. */
  private round(id: number): string {
    const round = GlobalData.GameNum_208;
    return id === 208 && (round === 1 || round === 2) ? `_${round}` : '';
  }
  private isLong(id: number, levelResId: string): boolean {
    if (LONG_ANSWERS.has(id)) return true;
    const bundle = game.assets.get(levelResId);
    if (!bundle?.has('json', 'json/levelData')) return false;
    return Boolean(bundle.json<{ isTipScroll?: boolean | number }>('json/levelData')?.isTipScroll);
  }

  private picture(path: string): Picture | null {
    const bundle = game.assets.get(this.leveldata.levelResId);
    return bundle?.has('pictures', path) ? bundle.picture(path) : null;
  }
  /** As large as the sprite's room allows; in a scrolling view it may be longer one way. */
  private showPicture(sprite: Sprite, picture: Picture | null, view = sprite.node, [w, h] = PLAIN): void {
    if (!picture) return;
    const [width, height] = picture.full;
    const scale = Math.min((sprite.node.width * w) / width, (sprite.node.height * h) / height);
    sprite.picture = picture;
    sprite.node.setSize(width * scale, height * scale);
    view.active = true;
  }

  /** Fades a text in; no touches meanwhile. */
  private reveal(node: Node, words: string): void {
    node.need(Label).text = words;
    node.active = true;
    node.opacity = 0;
    game.events.emit(GameEventName.LOCK_SCREEN, true);
    node.run(
      fadeTo(0.5, 255),
      call(() => game.events.emit(GameEventName.LOCK_SCREEN, false)),
    );
  }
}
