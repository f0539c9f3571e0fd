/*
 * Runs the story from the opening words through the classroom to the school gate, where the clues
 * are found in two parts. The end of the first part brings the second father, the end of the
 * second brings the choice. Either button leads to gossip and a restart, while joining the hands
 * leads to the family photo and the win. Scenes are chained by timelines whose seconds count from
 * the call, so a changed duration must be matched in the steps that rely on it.
 */
import { call, fadeTo, moveTo, type Node, type TouchEvent, to } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { StagedClueLevel } from '#script/view/kinds/StagedClue/StagedClueLevel.ts';
import { clues, durations, gossip, greetings } from './data.ts';

/** So far from where the finger came down a swipe on a hand is judged. */
const SWIPE = 50;

/** One father has looked for him all his life, the other has brought him up. He need not choose. */
export class Level_325 extends StagedClueLevel {
  override readonly clues = clues;
  override readonly durations = durations;
  override grows = 0.2;
  /**
   * One callback for each part, in order. The first leaves 2 s before the car comes, the second
   * acts at once.
   */
  protected override readonly partEnds = [() => this.scheduleOnce(this.onScene1, 2), () => this.onScene2()];

  protected override begin(): void {
    this.music('前bgm');
    this.onLabAnim1();
  }
  private onLabAnim1(): void {
    this.timeline([
      ...this.part('labList').children.map((row, i) => [0.5 + i * 1.5, () => this.show(row, 1)] as const),
      [5, () => this.awaitTap(() => this.inClass())],
    ]);
  }
  /** The stage waits for a touch, and says so. */
  private awaitTap(then: () => void): void {
    // The prompt goes before the next scene starts, so it does not lie over it.
    const go = (): void => {
      this.remove('click');
      then();
    };
    this.appear('click');
    this.onTap('click', go, { on: 'press', once: true });
  }
  /**
   * The mask grows from 1 to 2 s and is swapped for the full classroom just as it is done.
   */
  private inClass(): void {
    this.hide('labList', 1);
    this.timeline([
      [1, () => this.part('mask').run(to(1, { width: 2500, height: 2500 }))],
      [2, () => this.remove('mask')],
      [2, () => this.appear('背景')],
      [2, () => this.show(['同学', '我'], 1)],
      [3, () => this.onShuohua1('同学', greetings.同学)],
      [3, () => this.onBlackScreen()],
    ]);
  }
  /**
   * The stage changes at 2.5 s, when the black has fully come (2 + 0.5), and is uncovered only
   * from 3 s.
   */
  private onBlackScreen(): void {
    MySoundMag.instance.puaseMusic();
    this.timeline([
      [2, () => this.show('hei', 0.5)],
      [2.5, () => this.atGate()],
      [3, () => this.hide('hei', 0.5)],
      [3.5, () => this.onShuohua1('生爸', greetings.生爸)],
    ]);
  }
  /**
   * The stage is entered first, since the clues and the sack belong to it. The sack opens once,
   * and only then does the mirror appear.
   */
  private atGate(): void {
    this.enter('stage2');
    this.openBox('prop1');
    this.initAnswer1();
    this.part('蛇皮袋').once('touchstart', () => {
      this.setState('蛇皮袋', '蛇皮袋开');
      this.appear('镜子X');
    });
  }

