/*
 * Sets up a room in which stacks of money are dragged from one heap into hiding places, or spent
 * on a game, a live stream and a masseur. setUp binds the touches and the carried tools, while
 * hoards tells the heap how much each place holds, when it is open and what to show once money
 * lands. Tools record their work in the shared `broken` set, and the places read that set or the
 * active state of a picture when asked whether they are open. inspect finally turns the amounts in
 * the pile into entries of `done`.
 */
import { call, fadeTo, hide, moveBy, type Node, repeat, sequence, turnTo, wait } from '#engine';
import { fadeIn, fadeOut, showOnly } from '#script/view/base/moves.ts';
import { Cover } from '#script/view/kinds/TidyUp/Cover.ts';
import type { Draws } from '#script/view/kinds/TidyUp/chores.ts';
import type { Hoard, Hoards } from '#script/view/kinds/TidyUp/pile/Pile.ts';
import { PileLevel } from '#script/view/kinds/TidyUp/pile/PileLevel.ts';
import type { Place } from '#script/view/kinds/TidyUp/RoomLevel.ts';
import { chores, MASSEUR, SPENDS, thanks } from './data.ts';

const STREAM = '席梦思/直播打赏';

/** Fifteen stacks that his wife knows nothing of. What he cannot hide he must spend. */
export class Level_266 extends PileLevel<keyof typeof chores> {
  /** The close-ups of the advert, the game and the live stream. */
  otherView!: Node;

  override readonly chores = chores;
  override draws: Draws<keyof typeof chores> = { last: '没有完成目标' };
  override entrance: PileLevel['entrance'] = { from: { x: 0, y: -1600 }, to: { x: 0, y: -500 }, picture: 180 };

  protected override setUp(): void {
    this.slideMattress();
    this.touched('盲人按摩', () => this.lookAt(this.otherView, '盲人按摩'));
    // A door keeps no flag of its own: isOpen reads the picture that is showing, and the touch
    // asks for the opposite.
    this.touched('冰箱上', () => this.turnDoor('冰箱上', !this.isOpen('冰箱上')));
    this.touched('冰箱下', () => this.turnDoor('冰箱下', !this.isOpen('冰箱下')));
    // The lid's picture is active while the toilet is shut, so its state already answers "open
    // it?": active gives true, and turnLid hides it.
    this.touched('马桶', () => this.turnLid(this.part('马桶/盖').active));
    // Made before the heap, because the place behind the socket asks this same cover whether it is
    // open and seals it later.
    const socket = new Cover(this, '插座', { by: { x: -130, y: 0 }, least: 20 });
    this.heap('钱堆图', '一堆钱', this.hoards(socket), () => this.PlaySound_Other('扣钱'));

    this.carry('锤子', { 墙裂: this.blow('墙裂', () => fadeOut(this.part('墙裂/墙皮'), 0.25)) });
    this.carry('西瓜刀', {
      西瓜: this.cut(
        '西瓜',
        100,
        () => fadeIn(this.part('上面西瓜'), 0.25),
        () => this.isOpen('冰箱上'),
      ),
      拖鞋: this.cut('拖鞋', 50),
      拖鞋1: this.cut('拖鞋1', 50),
      暗格: { when: () => !this.broken.has('暗格'), cooldown: 2, do: (knife) => this.prise(knife) },
    });
    this.carry('上面西瓜', { 西瓜: this.lidOf('西瓜', () => this.shutMelon()) });
    this.carry('羊肉卷', { 马桶: { when: () => !this.broken.has('羊肉卷'), again: true, do: () => this.emptyRoll() } });

    this.part('席梦思/大哥').on('touchend', () => void this.PlaySound('羊笑'), this);
    // Two listeners on one part: each touch opens the close-up, but `once` lets the sound play at
    // the first touch alone.
    this.part(STREAM).on('touchend', () => this.lookAt(this.otherView, '直播打赏'), this);
    this.part(STREAM).once('touchend', () => void this.PlaySound('关注'), this);
  }

