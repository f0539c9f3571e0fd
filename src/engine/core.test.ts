import { beforeEach, describe, expect, test, vi } from 'vitest';
import {
  Component,
  call,
  ForgivingStorage,
  fadeTo,
  game,
  MemoryStorage,
  moveBy,
  Node,
  NodePool,
  sequence,
  type TouchEvent,
  turnBy,
  wait,
} from '#engine';
import { FRAME, run } from '#test/engine.ts';

const put = (name: string, x = 0, y = 0, size = 100, parent: Node = game.world.root) =>
  parent.addChild(new Node(name).setPosition(x, y).setSize(size, size));

beforeEach(() => game.reset());

test('components load before any is enabled, parents first, and start a frame later', () => {
  const log: string[] = [];
  class Teller extends Component {
    override onLoad() {
      log.push(`load ${this.node.name}`);
    }
    override onEnable() {
      log.push(`enable ${this.node.name}`);
    }
    override start() {
      log.push(`start ${this.node.name}`);
    }
    override onDisable() {
      log.push(`disable ${this.node.name}`);
    }
    override onDestroy() {
      log.push(`destroy ${this.node.name}`);
      this.destroy(); // once more
    }
  }
  const a = new Node('a');
  const b = a.addChild(new Node('b'));
  b.add(Teller);
  a.add(Teller);
  game.world.root.addChild(a);
  expect(log).toEqual(['load a', 'load b', 'enable a', 'enable b']);
  game.step(FRAME);
  a.destroy();
  expect(log.slice(4)).toEqual(['start a', 'start b', 'disable a', 'disable b', 'destroy b', 'destroy a']);
});

test('a chain of callbacks keeps exact time at any frame rate', () => {
  class Chain extends Component {
    at: number[] = [];
    override onLoad() {
      this.next();
    }
    next = () => {
      this.at.push(Math.round(game.world.time * 1000) / 1000);
      if (this.at.length <= 10) this.scheduleOnce(this.next.bind(this), 0.1);
    };
  }
  const chain = put('x').add(Chain);
  run(1.1);
  expect(chain.at).toEqual([0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.9, 1]);
});

test('what is destroyed never comes on again', () => {
  const log: string[] = [];
  class Guest extends Component {
    override onLoad() {
      log.push('load');
    }
  }
  class Host extends Component {
    override onLoad() {
      this.node.child('guest').need(Guest).destroy();
    }
  }
  const house = new Node('house');
  house.add(Host);
  house.addChild(new Node('guest')).add(Guest);
  game.world.root.addChild(house);
  expect(log).toEqual([]);
  house.destroy();
  const pool = new NodePool(() => new Node('new'));
  pool.put(house);
  expect([game.world.root.addChild(house).shown, pool.get().name]).toEqual([false, 'new']);
});

test('a timeline runs in order, waits while hidden and can be stopped', () => {
  const log: string[] = [];
  const c = put('x').add(class extends Component {});
  const line = c.timeline([
    [0.2, () => log.push('b')],
    [0.1, () => log.push('a')],
    [0.2, () => log.push('c')],
    [1, () => log.push('never')],
  ]);
  run(0.15);
  c.node.active = false;
  run(1);
  expect(log).toEqual(['a']);
  c.node.active = true;
  run(0.1);
  line.stop();
  run(2);
  expect(log).toEqual(['a', 'b', 'c']);
});

test('actions land on their ends and lose no time between them', () => {
  const n = put('x', 10, 0);
  let done = 0;
  n.run(
    moveBy(0.1, 5, 0),
    sequence(wait(0.05), turnBy(0.1, 1440)),
    fadeTo(0.1, 0),
    call(() => {
      done = game.world.time;
    }),
  );
  run(0.4);
  expect([n.x, n.angle, n.opacity]).toEqual([15, -1440, 0]);
  expect(done).toBeCloseTo(0.35, 1);
});

test('a stopped sequence calls nothing more, even from its own call, and can start again', () => {
  const n = put('x');
  let log = '';
  const running = n.run(
    call(() => {
      log += 'a';
      if (log.length === 1) running.stop();
    }),
    call(() => void (log += 'b')),
  );
  run(0.1);
  expect(log).toBe('a');
  running.start();
  run(0.1);
  expect(log).toBe('aab');
});

