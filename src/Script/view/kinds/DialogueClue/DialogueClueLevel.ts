import { call, inRows, Label, type Node, type Touch, to } from '#engine';
import { inflate } from '#script/view/base/Bubbles.ts';
import { popUp, showOnly } from '#script/view/base/moves.ts';
import type { ViewForm } from '#script/view/base/PictureViewport.ts';
import { ClueCards } from '../StoryScene/clues/ClueCards.ts';
import { HeldDrag } from '../StoryScene/HeldDrag.ts';
import { type Part, StoryScene } from '../StoryScene/StoryScene.ts';
import { type ClueSet, labelOf, type Speaker, type VoiceLineDuration } from './tables.ts';

const BOXES = ['prop1', 'prop2', 'prop3'];
const CARD = { size: 84 };
/** What a line takes that the table lacks. */
const UNLISTED = 2;
/** How wide a character of a speech box is, with room for the sign that ends its row. */
const LETTER = 37;

type Find<Line> = (clue: Node, line: Line, finger: Touch) => void;

/** A horror story in numbered scenes: clues go into a box, somebody has an answer to each, and a full box moves the story on. */
export abstract class DialogueClueLevel<Line extends string = string> extends StoryScene<Line> {
  /** The card to copy. */
  item!: Node;

  protected abstract readonly voices: VoiceLineDuration;
  /** The folder of the player's own voice. */
  protected hero = '主角';
  /** Seconds that the ring around a found clue stays; null: until `hideRings`. */
  protected quanTime: number | null = 0.5;

  readonly held = new HeldDrag(this, {
    touched: (finger) => this.goOn(finger),
    pressed: (finger) => this.press(finger),
  });
  override view: ViewForm = { listener: this.held };
  override frightening = true;
  override pinches = true;

  /** Cards in the present box. */
  answerCount = 0;
  private box: { set: ClueSet; cards: ClueCards } | null = null;
  /** The clues that can still be found, and what comes of each. */
  private readonly hidden = new Map<Node, (finger: Touch) => void>();
  private rings: Node[] = [];
  private awaited: (() => void) | null = null;

  override start(): void {
    this.startScene(1);
    super.start();
  }

  // ---- Scenes

  /** Shows that scene as it was painted, with the empty box for its clues if it has any. */
  protected startScene(number: number, set?: ClueSet): void {
    this.enter(`scene${number}`);
    const { content, scene } = this;
    showOnly(content, scene.name);
    content.setSize(scene.width * scene.scale, scene.height * scene.scale);
    content.setScale(1 / scene.scale).setPosition(0, 0);
    this.openBox(set);
  }
  /** The picture goes to that scale and place, also beyond what fingers may do. */
  protected zoomTo(seconds: number, scale: number, x: number, y: number, then = (): void => {}): void {
    this.content.run(to(seconds, { scaleX: scale, scaleY: scale, x, y }), call(then));
  }
  /** The screen goes black. */
  protected blacken(seconds = 0.5): void {
    this.show('hei', seconds);
  }
  /** Black for a second, and then the story goes on. A `card` tells how much time passes; if it is late, so is the rest. */
  protected fadeOver(next: () => void, card?: string, late = 0): void {
    if (card) this.timeline([[late, () => this.caption(card, 1)]]);
    this.inTheDark(next, late + 1, 0.5);
  }
  /** The next touch on the picture does this, locked or not. */
  protected atNextTouch(then: () => void): void {
    this.awaited = then;
  }
  /** Shows a card, and the next touch does this. */
  protected awaitTouch(card: string, then: () => void): void {
    const sign = this.caption(card).child('继续');
    this.atNextTouch(() => {
      sign.active = false;
      then();
    });
  }
  private goOn(finger: Touch): void {
    const then = this.awaited;
    if (!then) return;
    this.awaited = null;
    this.answered = finger;
    then();
  }
  /** Shows a group of buttons, and hides it when one of them is pressed. */
  protected offer(group: string, ways: Record<string, () => void>): void {
    const buttons = this.node.child(group);
    const closing = (go: () => void) => (): void => {
      buttons.active = false;
      go();
    };
    buttons.active = true;
    const paths = Object.entries(ways).map(([name, go]) => [`${group}/${name}`, closing(go)]);
    this.choose(Object.fromEntries(paths), { on: 'press' });
  }
  /** Shows a button or a close-up, and hides it when it is pressed. */
  protected present(part: Part, pressed: () => void): void {
    const node = this.part(part);
    node.active = true;
    this.onPress(node, () => {
      node.active = false;
      pressed();
    });
  }
  /** A part answers the first finger that comes down on it. */
  protected onPress(part: Part, answer: () => void): void {
    this.onTap(part, answer, { on: 'press', once: true });
  }

