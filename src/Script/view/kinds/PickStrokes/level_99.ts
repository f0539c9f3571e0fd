import { distanceToLine, type Node, type TouchEvent, type Vec2 } from '#engine';
import { CenterEvent } from '#script/control/event/CenterEvent.ts';
import { EventCenter } from '#script/control/event/EventCenter.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { showVerdict, soundVerdict } from '#script/view/base/verdict.ts';
import type { StrokeAnswerData } from './StrokeAnswerData.ts';

/** A stroke is picked from so far away. */
const REACH = 44;
/** Pinyin is made so much smaller in its place. */
const PINYIN = 0.5;

/** What shows of a stroke while it is picked. */
const inkOf = (stroke: Node): Node => stroke.child('showSprite');

/** Large characters with others hidden in them: the player picks the strokes that write one. */
export class level_99 extends LevelGameBase {
  /** The running level, for the components that give it a twist. */
  static Instance: level_99;
  override locksAtEnd = false;

  /** Holds the large characters, and each of these its strokes, whose "showSprite" shows when they are picked. */
  textListContent!: Node;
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
  /** So many characters win. */
  passNum = 20;

  /** While false, strokes cannot be picked. */
  canTouchText = true;
  private readonly found = new Set<string>();
  private picked: Node[] = [];

  /** How many characters have been found. */
  get curAnswerId(): number {
    return this.found.size;
  }
  get textMap(): StrokeAnswerData['textMap'] {
    return this.levelData.textMap;
  }

  override onLoad(): void {
    super.onLoad();
    level_99.Instance = this;
    for (const character of this.textListContent.children) character.on('touchend', this.touch, this);
    this.refreshBtn.on('touchend', this.onResetChild, this);
    this.commitBtn.on('touchend', this.onCommitChild, this);
    this.backBtn?.on('touchend', this.onBackChild, this);
    this.onResetChild();
  }

  private touch({ currentTarget: character, touch }: TouchEvent): void {
    const stroke = this.nearest(character, character.toLocal(touch));
    if (!stroke) return;
    EventCenter.emit(CenterEvent.strokeTouched, { text: character.name, id: stroke.name });
    if (!this.canTouchText || this.picked.includes(stroke)) return;
    MySoundMag.instance.playSound('level14/选中音效', GameResourcesPath.res1);
    this.pick([...this.picked, stroke]);
  }
  private nearest(character: Node, at: Vec2): Node | null {
    let [nearest, least]: [Node | null, number] = [null, REACH];
    for (const stroke of character.children) {
      const line = this.lines[stroke.name] ?? [];
      const away = Math.min(...line.slice(1).map((to, i) => distanceToLine(at, line[i] as Vec2, to)));
      if (away < least) [nearest, least] = [stroke, away];
    }
    return nearest;
  }

  private pick(strokes: Node[]): void {
    for (const stroke of this.picked) inkOf(stroke).active = false;
    for (const stroke of strokes) inkOf(stroke).active = true;
    this.picked = strokes;
    if (this.backBtn) this.backBtn.active = strokes.length > 0;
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
    const { x, y } = this.node.toLocal(this.textListContent.toWorld());
    soundVerdict(fresh !== undefined);
    showVerdict(this.node, fresh !== undefined, { x, y });
    if (fresh !== undefined) this.showRightStr(fresh);
    else if (written.length) GameUtil.showTip('答案重复，请检查');
    this.onResetChild();
    if (this.curAnswerId >= this.passNum) this.finish();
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
    EventCenter.emit(CenterEvent.characterFound, character);
    if (!slot) return;
    const put = (looks: Node, at: Vec2, scale: number): void => {
      const look = looks.find(character)?.clone();
      if (look) slot.addChild(look).setPosition(at.x, at.y).setScale(scale).active = true;
    };
    slot.find('问号')?.destroy();
    put(this.pyContent, slot.child('pyPosNode'), PINYIN);
    put(this.textContent, { x: 0, y: 0 }, 1);
  }
  private finish(): void {
    const ending = this.node.find('aniNode');
    if (ending) ending.active = true;
    this.win(ending ? 3 : 2);
  }
}
