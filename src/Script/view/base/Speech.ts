import {
  backOut,
  call,
  clamp,
  fadeTo,
  hide,
  Label,
  type Node,
  type Running,
  remove,
  Skeleton,
  scaleTo,
  wait,
} from '#engine';
import { edges } from '#script/view/parts/SafeWidget.ts';
import type { LevelGameBase } from './LevelGameBase.ts';

/** A doll that rests in the clip "生气" speaks in the clip "生气说话". */
export const TALK = '说话';

/** Of the bubble's picture: height of its tail, and how far its end lies from the side. */
const TAIL = { height: 44, inset: 50 };
const MARGIN = 14;
/** The title and the buttons of the game scene. */
const TITLE = 150;

/** What people say, in bubbles, and what the story tells, in the caption below. Every line is heard, too. */
export class Speech {
  /** The dolls that speak, each until this has run. */
  private readonly speaking = new Map<Skeleton, Running>();
  /** Everybody's last bubble: his next one takes its place. */
  private readonly said = new WeakMap<Node, Node>();

  constructor(
    private readonly level: Pick<LevelGameBase, 'PlaySound' | 'voice'>,
    /** The scene in which the bubbles stand. */
    private readonly scene: Node,
    /** The bubble to copy. */
    private readonly bubble: Node | null,
    private readonly caption: Node | null,
    /** So many characters stand in a row of a bubble. Where only one speaks at a time there is room for more. */
    private readonly longest = 7,
  ) {}

  /**
   * Puts a line over somebody's head for so many seconds, lets him move his mouth, and gives the bubble. `sound` is heard
   * where it is not the line; null is silent.
   */
  say(who: Node, line: string, seconds: number, sound: string | null = line): Node | null {
    if (sound !== null) this.level.PlaySound(sound);
    for (const doll of who.all(Skeleton)) this.speak(doll, seconds);
    if (!this.bubble) return null;
    const bubble = this.bubble.clone();
    this.said.get(who)?.destroy();
    this.said.set(who, bubble);
    this.write(bubble, line);
    this.place(bubble, who);
    bubble.active = true;
    const size = bubble.scale;
    bubble.scale = size * 0.6;
    bubble.run(scaleTo(0.15, size, size, backOut));
    bubble.run(wait(seconds), remove());
    return bubble;
  }
  /** Everybody breaks off. */
  quiet(): void {
    for (const node of this.scene.children) if (node.name === this.bubble?.name) node.destroy();
    for (const doll of this.speaking.keys()) this.rest(doll);
  }

  /** Shows a line below the picture, in place of the one before. */
  tell(line: string, seconds: number, sound: string | null = line): void {
    if (sound !== null) this.level.PlaySound(sound);
    const { caption } = this;
    if (!caption) return;
    caption.stop();
    for (const label of caption.all(Label)) label.text = line;
    caption.active = true;
    caption.opacity = 0;
    caption.run(fadeTo(0.2, 255), wait(seconds - 0.2), fadeTo(0.2, 0), hide());
  }
  /** Takes the caption away. */
  hush(): void {
    this.caption?.stop();
    this.caption?.run(fadeTo(0.2, 0), hide());
  }

  /** Moves a doll's mouth. */
  speak(doll: Skeleton, seconds: number): void {
    const rest = doll.animation?.replace(TALK, '') ?? '';
    if (!doll.animations.includes(rest + TALK)) return;
    this.speaking.get(doll)?.stop();
    if (doll.animation !== rest + TALK) doll.play(rest + TALK, 0);
    this.speaking.set(
      doll,
      doll.node.run(
        wait(seconds),
        call(() => this.rest(doll)),
      ),
    );
  }
  private rest(doll: Skeleton): void {
    this.speaking.get(doll)?.stop();
    this.speaking.delete(doll);
    if (doll.animation?.endsWith(TALK)) doll.play(doll.animation.slice(0, -TALK.length), 0);
  }

