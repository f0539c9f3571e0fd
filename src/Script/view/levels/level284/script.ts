/*
 * Runs the level: a clock counts down while the wooden door is bashed, and the player slides the
 * lectern, swings the bat, opens the keypad or pulls the bolt. The bolt wins; the right code, a
 * smashed lamp or a refused offer of more time loses. Every ending seals the level first and then
 * plays a timeline, and a sealed level lets no second ending start. `gameTime` drives the bar and
 * the pace of the bashing, while `isRunTime` decides whether it counts at all. Looking at the
 * keypad for the first time is what makes the floor breakable and starts the clues.
 */
import { by, call, fadeTo, game, hide, type Node, type Sprite } from '#engine';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { shake } from '#script/view/base/moves.ts';
import { Slider } from '#script/view/base/Slider.ts';
import { lockUntilPopup } from '#script/view/base/screenLock.ts';
import { Adventure } from '#script/view/kinds/Adventure/Adventure.ts';
import { Clues } from './Clues.ts';
import { type Line, lines } from './data.ts';
import { scraping, slide } from './slide.ts';
import { WoodenDoor } from './WoodenDoor.ts';

export { Level_9_Mimasuo } from './Level_9_Mimasuo.ts';
export { Level_9_Shizhong } from './Level_9_Shizhong.ts';

/** The seconds of a full bar, and its length. */
const FULL = 100;
/**
 * Must equal the length of the filling in the prefab. The marker is placed from the middle of the
 * bar, so it runs from 170 when full to -170 when empty.
 */
const BAR = 340;
/** What the bat can hit, in the order in which that is tried: where it swings, at which angle and from which side. */
const SWINGS: Record<string, readonly [x: number, y: number, angle: number, flip: number]> = {
  地板: [-190, -470, 50, -1],
  灯: [-370, 750, -50, -1],
  铁门: [560, 60, 50, 1],
};

/** A classroom at night. The code of the iron door is a trap: whoever bashes the wooden one only wants to help. */
export class Level_284 extends Adventure<Line> {
  override readonly voiced = lines;
  override hintWaits = 0.5;
  /** The bar of the time that the door still holds, and its marker. */
  jdtV!: Sprite;
  jdtZ!: Node;
  gameTime = 90;

  /**
   * Stays false until `begin` has set everything up, so `update` does not count before that.
   */
  private isRunTime = false;
  /** The keypad has been looked at. */
  private isRunAction = false;
  private readonly door = new WoodenDoor(this);
  private readonly clues = new Clues(this);

  protected override begin(): void {
    this.onTap('女主', () => this.onClickNvzhu());
    this.onTap('铁门', () => this.PlaySound('撞门'));
    this.onTap('密码锁', () => this.onClickMimasuo());
    this.drag('棒球棍', { on: Object.keys(SWINGS), again: true, do: (target) => this.hit(target) });
    this.setJiangtai();
    this.setMensuo();
    this.isRunTime = true;
    this.door.calm();
    this.tickDeng(0);
    this.music('恐怖教室bgm1');
  }
  private onClickNvzhu(): void {
    this.speak('女主', '我好怕能带我离开嘛');
    this.mime('女主', 'shuohua', 1.6, 'chandou');
  }
  /**
   * Switches the lamp and sets its own next call after a random wait, so the flicker has no steady
   * beat.
   */
  private tickDeng(state: number): void {
    this.setState('灯', state);
    this.scheduleOnce(() => this.tickDeng(1 - state), game.random());
  }

  // ---- The time that the door holds

  override update(dt: number): void {
    if (!this.isRunTime || this.isstop || this.hasEnded) return;
    this.gameTime -= dt;
    const share = Math.max(0, this.gameTime / FULL);
    this.jdtV.fill = Math.min(1, share);
    this.jdtZ.x = BAR * (share - 0.5);
    // After an ending has begun the bar still sinks, but it can neither end the level again nor
    // speed up the door.
    if (this.sealed) return;
    if (this.gameTime < 0) this.TimeEnd();
    // `isKuai` makes this happen once. Without it each frame below 15 seconds would bash the door
    // again.
    if (this.door.isKuai || this.gameTime >= 15) return;
    this.door.hurry();
    this.flash('tips3');
  }
  override TimeEnd(): void {
    this.isRunTime = false;
    // Locking can make a finger let go of the bolt and so win at the last moment, which is why
    // `sealed` is asked only after it.
    this.locked = true;
    lockUntilPopup(this);
    if (this.sealed) return; // a finger had to let go, and that has opened the bolt
    const sureFunc = (): void => {
      this.gameTime = FULL;
      this.isRunTime = true;
      this.door.calm();
      this.unlock();
    };
    PopupMag.instance.open(GameResourcesPath.gameconfirm, {
      seconds: FULL,
      sureFunc,
      cancelFunc: () => this.onLose(),
    });
  }
  /**
   * Never fills beyond the bar: 14 seconds become 74, but 70 become 100. Calming also resets
   * `isKuai`, so the door can be hurried again when time gets short once more.
   */
  override VideoCallBack(): void {
    this.gameTime = Math.min(FULL, this.gameTime + 60);
    this.door.calm();
  }
  /** Pushed against the door it gains time, once and for nobody who has bought the answer, and is in the way of the bolt. */
  private setJiangtai(): void {
    const bolt = this.part('门锁/门栓');
    // Read before the lectern can move, since `snapped` sets the width to 0 and needs this value
    // to give it back.
    const { width } = bolt;
    const gain = (): void => {
      if (this.isAdd) return;
      this.isAdd = true;
      this.gameTime += 10;
      this.flash('tips2');
    };
    const snapped = (atDoor: boolean): void => {
      bolt.width = atDoor ? 0 : width;
      if (atDoor) this.scheduleOnce(gain, 0.1);
    };
    slide(this, '讲台', ['jt2', 'jt1'], scraping(this, '拖动讲台'), { snapped, freezes: true });
  }

