/*
 * Runs the overtime level, where each find goes through OnAnswer and takes hours off. setUp first
 * makes the rising labels, then lets one method per group of things wire its buttons and drags.
 * State is kept mostly in the nodes themselves: the lit screen shows that the news has been played
 * and allows the set to be pushed, and the note this uncovers lets the phone accept its code.
 * Documents share one close-up and queue for it. The worker counts his taps in a local variable.
 */
import { call, hide, Label, moveBy, moveTo, type Node, Skeleton, wait } from '#engine';
import { growCloseUp } from '#script/view/base/closeUp.ts';
import { Flyers } from '#script/view/base/Flyers.ts';
import { showOnly } from '#script/view/base/moves.ts';
import { lock } from '#script/view/base/screenLock.ts';
import { breakFloor, hitPerson, OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import type { CounterOptions } from '#script/view/kinds/DebtLevel/DebtCounter.ts';
import { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { TalkOptions } from '#script/view/kinds/DebtLevel/Dialogue.ts';
import { hammer } from '#script/view/kinds/DebtLevel/hammer.ts';
import { PhoneLock } from '#script/view/kinds/DebtLevel/safe/locks.ts';
import { readNote } from '#script/view/kinds/DebtLevel/safe/SafeDebt.ts';
import { box } from '#script/view/kinds/DebtLevel/tools.ts';
import { CODE, FAREWELL } from './data.ts';

const WORKER = '天选打工人';
const FINGER = '手指骨折诊断书';
/** The worker's finger lasts for so many taps. */
const TAPS = 5;
/** Seconds in which saved hours rise from where they were saved. */
const RISE = 0.8;
/** Where the boss has left the picture. */
const OUTSIDE = 1000;

/** It is midnight and nobody may go home. Whatever is found takes hours off the overtime. */
export class Level_251 extends DebtLevel {
  /** The two résumés, the dark, the pie that the sleeper dreams of, the phone's blinking, and the label that rises. */
  jianLiNode!: Node;
  pingMuHeiNode!: Node;
  daBingNode!: Node;
  shouJiNode!: Node;
  labelNode!: Node;

  override opening = { entry: '开场', after: 0.5 };
  override finder = '老板';
  /**
   * Turns 22 into "22 h" for the counter.
   */
  override counting: CounterOptions = { write: (hours) => `${hours} h` };
  override talk: TalkOptions = { silences: false };

  private labels!: Flyers;
  protected override setUp(): void {
    this.labels = this.part('复制池').add(Flyers, { model: this.labelNode });
    this.ignoreTaps('老板', '地砖', '大佬座位', '屏幕变黑');
    // Maps each target of the hammer to its effect. Striking the tile brings out the chip that the
    // prefab keeps hidden.
    hammer(this, '锤子', {
      地砖: breakFloor(this, '地砖', 'AI智能', 1),
      老板头: hitPerson(this, '老板', { cry: OUCH.him, from: [-200, 150], times: 4, rests: 'daiji1' }),
    });
    this.pie();
    this.power();
    this.television();
    this.phone();
    this.documents();
    this.worker();
    this.applicants();
  }

  protected override found(thing: Node): void {
    super.found(thing);
    this.labels.raise(`-${this.clue.price}h`, thing, RISE);
    // These two have to stay in the picture after they are found: the worker still has taps left,
    // and the socket still shows its sparks.
    if ([WORKER, '拔电源'].includes(thing.name)) thing.active = true;
  }
  override ShowQiPaoKuang(who: string, text: string, voiced = true): void {
    super.ShowQiPaoKuang(who, text, voiced);
    // The walk hangs on the exact words, so the line spoken for the date must remain the FAREWELL
    // constant.
    if (text === FAREWELL) this.walkOut();
  }

  /** He has a date, and is stood up. Once the level has ended he comes back without a word. */
  private walkOut(): void {
    const boss = this.part('老板');
    const { x, y } = boss;
    // Asked on his return rather than at the start, because the date may itself be the find that
    // ends the level.
    const back = (): void => {
      if (!this.hasEnded) this.say('回来');
    };
    // Matches the walk below: 2 + 0.5 + 1 + 0.5 = 4 seconds.
    lock(this, 4);
    boss.run(wait(2), moveTo(0.5, OUTSIDE, y), wait(1), moveTo(0.5, x, y), call(back));
  }

  /** The pie that the boss has drawn fills the one who sleeps. */
  private pie(): void {
    const [pie, sleeper] = [this.part('画饼'), this.part('员工1')];
    const steams = (hot: boolean): void => void (pie.child('热气').active = hot);
    const eaten = (): void => {
      this.OnAnswer(pie);
      sleeper.need(Skeleton).play('daiji', 0);
      this.PlaySound_Other('吃黄瓜');
    };
    const feed = (): void => {
      steams(false);
      this.daBingNode.active = false;
      // The pie first flies to the sleeper, then counts, and is hidden last.
      pie.run(moveTo(0.25, sleeper.x, sleeper.y), call(eaten), hide());
    };
    this.carry('画饼', { pressed: () => steams(true), missed: () => steams(false), drop: { on: sleeper, do: feed } });
    // The dream doubles as the sign that he still sleeps; once he is fed a tap makes no sound.
    this.button('员工1', () => this.daBingNode.active && this.PlaySound('打呼噜'));
  }

  private power(): void {
    const blackOut = (breaker: Node): void => {
      this.PlaySound('眨眼');
      this.pingMuHeiNode.active = true;
      this.timeline([
        [0.3, () => this.OnAnswer(breaker)],
        [3, () => void (this.pingMuHeiNode.active = false)],
      ]);
    };
    const unplug = (plug: Node): void => {
      this.OnAnswer(plug);
      // Only the first two children, the socket and the sparks, are switched. The third is the
      // plug, which has looks of its own and must stay visible.
      const show = (state: number): void =>
        plug.children.slice(0, 2).forEach((look, i) => void (look.active = i === state));
      show(1);
      showOnly(plug.child('插头'), '拔下');
      this.scheduleOnce(() => show(0), 1.9);
    };
    this.button('关电闸', blackOut, true);
    this.button('拔电源', unplug, true);
  }

  /** Once it has shown the news it can be pushed aside, with all that it stands on. */
  private television(): void {
    const screen = this.part('电视机').child('屏幕');
    const play = (): void => {
      screen.active = true;
      this.PlaySound('电视');
      this.study(this.part('假新闻'), '电视');
    };
    this.button('假新闻', play);
    const pushed = (): void => {
      // Until the news has lit the screen a swipe is ignored and can be tried again.
      if (!screen.active) return;
      set.disable();
      this.part('密码').active = true;
      for (const thing of ['电视机', '抽屉', '辞职报告'].map((name) => this.part(name))) {
        // A hidden thing is shifted at once instead of gliding, so a letter still in the drawer
        // goes from x -450 to -300 and lies in the right place when it appears.
        if (thing.active) thing.run(moveBy(0.5, 150, 0));
        else thing.x += 150;
      }
    };
    const set = this.prop('电视机', { swipe: { way: 'any', over: 50, do: pushed } });
  }

  private phone(): void {
    const chat = this.node.child('聊天界面');
    const read = (): void => {
      chat.active = false;
      this.OnAnswer(this.part('晚上有约'));
    };
    const opened = (): void => {
      this.removeButton(this.part('手机'));
      this.shouJiNode.active = false;
      // Leaves the message on show for a second before it closes and counts.
      this.scheduleOnce(read, 1);
    };
    // This name hides the imported screen lock inside this method. The note is asked about through
    // a function, so the phone sees its state at that moment, not at set-up.
    const lock = new PhoneLock(this, chat, { code: CODE, known: () => this.part('密码').active, opened });
    this.button('手机', () => lock.show());
    this.button('密码', readNote);
  }

  private documents(): void {
    const drawer = this.part('抽屉');
    const resign = (letter: Node): void => {
      this.removeButton(drawer);
      showOnly(drawer, '关');
      letter.active = false;
      this.read(letter.name);
    };
    this.button('抽屉', box(this, '抽屉', ['辞职报告']));
    this.button('辞职报告', resign, true);
    for (const name of [FINGER, '眼圈发黑诊断书']) this.button(name, () => this.read(name), true);
  }
  /** A document is found when its close-up is put away. It waits for one that is being read. */
  private read(name: string): void {
    const pages = this.node.child('诊断书');
    if (this.hasEnded) return;
    // Calls itself again once the open one is closed, which also repeats the check above in case
    // that find ended the level.
    if (pages.active) pages.once('closed', () => this.read(name));
    else {
      const closed = (): void => {
        // The find counts before waiting documents are told, so they see whether the level is
        // over.
        this.OnAnswer(this.part(name));
        pages.emit('closed');
      };
      growCloseUp(pages, { page: name, closed });
    }
  }

  /** Every tap makes him type an hour's work, until a finger gives way. */
  private worker(): void {
    const worker = this.part(WORKER);
    const doll = worker.need(Skeleton);
    let taps = 0;
    let txdgrLabel: Label | undefined;
    worker.on('skeleton', (what: string) => {
      // Each time a movement ends he goes back to idling, and after the fifth tap to crying.
      if (what === 'complete') doll.play(taps < TAPS ? 'daiji1' : 'daiji2', 0);
    });
    this.button(WORKER, () => {
      taps++;
      if (taps === 1) {
        // Has to come before OnAnswer: answerNum is still the index of the slot this find is about
        // to fill. Later taps write their number into that same slot.
        txdgrLabel = this.answerFather?.children[this.answerNum]?.child('priceLabel').need(Label);
        this.OnAnswer(worker);
        this.PlaySound_Other('敲键盘');
      } else {
        this.PlaySound(taps < TAPS ? '敲键盘' : '骨折');
        // Only the first tap is a find; taps two to five each take one more hour directly.
        this.AddMoney(1);
        // The price is looked up by name because another find may have been made since the first
        // tap.
        this.labels.raise(`-${this.priceDataMap[WORKER]?.price}h`, { x: worker.x, y: worker.y + 150 }, RISE);
      }
      doll.play('ju', 3);
      if (txdgrLabel) txdgrLabel.text = `${taps}`;
      if (taps < TAPS) return;
      this.removeButton(worker);
      this.scheduleOnce(() => this.read(FINGER), 1);
    });
  }

  private applicants(): void {
    const pile = this.jianLiNode.child('简历列表');
    // The index is fixed here at set-up, so 0 still means the ox after the pages have changed
    // places.
    pile.children.forEach((resume, i) => void resume.child('录用').on('touchend', () => this.GetPeople(i)));
    // A touch on the list moves its first page behind the other in the order of children, which
    // brings it to the front.
    pile.on('touchend', () => void pile.addChild(pile.children[0] as Node, 1));
    this.button('简历', () => void (this.jianLiNode.active = true), true);
  }
  /** Hires the ox (0) or the fish (1). */
  GetPeople(resume: number): void {
    const star = resume === 0;
    const [seat, cry] = [this.part('大佬座位'), star ? '牛' : '鱼人'];
    this.jianLiNode.active = false;
    seat.active = this.part('大佬头部').active = true;
    seat.need(Skeleton).play(star ? 'niu' : 'yu', 0);
    // The first picture on the computer is the joker and the second the rising chart, so the ox
    // gives 1 and the fish 0.
    showOnly(this.part('工位').child('电脑'), Number(star));
    if (star) this.OnAnswer(this.part('职场牛人'));
    else this.scheduleOnce(() => this.OnAnswer(this.part('摸鱼达人')), 0.8);
    this.PlaySound_Other(cry);
    this.button('大佬头部', () => this.PlaySound(cry));
  }
}
