/*
 * Runs the story as a chain of scenes, each started by the callback that ends the one before:
 * scream, peephole, first visitor, second visitor and, if the chain is not put on, the bedroom.
 * The first visitor's two answers lead on alike. With the second, one answer ends in a restart,
 * and the other opens the short chance to win.
 */
import { moveTo, scaleTo, together, wait } from '#engine';
import { VisitorStory } from '#script/view/kinds/DialogueClue/VisitorStory.ts';
import { cat, inCorridor, type Line, voices, wife } from './data.ts';

/** Where her head shows in the gap of the door. */
const GAP = 175;

/** Something with a tail has eaten the neighbour. Two women come asking for him: say nothing, and put the chain on. */
export class Level_306 extends VisitorStory<Line> {
  override levelNum = 306;
  protected override readonly voices = voices;
  override quanTime = null;
  /**
   * Lets startGame run once, whether the timer or the first touch gets there first.
   */
  private IsStartGame = false;

  protected override begin(): void {
    this.music();
    this.scheduleOnce(this.startGame, 1);
    this.atNextTouch(() => this.startGame());
  }

  /**
   * Without the guard a touch followed by the timer would repeat the scream and set up the door
   * press twice.
   */
  private startGame(): void {
    if (this.IsStartGame) return;
    this.IsStartGame = true;
    const [cry, door] = [this.part('啊'), this.part('门')];
    this.PlaySound_Other('男人惨叫');
    cry.active = true;
    this.scheduleOnce(() => (cry.active = false), 1);
    this.show('门/提示');
    this.onPress(door, () => {
      door.active = false;
      this.fadeOver(() => this.startScene2());
    });
  }

  private startScene2(): void {
    this.startScene(2, inCorridor);
    this.present('猫眼');
    this.spy(inCorridor, { monster: '猫妖动作', clip: 'daiji_02', zoom: [2.2, -100, -170] }, () => this.startScene3());
  }

  /**
   * leave returns a handler for one button; both answers share what follows and differ only in her
   * parting line.
   */
  private startScene3(): void {
    const leave = (line: Line) => (): void =>
      this.speak(wife, line, () => {
        this.shutDoor(wife);
        this.scheduleOnce(() => this.fadeOver(() => this.startScene4(), '几分钟后', 0.5), 1);
      });
    this.remove('猫眼');
    this.expect(3, wife);
    this.answerKnock('谁啊！门都要敲坏了。', () =>
      this.receive(wife, { 看见: leave('非常感谢'), 没看见: leave('那我再去找找吧') }),
    );
  }

  private startScene4(): void {
    const receive = (): void => this.receive(cat, { 看见: () => this.admit(), 没看见: () => this.deny() });
    this.expect(4, cat);
    this.scheduleOnce(() => this.answerKnock('又是谁啊？没完没了的。', receive), 1.5);
  }
  /**
   * The order is knock, thought, open door, then the visitor's part, so then can rely on the door
   * being open.
   */
  private answerKnock(grumble: Line, then: () => void): void {
    this.PlaySound_Other('敲门声');
    this.think(grumble, () => {
      this.openDoor();
      then();
    });
  }

  private admit(): void {
    this.PlaySound_Other('女鬼笑');
    this.PlaySound_Other('恐怖转场');
    this.playClip('女二/动作', 'daiji_guiyi');
    this.present('关门', () => this.peekIn());
  }
  /**
   * The head reaches the gap after 1.5 + 0.25 = 1.75 seconds, just as the line begins. The line
   * lasts 1.4, so asked is 3.15 and the restart comes at 4.9. The bubble has no end of its own,
   * because the restart clears the scene.
   */
  private peekIn(): void {
    const line = '你真的看见了吗？';
    const head = this.part('门微开/猫妖探头');
    const asked = 1.75 + this.seconds(line);
    this.shutDoor(cat);
    this.part('门关').active = false;
    this.part('门微开').active = true;
    head.run(wait(1.5), moveTo(0.25, GAP, head.y));
    this.timeline([
      [1.75, () => this.say(head, line, Number.POSITIVE_INFINITY, `${cat.voice}/${line}`)],
      [asked, () => this.blacken()],
      [asked + 0.5, () => this.PlaySound_Other('男人惨叫')],
      [asked + 0.75, () => this.PlaySound_Other('咀嚼声')],
      [asked + 1.75, () => this.restart(0)],
    ]);
  }

  private deny(): void {
    const chain = this.part('防盗栓');
    // A quarter turn lays the hanging links sideways across the door before the win.
    const bolt = (): void => {
      chain.angle = -90;
      this.win(3);
    };
    // The door shuts and the chance begins only after her line has ended; letting it run out leads
    // to the bedroom.
    this.speak(cat, '那我再去找找吧', () => {
      this.shutDoor(cat);
      this.lastChance('今天怎么这么奇怪，都来找老公。', chain, bolt, () => this.startScene5());
    });
  }

  /**
   * His thought lasts 2 seconds and the pounce comes at 2.5, so he has finished before the beast
   * appears. The restart follows 2.1 seconds later, at 4.6.
   */
  private startScene5(): void {
    const pounce = (): void => {
      this.part('猫').run(together(scaleTo(0.1, 1), moveTo(0.1, 0, 0)));
      this.timeline([
        [0.1, () => this.PlaySound_Other('恐怖转场')],
        [2.1, () => this.restart(0)],
      ]);
    };
    this.startScene(5);
    this.think('唉！不管拉，还是睡觉吧。', undefined, '');
    this.scheduleOnce(pounce, 2.5);
  }
}
