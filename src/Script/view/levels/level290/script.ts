/*
 * Runs the live stream from the phone call to the arrival of the books. Accepting the call leads
 * through a white flash to goLive, which wires the draggable items; their handlers play a line or
 * a song and then call earn. That raises num, whose setter fills the progress bar and triggers the
 * clothes, the school, the teacher and finally the books that win the level. Clip names double as
 * state: whether somebody is idle, aiming or free to be shaken is read from the clip that is
 * playing, so renaming a clip changes the rules too.
 */
import { animate, call, fadeTo, hide, moveBy, moveTo, type Node, scaleTo, sequence, to, together, wait } from '#engine';
import { playOnce } from '#script/view/base/playOnce.ts';
import { GROWS } from '#script/view/kinds/PrefixItemScene/PrefixItemScene.ts';
import { ProgressScene } from '#script/view/kinds/PrefixItemScene/ProgressScene.ts';
import { BOYS_WISH, GOAL, mSoundTimeObj, patter, type Request, WISH } from './data.ts';

const STREAMER = '主播';
/**
 * A second doll of the streamer, inside the board's node. While the board is up the main one is
 * hidden, so lines and clips must go to this one.
 */
const TARGET = '靶子攻击/主播';
const BOY = '点击男小孩';
const GIRL = '点击女小孩';
/** The clip in which the boy waits to throw. */
const AIMING = 'feidao_xinyifu';
/** With so many stunts the school stands. */
const SCHOOL = 6;
/** How long a song is, and how far to each side the head must be shaken. */
const SONG = 5.5;
const SHAKE = 60;

/** The village has no school. A streamer drops in, and every stunt that the viewers ask for pays for a part of it. */
export class Level_290 extends ProgressScene {
  protected override hiddenTakes = false;
  /**
   * Backing value of num. Write through num instead, or the bar and the milestones are left out.
   */
  mNum = 0;
  /** Darts thrown, and taps on the idle boy. */
  mCurFBNum = 0;
  mClickBoyNum = 0;
  /** What the shovel has done. */
  private readonly shovelled = new Set<'stone' | 'earth'>();
  /** The voice that each speaker began last. */
  private readonly voices = new Map<string, string>();
  /**
   * Where the boy stood at the start, kept because the dart stunt moves him and leaveBoard has to
   * put him back.
   */
  private boysPlace = { x: 0, y: 0 };

  protected override taps = {
    手机: (phone: Node) => {
      this.swap([phone], ['手机特写']);
      this.PlaySound('电话铃声');
      this.onTap('手机特写', () => this.onClickPhone(), { on: 'press', once: true });
    },
    女小孩: (girl: Node) => {
      this.disable(girl);
      if (this.idles(GIRL)) this.wish(GIRL, WISH);
    },
    // He throws only while the aiming clip plays and no dart is in the air. A throw changes his
    // clip, and askForMore puts him back to aiming after the first dart's line. Taps while he is
    // talking do not count towards mClickBoyNum.
    男小孩: () => {
      const aims = this.doll(BOY).animation === AIMING && !this.part(`${BOY}/飞镖`).active;
      if (aims && this.mCurFBNum < 2) this.throwDart();
      else if (this.idles(BOY) && this.mClickBoyNum++ === 0) this.wish(BOY, BOYS_WISH);
    },
  };

  protected override onEvent(): void {
    const { x, y } = this.part(BOY);
    this.boysPlace = { x, y };
    this.tapItems(this.content.children);
  }
  protected override startGame(): void {
    this.wish(BOY, BOYS_WISH);
  }

  // ---- Who says what

