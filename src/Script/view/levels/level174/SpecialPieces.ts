import { Component, distance, forever, Label, moveTo, type Node, Sprite, type TouchEvent } from '#engine';
import { followFinger } from '#script/view/base/followFinger.ts';
import { shake } from '#script/view/base/moves.ts';
import { lock } from '#script/view/base/screenLock.ts';
import { soundVerdict } from '#script/view/base/verdict.ts';
import type { SpecialPrize } from './data.ts';
import type { Level_174 } from './script.ts';

const NEAR = 100;
/** A touch that goes less far is a tap. */
const TAP = 15;
/** So many right gestures complete each event. */
const NEEDED: Record<SpecialPrize, number> = { 三羊开泰: 2, 二龙戏珠: 2, 四马难追: 4, 五虎上将: 4, 鸡犬不宁: 1 };
/** Where the four horses run. */
const AWAY = [{ x: -1000 }, { x: 1000 }, { y: 1000 }, { y: -1000 }];

const near = (a: Node, b: Node): boolean => distance(a.toWorld(), b.toWorld()) < NEAR;

/** The animals that come loose from a ticket, and what must be done with them. Its node is their layer. */
export class SpecialPieces extends Component {
  level!: Level_174;
  /** The piece that is copied. */
  specialItemNode!: Node;
  /** The chest, and the marks of the dragons that have come to it. */
  chest!: Node;
  boxNode!: Node;

  /** The event of the ticket, until it is complete. */
  currSpecialType: SpecialPrize | null = null;
  /** Each piece, by the item or symbol that it was made for. */
  private readonly speacialTeam = new Map<Node, Node>();
  private count = 0;

  /** Takes those of the last ticket away. */
  clear(): void {
    this.currSpecialType = null;
    this.count = 0;
    this.speacialTeam.clear();
    this.node.destroyChildren();
    for (const mark of this.boxNode.children) mark.active = false;
  }
  /** Makes a piece for each of these; it waits hidden. */
  ShowSpecialEvent(event: SpecialPrize, sources: readonly Node[]): void {
    const symbol = this.level.winIconSprite;
    this.currSpecialType = event;
    for (const source of sources) {
      const isSymbol = source === symbol.node;
      const { x, y } = this.node.toLocal(source.toWorld());
      const piece = this.node.addChild(this.specialItemNode.clone()).setPosition(x, isSymbol ? y : y + 20);
      piece.name = isSymbol ? this.level.currWinType : source.name;
      this.speacialTeam.set(source, piece);
      this.AddChildEvent(piece);
      if (isSymbol) this.setFree(source, symbol);
    }
  }
  /** If a piece was made for that node, it shows with this sprite's picture, which the sprite loses. */
  setFree(source: Node, sprite: Sprite): void {
    const piece = this.speacialTeam.get(source);
    if (!piece) return;
    piece.active = true;
    piece.child('图').need(Sprite).picture = sprite.picture;
    sprite.picture = null;
  }

  private AddChildEvent(piece: Node): void {
    const { x, y } = piece;
    let travelled = 0;
    const follow = ({ touch }: TouchEvent): void => {
      travelled += Math.abs(touch.dx) + Math.abs(touch.dy);
      if (this.currSpecialType !== '四马难追') piece.setPosition(piece.x + touch.dx, piece.y + touch.dy);
    };
    const release = (): void => {
      const event = this.currSpecialType;
      if (!event || !this.accepts(event, piece, travelled)) piece.setPosition(x, y);
      else if (++this.count === NEEDED[event]) this.complete(event);
    };
    followFinger(piece, this, { down: () => (travelled = 0), move: follow, up: release });
  }

  /** A piece has been let go: does what the event makes of that, and tells whether it counts. */
  private accepts(event: SpecialPrize, piece: Node, travelled: number): boolean {
    if (event === '四马难追') return travelled < TAP && this.startle(piece);
    if (event === '鸡犬不宁') return this.provoke(piece);
    const symbol = this.level.winIconSprite.node;
    if (!near(piece, event === '二龙戏珠' ? this.chest : symbol)) return false;
    if (event === '二龙戏珠') (this.boxNode.children[this.count] as Node).active = true;
    else {
      symbol.x = 195;
      symbol.child('倍数').need(Label).text = `x${this.count + 2}`;
    }
    piece.offOwner(this);
    piece.active = false;
    soundVerdict(true);
    return true;
  }
  private startle(horse: Node): true {
    horse.offOwner(this);
    horse.run(forever(shake(0.02, 2)));
    this.level.PlaySound('马叫');
    return true;
  }
  private provoke(piece: Node): boolean {
    const other = this.node.children.find((one) => one.active && one.name !== piece.name && near(one, piece));
    if (other) (piece.name === '狗' ? piece : other).setScale(0);
    return other !== undefined;
  }

  private complete(event: SpecialPrize): void {
    const { prizes } = this.level;
    this.currSpecialType = null;
    lock(this.level);
    if (event !== '四马难追') {
      prizes.ShowWinSpecial(event);
      return;
    }
    this.node.children.forEach((horse, i) => {
      const { x, y } = { x: horse.x, y: horse.y, ...AWAY[i] };
      horse.stop();
      horse.run(moveTo(1, x, y));
    });
    this.scheduleOnce(() => {
      this.node.destroyChildren();
      prizes.ShowWinSpecial(event);
    }, 1);
  }
}
