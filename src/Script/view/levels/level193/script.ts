import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** A library where all pretend to read. What the philosopher really studies is in his pocket. */
export class Level_193 extends Level_215 {
  protected override setUp(): void {
    const book = this.part('母猪的产后护理');
    let out = false;
    this.ignoreTaps('口袋');
    this.prop(book, {
      moved: (_, dy) => {
        if (out || dy <= 0) return;
        book.y += dy;
        this.viewport.keep(book);
      },
      swipe: { way: 'up', over: 50, now: true, do: () => void (out = true) },
      tap: () => out && this.OnAnswer(book),
    });
  }
}
