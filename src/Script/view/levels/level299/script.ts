/*
 * Runs a search through two scenes in which the number of finds drives the story. `begin` enters
 * the first scene and opens its box after two seconds. A find goes through `propToBox` to `count`,
 * which looks up the scene's name and the running total in `thresholds` and starts whatever is
 * entered there. The sixth find leads by a timeline into the second scene, the seventh there wakes
 * a camera, and the eighth starts the ending.
 */
import type { Node } from '#engine';
import { hudOf } from '#script/view/base/Hud.ts';
import { FindScene } from '#script/view/kinds/StoryScene/clues/FindScene.ts';
import { cycle } from '#script/view/kinds/StoryScene/effects.ts';
import { answerMsg, OPENING, type Token } from './data.ts';

/** In an answer's name: it is looked at closely first. */
const CLOSE_UP = 'TX';
const BROTHERS = ['答案兄弟1', '答案兄弟2'];
/** What the last view no longer shows, and what it shows instead. */
const GONE = ['头盔', '照片', '便当', '消防服', '手机', '小孩', '兄弟1', '兄弟2', 'heimu'];
/**
 * The lock among these is an answer itself, and the eighth find of the second scene in the walk.
 */
const COME = ['车轮', '男人', '医生', '答案同心锁2TX'];

/** A firefighter's wedding, and the night on which his wife waits before the emergency room. */
export class Level_299 extends FindScene {
  /** The boxes of the two scenes. */
  prop1!: Node;
  prop2!: Node;
  declare item: Node;
  declare hei: Node;
  alertEnd!: Node;

  override sign = '答案';
  override cardPictures = 'imgw/';
  /** What happens at so many finds in a scene. */
  private readonly thresholds: Record<string, Record<number, () => void>> = {
    scene1: { 6: () => this.yearsPass() },
    scene2: { 7: () => this.scheduleOnce(this.cameraWakes, 3), 8: () => this.remember() },
  };

  protected override begin(): void {
    this.enter('scene1');
    this.music('bgm1');
    this.showCaption(OPENING);
    this.scheduleOnce(() => this.collectIn(this.prop1), 2);
  }
  private collectIn(box: Node): void {
    this.openBox(box);
    this.search();
  }

  /**
   * A clue `誓词TX` gives the token `誓词`, the key into `answerMsg`. Such a find counts when its page
   * is closed, a plain one at once.
   */
  protected override propToBox(answer: Node): void {
    const clue = this.clueOf(answer);
    const token = clue.replace(CLOSE_UP, '') as Token;
    const collect = (): void => {
      const { name, sound } = answerMsg[token];
      this.count();
      this.cards?.add(this.pictureOf(token, answer), { font: name }, answer.toWorld());
      this.showCaption(sound);
    };
    if (clue.includes(CLOSE_UP)) {
      this.page(token, { closed: collect });
      return;
    }
    collect();
    // A tap on either brother takes both away, so the second cannot be tapped for another count.
    // This comes after `collect`, which still needs the answer's picture and place.
    this.remove(...(BROTHERS.includes(answer.name) ? BROTHERS : [answer]));
  }
  /**
   * Thresholds match exact totals: a step that jumps over a number skips what is entered for it.
   */
  protected override count(more = 1): void {
    this.answerCount += more;
    this.thresholds[this.scene.name]?.[this.answerCount]?.();
  }

  /** Everything goes dark around her, and it is another day when it is light again. */
  private yearsPass(): void {
    // The lock holds until the last step at 9 seconds, so the search that `startScene2` opens at 6
    // cannot be used in the dark.
    this.locked = true;
    this.timeline([
      [3, () => this.music('bgm2')],
      [3, () => this.show('heimu/bg', 2)],
      [3, () => this.look(0, 0, 2)],
      [5, () => this.hide('heimu/nvren', 1)],
      [6, () => this.startScene2()],
      [7, () => this.hide('heimu/bg', 2)],
      [9, () => this.unlock()],
    ]);
  }
  private startScene2(): void {
    this.enter('scene2');
    this.resetView();
    this.collectIn(this.prop2);
    // The cover is switched on without a fade, so the scene starts dark and the step at 7 seconds
    // has something to fade out.
    for (const part of this.parts(['heimu', 'heimu/bg'])) part.active = true;
    this.show('heimu/nvren', 1);
  }

  private cameraWakes(): void {
    this.show('点击摄像头');
    this.PlaySound('电流声');
    cycle(this, '点击摄像头', 0.2);
    this.onTap('点击摄像头', () => this.doorOpens(), { once: true });
  }
  private doorOpens(): void {
    this.hide('点击摄像头');
    this.lockFor(2);
    const change = (): void => {
      this.resetView();
      // With the drag taken off, the view stays where `resetView` has put it.
      this.viewport.node.off('touchmove');
      this.remove(...GONE);
      for (const part of this.parts(COME)) part.active = true;
    };
    this.inTheDark(change, 1, 0.5);
  }

  /**
   * No step here unlocks again, which is why the closing tap in `lastWords` is registered with
   * `always`.
   */
  private remember(): void {
    this.locked = true;
    hudOf(this).hide('gametitle', 'vvs');
    this.music('bgm3');
    this.timeline([
      [3, () => this.hide(['医生', this.prop2], 1)],
      [3, () => this.show('男人/bg', 2)],
      [7, () => this.hide('男人/nanren', 2)],
      [9, () => this.show('男人/qiuhun', 2)],
      [13, () => this.hide('男人/qiuhun', 2)],
      [15, () => this.lastWords()],
    ]);
  }
  private lastWords(): void {
    const { alertEnd } = this;
    this.show(alertEnd, 0.5);
    // Line i starts at 0.5 + 2i: 0.5, 2.5, 4.5 seconds. The way out opens at 5, so a fourth line,
    // at 6.5, would come too late for it.
    this.timeline(alertEnd.child('font').children.map((words, i) => [0.5 + 2 * i, () => this.show(words, 1)]));
    this.scheduleOnce(() => {
      this.show(alertEnd.child('继续'));
      this.onTap(alertEnd.child('bg'), () => this.win(0), { once: true, always: true });
    }, 5);
  }
}
