import { type Action, Component, call, type Node, type Sprite, scaleTo, sequence, wait } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { cardNameArray } from './data.ts';

/** Half a turn of a card. */
const HALF = 0.25;
/** When it is turned face down again. */
const SHOWN_UNTIL = 2.5;

/** A card. */
export class LevelItem_38 extends Component {
  /** Its back, and the faces of a card with a picture and of one without. */
  bg_Card!: Node;
  bg_CardTrue!: Node;
  bg_CardError!: Node;
  tu_Sprite!: Sprite;

  isAnswer = false;

  /** Shows its face for a moment. */
  StartSet(isAnswer: boolean, picture = 0, levelNum = 38): void {
    this.isAnswer = isAnswer;
    this.tu_Sprite.picture = null;
    if (isAnswer) GameUtil.LoadSprite(`img/${cardNameArray[picture]}`, this.tu_Sprite, levelNum);
    this.face(false);
    this.node.stop();
    this.node.run(this.turn(true), wait(SHOWN_UNTIL - 2 * HALF), this.turn(false));
  }
  /** Turns face up, and stays so. */
  OpenCard(): void {
    this.node.stop();
    this.node.run(this.turn(true));
  }

  private turn(up: boolean): Action {
    return sequence(
      scaleTo(HALF, 0, 1),
      call(() => this.face(up)),
      scaleTo(HALF, 1),
    );
  }
  private face(up: boolean): void {
    this.bg_Card.active = !up;
    this.bg_CardTrue.active = up && this.isAnswer;
    this.bg_CardError.active = up && !this.isAnswer;
    this.tu_Sprite.node.active = up;
  }
}
