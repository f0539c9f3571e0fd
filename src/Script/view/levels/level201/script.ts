import { call, moveBy, type Node } from '#engine';
import type { SelectEvent } from '#script/common/component/ScrollSelect.ts';
import { beat, fadeIn, fadeOut } from '#script/view/base/moves.ts';
import { Level_194 } from '#script/view/kinds/FindPicture/variants.ts';
import { PANGS } from './data.ts';

export { UIScrollSelectY } from '#script/common/component/UIScrollSelectY.ts';

/** How far a finger must push the cloud, to and fro, on the screen. */
const PUSH = 300;
const TARTS = 3;

function throb(node: Node): void {
  node.stop();
  node.run(beat(0.25, 1.2));
}
function calm(node: Node): void {
  node.stop();
  node.scale = 1;
}

/** A fried-chicken stand on the road to the west, and who is there in disguise. */
export class Level_201 extends Level_194 {
  protected override setUp(): void {
    this.ignoreTaps('小二', '唐僧脸', 'yu', '疯狂星期四海报');
    this.cloud();
    this.wings();
    this.tarts();
    this.birth();
  }

  private cloud(): void {
    const cloud = this.part('小白龙云');
    const clear = (): void => {
      this.part('小白龙').active = true;
      this.part('yu').active = false;
      this.PlaySound('白龙马叫');
    };
    let pushed = 0;
    const prop = this.prop(cloud, {
      pressed: () => void (pushed = 0),
      moved: (_x, _y, { dx }) => {
        pushed += Math.abs(dx);
        if (pushed < PUSH) return;
        prop.disable();
        cloud.run(moveBy(0.5, 600, 0), call(clear));
      },
      missed: () => this.Shake(cloud), // it gives, but wants more
    });
  }

  private wings(): void {
    const [wings, roc] = [this.part('鸡翅'), this.part('金翅大鹏')];
    const fit = (): void => {
      wings.active = false;
      roc.active = true;
      this.OnAnswer(roc);
    };
    this.prop(wings, { drag: true, back: true, drop: { on: roc, within: 100, do: fit } });
  }

  private tarts(): void {
    const [tart, waiter] = [this.part('蛋挞'), this.part('小二')];
    let served = 0;
    const serve = (): void => {
      waiter.children[served++]!.active = true;
      prop.goHome();
      if (served < TARTS) return;
      tart.active = false;
      this.scheduleOnce(() => {
        fadeOut(waiter, 0.5);
        fadeIn(this.part('托塔天王'), 0.5);
      }, 0.5);
    };
    const prop = this.prop(tart, { drag: true, back: true, drop: { on: waiter, within: 100, again: true, do: serve } });
  }

  private birth(): void {
    const pangs = Object.entries(PANGS);
    let over = 0;
    this.button('孕妇', (mother) => {
      const [line, seconds] = pangs[over]!;
      this.PlaySound(line);
      mother.child('胎动').active = true;
      throb(mother);
      this.scheduleOnce(() => {
        calm(mother);
        mother.child('胎动').active = false;
        if (++over === pangs.length) this.deliver(mother);
      }, seconds);
    });
    this.part('哪吒').once('found', (child: Node) => {
      this.PlaySound('哪吒');
      throb(child);
      this.scheduleOnce(() => calm(child), 1.5);
    });
  }
  private deliver(mother: Node): void {
    mother.child('莲花').active = true;
    this.preventMiss('孕妇/莲花');
    this.removeButton(mother);
    this.PlaySound('哪吒出生');
    this.scheduleOnce(() => {
      mother.child('产前').active = false;
      mother.child('产后').active = true;
      this.part('哪吒').active = true;
    }, 1);
  }

  /** The name over the gate has been turned: when the right one rests there, the queen comes out. */
  ShowLabelCheck({ target }: Partial<SelectEvent>): void {
    const monk = this.part('唐僧');
    if (!target || monk.active) return;
    const front = target.childs.reduce((best, name) => (name.scale > best.scale ? name : best));
    if (front.name !== '女儿国' || front.scale < 0.99999) return;
    target.offAllEvent();
    monk.active = true;
    fadeIn(this.part('女儿国国王'), 2);
    fadeOut(this.part('唐僧脸').child('乔装'), 2);
    fadeIn(this.part('唐僧脸').child('哭脸'), 2);
    this.PlaySound('唐僧哭');
  }
}
