/*
 * Runs the grave-selling level on top of `DebtLevel`. `setUp` ties the mallet, the cloth and the
 * two fixtures to their targets, and most of these handlers end by making a disguised thing
 * findable. A tap then goes through `OnAnswer`, where `replyOf` picks the line and `entryOf` the
 * entry it counts for, and `ShowAnswer` brings the find to its slot. Names with a trailing 1 or 2
 * are folded into one entry on the way.
 */
import { fadeTo, hide, moveTo, type Node, remove, Skeleton, scaleTo, together, type Vec2, wait } from '#engine';
import { OUCH, reel } from '#script/view/kinds/DebtLevel/blows.ts';
import { type CloseUp, DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { fixtures } from '#script/view/kinds/DebtLevel/fixture.ts';
import { hammer } from '#script/view/kinds/DebtLevel/hammer.ts';
import {
  blend,
  explode,
  giveWay,
  knockOff,
  makeFindable,
  quake,
  switchOn,
  wiper,
} from '#script/view/kinds/DebtLevel/tools.ts';

const SELLER = '墓总';
/** Each stands in the picture twice, with 1 and 2 after its name, and counts once. */
const PAIRS = ['拆家王者', '青龙白虎镇宅图'];
/**
 * Seconds. The copies' flight and the icon's wait share it, so the icon appears just as the copies
 * have shrunk to nothing.
 */
const FLIGHT = 0.35;

/** A grave plot, sold like a luxury flat and built like one. */
export class Level_256 extends DebtLevel {
  override keepsFinds = true;
  override propCooldown = 0.5;
  /**
   * `overlay` must be the name of a page in the `front` list of prefab.ts. The news report also
   * has its set switched on as the page opens.
   */
  override closeUps: Record<string, CloseUp> = {
    新闻报道: { overlay: '电视', to: 1, seconds: 0.5, opens: () => switchOn(this, this.part('新闻报道')) },
    二手墓地转让合同: { overlay: '合同', to: 0.6, seconds: 0.5 },
  };

  /**
   * Counts from the start of the level and is not reset; only whether it is odd or even matters.
   */
  private sellerTaps = 0;

  protected override setUp(): void {
    // The patch of ground is a target for the mallet, and the water is an effect; neither is a
    // find, so taps on them must not count as answers.
    this.ignoreTaps('砸地板点', '水管特效');
    const [toilet, sample, seller] = [this.part('卫生间'), this.part('样板盒'), this.part(SELLER)];
    const doll = seller.need(Skeleton);
    // An act that has run out leaves the seller standing still, so its end puts him back to
    // `daiji`.
    seller.on('skeleton', (what: string) => what === 'complete' && doll.play('daiji', 0));
    const slap = (): void => {
      this.PlaySound('巴掌');
      doll.play('beida', 1);
    };
    // The numbers in `steps` are moments within a strike. The toilet can be found from moment 0
    // and is knocked off at 0.3; the seller is slapped at 0.4 and reels at 0.9. He alone is marked
    // `again`.
    hammer(this, '锤子', {
      卫生间: { from: [0, -50], sound: '巴掌', ends: 0.6, cooldown: 1, steps: [[0, () => makeFindable(toilet)], [0.3, () => knockOff(toilet)]] },
      样板盒: { from: [0, -100], sound: '砸地', ends: 0.4, cooldown: 1, do: () => this.crack(sample) },
      砸地板点: { from: [0, -100], sound: '砸地', ends: 0.4, cooldown: 1, do: () => this.breakGround() },
      [SELLER]: { from: [-50, 150], ends: 0.6, cooldown: 1, again: true, steps: [[0.4, slap], [0.9, () => reel(this, seller, OUCH.him, 2)]] },
    }); // biome-ignore format: one strike a line
    const wipe = { begins: (thing: Node) => blend(thing, 0.6), ends: makeFindable };
    // The dirt starts to blend away when the wiping begins, but the thing becomes findable only
    // when it ends.
    wiper(this, '抹布', { 公摊面积: { above: 140, ...wipe }, 样板碑: { above: 100, ...wipe } });
    // `explode` needs the child `boom`, which prefab.ts puts into the seat.
    fixtures(this, {
      智能洒水养护系统: { sound: '水管', outside: '水管特效' },
      豪华座椅: { sound: '撞车', fades: 'across', do: (seat) => explode(seat.child('boom')) },
    });
    // `breakGround` does not hand the lawn to `giveWay`, so it is put away here, with the clods,
    // once the tea has been found.
    this.part('奶茶畅饮').once('found', () => {
      for (const gone of ['绿地', '地面碎']) this.part(`砸地板点/${gone}`).active = false;
    });
  }

  /**
   * The box is findable at once, while the splinters take 0.5 to appear, stay for 0.5 and fade in
   * 0.2, 1.2 seconds in all. They start hidden in the prefab, hence `active` before the run.
   */
  private crack(sample: Node): void {
    blend(sample);
    makeFindable(sample);
    const splinters = sample.child('碎片');
    splinters.active = true;
    splinters.opacity = 0;
    splinters.run(fadeTo(0.5, 255), wait(0.5), fadeTo(0.2, 0), hide());
  }
  private breakGround(): void {
    quake(this);
    giveWay(this, [this.part('砸地板点/地面'), this.part('砸地板点/地面碎')], ['奶茶畅饮'], 0.5);
  }

  /** The seller has two lines, and says them by turns. */
  override OnAnswer(thing: Node): boolean {
    // Counted before the base method answers, so that the first tap is already 1, an odd number,
    // and gets the plain line.
    if (thing.name === SELLER) this.sellerTaps++;
    return super.OnAnswer(thing);
  }
  /**
   * The data must hold both forms for the seller, `点击墓总` and `点击墓总1`. Other names get the base
   * reply unchanged.
   */
  protected override replyOf(name: string): string {
    return super.replyOf(name) + (name === SELLER && this.sellerTaps % 2 === 0 ? '1' : '');
  }

  /**
   * Cuts one digit off the end: `拆家王者2` becomes `拆家王者`, and a name without a digit stays as it is.
   * Both members of a pair thus lead to the same entry.
   */
  protected override entryOf({ name }: Node): string {
    return name.replace(/\d$/, '');
  }
  /** Of a pair both fly to the slot, and its icon shows when they arrive. */
  override ShowAnswer(name: string, from: Vec2, notes?: Record<string, string>): void {
    const paired = PAIRS.includes(name);
    // Set anew for each find, as the field would otherwise keep the value of the one before, and
    // set ahead of the base method that shows the icon.
    this.icons = paired ? 'stays' : 'shrinks';
    super.ShowAnswer(name, from, notes);
    // `answerNum` still points at the slot of this find here: 0 for the first one.
    const icon = this.answerIcons[this.answerNum]?.node;
    if (!paired || !icon) return;
    // The copies are children of `showImg`, so the icon's place has to be turned into its
    // coordinates.
    const { x, y } = this.showImg.toLocal(icon.toWorld());
    icon.run(wait(FLIGHT), scaleTo(0, icon.scale));
    // Must come after the line above, which reads the full scale as the size to return to. The
    // other way round the icon would stay at 0.
    icon.scale = 0;
    for (const member of [this.part(`${name}1`), this.part(`${name}2`)]) {
      const copy = this.showImg.addChild(member.clone());
      // The member itself remains in the picture, so it has to stop taking taps along with its
      // flying copy.
      this.ignoreTaps(member, copy);
      copy.run(together(moveTo(FLIGHT, x, y), scaleTo(FLIGHT, 0)), remove());
    }
  }
}
