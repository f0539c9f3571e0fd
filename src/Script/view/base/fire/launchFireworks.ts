import { type Component, game, type Node } from '#engine';
import { playOnce } from '../playOnce.ts';

const ROCKETS = 11;
const EVERY = 0.2;
/** Degrees to either side. */
const SPREAD = 30;

interface FireRun {
  /** Gives a rocket its place in the scene. */
  put(rocket: Node): void;
  /** Comes to light with the tenth rocket. */
  late: readonly Node[];
}

/** Sends up copies of a rocket, one after another: each climbs ("anim3") and then bursts ("anim5"). */
export function launchFireworks(level: Component, template: Node, { put, late }: FireRun): void {
  const launch = (count: number): void => {
    const rocket = template.clone();
    put(rocket);
    rocket.angle = (game.random() * 2 - 1) * SPREAD;
    rocket.active = true;
    const [climb, burst] = [rocket.child('anim3'), rocket.child('anim5')];
    playOnce(climb, 'newAnimation', () => {
      burst.active = true;
      playOnce(burst, 'newAnimation_复制1', () => void (climb.active = burst.active = false));
    });
    if (count >= 10) for (const node of late) node.active = true;
  };
  for (let count = 1; count <= ROCKETS; count++) level.scheduleOnce(() => launch(count), count * EVERY);
}
