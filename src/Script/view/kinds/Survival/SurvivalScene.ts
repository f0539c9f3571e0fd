import { call, forever, moveBy, moveTo, type Node, scaleTo, sequence, type Vec2, wait } from '#engine';
import { hudOf } from '#script/view/base/Hud.ts';
import { PropDragScene, type Rule } from '#script/view/kinds/PropDrag/PropDragScene.ts';
import type { Part, Parts } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { Gauge } from './Gauge.ts';

/** Snow and rain are made of squares of this size. */
export const TILE = 400;

/** The part in which she stands when the cold has come. */
export const ICE = '人物/冰块';

/** How the cold comes. */
export interface ColdWave<Line> {
  /** Seconds after the last task of the heat; it takes two more. */
  after: number;
  /** What falls from the sky. */
  weather: readonly string[];
  degrees: number;
  /** Her clip from then on, and what she says. */
  shivers: string;
  says: readonly [line: Line, seconds: number];
}
/** Seconds in which the slingshot is drawn, snaps back, and its stone flies. */
type Shot = readonly [draws: number, snaps: number, flies: number];

/**
 * She is alone in the wild, first in the heat and then in the cold, and all that can help her lies about. Each stage has
 * its tasks, in any order: a skit says when one is `done`.
 */
export abstract class SurvivalScene<Line extends string = string> extends PropDragScene<Line> {
  /** The thermometer. */
  JinDuTiao!: Node;

  /** What is still to be done in the heat, and in the cold. */
  abstract readonly tasks: readonly [heat: Set<string>, cold: Set<string>];
  abstract readonly wave: ColdWave<Line>;
  /** Seconds from the last task to the success popup. */
  winsAfter = 2;

  override lifted = 1.15;
  override locksAtEnd = false;
  /** A wider bubble would not fit beside the thermometer. */
  override bubbleRow = 7;

  gauge!: Gauge;

  override start(): void {
    this.gauge = new Gauge(this.JinDuTiao);
    this.gauge.UpDateWenNum(40);
    this.scheduleOnce(() => hudOf(this).hide('gametitle'), 0.1);
    super.start();
  }

  /** "Anywhere" ends at the screen's edge: what is let go beyond it comes back. */
  protected override applies(rule: Rule, finger: Vec2): boolean {
    return (rule.on !== undefined || this.node.contains(finger)) && super.applies(rule, finger);
  }

  /** The first stage is not over yet. */
  get isHot(): boolean {
    return this.tasks[0].size > 0;
  }

  /** A task is done, which warms her by so many degrees. The last of the heat brings the cold, the last of that wins. */
  protected done(task: string, warms: number, winsAfter = this.winsAfter): void {
    this.gauge.AddTiWenNum(warms);
    const [heat, cold] = this.tasks;
    if (heat.delete(task) && !heat.size) this.ShowXueTian();
    if (cold.delete(task) && !cold.size) this.win(winsAfter);
  }

  private ShowXueTian(): void {
    const { after, weather, degrees, shivers, says } = this.wave;
    const breaks = (): void => {
      this.PlaySound('打雷');
      this.show('打雷特效', 0);
      this.show(ICE, 2);
      for (const name of weather) this.fall(this.node.child(name));
    };
    const hasCome = (): void => {
      this.remove('打雷特效');
      this.playClip('人物', shivers);
      this.gauge.UpDateWenNum(degrees);
      this.she(...says);
      this.winterCame();
    };
    this.lockFor(after + 2);
    this.timeline([
      [after, breaks],
      [after + 1, () => this.show(['雪天', '雪盖'], 1)],
      [after + 2, hasCome],
    ]);
  }
  /** The second stage begins. */
  protected winterCame(): void {}

  private fall(weather: Node): void {
    const up = call(() => void (weather.y = 0));
    this.show(weather, 0.5);
    weather.run(forever(sequence(moveBy(weather.name === '下雨特效' ? 0.6 : 2.5, 0, -TILE), up)));
  }

  // ---- Words for skits

  protected she(says: Line, seconds: number): void {
    this.say('人物', says, seconds);
  }
  /** The thing in the hand is used up, and these come of it in so many seconds, in which nothing else can be done. */
  protected make(things: Parts, seconds = 0): void {
    this.useUp();
    this.show(things, seconds);
    if (seconds) this.lockFor(seconds);
  }
  /** A bird crosses the sky and comes back, for as long as it lives. */
  protected circle(name: Part): void {
    const bird = this.part(name);
    const cross = (x: number, side: number) => sequence(scaleTo(0, side, 1), moveTo(4, x, bird.y));
    bird.run(forever(sequence(cross(-400, 1), cross(bird.x, -1))));
  }
  /** After half a second the slingshot is drawn at a bird; when its stone has hit, both are gone. */
  protected shoot(bird: string, [draws, snaps, flies]: Shot, hit: () => void): void {
    const stone = this.part('弹弓石头');
    const fly = (): void => {
      const { x, y } = this.part(bird);
      this.remove('弹弓/弹弓/弹弓石头');
      stone.active = true;
      stone.run(moveTo(flies, x, y));
    };
    this.show('弹弓', 0);
    this.part('弹弓/弹弓').run(wait(0.5), scaleTo(draws, 1, 2), scaleTo(snaps, 1), call(fly));
    this.scheduleOnce(
      () => {
        this.remove('弹弓', bird, stone);
        hit();
      },
      0.5 + draws + snaps + flies,
    );
  }
}
