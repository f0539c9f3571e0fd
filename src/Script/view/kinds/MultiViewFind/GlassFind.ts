import type { Label, Node } from '#engine';
import { fadeIn } from '#script/view/base/moves.ts';
import type { FindTipEntry } from '../FindPicture/FindTipEntry.ts';
import { Lens } from '../FindPicture/Lens.ts';
import { MultiViewFind } from './MultiViewFind.ts';

/** Its magnifier is a glass that lies over the window, and its story may have a last page. */
export class GlassFind extends MultiViewFind {
  levelData!: { itemData: FindTipEntry[]; endTalk: string };
  /** The glass. */
  fdjSpriteNode!: Node;
  /** The last page, its words and its button. Without one the success popup opens by itself. */
  endView: Node | null = null;
  endLabel!: Label;
  nextGameBtn!: Node;

  override tipSeconds = 1;

  override onLoad(): void {
    this.lens = this.fdjSpriteNode.need(Lens);
    super.onLoad();
  }

  protected get records(): readonly FindTipEntry[] {
    return this.levelData.itemData;
  }
  protected magnify(view: Node | null): void {
    this.lens?.turnTo(view?.children[0] ?? null);
  }

  protected override complete(): void {
    this.scheduleOnce(this.ShowEndView, 2);
  }
  /** Tells how the story ends. */
  ShowEndView(): void {
    if (!this.endView) {
      this.win(0);
      return;
    }
    this.endLabel.text = this.levelData.endTalk;
    fadeIn(this.endView, 0.2);
    this.nextGameBtn.once('touchend', () => this.win(0));
  }
}
