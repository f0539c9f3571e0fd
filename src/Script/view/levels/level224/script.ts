/*
 * Holds the rules of the level: what each prop does on each target, how the mood changes and what
 * ends the game. `begin` registers the props; a drop is matched through `targetAt` and starts one
 * of the methods below, which play out on timelines and timers. Two chains need their order: the
 * banana must be given before its peel can be used, and the bus must leave before the sale can be
 * announced. `dance` remembers what she goes back to after a disturbance.
 */
import {
  backIn,
  call,
  hide,
  moveBy,
  moveTo,
  type Node,
  quadIn,
  remove,
  scaleTo,
  sequence,
  together,
  turnBy,
  turnTo,
  type Vec2,
  wait,
} from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { shake } from '#script/view/base/moves.ts';
import { PropDragScene, type UseOptions } from '#script/view/kinds/PropDrag/PropDragScene.ts';
import { cycle } from '#script/view/kinds/StoryScene/effects.ts';
import { type Line, targets } from './data.ts';

/** After each round of these the dancer turns round. */
const DANCES = ['舞1', '舞2', '跳舞'];

/** An auntie has the square, and a loudspeaker. Nobody has ever talked one out of it; a bargain has. */
export class Level_224 extends PropDragScene<Line> {
  override levelNum = 224;
  override flyBack = 0;
  /** What she dances when nobody disturbs her. */
  private dance = '舞1';
  /** The bus has left, and with it what hid the supermarket. */
  private busGone = false;

  protected override begin(): void {
    this.music('舞曲1');
    for (const dancer of this.parts(['大妈', '狗子'])) {
      dancer.on('skeleton', (what: string, clip: string) => {
        // Only a finished round of a dance turns the dancer; other clips, such as the fall, must
        // not flip the figure.
        if (what === 'loop' && DANCES.includes(clip)) dancer.scaleX *= -1;
      });
    }
    this.onTap('狗笼', () => void this.PlaySound('点击狗笼'));

    // No `when`, so a car counts wherever it is let go, even beyond the screen.
    this.use('车', [{ do: () => this.honk() }]);
    this.offer('香蕉', { 大妈: () => this.giveBanana() }, { taken: (banana) => void (banana.angle = -220) });
    this.offer('香蕉皮', { 大妈: () => this.slip() });
    this.offer('刮炮', { 大妈: () => this.explode() });
    this.offer('钥匙', { 狗笼: () => this.freeDog(), 司机: () => this.sendBusAway() });
    this.offer('剪刀', { 音响: () => this.cutCable() });
    const shout = (who: string) => (): void => this.shoutAt(who);
    this.offer('喇叭', {
      围观群众1: shout('围观群众1'),
      围观群众2: shout('围观群众2'),
      超市门口: () => this.announceSale(),
    });
    this.offer('溜冰鞋', { 大妈: () => this.skate() });
    this.offer('钟', { '5点钟': () => this.strikeFive() });
    this.offer('水桶', { 大妈: () => this.pourWater() });
  }

  /** The first target under the finger decides, even if the thing is of no use there. */
  private targetAt(finger: Vec2): string | undefined {
    // The order of `targets` settles overlaps, and hidden parts are passed over. Over no target
    // the result is undefined, which matches no rule.
    return this.parts(targets).find((part) => part.shown && this.CheckInRect(finger, part))?.name;
  }
  private offer(thing: string, ways: Readonly<Record<string, () => void>>, options?: UseOptions): void {
    // Compares names instead of testing each target's box. A key let go where she covers the cage
    // yields 大妈, so the cage's rule stays silent.
    const rules = Object.entries(ways).map(([on, use]) => ({ when: (at: Vec2) => this.targetAt(at) === on, do: use }));
    this.use(thing, rules, options);
  }
  /** Only the middle of a thing counts, and more of her than of anything else. */
  override CheckInRect({ x, y }: Vec2, node: Node, factor = node.name === '大妈' ? 0.84 : 0.7): boolean {
    const at = node.toWorld();
    // Pushing the finger away from the middle shrinks the box without touching the node. With the
    // edge 100 from the middle and a factor of 0.7, a finger at 69 is tested at 98.6 and hits,
    // while one at 71 is tested at 101.4 and misses.
    return super.CheckInRect({ x: at.x + (x - at.x) / factor, y: at.y + (y - at.y) / factor }, node);
  }
  private she(says: Line, seconds: number): void {
    this.say('大妈', says, seconds);
  }

  private danceOn(dance = this.dance): void {
    // A dance passed in becomes the new default. After the dog has brought 舞2, skating and water
    // lead back to 舞2, until a car sets 舞1 again.
    this.dance = dance;
    this.playClip('大妈', dance);
  }

  // ---- What only makes her angry

