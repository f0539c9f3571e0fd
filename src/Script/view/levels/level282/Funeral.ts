/*
 * Stages the coffin scene as four uses of carried things, each answered by a timed show. Two flags
 * pass results on: rice thrown makes the bell drive the soldiers off, and blood poured lets the
 * sword open the coffin and win. The bell without rice ends in a restart, while the sword without
 * blood only costs time and comes back to hand. After the rice, the blood and a well-timed bell,
 * the timeline gives control back with unlock as its last step.
 */
import {
  call, fadeTo, jumpBy, moveBy, moveTo, type Node, powerIn, scaleTo, together, turnBy, turnTo, type Vec2, wait,
} from '#engine'; // biome-ignore format: a list
import type { Story } from './data.ts';
import { trickle } from './moves.ts';

const SOLDIERS = ['晚上鬼兵1', '晚上鬼兵2'] as const;
const COFFIN = '晚上棺材';
/** Far enough to be off every screen. */
const AWAY = 1400;
/**
 * Pairs of seconds and degrees. The degrees add up to 0, so the coffin ends as straight as it
 * began, after 0.4 s.
 */
const SHUDDER = [[0.05, 1], [0.1, -2], [0.1, 2], [0.1, -2], [0.05, 1]] as const; // biome-ignore format: a table

/** The coffin and the two who carry it: rice, bell, blood and sword, in this order. */
export class Funeral {
  /**
   * Turns true when the soldiers flee and the dog appears; nothing here turns it back.
   */
  isShowGou = false;
  /**
   * Set 2 s into the rice show; ring reads it to choose between rout and provoke.
   */
  private isUseNuomi = false;
  private isGouxue = false;

  constructor(private readonly story: Story) {}

  wire(): void {
    const { story } = this;
    for (const soldier of SOLDIERS) story.onTap(soldier, () => story.PlaySound('鬼兵声音'));
    story.use('糯米', SOLDIERS, () => this.throwRice());
    story.use('铃铛', ['pointNode'], (_, at) => this.ring(at));
    story.use('黑狗血', [COFFIN], (coffin) => this.soak(coffin));
    // The again option lets the sword be tried once more after it has failed on a coffin without
    // blood.
    story.use('桃木剑', [COFFIN], (coffin) => this.pry(coffin), { ghost: null, again: true });
  }

  private throwRice(): void {
    const { story } = this;
    const soldiers = story.parts(SOLDIERS);
    const skit = story.part('nuomiA');
    story.takeOut('糯米');
    skit.active = true;
    story.actOnce(skit, 'dao', () => {
      story.playClip(skit, 'daiji_dao');
      skit.child('糯米2').active = true;
      story.PlaySound('撒糯米');
    });
    story.timeline([
      [1, () => soldiers.map((soldier) => story.puff(soldier.child('青烟')))],
      [1.5, () => story.PlaySound('鬼兵惨叫')],
      [1.5, () => soldiers.map((soldier) => soldier.run(fadeTo(0.5, 100)))],
      [2, () => (this.isUseNuomi = true)],
      [2, () => story.remove(skit)],
      [2, () => story.unlock()],
    ]);
  }

