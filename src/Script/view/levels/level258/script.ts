/*
 * Runs the night as a chain of rounds counted in m_GameType. After the horror warning GameStart
 * brings the guest in, settleIn gives the warning and starts the first round, and then each solved
 * task calls NextRound, which blinks and runs the matching function from rounds. The night ends in
 * ShowEndView, or in a restart after ShowFailView or a wrong move. GlobalData.isSceneGame is kept
 * outside the level, so it survives a restart and tells whether the arrival has been played.
 */
import { call, fadeTo, hide, moveTo, type Node, wait } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { showEndView } from '#script/view/base/ending/EndView.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { fadeIn, fadeOut, pulses, showOnly } from '#script/view/base/moves.ts';
import { Speech } from '#script/view/base/Speech.ts';
import { lock, unlock } from '#script/view/base/screenLock.ts';
import { showTips } from '#script/view/base/tipBanner.ts';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { EYES_OPEN, GUEST, HauntRound, INVITATION, WATCH_OUT } from './data.ts';
import { rounds } from './rounds.ts';

/** What comes into the room, by the number of the round. */
const CHANGES = Object.fromEntries(
  Object.entries(HauntRound).map(([name, round]) => [round, rounds[name as keyof typeof HauntRound]]),
);

/** A night in an old room. At every blink something has come into it, and must be seen to. */
export class Level_258 extends FindPicture {
  /** The bubble to copy, where the copy stands, and the caption. */
  speakItem!: Node;
  speeches!: Node;
  tipsNode!: Node;

  /**
   * Declining what the clock offers when time runs out leads to the failing scene.
   */
  override clock: ClockOptions = { declined: () => this.ShowFailView() };
  override laysOut = false;
  override fliesHome = 0.35;
  override propCooldown = 0.5;

  /** The round: one of `HauntRound`. */
  m_GameType: number = HauntRound.棺材;
  /**
   * Made in setUp; nothing can be said before that.
   */
  private bubbles!: Speech;

  protected override setUp(): void {
    const bubble = GlobalData.gmConfig.isOpenHQTalk ? this.speakItem : null;
    this.bubbles = new Speech(this, this.speeches, bubble, null, 14);
    this.schedule(() => this.bubbles.follow()); // he is carried about while he speaks
    // Covers every child of showImg at once, so a part added to the picture needs no entry of its
    // own.
    this.ignoreTaps(...this.showImg.children);
    this.button('柜子', (cabinet) => this.useCabinet(cabinet));
    // GameStart is handed over unbound and relies on the scheduler to call it on this component.
    warnOfHorror(() => this.scheduleOnce(this.GameStart, 1.3));
  }

  /** The guest comes in out of the storm; at a second try he is there already. */
  GameStart(): void {
    // Set at the first arrival and cleared when the night is won, so a restart after a failure
    // skips the storm and the door.
    if (GlobalData.isSceneGame) {
      this.part('人').active = true;
      this.settleIn();
      return;
    }
    GlobalData.isSceneGame = true;
    const door = this.part('门');
    lock(this);
    const knocked = (): void => {
      door.child('敲').active = false;
      unlock(this);
      // Attached after the knocking has ended, so the door cannot be opened early, and with once,
      // so letIn does not run twice.
      door.once('touchend', () => this.letIn(door));
    };
    this.PlaySound('雷');
    fadeIn(this.part('shandian'), 0.1);
    this.scheduleOnce(() => {
      this.PlaySound_Other('敲门声');
      fadeOut(this.part('shandian'), 0.5);
      door.child('敲').active = true;
      door.run(pulses(), call(knocked));
    }, 2);
  }
  private letIn(door: Node): void {
    const [guest, flash] = [this.part('人'), this.part('白屏')];
    const storm = (rages: boolean): void => {
      this.part('shandian1').active = this.part('shanguang_1').active = rages;
    };
    // The white stands for 1 s and fades in 0.5 s, while the guest's own 2 s fade-in starts behind
    // it: he emerges from the glare.
    const dazzle = (): void => {
      flash.active = true;
      flash.run(wait(1), fadeTo(0.5, 0), hide());
      fadeIn(guest, 2);
    };
    const arrive = (): void => {
      door.active = true;
      this.settleIn();
    };
    storm(true);
    this.PlaySound('雷');
    door.active = false;
    // arrive starts settleIn at 2.5 s, whose first round follows 6 s later, at 8.5 s. The storm is
    // over by then, at 5.5 s.
    this.timeline([
      [0.5, dazzle],
      [2.5, arrive],
      [5.5, () => storm(false)],
    ]);
  }
  private settleIn(): void {
    const begin = (): void => {
      this.NextRound(true);
      this.voice.music();
    };
    this.ShowQiPaoKuang(GUEST.arrives);
    this.timeline([
      [3, () => showTips(this.tipsNode, WATCH_OUT)],
      [6, begin],
    ]);
  }

