import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** On nine screens everybody keeps to the letter of the rules. So does the guard, asleep under his cap. */
export class Level_119 extends Level_12 {
  protected override setUp(): void {
    this.part('保安帽').once('found', () => {
      this.PlaySound('保安帽');
      this.delayTime = 4;
    });
  }
}
