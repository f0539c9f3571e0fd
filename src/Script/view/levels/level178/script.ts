import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

const DRAWERS = [['抽屉1'], ['抽屉2', '翻盖手机'], ['抽屉3', 'Δ体']] as const;

/** The physics teacher's cabinet. Three of its drawers open, once each; the picture judges that tap too. */
export class Level_178 extends Level_215 {
  protected override setUp(): void {
    for (const [drawer, content] of DRAWERS) {
      this.ignoreTaps(drawer);
      this.preventMiss(drawer);
      this.part(drawer).once('touchend', () => {
        this.part(`${drawer}/拉开`).active = true;
        if (content) this.part(content).active = true;
        this.PlaySound('抽屉开');
      });
    }
    this.part('Δ体').once('found', () => {
      const label = this.answerLabels[this.answerNum - 1];
      if (label) label.fontSize = 34;
    });
  }
}
