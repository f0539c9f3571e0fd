import { Label } from '#engine';
import { fadeIn } from '#script/view/base/moves.ts';
import { incantation } from './ChoseQuestData.ts';
import { QuestWalk } from './QuestWalk.ts';
import { typed } from './typewriter.ts';

/** Seconds from one line to the next. */
const LINE = 0.7;

/** A walk that ends in typed lines and the player's city. It is won soon after, whether or not he says what he thinks of it. */
export class Level_50 extends QuestWalk {
  protected override divine(): void {
    const named = incantation.length * LINE;
    this.commentator?.remark('divining');
    this.timeline([
      ...typed(this.endView.child('咒语').need(Label), incantation, LINE, LINE),
      [named, () => fadeIn(this.cityLabel.node, 0.5)],
      [named, () => fadeIn(this.endView.child('信不信'), 0.5)],
      [named + 2, () => this.win(0)],
    ]);
  }
}
