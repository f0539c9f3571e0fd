import { forever, moveBy, type Node, sequence, turnBy, turnTo, type Vec2 } from '#engine';
import { beat, showNow } from '#script/view/base/moves.ts';
import { RuleHorror } from '#script/view/kinds/RuleHorror/RuleHorror.ts';
import { cycle, slideToEdge } from '#script/view/kinds/StoryScene/effects.ts';
import { endings } from '#script/view/kinds/StoryScene/endings.ts';
import { TAP_TRAVEL } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { type Line, replies } from './data.ts';

type Reply = keyof typeof replies;

/** The night shift in a small shop. Every customer is a trap, and the rules on the counter tell the way out. */
export class Level_303 extends RuleHorror<Line> {
  override sheet = '黄皮纸';
  override sheetWaits = true;
  override locksAtEnd = true;
  override ending = endings.card;
  /** The customer who is in the shop, and his figure. */
  private guest!: { node: Node; figure: Node };
  /** The clock shows the end of the shift. */
  private isOk = false;

  protected override begin(): void {
    this.enter('scene1');
    this.music();
    this.scheduleOnce(this.findRules, 1);
  }
  private findRules(): void {
    this.tell('终于找到个兼职了。');
    this.offerRules(() => this.scheduleOnce(() => this.next(0, this.barGirl), 1));
  }
  private setClock(hour: number): void {
    this.part('shijian/时针').run(turnTo(0.5, 30 * hour));
  }

  // ---- How customers come, and how it can end

  /** An hour has passed, the door opens, and the next one comes. */
  private next(hour: number, guest: () => void): void {
    this.timeline([
      [0, () => this.setClock(hour)],
      [0, () => this.show('影子', 0.5)],
      [0.8, () => this.PlaySound('开门')],
      [1, () => this.hide('影子')],
      [1, () => this.pose('玻璃门', '开')],
      [1.5, () => guest.call(this)],
      [1.8, () => this.PlaySound('开门')],
      [2, () => this.pose('玻璃门', '关')],
    ]);
  }
  /** From the door to the counter, in steps of so many seconds. */
  private approach(name: string, pace = 1): void {
    const node = this.part(name);
    this.guest = { node, figure: node.child('人') };
    this.locked = true;
    this.timeline([
      [0, () => this.stand(1)],
      [0, () => this.show(this.guest.figure)],
      [pace, () => this.stand(2)],
      [2 * pace, () => this.look()],
      [2 * pace, () => this.stand(3)],
    ]);
  }
  /** The customer goes on to that pose, perhaps in another clip. */
  private stand(pose: number, clip?: string): void {
    const { node, figure } = this.guest;
    node.child(node.name + pose).addChild(figure);
    this.pose(node, node.name + pose);
    if (clip) this.act(figure, clip);
  }
  private speak(line: Line, seconds = 2): void {
    this.say(this.guest.figure, line, seconds);
  }

  /** Whoever breaks a rule sees the customer's other face. */
  private scare(why: string): void {
    const { node } = this.guest;
    this.locked = true;
    this.lines.quiet();
    node.zIndex = 1; // in front of the dark
    this.pose(node, '特写');
    this.pop(node.child('特写'));
    this.show('黑背景');
    this.PlaySound('恐怖转场');
    this.PlaySound('女鬼笑');
    this.scheduleOnce(() => this.lose(why), 1);
  }
  private scream(why: string): void {
    this.timeline([
      [0, () => this.show('hei')],
      [0.5, () => this.PlaySound('尖叫')],
      [1, () => this.lose(why)],
    ]);
  }

  // ---- No cash. She cannot pay otherwise, so she cannot pay at all.

  private barGirl(): void {
    this.approach('酒吧女');
    this.timeline([
      [2.5, () => this.speak('结账！', 1)],
      [2.5, () => this.show(['点击商品', '点击钱'])],
      [2.5, () => this.unlock()],
      [2.5, () => this.onTap('点击钱', () => this.serve(() => this.scare('收了现金')))],
      [2.5, () => this.onTap('二维码', () => this.askForCode())],
    ]);
  }
  private askForCode(): void {
    this.lockFor(1);
    this.act(this.guest.figure, '没电');
    this.speak('我手机没电了。', 1.5);
    if (this.part('点击商品').listens('touchend')) return;
    this.onTap('点击商品', () => this.serve(() => this.takeBack()));
    this.scheduleOnce(() => this.show('点击商品/提示'), 1);
  }
  private serve(then: () => void): void {
    this.disarm('点击商品', '点击钱', '二维码');
    this.remove('点击商品', '点击钱');
    then();
  }
  private takeBack(): void {
    this.locked = true;
    this.timeline([
      [0, () => this.speak('那还是下次再买吧。')],
      [1.5, () => this.act(this.guest.figure, 'zhuangtai_02_meidongxi')],
      [1.5, () => this.show('酒吧女商品')],
      [2, () => this.stand(4)],
      [2.5, () => this.hide('酒吧女')],
      [2.5, () => this.unlock()],
      [3, () => this.next(1, this.child)],
    ]);
  }

