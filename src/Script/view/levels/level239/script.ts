import {
  call, fadeTo, forever, hide, moveTo, type Node, Skeleton, scaleTo, sequence, together, turnTo, wait,
} from '#engine'; // biome-ignore format: a list
import { beat, fadeIn, fadeOut, showOnly } from '#script/view/base/moves.ts';
import { Cover } from '#script/view/kinds/TidyUp/Cover.ts';
import type { Draws } from '#script/view/kinds/TidyUp/chores.ts';
import type { Release } from '#script/view/kinds/TidyUp/RoomHand.ts';
import { TidyUpLevel } from '#script/view/kinds/TidyUp/TidyUpLevel.ts';
import { chores, OOPS, OUCH } from './data.ts';

type Chore = keyof typeof chores;

/** So often the map is folded before it can be carried. */
const FOLDED = 2;

/** The White Snake has everything ready for her escape, and the monk is coming up in the lift. */
export class Level_239 extends TidyUpLevel<Chore> {
  /** The bump on the monk's head, and the monk on his way, who gets it. */
  touNode!: Node;
  barTouNode!: Node;
  /** The letter, to be read. */
  pages!: Node;

  override readonly chores = chores;
  override grows = 1;
  override leastWay = 0.01;
  override draws: Draws<Chore> = { first: '爆炸' };
  override entrance: TidyUpLevel['entrance'] = { from: { x: -700, y: -435 }, to: { x: -100, y: -435 }, picture: 180 };

  private folds = 0;
  /** What has been done on the way to a chore, or has spoilt one. */
  private readonly steps = new Set<'铁棍去窗户' | '烤红薯' | '点家书' | '扔电焊'>();

  protected override setUp(): void {
    const { steps } = this;
    this.handle('地图', { follows: () => this.folds === FOLDED, released: (how) => this.releaseMap(how) });
    this.fixed('窗户', () => this.duck());
    this.part('窗户/shou').run(forever(sequence(scaleTo(2, 1.1, 1), scaleTo(2, 1, 1))));
    this.hideUnder('暗格板子', 200, '暗格', '对讲机', '对讲机点');
    this.hideUnder('草影', 300, '草垛挪开', '逃生工具', '藏逃生工具点');

    this.carry('雨伞', { 窗户: (umbrella) => this.handOut(umbrella) });
    this.carry('囚服', { 白素贞: (uniform) => this.dress(uniform) });
    this.carry('镣铐', { 镣铐点: (shackles) => this.shackle(shackles) });
    this.handle('家书', { follows: () => steps.has('点家书'), released: (how) => this.releaseLetter(how) });
    this.carry('铁棍', {
      窗户: { cooldown: 0, do: (bar) => this.placeBar(bar) },
      酒: { when: () => this.part('酒/整').shown, again: true, do: () => this.smash() },
    });
    this.carry('酒', {
      火盆: (jar) => this.explode(jar),
      马桶: { when: () => this.part('酒/碎').shown, do: (shards) => this.flush(shards) },
    });
    this.carry('电焊', { 窗户: (welder) => (steps.has('铁棍去窗户') ? this.weld(welder) : this.letFall(welder)) });
    const roast = { when: () => !steps.has('烤红薯'), cooldown: 0, do: (potato: Node) => this.roast(potato) };
    const eat = { when: () => steps.has('烤红薯'), do: (potato: Node) => this.eat(potato) };
    this.carry('红薯', { 火盆: roast, 白素贞: eat }, { grows: 2 });
  }

  protected override inspect(): void {
    if (!this.steps.has('扔电焊')) return;
    this.touNode.active = true;
    this.touNode.run(beat(0.5, 1.7));
  }
  protected override complain(chore: Chore): void {
    this.PlaySound('电梯ding');
    super.complain(chore);
  }

  /** A cover that slides so far to the left, and shuts by itself over the thing that belongs beneath it. */
  private hideUnder(lid: string, far: number, sound: string, thing: '对讲机' | '逃生工具', place: string): void {
    const slides = (): void => {
      this.PlaySound(sound);
      this.lock(lid, this.flyBack);
    };
    const cover = new Cover(this, lid, { by: { x: -far, y: 0 }, least: 50, slides });
    const stow = (it: Node): void => {
      this.done[`藏${thing}`]++;
      it.run(this.flyTo(place), wait(0.25), hide());
      this.part(lid).zIndex = 1;
      cover.seal(0.25);
    };
    this.carry(thing, { [place]: { when: () => cover.open, do: stow } });
  }

  // ---- At the window

