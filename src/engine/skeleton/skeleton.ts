import type { Armature, Picture } from '../assets/assets.ts';
import type { Material } from '../components/material.ts';
import { Component } from '../core/component.ts';
import { type Matrix, multiply, place } from '../core/matrix.ts';
import { defineProperties } from '../core/properties.ts';
import { type Clip, type Rig, rigOf } from './rig.ts';

/** A picture of the armature as it lies now, in the node's coordinates but with y downwards. */
export interface SlotPose {
  picture: Picture | null;
  /** The point of the picture that `matrix` puts in its place, as a share of its size from the left upper corner. */
  pivotX: number;
  pivotY: number;
  readonly matrix: Matrix;
  alpha: number;
  tint: number;
}

interface Playing {
  readonly clip: Clip;
  roundsLeft: number;
  /** In frames; null until it moves. */
  time: number | null;
}

/** Plays the clips of an armature. The node emits 'skeleton' with 'loop' at the end of each round, 'complete' after the last, and the clip's name. */
export class Skeleton extends Component {
  declare armature: Armature | null;
  /** The clip with which it begins; '' takes the one that the armature names. */
  declare clip: string;
  /** Speed: 0 stands still, below 0 goes backwards. */
  declare timeScale: number;
  declare material: Material | null;

  private rig: Rig | null = null;
  private known: Armature | null = null;
  private playing: Playing | null = null;
  /** Pictures that slots show by hand. */
  private readonly byHand = new Map<string, string | null>();
  private readonly pictures = new Map<string, Picture | null>();
  private bones: Matrix[] = [];
  private slots: SlotPose[] = [];

  /** The current clip, also when it has come to its end. */
  get animation(): string | null {
    return this.playing?.clip.name ?? null;
  }
  /** All clips by name. */
  get animations(): string[] {
    return [...(this.rig?.clips.keys() ?? [])];
  }

  override onChange(): void {
    if (this.armature === this.known) return;
    this.known = this.armature;
    this.rig = this.armature && rigOf(this.armature.data);
    this.playing = null;
    this.byHand.clear();
    this.pictures.clear();
    this.bones = (this.rig?.bones ?? []).map((): Matrix => [1, 0, 0, 1, 0, 0]);
    this.slots = (this.rig?.slots ?? []).map(() => ({
      picture: null,
      pivotX: 0.5,
      pivotY: 0.5,
      matrix: [1, 0, 0, 1, 0, 0],
      alpha: 1,
      tint: 0xffffff,
    }));
    if (this.running) this.begin();
  }
  override onLoad(): void {
    if (!this.playing) this.begin();
  }
  private begin(): void {
    const name = this.clip || this.rig?.first;
    if (name) this.play(name);
  }

  /**
   * Plays a clip from its start: so many times, 0 for ever, or as its data says. One that is not there plays nothing, is
   * logged and gives false.
   */
  play(name: string, times?: number): boolean {
    const clip = this.rig?.clips.get(name);
    if (!clip) {
      console.warn(`the armature of "${this.node.name}" has no clip "${name}"`);
      return false;
    }
    this.playing = { clip, roundsLeft: (times ?? clip.times) || Number.POSITIVE_INFINITY, time: null };
    this.changed();
    return true;
  }

  /** Puts another of the slot's pictures there by name, or none (null). Without a picture the clip decides again. */
  show(slot: string, picture?: string | null): void {
    if (picture === undefined) this.byHand.delete(slot);
    else this.byHand.set(slot, picture);
    this.changed();
  }

  override update(dt: number): void {
    const { playing, rig } = this;
    const step = dt * this.timeScale * (rig?.frameRate ?? 0);
    if (!playing || playing.roundsLeft === 0 || step === 0) return;
    const { name, length } = playing.clip;
    let time = this.timeOf(playing) + step;
    while (this.playing === playing && (step > 0 ? time >= length : time <= 0)) {
      playing.roundsLeft--;
      time = playing.roundsLeft > 0 ? time - Math.sign(step) * length : step > 0 ? length : 0;
      playing.time = time;
      this.node.emit('skeleton', 'loop', name);
      if (playing.roundsLeft > 0) continue;
      if (this.playing === playing) this.node.emit('skeleton', 'complete', name);
      break;
    }
    playing.time = time;
    this.changed();
  }
  private timeOf({ time, clip }: Playing): number {
    return time ?? (this.timeScale < 0 ? clip.length : 0);
  }

  /** What to draw now, back to front. The same objects at every call. */
  pose(): readonly SlotPose[] {
    const { rig, playing } = this;
    if (!rig) return [];
    const time = playing ? this.timeOf(playing) : 0;
    this.poseBones(rig, playing?.clip, time);
    this.poseSlots(rig, playing?.clip, time);
    const order = playing?.clip.orders.filter((o) => o.start <= time).pop();
    return order ? order.slots.map((i) => this.slots[i] as SlotPose) : this.slots;
  }

  private poseBones(rig: Rig, clip: Clip | undefined, time: number): void {
    rig.bones.forEach(({ parent, rest }, i) => {
      const tracks = clip?.bones[i];
      const to = this.bones[i] as Matrix;
      move[0] = move[1] = turn[0] = 0;
      scale[0] = scale[1] = 1;
      tracks?.move?.read(time, move);
      tracks?.turn?.read(time, turn);
      tracks?.scale?.read(time, scale);
      place(
        to,
        rest.x + move[0],
        rest.y + move[1],
        rest.skX + turn[0],
        rest.skY + turn[0],
        rest.scX * scale[0],
        rest.scY * scale[1],
      );
      if (parent >= 0) multiply(this.bones[parent] as Matrix, to, to);
    });
  }

  private poseSlots(rig: Rig, clip: Clip | undefined, time: number): void {
    rig.slots.forEach((slot, i) => {
      const tracks = clip?.slots[i];
      const to = this.slots[i] as SlotPose;
      shows[0] = slot.shows;
      tracks?.shows?.read(time, shows);
      const byHand = this.byHand.get(slot.name);
      const display = byHand === undefined ? slot.displays[shows[0]] : slot.displays.find((d) => d.name === byHand);
      to.picture = display ? this.pictureOf(display.name) : null;
      if (!display) return;
      to.pivotX = display.pivotX;
      to.pivotY = display.pivotY;
      multiply(this.bones[slot.bone] as Matrix, display.place, to.matrix);
      if (tracks?.color) tracks.color.read(time, color);
      const [alpha = 1, red = 1, green = 1, blue = 1] = tracks?.color ? color : slot.color;
      to.alpha = alpha;
      to.tint = (Math.round(red * 255) << 16) | (Math.round(green * 255) << 8) | Math.round(blue * 255);
    });
  }

  private pictureOf(name: string): Picture | null {
    let picture = this.pictures.get(name);
    if (picture === undefined) {
      picture = this.armature?.picture(name) ?? null;
      this.pictures.set(name, picture);
    }
    return picture;
  }
}
defineProperties(Skeleton, { armature: null, clip: '', timeScale: 1, material: null });

// What the tracks write into, once for all.
const move: [number, number] = [0, 0];
const turn: [number] = [0];
const scale: [number, number] = [1, 1];
const shows: [number] = [0];
const color: number[] = [1, 1, 1, 1];
