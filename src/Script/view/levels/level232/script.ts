/*
 * Lets a cord switch the scene between light and dark, and lets a wisp kindle the wall lamp. The
 * two handlers meet in the part 长明灯: freeWisp() turns it on and hangCord() reads it, so a used
 * wisp does not come back at the next dark pull.
 */
import type { Node } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { showOnly } from '#script/view/base/moves.ts';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import { SceneLayers } from '#script/view/kinds/FindPicture/SceneLayers.ts';
import { Level_232 } from '#script/view/kinds/FindPicture/variants.ts';

/** A shadow play at midnight. Half of the audience can only be seen with the lantern out. */
export class MidnightShadowPlay extends Level_232 {
  private pulls = 0;

  protected override setUp(): void {
    const scenes = new SceneLayers(this, [{ layer: '灯亮' }, { layer: '灯灭' }], { things: 'stay' });
    this.ignoreTaps('灯笼', '壁灯');
    this.hangCord(this.part('灯笼开关'), scenes);
    this.freeWisp(this.part('鬼火'));
    warnOfHorror();
  }

  private hangCord(cord: Node, scenes: SceneLayers): void {
    const pull = (): void => {
      this.pulls++;
      // Odd pulls put the light out: pulls 1 and 3 give index 1, pull 2 gives index 0.
      const dark = this.pulls % 2 === 1;
      scenes.show(Number(dark));
      for (const lamp of ['灯笼', '壁灯']) showOnly(this.part(lamp), Number(dark));
      this.part('鬼火').active = dark && !this.part('长明灯').active;
      // The first pull has to start the music, as the later ones can only resume or pause it.
      if (this.pulls === 1) this.voice.music();
      else if (dark) MySoundMag.instance.huifuMusic();
      else MySoundMag.instance.puaseMusic();
      prop.goHome(0.25);
    };
    const prop = this.prop(cord, {
      // Upward movement counts as 0, so the cord follows the finger only downwards.
      moved: (_, dy) => void (cord.y += Math.min(0, dy)),
      swipe: { way: 'down', over: 30, now: true, do: pull },
      back: 0.25,
    });
  }

  private freeWisp(wisp: Node): void {
    const lamp = this.part('壁灯');
    const kindle = (): void => {
      lamp.child('灭').child('火苗').active = true;
      this.part('长明灯').active = true;
      wisp.active = false;
    };
    this.prop(wisp, { drag: true, drop: { on: lamp, within: 100, do: kindle }, back: 0.25 });
  }
}
