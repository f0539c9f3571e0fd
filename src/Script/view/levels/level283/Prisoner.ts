import { moveBy } from '#engine';
import type { Line, Story } from './data.ts';

/** The girl behind the bars, who is no girl. */
export class Prisoner {
  /** She is bound. */
  isKun = false;
  /** The mosquito on her face has been swatted. */
  private isMWZ = false;

  constructor(private readonly story: Story) {}

  /** She speaks unless she is bound. */
  meiziShuo(line: Line): void {
    if (!this.isKun) this.story.speak('妹子说', line);
  }
  swat(): void {
    const { story } = this;
    const swatter = story.part('妹子脸/苍蝇拍');
    story.takeOut('苍蝇拍');
    swatter.active = true;
    story.actOnce(swatter, 'newAnimation', () => {
      story.mime('妹子', 'daiji_beidazhong', 2, 'daiji_meiwenzi');
      story.PlaySound('苍蝇拍拍打');
      story.bag.hold('苍蝇拍');
      story.remove(swatter, '妹子脸/蚊子');
      story.PlaySound('妹子叫');
      this.meiziShuo('啊你打到我了');
      story.unlock();
      this.isMWZ = true;
    });
  }
  bind(): void {
    const { story } = this;
    story.bag.hold('卫生纸', false);
    story.playClip('妹子', 'daiji_kunbang');
    story.show('妹子/纸');
    this.isKun = true;
    story.PlaySound('女鬼被捆');
  }
  /** The lock is off: now only the talisman is in her way. */
  coax(): void {
    this.story.mime('妹子', 'daiji_weixiao', 2, this.isMWZ ? 'daiji_meiwenzi' : 'daiji_chandou');
    this.meiziShuo('啊符咒');
  }
  /** She shows her own face. */
  unmask(line: Line): void {
    const { story } = this;
    story.playClip(['妹子', '真身'], 'daiji_bianlian');
    story.hide(['妹子', '妹子脸'], 0.5);
    story.show('真身', 0.5);
    this.meiziShuo(line);
  }
  /** Her spirit leaves her. */
  rise(): void {
    this.story.show('真身/鬼魂', 0.3);
    this.story.part('真身/鬼魂').run(moveBy(1, 0, 100));
  }
  blacken(): void {
    this.story.remove('妹子/透视妹子', '妹子/透视妹子x');
    this.story.part('妹子/妹子黑').active = true;
  }
}
