import { call, distance, Label, type Node, scaleTo, type TouchEvent, type Vec2 } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import type { Commentator } from '#script/view/base/Commentator.ts';
import { CHALKS, colorHex2Rgb } from '#script/view/base/chalks.ts';
import { followFinger } from '#script/view/base/followFinger.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { popUp, shakeHead } from '#script/view/base/moves.ts';
import { IN_TRAY } from './tray.ts';
import { placeName } from './WordBlocks.ts';

/** How near its place a block must be let go, as a part of a cell. */
const NEAR = 27 / 70;

/** Blocks take the first colours from the end, and words from the second on. */
export const COLORS = [...CHALKS, 'a096c4', 'd4bf45', '728fb5', 'a77145', '7a949a'];
const FREE = 0xffffff;
const PRINTED = 0x969696;
const PREVIEW = 0x7f7f7f;

/** A place on the board, with the cell of a block if one lies on it. */
interface Place {
  node: Node;
  cover: Node | null;
  /** Part of a complete word: what lies here stays. */
  done: boolean;
}
interface Block {
  node: Node;
  home: Vec2;
  /** The places that it lies on, in the order of its cells. */
  on: Place[];
}
interface Word {
  word: string;
  places: Place[];
}
/** The character that lies or is printed on a place. */
const letter = ({ node, cover }: Place): string => (cover ?? node).find('Label')?.need(Label).text ?? '';

/** A board of words with gaps, and blocks of characters that fit into them. */
export abstract class FitBlocks extends LevelGameBase {
  override levelNum = 1;
  override clock: ClockOptions = { unit: '', pulse: 'swells', rescue: 'one' };
  override locksAtEnd = false;

  /** The board. Its children are the places, row by row and so many in a row, each with a "Bg". */
  Layout!: Node;
  HorizontalNum = 5;
  /** The tray. Its children are the blocks, and theirs the cells "di", each with "Bg" and "Label". */
  ChooseNodeList!: Node;
  /** Comes to light in the empty tray. */
  ending: Node | null = null;
  /** Has a word for each word. */
  commentator: Commentator | null = null;

  private places!: Place[];
  /** Those that are not complete yet, and how many are. */
  protected open!: Word[];
  private complete = 0;
  private held: Block | null = null;
  /** Where the held block would come to lie. */
  private fit: Place[] = [];

  override onLoad(): void {
    super.onLoad();
    const columns = this.HorizontalNum;
    this.places = this.Layout.children.map((node, i) => {
      node.name = placeName(Math.floor(i / columns) + 1, (i % columns) + 1);
      return { node, cover: null, done: false };
    });
    const named = (name: string) => this.places.find(({ node }) => node.name === name) as Place;
    this.open = Object.entries(this.MakeMap()).map(([word, names]) => ({ word, places: names.map(named) }));
    for (const { node } of this.places) if (node.find('Label')) node.child('Bg').color = PRINTED;
    this.ChooseNodeList.children.forEach((node, i) => void this.offer(node, colorHex2Rgb(COLORS[13 - i])));
  }

  override start(): void {
    super.start();
    this.blankClock();
  }

  /** Has the printed characters on the board and the blocks in the tray, and gives the places of each word by name. */
  protected abstract MakeMap(): Readonly<Record<string, readonly string[]>>;
  /** These words are complete, by one block. Gives the seconds that the end would wait for them. */
  protected abstract announce(words: readonly string[]): number;

  private offer(node: Node, color: number): void {
    const block: Block = { node, home: { x: node.x, y: node.y }, on: [] };
    for (const cell of node.children) {
      cell.child('Bg').color = color;
      followFinger(cell, this, {
        down: () => this.OnClickitem(block),
        move: this.OnMoveTouchNode,
        up: this.OnCancelTouchNode,
      });
    }
  }

  private OnClickitem(block: Block): void {
    if (block.on.some(({ done }) => done)) return;
    this.gameStartFlag = true;
    this.held = block;
    for (const place of block.on) place.cover = null;
    block.on = [];
    block.node.setScale(1).siblingIndex = -1;
  }
  private OnMoveTouchNode({ touch }: TouchEvent): void {
    const node = this.held?.node;
    if (!node) return;
    node.setWorldPosition(touch);
    this.clearPreview();
    const places = node.children.map((cell) => this.checkPosFunc(cell.toWorld()));
    this.fit = places.every((place) => place !== undefined) ? places : [];
    for (const place of this.fit) place.node.child('Bg').color = PREVIEW;
  }
  /** The free place of which a point of the screen is near the middle. */
  private checkPosFunc(at: Vec2): Place | undefined {
    return this.places.find((place) => !letter(place) && distance(place.node.toWorld(), at) <= place.node.width * NEAR);
  }
  private clearPreview(): void {
    for (const { node } of this.fit) node.child('Bg').color = FREE;
    this.fit = [];
  }

  private OnCancelTouchNode(): void {
    const block = this.held;
    if (!block) return;
    const { fit } = this;
    this.held = null;
    this.clearPreview();
    if (fit.length) this.layDown(block, fit);
    else block.node.setPosition(block.home.x, block.home.y).setScale(IN_TRAY).run(shakeHead());
  }
  private layDown(block: Block, places: Place[]): void {
    const [first] = places as [Place];
    block.node.setWorldPosition(first.node.toWorld());
    block.on = places;
    places.forEach((place, i) => void (place.cover = block.node.children[i] as Node));
    this.getFrameNodeList(places);
  }

  /** Looks at the words on which a block was laid down. */
  private getFrameNodeList(covered: readonly Place[]): void {
    const touched = new Set(covered.flatMap((place) => this.open.filter((word) => word.places.includes(place))));
    const words = [...touched].filter((word) => this.getFrameNode(word));
    if (!words.length) return;
    this.open = this.open.filter((word) => !words.includes(word));
    const seconds = this.announce(words.map(({ word }) => word));
    if (this.open.length) return;
    if (this.ending) popUp(this.ending);
    this.win(seconds + 1);
  }
  /** Is this word complete now? Then it takes its colour, and stays. */
  private getFrameNode({ word, places }: Word): boolean {
    if (places.map(letter).join('') !== word) return false;
    const color = colorHex2Rgb(COLORS[++this.complete]);
    MySoundMag.instance.playSound('sound/成功', GameResourcesPath.gamebase);
    places.forEach((place, i) => {
      place.done = true;
      if (place.cover) place.cover.child('Bg').color = color;
      for (const node of [place.node, place.cover]) if (node) pop(node, 0.1 * i, color);
    });
    return true;
  }
}

/** Swells for so long and takes the colour. */
function pop(cell: Node, seconds: number, color: number): void {
  const settle = (): void => {
    cell.setScale(1);
    cell.child('Bg').color = color;
  };
  cell.run(scaleTo(seconds, 1.2), call(settle));
}
