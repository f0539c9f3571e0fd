/** Records music, and the effects that are played on instruments. */
import { LOUDNESS, levelled } from '../../art/sound/loudness.ts';
import { mp3 } from '../../art/sound/mp3.ts';
import { scores } from '../../art/sound/scores.ts';
import { RATE, shuffleChance } from '../../art/sound/synth.ts';
import { looped, once } from './orchestra.ts';

/**
 * `seconds` tells a tune that is played once from a piece that loops. The name goes to
 * shuffleChance before anything is played, because playing draws random delays and strengths.
 */
export async function recordScore(name: string): Promise<Uint8Array> {
  const score = scores[name]!;
  shuffleChance(name);
  if ('seconds' in score) return mp3(levelled(once(score), RATE, LOUDNESS.effect), { rate: RATE });
  return mp3(levelled(looped(score), RATE, LOUDNESS.music), { rate: RATE, kbit: 32, loops: true });
}
