/*
 * Runs level 292 as a chain of scenes: corridor, room, camera footage, and the room again. A scene
 * ends when its last clue or tap starts the next, mostly through a moment of darkness. The
 * inherited answerCount gates these steps and starts over in the room, while piece runs on through
 * the whole level and feeds the counter on screen.
 */
import { moveBy, type Node, scaleTo } from '#engine';
import { cycle, knock, slideToEdge } from '#script/view/kinds/StoryScene/effects.ts';
import { XRAY, XrayScene } from '#script/view/kinds/Xray/XrayScene.ts';
import { alarming, corridor, HAND, LAUGH, OPENING, room, WELCOME } from './data.ts';

/** A cleaner is called to a hotel room late at night, and sees more than she should. */
export class Level_292 extends XrayScene {
  /** Strange things so far. */
  piece = 0;
  /**
   * Three finds can start the music; this lets only the first of them do it.
   */
  private isBGM = false;

  protected override begin(): void {
    this.enter('scene1');
    this.resetView(50);
    this.lens.setMask();
    this.timeline([
      [1, () => this.showCaption(OPENING)],
      [3, () => this.startScene1()],
    ]);
  }

  private startScene1(): void {
    for (const [clue, line] of Object.entries(corridor))
      this.onTap(clue, () => this.notice(clue, line), { once: true });
  }
  private notice(clue: string, line: string): void {
    this.showCaption(line);
    this.ring(this.part(clue));
    this.PlaySound('成功');
    this.setFont();
    // The exact comparison makes the third clue, in whatever order they come, schedule the door
    // once.
    if (++this.answerCount === 3) this.scheduleOnce(this.doorGives, 2);
  }
  private doorGives(): void {
    const goIn = (): void => {
      this.PlaySound('开门');
      this.inTheDark(() => this.startScene2());
    };
    this.setState('点击门框', 1);
    this.onTap('点击门框', goIn, { once: true });
  }

  private startScene2(): void {
    this.resetView();
    this.enter('scene2');
    // The quilt is held back here and opened in startScene2x, when there is a hand to find under
    // it.
    this.lens.openMask(this.named(XRAY).filter(({ name }) => name !== '透视被子'));
    this.answerCount = 0;
    this.seek(Object.keys(room));
  }
  protected override OnAnswer({ name }: Node): void {
    this.answerCount++;
    this.showCaption(room[name] as string);
    this.setFont();
    // The hand leaves early: it ends the level and must not play the sound of success.
    if (name === HAND) {
      this.caught();
      return;
    }
    if (alarming.includes(name) && !this.isBGM) {
      this.isBGM = true;
      this.music('bgm1');
    }
    this.PlaySound('成功');
    // The room table has nine entries, but the hand is still hidden, so eight finds complete this
    // visit.
    if (this.answerCount === 8) this.cameraWakes();
  }
  private cameraWakes(): void {
    const buzz = (): void => void this.PlaySound('电流声');
    const letThrough = (on: boolean): void => {
      for (const part of [this.maskItem, this.maskItem.child('镜片')]) part.touchThrough = on;
    };
    const watch = (): void => {
      // Undoes letThrough(true), so that the lens takes touches again when the room returns.
      letThrough(false);
      this.unschedule(buzz);
      this.inTheDark(() => this.startScene3());
    };
    letThrough(true); // the lens may lie over the camera
    cycle(this, '摄像头', 0.1);
    this.schedule(buzz, 1);
    slideToEdge(this, 'right', 2);
    this.onTap('摄像头', watch, { once: true });
  }

  /** What the camera has seen. */
  private startScene3(): void {
    this.music('bgm2');
    this.resetView(-100);
    this.enter('scene3');
    this.show('取景框', 0);
    this.maskItem.active = false;
    this.timeline([
      [0.5, () => knock(this)],
      [3, () => this.onTap('门', () => this.bodyFalls(), { once: true })],
    ]);
  }
  private bodyFalls(): void {
    this.setFont();
    this.remove('门');
    this.show('尸体', 0.5);
    this.PlaySound('恐怖转场');
    this.onTap('尸体', () => this.bodyGoes(), { once: true });
  }
  private bodyGoes(): void {
    const hand = this.part('手');
    this.setFont();
    hand.active = true;
    // The hand starts 300 to the right of its place and reaches in for 0.4 s. Then hand and body
    // move 850 to the right in the same 0.5 s, so it looks as if one drags the other; change both
    // moves together.
    hand.x += 300;
    hand.run(moveBy(0.4, -300, 0), moveBy(0.5, 850, 0));
    this.timeline([
      [0.4, () => this.part('尸体').run(moveBy(0.5, 850, 0))],
      [0.4, () => this.PlaySound('啊')],
      [1.4, () => this.inTheDark(() => this.startScene2x())],
    ]);
  }

  /** Back in the room the boss is waiting. */
  private startScene2x(): void {
    this.enter('scene2');
    this.remove('取景框');
    this.content.x = 0;
    this.setState('门', 1);
    for (const part of this.parts(['老板', HAND])) part.active = true;
    this.lens.openMask(this.parts('透视被子'));
    this.showCaption(WELCOME);
  }
  private caught(): void {
    this.setState('老板', 1);
    this.timeline([
      [2.5, () => this.bossLeaps()],
      [4.5, () => this.win()],
    ]);
  }
  private bossLeaps(): void {
    // The shorter side of the screen sets the size: at 750 the boss grows from 0.5 to 1, at 1500
    // to 2.
    const { width, height } = this.world.root;
    this.PlaySound('恐怖转场');
    this.show('alertLB');
    this.node
      .child('alertLB/老板')
      .setScale(0.5)
      .run(scaleTo(0.2, Math.min(width, height) / 750));
    this.showCaption(LAUGH);
  }

  /**
   * Counts up as well as writing, so call it once per find: 3 + 8 + 2 for the body + 1 for the
   * hand = 14.
   */
  private setFont(): void {
    this.font.string = ++this.piece;
  }
}
