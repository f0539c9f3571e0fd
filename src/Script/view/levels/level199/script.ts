/*
 * Runs a quiz of five rounds. A tap on an asker takes a question and shows it in a close-up, then
 * the contestants answer, one by one or together, with remarks in between, and a vote ends the
 * round. NowGameData marks the open round, PlayerList those who still owe an answer, and called
 * those who may be tapped. Speeches run through Voices with a callback, and the chain comes back
 * to goOn, which decides between the next answer and the vote.
 */
import { game, Label, moveTo, type Node, type Prefab } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { lock, unlock } from '#script/view/base/screenLock.ts';
import {
  FAKE,
  FOLDERS,
  HEAD_COUNT,
  type Identity,
  MY_SHARE,
  POINTED,
  PRINCESS,
  type QuestionRow,
  REAL,
} from './data.ts';
import { type BubblePlace, Voices } from './Voices.ts';

const VOTES = 5;

interface Contestant {
  node: Node;
  is: Identity;
  bubble: BubblePlace;
  votes: number;
}

/** Two Monkey Kings answer five questions. After each the player lights a lamp for the one he believes. */
export class Level_199 extends LevelGameBase {
  override levelNum = 9;
  override locksAtEnd = false;

  levelData!: readonly QuestionRow[];
  SoundTimeData!: Record<string, number>;
  /** A button for each who asks, with "Label", "RoleImg" and "ClickNum". */
  RoleList!: Node;
  /** The close-ups of who asks and of who joins in. */
  ShowRole1!: Node;
  ShowRole2!: Node;
  /** The two, each with the lamps "Light" and the sign "问他". */
  Player1!: Node;
  Player2!: Node;
  MessageBox!: Prefab;
  ChooseView!: Node;
  GameFail!: Node;
  GameTips!: Node;
  /** How many questions are left. */
  NumLabel!: Label;
  /** Lengthens the front table on wide screens. */
  ZhuoZi1!: Node;

  /**
   * Filled in start; index 0 is Player1 and belongs to Choose1. PlayerList can be this same array,
   * so it is replaced with a filtered copy and not changed in place.
   */
  contestants: Contestant[] = [];
  /** The questions that have not been asked, and the one that is open until its vote. */
  GameData: QuestionRow[] = [];
  NowGameData: QuestionRow | null = null;
  /** Those who owe it an answer, and those who may give it now: nobody, while somebody speaks. */
  private PlayerList: Contestant[] = [];
  private called: Contestant[] = [];
  private voices!: Voices;

  /**
   * RoleList has to hold a button for each asker, in the order of first appearance. The label is
   * written before countQuestions, which finds the button by that text.
   */
  override onLoad(): void {
    super.onLoad();
    this.GameData = [...this.levelData];
    this.voices = new Voices(this, this.MessageBox, this.SoundTimeData);
    [...new Set(this.GameData.map(({ 人物 }) => 人物))].forEach((role, i) => {
      const button = this.RoleList.children[i] as Node;
      button.child('Label').need(Label).text = role;
      button.on('touchend', () => this.onTouchRole(role), this);
      this.countQuestions(role);
    });
  }
  override start(): void {
    super.start();
    const isLeft = 100 * game.random() > 50;
    this.contestants = [
      { node: this.Player1, is: isLeft ? REAL : FAKE, bubble: [70, 380, 0.7], votes: 0 },
      { node: this.Player2, is: isLeft ? FAKE : REAL, bubble: [20, 380, 0.7, -1], votes: 0 },
    ];
    this.contestants.forEach((who, i) => {
      who.node.on('touchend', () => this.onTouchPlayer(who), this);
      this.ChooseView.child(`Choose${i + 1}`).on('touchend', () => this.onTouchChoose(who), this);
    });
    const { width, height } = this.world.root;
    // Compares with a ratio of about 0.562: a 3 by 4 screen shows the long table, a 9 by 20 screen
    // does not.
    this.ZhuoZi1.active = width / height > 750 / 1334;
  }
  /** The button of the rules. */
  OnClose(): void {
    this.GameTips.active = false;
  }
  /** The button of the fail view. */
  OnRestartBtn(): void {
    game.events.emit(GameEventName.GAME_RESET_DEL);
  }

  // ---- A question

