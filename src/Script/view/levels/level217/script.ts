/*
 * Turns dropped characters into furnishings. The rules say which points take a character and how
 * far off its centre it rests; the reaction of that point then gets the count on it and calls
 * furnish, offer, join or hang, which hide or move the characters and fade in the picture. Each
 * finished furnishing calls complete once, and at the tenth finish opens the coffin and wins.
 * Point names double as part names, and for fruits as sound names.
 */
import { hide, moveTo } from '#engine';
import { fadeIn } from '#script/view/base/moves.ts';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import { type CharacterRule, type Placement, UpColorBase } from '#script/view/kinds/UpColor/UpColorBase.ts';

const RIGHT = [25, 0] as const;

/** The hall of a ghost's wedding is furnished character by character, and in the end the coffin opens. */
export class Level_217 extends UpColorBase {
  override levelNum = 217;
  /**
   * Thirteen points make ten furnishings, because the candles, the lamps and the two drapes each
   * need two points and call complete once.
   */
  override readonly total = 10;
  override placement: Placement = 'stays';
  override ownRefusal = true;

  override readonly rules: Record<string, CharacterRule> = {
    花: { on: ['灵花'] },
    火: {
      on: ['灵烛1', '香炉', '长明灯1'],
      // While 灵烛1 or 香炉 still waits for its 火, the reach is halved to 50, so that a drop meant for
      // one point is less easily taken by another.
      within: (open) => (open.includes('灵烛1') || open.includes('香炉') ? 50 : 100),
      shiftOn: { 香炉: [-25, 0] },
    },
    虫: { on: ['灵烛2'] },
    户: { on: ['香炉'], shift: RIGHT },
    木: { on: ['柚子', '柿子', '棺材'], shift: [-25, 0] },
    官: { on: ['棺材'], shift: RIGHT },
    丁: { on: ['长明灯2'], shift: RIGHT },
    布: { on: ['孝布1', '孝布2'] },
    果: { on: ['苹果'] },
    市: { on: ['柿子'], shift: RIGHT },
    由: { on: ['柚子'], shift: RIGHT },
    照: { on: ['遗照'] },
  };

  /**
   * A point for two halves acts at count 2 only; the first half just stays lying there. Both
   * points of a pair call the same join, so either may be filled first.
   */
  override readonly reactions: Record<string, (count: number) => void> = {
    灵花: () => this.furnish('灵花'),
    遗照: () => this.furnish('遗照'),
    棺材: (count) => count === 2 && this.furnish('棺材'),
    香炉: (count) => count === 2 && this.furnish('香炉'),
    苹果: () => this.offer('苹果'),
    柚子: (count) => count === 2 && this.offer('柚子'),
    柿子: (count) => count === 2 && this.offer('柿子'),
    灵烛1: () => this.join(['灵烛1', '灵烛2'], '桌子'),
    灵烛2: () => this.join(['灵烛1', '灵烛2'], '桌子'),
    长明灯1: () => this.join(['长明灯1', '长明灯2'], '长明灯'),
    长明灯2: () => this.join(['长明灯1', '长明灯2'], '长明灯'),
    孝布1: () => this.hang('孝布1'),
    孝布2: () => this.hang('孝布2'),
  };

  override start(): void {
    super.start();
    warnOfHorror();
  }
  protected override finish(after: number): void {
    if (this.finishTime < this.total) return;
    // With after at 2 and delayTime at 7, wait is 9: the coffin opens at 9, the line plays at 10
    // and the win follows at 13, three seconds after the line starts.
    const wait = after + Math.floor(this.delayTime);
    this.timeline([
      [wait, () => this.openCoffin()],
      [wait + 1, () => void this.PlaySound('见棺发财大吉大利')],
    ]);
    this.win(wait + 4);
  }

  private furnish(thing: string, sound = '合成成功'): void {
    fadeIn(this.part(thing), 1);
    this.hide(this.at(thing));
    this.PlaySound(sound);
    this.complete();
  }
  /** Each fruit has its blessing, and the three together have one more. */
  private offer(fruit: string): void {
    this.furnish(fruit, fruit);
    // Five is 木 and 由, 木 and 市, and 果. furnish has already hidden some of them, so the count has
    // to include hidden characters.
    if (this.countOn(['柚子', '柿子', '苹果']) < 5) return;
    this.scheduleOnce(() => this.PlaySound('合集'), 2);
    // Covers the two seconds before 合集 and five more for it, which finish adds to its wait.
    this.delayTime = 7;
  }
  /** The halves of a character, one on each side of the hall, meet in its middle. */
  private join(pair: readonly string[], picture: string): void {
    const halves = pair.flatMap((point) => this.at(point));
    // The first half of a pair ends here, without sound or progress, until the other side is
    // filled.
    if (halves.length < 2) return;
    for (const half of halves) {
      // Moved under the level's node first, so that x 0 in the move means the middle of the hall
      // and not that of the half's former parent.
      this.node.addChildInPlace(half);
      half.run(moveTo(0.5, 0, half.y), hide());
    }
    // Starts as the half-second move ends and the halves hide.
    this.scheduleOnce(() => fadeIn(this.part(picture), 1), 0.5);
    this.PlaySound('合成成功');
    this.complete();
  }
  private hang(cloth: string): void {
    fadeIn(this.part(cloth), 1);
    this.hide(this.at(cloth));
    this.PlaySound('合成成功');
    // Each drape appears on its own, but progress and the swag 孝布3 wait for the second one.
    if (this.countOn(['孝布1', '孝布2']) < 2) return;
    this.scheduleOnce(() => fadeIn(this.part('孝布3'), 1), 1);
    this.complete();
  }
  private openCoffin(): void {
    // The grey coffin still lies beneath the coloured one, so its lid has to go too or it would
    // show where the coloured lid was.
    for (const coffin of ['棺材底图', '棺材']) this.part(coffin).child('盖着').active = false;
    fadeIn(this.part('棺材').child('发财'), 1);
    fadeIn(this.part('贺词'), 1);
  }
}
