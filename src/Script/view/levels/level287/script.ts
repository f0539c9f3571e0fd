/*
 * Runs the level in which proofs are collected against the wife until the husband gets up. begin
 * ties each thing to a tap, a hammer blow or a page to read, and these lead, some through a short
 * animation, to pick. react then answers a proof: she makes her excuse, he stirs or wakes, and the
 * meter moves. The longer animations set locked first and end in unlock or pick, so that nothing
 * else is started meanwhile.
 */
import { call, fadeTo, hide, moveBy, moveTo, scaleTo, together, turnBy, type Vec2 } from '#engine';
import { playOnce } from '#script/view/base/playOnce.ts';
import { EvidencePick } from '#script/view/kinds/EvidencePick/EvidencePick.ts';
import { PICKS, type Proof } from '#script/view/kinds/EvidencePick/proof.ts';
import { type Find, finds, NEWS, PAPERS, PLEA } from './data.ts';

export { Level_13_DN } from './Level_13_DN.ts';

const SMALL = [0.2, 0.2] as const;
/** How far he comes out from under his quilt. */
const RISE = { lying: 0, half: 90, awake: 170 };

/** A rich man will not wake up, and his wife does not mind. Ten proofs of what she is up to get him out of bed. */
export class Level_287 extends EvidencePick<Find> {
  /** His will to live. */
  hp = 0;
  protected override readonly proofs = finds;
  private photoTaps = 0;

  protected override begin(): void {
    this.onTap('大嫂', () => this.dsSpeak(PLEA, 2));
    this.hammer({ 保险柜: ['cz1', () => this.breakSafe()], 裂纹: ['cz2', () => this.breakFloor()] });
    this.onTap('照片', () => this.knockPhoto());
    this.onTap('电脑', () => this.show('alertDN'));
    // The button inside alertDN reports back through this event on the level's own node, so the
    // computer's overlay needs no reference to the level.
    this.node.once('dn-ok', this.onDNOK, this);
    this.onTap('电视', () => this.watchNews(), { once: true });
    this.onTap('煤气罐', () => this.inspectGas(), { once: true });
    for (const name of ['包包', '柜子', '抽屉']) this.hatch(name);
    for (const name of ['除颤器', '药罐', '黑暗料理'] as const) this.onTap(name, () => this.pick(name), { once: true });
    for (const name of PAPERS) {
      // It is the large page that flies to the tray; the small thing in the scene is merely hidden
      // by the last callback.
      const take = (): void => this.pick(name, { thing: `alertTX/group/${name}`, shrinks: SMALL, at: 'pointNode' });
      this.onRead(name, take, () => this.hide(name));
    }
    this.music('bgm1');
  }

  /**
   * The new proof is already in vCount here, so the tenth meets PICKS. He wakes if xCount is still
   * 0; otherwise he stirs as before. hp is raised before count, which gets both the new total and
   * the step.
   */
  protected override react(proof: Proof, at: Vec2): void {
    this.dsSpeak(proof, 3);
    if (this.vCount === PICKS && this.xCount === 0) this.wake();
    else this.husbandStir(3);
    this.hp += proof.value;
    this.count(this.hp, proof.value, at);
  }

  // ---- The two of them

  private dsSpeak(words: Pick<Proof, 'line'>, seconds: number): void {
    this.playClip('大嫂', 'daiji_shuohua');
    this.scheduleOnce(this.dsRest, seconds);
    // For a proof, seconds is 3: she starts to talk at once, the words come at 0.8 s and last 2 s,
    // and dsRest follows at 3 s, just after they have gone.
    this.scheduleOnce(() => this.speak('大嫂', words, seconds - 1), 0.8);
  }
  private dsRest(): void {
    this.playClip('大嫂', 'daiji');
  }

