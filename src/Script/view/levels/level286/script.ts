/*
 * Runs the level in two halves on one set of nodes. In the street, tapped goods add to an account
 * that opens at 0; the passer-by's phone then leads through takePhone, fly and playVideo to
 * onInitMap2, which exchanges scenery, item table and slots and opens a new account at CLAIM. In
 * the video, swipes, a dragged snake and a lens bring out the proofs. mCurMapNum tells both halves
 * apart for taps, speech and counting, and picked decides from it when to point at the passer-by
 * and when to win.
 */
import { call, hide, moveTo, type Node, type Touch, turnTo, type Vec2 } from '#engine';
import { hudOf } from '#script/view/base/Hud.ts';
import { playOnce } from '#script/view/base/playOnce.ts';
import { ValuedPickScene } from '#script/view/kinds/PrefixItemScene/ValuedPickScene.ts';
import { TAP_TRAVEL } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { CLAIM, PROOFS, street, VALUABLES, video } from './data.ts';

/**
 * '手表 皮带' becomes ['点击手表', '点击皮带'], the node names in the prefab. Keys are parted by exactly one
 * space.
 */
const clickable = (keys: string): string[] => keys.split(' ').map((key) => `点击${key}`);
/** What the boss has lying around, and comes back in the video. */
const GOODS = clickable('自行车 空调 冰箱 大哥大 牌匾 招财猫');
/**
 * Includes 手机 and 显示手机特写, which are still hidden when this list is made tappable at the start.
 */
const mMap1ClickArr = [...GOODS, ...clickable('手表 皮带 手机 显示手机特写 老板 孙子 路人 奶奶')];
const mMap2ClickArr = clickable('摄像头 番茄酱显示 录音笔 手机聊天记录 放大镜底 聊天记录 老板 路人 奶奶');
/** What only the lens shows, and the question mark that says where. */
const UNDER_LENS: Record<string, string> = { 点击录音笔: '线索/兜里', 点击手机聊天记录: '线索/包里' };
/**
 * Lifts a find over the glass, yet keeps it below the close-ups at 950.
 */
const OVER_LENS = 900;
const LENS = '移动放大镜';
const PASSER_BY = '点击路人/路人';
/** There is still somebody to ask. */
const ASKED = '点击路人/问号';

/** Granny lies in the street and the shopkeeper shall pay. But somebody has filmed how she got there. */
export class Level_286 extends ValuedPickScene {
  protected override mSelectObj = street;
  protected override sign = 1 as const;
  /**
   * 1 in the street, 2 in the video. It is also the ending of the names 老板1, 老板2, 奶奶1 and 奶奶2,
   * which speaker puts together.
   */
  mCurMapNum = 1;
  /** The passer-by has shown his phone. */
  private phoneOut = false;

  /**
   * Keyed by node name without 点击. One table serves both halves, so 路人 has to check which half is
   * running.
   */
  protected override taps = {
    路人: () => {
      if (this.mCurMapNum === 2 || this.phoneOut) return;
      this.phoneOut = true;
      this.remove(ASKED);
      this.appear('点击手机');
      this.playClip(PASSER_BY, 'daiji_xigua');
    },
    手机: (phone: Node) => this.takePhone(phone),
    显示手机特写: (closeUp: Node) => this.playVideo(closeUp),
    手机聊天记录: (phone: Node) => this.swap([phone], ['点击聊天记录']),
    番茄酱显示: (bottle: Node) => this.uncover(bottle, '番茄酱'),
    放大镜底: (place: Node) => this.putLensBack(place),
  };

  protected override onEvent(): void {
    this.tapItems(this.parts(mMap1ClickArr));
  }
  protected override startGame(): void {
    this.openAccount(0, 'wupingBox1');
  }

