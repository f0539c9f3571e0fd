import { distanceToLine, type Node, type TouchEvent, type Vec2 } from '#engine';
import { EventCenter } from '#script/control/event/EventCenter.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { showVerdict, soundVerdict } from '#script/view/base/verdict.ts';
import type { StrokeAnswerData } from './StrokeAnswerData.ts';

/** Told through `EventCenter` to whatever else a level's prefab carries. */
export const STROKE_TOUCHED = '图文找字_点击笔画';
export const CHARACTER_FOUND = '图文找字_找字完成';

/** A stroke is picked from so far away. */
const REACH = 44;

/** Large characters with others hidden in them: the player picks the strokes that write one. */
export class level_99 extends LevelGameBase {
  /** The running level, for the components that give it a twist. */
  static Instance: level_99;

  /** Holds the large characters, and each of these its strokes: pictures that show when they are picked. */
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
    this.refreshBtn.on('touchend', this.clear, this);
    this.commitBtn.on('touchend', this.commit, this);
    this.backBtn?.on('touchend', this.takeBack, this);
    this.clear();
  }

  private touch({ currentTarget: character, touch }: TouchEvent): void {
    const stroke = this.nearest(character, character.toLocal(touch));
    if (!stroke) return;
    EventCenter.emit(STROKE_TOUCHED, { text: character.name, id: stroke.name });
    if (!this.canTouchText || stroke.active) return;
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
    for (const stroke of this.picked) stroke.active = false;
    for (const stroke of strokes) stroke.active = true;
    this.picked = strokes;
    if (this.backBtn) this.backBtn.active = strokes.length > 0;
  }
  private takeBack(): void {
    this.pick(this.picked.slice(0, -1));
  }
  private clear(): void {
    this.pick([]);
  }

  private commit(): void {
    const written = this.written();
    const fresh = written.find((character) => !this.found.has(character));
    const { x, y } = this.node.toLocal(this.textListContent.toWorld());
    soundVerdict(fresh !== undefined);
    showVerdict(this.node, fresh !== undefined, { x, y });
    if (fresh !== undefined) this.find(fresh);
    else if (written.length) GameUtil.showTip('答案重复，请检查');
    this.clear();
    if (this.curAnswerId >= this.passNum) this.finish();
  }
  /** The characters that the picked strokes write. */
  private written(): string[] {
    const ids = new Set(this.picked.map((stroke) => stroke.name));
    const fits = (set: readonly string[]): boolean => set.length === ids.size && set.every((id) => ids.has(id));
    return Object.entries(this.levelData.answer).flatMap(([character, sets]) => (sets.some(fits) ? [character] : []));
  }
  private find(character: string): void {
    const slot = this.answerContent.children[this.curAnswerId];
    this.found.add(character);
    EventCenter.emit(CHARACTER_FOUND, character);
    if (!slot) return;
    const put = (looks: Node, at: Vec2): void => {
      const look = looks.find(character)?.clone();
      if (look) slot.addChild(look).setPosition(at.x, at.y);
    };
    slot.child('问号').active = false;
    put(this.pyContent, slot.child('pyPosNode'));
    put(this.textContent, { x: 0, y: 0 });
  }
  private finish(): void {
    const ending = this.node.find('aniNode');
    if (ending) ending.active = true;
    this.win(ending ? 3 : 2);
  }
}
