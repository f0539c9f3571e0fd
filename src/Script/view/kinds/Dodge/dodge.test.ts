/*
 * Plays whole levels in simulated time and compares what is on the field just before and just
 * after something is due. Each test opens a level, puts the player or a bullet where it is wanted,
 * lets time run, and then reads nodes, labels and the recorded events and sounds. The tests of the
 * bosses mostly begin with hits switched off, and some switch them on again shortly before the hit
 * they are about.
 */
import { describe, expect, test } from 'vitest';
import { game, type Node } from '#engine';
import { BulletNode } from '#script/view/kinds/Dodge/BulletNode.ts';
import { type BulletNode_48, MoveType } from '#script/view/kinds/Dodge/BulletNode_48.ts';
import type { DodgeField } from '#script/view/kinds/Dodge/DodgeField.ts';
import type { Level_39 } from '#script/view/kinds/Dodge/Level_39.ts';
import type { Level_48 } from '#script/view/kinds/Dodge/Level_48.ts';
import { finger, play, run } from '#test/playing.ts';

const drag = (dx: number, dy: number) => finger({ x: 375, y: 667 }, { x: 375 + dx, y: 667 + dy });
/**
 * Takes a time since the world began, not a span, so the times within one test must ascend.
 */
const runTo = (time: number) => run(time - game.world.time);
const placeOf = ({ x, y }: Node) => [x, y];
/**
 * The swarm keeps ended bullets in its list until the next launch, hence the look at `IsMove`.
 */
const flying = ({ swarm }: DodgeField, type: MoveType) =>
  (swarm.bullets as BulletNode_48[]).filter((bullet) => bullet.IsMove && bullet.moveType === type);

describe('chasers', () => {
  test('wait for the first drag, whose step is dropped on the axis on which it would leave the field', async () => {
    const { level } = await play<Level_39>(39);
    const waiting = level.BulletList.children.map(placeOf);
    run(3);
    expect([level.BulletList.children.map(placeOf), level.TimeLabel.text]).toEqual([waiting, '']);
    // The finger's way counts 1.5 times: x would become 307.5, which is the bound itself, so it is
    // dropped; y goes from -140 to -110.
    drag(205, 20);
    expect([placeOf(level.PlayerNode), level.TimeLabel.text]).toEqual([[0, -110], '1s']);
    run(1);
    expect([level.BulletList.children.length, level.TimeLabel.text]).toEqual([waiting.length + 2, '2s']);
  });

  test.each([
    [4, 4, true],
    [7, 0, false],
    [0, 7, false],
  ])('one that is %i beside and %i above him catches him: %s', async (dx, dy, catches) => {
    const { level } = await play<Level_39>(39);
    drag(1, 0);
    run(0.5);
    const { PlayerNode: player, BulletList } = level;
    BulletList.children[0]?.setPosition(player.x + dx, player.y + dy);
    run(0.01);
    expect(level.IsGameOver).toBe(catches);
  });

  // The clock gains 1 before the catch, so 68 becomes 69, one short of the goal, and 69 becomes
  // 70, which wins.
  test.each([
    [68, 1.5, 'restart'],
    [69, 2, 'open gamesucess'],
  ])('one born on the player after %i s catches him when it has grown; %d s later: %s', async (time, after, end) => {
    const { level, events, log } = await play<Level_39>(39);
    drag(1, 0);
    level.NowTime = time;
    run(1.05);
    // The newest child is a chaser about 0.05 s old. It needs 0.3 s to grow, so it is harmless
    // after 0.2 s more and catches within the next 0.1 s.
    level.BulletList.children.at(-1)?.setPosition(level.PlayerNode.x, level.PlayerNode.y);
    run(0.2);
    expect(level.IsGameOver).toBe(false);
    run(0.1);
    expect(level.node.all(BulletNode).some((chaser) => chaser.IsMove)).toBe(false);
    // Stops about 0.1 s short of the end. The clock still shows the value at the catch, which
    // proves that it was stopped.
    run(after - 0.15);
    expect([level.NowTime, events, log]).toEqual([time + 1, [], []]);
    run(0.2);
    expect(events).toEqual([end]);
  });
});

