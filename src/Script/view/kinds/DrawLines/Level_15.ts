import { LinkLevel, type Partners } from './LinkLevel.ts';

/** What a third tap says where a sound has nothing of its own to say. */
const ENOUGH = '无特殊点击三次效果';

/** Lines between partners, where each thing on the left has a sound button "tu". */
export class Level_15 extends LinkLevel {
  /** The sounds are called by the words on the right, not by those on the left. */
  soundNameIsRight = true;
  /**
   * Makes the third tap on a sound button lose patience. These sounds then turn into their name and "多次点击" for good; all
   * others say that it is enough, and count anew.
   */
  thirdTaps: readonly string[] | null = null;

  private readonly taps = new Map<string, number>();

  protected listen({ left, leftWords, rightWords }: Partners): void {
    left.child('tu').on('click', () => this.speak(this.soundNameIsRight ? rightWords : leftWords));
  }

  private speak(name: string): void {
    this.talksUntil = this.world.time + (this.levelData.SoundTime?.[name] ?? 1);
    this.PlaySound(this.clipOf(name));
  }
  /** Counts a tap, and tells what it sounds like. */
  private clipOf(name: string): string {
    const taps = (this.taps.get(name) ?? 0) + 1;
    this.taps.set(name, taps);
    if (!this.thirdTaps || taps < 3) return name;
    if (this.thirdTaps.includes(name)) return `${name}多次点击`;
    return taps % 3 ? name : ENOUGH;
  }
}
