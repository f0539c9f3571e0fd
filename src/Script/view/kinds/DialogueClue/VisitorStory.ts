import { call, forever, hide, moveBy, type Node, sequence, turnTo, wait } from '#engine';
import { HitArea } from '#script/view/base/HitArea.ts';
import { hudOf } from '#script/view/base/Hud.ts';
import type { Part } from '../StoryScene/StoryScene.ts';
import { DialogueClueLevel } from './DialogueClueLevel.ts';
import type { ClueSet, Speaker } from './tables.ts';

/** How far the eyelids go, and in how many seconds. */
const LID = { way: 1000, seconds: 0.3 };

/** Somebody at the door, and what gives her away. */
export interface Visitor<Line extends string> extends Speaker, ClueSet<Line> {
  clues: Readonly<Record<string, Line>>;
  /** What she says first, and what she asks last. */
  greeting: Line;
  question: Line;
  /** The group of buttons that answer her. */
  buttons: string;
}

/** The hero has seen what he should not have. Then two women come to his door, and only one thing keeps the second out. */
export abstract class VisitorStory<Line extends string = string> extends DialogueClueLevel<Line> {
  override start(): void {
    super.start();
    this.scheduleOnce(() => hudOf(this).hide('gametitle'), 0.1);
  }

  /** Clues that nobody explains. After the last the picture jumps to the `monster`, which turns round in its `clip`. */
  protected spy(
    set: ClueSet<Line>,
    { monster, clip, zoom }: { monster: string; clip: string; zoom: readonly [scale: number, x: number, y: number] },
    next: () => void,
  ): void {
    const turnRound = (): void => {
      this.hideRings();
      this.playClip(monster, clip);
      this.PlaySound_Other('恐怖转场');
      this.scheduleOnce(() => this.fadeOver(next), 1.5);
    };
    this.seek(set, (clue) => {
      if (!this.propToBox(clue)) return;
      this.locked = true;
      this.scheduleOnce(() => this.zoomTo(0.1, ...zoom, turnRound), 0.5);
    });
  }

  /** The scene in which she will come, its door still shut. */
  protected expect(number: number, visitor: Visitor<Line>): void {
    this.startScene(number, visitor);
    this.remove('gametitle1');
    this.present('gametitle2');
    this.unlock();
  }
  protected openDoor(): void {
    this.PlaySound_Other('开门声');
    this.part('门开').active = true;
    this.part('门关').active = false;
  }
  /** Shuts it in her face. */
  protected shutDoor(visitor: Visitor<Line>): void {
    this.PlaySound_Other('关门');
    this.part(visitor.node).active = this.part('门开').active = false;
    this.part('门关').active = true;
  }
  /** She stands there and greets, has an excuse for each clue, and then asks her question. */
  protected receive(visitor: Visitor<Line>, answers: Record<string, () => void>): void {
    const offer = (): void => {
      this.hideRings();
      this.offer(visitor.buttons, answers);
    };
    const ask = (): void => {
      this.locked = true;
      this.scheduleOnce(() => this.speak(visitor, visitor.question, offer), 0.5);
    };
    const excuse = (clue: Node, line: Line): void => this.speak(visitor, line, this.propToBox(clue) ? ask : undefined);
    this.part(visitor.node).active = true;
    this.speak(visitor, visitor.greeting, () => this.seek<Line>(visitor, excuse));
  }

  /**
   * As long as his line takes, the `rescue` rattles in its "金光", and a press on it or on the finger "手" that points at it
   * saves him; the view goes back to where it can be seen. After that his eyes fall shut.
   */
  protected lastChance(line: Line, rescue: Part, saved: () => void, asleep: () => void): void {
    const thing = this.part(rescue);
    const doze = (): void => {
      this.locked = true;
      this.hideCaption();
      this.blink(asleep);
    };
    this.showCaption(line, Number.POSITIVE_INFINITY, `${this.hero}/${line}`);
    this.zoomTo(0.2, 1 / this.scene.scale, 0, 0);
    this.present(thing.child('金光'));
    const finger = this.present(thing.child('手'));
    finger.add(HitArea);
    thing.run(forever(sequence(turnTo(0.08, 8), turnTo(0.08, -8))));
    const waiting = this.danger.timeline([[this.seconds(line), doze]]);
    this.onPress(thing, () => {
      waiting.stop();
      this.remove(finger);
      thing.stop();
      thing.angle = 0;
      this.locked = true;
      saved();
    });
  }
  private blink(then: () => void): void {
    const eye = this.part('eye');
    const lids = (way: number): void =>
      eye.children.forEach((lid, lower) => void lid.run(moveBy(LID.seconds, 0, lower ? way : -way)));
    const open = (): void => {
      lids(-LID.way);
      then();
    };
    eye.active = true;
    lids(LID.way);
    eye.run(wait(1), call(open), wait(LID.seconds), hide());
  }
}