  // ---- The toy is not to be touched. He can get it himself.

  private child(): void {
    const toy = this.part('玩具车');
    const touchToy = (): void => {
      toy.stop();
      toy.scale = 1;
      this.scare('碰了玩具');
    };
    this.approach('小孩');
    this.timeline([
      [2.5, () => this.speak('哥哥，能帮我拿一下这个玩具嘛？', 2.5)],
      [5, () => this.unlock()],
      [5, () => toy.run(beat(0.3, 1.2))],
      [5, () => this.onTap(toy, touchToy, { once: true })],
      [5, () => this.onUse('凳子', () => this.lendStool())],
    ]);
  }
  private lendStool(): void {
    this.locked = true;
    this.timeline([
      [0, () => this.hide('凳子')],
      [0, () => this.stand(4, '搬')],
      [0, () => this.show([this.guest.figure, '搬凳子'])],
      [1, () => this.remove('搬凳子')],
      [1, () => this.stand(5, '够')],
      [2, () => this.stand(6, '拿到')],
      [2.5, () => this.speak('谢谢哥哥。', 1)],
      [4, () => this.disarm('玩具车')],
      [4, () => this.hide(['小孩', '玩具车'])],
      [4, () => this.unlock()],
      [5, () => this.knock()],
    ]);
  }

  // ---- Somebody knocks, and nobody is there.

  private knock(): void {
    const knocking = (): void => void this.PlaySound('敲门');
    const go = (then: () => void) => (): void => {
      this.locked = true;
      this.unschedule(knocking);
      this.remove('下班', '柜门');
      then();
    };
    this.locked = true;
    this.show('影子', 0.5);
    for (const door of this.parts(['下班', '柜门'])) showNow(door);
    this.timeline([
      [0.5, () => this.unlock()],
      [0.5, () => this.schedule(knocking, 1.5, Number.POSITIVE_INFINITY, 0)],
    ]);
    this.choose({
      柜门: go(() => this.hideAway()),
      仓库门: go(() => this.openStoreroom()),
      下班: go(() => this.openDoor(() => this.scream('给它开了门'), 0.7)),
    });
  }
  private openStoreroom(): void {
    this.pose('仓库门', '开');
    this.scheduleOnce(() => this.scream('进了仓库'), 0.5);
  }
  private openDoor(then: () => void, after = 0.5): void {
    this.locked = true;
    this.timeline([
      [0, () => this.PlaySound('开门')],
      [0.2, () => this.pose('玻璃门', '开')],
      [after, then],
    ]);
  }

  private hideAway(): void {
    this.look();
    this.inTheDark(() => this.watchIntruder());
  }
  /** From the cupboard. He looks around in the shop, and then he looks for you. */
  private watchIntruder(): void {
    this.enter('scene2');
    const man = this.part('男人/人');
    const walk = (way: number, seconds: number): void => {
      man.scaleX = Math.sign(-way) * Math.abs(man.scaleX);
      man.run(moveBy(seconds, way, 0));
    };
    this.timeline([
      [0, () => this.show(man, 0.5)],
      [0, () => walk(-900, 1.5)],
      [1.5, () => walk(600, 1)],
      [2.5, () => walk(-300, 0.5)],
      [3.5, () => this.PlaySound('恐怖转场')],
      [3.5, () => this.pose('男人', '眼睛')],
      [3.5, () => this.part('男人/眼睛').children.forEach(roll)],
      [5.5, () => this.pose('男人', '人')],
      [5.5, () => walk(900, 1.5)],
      [7.5, () => this.hide(man)],
      [7.5, () => this.unlock()],
      [7.5, () => this.show('离开')],
      [7.5, () => this.onTap('离开', () => this.comeOut(), { once: true })],
    ]);
  }
  private comeOut(): void {
    this.inTheDark(() => {
      this.enter('scene1');
      this.next(2, this.classmate);
    });
  }

  // ---- She knows your name.

