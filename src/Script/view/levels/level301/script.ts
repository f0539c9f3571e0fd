/*
 * Runs a story level in which the player exposes a fake video call by touching things on the
 * stage. Control goes from the message at home through a ringing phone to the call, where signs
 * can be found in a free order. A sign becomes a card and is talked away, and checkOver counts
 * these talks; the last leads to the confession, the son's message and the return home. Texts and
 * durations come from the data tables. The shared locked flag stops input while a step runs, and
 * presses on other parts cancel the flip button's hold timer.
 */
import { call, fadeTo, moveTo, type Node, repeat, sequence, to } from '#engine';
import { showNow, startle } from '#script/view/base/moves.ts';
import type { ViewportOptions } from '#script/view/base/PictureViewport.ts';
import { ClueCards } from '#script/view/kinds/StoryScene/clues/ClueCards.ts';
import { drags } from '#script/view/kinds/StoryScene/Drag.ts';
import { type Part, StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { type Line, lines, type Sign, signs, soundOf } from './data.ts';

const CALLER = '人物动作';
const FRIEND = '朋友动作';
const FLIP = '场景3/翻转按钮';

/** A swindler calls an old man with the face of his son. The old man has known all along. */
export class Level_301 extends StoryScene {
  override levelNum = 301;
  override view: ViewportOptions = { rests: () => this.busy };
  override dragging = drags.far;
  override pinches = true;
  override locksAtEnd = false;
  override bubbleRow = 10;

  /**
   * Made in onLoad, because it needs the parts propBox and item of the loaded scene.
   */
  private cards!: ClueCards;
  private IsStartGame = false;
  /** The flip button has been held long enough. */
  private IsTime = false;
  /**
   * Set when the router is knocked down and never cleared, so his talking clip is the angry one
   * from then on.
   */
  private routerDown = false;
  /** Signs that have their card and have been talked away. */
  private explained = 0;

  override onLoad(): void {
    super.onLoad();
    this.content.scale = 0.4;
    this.cards = new ClueCards(this.node, this.part('propBox'), this.part('item'), { size: 84, swells: 2 });
  }

  // ---- At home

  protected override begin(): void {
    this.enter('scene1');
    this.scheduleOnce(this.startGame, 1.5);
    this.viewport.node.on('touchstart', this.startGame, this);
  }
  private startGame(): void {
    // The timer and a touch on the viewport both lead here, whichever comes first; without this
    // guard the message would pop up and sound again.
    if (this.IsStartGame) return;
    this.IsStartGame = true;
    this.pop('手机弹窗');
    this.PlaySound('消息提醒');
    this.onChildJustClick('手机弹窗', () => this.answerPhone());
  }
  private answerPhone(): void {
    const ring = (): void => {
      this.swap('scene1', '手机');
      this.PlaySound('微信提示音');
    };
    this.remove('手机弹窗');
    this.playClip('大爷动作', 'shuohua');
    this.narrate(lines.woken, () => this.throughBlack(ring));
    // This timer starts together with the one in narrate: for a line of 2 s the change to the
    // ringing phone begins at 2 s and the change to the call at 5 s.
    this.scheduleOnce(() => this.throughBlack(() => this.startScene3()), lines.woken[2] + 3);
  }

  // ---- The call

  private startScene3(): void {
    this.enter('scene3');
    this.swap('手机', 'propBox');
    this.drag('镜子侧', { on: ['模糊的脸'], do: () => this.placeMirror() });
    // Lifting happens on the press and dropping on the release, and a plain tap counts as a drop
    // too.
    this.drag('运动耳机', { pressed: () => this.liftEarphones(), tapDrops: true, laid: () => this.dropEarphones() });
    this.onChildJustClick('开关', () => this.lightsOut());
    this.onChildJustClick('抽屉', () => this.openDrawer());
    this.onChildJustClick('路由器', () => this.shakeRouter());
    this.onChildJustClick('手', () => this.pullHand());
    for (const part of ['运动耳机/左耳罩', '运动耳机/头梁']) {
      this.onChildJustClick(part, () => {
        this.liftEarphones();
        this.dropEarphones();
      });
    }
    this.onSwipe('杯子', -1, 5, () => this.spill());
    this.armFlipButton();
    this.Showduihuakuang(lines.asks);
  }

  private lightsOut(): void {
    this.lock();
    this.PlaySound('电闸');
    this.PlaySound('雪花滋滋声');
    this.show('heimu/bg', 0.5);
    this.propToBox('模糊的脸', '模糊的脸');
    this.playClip(CALLER, 'daiji_mohulian');
    this.timeline([
      [1.5, () => this.hide('heimu/bg', 0.5)],
      [1.5, () => this.excuse('模糊的脸', () => this.unlock())],
    ]);
  }

  private placeMirror(): void {
    this.swap('镜子侧', '镜子');
    this.onChildJustClick('镜子', () => this.collect('镜子', '镜子'));
  }

  private openDrawer(): void {
    this.swap('抽屉', '抽屉打开');
    this.onChildJustClick('抽屉打开', () => {
      this.pop('银行卡');
      this.onChildJustClick('银行卡', () => this.collect('银行卡', '银行卡'));
    });
  }

  private shakeRouter(): void {
    // The shake ends at -10 degrees, so the angle is set back to 0. The router is then armed
    // afresh: the first tap shakes it, the second knocks it down.
    const still = (router: Node): void => {
      router.angle = 0;
      this.unlock();
      this.onChildJustClick(router, () => this.knockRouter());
    };
    this.lock();
    this.part('路由器').run(repeat(2, sequence(to(0.1, { angle: 10 }), to(0.1, { angle: -10 }))), call(still));
  }
  private knockRouter(): void {
    const read = (): void => {
      this.lock();
      this.collect('路由器弹窗', '境外网络', () => this.unlock());
    };
    const landed = (): void => {
      this.unlock();
      this.pop('路由器弹窗');
      this.onChildJustClick('路由器弹窗', read);
    };
    this.lock();
    this.routerDown = true;
    this.part('路由器').run(to(0.5, { y: -400, angle: 360 }), call(landed));
  }

  private liftEarphones(): void {
    showNow(this.part('运动耳机/耳机'));
    this.doll(CALLER).show('耳机', null);
  }
  private dropEarphones(): void {
    const earphones = this.part('运动耳机');
    this.lock();
    this.disable(earphones);
    earphones.setPosition(313, -670);
    this.propToBox(earphones, '变声器');
    // By the time this runs he has gone back to a resting clip, and with the loose pair still
    // shown that is daiji_meierji. Hence daiji is played by hand after the removal.
    this.excuse('变声器', () => {
      this.unlock();
      this.remove(earphones);
      this.playClip(CALLER, 'daiji');
    });
  }

  private spill(): void {
    this.lock();
    this.setState('杯子', 1);
    this.propToBox('AI变脸', 'AI变脸');
    this.playClip(CALLER, 'huanlian');
    this.PlaySound('玻璃瓶到');
    this.PlaySound('雪花滋滋声');
    // The second of delay lets huanlian be seen, since the excuse starts a talking clip in its
    // place.
    this.scheduleOnce(() => this.excuse('AI变脸', () => this.unlock()), 1);
  }

  private pullHand(): void {
    this.lock();
    this.show(FRIEND, 0.5);
    this.scheduleOnce(() => {
      this.unlock();
      this.remove('手');
      this.onSwipe(FRIEND, 1, 10, () => this.pullFriend());
    }, 0.5);
  }
  private pullFriend(): void {
    const friend = this.part(FRIEND);
    // The friend speaks for himself, so the timeline does here what excuse does for the caller,
    // counting included. With a line of 3 s he starts at 1, his card appears at 4, and the scene
    // is unlocked and the sign counted at 4.5.
    const [, , seconds] = signs.同伙;
    this.lock();
    friend.x = -470;
    friend.zIndex = 1;
    this.timeline([
      [1, () => this.playClip(friend, 'daiji_shuohua')],
      [1, () => this.speak(friend, signs.同伙)],
      [1 + seconds, () => this.propToBox(friend, '同伙')],
      [1 + seconds, () => this.hide(friend, 0.5)],
      [1.5 + seconds, () => this.unlock()],
      [1.5 + seconds, () => this.checkOver()],
    ]);
  }

  private armFlipButton(): void {
    const button = this.part(FLIP);
    const press = (): void => {
      if (this.busy) return;
      // Drops the timer of an earlier press, so that the second is counted from this one.
      this.endHold();
      this.scheduleOnce(this.heldLong, 1);
    };
    const release = (): void => {
      if (this.busy) return;
      // IsTime has to be read before endHold, which clears it. A cancelled touch comes here as
      // well and flips the camera if the hold was long enough.
      if (this.IsTime) this.flipCamera();
      else button.run(startle());
      this.endHold();
    };
    button.on('touchstart', press, this).on('touchend', release, this).on('touchcancel', release, this);
  }
  private heldLong(): void {
    this.IsTime = true;
  }
  private endHold(): void {
    this.unschedule(this.heldLong);
    this.IsTime = false;
  }
  private flipCamera(): void {
    this.disable(FLIP);
    this.swap('手机框', '剧本');
    this.onChildJustClick('剧本', () => this.collect('剧本', '骗术剧本'));
  }

  // ---- What the old man knows

  private checkOver(): void {
    // Relies on the gestures being one-time: a sign counted twice would start the confession too
    // early. With eight signs the first seven calls return here.
    if (++this.explained < Object.keys(signs).length) return;
    const noise = this.part('全屏乱码');
    const confess = (): void => {
      noise.opacity = 0;
      this.playClip(CALLER, 'daiji_dahan');
      this.music('bgm2');
      this.narrate(lines.knows, () => {
        this.remove('propBox');
        this.throughBlack(() => this.startScene2());
      });
    };
    showNow(noise);
    // Three flickers of 0.4 s take 1.2 s. Afterwards the noise has opacity 0 but stays active
    // until startScene2 swaps it for the prompt.
    noise.child('花屏').run(repeat(3, sequence(fadeTo(0.2, 0), fadeTo(0.2, 255))), call(confess));
  }
  private startScene2(): void {
    this.enter('scene2');
    const message = this.part('儿子对话/儿子对话');
    // The message glides from y 900 to 0 between 1.5 and 3 s, so it has been at rest for a second
    // when taps on it are taken.
    this.timeline([
      [1.5, () => this.show(message)],
      [1.5, () => message.setPosition(0, 900).run(moveTo(1.5, 0, 0))],
      [4, () => this.swap('全屏乱码', '继续')],
      [4, () => this.onChildJustClick(message, () => this.mourn())],
      [4, () => this.onChildJustClick('继续', () => this.mourn())],
    ]);
  }
  private mourn(): void {
    // The message and the prompt both lead here; the lock stops the second of them from starting
    // the ending again.
    this.lock();
    this.throughBlack(() => {
      this.enter('scene1');
      this.swap('盖布', '香炉');
      this.remove('饺子1/热气', '饺子2/热气');
      this.playClip('大爷动作', 'moyanlei_buyao');
      this.speak('大爷动作', lines.misses);
      this.win(lines.misses[2]);
    });
  }

  // ---- How it is told

  /** The part answers the first finger that comes down on it while the scene is not locked. */
  private onChildJustClick(part: Part, answer: () => void): void {
    const press = (): void => {
      this.endHold();
      answer();
    };
    this.onTap(part, press, { on: 'press', once: true });
  }
  /** The part answers the first move that lies to that side of the press, and further from it than that. */
  private onSwipe(part: Part, side: 1 | -1, further: number, answer: () => void): void {
    this.drag(part, {
      along: 'nowhere',
      scrolls: false,
      tapDrops: true,
      pressed: () => this.endHold(),
      moved: ({ x, y, startX, startY }) => {
        // The side is judged by x alone, the distance in both directions. For the cup, with side
        // -1 and 5, a move of -4, 0 is too short, while -1, 6 is about 6.1 long and answers.
        if (Math.sign(x - startX) !== side || Math.hypot(x - startX, y - startY) <= further) return;
        // Comes before the answer, so that further moves of the same finger do not run it again.
        this.disable(part);
        answer();
      },
      missed: () => void this.part(part).run(startle()),
    });
  }
  private lock(): void {
    this.locked = true;
  }
  /** One part is gone at once, and another is there. */
  private swap(goes: Part, comes: Part): void {
    this.remove(goes);
    showNow(this.part(comes));
  }
  private throughBlack(change: () => void): void {
    this.inTheDark(change, 1, 0.5);
  }

  private narrate(line: Line, then: () => void): void {
    this.showCaption(line[1], line[2], soundOf(line));
    this.scheduleOnce(then, line[2]);
  }
  private speak(who: Part, line: Line): void {
    this.lines.quiet();
    this.say(who, line[1], line[2], soundOf(line));
  }
  /** The caller speaks: in a rage once his router is down. */
  private Showduihuakuang(line: Line, then?: () => void): void {
    // A function and not a value, because it is asked at the start and again at the end, and the
    // earphones may have come off in between. With the loose pair shown the talk is
    // daiji_meierji_shuohua.
    const rest = (): string => (this.part('运动耳机/耳机').shown ? 'daiji_meierji' : 'daiji');
    this.playClip(CALLER, this.routerDown ? 'zazhuozi_fengnv_shuohua' : `${rest()}_shuohua`);
    this.speak(CALLER, line);
    this.scheduleOnce(() => {
      this.playClip(CALLER, rest());
      then?.();
    }, line[2]);
  }
  /** He talks a sign away. */
  private excuse(sign: Sign, then?: () => void): void {
    this.Showduihuakuang(signs[sign], () => {
      // The callback comes before the count, so one that unlocks the scene has done so before a
      // last sign starts the confession.
      then?.();
      this.checkOver();
    });
  }
  /** A thing that has come to light turns into its card. */
  private collect(part: Part, sign: Sign, then?: () => void): void {
    // The card sets out from the part's place in the world, so this comes before the removal.
    this.propToBox(part, sign);
    this.remove(part);
    this.excuse(sign, then);
  }
  private propToBox(from: Part, sign: Sign): void {
    const picture = this.pictureAt(`imgw/${sign}`);
    this.cards.add(picture, { font: sign }, this.part(from).toWorld());
  }
}
