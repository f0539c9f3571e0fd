import { clamp, Label, Layout, type Node, type TouchEvent, type Vec2 } from '#engine';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { followFinger } from '#script/view/base/followFinger.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { shake } from '#script/view/base/moves.ts';
import { drawRing, GREEN, HUNT_CLOCK, Hunt, RED } from './Hunt.ts';
import type { Characters, TypoQuestData } from './TypoQuestData.ts';

/** Whoever has pulled the text further than this has tapped nothing. */
const PULL = 15;
/** The name of a cell, or of its template, whose first child stays when it is found. */
const KEEPS_FIRST = '无';

/** The label of a cell's character, and that of its correction. */
const shownIn = (cell: Node): Label => (cell.find('Label') ?? cell.child('zi')).need(Label);
const rightIn = (cell: Node): Label => (cell.find('zi_true_Label') ?? cell.child('zi_true')).need(Label);

/** What is copied for a right character, and for a wrong one. */
type CellTemplates = readonly [plain: Node, wrong: Node];

/**
 * A text of cells, some with wrong characters. Each one found is put right; a right one that is tapped costs time.
 * The cell of a wrong character has a "Circle"; when it is found, its second child takes the place of its first.
 */
export class TypoHunt<Shape = Characters> extends Hunt {
  override levelNum = 31;
  override clock: ClockOptions = { ...HUNT_CLOCK, costFrom: 0, videos: 'kept', rescue: 'one' };
  override locksAtEnd = false;

  ziJson!: TypoQuestData<Shape>;
  /** Takes all touches. */
  touchNode!: Node;
  /** Lays the text out. It lies in what scrolls, and that in the view. */
  ziFather!: Node;
  /** Copied for a right character, and for a wrong one. */
  baseZiItem!: Node;
  baseZiItem_Click!: Node;
  /** The text is longer than its view and can be pulled; blanks cost nothing then. */
  isMove = false;
  /** The ring around a find. */
  foundColor = RED;
  /** The answer rings what is left. */
  ringsAnswer = true;

  private readonly cells: Node[] = [];
  private readonly found = new Set<Node>();
  /** How far the finger that is down has pulled, whether or not the text could follow. */
  private pulled = 0;

  override start(): void {
    super.start();
    followFinger(this.touchNode, this, { down: this.onTouchStart, move: this.onTouchMove, up: this.onTouchUp });
    this.StartSet();
    this.showCount();
  }

  // ---- Building the text

  /** Makes the cells. A text of another shape overrides it. */
  protected StartSet(): void {
    const { Quest, Answer } = this.ziJson as TypoQuestData;
    this.write(this.ziFather, Quest, Answer);
  }
  /** Fills a node that has a layout with cells, each named by its character. */
  protected write(
    holder: Node,
    shown: Iterable<string>,
    right: Iterable<string> = [],
    [plain, wrong]: CellTemplates = [this.baseZiItem, this.baseZiItem_Click],
  ): void {
    const corrections = [...right];
    holder.destroyChildren();
    [...shown].forEach((character, i) => {
      const isWrong = character !== '' && character !== corrections[i];
      const cell = appendCopy(holder, isWrong ? wrong : plain);
      // Only its template decides whether a cell keeps its first child, never its character.
      if (!isWrong || ![wrong.name, character].includes(KEEPS_FIRST)) cell.name = character;
      shownIn(cell).text = character;
      if (isWrong) rightIn(cell).text = corrections[i] ?? '';
    });
    settle(holder);
    this.include(holder.children);
  }
  /** From now on these cells can be tapped. */
  protected include(cells: readonly Node[]): void {
    this.cells.push(...cells);
    this.maxAnswerCount += cells.filter((cell) => cell.find('Circle')).length;
  }
  /** What scrolls: the parent of `ziFather`. */
  protected get content(): Node {
    return this.ziFather.parent!;
  }
  /** Lays out the containers in `ziFather`, and makes what scrolls as long as they are, and so much more. */
  protected closeList(more = 0): void {
    settle(this.ziFather);
    this.content.height = this.ziFather.height * this.ziFather.scale + more;
  }

  // ---- Touches

  protected onTouchStart(): void {
    this.pulled = 0;
  }
  private onTouchMove({ touch }: TouchEvent): void {
    if (!this.isMove) return;
    const { content } = this;
    const top = content.parent!.height / 2;
    this.pulled += Math.abs(touch.dy);
    content.y = clamp(content.y + touch.dy, top, Math.max(top, content.height - top));
  }
  /** Where the finger is lifted counts, wherever it came down. */
  private onTouchUp({ touch }: TouchEvent): void {
    this.gameStartFlag = true;
    if (this.pulled > PULL) return;
    const cell = this.cells.find((cell) => !this.found.has(cell) && this.CheckInRect(touch, cell));
    if (cell && !cell.cutOffAt(touch)) this.OnAnswer(cell);
  }
  /** Is the point in the circle that is as wide as the cell? */
  CheckInRect(point: Vec2, cell: Node): boolean {
    const { x, y } = cell.toLocal(point);
    return Math.hypot(x, y) < cell.width / 2;
  }

  // ---- Right or wrong

  /** Judges a cell that was tapped. */
  OnAnswer(cell: Node): void {
    if (cell.find('Circle')) this.correct(cell);
    else if (cell.name || !this.isMove) this.miss(cell);
  }
  private correct(cell: Node): void {
    this.found.add(cell);
    const [first, second] = cell.children;
    for (const node of [cell.name === KEEPS_FIRST ? null : first, cell.find('Label')]) if (node) node.active = false;
    for (const node of [second, cell.find('zi_true_Label')]) if (node) node.active = true;
    drawRing(cell.child('Circle'), this.foundColor);
    this.score(cell.name);
  }
  private miss(cell: Node): void {
    this.commentator?.remark(cell.name ? 'miss' : 'blank');
    this.punish();
    cell.run(shake(0.02));
  }
  /** Rings what nobody has found yet. */
  override ShowAllAnswer(): void {
    if (!this.ringsAnswer) return;
    for (const cell of this.cells) if (cell.find('Circle')?.active === false) drawRing(cell.child('Circle'), GREEN);
  }
}

/** Lays a node's children out for good, so that they can shake. */
export function settle(holder: Node): void {
  const layout = holder.need(Layout);
  layout.apply();
  layout.enabled = false;
}
