import { game, type Label, type Node, register, type TouchEvent } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockForm } from '#script/view/base/LevelTimer.ts';
import { shake } from '#script/view/base/moves.ts';
import { Speech } from '#script/view/base/Speech.ts';
import { TypoCell } from './TypoCell.ts';

register({ TypoCell });

/** What somebody says who reads along: about each wrong character, when a right one is tapped, and when none is left. */
export type Remarks = Readonly<Record<string, string> & { miss?: string; end: string }>;

/** A text with wrong characters. Each one found is put right; a right one that is tapped costs time. */
export abstract class TypoHunt extends LevelGameBase {
  /** The text; whoever only pulls it along has tapped nothing. */
  ziFather!: Node;
  /** How many have been found. */
  progress!: Label;
  /** Whoever reads along. */
  reader!: Node;
  speakItem!: Node;

  abstract readonly remarks: Remarks;
  override clock: ClockForm = { unit: '', loud: false, videos: 'kept' };

  private cells!: TypoCell[];
  private lines!: Speech;

  override onLoad(): void {
    super.onLoad();
    this.cells = this.ziFather.all(TypoCell);
    this.lines = new Speech(this.voice, this.node, this.speakItem, null);
    this.ziFather.on('touchend', this.tap, this);
    this.count();
  }
  override onEnable(): void {
    game.events.on(GameEventName.LOOK_ANSWER, this.showAnswer, this);
  }
  override onDisable(): void {
    game.events.offOwner(this);
  }

  /** Where the finger is lifted counts, wherever it came down. */
  private tap({ touch }: TouchEvent): void {
    this.timer.begin();
    const cell = this.cells.find(({ found, node }) => !found && node.contains(touch));
    if (cell?.right) this.find(cell);
    else if (cell) this.miss(cell);
  }
  private find(cell: TypoCell): void {
    const wrong = cell.label.text;
    this.play('成功');
    cell.correct();
    if (this.count() > 0) this.say(this.remarks[wrong]);
    else this.win(Math.max(0.5, this.say(this.remarks.end)));
  }
  private miss({ node }: TypoCell): void {
    this.play('错误');
    this.timer.punish();
    node.run(shake());
    this.say(this.remarks.miss);
  }
  private showAnswer(): void {
    for (const cell of this.cells) if (cell.right) cell.reveal();
  }

  /** Writes down how many are found, and tells how many are left. */
  private count(): number {
    const typos = this.cells.filter(({ right }) => right);
    const found = typos.filter((cell) => cell.found).length;
    this.progress.text = `剩余错别字:${found}/${typos.length}`;
    return typos.length - found;
  }
  /** Tells how long it takes. */
  private say(line: string | undefined): number {
    if (!line) return 0;
    const seconds = this.voice.seconds(line) + 0.6;
    this.lines.quiet();
    this.lines.say(this.reader, line, seconds);
    return seconds;
  }
  private play(sound: string): void {
    MySoundMag.instance.playSound(`sound/${sound}`, GameResourcesPath.gamebase);
  }
}
