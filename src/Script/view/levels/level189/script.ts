import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** A world's fair that was built on the cheap. The invitation opens when it is found, until it is tapped. */
export class Level_189 extends Level_12 {
  override twins = ['跨海大桥'];

  protected override setUp(): void {
    const letter = this.node.child('labelView');
    this.part('邀请函').once('found', () => void (letter.active = true));
    letter.on('touchend', () => void (letter.active = false));
  }
}
