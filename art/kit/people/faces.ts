/** Faces in the head's own space. A mood is a few eyes, brows and mouths put together, so a new one is one row. */
import { named } from '#art/named.ts';
import { type Art, art, C, dark, light, line, move, oval, path, rect } from '../svg.ts';

/** What hangs over somebody who is asleep. */
export const SNORE = line('M62-62h16l-16 18h16M88-92h22L88-68h22', C.blue, 6);

/**
 * Left side first. A drawing that multiplies its x by `side` comes out mirrored.
 */
const pair = (draw: (side: number) => string) => draw(-1) + draw(1);
/**
 * The eyes are centred on x = -27 and 27. A drawing that uses only `x` is shifted and not
 * mirrored, which keeps the glints on the same side of both eyes. 'squeeze' uses `side` as well,
 * so its tips point away from the nose: at -36 on the left and 36 on the right.
 */
const eyes = (draw: (x: number, side: number) => string) => pair((side) => draw(side * 27, side));
/**
 * The white goes down first and the pupil over it. The defaults suit a calm wide eye; sly or
 * startled ones pass their own size.
 */
const white = (x: number, rx = 16, ry = 18, y = 9) => oval(x, y, rx, ry, C.white);

// biome-ignore format: a table of drawings
const EYES = {
  open: eyes((x) => oval(x, 10, 10.5, 13.5, C.ink) + oval(x + 3, 5, 4, 4.5, C.white)),
  shut: eyes((x) => line(`M${x - 12} 11q12 9 24 0`, C.ink, 5.5)),
  glad: eyes((x) => line(`M${x - 12} 14q12-17 24 0`, C.ink, 6)),
  wide: eyes((x) => white(x) + oval(x, 9, 6.5, 7.5, C.ink)),
  tiny: eyes((x) => white(x, 18, 20) + oval(x, 9, 3.5, 4, C.ink)),
  side: eyes((x) => white(x, 14, 13, 10) + oval(x + 6, 11, 7.5, 9, C.ink) + line(`M${x - 14} 1h28`, C.ink, 5)),
  away: eyes((x) => white(x, 14, 13, 10) + oval(x - 6, 11, 7.5, 9, C.ink) + line(`M${x - 14} 1h28`, C.ink, 5)),
  up: eyes((x) => white(x, 14, 15, 9) + oval(x, 2, 7.5, 8, C.ink)),
  half: eyes((x) => path(`M${x - 12} 7h24q0 16-12 16t-12-16`, C.ink) + line(`M${x - 14} 6h28`, C.ink, 5)),
  shine: eyes((x) => oval(x, 10, 13, 16, C.ink) + oval(x + 4, 4, 5.5, 6, C.white) + oval(x - 4, 16, 3.5, 4, C.white)),
  teary: eyes((x) => oval(x, 10, 13, 15, C.ink) + oval(x + 4, 3, 5, 5, C.white)
    + path(`M${x - 11} 17q11-7 22 0q-3 9-11 9t-11-9`, '#83cbff')),
  cross: eyes((x) => line(`M${x - 9} 1l18 18m0-18l-18 18`, C.ink, 5.5)),
  squeeze: eyes((x, side) => line(`M${x - side * 11} 1l${side * 20} 9l${side * -20} 9`, C.ink, 5.5)),
  spiral: eyes((x) => white(x, 16, 16, 10) + line(`M${x} 10q6-1 4 5q-6 6-11-1q-4-11 7-14q14 0 12 14`, C.ink, 3.6)),
  hearts: eyes((x) => path(`M${x} 27C${x - 20} 12 ${x - 18}-4 ${x - 8}-5q7 0 8 7q1-7 8-7c10 1 12 17-8 32`, C.red)),
  stars: eyes((x) => path(`M${x}-9l5 12 13 1-10 9 3 13-11-7-11 7 3-13-10-9 13-1z`, C.yellow,
    { stroke: C.orange, 'stroke-width': 3, 'stroke-linejoin': 'round' })),
  coins: eyes((x) => oval(x, 9, 16, 17, C.yellow) + line(`M${x - 7} 1l7 9 7-9M${x} 10v11M${x - 7} 11h14M${x - 7} 17h14`, C.ink, 3.6)),
  wink: oval(-27, 10, 10.5, 13.5, C.ink) + oval(-24, 5, 4, 4.5, C.white) + line('M15 9q12-10 24 3', C.ink, 6),
  blank: eyes((x) => white(x, 15, 16) + line(`M${x - 4} 9h8`, C.ink, 5)),
  ghost: eyes((x) => oval(x, 10, 15, 18, C.night) + oval(x, 12, 5, 5.5, C.red)),
  glow: eyes((x) => oval(x, 10, 15, 12, C.night) + oval(x, 10, 9, 7, C.yellow) + oval(x, 10, 2.5, 7, C.ink)),
  hollow: eyes((x) => oval(x, 10, 16, 19, C.night)),
  bloody: eyes((x) => white(x, 15, 16) + oval(x, 10, 6, 6.5, C.wine) + oval(x, 10, 2.5, 3, C.ink)
    + line(`M${x - 12} 4l6 3M${x + 12} 5l-6 3`, C.pink, 2.4)),
};
/**
 * Only paths, left brow first, because `face` strokes them in a colour that differs from head to
 * head. Since y grows downwards, 'angry' has its inner ends low (-21 falls to -10) and 'sad' has
 * them high (-11 rises to -22). The empty 'none' makes `face` skip the stroke.
 */
