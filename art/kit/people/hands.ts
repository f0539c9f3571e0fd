/** Arms, hands and what they hold. */

import { named } from '#art/named.ts';
import { type Art, dark, emoji, line, move, oval, path } from '../svg.ts';
import * as props from '../things/props.ts';
import type { Outfit } from './outfits.ts';

/**
 * Offsets are written for the viewer's right arm. `arm` and `shadeOf` multiply x by `side`, so one
 * entry serves both arms as mirror images.
 */
interface PoseShape {
  /** Elbow and hand from the shoulder: x away from the body, y down. */
  elbow: [number, number];
  /**
   * A negative x carries the hand across the trunk: `cross` ends at -44, on the far side of its
   * own shoulder.
   */
  hand: [number, number];
  /** Before the face instead of behind the head; or behind the trunk. */
  layer?: 'over' | 'behind';
  /**
   * Counts only for an empty hand, since `arm` drops it when something is held. Left out, the hand
   * is drawn at rest.
   */
  shape?: 'open' | 'point' | 'thumb';
  /** How much a held thing leans. */
  lean?: number;
}

/**
 * The elbow is the control point of a curve, so the arm bends towards it without reaching it. For
 * `down`, halfway along is x 0.5 * 15 + 0.25 * 10 = 10 and y 0.5 * 36 + 0.25 * 74 = 36.5.
 */
const POSES = {
  down: { elbow: [15, 36], hand: [10, 74] },
  hip: { elbow: [46, 30], hand: [10, 58] },
  behind: { elbow: [32, 36], hand: [-8, 62], layer: 'behind' },
  wave: { elbow: [46, 14], hand: [56, -40], shape: 'open' },
  raise: { elbow: [44, 2], hand: [66, -60] },
  high: { elbow: [40, -36], hand: [58, -128], lean: -8 },
  cheer: { elbow: [46, -10], hand: [64, -84], shape: 'open' },
  reach: { elbow: [40, 18], hand: [84, 2] },
  grab: { elbow: [42, 2], hand: [84, -26], shape: 'open' },
  point: { elbow: [36, 18], hand: [78, -10], shape: 'point', lean: 40 },
  shrug: { elbow: [36, 40], hand: [70, 8], shape: 'open' },
  give: { elbow: [30, 46], hand: [68, 26], shape: 'open' },
  hold: { elbow: [28, 46], hand: [-12, 40] },
  carry: { elbow: [26, 46], hand: [-4, 58] },
  show: { elbow: [34, 40], hand: [44, -4] },
  cross: { elbow: [42, 46], hand: [-44, 30] },
  pray: { elbow: [30, 44], hand: [-26, 6], layer: 'over' },
  bow: { elbow: [40, 26], hand: [-24, 12] },
  fist: { elbow: [46, 26], hand: [34, -18] },
  swing: { elbow: [44, -22], hand: [52, -84], lean: 24 },
  thumb: { elbow: [34, 36], hand: [42, -8], shape: 'thumb' },
  heart: { elbow: [48, 20], hand: [-18, 4] },
  head: { elbow: [46, -18], hand: [34, -84] },
  cheeks: { elbow: [40, 12], hand: [14, -62], layer: 'over' },
  eyes: { elbow: [40, 8], hand: [-7, -96], layer: 'over' },
  mouth: { elbow: [36, 22], hand: [-20, -62], layer: 'over' },
  chin: { elbow: [34, 36], hand: [-16, -26], layer: 'over' },
  ear: { elbow: [44, 2], hand: [34, -92], layer: 'over' },
  salute: { elbow: [54, -26], hand: [24, -122], layer: 'over', shape: 'open' },
  peer: { elbow: [56, 22], hand: [42, -50], layer: 'over' },
  lap: { elbow: [26, 38], hand: [-6, 74] },
  flop: { elbow: [24, 30], hand: [40, 66] },
} satisfies Record<string, PoseShape>;
/**
 * Taken from the table's keys, which `satisfies` keeps as literal names, so a new entry in `POSES`
 * is a new pose at once.
 */
export type Pose = keyof typeof POSES;
export const poses = Object.keys(POSES) as Pose[];
/** Before the head, behind the trunk, or in between; a hand that holds something is never hidden by the head. */
const poseOf = (pose: Pose): PoseShape => named('pose of an arm', POSES, pose);
/**
 * The pose's own layer wins over the held thing: `behind` stays behind the trunk even with a bag,
 * while `down` goes from undefined to 'over' once it holds something.
 */
export const layerOf = (pose: Pose, held?: Held) => poseOf(pose).layer ?? (held ? 'over' : undefined);

