import { fadeTo, forever, moveBy, type Node, sequence, turnBy, turnTo, wait } from '#engine';
import { slideToEdge } from '#script/view/kinds/StoryScene/effects.ts';
import { endings } from '#script/view/kinds/StoryScene/endings.ts';
import { StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import type { Line } from './data.ts';

/** What the player could say to a girl who knows his name. */
const ANSWERS = ['是啊，我在这里做兼职。', '你怎么这么晚还在这买东西？'] as const;

/** Where somebody can stand: x, the ground below his feet, and how large he looks there. */
const PLACES = {
  门口: [-150, -180, 0.52],
  走近: [-70, -330, 0.73],
  柜台: [0, -800, 1],
  货架: [285, -30, 0.66],
} as const;

/** The night shift in a small shop. Every customer is a trap, and the rules on the counter tell the way out. */
export class Level_303 extends StoryScene<Line> {
  override frightening = true;
  override ending = endings.card;
  /** The clock shows the end of the shift. */
  private isSix = false;

  protected override begin(): void {
    this.enter('scene1');
    this.music();
    this.scheduleOnce(this.findRules, 1);
  }
  private stand(guest: string, place: keyof typeof PLACES): void {
    const node = this.part(guest);
    const [x, ground, scale] = PLACES[place];
    node.setScale(scale).setPosition(x, ground + (node.height * scale) / 2);
  }
  private setClock(hour: number): void {
    this.part('钟/时针').run(turnTo(0.5, 30 * hour));
  }
  private findRules(): void {
    const read = (): void => {
      this.show('守则按钮');
      this.onTap('守则按钮', () => this.page('守则'));
      this.scheduleOnce(() => this.next(0, this.barGirl), 1);
    };
    const open = (): void => {
      this.hide('黄皮纸');
      this.page('守则', { closed: read });
    };
    this.tell('终于找到个兼职了。');
    this.onTap('黄皮纸', open, { once: true });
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
  private approach(guest: string, pace = 1): void {
    this.locked = true;
    this.timeline([
      [0, () => this.stand(guest, '门口')],
      [0, () => this.show(guest)],
      [pace, () => this.stand(guest, '走近')],
      [2 * pace, () => this.look()],
      [2 * pace, () => this.stand(guest, '柜台')],
    ]);
  }
  /** Whoever breaks a rule sees the customer's other face. */
  private scare(guest: string): void {
    this.locked = true;
    this.lines.quiet();
    this.timeline([
      [0, () => this.hide(guest)],
      [0, () => this.show('黑背景')],
      [0, () => this.pop(`${guest}特写`)],
      [0, () => this.PlaySound('恐怖转场')],
      [0, () => this.PlaySound('女鬼笑')],
      [1, () => this.restart()],
    ]);
  }
  private scream(): void {
    this.locked = true;
    this.timeline([
      [0, () => this.show('hei')],
      [0.5, () => this.PlaySound('尖叫')],
      [1, () => this.restart()],
    ]);
  }

  // ---- 1. No cash. She cannot pay otherwise, so she cannot pay at all.

  private barGirl(): void {
    this.approach('酒吧女');
    this.timeline([
      [2.5, () => this.say('酒吧女', '结账！', 1)],
      [2.5, () => this.show(['酒吧女商品', '酒吧女钱'])],
      [2.5, () => this.unlock()],
      [2.5, () => this.onTap('酒吧女钱', () => this.serve(() => this.scare('酒吧女')))],
      [2.5, () => this.onTap('二维码', () => this.askForCode(), { once: true })],
    ]);
  }
  private askForCode(): void {
    this.lockFor(1);
    this.say('酒吧女', '我手机没电了。', 1.5);
    this.onTap('酒吧女商品', () => this.serve(() => this.takeBack()));
  }
  private serve(then: () => void): void {
    this.disarm('酒吧女商品', '酒吧女钱', '二维码');
    this.hide(['酒吧女商品', '酒吧女钱']);
    then();
  }
  private takeBack(): void {
    this.locked = true;
    this.timeline([
      [0, () => this.say('酒吧女', '那还是下次再买吧。')],
      [2, () => this.stand('酒吧女', '走近')],
      [2.5, () => this.hide('酒吧女')],
      [2.5, () => this.unlock()],
      [3, () => this.next(1, this.child)],
    ]);
  }

  // ---- 2. The toy is not to be touched. He can get it himself.

  private child(): void {
    this.approach('小孩');
    this.timeline([
      [2.5, () => this.say('小孩', '哥哥，能帮我拿一下这个玩具嘛？', 2.5)],
      [5, () => this.unlock()],
      [5, () => this.act('玩具车', '跳')],
      [5, () => this.choose({ 玩具车: () => this.scare('小孩'), 凳子: () => this.lendStool() })],
    ]);
  }
  private lendStool(): void {
    const [stool, toy] = this.parts(['凳子', '玩具车']) as [Node, Node];
    this.locked = true;
    this.timeline([
      [0, () => this.stand('小孩', '走近')],
      [0, () => this.act('小孩', '搬')],
      [0, () => stool.setPosition(-70, -160).setScale(0.8)],
      [1, () => this.stand('小孩', '货架')],
      [1, () => this.act('小孩', '够')],
      [1, () => stool.setPosition(285, -90)],
      [2, () => this.stand('小孩', '柜台')],
      [2, () => this.act('小孩', '拿到')],
      [2, () => this.act(toy, '停')],
      [2, () => toy.setPosition(0, 30).setScale(1.6)],
      [2.5, () => this.say('小孩', '谢谢哥哥。', 1)],
      [4, () => this.hide(['小孩', toy])],
      [4, () => this.unlock()],
      [5, () => this.knock()],
    ]);
  }

  // ---- 3. Somebody knocks, and nobody is there.

  private knock(): void {
    const knocking = (): void => void this.PlaySound('敲门');
    const go = (then: () => void) => (): void => {
      this.unschedule(knocking);
      this.hide(['影子', '下班', '柜子']);
      then();
    };
    this.locked = true;
    this.show('影子', 0.5);
    this.show(['下班', '柜子']);
    this.timeline([
      [0.5, () => this.unlock()],
      [0.5, () => this.schedule(knocking, 1.5, Number.POSITIVE_INFINITY, 0)],
    ]);
    this.choose({
      柜子: go(() => this.inTheDark(() => this.hideAway())),
      仓库门: go(() => this.open('仓库门')),
      下班: go(() => this.open('玻璃门')),
    });
  }
  private open(door: string, then = (): void => this.scream()): void {
    this.locked = true;
    this.timeline([
      [0, () => this.PlaySound('开门')],
      [0.2, () => this.pose(door, '开')],
      [0.5, then],
    ]);
  }

  /** In the cupboard. He looks around in the shop, and then he looks for you. */
  private hideAway(): void {
    this.locked = true;
    this.enter('scene2');
    const man = this.part('男人');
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
      [3.5, () => this.hide(man)],
      [3.5, () => this.show('眼睛')],
      [3.5, () => this.part('眼睛').children.forEach(roll)],
      [5.5, () => this.hide('眼睛')],
      [5.5, () => this.show(man)],
      [5.5, () => walk(900, 1.5)],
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

  // ---- 5. She knows your name.

  private classmate(): void {
    this.approach('班花', 2);
    this.timeline([
      [0.5, () => this.tell('这不是隔壁的班花么？', 1.5)],
      [2, () => this.tell('这么晚还不回宿舍？', 1.5)],
      [4, () => this.show('班花商品')],
      [4.5, () => this.say('班花', '你不是6班的小博嘛？怎么在这上班？', 3)],
      [6.5, () => this.show(ANSWERS)],
      [6.5, () => this.unlock()],
      [6.5, () => this.choose({ 班花商品: () => this.scanSilently(), ...this.replies() })],
    ]);
  }
  private replies(): Record<string, () => void> {
    return Object.fromEntries(ANSWERS.map((answer) => [answer, () => this.reply(answer)]));
  }
  private reply(answer: Line): void {
    this.locked = true;
    this.timeline([
      [0, () => this.hide(ANSWERS)],
      [0, () => this.tell(answer)],
      [2, () => this.scare('班花')],
    ]);
  }
  private scanSilently(): void {
    this.locked = true;
    this.timeline([
      [0, () => this.hide(ANSWERS)],
      [0, () => this.PlaySound('扫码')],
      [0.5, () => this.say('班花', '不说话，装什么高冷，哼！')],
      [2.5, () => this.hide(['班花', '班花商品'])],
      [3.5, () => this.next(3, this.redDress)],
    ]);
  }

  // ---- 6. She must not pay.

  private redDress(): void {
    const pay = (): void => this.takeMoney();
    this.approach('红裙女');
    this.timeline([
      [2.5, () => this.say('红裙女', '多少钱？', 1)],
      [2.5, () => this.show('付款码')],
      [2.5, () => this.unlock()],
      [2.5, () => this.choose({ 扫码枪: () => this.sendAway(), 二维码: pay, 付款码: pay })],
    ]);
  }
  private takeMoney(): void {
    this.locked = true;
    this.timeline([
      [0, () => this.hide('付款码')],
      [0, () => this.PlaySound('扫码')],
      [0.5, () => this.scare('红裙女')],
    ]);
  }
  private sendAway(): void {
    this.locked = true;
    this.timeline([
      [0, () => this.hide('付款码')],
      [0, () => this.tell('扫码枪坏了，扫不了。')],
      [2, () => this.stand('红裙女', '走近')],
      [2.5, () => this.hide('红裙女')],
      [2.5, () => this.unlock()],
      [3, () => this.setClock(4)],
      [3, () => this.phoneCall()],
    ]);
  }

  // ---- 7. A friend says that it is over. The clock says otherwise, and it has stopped.

  private phoneCall(): void {
    slideToEdge(this, 'right');
    this.act('电话', '响');
    this.PlaySound('电话');
    this.onTap('电话', () => this.answerCall(), { once: true });
    this.show('下班');
    this.onTap('下班', () => this.leave(), { once: true });
  }
  private answerCall(): void {
    this.locked = true;
    this.timeline([
      [0, () => this.act('电话', '接听')],
      [0, () => this.say('电话', '下班了吧，等你开黑呢，快点来。')],
      [2, () => this.unlock()],
      [2, () => this.show('箭头')],
      [2, () => this.drag('移动商品', { lock: 'press', missed: (home) => this.moveGoods(home.x, home.y) })],
      [5, () => this.hide('箭头')],
    ]);
  }
  /** The screwdriver lies below the goods. */
  private moveGoods(x: number, y: number): void {
    const goods = this.part('移动商品');
    if (Math.hypot(goods.x - x, goods.y - y) > 200) {
      this.disarm(goods);
      this.hide(goods);
      this.drag('螺丝刀', { onto: ['钟'], scrolls: 'leaving', stays: true, hit: () => this.mendClock() });
    } else goods.setPosition(x, y);
  }
  private mendClock(): void {
    const tool = this.part('钟/螺丝刀');
    const turn = sequence(turnBy(0.3, 30), turnBy(0.3, -30));
    this.locked = true;
    this.timeline([
      [0, () => this.hide('螺丝刀')],
      [0, () => this.show(tool)],
      [0, () => tool.run(turn, turn, wait(0.6), fadeTo(0.2, 0))],
      [2, () => this.setClock(6)],
      [2, () => void (this.isSix = true)],
      [2, () => this.unlock()],
    ]);
  }
  private leave(): void {
    this.open('玻璃门', () => (this.isSix ? this.win() : this.scream()));
  }
}

/** An eye turns in its socket, for as long as it is there. */
function roll(eye: Node): void {
  eye.run(forever(turnBy(0.4, 360)));
  eye.run(forever(sequence(moveBy(0.6, 0, -38), moveBy(0.6, 0, 38))));
}
