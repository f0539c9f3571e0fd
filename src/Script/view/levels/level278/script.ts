/*
 * Runs the level in which a pile of powder boxes has to be spread over hiding places. `setUp`
 * wires touches, tools and the pile; `hoards` tells for each place how many boxes it holds, when
 * it is open and what happens on arrival. Tools change the state these conditions read: the hammer
 * adds to `broken`, while eating the durian and laying the noodles add to `steps`. At the end
 * `inspect` turns the counts in the pile into the remarks the husband may make.
 */
import {
  call,
  hide,
  moveBy,
  moveTo,
  type Node,
  repeat,
  Skeleton,
  scaleTo,
  sequence,
  type TouchEvent,
  together,
} from '#engine';
import { fadeIn, fadeOut, showOnly } from '#script/view/base/moves.ts';
import { Cover } from '#script/view/kinds/TidyUp/Cover.ts';
import type { Draws } from '#script/view/kinds/TidyUp/chores.ts';
import type { Hoards } from '#script/view/kinds/TidyUp/pile/Pile.ts';
import { PileLevel } from '#script/view/kinds/TidyUp/pile/PileLevel.ts';
import { chores, ODD, OUCH } from './data.ts';

const WIFE = '席梦思/大嫂';
/** A touch that ends further from where it began is no knock. */
const KNOCK = 10;

/** Sixteen boxes of powder, all on his card. Powder hides anything, even a hole in the wall. */
export class Level_278 extends PileLevel<keyof typeof chores> {
  override readonly chores = chores;
  /**
   * With two boxes out of the window and one in the outdoor unit, 砸到头 wins, as it goes first.
   */
  override draws: Draws<keyof typeof chores> = { first: '砸到头', last: '失败通用' };
  override entrance: PileLevel['entrance'] = { from: { x: 110, y: -1600 }, to: { x: 110, y: -440 }, picture: 180 };
  override bubbleRow = 14;

  /** What has been done on the way to a hiding place. */
  private readonly steps = new Set<'吃榴莲' | '方便面'>();

  protected override setUp(): void {
    this.slideMattress();
    // Created before the pile, because `hoards` asks it whether the photo is open and seals it
    // once the space behind is full.
    const photo = new Cover(this, '结婚照', {
      by: { x: 0, y: -270 },
      least: 20,
      arrows: '照片箭头',
      slides: () => this.PlaySound_Other('暗格'),
    });
    this.touched('烤箱', () => this.turn('烤箱'));
    this.touched('橱柜', () => this.PlaySound_Other(this.turn('橱柜') ? '开门' : '关门'));
    // The box that closes the wall or the floor sounds different from one that is merely put away.
    this.heap('化妆品堆图', '一堆化妆品', this.hoards(photo), (place) =>
      this.PlaySound_Other(this.mends(place) ? '被子摩擦' : '升级'),
    );

    this.carry('锤子', {
      墙裂: this.blow('墙裂', () => fadeOut(this.part('墙裂/墙皮'), 0.25)),
      暗格: this.blow('暗格', () => void (this.part('暗格/完好').active = false)),
    });
    // Noodles fit only on exactly one box. On an empty hole they are refused, so the first box
    // must go in before them.
    this.carry('方便面', { 暗格: { when: () => this.pile.in('暗格钱') === 1, do: (noodles) => this.plug(noodles) } });
    this.carry('榴莲刀', { 榴莲: (knife) => this.cut(knife) });
    this.carry('榴莲肉', { [WIFE]: (flesh) => this.eat(flesh) });
    this.carry('上面榴莲', { 榴莲: this.lidOf('榴莲') });
    // The knock is judged when the finger lifts, since only then is the distance it moved known.
    for (const name of ['墙裂', '暗格']) this.part(name).on('touchend', (e: TouchEvent) => this.knock(name, e), this);
  }