  /** The eyes close, and open on the next change. */
  NextRound(first = false): void {
    // Calls are scheduled ahead by the rounds, so one may still arrive after the level has ended.
    if (this.hasEnded) return;
    // The first call keeps the number as it stands, so the opening round is not skipped.
    if (first) this.gameStartFlag = true;
    else this.m_GameType++;
    const eyes = this.part('眨眼');
    eyes.active = true;
    // 0.9 s is the length of the lids' own run: 0.2 closing, 0.5 shut, 0.2 opening.
    eyes.run(wait(0.9), hide());
    eyes.children.forEach((lid, i) => {
      // Child 0 is the upper lid and child 1 the lower, which opens downwards.
      const open = i ? -EYES_OPEN : EYES_OPEN;
      lid.setPosition(0, open).run(moveTo(0.2, 0, 0), wait(0.5), moveTo(0.2, 0, open));
    });
    // At 0.3 s the lids have met, so guest and cabinet vanish unseen before the view from inside
    // appears.
    if (this.m_GameType === HauntRound.游戏结束)
      this.scheduleOnce(() => {
        this.part('人').active = this.part('柜子').active = false;
      }, 0.3);
    // 0.7 s is when the lids begin to open, so the change is made behind them. hasEnded is asked
    // again because the level may end during the wait.
    this.scheduleOnce(() => this.hasEnded || CHANGES[this.m_GameType]?.(this), 0.7);
  }

  private useCabinet(cabinet: Node): void {
    const opens = cabinet.child('关').active;
    // Number turns true into 1, the open look, and false into 0, the shut one.
    showOnly(cabinet, Number(opens));
    // Set at each use, so outside their round the shoes go out of sight; the mirror below is
    // touched in its own round alone.
    this.part('绣花鞋').active = opens && this.m_GameType === HauntRound.绣花鞋;
    if (this.m_GameType === HauntRound.八卦镜拖到画上) this.part('八卦镜').active = opens;
    this.PlaySound(opens ? '柜门开' : '柜门关');
  }

  /** The guest says something. */
  ShowQiPaoKuang(text: string): void {
    this.bubbles.quiet();
    this.bubbles.say(this.part('人'), text, 2);
  }

  /** Seen from inside the cabinet: somebody comes, and closes it. */
  ShowEndView(): void {
    const inside = this.part('endView');
    const shut = (): void => {
      this.PlaySound_Other('棺材板关上');
      this.PlaySound(INVITATION);
      inside.child('柜门2').run(moveTo(3, 380, 0));
    };
    this.bubbles.quiet();
    inside.active = true;
    this.PlaySound('脚步渐进');
    this.scheduleOnce(shut, 3.2);
    this.endLevel(5.8, () => {
      this.PlaySound_Other('诡异物品');
      // With the night won, the next play begins with the arrival again.
      GlobalData.isSceneGame = false;
      MySoundMag.instance.stopBGM();
      showEndView(this.node);
    });
  }

  /** Time is up, and she comes. */
  ShowFailView(): void {
    if (this.hasEnded) return;
    const [shade, ghost] = [this.part('白屏'), this.part('失败女鬼')];
    const laugh = call(() => this.PlaySound_Other('诡异笑声'));
    // The white flash of the arrival serves here as a black shade. Any run still going is stopped
    // and colour and opacity are reset, so that it darkens evenly from 0 to 150.
    shade.stop();
    shade.color = 0x000000;
    shade.opacity = 0;
    shade.active = true;
    shade.run(fadeTo(0.5, 150));
    ghost.active = true;
    // She rises from y -2000 to 17 in 1 s and then laughs, which leaves 2.5 s before the restart.
    ghost.children[0]?.run(moveTo(1, 27, 17), laugh);
    this.restart(3.5);
  }
  override restart(after: number): void {
    // Waits as long as the restart itself, so the music plays on through the failing scene.
    this.scheduleOnce(() => MySoundMag.instance.stopBGM(), after);
    super.restart(after);
  }
}
