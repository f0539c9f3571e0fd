/*
 * Runs the tomb level: begin() wires each thing in the bag to its targets, and the handlers play
 * timed scenes that end in a changed state or an ending. Three facts decide everything: whether
 * the ghost is bound (prisoner.isKun), whether the lock is broken and whether the lid is open. Lid
 * and lock may be opened in either order; whichever comes second with the ghost bound wins.
 * Opening the lid unbound, tapping the talisman after an unbound lock-breaking, or lighting the
 * explosive restarts the level.
 */
import { fadeTo, game, hide, moveBy, type Node, type Vec2 } from '#engine';
import { BagAdventure } from '#script/view/kinds/Adventure/BagAdventure.ts';
import { cycle } from '#script/view/kinds/StoryScene/effects.ts';
import { type Line, lines } from './data.ts';
import { Prisoner } from './Prisoner.ts';
import { Rat } from './Rat.ts';
import { Tools } from './Tools.ts';

/** A tomb. The one who begs to be let out is the ghost; the one to rescue lies in the coffin. */
export class Level_283 extends BagAdventure<Line> {
  override readonly voiced = lines;
  /**
   * Shared with Rat and Tools, so that all of them act on the same prisoner.
   */
  private readonly prisoner = new Prisoner(this);
  /** The lock is broken; the lid is open; cinnabar lies on it. */
  private isOpenSuo = false;
  private isOpenGai = false;
  private isZhusha = false;

  protected override begin(): void {
    const { prisoner } = this;
    const rat = new Rat(this, prisoner);
    const tools = new Tools(this, prisoner);
    // Given to the three tools that have two targets each; the other things here have one.
    const again = { again: true };
    this.onTap('妹子', () => this.onClickMeizi());
    this.onTap('门锁', () => prisoner.meiziShuo('想想办法帮我打开'));
    this.use('苍蝇拍', ['妹子脸', '老鼠'], ({ name }) => (name === '老鼠' ? rat.swat() : this.swatHer()), again);
    this.use('铲子', ['沙堆', '老鼠'], (on) => (on.name === '老鼠' ? rat.dodge() : tools.dig(on)), again);
    this.use('十字镐', ['门锁', '棺材盖'], (on) => (on.name === '门锁' ? this.breakLock(on) : this.pry(on)), again);
    this.use('朱砂', ['棺材盖'], (lid) => this.mark(lid));
    this.use('卫生纸', ['妹子'], () => prisoner.bind());
    this.use('炸药', ['门'], () => this.layCharge());
    tools.wire();

    this.scheduleOnce(() => this.bag.hold('苍蝇拍'));
    cycle(this, '烛台', 0.2);
    this.onClickMeizi();
    this.schedule(this.onGuancaiVibrate, 3);
    this.music('古墓逃脱bgm');
  }
  private onClickMeizi(): void {
    if (!this.isOpenSuo) this.prisoner.meiziShuo('救我出去');
  }
  /**
   * The swatter does nothing to her once she is bound or the lock is broken.
   */
  private swatHer(): void {
    if (!this.prisoner.isKun && !this.isOpenSuo) this.prisoner.swat();
  }
  /** The pickaxe comes down at each of these times. */
  private hew(on: Node, times: readonly number[], sound: string, { x, y }: Vec2): void {
    const blow = (): void => {
      // A clone is used up for each blow, so the original stays for the next.
      this.puff(on.addChild(this.part('qiaoda').clone()).setPosition(x, y), 0.2);
      this.PlaySound(sound);
    };
    this.takeOut('十字镐');
    on.child('十字镐').active = true;
    this.timeline(times.map((at) => [at, blow]));
  }
  private restPickaxe(on: Node): void {
    this.remove(on.child('十字镐'));
    this.bag.hold('十字镐');
  }

  // ---- The coffin

