/*
 * Runs a maze game in which Maze works out on the grid where a swipe ends, and Runner then moves
 * the figure there. The player's cell is set to the stop at once, so the logic is ahead of the
 * picture until the slide arrives. On arrival the place is handed to the ghosts as their next
 * goal. Cells call back to let a ghost out, and spikes report a hit by event. Both kinds of death
 * go through `die`, but a ghost restarts the level while a spike offers a revival.
 */
import { call, distance, game, moveBy, type Node, type Prefab, register, type Vec2, wait } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { NodePoolMag } from '#script/control/NodePoolMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { hudOf } from '#script/view/base/Hud.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { offerRevive } from '#script/view/base/Lives.ts';
import { lock, unlock } from '#script/view/base/screenLock.ts';
import { type Direction, TouchDirectionControl } from '#script/view/base/touch/TouchDirectionControl.ts';
import { GuiScript } from './GuiScript.ts';
import { CELL, Maze, MazeCellType, type MazeMap } from './Maze.ts';
import { MazeCell } from './MazeCell.ts';
import { OutDiCi, STABBED } from './OutDiCi.ts';
import { OutGui, Side } from './OutGui.ts';
import { QiangBi } from './QiangBi.ts';
import { Runner } from './Runner.ts';

register({ GuiScript, OutDiCi, OutGui, QiangBi, Runner, TouchDirectionControl });

/**
 * Each name is both the field that holds the prefab and, after 'mi_', the key of its pool, so
 * renaming one means renaming all three.
 */
const PIECES = ['qiang', 'chu', 'gui', 'dici', 'kong'] as const;
type Piece = (typeof PIECES)[number];
/** All other cells are floor. */
const BLOCKS: Partial<Record<MazeCellType, Piece>> = {
  [MazeCellType.wall]: 'qiang',
  [MazeCellType.spike]: 'dici',
  [MazeCellType.spawn]: 'chu',
};
const GHOST_REACH = 25;

const take = (piece: Piece): Node => NodePoolMag.instance.getNode(`mi_${piece}`) as Node;
const sound = (name: string, bundle: string = GameResourcesPath.gamebase): void =>
  void MySoundMag.instance.playSound(`sound/${name}`, bundle);

/** A maze in which each swipe slides the player on until something blocks, past ghosts and spikes to the exit. */
export class Level158 extends LevelGameBase {
  override levelNum = 158;
  /** A wall, a ghost's cell, floor, a spike's cell and a ghost. */
  qiang!: Prefab;
  chu!: Prefab;
  kong!: Prefab;
  dici!: Prefab;
  gui!: Prefab;
  /** The exit's door, the player, the parents of cells and of ghosts, and what stays in the middle of the screen. */
  men!: Node;
  wo!: Node;
  mapNode!: Node;
  guiNode!: Node;
  cam!: Node;
  assets!: MazeMap;
  /** Seconds before a ghost steps out, and its speeds. */
  monsterWaitTime = 0.1;
  monsterInitSpeed = 5;
  monsterAddSpeed = 0.1;
  /**
   * A cap on the speed with all gains included. With the defaults 5 and 5 a ghost is at the cap
   * from the outset, so the gain of 0.1 shows only where the initial speed is lower: from 3, it
   * takes 20 places to reach 5.
   */
  monsterMaxSpeed = 5;

  override locksAtEnd = false;
  maze!: Maze;
  /** The cell in which the player is, or will be when the slide ends. */
  defMeIndex = 0;
  /** Nothing kills the player, who has just been revived. */
  IsWudi = false;
  /** The player is dead. */
  isOver = false;
  /** The player is on the way out. */
  private escapes = false;

  override onEnable(): void {
    super.onEnable();
    game.events.on(GameEventName.TOUCH_DIRECTION, this.touchCode, this);
    game.events.on(STABBED, this.onCiSi, this);
    game.events.on(GameEventName.BACK_LIFE, this.ResetGame, this);
    hudOf(this).hide('bg');
    hudOf(this).tintTitle(0xffffff);
  }
  override onDisable(): void {
    super.onDisable();
    // Drops all three listeners at once, since each was added with this level as its owner.
    game.events.offOwner(this);
  }

  override start(): void {
    super.start();
    const extra = GlobalData.gameCfg.gmData[GlobalData.curGameLevelId]?.extraData;
    // A speed of 0 counts as not given, and leaves the field's value in place.
    this.monsterInitSpeed = extra?.initSpeed || this.monsterInitSpeed;
    this.monsterMaxSpeed = extra?.maxSpeed || this.monsterMaxSpeed;
    for (const piece of PIECES) {
      NodePoolMag.instance.clearNode(`mi_${piece}`);
      NodePoolMag.instance.createNodeCount(`mi_${piece}`, 10, this[piece]);
    }
    this.maze = new Maze(this.assets);
    this.defMeIndex = this.maze.start;
    this.initMen();
  }

