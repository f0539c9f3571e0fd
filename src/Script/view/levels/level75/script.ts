import { call, fadeTo, hide, scaleTo, sequence, together, wait } from '#engine';
import { Level_52 } from '#script/view/kinds/FindPicture/variants.ts';

/** Twelve wolves in one sheepfold. The last leaps out when the werewolf is caught with the witch. */
export class Level_75 extends Level_52 {
  protected override setUp(): void {
    this.part('狼人杀女巫').once('found', () => this.ambush());
  }

  private ambush(): void {
    const [warning, swordsman] = [this.part('只狼/危'), this.part('只狼/刀客')];
    this.part('只狼').active = warning.active = swordsman.active = true;
    swordsman.scale = 0.7;
    swordsman.run(sequence(wait(0.2), scaleTo(0.5, 1.5)));
    warning.scale = 0;
    const flash = call(() => {
      warning.scale = 0.7;
      this.PlaySound('危');
    });
    warning.run(sequence(wait(0.7), flash, together(scaleTo(0.4, 4), fadeTo(0.4, 100)), hide()));
  }
}
