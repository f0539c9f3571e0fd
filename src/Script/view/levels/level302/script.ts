import {
  call,
  fadeTo,
  hide,
  inRows,
  Label,
  moveTo,
  type Node,
  scaleTo,
  type Touch,
  type TouchEvent,
  wait,
} from '#engine';
import { hudOf } from '#script/view/base/Hud.ts';
import type { VoiceOptions } from '#script/view/base/LevelVoice.ts';
import { calm, shake, showNow } from '#script/view/base/moves.ts';
import { ClickType, type ViewportOptions } from '#script/view/base/PictureViewport.ts';
import { StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { type Entry, OFF_AIR, ON_AIR } from './data.ts';
import { Stream } from './Stream.ts';

/** What each map asks for, and in which clip the streamer rests there. */
const MAPS = {
  1: { title: '找出所有爱心', before: 0, total: ON_AIR.length, rests: 'daiji' },
  2: { title: '找出所有"爱心"', before: ON_AIR.length, total: OFF_AIR.length, rests: 'daiji_juben' },
};
/** The fridge's door comes off for a finger that has stayed longer than this, and has come further. */
const PULL = { seconds: 1, travel: 50 };
const BUTTON = { within: 10 };

/** A streamer does good in front of his camera. Then the camera is off, and the same things are seen from the side. */
export class level_302 extends StoryScene {
  liveUI!: Node;
  levelJsonData!: { LevelData: readonly Entry[] };

  override pinches = true;
  override speech: VoiceOptions = {};
  override view: ViewportOptions = { minImageScale: 0.38, wheel: 0.01, tapTravel: 15, listener: this };

  mCurMapNum: keyof typeof MAPS = 1;
  private mAnserNum = 0;
  private LevelDataMap = new Map<string, Entry>();
  /** When the present gesture began, if it did so on the fridge. */
  private fridgePressed: number | null = null;
  private fridgePulled = false;

  /** Finds on both maps together. The label follows. */
  get answerNum(): number {
    return this.mAnserNum;
  }
  set answerNum(count: number) {
    const { before, total } = MAPS[this.mCurMapNum];
    this.mAnserNum = count;
    this.part('progressNode').need(Label).text = `(${count - before}/${total})`;
  }

  protected override begin(): void {
    this.LevelDataMap = new Map(this.levelJsonData.LevelData.map((entry) => [entry.name, entry]));
    this.enter('map1');
    this.answerNum = 0;
    this.onTap('手机特写', () => this.putPhoneDown(), BUTTON);
    this.onTap('map2/导演', () => this.onShowDialog('导演'), BUTTON);
    this.onTap('结束', () => this.onOver(), BUTTON);
    this.timeline([
      [0.1, () => this.showTitle()],
      [0.2, () => this.fitPicture()],
      [1, () => this.onShowDialog('默认对话')],
    ]);
  }
  private showTitle(): void {
    hudOf(this).hide('gametitle');
    showNow(this.part('gametitle'));
    this.part('gametitle/showLabel').need(Label).text = MAPS[this.mCurMapNum].title;
  }
  private fitPicture(): void {
    const { content, viewport } = this;
    content.scale = viewport.mask.height / content.height;
    viewport.pan(0, 0);
    this.liveUI.need(Stream).fit(content.scale);
  }

  // ---- Fingers. The picture hears them all; a long, hard pull is also the fridge's.

  onTouchStart(e: TouchEvent): void {
    const fridge = this.part('map2/坏冰箱');
    this.viewport.onTouchStart(e);
    this.fridgePressed = fridge.shown && this.viewport.CheckInRect(e.touch, fridge) ? this.world.time : null;
    if (this.fridgePressed !== null) this.scheduleOnce(this.rattle, PULL.seconds);
  }
  onTouchMove(e: TouchEvent): void {
    this.viewport.onTouchMove(e);
  }
  onTouchUp(e: TouchEvent): void {
    const { clickType, currnetTouchs, moveLength } = this.viewport;
    const oneFinger = clickType === ClickType.panning && currnetTouchs.length === 1;
    const held = this.fridgePressed !== null && this.world.time - this.fridgePressed > PULL.seconds;
    if (oneFinger && held && moveLength > PULL.travel) this.dropFridgeDoor();
    else if (this.fridgePressed !== null) this.rattle();
    this.fridgePressed = null;
    this.unschedule(this.rattle);
    this.viewport.onTouchUp(e);
  }
  _onMouseWheel(e: TouchEvent): void {
    this.viewport._onMouseWheel(e);
  }

  /** Its door is loose: it trembles at a touch, and more when the finger has stayed long enough to pull it off. */
  private rattle(): void {
    if (!this.fridgePulled) for (const half of this.fridgeDoor) half.run(shake(0.08, 3));
  }
  private get fridgeDoor(): Node[] {
    return this.parts(['坏冰箱/冰箱门上', '坏冰箱/冰箱门下']);
  }
  private dropFridgeDoor(): void {
    if (this.fridgePulled) return;
    this.fridgePulled = true;
    const fallen = this.part('坏冰箱/冰箱门掉');
    for (const half of this.fridgeDoor) {
      calm(half);
      half.run(moveTo(0.5, fallen.x, fallen.y), hide());
    }
    this.PlaySound_Other('蹦');
    this.scheduleOnce(() => showNow(fallen), 0.5);
  }
  protected override onFinger(touch: Touch): void {
    const open = this.scene.children.filter((node) => node.active && node.find('Circle')?.active === false);
    const hit = open.reverse().find((node) => this.viewport.CheckInRect(touch, node));
    if (!hit) super.onFinger(touch);
    else if (hit.find('冰箱门掉')?.active === false) this.rattle();
    else if (hit.name === '手机') showNow(this.part('手机特写'));
    else this.OnAnswer(hit);
  }
  private putPhoneDown(): void {
    this.remove('手机特写');
    this.OnAnswer(this.part('map2/手机'));
  }

  // ---- Finds, and what comes of them

  /** Counts a thing as found, unless it is none or has been counted. */
  OnAnswer(node: Node): boolean {
    const ring = node.find('Circle');
    if (!ring || ring.active) return false;
    this.PlaySound_Other('成功');
    ring.active = true;
    this.answerNum++;
    this.onShowDialog(node.name);
    return true;
  }
  /** The streamer breaks off, and says the line of that name. */
  private onShowDialog(key: string): void {
    const { str, soundTime } = this.LevelDataMap.get(key) as Entry;
    const { rests } = MAPS[this.mCurMapNum];
    const bubble = this.part('精神小伙/dialogNode');
    const done = (): void => {
      bubble.active = false;
      this.playClip('精神小伙', rests);
      this.goOn();
    };
    this.playClip('精神小伙', `${rests}_shuohua`);
    this.PlaySound(str);
    bubble.child('labStr').need(Label).text = inRows(str, 10);
    bubble.stop();
    bubble.setScale(0).active = true;
    bubble.run(scaleTo(0.2, 1.5), wait(soundTime), call(done));
  }
  private goOn(): void {
    const { before, total } = MAPS[this.mCurMapNum];
    if (this.answerNum < before + total) return;
    if (this.mCurMapNum === 1) this.onChangeMapAnim();
    else this.scheduleOnce(this.showEnd, 0.5);
  }
  private onChangeMapAnim(): void {
    const black = this.part('黑屏');
    const offAir = (): void => {
      this.remove(this.liveUI);
      this.answerNum = this.mAnserNum;
      this.enter('map2');
      this.showTitle();
    };
    this.mCurMapNum = 2;
    showNow(black);
    black.opacity = 0;
    black.run(fadeTo(0.5, 255), call(offAir), wait(0.5), fadeTo(0.5, 0), hide());
    this.scheduleOnce(() => this.onShowDialog('导演'), 1.5);
  }
  private showEnd(): void {
    showNow(this.part('结束'));
    this.scheduleOnce(this.onOver, 3);
  }
  private onOver(): void {
    this.remove('结束/继续');
    this.win(0);
  }
}
