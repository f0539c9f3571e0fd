import { fadeOut } from '#script/view/base/moves.ts';
import { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { hammer, spend } from '#script/view/kinds/DebtLevel/tools.ts';
import debt from './data.ts';

/** He has been hit and wants to be paid for it. He is in better health than he says. */
export class Level_242 extends DebtLevel {
  override debt = debt;

  protected override setUp(): void {
    this.pass('赖哥', '补墙缝');
    hammer(this, '锤子', { 补墙缝: { sound: '砸墙', does: () => this.openWall() } });
    for (const stocking of ['丝袜1', '丝袜2']) spend(this, stocking, 'ad钙', () => this.swap('ad钙', '奶茶'));
  }

  private openWall(): void {
    this.swap('补墙缝', '私房钱');
    fadeOut(this.part('锤子'), 0.4);
  }
}
