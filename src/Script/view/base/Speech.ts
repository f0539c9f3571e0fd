import {
  backOut,
  call,
  clamp,
  fadeTo,
  hide,
  Label,
  type Node,
  type Rect,
  type Running,
  remove,
  Skeleton,
  scaleTo,
  segmenter,
  wait,
} from '#engine';
import { edges, tiedTo } from '#script/control/view/parts/SafeWidget.ts';
import type { LevelGameBase } from './LevelGameBase.ts';

/** A doll that rests in the clip "生气" speaks in the clip "生气说话". */
export const TALK = '说话';

/** Of the bubble's picture: height of its tail, and how far its end lies from the side. */
const TAIL = { height: 44, inset: 50 };
/** What a balloon has around its words. */
const ROOM = { sides: 64, ends: 44 };
const MARGIN = 14;
/** Words may go so many seconds before the voice: nobody notices. */
const SPARE = 0.2;

/** What is heard with a bubble or a caption, whoever says it. */
const heard = new WeakMap<Node, string>();

/**
 * What people say, in bubbles, and what the story tells, in the caption below. Every line is heard, too: its words stay for
 * as long as the voice needs, and whoever breaks off falls silent.
 */
export class Speech {
  /** The dolls that speak, each until this has run. */
  private readonly speaking = new Map<Skeleton, Running>();
  /** Everybody's last bubble: his next one takes its place. */
  private readonly said = new Map<Node, Node>();
  /** The title, the clock, its button and the meters, when a bubble was last put in its place. */
  private hanging: readonly Rect[] = [];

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
    const last = this.said.get(who);
    if (last) this.breakOff(last);
    const bubble = this.bubble?.clone() ?? null;
    const lasts = this.hear(bubble, sound, seconds);
    for (const doll of who.all(Skeleton)) this.speak(doll, lasts);
    if (!bubble) return null;
    this.said.set(who, bubble);
    this.write(bubble, line, who);
    const size = 1 / this.scene.scale;
    this.scene.addChild(bubble).setScale(size * 0.6);
    bubble.zIndex = 1000;
    this.arrange([[who, bubble]]);
    bubble.active = true;
    bubble.run(scaleTo(0.15, size, size, backOut));
    bubble.run(wait(lasts), remove());
    return bubble;
  }
  /** All that show; the one to copy may hang beside them. */
  private get bubbles(): Node[] {
    return this.scene.children.filter((node) => node !== this.bubble && node.name === this.bubble?.name);
  }
  /** The picture has moved under those who speak: their bubbles go with them. */
  follow(): void {
    this.arrange([...this.said].filter(([, bubble]) => bubble.parent));
  }
  /** Everybody breaks off. */
  quiet(): void {
    for (const bubble of this.bubbles) this.breakOff(bubble);
    for (const doll of this.speaking.keys()) this.rest(doll);
  }

  /** Shows a line below the picture, in place of the one before. One that is silent lets that be heard to its end. */
  tell(line: string, seconds: number, sound: string | null = line): void {
    const { caption } = this;
    if (caption?.active && sound !== null) this.silence(caption);
    const lasts = this.hear(caption, sound, seconds);
    if (!caption) return;
    caption.stop();
    for (const label of caption.all(Label)) label.text = line;
    caption.active = true;
    caption.opacity = 0;
    caption.run(fadeTo(0.2, 255), wait(lasts - 0.2), fadeTo(0.2, 0), hide());
  }
  /** Takes the caption away. */
  hush(): void {
    if (!this.caption?.active) return;
    this.silence(this.caption);
    this.caption.stop();
    this.caption.run(fadeTo(0.2, 0), hide());
  }

  /** Lets a line be heard, and gives the seconds for which its words must stay. */
  private hear(words: Node | null, sound: string | null, seconds: number): number {
    if (sound === null) return seconds;
    if (words) heard.set(words, sound);
    this.level.PlaySound(sound);
    const voice = this.level.voice.seconds(sound, 0);
    return voice > seconds + SPARE ? voice : seconds;
  }
  private silence(words: Node): void {
    const sound = heard.get(words);
    heard.delete(words);
    if (sound !== undefined) this.level.voice.stop(sound);
  }
  private breakOff(bubble: Node): void {
    if (bubble.parent) this.silence(bubble);
    bubble.destroy();
  }

  /** Does his bubble still show? */
  isSaying(who: Node): boolean {
    return !!this.said.get(who)?.parent;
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

  /** Writes the words, in rows that fit between him and the farther edge of the screen, to which the balloon around them turns. */
  private write(bubble: Node, line: string, who: Node): void {
    const label = bubble.all(Label)[0];
    const back = bubble.find('bg');
    if (!label || !back) return;
    const { width = 0 } = this.scene.world?.root ?? {};
    const { x } = headOf(who);
    const room = Math.max(x, width - x) + TAIL.inset - MARGIN - ROOM.sides;
    inflate(back, label, broken(line, Math.min(this.longest, Math.floor(room / label.fontSize))), 190);
    bubble.setSize(back.width, back.height);
    back.setPosition(0, back.height / 2).scaleX = x < width / 2 ? 1 : -1;
  }

  private arrange(said: readonly (readonly [who: Node, bubble: Node])[]): void {
    const screen = this.scene.world?.root;
    if (!screen || !said.length) return;
    this.hanging = tiedTo(screen, 'top');
    for (const [who, bubble] of said) this.place(screen, bubble, who);
  }
  /** Its tail ends over the speaker's head, or beside it where there is no room above. */
  private place(screen: Node, bubble: Node, who: Node): void {
    const head = headOf(who);
    const side = bubble.child('bg').scaleX;
    const x = head.x + side * (bubble.width / 2 - TAIL.inset);
    this.put(screen, bubble, x, head.y);
    if (head.y - bubble.toWorld().y > TAIL.height) this.put(screen, bubble, x + side * head.half, head.y);
    this.makeRoom(screen, bubble);
  }
  /** Puts a bubble there, or as near as it lies within the screen and the scene, and below what hangs at the screen's upper edge. */
  private put(screen: Node, bubble: Node, x: number, y: number): void {
    const half = bubble.width / 2;
    const room = this.scene.worldBox();
    const middle = clamp(x, half + MARGIN, screen.width - half - MARGIN);
    const top = Math.min(this.ceiling(screen, middle - half, middle + half), room.y + room.height) - bubble.height;
    const at = this.scene.toLocal({ x: middle, y: clamp(y, room.y + MARGIN, top) });
    bubble.setPosition(at.x, at.y);
  }
  /** How high the screen is free between two places. */
  private ceiling(screen: Node, left: number, right: number): number {
    const above = this.hanging.filter(({ x, width }) => x < right && x + width > left);
    return Math.min(screen.height - edges(screen).top, ...above.map(({ y }) => y)) - MARGIN;
  }
  /** Two who speak at the same time move their bubbles apart, and one above the other where the screen is too narrow for both. */
  private makeRoom(screen: Node, bubble: Node): void {
    for (const other of this.bubbles) {
      if (other === bubble || !other.active) continue;
      const [at, its] = [bubble.toWorld(), other.toWorld()];
      const shared = (bubble.width + other.width) / 2 + MARGIN - Math.abs(at.x - its.x);
      const [low, high] = at.y < its.y ? [bubble, other] : [other, bubble];
      if (shared <= 0 || Math.abs(at.y - its.y) >= low.height) continue;
      if (bubble.width + other.width > screen.width - 3 * MARGIN) {
        this.put(screen, high, high.toWorld().x, low.toWorld().y + low.height);
        this.put(screen, low, low.toWorld().x, high.toWorld().y - low.height);
        continue;
      }
      const way = ((at.x < its.x ? -1 : 1) * shared) / 2;
      this.put(screen, bubble, at.x + way, at.y);
      this.put(screen, other, bubble.toWorld().x + its.x - at.x - 2 * way, its.y);
      // Where the screen's edge holds the other one back, this one goes the rest of the way.
      this.put(screen, bubble, other.toWorld().x + at.x - its.x + 2 * way, at.y);
    }
  }
}

