/*
 * Walks the rat on its round, lets it dodge the shovel and turns it into a dead and then a roast
 * one. The round is a scheduled callback, which dodge suspends and die ends for good. From then on
 * the dragged body carries the play, and whether the prisoner is bound decides if she eats it.
 */
import { call, moveBy, type Node, type Vec2 } from '#engine';
import type { Story } from './data.ts';
import type { Prisoner } from './Prisoner.ts';

/** How it dodges a shovel: which way it faces, from where, how far and how long. */
const LEGS = [
  [-1, -25, 100, 0.2],
  [1, 125, -200, 0.4],
  [-1, -125, 200, 0.4],
  [1, 125, -200, 0.4],
  [-1, -125, 100, 0.2],
] as const;

/** The rat, alive, dead and roast. */
export class Rat {
  private readonly node: Node;
  /**
   * The outer node carries the round, this inner one the turns and the darts, so neither upsets
   * the other's position.
   */
  private readonly figure: Node;
  private readonly home: Vec2;
  /** Seconds for which it has been on its round. */
  private walked = 0;

  constructor(
    private readonly story: Story,
    private readonly prisoner: Prisoner,
  ) {
    this.node = story.part('老鼠');
    this.figure = this.node.child('老鼠');
    this.home = { x: this.node.x, y: this.node.y };
    story.schedule(this.patrol);
  }
  /** Four seconds out, and four back. */
  private readonly patrol = (dt: number): void => {
    this.walked = (this.walked + dt) % 8;
    const side = this.walked < 4 ? 1 : -1;
    // Rises from 0 to 1 and falls again: at 2 and at 6 seconds it is 0.5, which puts the rat 75 to
    // the left and 50 up, facing opposite ways.
    const far = 1 - Math.abs(this.walked / 4 - 1);
    this.node.setPosition(this.home.x - 150 * far, this.home.y + 100 * far);
    this.face(side, 25 * side);
  };
  private face(side: number, x: number): void {
    this.figure.scaleX = side;
    this.figure.x = x;
  }

  /** No shovel is quick enough. */
  dodge(): void {
    const { story, figure } = this;
    story.takeOut('铲子');
    story.part('老鼠/铲子').active = true;
    story.unschedule(this.patrol);
    // The legs last 0.2 + 3 × 0.4 + 0.2 = 1.6 seconds, the moment at which the shovel goes back. A
    // turn shifts x by 50, as between the patrol's 25 and -25, so the first leg ends at 75 and the
    // second starts from 125.
    figure.run(...LEGS.flatMap(([side, x, way, seconds]) => [call(() => this.face(side, x)), moveBy(seconds, way, 0)]));
    story.timeline([
      [1.6, () => story.remove('老鼠/铲子')],
      [1.6, () => story.bag.hold('铲子')],
      [1.6, () => (story.part('老鼠/鄙视').active = true)],
      [3.6, () => story.remove('老鼠/鄙视')],
      [3.6, () => story.schedule(this.patrol)],
      [3.6, () => story.unlock()],
    ]);
  }

  swat(): void {
    const { story } = this;
    // A child of the walking node, so it keeps up with the rat, whose round goes on until die.
    const swatter = this.node.child('苍蝇拍');
    story.takeOut('苍蝇拍');
    swatter.active = true;
    story.actOnce(swatter, 'newAnimation', () => {
      story.bag.hold('苍蝇拍');
      story.PlaySound('苍蝇拍拍打');
      story.PlaySound('老鼠叫');
      story.remove(swatter);
      story.unlock();
      this.die();
    });
  }
  private die(): void {
    const { story, node } = this;
    story.unschedule(this.patrol);
    node.width = 0;
    story.hide(node);
    story.scheduleOnce(() => this.prisoner.meiziShuo('我好像饿了'), 0.2);
    story.show([
      story.part('死老鼠').setPosition(node.x, node.y),
      story.part('老鼠洞').setPosition(node.x + 30, node.y - 20),
    ]);
    story.drag('死老鼠', {
      on: ['妹子', '烛台'],
      again: true,
      do: ({ name }) => (name === '妹子' ? this.feed() : this.roast()),
    });
  }
  private feed(): void {
    // Bound, she takes nothing, and the rat stays for the candlestick.
    if (this.prisoner.isKun) return;
    this.story.remove('死老鼠');
    this.prisoner.meiziShuo('嗯真香');
  }
  private roast(): void {
    const { story } = this;
    const dead = story.part('死老鼠');
    dead.width = 0;
    story.hide(dead);
    story.show(story.part('烤老鼠').setPosition(dead.x, dead.y));
    story.drag('烤老鼠', { on: ['妹子'], again: true, do: () => this.prisoner.meiziShuo('我不吃熟的') });
  }
}
