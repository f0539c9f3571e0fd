/*
 * Runs the search: taps, drags and swipes switch hidden things on and their covers off. `setUp`
 * wires every chain once, and from then on the `active` flags are the main state: an open door
 * marks a drawer as used, and a visible hoard marks the pipe's work as done. The treasures in the
 * left cabinet are separate nodes, so whatever moves the cabinet must move them too.
 */
import { call, distance, hide, type Node, scaleTo, to, turnTo } from '#engine';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import type { VoiceOptions } from '#script/view/base/LevelVoice.ts';
import { lock } from '#script/view/base/screenLock.ts';
import { Level_52 } from '#script/view/kinds/FindPicture/variants.ts';
import { CABINET, PADLOCK } from './data.ts';

/** What lies behind each door of the two cabinets. */
const BEHIND: Record<string, string> = { 左柜子打开: '烟袋', 右柜子打开: '尚方宝剑', 地契: '地契', 钥匙: '钥匙' };
/** How close two things must come, on the screen. */
const NEAR = 80;

/** The house of the poorest official in the land is searched. Nearly everything is behind something. */
export class Level_186 extends Level_52 {
  override clock: ClockOptions = { unit: '', seconds: 200, cost: 0 };
  override speech: VoiceOptions = { overlap: true };

  protected override setUp(): void {
    this.ignoreTaps('牌匾', '对联', '椅子背', '桌子', '右柜子列表');
    for (const name of ['地契', '尚方宝剑', '夜明珠', '颜如玉', '账本']) this.button(name, (it) => this.OnAnswer(it));
    this.button('地道盖子', (lid) => {
      this.PlaySound('敲击');
      this.Shake(lid);
    });
    this.button('龇牙', (face) => this.grin(face), true);
    this.button('绝世名作', (painting) => this.unhook(painting), true);
    this.shutDoors('左柜子', this.part('左柜子'));
    this.shutDoors('右柜子', this.part('右柜子列表'));
    this.hangPadlock(this.part('锁'), this.part('钥匙'));
    this.shelveBook(this.part('书架上的书'), this.part('颜如玉'));
    this.hidePipe(this.part('烟袋'), this.part('地道盖子'));
    this.windMechanism();
  }

  /**
   * The doors are not tapped themselves: the cabinet takes the tap and the finger's place picks
   * the door. A tap on the middle left row finds the door 地契, and 0.1 later both that door and the
   * deed appear.
   */
  private shutDoors(cabinet: string, doors: Node): void {
    this.button(cabinet, (_, finger) => {
      const door = doors.children.find((part) => this.CheckInRect(finger, part));
      const content = door && BEHIND[door.name];
      // The row behind the padlock has no entry in `BEHIND`, so a tap does nothing there. A door
      // that is already open returns here as well, or it would bring back a treasure already
      // taken.
      if (!content || door.active) return;
      this.scheduleOnce(() => void (door.active = this.part(content).active = true), 0.1);
    });
  }

  private hangPadlock(padlock: Node, key: Node): void {
    this.button('锁', () => {
      this.PlaySound('点击锁');
      // Going back to the fixed place first keeps quick taps from shifting the padlock when one
      // shake interrupts another.
      this.Shake(padlock.setPosition(...PADLOCK));
    });
    const unlock = (): void => {
      padlock.active = key.active = false;
      // This 锁 is the open door inside the list, not the padlock of the same name.
      this.part('右柜子列表').child('锁').active = this.part('账本').active = true;
      this.PlaySound('开锁');
    };
    this.prop(key, { drag: true, drop: { on: padlock, within: NEAR, onScreen: true, do: unlock }, back: true });
  }

  private shelveBook(book: Node, beauty: Node): void {
    // The book has no drop target, so letting go ends up here. It starts right on top of the
    // beauty, at distance 0; up to 80 it just returns, and beyond that it vanishes and she
    // appears.
    const letGo = (): void => {
      if (distance(book.toWorld(), beauty.toWorld()) <= NEAR) return;
      beauty.active = true;
      book.active = false;
    };
    this.prop(book, { drag: true, missed: letGo, back: true });
  }

  private grin(face: Node): void {
    face.child('嘴').child('抿嘴').active = false;
    this.PlaySound('奸笑');
    this.scheduleOnce(() => void (this.part('大金牙').active = true), 0.1);
  }