  private husbandStir(seconds: number): void {
    this.scheduleOnce(this.lieBack, seconds);
    this.moveHusband('qishen_biyan', RISE.half, () => {
      this.playClip('丈夫', 'daiji_qishen_biyan');
      this.say('丈夫/梦话', '...', 2, 'xxx');
    });
  }
  private lieBack(): void {
    this.moveHusband('tangxia_biyan', RISE.lying, () => this.doll('丈夫').play('daiji', 1));
  }
  private wake(): void {
    // The stir from the proof before may still have lieBack waiting, which would lay him down
    // again after he has woken.
    this.unschedule(this.lieBack);
    this.moveHusband('qishen_zhenyan', RISE.awake);
  }
  private moveHusband(clip: string, rise: number, done?: () => void): void {
    const doll = this.doll('丈夫');
    // A new rise can begin while he is still sinking back. Stopping that move first keeps the two
    // from pulling at the same position, and the fixed target height keeps repeated stirs from
    // adding up.
    doll.node.stop();
    doll.node.run(moveTo(0.4, 0, rise));
    playOnce(doll, clip, done);
  }

  // ---- What takes more than a tap

  /** Three knocks in quick succession bring it down. */
  private knockPhoto(): void {
    const photo = this.part('照片');
    if (++this.photoTaps < 3) {
      photo.run(turnBy(0.1, 5), turnBy(0.1, -5));
      // Half a second after a knock the count goes back to 0. The nudge of 5 degrees and back
      // leaves the photo at the angle it had.
      this.scheduleOnce(this.forgetKnocks, 0.5);
      return;
    }
    this.locked = true;
    this.disable(photo);
    // The safe is there before the photo starts to fall, so it comes into view behind it. The
    // photo drops for 0.5 s and fades for 0.2 s, and input opens again after 0.7 s.
    this.part('保险柜').active = true;
    const unlock = call(() => this.unlock());
    photo.run(together(moveBy(0.5, 0, -100), turnBy(0.5, 30)), fadeTo(0.2, 0), unlock, hide());
  }
  private forgetKnocks(): void {
    this.photoTaps = 0;
  }

  private breakSafe(): void {
    const opened = (): void => {
      this.unlock();
      // The antique can be taken once the door has dropped and faded, 0.4 s after the blow, and
      // not through the closed door.
      this.onTap('古董', () => this.pick('古董', { at: 'gd' }), { once: true, always: true });
    };
    // The safe's own box shrinks to nothing, so it no longer covers the antique inside it.
    this.part('保险柜').setSize(0, 0);
    this.part('古董').active = true;
    this.part('门').run(together(moveBy(0.2, 0, -100), turnBy(0.2, -30)), fadeTo(0.2, 0), call(opened), hide());
    this.PlaySound('敲木板');
  }

  private breakFloor(): void {
    this.rock();
    this.hide(['地板', '裂纹']);
    this.show('破地板');
    this.PlaySound('敲木板');
    // The floor comes back without its crack, so the hammer has no second go at it.
    const mend = (): void => {
      this.unlock();
      this.hide('破地板');
      this.show('地板');
    };
    this.timeline([
      [1, () => this.pick('金砖')],
      [2, mend],
    ]);
  }

  private onDNOK(): void {
    // With the proof taken from it, the computer must not open the overlay again.
    this.disable('电脑');
    this.pick('学习资料', { shrinks: SMALL });
  }

  private watchNews(): void {
    const news = this.part('xinwenA');
    const { x, y } = this.part('电视');
    const comeOut = (): void => {
      // The large picture starts at the television's place and a quarter of its size, and is
      // placed before it is made active so that it does not flash up elsewhere. It reaches the
      // middle at 1 s and stays there until it is picked at 3.5 s.
      news.setPosition(x, y).setScale(0.25).active = true;
      news.run(together(scaleTo(0.5, 1), moveTo(0.5, 0, 0)));
      this.PlaySound(NEWS);
    };
    this.locked = true;
    this.show('电视/新闻');
    this.timeline([
      [0.5, comeOut],
      [3.5, () => this.pick('新闻', { thing: news, shrinks: SMALL })],
    ]);
  }

  /** A copy comes forward to be looked at; the canister stays where it is. */
  private inspectGas(): void {
    const copy = this.content.addChild(this.part('煤气罐').clone());
    this.locked = true;
    copy.run(moveBy(0.2, -100, 0));
    // The move acts on the copy and the growth on its first child, so the picture has to stay
    // first in that node.
    copy.children[0]?.run(scaleTo(0.2, 2));
    this.scheduleOnce(() => this.pick('煤气罐', { thing: copy, shrinks: [1, 0.2] }), 1.2);
  }
}
