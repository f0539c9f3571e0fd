import { Component, game, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { TTAPI } from '#script/control/platform/tt/TTAPI.ts';
import { type NextLevelResult, nextLevel, playNextLevel } from '#script/view/game/nextLevel.ts';

/** A level's own last page, in place of the success popup. It keeps no score; it leads home or on. */
export class LastPage extends Component {
  nextBtn!: Node;
  /** Only some hosts can share a recording. */
  shareBtn!: Node;

  /** Back and next answer only once, but next again after these. */
  protected readonly triesAgain: readonly NextLevelResult[] = ['not loaded'];
  private readonly pressed = new Set<'back' | 'next'>();

  override onEnable(): void {
    this.shareBtn.active = GamePlatform.is_TT_GAME();
  }

  /** Home, and the next level does not count as reached. */
  onClickBack(): void {
    if (!this.firstPress('back')) return;
    MySoundMag.instance.stopBGM();
    game.events.emit(GameEventName.BACK_HOME);
  }
  onClickShare(): void {
    TTAPI.shareRecord();
  }
  /** On to the next level. */
  async onClickNext(): Promise<void> {
    if (!nextLevel() || !this.firstPress('next')) return;
    const leaving = (): void => MySoundMag.instance.stopBGM();
    if (this.triesAgain.includes(await playNextLevel({ needsPower: true, leaving }))) this.pressed.delete('next');
  }
  private firstPress(button: 'back' | 'next'): boolean {
    if (this.pressed.has(button)) return false;
    this.pressed.add(button);
    return true;
  }
}
