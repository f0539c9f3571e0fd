import { Label, type Node, Skeleton } from '#engine';
import { playOnce } from '#script/view/base/playOnce.ts';
import type { EndOptions } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { Level_236 } from '#script/view/kinds/DebtLevel/Level_236.ts';
import { drawer } from '#script/view/kinds/DebtLevel/tools.ts';
import { GROWTH } from './data.ts';

/** The matchmaker's price depends on what the groom looks like, and that can be helped. */
export class Level_240 extends Level_236 {
  override finder = '王婆';
  override end: EndOptions = { bubble: false, restartsAfter: 2.5 };

  private handsome = false;
  private tall = false;

  protected override setUp(): void {
    this.ignoreTaps('武大郎区域', '升级', '身高值');
    const upper = drawer(this, '抽屉上', '增高鞋垫', () => lower.shut());
    const lower = drawer(this, '抽屉下', '金面膜', (): void => upper.shut());
    drawer(this, '柜子', '1800平豪宅');
    this.part('头巾').once('found', () => this.groom.need(Skeleton).show('帽子', null));
    this.offer('1800平豪宅');
    this.offer('金面膜', () => {
      lower.shutForGood();
      this.beautify();
    });
    this.offer('增高鞋垫', () => {
      upper.shutForGood();
      this.grow();
    });
  }

  /** A tap finds it. On the groom it sparkles, and what has a `use` there is gone without being a find. */
  private offer(name: string, use?: () => void): void {
    const [thing, effect] = [this.part(name), this.part('升级')];
    const levelUp = (): void => {
      effect.active = true;
      playOnce(effect, 'newAnimation', () => (effect.active = false));
      this.PlaySound_Other('升级');
      use?.();
    };
    const rule = { tap: () => this.OnAnswer(thing), drop: { on: this.part('武大郎区域'), again: !use, do: levelUp } };
    if (use) this.carry(name, rule);
    else this.prop(name, rule);
  }

  private beautify(): void {
    this.handsome = true;
    this.PlaySound_Other('头变大');
    this.groom.need(Skeleton).play(this.tall ? 'tou2' : 'tou1', 1);
    this.scheduleOnce(() => this.rest(), 1);
    this.AddMoney(400000);
    this.say('敷面膜');
    this.delayTime = 2;
  }
  private grow(): void {
    const [readout, scarf] = [this.part('身高值'), this.part('头巾')];
    const label = readout.child('数').need(Label);
    const grown = (): void => {
      readout.active = false;
      this.rest();
      this.groom.height += 2 * GROWTH; // his bubble stands on his box
      this.say('长高');
    };
    this.tall = readout.active = true;
    scarf.y += GROWTH;
    if (scarf.active) this.groom.need(Skeleton).show('帽子', '高');
    this.groom.need(Skeleton).play(this.handsome ? 'chang2' : 'chang1', 1);
    this.PlaySound_Other('长高');
    const steps = Array.from({ length: 10 }, (_, i) => [i * 0.175, () => (label.text = `${126 + 6 * i}cm`)] as const);
    this.timeline([...steps, [1.75, grown]]);
    this.AddMoney(220000);
    this.delayTime = 5;
  }
  private rest(): void {
    const looks = this.tall ? ['daiji3', 'daiji4'] : ['daiji', 'daiji2'];
    this.groom.need(Skeleton).play(looks[Number(this.handsome)] as string, 0);
  }
  private get groom(): Node {
    return this.part('武大郎');
  }
}
