import { type Bundle, Component, type Picture, Sprite } from '#engine';

const ENDLESS = -1;

export interface FrameOptions {
  autoPlay?: boolean;
  delayTime?: number;
  repeat?: number;
  endCB?: () => void;
  stepcb?: (index: number) => void;
}

/** Shows pictures one after another on the node's sprite, so many times, and tells of each step. */
export class UIFrameAnimate extends Component {
  Frames: readonly Picture[] = [];
  /** Plays as soon as it is shown. */
  autoPlay = false;
  /** Seconds from one picture to the next. */
  delayTime = 0.1;
  /** How often `play` goes through them; -1 and 0 for ever. */
  repeat = ENDLESS;
  /** At the end the node is destroyed. */
  autoRemove = false;
  /** At the end no picture shows, instead of the last. */
  endClear = false;
  /** Hears of the end. */
  endCB: (() => void) | undefined;
  /** Hears each step's index; the one that completes a pass is the number of pictures. */
  stepCB: ((index: number) => void) | undefined;

  /** It plays, or would if it were not paused. */
  isRun = false;
  isPause = false;
  /** The picture that the last step has shown. */
  index = -1;
  private repeatCount = ENDLESS;
  /** Seconds until the next step. */
  private runtime = 0;

  private get sprite(): Sprite {
    return this.node.get(Sprite) ?? this.node.add(Sprite);
  }

  override onLoad(): void {
    this.node.tss = this;
    if (!this.node.get(Sprite)) this.node.add(Sprite);
  }
  override start(): void {
    if (this.autoPlay) this.play();
  }

  /** Takes over the options that are there and neither false nor 0. */
  setOptions({ autoPlay, delayTime, repeat, endCB, stepcb }: FrameOptions): void {
    this.autoPlay = autoPlay || this.autoPlay;
    this.delayTime = delayTime || this.delayTime;
    this.repeat = repeat || this.repeat;
    this.endCB = endCB ?? this.endCB;
    this.stepCB = stepcb ?? this.stepCB;
  }
  /** Another pace, from now. */
  setDelayTime(seconds: number): void {
    this.delayTime = this.runtime = seconds;
  }

  /** Takes the pictures `prefix` + number of a bundle, up to and without `to`. */
  loadFrames(atlas: Pick<Bundle, 'picture'>, prefix: string, from: number, to: number): void {
    this.Frames = Array.from({ length: to - from }, (_, i) => atlas.picture(prefix + (from + i)) ?? []).flat();
  }
  /** One more at the end. */
  addFrame(frame: Picture): void {
    this.Frames = [...this.Frames, frame];
  }
  /** Drops all pictures. */
  removeFrame(): void {
    this.Frames = [];
  }
  /** Stops, and drops all pictures. */
  reset(): void {
    this.stop();
    this.removeFrame();
    this.index = -1;
  }

  /** Plays as its properties say, if it has pictures. */
  play(): void {
    if (this.Frames.length > 0) this.playAnima(this.repeat, this.endCB, this.stepCB);
  }
  /** Plays from the first picture, so many times. */
  playAnima(repeat = ENDLESS, endCB?: () => void, stepCB?: (index: number) => void): void {
    this.endCB = endCB;
    this.stepCB = stepCB;
    this.index = -1;
    this.isRun = true;
    this.repeatCount = repeat || ENDLESS;
    this.show(0);
  }
  /** Stays at the present picture, or at that one, which also keeps it from starting by itself. */
  stop(frame?: number): void {
    this.isRun = false;
    if (frame === undefined) return;
    this.autoPlay = false;
    this.show(frame);
  }
  /** Stands still until `resume`. */
  pause(): void {
    this.isPause = true;
  }
  resume(): void {
    this.isPause = false;
  }

  override update(dt: number): void {
    if (this.isPause || !this.isRun) return;
    if (this.runtime >= 0) {
      this.runtime -= dt;
      return;
    }
    this.runtime += this.delayTime;
    this.updateFrame();
  }

  /** One step. */
  updateFrame(): void {
    this.index++;
    this.stepCB?.(this.index);
    if (this.index < this.Frames.length) this.show(this.index);
    else if (this.repeatCount > 0 && --this.repeatCount === 0) this.end();
    else this.show((this.index = 0));
  }

  private end(): void {
    this.isRun = false;
    this.endCB?.();
    if (this.endClear) this.sprite.picture = null;
    if (this.autoRemove) this.node.destroy();
  }
  private show(index: number): void {
    this.sprite.picture = this.Frames[index] ?? null;
  }
}
