/*
 * Runs the chores of one tidying room on top of TidyUpLevel. setUp registers which object may be
 * dropped on which target, some of them under a condition, and the chore handlers update `done` or
 * `wears` before the object flies off. Those two are the shared state: a folded quilt opens the
 * bed to the dryer and the rags, and clothes other than nightclothes open it to the puff and the
 * perfume. Pictures and sounds follow in callbacks handed to putAway or in a sequence that ends
 * with the flight home.
 */
import { call, moveBy, type Node, Skeleton, scaleTo, sequence, type Vec2, wait } from '#engine';
import { fadeOut, showOnly } from '#script/view/base/moves.ts';
import { Lurker } from '#script/view/kinds/TidyUp/Lurker.ts';
import { TidyUpLevel } from '#script/view/kinds/TidyUp/TidyUpLevel.ts';
import { chores, wads } from './data.ts';

/** His sworn brother has looked after his wife while he was at war, and has left more than his blade behind. */
export class Level_231 extends TidyUpLevel<keyof typeof chores> {
  override readonly chores = chores;
  override entrance: TidyUpLevel['entrance'] = { from: { x: 0, y: -1000 }, to: { x: 0, y: -550 } };
  private brother!: Lurker;
  /**
   * Changes as soon as clothes are dropped on the bed, while her picture waits for showWife. The
   * values double as the names of her animations.
   */
  private wears: '睡衣' | '破衣服' | '干净衣服' = '睡衣';

  protected override setUp(): void {
    const { done } = this;
    // Both conditions are functions, so they read the state at the moment of a drop and not once
    // during setUp.
    const bare = () => done.叠被子 > 0;
    const dressed = () => this.wears !== '睡衣';
    this.fixed('柜子', () => this.turnCabinet());
    this.handle('被子', { released: ({ tapped }) => tapped && this.fold() });
    this.carry('干净衣服', { 床点: (dress) => this.dress(dress) }, { grows: 1 });
    this.carry('偃月刀', { 窗户: (blade) => this.handBack(blade) }, { grows: 1 });
    for (const wad of wads)
      this.carry(wad, { 点火点: (it) => this.burn(it, '烧纸团'), 垃圾桶: (it) => this.throwAway(it) });
    this.carry('吹风机', { 床点: { when: bare, do: (dryer) => this.dry(dryer) } });
    this.carry('粉扑', { 床点: { when: dressed, do: (puff) => this.powder(puff) } });
    // The bed takes the perfume once, but the fire has no condition, so a bottle that has already
    // been sprayed can still explode.
    this.carry('香水', {
      床点: { when: () => !done.香水 && dressed(), cooldown: 1.25, do: (bottle) => this.spray(bottle) },
      点火点: (bottle) => this.explode(bottle),
    });

    this.brother = new Lurker(this.part('窗户'), this.part('窗户/关羽/关羽阴影'));
    this.lurksAt('窗户', this.brother);
    const wear = {
      when: () => this.wears === '睡衣' && bare(),
      cooldown: 0.25,
      do: (rags: Node) => this.wearRags(rags),
    };
    // The toilet is not among the drop targets. Wiping is tested against the finger while the rags
    // are moving, so dragging them off it is enough.
    const wipes = { grows: 1, moved: (finger: Vec2) => this.wipe(finger) };
    this.carry('场景点/破衣服', { 点火点: (rags) => this.burn(rags, '烧衣服'), 床点: wear }, wipes);
  }

  private handBack(blade: Node): void {
    this.done.偃月刀++;
    this.lock('窗户');
    const caught = (): void => {
      this.brother.leave();
      this.PlaySound('物品掉落');
    };
    this.putAway(blade, '窗户', caught);
  }
  private burn(thing: Node, chore: '烧纸团' | '烧衣服'): void {
    this.done[chore]++;
    this.putAway(thing, '点火点', () => this.PlaySound('烧毁'));
  }
  /** He likes to empty the bin. */
  private throwAway(wad: Node): void {
    this.done.纸团在垃圾桶++;
    this.PlaySound('扔垃圾');
    wad.active = false;
  }
  private wipe(finger: Vec2): void {
    if (this.done.擦马桶 || !this.isOn(finger, '马桶')) return;
    this.done.擦马桶++;
    this.part('马桶/脏').active = false;
    this.PlaySound('擦厕所');
  }

