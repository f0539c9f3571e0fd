import type { Node } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { Popup } from '#script/control/widgets/Popup.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';

/** Music and effects on or off, for this run. */
export class Setting extends Popup {
  override readonly path = GameResourcesPath.setting;
  music_tiao!: Node;
  sound_tiao!: Node;

  override start(): void {
    this.initState();
  }

  initState(): void {
    this.updateOpenNode(this.music_tiao, MySoundMag.instance.closeMusic);
    this.updateOpenNode(this.sound_tiao, MySoundMag.instance.closeSound);
  }

  setMusic(): void {
    const sound = MySoundMag.instance;
    sound.closeMusic = !sound.closeMusic;
    if (!sound.closeMusic) sound.playBGM('sound/home_bgm', GameResourcesPath.home, true);
    this.initState();
  }

  setSound(): void {
    MySoundMag.instance.closeSound = !MySoundMag.instance.closeSound;
    this.initState();
  }

  updateOpenNode(node: Node, off: boolean): void {
    for (const name of ['开', '按钮开']) node.child(name).active = !off;
    for (const name of ['关', '按钮关']) node.child(name).active = off;
  }
}
