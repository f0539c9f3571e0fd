import type { Story } from './data.ts';

/** The door that somebody bashes. */
export class WoodenDoor {
  /** The bashing has become fast. */
  isKuai = false;
  /** It is still whole. */
  private isHaomen = true;
  private isOpen = false;

  constructor(private readonly story: Story) {}

  /** Every three seconds from now on. */
  calm(): void {
    this.isKuai = false;
    this.bash(3);
  }
  /** At once, and every second. */
  hurry(): void {
    this.isKuai = true;
    this.bash(1, 'now');
  }
  /** An axe comes through it. */
  splinter(): void {
    if (!this.isHaomen || this.isOpen) return;
    this.isHaomen = false;
    this.bash(3, 'now');
    this.story.PlaySound('斧头砍门');
  }
  /** Nobody bashes it any more. */
  quiet(): void {
    this.isOpen = true;
    this.story.unschedule(this.onChuaimen);
  }

  private bash(every: number, first?: 'now'): void {
    if (this.isOpen) return;
    if (first) this.onChuaimen();
    this.story.schedule(this.onChuaimen, every);
  }
  private readonly onChuaimen = (): void => {
    const { story, isHaomen, isKuai } = this;
    const clip = isHaomen ? 'wan_haomen' : isKuai ? 'kuai_huaimen' : 'men_huaimen';
    story.PlaySound(!isHaomen && isKuai ? '撞门2' : '撞门');
    story.actOnce('木门/门', clip, () => story.playClip('木门/门', this.isHaomen ? 'daiji_haomen' : 'daiji_huaimen'));
  };
}
