/*
 * Turns characters dropped into gaps into finished idioms. The base class gets two tables: rules
 * says where a character may stay and on what condition, reactions what follows, given how many
 * are there now. Idioms of two characters wait for the second and then merge or dance; the others
 * end in finishWord or showBeauty. The sky is different: its dark cloud must be dragged away, and
 * leaveCloud ends that idiom. Each ending calls complete() and hands its caption to ShowZiNode,
 * which settles the caption before it.
 */
import { call, fadeTo, moveTo, type Node, Skeleton, scaleTo, type TouchEvent, together, wait } from '#engine';
import { fadeIn, fadeOut, popUp } from '#script/view/base/moves.ts';
import { type CharacterRule, UpColorBase } from '#script/view/kinds/UpColor/UpColorBase.ts';

/** Seven idioms and a jam: most lack a character or two, and what covers the sky hides the last one. */
export class Level_222 extends UpColorBase {
  /**
   * Must equal the number of endings that call complete(). 金 alone is not one of them; its idiom
   * counts when 娇 has arrived.
   */
  override readonly total = 8;

  /**
   * A target paired with a function is open only while that function returns true, so the order of
   * play is kept here. The shifts set two characters side by side or one above the other: 又 goes
   * 25 to the left and 鸟 25 to the right, and together they read as 鸡.
   */
  override readonly rules: Record<string, CharacterRule> = {
    金: { on: ['金屋藏娇'], within: 200 },
    娇: { on: [['娇', () => this.at('金屋藏娇').length === 1]] },
    又: { on: ['闻鸡起舞'], shift: [-25, 0] },
    口: { on: [['孤掌难鸣', () => this.hasRooster]], shift: [-25, 0] },
    鸟: { on: [['孤掌难鸣', () => this.hasRooster], '闻鸡起舞'], shift: [25, 0] },
    丘: { on: ['草木皆兵'], shift: [0, 40] },
    八: { on: ['草木皆兵'], shift: [0, -40] },
    乌: { on: ['乌云密布'], within: 350 },
    梅: { on: [['乌梅子酱', () => this.at('乌云密布').length > 0]] },
    一: { on: ['one水千山'] },
  };
  /**
   * True once both 又 and 鸟 lie there; one of them is not enough.
   */
  private get hasRooster(): boolean {
    return this.at('闻鸡起舞').length === 2;
  }

  /**
   * The count includes the character just placed. With 丘 alone 草木皆兵 gets 1 and nothing happens; 八
   * makes it 2 and starts the merge.
   */
  override readonly reactions: Record<string, (count: number) => void> = {
    金屋藏娇: () => {
      fadeIn(this.part('金屋藏娇'), 1);
      this.hide(this.at('金屋藏娇'));
    },
    娇: () => this.showBeauty(),
    闻鸡起舞: (count) => count === 2 && this.dance(),
    孤掌难鸣: (count) => count === 2 && this.merge('孤掌难鸣', () => this.sing()),
    草木皆兵: (count) => count === 2 && this.merge('草木皆兵', () => this.showSoldiers()),
    乌云密布: () => {
      this.finishWord('乌云密布', 1.5, 3.5);
      fadeIn(this.part('乌云密布'), 1);
      fadeIn(this.part('乌云'), 1);
      const crow = this.part('乌鸦');
      fadeIn(crow, 0.5);
      crow.run(moveTo(1, -100, 225));
    },
    乌梅子酱: () => {
      this.finishWord('乌梅子酱', 2, 7);
      this.part('乌鸦').run(together(fadeTo(1.5, 0), moveTo(1, 500, 225)));
      this.part('乌梅子酱').active = true;
      this.part('乌梅子酱').run(moveTo(1, -104, 119));
    },
    one水千山: () => {
      this.finishWord('one水千山', 1.5, 9);
      fadeIn(this.part('one水千山'), 1);
      // By now the wrong caption has faded in and been spoken, at 2.5 seconds, so the correction
      // comes as an answer to it.
      this.scheduleOnce(() => {
        this.PlaySound('不对，是万水千山');
        fadeOut(this.part('one水千山字'), 1);
        fadeIn(this.part('万水千山字'), 1);
      }, 5);
      this.raiseMist();
    },
  };

  /**
   * The latest caption, whose fade may still be running; null before the first.
   */
  private shown: Node | null = null;

  override onLoad(): void {
    super.onLoad();
    this.part('乌云')
      .on('touchmove', this.pushCloud, this)
      .on('touchend', this.leaveCloud, this)
      .on('touchcancel', this.leaveCloud, this);
  }

  /**
   * The closing piece pops up only when the count has reached the total, so an earlier ending
   * passes without it.
   */
  protected override finish(after: number): void {
    super.finish(after);
    if (this.finishTime === this.total) popUp(this.part('一字不差'));
  }

