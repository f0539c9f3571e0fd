/** What lies about wherever she is stranded. */
import { type Art, C, centred, dark, dice, light, line, many, oval, path, rect } from '#art/kit/index.ts';
import { FULL } from './Gauge.ts';
import { TILE } from './SurvivalScene.ts';

export const stick = centred(
  260,
  110,
  line('M-112 22L20-8L108-44', C.wood, 24),
  line('M20-8L104 34', C.wood, 20),
  line('M-90 14L-20-2', light(0.25), 6),
);
export const sock = (color: string): Art =>
  centred(
    130,
    170,
    path('M-4-80H56V30Q56 52 34 62L-24 80Q-58 84-60 56Q-60 38-36 30L-4 14z', color),
    rect(-8, -82, 68, 26, C.paper, 8),
    line('M0-34H52M0-10H52', light(0.7), 9),
    path('M-24 80Q-58 84-60 56Q-60 38-36 30z', C.paper),
  );
/** Both, as they are worn. */
export const socks = (color: string): Art =>
  centred(230, 170, [sock(color), -58, 0, 124], [sock(color), 58, 0, 124, 0, true]);
const BOTTLE = 'M-18-100V-66Q-44-52-44-24V88Q-44 102-30 102H30Q44 102 44 88V-24Q44-52 18-66V-100z';
/** Empty, open and clear: what is behind it shows, so it takes no white rim but its own. */
export const bottle = centred(
  110,
  220,
  line(BOTTLE, C.paper, 14) + line(BOTTLE, '#6fa9cb', 5),
  rect(-25, -86, 50, 12, C.blue, 5),
  rect(-44, -26, 88, 26, C.red),
  line('M-28 20V84', C.white, 7),
);
/** What is in the bottle, in its box. */
export const water = (color: string): Art =>
  centred(110, 220, rect(-38, 6, 76, 94, color, 10), line('M-24 22V82', light(0.6), 7));
export const drum = (color: string, mark: Art): Art =>
  centred(
    170,
    220,
    rect(-78, -92, 156, 196, color, 16),
    rect(36, -92, 42, 196, dark(0.14), 14),
    line('M-80-44H80M-80 66H80', dark(0.25), 9),
    oval(0, -92, 78, 16, color),
    oval(0, -92, 68, 11, dark(0.25)),
    [mark, 0, 12, (76 * mark.w) / mark.h],
  );
export const slingFork = centred(170, 240, line('M0 108V10M0 10L-62-96M0 10L62-96', C.wood, 26));
export const slingBand = (color: string): Art => centred(170, 90, line('M-62-34Q0 90 62-34', color, 16));
export const SNOW_LINE = '#8fa6cf';
/** Her plan, drawn into the snow: a slingshot with that band, and the bird. */
export const slingPlan = (band: string): Art =>
  centred(
    110,
    250,
    line('M-44 0Q0 40 44 0', band, 12),
    line('M0 120V60L-44 0M0 60L44 0M0 10V-70M-16-52L0-72L16-52M-46-110q26-26 46 6q20-32 46 6', SNOW_LINE, 10),
  );

export const thermometer = centred(
  130,
  FULL + 170,
  rect(-38, -316, 76, 540, C.white, 38),
  oval(0, 250, 64, 64, C.white),
  rect(-22, -296, 44, 500, '#e4dfee', 22),
  oval(0, 250, 54, 54, C.navy),
  many(9, (i) => line(`M26 ${-268 + i * 53}h8`, C.navy, 5)),
);
export const mercury = { ...centred(44, 60, rect(-22, -30, 44, 60, C.white, 14)), borders: [20, 16, 20, 16] } as Art;

const scattered = (count: number, draw: (x: number, y: number, i: number) => string): Art => {
  const roll = dice(count);
  return centred(
    TILE,
    TILE,
    many(count, (i) => draw((roll() - 0.5) * (TILE - 40), ((i + 0.5) / count - 0.5) * (TILE - 40), i)),
  );
};
export const flakes = scattered(11, (x, y, i) => oval(x, y, 3 + (i % 3) * 2, 3 + (i % 3) * 2, light(0.95)));
export const drops = scattered(6, (x, y) => line(`M${x} ${y - 14}v28`, 'rgba(210,235,255,0.7)', 3));
