/*
 * Plays the telescope story, driven by the number of finds. Tapping the telescope opens scene2;
 * from then on OnAnswer handles a found clue, rings it and calls count, which looks the new total
 * up in thresholds to start the next turn. The order is fixed: the room, the windows, the flat,
 * the flat again once he is home, then the room for the phone call, whose last tap wins. Many
 * delays match the length of a fade, so the two have to be changed together.
 */
import { forever, moveBy, type Node, sequence, turnBy } from '#engine';
import type { ViewportOptions } from '#script/view/base/PictureViewport.ts';
import type { UIJumpText } from '#script/view/base/UIJumpText.ts';
import { FindScene } from '#script/view/kinds/StoryScene/clues/FindScene.ts';
import { cycle, slideToEdge } from '#script/view/kinds/StoryScene/effects.ts';
import { TAP_TRAVEL } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { CALL, captions, documents, FIGHT, OPENING } from './data.ts';

/** A new telescope, the windows across the street, and behind one of them somebody who needs help. */
export class Level_298 extends FindScene {
  /** The telescope's frame. */
  lens!: Node;
  /** The ring to copy. */
  quan!: Node;
  font!: UIJumpText;
  /** The fright. */
  endtx!: Node;
  /**
   * Gives the type alone and emits no field, so this class does not reset what the base class
   * holds under that name.
   */
  declare hei: Node;

  override frightening = true;
  override view: ViewportOptions = { wheel: 0 };
  /**
   * The prefab puts this word in front of the names of its tap targets; pages go by the bare name.
   */
  override sign = '点击';

  /** What happens at so many finds. */
  private readonly thresholds: Record<number, () => void> = {
    // Totals pick the step, not clue names: four windows make 4, the fight 5, the flat's seven
    // things 12, the wall camera 13 and the man 14. Adding or dropping a clue shifts the totals
    // after it.
    4: () => this.fightBegins(),
    5: () => this.turnDial(),
    12: () => this.scheduleOnce(this.playSXT, 2),
    13: () => this.startScene3x(),
    14: () => this.scheduleOnce(this.seen, 1.5),
  };

  protected override begin(): void {
    // The clue beneath wakes 0.1 seconds after the tap, so the tap that pulls the curtain cannot
    // count as the find too.
    const pullCurtain = (): void => {
      this.hide('洗澡帘子', 0.5);
      this.scheduleOnce(() => (this.part('点击洗澡').active = true), 0.1);
    };
    this.onTap('scene2/洗澡帘子', pullCurtain, { once: true, within: TAP_TRAVEL });
    this.enter('scene1');
    this.timeline([
      [0.5, () => this.showCaption(OPENING)],
      [2, () => this.offerTelescope()],
    ]);
  }
  private offerTelescope(): void {
    this.show('箭头');
    this.part('箭头').children[0]?.run(forever(sequence(moveBy(0.5, 0, 50), moveBy(0.5, 0, -50))));
    this.onTap('点击望远镜', () => this.lookThrough(), { once: true, within: TAP_TRAVEL });
  }
  private lookThrough(): void {
    this.hide(['箭头', '窗帘关']);
    this.scheduleOnce(() => this.inTheDark(() => this.startScene2()), 0.5);
  }
  private startScene2(): void {
    this.lens.active = true;
    this.resetView(0, 0, 1.5);
    this.enter('scene2');
    this.gather();
  }

  protected override OnAnswer(answer: Node): void {
    const item = this.clueOf(answer);
    const usage = this.lens.child('用法');
    // For a document this runs when its page closes, so caption, count and ring wait for the
    // reader; other clues run it at once.
    const take = (): void => {
      usage.active = true;
      const caption = captions[item];
      if (caption) this.showCaption(...caption);
      this.count();
      this.addQuan(answer);
    };
    this.forget(item);
    if (documents.includes(item)) {
      usage.active = false; // it would shine through the page
      this.page(item, { closed: take });
    } else take();
    this.PlaySound('成功');
  }
  protected override count(): void {
    this.font.string = ++this.answerCount;
    // Totals without an entry, such as 1 or 6, change the number and nothing else.
    this.thresholds[this.answerCount]?.();
  }
  private addQuan(answer: Node): void {
    // The ring grows with its clue plus a fixed margin: a tap area of 380 by 400 gets one of 442
    // by 464. The clone starts hidden like its template, so it has to be shown.
    const ring = answer.addChild(this.quan.clone());
    this.show(ring.setSize(answer.width * 1.1 + 24, answer.height * 1.1 + 24));
  }