  private hoards(photo: Cover): Hoards {
    const { broken, steps } = this;
    // Returns a function rather than a value, so the door is looked at when a box arrives and not
    // when the level is set up.
    const open = (name: string) => () => this.part(`${name}/开`).active;
    // The broken floor takes a first box at once. With one inside it stays shut until the noodles
    // are laid, then takes the second on top.
    const floorOpen = () => broken.has('暗格') && (this.pile.in('暗格钱') === 0 || steps.has('方便面'));
    const behindPhoto = (count: number): void => {
      this.showStack('结婚照钱', count);
      if (count === 3) photo.seal();
    };
    return {
      [WIFE]: { holds: 2, took: (count) => this.makeUp(count) },
      榴莲: { holds: 2, open: () => steps.has('吃榴莲'), took: (count) => this.showStack('榴莲/开', count) },
      墙裂: { holds: 3, open: () => broken.has('墙裂'), took: (count) => this.fillWall(count) },
      钱床单: this.underMattress(),
      窗外: { holds: 2, took: (count) => this.throwOut(count) },
      结婚照钱: { holds: 3, open: () => photo.open, took: behindPhoto },
      烤箱: { holds: 1, open: open('烤箱'), took: () => this.bake() },
      空调外机: { holds: 2, took: (count) => this.showStack('空调外机', count) },
      暗格钱: { holds: 2, open: floorOpen, took: (count) => this.fillFloor(count) },
      橱柜: { holds: 3, open: open('橱柜'), took: (count) => this.fillCupboard(count) },
    };
  }

  /**
   * A number above zero marks a remark as earned. The outdoor unit passes its count, so two boxes
   * there give 2, while the others come to 0 or 1.
   */
  protected override inspect(): void {
    const { done, pile } = this;
    done.砸到头 = Number(pile.in('窗外') === 2);
    done.人变白 = Number(pile.in(WIFE) === 2);
    done.被炸黑 = pile.in('烤箱');
    done.地板没修复 = Number(this.broken.has('暗格') && pile.in('暗格钱') < 2);
    done.空调外机藏钱 = pile.in('空调外机');
    done.失败通用 = Number(!this.isAllHidden);
    // The air conditioner blows powder only if a box is in the outdoor unit, and not when somebody
    // was hit below the window.
    if (done.砸到头 || !done.空调外机藏钱) return;
    this.part('空调特效').active = true;
    this.PlaySound_Other('空调');
  }

  // ---- On her

  private makeUp(count: number): void {
    const puff = this.part(`${WIFE}/化妆品`);
    puff.active = true;
    // One box is all she should get, so the outline goes with the first.
    this.part(`${WIFE}/空`).active = false;
    puff.run(repeat(3, sequence(scaleTo(0.125, 1.2), scaleTo(0.125, 1))), hide());
    // The second box turns her white even over soot; the first gives her make-up only if no box
    // has gone into the oven.
    if (count === 2) this.ShowDSChat('煞白');
    else if (!this.pile.in('烤箱')) this.part(WIFE).need(Skeleton).play('化妆'); // no powder covers soot
  }
  private ShowDSChat(look: '煞白' | '熏黑'): void {
    this.part(WIFE).need(Skeleton).play(look);
    this.say(this.part(WIFE), ODD, 2);
  }
  private cut(knife: Node): void {
    this.PlaySound_Other('刀');
    // Runs after the knife has landed and vanished, so the fruit does not open before it is
    // struck.
    const split = (): void => {
      this.blend('榴莲', '整', '开');
      for (const part of ['上面榴莲', '榴莲肉']) fadeIn(this.part(part), 0.25);
    };
    knife.run(this.flyTo('榴莲', 100), hide(), call(split));
  }
  private eat(flesh: Node): void {
    // Noted before the flesh has flown to her, so the husk accepts boxes from this moment.
    this.steps.add('吃榴莲');
    fadeIn(this.part('榴莲/开/空位'), 0.25);
    flesh.run(
      together(this.flyTo(WIFE), scaleTo(0.25, 0)),
      hide(),
      call(() => this.PlaySound_Other('吃黄瓜')),
    );
  }

