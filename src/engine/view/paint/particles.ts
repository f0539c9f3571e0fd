import { Container, Sprite as PixiSprite } from 'pixi.js';
import type { Particles } from '../../components/particles.ts';
import { textureOf } from '../textures.ts';
import type { Painter } from './painter.ts';

const RADIANS = Math.PI / 180;
/** The longest step, in seconds: after a pause they do not jump. */
const STEP = 0.1;

interface Bit {
  sprite: PixiSprite;
  age: number;
  life: number;
  vx: number;
  vy: number;
  spin: number;
  size: number;
}

const around = (middle: number, by = 0): number => middle + (Math.random() * 2 - 1) * by;
const between = ([a, b]: readonly [number, number], k: number): number => a + (b - a) * k;
function mixed([a, b]: readonly [number, number], k: number): number {
  const part = (shift: number): number => Math.round(between([(a >> shift) & 255, (b >> shift) & 255], k)) << shift;
  return part(16) | part(8) | part(0);
}

/** Throws the particles; the component only keeps their time. Y goes down here. */
export class ParticlesPainter implements Painter {
  readonly view = new Container();
  private bits: Bit[] = [];
  private seen = 0;
  private owed = 0;

  constructor(private readonly particles: Particles) {}

  update(): void {
    const { age, emitting, count, style } = this.particles;
    if (age < this.seen) this.clear();
    const dt = Math.min(STEP, age - this.seen);
    this.seen = age;
    this.bits = this.bits.filter((bit) => this.fly(bit, dt));
    if (!emitting) return;
    this.owed += dt * (style.rate ?? count / style.life);
    for (; this.owed >= 1; this.owed--) if (this.bits.length < count) this.bits.push(this.born());
  }

  destroy(): void {
    this.view.destroy({ children: true });
  }

  private clear(): void {
    for (const { sprite } of this.bits) sprite.destroy();
    this.bits = [];
    this.seen = this.owed = 0;
  }

  private born(): Bit {
    const { style } = this.particles;
    const sprite = this.view.addChild(new PixiSprite({ texture: textureOf(style.picture), anchor: 0.5 }));
    sprite.position.set(around(0, style.spreadX), around(0, style.spreadY));
    const turn = around(style.angle, style.angleVar) * RADIANS;
    const speed = around(style.speed, style.speedVar);
    const bit = {
      sprite,
      age: 0,
      life: Math.max(0.01, around(style.life, style.lifeVar)),
      vx: Math.cos(turn) * speed,
      vy: -Math.sin(turn) * speed,
      spin: -around(style.spin ?? 0, style.spinVar) * RADIANS,
      size: around(0, style.sizeVar),
    };
    this.dress(bit);
    return bit;
  }

  /** False when its life is over. */
  private fly(bit: Bit, dt: number): boolean {
    const { sprite } = bit;
    const { gravityY = 0 } = this.particles.style;
    bit.age += dt;
    if (bit.age >= bit.life) {
      sprite.destroy();
      return false;
    }
    bit.vy -= gravityY * dt;
    sprite.position.set(sprite.x + bit.vx * dt, sprite.y + bit.vy * dt);
    sprite.rotation += bit.spin * dt;
    this.dress(bit);
    return true;
  }

  private dress({ sprite, age, life, size }: Bit): void {
    const { style } = this.particles;
    const k = age / life;
    sprite.scale.set(Math.max(0, between(style.size, k) + size) / (sprite.texture.width || 1));
    if (style.alpha) sprite.alpha = between(style.alpha, k);
    if (style.color) sprite.tint = mixed(style.color, k);
  }
}
