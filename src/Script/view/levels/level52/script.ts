import { forever, moveTo, type Node, sequence, to, wait } from '#engine';
import { beckon } from '#script/view/base/moves.ts';
import { Level_52 } from '#script/view/kinds/FindPicture/variants.ts';

/** On the screen: the lid follows a finger so far right of where it came down, and is off after so long a way. */
const [SLACK, OFF] = [5, 80];

/** The dragon king's banquet. The lid of the soup is a turtle, and somebody is having a bath beneath it. */
export class DragonBanquet extends Level_52 {
  protected override setUp(): void {
    this.part('海龟汤').once('found', (turtle: Node) => {
      turtle.child('gai').run(forever(sequence(wait(1), beckon(40, 0)))); // there is more beneath
      let pushed = 0;
      const lid = this.prop(turtle, {
        pressed: () => {
          pushed = 0;
          turtle.child('gai/吓一跳').active = true;
        },
        moved: (_x, _y, { x, startX, dx }) => {
          if (x - startX <= SLACK) return;
          turtle.x += dx;
          this.viewport.keep(turtle); // short pushes add up
          pushed += dx;
          if (pushed <= OFF) return;
          lid.disable();
          this.slideOff(turtle);
        },
      });
    });
  }

  private slideOff(turtle: Node): void {
    turtle.child('gai').setPosition(0, 0).stop();
    turtle.run(moveTo(0.5, 108, -80));
    for (const name of ['gai', 'Circle']) turtle.child(name).run(to(0.5, { angle: 75 }));
    this.scheduleOnce(() => {
      this.part('水煮鱼').active = true;
      turtle.setSize(100, 250);
    }, 0.5);
  }
}