  private onShowDialog(who: string, line: string, then = (): void => {}): void {
    // A line without a known length counts as 2 seconds, and the callback then comes after 2 +
    // GROWS.
    const seconds = mSoundTimeObj[line] ?? 2;
    // A new line cuts off the same speaker's previous voice, but other speakers go on. The
    // callback of the line that was cut off still runs, so callbacks must cope with a clip that
    // has changed meanwhile.
    const last = this.voices.get(who);
    if (last) this.voice.stop(last);
    this.voices.set(who, line);
    // The boy's wish shows the same words as WISH but keeps its own key for length and sound.
    this.speak(who, line === BOYS_WISH ? WISH : line, seconds, line);
    this.scheduleOnce(then, seconds + GROWS);
  }
  /** The streamer says a line in a clip. */
  private present(clip: string, line: string, then = (): void => {}): void {
    this.playClip(STREAMER, clip);
    // The callback runs even if another clip has replaced this one; only the return to rest
    // depends on the clip.
    this.onShowDialog(STREAMER, line, () => {
      this.settle(STREAMER, clip);
      then();
    });
  }
  /** A child's clip for talking, in the clothes that it has; with "_1" it idles, with "_2" it dances. */
  private clipOf(child: string): string {
    // At num 1 the boy gives nan_poyifu_daiji, from num 2 on nan_xinyifu_daiji. The idle test
    // compares with the current name, so the children must be put to rest again when their clothes
    // change.
    return `${child === BOY ? 'nan' : 'nv'}_${this.num < 2 ? 'poyifu' : 'xinyifu'}_daiji`;
  }
  private idles(child: string): boolean {
    return this.doll(child).animation === `${this.clipOf(child)}_1`;
  }
  private rest(...people: string[]): void {
    for (const who of people) {
      // While the board is up, resting means aiming for the boy; this is what allows him to throw.
      const aims = who === BOY && this.part('靶子攻击').active;
      this.playClip(who, who === STREAMER ? 'daiji' : aims ? AIMING : `${this.clipOf(who)}_1`);
    }
  }
  /** A clip is over, unless something else has begun meanwhile. */
  private settle(who: string, clip: string): void {
    if (this.doll(who).animation === clip) this.rest(who);
  }
  private wish(child: string, line: string): void {
    // The name is fixed before the line starts. If num reaches 2 during the line, settle finds
    // another clip playing and leaves the new clothes alone.
    const clip = this.clipOf(child);
    this.playClip(child, clip);
    this.onShowDialog(child, line, () => this.settle(child, clip));
  }

  // ---- The fund

  get num(): number {
    return this.mNum;
  }
  /**
   * Milestones are compared for equality, so num has to rise one at a time; a jump from 5 to 7
   * would leave out the school.
   */
  set num(value: number) {
    // Stored before the milestones run, because dressChildren chooses its clips by num.
    this.mNum = value;
    if (value === 2) this.dressChildren();
    if (value === SCHOOL) this.appear('学校', '学校/anim');
    if (value === 7) this.bringTeacher();
    if (value === GOAL) this.bringBooks();
    this.PlaySound('钱到账');
    // The logo of a step appears once the bar has reached it, half a second later.
    const mark = call(() => this.appear(`progressNode/layout/${value}/logo`));
    this.progressNode.node.run(animate(0.5, this.progressNode, { progress: value / GOAL }), mark);
  }
  /** The viewers have got what they asked for, and pay; mostly with a rocket. */
  private earn(request: Request): void {
    this.num++;
    if (request !== 'corn') this.onShowRocketAnim();
    // The request for darts pays twice, once per dart, and therefore stays on show until the
    // second has landed.
    if (request !== 'darts' || this.mCurFBNum === 2) this.hide(`弹幕/${request}`);
  }
  private onShowRocketAnim(): void {
    const rocket = this.part('场景遮罩/火箭');
    // A rocket may still be flying from the last payment. It is stopped and put back at its start,
    // since the flight is relative and would otherwise begin from wherever it was.
    rocket.stop();
    // Subtracting the scroll keeps the rocket at the same place in the view: with the scene at
    // -225 and scale 1, x becomes 225 + 480 = 705.
    rocket.setPosition(-this.content.x / this.content.scale + 480, -200).active = true;
    this.playClip(rocket, '1');
    rocket.run(wait(1), moveBy(0.2, 0, 2000), hide());
  }
  private dressChildren(): void {
    this.rest(BOY, GIRL);
    this.appear(`${BOY}/anim`, `${GIRL}/anim`);
  }
  private bringTeacher(): void {
    const teacher = this.part('场景遮罩/支教老师');
    const landed = (): void => {
      this.onShowDialog(STREAMER, patter.teacher);
      teacher.child('logo').run(
        fadeTo(0.5, 0),
        call(() => this.appear(teacher.child('anim'))),
        hide(),
      );
    };
    this.look();
    teacher.setScale(0.2).active = true;
    // Growing and swaying run side by side for 2 seconds. The two sideways moves cancel out, so
    // the teacher lands 1700 below the start at the same x.
    teacher.run(together(scaleTo(2, 1), sequence(moveBy(1, -200, -850), moveBy(1, 200, -850))), call(landed));
  }
  private bringBooks(): void {
    const car = this.part('场景遮罩/车子');
    // The win waits until the streamer has finished the line about the books.
    const arrived = (): void => this.present('daiji_shuohua', patter.books, () => this.win());
    this.look();
    car.active = true;
    car.run(to(1, { x: 100, scaleX: 0.4 }), scaleTo(0.2, 1), call(arrived));
  }

