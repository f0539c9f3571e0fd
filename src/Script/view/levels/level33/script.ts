import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** The greengrocer is asleep, and his fruit does not wait to be juiced. One apple sings. */
export class Level_33 extends Level_12 {
  protected override setUp(): void {
    this.part('苹果歌').once('found', () => {
      this.PlaySound('苹果耳机');
      this.delayTime = 6;
    });
  }
}
