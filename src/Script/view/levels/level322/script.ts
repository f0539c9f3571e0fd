import { moveTo, type Node } from '#engine';
import { StagedClueLevel } from '#script/view/kinds/StagedClue/StagedClueLevel.ts';
import { clues, durations, said, told } from './data.ts';

/** What shows while the money can be given: the two buttons, and that something else is worth a look. */
const OFFER = ['给儿子', '给女儿', '花瓶小/闪光'];

/** A dying father has money for one of his two children. The little vase on his cupboard is worth enough for both. */
export class Level_322 extends StagedClueLevel {
  override readonly clues = clues;
  override readonly durations = durations;
  protected override readonly partEnds = [() => this.onWin(), () => this.onWin1(), () => this.onWin2()];

  protected override begin(): void {
    this.music();
    this.initRemove();
  }
  /** The notice that brings the money, and three days. */
  private initRemove(): void {
    this.timeline([
      [1, () => this.show('拆迁通知', 1)],
      [2, () => this.onShuohua(told.rich)],
      [5, () => this.show('hei', 1)],
      [6, () => this.onShuohua(told.later)],
      [8, () => this.inHospital()],
    ]);
  }
  private inHospital(): void {
    this.remove('拆迁通知');
    this.enter('stage2');
    this.openBox('prop1');
    this.initAnswer1();
    this.hide('hei', 1);
  }

  /** His eyes fall shut, and he is brought home. */
  private onWin(): void {
    this.timeline([
      [2, () => this.appear('eay')],
      [2, () => this.show('mask/手机特写', 1)],
      [4, () => this.atHome()],
    ]);
  }
  private atHome(): void {
    this.enter('stage1');
    this.openBox('prop2');
    this.show('mask/手机特写/继续');
    this.onTap('mask/手机特写', () => this.wake(), { on: 'press', once: true });
  }
  private wake(): void {
    this.hide('mask/手机特写', 1);
    this.timeline([
      [1, () => this.onShuohua(told.waking)],
      [1, () => this.appear('儿子', '果篮X', '手串X', '断角眼镜X', '催婚短信X')],
      [3, () => this.initOpera1()],
    ]);
  }
  /** He opens his eyes, and there stands his son. */
  private initOpera1(): void {
    const [upper, lower] = this.part('eay').children as [Node, Node];
    upper.run(moveTo(1, 0, 1000));
    lower.run(moveTo(1, 0, -1000));
    this.initAnswer1();
    this.isState = true;
    this.timeline([
      [1, () => this.onShuohua1('儿子', said.儿子.greets)],
      [3, () => (this.isState = false)],
    ]);
  }

  /** The daughter comes. */
  private onWin1(): void {
    this.timeline([
      [2, () => this.openBox('prop3')],
      [2, () => this.show('女儿', 1)],
      [3, () => this.appear('保健品X', '破衣服X', '小孩子X', '茧手X')],
      [3, () => this.initAnswer1()],
      [3, () => this.onShuohua1('女儿', said.女儿.greets)],
    ]);
  }

  /** Both ask for the money. */
  private onWin2(): void {
    this.timeline([
      [3, () => this.openBox(null)],
      [3, () => this.initAnswer1()],
      [3, () => this.onShuohua1('儿子', said.儿子.asks)],
      [6, () => this.onShuohua1('女儿', said.女儿.asks)],
      [9.5, () => this.offerChoice()],
    ]);
  }
  private offerChoice(): void {
    this.appear(...OFFER);
    this.choose(
      { 给儿子: () => this.onClick(true), 给女儿: () => this.onClick(false), 花瓶小: () => this.news() },
      { on: 'press' },
    );
  }
  /** The child that gets nothing rages, and is gone for good. */
  private onClick(toSon: boolean): void {
    const slighted = toSon ? '女儿' : '儿子';
    const seconds = this.seconds(said[slighted].leaves);
    this.remove(...OFFER);
    this.playClip(slighted, 'shengqi');
    this.onShuohua1(slighted, said[slighted].leaves);
    this.scheduleOnce(() => this.onDeliver(toSon), seconds + 1);
  }
  private onDeliver(toSon: boolean): void {
    this.timeline([
      [0, () => this.show('hei', 2)],
      [2, () => this.onShuohua(said[toSon ? '女儿' : '儿子'].called)],
      [4, () => this.restart()],
    ]);
  }
  private news(): void {
    this.remove(...OFFER);
    this.appear('anim', '电视/新闻', '电视特写');
    this.playClip(['儿子', '女儿'], 'facai');
    this.PlaySound('重大新闻');
    this.win(4);
  }
}
