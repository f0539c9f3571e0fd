import { call, hide, type Node, sequence, to } from '#engine';
import { stride } from '#script/view/kinds/FindPicture/pull.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** Where the hen with the book sits. */
export const SEAT = [13.339, 39.192] as const;
/** A neck pulled longer than this stretches as far as the answers by itself. */
const [LONG, REACHES] = [250, 330];

/** The farm's entrance exam. The goose wants to see the answers, and the hen with the book a better neighbour. */
export class Level_86 extends Level_215 {
  protected override setUp(): void {
    this.stretches(this.part('曲项向答案'));
    this.cribs(this.part('投鸡取巧'), this.part('学霸鸡'));
  }

  private stretches(goose: Node): void {
    const neck = goose.child('脖子');
    const prop = this.prop(goose, {
      moved: (_, dy) => {
        neck.height += stride(dy);
        if (neck.height <= LONG) return;
        prop.disable();
        neck.run(to(0.2, { height: REACHES }));
        this.acceptTaps(goose);
      },
    });
  }

  private cribs(hen: Node, swot: Node): void {
    const flaps = (on: boolean): void => {
      hen.child('看书').active = !on;
      hen.child('扑腾').active = on;
    };
    const peek = () =>
      hen.run(
        sequence(
          to(0.5, { angle: swot.x > hen.x ? 60 : -60 }),
          call(() => this.OnAnswer(hen)),
          hide(),
        ),
      );
    this.prop(hen, {
      drag: true,
      pressed: () => flaps(true),
      drop: { on: swot, within: 150, do: peek },
      missed: () => {
        hen.setPosition(...SEAT);
        flaps(false);
      },
    });
  }
}
