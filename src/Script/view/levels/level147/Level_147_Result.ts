import { game, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { TTAPI } from '#script/control/platform/tt/TTAPI.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { LastPage } from '#script/view/base/ending/LastPage.ts';
import { nextLevel } from '#script/view/game/nextLevel.ts';
import { Level_147_Item } from './Level_147_Item.ts';

/** The boyfriend as he was ordered, and the order beside him. */
export class Level_147_Result extends LastPage {
  /** Where the keywords stand. */
  itemGroup!: Node;
  /** His layers, a letter for each choice. Those with a double letter belong to the first build, those with an X to the later hair. */
  checkA!: Node;
  checkAA!: Node;
  checkAX!: Node;
  checkAAX!: Node;
  checkB!: Node;
  checkBB!: Node;
  checkC!: Node;
  checkD!: Node;
  checkDD!: Node;
  checkE!: Node;
  checkEE!: Node;

  protected override readonly triesAgain = ['not loaded', 'no stamina'] as const;

  override onLoad(): void {
    this.node.ts = this;
  }

  /** Puts him together from the choices, which the slots show. */
  setData(choices: readonly number[], slots: Node): void {
    console.log('选择的结果', choices);
    const [hair = 0, face = 0, build = 0, clothes = 0, gift = 0] = choices;
    const [first, later] = [build === 0, hair >= 2];
    const layers: [layer: Node, check: number, shows: boolean][] = [
      [this.checkA, hair, !first && !later],
      [this.checkAA, hair, first && !later],
      [this.checkAX, hair, !first && later],
      [this.checkAAX, hair, first && later],
      [this.checkB, face, !first],
      [this.checkBB, face, first],
      [this.checkC, build, true],
      [this.checkD, clothes, !first],
      [this.checkDD, clothes, first],
      [this.checkE, gift, !first],
      [this.checkEE, gift, first],
    ];
    for (const [layer, check, shows] of layers) {
      layer.need(Level_147_Item).check = check;
      layer.active = shows;
    }
    for (const slot of slots.children) appendCopy(this.itemGroup, slot).x = -slot.width / 2;
    this.scheduleOnce(() => TTAPI.stopRecord(), 1);
    this.nextBtn.active = nextLevel() !== null;
    PopupMag.instance.close(GameResourcesPath.gametip);
  }

  /** Another one, please. */
  onClickRestart(): void {
    game.events.emit(GameEventName.GAME_RESET_DEL);
  }
}