  private onGuancaiVibrate(): void {
    if (this.isOpenGai) return;
    // Rest positions are taken afresh for each shake. A shake lasts about 0.4 seconds and the next
    // starts after 3, so they are not read in mid-jitter.
    const rests = this.parts(['棺材', '棺材盖']).map((node) => ({ node, x: node.x, y: node.y }));
    let away = false;
    const jitter = (): void => {
      away = !away;
      // Every second call returns to the exact rest position, which keeps the shifts from adding
      // up. A random value of 0.5 gives no shift at all.
      const [dx, dy] = away ? [game.random() * 6 - 3, game.random() * 4 - 2] : [0, 0];
      // The lid can open during a shake; without this test the jitter would pull it back from its
      // slide.
      if (!this.isOpenGai) for (const { node, x, y } of rests) node.setPosition(x + dx, y + dy);
    };
    this.PlaySound('棺材抖动');
    jitter();
    this.schedule(jitter, 0.02, 20);
  }
  private mark(lid: Node): void {
    this.takeOut('朱砂');
    this.puff(lid.child('青烟'));
    this.timeline([
      [1.5, () => this.hide(lid.child('盖1'))],
      [1.5, () => this.show(lid.child('盖2'))],
      [1.5, () => (this.isZhusha = true)],
      [1.5, () => this.unlock()],
    ]);
  }
  /**
   * Cinnabar is looked up at 1 second for the hint and at 1.7 for the outcome. Without it the lid
   * stays put and unlock() lets play go on; with it, openLid() leads to checkOut() or foundOut().
   */
  private pry(lid: Node): void {
    this.hew(lid, [0.7, 1.4], '撬棺材', { x: 70, y: -40 });
    this.timeline([
      [1, () => this.isZhusha || this.flash('tips1')],
      [1.7, () => this.restPickaxe(lid)],
      [1.7, () => (this.isZhusha ? this.openLid(lid) : this.unlock())],
    ]);
  }
  private openLid(lid: Node): void {
    this.remove('棺材/透视手');
    this.part('棺材/女孩子').active = true;
    lid.height = 0;
    this.isOpenGai = true;
    // This is the winning case, so input is sealed now and not when checkOut() runs 1.2 seconds
    // later. breakLock() does the same for the other order.
    if (this.prisoner.isKun && this.isOpenSuo) this.seal();
    this.PlaySound('棺材被打开');
    lid.run(moveBy(1, -150, 60), fadeTo(0.2, 0), hide());
    // The wait equals the lid's 1 second slide plus its 0.2 second fade.
    this.scheduleOnce(() => (this.prisoner.isKun ? this.checkOut() : this.foundOut()), 1.2);
  }

  // ---- The door

  private breakLock(lock: Node): void {
    this.hew(lock, [0.7, 1.4, 2.1], '砸锁', { x: 0, y: 0 });
    lock.width = 0;
    if (this.prisoner.isKun && this.isOpenGai) this.seal();
    // isOpenSuo must be set before the last step, because checkOut() reads it to tell a win from a
    // half-opened tomb.
    this.timeline([
      [2.5, () => this.restPickaxe(lock)],
      [2.5, () => this.remove(lock.child('锁'))],
      [2.5, () => (lock.child('开').active = true)],
      [2.5, () => this.hide(this.prisoner.isKun ? '符咒' : '符咒/透视符咒')],
      [2.5, () => this.prisoner.isKun || this.show('符咒/透视符咒x')],
      [2.8, () => this.hide(lock)],
      [3, () => (this.isOpenSuo = true)],
      [3, () => (this.prisoner.isKun ? this.checkOut() : this.tempt())],
    ]);
  }
  /**
   * Reached only if the lock breaks while she is unbound. The talisman's tap is wired here and
   * stays wired, so binding her afterwards does not stop it from ending the level.
   */
  private tempt(): void {
    this.unlock();
    this.prisoner.coax();
    this.onTap('符咒', () => this.onHahaha());
  }
  private layCharge(): void {
    this.bag.hold('炸药', false);
    this.part('炸药').active = true;
    // The candlestick can be dragged only from now on, since it needs the explosive as its target.
    this.drag('烛台', { on: ['炸药'], do: () => this.blowUp() });
  }

  // ---- How it ends

  /** The ghost is bound, and the lock or the lid has opened. */
  private checkOut(): void {
    this.unlock();
    // Lock broken but lid still shut: play goes on until the coffin is opened.
    if (!this.isOpenGai) return;
    if (this.isOpenSuo) {
      this.win();
      return;
    }
    // Lid open but lock still whole: the girl calls at once, and again at each tap.
    const call = (): void => this.speak('棺材/女孩子', '救救我');
    call();
    this.onTap('棺材/女孩子', call);
  }
  private foundOut(): void {
    this.seal();
    this.prisoner.rise();
    this.prisoner.unmask('被你发现了');
    this.scheduleOnce(() => this.restart(), 2);
  }
  private onHahaha(): void {
    this.seal();
    this.hide('符咒', 0.5);
    this.timeline([
      [1, () => this.prisoner.unmask('xxx')],
      [1, () => this.PlaySound('女鬼笑')],
      [3, () => this.restart()],
    ]);
  }
  private blowUp(): void {
    this.seal();
    this.puff('炸药/引线');
    this.timeline([
      [0, () => this.PlaySound('引线燃烧')],
      [0.5, () => this.PlaySound('引线燃烧')],
      [1, () => this.pop('爆炸')],
      [1, () => this.PlaySound('炸弹爆炸')],
      [1.5, () => this.show('alertA', 0.5)],
      [2, () => this.remove('爆炸', '炸药')],
      [2, () => this.prisoner.blacken()],
      [2, () => this.hide('alertA')],
      [2.2, () => this.prisoner.meiziShuo('好奇怪的感觉')],
      [4, () => this.restart()],
    ]);
  }
}
