import { call, forever, moveTo, sequence, wait } from '#engine';
import { beckon, showOnly } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

export const CATCHPHRASE = '好图，归我了';

/** The flying thief keeps his disguise so many seconds under a finger. */
const HOLDS_OUT = 2;
/** `cutDownTime` while nobody holds him, and from his unmasking until that finger is lifted. */
const [FREE, JUST_UNMASKED] = [-1, -2];
/** Where the golden thief rests on his round. */
const PERCHES = [
  [-700, 25],
  [236, 455],
  [627, -522],
] as const;

/** A night at the museum with twelve thieves: one hangs there as an owl, one wears a mask, one sits in a chest. */
export class Level_184 extends Level_215 {
  /** How long the flying thief has been held. */
  cutDownTime = FREE;

  protected override setUp(): void {
    this.ignoreTaps('女粉丝', '明星口罩', '牌子', '法杖点', '光效', '箱子', 'di');
    this.part('贼喊捉贼').once('found', () => this.PlaySound('贼喊捉贼'));
    this.part('盗图贼').once('found', () => this.PlaySound(CATCHPHRASE));
    this.hangFlyingThief();
    this.maskHeartThief();
    this.lendStaff();
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.cutDownTime < 0) return;
    this.cutDownTime += dt;
    if (this.cutDownTime < HOLDS_OUT) return;
    this.cutDownTime = JUST_UNMASKED;
    showOnly(this.part('飞贼'), '真身');
    this.PlaySound('飞贼');
  }

  /** One beat of the golden thief's wings. */
  ChangeJSFZ(): void {
    const thief = this.part('金色飞贼');
    showOnly(thief, thief.child('扬翅').active ? '落翅' : '扬翅');
  }

  private hangFlyingThief(): void {
    const thief = this.part('飞贼');
    const owl = thief.child('标本');
    const letGo = (): void => {
      this.cutDownTime = FREE;
    };
    const prop = this.prop(thief, {
      pressed: () => {
        if (!owl.active) return;
        this.cutDownTime = 0;
        console.log('按住飞贼');
        this.Shake(owl);
      },
      tap: () => {
        if (!owl.active && this.cutDownTime !== JUST_UNMASKED) {
          prop.disable();
          this.OnAnswer(thief);
        }
        letGo();
      },
      missed: letGo,
    });
  }

  private maskHeartThief(): void {
    const [thief, mask] = [this.part('偷心贼'), this.part('明星口罩')];
    const release = (pulledDown: boolean) => (): void => {
      if (!mask.active) {
        this.OnAnswer(thief);
        prop.disable();
      } else if (pulledDown) {
        mask.active = false;
        showOnly(this.part('女粉丝'), '着迷');
        this.PlaySound('你是我的神');
      } else mask.run(beckon(0, -50));
    };
    const prop = this.prop(thief, { swipe: { way: 'down', over: 30, do: release(true) }, missed: release(false) });
  }

  private lendStaff(): void {
    const [staff, hand, spell, chest] = [this.part('法杖'), this.part('法杖点'), this.part('光效'), this.part('箱子')];
    const shine = (on: boolean) => (): void => {
      staff.child('光').active = on;
    };
    const cast = (): void => {
      staff.setPosition(hand.x, hand.y);
      showOnly(this.part('牌子'), '有');
      this.PlaySound('阿瓦达索命');
      spell.active = true;
      spell.run(
        sequence(
          wait(1.2),
          moveTo(0.5, chest.x, chest.y),
          call(() => this.openChest()),
        ),
      );
    };
    this.prop(staff, {
      drag: true,
      pressed: shine(true),
      drop: { on: hand, within: 80, onScreen: true, do: cast },
      missed: shine(false),
      back: true,
    });
  }

  private openChest(): void {
    const thief = this.part('金色飞贼');
    const buzz = (): void => void this.PlaySound('金色飞贼');
    showOnly(this.part('箱子'), '开');
    this.PlaySound_Other('箱子打开');
    buzz();
    this.part('光效').active = false;
    thief.active = true;
    thief.run(forever(sequence(...PERCHES.flatMap(([x, y]) => [wait(0.5), moveTo(1, x, y), call(buzz)]))));
    this.schedule(this.ChangeJSFZ, 0.1);
    thief.once('found', () => {
      thief.stop();
      this.unschedule(this.ChangeJSFZ);
    });
  }
}