  /**
   * A find goes into spent before the base class handles it, so unseen leaves it out and moving
   * the lens no longer switches it on or off.
   */
  protected override onClickItem(item: Node): void {
    const mark = UNDER_LENS[item.name];
    if (mark) {
      this.spent.add(item);
      this.remove(mark);
    }
    super.onClickItem(item);
  }
  /**
   * Gives the figure that speaks and the clip it plays. The roles follow the order of the voices
   * in the prefab: boss, lad, granny, man. Role 3 in the video gives 点击奶奶/奶奶2. The man's clip in
   * the video depends on whether his hand still waits to be pushed down.
   */
  protected override speaker(role: number): [string, string] {
    const map = this.mCurMapNum;
    if (role === 1) return [`点击老板/老板${map}`, 'daiji_shuohua'];
    if (role === 2) return ['点击孙子/孙子', 'daiji_shuohua'];
    if (role === 3) return [`点击奶奶/奶奶${map}`, 'daiji_shuohua'];
    if (map === 1) return [PASSER_BY, this.phoneOut ? 'shuohua_daiji_xigua' : 'shuohua_daiji_xigua_1'];
    return [PASSER_BY, this.part('移动路人手').active ? 'shuohua_shouji_tian' : 'shuohua_daiji_xiahua'];
  }
  protected override picked(): void {
    if (this.mCurMapNum === 2 && this.mSelectNum === PROOFS) this.win(3);
    // Goods can also be completed after the phone is out; the mark would then point at somebody
    // who has already answered.
    if (this.mCurMapNum === 1 && this.mSelectNum === VALUABLES && !this.phoneOut) this.appear(ASKED);
  }

  // ---- The way into the video

  private takePhone(phone: Node): void {
    this.disable(phone);
    this.lines.quiet();
    this.remove(phone);
    this.playClip(PASSER_BY, 'daiji_xigua_1');
    // The small picture in his hand makes the flight, not the prop that was tapped, which is
    // already gone.
    this.fly('点击路人/手机', this.node, 0.5, '点击显示手机特写');
  }
  /** Something shows on its way to a place, and something else when it is there. */
  private fly(part: string, to: Node | string, seconds: number, becomes: string): void {
    const node = this.part(part);
    const { x, y } = this.placeOf(to, node);
    node.active = true;
    node.run(
      moveTo(seconds, x, y),
      call(() => this.appear(becomes)),
      hide(),
    );
  }
  private playVideo(closeUp: Node): void {
    // A second tap would start the timeline again.
    this.disable(closeUp);
    // The scene changes at 0.2 while the black overlay is up, and the overlay goes at 0.5, so the
    // exchange of nodes is not seen.
    this.timeline([
      [0, () => this.show('黑屏')],
      [0.2, () => this.onInitMap2()],
      [0.5, () => this.hide('黑屏')],
    ]);
  }

  private onInitMap2(): void {
    hudOf(this).hide('gametitle');
    this.mCurMapNum = 2;
    this.mSelectObj = video;
    this.lines.quiet();
    this.swap(['所欠工资/标题1', 'wupingBox1'], ['标题', '所欠工资/标题2', 'wupingBox2']);
    // The goods picked in the street return here as scenery.
    this.swap(
      ['血迹', ...clickable('孙子 皮带 手表 手机 显示手机特写')],
      [...GOODS, '移动蛇', '移动路人手', LENS, '线索'],
    );
    this.openAccount(CLAIM, 'wupingBox2');
    this.playClip(PASSER_BY, 'daiji_shouji_tian');
    this.setState('点击老板', '老板2');
    this.setState('点击奶奶', '奶奶2');
    // Must come before the next line: 老板, 路人 and 奶奶 stand in both lists and would otherwise end up
    // disabled.
    this.disable(...mMap1ClickArr);
    this.tapItems(this.parts(mMap2ClickArr));
    this.onSwipe(
      '移动垃圾桶',
      ({ x }) => x >= 60,
      () => this.tipBin(),
    );
    this.onSwipe(
      '移动路人手',
      ({ y }) => y <= -20,
      () => this.lowerPhone(),
    );
    this.dragItem('移动蛇', { on: { 点击奶奶: (granny, snake) => this.frighten(granny, snake) } });
    // Only a touch that stays within TAP_TRAVEL takes a find; a longer one just moves the lens.
    this.onTap(LENS, () => this.takeSeen(), { within: TAP_TRAVEL });
    // The empty laid leaves the lens where it is let go. putLensBack is what sends it home.
    this.dragItem(LENS, { pressed: () => this.raiseLens(), moved: () => this.lookThroughLens(), laid: () => {} });
  }

