import {
  type Action,
  fadeTo,
  moveBy,
  moveTo,
  type Node,
  quadIn,
  quadOut,
  scaleTo,
  together,
  turnBy,
  wait,
} from '#engine';
import type { ViewportOptions } from '#script/view/base/PictureViewport.ts';
import { drags } from '#script/view/kinds/StoryScene/Drag.ts';
import { slideToEdge } from '#script/view/kinds/StoryScene/effects.ts';
import { type Part, StoryScene, TAP_TRAVEL } from '#script/view/kinds/StoryScene/StoryScene.ts';
import type { Line } from './data.ts';

type Woman = '老婆' | '老妈';
const WOMEN: readonly Woman[] = ['老婆', '老妈'];
const SPLASH = { 老婆: '水花1', 老妈: '水花2' };
/** Who minds when somebody else is saved, what she says, and which way she comes. */
const JEALOUS: Record<Woman, { other: Woman; way: 1 | -1; 游泳圈: Line; 气球: Line }> = {
  老婆: { other: '老妈', way: -1, 游泳圈: '你个不肖子孙。', 气球: '好啊，你个兔崽子！' },
  老妈: { other: '老婆', way: 1, 游泳圈: '你个没良心的。', 气球: '好啊，你个负心汉！' },
};

/** His wife and his mother are both in the water, and both want to be saved first. Only one thing is more important to them. */
export class Level_295 extends StoryScene<Line> {
  laopo!: Node;
  laoma!: Node;

  override view: ViewportOptions = { maxImageScale: 1.2 };
  override linesLock = 'scene' as const;
  override dragging = drags.plain;

  /** The women are found by name, in the water and out of it. */
  override part(part: Part): Node {
    if (part === '老婆') return this.laopo;
    return part === '老妈' ? this.laoma : super.part(part);
  }

  protected override begin(): void {
    this.timeline([
      [0.5, () => this.say('老婆', '救我！', 1)],
      [1.5, () => this.say('老妈', '先救我！', 1)],
      [2.5, () => this.wire()],
    ]);
  }

  private wire(): void {
    this.onTap('老公', () => this.say('老公', '怎么办，怎么办！'));
    this.onTap('老婆', () => this.say('老婆', '你不爱我了么？还不赶紧救我！'));
    this.onTap('老妈', () => this.say('老妈', '老娘养你几十年，不得先救我？'));
    this.onTap('手机', () => this.callHelp(), { once: true, always: true, within: TAP_TRAVEL });
    this.drag('游泳圈', { on: WOMEN, stays: true, do: ({ name }) => this.giveRing(name as Woman) });
    this.drag('气球', { on: WOMEN, stays: true, do: ({ name }) => this.giveBalloon(name as Woman) });
    this.drag('电池', { on: ['水泵'], do: () => this.pump() });
    const { x, y } = this.part('太阳');
    this.drag('太阳', { along: 'x', laid: () => this.dropSun(x, y) });
    this.wireBoard();
  }

  /** Whoever is saved first, the other one minds for so many seconds. Gives what the first one holds on to. */
  private save(saved: Woman, by: '游泳圈' | '气球', seconds: number): Node {
    const { other, [by]: complaint } = JEALOUS[saved];
    const help = this.part(`group1/${saved}2`);
    this.hide(by, 0.5);
    this.setState(help, by);
    this.show(help);
    this.playClip(saved, '得救');
    this.say(other, complaint, seconds);
    return help;
  }
  /** One floats in the ring. The other one comes out of the water by herself. */
  private giveRing(saved: Woman): void {
    const { other, way } = JEALOUS[saved];
    const up = moveBy(0.1, 0, 430, quadOut);
    const down = together(scaleTo(0.5, 2, 2, quadIn), moveBy(0.5, 330 * way, -600, quadIn));
    this.save(saved, '游泳圈', 2);
    this.timeline([
      [1.5, () => this.lines.quiet()], // or she leaps behind her own bubble
      [1.5, () => this.splash([other], 0.1)],
      [1.5, () => this.leap([other], up, down)],
      [1.6, () => this.playClip('老公', 'daiji_tou')],
      [2.1, () => this.PlaySound(`${other}打人`)],
      [2.1, () => this.hide([other, '老公'], 0.1)],
      [2.1, () => this.show('特写', 0.1)],
      [2.1, () => this.part('特写').run(scaleTo(0.2, 1.5))],
      [2.6, () => this.restart()],
    ]);
  }
  /** One flies away. The other one gives up. */
  private giveBalloon(saved: Woman): void {
    const { other, way } = JEALOUS[saved];
    const balloon = this.save(saved, '气球', 1);
    for (const node of [this.part(saved), balloon]) node.run(moveBy(4, 0, 400));
    this.timeline([
      [2, () => this.splash([other])],
      [2, () => this.part(other).run(together(moveBy(1, -100 * way, -300), turnBy(1, -90 * way)))],
      [3.5, () => this.restart()],
    ]);
  }
  /** They come out of the water, armed. */
  private leap(women: readonly Woman[], ...way: Action[]): void {
    this.playClip(women, '追打');
    for (const woman of this.parts(women))
      this.part('group2')
        .addChild(woman)
        .run(...way);
  }
  private splash(women = WOMEN, seconds = 0.5, heard = true): void {
    const drops = women.map((woman) => SPLASH[woman]);
    if (heard) this.PlaySound('水花');
    this.show(drops, 0.1);
    this.scheduleOnce(() => this.hide(drops), seconds);
  }

