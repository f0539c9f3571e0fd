/*
 * Turns pairs of dragged ingredients into dishes and fills the menu with them. begin registers the
 * drags, and use either leaves the first thing waiting in LastCheckNode or passes a matching pair
 * to showItem, with pour in between for the kettle. showItem plays the dish, empties the pot and
 * hands over to propToBox, which colours the menu icon and counts it. locked is set as an
 * animation starts and released when the dish has landed, unless that dish was the last.
 */
import { call, moveTo, type Node, Sprite, scaleTo, to, together, wait } from '#engine';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { showOnly } from '#script/view/base/moves.ts';
import type { ViewportOptions } from '#script/view/base/PictureViewport.ts';
import { drags } from '#script/view/kinds/StoryScene/Drag.ts';
import { StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { type Dish, HIDING, ingredients, recipes } from './data.ts';

/** Ten dishes, each made of what its name says. */
export class Level_309 extends StoryScene {
  override levelNum = 309;
  /** The menu: the first child of each of its children is a dish. */
  prop!: Node;
  /** Shows a dish that has just been made. */
  item!: Node;

  override view: ViewportOptions = { rests: () => this.busy, wheel: 0 };
  override dragging = drags.far;
  override clock: ClockOptions = { unit: '', loud: false, pulse: 'swells' };
  override locksAtEnd = false;

  /** What waits in the pot for its partner. */
  private LastCheckNode: Node | null = null;
  /**
   * Dishes that have landed on the menu. It rises only in propToBox, once for each finished
   * animation.
   */
  private answerCount = 0;

  protected override begin(): void {
    this.gameStartFlag = false;
    this.viewport.node.on('touchstart', () => void (this.gameStartFlag = true), this);
    for (const thing of this.parts(ingredients)) {
      this.drag(thing, {
        on: [thing.name === '竹子' ? '小孩' : '锅'],
        // An empty pot takes anything, an occupied one only the partner of what waits in it.
        // Bamboo always passes, as dishWith answers HIDING for it without looking at the pot.
        when: () => !this.LastCheckNode || !!this.dishWith(thing),
        stays: true,
        do: (goal) => this.use(thing, goal),
        missed: () => this.lockFor(drags.far.flies),
      });
    }
    for (const icon of this.icons) paint(icon, 'grey');
  }
  private get icons(): Node[] {
    return this.prop.children.map(({ children }) => children[0] as Node);
  }

  /** What it makes, together with what waits in the pot. */
  private dishWith({ name }: Node): Dish | undefined {
    // Order does not matter: B dropped on A finds the same recipe as A dropped on B. With an empty
    // pot the second name is undefined, so a recipe of two different things cannot match.
    const pair = [name, this.LastCheckNode?.name];
    return name === '竹子' ? HIDING : recipes.find(([, ...both]) => both.every((one) => pair.includes(one)))?.[0];
  }
  private use(thing: Node, goal: Node): void {
    const dish = this.dishWith(thing);
    if (!dish) this.LastCheckNode = thing;
    // The kettle is not laid in the pot like the rest. Poured first, it is hidden afterwards but
    // stays in LastCheckNode, so its name still counts when the partner arrives.
    if (thing.name === '开水瓶') {
      this.pour(thing, () => (dish ? this.showItem(dish, thing) : (thing.active = false)));
      return;
    }
    thing.setPosition(goal.x, goal.y);
    if (dish) this.showItem(dish, thing);
  }

  private pour(kettle: Node, then: () => void): void {
    const water = this.part('锅/水');
    // Unlocks before calling then, because then may be showItem, which locks again. The other way
    // round, that new lock would be lifted at once.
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
    // Swaps the ingredients for the dish half a second into the animation. For the bamboo dish the
    // pot is left alone, so a thing already waiting there keeps its place.
    const serve = (): void => {
      last.active = effect.active = false;
      if (inPot) this.emptyPot();
      else this.setState('小孩', '哭');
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
    item.setWorldPosition(this.part(inPot ? '锅' : '小孩').toWorld()).setScale(2);
    item.run(wait(0.5), call(serve), together(scaleTo(0.5, 4), moveTo(0.5, 0, 0)), call(praise), wait(0.5), call(done));
  }
  private emptyPot(): void {
    if (this.LastCheckNode) this.LastCheckNode.active = false;
    this.LastCheckNode = null;
    this.part('锅/水').active = false;
  }

  private propToBox(dish: Dish): void {
    const icon = this.icons.find(({ name }) => name === dish) as Node;
    // The icon sits under the menu, so its position goes through world space into this node's
    // coordinates before item is sent there.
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

function paint(icon: Node, colors: 'grey' | 'normal'): void {
  for (const sprite of icon.all(Sprite)) sprite.grey = colors === 'grey';
}
