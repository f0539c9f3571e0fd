import { call, forever, type Node, sequence, turnTo, wait } from '#engine';
import type { ViewportOptions } from '#script/view/base/PictureViewport.ts';
import { playOnce } from '#script/view/base/playOnce.ts';
import { ValuedPickScene } from '#script/view/kinds/PrefixItemScene/ValuedPickScene.ts';
import { cries, DEBT, entries, NEWS, PICKS } from './data.ts';

const CLUB = '高尔夫球杆移动';
/** The frames of one blink. */
const BLINK = ['2', '3', '2', '1'];

/** The boss has no money for her wages, he says. Ten things of his pay them exactly; four more are worth next to nothing. */
export class Level_285 extends ValuedPickScene {
  override view: ViewportOptions = { minImageScale: 0.5, maxImageScale: 2 };
  protected override mSelectObj = entries;
  protected override sign = -1 as const;
  /** The boss has lost his wig. */
  isNoJiaFa = false;

  protected override taps = {
    音响: () => this.remove('音响'),
    盖子: (lid: Node) => {
      this.disable(lid);
      lid.run(turnTo(1, -90));
      this.appear('点击钙奶');
    },
    电视开: (set: Node) => {
      this.disable(set);
      this.appear('电视打开', 'content2/点击电视');
      this.PlaySound(NEWS);
    },
    打火机显示: (cover: Node) => this.uncover(cover, 'content2/打火机'),
    老赖杯显示: (cover: Node) => this.uncover(cover, 'content2/老赖杯'),
    破洞纸: (paper: Node) => this.swap([paper], ['content2/点击名单']),
    开关: (button: Node) => this.switchOff(button),
    钻石: () => this.remove('content2/黑屏'),
  };

  protected override onEvent(): void {
    this.tapItems([...this.content.children, ...this.part('content2').children]);
    this.dragItem(CLUB, {
      pressed: () => this.raiseClub(),
      on: {
        画破: (hole) => this.smash(hole, ['点击钱'], ['画']),
        破洞: (hole) => this.smash(hole, ['点击破洞纸']),
        点击赖总: (boss) => this.hitBoss(boss),
        点击小三: (mistress) => {
          this.strike(mistress, '敲击音效');
          this.onPlayShowDialog(cries.小三, false);
        },
      },
    });
  }
  protected override startGame(): void {
    this.openAccount(DEBT, 'wupingBox');
  }

  protected override speaker(role: number, talking: boolean): [string, string] {
    if (role === 3) return ['点击妇女', 'daiji_shuohua'];
    if (role === 2) return ['点击小三', talking ? 'shuohua' : 'beizou_shuohua'];
    if (this.isNoJiaFa) return ['点击赖总', talking ? 'tutou_shuohua' : 'chiteng_shuohua_tutou'];
    return ['点击赖总', talking ? 'shuohua' : 'chiteng_shuohua'];
  }
  protected override picked(): void {
    if (this.mSelectNum < PICKS) return;
    if (this.mNum === 0) this.win(2);
    else this.restart(2);
  }

  /** In the dark only eyes are seen, and what glitters. */
  private switchOff(button: Node): void {
    this.PlaySound('开关');
    this.disable(button);
    this.appear('content2/黑屏', 'content2/点击钻石');
    for (const eyes of this.part('content2/黑屏').children) {
      const steps = BLINK.flatMap((frame) => [wait(0.1), call(() => this.setState(eyes, frame))]);
      if (eyes.name.includes('眼睛')) eyes.run(forever(sequence(...steps, wait(1))));
    }
  }

  private raiseClub(): void {
    this.part(CLUB).scaleX = 1;
    this.setState(CLUB, 'logo2');
    this.playClip(CLUB, 'daiji');
  }
  protected override onHomeing(club: Node): void {
    super.onHomeing(club);
    club.scaleX = 1;
    this.setState(club, 'logo1');
  }
  private strike(target: Node, sound: string): void {
    const [club, stand] = [this.part(CLUB), target.child('pos')];
    club.setWorldPosition(stand.toWorld());
    club.scaleX = stand.scaleX;
    playOnce(this.doll(club), 'da', () => this.onHomeing(club));
    this.PlaySound(sound);
  }
  private smash(hole: Node, found: string[], gone: string[] = []): void {
    this.strike(hole, '锤子砸沙发和砸画');
    this.spent.add(hole);
    this.swap(gone, [hole, ...found]);
  }
  private hitBoss(boss: Node): void {
    this.strike(boss, '敲击音效');
    if (this.isNoJiaFa) {
      this.onPlayShowDialog(cries.赖总, false);
      return;
    }
    this.isNoJiaFa = true;
    this.playClip(boss, 'daiji_tutou');
    this.remove('吊牌');
    this.onShowItem('点击假发');
  }
}
