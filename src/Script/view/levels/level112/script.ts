import { call, moveTo, sequence } from '#engine';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

export const WAKE = '小白小白，起床写诗啦！';
/** Where the chat waits below the window. */
export const AWAY = -1000;

/** The poet has moved into a smart home. His bed's curtain obeys a call, and his tablet holds a chat. */
export class Level_112 extends Level_215 {
  override twins = ['绣花鞋'];

  protected override setUp(): void {
    this.curtain();
    this.tablet();
  }

  private curtain(): void {
    const cover = this.part('窗帘盖');
    const open = (): void => {
      this.PlaySound('打开窗帘');
      cover.child('窗帘盖').active = false;
      for (const name of ['电竞诗仙', '自动窗帘']) this.part(name).active = true;
    };
    const prop = this.prop(cover, {
      tap: () => {
        prop.disable();
        cover.child('Zi').active = true;
        this.PlaySound(WAKE);
        this.timeline([
          [3.5, open],
          [4.5, () => void (cover.active = false)],
        ]);
      },
    });
  }

  private tablet(): void {
    const chat = this.showMask.child('聊天界面');
    const screen = chat.child('屏幕');
    chat.on('touchend', () => {
      screen.stop();
      screen.run(
        sequence(
          moveTo(0.2, 0, AWAY),
          call(() => void (chat.active = false)),
        ),
      );
    });
    // Without a rule for taps, every release comes here.
    this.prop('平板', {
      missed: () => {
        chat.active = true;
        this.OnAnswer(this.part('平板'));
        screen.stop();
        screen.run(moveTo(0.2, 0, -this.showMask.height / 2 + screen.height * screen.scaleY * 0.4));
      },
    });
  }
}
