import { type Node, turnBy } from '#engine';
import { fadeIn } from '#script/view/base/moves.ts';
import { QuestWalk } from '#script/view/kinds/QuestWalk/QuestWalk.ts';
import { spell } from './data.ts';

/** Under the bridge sits one who knows where the other end of the red thread is tied. */
export class Level_47 extends QuestWalk {
  /** His emblem: three rings. */
  taiJiNode!: Node;

  protected override gaps = { two: 100, more: 30, pictures: 35, rows: 30 };

  protected override divine(): void {
    const show = (name: string, seconds: number) => (): void => fadeIn(this.endView.child(name), seconds);
    this.timeline([
      [0, show('这一头', 1)],
      [1.3, show('那一头', 1)],
      [1.3, () => this.commentator?.say(spell.far)],
      [2.3, () => this.spin()],
      [4.6, show('有缘人', 0.5)],
      [4.6, () => this.commentator?.say(spell.there)],
      [5.1, show('cityLabel', 0.5)],
      [5.6, show('信不信', 0.5)],
    ]);
  }
  private spin(): void {
    this.PlaySound_Other('齿轮');
    this.taiJiNode.active = true;
    [360, -720, 1440].forEach((degrees, ring) => void this.taiJiNode.children[ring]?.run(turnBy(2, degrees)));
  }
}