  // ---- The call

  private onClickPhone(): void {
    const flash = this.part('白屏');
    this.voice.stop('电话铃声');
    this.lines.quiet();
    this.swap(['手机特写'], [flash]);
    // The flash starts invisible, and its steps take 0.2 + 0.5 + 0.2 seconds, so the stream goes
    // live 0.9 seconds after the tap.
    flash.opacity = 0;
    flash.run(
      fadeTo(0.2, 255),
      wait(0.5),
      fadeTo(0.2, 0),
      call(() => this.goLive()),
      hide(),
    );
  }
  private goLive(): void {
    this.appear('移动靶子', '移动铁铲', '移动电钻', '移动玉米', '手机支架', '影', STREAMER, '弹幕');
    this.wireStunts();
    // Both are lifted by 2400 and fall back by the same amount, so they end where the scene placed
    // them.
    for (const node of this.parts(['手机支架', STREAMER])) {
      node.y += 2400;
      node.run(moveBy(0.5, 0, -2400));
    }
    // Waits for the fall to end. The greeting raises num directly rather than through earn, as
    // there is no request to strike off and no rocket to launch.
    this.scheduleOnce(() => {
      this.num++;
      this.present('daiji_shuohua', patter.hello);
    }, 0.5);
  }
  private wireStunts(): void {
    // A handler that returns false refuses the item, which then goes back to its place. Digging
    // works the same on the streamer and on either child.
    const dig = (_who: Node, shovel: Node): boolean => this.dig(shovel);
    this.dragItem('移动玉米', { on: { [STREAMER]: (_, corn) => this.sell(corn, 'yumi_shuohua', 'corn') } });
    this.dragItem('移动电钻', {
      reach: 0.4,
      on: { 玉米地: (field, drill) => this.skewer(field, drill), [STREAMER]: (_, drill) => this.gnaw(drill) },
    });
    this.dragItem('移动铁铲', {
      on: { 移动石头: (stone, shovel) => this.crack(stone, shovel), [STREAMER]: dig, [BOY]: dig, [GIRL]: dig },
    });
    this.dragItem('移动石头', { on: { [STREAMER]: (_, stone) => this.handStone(stone) } });
    this.dragItem('移动靶子', { on: { [STREAMER]: (_, board) => this.standAtBoard(board) } });
    this.wireHead();
  }

  // ---- The stunts

