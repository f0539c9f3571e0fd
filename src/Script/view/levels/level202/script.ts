import { distance, type Node, Skeleton } from '#engine';
import { fadeIn, fadeOut } from '#script/view/base/moves.ts';
import { lock } from '#script/view/base/screenLock.ts';
import { Level_194 } from '#script/view/kinds/FindPicture/variants.ts';

/** How far what is held rises over the finger. */
const LIFT = 100;
/** How far a finger must rub the window, on the screen. */
const RUB = 100;
/** So many knocks open the door. */
const KNOCKS = 3;

/** A courtyard at night, whose ghosts all come out of sayings. */
export class Level_202 extends Level_194 {
  protected override setUp(): void {
    this.ignoreTaps('鬼吹灯点', '画面变黑', '鬼推磨', 'fu');
    this.scheduleOnce(() => this.voice.music(), 0.3);
    this.window();
    this.lamp();
    this.mill();
    this.charm();
    this.door();
  }

  private window(): void {
    const window = this.part('窗户');
    let rubbed = 0;
    const prop = this.prop(window, {
      pressed: () => void (rubbed = 0),
      moved: (_x, _y, { dx, dy }) => void (rubbed += Math.abs(dx) + Math.abs(dy)),
      missed: () => {
        if (rubbed < RUB) return;
        prop.disable();
        fadeOut(window.child('窗纸'), 0.5);
        fadeIn(window.child('破窗'), 0.5);
        this.scheduleOnce(() => void (this.part('鬼鬼祟祟').active = true), 0.5);
      },
    });
  }

  private lamp(): void {
    const [ghost, dark, wisp] = [this.part('鬼吹灯'), this.part('画面变黑'), this.part('鬼火')];
    const [body, breath] = ghost.children as [Node, Node];
    const lift = (by: number): void => {
      body.y = 10 + by;
      breath.y = 80 + by;
    };
    const prop = this.prop(ghost, {
      drag: true,
      back: true,
      pressed: () => lift(LIFT),
      missed: () => lift(0),
      moved: () => {
        if (distance(ghost, this.part('鬼吹灯点')) >= 150) return;
        prop.disable();
        lift(0);
        breath.active = false;
        this.OnAnswer(ghost);
        this.PlaySound('呼气');
        dark.opacity = 100;
        wisp.active = true;
        prop.goHome();
      },
    });
    wisp.once('found', () => {
      dark.opacity = 0;
      breath.active = true;
    });
  }

  private mill(): void {
    this.offer('硬币', '有钱能使鬼推磨', 2, (answer) => {
      this.part('鬼推磨').need(Skeleton).play('mo', 0);
      answer.active = true;
    });
  }

  private charm(): void {
    this.offer('笔', '鬼画符', 1, (answer) => {
      const scribbles = this.part('fu');
      scribbles.active = true;
      lock(this, 4.5);
      this.scheduleOnce(() => {
        answer.active = true;
        scribbles.active = false;
      }, 4.5);
    });
  }

  /** A thing to bring to where an answer is still hidden. Held, it is so many times as large. */
  private offer(name: string, to: string, swells: number, taken: (answer: Node) => void): void {
    const [thing, answer] = [this.part(name), this.part(to)];
    const look = thing.child('样子');
    const give = (): void => {
      thing.active = false;
      taken(answer);
    };
    this.prop(thing, {
      drag: true,
      back: true,
      pressed: () => void look.setPosition(0, LIFT).setScale(swells),
      missed: () => void look.setPosition(0, 0).setScale(1),
      drop: { on: answer, within: 200, do: give },
    });
  }

  private door(): void {
    let knocks = 0;
    this.button('敲门', (door) => {
      this.PlaySound('敲门声');
      if (++knocks < KNOCKS) return;
      door.active = false;
      this.removeButton(door);
      this.scheduleOnce(() => this.PlaySound('诡异门声'), 0.35);
      this.scheduleOnce(() => {
        const visitor = this.part('鬼敲门');
        door.active = visitor.active = true;
        this.OnAnswer(visitor);
        this.PlaySound('关门声');
      }, 2);
    });
  }
}
