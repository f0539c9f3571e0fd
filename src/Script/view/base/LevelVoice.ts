import { game } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';

export interface VoiceForm {
  /** A new sound leaves the one before it alone. */
  overlap?: boolean;
  /** Seconds after a sound in which no other is taken. */
  deaf?: number;
}

/** What a line takes that has no sound. */
const SILENT_LINE = 2;

/** The spoken lines and effects of one level, by name, from its own bundle. */
export class LevelVoice {
  private last = '';
  private deafUntil = 0;

  constructor(
    private readonly bundle: string,
    private readonly form: VoiceForm = {},
  ) {}

  /** Plays a sound in place of the one before it. Gives its length in seconds, so that what follows can wait for it. */
  play(name: string, loop = false): number {
    const now = game.world.time;
    if (now < this.deafUntil) return this.seconds(name);
    this.deafUntil = now + (this.form.deaf ?? 0);
    if (!this.form.overlap) this.stop();
    this.last = name;
    MySoundMag.instance.playSound(`sound/${name}`, this.bundle, null, loop);
    return this.seconds(name);
  }

  /** Plays a sound beside whatever is being said. */
  effect(name: string, loop = false): void {
    MySoundMag.instance.playSound(`sound/${name}`, this.bundle, null, loop);
  }

  /** Stops a sound; without a name the one that was played last. */
  stop(name = this.last): void {
    MySoundMag.instance.stopNameSound(`sound/${name}`);
  }

  /** How long a sound is. */
  seconds(name: string): number {
    const bundle = game.assets.get(this.bundle);
    const path = `sound/${name}`;
    return bundle?.has('sounds', path) ? (bundle.sound(path)?.seconds ?? SILENT_LINE) : SILENT_LINE;
  }
}
