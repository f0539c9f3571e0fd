import { game, type Node, register, type TouchEvent, type Vec2 } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { CHALKS } from '#script/view/base/chalks.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockForm } from '#script/view/base/LevelTimer.ts';
import { popUp } from '#script/view/base/moves.ts';
import { Announcer } from './Announcer.ts';
import type { IdiomGridData } from './IdiomGridData.ts';
import { LinkGameItem } from './LinkGameItem.ts';

register({ Announcer, LinkGameItem });

/** A grid of characters: the finger spells words in it, from each cell to one beside, above or below it. */
export class LinkGame extends LevelGameBase {
  override clock: ClockForm = {
    seconds: 999 + 90 * GlobalData.llk_videoCount,
    unit: '',
    videos: 'one',
    rescue: 'several',
  };

  levelData!: IdiomGridData;
  /** Its children are the cells, row by row. */
  layout!: Node;
  /** Holds what comes to light with a word, named by it. */
  sights!: Node;
  /** Where there is one, only the word that it says counts. */
  announcer: Announcer | null = null;

  private cells!: LinkGameItem[];
  /** A colour for each word that is still to be found. */
  private readonly colors: number[] = [];
  private color = 0;
  private path: LinkGameItem[] = [];
  private found = 0;

  override onLoad(): void {
    super.onLoad();
    this.cells = this.layout.all(LinkGameItem);
    this.colors.push(...this.levelData.chengyu.map((_, i) => CHALKS[i % CHALKS.length] as number));
    this.layout
      .on('touchstart', this.begin, this)
      .on('touchmove', this.move, this)
      .on('touchend', this.end, this)
      .on('touchcancel', this.end, this);
    if (this.announcer) this.announcer.say = () => this.voice.play(this.announced);
  }

  private begin({ touch }: TouchEvent): void {
    this.timer.begin();
    this.color = this.colors[Math.floor(game.random() * this.colors.length)] as number;
    this.pass(touch);
  }
  private move({ touch }: TouchEvent): void {
    this.pass(touch);
  }
  /** The finger is over a cell: the word grows by it, or loses its last one when this is the one before. */
  private pass(finger: Vec2): void {
    const cell = this.cells.find(({ isLock, node }) => !isLock && node.contains(finger));
    const last = this.path.at(-1);
    if (!cell || (last && !this.areNeighbours(cell, last))) return;
    if (cell === this.path.at(-2)) this.path.pop()?.deselect();
    if (cell.selected) return;
    cell.select(this.color);
    this.path.push(cell);
    play('sound/选中音效');
  }
  private areNeighbours(a: LinkGameItem, b: LinkGameItem): boolean {
    const columns = this.levelData.shuzi[0]?.length ?? 1;
    const [i, j] = [this.cells.indexOf(a), this.cells.indexOf(b)];
    const rows = Math.abs(Math.floor(i / columns) - Math.floor(j / columns));
    return rows + Math.abs((i % columns) - (j % columns)) === 1;
  }

  private end(): void {
    const { path } = this;
    const word = path.map(({ character }) => character).join('');
    this.path = [];
    if (!word) return;
    const isWord = this.levelData.chengyu.includes(word);
    if (isWord && (!this.announcer || word === this.announced)) {
      this.find(word, path);
      return;
    }
    for (const cell of path) cell.refuse();
    if (isWord) this.announcer?.refuse();
    else {
      play('sound/错误');
      this.timer.punish();
    }
  }

  private find(word: string, path: readonly LinkGameItem[]): void {
    for (const cell of path) cell.isLock = true;
    this.colors.splice(this.colors.indexOf(this.color), 1);
    this.found++;
    play('sound/成功');
    popUp(this.sights.child(word));
    const seconds = this.announcer ? 0 : this.voice.play(word);
    this.announcer?.rest();
    if (this.colors.length) return;
    this.announcer?.retire();
    this.win(Math.max(2, seconds));
  }

  private get announced(): string {
    return this.levelData.chengyu[this.found] ?? '';
  }
}

const play = (sound: string): void => MySoundMag.instance.playSound(sound, GameResourcesPath.gamebase);
