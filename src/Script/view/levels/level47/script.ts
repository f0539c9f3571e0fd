import type { Node } from '#engine';
import { turnBy } from '#engine';
import { fadeIn } from '#script/view/base/moves.ts';
import { QuestWalk } from '#script/view/kinds/QuestWalk/QuestWalk.ts';
import { quests, spell } from './data.ts';

/** Under the bridge sits one who knows where the other end of the red thread is tied. */
export class Level_47 extends QuestWalk {
  override readonly levelData = quests;
  /** His emblem: three rings. */
  taiJiNode!: Node;

  override start(): void {
    super.start();
    this.scheduleOnce(() => void this.say(spell.call), 0.6);
  }

  protected override divine(): void {
    const show = (name: string, seconds: number) => (): void => fadeIn(this.endView.child(name), seconds);
    this.cityLabel.text = this.city;
    this.timeline([
      [0, show('这一头', 1)],
      [1.3, show('那一头', 1)],
      [1.3, () => void this.say(spell.far)],
      [2.3, () => this.spin()],
      [4.6, show('就在', 0.5)],
      [4.6, () => void this.say(spell.there)],
      [5.1, show('cityLabel', 0.5)],
      [5.6, show('信不信', 0.5)],
    ]);
  }
  private spin(): void {
    this.voice.effect('齿轮');
    this.taiJiNode.active = true;
    [360, -720, 1440].forEach((degrees, ring) => void this.taiJiNode.children[ring]?.run(turnBy(2, degrees)));
  }
}
