/*
 * Decides where characters may be dropped and what each landing sets off. The tests inside the
 * rules chain the points: the wall comes before the coffin, and the coffin before the mummy. A
 * reaction that finishes something calls complete(), and several also set delayTime. finish()
 * holds back until finishTime reaches the total, then uses delayTime to start the ending and to
 * time the win after it.
 */
import { call, fadeTo, forever, moveBy, moveTo, type Node, Sprite, scaleTo, sequence, together, wait } from '#engine';
import { fadeIn } from '#script/view/base/moves.ts';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import { type CharacterRule, type Placement, UpColorBase } from '#script/view/kinds/UpColor/UpColorBase.ts';

/** How far below its start each hop of the little zombie ends, and how large it is by then. */
const HOPS = [[20, 1], [40, 1.2], [80, 1.4]] as const; // biome-ignore format: a table
const END_SECONDS = 8;

/** Snow of a television: the picture is mirrored all the time. */
const flicker = (noise: Node) =>
  forever(
    sequence(...[-1, 1].flatMap((side) => [-1, 1].flatMap((up) => [wait(0.06), call(() => noise.setScale(side, up))]))),
  );

/** A grey village at night. Whoever colours it wakes those who live there. */
export class Level_225 extends UpColorBase {
  override levelNum = 225;
  /**
   * Seven reactions lead to complete(): the lantern pair, the couplet, the mummy, 女, the tree, the
   * cross and 月. The wall, the coffin and the well open the way for others and do not count.
   */
  override readonly total = 7;
  override placement: Placement = 'glides';

  /**
   * A plain name in a list is a point without a condition; a pair adds a test that has to hold. So
   * 木 fits the coffin once the wall stands and no other 木 lies there, and fits the mummy once the
   * coffin holds two characters.
   */
  override readonly rules: Record<string, CharacterRule> = {
    火: { on: ['灯笼1', '灯笼2'] },
    耳: { on: ['对联1'] },
    关: { on: ['对联2'] },
    墙: { on: ['墙'], within: 250 },
    井: { on: ['井'] },
    女: { on: ['女'] },
    木: {
      on: [
        ['棺材', () => this.holds('墙', '墙') && !this.holds('棺材', '木')],
        ['木乃伊', () => this.at('棺材').length === 2 && !this.holds('木乃伊', '木')],
        '树',
        '十字架',
      ],
      // While 树 is in the list handed in, 木 may land up to 250 away, as on the other tree parts;
      // without it the reach shrinks to 100.
      within: (open) => (open.includes('树') ? 250 : 100),
      shiftOn: { 棺材: [-25, 0], 十字架: [0, -25], 树: [-50, 0] },
    },
    官: { on: [['棺材', () => this.holds('墙', '墙')]], shift: [25, 0] },
    又: { on: ['树'], within: 250 },
    寸: { on: ['树'], within: 250, shift: [50, 0] },
    加: { on: ['十字架'], shift: [0, 25] },
    月: { on: ['月'], within: 250 },
  };

  /**
   * The count is held against what a point needs: 2 for the coffin (木, 官), 3 for the tree (木, 又,
   * 寸) and 2 for the cross (加, 木).
   */
  override readonly reactions: Record<string, (count: number) => void> = {
    灯笼1: () => this.light('灯笼1'),
    灯笼2: () => this.light('灯笼2'),
    对联1: () => this.pasteCouplet(),
    对联2: () => this.pasteCouplet(),
    墙: () => {
      this.colour('墙');
      for (const name of ['棺材', '棺材板']) this.part(name).active = true;
    },
    棺材: (count) => count === 2 && this.openCoffin(),
    木乃伊: () => this.wake('木乃伊', '木乃伊', 2),
    // The well brings 女 into view and switches on the note of that name; the step is counted
    // later, when 女 is coloured.
    井: () => {
      this.colour('井');
      fadeIn(this.part('女'), 1);
      this.notes.child('女').active = true;
      this.PlaySound('水声');
      this.delayTime = 3;
    },
    女: () => this.wake('女', '女鬼1', 1.7, ['女', '坟']),
    树: (count) => {
      if (count < 3) return;
      this.colour('树', ['近树', '远树']);
      this.complete();
    },
    十字架: (count) => {
      if (count < 2) return;
      fadeIn(this.part('吸血鬼'), 1);
      this.wake('十字架', '吸血鬼', 2.2);
    },
    月: () => this.wake('月', '月圆之夜', 3),
  };

