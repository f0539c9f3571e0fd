/*
 * Plays the finale as one fixed timeline started by `setData`: two cards are held up and thrown
 * away, the third appears with its back on, and a flame uncovers its face. Three hand poses take
 * turns, and the same card node serves for both discarded cards. Sounds are passed to the parent,
 * and the button at the end reports "close".
 */
import {
  animate,
  Component,
  call,
  fadeTo,
  hide,
  moveBy,
  type Node,
  scaleTo,
  sequence,
  together,
  turnBy,
  wait,
} from '#engine';
import { fadeIn, showNow, showOnly } from '#script/view/base/moves.ts';
import { BURNS, HELD, MUSINGS } from './data.ts';
import { showFace } from './Level_289_Pai.ts';
import type { Finale } from './trick.ts';

/** He throws two cards away, and burns the back off the third. Tells the parent each "sound", and "close". */
export class Level_289_End extends Component {
  /** His hand reaches, takes, and holds `shou3pai`. */
  shou1!: Node;
  shou2!: Node;
  shou3!: Node;
  shou3pai!: Node;
  /** The last card, its face, its cover and the flame. */
  shou4!: Node;
  shou4pai!: Node;
  mask!: Node;
  fire!: Node;
  tips!: Node;
  btn!: Node;

  override onLoad(): void {
    this.node.ts = this;
  }

  /** Plays it all. */
  setData([first, second, chosen]: Finale): void {
    fadeIn(this.node, 0.2);
    this.timeline([
      [1.2, () => this.reach()],
      [2.2, () => this.hand(this.shou2)],
      [2.4, () => this.hold(first)],
      [4.4, () => this.say(1)],
      [4.9, () => this.discard(1)],
      [6.1, () => this.changeHands()],
      [7.1, () => this.hand(this.shou2)],
      [7.3, () => this.hold(second)],
      [7.3, () => this.sound('这张嘛')],
      [9.8, () => this.say(3)],
      [10.3, () => this.discard(-1)],
      [11.8, () => this.hand(null)],
      [11.8, () => this.say(4)],
      [14.8, () => this.present(chosen)],
      [16.3, () => this.burn()],
      [17.8, () => this.offerClose()],
    ]);
  }

  private sound(name: string): void {
    this.node.parent?.emit('sound', name);
  }
  private say(state: number): void {
    // `state` picks both the balloon and the spoken line, so the children of `tips` must stand in
    // the order of `MUSINGS`.
    showOnly(this.tips, state);
    this.sound(MUSINGS[state] as string);
  }
  private hand(pose: Node | null): void {
    // With null no pose matches, and all three disappear.
    for (const node of [this.shou1, this.shou2, this.shou3]) node.active = node === pose;
  }

  private reach(): void {
    fadeIn(this.shou1, 0.2);
    this.say(0);
  }
  private hold(card: string): void {
    showFace(this.shou3pai, card);
    // The first throw left this card far off and turned, so it is put back before the second is
    // shown.
    this.shou3pai.setPosition(HELD.x, HELD.y).angle = 0;
    this.hand(this.shou3);
  }
  /** To the right, or with -1 to the left. */
  private discard(way: 1 | -1): void {
    const flight = together(moveBy(0.5, 600 * way, -300), turnBy(0.5, 360 * way));
    const letGo = call(() => void this.shou3pai.run(flight));
    // The hand swings by -5, 15 and -10 degrees and so ends straight. The card leaves after 0.4
    // seconds and flies for 0.5, well before the next pose.
    this.shou3.run(turnBy(0.2, -5 * way), turnBy(0.2, 15 * way), letGo, turnBy(0.2, -10 * way));
  }
  private changeHands(): void {
    for (const pose of [this.shou1, this.shou2, this.shou3]) {
      const picture = pose.child('手');
      // Mirrors just the picture, to make it the other hand; the card beside it would otherwise be
      // reversed too.
      picture.scaleX = -1;
      picture.x = -picture.x;
    }
    this.hand(this.shou1);
    this.say(2);
  }

  private present(card: string): void {
    this.sound('诡异转场1');
    this.tips.active = false;
    showFace(this.shou4pai, card);
    fadeIn(this.shou4, 0.2);
    this.shou4.setScale(0.1).run(scaleTo(1, 1));
  }
  private burn(): void {
    const { fire, mask } = this;
    let frame = 0;
    this.sound('火焰');
    showNow(fire);
    fire.opacity = 0;
    // After 0.2 seconds the flame climbs `BURNS` in half a second, the very time in which the mask
    // below loses its height, so the fire rides on the burning edge.
    fire.run(fadeTo(0.2, 255), moveBy(0.5, 0, BURNS), fadeTo(0.2, 0));
    this.schedule(() => showOnly(fire, ++frame % 3), 0.05);
    mask.run(sequence(wait(0.2), animate(0.5, mask, { height: 0 })), hide());
  }

  private offerClose(): void {
    const closed = call(() => void this.node.parent?.emit('close'));
    this.btn.active = true;
    // Taken once and hidden at once, so "close" is sent a single time, after the fade.
    this.btn.once('touchend', () => {
      this.btn.active = false;
      this.node.run(fadeTo(0.2, 0), closed, hide());
    });
  }
}
