/*
 * Connects three small puzzles to pieces the prefab already holds, by switching `active` and
 * reporting finished sayings to OnAnswer. The star depends on the window having been opened; the
 * blessings depend on neither.
 */
import { fadeTo, sequence, wait } from '#engine';
import { soundVerdict } from '#script/view/base/verdict.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** The blessings that are not on the door yet. */
export const BLESSINGS = ['福1', '福2', '福4', '福5'] as const;

/** A New Year print in which the lucky sayings come true. Three of them need a hand. */
export class Level_107 extends Level_215 {
  protected override setUp(): void {
    this.ignoreTaps('窗户开', 'xinnian_zi');
    const window = this.prop('开春大吉', {
      tap: () => {
        window.disable();
        this.openWindow();
      },
    });
    this.raisesStar();
    this.gathersBlessings();
  }

  private openWindow(): void {
    const [shut, open, fireworks] = [this.part('开春大吉'), this.part('窗户开'), this.part('xinnian_zi')];
    shut.run(fadeTo(0.5, 0));
    open.active = true;
    // The open picture fades away again but stays active, and `raisesStar` relies on that to know
    // the window was opened.
    open.run(sequence(fadeTo(0.5, 255), wait(1.5), fadeTo(0.5, 0)));
    this.OnAnswer(shut);
    this.timeline([
      [0.3, () => this.PlaySound('烟花')],
      [0.5, () => void (fireworks.active = true)],
      [1, () => void (fireworks.child('yanhua_zi_ske1').active = this.part('新年快乐').active = true)],
    ]);
  }

  private raisesStar(): void {
    const [star, sky] = [this.part('吉星'), this.part('吉星高照')];
    // The window must be open and the star inside a box around its place in the sky. The drop's
    // distance is Infinity, so this test alone decides.
    const isUp = () => this.part('窗户开').active && Math.abs(star.x - sky.x) < 400 && Math.abs(star.y - sky.y) < 100;
    const shine = (): void => {
      star.active = false;
      sky.active = true;
      this.OnAnswer(sky);
    };
    this.prop(star, {
      drag: true,
      lifts: true,
      back: true,
      drop: { on: sky, within: Infinity, when: isUp, do: shine },
    });
  }

  private gathersBlessings(): void {
    const door = this.part('五福临门');
    const arrive = (name: string): void => {
      this.part(name).active = false;
      this.part('门上').child(`贴好的${name}`).active = true;
      soundVerdict(true);
      // Runs after the arriving blessing was switched off, so the fourth one, in whatever order,
      // brings up the joined picture that can be tapped.
      door.active = BLESSINGS.every((blessing) => !this.part(blessing).active);
    };
    for (const name of BLESSINGS)
      this.prop(name, { drag: true, lifts: true, back: true, drop: { on: door, within: 100, do: () => arrive(name) } });
  }
}
