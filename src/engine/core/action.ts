/**
 * Timed actions: `node.run(moveBy(0.2, 0, 30, quadOut), wait(1), fadeTo(0.3, 0), call(() => this.next()))`.
 * A started action is one function. It takes the time passed and answers -1 while it goes on, or the time that it did not
 * need once it is done, so that a sequence loses nothing between its parts at any frame rate.
 */
import { type Easing, linear } from './easing.ts';
import { raise } from './for-all.ts';
import type { Node } from './node.ts';

/** Takes the seconds passed; gives -1 while running, else the seconds left over. */
export type Run = (dt: number) => number;

export interface Action {
  /** How long it takes. */
  readonly seconds: number;
  /** Reads the start values and begins. */
  begin(node: Node): Run;
}

type Key = 'x' | 'y' | 'angle' | 'scaleX' | 'scaleY' | 'scale' | 'width' | 'height' | 'opacity';
/** Numbers of a node that an action can change. */
export type Values = Partial<Record<Key, number>>;
type Put<T> = (target: T, value: number) => void;

/** One function per field: several times faster than `node[key] = value` with thousands of actions. */
const PUT: Record<Key, Put<Node>> = {
  x: (n, v) => void (n.x = v),
  y: (n, v) => void (n.y = v),
  angle: (n, v) => void (n.angle = v),
  scaleX: (n, v) => void (n.scaleX = v),
  scaleY: (n, v) => void (n.scaleY = v),
  scale: (n, v) => void n.setScale(v),
  width: (n, v) => void (n.width = v),
  height: (n, v) => void (n.height = v),
  opacity: (n, v) => void (n.opacity = v),
};

/** The action whose step runs now, until one of its own calls stops it. */
let stepping: Running | null = null;

/** The base of all that take time: `begin` reads the node and gives the function that puts it at a share of the way. */
export function timed(seconds: number, begin: (node: Node) => (k: number) => void, ease: Easing = linear): Action {
  return {
    seconds,
    begin(node) {
      const apply = begin(node);
      let t = 0;
      return (dt) => {
        t += dt;
        const over = t - seconds;
        if (over < -1e-9) {
          apply(ease(t / seconds));
          return -1;
        }
        apply(1);
        return Math.max(0, over);
      };
    },
  };
}

function change<T>(target: T, puts: readonly [put: Put<T>, from: number, to: number][]): (k: number) => void {
  return (k) => {
    for (const [put, from, to] of puts) put(target, k === 1 ? to : from + (to - from) * k);
  };
}
function changeNode(
  seconds: number,
  values: Values,
  ease: Easing | undefined,
  end: (from: number, v: number) => number,
): Action {
  const wanted = Object.entries(values) as [Key, number][];
  return timed(
    seconds,
    (node) =>
      change(
        node,
        wanted.map(([key, v]) => [PUT[key], node[key], end(node[key], v)]),
      ),
    ease,
  );
}

/** Brings the node's values to these. */
export const to = (seconds: number, values: Values, ease?: Easing): Action =>
  changeNode(seconds, values, ease, (_, v) => v);
/** Changes the node's values by these; a value that shall change by 0 is left to other actions. */
export const by = (seconds: number, values: Values, ease?: Easing): Action => {
  const changes = Object.fromEntries(Object.entries(values).filter(([, v]) => v !== 0));
  return changeNode(seconds, changes, ease, (from, v) => from + v);
};

export const moveTo = (seconds: number, x: number, y: number, ease?: Easing): Action => to(seconds, { x, y }, ease);
export const moveBy = (seconds: number, x: number, y: number, ease?: Easing): Action => by(seconds, { x, y }, ease);
export const scaleTo = (seconds: number, x: number, y = x, ease?: Easing): Action =>
  to(seconds, { scaleX: x, scaleY: y }, ease);
