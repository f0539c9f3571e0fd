/*
 * Tells level 310 as a chain of scenes, in which the callback that ends one scene starts the next.
 * Both visitors can be let in or refused; letting one in, or missing the last chance after the
 * second, ends in a wait for a touch and a restart. The win takes two refusals and a touch on the
 * statue in time. Timers and movements start side by side and don't wait for each other, so their
 * lengths have to be changed together.
 */
import { call, moveTo, scaleTo, together, wait } from '#engine';
import { VisitorStory } from '#script/view/kinds/DialogueClue/VisitorStory.ts';
import { ghost, inClearing, type Line, robber, voices } from './data.ts';

/**
 * Lifts the statue over its neighbours while it glides from its place by the door to the middle.
 */
const IN_FRONT = 999;
/** Says that a touch begins anew. */
const AGAIN = '重来';

/** In the woods a demon was sewing itself a skin. Two lost girls ask for a bed: take in neither, and call on the guardian. */
export class Level_310 extends VisitorStory<Line> {
  override levelNum = 310;
  protected override readonly voices = voices;

  protected override begin(): void {
    this.music();
    // The bush answers a touch only after the thought has ended, at the same moment as the hint
    // appears.
    this.think('嗯~~~舒服了', () => {
      this.PlaySound_Other('女生尖叫');
      this.setState('主角', '吓到');
      this.show('提示');
      this.onPress('草丛', () => this.partBush());
    });
  }
  private partBush(): void {
    const push = (name: string, x: number): void => {
      const hand = this.part(name);
      hand.active = true;
      hand.run(moveTo(0.5, x, hand.y));
    };
    push('左手', -120);
    push('右手', 136);
    this.hide(['提示', '主角']);
    this.zoomTo(0.5, 1, this.content.x, this.content.y, () => {
      this.part('小草').active = false;
      this.fadeOver(() => this.startScene2());
    });
  }

  private startScene2(): void {
    this.startScene(2, inClearing);
    this.spy(inClearing, { monster: '动作', clip: 'daiji_01', zoom: [2.5, 800, -450] }, () => this.startScene3());
  }

  private startScene3(): void {
    const refuse = (): void =>
      this.speak(robber, '哼！臭直男。', () => {
        this.shutDoor(robber);
        this.scheduleOnce(() => this.fadeOver(() => this.startScene4(), '一时辰后'), 0.5);
      });
    this.expect(3, robber);
    this.PlaySound_Other('敲门声');
    this.think('这么晚了！谁啊！', () => {
      this.openDoor();
      this.receive(robber, { 同意: () => this.rob(), 拒绝: refuse });
    });
  }
  private rob(): void {
    const line = '快把值钱的交出来。';
    const strike = (): void => {
      this.blacken();
      // The scream starts half a second into the dark and the restart follows at 1.5, which leaves
      // the scream one second to be heard.
      this.scheduleOnce(() => this.PlaySound_Other('男人惨叫'), 0.5);
      this.restart(1.5);
    };
    this.playClip(robber.node, 'daiji_qiangjie');
    this.speak(robber, line);
    this.PlaySound_Other('恐怖转场');
    // The wait for a touch begins 0.25 seconds after the time counted for the line, so an
    // impatient tap during the threat doesn't cut it short.
    this.scheduleOnce(() => this.awaitTouch(AGAIN, strike), 0.25 + this.seconds(line));
  }

  private startScene4(): void {
    const receive = (): void => this.receive(ghost, { 同意: () => this.haunt(), 拒绝: () => this.refuse() });
    const open = (): void => {
      this.openDoor();
      this.think('嗯？没人啊！', receive);
    };
    this.expect(4, ghost);
    this.PlaySound_Other('女生尖叫');
    this.scheduleOnce(() => this.present('开门', open), 0.5);
  }
  private haunt(): void {
    this.part(ghost.node).active = false;
    this.part('鬼动作').active = true;
    this.PlaySound_Other('恐怖转场');
    this.PlaySound_Other('女鬼笑');
    this.lose();
  }
  private refuse(): void {
    this.shutDoor(ghost);
    // The first callback is for a touch on the statue, the second for letting the chance pass. In
    // the tests a touch 2.6 seconds after the refusal still wins, and one after 2.8 seconds comes
    // too late.
    this.lastChance(
      '真的是，现在的女孩子这么容易迷路的嘛？',
      '钟馗像',
      () => this.invoke(),
      () => this.startScene5(),
    );
  }
  private invoke(): void {
    const [statue, apparition] = [this.part('钟馗像'), this.part('钟馗显灵')];
    const seize = (): void => {
      this.part('门关').active = false;
      this.part('门开').active = this.part('门开/门特效').active = true;
    };
    const appear = (): void => {
      this.PlaySound_Other('成功');
      statue.active = false;
      apparition.active = true;
      apparition.run(wait(0.5), scaleTo(0.5, 0), call(seize));
    };
    statue.zIndex = IN_FRONT;
    this.setState(statue, '全部');
    statue.run(moveTo(0.5, 0, 0), call(appear));
    // Counted from the touch, not from the end of the movements. The statue takes 0.5 seconds to
    // the middle, the apparition stands for 0.5 and shrinks for 0.5, so the door opens at 1.5 and
    // stays in view for two seconds.
    this.win(3.5);
  }

  private startScene5(): void {
    this.startScene(5);
    const demon = this.part('鬼动作');
    const ask = (): void => {
      // The question has no end of its own, because it has to stand until the touch that begins
      // anew.
      this.say('鬼动作/鬼', '你看我美吗', Number.POSITIVE_INFINITY);
      this.lose();
    };
    const rise = (): void => {
      this.PlaySound_Other('恐怖转场');
      this.scheduleOnce(ask, 0.5);
    };
    this.think('唉！睡觉，睡觉！', () => {
      demon.active = true;
      demon.run(together(scaleTo(0.1, 1), moveTo(0.1, 0, -100)), call(rise));
    });
  }

  /** The next touch begins anew. */
  private lose(): void {
    this.awaitTouch(AGAIN, () => this.restart(0));
  }
}
