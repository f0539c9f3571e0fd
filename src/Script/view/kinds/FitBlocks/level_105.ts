import { call, distance, type Node, scaleTo, type TouchEvent, type Vec2 } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { CHALKS } from '#script/view/base/chalks.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockForm } from '#script/view/base/LevelTimer.ts';
import { popUp, shakeHead } from '#script/view/base/moves.ts';
import { Speech } from '#script/view/base/Speech.ts';
import { placesOf, type WordBlocks } from './WordBlocks.ts';

/** A block in the tray is so much smaller than on the board. */
export const IN_TRAY = 0.5;
/** How near its place a block must be let go, as a part of a cell. */
const NEAR = 0.385;

/** Blocks take the first colours from the end, and words from the second on. */
export const COLORS = [...CHALKS, 0xa096c4, 0xd4bf45, 0x728fb5, 0xa77145, 0x7a949a];
const FREE = 0xffffff;
const PRINTED = 0x969696;
const PREVIEW = 0x7f7f7f;

/** A place on the board, with the character printed there or the cell of a block that lies on it. */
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
const letter = ({ node, cover }: Place): string => cover?.name ?? node.name;

/** A board of words with gaps, and blocks of characters that fit into them. */
export class level_105 extends LevelGameBase {
  override clock: ClockForm = { unit: '', rescue: 'one' };

  levelData!: WordBlocks;
  /** The board. Its children are the places, row by row, each with a "Bg" and named by the character that is printed there. */
  Layout!: Node;
  /** The tray. Its children are the blocks, and theirs the cells, each with a "Bg" and named by its character. */
  ChooseNodeList!: Node;
  /** Whoever has something to say about each word. */
  reader!: Node;
  speakItem!: Node;
  /** Comes to light in the empty tray. */
  ending!: Node;

  private places!: Place[];
  private words!: { word: string; places: Place[] }[];
  private complete = 0;
  private held: Block | null = null;
  /** Where the held block would come to lie. */
  private fit: Place[] = [];
  private lines!: Speech;

  override onLoad(): void {
    super.onLoad();
    const { answer, board } = this.levelData;
    const columns = board[0]?.length ?? 0;
    this.lines = new Speech(this.voice, this.node, this.speakItem, null, 18);
    this.places = this.Layout.children.map((node) => ({ node, cover: null, done: false }));
    this.words = Object.keys(answer).map((word) => ({
      word,
      places: placesOf(this.levelData, word).map(([row, column]) => this.places[row * columns + column] as Place),
    }));
    for (const [i, node] of this.ChooseNodeList.children.entries()) this.addBlock(node, COLORS[13 - i] as number);
    for (const { node } of this.places) node.child('Bg').color = node.name ? PRINTED : FREE;
    this.scheduleOnce(() => {
      if (!this.complete) this.remark(this.levelData.greeting);
    }, 0.8);
  }
  private addBlock(node: Node, color: number): void {
    const block: Block = { node, home: { x: node.x, y: node.y }, on: [] };
    for (const cell of node.children) {
      cell.child('Bg').color = color;
      cell
        .on('touchstart', () => this.take(block), this)
        .on('touchmove', this.drag, this)
        .on('touchend', this.drop, this)
        .on('touchcancel', this.drop, this);
    }
  }

  private take(block: Block): void {
    if (block.on.some(({ done }) => done)) return;
    this.timer.begin();
    play('选中音效');
    this.held = block;
    for (const place of block.on) place.cover = null;
    block.on = [];
    block.node.setScale(1).siblingIndex = -1;
  }
  private drag({ touch }: TouchEvent): void {
    const node = this.held?.node;
    if (!node) return;
    const { x, y } = this.ChooseNodeList.toLocal(touch);
    node.setPosition(x, y);
    this.clearPreview();
    const places = node.children.map((cell) => this.placeUnder(cell));
    this.fit = places.every((place) => place !== undefined) ? places : [];
    for (const place of this.fit) place.node.child('Bg').color = PREVIEW;
  }
  private placeUnder(cell: Node): Place | undefined {
    const at = cell.toWorld();
    return this.places.find((place) => !letter(place) && distance(place.node.toWorld(), at) < place.node.width * NEAR);
  }
  private clearPreview(): void {
    for (const { node } of this.fit) node.child('Bg').color = FREE;
    this.fit = [];
  }

  private drop(): void {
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
    const { x, y } = this.ChooseNodeList.toLocal(first.node.toWorld());
    block.node.setPosition(x, y);
    block.on = places;
    places.forEach((place, i) => void (place.cover = block.node.children[i] as Node));
    for (const { word, places: ofWord } of this.words)
      if (ofWord.some(({ done }) => !done) && ofWord.map(letter).join('') === word) this.finish(word, ofWord);
  }

  private finish(word: string, places: readonly Place[]): void {
    const color = COLORS[++this.complete] as number;
    play('成功');
    places.forEach((place, i) => {
      place.done = true;
      for (const node of [place.node, place.cover]) if (node) pop(node, 0.1 * i, color);
    });
    const seconds = this.remark(this.levelData.answer[word] as string);
    if (this.complete < this.words.length) return;
    popUp(this.ending);
    this.win(seconds + 1);
  }
  /** Tells how long it takes. */
  private remark(line: string): number {
    const seconds = this.voice.seconds(line);
    this.lines.quiet();
    this.lines.say(this.reader, line, seconds + 0.6);
    return seconds;
  }
}

const play = (sound: string): void => MySoundMag.instance.playSound(`sound/${sound}`, GameResourcesPath.gamebase);

/** Swells for so long and takes the colour. */
function pop(cell: Node, seconds: number, color: number): void {
  const settle = (): void => {
    cell.setScale(1);
    cell.child('Bg').color = color;
  };
  cell.run(scaleTo(seconds, 1.2), call(settle));
}
