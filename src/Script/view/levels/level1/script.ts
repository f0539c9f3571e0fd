import {
  call,
  distance,
  fadeTo,
  forever,
  game,
  Label,
  moveTo,
  type Node,
  Skeleton,
  scaleTo,
  sequence,
  type TouchEvent,
  wait,
} from '#engine';
import { shuffled } from '#script/common/shuffled.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { popUp } from '#script/view/base/moves.ts';
import { showVerdict } from '#script/view/base/verdict.ts';
import type { SpokenRiddleData } from './data.ts';

const BUNDLE = 'level1';
/** A character must be let go nearer than this to the middle of the stage. */
const NEAR = 200;
/** Seconds of silence before a riddle is said again, and those that the parade takes. */
const BREATH = 1.5;
const PARADE = 2;
/** The tick keeps clear of the answer that is being shown. */
const BELOW = -300;

const pulse = () => sequence(scaleTo(0.2, 4), scaleTo(0.2, 3));

/** Riddles at the lantern fair: 口 tells what he has been up to, and the player brings the character that he has become. */
export class level1 extends LevelGameBase {
  /** The running level. */
  static Instance: level1;

  levelData!: SpokenRiddleData;
  /** Its first children hold a character each: the answers, and the `decoys`. */
  answerContent!: Node;
  decoys: readonly string[] = [];
  /** The stage: it shows the clue and takes the answer. */
  gameContent!: Node;
  /** Clues that wait for their turn, named by their answers. */
  aniContent!: Node;
  /** The slip on which the riddle is written. */
  answerShowContent!: Node;
  /** Copied for every character, and for a clue that is an armature. */
  textPrefab!: Node;
  aniPrefab!: Node;

  /** The answer to the riddle on the stage. */
  curGameKey = '';
  private questionList: string[] = [];

  override onLoad(): void {
    super.onLoad();
    level1.Instance = this;
  }
  override start(): void {
    super.start();
    this.questionList = Object.keys(this.levelData.answerList);
    this.initGame();
  }

  private initGame(): void {
    shuffled([...this.questionList, ...this.decoys]).forEach((answerKey, i) => {
      this.write(answerKey, this.answerContent.children[i] as Node)
        .on('touchmove', this.onTextMove, this)
        .on('touchend', this.onTextMoveEnd, this)
        .on('touchcancel', ({ target }: TouchEvent) => this.hangBack(target), this);
    });
    this.nextGameQuestion();
  }
  /** Puts a character into the middle of a node; it is named by what it shows. */
  private write(character: string, parent: Node): Node {
    const text = appendCopy(parent, this.textPrefab).setPosition(0, 0);
    text.name = character;
    text.child('字').need(Label).text = character;
    return text;
  }

  // ---- The riddle

  private nextGameQuestion(): void {
    this.node.stop();
    const key = this.questionList.shift();
    if (key === undefined) {
      this.showGamePassAni();
      return;
    }
    this.curGameKey = key;
    this.gameContent.destroyChildren();
    this.showClue(key);
    this.answerShowContent.child('谜面').need(Label).text = this.levelData.answerShow[key] ?? '';
    popUp(this.answerShowContent);
    const say = (): void => void this.PlaySound(key);
    say();
    this.node.run(forever(sequence(wait((this.levelData.soundTime[key] ?? 0) + BREATH), call(say))));
  }
  private showClue(key: string): void {
    const prepared = this.aniContent.find(key);
    const animation = this.levelData.answerList[key];
    if (prepared) {
      this.gameContent.addChild(prepared).setPosition(0, 0).active = true;
      prepared.name = '线索';
    } else if (animation) this.loadBunldleBone(animation);
    else this.write('口', this.gameContent).setScale(3).run(pulse());
  }
  private loadBunldleBone(name: string): void {
    const armature = game.assets.get(BUNDLE)?.armature(`ani/${name}`);
    if (!armature) return;
    const skeleton = appendCopy(this.gameContent, this.aniPrefab).need(Skeleton);
    skeleton.armature = armature;
    skeleton.play('dong', 0);
  }

  // ---- The answer

  private onTextMove({ target: tile, touch }: TouchEvent): void {
    const holder = tile.parent as Node;
    holder.zIndex = 1;
    tile.setWorldPosition(touch).scale = 1.4;
  }
  private onTextMoveEnd({ target: tile }: TouchEvent): void {
    const isOnStage = distance(tile.toWorld(), this.gameContent.toWorld()) < NEAR;
    this.hangBack(tile);
    if (!isOnStage) return;
    const isRight = tile.name === this.curGameKey;
    showVerdict(this.node, isRight, { y: isRight ? BELOW : 0 });
    MySoundMag.instance.playSound(`${BUNDLE}/${isRight ? '成功' : '错误'}`, BUNDLE);
    if (!isRight) return;
    tile.active = false;
    this.showGameRightAni();
  }
  private hangBack(tile: Node): void {
    (tile.parent as Node).zIndex = 0;
    tile.setPosition(0, 0).scale = 1;
  }
  private showGameRightAni(): void {
    this.gameContent.destroyChildren();
    const next = call(() => this.nextGameQuestion());
    this.write(this.curGameKey, this.gameContent).run(pulse(), wait(0.5), fadeTo(0.5, 0), next);
  }

  private showGamePassAni(): void {
    this.answerContent.active = false;
    this.answerShowContent.child('谜面').need(Label).text = '八个全猜中，\n全家出来舞个龙！';
    this.voice.stop();
    MySoundMag.instance.playBGM('sound/bgm', BUNDLE);
    const parade = this.node.child('gameOverAni');
    parade.active = true;
    parade.run(moveTo(PARADE, -parade.x, 0));
    this.win(PARADE);
  }
}
