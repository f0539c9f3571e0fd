import type { Node, Skeleton } from '#engine';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import {
  type DebtLevelData,
  type Line,
  linesOf,
  type PriceEntry,
  type SceneEntry,
  type SoundTimeTable,
} from './DebtLevelData.ts';
import { Dialogue, type TalkOptions } from './Dialogue.ts';

/** What a line takes whose length the data do not tell. */
const USUAL_LINE = 2;

/** A level may begin and end without a word. */
const SILENT = ['开场', '成功', '失败'];

/** A picture whose people talk. What they say stands under a name in the level's data file. */
export class TalkingPicture extends FindPicture {
  levelJsonData: DebtLevelData | null = null;
  /** Entries that the level has whatever its data file holds. */
  scripted: readonly PriceEntry[] = [];
  /** Those who can speak. The first one says what nobody else is named for. */
  dragonBoneArray: Skeleton[] = [];
  /** The bubble to copy, and where the copies stand. */
  speakItem!: Node;
  speeches!: Node;

  /** The list of the data file that it reads. */
  list: 'priceData' | 'itemData' = 'priceData';
  /** The entry that is said first, and after how many seconds. */
  opening = { entry: '开场', after: 1 };
  talk: TalkOptions = {};

  /** The entries by name, and the rest of the data file. */
  priceDataMap: Record<string, PriceEntry> = {};
  soundTime: SoundTimeTable = {};
  gameData: readonly SceneEntry[] = [];
  protected dialogue!: Dialogue;

  override onLoad(): void {
    super.onLoad();
    const { soundTime = {}, gameData = [], [this.list]: entries = [] } = this.levelJsonData ?? {};
    for (const entry of [...entries, ...this.scripted]) this.priceDataMap[entry.name] = entry;
    this.soundTime = soundTime;
    this.gameData = gameData;
    this.dialogue = new Dialogue(this, this.talk);
    this.eventNode.on('shift', this.dialogue.speech.follow, this.dialogue.speech);
  }
  override start(): void {
    super.start();
    this.scheduleOnce(() => this.say(this.opening.entry), this.opening.after);
  }

  /** Says the entry of that name. */
  say(name: string): void {
    const entry = this.priceDataMap[name];
    if (entry) this.SayForData(entry);
    else if (!SILENT.includes(name)) console.error(`nobody has written what is said as "${name}"`);
  }
  /** Says the lines of an entry, each when the bubble before it is gone. */
  SayForData(entry: PriceEntry, voiced = true): void {
    this.converse(linesOf(entry), voiced);
  }
  /** Puts a line into somebody's bubble, and lets him talk. Every line passes through here. */
  ShowQiPaoKuang(who: string, text: string, voiced = true): void {
    this.dialogue.show(this.speaker(who), text, this.lengthOf(text), voiced);
  }
  /** How many seconds a line takes. */
  lengthOf(text = ''): number {
    const seconds = this.soundTime[text];
    return typeof seconds === 'number' ? seconds : USUAL_LINE;
  }
  private converse([line, ...rest]: readonly Line[], voiced: boolean): void {
    if (!line) return;
    const { who, text } = line;
    this.ShowQiPaoKuang(who, text, voiced);
    if (rest.length) this.dialogue.follow(this.speaker(who), this.lengthOf(text), () => this.converse(rest, voiced));
  }
  private speaker(name: string): Node {
    const dolls = this.dragonBoneArray;
    return (dolls.find(({ node }) => node.name === name) ?? dolls[0])?.node ?? this.showImg;
  }
}
