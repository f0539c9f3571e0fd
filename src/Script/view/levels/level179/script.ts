import { call, Label, moveTo, type Node, wait } from '#engine';
import { soundVerdict } from '#script/view/base/verdict.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** The badge's place among the things of the picture. */
const [AT_REST, IN_HAND] = [7, 17];
/** How many digits the keypad's screen holds. */
const DIGITS = 4;
/** The last children of the keypad are lettering, not keys. */
const LETTERING = 3;

/** Heaven has become an office, and its gate opens only to a badge. */
export class Level_179 extends Level_215 {
  /** The keypad's screen. */
  dakajiLabel!: Label;

  protected override setUp(): void {
    this.ignoreTaps('感应门动', '袖子');
    const closeUp = this.part('打卡机');
    this.wireKeypad(closeUp);
    const [badge, reader] = [this.part('工作证动'), this.part('电子打卡机')];
    this.part('工作证').once('found', () => void (badge.active = true));
    this.prop(badge, {
      drag: true,
      back: true,
      pressed: () => void (badge.siblingIndex = IN_HAND),
      drop: { on: reader, within: 100, onScreen: true, do: () => this.clockIn(badge) },
      missed: () => void (badge.siblingIndex = AT_REST),
    });
    this.prop(reader, {
      // Whatever is no swipe counts as a tap, also a way of exactly 15.
      swipe: { way: 'any', over: 15, do: () => {} },
      missed: () => {
        if (!this.OnAnswer(reader)) closeUp.active = true;
      },
    });
  }

  /** A key is pressed. The time clock knows no code and no finger. */
  ClickAnNiu(key: string): void {
    if (key === 'shang') return;
    if (key === 'ok' || key === '指纹') {
      this.refuse();
      return;
    }
    if (key === 'esc') this.dakajiLabel.text = '';
    else if (this.dakajiLabel.text.length < DIGITS) this.dakajiLabel.text += key;
    this.PlaySound('点击按键');
  }

  private wireKeypad(closeUp: Node): void {
    const pad = closeUp.child('打卡机按键');
    this.dakajiLabel = pad.child('文本').need(Label);
    for (const key of pad.children.slice(0, -LETTERING)) key.on('touchend', () => this.ClickAnNiu(key.name));
    pad.child('指纹').on('touchstart', () => this.scan());
    closeUp.child('eventNode').on('touchend', () => void (closeUp.active = false));
  }
  private scan(): void {
    this.PlaySound('扫描');
    this.dakajiLabel.text = '验证失败';
    this.scheduleOnce(() => this.refuse(), 0.5);
  }
  private refuse(): void {
    this.dakajiLabel.text = '';
    soundVerdict(false);
  }

  private clockIn(badge: Node): void {
    this.PlaySound('打卡');
    badge.active = false;
    const door = this.part('感应门动');
    door.run(
      wait(1.7),
      call(() => this.PlaySound('感应门开')),
      moveTo(0.5, 400, door.y),
      call(() => {
        for (const inside of ['服务台', '先进集体']) this.part(inside).active = true;
      }),
    );
  }
}
