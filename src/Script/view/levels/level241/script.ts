import { call, moveTo } from '#engine';
import { fadeIn } from '#script/view/base/moves.ts';
import { Level_194 } from '#script/view/kinds/FindPicture/variants.ts';

/** He tells his date that he is poor. His hut is a stage set, and what he feeds with dried fish is no cat. */
export class Level_241 extends Level_194 {
  protected override setUp(): void {
    const hut = this.prop('房子', {
      swipe: {
        way: 'any',
        over: 50,
        do: () => {
          hut.disable();
          this.takeHutApart();
        },
      },
    });
    this.button('藏红花', (stack) => this.OnAnswer(stack), true);
    this.button('小鱼干', () => this.feedPet(), true);
  }

  private takeHutApart(): void {
    const hut = this.part('房子');
    hut.child('屋顶').run(moveTo(0.5, 434, 168));
    hut.child('墙').run(
      moveTo(0.5, 5, -400),
      call(() => {
        hut.active = false;
        this.part('私人直升机').active = true;
      }),
    );
  }

  private feedPet(): void {
    const whale = this.part('宠物鲸鱼');
    this.part('小鱼干').run(
      moveTo(0.5, whale.x, whale.y),
      call((fish) => {
        fish.active = false;
        fadeIn(whale, 0.5);
      }),
    );
  }
}
