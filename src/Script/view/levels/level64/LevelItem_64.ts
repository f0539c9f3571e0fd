/*
 * Moves one tile of the dodging game and tells the level when it touches the player. StartSet has
 * to run after the tile is put into the field, because it measures the parent; until then update
 * does nothing. It places the tile according to its kind and then dresses it, and from there on
 * each frame moves it and tests it against the player's box. Tile and player need the same parent,
 * since their coordinates are subtracted directly.
 */
import { Component, distance, game, type Label, type Node, Sprite, type Vec2, within } from '#engine';
import { colours, riders, ZiMoveType } from './data.ts';

/** What a tile needs of its level. */
export interface Dodged {
  /** Nothing moves, and nothing hits. */
  readonly IsGameOver: boolean;
  /**
   * May come on several frames in a row: it is called as long as the touch lasts and IsGameOver is
   * false.
   */
  HitDie(): void;
  ShowImg(name: string, sprite: Sprite): void;
}

/** Design units a second; the windmill turns in radians. */
const SPEED = { flying: 250, chasing: 100, turning: 5, widening: 50 };
/** No fire breaks out nearer to the player. */
const FIRE_GAP = 80;
/** Where those who cross the field come from, and where they are gone. */
const CROSSING = { from: 500, to: 350 };

/** How far from the middle of the field anything may go. */
export const boundsOf = (field: Node): Vec2 => ({ x: field.width / 2 - 20, y: field.height / 2 - 20 });

const eitherSide = (): number => (game.random() < 0.5 ? 1 : -1);
const upTo = (bound: number): number => (game.random() * 2 - 1) * bound;

/** A tile that is after the player. */
export class LevelItem_64 extends Component {
  ziLabel!: Label;

  private target!: Node;
  private level: Dodged | null = null;
  private selfMoveType: ZiMoveType = ZiMoveType.原地火;
  private bounds!: Vec2;
  /**
   * Has length 1 once aimed, so that speed times dt is the distance covered; it is zero if the
   * tile was aimed from the very spot of its target.
   */
  private moveDir: Vec2 = { x: 0, y: 0 };
  private angle = 0;
  private radius = 15;
  /** Seconds since a fire was smallest. */
  private delateNum = 0;

  /** Puts it where its kind begins, and gives it its look. */
  StartSet(target: Node, level: Dodged, character: string, kind: ZiMoveType): void {
    this.target = target;
    this.level = level;
    this.selfMoveType = kind;
    this.bounds = boundsOf(this.node.parent as Node);
    if (kind === ZiMoveType.原地火) this.breakOut();
    else if (kind === ZiMoveType.大风车) this.node.setPosition(0, 0);
    else if (kind === ZiMoveType.弹幕) this.enterRow();
    else this.enterAtEdge();
    // Comes last because a rider is mirrored by moveDir, which the placing has just set.
    this.dress(character, level);
  }
  private breakOut(): void {
    // The limit keeps the search from running on for ever; after 100 draws too near the player,
    // the last one stands.
    for (let draws = 0; draws < 100; draws++) {
      this.node.setPosition(upTo(this.bounds.x), upTo(this.bounds.y));
      if (distance(this.node, this.target) >= FIRE_GAP) return;
    }
  }
  private enterRow(): void {
    const side = eitherSide();
    // Sets x alone; the row, which is y, stays as the tile was given it.
    this.node.x = side * CROSSING.from;
    this.moveDir = { x: -side, y: 0 };
  }
  private enterAtEdge(): void {
    const { x, y } = this.bounds;
    // One coordinate is fixed to a wall and the other is free, so the tile starts somewhere on the
    // border.
    if (game.random() < 0.5) this.node.setPosition(eitherSide() * x, upTo(y));
    else this.node.setPosition(upTo(x), eitherSide() * y);
    this.aim();
  }
  private aim(): void {
    const { node, target } = this;
    // The 1 stands in for a distance of zero, which would otherwise make the direction NaN.
    const far = distance(node, target) || 1;
    this.moveDir = { x: (target.x - node.x) / far, y: (target.y - node.y) / far };
  }

  private dress(character: string, level: Dodged): void {
    // Relies on the order of the children of ziItem in prefab.ts.
    const [picture, flame, plate] = this.node.children as [Node, Node, Node];
    const rides = riders.all.includes(character);
    this.node.name = character;
    this.ziLabel.text = rides ? '' : character;
    picture.active = rides;
    plate.active = !rides;
    flame.active = this.selfMoveType === ZiMoveType.原地火;
    for (const [characters, colour] of Object.entries(colours))
      if (characters.includes(character)) plate.color = colour;
    if (!rides) return;
    level.ShowImg(`2/${character}`, picture.need(Sprite));
    // Riders are drawn facing left, so one who moves right is mirrored. For the backward one the
    // test is reversed, which makes his horse run tail first, as question 4 asks.
    const mirrored = character === riders.backwards ? this.moveDir.x < 0 : this.moveDir.x > 0;
    picture.scaleX = mirrored ? -1 : 1;
  }

  override update(dt: number): void {
    const { level, node } = this;
    if (!level || level.IsGameOver) return;
    this.move(dt);
    // The move may have destroyed a tile that has crossed the field, hence isValid.
    if (node.isValid && within(node, this.target.parentBox())) level.HitDie();
  }
  private move(dt: number): void {
    switch (this.selfMoveType) {
      case ZiMoveType.原地火:
        this.flicker(dt);
        break;
      case ZiMoveType.弹射:
        // Fly before the check: a bouncer starts exactly on a wall, and a check before its first
        // step would turn it outwards.
        this.fly(SPEED.flying * dt);
        this.CheckInRect();
        break;
      case ZiMoveType.追逐:
        // Aims anew each frame, while a bouncer keeps the aim it entered with.
        this.aim();
        this.fly(SPEED.chasing * dt);
        break;
      case ZiMoveType.大风车:
        this.angle += SPEED.turning * dt;
        this.radius += SPEED.widening * dt;
        this.node.setPosition(Math.cos(this.angle) * this.radius, Math.sin(this.angle) * this.radius);
        break;
      case ZiMoveType.弹幕:
        this.fly(SPEED.flying * dt);
        // The product counts progress in the direction of travel for both sides: it runs from -500
        // to 350, a way of 850, or 3.4 seconds at 250.
        if (this.node.x * this.moveDir.x >= CROSSING.to) this.node.destroy();
    }
  }
  private fly(far: number): void {
    this.node.setPosition(this.node.x + this.moveDir.x * far, this.node.y + this.moveDir.y * far);
  }
  /** Grows for a second and shrinks for a second. */
  private flicker(dt: number): void {
    this.delateNum = (this.delateNum + dt) % 2;
    // Rises from 0 to 1 and falls back: at 0.5 seconds it is 0.5 and the scale 1.15 by 1.3, at 1
    // second 1.3 by 1.6.
    const grown = 1 - Math.abs(this.delateNum - 1);
    this.node.setScale(1 + 0.3 * grown, 1 + 0.6 * grown);
  }
  /** Bounces off a wall. */
  private CheckInRect(): void {
    const { node, bounds } = this;
    // Takes one axis a frame, x first; in a corner y has its turn on the next.
    const axis = (['x', 'y'] as const).find((axis) => Math.abs(node[axis]) >= bounds[axis]);
    if (!axis) return;
    this.moveDir[axis] *= -1;
    // Set 5 inside the wall so that the next check does not turn it back again. With a bound of
    // 318, a tile at 319 goes to 313.
    node[axis] = Math.sign(node[axis]) * (bounds[axis] - 5);
  }
}
