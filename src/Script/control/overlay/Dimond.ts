/*
 * Listens for UPDATE_DIMOND from start until destruction and, at each event, writes the current
 * count from BaseData into the label, whatever the event carries.
 */
import { Component, game, type Label } from '#engine';
import { BaseData } from '#script/data/BaseData.ts';
import { GameEventName } from '../GameEventName.ts';

/** How many diamonds the player has. */
export class Dimond extends Component {
  label!: Label;

  override start(): void {
    game.events.on(GameEventName.UPDATE_DIMOND, this.show, this);
  }
  override onDestroy(): void {
    game.events.offOwner(this);
  }
  private show(): void {
    this.label.text = String(BaseData.instance.dimond);
  }
}