  /** She knows what to do with cars. */
  private honk(): void {
    // The same car serves every time, so it goes back to its start on the left first.
    const car = this.part('小汽车').setPosition(-1400, -860);
    // Makes one shove: she shouts, and the car jumps back to `to`. Three of them, a second apart,
    // take it from -390 to -600.
    const back = (to: number) => (): void => {
      this.say('大妈', '退！', 0.5, null);
      car.run(moveTo(0.2, to, -860, backIn));
    };
    car.active = true;
    car.run(moveTo(1, -390, -860));
    // Lasts until the car has driven off, 4.9 plus 1 second, so no second car can start while this
    // one is moving.
    this.lockScreen(5.9);
    // Not guarded by `first`: each car costs a step, and five bring the mood from 5 to 0.
    this.meter.add(-1);
    this.timeline([
      [1, () => this.PlaySound('汽车喇叭')],
      [1.9, () => this.PlaySound('退退退')],
      [1.9, () => this.doll('大妈').play('退退退', 3)],
      [1.9, back(-440)],
      [2.9, back(-510)],
      [3.9, back(-600)],
      [4.9, () => this.danceOn('舞1')],
      [4.9, () => car.run(moveTo(1, -1400, -860))],
      [5.9, () => this.CheckHappy()],
    ]);
  }
  private shoutAt(who: string): void {
    this.lockScreen(4.2);
    // Both neighbours say the same words, but the second one's are looked up under a separate
    // entry, which has its own voice.
    this.say(who, '这是跳舞的地吗！', 1.7, who === '围观群众2' ? '邻居：这是跳舞的地吗' : undefined);
    // Her answer waits until the 1.7 seconds of the question are over.
    this.scheduleOnce(() => this.she('咋啦这地是你家的！', 2.4), 1.8);
    // Both neighbours share this key, so only the first shout of the two costs mood. The talk and
    // the lock above come every time.
    if (!this.first('shout')) return;
    this.meter.add(-1);
    this.CheckHappy(6);
  }
  private cutCable(): void {
    if (!this.first('cut')) return;
    this.PlaySound('剪刀');
    this.hide('音响/线', 0.5);
    // The music stops once the cable has faded and returns at 3.4, just before her line ends at
    // 3.5.
    this.timeline([
      [0.5, () => MySoundMag.instance.puaseMusic()],
      [0.5, () => this.meter.add(-1)],
      [0.5, () => this.she('不好意思，我这个是有蓝牙的！', 3)],
      [0.5, () => this.CheckHappy(4)],
      [3.4, () => MySoundMag.instance.huifuMusic()],
    ]);
  }
  private pourWater(): void {
    const bucket = this.part('倒水桶');
    const pace = (timeScale: number): void => {
      // The dog dances to the same music, so it has to stop and start with her.
      for (const who of ['大妈', '狗子']) this.doll(who).timeScale = timeScale;
    };
    // The last pouring left it tilted at 120.
    bucket.angle = 0;
    this.show(bucket);
    bucket.run(turnTo(0.5, 120));
    const pour = (): void => {
      this.PlaySound('喷水');
      this.playClip('大妈', '着凉');
      // A time scale of 0 holds her in the clip just started. `dry` must set it back to 1, or no
      // later clip would move.
      pace(0);
      this.show(['水', '湿'], 0.1);
    };
    const dry = (): void => {
      this.danceOn();
      pace(1);
    };
    this.lockScreen(4);
    // Pouring can be repeated in full, but only the first time costs mood.
    if (this.first('water')) this.meter.add(-1);
    this.timeline([
      [0.5, pour],
      [1, () => this.she('哎哟！我感冒了，赔钱！', 3)],
      [1, () => this.hide([bucket, '水'], 1)],
      [2, () => this.hide('湿', 1)],
      [2, () => this.CheckHappy()],
      [4, dry],
    ]);
  }

  // ---- What ends badly

  private slip(): void {
    const aunt = this.part('大妈');
    this.playClip(aunt, '摔倒');
    this.PlaySound('摔倒');
    // The dance may have left her mirrored; the fall is drawn for one facing only.
    aunt.scaleX = 1;
    aunt.run(together(turnBy(0.3, 84), moveBy(0.3, 0, -230)));
    this.scheduleOnce(() => this.she('今天这事没有300个达不溜你别想走', 3), 0.9);
    // Ends the level now, though the view comes 6 seconds later: the screen stays locked in
    // between, and the fall and her line have time to play.
    this.ShowGameFailView(6, '摔了大妈，赔了三百万');
  }
  private explode(): void {
    this.playClip('大妈', '熏黑');
    this.PlaySound('爆炸');
    this.show('爆炸', 0);
    this.hide('爆炸', 0.6);
    this.show('大妈/烟');
    this.scheduleOnce(cycle(this, '大妈/烟', 0.3), 2.2);
    this.scheduleOnce(() => this.she('今天这事没有100个达不溜你别想走', 2.8), 1.2);
    this.ShowGameFailView(6, '炸了大妈，赔了一百万');
  }

  // ---- What she likes