  /** Writes the words and blows the balloon up around them. */
  private write(bubble: Node, line: string): void {
    const label = bubble.all(Label)[0];
    const back = bubble.find('bg');
    if (!label || !back) return;
    label.give({ overflow: 'none', text: broken(line, this.longest) });
    const width = Math.max(190, label.node.width + 64);
    const height = label.node.height + 44;
    bubble.setSize(width, height + TAIL.height);
    back.setSize(width, height + TAIL.height).setPosition(0, (height + TAIL.height) / 2);
    label.node.y = TAIL.height + height / 2;
  }

  /** Its tail ends over the speaker's head; the rest lies towards the middle of the screen, and never beyond its edge or the scene's. */
  private place(bubble: Node, who: Node): void {
    const { scene } = this;
    const screen = scene.world?.root;
    if (!screen) return;
    const { x, y, width, height } = who.worldBox();
    const head = { x: x + width / 2, y: y + height };
    const side = head.x < screen.width / 2 ? 1 : -1;
    const half = bubble.width / 2;
    const put = (node: Node, x: number, y: number): void => {
      const room = node.width / 2 + MARGIN;
      const at = scene.toLocal({ x: clamp(x, room, screen.width - room), y });
      node.setPosition(at.x, at.y);
    };
    bubble.child('bg').scaleX = side;
    bubble.zIndex = 1000;
    scene.addChild(bubble).setScale(1 / scene.scale);
    const room = scene.worldBox();
    const top = Math.min(screen.height - edges(screen).top - TITLE, room.y + room.height) - bubble.height;
    put(bubble, head.x + side * (half - TAIL.inset), clamp(head.y, room.y + MARGIN, top));
    this.makeRoom(bubble, put);
  }
  /** Two who speak at the same time move their bubbles apart. */
  private makeRoom(bubble: Node, put: (node: Node, x: number, y: number) => void): void {
    const at = bubble.toWorld();
    for (const other of this.scene.children) {
      if (other === bubble || other.name !== bubble.name) continue;
      const its = other.toWorld();
      const shared = (bubble.width + other.width) / 2 - Math.abs(at.x - its.x);
      if (shared <= 0 || Math.abs(at.y - its.y) > bubble.height) continue;
      const way = (Math.sign(at.x - its.x) * shared) / 2;
      put(bubble, at.x + way, at.y);
      put(other, bubble.toWorld().x + its.x - at.x - 2 * way, its.y);
      // Where the screen's edge holds the other one back, this one goes the rest of the way.
      put(bubble, other.toWorld().x + at.x - its.x + 2 * way, at.y);
    }
  }
}

/** Older browsers know no words: there a row may end within one. */
const words = 'Segmenter' in Intl ? new Intl.Segmenter('zh', { granularity: 'word' }) : null;
/** Where one would breathe, and what else no row may begin with. A sign at the end of a row takes no room of its own. */
const BREATH = /[，。！？：…”]+$/;
const NO_START = /^[，。！？：…”、》们的]/;
/** A number stays with what it counts. */
const NO_END = /\d$/;
/** What it costs to begin another row, and to end one without a breath. */
const COST = { row: 200, breathless: 20 };

/** Breaks a line into few rows of much the same length, between two words at least. */
export function broken(line: string, longest: number): string {
  const starts = words ? [...words.segment(line)].map(({ index }) => index) : [...line].map((_, i) => i);
  const ends = starts.filter((at) => at > 0 && !NO_START.test(line.slice(at)) && !NO_END.test(line.slice(0, at)));
  /** The best way to write the line as far as there. */
  const ways = new Map([[0, { cost: 0, rows: [] as string[] }]]);
  for (const end of [...ends, line.length]) {
    const all = [...ways].flatMap(([start, { cost, rows }]) => {
      const row = line.slice(start, end);
      if (row.replace(BREATH, '').length > longest) return [];
      const more = COST.row + row.length ** 2 + (BREATH.test(row) ? 0 : COST.breathless);
      return { cost: cost + more, rows: [...rows, row] };
    });
    const [best] = all.sort((a, b) => a.cost - b.cost);
    if (best) ways.set(end, best);
  }
  return ways.get(line.length)?.rows.join('\n') ?? line;
}