  override start(): void {
    super.start();
    warnOfHorror(() => this.scheduleOnce(() => this.voice.music('背景音'), 0.3));
  }
  /**
   * The wait is 1 second plus the whole seconds of delayTime if that exceeds 1: 2.2 gives 3, 1.7
   * gives 2, and 1 or less gives 1.
   */
  protected override finish(): void {
    if (this.finishTime < this.total) return;
    const after = 1 + (this.delayTime > 1 ? Math.floor(this.delayTime) : 0);
    this.scheduleOnce(this.ShowGameEnd, after);
    this.win(after + END_SECONDS);
  }

  private overlay(picture: string): Node {
    return this.part(picture).child('上色');
  }
  /** The characters of a point turn into the colours of its pictures. */
  private colour(point: string, pictures = [point]): void {
    this.hide(this.at(point));
    for (const picture of pictures) fadeIn(this.overlay(picture), 1);
  }
  /**
   * delayTime is replaced, not added up, so the last reaction that sets it decides how long
   * finish() waits.
   */
  private wake(point: string, sound: string, seconds: number, pictures = [point]): void {
    this.colour(point, pictures);
    this.complete();
    this.PlaySound(sound);
    this.delayTime = seconds;
  }
  /**
   * The grey sprite goes off after 1 second, when the coloured overlay has fully faded in. Left
   * on, it would show through while the overlay swings between opacity 150 and 255.
   */
  private light(lantern: string): void {
    this.colour(lantern);
    this.PlaySound('火焰');
    this.scheduleOnce(() => {
      this.part(lantern).need(Sprite).enabled = false;
      this.overlay(lantern).run(forever(sequence(fadeTo(5, 150), fadeTo(5, 255))));
    }, 1);
    // One lantern alone stops here. The second one also colours the house and the door, and the
    // pair counts as one step.
    if (this.countOn(['灯笼1', '灯笼2']) < 2) return;
    this.colour(lantern, ['木屋', '门']);
    this.complete();
  }
  /**
   * Two points share the one picture 对联, so colour() runs for the first and the characters of the
   * second are hidden separately.
   */
  private pasteCouplet(): void {
    if (this.countOn(['对联1', '对联2']) < 2) return;
    this.colour('对联1', ['对联']);
    this.hide(this.at('对联2'));
    this.complete();
    this.delayTime = 2;
  }
  /**
   * The mummy is switched on before the lid moves, so it is there when the lid slides 130 aside.
   * The lid waits out the 1 second fade first.
   */
  private openCoffin(): void {
    this.colour('棺材', ['棺材', '棺材板']);
    this.part('木乃伊').active = true;
    this.part('棺材板').run(
      wait(1),
      call(() => void this.PlaySound('棺材打开')),
      moveBy(1, 130, 0),
    );
    this.delayTime = 2.5;
  }

  /** The door opens, the picture fails for a moment, and then somebody small comes out. */
  ShowGameEnd(): void {
    // Four fades of 0.25 seconds and a wait of 1.5 put hopOut() 2.5 seconds after the door opens.
    const noise = this.node.child('蒙版');
    this.part('门').active = false;
    this.PlaySound('开门');
    noise.active = true;
    noise.run(flicker(noise));
    noise.run(
      ...[0, 255, 0, 255].map((opacity) => fadeTo(0.25, opacity)),
      call(() => void this.PlaySound('电视噪音')),
      wait(1.5),
      call(() => {
        // The flicker runs forever, so the noise is made invisible while it goes on flipping.
        noise.opacity = 0;
        this.hopOut();
      }),
    );
  }
  /**
   * The start is read once and each hop is measured from it: up to y + 10 while growing, down to y
   * - down, then a rest. Three hops of 1.5 seconds take 4.5, which with the 2.5 before them stays
   * inside END_SECONDS.
   */
  private hopOut(): void {
    const zombie = this.part('小僵尸');
    const { x, y } = zombie;
    zombie.active = this.part('结语').active = true;
    zombie.run(
      ...HOPS.flatMap(([down, scale]) => [
        together(moveTo(0.5, x, y + 10), scaleTo(0.5, scale)),
        moveTo(0.5, x, y - down),
        wait(0.5),
      ]),
    );
  }
}