/** A thing in the hand: its width, its turn when held upright, and where the hand holds it (parts of its width and height). */
export type Held = ToolName | [piece: Art, width: number, turn?: number, gripX?: number, gripY?: number];

/**
 * Functions, so a picture is built when a hand takes the thing and not when the module loads. The
 * grip is measured on the piece before it is turned.
 */
const TOOLS = {
  phone: () => [emoji('mobile-phone'), 62, 8, 0.5, 0.7],
  receiver: () => [emoji('telephone-receiver'), 74, 0, 0.5, 0.5],
  // The turn and the grip belong together. From a grip at 0.84, 0.84 the middle of a square
  // picture lies up and to the left; 45 degrees clockwise puts it straight above the hand.
  // Changing one without the other tilts the tool.
  hammer: () => [emoji('hammer'), 120, 45, 0.84, 0.84],
  axe: () => [emoji('axe'), 130, 35, 0.76, 0.84],
  wrench: () => [emoji('wrench'), 100, 45, 0.78, 0.78],
  screwdriver: () => [emoji('screwdriver'), 90, 45, 0.74, 0.74],
  // Gripped near the top left corner, the picture extends down to the right, so it takes 225
  // degrees to bring it upright.
  knife: () => [emoji('kitchen-knife'), 100, 225, 0.26, 0.26],
  dagger: () => [emoji('dagger'), 100, 135, 0.72, 0.28],
  cleaver: () => [props.cleaver(), 62, 0, 0.5, 0.82],
  sword: () => [props.peachSword(), 46, 0, 0.5, 0.81],
  bat: () => [props.bat(), 38, 0, 0.5, 0.85],
  brick: () => [props.brick(), 84, -12, 0.5, 0.6],
  whip: () => [props.whip(), 120, 0, 0.16, 0.84],
  cane: () => [props.cane(), 58, 0, 0.3, 0.1],
  duster: () => [props.duster(), 62, 0, 0.5, 0.85],
  broom: () => [emoji('broom'), 190, -45, 0.66, 0.34],
  swatter: () => [props.swatter(), 62, 0, 0.5, 0.85],
  slipper: () => [props.slipper(), 52, 0, 0.5, 0.8],
  ladle: () => [props.ladle(), 52, 180, 0.74, 0.2],
  rollingPin: () => [props.rollingPin(), 34, 0, 0.5, 0.85],
  pan: () => [emoji('cooking'), 130, 78, 0.86, 0.74],
  fork: () => [props.fork(), 42, 0, 0.5, 0.66],
  umbrella: () => [emoji('umbrella'), 210, 0, 0.5, 0.9],
  fan: () => [props.palmFan(), 84, 0, 0.5, 0.84],
  paperFan: () => [emoji('folding-hand-fan'), 90, -10, 0.58, 0.62],
  torch: () => [emoji('flashlight'), 92, 45, 0.66, 0.66],
  candle: () => [emoji('candle'), 76, 0, 0.5, 0.84],
  // A grip this close to the top edge lets nearly the whole piece hang below the hand; a value
  // near 1, as for the balloon, puts it above.
  lantern: () => [emoji('red-paper-lantern'), 84, 0, 0.5, 0.04],
  magnifier: () => [
    emoji('magnifying-glass-tilted-left', { '#00a6ed': 'rgba(205,238,252,0.45)' }),
    120,
    45,
    0.85,
    0.85,
  ],
  microphone: () => [emoji('microphone'), 84, -45, 0.3, 0.7],
  megaphone: () => [emoji('megaphone'), 96, 0, 0.6, 0.6],
  camera: () => [emoji('camera'), 96, 0, 0.8, 0.6],
  syringe: () => [emoji('syringe'), 96, 0, 0.4, 0.6],
  money: () => [props.banknotes(), 104, 0, 0.5, 0.86],
  bag: () => [emoji('handbag'), 92, 0, 0.5, 0.16],
  briefcase: () => [emoji('briefcase'), 100, 0, 0.5, 0.2],
  shopping: () => [emoji('shopping-bags'), 100, 0, 0.34, 0.1],
  luggage: () => [emoji('luggage'), 130, 0, 0.5, 0.1],
  basket: () => [emoji('basket'), 104, 0, 0.5, 0.1],
  bucket: () => [emoji('bucket'), 96, 0, 0.5, 0.12],
  bird: () => [emoji('rooster'), 120, 0, 0.5, 0.55],
  tea: () => [emoji('hot-beverage'), 70, 0, 0.5, 0.6],
  beer: () => [emoji('beer-mug'), 82, 0, 0.5, 0.62],
  milkTea: () => [emoji('bubble-tea'), 82, 0, 0.5, 0.66],
  wine: () => [emoji('wine-glass'), 78, 0, 0.5, 0.66],
  bowl: () => [props.bowl(), 88, 0, 0.5, 0.8],
  chopsticks: () => [emoji('chopsticks'), 76, 180, 0.42, 0.3],
  drumstick: () => [emoji('poultry-leg'), 84, 90, 0.2, 0.2],
  lollipop: () => [emoji('lollipop'), 92, 40, 0.8, 0.8],
  baby: () => [emoji('baby-bottle'), 74, 0, 0.5, 0.6],
  flowers: () => [emoji('bouquet'), 100, 45, 0.72, 0.7],
  rose: () => [emoji('rose'), 84, 0, 0.5, 0.8],
  gift: () => [emoji('wrapped-gift'), 92, 0, 0.5, 0.9],
  envelope: () => [emoji('red-envelope'), 76, 8, 0.5, 0.84],
  paper: () => [props.paper(), 70, 4, 0.5, 0.86],
  book: () => [emoji('open-book'), 110, 0, 0.5, 0.84],
  news: () => [emoji('newspaper'), 130, 0, 0.5, 0.8],
  scroll: () => [emoji('scroll'), 84, 0, 0.5, 0.8],
  pencil: () => [emoji('pencil'), 72, 0, 0.3, 0.7],
  balloon: () => [emoji('balloon'), 120, 0, 0.4, 0.94],
  bell: () => [emoji('bell'), 74, 0, 0.5, 0.08],
  key: () => [emoji('key'), 74, -45, 0.3, 0.7],
  gourd: () => [props.gourd(), 62, 0, 0.5, 0.5],
  talisman: () => [props.talisman(), 40, 0, 0.5, 0.9],
  bomb: () => [emoji('bomb'), 92, 0, 0.45, 0.86],
} satisfies Record<string, () => [Art, number, number, number, number]>;
export type ToolName = keyof typeof TOOLS;
export const toolNames = Object.keys(TOOLS) as ToolName[];