/** The upper end of a head, and how far its sides are from there: a doll's arms take the rest of its width. */
function headOf(who: Node): { x: number; y: number; half: number } {
  const { x, y, width, height } = who.worldBox();
  return { x: x + width / 2, y: y + height, half: width / (who.all(Skeleton).length ? 4 : 2) };
}

/** Writes words whose rows are `broken`, and blows the balloon up around them. The tip of its tail lies at 0. */
export function inflate(balloon: Node, label: Label, words: string, least = 0): void {
  label.give({ overflow: 'none', text: words });
  const height = label.node.height + ROOM.ends;
  balloon.setSize(Math.max(least, label.node.width + ROOM.sides), height + TAIL.height);
  label.node.y = TAIL.height + height / 2;
}

/** Where one would breathe, and what else no row may begin with. A sign at the end of a row takes no room of its own. */
const BREATH = /[，。！？：…”]+$/;
const NO_START = /^[，。！？：….”）、》们的了着吗嘛呢吧长]/;
/** A number stays with what it counts, a surname with its title (王大爷), and what opens with what follows. */
const NO_END = /[\d王《“（]$/;
/** Two characters on their own are mostly a word that the platform does not know (神针, 炭烤), unless one is among these. */
const PART =
  /^(?![的了着过得个次多上下哦我你您他她它俺咱谁这那就也都还能会要可别不没很太最真又再才只给把被让在从向和跟对是有去来])\p{Script=Han}$/u;
/** What it costs to begin another row, to end one without a breath, and to do so within such a word. */
const COST = { row: 200, breathless: 20, torn: 60 };

/** Breaks a line into few rows of much the same length, between two words at least. */
export function broken(line: string, longest: number): string {
  // Where no words are known, a row may end within one.
  const words = segmenter ? [...segmenter.segment(line)] : [];
  const starts = segmenter ? words.map(({ index }) => index) : [...line].map((_, i) => i);
  const parts = new Set(words.filter(({ segment }) => PART.test(segment)).map(({ index }) => index));
  const tear = (end: number) => (parts.has(end - 1) && parts.has(end) ? COST.torn : COST.breathless);
  const ends = starts.filter((at) => at > 0 && !NO_START.test(line.slice(at)) && !NO_END.test(line.slice(0, at)));
  /** The best way to write the line as far as there. */
  const ways = new Map([[0, { cost: 0, rows: [] as string[] }]]);
  for (const end of [...ends, line.length]) {
    const all = [...ways].flatMap(([start, { cost, rows }]) => {
      const row = line.slice(start, end);
      if (row.replace(BREATH, '').length > longest) return [];
      const more = COST.row + row.length ** 2 + (BREATH.test(row) ? 0 : tear(end));
      return { cost: cost + more, rows: [...rows, row] };
    });
    const [best] = all.sort((a, b) => a.cost - b.cost);
    if (best) ways.set(end, best);
  }
  return ways.get(line.length)?.rows.join('\n') ?? line;
}