  override update(): void {
    // Without the check of `isOver`, a ghost still within reach would kill again on the next
    // frame.
    if (this.isOver || this.IsWudi || this.hasEnded) return;
    if (!this.guiNode.children.some((ghost) => distance(ghost, this.wo) <= GHOST_REACH)) return;
    this.die();
    this.restart();
  }
  /** After the slide's step, so that the player does not run ahead of the picture. */
  override lateUpdate(): void {
    this.cam.setPosition(this.wo.x, this.wo.y);
  }

  private initMen(): void {
    const { maze } = this;
    for (let cell = 0; cell < maze.map.heng * maze.map.lie; cell++) {
      const type = maze.ifItemType(cell);
      const { x, y } = maze.placeOf(cell);
      const node = take(BLOCKS[type] ?? 'kong').setPosition(x, y);
      // Index, player and callback are set before the node joins the map, because the cells' own
      // updates read them. Floor may have none of these components, hence the optional calls.
      // Start and exit are laid as floor too, with the player and the door placed over them.
      node.get(MazeCell)?.setIndex(cell);
      node.get(MazeCell)?.setRole(this.wo);
      node.get(OutGui)?.setOnCreateGui((at, side) => this.onCreateGui(at, side));
      if (type === MazeCellType.start) this.wo.setPosition(x, y);
      if (type === MazeCellType.exit) this.men.setPosition(x, y);
      this.mapNode.addChild(node);
    }
  }

  // ---- Slides

  private touchCode(_control: unknown, direction: Direction): void {
    if (this.isOver || this.escapes) return;
    // With 10 columns, a swipe right from cell 12 towards a wall at 17 gives stop 16, if nothing
    // blocks between. If the next cell blocks already, the stop is the same cell: no slide sound,
    // but the bump still plays.
    const { stop, escapes } = this.maze.slide(this.defMeIndex, direction);
    if (stop !== this.defMeIndex) sound('移动音效');
    this.defMeIndex = stop;
    this.escapes = escapes;
    // Held until the figure arrives. On the way out it is not released here, so no further swipe
    // comes between the exit and the win.
    lock(this);
    this.runner.slide({
      direction,
      escapes,
      stop: this.maze.placeOf(stop),
      arrived: () => {
        if (escapes) return;
        unlock(this);
        this.setGuiMuBiao(this.wo);
      },
      settled: () => {
        sound(escapes ? '笑声' : '撞墙');
        if (escapes) this.win(1);
      },
    });
  }
  private get runner(): Runner {
    return this.wo.need(Runner);
  }

  // ---- Ghosts

  private onCreateGui(cell: number, side: Side): void {
    const { x, y } = this.maze.placeOf(cell);
    const ghost = this.guiNode.addChild(take('gui').setPosition(x, y)).need(GuiScript);
    ghost.assign({ speed: this.monsterInitSpeed, addValue: this.monsterAddSpeed, maxSpeed: this.monsterMaxSpeed });
    // The ghost leaves its cell sideways, towards the player, and hunts after 0.4 s. Places are
    // noted for it even before that. If the player has died meanwhile it stays held, until the
    // revival lets all ghosts go.
    ghost.node.run(
      wait(this.monsterWaitTime),
      moveBy(0.3, side === Side.left ? -CELL : CELL, 0),
      call(() => ghost.startZui(!this.isOver)),
    );
  }
  private setGuiMuBiao(place: Vec2): void {
    for (const ghost of this.guiNode.all(GuiScript)) ghost.setGuiTag(place);
  }
  private letGhosts(chase: boolean): void {
    for (const ghost of this.guiNode.all(GuiScript)) ghost.startZui(chase);
  }
  protected override pausedWithClock(): (GuiScript | OutDiCi)[] {
    // Gathered anew at each call, because ghosts join during play.
    return [...this.guiNode.all(GuiScript), ...this.mapNode.all(OutDiCi)];
  }

  // ---- Death and revival

  private die(): void {
    this.isOver = true;
    this.runner.die();
    this.letGhosts(false);
    // The stopped slide will not reach `arrived`, which would otherwise release the lock.
    unlock(this);
    sound('死亡', GameResourcesPath.game);
  }
  private onCiSi(): void {
    if (this.isOver || this.IsWudi || this.hasEnded) return;
    this.die();
    offerRevive();
  }
  private ResetGame(): void {
    // Swipes count again at once, while the protection set just below keeps ghosts and spikes from
    // killing for 2 s.
    this.isOver = false;
    this.runner.revive();
    this.protect(true);
    this.scheduleOnce(() => {
      this.protect(false);
      // Death may have cut the slide short although `defMeIndex` already names its stop; going
      // through it again brings the figure to that cell.
      this.runner.slideAgain();
      this.letGhosts(true);
    }, 2);
  }
  private protect(on: boolean): void {
    this.IsWudi = on;
    this.wo.child('wudi').active = on;
  }
}
