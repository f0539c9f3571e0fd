/*
 * Runs the festival street, where characters dropped on points turn grey things into coloured
 * ones. `rules` says which points take a character and, for many, how many must lie there already;
 * `reactions` gets the number now on the point and starts the matching stage. Seven parts each end
 * in `done`, and `finish` holds back the greeting and the win until all seven are in. The singer
 * isn't one of them: his song brings the pot, whose lid has to be knocked off before 宵 and then 火
 * can complete it.
 */
import {
  call,
  fadeTo,
  forever,
  game,
  hide,
  moveBy,
  moveTo,
  type Node,
  remove,
  repeat,
  scaleTo,
  sequence,
  to,
  together,
  turnBy,
  turnTo,
  wait,
} from '#engine';
import { launchFireworks } from '#script/view/base/fire/launchFireworks.ts';
import { fadeIn, fadeOut, showOnly } from '#script/view/base/moves.ts';
import { type CharacterRule, type Placement, UpColorBase } from '#script/view/kinds/UpColor/UpColorBase.ts';

const LANTERNS = ['花灯1', '花灯2'];
const MOST_FIREWORKS = 11;

/** A grey street on the night of the lantern festival: lanterns and their riddles, lions, a singer, and a pot that ends his song. */
export class Level_171 extends UpColorBase {
  override levelNum = 171;
  /**
   * Two lanterns, the sky, two lions, the sky lantern and the pot; singing only leads to the pot.
   */
  override readonly total = 7;
  override placement: Placement = 'stays';
  override ownRefusal = true;

  override readonly rules: Record<string, CharacterRule> = {
    花: {
      on: [this.holding('花灯1', 2), this.holding('花灯2', 2), '天空'],
      // The sky is a large target, so 花 gets a reach of 200 while it is open and 100 otherwise.
      within: (open) => (open.includes('天空') ? 200 : 100),
    },
    谜: { on: [this.holding('花灯1', 3), this.holding('花灯2', 3)] },
    舞: { on: ['舞狮1', '舞狮2'] },
    火: {
      on: [...LANTERNS, this.holding('汤圆', 1), '孔明灯', this.holding('孔明灯', 2)],
      shift: [-25, -55],
      shiftOn: { 汤圆: [50, -65] },
    },
    丁: { on: [...LANTERNS, '孔明灯'], shift: [25, -60] },
    宵: { on: [['汤圆', () => !this.pot('锅盖').active]], within: 250, shift: [35, 100] },
    团: { on: [this.holding('花灯1', 4)], shift: [0, -55] },
    圆: { on: [this.holding('花灯2', 4)], shift: [0, -55] },
    哥: { on: ['唱歌'], shift: [-30, 0] },
    欠: { on: ['唱歌'], shift: [30, 0] },
  };

  override readonly reactions: Record<string, (count: number) => void> = {
    花灯1: (count) => this.buildLantern('花灯1', '牌匾1', count),
    花灯2: (count) => this.buildLantern('花灯2', '牌匾2', count),
    天空: () => {
      fadeIn(this.part('天空'), 3);
      this.part('月亮线条').active = false;
      this.done('天空', 3);
      // If the sky was the last part, `finish` celebrates instead.
      if (this.finishTime < this.total) this.celebrate();
    },
    舞狮1: () => this.wakeLion('舞狮1', 1),
    舞狮2: () => this.wakeLion('舞狮2', -1),
    孔明灯: (count) => count === 3 && this.launchLantern(),
    唱歌: (count) => count === 2 && this.sing(),
    汤圆: (count) => (count === 1 ? this.fillPot() : this.cook()),
  };

  /** Seconds that the part which was finished last takes. */
  private pause = 2;
  /**
   * Runs on over both celebrations, of six each, so the cap of 11 drops the twelfth.
   */
  private yanHuaCount = 0;

