import {
  Collider,
  Component,
  call,
  distance,
  fadeTo,
  hide,
  moveTo,
  Node,
  type Running,
  remove,
  Skeleton,
  to,
  type Vec2,
  wait,
} from '#engine';
import { Direction } from '#script/view/base/touch/TouchDirectionControl.ts';
import { STEPS } from './Maze.ts';
import { PATH_BOX } from './OutGui.ts';

/** For each way: the child that marks where the bump shows, the trail, and half the seconds of the squash. */
export const WAYS = {
  [Direction.right]: { marker: 'rightAni', trail: 'right', squash: 0.05 },
  [Direction.left]: { marker: 'zuoAni', trail: 'zuo', squash: 0.1 },
  [Direction.up]: { marker: 'topAni', trail: 'top', squash: 0.1 },
  [Direction.down]: { marker: 'bottomAni', trail: 'bottom', squash: 0.1 },
} as const;
/** So far the player slides on through the exit. */
const OVERSHOOT = 90;
const PATH_WIDTH = 30;

interface Slide {
  direction: Direction;
  stop: Vec2;
  /** It goes on through the exit. */
  escapes: boolean;
  arrived(): void;
  /** The squash is over too. */
  settled(): void;
}

/** The player's figure: how it slides, bumps, dies and comes back. */
export class Runner extends Component {
  /** Units a second. */
  woSpeed = 4000;
  private moveTw: Running | null = null;
  private trail: Node | null = null;

  /** Slides, in place of the slide before. */
  slide({ direction, stop, escapes, arrived, settled }: Slide): void {
    const { node } = this;
    const [step, way] = [STEPS[direction], WAYS[direction]];
    const beyond = escapes ? OVERSHOOT : 0;
    const [from, end] = [
      { x: node.x, y: node.y },
      { x: stop.x + step.x * beyond, y: stop.y + step.y * beyond },
    ];
    const far = distance(from, direction === Direction.down ? end : stop);
    const seconds = far / this.woSpeed;
    const squashed = step.x ? 'scaleX' : 'scaleY';
    this.moveTw?.stop();
    this.moveTw = node.setScale(1).run(
      moveTo(seconds, end.x, end.y),
      call(() => {
        this.showDisCheckNode(from, end);
        if (!escapes) this.bump(node.child(way.marker));
        arrived();
      }),
      to(way.squash, { [squashed]: 0.9 }),
      to(way.squash, { [squashed]: 1 }),
      call(settled),
    );
    this.trail?.setSize(0, this.trail.height).stop();
    this.trail = node.child(way.trail);
    this.trail.run(to(seconds, { width: far }), to(0.1, { width: 0 }));
  }
  /** Goes through the last slide once more, from where it is. */
  slideAgain(): void {
    this.moveTw?.start();
  }

  /** Stops, shows its wounds and fades. */
  die(): void {
    this.moveTw?.stop();
    this.node.child('gui').active = true;
    this.node.run(wait(0.4), fadeTo(0.6, 0));
  }
  /** Is back, wounds and all. */
  revive(): void {
    this.node.stop();
    this.node.opacity = 255;
  }

  private bump(marker: Node): void {
    const ani = this.node.child('ani');
    ani.stop();
    Object.assign(ani, { active: true, x: marker.x, y: marker.y, scaleX: marker.scaleX, angle: marker.angle });
    ani.need(Skeleton).play('newAnimation', 1);
    ani.run(wait(0.5), hide());
  }
  /** A slide is too fast for the cells that it passes to notice: this box over its way tells them. */
  private showDisCheckNode(from: Vec2, end: Vec2): void {
    const [dx, dy] = [from.x - end.x, from.y - end.y];
    const [width, height] = [Math.abs(dx) || PATH_WIDTH, Math.abs(dy) || PATH_WIDTH];
    const box = new Node(PATH_BOX).setPosition(end.x, end.y);
    box.add(Collider, { shape: { kind: 'box', x: dx / 2, y: dy / 2, width, height } });
    this.node.parent?.addChild(box).run(wait(1), remove());
  }
}
