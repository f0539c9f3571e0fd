import { Component, instantiate } from '#engine';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GameUtil } from '../GameUtil.ts';

const { power, wuxianPower, zhuanshi, gamebase } = GameResourcesPath;

/** Puts one of the shell's widgets under its node. */
export class PrefabCompomet extends Component {
  /** 1 stamina, 2 unlimited stamina, 3 diamonds. */
  prefaname: 1 | 2 | 3 = 1;

  override start(): void {
    GameUtil.loadPrefab({ 1: power, 2: wuxianPower, 3: zhuanshi }[this.prefaname], gamebase, (prefab) => {
      if (prefab) this.node.addChild(instantiate(prefab)).setPosition(0, 0);
    });
  }
}
