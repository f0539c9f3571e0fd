import {
  animate,
  call,
  type EditBox,
  FrameAnimation,
  fadeTo,
  inRows,
  Label,
  type Node,
  Sprite,
  scaleTo,
  turnTo,
  wait,
} from '#engine';
import { oneOf } from '#script/common/shuffled.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { hudOf } from '#script/view/base/Hud.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { VoiceOptions } from '#script/view/base/LevelVoice.ts';
import { fadeIn, showNow } from '#script/view/base/moves.ts';
import { HandClip, JOKE_NAMES, type NameFile, soundTime } from './data.ts';

/** A fortune teller divines the name of the player's first love, at the second try. */
export class Level_280 extends LevelGameBase {
  override speech: VoiceOptions = { overlap: true };

  levelJsonData!: NameFile;
  /** Where the player touches his hand. */
  eventNode!: Node;
  nextBtn!: Node;
  leftHand!: FrameAnimation;
  rightHand!: FrameAnimation;
  /** The caption. */
  tipsNode!: Node;
  tipsLabel!: Label;
  /** The scroll: rolled, open, and a spare picture of the open one. */
  ypjNode!: Node;
  /** The name on it, a label for each character. */
  ypjLabelNode!: Node;
  /** The hand that waves the wrong name away. */
  shsNode!: Node;
  yanjingNode!: Node;
  /** Where a browser asks for the name. */
  otherView!: Node;
  confirmBtn!: Node;
  inputNameLabel!: EditBox;

  goodName = '';
  badName = '';
  /** The step that the next button leads to. */
  private next: (() => void) | null = null;

  override start(): void {
    super.start();
    hudOf(this).hide('gametitle', 'vvs');
    this.otherView.active = GamePlatform.isBrowser();
    if (this.otherView.active) this.confirmBtn.on('touchend', this.takeName, this, true);
    else this.scheduleOnce(() => this.introduce(), 1);
    this.nextBtn.on('touchend', this.ShowLevel, this);
    this.scheduleOnce(() => MySoundMag.instance.playBGM('common/zt/ztbgm', GameResourcesPath.res1, true), 1);
  }
  private takeName(): void {
    this.goodName = this.inputNameLabel.text.trim();
    this.badName = oneOf(JOKE_NAMES.filter((name) => name !== this.goodName));
    // The brush knows only the level's own names; beside plain letters those of the system do not stand out.
    if (this.goodName) for (const label of this.ypjLabelNode.all(Label)) label.font = 'text';
    this.otherView.active = false;
    this.scheduleOnce(() => this.introduce(), 1);
  }

  // ---- The act

