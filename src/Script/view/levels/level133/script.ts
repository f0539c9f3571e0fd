import { moveTo, type Node, scaleTo, together } from '#engine';
import { fadeOut } from '#script/view/base/moves.ts';
import { pagesOf } from '#script/view/kinds/FindPicture/parts/pages/pagesOf.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

const FIREWORKS = ['烟花1', '烟花2', '烟花3'];
/** "Awe!" shout the runners, and stamp their staffs so many times. */
const STAMPS = 20;

/** A magistrate's court. The monk has somebody in his bowl, and once both have made peace the hall is decorated. */
export class Level_133 extends Level_215 {
  override twins = ['春联'];

  protected override setUp(): void {
    this.ignoreTaps('衙役1', '衙役2', '完整对联', ...FIREWORKS);
    const show = pagesOf(this);
    const read = (letter: string): void => {
      show(letter);
      this.OnAnswer(this.part(letter));
    };
    this.prop('家书', { tap: () => read('家书') });
    this.prop('调解书', {
      tap: () => {
        read('调解书');
        this.decorate();
      },
    });
    const bowl = this.prop('金钵', {
      tap: () => {
        bowl.disable();
        this.ShowJinBo(this.part('金钵'));
      },
    });
    this.coverBanner(this.part('横幅盖'));
    this.coverCouplet(this.part('对联盖左'), this.part('对联盖右'));
  }

  /** In place of the old couplet hangs a new one, still wrapped up. */
  private decorate(): void {
    const old = this.part('完整对联');
    if (!old.active) return;
    old.active = false;
    for (const cover of ['横幅盖', '对联盖左', '对联盖右']) this.part(cover).active = true;
  }

  private coverBanner(cover: Node): void {
    const unwrap = (): void => {
      prop.disable();
      cover.active = false;
      this.part('横幅').active = true;
      this.ShowYanHua();
    };
    const prop = this.prop(cover, {
      swipe: { way: 'left', over: 150, inPicture: true, do: unwrap },
    });
  }

  /** Whichever side is pulled down, both come off. */
  private coverCouplet(...covers: Node[]): void {
    const unwrap = (): void => {
      for (const prop of props) prop.disable();
      for (const cover of covers) fadeOut(cover, 0.5);
      for (const strip of this.couplet) strip.active = true;
      this.ShowYanHua();
    };
    const props = covers.map((cover) =>
      this.prop(cover, {
        swipe: { way: 'down', over: 100, inPicture: true, do: unwrap },
      }),
    );
  }
  private get couplet(): Node[] {
    return this.showImg.children.filter((child) => child.name === '春联');
  }

  /** Sets off the fireworks, once all is unveiled. */
  ShowYanHua(): void {
    if (![this.part('横幅'), ...this.couplet].every((part) => part.active)) return;
    const light = (firework: string) => (): void => void (this.part(firework).active = true);
    const bang = (): void => this.PlaySound_Other('烟花');
    this.timeline([
      [0.3, light('烟花1')],
      [0.5, light('烟花2')],
      [0.6, bang],
      [0.7, light('烟花3')],
      [0.8, bang],
      [1, bang],
    ]);
  }

  /** The bowl rises, tips over, and lets out whom it held. */
  ShowJinBo(bowl: Node): void {
    const [standing, tipping, light] = bowl.children as [Node, Node, Node];
    standing.active = false;
    tipping.active = true;
    bowl.run(moveTo(0.5, -540, 260));
    const release = (): void => {
      tipping.scale = 3;
      tipping.angle = -140;
      light.active = true;
      this.PlaySound_Other('法术');
      const guest = this.part('白吃白住');
      guest.active = true;
      guest.setPosition(bowl.x, bowl.y).scale = 0.1;
      guest.run(together(moveTo(1, 50, -457), scaleTo(1, 1)));
    };
    const settle = (): void => {
      tipping.active = light.active = false;
      standing.active = true;
      bowl.setPosition(-457.5, -138);
      this.part('家书').active = true;
      this.ShowWeiWu();
    };
    this.timeline([
      [0.5, release],
      [1.5, settle],
    ]);
  }

  /** The runners stamp their staffs. */
  ShowWeiWu(): void {
    const poses = ['衙役1', '衙役2'].flatMap((runner) => this.part(runner).children);
    const stamp = (): void => {
      for (const pose of poses) pose.active = !pose.active;
    };
    this.PlaySound('升堂');
    this.schedule(stamp, 0.2, STAMPS - 1, 0);
  }
}