export const fadeTo = (seconds: number, opacity: number, ease?: Easing): Action => to(seconds, { opacity }, ease);
/** Turns clockwise by so many degrees: 1440 spins four times. */
export const turnBy = (seconds: number, degrees: number, ease?: Easing): Action =>
  by(seconds, { angle: -degrees }, ease);
/** Turns to so many degrees clockwise from upright. */
export const turnTo = (seconds: number, degrees: number, ease?: Easing): Action =>
  to(seconds, { angle: -degrees }, ease);

type Numbers<T> = { [K in keyof T]?: number };
/** Brings numbers of anything, such as a component's `progress` or `fill`, to these. */
export function animate<T extends object>(seconds: number, target: T, values: Numbers<T>, ease?: Easing): Action {
  const wanted = Object.entries(values) as [keyof T, number][];
  const read = ([key, v]: [keyof T, number]): [Put<T>, number, number] => [
    (t, value) => void Object.assign(t, { [key]: value }),
    Number(target[key]),
    v,
  ];
  return timed(seconds, () => change(target, wanted.map(read)), ease);
}

/** Brings the node's tint to a colour. */
export const colorTo = (seconds: number, color: number, ease?: Easing): Action =>
  timed(
    seconds,
    (node) => {
      const from = node.color;
      return (k) => {
        const part = (shift: number): number => {
          const [a, b] = [(from >> shift) & 255, (color >> shift) & 255];
          return Math.round(a + (b - a) * k) << shift;
        };
        node.color = part(16) | part(8) | part(0);
      };
    },
    ease,
  );

/** Hops to a place that far away, in arcs of that height. */
export const jumpBy = (seconds: number, dx: number, dy: number, height: number, jumps = 1): Action =>
  timed(seconds, (node) => {
    const { x, y } = node;
    return (k) => {
      const arc = (k * jumps) % 1;
      if (dx !== 0) node.x = x + dx * k;
      node.y = y + dy * k + height * 4 * arc * (1 - arc);
    };
  });
/** Hops to a place in arcs of that height. */
export const jumpTo = (seconds: number, x: number, y: number, height: number, jumps = 1): Action => ({
  seconds,
  begin: (node) => jumpBy(seconds, x - node.x, y - node.y, height, jumps).begin(node),
});

export const wait = (seconds: number): Action => timed(seconds, () => () => {});
export const call = (fn: (node: Node) => void): Action => ({
  seconds: 0,
  begin: (node) => (dt) => {
    node.world?.timers.before(dt, () => fn(node));
    return dt;
  },
});
/** Shows the node again after a `hide`. */
export const show = (): Action => call((node) => void (node.active = true));
/** Hides the node. What follows goes on all the same, so that it can blink. */
export const hide = (): Action =>
  call((node) => {
    node.active = false;
    if (stepping) stepping.hasHidden = true;
  });
/** Destroys the node. */
export const remove = (): Action => call((node) => node.destroy());

/** One after another. */
export const sequence = (...parts: readonly Action[]): Action => ({
  seconds: parts.reduce((sum, p) => sum + p.seconds, 0),
  begin(node) {
    let i = 0;
    let run: Run | null = null;
    return (dt) => {
      let left = dt;
      for (; i < parts.length; i++) {
        run ??= (parts[i] as Action).begin(node);
        left = run(left);
        if (left < 0 || !stepping) return -1;
        run = null;
      }
      return left;
    };
  },
});

/** All at the same time; done when the longest is. */
export const together = (...parts: readonly Action[]): Action => ({
  seconds: Math.max(0, ...parts.map((p) => p.seconds)),
  begin(node) {
    let runs = parts.map((p) => p.begin(node));
    return (dt) => {
      let least = dt;
      runs = runs.filter((run) => {
        const left = stepping ? run(dt) : -1;
        if (left >= 0) least = Math.min(least, left);
        return left < 0;
      });
      return runs.length ? -1 : least;
    };
  },
});