  /**
   * The count doubles as the index of the picture to show: 1 is the halved quilt, 2 the stacked
   * one, after which the quilt is locked.
   */
  private fold(): boolean {
    const quilt = this.part('被子');
    const folds = ++this.done.叠被子;
    showOnly(quilt, folds);
    if (folds === 1) {
      quilt.x += 165; // off the damp patch
      // The touch area shrinks with the picture. Centred at 650 + 165 = 815 and 230 wide, it ends
      // at 930, just short of the wardrobe's left edge at 940; with the old width of 420 it would
      // reach 1025 and cover a door.
      quilt.width = quilt.child('对折').width;
    } else this.lock('被子');
    return true;
  }
  private dry(dryer: Node): void {
    this.done.吹风机++;
    dryer.child('图').scaleX = -1;
    const blow = (): void => {
      this.PlaySound('吹风机');
      fadeOut(this.part('床点/湿'), 2);
      this.flash('吹风机/风', 2);
    };
    // The dryer stops 230 to the right of the bed's point and its wind sits 160 to its left, so
    // the draught lands at about 70, near the damp patch at 50. The wait of 2 matches the fade and
    // the flash.
    dryer.run(this.flyTo('床点', 230, 135), call(blow), wait(2), this.flyHome(dryer, 0));
  }

  private turnCabinet(): void {
    const open = this.turn('柜子');
    this.PlaySound(open ? '开柜门' : '关柜门');
    this.part('干净衣服').active = open;
  }
  private wearRags(rags: Node): void {
    this.done.穿破衣服 = 1;
    this.wears = '破衣服';
    this.putAway(rags, '床点', () => this.showWife());
  }
  /** What she has worn until now falls to the floor. */
  private dress(dress: Node): void {
    this.wears = '干净衣服';
    this.lock('柜子');
    const changed = (): void => {
      this.showWife();
      showOnly(this.part('柜子'), '关');
      // The rest applies if she had the rags on: they are no longer counted as worn and drop to
      // the floor, locked for the 0.25 the fall takes, and can then still be burnt.
      if (!this.done.穿破衣服) return;
      this.done.穿破衣服 = 0;
      const rags = this.part('场景点/破衣服');
      rags.active = true;
      this.lock('场景点/破衣服', 0.25);
      rags.run(moveBy(0.25, -200, -380));
    };
    this.putAway(dress, '床点', changed);
  }
  /** Out of her nightclothes the mark on her neck shows. */
  private showWife(): void {
    const { wears, done } = this;
    // explode raises its counter before this runs, so after the bang the sooty variant of her
    // current clothes is played, and a later change of clothes keeps the soot.
    this.part('阿香')
      .need(Skeleton)
      .play(done.香水爆炸 ? `${wears}熏黑` : wears);
    // Once powdered, the mark stays hidden through later changes of clothes.
    this.part('阿香/草莓').active = wears !== '睡衣' && !done.粉扑;
  }
  private powder(puff: Node): void {
    this.done.粉扑++;
    // One pat lasts 0.15 + 0.3 + 0.15 = 0.6 and is played twice, so the mark vanishes 1.2 after
    // the puff arrives.
    const pat = sequence(scaleTo(0.15, 1.2), scaleTo(0.3, 0.8), scaleTo(0.15, 1));
    const covered = call(() => void (this.part('阿香/草莓').active = false));
    puff.run(
      this.flyTo('阿香/草莓'),
      call(() => this.PlaySound('粉扑')),
      pat,
      pat,
      covered,
      this.flyHome(puff, 0),
    );
  }
  private spray(bottle: Node): void {
    this.done.香水++;
    const hiss = (): void => {
      this.PlaySound('喷香水');
      this.flash('香水/雾', 1);
      fadeOut(this.part('味道'), 1);
    };
    bottle.run(this.flyTo('阿香/草莓', 170), call(hiss), wait(1), this.flyHome(bottle, 0));
  }
  private explode(bottle: Node): void {
    this.done.香水爆炸++;
    const bang = (): void => {
      this.PlaySound('爆炸');
      this.showWife();
      this.flash('爆炸', 0.7);
    };
    this.putAway(bottle, '点火点', bang);
  }
}
