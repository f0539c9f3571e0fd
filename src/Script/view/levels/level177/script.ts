import { Level_52 } from '#script/view/kinds/FindPicture/forms.ts';

/** Too ill for school, on the day of the exam. It takes two pushes to get the spare pillow off what it hides. */
export class Level_177 extends Level_52 {
  protected override setUp(): void {
    const pillow = this.part('枕头').child('枕芯');
    let pushes = 0;
    const push = (): void => {
      pillow.setPosition(pillow.x - 200, pillow.y - 75);
      if (++pushes < 2) return;
      prop.retire();
      this.part('充电器').active = true;
    };
    const prop = this.prop('枕头', { swipe: { way: 'left', over: 50, do: push } });
  }
}
