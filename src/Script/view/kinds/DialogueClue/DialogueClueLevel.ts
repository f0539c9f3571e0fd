import { call, type Node, type Touch, to, type Vec2 } from '#engine';
import { HitArea } from '#script/view/base/HitArea.ts';
import type { ViewportOptions } from '#script/view/base/PictureViewport.ts';
import type { CardOptions } from '../StoryScene/clues/ClueCards.ts';
import { FindScene } from '../StoryScene/clues/FindScene.ts';
import { drags } from '../StoryScene/Drag.ts';
import type { Part } from '../StoryScene/StoryScene.ts';
import { type ClueSet, labelOf, type Speaker, type VoiceLineDuration } from './tables.ts';

/** What a line takes that the table lacks. */
const UNLISTED = 2;

/** A horror story in numbered scenes: clues go into a box, somebody has an answer to each, and a full box moves the story on. */
export abstract class DialogueClueLevel<Line extends string = string> extends FindScene<Line> {
  protected abstract readonly voices: VoiceLineDuration;
  /** The folder of the player's own voice. */
  protected hero = '主角';

  override view: ViewportOptions = { rests: () => this.busy };
  override dragging = drags.far;
  override frightening = true;
  override pinches = true;
  override bubbleRow = 10;
  override card: CardOptions = { size: 84 };
  /** Seconds that the ring "圈" around a found clue stays; null: until `hideRings`. */
  quanTime: number | null = 0.5;

  private set: ClueSet | null = null;
  /** What comes of a find. */
  private react = (_clue: Node): void => {};
  private awaited: (() => void) | null = null;

  override onLoad(): void {
    super.onLoad();
    this.viewport.node.on('touchstart', ({ touch }) => this.touched(touch), this);
  }
  override start(): void {
    this.startScene(1);
    super.start();
  }

  // ---- Scenes

  /** Shows that scene as it was painted, with the empty box for its clues if it has any. */
  protected startScene(number: number, set: ClueSet | null = null): void {
    this.enter(`scene${number}`);
    const { content, scene } = this;
    content.setSize(scene.width * scene.scale, scene.height * scene.scale);
    this.resetView(0, 0, 1 / scene.scale);
    this.fill(set);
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
    if (card)
      this.timeline([
        [late, () => this.present(card)],
        [late + 1, () => this.remove(card)],
      ]);
    this.inTheDark(next, late + 1, 0.5);
  }
  /** The next touch on the picture does this, locked or not. */
  protected atNextTouch(then: () => void): void {
    this.awaited = then;
  }
  /** Shows a card, and the next touch does this. */
  protected awaitTouch(card: string, then: () => void): void {
    const sign = this.present(card).child('继续');
    this.atNextTouch(() => {
      sign.active = false;
      then();
    });
  }
  /** Shows a group of buttons, and hides it when one of them is pressed. */
  protected offer(group: string, ways: Record<string, () => void>): void {
    const closing = (go: () => void) => (): void => {
      this.remove(group);
      go();
    };
    const paths = Object.entries(ways).map(([name, go]) => [`${group}/${name}`, closing(go)]);
    this.present(group);
    this.choose(Object.fromEntries(paths), { on: 'press' });
  }
  /** Shows a card, a button or a close-up. If it can be `pressed`, that hides it. */
  protected present(part: Part, pressed?: () => void): Node {
    const node = this.part(part);
    node.active = true;
    if (pressed)
      this.onPress(node, () => {
        node.active = false;
        pressed();
      });
    return node;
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
  /** A line in the caption, usually the player's own. It locks nothing. */
  protected think(line: Line, then = (): void => {}, voice = this.hero): void {
    this.showCaption(line, this.seconds(line), soundOf(voice, line));
    this.scheduleOnce(then, this.seconds(line));
  }
  /** Somebody says a line. It locks nothing. */
  protected remark({ node, voice }: Speaker, line: Line, then = (): void => {}): void {
    this.say(`${node}/动作`, line, this.seconds(line), soundOf(voice, line));
    this.scheduleOnce(then, this.seconds(line));
  }
  /** The same, and the scene is locked until it ends. */
  protected speak(speaker: Speaker, line: Line, then = (): void => {}): void {
    this.locked = true;
    this.remark(speaker, line, () => {
      this.unlock();
      then();
    });
  }

  // ---- Clues

  /** The box of that set takes the place of the last one. */
  protected fill(set: ClueSet | null): void {
    this.set = set;
    this.answerCount = 0;
    this.cardPictures = `${set?.pictures}/`;
    this.openBox(set && this.node.child(set.box));
  }
  /** From now on the clues of the set can be found, each once, as a finger comes down on it. */
  protected seek<Said extends Line | null>(
    { clues, within }: ClueSet & { clues: Readonly<Record<string, Said>> },
    found: (clue: Node, line: Said) => void,
  ): void {
    const among = within ? this.scene.child(within) : this.scene;
    this.answerNodes = Object.keys(clues)
      .map((name) => among.child(name))
      .reverse();
    this.react = (clue) => found(clue, clues[clue.name] as Said);
  }
  /** A finger has come down on the picture. */
  private touched(finger: Touch): void {
    const { awaited } = this;
    this.awaited = null;
    awaited?.();
    const clue = this.busy ? undefined : this.answerNodes.find((node) => node.shown && isOn(node, finger));
    if (awaited || clue) this.answered = finger;
    if (clue) this.OnAnswer(clue);
  }
  /** A tap finds nothing more: the finger has found it as it came down. */
  protected override answerAt(): undefined {}
  protected override OnAnswer(clue: Node): void {
    this.mark(clue);
    this.forget(this.clueOf(clue));
    this.react(clue);
  }
  protected override mark(clue: Node): void {
    const ring = this.present(clue.child('圈'));
    if (this.quanTime !== null) this.scheduleOnce(() => this.remove(ring), this.quanTime);
  }
  /** The rings around found clues go. */
  protected hideRings(): void {
    for (const clue of this.scene.children) if (clue.find('圈')) this.remove(clue.child('圈'));
  }
  /** Counts a clue and puts its card into the box. Tells whether that is full now. */
  protected override propToBox(clue: Node): boolean {
    super.propToBox(clue);
    this.PlaySound_Other('道具被找到成功反馈');
    return this.answerCount === this.finds;
  }
  protected override clueOf({ name }: Node): string {
    return this.set ? labelOf(this.set, name) : name;
  }
  /** What follows a full box begins when its last clue has been talked about. */
  protected override complete(): void {}
}

const isOn = (clue: Node, finger: Vec2): boolean => clue.contains(finger) || HitArea.isAt(finger, clue);
const soundOf = (voice: string, line: string): string => (voice ? `${voice}/${line}` : line);
