/** Fireworks. Build time only. */
import { type Art, art, C, centred, line, many, move, oval, path } from '#art/kit/index.ts';
import { actor, type NodeSpec, node, type Puppet } from '#art/prefab/index.ts';

/** One burst: long sparks of a colour, and short ones of another between them. */
export const firework = (long: string, short: string = C.butter): Art =>
  centred(
    200,
    200,
    many(14, (i) => move(line('M0 -46V-80', long, 5) + oval(0, -93, 4, 4, short), 0, 0, 1, (i * 360) / 14)),
    many(14, (i) => move(line('M0 -20V-50', short, 3), 0, 0, 1, ((i + 0.5) * 360) / 14)),
  );
const spark = art(20, 140, path('M3 10L10 140L17 10z', C.orange) + oval(10, 10, 9, 10, C.butter));

const RATE = 30;
type Pose = { x: number; y: number };
/** One picture that goes from a place or a size to another in so many frames, and fades in the last third of them. */
function flash(
  piece: Art,
  clip: string,
  frames: number,
  what: 'translateFrame' | 'scaleFrame',
  from: Pose,
  to: Pose,
): Puppet {
  const bone = [
    {
      name: 'all',
      [what]: [
        { duration: frames, tweenEasing: 0, ...from },
        { duration: 0, ...to },
      ],
    },
  ];
  const colorFrame = [
    { duration: (frames * 2) / 3, value: { aM: 100 } },
    { duration: frames / 3, tweenEasing: 0, value: { aM: 100 } },
    { duration: 0, value: { aM: 0 } },
  ];
  const armature = {
    name: 'Armature',
    frameRate: RATE,
    bone: [{ name: 'all' }],
    slot: [{ name: 'fire', parent: 'all' }],
    skin: [{ slot: [{ name: 'fire', display: [{ name: 'fire' }] }] }],
    animation: [{ name: clip, duration: frames, playTimes: 1, bone, slot: [{ name: 'fire', colorFrame }] }],
  };
  return {
    w: piece.w,
    h: piece.h,
    parts: { fire: piece },
    skeleton: { name: 'fire', frameRate: RATE, armature: [armature] },
  };
}

/** "level220Fire", which `launchFireworks` copies: it starts at that place and bursts so much higher. */
export const rocket = (x: number, y: number, climbs: number): NodeSpec =>
  node('level220Fire', { at: [x, y], hidden: true, density: 1 }, [
    actor(
      'anim3',
      flash(spark, 'newAnimation', 18, 'translateFrame', { x: 0, y: 0 }, { x: 0, y: -climbs }),
      0,
      -70,
      140,
    ),
    actor(
      'anim5',
      flash(firework(C.yellow, C.pink), 'newAnimation_复制1', 24, 'scaleFrame', { x: 0.2, y: 0.2 }, { x: 1, y: 1 }),
      0,
      climbs,
      320,
      { hidden: true },
    ),
  ]);