const BROWS = {
  calm: 'M-39-15q11-7 23-2M16-17q12-5 23 2',
  up: 'M-40-25q12-8 24-2M16-27q12-6 24 2',
  sad: 'M-41-11q13-2 23-11M18-22q10 9 23 11',
  angry: 'M-42-21q13 1 25 11M17-10q12-10 25-11',
  cocky: 'M-40-12q12-4 23-1M16-24q12-8 24 0',
  none: '',
};
/**
 * The inside of an open mouth. `rouged` finds open mouths by this very colour, so a mouth filled
 * with another one gets no lips around it.
 */
const MAW = '#990839';
/**
 * `y` is the height of its two ends and `r` half its width; the tip hangs 11 lower. With (52, 9)
 * it runs from -9 to 9 and down to 63.
 */
const tongue = (y: number, r: number) => path(`M${-r} ${y}q${r}-9 ${r * 2} 0q-${r * 0.4} 11-${r} 11t-${r}-11`, C.pink);
/**
 * Two rows of three teeth. For (-21, 37, 42, 19) the upright lines fall on x = -7 and 7 and the
 * level one on y = 46.5.
 */
const grid = (x: number, y: number, w: number, h: number) =>
  rect(x, y, w, h, C.white, 7, { stroke: C.ink, 'stroke-width': 4 }) +
  line(`M${x + w / 3} ${y}v${h}M${x + (w * 2) / 3} ${y}v${h}M${x} ${y + h / 2}h${w}`, C.ink, 2.4);
