import { type Action, fadeTo, moveBy, moveTo, quadIn, quadOut, scaleTo, together, turnBy, wait } from '#engine';
import { drags } from '#script/view/kinds/StoryScene/Drag.ts';
import { slideToEdge } from '#script/view/kinds/StoryScene/effects.ts';
import { StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import type { Line } from './data.ts';

type Woman = '老婆' | '老妈';
const WOMEN: readonly Woman[] = ['老婆', '老妈'];
/** Who minds when somebody else is saved, what she says, and which way she comes. */
const JEALOUS: Record<Woman, { other: Woman; way: 1 | -1; ring: Line; balloon: Line }> = {
  老婆: { other: '老妈', way: -1, ring: '你个不肖子孙。', balloon: '好啊，你个兔崽子！' },
  老妈: { other: '老婆', way: 1, ring: '你个没良心的。', balloon: '好啊，你个负心汉！' },
};

/** His wife and his mother are both in the water, and both want to be saved first. Only one thing is more important to them. */
export class Level_295 extends StoryScene<Line> {
  override view = { maxImageScale: 1.2 };
  override linesLock = 'scene' as const;
  override dragging = drags.plain;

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
    this.onTap('手机', () => this.callHelp(), { once: true, always: true });
    this.drag('游泳圈', { onto: WOMEN, stays: true, hit: ({ name }) => this.giveRing(name as Woman) });
    this.drag('气球', { onto: WOMEN, stays: true, hit: ({ name }) => this.giveBalloon(name as Woman) });
    this.drag('电池', { onto: ['水泵'], hit: () => this.pump() });
    const { x, y } = this.part('太阳');
    this.drag('太阳', { along: 'x', missed: () => this.dropSun(x, y) });
    this.wireBoard();
  }

  /** One floats in the ring. The other one comes out of the water by herself. */
  private giveRing(saved: Woman): void {
    const { other, way, ring } = JEALOUS[saved];
    this.save(saved, ring, 2);
    this.hide('游泳圈', 0.5);
    this.show(`${saved}游泳圈`);
    this.timeline([
      [1.5, () => this.leap(other, 330 * way)],
      [1.6, () => this.act('老公', '抱头')],
      [2.1, () => this.PlaySound(`${other}打人`)],
      [2.1, () => this.hide([other, '老公'], 0.1)],
      [2.1, () => this.show('特写', 0.1)],
      [2.1, () => this.part('特写').run(scaleTo(0.2, 1.5))],
      [2.6, () => this.restart()],
    ]);
  }
  private leap(woman: Woman, way: number): void {
    this.chase(
      woman,
      moveBy(0.1, 0, 430, quadOut),
      together(scaleTo(0.5, 2, 2, quadIn), moveBy(0.5, way, -600, quadIn)),
    );
  }

  /** One flies away. The other one gives up. */
  private giveBalloon(saved: Woman): void {
    const { other, way, balloon } = JEALOUS[saved];
    const [passenger, craft] = [this.part(saved), this.part('气球')];
    this.save(saved, balloon, 1);
    craft.setPosition(passenger.x - 190, passenger.y + 375); // its string in her hand
    for (const node of [passenger, craft]) node.run(moveBy(4, 0, 400));
    this.timeline([
      [2, () => this.splash([other])],
      [2, () => this.part(other).run(together(moveBy(1, -100 * way, -300), turnBy(1, -90 * way)))],
      [3.5, () => this.restart()],
    ]);
  }
  /** Whoever is saved first, the other one minds. */
  private save(saved: Woman, complaint: Line, seconds: number): void {
    this.act(saved, '得救');
    this.say(JEALOUS[saved].other, complaint, seconds);
  }
  /** She comes out of the water, armed. */
  private chase(woman: Woman, ...way: Action[]): void {
    const node = this.part(woman);
    this.splash([woman]);
    this.act(node, '追打');
    node.zIndex = 3;
    node.run(...way);
  }
  private splash(women = WOMEN): void {
    const drops = women.map((woman) => `${woman}水花`);
    this.PlaySound('水花');
    this.show(drops, 0.1);
    this.scheduleOnce(() => this.hide(drops), 0.5);
  }

  /** The lake runs dry. They see to it that it fills again. */
  private pump(): void {
    this.locked = true;
    this.part('电池').active = false;
    for (const water of [this.part('湖水'), this.part('水面')]) {
      water.run(moveBy(2, 0, -300), moveBy(2, 0, 300));
      water.run(wait(1), fadeTo(1, 0), fadeTo(1, 255));
    }
    this.timeline([
      [0, () => this.pose('水泵', '抽')],
      [0, () => this.PlaySound('抽水泵')],
      [2, () => this.pose('水泵', '停')],
      [2, () => this.PlaySound('放水声')],
      [2, () => this.act(WOMEN, '倒水')],
      [4, () => this.act(WOMEN, '泡着')],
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
        const { x, y } = board.toLocal(finger);
        rag.setPosition(x, y);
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
    this.disarm('告示牌');
    this.show(guard);
    guard.x += 700;
    this.timeline([
      [0, () => guard.run(moveBy(0.5, -700, 0))],
      [0.5, () => this.say(guard, '你们是不识字还是咋滴？', 1.7)],
      [2.2, () => this.standUp('你又没写不能泡澡！走开！', 1.8)],
      [2.2, () => this.act(guard, '害怕')],
      [4, () => guard.run(moveBy(0.2, 700, 0))],
      [4, () => this.unlock()],
    ]);
  }

  /** The rescue team comes, and goes. */
  private callHelp(): void {
    const boat = this.part('皮划艇');
    this.locked = true;
    this.timeline([
      [0, () => this.show('来电')],
      [0, () => this.PlaySound('需要救援队嘛？')],
      [1.5, () => this.hide('来电')],
      [1.5, () => boat.run(moveBy(0.8, 1250, 0))],
      [2.5, () => this.standUp('走开，关你什么事！', 2, 1.5)],
      [2.5, () => this.splash()],
      [4, () => boat.run(moveBy(0.2, -1250, 0))],
      [4.5, () => this.splash()],
      [4.5, () => this.unlock()],
    ]);
  }

  /** The water is not deep: they can stand up whenever they like. */
  private standUp(line: Line, seconds: number, speaks = seconds): void {
    for (const woman of this.parts(WOMEN)) woman.run(moveBy(0.1, 0, 110), wait(seconds), moveBy(0.1, 0, -110));
    this.say(WOMEN, line, speaks);
  }

  /** Beyond the middle of the sky the sun sets. School is over then. */
  private dropSun(x: number, y: number): void {
    const sun = this.part('太阳');
    const sets = sun.x < 0;
    sun.run(moveTo(0.5, sets ? -x : x, y));
    if (!sets) return;
    this.locked = true;
    this.disarm(sun);
    this.timeline([
      [0, () => this.pose(sun, '月亮')],
      [0, () => this.show('夜色', 0.5)],
      [0.5, () => this.PlaySound('下课铃声')],
      [1.5, () => this.show('儿子')],
      [1.5, () => slideToEdge(this, 'left')],
      [1.5, () => this.onTap('儿子', () => this.confess(), { once: true, always: true })],
    ]);
  }

  /** That is more important. */
  private confess(): void {
    this.timeline([
      [0, () => this.say('儿子', '今天我考试打了个零分。')],
      [
        2,
        () =>
          WOMEN.forEach(
            (woman) => void this.chase(woman, moveBy(0.25, -40, 300, quadOut), moveBy(0.25, -40, -956, quadIn)),
          ),
      ],
      [2.5, () => this.part('儿子').run(moveBy(0.2, -500, 0))],
      [2.5, () => this.say(WOMEN, '站住')],
      [3, () => this.win()],
    ]);
  }
}
