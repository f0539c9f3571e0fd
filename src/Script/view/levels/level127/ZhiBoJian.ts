import { Component, moveBy, type Node, quadIn, RichText, type Skeleton } from '#engine';

const ROCKET = '火箭';
const GIFTS = [ROCKET, '棒棒糖', '点赞', '干杯', '仙女棒'];
/** From one line to the next, in seconds. */
const PACE = 0.6;
/** How wide a character makes its line, and how many may stand side by side. */
const CHARACTER = 35;
const LONGEST = 10;

/** Another one's live stream: its viewers' lines come one by one, and somebody sends a rocket. */
export class ZhiBoJian extends Component {
  /** The column of lines, and a line to copy. */
  ziFather!: Node;
  ziBase!: Node;
  huoJian!: Skeleton;
  /** Handed over when the rocket flies. */
  huoJianBtn!: Node;
  closeBtn!: Node;
  danMu: readonly string[] = [];

  override onLoad(): void {
    this.closeBtn.on('touchend', this.close, this);
  }

  /** Plays the stream. `level` keeps the time, so that it goes on when the panel is closed. */
  startSet(level: Component, launched: (button: Node) => void): void {
    const launch = PACE * this.danMu.findIndex((line) => line.split('|').includes(ROCKET));
    level.timeline([
      ...this.danMu.map((line, i) => [i * PACE, () => this.showDanMu(line)] as const),
      [launch + 0.5, () => this.playHuoJian()],
      [launch + 1, () => launched(this.huoJianBtn)],
      [launch + 4, () => this.close()],
    ]);
  }

  private showDanMu(line: string): void {
    const [who = '', ...words] = line.split('|');
    const row = this.ziFather.addChild(this.ziBase.clone());
    const text = row.child('txt').need(RichText);
    const length = Math.min(LONGEST, who.length + words.join('').length);
    const rest = words.map((word) => (GIFTS.includes(word) ? `<img src=${word}/>` : `<color=#ffffff>${word}</color>`));
    text.maxWidth = CHARACTER * length;
    text.text = `<color=#acf2ff>${who}</color>${rest.join('')}`;
    row.active = true;
    row.setSize(CHARACTER * length + 15, text.node.height);
  }

  private playHuoJian(): void {
    this.huoJian.node.active = true;
    this.huoJian.timeScale = 0.7;
    this.huoJian.play('2', 1);
    this.huoJian.node.run(moveBy(2.4, 0, 900, quadIn));
  }

  private close(): void {
    this.node.active = false;
  }
}
