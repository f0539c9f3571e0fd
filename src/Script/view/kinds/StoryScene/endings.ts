/** What a lost story shows before it begins anew. */
export interface Ending {
  /** Seconds before it starts, unless the level says otherwise. */
  wait: number;
  /** Seconds it takes. */
  seconds: number;
  /** The node that covers the scene, when, and how fast it fades in. */
  cover?: readonly [node: 'hei' | 'alertSB', at: number, fade: number];
  /** When which sound of the level is heard. */
  sounds?: readonly (readonly [at: number, name: string])[];
}

export const endings = {
  plain: { wait: 1, seconds: 0 },
  /** A card says that it went wrong. */
  card: { wait: 1, seconds: 1.5, cover: ['alertSB', 0.5, 0.2] },
  /** A scream in the dark, and somebody eats. */
  scream: { wait: 1, seconds: 1.5, cover: ['hei', 0, 0.2], sounds: [[0, '尖叫声'], [0.5, '咀嚼声']] }, // biome-ignore format: a table
  /** It gets dark, and somebody eats. */
  blackout: { wait: 0, seconds: 1.5, cover: ['hei', 0, 0.5], sounds: [[0.5, '咀嚼声']] },
} satisfies Record<string, Ending>;
