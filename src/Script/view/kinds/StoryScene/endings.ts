/** What a lost story shows before it begins anew. */
export interface Ending {
  /** Seconds before it starts, unless the level says otherwise. */
  wait: number;
  /** Seconds it takes. */
  seconds: number;
  /** The node that covers the scene, when ('now': without even the wait), and how fast it fades in. */
  cover?: readonly [node: 'hei' | 'alertSB', at: number | 'now', fade: number];
  /** When which sound of the level is heard. */
  sounds?: readonly (readonly [at: number, name: string])[];
}

export const endings = {
  plain: { wait: 1, seconds: 0 },
  /** A card says that it went wrong. */
  card: { wait: 1, seconds: 1.5, cover: ['alertSB', 0.5, 0.2] },
  /** A scream in the dark, and somebody eats. */
  scream: { wait: 1, seconds: 1.5, cover: ['hei', 0, 0.2], sounds: [[0, '尖叫声'], [0.5, '咀嚼声']] },
  /** A short cry in the dark, at once. */
  cry: { wait: 0, seconds: 1.5, cover: ['hei', 0, 0.2], sounds: [[0, '尖叫']] },
  /** The same, and somebody eats. */
  eaten: { wait: 0, seconds: 1.5, cover: ['hei', 0, 0.2], sounds: [[0, '尖叫'], [0.5, '咀嚼声']] },
  /** It gets dark, and somebody eats. */
  blackout: { wait: 0, seconds: 1.5, cover: ['hei', 'now', 0.5], sounds: [[0.5, '咀嚼声']] },
} satisfies Record<string, Ending>; // biome-ignore format: a table
