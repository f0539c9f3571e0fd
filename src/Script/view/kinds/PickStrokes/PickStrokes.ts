import { distanceToLine, type Node, type TouchEvent, type Vec2 } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import type { Commentator } from '#script/view/base/Commentator.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { popUp, startle } from '#script/view/base/moves.ts';
import { showVerdict, soundVerdict } from '#script/view/base/verdict.ts';
import type { StrokeAnswerData } from './StrokeAnswerData.ts';

/** A stroke is picked from so far away. */
const REACH = 60;
/** One that is picked already gives way to another that is so little farther off. */
const YIELDS = 12;
/** The opacity of the commit button while nothing is picked. */
const PALE = 140;
/** Pinyin is made so much smaller in its place. */
const PINYIN = 0.5;
/** The seconds of "aniNode", the scene with which a level may end. */
const ENDING = 3;

/** Large characters with others hidden in them: the player picks the strokes that write one. */
export abstract class PickStrokes extends LevelGameBase {
  override locksAtEnd = false;

  /** The places for what was found, filled in order. */
  answerContent!: Node;
  /** How each character and its pinyin look there. */
  textContent!: Node;
  pyContent!: Node;
  refreshBtn!: Node;
  commitBtn!: Node;
  /** Takes back the last pick; hidden while there is none. */
  backBtn: Node | null = null;
  levelData!: StrokeAnswerData;
  /** How each stroke runs, in the coordinates of its character. */
  lines: Record<string, readonly Vec2[]> = {};
  /** The child that shows a picked stroke is "showSprite"; otherwise it bears the stroke's own name. */
  newPrefabFlag = true;
  /** Has a word for some of the finds, and for a 'miss'. */
  commentator: Commentator | null = null;

  /** The large characters, each of which holds its strokes. */
  abstract readonly characters: readonly Node[];
  /** So many finds win. */
  abstract readonly target: number;
  /** Where tick and cross show. */
  protected abstract readonly middle: Node;
  /** Seconds from the last find to the success popup, in a level without "aniNode". */
  protected abstract readonly winsAfter: number;

  private readonly found = new Set<string>();
  private picked: Node[] = [];

  /** How many characters have been found. */
  get curAnswerId(): number {
    return this.found.size;
  }

  override onLoad(): void {
    super.onLoad();
    for (const character of this.characters) character.on('touchend', this.touch, this);
    this.refreshBtn.on('touchend', this.onResetChild, this);
    this.commitBtn.on('touchend', this.onCommitChild, this);
    this.backBtn?.on('touchend', this.onBackChild, this);
    this.onResetChild();
  }

  /** What shows of a stroke while it is picked. */
  inkOf(stroke: Node): Node {
    return stroke.child(this.newPrefabFlag ? 'showSprite' : stroke.name);
  }

  /** A finger was lifted from this stroke. */
  protected touched(stroke: Node): void {
    this.pick([...this.picked, stroke]);
  }
  /** A character has been counted, and is about to be put into its place. */
  protected counted(_character: string): void {}
  /** The sound of a find, or of a miss. */
  protected sound(right: boolean): void {
    soundVerdict(right);
  }

  private touch({ currentTarget: character, touch }: TouchEvent): void {
    const stroke = this.nearest(character, character.toLocal(touch));
    if (!stroke) return;
    if (this.picked.includes(stroke))
      this.backBtn?.run(startle()); // there it is taken back
    else this.touched(stroke);
  }
  /** The stroke that a finger means. */
  private nearest(character: Node, at: Vec2): Node | null {
    let [nearest, least]: [Node | null, number] = [null, REACH];
    for (const stroke of character.children) {
      const line = this.lines[stroke.name] ?? [];
      const far = Math.min(...line.slice(1).map((to, i) => distanceToLine(at, line[i] as Vec2, to)));
      const away = far + (this.picked.includes(stroke) ? YIELDS : 0);
      if (away < least) [nearest, least] = [stroke, away];
    }
    return nearest;
  }

  private pick(strokes: Node[]): void {
    for (const stroke of this.picked) this.inkOf(stroke).active = false;
    for (const stroke of strokes) this.inkOf(stroke).active = true;
    this.picked = strokes;
    if (this.backBtn) this.backBtn.active = strokes.length > 0;
    this.commitBtn.opacity = strokes.length > 0 ? 255 : PALE;
  }
  private onBackChild(): void {
    this.pick(this.picked.slice(0, -1));
  }
  private onResetChild(): void {
    this.pick([]);
  }

  private onCommitChild(): void {
    const written = this.written();
    const fresh = written.find((character) => !this.found.has(character));
    const { x, y } = this.node.toLocal(this.middle.toWorld());
    this.sound(fresh !== undefined);
    showVerdict(this.node, fresh !== undefined, { x, y });
    if (fresh !== undefined) this.showRightStr(fresh);
    else if (written.length) GameUtil.showTip('答案重复，请检查');
    else this.commentator?.remark('miss');
    this.onResetChild();
    if (this.hasEnded) return;
    if (this.curAnswerId >= this.target) this.finish();
    else if (fresh !== undefined) this.commentator?.remark(fresh);
  }
  /** The characters that the picked strokes write. */
  private written(): string[] {
    const ids = new Set(this.picked.map((stroke) => stroke.name));
    const fits = (set: readonly (number | string)[]): boolean =>
      set.length === ids.size && set.every((id) => ids.has(`${id}`));
    return Object.entries(this.levelData.answer).flatMap(([character, sets]) => (sets.some(fits) ? [character] : []));
  }
  private showRightStr(character: string): void {
    const slot = this.answerContent.children[this.curAnswerId];
    this.found.add(character);
    this.counted(character);
    if (!slot) return;
    const put = (looks: Node, at: Vec2, scale: number): void => {
      const look = looks.find(character)?.clone();
      if (look) slot.addChild(look).setPosition(at.x, at.y).setScale(scale).active = true;
    };
    slot.find('问号')?.destroy();
    put(this.pyContent, slot.child('pyPosNode'), PINYIN);
    put(this.textContent, { x: 0, y: 0 }, 1);
    popUp(slot);
  }
  private finish(): void {
    const ending = this.node.find('aniNode');
    if (ending) ending.active = true;
    this.commentator?.feel('高兴');
    this.win(ending ? ENDING : this.winsAfter);
  }
}