  /** The other father drives up. */
  private onScene1(): void {
    const car = this.part('跑车');
    // Called when the 0.7 s drive is over. The door takes 0.5 s more, so it stands open at 1.2 s,
    // when the man in the car gives way to the burst.
    const brake = (): void => {
      this.voice.stop('车辆行驶声');
      this.PlaySound('刹车音效');
      car.child('车门').run(to(0.5, { angle: 60 }));
    };
    this.appear('跑车');
    this.PlaySound('车辆行驶声');
    car.run(moveTo(0.7, -310, car.y), call(brake));
    // The clues appear before initAnswer1 is called again for the new part.
    this.timeline([
      [1.2, () => this.remove('跑车/养父')],
      [1.2, () => this.show('养爸1', 0.5)],
      [1.7, () => this.hide('养爸1', 0.5)],
      [2.2, () => this.show('养爸', 1)],
      [3.2, () => this.onShuohua1('养爸', greetings.养爸)],
      [3.2, () => this.appear('法拉利X', '白发X', '报纸X', '怀表X', '录取通知书X')],
      [3.2, () => this.openBox('prop2')],
      [3.2, () => this.initAnswer1()],
    ]);
  }

  /** He is to choose, and both hold out a hand. */
  private onScene2(): void {
    this.appear('btnList', '手1', '手2');
    this.hide('波浪鼓X');
    this.choose(
      { 'btnList/选养父': () => this.onEndAnim('list'), 'btnList/选亲爸': () => this.onEndAnim('list1') },
      { on: 'press' },
    );
    this.initHasd();
    this.scheduleOnce(this.initAnswer1, 1);
  }
  /**
   * Left hand: the first move after a touch decides, and anything under 50 to the right joins the
   * hands, so 49 does and 51 does not. Later moves are ignored until a new touch resets the flag.
   * Right hand: each move is measured from the start, and more than 50 to the left joins them.
   */
  private initHasd(): void {
    const [left, right] = this.parts(['手1', '手2']) as [Node, Node];
    let judged = false;
    const onLeft = ({ touch }: TouchEvent): void => {
      if (!judged && touch.x - touch.startX < SWIPE) this.joinHands();
      judged = true;
    };
    left.on('touchstart', () => (judged = false), this).on('touchmove', onLeft, this);
    right.on('touchmove', ({ touch }: TouchEvent) => touch.startX - touch.x > SWIPE && this.joinHands(), this);
  }
  /** Whichever way it ends, there is no other any more. */
  private endChoice(): void {
    // Hands and buttons go together, so that a finger still held on a hand cannot bring a second
    // ending.
    this.disable('手1', '手2');
    this.remove('btnList', '手1', '手2');
  }

  /** Whomever he takes, people talk. */
  private onEndAnim(list: keyof typeof gossip): void {
    // Each remark is shown together with its sound at the time given in the data. The restart
    // comes after 7 s, so remarks have to be timed before that.
    const remarks = this.part(list).children;
    this.endChoice();
    this.show('hei', 1);
    this.appear(list);
    gossip[list].forEach(([at, sound], i) => {
      this.timeline([
        [at, () => this.PlaySound(sound)],
        [at, () => this.show(remarks[i] as Node, 0.5)],
      ]);
    });
    this.scheduleOnce(() => this.restart(), 7);
  }

  /**
   * The choice is closed first and speech is silenced. The standing father is replaced by the
   * picture that holds a hand, and the last scene follows after 2 s.
   */
  private joinHands(): void {
    this.endChoice();
    this.lines.quiet();
    this.remove('养爸');
    this.appear('养爸牵手');
    this.playClip('生爸', 'dashou_qinba');
    this.playClip('我', 'xiao');
    this.music('后bgm');
    this.scheduleOnce(this.onScene3, 2);
  }
  /**
   * The black takes 1 s to come, and the stage is changed behind it at 1.5 s. It has gone by 2.5
   * s, when the photo starts to fade in.
   */
  private onScene3(): void {
    this.show('hei', 1);
    this.openBox(null);
    this.timeline([
      [1.5, () => this.enter('stage3')],
      [1.5, () => this.content.setPosition(0, 0)],
      [1.5, () => this.hide('hei', 1)],
      [2.5, () => this.part('全家福').run(fadeTo(1, 255))],
      [3.5, () => this.awaitTap(() => this.onWin())],
    ]);
  }
  private onWin(): void {
    MySoundMag.instance.stopBGM();
    this.win();
  }
}
