/*
 * Turns taps, drags and hammer blows into picks, and the value of a proof into a change of `aimu`,
 * which her bar and the counter then show. `ZBJSkin` steers much of it: the uniform and the
 * television respond only while he is the pig, and the first blow makes him that. The uniform and
 * the fitness card change his skin for three seconds and then put it back. Longer actions lock the
 * level first and go on by timer, so the order of their steps matters.
 */
import { animate, fadeTo, hide, jumpTo, moveBy, moveTo, type Node, Sprite, to, together, type Vec2 } from '#engine';
import { playOnce } from '#script/view/base/playOnce.ts';
import { EvidencePick, type Picking } from '#script/view/kinds/EvidencePick/EvidencePick.ts';
import type { Proof } from '#script/view/kinds/EvidencePick/proof.ts';
import { ADORED, NEWS, type PickName, picks, remarks, Skin } from './data.ts';
import { Level_10_BJB } from './Level_10_BJB.ts';

export { Level_10_BJB };

const HIM = '猪八戒';
const SMALL = [0.3, 0.3] as const;

/** She thinks her boyfriend the most perfect man in the world. Ten proofs leave nothing of that. */
export class Level_288 extends EvidencePick<PickName> {
  /** Her admiration. */
  aimu = ADORED;
  /**
   * While true she plays her plain clips; afterwards the ones whose names end in `_meibao`.
   */
  hasBaobao = true;
  /**
   * Index of the child of 猪八戒 that is showing. Change it through `setZhubajieSkin`, or the visible
   * child and this number part ways.
   */
  ZBJSkin: number = Skin.handsome;
  protected override readonly proofs = picks;
  private blows = 0;

  protected override begin(): void {
    this.onTap(HIM, () => this.zbjSpeak(remarks.boast));
    this.onTap('老太婆', () => this.scold());
    this.onTap('女孩', () => this.protest());
    this.hammer({ 猪八戒: ['cz1', () => this.hitHim()], 地板: ['cz2', () => this.breakFloor()] });
    this.hatch('衣柜');
    this.hatch('抽屉');
    // `dressHim` ignores a drop on the handsome face, so the uniform has to remain usable for a
    // later try.
    this.drag('JK服', { on: [HIM], again: true, do: (_, at) => this.dressHim(at) });
    this.onRead('健身卡', () => this.flex());
    this.onRead('通知单', () => this.pick('通知单'));
    this.onTap('窗户', () => this.openWindow(), { once: true, always: true });
    // Not limited to one tap, because a tap before he is unmasked does nothing; `watchNews`
    // disables the set itself once it really starts.
    this.onTap('电视', () => this.watchNews());
    this.onTap('笔记本', () => this.openNotebook(), { once: true });
    this.drag('抹布', { on: ['屋子'], stays: true, do: () => this.wipe() });
    this.onTap('冒牌包包', () => this.takeBag(), { once: true });
    // An amount of zero draws the bar and the counter without any reaction from her.
    this.changeAimu(0);
    this.music('bgm1');
  }

  protected override react(proof: Proof, at: Vec2): void {
    this.zbjSpeak(proof);
    this.changeAimu(proof.value, at);
  }

  // ---- The three of them