  private sell(goods: Node, clip: string, request: 'corn' | 'jade'): void {
    // Hidden at once, so the goods cannot be offered again while the line runs; the payment
    // follows the line.
    goods.active = false;
    this.present(clip, patter[request], () => this.earn(request));
  }
  private skewer(field: Node, drill: Node): void {
    this.spent.add(field);
    // The visible logo is the record that corn is on the drill. The streamer refuses the drill
    // without it.
    this.appear(drill.child('logo'));
    this.onHomeing(drill);
  }
  private gnaw(drill: Node): boolean {
    if (!drill.child('logo').active) return false;
    drill.active = false;
    // Two stages follow each other: the line, then 1.5 seconds of drilling with its sound. The
    // payment comes after both.
    this.present('dianzuan_shuohua', patter.drill, () => {
      this.PlaySound('电钻');
      this.playClip(STREAMER, 'dianzuan_zui');
      this.scheduleOnce(() => {
        this.voice.stop('电钻');
        this.settle(STREAMER, 'dianzuan_zui');
        this.earn('drill');
      }, 1.5);
    });
    return true;
  }

  /**
   * The stone has a blade of its own that stands in for the dragged shovel. It draws back by 40,
   * strikes by 140 and rests briefly, so after 0.9 seconds the stone shows its logo and the shovel
   * may go home.
   */
  private crack(stone: Node, shovel: Node): void {
    const blade = stone.child('铁铲');
    const cracked = (): void => {
      this.appear(stone.child('logo'));
      this.returnShovel();
    };
    this.spent.add(stone);
    this.shovelled.add('stone');
    this.swap([shovel], [blade]);
    this.PlaySound('铁铲打石头');
    blade.run(moveBy(0.3, -40, 40), moveBy(0.5, 140, -140), wait(0.1), call(cracked), hide());
  }
  private returnShovel(): void {
    // The shovel has two jobs, stone and earth, in either order. After the first the set holds 1
    // and the shovel returns; after the second it holds 2 and the shovel stays away.
    if (this.shovelled.size < 2) this.onHomeing(this.part('移动铁铲'));
  }
  /** Cracked it is jade. Whole it is harder than his head. */
  private handStone(stone: Node): void {
    if (stone.child('logo').active) {
      this.sell(stone, 'feicui_shuohua', 'jade');
      return;
    }
    stone.active = false;
    // Set before the line begins, so that no other stunt can take the streamer away between
    // accepting the stone and the restart.
    this.locked = true;
    this.present('shitou_shuohua', patter.stone, () => {
      playOnce(this.doll(STREAMER), 'shitou_zaren', () => {
        this.PlaySound('惨叫');
        this.restart(0);
      });
    });
  }

  /** All three move to a song, each in a clip. */
  private perform(song: string, clips: readonly [string, string, string], speed: number, then: () => void): void {
    const dolls = [STREAMER, BOY, GIRL].map((who) => this.doll(who));
    dolls.forEach((doll, i) => {
      // The slower speed belongs to the doll and not to the clip, so it has to be set back to 1
      // afterwards or later clips would drag as well.
      doll.timeScale = speed;
      doll.play(clips[i] as string, 0);
    });
    this.look();
    this.PlaySound(song);
    this.lockScreen(SONG);
    this.scheduleOnce(() => {
      for (const doll of dolls) doll.timeScale = 1;
      this.voice.stop(song);
      then();
      // The children always rest here, and the boy goes back to aiming if the board is up. The
      // streamer rests only if the callback has not given him another clip.
      this.rest(BOY, GIRL);
      this.settle(STREAMER, clips[0]);
    }, SONG);
  }
  /**
   * Needs num 2 and works once. The earth is marked before the song starts, so a second attempt is
   * refused even before the payment.
   */
  private dig(shovel: Node): boolean {
    if (this.shovelled.has('earth') || this.num < 2) return false;
    this.shovelled.add('earth');
    shovel.active = false;
    this.perform('挖土歌', ['tiaowu', 'nan_watu', 'nv_watu'], 0.7, () => {
      this.earn('dig');
      this.returnShovel();
    });
    return true;
  }
  private wireHead(): void {
    const head = this.part('移动头');
    const sides = new Set<number>();
    // Pulling counts only while the streamer is visible and idle, not during a line, a song or the
    // dart stunt.
    const free = (): boolean => this.part(STREAMER).active && this.doll(STREAMER).animation === 'daiji';
    this.dragItem(head, {
      along: 'nowhere',
      // Measures how far the finger is from the head, sideways. Offsets of 70 and -70 pass the
      // limit of 60 and store 1 and -1; two entries mean both sides were reached.
      moved: ({ x }) => {
        const off = x - head.toWorld().x;
        if (free() && Math.abs(off) >= SHAKE) sides.add(Math.sign(off));
      },
      laid: () => {
        // Judged before the set is emptied. It is emptied after a failed try too, so both sides
        // must be reached in one hold.
        const shaken = free() && sides.size === 2;
        sides.clear();
        if (!shaken) return;
        head.active = false;
        this.perform('摇头歌', ['daiji_yaotou', 'nan_xinyifu_daiji_2', 'nv_xinyifu_daiji_2'], 1, () =>
          this.earn('shake'),
        );
      },
    });
  }

