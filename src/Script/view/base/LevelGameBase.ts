import { Component, game, type Label, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { type ClockForm, LevelTimer } from './LevelTimer.ts';
import { LevelVoice, type VoiceForm } from './LevelVoice.ts';

/** What every level has: a countdown, a voice, and one outcome. Its component stands on the root of the level's prefab. */
export class LevelGameBase extends Component {
  /** The countdown's label; its first child shows what a miss costs. */
  time: Label | null = null;
  addTimeBtn: Node | null = null;
  /** Names the level's bundle: "level" and this number. */
  levelNum = 228;

  /** How the countdown and the voice of this kind of level differ from the usual. */
  clock: ClockForm = {};
  speech: VoiceForm = {};

  timer!: LevelTimer;
  voice!: LevelVoice;
  /** Won or lost. The first outcome stands. */
  decided = false;

  override onLoad(): void {
    this.voice = new LevelVoice(`level${this.levelNum}`, this.speech);
    this.timer = this.node.add(LevelTimer, { label: this.time, button: this.addTimeBtn, ...this.clock });
  }

  /** How many whole seconds are left until that game time; what sums of frames lose is made up for. */
  protected secondsUntil(time: number): number {
    return Math.max(0, Math.floor(time - this.world.time + 1e-6));
  }

  /** The level is won: nothing more can be touched, and the success popup opens after so many seconds. */
  win(after = 2): void {
    this.decide(after, () => PopupMag.instance.open(GameResourcesPath.gamesucess));
  }

  /** The level is lost: nothing more can be touched, and it begins anew after so many seconds. */
  restart(after = 0): void {
    this.decide(after, () => game.events.emit(GameEventName.GAME_RESET_DEL));
  }

  protected decide(after: number, then: () => void): void {
    if (this.decided) return;
    this.decided = true;
    this.timer.stop();
    game.events.emit(GameEventName.LOCK_SCREEN, true);
    this.scheduleOnce(then, after);
  }
}