  private changeAimu(amount: number, at?: Vec2): void {
    const bar = this.part('aimuImg');
    // Added before the drawing below, which reads the new total.
    this.aimu += amount;
    // The fill stops at 1: with `aimu` at one and a half times `ADORED` the bar is simply full,
    // while the counter still gets the real sum.
    bar.run(animate(1, bar.need(Sprite), { fill: Math.min(1, this.aimu / ADORED) }));
    this.count(this.aimu, amount, at);
    if (amount) this.girlActs(amount > 0 ? 'daiji_chongbai' : 'daiji_shengqi');
  }
  private girlActs(clip: string): void {
    this.playClip('女孩', this.hasBaobao ? clip : `${clip}_meibao`);
    this.scheduleOnce(this.girlRests, 2);
  }
  /**
   * Reads `hasBaobao` when the two seconds are over, so a bag taken in the meantime gives her the
   * right idle clip.
   */
  private girlRests(): void {
    this.playClip('女孩', this.hasBaobao ? 'daiji' : 'daiji_meibao');
  }
  private protest(): void {
    this.speak('女孩', remarks.girl);
    this.girlActs('daiji_shuohua');
  }
  private scold(): void {
    this.speak('老太婆', remarks.auntie);
    this.actFor('老太婆', 'daiji_shuohua', 2);
  }
  private zbjSpeak(words: Pick<Proof, 'line' | 'sound'>): void {
    this.speak(HIM, words);
    this.actFor(this.skin, 'daiji_shuohua', 2);
  }
  private actFor(who: Node | string, clip: string, seconds: number): void {
    // `who` is settled at the call. When it is one of his skins, the timer goes back to that same
    // node, even if he has changed since.
    this.playClip(who, clip);
    this.scheduleOnce(() => this.playClip(who, 'daiji'), seconds);
  }

  private get skin(): Node {
    // The order of the children must therefore agree with the values of `Skin`.
    return this.part(HIM).children[this.ZBJSkin] as Node;
  }
  /** He changes in a puff of smoke. */
  private setZhubajieSkin(look: number): void {
    if (look === this.ZBJSkin) return;
    const smoke = this.part('烟雾');
    // The getter depends on `ZBJSkin`, so the old look has to be hidden before the number changes
    // and the new one shown after.
    this.hide(this.skin);
    this.ZBJSkin = look;
    this.show(this.skin);
    smoke.active = true;
    playOnce(smoke, 'newAnimation', () => void (smoke.active = false));
    this.PlaySound('xxx');
  }

  // ---- What is done to him

  private hitHim(): void {
    this.part('卡角').run(moveBy(0.6, 44, -10)); // each blow shakes it further out of his pocket
    // Blow 1 unmasks him and gives the mask as a proof half a second later. Blows 2 and 3 only
    // hurt, blow 4 also drops the club card, and later ones hurt again without a second card.
    if (++this.blows === 1) {
      this.setZhubajieSkin(Skin.pig);
      this.scheduleOnce(() => this.pick('颜值面具', { at: HIM }), 0.5);
      return;
    }
    this.speak(HIM, remarks.ouch, 1);
    this.actFor(this.skin, 'daiji_qiaoda', 1);
    this.lockFor(1);
    if (this.blows === 4) this.dropClubCard();
  }
  private dropClubCard(): void {
    // `ydk` merely marks the spot where the card is to land.
    const { x, y } = this.part('ydk');
    this.hide('卡角');
    this.show('夜店卡');
    this.part('夜店卡').run(jumpTo(0.5, x, y, 50));
    // The card can be read only after its jump of half a second is over.
    this.scheduleOnce(() => this.onRead('夜店卡', () => this.pick('夜店卡')), 0.5);
  }

  /** It only fits the pig. */
  private dressHim(at: Vec2): void {
    if (this.ZBJSkin !== Skin.pig) return;
    const uniform = this.part('JK服');
    this.locked = true;
    uniform.active = false;
    this.setZhubajieSkin(Skin.uniform);
    // Calls `react` directly instead of `pick`, because the uniform is not used up: it goes back
    // to the box below.
    this.react(picks.JK服, this.placeOf(HIM));
    // Being the pig again after three seconds is what lets the television work afterwards.
    this.scheduleOnce(() => {
      this.setZhubajieSkin(Skin.pig);
      this.onPropToBox('JK服', { thing: uniform.setPosition(at.x, at.y) });
    }, 3);
  }

  private flex(): void {
    // Remembered so that the timer can restore it: handsome goes to handsomeMuscles and back, pig
    // to pigMuscles and back.
    const before = this.ZBJSkin;
    if (before === Skin.handsome) this.setZhubajieSkin(Skin.handsomeMuscles);
    if (before === Skin.pig) this.setZhubajieSkin(Skin.pigMuscles);
    // Read after the change above, so the pose is played by the muscular skin and not by the one
    // just hidden.
    const { skin } = this;
    this.changeAimu(picks.健身卡.value, this.placeOf('健身卡'));
    this.onPropToBox('健身卡');
    this.speak(HIM, picks.健身卡, 3);
    playOnce(this.doll(skin), 'poss', () => this.playClip(skin, 'daiji_poss'));
    this.scheduleOnce(() => {
      this.setZhubajieSkin(before);
      this.unlock();
    }, 3);
  }

