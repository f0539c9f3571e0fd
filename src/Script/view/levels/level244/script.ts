import { call, moveBy, moveTo, repeat, Skeleton, scaleTo, sequence, together, wait } from '#engine';
import { DebtLevel, type EndOptions } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { box, spend } from '#script/view/kinds/DebtLevel/tools.ts';

/** The monk will let the white snake go, for a donation. He has more earthly wishes than that. */
export class Level_244 extends DebtLevel {
  override finder = '法海';
  override end: EndOptions = { restartsAfter: 4.8 };

  protected override setUp(): void {
    this.ignoreTaps('吸尘器');
    this.button('柜子', box(this, '柜子', ['千年灵芝', '聊斋']));
    this.button('千年灵芝', (fungus) => this.OnAnswer(fungus), true);
    spend(this, '聊斋', ['手机', () => this.openChat()]);
    spend(this, '唢呐', ['许仙', () => this.callSister()]);
    this.part('飘油洗发水').once('found', () => this.scheduleOnce(this.shine, 2.5));
  }

  /** Ghosts have a chat group of their own. Look who is in it. */
  private openChat(): void {
    const page = this.showMask.child('手机群聊');
    this.swap('手机', '手机群聊');
    this.dialogue.speech.quiet();
    this.PlaySound('消息');
    page.active = true;
    page.run(moveTo(0.5, 0, 0.7 * (page.height - this.showMask.height)));
    page.once('touchend', () => {
      page.active = false;
      this.OnAnswer(this.part('手机群聊'));
    });
  }

  /** At the sound of the horn the green snake comes in through the window. */
  private callSister(): void {
    const husband = this.part('许仙').need(Skeleton);
    const horn = husband.node.child('吹唢呐');
    const [window, clue] = [this.part('窗户'), this.part('小青')];
    const sister = window.child('小青');
    const words = sister.child('话');
    clue.once('found', () => (sister.active = false));
    this.timeline([
      [0, () => {
        this.PlaySound('喇叭');
        husband.play('吹', 0);
        horn.active = true;
        horn.run(repeat(3, sequence(scaleTo(0.3, 1.1), scaleTo(0.6, 0.9), scaleTo(0.3, 1))));
      }],
      [3.6, () => {
        husband.play('daiji', 0);
        horn.active = false;
        sister.active = true;
        sister.run(together(moveTo(0.5, clue.x - window.x, clue.y - window.y), scaleTo(0.5, 1)));
      }],
      [4.1, () => {
        words.active = clue.active = true;
        this.PlaySound('姐姐，俺替你去');
      }],
      [5.4, () => (words.active = false)],
    ]); // biome-ignore format: a scene
  }

  /** It has been a long time since his head needed any. */
  private shine(): void {
    const light = this.part('法海').child('光头/反光');
    const { x, y } = light;
    const home = call(() => void light.setPosition(x, y));
    light.run(repeat(2, sequence(moveTo(0.5, -x, y), home, wait(0.15))));
    this.PlaySound_Other('光头');
  }

  /** Monks have moved with the times. */
  protected override lose(after: number): void {
    super.lose(after);
    const cleaner = this.part('吸尘器');
    this.timeline([
      [after + 3, () => {
        cleaner.need(Skeleton).play('xi', 0);
        cleaner.child('吸力').active = true;
      }],
      [after + 3.5, () => {
        this.PlaySound('收妖');
        this.part('白娘子').run(together(moveBy(1, 250, 220), scaleTo(1, 0)));
      }],
    ]); // biome-ignore format: a scene
  }
}
