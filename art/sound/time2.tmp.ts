import { ownEffects } from './effects/index.ts';
import { loudness } from './loudness.ts';
import { finished } from './make.ts';
import { highpass, RATE } from './synth.ts';

const r = ownEffects
  .map((n) => {
    const s = finished(n);
    return [n, loudness(highpass(highpass(s, 350), 350), RATE), loudness(s, RATE)] as const;
  })
  .sort((a, b) => a[1] - b[1]);
console.log(
  r
    .filter((x) => x[1] < -21)
    .map(([n, a, b]) => `${n} ${a.toFixed(0)}(${b.toFixed(0)})`)
    .join(', '),
);
