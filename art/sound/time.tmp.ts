import { ownEffects } from './effects/index.ts';
import { loudness } from './loudness.ts';
import { finished } from './make.ts';
import { pieces } from './music/index.ts';
import { highpass, lowpass, RATE } from './synth.ts';

const P = (s: Float32Array) => s.reduce((a, x) => a + x * x, 0);
const rows = [...ownEffects, ...Object.keys(pieces)].map((n) => {
  const s = finished(n);
  const all = P(s);
  const hi = P(highpass(s, 5000)),
    mid = P(highpass(lowpass(s, 5000), 2200)),
    low = P(lowpass(s, 250));
  const clip = s.filter((x) => Math.abs(x) > 0.8).length;
  let jump = 0;
  for (let i = 1; i < s.length; i++) jump = Math.max(jump, Math.abs(s[i]! - s[i - 1]!));
  return {
    n,
    hi: (hi / all) * 100,
    mid: (mid / all) * 100,
    low: (low / all) * 100,
    l: loudness(s, RATE),
    clip,
    first: Math.abs(s[0]!),
    last: Math.abs(s.at(-1)!),
    t: s.length / RATE,
  };
});
const f = (r: (typeof rows)[0]) => `${r.n}(hi${r.hi.toFixed(0)} mid${r.mid.toFixed(0)} low${r.low.toFixed(0)})`;
console.log(
  'HIGH',
  [...rows]
    .sort((a, b) => b.hi - a.hi)
    .slice(0, 30)
    .map(f)
    .join(' '),
);
console.log(
  'MID',
  [...rows]
    .sort((a, b) => b.mid - a.mid)
    .slice(0, 45)
    .map(f)
    .join(' '),
);
console.log(
  'LOW',
  [...rows]
    .sort((a, b) => b.low - a.low)
    .slice(0, 45)
    .map(f)
    .join(' '),
);
console.log(
  'clip',
  rows
    .filter((r) => r.clip > 60)
    .map((r) => r.n + r.clip)
    .join(' '),
);
console.log(
  'soft',
  rows
    .filter((r) => r.l < -19)
    .map((r) => r.n + r.l.toFixed(0))
    .join(' '),
);
console.log(
  'ends',
  rows
    .filter((r) => r.first > 0.02 || r.last > 0.02)
    .map((r) => r.n + r.first.toFixed(2) + ' ' + r.last.toFixed(2))
    .join(' '),
);
console.log(
  'long',
  rows
    .filter((r) => r.t > 2.6 && r.t < 10)
    .map((r) => r.n + r.t.toFixed(1))
    .join(' '),
);
