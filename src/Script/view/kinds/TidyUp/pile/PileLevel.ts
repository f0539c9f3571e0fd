import { call, fadeTo, hide, type Node, sequence, turnTo, wait } from '#engine';
import { fadeIn } from '#script/view/base/moves.ts';
import { Cover } from '../Cover.ts';
import type { Place } from '../RoomLevel.ts';
import { TidyUpLevel } from '../TidyUpLevel.ts';
import { type Hoard, type Hoards, Pile } from './Pile.ts';

/** So far the mattress slides. */
const SLIDE = 300;

/** A tidy-up with one chore: a pile on the bed must go, stack by stack, to places where nobody will find it. */
export abstract class PileLevel<Name extends string = string> extends TidyUpLevel<Name> {
  override grows = 1;
  override leastWay = 0.01;

  pile!: Pile;
  /** The parts that a tool has opened. */
  protected readonly broken = new Set<string>();
  /** The fruit is shut for good. */
  protected lidOn = false;
  private mattress!: Cover;

  /** Nothing lies on the bed any more, and the fruit is whole again. */
  protected get isAllHidden(): boolean {
    return this.pile.left === 0 && this.lidOn;
  }

  /** The mattress can be slid aside, with all that is on it. */
  protected slideMattress(): void {
    const slides = (open: boolean): void => {
      this.PlaySound_Other('暗格');
      this.pile.shift(open ? SLIDE : -SLIDE);
    };
    const options = { by: { x: SLIDE, y: 0 }, least: 100, arrows: '席梦思/箭头', slides };
    this.mattress = new Cover(this, '席梦思', options);
  }
  /** The pile on the mattress, what the hand takes from it, and where that can go. */
  protected heap(heap: string, stack: string, hoards: Hoards, arrived: (place: string) => void): void {
    this.pile = new Pile(this, this.part(`席梦思/${heap}`), stack, hoards, arrived);
  }
  /** The place "钱床单". */
  protected underMattress(): Hoard {
    const took = (): void => {
      this.showStack('钱床单', 1, 0.25);
      this.mattress.seal(0.5);
    };
    return { holds: 1, open: () => this.mattress.open, took };
  }
  /** One more of the stacks in that part shows. */
  protected showStack(name: string, count: number, seconds = 0): void {
    const stack = this.part(name).children[count - 1];
    if (stack) fadeIn(stack, seconds);
  }

  /** For the top half of a fruit: it goes back on once two stacks lie inside. */
  protected lidOf(fruit: string, shut = (): void => {}): Place {
    const whole = call(() => this.blend(fruit, '开', '整'));
    const cover = (top: Node): void => {
      this.lidOn = true;
      shut();
      top.run(this.flyTo(fruit), whole, fadeTo(0.25, 0), hide());
    };
    return { when: () => this.pile.in(fruit) === 2, do: cover };
  }
  /** For the hammer: it strikes that part once, which `breaks` a moment later, and is back in its place. */
  protected blow(name: string, breaks: () => void): Place {
    const hit = (): void => {
      breaks();
      this.PlaySound('砸地');
    };
    const strike = (hammer: Node): void => {
      this.broken.add(name);
      const swing = sequence(turnTo(0.3, 40), turnTo(0.1, -50));
      hammer.run(this.flyTo(name, 90, -40, 0), swing, call(hit), wait(0.2), turnTo(0, 0), this.flyHome(hammer, 0));
    };
    return { when: () => !this.broken.has(name), cooldown: 0.6, do: strike };
  }
}
