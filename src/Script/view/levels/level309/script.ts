import { call, moveTo, type Node, Sprite, scaleTo, to, together, type Vec2, wait } from '#engine';
import type { ClockForm } from '#script/view/base/LevelTimer.ts';
import { showOnly } from '#script/view/base/moves.ts';
import type { ViewForm } from '#script/view/base/PictureViewport.ts';
import { HeldDrag } from '#script/view/kinds/StoryScene/HeldDrag.ts';
import { StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { type Dish, HIDING, ingredients, recipes } from './data.ts';

/** Ten dishes, each made of what its name says. */
export class Level_309 extends StoryScene {
  /** The menu: the first child of each of its children is a dish. */
  prop!: Node;
  /** Shows a dish that has just been made. */
  item!: Node;

  private readonly held: HeldDrag = new HeldDrag(this, {
    raises: true,
    pressed: () => (this.gameStartFlag = true),
    dropped: (thing, finger) => this.onDrop(thing, finger),
    returned: () => this.unlock(),
  });
  override view: ViewForm = { listener: this.held, wheel: 0 };
  override clock: ClockForm = { unit: '', loud: false, pulse: 'swells' };
  override locksAtEnd = false;

  /** What waits in the pot for its partner. */
  private LastCheckNode: Node | null = null;
  private answerCount = 0;

  protected override begin(): void {
    this.gameStartFlag = false;
    this.held.things = this.parts(ingredients);
    for (const icon of this.icons) paint(icon, 'grey');
  }
  private get icons(): Node[] {
    return this.prop.children.map(({ children }) => children[0] as Node);
  }

  /** Is it of use there? If not, it flies back. */
  private onDrop(thing: Node, finger: Vec2): boolean {
    const goal = this.part(thing.name === '竹子' ? '小孩' : '锅');
    const waiting = this.LastCheckNode;
    const dish = thing.name === '竹子' ? HIDING : waiting && dishOf(waiting, thing);
    if (!this.viewport.CheckInRect(finger, goal) || (waiting && !dish)) {
      this.locked = true;
      return false;
    }
    this.held.things = this.held.things.filter((other) => other !== thing);
    if (!dish) this.LastCheckNode = thing;
    if (thing.name === '开水瓶') {
      this.pour(thing, () => (dish ? this.showItem(dish, thing) : (thing.active = false)));
      return true;
    }
    thing.setPosition(goal.x, goal.y);
    if (dish) this.showItem(dish, thing);
    return true;
  }

  private pour(kettle: Node, then: () => void): void {
    const water = this.part('锅/水');
    const full = (): void => {
      this.unlock();
      then();
    };
    const flow = (): void => {
      kettle.child('倒水1').active = water.active = true;
      water.opacity = 0;
      water.setScale(0).run(together(scaleTo(0.5, 1), to(0.5, { opacity: 255 })), call(full));
    };
    this.locked = true;
    kettle.setPosition(-400, -400);
    kettle.child('开水瓶').run(to(0.25, { angle: -65 }), call(flow));
  }

  /** The dish comes out of the pot, or off the boy, and is shown large. */
  private showItem(dish: Dish, last: Node): void {
    const { item } = this;
    const inPot = dish !== HIDING;
    const effect = (inPot ? this.part('锅') : last).child('特效');
    const shine = item.child('特效');
    const serve = (): void => {
      last.active = effect.active = false;
      if (inPot) this.emptyPot();
      else this.pose('小孩', '哭');
      showOnly(item.child('食材'), dish);
    };
    const praise = (): void => {
      shine.active = true;
      this.PlaySound('合成');
    };
    const done = (): void => {
      shine.active = false;
      this.propToBox(dish);
    };
    this.locked = true;
    this.PlaySound('成功');
    showOnly(item.child('食材'), -1);
    effect.active = item.active = true;
    item.putAt(this.part(inPot ? '锅' : '小孩').toWorld()).setScale(2);
    item.run(wait(0.5), call(serve), together(scaleTo(0.5, 4), moveTo(0.5, 0, 0)), call(praise), wait(0.5), call(done));
  }
  private emptyPot(): void {
    if (this.LastCheckNode) this.LastCheckNode.active = false;
    this.LastCheckNode = null;
    this.part('锅/水').active = false;
  }

  private propToBox(dish: Dish): void {
    const icon = this.icons.find(({ name }) => name === dish) as Node;
    const { x, y } = this.node.toLocal(icon.toWorld());
    const land = (): void => {
      paint(icon, 'normal');
      this.item.active = false;
      if (++this.answerCount === this.prop.children.length) this.win(2);
      else this.unlock();
    };
    this.item.run(scaleTo(0.1, 2), together(scaleTo(0.5, 1), moveTo(0.5, x, y)), call(land));
  }
}

const dishOf = (...things: Node[]): Dish | undefined =>
  recipes.find(([, ...pair]) => things.every(({ name }) => pair.some((one) => one === name)))?.[0];

function paint(icon: Node, colors: 'grey' | 'normal'): void {
  for (const sprite of icon.all(Sprite)) sprite.grey = colors === 'grey';
}
