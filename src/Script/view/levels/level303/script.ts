import { Label, type Node, turnTo } from '#engine';
import { RuleHorror } from '#script/view/kinds/RuleHorror/RuleHorror.ts';
import { endings } from '#script/view/kinds/StoryScene/endings.ts';
import { barGirl } from './customers.ts';
import type { Line } from './data.ts';

/** The night shift in a small shop. Every customer is a trap, and the rules on the counter tell the way out. */
export class Level_303 extends RuleHorror<Line> {
  override sheet = '黄皮纸';
  override sheetWaits = true;
  override locksAtEnd = true;
  override ending = endings.card;
  /** The customer who is in the shop, and his figure. */
  guest!: { node: Node; figure: Node };
  /** The clock shows the end of the shift. */
  isOk = false;

  protected override begin(): void {
    this.enter('scene1');
    this.music();
    this.scheduleOnce(this.findRules, 1);
  }
  private findRules(): void {
    this.showCaption('终于找到个兼职了。');
    this.offerRules(() => this.scheduleOnce(() => this.next(0, barGirl), 1));
  }
  setClock(hour: number): void {
    this.part('shijian/时针').run(turnTo(0.5, 30 * hour));
  }

  // ---- How customers come, and how it can end

  /** An hour has passed, the door opens, and the next one comes. */
  next(hour: number, guest: (shop: this) => void): void {
    this.timeline([
      [0, () => this.setClock(hour)],
      [0, () => this.show('影子', 0.5)],
      [0.8, () => this.PlaySound('开门')],
      [1, () => this.hide('影子')],
      [1, () => this.setState('玻璃门', '开')],
      [1.5, () => guest(this)],
      [1.8, () => this.PlaySound('开门')],
      [2, () => this.setState('玻璃门', '关')],
    ]);
  }
  /** From the door to the counter, in steps of so many seconds. */
  approach(name: string, pace = 1): void {
    const node = this.part(name);
    this.guest = { node, figure: node.child('人') };
    this.locked = true;
    this.timeline([
      [0, () => this.stand(1)],
      [0, () => this.show(this.guest.figure)],
      [pace, () => this.stand(2)],
      [2 * pace, () => this.look()],
      [2 * pace, () => this.stand(3)],
    ]);
  }
  /** The customer goes on to that pose, perhaps in another clip. */
  stand(pose: number, clip?: string): void {
    const { node, figure } = this.guest;
    node.child(node.name + pose).addChild(figure);
    this.setState(node, node.name + pose);
    if (clip) this.playClip(figure, clip);
  }
  speak(line: Line, seconds = 2): void {
    this.say(this.guest.figure, line, seconds);
  }

  /** Whoever breaks a rule sees the customer's other face. */
  scare(why: string): void {
    const { node } = this.guest;
    this.locked = true;
    this.lines.quiet();
    node.zIndex = 1; // in front of the dark
    this.setState(node, '特写');
    this.pop(node.child('特写'));
    this.show('黑背景');
    this.PlaySound('恐怖转场');
    this.PlaySound('女鬼笑');
    this.scheduleOnce(() => this.lose(why), 1);
  }
  /** His card says why he has left. */
  private lose(why: string): void {
    this.part('alertSB/工牌/原因').need(Label).text = why;
    this.restart();
  }
  scream(why: string): void {
    this.timeline([
      [0, () => this.show('hei')],
      [0.5, () => this.PlaySound('尖叫')],
      [1, () => this.lose(why)],
    ]);
  }
  openDoor(then: () => void, after = 0.5): void {
    this.locked = true;
    this.timeline([
      [0, () => this.PlaySound('开门')],
      [0.2, () => this.setState('玻璃门', '开')],
      [after, then],
    ]);
  }
}
