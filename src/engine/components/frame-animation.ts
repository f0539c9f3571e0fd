import type { Picture } from '../assets/assets.ts';
import { Component } from '../core/component.ts';
import { clamp } from '../core/geometry.ts';
import { defineProperties } from '../core/properties.ts';
import { Sprite } from './sprite.ts';

export interface FrameClip {
  pictures: readonly Picture[];
  /** Pictures a second. */
  fps: number;
  loop?: boolean;
}

/** Shows pictures one after another on the node's sprite. The node emits 'finished' with the clip's name at its end. */
export class FrameAnimation extends Component {
  declare clips: Readonly<Record<string, FrameClip>>;
  /** The clip that plays by itself when the node is first shown. */
  declare autoplay: string;
  /** Speed: 0 stands still; below 0 goes backwards, and a clip then begins at its last picture. */
  declare timeScale: number;

  /** `at` counts pictures, and parts of one. */
  private playing: { name: string; clip: FrameClip; at: number } | null = null;

  override onLoad(): void {
    if (this.autoplay && !this.playing) this.play(this.autoplay);
  }

  /** Plays a clip from its beginning; one that is not there is logged. */
  play(name: string): void {
    const clip = this.clips[name];
    if (!clip) {
      console.warn(`"${this.node.name}" has no frames "${name}"`);
      return;
    }
    const count = clip.pictures.length;
    const backwards = this.timeScale < 0;
    this.playing = { name, clip, at: backwards ? count : 0 };
    this.show(clip, backwards ? count - 1 : 0);
  }

  /** Stays at the present picture. */
  stop(): void {
    this.playing = null;
  }

  override update(dt: number): void {
    if (!this.playing || this.timeScale === 0) return;
    const { name, clip } = this.playing;
    this.playing.at += dt * this.timeScale * clip.fps;
    const at = Math.floor(this.playing.at + Math.sign(this.timeScale) * 1e-6);
    const count = clip.pictures.length;
    const over = (at < 0 || at >= count) && !clip.loop;
    this.show(clip, over ? clamp(at, 0, count - 1) : ((at % count) + count) % count);
    if (!over) return;
    this.playing = null;
    this.node.emit('finished', name);
  }

  private show(clip: FrameClip, at: number): void {
    const sprite = this.node.get(Sprite) ?? this.node.add(Sprite);
    sprite.picture = clip.pictures[at] ?? null;
  }
}
defineProperties(FrameAnimation, { clips: {}, autoplay: '', timeScale: 1 });