  private fightBegins(): void {
    // The lock lasts as long as the timeline below. The view goes to the window's place times
    // -1.5, the zoom set in startScene2: -450 gives 675 and 518 gives -777.
    this.lockScreen(4.5);
    this.timeline([
      [3, () => this.look(675, -777)],
      [3.5, () => this.hide('家暴窗帘', 1)],
      [4.5, () => this.showCaption(FIGHT)],
      [4.5, () => (this.part('点击家暴').active = true)],
    ]);
  }
  private turnDial(): void {
    const dial = this.lens.child('刻度');
    dial.active = true;
    dial.run(turnBy(2, 90));
    this.PlaySound('齿轮声');
    // The dark starts at 1 second and takes 0.8 to close, so it is full when the scene changes at
    // 2, just as the dial's turn ends.
    this.timeline([
      [1, () => this.show(this.hei, 0.8)],
      [2, () => this.hide(this.hei, 0.5)],
      [2, () => this.hide(dial)],
      [2, () => this.startScene3()],
    ]);
  }
  private startScene3(): void {
    this.resetView(-230, 150, 1);
    this.enter('scene3');
    this.gather();
  }
  private playSXT(): void {
    this.part('点击摄像头').active = true;
    this.PlaySound('电流声');
    cycle(this, '点击摄像头/灯', 0.2);
  }

  /** The flat as it is now: he has come home. */
  private startScene3x(): void {
    this.show(this.hei, 0.5);
    // Waits out the fade to dark, so the player does not see the flat being rearranged.
    this.scheduleOnce(() => {
      // Clones made by addQuan are found by their template's name; children without a ring are
      // skipped.
      for (const ring of this.scene.children.map((answer) => answer.find('quan'))) if (ring) ring.active = false;
      this.remove('点击摄像头', '点击女人', '点击皮带', '点击伤情鉴定书');
      for (const part of this.parts(['摄像机', '点击男人'])) part.active = true;
      this.hide(this.hei, 0.5);
      this.resetView();
    }, 0.5);
  }
  private seen(): void {
    const { endtx } = this;
    endtx.x = -2 * this.content.x;
    this.setState(this.lens.child('用法'), '躲');
    this.pop(endtx);
    this.show(endtx, 0.1);
    this.PlaySound('恐怖转场');
    // The picture takes taps after half a second, so a tap still meant for the flat does not close
    // the fright at once.
    this.scheduleOnce(() => this.onTap(endtx.child('end'), () => this.lookAway(), { once: true }), 0.5);
  }
  private lookAway(): void {
    this.hide(this.endtx);
    this.inTheDark(() => this.startScene1x(), 1, 0.5);
  }

  private startScene1x(): void {
    this.enter('scene1');
    this.lens.active = false;
    this.setState(this.part('我').setPosition(470, -520), '吓');
    this.resetView();
    // The phone answers once the slide has ended, not before. Moving the arrow's parent is enough,
    // since its child still has the bobbing from offerTelescope.
    slideToEdge(this, 'right', 2, () => {
      this.show(this.part('箭头').setPosition(820, -20));
      this.onTap('点击电话', () => this.callForHelp(), { once: true });
    });
  }
  private callForHelp(): void {
    const { hei } = this;
    this.hide('箭头');
    this.PlaySound('电话');
    // The words are switched on before their parent fades in, and the winning tap is bound two
    // seconds later, so an early tap cannot end the level.
    this.timeline([
      [1, () => this.PlaySound(CALL)],
      [1, () => (hei.child('font').active = true)],
      [1, () => this.show(hei, 0.5)],
      [3, () => this.onTap(hei.child('bg'), () => this.win(0), { once: true })],
    ]);
  }
}
