import { call, type Node, type Running, Skeleton, type TouchEvent, wait } from '#engine';
import { type CloseUp, DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { PriceEntry } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';
import type { TalkOptions } from '#script/view/kinds/DebtLevel/Dialogue.ts';
import type { LayoutOptions } from '#script/view/kinds/FindPicture/layout.ts';
import { BITE } from './data.ts';

/** Her shapes, each from so much weight upwards: how she gets there, and how she rests. */
const BANDS = [
  { from: 180, change: 'shou4', rests: 'daiji1' },
  { from: 130, change: 'shou1', rests: 'daiji2' },
  { from: 100, change: 'shou2', rests: 'daiji3' },
  { from: 0, change: 'shou3', rests: 'daiji4' },
] as const;
const [TOP, SECOND] = BANDS;
/** Above this she stays as she is. */
const HEAVIEST = 200;
const MEAL = '干净又卫生的轻食';

/** She swears that she eats nothing. In the end she must weigh exactly what she wants to. */
export class Level_273 extends DebtLevel {
  override layout: LayoutOptions = { top: 190, bottom: 385, spacing: 29 };
  override propCooldown = 0.5;
  override talk: TalkOptions = { row: 7 };
  override closeUps: Record<string, CloseUp> = {
    男神的照片: { to: 1, seconds: 0.2 },
    电视新闻: { to: 1.5, seconds: 0.2, opens: () => this.PlaySound('电视弹窗') },
  };

  /** The mosquito or the sauce is at work, and nothing else can be done. */
  IsPlayAni = false;
  private band: (typeof BANDS)[number] = TOP;
  private changing?: Running;

  protected override setUp(): void {
    this.ignoreTaps('架子', '放屁动作', '蚊子动作');
    this.carry('蚊子', { drop: { on: this.part('大嫂动作'), do: () => this.bite() } });
    this.carry('玛莎拉酱', { drop: { on: this.part('轻食'), do: () => this.season() } });
  }

  private bite(): void {
    const [swat, bubble] = [this.part('蚊子动作'), this.part('气泡框节点')];
    this.swap('蚊子', '蚊子动作');
    this.PlaySound(BITE);
    this.IsPlayAni = bubble.active = true;
    const full = (): void => {
      this.IsPlayAni = swat.active = bubble.active = false;
      this.OnAnswer(this.part('蚊子'));
    };
    this.timeline([
      [1, () => swat.need(Skeleton).play('da', 1)],
      [2, () => swat.need(Skeleton).play('da1', 1)],
      [3, full],
    ]);
  }
  private season(): void {
    const [sauce, { x, y }] = [this.part('玛莎拉酱'), this.part('轻食')];
    sauce.setPosition(x, y + 290).angle = 180;
    this.IsPlayAni = sauce.child('挤酱动作').active = true;
    this.PlaySound_Other('挤酱');
    this.scheduleOnce(() => {
      this.IsPlayAni = sauce.active = false;
      this.swap('轻食', MEAL);
    }, 1);
  }
  override onChildTouchStart(e: TouchEvent): void {
    if (!this.IsPlayAni) super.onChildTouchStart(e);
  }

  override OnAnswer(thing: Node): boolean {
    return !this.IsPlayAni && super.OnAnswer(thing);
  }
  protected override replyOf(name: string): string {
    return super.replyOf(name === '大嫂动作' ? '大嫂' : name);
  }

  /** The mosquito has had its say at the bite, and the meal speaks for itself first. */
  override SayForData(entry: PriceEntry, voiced = true): void {
    if (entry.name === MEAL) {
      this.part('放屁动作').active = true;
      this.PlaySound('屁');
      this.scheduleOnce(() => super.SayForData(entry, voiced), 0.9);
    } else if (entry.name !== '蚊子') super.SayForData(entry, voiced);
  }
  override ShowQiPaoKuang(who: string, text: string, voiced = true): void {
    this.delayTime += this.soundTime[text] ?? 0;
    super.ShowQiPaoKuang(who, text, voiced);
  }

  override AddMoney(price: number): void {
    super.AddMoney(price);
    const band = BANDS.find(({ from }) => this.needMoney >= from);
    if (!band || band === this.band || this.needMoney > HEAVIEST) return;
    const body = this.part('大嫂动作/大嫂').need(Skeleton);
    const rest = (): void => {
      body.timeScale = 1;
      body.play(band.rests, 0);
      if (this.voice.lineLeft) this.dialogue.speech.speak(body, this.voice.lineLeft);
    };
    this.changing?.stop();
    if (band === TOP && this.band !== SECOND) rest();
    else {
      body.timeScale = band === TOP ? -1 : 1;
      body.play(band.change, 1);
      this.changing = body.node.run(wait(1), call(rest));
    }
    this.band = band;
  }

  /** The last find waits for its own line only. */
  protected override complete(): void {
    super.complete(0);
  }
  /** Whoever gives up has lost. */
  override NowCheck(): void {
    this.judge(false, 0, this.priceDataMap.失败 ? 2.2 : 3.2 + Math.floor(this.delayTime));
  }
  protected override get settled(): boolean {
    return this.needMoney === this.minMoney;
  }
}