  /** Good. But what is left of it lies in the strip now. */
  private giveBanana(): void {
    const banana = this.keep();
    const place = this.props.child('香蕉');
    const peel = this.props.child('香蕉皮');
    this.she('真懂事', 3);
    this.meter.add(1);
    this.CheckHappy();
    // The strip's place is emptied at once, but the peel becomes active only when its flying copy
    // has landed.
    place.active = false;
    // A copy makes the flight, because the peel itself must stay at its place in the strip.
    const rest = this.node.addChild(peel.child('图').clone());
    const { x, y } = this.node.toLocal(place.toWorld());
    const lies = call(() => void (peel.active = true));
    banana.run(scaleTo(0.5, 0), remove());
    // Starts at nothing where the banana shrinks away, so the one seems to turn into the other.
    rest.setWorldPosition(banana.toWorld()).scale = 0;
    rest.run(scaleTo(0.5, 1), moveTo(1, x, y), lies, remove());
  }
  private freeDog(): void {
    if (!this.first('cage')) return;
    const dog = this.part('狗子');
    this.PlaySound('点击狗笼');
    this.disable('狗笼');
    this.setState('狗笼', '开');
    this.show(dog, 0.5);
    dog.run(wait(0.5), moveTo(1, 330, -800));
    const dance = (): void => {
      // The dog needs 1.5 seconds to get there, and the level may have ended by then; music and
      // mood must not change any more.
      if (this.hasEnded) return;
      this.danceOn('舞2');
      // Gives the dog her present facing: at -1 it is mirrored, at 1 left as it is.
      dog.scaleX *= Math.sign(this.part('大妈').scaleX);
      this.playClip(dog, '跳舞');
      this.music('躲闪');
      this.meter.add(1);
      this.CheckHappy(4);
    };
    this.scheduleOnce(dance, 1.5);
  }
  private skate(): void {
    const aunt = this.part('大妈');
    const turn = call(() => void (aunt.scaleX *= -1));
    this.lockScreen(3.2);
    // Skating again is allowed, but pleases her only once.
    if (this.first('skates')) this.meter.add(1);
    aunt.scaleX = 1;
    this.playClip(aunt, '溜冰');
    this.show('大妈/溜冰鞋', 0.1);
    this.she('单脚超神，基操勿6', 2.4);
    const follow = (): void => this.lines.follow();
    // An interval of 0 means every frame, which keeps her words beside her as she moves. It runs
    // until it is unscheduled at 3.2.
    this.schedule(follow, 0);
    // The ways add up to 0 and the two turns cancel out, so she ends where she began. 0.8, 1.6 and
    // 0.8 seconds make the 3.2 of the lock.
    aunt.run(moveBy(0.8, -300, 0), turn, moveBy(1.6, 600, 0), turn, moveBy(0.8, -300, 0));
    this.timeline([
      [3.2, () => this.unschedule(follow)],
      [3.2, () => this.hide('大妈/溜冰鞋', 0.1)],
      [3.2, () => this.danceOn()],
      [3.2, () => this.CheckHappy()],
    ]);
  }
  /** School is over. For her it never was. */
  private strikeFive(): void {
    if (!this.first('five')) return;
    this.setState('时钟', '五点');
    this.part('时钟').run(shake());
    this.PlaySound('放学铃');
    this.meter.add(1);
    this.timeline([
      [1.7, () => this.say('围观群众1', '接孩子咯！', 2.5)],
      [4.4, () => this.she('哼！人家还单着呢！', 1.8)],
      [4.4, () => this.CheckHappy(3)],
    ]);
  }

  // ---- What no auntie can resist

  /** The supermarket can be seen again. */
  private sendBusAway(): void {
    if (this.busGone) return;
    this.busGone = true;
    const bus = this.part('大巴车');
    this.say('司机', '表妹我先走了', 1.9);
    this.timeline([
      [1.9, () => this.hide('司机', 0.5)],
      [2.4, () => this.show('大巴车/司机', 0.5)],
      [2.9, () => this.PlaySound('开车')],
      [2.9, () => bus.run(shake())],
      [3.5, () => bus.run(moveBy(0.5, -1500, 0, backIn), hide())],
    ]);
  }
  private announceSale(): void {
    // While the bus stands there the megaphone has no effect, and it can be tried again later.
    if (!this.busGone) return;
    const pulse = sequence(scaleTo(0.5, 1.2), scaleTo(0.5, 1));
    this.show('超市喇叭');
    this.part('超市喇叭').run(pulse, pulse, pulse, pulse);
    this.say('超市喇叭', '全场一折', 2.8);
    // Ten steps are the whole bar, so it fills from any mood.
    this.meter.add(10);
    const rush = (): void => {
      this.playClip('大妈', '跑路');
      this.she('姐妹们冲呀！', 1.8);
      for (const who of ['大妈', '中间围观群众']) {
        // Moving and shrinking to 0 together looks like running off into the shop's entrance.
        this.part(who).run(together(moveTo(1, -260, 120, quadIn), scaleTo(1, 0, 0, quadIn)), hide());
      }
    };
    this.scheduleOnce(rush, 2.6);
    // Called at once with a delay, so the level counts as won while the rush, over at 3.6 seconds,
    // still plays.
    this.win(5);
  }
}
