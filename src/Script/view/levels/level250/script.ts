import {
  call,
  fadeTo,
  Label,
  moveBy,
  type Node,
  type Particles,
  Skeleton,
  Sprite,
  scaleTo,
  together,
  wait,
} from '#engine';
import { Flyers } from '#script/view/base/Flyers.ts';
import { showOnly } from '#script/view/base/moves.ts';
import type { TalkOptions } from '#script/view/kinds/DebtLevel/Dialogue.ts';
import { AT_ONCE, Level_236 } from '#script/view/kinds/DebtLevel/Level_236.ts';
import { PROFIT } from './data.ts';

const HERO = '阿富';

/** The debt turned round: a fortune must be spent, and everything can be bought again and again. */
export class Level_250 extends Level_236 {
  saQianDian!: Particles;
  /** Wins once every slot holds something. */
  titleBtn!: Node;
  /** The bad news of a profit, and the will. */
  okView!: Node;
  startView!: Node;
  labelNode!: Node;

  override talk: TalkOptions = { ...AT_ONCE, row: 10 };

  /** How often each thing has been bought, and the label of its slot if it got one. */
  private readonly bought = new Map<string, { times: number; priceLabel?: Label }>();
  private labels!: Flyers;
  private pictures!: Flyers;

  protected override setUp(): void {
    const { titleBtn, okView, startView } = this;
    this.labels = this.part('复制池').add(Flyers, { model: this.labelNode });
    this.pictures = this.part('复制池').add(Flyers, { model: this.part('塑料袋/tu') });
    this.ignoreTaps('大嫂', HERO);
    const hero = this.part(HERO).need(Skeleton);
    hero.node.on('skeleton', (what: string) => what === 'complete' && hero.play('chang', 0));
    for (const pile of ['钱堆1', '钱堆2', '钱堆3']) {
      const scatter = (): void => {
        hero.play('sha', 1);
        this.scheduleOnce(this.rainMoney, 0.1);
        this.OnAnswer(this.part('撒钱'));
        this.PlaySound_Other('撒钱');
        wad.goHome(0.25);
      };
      const pressed = (): void => showOnly(this.part(pile), '一沓');
      const wad = this.carry(pile, { snaps: true, pressed, drop: { on: hero.node, again: true, do: scatter } });
    }
    titleBtn.on('touchend', () => this.answerNum >= this.answerCount && this.win(0));
    okView.on('touchend', () => void (okView.active = false));
    startView.active = true;
    startView.setScale(0).run(scaleTo(1, 1));
    startView.on('touchend', () => {
      startView.active = false;
      this.say('求助');
    });
  }

  private rainMoney(): void {
    this.saQianDian.node.active = true;
    this.saQianDian.restart();
  }

  /** Buys a thing. What has no price is not for sale. */
  override OnAnswer(thing: Node): boolean {
    const entry = this.priceDataMap[thing.name];
    if (entry?.price === undefined || this.hasEnded) return false;
    const { name, price } = entry;
    this.AddMoney(price);
    const item = this.bought.get(name) ?? this.shelve(thing);
    item.times++;
    if (item.priceLabel) item.priceLabel.text = `${item.times * price}`;
    this.PlaySound_Other('扣钱');
    this.labels.raise(`-${price}`, thing, 0.5);
    if (item.times === 1) this.SayForData(entry);
    else this.buyAgain(thing, item.times - 1);
    if (this.needMoney <= 0) this.win(2);
    return true;
  }
  /** Something new takes the next slot, if one is free. */
  private shelve(thing: Node): { times: number; priceLabel?: Label } {
    const slot = this.answerIcons[this.answerNum]?.node.parent;
    const item = { times: 0, priceLabel: slot?.child('priceLabel').need(Label) };
    this.bought.set(thing.name, item);
    this.ShowAnswer(thing.name, thing.toWorld(), { priceLabel: '' });
    if (slot) this.answerNum++;
    return item;
  }

  private buyAgain(thing: Node, repeats: number): void {
    const kinds = thing.find('change')?.children ?? [];
    if (thing.name === '塑料袋') this.throwAway(thing, thing.child('tu'), 200, -100);
    else if (thing.name === '名画') showOnly(thing.child('change'), 1 + ((repeats - 1) % (kinds.length - 1)));
    else if (thing.name === 'VIP包厢') {
      thing.stop();
      showOnly(thing, 1);
      thing.run(
        wait(0.5),
        call(() => showOnly(thing, 0)),
      );
    } else if (thing.name === '夕阳红产业') {
      const shown = Math.min(repeats, kinds.length - 1);
      showOnly(thing.child('change'), shown);
      if (repeats % 4 === 0) {
        this.okView.active = true;
        this.AddMoney(-PROFIT);
      }
      this.throwAway(thing, kinds[shown] ?? thing.child('tu'), 0, -200);
    }
  }
  private throwAway(from: Node, like: Node, dx: number, dy: number): void {
    const copy = this.pictures.send(from, together(moveBy(1, dx, dy), fadeTo(1, 0)));
    copy.need(Sprite).picture = like.need(Sprite).picture;
    copy.setSize(like.width, like.height);
  }
}
