/** The album around the pictures: paper, tape, buttons, bubbles, the teacher's red pen. */
import { type Art, art, C, clip, cut, dark, light, line, many, mix, oval, type Part, path, put, rect } from './svg.ts';
import { word } from './words.ts';

/** What keeps its shape when the art is stretched: left, top, right, bottom. */
export const stretch = (piece: Art, left: number, top = left, right = left, bottom = top): Art => ({
  ...piece,
  borders: [left, top, right, bottom],
});

/** A sheet of lined paper with a red margin. */
export const sheet = (w = 620, h = 770, color: string = C.paper): Art =>
  art(
    w,
    h,
    rect(0, 0, w, h, color, 16) +
      line(
        many(Math.floor((h - 60) / 38), (i) => `M24 ${56 + i * 38}H${w - 24}`),
        '#f1dfc0',
        3,
      ) +
      line(`M70 16V${h - 16}`, C.pink, 3),
  );

/** A white card; stretch it as you like. */
export const card = (w = 120, h = 120, color: string = C.white, r = 18): Art =>
  stretch(art(w, h, rect(0, 0, w, h, color, r)), r + 4);
/** A framed panel for popups. */
export const panel = (w = 200, h = 200, color: string = C.paper, frame: string = C.yellow): Art =>
  stretch(
    art(
      w,
      h,
      rect(0, 0, w, h, frame, 40) +
        rect(0, h - 60, w, 60, dark(0.12), 40) +
        rect(0, h - 70, w, 40, frame) +
        rect(16, 14, w - 32, h - 38, color, 28),
    ),
    60,
    60,
    60,
    76,
  );
/** The frame around a level's picture: lay it over the picture's edge. */
export const frame = (w = 200, h = 200, color: string = C.white, line = '#e6cfae'): Art =>
  stretch(
    art(
      w,
      h,
      `<rect x="2" y="2" width="${w - 4}" height="${h - 4}" rx="21" fill="none" stroke="${line}" stroke-width="4"/><rect x="8" y="8" width="${w - 16}" height="${h - 16}" rx="16" fill="none" stroke="${color}" stroke-width="9"/>`,
    ),
    34,
  );

/** Washi tape with torn ends: 'stripes', 'dots', 'plain'. */
export function tape(color: string = C.pink, w = 300, h = 60, pattern: 'stripes' | 'dots' | 'plain' = 'stripes'): Art {
  const tear = (sign: number) => many(6, (i) => `l${(i % 2 ? 6 : -6) * sign} ${(h / 6) * sign}`);
  const print = {
    stripes: line(
      many(Math.floor(w / 30), (i) => `M${i * 30 + 26} 5l-14 ${h - 10}`),
      light(0.35),
      9,
    ),
    dots: many(Math.floor(w / 26) * 2 - 1, (i) => oval(i * 13 + 20, i % 2 ? h * 0.7 : h * 0.3, 5, 5, light(0.5))),
    plain: '',
  };
  return art(w, h, `<g opacity="0.9">${path(`M0 0H${w}${tear(1)}H0${tear(-1)}z`, color)}${print[pattern]}</g>`);
}

/** A wide button; its label is a text of the node. */
export function button(color: string = C.red, w = 420, h = 124): Art {
  const shape = rect(0, 0, w, h, color, h / 2);
  const shine = line(
    `M${h * 0.5} ${h * 0.14}H${w - h * 0.82}M${w - h * 0.62} ${h * 0.14}h${h * 0.03}`,
    light(0.5),
    h * 0.07,
  );
  return stretch(
    art(w, h, shape + clip(shape, rect(0, h * 0.87, w, h * 0.13, dark(0.22))) + shine),
    h * 0.55,
    h * 0.3,
    h * 0.9,
    h * 0.3,
  );
}
/** A round button with a picture on it: round(emoji('house')), round(icon('back')). */
export const round = (picture: Art, color: string = C.blue, size = 100): Art =>
  mix(
    size,
    size,
    oval(size / 2, size / 2, size / 2, size / 2, color),
    line(
      `M${size * 0.2} ${size * 0.33}Q${size * 0.3} ${size * 0.15} ${size * 0.48} ${size * 0.1}`,
      light(0.5),
      size * 0.07,
    ),
    [picture, size / 2, size / 2, size * 0.6],
  );
