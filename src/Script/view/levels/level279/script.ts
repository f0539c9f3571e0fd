/*
 * Runs the level's special finds on top of the general debt game. Several things need preparation
 * before they count: the sign has to be mopped, the monkey and the panda touched twice, and the
 * fee sign found before the toilet reacts. The seller's face follows what she says, through an
 * override that acts before the line is spoken. The pair of aunties is handled in its own module.
 */
import { call, type Node, type Running, Skeleton, turnTo, wait } from '#engine';
import { GlobalData } from '#script/data/GlobalData.ts';
import { fadeIn, fadeOut } from '#script/view/base/moves.ts';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import type { EndOptions } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { PriceEntry } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';
import { fixtures } from '#script/view/kinds/DebtLevel/fixture.ts';
import { PictureDebt } from '#script/view/kinds/DebtLevel/PictureDebt.ts';
import { blend, makeFindable } from '#script/view/kinds/DebtLevel/tools.ts';
import { jumpQueue } from './aunties.ts';

/** What the seller says with her true face. */
const EERIE = ['入园时间', '墓地'];

/** A ticket for a park in the mountains, from which no visitor has ever come back. */
export class Level_279 extends PictureDebt {
  /** The aunties' bag. */
  baoNode!: Node;

  override end: EndOptions = { view: true, stopsMusic: true };

  /**
   * The wait that will take the true face off again, kept so that a newer line can cancel it.
   */
  private unmasked?: Running;

  /**
   * Taps on the toilet are ignored at first; finding the fee sign gives it a fixture whose action
   * opens the front. The once handlers fit changes that happen a single time, such as the poster
   * vanishing to bare the counter's photo.
   */
  protected override setUp(): void {
    this.ignoreTaps('高层底图', '豪华旱厕');
    jumpQueue(this);
    this.carry('拖把', { drop: { on: this.part('XX陵园'), do: () => this.mopSign() } });
    this.button('峨眉山小霸王', (monkey) => this.teaseMonkey(monkey));
    this.button('熊猫扮演者', (panda) => this.pokePanda(panda));
    this.part('海报').once('found', (poster: Node) => void (poster.active = false));
    const drawCurtain = (toilet: Node): void => {
      toilet.child('前').active = toilet.child('金光').active = false;
    };
    this.part('厕所收费牌').once('found', () => fixtures(this, { 豪华旱厕: { sound: '窗帘', do: drawCurtain } }));
    warnOfHorror();
  }

  /**
   * The sign becomes findable only after the wiping. From 180 degrees the mop swings by 60, 120
   * and 60 in 0.25, 0.5 and 0.25 seconds, an even 240 degrees a second for one second in all.
   */
  private mopSign(): void {
    const [mop, sign] = [this.part('拖把'), this.part('XX陵园')];
    const wiped = (): void => {
      mop.active = false;
      blend(sign);
      makeFindable(sign);
    };
    mop.setPosition(sign.x, sign.y).angle = 180;
    this.PlaySound_Other('被子摩擦');
    mop.run(turnTo(0.25, 240), turnTo(0.5, 120), turnTo(0.25, 180), call(wiped));
  }

  /** It drums on its chest, is gone, and comes back with the bag. Only then can it be found. */
  private teaseMonkey(monkey: Node): void {
    // Relies on the order of the children in the prefab.
    const [meek, robber] = monkey.children as [Node, Node];
    // An active robber means the teasing has begun. Until he is nearly opaque a tap does nothing,
    // so the scene can neither restart nor be answered early.
    if (robber.active) {
      if (robber.opacity > 200) this.OnAnswer(monkey);
      return;
    }
    const snatch = (): void => {
      fadeOut(meek, 0.5);
      this.say('大妈被抢包说话');
      this.baoNode.active = false;
    };
    const gloat = (): void => {
      fadeIn(robber, 0.5);
      this.PlaySound_Other('猴子叫');
    };
    this.PlaySound_Other('弹出');
    meek.need(Skeleton).play('pai', 2);
    // Switched on at once but transparent, which marks the state 1.5 seconds before he starts to
    // appear.
    robber.active = true;
    robber.opacity = 0;
    this.timeline([
      [1, snatch],
      [1.5, gloat],
    ]);
  }

  /**
   * The running animation serves as the memory of the first tap, so no separate flag is needed.
   */
  private pokePanda(panda: Node): void {
    const costume = panda.child('熊猫').need(Skeleton);
    if (costume.animation === 'daiji2') {
      this.OnAnswer(panda);
      return;
    }
    costume.play('daiji2', 0);
    // Goes to the dialogue directly instead of through say, and the seller's voice is not cut off.
    this.dialogue.show(panda, 'Surprise~', 1.3);
    if (GlobalData.gmConfig.isOpenHQTalk) this.PlaySound_Other('Surprise~');
  }

  override SayForData(entry: PriceEntry, voiced = true): void {
    // 成功 is left out because it is not in EERIE and would put the ordinary face back on.
    if (entry.sayGuyName === '售票员' && entry.name !== '成功') this.showFace(EERIE.includes(entry.name), entry.str);
    super.SayForData(entry, voiced);
  }
  /** Her true face shows for as long as the line, and for good without one. */
  private showFace(ghostly: boolean, line?: string): void {
    const seller = this.part('售票员');
    // Without this, the wait of an earlier eerie line would end in the middle of a later one and
    // unmask her too soon.
    this.unmasked?.stop();
    seller.need(Skeleton).play(ghostly ? 'daiji2' : 'daiji1', 0);
    // With no line there is no wait, so the face stays; ShowGameEnd depends on that.
    if (!ghostly || !line) return;
    const smile = call(() => this.showFace(false));
    this.unmasked = seller.run(wait(this.lengthOf(line)), smile);
  }
  override ShowGameEnd(): void {
    this.showFace(true);
    super.ShowGameEnd();
  }
}
