/** Paper dolls: doll('granny', { wear: 'apron', arms: ['hip', 'swing'], holds: { right: 'duster' }, mood: 'angry' }). */
import { named } from '#art/named.ts';
import { type Art, art, C, clip, cropped, mix, move, rect, short } from '../svg.ts';
import { bodyOf, SUNK } from './body.ts';
import { type Change, SNORE } from './faces.ts';
import { arm, layerOf, shadeOf } from './hands.ts';
import { type Head, headOf } from './head.ts';
import { BUILDS, KINDS, type Kind, type Look, PLAIN } from './look.ts';
import { type Outfit, outfit } from './outfits.ts';

const MIDDLE = 150;
const GROUND = 14;
const NECK_TO_FACE = 92;
/** Room for hair and hats. */
const FACE_TO_TOP = 164;

/** A doll in layers, each drawn in the doll's own box. The still picture piles them up, the armature moves them. */
interface Layers extends Head {
  body: string;
  left: string;
  right: string;
}

export class Doll implements Art {
  /** Everybody's box is 300 wide and as high as the person, so that the same width in a level means the same scale. */
  readonly w = MIDDLE * 2;
  readonly h: number;
  readonly svg: string;

  constructor(readonly look: Look) {
    this.h = Math.round(GROUND - this.neck + NECK_TO_FACE + FACE_TO_TOP);
    const { behind, left, body, right, head, eyes, mouth, over } = this.layers();
    const arms = (layer?: 'over' | 'behind') =>
      (layerOf(look.arms[0], look.holds.left) === layer ? left : '') +
      (layerOf(look.arms[1], look.holds.right) === layer ? right : '');
    this.svg = behind + arms('behind') + body + arms() + head + eyes + mouth + over + arms('over');
  }

  /** The same person with something changed: `boss.as({ mood: 'cry', hat: null })`. */
  as(change: Partial<Look>): Doll {
    return new Doll({ ...this.look, ...change });
  }

  /** One layer alone, in the doll's box: `boss.as({ hat: 'cap' }).part('over')` is the cap as he would wear it. */
  part(layer: keyof Layers): Art {
    return art(this.w, this.h, this.layers()[layer]);
  }

  /** Where the parts turn, in the box. */
  get joints(): Record<'feet' | 'neck' | 'left' | 'right', [x: number, y: number]> {
    const [wide, high] = BUILDS[this.look.build];
    const at = (x: number, y: number): [number, number] => [MIDDLE + x, this.h - GROUND + y];
    const shoulder = this.neck + 16 * high;
    return { feet: at(0, 0), neck: at(0, this.neck), left: at(-32 * wide, shoulder), right: at(32 * wide, shoulder) };
  }
  /** How high the neck is over the feet, as a negative number. */
  private get neck(): number {
    const { posture, build } = this.look;
    return (named('posture', SUNK, posture) - 180) * named('build', BUILDS, build)[1];
  }

  layers(change?: Change): Layers {
    const clothes = outfit(this.look.wear, this.look.colors, this.look.skin);
    const { behind, head, eyes, mouth, over } = headOf(this.look, change);
    const [x, y] = this.joints.neck;
    const onNeck = (svg: string) => svg && move(svg, x, y - NECK_TO_FACE);
    return {
      behind: onNeck(behind),
      body: this.onFeet(bodyOf(clothes, this.look)),
      left: this.arm('left', clothes),
      right: this.arm('right', clothes),
      head: onNeck(head),
      eyes: onNeck(eyes),
      mouth: onNeck(mouth),
      over: onNeck(over),
    };
  }

  /** An arm with its shade on the trunk. */
  private arm(side: 'left' | 'right', { sleeve, trunk }: Outfit): string {
    const { arms, holds, skin, build, posture } = this.look;
    const [wide, high, size] = BUILDS[build];
    const pose = arms[side === 'left' ? 0 : 1];
    const sign = side === 'left' ? -1 : 1;
    const drawn = move(arm(pose, sign, sleeve, skin, holds[side]), ...this.joints[side], size);
    if (layerOf(pose) === 'behind') return drawn;
    const shade = `<g transform="translate(${32 * sign} -164) scale(${short(size / wide)} ${short(size / high)})">${shadeOf(pose, sign, sleeve.length !== 'long')}</g>`;
    return this.onFeet(move(clip(trunk, shade), 0, SUNK[posture])) + drawn;
  }
  /** Puts something drawn for a grown body on this one. */
  private onFeet(svg: string): string {
    const [wide, high] = BUILDS[this.look.build];
    return `<g transform="translate(${MIDDLE} ${this.h - GROUND}) scale(${wide} ${high})">${svg}</g>`;
  }
}

/** doll('man', { wear: 'suit', mood: 'smug' }) */
export const doll = (kind: Kind, look: Partial<Look> = {}): Doll =>
  new Doll({ ...PLAIN, ...named('kind of person', KINDS, kind), ...look });
/** Lying on the back, the head to the left. */
export const lying = (who: Doll): Art => {
  const readable = who.svg.replace(SNORE, `<g transform="rotate(90 86 -68)">${SNORE}</g>`);
  return art(who.h, who.w, `<g transform="translate(0 ${who.w}) rotate(-90)">${readable}</g>`);
};
/** What a table leaves to see of somebody, in a box of that size. `up` brings the head nearer to its edge. */
export const seated = (who: Art, { w = who.w, h = 350, up = 0 } = {}): Art =>
  cropped(mix(w, h, [who, w / 2, who.h / 2 - up]));
/** Head and shoulders, 220 by 250. */
export const bust = (who: Doll): Art => seated(who, { w: 220, h: 250, up: 40 });
/** The same as a picture of 220 by 260, on a coloured ground. */
export const portrait = (who: Doll, color: string = C.sky): Art =>
  cropped(mix(220, 260, rect(0, 0, 220, 260, color), [who, 110, who.h / 2 - 44]));