  /** The lake runs dry. They see to it that it fills again. */
  private pump(): void {
    this.locked = true;
    this.part('电池').active = false;
    for (const water of [this.part('湖水'), this.part('水面')]) {
      water.run(moveBy(2, 0, -300), moveBy(2, 0, 300));
      water.run(wait(1), fadeTo(1, 0), fadeTo(1, 255));
    }
    const turn = (state: number): void => {
      for (const pipe of ['水泵/抽水', '水泵/排水']) this.setState(pipe, state);
    };
    const pour = (pours: boolean): void => {
      this.playClip(WOMEN, pours ? '倒水' : '泡着');
      for (const woman of this.parts(WOMEN)) woman.child('shui').active = pours;
    };
    this.timeline([
      [0, () => turn(1)],
      [0, () => this.PlaySound('抽水泵')],
      [2, () => turn(0)],
      [2, () => this.setState('水泵/抽水', '完')],
      [2, () => this.PlaySound('放水声')],
      [2, () => pour(true)],
      [4, () => pour(false)],
      [4, () => this.unlock()],
    ]);
  }

  /** The mud on the board can be rubbed off. Then the guard comes, as if that changed anything. */
  private wireBoard(): void {
    const board = this.part('告示牌');
    const [mud, rag] = [board.child('泥巴'), board.child('抹布')];
    let way = 0;
    this.drag(board, {
      along: 'nowhere',
      moved: (finger) => {
        way += Math.hypot(finger.dx, finger.dy);
        mud.opacity = Math.max(0, 255 * (1 - way / 1000));
        rag.active = true;
        rag.setWorldPosition(finger);
      },
      missed: () => {
        rag.active = false;
        if (way > 500) this.callGuard();
        else mud.opacity = 255;
        way = 0;
      },
    });
  }
  private callGuard(): void {
    const guard = this.part('保安');
    this.locked = true;
    this.disable('告示牌');
    this.show(guard);
    guard.x += 900;
    this.timeline([
      [0, () => guard.run(moveBy(0.5, -900, 0))],
      [0.5, () => this.say(guard, '你们是不识字还是咋滴？', 1.7)],
      [2.2, () => this.standUp('你又没写不能泡澡！走开！', 1.8)],
      [2.2, () => this.playClip(guard, 'daiji_haipa')],
      [4, () => guard.run(moveBy(0.2, 900, 0))],
      [4, () => this.unlock()],
    ]);
  }

  /** The rescue team comes, and goes. */
  private callHelp(): void {
    const boat = this.part('皮划艇');
    this.locked = true;
    this.timeline([
      [0, () => this.show('alertX')],
      [0, () => this.PlaySound('需要救援队嘛？')],
      [1.5, () => this.hide('alertX')],
      [1.5, () => boat.run(moveBy(0.8, 1250, 0))],
      [2.5, () => this.standUp('走开，关你什么事！', 2, 1.5)],
      [2.5, () => this.splash()],
      [4, () => boat.run(moveBy(0.2, -1250, 0))],
      [4.5, () => this.splash(WOMEN, 0.5, false)],
      [4.5, () => this.unlock()],
    ]);
  }

  /** The water is not deep: they can stand up whenever they like. */
  private standUp(line: Line, seconds: number, speaks = seconds): void {
    for (const woman of this.parts(WOMEN)) woman.run(moveBy(0.05, 0, 110), wait(seconds - 0.05), moveBy(0.05, 0, -110));
    this.say(WOMEN, line, speaks);
    this.PlaySound(line.replace(/[，！]/g, '')); // the second voice
  }

  /** Beyond the middle of the sky the sun sets. School is over then. */
  private dropSun(x: number, y: number): void {
    const sun = this.part('太阳');
    const sets = sun.x < 0;
    sun.run(moveTo(0.5, sets ? -x : x, y));
    if (!sets) return;
    this.locked = true;
    this.disable(sun);
    this.timeline([
      [0, () => this.setState(sun, '月亮')],
      [0, () => this.show('夜色')],
      [0.5, () => this.PlaySound('下课铃声')],
      [1.5, () => this.show('儿子')],
      [1.5, () => (this.locked = true)], // the rescue team may have unlocked it
      [1.5, () => slideToEdge(this, 'left')],
      [1.5, () => this.part('儿子/click').on('touchend', () => {}, this)], // a tap beside him reaches him
      [1.5, () => this.onTap('儿子', () => this.confess(), { once: true, always: true })],
    ]);
  }

  /** That is more important. */
  private confess(): void {
    this.timeline([
      [0, () => this.say('儿子', '今天我考试打了个零分。')],
      [2, () => this.splash()],
      [2, () => this.leap(WOMEN, moveBy(0.25, -40, 230, quadOut), moveBy(0.25, -40, -886, quadIn))],
      [2.5, () => this.part('儿子').run(moveBy(0.2, -500, 0))],
      [2.5, () => this.say(WOMEN, '站住')],
      [3, () => this.win()],
    ]);
  }
}