// biome-ignore format: a table of drawings
const MOUTHS = {
  smile: line('M-14 41q14 12 28 0', C.ink, 5.5), flat: line('M-11 46h22', C.ink, 5.5), sad: line('M-14 51q14-13 28 0', C.ink, 5.5),
    smirk: line('M-12 47q16 2 26-10', C.ink, 5.5),
  wavy: line('M-19 46q6-8 13 0t13 0t12 0', C.ink, 5.5), pout: line('M-8 47q8-9 16 0', C.ink, 5.5),
    cat: line('M-16 41q8 10 16 0q8 10 16 0', C.ink, 5),
  small: oval(0, 45, 6, 5.5, MAW), round: oval(0, 47, 9, 12, MAW) + oval(0, 54, 6, 4, C.pink),
  ah: oval(0, 46, 12, 13, MAW) + oval(0, 53, 8, 5, C.pink), wide: path('M-20 39Q0 35 20 39Q18 58 0 58T-20 39', MAW) + tongue(52, 9),
  laugh: path('M-25 34h50c0 36-50 36-50 0', MAW) + tongue(52, 15) + rect(-20, 34, 40, 6, C.white, 2),
  grin: path('M-27 34Q0 42 27 34C24 62-24 62-27 34', C.white, { stroke: C.ink, 'stroke-width': 4, 'stroke-linejoin': 'round' })
    + line('M-14 38v15M0 39v18M14 38v15M-24 46Q0 54 24 46', C.ink, 2.4),
  teeth: grid(-21, 37, 42, 19), shout: path('M-22 32Q0 26 22 32Q30 66 0 67T-22 32', MAW) + tongue(59, 14)
    + rect(-16, 31, 32, 6, C.white, 2),
  wail: path('M-24 60C-24 28 24 28 24 60Q0 52-24 60', MAW) + tongue(51, 12), tongue: line('M-14 41q14 10 28 0', C.ink, 5.5)
    + path('M0 46h14v12q-7 9-14 0z', C.pink),
  kiss: path('M-4 38q12 2 4 8q9 6-4 9', 'none', { stroke: C.rose, 'stroke-width': 5, 'stroke-linecap': 'round' }),
    chew: oval(0, 45, 12, 7, MAW) + oval(22, 40, 9, 8, dark(0.06)),
  sick: path('M-14 40q14-6 28 0l3 26q-16 10-34 0z', '#86d72f') + line('M-15 40q15-7 30 0', C.ink, 5),
    fangs: path('M-24 36Q0 44 24 36Q18 58 0 58T-24 36', MAW) + path('M-17 39l5 13 6-11zM17 39l-5 13-6-11z', C.white),
  zip: line('M-16 46h32M-12 41v10M-4 41v10M4 41v10M12 41v10', C.ink, 4.4), none: '',
};
/**
 * The colour that lips take on, both as a recoloured line and as a new outline.
 */
const ROUGE = '#d42e57';
/**
 * Works on the finished markup. A closed mouth has its ink line recoloured; an open one keeps its
 * fill, which `$&` puts back, and gets an outline. Each replacement touches the first match alone,
 * so in 'grin' the outline turns red while the lines between the teeth stay ink. A mouth with
 * neither colour, such as 'kiss', comes back unchanged.
 */
const rouged = (mouth: string) =>
  mouth
    .replace(`stroke="${C.ink}"`, `stroke="${ROUGE}"`)
    .replace(`fill="${MAW}"`, `$& stroke="${ROUGE}" stroke-width="5.5" stroke-linejoin="round"`);
/** A shade on the brow. In half profile, too, it stays within the face. */
const veil = (color: string): string =>
  path('M-47-2Q-42-44 0-44T47-2Q0-14-47-2', color, { opacity: 0.18 }) +
  path('M-47-2Q-36-30 0-30T47-2Q0-14-47-2', color, { opacity: 0.22 });
