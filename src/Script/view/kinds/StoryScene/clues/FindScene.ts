import { game, type Node, type Touch } from '#engine';
import { AnswerBar, type IconFlight } from '#script/view/kinds/FindPicture/AnswerBar.ts';
import { StoryScene } from '../StoryScene.ts';

/**
 * A story with things to find. A child of the scene that holds a hidden "Circle" is one and bears its name; several of the
 * same name are found together and count once. Digits only tell apart what is called the same.
 */
export abstract class FindScene<Line extends string = string> extends StoryScene<Line> {
  /** Takes a card for each find. */
  propBox: Node | null = null;
  /** How many finds complete a scene. */
  finds = 12;
  /** A tap on nothing costs time. */
  missCosts = false;
  icons: IconFlight = 'shrinks';

  /** Finds in the present scene. */
  answerCount = 0;
  private wanted: readonly Node[] = [];
  private cards: AnswerBar | null = null;

  override onLoad(): void {
    super.onLoad();
    if (this.propBox) this.cards = new AnswerBar(this.propBox, null, this.propBox.children.length);
    this.viewport.node.on('tap', this.onFinger, this);
  }

  /** From now on the things of the present scene can be found. */
  protected search(): void {
    this.wanted = this.scene.children.filter((child) => child.find('Circle'));
    this.answerCount = 0;
    this.cards?.empty();
  }
  /** These can no longer be found. */
  protected forget(...names: string[]): void {
    this.wanted = this.wanted.filter((thing) => !names.includes(thing.name));
  }

  /** Something was found. It counts at once, unless the level lets it wait. */
  protected found(_name: string): void {
    this.count();
  }
  protected count(): void {
    if (++this.answerCount === this.finds) this.complete();
  }
  /** Everything in the scene was found. */
  protected complete(): void {
    this.win();
  }

  private onFinger(touch: Touch): void {
    if (this.busy || touch === this.answered) return;
    const hit = this.wanted.find((thing) => thing.active && this.viewport.hits(touch, thing));
    if (hit) this.find(hit);
    else if (this.missCosts) this.timer.punish();
  }
  private find({ name }: Node): void {
    const same = this.wanted.filter((thing) => thing.name === name);
    this.forget(name);
    for (const thing of same) this.show(thing.child('Circle'), 1);
    this.voice.play('成功');
    const icon = game.assets.get(`level${this.levelNum}`)?.picture(`img/w${name}`) ?? null;
    const from = (same[0] as Node).toWorld();
    this.cards?.fill(this.answerCount, name.replace(/\d/g, ''), icon, from, 2 * this.content.scale, this.icons);
    this.found(name);
  }
}