  private introduce(): void {
    const dare = () => this.ShowTips('你是否相信我能算到你初恋的名字', () => this.askToWrite(), 0.5);
    this.ShowTips('我是一个占卜师', dare);
  }
  private askToWrite(): void {
    this.ShowTips('请把你初恋的名字写在手上，注意不要让我看见。', () => this.ShowCanNext(this.askToThink), 0.5);
    this.rightHand.node.active = false;
    this.leftHand.play(HandClip.请);
    this.timeline([
      [4, () => this.leftHand.play(HandClip.请回默认)],
      [4.2, () => showNow(this.rightHand.node)],
    ]);
  }
  private askToThink(): void {
    this.rightHand.play(HandClip.右手盖住);
    this.leftHand.play(HandClip.左手盖住);
    this.ShowTips('现在，心中默念她（他）的名字，嘘！不要说出来', () => this.ShowCanNext(this.askToTouch), 0.5);
    this.timeline([
      [3.2, () => this.leftHand.play(HandClip.嘘)],
      [4.2, () => this.leftHand.play(HandClip.嘘回伸)],
    ]);
  }
  private askToTouch(): void {
    this.ShowTips('请用你的手指触碰我的手，我将与你建立心灵感应。', () => {
      showNow(this.eventNode);
      this.eventNode.on('touchstart', this.touched, this, true);
    });
    this.rightHand.play(HandClip.伸);
    this.leftHand.play(HandClip.伸左);
    this.rightHand.node.run(scaleTo(4, 1.2));
  }
  private touched(): void {
    this.eventNode.active = false;
    this.scheduleOnce(() => {
      this.ShowTips('好，可以了！');
      this.ShowCanNext(this.promise);
      this.rightHand.node.setScale(1);
      this.rightHand.play(HandClip.右手盖住);
    }, 1.5);
  }
  private promise(): void {
    this.ShowTips('现在就是见证奇迹的时刻', () => {
      this.PlaySound('诡异转场1');
      this.rightHand.play(HandClip.抓卷轴);
      fadeIn(this.yanjingNode, 0.2);
      this.scheduleOnce(() => this.ShowCanNext(this.divine), 0.2);
    });
  }
  private divine(): void {
    this.PlaySound('画卷收拢');
    this.GetName();
    this.unroll(() => this.ShowGameEnd1());
  }
  /** The wrong name. */
  private ShowGameEnd1(): void {
    this.write(this.badName, [3.9, 3.9, 3.9], 2);
    this.ShowTips('你准备好了吗？我将唤醒你尘封的回忆！');
    const again = (): void => {
      this.ShowGameEnd2();
      this.waveAway();
    };
    this.scheduleOnce(() => this.ShowTips('嗯？不对吗？搞错了，再来一次！', again), 7.4);
  }
  private waveAway(): void {
    this.leftHand.node.active = false;
    showNow(this.shsNode);
    this.shsNode.run(
      turnTo(1, 45),
      fadeTo(0.2, 0),
      call(() => showNow(this.leftHand.node)),
    );
  }
  /** The scroll burns, and another comes. */
  private ShowGameEnd2(): void {
    const [rolled, open, spare] = this.ypjNode.children as [Node, Node, Node];
    open.need(FrameAnimation).play('shao');
    this.PlaySound('燃烧');
    this.write('');
    const fetchAnother = (): void => {
      open.need(FrameAnimation).stop();
      open.need(Sprite).picture = spare.need(Sprite).picture;
      this.ypjNode.active = this.ypjLabelNode.active = false;
      rolled.height = 158;
      showNow(rolled);
      this.rightHand.play(HandClip.抓卷轴);
    };
    this.timeline([
      [0.4, () => (open.active = false)],
      [1.3, fetchAnother],
      [2.8, () => this.unroll(() => this.reveal())],
    ]);
  }
  private reveal(): void {
    this.write(this.goodName, [2.8, 3.8, 4.8], 1);
    this.ShowTips('你初恋的名字应该是......');
    this.scheduleOnce(() => {
      this.PlaySound('诡异转场2');
      this.win(5);
      this.scheduleOnce(() => MySoundMag.instance.stopBGM(), 5);
    }, 5.8);
  }

  // ---- His means

  /** Shows the next button, which leads to that step. */
  private ShowCanNext(step: (this: this) => void): void {
    this.next = step;
    this.nextBtn.active = true;
  }
  private ShowLevel(): void {
    const step = this.next;
    this.next = null;
    this.nextBtn.active = false;
    step?.call(this);
  }
  /** Says a line, and goes on `gap` seconds after its caption has faded. */
  private ShowTips(line: keyof typeof soundTime, then = (): void => {}, gap = 0.1): void {
    this.tipsNode.stop();
    showNow(this.tipsNode);
    this.tipsLabel.text = inRows(line, 16);
    this.tipsNode.run(wait(soundTime[line]), fadeTo(0.5, 0), wait(gap), call(then));
    this.PlaySound(line);
  }
  private unroll(then: () => void): void {
    const [rolled, open] = this.ypjNode.children as [Node, Node];
    this.rightHand.play(HandClip.开卷轴);
    this.ypjNode.active = this.ypjLabelNode.active = true;
    const opened = (): void => {
      rolled.opacity = 0;
      open.active = true;
      then();
    };
    rolled.run(animate(0.2, rolled, { width: 308, height: 500 }), call(opened));
  }
  /** Writes as much of a name as fits; each character fades in after its wait. */
  private write(name: string, waits: readonly number[] = [], seconds = 0): void {
    const characters = [...name];
    this.ypjLabelNode.children.forEach((node, i) => {
      node.need(Label).text = characters[i] ?? '';
      node.opacity = 0;
      if (characters[i]) node.run(wait(waits[i] ?? 0), fadeTo(seconds, 255));
    });
  }
  /** Draws the names that are not known yet. */
  private GetName(): void {
    const { xing, ming, goodIds } = this.levelJsonData;
    const k = GameUtil.limitInteger(0, xing.length - 1);
    const good = ming.filter((_, i) => goodIds[k]?.includes(i + 1));
    const others = ming.filter((name) => !good.includes(name));
    this.goodName ||= xing[k] + oneOf(good);
    this.badName ||= others.length ? xing[k] + oneOf(others) : oneOf(JOKE_NAMES);
    console.log('正确', this.goodName);
    console.log('错误', this.badName);
  }
}