  // ---- In the wall and the floor

  /** They sound hollow, until the hammer has opened them. */
  private knock(name: string, { touch }: TouchEvent): void {
    // A drag that ends more than 10 away makes no sound, and neither does a place already broken
    // open.
    if (this.broken.has(name) || Math.hypot(touch.x - touch.startX, touch.y - touch.startY) > KNOCK) return;
    this.PlaySound_Other('敲击');
  }
  /** Is the stack that has just reached this place the one that covers its hole? */
  private mends(place: string): boolean {
    // The count already includes the box that has just arrived, hence 3 and 2, the full
    // capacities.
    return (place === '墙裂' && this.pile.in(place) === 3) || (place === '暗格钱' && this.pile.in(place) === 2);
  }
  private powderOver(name: string): void {
    const puff = this.part(`${name}/化妆品`);
    puff.active = true;
    // Each round goes 80 right, 160 left and 80 right, ending where it began after 0.5 seconds.
    // Three rounds take 1.5, just when the mended surface, fading in from 0.5 for one second, is
    // complete.
    puff.run(repeat(3, sequence(moveBy(0.125, 80, 0), moveBy(0.25, -160, 0), moveBy(0.125, 80, 0))), hide());
    this.scheduleOnce(() => fadeIn(this.part(`${name}/补好`), 1), 0.5);
  }
  private fillWall(count: number): void {
    if (count < 3) this.showStack('墙裂/里面', count);
    else this.powderOver('墙裂');
  }
  private plug(noodles: Node): void {
    this.steps.add('方便面');
    this.part('暗格/面饼').active = true;
    noodles.active = false;
  }
  private fillFloor(count: number): void {
    if (count === 1) {
      this.showStack('暗格钱', 1);
      return;
    }
    this.powderOver('暗格');
    // The noodles fade out over the same second in which the mended floor fades in, so no hole
    // shows between.
    this.scheduleOnce(() => fadeOut(this.part('暗格/面饼'), 1), 0.5);
  }

  // ---- Elsewhere

  /** The second one hits somebody who is on his way home. */
  private throwOut(count: number): void {
    const [box, roof] = [this.part('窗外/落下'), this.part('窗外/屋顶')];
    const land = (): void => {
      if (count === 2) this.say(this.part('窗外/聊天'), OUCH, 2.7);
      else roof.active = false;
    };
    this.PlaySound_Other('滑动2');
    // An earlier box may still be falling, and a finished one was left at scale 0, so the single
    // node is stopped and reset before each throw.
    box.stop();
    box.setPosition(0, 0).setScale(1).active = true;
    box.run(together(scaleTo(0.5, 0), moveTo(0.5, roof.x, roof.y)), hide(), call(land));
  }
  private bake(): void {
    // Locked first, so that the door cannot be turned while the timeline runs.
    this.lock('烤箱');
    // Shows the door shut at once, giving the blend to 烤 a known start whatever was visible
    // before.
    showOnly(this.part('烤箱'), '关');
    this.blend('烤箱', '关', '烤', 0.5);
    const bang = (): void => {
      this.flash('爆炸', 0.25);
      this.PlaySound_Other('爆炸');
    };
    const smoked = (): void => {
      showOnly(this.part('烤箱'), '开');
      this.ShowDSChat('熏黑');
    };
    // In seconds from the start: the oven sounds at 0.5, bursts at 1, and 0.2 later stands open
    // with her covered in soot.
    this.timeline([
      [0.5, () => this.PlaySound_Other('烤箱')],
      [1, bang],
      [1.2, smoked],
    ]);
  }
  private fillCupboard(count: number): void {
    this.showStack('橱柜钱', count);
    if (count < 3) return;
    // The half second lets the third box be seen before the doors close on it for good.
    this.scheduleOnce(() => {
      this.lock('橱柜');
      showOnly(this.part('橱柜'), '关');
    }, 0.5);
  }
}
