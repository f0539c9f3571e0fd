import type { Node } from '#engine';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { showOnly } from '#script/view/base/moves.ts';
import { showTips } from '#script/view/base/tipBanner.ts';

/** A scene that characters act, stage by stage. What is said in it is written below it too. */
export abstract class CharacterScene extends LevelGameBase {
  /** The caption, and what it writes for each line. */
  tipsNode!: Node;
  wording: Readonly<Record<string, string>> = {};
  /** Holds the marks that say where to go on. */
  cues!: Node;

  /** Plays a line or an effect. */
  protected say(line: string): void {
    this.write(line, this.PlaySound(line));
  }
  /** Shows the words of a line, if it has any, while it is heard and a little longer. */
  protected write(line: string, seconds: number): void {
    const words = this.wording[line];
    if (words) showTips(this.tipsNode, words, { stays: seconds + 1.5, fades: 0.4 });
  }
  /** Shows the mark of that name in place of the last; without a name, none. */
  protected cue(name = ''): void {
    showOnly(this.cues, name);
  }
}
