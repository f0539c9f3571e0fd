import type { Label, Node } from '#engine';
import { showTips } from '#script/view/base/tipBanner.ts';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import { FindPicture } from '../FindPicture/FindPicture.ts';
import { type FindTipEntry, remarkOn } from '../FindPicture/FindTipEntry.ts';
import type { LayoutOptions } from '../FindPicture/layout.ts';
import { PropBar } from './PropBar.ts';

/** The view that is seen through a magnifying glass, and its prop. */
export const MAGNIFIER = '放大镜';

/**
 * A picture that looks different through each of a few props, which must be found in it first. The plain view always shows,
 * and at most one other lies over it. Finds are counted and commented on; there is no answer bar.
 */
export abstract class MultiViewFind extends FindPicture {
  /** The views, the plain one first. */
  pointFather!: Node;
  /** Its first button opens the second view, and so on. */
  btnFather!: Node;
  /** Back to the plain view. */
  closeViewBtn!: Node;
  finishCountLabel!: Label;
  /** The banner for what is said about a find, and the seconds for which that stands. */
  tipsNode!: Node;
  tipSeconds = 2;
  /** The names of what lies in a view and takes no taps. */
  decorations: readonly string[] = ['照相机蒙版', '照相机底', '镜子蒙版', '镜子底'];

  override view: FindPicture['view'] = { fit: 'whole', lastFingerPans: true };
  override layout: LayoutOptions = { side: 20, bottom: 380 };

  /** What is said about each answer. */
  protected abstract get records(): readonly FindTipEntry[];
  /** Brings out the glass for its view, or with null puts it away. */
  protected abstract magnify(view: Node | null): void;

  protected get props(): PropBar {
    return new PropBar(this.btnFather);
  }

  override start(): void {
    for (const view of this.pointFather.children) this.search(contentOf(view));
    super.start();
    if (!this.time) this.stopClock();
    // Taps try this list from its end: the last view first, and in each the first thing.
    this.checkNodeArray = this.pointFather.children.flatMap((view) => this.targetsOf(view).reverse());
    for (const thing of this.pointFather.children.flatMap((view) => contentOf(view).children))
      if (this.decorations.includes(thing.name)) this.ignoreTaps(thing);
    [this.closeViewBtn, ...this.btnFather.children].forEach((button, index) => {
      button.on('touchend', () => this.ChangeCheckNode(index));
    });
    this.ChangeCheckNode(0);
    this.showCount();
  }

  /** Opens a view, unless its prop is still to be found; 0 is the plain one. */
  ChangeCheckNode(index: number): void {
    const [, ...others] = this.pointFather.children;
    const view = this.pointFather.children[index];
    if (!view || (index > 0 && this.props.isLocked(index - 1))) return;
    for (const other of others) {
      other.active = other === view;
      for (const target of this.targetsOf(other)) target.active = false;
    }
    this.closeViewBtn.active = index > 0;
    if (view.name !== MAGNIFIER) for (const thing of view.children) thing.active = true;
    this.magnify(view.name === MAGNIFIER ? view : null);
    this.viewChanged();
  }
  /** A view shows all its things: what must not be seen yet is hidden here. */
  protected viewChanged(): void {}

  /** Asks whether the player dares, and plays the level's music for one who does. */
  protected warn(): void {
    warnOfHorror(() => this.scheduleOnce(() => this.voice.music(), 0.3));
  }

  /** A prop is no answer: it goes to the bar. */
  protected override tapped(thing: Node): void {
    if (this.props.has(thing.name)) {
      this.ignoreTaps(thing);
      this.collect(thing);
    } else super.tapped(thing);
  }
  /** A prop has been found. */
  protected collect(prop: Node): void {
    this.props.take(prop, this.node);
  }
  protected override found(answer: Node): void {
    const remark = remarkOn(answer.name, this.records);
    if (remark) this.ShowTips(remark);
    this.showCount();
    super.found(answer);
  }
  /** Shows a line on the banner, in place of the last. */
  ShowTips(text: string): void {
    showTips(this.tipsNode, text, { stays: this.tipSeconds });
  }

  private showCount(): void {
    this.finishCountLabel.text = `${this.answerNum}/${this.answerCount}`;
  }
  private targetsOf(view: Node): Node[] {
    return contentOf(view).children.filter(({ name }) => !this.decorations.includes(name));
  }
}

/** The node that holds a view's things: the view itself, or what lies behind the magnifier's window. */
export const contentOf = (view: Node): Node =>
  view.name === MAGNIFIER ? (view.children[0]?.children[0] as Node) : view;