  // ---- The proofs

  /** The item stays where it is, and answers once to a finger that has come far enough. */
  private onSwipe(item: string, enough: (way: Vec2) => boolean, answer: () => void): void {
    // Measures from where the finger came down, so many small moves add up. With the bin's limit
    // of 60, a way of 55 does nothing and 60 answers.
    const moved = ({ x, y, startX, startY }: Touch): void => {
      if (!enough({ x: x - startX, y: y - startY })) return;
      // Comes before the answer, so that further moves of the same finger do not trigger it again.
      this.disable(item);
      answer();
    };
    this.dragItem(item, { along: 'nowhere', moved });
  }
  private tipBin(): void {
    this.remove('线索/推');
    this.part('移动垃圾桶').run(turnTo(0.3, 90));
    // The bottle flies for 0.3 seconds, as long as the bin turns, so both come to rest together.
    this.fly('垃圾桶番茄酱', '点击番茄酱显示', 0.3, '点击番茄酱显示');
  }
  /** He filmed the sky. Now he films her. */
  private lowerPhone(): void {
    const man = this.part('点击路人');
    this.remove('移动路人手');
    this.onShowItem('目击证人');
    // He takes no taps until the one-off clip is over, since his speech plays on the same figure.
    this.disable(man);
    this.playClip(PASSER_BY, 'daiji_shouji_tian');
    playOnce(this.part(PASSER_BY), 'shouji_xiahua', () => {
      this.tapItems([man]);
      this.playClip(PASSER_BY, 'daiji_shouji_xiahua');
    });
  }
  /**
   * For one second the leaping granny and the snake on the road stand in for the two nodes. Then
   * only granny returns and the proof is given; the dragged snake stays away, so this happens
   * once.
   */
  private frighten(granny: Node, snake: Node): void {
    this.PlaySound('呔');
    this.swap([granny, snake], ['生龙活虎', '蛇']);
    this.scheduleOnce(() => {
      this.swap(['生龙活虎', '蛇'], [granny]);
      this.onShowItem('生龙活虎');
    }, 1);
  }

  /**
   * The node takes the size of the picture it shows, and its touch area follows. A finger 140
   * beside the centre is on the raised glass, 320 wide, but would miss the resting one at 180.
   */
  private holdLens(look: 'logo1' | 'logo2'): void {
    const lens = this.part(LENS);
    this.setState(lens, look);
    lens.setSize(lens.child(look).width, lens.child(look).height);
  }
  private get unseen(): Node[] {
    return this.parts(Object.keys(UNDER_LENS)).filter((find) => !this.spent.has(find));
  }
  private raiseLens(): void {
    this.appear('点击放大镜底');
    this.holdLens('logo2');
  }
  private lookThroughLens(): void {
    for (const find of this.unseen) {
      // Granny is away while she leaps, and this find is not looked for until she is back.
      if (find.name === '点击手机聊天记录' && !this.part('点击奶奶').active) continue;
      find.active = this.overlaps(this.part(LENS), find);
      find.zIndex = OVER_LENS;
      if (find.active) return;
    }
  }
  /** A tap on the glass means what shows in it. */
  private takeSeen(): void {
    // With nothing showing in the glass the tap does nothing. Otherwise it takes the same path as
    // a tap on the find itself.
    const find = this.unseen.find(({ active }) => active);
    if (find) this.onClickItem(find);
  }
  private putLensBack(place: Node): void {
    // Finds not yet taken vanish with the lens, or they would stay visible without it.
    this.remove(place, ...this.unseen);
    this.onHomeing(this.part(LENS));
    this.holdLens('logo1');
  }
}