// biome-ignore format: a table of drawings
const EXTRAS = {
  blush: pair((s) => oval(s * 45, 31, 11, 7, C.pink, { opacity: 0.45 })),
    hot: pair((s) => oval(s * 41, 29, 17, 11, C.rose, { opacity: 0.4 })),
  sweat: path('M57-36q15 20 0 28-16-8 0-28', '#26c9fc'), drops: path('M57-36q15 20 0 28-16-8 0-28M-58-24q11 15 0 21-12-6 0-21M40-60q9 12 0 17-10-5 0-17',
    '#26c9fc'),
  tears: eyes((x) => path(`M${x - 8} 17h16v46q-8 7-16 0z`, '#83cbff') + path(`M${x - 5} 20h4v40h-4z`, light(0.6))),
    tear: path('M-36 24q12 16 0 23-13-7 0-23', '#57bdf5'),
  rivers: pair((s) => path(`M${s * 18} 16Q${s * 44} 8 ${s * 66} 32Q${s * 84} 54 ${s * 88} 84Q${s * 78} 92 ${s * 70} 84Q${s * 62} 44 ${s * 24} 28z`,
    '#83cbff')),
  vein: line('M38-58q8 2 6-8M52-64q-6 6 4 8M56-46q-8-2-6 8M42-42q6-6-4-8', C.red, 5),
    steam: pair((s) => oval(s * 80, -10, 12, 10, '#dbe7f0') + oval(s * 95, -21, 17, 14, '#dbe7f0')),
  gloom: line('M-34-62v30M-18-66v42M-2-68v34M14-66v40M30-62v26', '#6f6a9c', 4, { opacity: 0.65 }),
    green: oval(0, 24, 52, 42, '#86d72f', { opacity: 0.28 }),
  blue: veil('#2f7fe0'), snot: oval(18, 40, 12, 13, '#aeddff', { opacity: 0.9 }) + oval(14, 35, 3, 4, C.white),
    drool: path('M12 46h8v16q-4 5-8 0z', '#83cbff'),
  zzz: SNORE, shadow: veil('#321b41'),
  blood: eyes((x) => path(`M${x - 4} 22h6v34q-3 5-6 0z`, C.red)) + path('M10 50h6v18q-3 5-6 0z', C.red),
    bruise: oval(31, 12, 21, 20, '#8d65c5', { opacity: 0.55 }), bump: path('M4-70C4-112 50-112 52-62Q28-78 4-70', '#ff8687')
    + oval(24, -88, 6, 5, light(0.6)) + line('M14-60l26-12M22-76l10 20', C.butter, 9),
};

/** These colour the skin, below the eyes. */
const SKIN_DEEP = new Set<keyof typeof EXTRAS>(['shadow', 'green', 'blue', 'hot', 'blush']);

/**
 * The place in the row decides what a name means, as 'sad' is both a brow and a mouth. The `keyof`
 * types let the compiler refuse a name that its table lacks. There may be no extras at all, and
 * they are drawn in the order given.
 */
type Face = [
  eyes: keyof typeof EYES,
  brows: keyof typeof BROWS,
  mouth: keyof typeof MOUTHS,
  ...extras: (keyof typeof EXTRAS)[],
];

/**
 * `satisfies` checks each row against `Face` and still keeps the exact keys, from which `Mood` is
 * made. In the row for 'sad', the second word picks the slanting brows and the third the drooping
 * mouth.
 */
