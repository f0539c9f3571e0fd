import { popUp } from '#script/view/base/moves.ts';
import { Level_89 } from '#script/view/kinds/QuestWalk/Level_89.ts';

/** A mosquito asks, and bites for every wrong answer. */
export class Level_104 extends Level_89 {
  protected override judge(right: boolean): void {
    super.judge(right);
    const bite = this.node.child('摊/新包').children.find(({ active }) => !active);
    if (!right && bite) popUp(bite);
  }
}
