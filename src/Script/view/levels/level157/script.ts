/*
 * Adds this level's own turns to the shared clue rounds: a curtain that takes two taps, a lock
 * that is first an answer and then opens the password note, and five cells for the characters. The
 * overrides only hold clues back or show them elsewhere, and leave the rest to the base class.
 * `roundNum` decides what the curtain and the lock do, and `lockOpened` lets the last round take
 * clues.
 */
import { type Label, moveBy, moveTo, type Node, scaleTo, type TouchEvent, together } from '#engine';
import { launchFireworks } from '#script/view/base/fire/launchFireworks.ts';
import { shakeHead } from '#script/view/base/moves.ts';
import { type ClueData, ClueRounds } from './ClueRounds.ts';

/**
 * Indices of the fourth and fifth rounds, counted from 0.
 */
const [HIDING_PLACE, PASSWORD] = [3, 4];

/** On New Year's Eve a boy's lucky money is gone. The trail ends behind the curtain, at a lock whose password every child knows. */
export class Level_157 extends ClueRounds {
  override levelNum = 157;
  /** The slots of the last round. */
  endFiveLabels: Label[] = [];
  /** `strName` has the character that each thing bears. */
  declare levelData: ClueData & { strName: Readonly<Record<string, string>> };

  private curtainTaps = 0;
  private lockOpened = false;

  override start(): void {
    super.start();
    this.clickNodeArray = ['密码锁', '窗帘', '手', 'cao', 'jin', '对话框1', '对话框2'].map((name) =>
      this.showImg.child(name),
    );
    this.onOwnTap('窗帘', (curtain) => {
      if (++this.curtainTaps < 2) {
        curtain.child('布').run(together(scaleTo(0.2, 0.5, 1), moveBy(0.2, -80, 0))); // the safe peeps out
        return;
      }
      curtain.active = false;
      this.showImg.child('密码锁').active = true;
    });
    this.onOwnTap('密码锁', (lock) => {
      // In the fourth round the lock is a clue like the others. After that each tap shows the
      // note, so it can be read again, and `lockOpened` stays true.
      if (this.roundNum === HIDING_PLACE) this.OnAnswer(lock);
      else this.lockOpened = this.node.child('otherView').active = this.node.child('字节点').active = true;
    });
    for (const [i, label] of this.endFiveLabels.entries()) label.node.on('touchend', () => this.empty(i));
    const view = this.node.child('otherView');
    view.child('关闭按钮').on('touchend', () => void (view.active = false));
  }

  /** Something that keeps its touches to itself, and answers a tap from the fourth round on. */
  private onOwnTap(name: string, tapped: (node: Node) => void): void {
    const node = this.showImg.child(name);
    let travel = 0;
    const lift = (): void => {
      if (travel >= this.viewport.tapTravel) node.run(shakeHead());
      else if (this.roundNum >= HIDING_PLACE) tapped(node);
    };
    // A touch that `hold()` turns down starts at infinity, so its lift shakes the head and is
    // never taken for a tap. Otherwise all movement adds up, even there and back: 6 right and 6
    // left make 12.
    node
      .on('touchstart', () => void (travel = this.viewport.hold() ? 0 : Number.POSITIVE_INFINITY))
      .on('touchmove', ({ touch }: TouchEvent) => void (travel += Math.abs(touch.dx) + Math.abs(touch.dy)))
      .on('touchend', lift)
      .on('touchcancel', lift);
  }

  protected override StartShowView(): void {
    super.StartShowView();
    // `ShowAnswer` reads this switch too, to know whether to draw in the slots or in the cells.
    this.answerFather.active = this.roundNum !== PASSWORD;
  }
  protected override OnAnswer(clue: Node): void {
    if (this.roundNum !== PASSWORD || this.lockOpened) super.OnAnswer(clue);
  }
  protected override ShowAnswer(index: number, clue: Node | null): void {
    if (!this.answerFather.active) {
      const label = this.endFiveLabels[index] as Label;
      // The award gives 我, a thing without a character, such as the coat, gives ×, and an emptied
      // cell returns to ？.
      label.text = clue ? (this.levelData.strName[clue.name] ?? '×') : '？';
      if (clue) this.flyHome(label.node, clue);
    } else super.ShowAnswer(index, clue);
  }

  protected override closeCase(): void {
    this.showImg
      .child('密码锁')
      .child('柜门')
      .run(moveTo(0.5, -128, 0));
    this.PlayFire();
    this.win(6);
  }
  private PlayFire(): void {
    const { node } = this;
    node.child('蒙版').active = true;
    this.PlaySound('很多烟花');
    launchFireworks(this, node.child('level220Fire'), {
      put: (rocket) => void node.addChild(rocket),
      late: [node.child('Yanhua'), node.child('新年快乐')],
    });
  }
}
