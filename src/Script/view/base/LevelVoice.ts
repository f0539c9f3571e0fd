import { game, type Sound } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';

/** What a level may want otherwise of `PlaySound`. */
export interface VoiceOptions {
  /** A new sound leaves the one before it alone. */
  overlap?: boolean;
  /** Seconds after a sound in which no other is taken. */
  cooldown?: number;
}

/** What a line takes that has no sound. */
const SILENT_LINE = 2;

interface Voiced {
  readonly levelNum: number;
  readonly speech: VoiceOptions;
  readonly lastSoundName: string | null;
}

/** The spoken lines, effects and music in one level's bundle, by name. */
export class LevelVoice {
  private readyAt = 0;

  constructor(private readonly level: Voiced) {}

  /** How long a sound is, or a line that has none. */
  seconds(name: string, silent = SILENT_LINE): number {
    return this.soundOf(name)?.seconds ?? silent;
  }
  private soundOf(name: string): Sound | null | undefined {
    const bundle = game.assets.get(this.bundle);
    const path = pathOf(name);
    return bundle?.has('sounds', path) ? bundle.sound(path) : null;
  }

  /** Seconds for which the sound that `PlaySound` started last is still heard. */
  get lineLeft(): number {
    return MySoundMag.instance.secondsLeft(this.level.lastSoundName);
  }

  /** Stops a sound; without a name the one that `PlaySound` started last. */
  stop(name?: string): void {
    const path = name === undefined ? this.level.lastSoundName : pathOf(name);
    if (path) MySoundMag.instance.stopNameSound(path);
  }

  /** May a sound be taken now? If so, the cooldown begins. */
  admit(): boolean {
    const { cooldown } = this.level.speech;
    if (!cooldown) return true;
    const now = game.world.time;
    if (now < this.readyAt) return false;
    this.readyAt = now + cooldown;
    return true;
  }

  /** Starts a sound, and gives its path. */
  begin(name: string, loop: boolean): string {
    const path = pathOf(name);
    MySoundMag.instance.playSound(path, this.bundle, null, loop);
    return path;
  }

  /** Plays a piece of the level's music, again and again. */
  music(name = 'bgm'): void {
    MySoundMag.instance.playBGM(pathOf(name), this.bundle, true);
  }

  private get bundle(): string {
    return `level${this.level.levelNum}`;
  }
}

const pathOf = (name: string): string => `sound/${name}`;
