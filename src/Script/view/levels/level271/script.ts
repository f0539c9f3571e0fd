import { backOut, moveTo, type Node, Skeleton, scaleTo, wait } from '#engine';
import { fadeIn, fadeOut } from '#script/view/base/moves.ts';
import { lock } from '#script/view/base/screenLock.ts';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { PriceEntry } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';
import { PictureDebt } from '#script/view/kinds/DebtLevel/PictureDebt.ts';

/** After how many dishes the diner grows, in which clip, how he rests from then on, and how wide he is. */
const GROWTH = [
  { dishes: 5, grows: 'pan1', rests: 'daiji2', wide: 1.15 },
  { dishes: 9, grows: 'pan3', rests: 'daiji3', wide: 1.4 },
];
/** So many seconds into a growth he pops out. */
const POP = 0.67;
const FADE = 0.5;
/** Seconds in which a dish goes down. */
const GULP = 0.1;

/** All you can eat, and a diner who means to eat his money back. That takes some cooking of his own. */
export class Level_271 extends PictureDebt {
  override list: DebtLevel['list'] = 'priceData';
  override keepsFinds = false;
  override propCooldown = 0;

  /** How often he has grown. */
  private stage = 0;

  protected override setUp(): void {
    this.ignoreTaps('榨汁机', '冰柜门');
    this.recipe('澳洲牛扒', '麻辣小龙虾', (steak, crayfish) => this.serve('澳龙', steak, crayfish));
    this.recipe('乌梅子酱', '三文鱼刺身', (sauce, fish) => this.squeeze(sauce, fish, '鱼子酱'));
    this.recipe('玛莎拉酱', '蛋炒饭', (sauce, rice) => this.squeeze(sauce, rice, '干净又卫生的炒饭'));
    this.recipe('肥肠', '榨汁机', (sausage, juicer) => this.spin(sausage, juicer));
    this.recipe('小黄鸭', '柠檬茶', (duck, tea) => {
      this.PlaySound_Other('鸭子叫');
      this.serve('鸭屎香柠檬茶', duck, tea);
    });
  }

  // ---- Recipes

  /** One thing goes onto another. What is a dish by itself can be eaten instead. */
  private recipe(name: string, target: string, cook: (thing: Node, on: Node) => void): void {
    const [thing, on] = [this.part(name), this.part(target)];
    const eat = (): void => {
      this.OnAnswer(thing);
      prop.goHome(0.25);
    };
    const prop = this.carry(name, { snaps: true, tap: eat, drop: { on, do: () => cook(thing, on) } });
  }
  private serve(dish: string, ...used: readonly Node[]): void {
    this.PlaySound_Other('合成');
    fadeIn(this.part(dish), FADE);
    for (const thing of used) fadeOut(thing, FADE);
  }
  private squeeze(sauce: Node, plate: Node, dish: string): void {
    const bottle = sauce.child('瓶');
    sauce.setPosition(plate.x, plate.y + 200);
    bottle.angle = 180;
    bottle.need(Skeleton).play('ji', 1);
    sauce.child('effect').active = true;
    this.PlaySound_Other('挤酱');
    this.scheduleOnce(() => {
      sauce.active = false;
      this.serve(dish, plate);
    }, 1);
  }
  private spin(sausage: Node, juicer: Node): void {
    const motor = juicer.child('机身').need(Skeleton);
    const dish = this.part('九转大肠');
    this.PlaySound_Other('榨汁机');
    motor.play('dou', 0);
    sausage.active = false;
    this.scheduleOnce(() => {
      dish.siblingIndex = this.showImg.children.length - 1;
      dish.active = true;
      dish.setPosition(sausage.x, sausage.y).run(moveTo(0.5, 286, -688));
      motor.play('newAnimation', 0);
      this.PlaySound_Other('合成');
    }, 2);
  }

  // ---- The diner

  /** Of two dishes eaten at once only the later is talked about. */
  override SayForData(entry: PriceEntry, voiced = true): void {
    if (entry.price === undefined) this.talkOver(entry, voiced);
    else this.scheduleOnce(() => entry === this.clue && this.talkOver(entry, voiced), GULP);
  }
  protected override complete(held: number): void {
    super.complete(GULP + held);
  }
  /** Before anybody speaks he grows, if it is time. */
  private talkOver(entry: PriceEntry, voiced: boolean): void {
    if (!entry.str) return;
    const diner = this.part('胖子').need(Skeleton);
    const next = GROWTH[this.stage];
    const growth = next?.dishes === this.answerNum ? next : null;
    if (growth) {
      this.stage++;
      diner.play(growth.grows, 1);
      diner.node.run(wait(POP), scaleTo(0.4, diner.node.scaleY * growth.wide, diner.node.scaleY, backOut));
      this.scheduleOnce(() => this.PlaySound_Other('弹出'), POP);
    }
    const speak = (): void => {
      if (growth) diner.play(growth.rests, 0);
      super.SayForData(entry, voiced);
    };
    const after = growth ? 1.67 : 0.05;
    lock(this, after);
    this.scheduleOnce(speak, after);
  }
}
