import { LinkLevel, type Partners } from './LinkLevel.ts';

/** Lines between partners, where a touch on the left plays its sound. */
export class Level_17 extends LinkLevel {
  override PosX = 120;
  override PosY = 70;
  /** A link also plays the sound that is called by the word on the right. */
  rightIsPlaySound = false;
  /** The last character of the words on the left only belongs to the name of their sound. */
  hidesLastCharacter = false;

  protected override titleOf(words: string): string {
    return this.hidesLastCharacter ? words.slice(0, -1) : words;
  }
  protected listen({ handle, leftWords }: Partners): void {
    handle.on('touchstart', () => this.speak(leftWords), this);
  }
  protected override link(pair: Partners): void {
    if (this.rightIsPlaySound) this.speak(pair.rightWords);
    super.link(pair);
  }

  private speak(name: string): void {
    const seconds = this.levelData.SoundTime?.[name];
    if (typeof seconds === 'number') this.talksUntil = this.world.time + seconds;
    this.PlaySound(name);
  }
}