  private standAtBoard(board: Node): boolean {
    if (this.num < 2) return false;
    const boy = this.part(BOY);
    // The boy changes place while he is faded out. His rest comes last and turns into aiming
    // because the board is already showing, so he cannot throw before he stands there.
    const stepUp = (): void => {
      boy.setWorldPosition(this.part('男小孩位置').toWorld());
      boy.opacity = 255;
      this.appear(`${BOY}/眼罩`);
      this.rest(BOY);
    };
    this.swap([board, STREAMER], ['靶子攻击']);
    this.content.x = 0;
    this.playClip(TARGET, 'daiji_shuohua');
    this.onShowDialog(TARGET, patter.board, () => {
      this.playClip(TARGET, 'daiji_xinxi');
      boy.run(fadeTo(0.2, 0), call(stepUp));
    });
    return true;
  }
  private throwDart(): void {
    const [dart, stuck] = [this.part(`${BOY}/飞镖`), this.part('靶子攻击/飞镖')];
    // The dart's start is remembered because the same dart flies twice. The goal is the stuck
    // dart's place converted for the flying one.
    const [from, goal] = [{ x: dart.x, y: dart.y }, this.placeOf(stuck, dart)];
    const landed = (): void => {
      dart.setPosition(from.x, from.y);
      stuck.active = true;
      this.playClip(TARGET, 'daiji_shuohua');
      if (this.mCurFBNum === 1) this.askForMore();
      else this.leaveBoard();
    };
    // Raised at the throw, not at the landing, so landed can tell the first dart from the last.
    this.mCurFBNum++;
    // Takes the dart of the previous throw off the board while the new one is flying.
    this.swap([stuck], [dart]);
    this.playClip(TARGET, 'daiji_haipa');
    playOnce(this.doll(BOY), 'feidao_xinyifu_shenzhi');
    dart.run(moveTo(0.3, goal.x, goal.y), call(landed), hide());
  }
  private askForMore(): void {
    this.onShowDialog(TARGET, patter.firstDart, () => {
      this.earn('darts');
      this.rest(BOY);
      this.playClip(TARGET, 'daiji_xinxi');
    });
  }
  private leaveBoard(): void {
    // Paid before the last words, unlike the first dart. The board stays up until the line ends,
    // because the doll that speaks is part of it.
    this.earn('darts');
    this.onShowDialog(TARGET, patter.lastDart, () => {
      this.swap(['靶子攻击', `${BOY}/眼罩`], [STREAMER]);
      this.part(BOY).setPosition(this.boysPlace.x, this.boysPlace.y);
      // Must come after the board is hidden, or he would go on aiming instead of idling.
      this.rest(BOY);
    });
  }
}