  private onTouchRole(role: string): void {
    // Takes the first one left, so the questions of a role come in the order of the data.
    const question = this.GameData.find(({ 人物 }) => 人物 === role);
    if (!question || this.NowGameData || this.hasEnded) return;
    this.NowGameData = question;
    this.GameData = this.GameData.filter((other) => other !== question);
    this.PlayerList = this.contestants;
    this.countQuestions(role);
    // Already counts the question just taken: with no votes yet the label says 4/5.
    this.NumLabel.text = `提问次数${VOTES - this.votes - 1}/${VOTES}`;
    this.closeUp(this.ShowRole1, role, question.问题, () => {
      if (question.问题 === HEAD_COUNT) this.answerTogether(question);
      else if (question.问题互动人物)
        this.closeUp(this.ShowRole2, question.问题互动人物, question.问题互动对话, () => this.goOn());
      else this.goOn();
    });
  }
  private countQuestions(role: string): void {
    const left = this.GameData.filter(({ 人物 }) => 人物 === role).length;
    const button = this.GetRoleNode(role);
    button.child('ClickNum').need(Label).text = String(left);
    button.opacity = left ? 255 : 110;
  }
  private GetRoleNode(role: string): Node {
    return this.RoleList.children.find((button) => button.child('Label').need(Label).text === role) as Node;
  }
  private closeUp(panel: Node, role: string, line: string, then: () => void): void {
    const { y } = this.node.child(role === PRINCESS ? '人物显示2' : '人物显示1');
    this.voices.closeUp(panel, this.GetRoleNode(role), y, line, then, POINTED.includes(line) ? 1 : 0);
  }

  // ---- Its answers

  /** Nobody speaks any more: those who owe an answer may be tapped, or else it is time to vote. */
  private goOn(): void {
    // Two owe an answer at first, then one, then none, and only the empty list leads on to the
    // vote.
    this.called = this.PlayerList;
    for (const { node } of this.called) node.child('问他').active = true;
    if (this.called.length) return;
    this.ChooseView.active = true;
    unlock(this);
  }
  private onTouchPlayer(who: Contestant): void {
    const question = this.NowGameData;
    if (!question || !this.called.includes(who)) return;
    // Cleared before the speech starts, so a second tap on either contestant does nothing until
    // goOn.
    this.called = [];
    for (const { node } of this.contestants) node.child('问他').active = false;
    const [role, reaction] = [question[`${who.is}互动人物`], question[`${who.is}互动对话`]];
    const reacted = (): void => (reaction === MY_SHARE ? this.companionsBeg() : this.goOn());
    // The remark waits for the answer to end, and MY_SHARE brings in the companions before goOn.
    this.answer(who, question, () => (role ? this.closeUp(this.ShowRole2, role, reaction, reacted) : this.goOn()));
  }
  private answer(who: Contestant, question: QuestionRow, then = (): void => {}): void {
    this.PlayerList = this.PlayerList.filter((other) => other !== who);
    this.voices.say(who.node, FOLDERS[who.is], question[`${who.is}回答`], who.bubble, then);
  }
  private answerTogether(question: QuestionRow): void {
    const [first, second] = this.contestants as [Contestant, Contestant];
    lock(this);
    this.answer(first, question);
    // Only the second speech carries the round on; the first ends with an empty callback.
    // PlayerList is empty by then, so companionsLeave leads straight to the vote.
    this.answer(second, question, () => {
      this.popIn('沙僧', '那我勒', 0.5);
      this.scheduleOnce(() => this.companionsLeave(), 2.75);
    });
  }

  private companionsBeg(): void {
    this.popIn('八戒', '那我呢', 0);
    this.popIn('沙僧', '那我勒', 1);
    // Two seconds after the last line starts: 1 + 0.25 + 2. In answerTogether the same sum is 0.5
    // + 0.25 + 2 = 2.75.
    this.scheduleOnce(() => this.companionsLeave(), 3.25);
  }
  private popIn(name: string, line: string, after: number): void {
    // The three suffixes give the companion itself, its hidden place and its shown place.
    const [who, from, to] = ['', '隐藏', '显示'].map((marker) => this.node.child(name + marker)) as [Node, Node, Node];
    who.setPosition(from.x, from.y);
    const come = (): void => {
      who.active = true;
      who.run(moveTo(0.25, to.x, to.y));
    };
    this.timeline([
      [after, come],
      [after + 0.25, () => this.PlaySound(`${name}/${line}`)],
    ]);
  }
  private companionsLeave(): void {
    for (const name of ['八戒', '沙僧']) this.node.child(name).active = false;
    this.goOn();
  }

  // ---- Its vote

  private get votes(): number {
    return this.contestants.reduce((sum, { votes }) => sum + votes, 0);
  }
  private onTouchChoose(who: Contestant): void {
    if (!this.ChooseView.active) return;
    this.PlaySound('拍灯');
    // votes++ yields the old count as the index, so a first vote lights lamp 0. Five votes in all
    // need no more than the five lamps.
    (who.node.child('Light').children[who.votes++] as Node).child('亮灯').active = true;
    this.ChooseView.active = false;
    // Frees onTouchRole for the next question.
    this.NowGameData = null;
    if (this.votes < VOTES) return;
    // More than 2.5, so three of the five votes for the real one win.
    if (this.contestants.some(({ is, votes }) => is === REAL && votes > VOTES / 2)) this.win(2);
    else this.endLevel(1, () => (this.GameFail.active = true));
  }
}
