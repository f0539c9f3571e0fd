/*
 * Ties three actions to the picture: a swipe up on the blind, and a tap on the screen and on the
 * phone. Each of them activates one more part of the scene.
 */
import { Level_194 } from '#script/view/kinds/FindPicture/variants.ts';

/** The office of which a clerk dreams on the night shift. */
export class Level_207 extends Level_194 {
  protected override setUp(): void {
    const blind = this.part('窗帘');
    const raise = (): void => {
      blind.active = false;
      this.part('项目奖金').active = true;
    };
    this.prop(blind, { swipe: { way: 'up', over: 80, do: raise } });

    this.button(
      '显示屏',
      (screen) => {
        screen.child('跌').active = false;
        screen.child('涨').active = true;
        // The part follows the rising chart by half a second, so it cannot be tapped at once.
        this.scheduleOnce(() => void (this.part('股市飙升').active = true), 0.5);
      },
      true,
    );

    this.button(
      '手机',
      () => {
        this.part('日入百万').active = true;
        this.PlaySound('蜀汉宝3');
      },
      true,
    );
  }
}
