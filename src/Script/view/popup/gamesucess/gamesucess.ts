import { fadeTo, game, Label, type Node, Particles, type Skeleton, scaleTo } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { TTAPI } from '#script/control/platform/tt/TTAPI.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { Popup } from '#script/control/widgets/Popup.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { showOnly } from '#script/view/base/moves.ts';
import { leaveForList, nextLevel, playNextLevel, reachNext } from '#script/view/game/nextLevel.ts';

/** Ends every level that is won. */
export class gamesucess extends Popup {
  override readonly path = GameResourcesPath.gamesucess;
  protected override readonly kept = true;

  nextBt!: Node;
  /** The line of a success text without a comma. */
  texttitle!: Label;
  /** Two lines, for a text with a comma. */
  texttitles!: Node;
  girl!: Skeleton;
  /** Confetti and prizes. */
  party!: Node;
  /** Only some hosts can share a recording. */
  share!: Node;
  /** A score panel that nothing shows. */
  jinZiTaView!: Node;
  /** Views that stand in for the text of single levels, named "level" and the id. */
  otherView!: Node;

  override start(): void {
    GamePlatform.show_FullScreenVideo1();
  }

  override onEnable(): void {
    game.events.emit(GameEventName.OPEN_SUCCESS);
    MySoundMag.instance.stopAll();
    TTAPI.stopRecord();
    MySoundMag.instance.playSound('sound/结算', GameResourcesPath.gamebase);
    this.celebrate(!GlobalData.gmData.level[GlobalData.curGameLevelId]?.quiet);
    GlobalData.llk_videoCount = 0;
    this.share.active = GamePlatform.is_TT_GAME();
    reachNext(); // the level is won, also for whoever closes the page now
    const next = nextLevel();
    this.nextBt.active = next !== null;
    if (next) {
      PopupMag.instance.close(GameResourcesPath.gametip);
      void ResourcesMag.instance.audoLoadImage(next.id - 1); // it is there by the time the button is pressed
    }
    if (this.jinZiTaView.active) return;
    this.showText();
    BaseData.instance.ChangeGamePlayTime();
    if (GamePlatform.is_TT_GAME()) TTAPI.setImRankData(BaseData.instance.playGameTime);
  }

  private celebrate(loud: boolean): void {
    this.party.active = loud;
    this.girl.play(loud ? '欢呼' : '感动', 0);
    for (const confetti of this.party.all(Particles)) confetti.restart();
  }
  private showText(): void {
    const row = GlobalData.gmData.level[GlobalData.curGameLevelId];
    const lines = (row?.succesTx ?? '').split(',');
    showOnly(this.otherView, `level${row?.id}`);
    if (this.otherView.children.some((view) => view.active)) lines.splice(0, lines.length, '');
    const two = lines.length > 1;
    this.texttitle.text = lines[0] ?? '';
    this.texttitles.children.forEach((child, i) => void (child.need(Label).text = lines[i] ?? ''));
    this.texttitle.node.active = !two;
    this.texttitles.active = two;
    const shown = two ? this.texttitles : this.texttitle.node;
    shown.stop();
    shown.opacity = 0;
    shown.run(fadeTo(0.5, 255), scaleTo(0.1, 0.9), scaleTo(0.1, 1.2), scaleTo(0.2, 1));
  }

  /** The next button. */
  async nextGame(): Promise<void> {
    await playNextLevel({ arrived: () => this.onClose() });
  }

  /** The back button. */
  backLevel(): void {
    leaveForList();
    this.onClose();
  }

  sharePlay(): void {
    TTAPI.shareRecord();
  }

  /** The music ends now: while the popup closes, the next level may already begin its own. */
  override onClose(closed?: () => void): void {
    MySoundMag.instance.stopBGM();
    this.jinZiTaView.active = false;
    super.onClose(closed);
  }
}