  // ---- Lines

  /** How long a line takes. */
  protected seconds(line: Line): number {
    return Object.values(this.voices).find((lines) => line in lines)?.[line] ?? UNLISTED;
  }
  /** Lets a line be heard. */
  protected utter(voice: string, line: Line): void {
    this.PlaySound(voice ? `${voice}/${line}` : line);
  }
  /** Shows a child of "tips", for so many seconds or for good. */
  protected caption(name: string, seconds?: number): Node {
    const caption = this.node.child('tips').child(name);
    caption.active = true;
    if (seconds) this.scheduleOnce(() => (caption.active = false), seconds);
    return caption;
  }
  /** A line in the caption, usually the player's own. It locks nothing. */
  protected think(line: Line, then = (): void => {}, voice = this.hero): void {
    this.utter(voice, line);
    this.caption(line, this.seconds(line));
    this.scheduleOnce(then, this.seconds(line));
  }
  /** A line in somebody's speech box. It locks nothing. */
  protected remark(
    { node, voice, clips = ['daiji', 'daiji_shuohua'] }: Speaker,
    line: Line,
    then = (): void => {},
  ): void {
    const who = this.part(node);
    const box = this.write(who, line);
    this.utter(voice, line);
    this.act(who.child('动作'), clips[1]);
    this.scheduleOnce(() => {
      box.active = false;
      this.act(who.child('动作'), clips[0]);
      then();
    }, this.seconds(line));
  }
  /** The same, and the scene is locked until it ends. */
  protected speak(speaker: Speaker, line: Line, then = (): void => {}): void {
    this.locked = true;
    this.remark(speaker, line, () => {
      this.unlock();
      then();
    });
  }
  /** Shows the speech box of a part with these words in it, and gives it. */
  protected write(who: Part, words: string): Node {
    const box = this.part(who).child('对话框');
    const [back, label] = [box.child('bg'), box.child('Label')];
    inflate(back, label.need(Label), inRows(words, Math.floor(box.width / LETTER)));
    label.x = back.x + (0.5 - back.anchorX) * back.width;
    popUp(box);
    return box;
  }

  // ---- Clues

  /** The box of that set takes the place of the last one. */
  protected openBox(set?: ClueSet): void {
    for (const name of BOXES) this.node.child(name).active = name === set?.box;
    this.answerCount = 0;
    this.box = set ? { set, cards: new ClueCards(this.node, this.node.child(set.box), this.item, CARD) } : null;
  }
  /** From now on the clues of the set can be found, each once, as a finger comes down on it. */
  protected search<Said extends Line | null>(
    set: ClueSet & { clues: Readonly<Record<string, Said>> },
    found: Find<Said>,
  ): void {
    const among = set.within ? this.scene.child(set.within) : this.scene;
    const task = set.task && this.caption(set.task);
    for (const [name, line] of Object.entries<Said>(set.clues)) {
      const clue = among.child(name);
      this.hidden.set(clue, (finger) => {
        if (task) task.active = false;
        this.ring(clue);
        found(clue, line, finger);
      });
    }
  }
  /** A finger has come down on the picture, and the scene is not locked. */
  protected press(finger: Touch): void {
    const hit = [...this.hidden].findLast(([clue]) => clue.shown && clue.contains(finger));
    if (!hit) return;
    const [clue, find] = hit;
    this.hidden.delete(clue);
    this.answered = finger;
    find(finger);
  }
  private ring(clue: Node): void {
    const ring = clue.child('圈');
    ring.active = true;
    this.rings.push(ring);
    if (this.quanTime !== null) this.scheduleOnce(() => (ring.active = false), this.quanTime);
  }
  /** The rings around found clues go. */
  protected hideRings(): void {
    for (const ring of this.rings) ring.active = false;
    this.rings = [];
  }
  /** Counts a clue and puts its card into the box. Tells whether that is full now. */
  protected propToBox(clue: Node): boolean {
    if (!this.box) return false;
    const { set, cards } = this.box;
    const label = labelOf(set, clue.name);
    const picture = this.pictureAt(`${set.pictures}/${label}`);
    cards.add(picture, { font: label }, clue.toWorld());
    this.PlaySound_Other('道具被找到成功反馈');
    return ++this.answerCount === cards.box.children.length;
  }
}
