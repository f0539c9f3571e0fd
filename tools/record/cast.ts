import type { Voice } from '../../art/sound/voices.ts';

/** How somebody speaks. */
export interface VoiceSettings {
  /** Voices of the model, and the share that each has in this one. */
  mix: Readonly<Record<string, number>>;
  /** How much higher than the model's voices, which also makes the mouth smaller: a child's is 1.15. */
  pitch?: number;
  speed?: number;
  /** What happens to it afterwards. */
  air?: 'ghost' | 'monster' | 'robot' | 'hall';
}

// With a third of a good English voice in it, a Mandarin one is understood better and sounds more natural.
export const cast: Readonly<Record<Voice, VoiceSettings>> = {
  narrator: { mix: { zm_yunxi: 0.4, zm_yunyang: 0.35, am_michael: 0.25 }, pitch: 0.98 },
  man: { mix: { zm_yunxi: 0.7, am_michael: 0.3 } },
  lad: { mix: { zm_yunxia: 0.5, zm_yunxi: 0.5 }, pitch: 1.03, speed: 1.07 },
  worker: { mix: { zm_yunjian: 0.7, am_fenrir: 0.3 }, speed: 1.05 },
  scholar: { mix: { zm_yunxi: 0.6, zm_yunyang: 0.4 }, pitch: 1.04, speed: 0.96 },
  elder: { mix: { zm_yunjian: 0.5, zm_yunyang: 0.25, bm_george: 0.25 }, pitch: 0.93, speed: 0.93 },
  boss: { mix: { zm_yunjian: 0.8, am_fenrir: 0.2 }, pitch: 0.92 },
  guard: { mix: { zm_yunjian: 0.5, zm_yunxi: 0.5 }, pitch: 0.96, speed: 1.08 },
  herald: { mix: { zm_yunjian: 0.5, zm_yunxi: 0.5 }, pitch: 0.96, speed: 0.5 },
  grandpa: { mix: { zm_yunjian: 0.6, zm_yunxi: 0.4 }, pitch: 0.88, speed: 0.9 },
  woman: { mix: { zf_xiaoxiao: 0.7, af_heart: 0.3 } },
  wife: { mix: { zf_xiaobei: 0.5, zf_xiaoxiao: 0.5 }, pitch: 0.97, speed: 1.05 },
  clerk: { mix: { zf_xiaoyi: 0.6, af_heart: 0.4 }, speed: 1.08 },
  beauty: { mix: { zf_xiaoxiao: 0.45, zf_xiaoyi: 0.25, af_heart: 0.3 }, pitch: 1.04, speed: 0.95 },
  auntie: { mix: { zf_xiaobei: 0.7, af_heart: 0.3 }, speed: 1.12 },
  granny: { mix: { zf_xiaobei: 0.75, af_heart: 0.25 }, pitch: 0.88, speed: 0.9 },
  boy: { mix: { zm_yunxia: 1 }, pitch: 1.12, speed: 0.98 },
  girl: { mix: { zf_xiaobei: 0.5, zf_xiaoyi: 0.25, af_heart: 0.25 }, pitch: 1.14, speed: 0.98 },
  cat: { mix: { zf_xiaobei: 0.7, af_heart: 0.3 }, pitch: 1.25, speed: 0.92 },
  ghost: { mix: { zf_xiaobei: 0.6, af_heart: 0.4 }, pitch: 0.94, speed: 0.85, air: 'ghost' },
  monster: { mix: { zm_yunjian: 0.7, am_fenrir: 0.3 }, pitch: 0.8, speed: 0.95, air: 'monster' },
  robot: { mix: { zm_yunxi: 1 }, speed: 0.95, air: 'robot' },
  speaker: { mix: { zf_xiaoxiao: 0.6, af_heart: 0.4 }, speed: 1.03, air: 'hall' },
};
