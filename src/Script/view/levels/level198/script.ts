import { call, fadeTo, forever, type Node, repeat, scaleTo, sequence, wait } from '#engine';
import { fadeOut } from '#script/view/base/moves.ts';
import { Level_194 } from '#script/view/kinds/FindPicture/variants.ts';

/** So many rubs take a tap each; the rest, up to the last, go by themselves. */
const [BY_HAND, LAST] = [3, 15];

/** A card table at which everybody cheats, the player too. */
export class Level_198 extends Level_194 {
  override twins = ['蓝牙耳机'];

  protected override setUp(): void {
    this.part('科技眼镜')
      .child('闪光')
      .run(forever(sequence(scaleTo(0.5, 1), scaleTo(0.5, 0), wait(0.5))));

    let rubs = 0;
    this.button('点击搓牌', (hand) => {
      this.rub(hand, ++rubs % 2 === 0);
      if (rubs === BY_HAND) this.conjure(hand);
    });
  }

  private rub(hand: Node, left: boolean): void {
    hand.child('左搓').active = left;
    hand.child('右搓').active = !left;
  }

  /** The hand rubs on until the three has become an ace. */
  private conjure(hand: Node): void {
    this.removeButton(hand);
    const aura = hand.child('神光');
    aura.active = true;
    aura.opacity = 0;
    aura.run(fadeTo(0.5, 255), repeat(3, sequence(scaleTo(0.5, 1.1), scaleTo(0.5, 1))));
    this.PlaySound('牌王登场');

    let rubs = BY_HAND;
    const ace = (): void => {
      hand.active = false;
      this.part('特异功能搓牌').active = true;
    };
    hand.run(
      repeat(
        LAST - BY_HAND,
        sequence(
          wait(0.2),
          call(() => this.rub(hand, ++rubs % 2 === 1)),
        ),
      ),
      call(() => {
        fadeOut(aura, 0.5);
        hand.child('左搓/旧牌').run(fadeTo(1, 0), call(ace));
      }),
    );
  }
}
