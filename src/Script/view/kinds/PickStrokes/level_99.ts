import type { Node } from '#engine';
import { CenterEvent } from '#script/control/event/CenterEvent.ts';
import { EventCenter } from '#script/control/event/EventCenter.ts';
import { PickStrokes } from './PickStrokes.ts';
import type { StrokeAnswerData } from './StrokeAnswerData.ts';

/** Several large characters. It tells what happens, so that other components can give it a twist. */
export class level_99 extends PickStrokes {
  override levelNum = 99;
  /** The running level, for those components. */
  static Instance: level_99;

  /** Holds the large characters. */
  textListContent!: Node;
  /** So many finds win. */
  passNum = 20;
  /** While false, strokes cannot be picked. */
  canTouchText = true;

  protected readonly winsAfter = 2;

  get characters(): readonly Node[] {
    return this.textListContent.children;
  }
  get target(): number {
    return this.passNum;
  }
  get textMap(): StrokeAnswerData['textMap'] {
    return this.levelData.textMap;
  }
  protected get middle(): Node {
    return this.textListContent;
  }

  override onLoad(): void {
    level_99.Instance = this;
    super.onLoad();
  }

  protected override touched(stroke: Node): void {
    EventCenter.emit(CenterEvent.strokeTouched, { text: stroke.parent?.name, id: stroke.name });
    if (this.canTouchText) super.touched(stroke);
  }
  protected override counted(character: string): void {
    EventCenter.emit(CenterEvent.characterFound, character);
  }
}
