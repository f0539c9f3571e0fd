/*
 * Gives the parts of the house their behaviour. setUp registers the fittings, the three targets of
 * the hammer and two plain buttons, then starts two endless light loops. Blows on the table and
 * the floor run crushTable and breakFloor, which turn what they hit into things to find. Finds
 * then pass through found, which clears debris and decides whether the television may go.
 */
import { call, fadeTo, forever, type Node, Skeleton, sequence, wait } from '#engine';
import { showNow } from '#script/view/base/moves.ts';
import { hitPerson, OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import type { CounterOptions } from '#script/view/kinds/DebtLevel/DebtCounter.ts';
import type { DebtLevel, EndOptions } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { fixtures } from '#script/view/kinds/DebtLevel/fixture.ts';
import { hammer } from '#script/view/kinds/DebtLevel/hammer.ts';
import { PictureDebt } from '#script/view/kinds/DebtLevel/PictureDebt.ts';
import { blend, giveWay, makeFindable, quake } from '#script/view/kinds/DebtLevel/tools.ts';
import type { LayoutOptions } from '#script/view/kinds/FindPicture/layout.ts';

/** What lies in the broken floor, and goes with these finds. */
const DEBRIS: Record<string, string> = { 劣质地板砖: '地面碎', 卷纸防水层: '卫生纸' };

/** A house just done up. It holds as long as nobody touches anything. */
export class Level_275 extends PictureDebt {
  override list: DebtLevel['list'] = 'priceData';
  override keepsFinds = false;
  override layout: LayoutOptions = { top: 265 };
  override counting: CounterOptions = { jumps: false };
  /**
   * The level title promises the same 8 yuan, so the two have to change together.
   */
  override minMoney = 8;
  override end: EndOptions = { testsFirst: true, stopsMusic: true };

  protected override setUp(): void {
    fixtures(this, {
      冷暖空调: { sound: '空调' },
      马桶喷泉: { sound: '喷泉' },
      水管淋浴: { sound: '水管' },
      装反电视机: {},
      世界名画: {},
      液化气烧火灶: { sound: '开柜门', covered: true },
      线路短路: {
        fades: 'across',
        // The wiring can be found within the half second, so its state is read when the timer
        // fires, not when it is set. Without that check the short circuit would sound for a part
        // already gone.
        do: (wiring) => this.scheduleOnce(() => wiring.active && this.spark(wiring), 0.5),
      },
    });
    hammer(this, '锤子', {
      一碰就碎的桌子: { from: [-100, 150], sound: '砸地', ends: 0.6, steps: [[0.2, () => this.crushTable()]] },
      砸地板点: { from: [100, 150], sound: '砸地', ends: 0.2, do: () => this.breakFloor() },
      销售: hitPerson(this, '销售', { cry: OUCH.him, from: [-300, 370], times: 2 }),
    });
    this.button('针孔摄像', (camera) => this.OnAnswer(camera), true);
    this.button('大嫂', (lady) => this.OnAnswer(lady));

    const lamp = this.part('针孔摄像').child('红灯');
    const lit = (on: boolean) => call(() => (lamp.active = on));
    // One round takes 5 seconds: dark for 2.5, lit for 0.5, dark for 2. Between two flashes the
    // light is therefore off for 4.5 seconds.
    this.part('针孔摄像').run(forever(sequence(wait(2.5), lit(true), wait(0.5), lit(false), wait(2))));
    // Out in half a second and back in the next. The first child is the glow, so the lamp itself
    // keeps its opacity.
    this.part('闪烁的灯').children[0]?.run(forever(sequence(fadeTo(0.5, 0), fadeTo(0.5, 255))));
  }

  /** The camera stands on the television, which therefore stays until both have been found. */
  protected override found(thing: Node): void {
    // Undefined for finds that did not come from the floor, hence the guard. Finding 卷纸防水层, for
    // instance, takes 卫生纸 away with it.
    const debris = DEBRIS[thing.name];
    if (debris) this.part('砸地板点').child(debris).active = false;
    // Has to come before the lines below, which read the state it leaves on the camera and on the
    // circle of the set.
    super.found(thing);
    const set = this.part('装反电视机');
    // Set again after every find. Camera gone but set not circled gives true; set circled but
    // camera still there gives true; only with both found does it become false.
    set.active = this.part('针孔摄像').active || !set.child('Circle').active;
  }

  private spark(wiring: Node): void {
    this.PlaySound('短路电流');
    // The sparks are a child of 后, which starts hidden, so it must be shown for them to be seen.
    showNow(wiring.child('后'));
    wiring.child('后/火花').need(Skeleton).play('loudian', 0);
  }
  private crushTable(): void {
    blend(this.part('一碰就碎的桌子'));
    // Until the blow lands the table is a target for the hammer; from here on a tap can find it.
    makeFindable(this.part('一碰就碎的桌子'));
  }
  private breakFloor(): void {
    const floor = this.part('砸地板点');
    quake(this);
    // The keys of DEBRIS name the finds that the hole uncovers, so one table serves both this step
    // and the clearing up in found.
    giveWay(this, [floor.child('地面'), floor.child('地面碎')], Object.keys(DEBRIS));
  }
}