const MOODS = {
  idle: ['open', 'calm', 'smile', 'blush'],
  blink: ['shut', 'calm', 'smile', 'blush'],
  talk1: ['open', 'calm', 'ah', 'blush'],
  talk2: ['open', 'up', 'small', 'blush'],
  happy: ['glad', 'up', 'laugh', 'blush'],
  laughing: ['squeeze', 'up', 'laugh', 'hot'],
  proud: ['shut', 'cocky', 'cat', 'blush'],
  love: ['hearts', 'up', 'laugh', 'hot'],
  dazzled: ['stars', 'up', 'laugh', 'blush'],
  greedy: ['coins', 'up', 'grin'],
  wink: ['wink', 'cocky', 'cat', 'blush'],
  kiss: ['shut', 'up', 'kiss', 'hot'],
  shy: ['away', 'sad', 'wavy', 'hot'],
  moved: ['shine', 'sad', 'smile', 'blush'],
  cheeky: ['glad', 'up', 'tongue', 'blush'],
  smug: ['side', 'calm', 'smirk', 'blush'],
  suspicious: ['side', 'angry', 'flat'],
  evil: ['half', 'angry', 'grin', 'shadow'],
  thinking: ['up', 'cocky', 'pout'],
  bored: ['half', 'calm', 'flat'],
  speechless: ['blank', 'none', 'flat', 'sweat'],
  surprised: ['wide', 'up', 'round'],
  scared: ['wide', 'sad', 'wavy', 'sweat'],
  terrified: ['tiny', 'sad', 'wail', 'gloom', 'drops'],
  nervous: ['away', 'sad', 'teeth', 'sweat'],
  sad: ['open', 'sad', 'sad', 'blush'],
  wronged: ['teary', 'sad', 'pout', 'blush'],
  cry: ['shut', 'sad', 'ah', 'tears'],
  sob: ['squeeze', 'sad', 'wail', 'rivers'],
  gloomy: ['half', 'sad', 'sad', 'gloom'],
  angry: ['open', 'angry', 'teeth'],
  shout: ['open', 'angry', 'shout', 'vein'],
  furious: ['squeeze', 'angry', 'shout', 'hot', 'steam', 'vein'],
  sulky: ['half', 'angry', 'pout', 'hot'],
  dizzy: ['spiral', 'sad', 'wavy'],
  hurt: ['squeeze', 'sad', 'teeth', 'bump'],
  beaten: ['cross', 'sad', 'wavy', 'bruise', 'bump'],
  dead: ['cross', 'none', 'tongue'],
  sick: ['spiral', 'sad', 'sick', 'green'],
  cold: ['tiny', 'sad', 'teeth', 'blue', 'snot'],
  hot: ['half', 'sad', 'ah', 'hot', 'drops'],
  asleep: ['shut', 'none', 'small', 'zzz'],
  sleepy: ['half', 'sad', 'small', 'blush'],
  drunk: ['half', 'up', 'wide', 'hot'],
  hungry: ['shine', 'up', 'smile', 'drool'],
  chew1: ['glad', 'up', 'chew', 'blush'],
  chew2: ['glad', 'up', 'cat', 'blush'],
  silent: ['wide', 'sad', 'zip'],
  haunting: ['ghost', 'angry', 'grin', 'blood'],
  undead: ['bloody', 'none', 'fangs'],
} satisfies Record<string, Face>;
/**
 * Follows the table, so a new row is a new mood without further typing.
 */
export type Mood = keyof typeof MOODS;
/**
 * In the order of the table. The cast is needed because `Object.keys` promises no more than
 * strings.
 */
export const moods = Object.keys(MOODS) as Mood[];

/** Eyes that a creature always has instead of calm human ones. */
export type Eyes = 'ghost' | 'glow' | 'hollow' | 'bloody';
/**
 * What belongs to the person and holds through all moods, as far as the mood's own eyes and mouth
 * leave room for it.
 */
interface FaceStyle {
  /**
   * Takes the place of eyes that can see; hearts, crosses and closed eyes stay as the mood has
   * them.
   */
  eyes?: Eyes;
  /**
   * The colour of the brows. Their shape comes from the mood.
   */
  brow?: string;
  /**
   * Shows only with the eyes listed in LASHED.
   */
  lashes?: boolean;
  /** Red lips. */
  lips?: boolean;
  /**
   * Two points added to the mouth of the mood, except to a grin.
   */
  fangs?: boolean;
}
/**
 * Eyes that a blink, chewing or a creature's own eyes may replace. What is missing here carries
 * the mood itself: somebody in love keeps the hearts while blinking, and 'terrified' keeps its
 * tiny pupils even in a ghost.
 */
const OPEN = new Set<keyof typeof EYES>(['open', 'wide', 'half', 'side', 'away', 'up', 'shine', 'blank']);
/**
 * Tested against the eyes that are drawn in the end. 'shut' is in it, so lashes do not vanish for
 * the length of a blink.
 */
const LASHED = new Set<keyof typeof EYES>(['open', 'shine', 'shut', 'wide']);
/**
 * Goes into the eyes' layer, so it stays where it is when only the mouth changes.
 */