  private classmate(): void {
    const ways = {
      点击扫码: () => this.scanSilently(),
      选择1: () => this.reply('选择1', '选择2'),
      选择2: () => this.reply('选择2', '选择1'),
    };
    this.approach('JK少女', 2);
    this.timeline([
      [0.5, () => this.tell('这不是隔壁的班花么？', 1.5)],
      [2, () => this.tell('这么晚还不回宿舍？', 1.5)],
      [4, () => this.show('JK少女商品')],
      [4.5, () => this.speak('你不是6班的小博嘛？怎么在这上班？', 3)],
      [6.5, () => this.show(Object.keys(ways))],
      [6.5, () => this.unlock()],
      [6.5, () => this.choose(ways)],
    ]);
  }
  private reply(given: Reply, other: Reply): void {
    this.locked = true;
    this.hide(given);
    this.remove(other, '点击扫码');
    this.tell(replies[given]);
    this.scheduleOnce(() => this.scare('答了她的话'), 2);
  }
  private scanSilently(): void {
    this.locked = true;
    this.timeline([
      [0, () => this.remove('点击扫码', '选择1', '选择2')],
      [0, () => this.PlaySound('扫码')],
      [0.5, () => this.lines.quiet()],
      [0.5, () => this.speak('不说话，装什么高冷，哼！')],
      [2.5, () => this.hide(['JK少女', 'JK少女商品'])],
      [3.5, () => this.next(3, this.redDress)],
    ]);
  }

  // ---- She must not pay.

  private redDress(): void {
    const pay = (): void => this.takeMoney();
    const refuse = (): void => this.sendAway();
    this.approach('连衣裙');
    this.timeline([
      [2.5, () => this.speak('多少钱？', 1)],
      [2.5, () => this.show(['点击二维码', '说它坏了'])],
      [2.5, () => this.unlock()],
      [2.5, () => this.choose({ 扫码枪: refuse, 说它坏了: refuse, 二维码: pay, 点击二维码: pay })],
    ]);
  }
  private takeMoney(): void {
    this.locked = true;
    this.remove('点击二维码', '说它坏了');
    this.PlaySound('扫码');
    this.scheduleOnce(() => this.scare('给红裙结了账'), 0.5);
  }
  private sendAway(): void {
    this.locked = true;
    this.timeline([
      [0, () => this.remove('点击二维码', '说它坏了')],
      [0, () => this.tell('扫码枪坏了，扫不了。')],
      [2, () => this.stand(4)],
      [2.5, () => this.hide('连衣裙')],
      [2.5, () => this.unlock()],
      [3, () => this.setClock(4)],
      [3, () => this.phoneCall()],
    ]);
  }

  // ---- A friend says that it is over. The clock says otherwise, and it has stopped.

  private phoneCall(): void {
    const stopRinging = cycle(this, '电话/震动', 0.2);
    const pickUp = (): void => {
      stopRinging();
      this.answerCall();
    };
    const leave = (): void => this.openDoor(() => (this.isOk ? this.goHome() : this.scream('不到六点就下班')));
    slideToEdge(this, 'right');
    this.show(['电话/震动', '下班']);
    this.PlaySound('电话');
    this.onTap('电话', pickUp, { once: true });
    this.onTap('下班', leave, { once: true });
  }
  private goHome(): void {
    this.pose('玻璃门', '天亮');
    this.win();
  }
  private answerCall(): void {
    const arrow = this.part('箭头');
    this.locked = true;
    this.timeline([
      [0, () => this.remove('电话/震动')],
      [0, () => this.pose('电话/电话', '接听')],
      [0, () => this.say('电话', '下班了吧，等你开黑呢，快点来。')],
      [2, () => this.unlock()],
      [2, () => this.show(arrow)],
      [2, () => arrow.run(beat(0.5, 0.6, 0.5))],
      [2, () => this.drag('移动商品', { lock: 'press', missed: (home) => this.moveGoods(home) })],
      [2, () => this.onTap('移动商品', () => this.note('底下压着东西，拖开看看'), { within: TAP_TRAVEL })],
      [2, () => this.remarks({ shijian: '钟停了，得拿工具修' })],
      [5, () => this.hide(arrow)],
    ]);
  }
  /** The screwdriver lies below the goods. */
  private moveGoods(home: Vec2): void {
    const goods = this.part('移动商品');
    if (Math.hypot(goods.x - home.x, goods.y - home.y) <= 200) {
      goods.setPosition(home.x, home.y);
      return;
    }
    this.disarm(goods);
    this.hide(goods);
    this.show('螺丝刀');
    this.drag('螺丝刀', { onto: ['shijian'], scrolls: 'leaving', stays: true, hit: () => this.mendClock() });
  }
  private mendClock(): void {
    const tool = this.part('shijian/螺丝刀');
    const turn = sequence(turnBy(0.3, 30), turnBy(0.3, -30));
    this.locked = true;
    this.disarm('shijian');
    this.timeline([
      [0, () => this.hide('螺丝刀')],
      [0, () => this.show(tool)],
      [0, () => tool.run(turn, turn)],
      [1.8, () => this.hide(tool)],
      [2, () => this.setClock(6)],
      [2, () => void (this.isOk = true)],
      [2, () => this.unlock()],
    ]);
  }
}

/** An eye turns in its socket, for as long as it is there. */
function roll(eye: Node): void {
  eye.run(forever(turnBy(0.4, 360)));
  eye.run(forever(sequence(moveBy(0.6, 0, -38), moveBy(0.6, 0, 38))));
}