test('code that throws loses its own action, and nothing else', () => {
  const [n, behind] = [put('x'), put('behind')];
  n.run(
    call(() => {
      throw new Error('a fault in a level');
    }),
  );
  for (const other of [n, behind]) other.run(moveBy(0.1, 10, 0));
  expect(() => game.step(FRAME)).toThrow('a fault in a level');
  expect([n.x > 0, behind.x > 0]).toEqual([true, true]);
  run(0.2);
  expect(n.x).toBe(10);
});

test('a hidden node does not gather stopped actions', () => {
  const n = put('x');
  n.active = false;
  for (let i = 0; i < 5; i++) n.run(moveBy(1, 10, 0)).stop();
  expect(n._runs).toEqual([]);
});

test('a component that throws in every frame stops nothing else, and hides no other fault', () => {
  class Broken extends Component {
    override update() {
      throw new Error('a fault in a level');
    }
  }
  let updates = 0;
  class Sound extends Component {
    override update() {
      updates++;
    }
  }
  const fails = (message: string) =>
    call(() => {
      throw new Error(message);
    });
  const errors = vi.spyOn(console, 'error').mockReturnValue();
  const n = put('x');
  n.add(Broken);
  n.add(Sound);
  n.run(moveBy(0.1, 10, 0));
  for (const message of ['a second', 'a third']) n.run(fails(message));
  for (let i = 0; i < 10; i++) expect(() => game.step(FRAME)).toThrow('a fault in a level');
  expect([updates, n.x]).toEqual([10, 10]);
  expect(errors.mock.calls.flat().map(({ message }) => message)).toEqual(['a third', 'a second']);
});

describe('storage that refuses for a while', () => {
  let real: MemoryStorage;
  let refusals: number;
  const storage = () =>
    new ForgivingStorage(() => {
      if (refusals-- > 0) throw new Error('no memory');
      return real;
    });
  beforeEach(() => {
    [real, refusals] = [new MemoryStorage(), 0];
    real.setItem('coins', '50');
    real.setItem('wins', ''); // hosts say so that there is nothing
  });

  test('is asked again, and given later what it did not take', () => {
    const kept = storage();
    refusals = 1;
    expect(kept.getItem('coins')).toBe('50');
    refusals = 1;
    kept.setItem('wins', '1');
    expect(real.getItem('wins')).toBe('1');
    refusals = Infinity;
    expect(kept.getItem('coins')).toBe('50');
    kept.setItem('coins', '51');
    expect(kept.getItem('coins')).toBe('51');
    refusals = 0;
    kept.setItem('wins', '2');
    expect(real.getItem('coins')).toBe('51');
  });

  test('is full, and still tells what it holds: the game goes on with its own value', () => {
    const kept = new ForgivingStorage(() => real);
    expect(kept.getItem('coins')).toBe('50');
    const isFull = vi.spyOn(real, 'setItem').mockImplementation(() => {
      throw new Error('full');
    });
    kept.setItem('coins', '51');
    expect([kept.getItem('coins'), real.getItem('coins')]).toEqual(['51', '50']);
    isFull.mockRestore();
    kept.setItem('wins', '1');
    expect(real.getItem('coins')).toBe('51');
  });

  test('keeps what nobody could read, until somebody can', () => {
    const kept = storage();
    refusals = Infinity;
    expect([kept.getItem('coins'), kept.getItem('wins')]).toEqual([null, null]);
    refusals = 0;
    for (const key of ['coins', 'wins']) for (const value of ['1', '2']) kept.setItem(key, value);
    expect([real.getItem('coins'), real.getItem('wins'), kept.getItem('coins')]).toEqual(['50', '2', '50']);
    kept.setItem('coins', '51');
    expect(real.getItem('coins')).toBe('51');
  });

  test('leaves what another tab has stored meanwhile', () => {
    const kept = storage();
    kept.getItem('coins');
    refusals = Infinity;
    kept.setItem('coins', '51');
    refusals = 0;
    real.setItem('coins', '70');
    kept.setItem('wins', '1');
    expect([real.getItem('coins'), kept.getItem('coins')]).toEqual(['70', '70']);
  });

  test('removes also what nobody could read', () => {
    const kept = storage();
    refusals = 3;
    kept.getItem('coins');
    kept.removeItem('coins');
    expect(real.getItem('coins')).toBe(null);
  });

  test('brings nothing back once all is cleared', () => {
    const kept = storage();
    refusals = Infinity;
    kept.setItem('coins', '51');
    refusals = 1;
    kept.clear();
    kept.setItem('wins', '1');
    expect([real.getItem('coins'), kept.getItem('coins')]).toEqual([null, null]);
  });
});

