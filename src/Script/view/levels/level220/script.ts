import { type Node, repeat, scaleTo, sequence } from '#engine';
import { Speech } from '#script/view/base/Speech.ts';
import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** The song, and what he sings. */
export const WISH = '我真的还想再活500年';
export const WORDS = '朕还没活够！这张养生卡，给朕再续五百年！';
export const SONG_LASTS = 5.5;

/** The First Emperor has opened a wellness shop, and his clay army are its first customers. */
export class Level_220 extends Level_12 {
  bubble!: Node;

  protected override setUp(): void {
    this.part('蓝牙音箱').once('found', (speaker: Node) => {
      this.PlaySound(WISH);
      new Speech(this, this.node, this.bubble, null).say(speaker, WORDS, SONG_LASTS, null);
      this.delayTime = SONG_LASTS;
      speaker.run(repeat(5, sequence(scaleTo(0.5, 1.5), scaleTo(0.5, 1))));
    });
  }
}