  private duck(): void {
    const head = this.part('窗户/外面/tou');
    head.stop();
    head.y = -260;
    head.run(wait(0.1), moveTo(1, head.x, -70));
  }
  /** He has his umbrella back, and floats down with it. */
  private handOut(umbrella: Node): void {
    this.done.拖雨伞++;
    const go = (): void => {
      const figure = this.part('窗户/人影');
      this.PlaySound('滑动2');
      fadeIn(figure, 0.25);
      figure.run(wait(0.25), scaleTo(1, 0));
      for (const part of ['shou', '外面']) fadeOut(this.part(`窗户/${part}`), 0.25);
    };
    this.putAway(umbrella, '窗户', go);
  }
  private placeBar(bar: Node): void {
    this.steps.add('铁棍去窗户');
    const gap = '窗户/kuang/缺口';
    this.part(gap).active = false;
    bar.run(together(this.flyTo(gap), turnTo(0.25, -30)));
  }
  private weld(welder: Node): void {
    this.done.烧电焊++;
    const spark = (): void => {
      this.flash('窗户/dianhan _zi', 1);
      this.part('铁棍').active = false;
      this.part('窗户/kuang/焊好').active = true;
      this.PlaySound('电焊');
    };
    welder.run(this.flyTo('窗户', 150, 20), call(spark), wait(1), hide());
  }
  /** With nothing to weld it falls through the gap, onto whoever is on his way up. */
  private letFall(welder: Node): void {
    this.steps.add('扔电焊');
    this.PlaySound('石头砸人');
    const hit = (): void => {
      const bump = this.barTouNode.child('包');
      bump.active = true;
      bump.run(scaleTo(1, 2), scaleTo(1, 1));
      this.say(this.barTouNode, OUCH, 2.7);
    };
    welder.run(this.flyTo('窗户', 20, -50), scaleTo(0.25, 0), hide(), call(hit));
  }

  // ---- In the cell

  private releaseMap({ tapped, finger }: Release): boolean {
    const pocket = (map: Node): void => {
      this.done.收地图++;
      this.putAway(map, '白素贞');
    };
    if (this.folds === FOLDED) return this.drop('地图', { 白素贞: pocket }, finger);
    if (!tapped) return false;
    const map = this.part('地图');
    showOnly(map, ++this.folds);
    map.setSize(200, this.folds === FOLDED ? 200 : map.height);
    return true;
  }
  private releaseLetter({ tapped, finger }: Release): boolean {
    const burn = (letter: Node): void => {
      this.done.烧家书++;
      this.putAway(letter, '火盆');
    };
    if (!tapped) return this.drop('家书', { 火盆: burn }, finger);
    this.steps.add('点家书');
    this.lookAt(this.pages, '家书');
    return false;
  }
  private roast(potato: Node): void {
    this.steps.add('烤红薯');
    potato.run(
      this.flyTo('火盆'),
      call(() => this.blend('红薯', '生', '熟')),
    );
  }
  private eat(potato: Node): void {
    this.done.吃红薯++;
    const fart = (): void => {
      this.PlaySound('放屁');
      this.flash('白素贞/放屁', 3);
    };
    this.putAway(potato, '白素贞嘴', fart);
    this.scheduleOnce(() => this.say(this.part('白素贞'), OOPS, 2), 1);
  }
  private smash(): void {
    this.blend('酒', '整', '碎');
    this.PlaySound('打碎罐子');
  }
  private flush(shards: Node): void {
    this.done.冲酒罐++;
    this.PlaySound('马桶抽水');
    const swirl = call(() => this.flash('马桶/冲水', 0.8));
    shards.run(this.flyTo('马桶', 0, 30), swirl, together(scaleTo(0.8, 0), fadeTo(0.8, 0)), hide());
  }
  private explode(jar: Node): void {
    const bang = (): void => {
      this.done.爆炸++;
      this.flash('爆炸特效', 0.9);
      this.PlaySound('爆炸');
      this.scheduleOnce(() => {
        this.part('墙裂').active = false;
        this.showPrisoner();
      }, 0.9);
    };
    this.putAway(jar, '火盆', bang);
  }
  private dress(uniform: Node): void {
    const changed = (): void => {
      this.done.穿囚服++;
      this.showPrisoner();
    };
    this.putAway(uniform, '白素贞', changed);
  }
  private showPrisoner(): void {
    const { 穿囚服, 爆炸 } = this.done;
    this.part('白素贞')
      .need(Skeleton)
      .play(`${穿囚服 ? '囚服' : '白衣'}${爆炸 ? '熏黑' : ''}`);
  }
  private shackle(shackles: Node): void {
    const put = call(() => fadeIn(this.part('镣铐点/戴上'), 0.25));
    shackles.run(this.flyTo('镣铐点'), put, fadeTo(0.25, 0), hide());
  }
}
