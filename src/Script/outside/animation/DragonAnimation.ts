import { Component, Skeleton } from '#engine';

/** A clip under a key, and how it is played. */
export interface DragonAnim {
  /** What callers ask for; "animation" when absent. */
  aniKey?: string;
  /** The clip's name in the armature. */
  animationName?: string;
  /** 1 when absent. */
  speed?: number;
  /** For ever instead of once. */
  loop?: boolean;
  /** Hears of its end; `playAnimation` sets it. */
  cb?: (() => void) | undefined;
}

const keyOf = ({ aniKey }: DragonAnim): string => aniKey || 'animation';

/** Plays the clips of its node's armature by key. Asking for the one that was asked for last does nothing. */
export class DragonAnimation extends Component {
  animations: readonly DragonAnim[] = [];
  /** Nothing new begins. */
  isDie = false;
  /** The one that was asked for last. */
  currentAnimation: DragonAnim | null = null;

  private get curDragonBone(): Skeleton {
    return this.node.need(Skeleton);
  }

  override onLoad(): void {
    this.node.on('skeleton', this.onRound, this);
  }
  private onRound(what: 'loop' | 'complete'): void {
    if (what === 'loop' && !this.currentAnimation?.loop) this.currentAnimation?.cb?.();
  }

  /** One more key. */
  addAnimation(options: DragonAnim): void {
    this.animations = [...this.animations, { ...options }];
  }

  /** Plays what has that key; `cb` hears of its end, unless it loops. */
  playAnimation(key: string, cb?: () => void): void {
    if (this.isDie || (this.currentAnimation && key === keyOf(this.currentAnimation))) return;
    const found = this.animations.find((animation) => keyOf(animation) === key);
    this.currentAnimation = found ? { ...found, cb } : null; // copies of the node share the records
    if (found) {
      this._playAnimation();
      return;
    }
    console.error('not find animname:', key);
    console.error('currentAnimation 不存在', key);
  }
  /** Plays the current one from its beginning, if the armature has its clip. */
  _playAnimation(): void {
    const { animationName = '', speed, loop } = this.currentAnimation ?? {};
    if (!this.curDragonBone.animations.includes(animationName)) return;
    this.resetSpeed(speed || 1);
    this.curDragonBone.play(animationName, loop ? 0 : 1);
  }
  /** The current key, or "". */
  getRuningAnimationName(): string {
    return this.currentAnimation ? keyOf(this.currentAnimation) : '';
  }

  /** So many times as fast as now. */
  setSpeed(factor: number): void {
    this.curDragonBone.timeScale *= factor;
  }
  /** So many times as fast as the clip was made. */
  resetSpeed(scale: number): void {
    this.curDragonBone.timeScale = scale;
  }
  getSpeed(): number {
    return this.curDragonBone.timeScale;
  }
}