/**
 * Fingers are drawn pointing along x and then turned to the forearm's angle. For the left arm the
 * y axis is flipped first, which together with its mirrored angle gives an exact mirror image of
 * the right hand.
 */
function hand(x: number, y: number, angle: number, side: number, skin: string, shape?: PoseShape['shape']): string {
  const fingers = {
    open: line('M6-7L20-13M9-2L24-4M9 4L23 6M6 9L17 15M-4-10L2-22', skin, 8),
    point: line('M6-4L29-6', skin, 9) + oval(8, 6, 8, 8, skin),
    thumb: '',
    rest: line('M0-10L8-14', skin, 9),
  }[shape ?? 'rest'];
  // Kept outside the turned group, so the thumb points straight up whatever the forearm does. It
  // comes before the palm, which covers its lower end.
  const up = shape === 'thumb' ? line(`M${x} ${y - 8}v-16`, skin, 10) : '';
  return (
    up +
    `<g transform="translate(${x} ${y}) rotate(${angle.toFixed(0)})${side < 0 ? ' scale(1 -1)' : ''}">${fingers}${oval(0, 0, 15, 15, skin)}</g>`
  );
}

/** One arm from the shoulder at (0, 0), with what it holds. `side` is -1 for the viewer's left. */
export function arm(pose: Pose, side: -1 | 1, sleeve: Outfit['sleeve'], skin: string, held?: Held): string {
  const { elbow, hand: end, shape, lean = 0 } = poseOf(pose);
  const [ex, ey] = [elbow[0] * side, elbow[1]];
  const [x, y] = [end[0] * side, end[1]];
  const whole = `M0 0Q${ex} ${ey} ${x} ${y}`;
  // Roughly the first two fifths of the same curve, for a short sleeve. For `down` on the right it
  // ends at 7.5 + 1.8 = 9.3 across and 18 + 13.3 = 31.3 down.
  const upper = `M0 0Q${ex * 0.4} ${ey * 0.4} ${(ex * 0.5 + x * 0.18).toFixed(1)} ${(ey * 0.5 + y * 0.18).toFixed(1)}`;
  // The forearm's direction, measured from a point 70% of the way to the elbow's control point.
  // With y going down, a hanging arm gives about 90 degrees.
  const angle = (Math.atan2(y - ey * 0.7, x - ex * 0.7) * 180) / Math.PI;
  const wrist = move(line('M-13-13V13', sleeve.cuff ?? sleeve.color, 9), x, y, 1, angle);
  const hem = opening(x - ex * 0.7, y - ey * 0.7, side);
  // The hanging cloth is a triangle from the upper arm to the wrist and on to the far end of the
  // hem; its thick round stroke softens the corners.
  const hanging = `M${ex * 0.3} ${ey * 0.3}L${x + hem.x * 4} ${y + hem.y * 4}L${x + hem.x * hem.width} ${y + hem.y * hem.width}z`;
  // Order matters within a string: in the short case the sleeve must follow the bare arm, which it
  // covers by being wider, 35 against 25.
  const cloth = {
    long:
      (sleeve.wide
        ? `<path d="${hanging}" fill="${sleeve.color}" stroke="${sleeve.color}" stroke-width="14" stroke-linejoin="round"/>`
        : '') + line(whole, sleeve.color, 34),
    short: line(whole, skin, 25) + line(upper, sleeve.color, 35),
    none: line(whole, skin, 26),
  }[sleeve.length];
  const stripe = sleeve.stripe && sleeve.length === 'long' ? line(whole, sleeve.stripe, 5) : '';
  const cuff =
    sleeve.length === 'long' && sleeve.cuff ? (sleeve.wide ? lining(x, y, hem, angle, sleeve.cuff) : wrist) : '';
  // Painted from back to front. The hand comes last so that it closes over what it holds, and a
  // held thing forces the resting fingers.
  return (
    cloth +
    stripe +
    cuff +
    (held ? thing(held, x, y, side, lean) : '') +
    hand(x, y, angle, side, skin, held ? undefined : shape)
  );
}
/** What one sees of a wide sleeve's inside: widest in the middle of its opening. */
function lining(x: number, y: number, hem: ReturnType<typeof opening>, angle: number, color: string): string {
  const [dx, dy] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
  const [top, low, middle] = [-12, hem.width + 5, hem.width / 2 - 3];
  // Turns a distance along the hem and one along the forearm into a point, so the outline below
  // holds at any angle of the arm.
  const at = (down: number, out: number) => `${x + hem.x * down + dx * out} ${y + hem.y * down + dy * out}`;
  return path(`M${at(top, 0)}Q${at(middle, 19)} ${at(low, 2)}Q${at(middle, -9)} ${at(top, 0)}z`, color);
}
/** The way a wide sleeve opens at the wrist: across the forearm, and down rather than up. */
function opening(dx: number, dy: number, side: number): { x: number; y: number; width: number } {
  // The fallback to 1 avoids dividing by zero when the hand lies on the forearm's starting point.
  const length = Math.hypot(dx, dy) || 1;
  const [x, y] = [(-side * dy) / length, (side * dx) / length];
  // A steeply raised forearm gets a narrow 6; otherwise the width runs from 18 for a hanging arm
  // to 42 for a level one. `reach` gives about 42.
  const width = dy < -Math.abs(dx) ? 6 : 18 + 24 * Math.abs(y);
  // Flips a hem that would open upwards. The margin of 0.3 leaves a nearly vertical forearm alone,
  // where y is close to 0 and its sign means little.
  return y < -0.3 ? { x: -x, y: -y, width } : { x, y, width };
}
/** The arm's shade on the trunk. */
export function shadeOf(pose: Pose, side: -1 | 1, short: boolean): string {
  const { elbow, hand: end } = poseOf(pose);
  // Half the size shrinks the whole curve towards the shoulder: `cross` then ends at 22 across and
  // 15 down instead of 44 and 30.
  const k = short ? 0.5 : 1;
  return line(`M0 0Q${elbow[0] * side * k} ${elbow[1] * k} ${end[0] * side * k} ${end[1] * k}`, dark(0.13), 44);
}
function thing(held: Held, x: number, y: number, side: number, lean: number): string {
  const [piece, width, turn = 0, gripX = 0.5, gripY = 0.5] =
    typeof held === 'string' ? (named('thing to hold', TOOLS, held)() as [Art, number, number, number, number]) : held;
  const k = width / piece.w;
  // Brings the grip to the origin. Being innermost it applies first, so scaling, turning and
  // mirroring all leave the grip in the hand.
  const inside = `translate(${-gripX * piece.w} ${-gripY * piece.h})`;
  // The mirroring stands outside the rotation, so on the left arm both the turn and the lean are
  // reversed with the picture.
  return `<g transform="translate(${x} ${y})${side < 0 ? ' scale(-1 1)' : ''} rotate(${turn + lean}) scale(${k.toFixed(3)}) ${inside}">${piece.svg}</g>`;
}
