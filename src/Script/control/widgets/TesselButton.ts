import { Button, Component } from '#engine';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { MySoundMag } from '../MySoundMag.ts';

/** Makes the button on its node shrink under the finger and click. */
export class TesselButton extends Component {
  isScale = true;
  /** The two sounds of a click. */
  isBtSound = true;
  isBtSound1 = false;

  override onLoad(): void {
    const button = this.node.need(Button);
    if (this.isScale && button.scaleTo === 1) button.scaleTo = 0.9;
    this.node.on('click', this.click, this);
  }

  private click(): void {
    const sounds = MySoundMag.instance;
    if (this.isBtSound) sounds.playSound('sound/bttt', GameResourcesPath.gamebase);
    if (this.isBtSound1) sounds.playSound('sound/dianji', GameResourcesPath.gamebase);
  }
}