  private ring(at: Vec2): void {
    const { story } = this;
    story.takeOut('铃铛');
    story.part('lingdangA').setWorldPosition(at).active = true;
    story.PlaySound('摇铃声');
    if (this.isUseNuomi) this.rout();
    else this.provoke();
  }
  /** The soldiers flee and drop the coffin. By day that is seen only in what it leaves behind. */
  private rout(): void {
    const { story } = this;
    const shudder = SHUDDER.map(([seconds, degrees]) => turnBy(seconds, degrees));
    const rattle = call(() => story.PlaySound('棺材抖动'));
    // The coffin starts at 1 s and falls for 0.6 s, so the thud and the unlock come at 1.6 s. Its
    // rattle follows 0.5 s later, at 2.1 s, when the player can already act.
    story.timeline([
      [0.5, () => story.remove('lingdangA')],
      [0.5, () => story.parts(SOLDIERS).map((soldier) => this.flee(soldier))],
      [0.5, () => story.parts(['白天家丁1', '白天家丁2']).map((servant) => (servant.x += AWAY))],
      [0.5, () => (story.part('白天轿子').y -= 30)],
      [0.5, () => this.callDog()],
      [1, () => story.part(COFFIN).run(moveBy(0.6, 0, -200, powerIn(3)), wait(0.5), rattle, ...shudder)],
      [1.6, () => story.PlaySound('棺材掉地上')],
      [1.6, () => story.unlock()],
    ]);
  }
  private flee(soldier: Node): void {
    soldier.scaleX = -1;
    soldier.run(moveBy(2, AWAY, 0));
    this.story.actOnce(soldier, 'piao', () => this.story.playClip(soldier, 'daiji_piao'));
  }
  private callDog(): void {
    const { story } = this;
    const bark = (): void => void story.PlaySound('狗叫');
    this.isShowGou = true;
    story.show('晚上狗');
    bark();
    story.onTap('晚上狗', bark, { always: true });
  }
  /** Rung too early. */
  private provoke(): void {
    const { story } = this;
    const soldier = story.part(SOLDIERS[0]);
    // Nothing on this path unseals the story: it leads to panic, which restarts it 2 s after it
    // begins.
    story.seal();
    story.timeline([
      [1.5, () => story.remove('lingdangA')],
      [1.5, () => story.show(soldier)], // he comes by day, too
      [1.5, () => story.actOnce(soldier, 'shenshou', () => this.panic())],
    ]);
  }
  private panic(): void {
    const { story } = this;
    const { x, y } = story.part('pointNode/ncc1');
    story.remove('想要');
    story.setState('宁采臣/样子', '宁采臣');
    story.PlaySound('惊恐');
    story.flash('tips2');
    story.actOnce('宁采臣', 'jingkong', () => story.playClip('宁采臣', 'daiji_jingkong'));
    story.part('宁采臣').run(moveTo(0.5, x, y));
    story.scheduleOnce(() => story.restart(), 2);
  }

  private soak(coffin: Node): void {
    const { story } = this;
    const skit = story.part('heigouxueA');
    story.takeOut('黑狗血');
    skit.setPosition(coffin.x, coffin.y + 50).active = true;
    // Fading in takes 0.2 s and tipping 0.5 s, so the bottle is tilted just as the stream appears
    // at 0.7 s.
    skit.child('黑狗血').run(fadeTo(0.2, 255), turnTo(0.5, 109));
    story.timeline([
      [0.7, () => story.show(skit.child('血倒'))],
      [0.7, () => trickle(story, skit.child('血倒'))],
      [2, () => story.hide([skit, coffin.child('黑气')])],
      [2, () => story.puff(coffin.child('青烟'))],
      [2, () => (this.isGouxue = true)],
      [2, () => story.unlock()],
    ]);
  }
  private pry(coffin: Node): void {
    const { story } = this;
    const sword = story.part('taomujianB');
    story.takeOut('桃木剑');
    sword.setPosition(coffin.x - 30, coffin.y + 20).active = true;
    story.timeline([0, 0.5, 1, 1.5].map((at) => [at, () => story.PlaySound('撬棺材')]));
    story.scheduleOnce(() => story.remove(sword), 2);
    // Without blood, tips1 flashes, the story is locked for 2 s, and the sword returns to the hand
    // as its picture is removed.
    if (this.isGouxue) {
      this.rise(coffin);
      return;
    }
    story.flash('tips1');
    story.lockFor(2);
    story.scheduleOnce(() => story.bag.hold('桃木剑'), 2);
  }
  /** He has found her. He may wish that he had not. */
  private rise(coffin: Node): void {
    const { story } = this;
    const her = coffin.child('聂小倩');
    story.seal();
    // Her clip of 4 s starts at 3.5 s and ends at 7.5 s, when her eyes are shown. She is then
    // moved out of the coffin into content, so that she can grow over the scene to three times her
    // scale. That move would last until 10.5 s; the win comes at 10 s, before it stops.
    story.timeline([
      [2, () => story.PlaySound('棺材被打开')],
      [2, () => coffin.child('棺材盖').run(together(jumpBy(1, 0, -100, 50), turnBy(1, 15)))],
      [2, () => story.remove(coffin.child('mask'))],
      [3, () => story.show(her, 0.5)],
      [3, () => her.run(moveBy(0.5, 0, 100))],
      [3.5, () => story.speak(her, '既然这么喜欢我那就和我融为一体吧', 3)],
      [3.5, () => story.mime(her, 'shuohua_fei', 4, 'daiji_fei')],
      [7.5, () => (her.child('眼睛').active = true)],
      [7.5, () => (story.content.addChildInPlace(her).zIndex = 1)],
      [7.5, () => her.run(together(moveBy(3, -200, -400), scaleTo(3, her.scale * 3)))],
      [10, () => story.win(0)],
    ]);
  }
}
