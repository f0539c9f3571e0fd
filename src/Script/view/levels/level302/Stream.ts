import {
  backInOut,
  Component,
  call,
  fadeTo,
  game,
  moveBy,
  moveTo,
  type Node,
  type Picture,
  register,
  remove,
  Sprite,
  Widget,
  wait,
} from '#engine';
import { barrage, gifts } from './data.ts';

/** What lies over a live stream: gifts that slide in, and comments that climb. Both end when its node is hidden. */
export class Stream extends Component {
  /** The bundle that has their pictures. */
  bundle = '';
  /** The number of the last gift, and of the last comment. */
  mShowGiftIndex = 0;
  mShowBarrageIndex = 0;

  override onEnable(): void {
    this.schedule(this.onShowGiftChange, 5);
    this.schedule(this.onShowBarrageChange, 1);
  }

  /** Gifts and comments are as large as the picture behind them. */
  fit(scale: number): void {
    for (const name of ['礼物', '弹幕']) this.node.child(name).setScale(scale).need(Widget).apply();
  }

  private onShowGiftChange(): void {
    this.mShowGiftIndex = (this.mShowGiftIndex % gifts.length) + 1;
    const strip = this.node.child('礼物');
    const gift = strip.addChild(this.copy('giftItem', this.picture(`礼物/礼物${this.mShowGiftIndex}`)));
    const width = gift.width * gift.scale;
    gift.setPosition(-(strip.width + width) / 2, 0);
    gift.run(moveTo(0.5, (width - strip.width) / 2, 0, backInOut), wait(1), fadeTo(1, 0), remove());
  }
  private onShowBarrageChange(): void {
    this.mShowBarrageIndex = (this.mShowBarrageIndex % barrage.length) + 1;
    const picture = this.picture(`弹幕/弹幕${this.mShowBarrageIndex}`);
    if (!picture) return;
    const column = this.node.child('弹幕');
    const comment = column.addChild(this.copy('barrageItem', picture));
    const [width, height] = [comment.width * comment.scale, comment.height * comment.scale];
    const leave = call((row) => void (row.y > column.height / 2 + height && row.destroy()));
    comment.setPosition((width - column.width) / 2, -(column.height + height) / 2);
    for (const row of column.children) row.run(moveBy(0.2, 0, height), leave);
  }
  private picture(path: string): Picture | null {
    return game.assets.get(this.bundle)?.picture(`img/${path}`) ?? null;
  }
  private copy(template: string, picture: Picture | null): Node {
    const item = this.node.child(template).clone();
    const sprite = item.need(Sprite);
    sprite.picture = picture ?? sprite.picture;
    item.active = true;
    return item;
  }
}

register({ Stream });
