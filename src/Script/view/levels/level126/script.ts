import { Component, call, fadeTo, game, instantiate, Label, type Node, type Prefab } from '#engine';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { HUNT_CLOCK, Hunt } from '#script/view/kinds/TypoHunt/Hunt.ts';
import type { TypoWordData } from './data.ts';

const WORD_TAPPED = 'wordreback';
const MENDED = 0xf8312f;

declare module '#engine' {
  interface GameEvents {
    [WORD_TAPPED]: [report?: Pick<word, 'isError' | 'text'>];
  }
}

/** One word of the list. A wrong one turns into the right one; the first tap on either is told to the level. */
export class word extends Component {
  /** As it is shown, and as it should be. */
  text = '';
  isOriginText = '';
  /** It has been tapped. */
  isclick = false;

  /** Nothing is wrong with it, so that a tap on it is an error. */
  get isError(): boolean {
    return this.text === this.isOriginText;
  }

  override onLoad(): void {
    this.node.need(Label).text = this.text;
    this.node.on('touchend', this.onTouchEnd, this);
  }

  private onTouchEnd(): void {
    if (!this.isError)
      this.node.run(
        fadeTo(0.2, 0),
        call(() => this.mend()),
        fadeTo(0.2, 255),
      );
    if (this.isclick) return;
    this.isclick = true;
    game.events.emit(WORD_TAPPED, { isError: this.isError, text: this.text });
  }
  private mend(): void {
    this.node.need(Label).text = this.isOriginText;
    this.node.color = MENDED;
  }
}

/** A husband hands in his shopping list, and would like his money back. */
export class Level_126 extends Hunt {
  override levelNum = 126;
  override clock: ClockOptions = { ...HUNT_CLOCK, autoStart: true, rescue: 'one' };
  override heading = '剩余错字：';
  override winAfter = 2;

  levelJsonData!: TypoWordData;
  /** The picture behind the list, and what it is fitted into. */
  showImg!: Node;
  showMask!: Node;
  /** Takes the rows. */
  scrollContent!: Node;
  /** A word; a row, with "wordLay" for its words and "money"; and the end of the list. */
  wordNode!: Prefab;
  wordLayoutNode!: Prefab;
  wordTailNode!: Prefab;

  override start(): void {
    super.start();
    this.blankClock();
    this.initShowWord();
    this.showCount();
    if (this.maxAnswerCount === 0) this.win(this.winAfter);
    const { showImg, showMask } = this;
    showImg.scale = Math.min(showMask.width / showImg.width, showMask.height / showImg.height);
  }
  override onEnable(): void {
    super.onEnable();
    game.events.on(WORD_TAPPED, this.wordReBack, this);
    this.world.touches.multiTouch = true;
  }
  override onDisable(): void {
    super.onDisable();
    this.world.touches.multiTouch = false;
  }

  private initShowWord(): void {
    const { originWord, showWord } = this.levelJsonData;
    const right = originWord.flatMap((row) => row.slice(0, -1));
    for (const shown of showWord) {
      const row = instantiate(this.wordLayoutNode);
      for (const text of shown.slice(0, -1)) {
        const node = row.child('wordLay').addChild(instantiate(this.wordNode));
        node.name = text;
        if (!node.add(word, { text, isOriginText: right.shift() ?? text }).isError) this.maxAnswerCount++;
      }
      row.child('money').need(Label).text = shown[shown.length - 1] ?? '';
      this.scrollContent.addChild(row);
    }
    this.scrollContent.addChild(instantiate(this.wordTailNode));
  }

  private wordReBack(report?: Pick<word, 'isError' | 'text'>): void {
    if (!report) return;
    if (report.isError) {
      this.punish();
      this.commentator?.remark('miss');
    } else this.score(report.text);
  }
}
