import { call, hide, type Node } from '#engine';
import { shake } from '#script/view/base/moves.ts';
import type { Release } from './RoomHand.ts';
import type { Place, TidyUpLevel } from './TidyUpLevel.ts';

/** What lies in it is found by whoever comes home. A touch takes the last thing out again, and to where the finger goes. */
export class Bin<Name extends string> {
  private readonly inside: Node[] = [];

  /** `chore` counts what is in the bin. Its part "满" shows that it is not empty. Things take so many `seconds` into it. */
  constructor(
    private readonly level: TidyUpLevel<Name>,
    private readonly name: string,
    private readonly chore: Name,
    private readonly seconds = 0,
  ) {
    level.touched(name, (how) => this.takeOut(how));
  }

  /** Where a thing is dropped that can be thrown away. */
  readonly place: Place = { busy: 0.3, do: (thing) => this.throwIn(thing) };

  private throwIn(thing: Node): void {
    const { level, name, chore, seconds } = this;
    level.done[chore]++;
    const seen = (): void => {
      this.inside.push(thing);
      this.changed();
      level.mutter(level.knows(chore));
    };
    thing.run(level.flyTo(name, 0, 0, seconds), hide(), call(seen));
  }
  private takeOut(how: Release): void {
    const { level, name, chore } = this;
    const thing = this.inside.pop();
    if (!thing) {
      level.part(name).run(shake());
      return;
    }
    level.done[chore]--;
    thing.active = true;
    this.changed();
    const { x, y } = level.showImg.toLocal(how.finger);
    thing.setPosition(x, y);
    const stays = !how.tapped && !level.isOn(how.finger, name) && level.letGo(thing, how);
    if (!stays) thing.run(level.flyHome(thing));
  }
  private changed(): void {
    this.level.PlaySound_Other('扔垃圾');
    this.level.part(`${this.name}/满`).active = this.inside.length > 0;
  }
}