  private hoards(socket: Cover): Hoards {
    const { broken } = this;
    // Returns a test, not an answer. `broken` fills up during play, so a value read here would
    // stay false.
    const opened = (name: string) => () => broken.has(name);
    const shows = (name: string) => (count: number) => this.showStack(name, count);
    const slipper = (name: string): Hoard => ({
      holds: 1,
      open: opened(name),
      took: () => this.blend(name, '开', '有钱'),
    });
    // The game and the stream draw on one allowance. Both are counted together against SPENDS, so
    // money put into the game leaves less for the stream.
    const spends = { holds: SPENDS, open: () => this.pile.in('游戏充值', STREAM) < SPENDS };
    const behindSocket = (): void => {
      fadeIn(this.part('插座钱'), 0.25);
      socket.seal(1);
    };
    // The keys are the names that inspect and `spends` use with pile.in, so rename them together.
    // The toilet and the meat roll also look at what is showing, because the player can shut them
    // again.
    return {
      盲人按摩: { holds: 1, took: () => this.callMasseur() },
      西瓜: { holds: 2, open: opened('西瓜'), took: shows('西瓜/开') },
      游戏充值: { ...spends, took: (count) => this.topUp(count), refuses: () => this.showPage('游戏充值', SPENDS) },
      [STREAM]: { ...spends, took: (count) => this.tip(count), refuses: () => this.showPage('直播打赏', 1) },
      插座钱: { holds: 1, open: () => socket.open, took: behindSocket },
      拖鞋: slipper('拖鞋'),
      拖鞋1: slipper('拖鞋1'),
      暗格钱: { holds: 3, open: opened('暗格'), took: (count) => this.fillFloor(count) },
      墙裂: { holds: 5, open: opened('墙裂'), took: shows('墙裂/钱') },
      空调外机: { holds: 2, took: shows('空调外机') },
      马桶: { holds: 1, open: () => !this.part('马桶/盖').active, took: () => this.fillCistern() },
      羊肉卷: { holds: 1, open: () => broken.has('羊肉卷') && this.part('羊肉卷').active, took: () => this.fillRoll() },
      钱床单: this.underMattress(),
    };
  }

  protected override inspect(): void {
    const { done, pile } = this;
    done.墙里藏钱 = pile.in('墙裂');
    done.拖鞋藏钱 = pile.in('拖鞋', '拖鞋1');
    done.空调外机藏钱 = pile.in('空调外机');
    done.没有完成目标 = Number(!this.isAllHidden);
    // Nothing in the outdoor unit ends the method here; one or two stacks go on to show and sound
    // the draught.
    if (!done.空调外机藏钱) return;
    this.part('空调风').active = true;
    this.PlaySound_Other('空调');
  }

  // ---- Spent

  private showPage(page: string, state: number): void {
    showOnly(this.otherView.child(`group/${page}`), state);
    this.lookAt(this.otherView, page);
  }
  /**
   * Counts start at one and pictures at zero: the first payment shows picture 0, the last allowed
   * one SPENDS - 1, and picture SPENDS is left for the refusal.
   */
  private topUp(count: number): void {
    this.showPage('游戏充值', count - 1);
    this.PlaySound('升级');
  }
  /**
   * A count beyond the list of thanks falls back to the first one.
   */
  private tip(count: number): void {
    this.say(this.part(STREAM), thanks[count - 1] ?? thanks[0], 3.5);
  }
  private callMasseur(): void {
    const masseur = this.part('按摩老头');
    const ask = (): void => {
      this.part('盲人按摩').active = false;
      this.say(masseur, MASSEUR, 3);
    };
    fadeIn(masseur, 0.25);
    // The first wait matches the fade-in, so he speaks and the advert goes once he is fully
    // visible. The second lasts as long as his words.
    masseur.run(wait(0.25), call(ask), wait(3), fadeTo(0.25, 0), hide());
  }

