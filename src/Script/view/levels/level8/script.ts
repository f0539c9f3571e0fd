import type { Node } from '#engine';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import { QuietFind } from '#script/view/kinds/FindPicture/variants.ts';

/** The night school's old photograph. It has no bar, a miss is free, and wherever a finger is lifted it has tapped. */
export class Level_8 extends QuietFind {
  override levelNum = 8;
  /** How many children of the picture are no answers. */
  otherClickCount = 0;

  override view: QuietFind['view'] = {
    fit: 'whole',
    pinch: 0.02,
    tapTravel: Number.POSITIVE_INFINITY,
    lastFingerPans: true,
  };
  override isPunishTime = false;
  override locksAtEnd = false;

  override onLoad(): void {
    this.eventNode = this.node;
    super.onLoad();
  }
  protected override setUp(): void {
    this.answerCount = this.showImg.children.length - this.otherClickCount;
    warnOfHorror(() => this.scheduleOnce(() => this.voice.music(), 0.3));
  }

  /** Also what is hidden or has been found takes the tap. */
  protected override takesTaps(): boolean {
    return true;
  }
  protected override tapped(thing: Node): void {
    this.OnAnswer(thing);
  }
  protected override found(answer: Node): void {
    const closeUp = answer.find('tu');
    if (!closeUp) return;
    const flash = (on: boolean): void => {
      closeUp.active = on;
      answer.zIndex = on ? this.answerNum : 0; // over the neighbours
    };
    flash(true);
    this.scheduleOnce(() => flash(false), 2);
  }
  protected override complete(): void {
    this.win(3);
  }
}