  /**
   * The painting counts as an answer at the first tap, and only then can it be swiped up to free
   * the rabbit.
   */
  private unhook(painting: Node): void {
    this.OnAnswer(painting);
    // Taken by position, so the first three children must stay in this order in the prefab.
    const [canvas, scroll, corner] = painting.children as [Node, Node, Node];
    corner.child('上滑').active = true;
    const rollUp = (): void => {
      prop.disable();
      this.part('兔首').active = canvas.child('卷轴').active = true;
      corner.active = false;
      // The canvas is anchored at its top, so shrinking its height to 0 draws it upwards. The
      // closed scroll appears before the canvas is hidden, which leaves no empty moment.
      canvas.run(
        scaleTo(0.5, 1, 0),
        call(() => void (scroll.active = true)),
        hide(),
      );
    };
    const prop = this.prop(painting, { swipe: { way: 'up', over: 30, do: rollUp } });
  }

  /** It is a treasure itself, and as good as a crowbar. */
  private hidePipe(pipe: Node, lid: Node): void {
    const [stem, ring, hoard] = [pipe.child('烟杆'), pipe.child('Circle'), this.part('小金库')];
    const putBack = (): void => {
      prop.goHome();
      // The pipe's home was noted before any slide; without this it would return to -566 while the
      // cabinet stands at -1135.
      pipe.x = this.part('左柜子').x; // which may have slid meanwhile
      ring.scale = 1;
    };
    const heave = (far: number): void => {
      lid.x += far;
      this.PlaySound('撬开');
    };
    const gives = call(() => {
      hoard.active = true;
      heave(100);
    });
    const opens = call(() => {
      putBack();
      // Undoes the mirroring done in `pry`, so the pipe looks and turns as before.
      stem.setScale(1).x = -125;
      hoard.child('金光').active = true;
      heave(200);
    });
    // The four turns of 0.5 add up to the 2 for which the screen is locked; change them together.
    // The hoard appears after the second turn, and the lid moves by 100 and then by 200.
    const pry = (): void => {
      pipe.setPosition(-125, -875);
      lock(this, 2);
      // Mirroring and moving the anchor from -125 to 125 keeps the stem in the same span but makes
      // it pivot at its right end. That end lies at x 0, which is 30 past the lid's left edge at
      // -30.
      stem.setScale(-1, 1).x = 125;
      stem.run(turnTo(0.5, -40), turnTo(0.5, 30), gives, turnTo(0.5, -40), turnTo(0.5, 0), opens);
    };
    const prop = this.prop(pipe, {
      drag: true,
      pressed: () => void (ring.scale = 0),
      // A plain tap takes the pipe as a find, after the ring that was shrunk on pressing has been
      // restored.
      tap: () => {
        putBack();
        this.OnAnswer(pipe);
      },
      drop: { on: lid, within: NEAR, onScreen: true, when: () => !hoard.active, again: true, do: pry },
      missed: putBack,
    });
  }

  private windMechanism(): void {
    let turns = 0;
    const house = this.part('黄金屋');
    const turn = (): void => {
      turns++;
      this.PlaySound('扭动机关');
      this.part('墙壁机关')
        .child('转盘')
        .run(turnTo(0.4, -60 * turns));
      // The first swipe only turns the dial to -60. The second brings it to -120, ends the swiping
      // and starts the slide 1.6 later.
      if (turns < 2) return;
      prop.disable();
      this.scheduleOnce(() => {
        this.slideCabinet(CABINET.aside);
        house.active = true; // a finger that the slide shakes off does not find it
      }, 1.6);
    };
    const prop = this.prop('墙壁机关', { swipe: { way: 'right', over: 30, do: turn } });
    // Finding the house sends the cabinet back to its old place, with its things.
    house.once('found', () => this.slideCabinet(CABINET.x));
  }

  /** What lies in it goes along. */
  private slideCabinet(x: number): void {
    // Lasts as long as the slide, so nothing can be dragged while it is moving.
    lock(this, 2);
    this.part('左柜子').run(to(2, { x }));
    // Things not showing stay at the cabinet's usual x, which is where they are needed once it is
    // back.
    for (const thing of ['地契', '钥匙', '烟袋'].map((name) => this.part(name)))
      if (thing.active) thing.run(to(2, { x }));
    this.PlaySound('柜子移动');
  }
}
