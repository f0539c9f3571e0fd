import { backOut, expoIn, fadeTo, game, type Node, register, Skeleton, scaleTo, type Touch } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { shake } from '#script/view/base/moves.ts';
import { Speech } from '#script/view/base/Speech.ts';
import { showVerdict } from '#script/view/base/verdict.ts';
import { PoemSlot } from './PoemSlot.ts';
import type { PoemSlotData } from './PoemSlotData.ts';

register({ PoemSlot });

/** A phrase in the hand is so many times as large. */
const LIFTED = 1.15;
/** The teacher's mark grows for so long. */
const MARK = 1.1;

/**
 * A poem to put together from phrases on stickers. Whatever the player makes of it can be seen above it, and is judged as a
 * whole when he hands it in.
 */
export abstract class PoemLevel extends LevelGameBase {
  /** The poem, line by line. */
  lineList!: Node;
  /** The tray: a place for each phrase, with its sticker. */
  Bottom!: Node;
  /** What phrases look like: the child of that name shows while the phrase stands in the poem. */
  sights!: Node;
  /** Whoever has a say in it. What he has of the clips "高兴" and "生气" he plays at the end. */
  poet!: Node;
  speakItem!: Node;
  /** Shown at the end, if the poem is right. */
  Title1: Node | null = null;

  abstract readonly poem: PoemSlotData;
  /** What the poet says at first. */
  abstract readonly plea: string;

  private slots!: PoemSlot[];
  private lines!: Speech;

  override onLoad(): void {
    super.onLoad();
    this.slots = this.lineList.all(PoemSlot);
    this.lines = new Speech(this.voice, this.node, this.speakItem, null);
  }
  override start(): void {
    this.shuffle();
    for (const place of this.Bottom.children) for (const sticker of place.children) this.offer(sticker);
    for (const slot of this.slots) slot.node.on('touchend', () => this.takeBack(slot), this);
    this.paint();
    this.scheduleOnce(() => this.speak(this.plea), 0.8);
  }

  private shuffle(): void {
    const places = [...this.Bottom.children];
    for (let left = places.length; left > 1; left--) {
      const [a, b] = [places[left - 1], places[Math.floor(game.random() * left)]] as [Node, Node];
      const { x, y } = a;
      a.setPosition(b.x, b.y);
      b.setPosition(x, y);
    }
  }

  // ---- Stickers

  private offer(sticker: Node): void {
    const place = sticker.parent as Node;
    const lift = (): void => {
      place.zIndex = 1;
      sticker.run(scaleTo(0.1, LIFTED));
      this.voice.effect('撕开');
    };
    const follow = ({ touch }: { touch: Touch }): void => {
      const { x, y } = place.toLocal(touch);
      sticker.setPosition(x, y);
    };
    const letGo = (): void => {
      place.zIndex = 0;
      sticker.stop();
      sticker.setPosition(0, 0).scale = 1;
    };
    const drop = ({ touch }: { touch: Touch }): void => {
      letGo();
      const slot = this.slots.findLast(({ node }) => node.contains(touch));
      if (slot?.fits(sticker.name)) this.place(sticker, slot);
    };
    sticker
      .on('touchstart', lift, this)
      .on('touchmove', follow, this)
      .on('touchend', drop, this)
      .on('touchcancel', letGo, this);
  }
  private place(sticker: Node, slot: PoemSlot): void {
    slot.put(sticker);
    this.paint();
    this.lines.quiet();
    const seconds = this.voice.play(sticker.name);
    for (const doll of this.poet.all(Skeleton)) this.lines.speak(doll, seconds);
  }
  private takeBack(slot: PoemSlot): void {
    if (!slot.sticker) return;
    slot.put(null);
    this.voice.effect('撕开');
    this.paint();
  }

  /** Above the poem one sees what it says. */
  private paint(): void {
    const said = new Set(this.slots.map(({ words }) => words));
    for (const sight of this.sights.children) {
      const shows = said.has(sight.name);
      if (shows && !sight.active) {
        sight.scale = 0.4;
        sight.run(scaleTo(0.3, 1, 1, backOut));
      }
      sight.active = shows;
    }
  }

  // ---- How it ends

  /** The player hands the poem in. With a blank in it that does not count. */
  submit(): void {
    if (this.decided) return;
    const blanks = this.slots.filter(({ sticker }) => !sticker);
    if (blanks.length) {
      this.buzz();
      for (const { node } of blanks) node.run(shake());
      return;
    }
    this.judge(this.slots.find(({ isRight }) => !isRight));
  }
  private judge(wrong: PoemSlot | undefined): void {
    for (const touchable of [this.lineList, this.Bottom]) touchable.pauseTouches();
    const { remarks } = this.poem;
    const remark = wrong ? (remarks[wrong.words] ?? remarks.wrong) : remarks.right;
    if (wrong) this.buzz();
    else if (this.Title1) {
      this.Title1.run(fadeTo(0.5, 255, expoIn));
      this.Bottom.run(fadeTo(0.5, 0));
    }
    for (const doll of this.poet.all(Skeleton)) {
      const mood = wrong ? '生气' : '高兴';
      if (doll.animations.includes(mood)) doll.play(mood, 0);
    }
    const seconds = this.speak(remark);
    this.scheduleOnce(() => showVerdict(this.node, !wrong, { grow: 1 }), seconds);
    if (wrong) this.restart(seconds + MARK);
    else this.win(seconds + MARK);
  }

  /** Tells how long it takes. */
  private speak(line: string): number {
    const seconds = Math.max(1.6, this.voice.seconds(line));
    this.lines.quiet();
    this.lines.say(this.poet, line, seconds);
    return seconds;
  }
  private buzz(): void {
    const bundle = `level${this.levelNum}`;
    MySoundMag.instance.playSound(`${bundle}/错误`, bundle);
  }
}