test('a node that is taken in place stays where it is seen, also out of turned and mirrored parents', () => {
  const from = put('from', 100, 50).setScale(-2, 1);
  const to = put('to', 300, 80).setScale(0.5);
  from.angle = 30;
  to.angle = -70;
  const n = put('n', 20, 0, 40, from).setScale(-1, 3);
  const corners = () =>
    [n.toWorld(), n.toWorld({ x: 20, y: 0 }), n.toWorld({ x: 0, y: 20 })].flatMap((p) => [p.x, p.y]);
  const before = corners();
  to.addChildInPlace(n);
  corners().forEach((v, i) => void expect(v).toBeCloseTo(before[i] as number));
});

test('a touch keeps to its node, rises through the ancestors and is cancelled when the node goes', () => {
  const log: string[] = [];
  const hear = (n: Node) => {
    for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const)
      n.on(type, (e: TouchEvent) => log.push(`${n.name} ${type.slice(5)} ${e.touch.dx}`));
  };
  const a = put('a', 100, 100, 200);
  const b = put('b', 0, 0, 50, a);
  hear(a);
  hear(b);
  game.world.touches.down(100, 100);
  game.world.touches.move(110, 100);
  game.world.touches.move(300, 300);
  game.step(FRAME);
  game.world.touches.up(100, 100);
  expect(log.splice(0)).toEqual([
    'b start 0',
    'a start 0',
    'b move 200',
    'a move 200',
    'b move -200',
    'a move -200',
    'b end 0',
    'a end 0',
  ]);
  game.world.touches.down(100, 100);
  b.active = false;
  game.world.touches.up(100, 100);
  expect(log).toEqual(['b start 0', 'a start 0', 'b cancel 0', 'a cancel 0']);
});

test('a listener that throws at the last move keeps no finger on the screen', () => {
  game.world.touches.multiTouch = false;
  const n = put('n', 100, 100);
  const log: string[] = [];
  n.on('touchmove', () => {
    throw new Error('a fault in a level');
  });
  n.on('touchend', () => log.push('end'));
  game.world.touches.down(100, 100, 1);
  expect(() => game.world.touches.up(110, 100, 1)).toThrow('a fault in a level');
  expect([log, game.world.touches.down(100, 100, 2)]).toEqual([['end'], n]);
});

test('a listener that throws at a cancel keeps it from no other', () => {
  const log: string[] = [];
  const shelf = put('shelf');
  for (const name of ['back', 'middle', 'front']) {
    const n = put(name, 100, 100, 50, shelf);
    n.touchThrough = true;
    n.on('touchcancel', () => {
      log.push(name);
      throw new Error('a fault in a level');
    });
  }
  const front = shelf.child('front');
  front.on('touchstart', () => {
    front.active = false;
    shelf.active = false;
  });
  expect(() => game.world.touches.down(100, 100)).toThrow('a fault in a level');
  expect(log).toEqual(['front', 'middle', 'back']);
});

test('where a touch goes through, it ends once for a node above those that hold it', () => {
  const [above, log] = [put('above', 100, 100), [] as string[]];
  put('below', 0, 0, 50, above).on('touchstart', () => {});
  const front = put('front', 0, 0, 50, above);
  front.on('touchstart', () => {});
  front.touchThrough = true;
  for (const type of ['touchend', 'touchcancel'] as const) above.on(type, () => log.push(type));
  game.world.touches.down(100, 100);
  front.active = false;
  game.world.touches.up(100, 100);
  expect(log).toEqual(['touchend']);
});

test('a node goes on through a change of parent, also under the finger', () => {
  const log: string[] = [];
  class Thing extends Component {
    override onDisable() {
      log.push('off');
    }
  }
  const thing = put('thing', 10, 10, 50, put('bag', 100, 100));
  thing.add(Thing);
  for (const type of ['touchend', 'touchcancel'] as const) thing.on(type, () => log.push(type));
  thing.once('touchstart', () => put('scene').addChildInPlace(thing));
  game.world.touches.down(110, 110);
  game.world.touches.up(110, 110);
  expect(log.splice(0)).toEqual(['touchend']);
  const cupboard = put('cupboard');
  cupboard.active = false;
  game.world.touches.down(110, 110);
  cupboard.addChild(thing);
  expect(log).toEqual(['touchcancel', 'off']);
});
