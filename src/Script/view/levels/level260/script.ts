import { hide, moveTo, type Node, type Skeleton, wait } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import type { EndOptions } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { PriceEntry } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';
import type { TalkOptions } from '#script/view/kinds/DebtLevel/Dialogue.ts';
import { PictureDebt } from '#script/view/kinds/DebtLevel/PictureDebt.ts';
import { isOn } from '#script/view/kinds/DebtLevel/tools.ts';
import type { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import { SceneLayers } from '#script/view/kinds/FindPicture/SceneLayers.ts';
import { SAID } from './data.ts';

const [OUTSIDE, INSIDE] = [0, 1];
const CERTIFICATE = '碰瓷王者荣誉证书';
/** How far the owner sinks to be out of the window. */
const SUNK = 320;
/** How he says some lines, and how often he goes through that. */
const MANNERS: Record<string, readonly [clip: string, times: number]> = {
  [SAID.demand]: ['shuo2', 2],
  [SAID.boast]: ['shuo2', 2],
  [SAID.threat]: ['shuo3', 4],
  [SAID.excuse]: ['shuo3', 4],
  [SAID.offer]: ['shuo3', 4],
  [SAID.praise]: ['shuo3', 4],
};

/** A rider has hardly touched a jeep. Its owner lives on such accidents, and not all his victims have gone home. */
export class Level_260 extends PictureDebt {
  declare lens: Lens;
  override talk: TalkOptions = { silences: false };
  override end: EndOptions = { restartsAfter: 1, stopsMusic: true };

  private scenes!: SceneLayers;
  private owner!: Skeleton;
  private passenger!: Skeleton;
  private catPlaced = false;
  /** What the mirror shows. Once it has been looked at closely, that stays. */
  private inMirror = '超载';
  private mirrorSeen = false;

  protected override setUp(): void {
    [this.owner, , this.passenger] = this.dragonBoneArray as [Skeleton, Skeleton, Skeleton];
    for (const doll of [this.owner, this.passenger])
      doll.node.on('skeleton', (what: string) => what === 'complete' && doll.play('daiji1', 0));
    this.scenes = new SceneLayers(this, [
      { layer: '车外', lens: '车外放大镜' },
      { layer: '车内', lens: '车内放大镜' },
    ]);
    this.ignoreTaps('黑猫点', '车厢', '车外放大镜ui图片', '车内放大镜ui图片');
    this.button('进门', () => this.useDoor(INSIDE));
    const exit = this.showMask.child('closeViewBtn');
    exit.on('touchend', () => this.useDoor(OUTSIDE));
    this.lens.takes = (touch) => {
      const leaves = isOn(touch, exit);
      if (leaves) this.useDoor(OUTSIDE);
      return leaves;
    };
    this.setUpCat();
    this.setUpMirror();
    this.setUpCertificate();
    this.SceneSwitch(OUTSIDE);
    warnOfHorror(() => {
      this.PlaySound_Other('撞车');
      this.scheduleOnce(() => this.say('点击人物1'), 1.9);
    });
  }

  /** On the roof the cat sees what nobody else does, and then so does the glass. */
  private setUpCat(): void {
    const [cat, roof] = [this.part('黑猫'), this.part('黑猫点')];
    const purr = (): void => {
      this.PlaySound_Other('点击猫');
      prop.pause(this.propCooldown);
      prop.goHome(0.25);
    };
    const bristle = (): void => {
      this.catPlaced = true;
      if (!this.mirrorSeen) this.inMirror = '后视镜的女人';
      showOnly(cat.setPosition(roof.x - 10, roof.y + 80), 1);
      this.PlaySound_Other('猫炸毛');
      this.voice.music();
    };
    const prop = this.carry('黑猫', { tap: purr, drop: { on: roof, do: bristle } });
    this.lens.rules.女骑手 = (under) => under && this.catPlaced;
  }
  private setUpMirror(): void {
    for (const page of ['超载', '后视镜的女人']) {
      const opens = (): void => {
        this.mirrorSeen = true;
        if (page !== '超载') this.PlaySound_Other('诡异物品');
      };
      this.closeUps[page] = { overlay: '后视镜UI', page, to: 1, seconds: 0.2, opens };
      this.lens.rules[page] = (under) => under && this.inMirror === page;
    }
  }
  /** It slips out of his jacket while the glass is on it, until it has been read. */
  private setUpCertificate(): void {
    this.closeUps[CERTIFICATE] = { overlay: '荣誉证书', to: 0.7, seconds: 0.5 };
    const slip = (out: boolean): void => this.owner.show('荣誉证书', out && this.closeUps[CERTIFICATE] ? '证书' : null);
    this.part(CERTIFICATE)
      .on('seen', () => slip(true))
      .on('unseen', () => slip(false))
      .on('found', () => slip(false));
  }

  private useDoor(to: number): void {
    this.PlaySound_Other('开门');
    this.SceneSwitch(to);
  }
  /** Shows the street or the inside of the car. */
  SceneSwitch(scene: number): void {
    this.scenes.show(scene);
    this.showMask.child('closeViewBtn').active = scene === INSIDE;
    this.dialogue.speech.clear();
    this.passenger.node.active = false;
  }

  /** In the car the owner comes up for each line. */
  override SayForData(entry: PriceEntry, voiced = true): void {
    if (this.scenes.current === INSIDE && entry.sayGuyName === '人物3') this.popUp(this.passenger.node, entry);
    super.SayForData(entry, voiced);
  }
  private popUp(figure: Node, { str }: PriceEntry): void {
    figure.stop();
    figure.active = true;
    figure.setPosition(0, 0).run(wait(this.lengthOf(str)), moveTo(0.2, 0, -SUNK), hide());
  }
  override ShowQiPaoKuang(who: string, text: string, voiced = true): void {
    super.ShowQiPaoKuang(who, text, voiced);
    if (who === '人物2') return;
    const [clip, times] = this.hasEnded && this.settled ? ['daiji3', 0] : (MANNERS[text] ?? ['shuo1', 2]);
    (who === '人物3' ? this.passenger : this.owner).play(clip, times);
  }
  protected override succeed(after: number): void {
    this.winWith(this.scenes.current === INSIDE ? '结束1' : '结束', after);
  }
}
