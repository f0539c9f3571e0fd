import { Level_12 } from '#script/view/kinds/FindPicture/forms.ts';

/** A greengrocer's whose fruit has other plans. One apple sings. */
export class Level_33 extends Level_12 {
  protected override setUp(): void {
    this.part('苹果歌').once('found', () => {
      this.voice.play('苹果耳机');
      this.holdWin(6);
    });
  }
}