/** A small button without a round end, for choices and keypads. */
export const key = (color: string = C.white, w = 120, h = 120): Art =>
  stretch(
    art(w, h, rect(0, 0, w, h, color, 24) + rect(0, 0, w, h, dark(0.2), 24) + rect(0, 0, w, h - 12, color, 24)),
    34,
    34,
    34,
    46,
  );

/**
 * A white speech bubble; its tail keeps its shape when stretched. 'beside' points to a mouth on its left, 'beside-right' to one
 * on its right, 'think' has a trail of small clouds, 'shout' has spikes.
 */
export function bubble(
  kind: 'left' | 'right' | 'beside' | 'beside-right' | 'none' | 'think' | 'shout' = 'left',
  w = 240,
  h = 130,
  color: string = C.white,
): Art {
  if (kind === 'shout') return burst(w, h, color);
  const body = rect(0, 0, w, h, color, 40);
  if (kind === 'none') return stretch(art(w, h, body), 48);
  const tail =
    kind === 'think'
      ? oval(72, h + 12, 17, 13, color) + oval(46, h + 34, 10, 8, color)
      : kind.startsWith('beside')
        ? path(`M4 ${h - 74}q-8 26-36 34q40 10 62-4z`, color)
        : path(`M84 ${h - 5}q-6 30-34 44q44-4 78-44z`, color);
  const whole = art(w, h + 44, tail + body);
  if (kind.endsWith('right'))
    return stretch(art(w, h + 44, `<g transform="translate(${w}) scale(-1 1)">${whole.svg}</g>`), 48, 48, 140, 92);
  return stretch(whole, 140, 48, 48, 92);
}
/** A star with many uneven points: a shout, an explosion, a price. */
export function burst(w = 300, h = 220, color: string = C.yellow, points = 18): Art {
  const at = (i: number) => {
    const reach = i % 2 ? 0.72 : 0.94 + ((i * 7) % 5) * 0.015;
    const angle = (i * Math.PI) / points;
    return `${(w / 2 + (Math.cos(angle) * reach * w) / 2).toFixed(1)} ${(h / 2 + (Math.sin(angle) * reach * h) / 2).toFixed(1)}`;
  };
  return art(
    w,
    h,
    path(`M${Array.from({ length: points * 2 }, (_, i) => at(i)).join('L')}z`, color, {
      stroke: color,
      'stroke-width': 8,
      'stroke-linejoin': 'round',
    }),
  );
}

/** The teacher's red pen: a ring around what was found, as thick around large things as around small ones; a tick, a cross, an underline. */
export const ring = (color: string = C.red): Art =>
  stretch(
    art(
      200,
      200,
      line(
        'M150 26C112 8 54 6 30 26C6 50 6 148 28 172C52 194 148 196 172 174C196 150 194 58 174 34C156 12 112 10 68 20',
        color,
        14,
      ),
    ),
    90,
  );
export const tick = (color: string = C.red): Art => art(140, 120, line('M14 66q22 12 36 40Q72 40 126 14', color, 17));
export const cross = (color: string = C.red): Art =>
  art(120, 120, line('M16 20q44 36 88 84M100 14Q52 62 18 106', color, 17));
export const underline = (w = 240, color: string = C.red): Art =>
  art(w, 24, line(`M8 12Q${w * 0.3} 4 ${w - 8} 10Q${w * 0.6} 10 ${w * 0.3} 20`, color, 7));

