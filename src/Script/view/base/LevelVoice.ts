import { game, type Sound } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';

/** What a level may want otherwise of `PlaySound`. */
export interface VoiceForm {
  /** A new sound leaves the one before it alone. */
  overlap?: boolean;
  /** Seconds after a sound in which no other is taken. */
  deaf?: number;
}

/** What a line takes that has no sound. */
const SILENT_LINE = 2;

interface Voiced {
  readonly levelNum: number;
  readonly speech: VoiceForm;
  readonly lastSoundName: string | null;
}

/** The spoken lines, effects and music in one level's bundle, by name. */
export class LevelVoice {
  private deafUntil = 0;
  /** When the line said last will have been heard. */
  private lineEnds = 0;

  constructor(private readonly level: Voiced) {}

  /** How long a sound is. */
  seconds(name: string): number {
    return this.soundOf(name)?.seconds ?? SILENT_LINE;
  }
  private soundOf(name: string): Sound | null | undefined {
    const bundle = game.assets.get(this.bundle);
    const path = pathOf(name);
    return bundle?.has('sounds', path) ? bundle.sound(path) : null;
  }

  /** Notes that a line begins, and gives the seconds for which it is heard. */
  lineBegins(name: string): number {
    const seconds = this.soundOf(name)?.seconds ?? 0;
    this.lineEnds = game.world.time + seconds;
    return seconds;
  }
  /** The words of the line said last stay for so long after it. */
  lingers(seconds: number): void {
    this.lineEnds += seconds;
  }
  /** Seconds that the line said last still needs. */
  get lineLeft(): number {
    return Math.max(0, this.lineEnds - game.world.time);
  }

  /** Stops a sound; without a name the one that `PlaySound` started last. */
  stop(name?: string): void {
    const path = name === undefined ? this.level.lastSoundName : pathOf(name);
    if (path) MySoundMag.instance.stopNameSound(path);
  }

  /** May a sound be taken now? If so, the level is deaf for its while. */
  admit(): boolean {
    const now = game.world.time;
    if (now < this.deafUntil) return false;
    this.deafUntil = now + (this.level.speech.deaf ?? 0);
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
