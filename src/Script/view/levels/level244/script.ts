import { backIn, call, moveTo, repeat, Skeleton, scaleTo, sequence, together, wait } from '#engine';
import { closeUp } from '#script/view/base/closeUp.ts';
import { shake } from '#script/view/base/moves.ts';
import { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { box, spend } from '#script/view/kinds/DebtLevel/tools.ts';
import debt from './data.ts';

/** The monk will let the white snake go, for a donation. He has more earthly wishes than that. */
export class Level_244 extends DebtLevel {
  override debt = debt;

  protected override setUp(): void {
    this.pass('吸尘器');
    box(this, '柜子', ['千年灵芝', '聊斋']);
    spend(this, '聊斋', '手机', () => this.openChat());
    spend(this, '唢呐', '许仙', () => this.callSister());
    this.part('飘油洗发水').once('found', () => this.scheduleOnce(this.shine, 2.5));
  }

  /** Ghosts have a chat group of their own. Look who is in it. */
  private openChat(): void {
    const chat = this.part('手机群聊');
    this.swap('手机', '手机群聊');
    this.voice.effect('消息');
    closeUp(this.part('alertTX'), '群聊', () => void this.find(chat));
  }

  /** At the sound of the horn the green snake comes in through the window. */
  private callSister(): void {
    const [husband, sister] = [this.part('许仙').need(Skeleton), this.part('小青')];
    const { x, y, scale } = sister;
    const window = this.part('窗户');
    husband.play('吹唢呐');
    this.voice.effect('喇叭');
    this.timeline([
      [1.2, () => {
        husband.play('站着');
        sister.setPosition(window.x, window.y).scale = scale * 0.3;
        sister.active = true;
        sister.run(together(moveTo(0.5, x, y), scaleTo(0.5, scale)));
      }],
      [1.7, () => this.say('姐姐，俺替你去')],
    ]); // biome-ignore format: a scene
  }

  /** It has been a long time since his head needed any. */
  private shine(): void {
    const light = this.part('法海').child('光头/反光');
    const { x, y } = light;
    const home = call(() => void light.setPosition(x, y));
    light.run(repeat(2, sequence(moveTo(0.5, -x, y), home, wait(0.15))));
    this.voice.effect('光头');
  }

  /** Monks have moved with the times. */
  protected override lose(after: number): void {
    const [snake, cleaner] = [this.part('白娘子'), this.part('吸尘器')];
    const { x, y } = cleaner.parentBox();
    this.timeline([
      [after, () => this.say(debt.closing)],
      [after + 3, () => {
        cleaner.child('吸力').active = true;
        cleaner.run(repeat(5, shake()));
      }],
      [after + 3.5, () => {
        this.voice.effect('收妖');
        snake.run(together(moveTo(1, x, y + 60, backIn), scaleTo(1, 0, 0, backIn)));
      }],
    ]); // biome-ignore format: a scene
    this.restart(after + 4.8);
  }
}