describe('three bosses', () => {
  /** A level in which bullets do no harm, as long as the player stays outside the field, where no shield lies. */
  async function watch(id: number) {
    const played = await play<Level_48>(id);
    played.level.isCanHit = false;
    // A shield picked up here would set `isCanHit` back to true when it runs out 3 s later. The
    // bounds hold for drags only, so he can be put here.
    played.level.PlayerNode.y = -900;
    return played;
  }

  // The second boss comes 1 s after the sweep has ended: 8 + 0.25 + 1 + 1 = 10.25 for the one that
  // unrolls, and 17 + 1 + 0.25 + 1 + 1 = 20.25 for the one that pounces.
  test.each([
    { id: 48, spoken: 7, sweep: 8, second: 10.25 },
    { id: 173, spoken: 13, sweep: 17, second: 20.25 },
  ])('$id keeps its times', async ({ id, spoken, sweep, second }) => {
    const { level, log } = await watch(id);
    const boss = () => level.viewTypeNode.siblingIndex + 1;
    const count = (type: MoveType) => flying(level, type).length;
    // Each row holds a time, what to look at, and its value 0.06 s before and after that time.
    const steps = [
      [2, () => level.TimeLabel.text, '', '999s'],
      [sweep, () => count(MoveType.sweep), 0, 1],
      [second, () => [boss(), count(MoveType.leftward)], [1, 0], [2, 1]],
      [second + 1, () => level.lane.active, true, false],
      [second + 20, boss, 2, 3],
      [second + 21, () => count(MoveType.homing), 0, 2],
      [second + 30, () => [count(MoveType.bouncer), count(MoveType.shield)], [0, 0], [7, 1]],
    ] as const;
    for (const [time, what, before, after] of steps) {
      runTo(time - 0.06);
      expect(what(), `before ${time}`).toEqual(before);
      runTo(time + 0.06);
      expect(what(), `after ${time}`).toEqual(after);
    }
    expect(log).toHaveLength(spoken);
    // Ten pairs of homing bullets, seven bouncers and one shield. A character, side bullet or
    // sweep that had not been destroyed would raise the count.
    expect(level.BulletList.children, 'what flies straight is gone').toHaveLength(20 + 7 + 1);
  });

  test.each([
    ['a character', 48, -118, -370, 3],
    ['a robe that unrolls', 48, 280, -150, 8.25],
    ['a paw', 173, 280, -150, 18.06],
  ])('%s squashes the player', async (_, id, x, y, time) => {
    const { level, events } = await watch(id);
    runTo(time - 0.3);
    level.isCanHit = true;
    level.PlayerNode.setPosition(x, y);
    runTo(time - 0.05);
    expect(level.IsGameOver).toBe(false);
    runTo(time + 1.2);
    // Squashing takes 1 s and the restart comes after 1.5 s, so at 1.2 s he is flat but nothing
    // has been opened yet.
    expect([level.PlayerNode.scaleY, events, level.swarm.bullets.some((b) => b.IsMove)]).toEqual([0, [], false]);
    runTo(time + 1.7);
    expect([events, level.viewTypeNode.siblingIndex]).toEqual([['restart'], 0]);
  });

  test('a boss comes only after the first drag, goes home again, and minds no shield', async () => {
    const { level, events } = await watch(48);
    // He is 160 below the boss, well within the 250 at which it comes, so only the missing drag
    // holds it back.
    level.PlayerNode.setPosition(0, 100);
    run(1);
    expect(level.viewTypeNode.y).toBe(260);
    drag(0, 2);
    run(0.5);
    // At 100 units a second it has gone about 50 down from 260.
    expect(level.viewTypeNode.y).toBeLessThan(215);
    drag(0, -200);
    run(1);
    // Exact, because a boss less than 5 from home is put right on it.
    expect(placeOf(level.viewTypeNode)).toEqual([0, 260]);
    drag(0, 200);
    run(3.2);
    expect(events).toEqual(['restart']);
  });

  test('a shield lasts 3 s from the latest pickup', async () => {
    const { level } = await watch(48);
    const player = level.PlayerNode.setPosition(0, 700); // where nothing is born on him
    // Shields come at 40.25 and 50.25, so two are lying there by now.
    runTo(50.4);
    const pickups = flying(level, MoveType.shield);
    pickups.forEach(({ node }, i) => void node.setPosition(400 * i - 200, -300));
    for (const pickup of pickups) {
      player.setPosition(pickup.node.x, pickup.node.y);
      // The second pickup follows 2.9 s after the first. If the first one's end still came at 3 s,
      // the shield would be off in the second round.
      run(2.9);
      expect([pickup.isValid, player.child('wudi').active, level.IsGameOver]).toEqual([false, true, false]);
    }
    flying(level, MoveType.homing)[0]?.node.setPosition(player.x, player.y);
    run(0.2);
    expect([player.child('wudi').active, level.IsGameOver]).toEqual([false, true]);
  });

  test('homing bullets and bouncers come where a shadow has lain for a second', async () => {
    const { level } = await watch(48);
    const shadows = () =>
      level.node
        .child('预兆')
        .children.filter((node) => node.active)
        .map(placeOf);
    runTo(31.1);
    const pair = shadows();
    runTo(31.28);
    expect(pair).toHaveLength(2);
    // The newest two stand in the order in which their places were drawn. He is too far off for a
    // place to be drawn again.
    const newest = flying(level, MoveType.homing).slice(-2);
    newest.forEach(({ node }, i) => {
      expect(Math.hypot(node.x - (pair[i]?.[0] ?? 0), node.y - (pair[i]?.[1] ?? 0))).toBeLessThan(5);
    });
    runTo(40.1);
    // Places drawn at random stay within 290 of the middle, so x = 300 can only belong to a
    // bouncer.
    expect(shadows().filter(([x]) => x === 300)).toHaveLength(7);
  });

  test('the fans of both levels read from left to right', async () => {
    const { level } = await watch(173);
    runTo(3.8);
    // The last seven launched are the characters of one phrase, and each node bears its character
    // as its name.
    const fan = flying(level, MoveType.phrase).slice(-7);
    const read = fan.sort((a, b) => a.node.x - b.node.x).map(({ node }) => node.name);
    expect(read.join('')).toBe('本喵只是看一看');
  });

  test('a homing bullet hurts with its core only', async () => {
    const { level } = await watch(48);
    runTo(31.4);
    level.isCanHit = true;
    const { node } = flying(level, MoveType.homing)[0]!;
    // Half a width to the side is within the picture but outside the core, which reaches only a
    // sixteenth of the width from the middle. The bullet must first fly closer.
    node.setPosition(level.PlayerNode.x + node.width / 2, level.PlayerNode.y);
    run(0.15);
    expect(level.IsGameOver).toBe(false);
    run(0.1);
    expect(level.IsGameOver).toBe(true);
  });

  test.each([
    [940, 1.5, 'restart'],
    [939, 2, 'open gamesucess'],
  ])('caught when the clock says %i; %d s later: %s', async (time, after, end) => {
    const { level, events } = await play<Level_48>(48);
    run(2);
    level.NowTime = time;
    // With the drag he is 0.5 from the boss, which catches at less than 5.
    level.PlayerNode.setPosition(0, 258);
    drag(0, 1);
    run(after - 0.1);
    expect([level.IsGameOver, level.NowTime, events]).toEqual([true, time, []]);
    run(0.2);
    expect(events).toEqual([end]);
  });

  test('after 60 s a win is certain, and the ground says so', async () => {
    const { level, log } = await watch(48);
    // The clock starts at 2 s with 999, so it has gone down 59 times, to 940.
    runTo(61.9);
    expect(level.LeftLabel.text).toBe('再撑1秒');
    log.length = 0;
    runTo(62.1);
    expect([level.LeftLabel.text, log]).toEqual(['过关！', ['成功']]);
  });

  test('at 0 it is won, and a hit changes nothing any more', async () => {
    const { level, events } = await play<Level_48>(48);
    level.NowTime = 1;
    runTo(3.1);
    // The middle character of a fan of seven flies straight down at x = 0 and meets him here.
    level.PlayerNode.setPosition(0, -380);
    run(4);
    expect([level.IsGameOver, events, level.TimeLabel.text]).toEqual([true, ['open gamesucess'], '0s']);
    expect(level.PlayerNode.scaleY).toBe(1);
  });
});
