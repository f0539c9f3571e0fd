/*
 * Ties the player's gestures to what they change in the flat. setUp registers the fittings, the
 * two buttons, the hammer, the cloth and the hero, and the private methods run later as their
 * callbacks. Most of these gestures show or swap pictures, and a hidden find has to be brought out
 * before it can be picked.
 */
import { call, moveTo, type Node, quadIn, Skeleton, turnTo, wait } from '#engine';
import { fadeIn, showOnly } from '#script/view/base/moves.ts';
import { hitPerson, OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import { type CloseUp, DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { fixtures } from '#script/view/kinds/DebtLevel/fixture.ts';
import { hammer } from '#script/view/kinds/DebtLevel/hammer.ts';
import { giveWay, knockOff, makeFindable, quake, switchOn, wiper } from '#script/view/kinds/DebtLevel/tools.ts';

/** A flat next to a famous school. Nothing in it bears a second look. */
export class Level_254 extends DebtLevel {
  override minMoney = 100;
  override propCooldown = 0.5;
  /**
   * The overlay names are those of the growing pages in the prefab.
   */
  override closeUps: Record<string, CloseUp> = {
    假新闻: { overlay: '电视', to: 1, seconds: 0.5, opens: () => switchOn(this, this.part('假新闻')) },
    天价物业费: { overlay: '物业费', to: 0.6, seconds: 0.5 },
  };

  protected override setUp(): void {
    this.ignoreTaps('砸地板点', '地面碎', '绿地', '墙', '被烧过的墙', '水管特效');
    fixtures(this, {
      智能空调: { sound: '空调' },
      海藻过滤系统: { sound: '水龙头' },
      马桶喷泉: { sound: '喷泉', fades: 'in' },
      电线短路: {
        fades: 'across',
        // Half a second passes before the sparks, and the wiring may have gone by then, so active
        // is read when the callback runs and not when it is scheduled.
        do: (wiring) => this.scheduleOnce(() => wiring.active && this.spark(wiring), 0.5),
      },
      高端淋浴: { sound: '水管', outside: '水管特效' },
    });
    this.button('吊灯', (lamp) => this.fall(lamp), true);
    this.button('窗户', (window) => this.drawCurtains(window), true);
    hammer(this, '锤子', {
      二手抵押房: { from: [-200, 100], sound: '石头砸人', ends: 0.6, cooldown: 1, steps: [[0, () => knockOff(this.part('二手抵押房'))]] },
      砸地板点: { from: [-250, 200], sound: '砸地', ends: 0.4, cooldown: 1, do: () => this.breakFloor() },
      销售: { ...hitPerson(this, '销售', { cry: OUCH.him, from: [-320, 380], times: 2 }), cooldown: 1 },
    }); // biome-ignore format: one strike a line
    wiper(this, '抹布', { 墙: { ends: (wall) => giveWay(this, [wall, this.part('被烧过的墙')], ['隔热层']) } });
    this.setUpHero();
    // The soil and the broken floor belong to the lawn's hole and would be left lying there once
    // the lawn is found.
    this.part('绿草地').once('found', () => (this.part('绿地').active = this.part('地面碎').active = false));
    // Switched on again after the find, so that the school stays in the window.
    this.part('幼儿园').once('found', (school: Node) => (school.active = true));
  }

  private spark(wiring: Node): void {
    const sparks = wiring.child('后/火花');
    this.PlaySound('短路电流');
    sparks.active = true;
    sparks.need(Skeleton).play('loudian', 1);
  }
  private fall(lamp: Node): void {
    const found = call(() => void this.OnAnswer(lamp));
    // The answer is the last step of the chain: 1 s of swinging, 0.5 s of falling and 0.5 s of
    // lying still, so the find counts 2 s after the tap.
    lamp.run(turnTo(0.25, -15), turnTo(0.5, 15), turnTo(0.25, 0), moveTo(0.5, 26, -661, quadIn), wait(0.5), found);
  }
  private drawCurtains(window: Node): void {
    const school = this.part('幼儿园');
    showOnly(window.child('帘'), '开');
    this.PlaySound('窗帘');
    school.active = true;
    // The school is in view at once but can be found half a second later, when the curtain has had
    // its moment.
    this.scheduleOnce(() => makeFindable(school), 0.5);
  }
  private breakFloor(): void {
    quake(this);
    fadeIn(this.part('绿地'), 0.5);
    // The whole floor gives way to the broken one, and the hidden lawn comes out as the find.
    giveWay(this, [this.part('砸地板点'), this.part('地面碎')], ['绿草地']);
  }

  /** He has a word to say, until he has tried the bed. */
  private setUpHero(): void {
    const [hero, bed] = [this.part('大力'), this.part('床')];
    const doll = hero.need(Skeleton);
    const speak = (): void => {
      this.OnAnswer(hero);
      prop.pause(this.propCooldown);
      prop.goHome(0.25);
    };
    const collapse = (): void => {
      this.PlaySound('跳');
      this.PlaySound_Other('撞车');
      showOnly(bed, '塌');
      doll.play('daiji', 0);
      prop.goHome(0.25);
    };
    const jump = (): void => {
      hero.setPosition(bed.x, bed.y + 400);
      doll.play('tiao', 2);
      // 'tiao' is played twice and '跳' sounds twice: here, and again in collapse, which also swaps
      // the bed and sends him home.
      this.timeline([
        [0.5, () => this.PlaySound('跳')],
        [1, collapse],
      ]);
    };
    // The three callbacks above use prop before this line declares it. That works because they run
    // on a later gesture; calling one during set-up would throw.
    const prop = this.carry('大力', { tap: speak, drop: { on: bed, do: jump } });
  }
}
