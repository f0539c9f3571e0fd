import { call, fadeTo, hide, Label, type Node, type Running, remove, Skeleton, wait } from '#engine';
import { Bubbles } from './Bubbles.ts';
import type { LevelGameBase } from './LevelGameBase.ts';

/** A doll that rests in the clip "生气" speaks in the clip "生气说话". */
export const TALK = '说话';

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
  private readonly bubbles: Bubbles;

  constructor(
    private readonly level: Pick<LevelGameBase, 'PlaySound' | 'voice'>,
    /** The scene in which the bubbles stand. */
    scene: Node,
    /** The bubble to copy. */
    bubble: Node | null,
    private readonly caption: Node | null,
    /** So many characters stand in a row of a bubble. Where only one speaks at a time there is room for more. */
    longest = 7,
  ) {
    this.bubbles = new Bubbles(scene, bubble, longest);
  }

  /**
   * Puts a line over somebody's head for so many seconds, lets him move his mouth, and gives the bubble. `sound` is heard
   * where it is not the line; null is silent.
   */
  say(who: Node, line: string, seconds: number, sound: string | null = line): Node | null {
    const last = this.said.get(who);
    if (last) this.breakOff(last);
    const bubble = this.bubbles.open(who, line);
    const lasts = this.hear(bubble, sound, seconds);
    for (const doll of who.all(Skeleton)) this.speak(doll, lasts);
    if (!bubble) return null;
    this.said.set(who, bubble);
    bubble.run(wait(lasts), remove());
    return bubble;
  }
  /** The picture has moved under those who speak: their bubbles go with them. */
  follow(): void {
    this.bubbles.arrange();
  }
  /** Everybody breaks off. */
  quiet(): void {
    for (const bubble of this.bubbles.all) this.breakOff(bubble);
    for (const doll of this.speaking.keys()) this.rest(doll);
  }
  /** All bubbles go, but whoever speaks is heard out, and moves his mouth unless he has gone, too. */
  clear(): void {
    for (const bubble of this.bubbles.all) bubble.destroy();
    for (const doll of this.speaking.keys()) if (!doll.node.shown) this.rest(doll);
  }

  /** Shows a line below the picture, in place of the one before. One that is silent lets that be heard to its end. */
  showCaption(line: string, seconds: number, sound: string | null = line): void {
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
  hideCaption(): void {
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
}