const NOSE = line('M-4 26q4 4 8 0', '#d98f73', 4.4);
/**
 * Two strokes at the outer corner of each eye, from x = 39 outwards to 47 and the same on the
 * left. They are fixed, so they fit only eyes of about the usual width.
 */
const LASHES = 'M-39 3l-8-5M-36-4l-6-7M39 3l8-5M36-4l6-7';

/** What speaking and blinking change in any mood. */
const CHANGES = {
  blink: ['shut', null],
  ah: [null, 'ah'],
  oh: [null, 'small'],
  chew: ['glad', 'chew'],
} satisfies Record<string, [keyof typeof EYES | null, keyof typeof MOUTHS | null]>;
/**
 * The names a caller may pass to `face` on top of a mood.
 */
export type Change = keyof typeof CHANGES;

/** Eyes and mouth apart, since whoever talks moves only one of them, and what colours the skin below both. */
export function face(
  mood: Mood,
  { eyes, brow = C.ink, lashes, lips, fangs }: FaceStyle = {},
  change?: Change,
): { skin: string; eyes: string; mouth: string } {
  // For 'terrified' this gives 'tiny', 'sad', 'wail' and the extras 'gloom' and 'drops'. The cast
  // makes the row a plain `Face`, whose extras may be any of the table.
  const [own, brows, ownMouth, ...extras] = named('mood', MOODS, mood) as Face;
  // A null leaves that half of the face to the mood: 'blink' has no mouth and 'ah' has no eyes.
  const [newEyes, newMouth] = change ? CHANGES[change] : [null, null];
  const sees = OPEN.has(own);
  // The change wins over the creature's eyes, and these win over the mood's, but only where the
  // mood's eyes are open. An angry creature with 'glow' shows 'glow', and 'shut' while it blinks;
  // a sobbing one keeps 'squeeze' in both cases.
  const look = sees && newEyes ? newEyes : sees && eyes ? eyes : own;
  // Called once for each half, so an extra lands either in the skin or over the eyes: 'furious'
  // sends 'hot' to the skin, 'steam' and 'vein' to the eyes. Whoever has a creature's eyes does
  // not blush. `eyes` is the option here and hides the helper of that name.
  const draw = (deep: boolean) =>
    extras.map((x) => (SKIN_DEEP.has(x) === deep && !(eyes && x === 'blush') ? EXTRAS[x] : '')).join('');
  // Asks for `look` and not `own`, since a change or a creature's eyes may have replaced what the
  // mood wanted.
  const lids = lashes && LASHED.has(look) ? line(LASHES, C.ink, 4) : '';
  // Unlike the eyes, the mouth gives way in any mood, so that somebody who sobs can still speak.
  const drawn = MOUTHS[newMouth ?? ownMouth];
  // Compares the drawings themselves, so it has to use the mouth before `rouged` recolours it.
  const showsFangs = fangs && drawn !== MOUTHS.grin; // a grin shows all teeth
  return {
    skin: draw(true),
    eyes: EYES[look] + lids + (BROWS[brows] && line(BROWS[brows], brow, 5.5)) + NOSE + draw(false),
    mouth: (lips ? rouged(drawn) : drawn) + (showsFangs ? path('M-13 43l4 11 5-9zM13 43l-4 11-5-9z', C.white) : ''),
  };
}

/** A face without a head, for things that have come alive: mix(200, 200, [emoji('peach'), 100, 100, 200], [faceOf('scared'), 100, 120, 110]). */
export function faceOf(mood: Mood, style?: FaceStyle): Art {
  // Skin first, so that a blush or a shade lies under the eyes and the mouth.
  const { skin, eyes, mouth } = face(mood, style);
  // The middle of the face moves to (65, 36), so the box holds x from -65 to 65 and y from -36 to
  // 74. Extras farther out, such as the steam at x = 80, lie beyond it.
  return art(130, 110, move(skin + eyes + mouth, 65, 36));
}
