import type { Node, Vec2 } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { hudOf } from '#script/view/base/Hud.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import type { LayoutOptions } from '#script/view/kinds/FindPicture/layout.ts';
import { FrameFind } from '#script/view/kinds/MultiViewFind/FrameFind.ts';
import { LINKED } from './data.ts';

/** A claw machine that keeps those who cannot stop playing. Its hints are sold one by one. */
export class Level_227 extends FrameFind {
  override levelNum = 227;
  /** Sells the next hint for a video. */
  vvsBtn!: Node;

  override clock: ClockOptions = { unit: '' };
  override layout: LayoutOptions = { side: 40 };

  protected override setUp(): void {
    this.vvsBtn.on('touchend', this.ShowVVS, this);
    hudOf(this).hide('vvs');
    this.warn();
  }

  /** The hint for the first thing that is still to be found, the magnifier among them. */
  ShowVVS(): void {
    const found = this.records.filter(({ name }) => this.part(name).child('Circle').active).map(({ id }) => id);
    const record = this.records.find(({ id }) => !found.includes(id));
    if (!record) return;
    const tell = (): void => {
      this.daAnLabel.text = record.tipsStr ?? '';
      this.panel.active = true;
    };
    GameUtil.showVideo(tell, { owner: this, failed: () => GameUtil.showTip('视频拉取失败') });
  }

  protected override collect(magnifier: Node): void {
    MySoundMag.instance.playSound('level13/成功', GameResourcesPath.res1);
    magnifier.child('Circle').active = true;
    this.props.fetch(magnifier);
  }
  protected override missed(at: Vec2): void {
    this.TimePunish(at);
  }

  /** What the magnifier shows hides the thing in whose place it stands, and that one's ring. */
  protected override tapped(thing: Node): void {
    const partner = LINKED[thing.name];
    if (!partner || !this.part(partner).shown) super.tapped(thing);
  }
  protected override frameMoved(): void {
    for (const [outer, partner] of Object.entries(LINKED))
      this.part(outer).child('Circle').scale = this.part(partner).active ? 0 : 1;
  }
}