/** The part n times. */
export const repeat = (times: number, part: Action): Action => ({
  seconds: part.seconds * times,
  begin(node) {
    let n = 0;
    let run: Run | null = null;
    return (dt) => {
      let left = dt;
      for (; n < times; n++) {
        const before = left;
        run ??= part.begin(node);
        left = run(left);
        if (left < 0 || !stepping) return -1;
        run = null;
        if (left === before && times === Number.POSITIVE_INFINITY) return -1; // it took no time: once a frame is enough
      }
      return left;
    };
  },
});
export const forever = (part: Action): Action => repeat(Number.POSITIVE_INFINITY, part);

/** Bends the time of a whole action, calls and waits included. */
export const eased = (ease: Easing, part: Action): Action => ({
  seconds: part.seconds,
  begin(node) {
    const run = part.begin(node);
    let t = 0;
    let given = 0;
    return (dt) => {
      t += dt;
      const over = t - part.seconds;
      const reached = over < -1e-9 ? ease(t / part.seconds) * part.seconds : part.seconds;
      run(Math.max(0, reached - given));
      given = Math.max(given, reached);
      return over < -1e-9 ? -1 : Math.max(0, over);
    };
  },
});

/** One action of one node, started. */
export class Running {
  private run: Run | null = null;
  /** It has ended or was stopped. */
  done = true;
  /** When it was started, until its first step. */
  since = 0;
  /** It has hidden its node itself, and goes on. */
  hasHidden = false;

  constructor(
    private readonly node: Node,
    private readonly action: Action,
  ) {}

  /** Starts it, or starts it again from the beginning. */
  start(): this {
    this.stop();
    this.run = null;
    this.since = this.node.world?.timers.now ?? 0;
    this.done = this.hasHidden = false;
    this.node._runs = [...this.node._runs.filter((r) => r !== this), this];
    if (this.node.shown) this.node.world?.actions.join(this.node);
    return this;
  }

  /** The values stay as they are, calls still to come never run. */
  stop(): void {
    this.done = true;
    if (stepping === this) stepping = null;
    if (!this.node._acting) this.node._runs = this.node._runs.filter((r) => r !== this); // nobody else would
  }

  /** Called by the actions once a frame; the first time it gets what has passed since its start. */
  _step(dt: number, time: number): void {
    const { shown, parent } = this.node;
    if (shown) this.hasHidden = false;
    else if (!this.hasHidden || !parent?.shown) {
      this._wait(time);
      return;
    }
    const passed = this.run ? dt : time - this.since;
    let left = 0; // one that throws is over, or it would throw in every frame
    stepping = this;
    try {
      this.run ??= this.action.begin(this.node);
      left = this.run(passed);
    } finally {
      if (left >= 0 && stepping) this.done = true;
      stepping = null;
    }
  }
  /** The node is or was hidden: what has not begun yet does not begin before now. */
  _wait(now: number): void {
    if (!this.run) this.since = now;
  }
}

/** Steps the nodes that have actions. These live on their node, so they pause, stop and end with it. */
export class Actions {
  private nodes: Node[] = [];

  /** How many nodes have actions under way. */
  get count(): number {
    return this.nodes.length;
  }

  join(node: Node): void {
    if (node._acting) return;
    node._acting = true;
    this.nodes.push(node);
    const now = node.world?.timers.now ?? 0;
    for (const r of node._runs) r._wait(now);
  }

  step(dt: number, time: number): void {
    const faults: unknown[] = [];
    const n = this.nodes.length; // those that join meanwhile wait for the next frame
    for (let i = 0; i < n; i++) {
      const node = this.nodes[i] as Node;
      let ended = false;
      for (const r of node._runs) {
        try {
          if (!r.done) r._step(dt, time);
        } catch (fault) {
          faults.push(fault);
        }
        ended ||= r.done;
      }
      if (ended) node._runs = node._runs.filter((r) => !r.done);
    }
    this.nodes = this.nodes.filter((node) => {
      node._acting = node.shown ? node._runs.length > 0 : node._runs.some((r) => r.hasHidden);
      return node._acting;
    });
    raise(faults);
  }
}
