import { type Art, C, cross, dark, fit, light, line, many, mix, oval, path, put, rect, word } from '#art/kit/index.ts';
import { bags } from '../StoryScene/Bag.ts';
import { PICKS } from './proof.ts';

/** Upright, so that it swings about the end of its handle. */
export const hammer = mix(
  170,
  280,
  rect(68, 50, 34, 228, C.oak, 14),
  rect(64, 180, 42, 98, C.red, 16),
  rect(6, 6, 158, 82, '#7d8598', 16),
  rect(6, 6, 34, 82, '#a9b1c2', 12),
  rect(50, 18, 96, 14, light(0.35), 7),
);

/** Boards that have split, and the same smashed in. */
export const crack = mix(
  320,
  150,
  path('M30 22L300 6L316 126L6 144z', light(0.2)),
  line('M30 22L300 6L316 126L6 144z', dark(0.35), 6),
  line('M36 92L92 60L130 92L180 48L220 84L290 52M130 92L118 128M180 48L168 22M220 84L246 116', '#3b2a45', 10),
);
export const pit = mix(
  360,
  170,
  path('M8 80L56 24L112 40L170 6L230 34L310 16L352 84L308 150L236 138L170 166L110 140L44 152z', '#e9c08c'),
  path('M30 82L66 44L116 58L170 28L228 52L300 38L328 84L296 130L234 120L170 144L112 122L56 132z', C.night),
);

/** A thing on a card of the tray, over its name. A trap is crossed out. */
export const proofCard = (name: string, thing: Art, trap: boolean): Art => {
  const label = word(name, { font: 'text', size: 22 });
  return mix(
    94,
    122,
    rect(0, 0, 94, 122, trap ? '#ffd9d6' : C.white, 12),
    fit(thing, 47, 46, 80, 80),
    [label, 47, 104, Math.min(label.w, 80)],
    trap ? put(cross(), 66, 28, 52) : '',
  );
};

/** The board below the room: a window for the meter around `meter`, and the empty places from (`x`, `y`) on. */
export function board(color: string, meter: number, x: number, y: number): Art {
  const { tray } = bags;
  const place = (i: number): string => {
    const [px, py] = [
      x + tray.x + (i % tray.columns) * tray.gapX,
      y - tray.y + Math.floor(i / tray.columns) * tray.gapY,
    ];
    const number = word(`${i + 1}`, { size: 44, color: light(0.25) });
    return rect(px - 47, py - 61, 94, 122, dark(0.3), 12) + put(number, px, py);
  };
  return mix(
    750,
    340,
    rect(0, 0, 750, 380, color, 28),
    rect(meter - 104, 15, 208, 252, dark(0.45), 18),
    oval(375, 6, 60, 3, light(0.3)),
    many(PICKS, place),
  );
}
