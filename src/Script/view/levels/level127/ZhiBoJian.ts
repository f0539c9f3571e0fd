import {
  Component,
  moveBy,
  type Node,
  quadIn,
  RichText,
  type Skeleton,
  type Timeline,
  type TimelineStep,
  Widget,
} from '#engine';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';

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
  /** The lines: who writes, then words and gifts, with "|" between them. */
  levelData!: { danMu: readonly string[] };

  /** The next line to show. */
  private childCount = 0;
  private handedOver = false;
  private callBack_HJ?: (button: Node) => void;
  private pending: Timeline[] = [];

  override start(): void {
    this.node.get(Widget)?.apply();
    this.node.width = (this.node.height * 642) / 910;
    this.closeBtn.on('touchend', this.close, this);
  }

  /** Plays the stream from its first line, unless a rocket has flown already. `launched` gets the rocket's button. */
  StartSet(launched: (button: Node) => void): void {
    this.childCount = 0;
    this.callBack_HJ = launched;
    if (this.handedOver) return;
    for (const steps of this.pending.splice(0)) steps.stop();
    this.huoJian.node.active = false;
    for (const row of [...this.ziFather.children]) row.destroy();
    this.ShowDanMu();
  }

  private ShowDanMu(): void {
    const { danMu } = this.levelData;
    const [who = '', ...words] = (danMu[this.childCount++] ?? '').split('|');
    const row = this.ziFather.addChild(this.ziBase.clone());
    const text = row.child('txt').need(RichText);
    const length = Math.min(LONGEST, who.length + words.join('').length);
    const rest = words.map((word) => (GIFTS.includes(word) ? `<img src=${word}/>` : `<color=#ffffff>${word}</color>`));
    text.maxWidth = CHARACTER * length;
    text.text = `<color=#acf2ff>${who}</color>${rest.join('')}`;
    row.active = true;
    row.setSize(CHARACTER * length + 15, text.node.height);
    console.log(this.childCount, danMu.length);
    if (words.includes(ROCKET) && !this.handedOver) this.PlayHuoJian();
    if (this.childCount < danMu.length) this.later([PACE, () => this.ShowDanMu()]);
  }

  private PlayHuoJian(): void {
    const fly = (): void => {
      this.huoJian.node.active = true;
      this.huoJian.timeScale = 0.7;
      this.huoJian.play('2', 1);
      this.huoJian.node.run(moveBy(2.4, 0, 900, quadIn));
    };
    const handOver = (): void => {
      this.callBack_HJ?.(this.huoJianBtn);
      this.handedOver = true;
    };
    this.later([0.5, fly], [1, handOver], [4, () => this.close()]);
  }

  /** The level keeps the time, so that the rocket still comes when the panel has been closed. */
  private later(...steps: TimelineStep[]): void {
    const level = this.node.parent?.get(LevelGameBase) ?? this;
    this.pending.push(level.timeline(steps));
  }

  private close(): void {
    this.node.active = false;
  }
}
