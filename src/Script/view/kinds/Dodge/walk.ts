import type { Vec2 } from '#engine';
import type { Player } from '#workbench';
import type { Bullet } from './Bullet.ts';
import { BulletNode_48, MoveType } from './BulletNode_48.ts';
import { DodgeField, DRAG } from './DodgeField.ts';

/** Seconds between two looks at the field, and how far ahead the way of a bullet that flies straight counts. */
const GLANCE = 0.2;
const AHEAD = 0.4;
/** With less room than this the player jumps. */
const TIGHT = 50;
/** All of them out of the bosses' sight. */
const REFUGES = [-30, -130, -270, -420, -520].flatMap((y) => [-280, -140, 0, 140, 280].map((x) => ({ x, y })));

/** How far a place is from the nearest box that hurts. It gives up once that is less than `wanted`. */
function roomAt({ x, y }: Vec2, bullets: readonly Bullet[], wanted: number): number {
  let room = Number.POSITIVE_INFINITY;
  for (let i = 0; i < bullets.length && room >= wanted; i++) {
    const bullet = bullets[i] as Bullet;
    const { node } = bullet;
    let dx = 0;
    let dy = 0;
    if (bullet instanceof BulletNode_48) {
      if (!bullet.IsMove || bullet.moveType === MoveType.shield) continue;
      dx = bullet.moveType === MoveType.sweep ? 2000 : (bullet.moveDir.x * bullet.bulletSpeed * AHEAD) / 2;
      dy = (bullet.moveDir.y * bullet.bulletSpeed * AHEAD) / 2;
    }
    const across = Math.abs(node.x + dx - x) - Math.abs(dx) - node.width / 2;
    const along = Math.abs(node.y + dy - y) - Math.abs(dy) - node.height / 2;
    room = Math.min(room, Math.max(across, along));
  }
  return room;
}

/** The refuge with the most room, away from the lane of a sweep that may come. */
function bestRefuge(bullets: readonly Bullet[], lane: (y: number) => boolean): Vec2 {
  let [best, most] = [REFUGES[0] as Vec2, Number.NEGATIVE_INFINITY];
  for (const refuge of REFUGES) {
    const room = lane(refuge.y) ? most : roomAt(refuge, bullets, most);
    if (room > most) [best, most] = [refuge, room];
  }
  return best;
}

/**
 * Keeps a finger down and jumps away from whatever comes near, until the clock says `until`. It takes a picture at each
 * time of `shots`. A bullet may be born right on the player, so it tries again when the level begins anew.
 */
export async function dodge(p: Player, until: number, shots: Record<number, string> = {}): Promise<void> {
  for (let tries = 0; tries < 3; tries++) {
    await p.ready();
    const field = p.level.need(DodgeField);
    await holdOut(p, field, until, { ...shots });
    if (!field.IsGameOver) return;
    await p.waitFor(() => !field.isValid);
  }
  throw new Error('the player is caught every time');
}

async function holdOut(p: Player, field: DodgeField, until: number, shots: Record<number, string>): Promise<void> {
  const { PlayerNode: player, swarm } = field;
  const sweep = field.node.find('BulletNode5');
  const lane = (y: number) => !!sweep && field.NowTime > 980 && Math.abs(y - sweep.y) <= sweep.height / 2;
  const finger = ({ x, y }: Vec2): Vec2 => ({ x: x / DRAG, y: y / DRAG });
  await p.down(finger(player));
  await p.move(finger({ x: player.x, y: player.y + 1 }), 0);
  while (field.isValid && !field.IsGameOver && field.NowTime !== until) {
    if (roomAt(player, swarm.bullets, TIGHT) < TIGHT) await p.move(finger(bestRefuge(swarm.bullets, lane)), 0);
    await p.wait(GLANCE);
    const shot = shots[field.NowTime];
    delete shots[field.NowTime];
    if (shot) await p.shot(shot);
  }
  await p.up();
}