  // ---- Hidden

  /** For the knife: it cuts that part open from so far beside it, and flies home. */
  private cut(name: string, beside: number, more = (): void => {}, reached = (): boolean => true): Place {
    const opens = (): void => {
      this.blend(name, '整', '开');
      more();
    };
    // The part is marked before the knife sets off. This makes `when` refuse a second cut during
    // the flight, and a place that asks `broken` counts as open even before its picture changes.
    const slash = (knife: Node): void => {
      this.broken.add(name);
      this.PlaySound_Other('刀');
      knife.run(this.flyTo(name, beside), call(opens), this.flyHome(knife));
    };
    return { when: () => !this.broken.has(name) && reached(), cooldown: 0.5, do: slash };
  }
  private prise(knife: Node): void {
    this.broken.add('暗格');
    this.part('暗格/刀口').active = false;
    const give = (): void => {
      this.part('暗格').x += 100;
      this.PlaySound('撬开');
    };
    // One rock takes half a second and moves the board 100 aside. Three of them take 1.5 seconds
    // and move it 300, which is the distance fillFloor slides it back.
    const rock = sequence(turnTo(0.25, -45), turnTo(0.25, 0), call(give));
    // The knife comes from the other side, at -220, so it is mirrored for the trip and turned back
    // after it is home.
    knife.scaleX = -1;
    knife.run(
      this.flyTo('暗格', -220),
      repeat(3, rock),
      this.flyHome(knife),
      call(() => void (knife.scaleX = 1)),
    );
  }
  private fillFloor(count: number): void {
    this.showStack('暗格钱', count, 0.25);
    if (count < 3) return;
    // The stacks are hidden after the board has slid over them; any sooner and they would vanish
    // in plain sight. The pile is not touched by this.
    const shut = call(() => void (this.part('暗格钱').active = false));
    this.part('暗格').run(
      wait(1),
      call(() => this.PlaySound('暗格')),
      moveBy(0.5, -300, 0),
      shut,
    );
  }

  private isOpen(door: string): boolean {
    return this.part(`${door}/开`).active;
  }
  /** What can be taken out of the fridge shows while its door is open. */
  private turnDoor(door: '冰箱上' | '冰箱下', open: boolean): void {
    showOnly(this.part(door), Number(open));
    this.PlaySound_Other(open ? '开门' : '关门');
    // The meat shows whenever the lower door is open. The upper half of the melon also needs the
    // melon to be cut and its lid not yet put back.
    if (door === '冰箱下') this.part('羊肉卷').active = open;
    else this.part('上面西瓜').active = open && this.broken.has('西瓜') && !this.lidOn;
  }
  private shutMelon(): void {
    this.lock('冰箱上');
    this.scheduleOnce(() => this.turnDoor('冰箱上', false), 1.25);
  }
  /** The meat goes down the toilet, and leaves room in its pack. */
  private emptyRoll(): void {
    // For the roll, `broken` means emptied: it stops a second flush and lets hoards accept money
    // in the pack.
    this.broken.add('羊肉卷');
    showOnly(this.part('羊肉卷'), '空');
    this.PlaySound('马桶抽水');
  }
  /**
   * The delay leaves a second to see the money. Shutting the door through turnDoor then hides the
   * roll as well.
   */
  private fillRoll(): void {
    this.lock('冰箱下');
    this.lock('羊肉卷');
    this.showStack('羊肉卷/空', 1, 0.25);
    this.scheduleOnce(() => this.turnDoor('冰箱下', false), 1);
  }
  private turnLid(open: boolean): void {
    this.part('马桶/盖').active = !open;
    this.PlaySound_Other(open ? '开门' : '关门');
  }
  private fillCistern(): void {
    this.lock('马桶');
    fadeIn(this.part('马桶/钱'), 0.25);
    this.scheduleOnce(() => this.turnLid(false), 0.5);
  }
}