/** A place for an answer: a card with a stitched edge. */
export const slot = (w = 124, h = 150, color: string = C.white): Art =>
  art(
    w,
    h,
    rect(0, 0, w, h, color, 18) +
      `<rect x="4" y="4" width="${w - 8}" height="${h - 8}" rx="15" fill="none" stroke="#e6cfae" stroke-width="2.5" stroke-dasharray="11 9"/>`,
  );

/** A level's photo: its subject on a coloured ground, with room for the title below. */
export function photo(color: string, ...parts: (Part | string)[]): Art {
  const scene =
    rect(18, 18, 264, 226, color) + oval(70, 60, 90, 90, light(0.16)) + oval(150, 262, 200, 76, light(0.35));
  return art(
    300,
    330,
    rect(0, 0, 300, 330, C.white, 10) + clip(rect(18, 18, 264, 226, '#000', 8), scene + mix(300, 330, ...parts).svg),
  );
}

/** A small round or long mark for the corner of something: badge('新'), badge('3'). */
export function badge(text: string, color: string = C.red): Art {
  const label = word(text, { size: 40, color: C.white });
  const w = Math.max(64, label.w + 34);
  return mix(w, 64, rect(0, 0, w, 64, color, 32), [label, w / 2, 32]);
}
/** A progress bar in two pictures: the groove and what fills it, both to stretch. */
export const groove = (w = 120, h = 44, color = '#e6cfae'): Art =>
  stretch(
    art(w, h, rect(0, 0, w, h, color, h / 2) + rect(h * 0.2, h * 0.1, w - h * 0.4, h * 0.12, dark(0.14), 3)),
    h / 2 + 2,
    10,
  );
export const filling = (color: string = C.orange, w = 120, h = 32): Art =>
  stretch(
    art(w, h, rect(0, 0, w, h, color, h / 2) + line(`M${h / 2} ${h * 0.27}H${w - h / 2}`, light(0.5), h * 0.16)),
    h / 2 + 2,
    10,
  );

/** A rubber stamp, a little worn. */
export function stamp(text: string, color: string = C.red): Art {
  const label = word(text, { size: 90, color, weight: 2 });
  const [w, h] = [label.w + 70, 150];
  const worn = many(14, (i) => oval((i * 97) % w, (i * 59) % h, 3 + (i % 3) * 2, 2 + (i % 2) * 2, '#000'));
  const print = `<rect x="6" y="6" width="${w - 12}" height="${h - 12}" rx="18" fill="none" stroke="${color}" stroke-width="10"/>${put(label, w / 2, h / 2 - 2)}`;
  return art(w, h, cut(worn, print));
}
/** The little red flower of a good pupil. */
export const flower = (color: string = C.red, petal: string = C.pink): Art =>
  art(
    200,
    200,
    many(
      7,
      (i) =>
        `<g transform="rotate(${(i * 360) / 7} 100 100)">${oval(100, 48, 34, 44, color) + oval(100, 40, 18, 26, petal)}</g>`,
    ) +
      oval(100, 100, 36, 36, C.yellow) +
      oval(88, 96, 4.5, 6, C.ink) +
      oval(112, 96, 4.5, 6, C.ink) +
      line('M89 110q11 10 22 0', C.ink, 4.5),
  );
/** One scrap of confetti; six colours and three shapes by number. */
export function scrap(i: number): Art {
  const color = [C.red, C.yellow, C.blue, C.jade, C.violet, C.orange][i % 6]!;
  return art(24, 24, [rect(2, 6, 20, 12, color, 3), oval(12, 12, 8, 8, color), path('M12 3l9 17H3z', color)][i % 3]!);
}
export const ribbon = (color: string = C.rose, w = 520, h = 110): Art =>
  art(
    w,
    h,
    path(`M0 22h90v88H0l26-44zM${w} 22h-90v88h90l-26-44z`, color) +
      path(`M0 22h90v88H0l26-44zM${w} 22h-90v88h90l-26-44z`, dark(0.2)) +
      rect(50, 0, w - 100, 88, color, 10) +
      line(`M70 12H${w - 70}`, light(0.35), 6),
  );
