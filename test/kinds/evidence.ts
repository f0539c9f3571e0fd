import type { EvidencePick } from '#script/view/kinds/EvidencePick/EvidencePick.ts';
import { act, run, steps, touch } from '../playing.ts';

/** Takes steps, told by their words. Each gets time to play out, and what it shows from near is closed. */
export function pick(level: EvidencePick, words: string): void {
  for (const word of words.split(' ')) {
    act(level, ...steps(word));
    run(0.2);
    if (level.alertTX?.active) touch(level, 'alertTX/bg');
    run(7);
  }
}
