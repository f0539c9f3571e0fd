/** Who speaks. */

export interface VoiceLook {
  /** How deep and how high it goes, in Hz. */
  pitch: readonly [low: number, high: number];
  /** The mouth, in per cent of a man's: a child's is small, so its sounds lie higher. */
  mouth?: number;
  /** Words a minute. */
  speed?: number;
  /** More of the synthesiser's own settings. */
  more?: string;
  /** What happens to it afterwards. */
  air?: 'ghost' | 'monster' | 'robot' | 'hall';
}

export const voices = {
  narrator: { pitch: [76, 165], speed: 172, more: 'formant 1 97 105 105\nvoicing 110' },
  man: { pitch: [84, 190], speed: 178 },
  lad: { pitch: [96, 210], mouth: 104, speed: 190 },
  worker: { pitch: [70, 160], mouth: 96, speed: 186 },
  scholar: { pitch: [102, 225], mouth: 106, speed: 172 },
  elder: { pitch: [74, 150], mouth: 97, speed: 166 },
  boss: { pitch: [62, 138], mouth: 91, speed: 172, more: 'roughness 2\nvoicing 130' },
  guard: { pitch: [74, 150], mouth: 95, speed: 186 },
  grandpa: { pitch: [80, 172], mouth: 98, speed: 166, more: 'flutter 12\nroughness 3\nbreath 0 4 6 6 4' },
  woman: { pitch: [158, 335], mouth: 114, speed: 178, more: 'breath 0 2 3 3 3' },
  wife: { pitch: [150, 320], mouth: 112, speed: 186 },
  clerk: { pitch: [172, 350], mouth: 116, speed: 190 },
  beauty: { pitch: [178, 360], mouth: 117, speed: 174, more: 'breath 0 4 6 6 6\nvoicing 90' },
  auntie: { pitch: [170, 400], mouth: 110, speed: 196, more: 'roughness 2\nvoicing 130' },
  granny: { pitch: [152, 320], mouth: 108, speed: 168, more: 'flutter 14\nroughness 3\nbreath 0 3 5 5 4' },
  boy: { pitch: [222, 450], mouth: 126, speed: 178 },
  girl: { pitch: [245, 500], mouth: 130, speed: 172, more: 'breath 0 2 3 3 3' },
  cat: { pitch: [310, 660], mouth: 138, speed: 170, more: 'breath 0 2 4 4 4' },
  ghost: { pitch: [142, 280], mouth: 113, speed: 166, more: 'voicing 55\nbreath 60 60 45 30 12 8\nflutter 8', air: 'ghost' },
  monster: { pitch: [48, 105], mouth: 78, speed: 176, more: 'roughness 6\nbreath 10 8 6 4', air: 'monster' },
  robot: { pitch: [120, 121], speed: 168, air: 'robot' },
  speaker: { pitch: [165, 335], mouth: 112, speed: 184, air: 'hall' },
} satisfies Record<string, VoiceLook>; // biome-ignore format: a cast list

export type Voice = keyof typeof voices;
export const voiceNames = Object.keys(voices) as Voice[];