  override onLoad(): void {
    super.onLoad();
    const riddles = this.node.child('other');
    riddles.on('touchend', () => void (riddles.active = false));
    for (const lantern of LANTERNS)
      this.pointFather
        .child(lantern)
        .child('灯笼纸条')
        .on('touchend', () => {
          showOnly(riddles, lantern);
          riddles.active = true;
        });
  }
  protected override finish(): void {
    if (this.finishTime < this.total) return;
    this.scheduleOnce(() => {
      this.celebrate();
      this.part('元宵快乐').active = true;
    }, this.pause);
    this.win(this.pause + 3);
  }

  /** A point that is open while it holds just so many. */
  private holding(point: string, count: number): readonly [string, () => boolean] {
    // Counts anew at each call, so a rule opens and shuts as characters land. Hidden characters
    // still have to count, as `holding('花灯1', 4)` follows stages that hide what lies there.
    return [point, () => this.at(point).length === count];
  }
  private pot(name: string): Node {
    return this.part('锅').child(name);
  }
  private done(point: string, pause: number): void {
    this.hide(this.at(point));
    this.complete();
    this.pause = pause;
  }

  /** A lamp of two halves, its colours, its riddle, and the riddle's answer. */
  private buildLantern(name: string, plaque: string, count: number): void {
    if (count === 1) return;
    const lantern = this.pointFather.child(name);
    const show = (part: string): Node => Object.assign(lantern.child(part), { active: true });
    // The glow and the plaque 牌匾 belong to both lanterns, so they come only when the slower one
    // gets this far: with 3 and 2 characters there is no glow yet, with 3 and 3 it fades in.
    const both = LANTERNS.every((each) => this.at(each).length >= count);
    this.hide(this.at(name));
    if (count === 2) {
      for (const part of ['框', '底']) show(part);
      lantern.child('线条').active = false;
      lantern.run(forever(sequence(...[5, 0, -5, 0].map((angle) => turnTo(1, angle)))));
      this.PlaySound('灯');
    } else if (count === 3) {
      show('彩色');
      if (both) fadeIn(this.part('花灯亮'), 3);
      this.PlaySound('花灯');
    } else if (count === 4) {
      show('灯笼纸条').run(scaleTo(0.5, 1));
      this.PlaySound('出灯谜');
    } else {
      show('团圆');
      fadeIn(this.part(plaque), 1.5);
      if (both) this.scheduleOnce(() => fadeIn(this.part('牌匾'), 1.5), 0.5);
      this.done(name, 3);
    }
  }

  private wakeLion(name: string, side: number): void {
    const dancer = this.pointFather.child(name).child('舞者');
    fadeIn(this.part(name), 2);
    fadeOut(this.part(name.replace('舞', '睡')), 1);
    fadeIn(dancer, 1);
    dancer.child('吐联').run(wait(1), to(0.5, { height: 108 }));
    // Only the width swells, and `side` keeps its sign in both steps, or the right lion would turn
    // round while dancing.
    dancer.run(forever(sequence(scaleTo(2, 1.2 * side, 1), scaleTo(2, side, 1))));
    this.PlaySound('舞狮');
    this.done(name, 3);
  }

  private launchLantern(): void {
    const lantern = this.part('孔明灯');
    this.part('纸灯').active = false;
    fadeIn(lantern, 1.5);
    lantern.run(wait(1.5), moveBy(6, 300, 300), fadeTo(1, 0));
    this.scheduleOnce(() => {
      fadeIn(this.part('街道颜色'), 2);
      this.part('qingyuanxiao').active = true;
    }, 1);
    this.done('孔明灯', 3.5);
  }