  /** The end of a word that needed one character only. */
  private finishWord(word: string, captionAfter: number, seconds: number): void {
    this.PlayIsOkSound(true);
    this.complete();
    this.hide(this.at(word));
    this.ShowZiNode(word, captionAfter);
    this.delayTime = seconds;
  }
  /** Two characters become one. */
  private merge(word: string, then: () => void): void {
    this.complete();
    // The opposite shifts both run to zero, so the two lie on each other when the picture takes
    // their place half a second later.
    for (const character of this.at(word)) character.run(moveTo(0.5, 0, 0));
    this.scheduleOnce(() => {
      fadeIn(this.part(word), 1);
      this.hide(this.at(word));
      then();
    }, 0.5);
  }
  /** Writes the word out, and says it. One that is still to come is there at once, and stays silent. */
  private ShowZiNode(word: string, after: number): void {
    // 一's first caption is left alone because its reaction fades it out itself; full opacity would
    // bring the wrong wording back.
    if (this.shown && this.shown.name !== 'one水千山字') {
      this.shown.stop();
      this.shown.opacity = 255;
    }
    this.shown = this.part(`${word}字`);
    this.shown.active = true;
    this.shown.opacity = 0;
    this.shown.run(
      wait(after),
      fadeTo(1, 255),
      call(() => void this.PlaySound(word)),
    );
  }

  private showBeauty(): void {
    const beauty = this.part('娇');
    // Reached by position: the first child is the wrapper behind her, and its first child is the
    // man.
    const husband = beauty.children[0]?.children[0] as Node;
    this.complete();
    beauty.active = true;
    husband.run(
      moveTo(1, 40, -15),
      call(() => void this.PlaySound('大帅探头')),
      wait(2),
      moveTo(0.5, 120, -15),
      call(() => void this.PlaySound('讨厌')),
    );
    this.hide(this.at('娇'));
    // His second move and her line come 3.5 seconds in, so the caption starts after them.
    this.ShowZiNode('金屋藏娇', 4.2);
    this.delayTime = 6;
  }

  private dance(): void {
    const rooster = this.part('闻鸡起舞');
    const dancer = this.part('将军起舞');
    this.complete();
    for (const character of this.at('闻鸡起舞')) {
      // They keep their place on screen but now measure from the rooster's node, so (0, 0) brings
      // both to the same point.
      rooster.addChildInPlace(character);
      character.run(moveTo(0.5, 0, 0));
    }
    this.timeline([
      [0.5, () => this.hide(this.at('闻鸡起舞'))],
      [0.5, () => void (this.part('将军').active = false)],
      [0.5, () => void (dancer.active = true)],
      [0.5, () => dancer.need(Skeleton).play('bai', 0)],
      [0.5, () => void this.PlaySound('鸡曲')],
      [3.5, () => void (dancer.active = rooster.active = false)],
      [3.5, () => void (this.part('将军醒了').active = true)],
    ]);
    this.ShowZiNode('闻鸡起舞', 3.5);
    this.delayTime = 6.5;
  }

  private sing(): void {
    this.PlayIsOkSound(true);
    this.ShowZiNode('孤掌难鸣', 1.5);
    this.delayTime = 3.5;
  }
  private showSoldiers(): void {
    const all = this.part('草木皆兵');
    // The grass slides aside while the tiny troop behind it grows from a scale of 0.1 to 0.5.
    all.child('草').run(moveTo(0.5, 285, -332));
    all.child('兵').run(scaleTo(0.5, 0.5));
    fadeIn(this.part('绿木'), 1);
    const character = this.part('兵字');
    character.active = true;
    character.run(wait(0.5), fadeTo(0.1, 0));
    this.PlaySound('小兵');
    this.part('木后兵').run(wait(0.5), moveTo(0.8, -282, 180));
    this.ShowZiNode('草木皆兵', 4);
    this.delayTime = 8;
    this.raiseMist();
  }
  private raiseMist(): void {
    // Both idioms call this because either may be the later one; the first call finds the other
    // unfinished and does nothing. It relies on at() still listing characters that were hidden.
    if (this.at('one水千山').length && this.at('草木皆兵').length === 2) fadeIn(this.part('山上云雾'), 1);
  }

  /** Only to the left, and not beyond the middle. */
  private pushCloud({ currentTarget: cloud, touch }: TouchEvent): void {
    // The position is tested before the step, so one step may carry the cloud a little past 0:
    // from 10, a step of -30 leads to -20, and there it stays.
    if (touch.dx < 0 && cloud.x >= 0) cloud.x += touch.dx;
  }
  private leaveCloud({ currentTarget: cloud }: TouchEvent): void {
    // Let go at 150, the cloud stays and can be pushed again; at 90 it leaves.
    if (cloud.x >= 100) return;
    // Comes first, so that no later touch on the cloud can count this ending twice.
    cloud.offOwner(this);
    this.complete();
    cloud.active = false;
    fadeOut(this.part('乌云密布'), 1);
    for (const name of ['重见天日', '云']) fadeIn(this.part(name), 1);
    this.ShowZiNode('重见天日', 1);
    this.finish(3.5);
  }
}
