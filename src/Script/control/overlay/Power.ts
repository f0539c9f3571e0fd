import { Component, game, type Label, type Node } from '#engine';
import { BaseData } from '#script/data/BaseData.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { GameEventName } from '../GameEventName.ts';
import { GameUtil } from '../GameUtil.ts';

/** Stamina on the home screen: a few icons, and the time until the next point. */
export class Power extends Component {
  /** Each holds "image", shown when filled, and "image1", shown when empty. */
  items: Node[] = [];
  powerhuifutime!: Label;
  /** For prefabs from outside: nothing is written here. */
  powercount: Label | null = null;

  override onEnable(): void {
    game.events.on(GameEventName.UPDATE_POWER, this.draw, this);
    game.events.on(GameEventName.AWARD_POWER, this.award, this);
    this.draw();
    this.tick();
    this.schedule(this.tick, 1);
  }
  override onDisable(): void {
    game.events.offOwner(this);
    this.unschedule(this.tick);
  }

  private draw(): void {
    this.items.forEach((item, i) => {
      item.child('image').active = i < BaseData.instance.power;
      item.child('image1').active = i >= BaseData.instance.power;
    });
  }

  private award(): void {
    BaseData.instance.addPowerCount(1);
  }

  private tick(): void {
    const unlimited = BaseData.instance.wuxianpower >= GlobalData.maxpower;
    const left = unlimited ? -1 : BaseData.instance.startPowerHuiFu();
    this.powerhuifutime.text = left < 0 ? '满' : GameUtil.getFormatBySecond(left / 1000);
  }
}