  // ---- What his house gives away

  private breakFloor(): void {
    this.part('地板').setSize(0, 0);
    this.rock();
    this.hide('裂缝');
    this.show(['敲碎', '情书']);
    this.PlaySound('敲木板');
    this.awaitPick('情书');
  }
  /** Nothing else can be done until the player takes it. */
  private awaitPick(name: PickName, how?: Picking): void {
    const finger = this.part(name).child('手');
    // The finger is a child named 手, which the picture of each `name` passed here must have. It
    // goes out before the pick starts.
    const take = (): void => {
      finger.active = false;
      this.pick(name, how);
    };
    finger.active = true;
    this.onTap(name, take, { once: true, always: true });
  }

  private openWindow(): void {
    this.setState('窗户', 1);
    this.part('窗户').width = 0;
    // The view can be tapped only from now on; the window itself gives no proof.
    this.part('墓景房').active = true;
    this.onTap('墓景房', () => this.pick('墓景房', { shrinks: SMALL }), { once: true, always: true });
  }

  /** Nobody would know the man in the news by his mask. */
  private watchNews(): void {
    // Leaves before the set is locked or disabled, so the player can come back to it after the
    // first blow.
    if (this.ZBJSkin !== Skin.pig) return;
    const news = this.part('dianshiA');
    const take = (): void => {
      // Reached by a tap on the news or by the timer at 4.5 seconds, whichever is first. The check
      // on `taken` keeps the other from picking it twice.
      if (!this.taken.includes('新闻')) this.pick('新闻', { thing: news, shrinks: SMALL, at: '电视' });
    };
    const broadcast = (): void => {
      // The lock lasts just for the half second before the picture; from here the player may take
      // the news early.
      this.unlock();
      this.show(news);
      this.onTap(news, take, { once: true, always: true });
      this.PlaySound(NEWS);
    };
    this.locked = true;
    this.disable('电视');
    this.show('电视/画面');
    this.timeline([
      [0.5, broadcast],
      [4.5, take],
    ]);
  }

  private openNotebook(): void {
    const popup = this.part('alertBJB');
    this.locked = true;
    this.show(popup);
    // Page 0 gives the rising chart and the other page the falling one. The notebook opens once,
    // so this choice is final.
    popup.need(Level_10_BJB).setCB((page) => {
      const chart = page === 0 ? '上升' : '下降';
      this.hide(popup);
      this.setState('动画', chart);
      this.pick(chart, { thing: 'bijibenA', shrinks: [0.2, 0.3], at: '笔记本' });
    });
  }

  private wipe(): void {
    const { x, y, angle } = this.part('mb');
    // Five strokes of 0.2 seconds that end 40 to the right of where they began.
    const strokes = [40, -40, 40, -40, 40].map((way) => moveBy(0.2, way, 0));
    this.locked = true;
    this.part('抹布').run(
      together(moveTo(0.2, x, y), to(0.2, { angle })),
      moveBy(0.1, -20, 0),
      ...strokes,
      fadeTo(0.2, 0),
      hide(),
    );
    // Runs beside the cloth's own moves: arriving and drawing back take 0.3 seconds, so after one
    // second the fourth stroke is under way when the house gives way to the ruin.
    this.scheduleOnce(() => {
      this.hide('屋子');
      this.awaitPick('危房', { shrinks: SMALL });
    }, 1);
  }

  private takeBag(): void {
    // Cleared before the pick, so that her answer to it already comes from the clips without the
    // bag.
    this.hasBaobao = false;
    this.part('冒牌包包/标签').active = true;
    this.pick('冒牌包包');
  }
}
