/** Strikes for `hammer` that many levels have: on somebody's head, and on the floor. */
import { moveTo, type Node, Skeleton, turnBy } from '#engine';
import type { DebtLevel } from './DebtLevel.ts';
import type { Strike } from './hammer.ts';
import { daze, giveWay, quake } from './tools.ts';

/** What people cry who are hit. */
export const OUCH = { her: '哎呀，谁打我！', him: '诶哟，谁打我？' };

interface Blow {
  cry: string;
  /** Where the hammer stands. */
  from: Strike['from'];
  /** How often he reels, and for how many seconds he sees stars. */
  times?: number;
  dazed?: number;
  /** The clip in which he rests afterwards. */
  rests?: string;
  /** What comes of the first blow only. */
  first?(): void;
}

/** A blow on a `victim`, as often as one likes. */
export function hitPerson(level: DebtLevel, name: string, blow: Blow): Strike {
  const { cry, from, times = 1, dazed, rests = 'daiji' } = blow;
  let { first } = blow;
  const who = level.part(name);
  const doll = who.need(Skeleton);
  who.on('skeleton', (what: string, clip: string) => {
    if (what === 'complete' && clip === 'da') doll.play(rests, 0);
  });
  const hurt = (): void => {
    reel(level, who, cry, times, dazed);
    first?.();
    first = undefined;
  };
  return { from, size: 1.6, ends: 0.6, again: true, steps: [[0.4, () => level.PlaySound('石头砸人')]], do: hurt };
}

/** Somebody who has been hit reels so many times, cries out and sees stars. */
export function reel(level: DebtLevel, who: Node, cry: string, times: number, dazed?: number): void {
  who.need(Skeleton).play('da', times);
  level.PlaySound(cry);
  daze(who, dazed);
}

/** A tooth spins to that place. */
export function knockOut(tooth: Node, x: number, y: number): void {
  tooth.active = true;
  tooth.run(moveTo(0.5, x, y));
  tooth.run(turnBy(0.5, 1440));
}

/** The blow on a `looseFloor`, below which something lies. Its rubble goes with that find, or `clears` after so many seconds. */
export function breakFloor(level: DebtLevel, spot: string, below: string, clears?: number): Strike {
  const floor = level.part(spot);
  level.part(below).once('found', () => {
    for (const gone of floor.children) if (gone.name !== '坑') gone.active = false;
  });
  const collapse = (): void => {
    quake(level);
    giveWay(level, [floor.child('地板'), floor.child('地板碎')], [below], clears);
  };
  return { from: [-150, 100], size: 1.3, sound: '砸地', ends: 0.2, do: collapse };
}
