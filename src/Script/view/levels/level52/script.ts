import { moveTo, type Node, type TouchEvent, to } from '#engine';
import { ClickType } from '#script/view/base/PictureViewport.ts';
import { Level_52 } from '#script/view/kinds/FindPicture/forms.ts';
import type { Prop } from '#script/view/kinds/FindPicture/Prop.ts';

/** On the screen: the lid follows a finger so far right of where it came down, and is off after so long a way. */
const [SLACK, OFF] = [5, 80];

/** The dragon king's banquet. The lid of the soup is a turtle, and somebody is having a bath beneath it. */
export class DragonBanquet extends Level_52 {
  private lid!: Prop;
  private pushed = 0;

  protected override setUp(): void {
    this.part('海龟汤').once('found', (turtle: Node) => {
      const held = (): void => {
        this.pushed = 0;
        turtle.child('gai/吓一跳').active = true;
      };
      this.lid = this.prop(turtle, { held });
    });
  }

  override onChildTouchMove({ currentTarget: turtle, touch }: TouchEvent): void {
    if (this.clickType !== ClickType.holding || touch.x - touch.startX <= SLACK) return;
    turtle.x += touch.dx;
    this.pushed += touch.dx;
    if (this.pushed > OFF) this.slideOff(turtle);
  }

  private slideOff(turtle: Node): void {
    this.lid.retire();
    turtle.run(moveTo(0.5, 108, -80));
    for (const name of ['gai', 'Circle']) turtle.child(name).run(to(0.5, { angle: 75 }));
    this.scheduleOnce(() => {
      this.part('水煮鱼').active = true;
      turtle.setSize(100, 250);
    }, 0.5);
  }
}