  // ---- The bat and the keypad

  private hit(target: Node): void {
    const { name } = target;
    // Before the keypad has been looked at the floor does not break, and the bat is not even
    // swung.
    if (name === '地板' && !this.isRunAction) return;
    if (name === '铁门') this.flash('tips1');
    // Stops the clock before the swing, so that time cannot run out while the bat is in the air.
    if (name === '灯') this.isRunTime = false;
    this.runBangqiugun(name, () => {
      if (name === '地板') this.clues.breakFloor(target);
      if (name !== '灯') return;
      this.remove(target);
      this.PlaySound('打破灯泡');
      this.onLose();
    });
  }
  /**
   * Hides the bat that lies there and plays a second one at the target. `then` runs when the blow
   * has landed and the screen is free again; the swinging bat fades afterwards, and only then does
   * the other return.
   */
  private runBangqiugun(target: string, then: () => void): void {
    const [x, y, angle, flip] = SWINGS[target] ?? [0, 0, 0, 1];
    const [bat, swing] = this.parts(['棒球棍', 'bangqiugunA']) as [Node, Node];
    this.locked = true;
    bat.active = false;
    swing.setPosition(x, y).active = true;
    swing.angle = angle;
    swing.opacity = 255;
    swing.child('棒球棍').scaleX = flip;
    this.actOnce(swing, 'newAnimation', () => {
      this.unlock();
      then();
      swing.run(
        by(0.1, { angle: 50 * flip }),
        fadeTo(0.2, 0),
        call(() => (bat.active = true)),
        hide(),
      );
    });
  }
  private onClickMimasuo(): void {
    const keypad = this.part('alertMimasuo');
    this.show(keypad);
    this.part('显示屏').active = true;
    // What follows is done once. The listeners stay on the keypad, so adding them at each opening
    // would play every sound several times.
    if (this.isRunAction) return;
    this.isRunAction = true;
    this.hide('密码锁/闪光');
    this.clues.onRunAction();
    keypad.on('sound', (name: string) => this.PlaySound(name));
    // Each closing sends the axe a second later, but `splinter` ignores it once the door is broken
    // or open.
    keypad.on('closemms', () => this.scheduleOnce(() => this.door.splinter(), 1));
    // The code being right is what loses the level.
    keypad.on('success', () => {
      this.onLose2();
      this.PlaySound('验证成功');
    });
  }

  // ---- How it ends

  /** The bolt is rusty: it gives way after a second. */
  private setMensuo(): void {
    const node = this.part('门锁/门栓');
    const bolt: Slider = node.add(Slider, {
      range: [0, 50],
      stuckFor: 1,
      when: () => !this.busy,
      pressed: () => this.strain(node.child('图')),
      // Of a way of 50, more than 30 is enough; 30 or less slides back within 0.2 seconds.
      released: (far: number) => (far > 30 ? this.letHimIn() : bolt.slideTo(0, 0.2)),
    });
  }
  /**
   * Shakes the picture inside the bolt, not the node that the slider moves. It is stopped and put
   * back to the middle first, because a shake that was cut short could leave it off centre.
   */
  private strain(picture: Node): void {
    picture.stop();
    picture.setPosition(0, 0).run(shake(1 / 9, 3));
  }
  private letHimIn(): void {
    if (this.sealed) return;
    this.seal();
    this.PlaySound('门栓打开');
    this.hide('门锁');
    // Ends the bashing before the door is hidden, so no blow sounds while the doctor comes in. The
    // times below all count from this moment, not from the step before.
    this.door.quiet();
    this.timeline([
      [0.5, () => this.hide('木门/门')],
      [0.5, () => this.show('木门/门开')],
      [1, () => this.hide('影子')],
      [1, () => this.show('医生')],
      [1.5, () => this.mime('医生', 'shuohua', 1.5, 'daiji')],
      [1.5, () => this.speak('医生', '你该吃药了')],
      [3, () => this.win()],
    ]);
  }
  /**
   * The ghost is made invisible first, so that the dark screen stands alone at 0.5 seconds and she
   * fades in from 2 to 3, just before the restart.
   */
  private onLose(): void {
    if (this.sealed) return;
    this.seal();
    const girl = this.part('alertGhost/女鬼');
    girl.opacity = 0;
    this.timeline([
      [0.5, () => this.show('alertGhost', 1)],
      [1.5, () => this.PlaySound('女鬼出现')],
      [2, () => girl.run(fadeTo(1, 255))],
      [3, () => this.restart()],
    ]);
  }
  /**
   * The ending of the iron door. Unlike `onLose` it does not fade the ghost in: she stands in the
   * doorway, then fills the screen in two steps, and at the second she speaks.
   */
  private onLose2(): void {
    if (this.sealed) return;
    this.seal();
    this.timeline([
      [0.5, () => this.hide(['铁门/门', '密码锁'])],
      [0.5, () => this.show('铁门/开')],
      [1, () => this.show('alertGhost2', 1)],
      [1, () => this.PlaySound('女鬼出现')],
      [2, () => this.show('alertGhost', 1)],
      [2, () => (this.part('alertGhost/speak').active = true)],
      [2, () => this.PlaySound('你是不是开错门了')],
      [3, () => this.restart()],
    ]);
  }
}