  private sing(): void {
    const singer = this.pointFather.child('唱歌').child('歌手');
    // The halves lie 30 to either side by their `shift`, so they meet in the middle before they
    // vanish.
    for (const half of this.at('唱歌')) half.run(moveBy(0.5, half.name === '哥' ? 30 : -30, 0), hide());
    this.part('哑巴歌手').active = false;
    singer.setScale(0).active = true;
    singer.run(
      scaleTo(0.8, 1.5),
      call(() => void this.PlaySound('歌开场白')),
      forever(sequence(...[1.8, 1.5, 1.2, 1.5].map((scale) => scaleTo(0.25, scale)))),
    );
    // Seconds from the start of the song: the window opens at 5.3, the pot flies at 6.3 and lands
    // at 6.9, and the window shuts at 9.
    this.timeline([
      [4, () => void this.PlaySound('烤面筋')],
      [4, () => void (singer.child('面筋').active = true)],
      [5.3, () => this.PlaySound_Other('开窗')],
      [5.3, () => void (this.part('窗').active = true)],
      [6.3, () => this.throwPot(singer)],
      [9, () => void (this.part('窗').active = false)],
    ]);
  }
  private throwPot(singer: Node): void {
    const pot = this.part('锅');
    // The singer hangs under his point and the pot in the scene, so his place is converted before
    // the pot can aim at it.
    const { x, y } = this.bgNode.toLocal(singer.toWorld());
    this.PlaySound_Other('烦死了');
    pot.setScale(0).active = true;
    // 3.5 undoes the division in the prefab's `inPot`.
    pot.run(
      together(moveTo(0.6, x, y), scaleTo(0.6, 3.5), turnBy(0.6, 360)),
      call(() => {
        this.PlaySound('锅');
        singer.stop();
        singer.run(together(moveTo(0.5, 500, 800), turnBy(0.5, 1440)), hide());
        this.part('揭盖').active = true;
        // `once`, and only on landing: the lid can't be knocked off in flight or a second time.
        pot.once('touchend', () => this.knockLidOff());
      }),
    );
  }
  private knockLidOff(): void {
    this.part('揭盖').active = false;
    this.pot('锅盖').run(
      together(turnBy(1, 720), moveBy(1, 200, 400)),
      hide(),
      call(() => {
        this.PlaySound('合成锅字');
        this.part('下锅').active = true;
        this.pot('锅底').child('锅口').run(scaleTo(0.5, 0.9));
        this.scheduleOnce(() => fadeIn(this.pot('水'), 1.5), 0.5);
      }),
    );
  }
  private fillPot(): void {
    this.hide(this.at('汤圆'));
    this.part('下锅').active = false;
    this.pot('生元宵').active = true;
  }
  private cook(): void {
    this.pot('小人').color = 0xff5040;
    this.pot('火').active = true;
    this.pot('生元宵').run(repeat(3, sequence(scaleTo(0.5, 1.1), scaleTo(0.5, 1))));
    this.PlaySound('煮元宵');
    this.PlaySound('火');
    // The dumplings bob for 3 seconds, three times 0.5 + 0.5, before the pot gives way to the
    // bowl.
    this.scheduleOnce(() => {
      this.part('元宵').active = true;
      this.part('锅').active = false;
      fadeIn(this.part('地面'), 2);
    }, 3.5);
    this.done('汤圆', 5);
  }

  private celebrate(): void {
    for (let i = 1; i <= 6; i++) this.scheduleOnce(() => this.ShowYanHua(), i * 0.5);
    this.PlayFire();
    this.PlaySound('很多烟花');
  }
  /** One firework high in the sky, larger than the one before. */
  ShowYanHua(): void {
    if (this.yanHuaCount >= MOST_FIREWORKS) return;
    const sky = this.part('yanHuaFather');
    // Clones are added behind the three patterns, so the index still picks a pattern. `remove`
    // clears each clone once it has faded.
    const firework = sky.addChild((sky.children[Math.floor(game.random() * 3)] as Node).clone());
    // Grows by 0.05 each time, from 1 for the first to 1.5 for the eleventh; the number is the
    // scale and also the seconds it takes.
    const size = 1 + this.yanHuaCount++ / 20;
    firework.setPosition((game.random() - 0.5) * 562, 450 + game.random() * 188).active = true;
    firework.run(scaleTo(size, size), fadeTo(2, 0), remove());
  }
  /** Rockets from behind the houses. */
  PlayFire(): void {
    const behind = this.part('bg');
    launchFireworks(this, behind.child('level220Fire'), {
      // Index 1 leaves `Yanhua`, the first child, where it is.
      put: (rocket) => void (behind.addChild(rocket).siblingIndex = 1),
      late: [behind.child('Yanhua')],
    });
  }
}
