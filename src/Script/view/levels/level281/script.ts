/*
 * Runs a debt level in which valuables are found in three scenes. The handlers of all scenes are
 * wired at once, then the first scene opens; a slide, a carried thing or the hammer uncovers what
 * can be found. A find goes through OnAnswer, and found tidies it away. When a scene is complete,
 * the level is won, lost or moved on to the next scene, after the last line has had its time.
 */
import { call, fadeTo, moveBy, type Node, wait } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';
import { lock } from '#script/view/base/screenLock.ts';
import type { CounterOptions } from '#script/view/kinds/DebtLevel/DebtCounter.ts';
import type { EndOptions } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { hammer } from '#script/view/kinds/DebtLevel/hammer.ts';
import { PictureDebt } from '#script/view/kinds/DebtLevel/PictureDebt.ts';
import { box, giveWay, makeFindable, quake, slide } from '#script/view/kinds/DebtLevel/tools.ts';
import type { LayoutOptions } from '#script/view/kinds/FindPicture/layout.ts';
import { SceneLayers, STAGES } from '#script/view/kinds/FindPicture/SceneLayers.ts';
import { NOT_HOME } from './data.ts';

/** What is carried off when it has been found. */
const SEIZED = ['沙发', '地毯', '名表'];
/** Seconds that a find without a line holds up the end of a scene. */
const SILENT_FIND = 0.5;

/** A debtor in rags, and his home from the porch to the bedroom. */
export class Level_281 extends PictureDebt {
  /** The things of each scene. */
  clickNdeFathers: Node[] = [];
  progressBar!: Node;

  override list: PictureDebt['list'] = 'priceData';
  override layout: LayoutOptions = { top: 285 };
  override counting: CounterOptions = { jumps: false };
  override end: EndOptions = { stopsMusic: true };
  override fliesHome = 0.35;

  private scenes!: SceneLayers;

  protected override setUp(): void {
    // Layer i is paired with gameData[i], so both lists must keep the same order.
    const scenes = this.clickNdeFathers.map(({ name }, i) => ({ layer: name, ...this.gameData[i] }));
    this.scenes = new SceneLayers(this, scenes, {
      things: 'stay',
      progress: { bar: this.progressBar, widths: STAGES },
    });
    this.ignoreTaps('场景2底图', '场景3底图', '砸地板点', '保险柜门');
    this.porch();
    this.livingRoom();
    this.bedroom();
    this.SceneSwitch(0);
  }
  /** Enters the porch, the living room or the bedroom. */
  SceneSwitch(scene: number): void {
    this.dialogue.speech.clear();
    this.scenes.show(scene);
  }

  private porch(): void {
    const [door, card] = [this.part('门'), this.part('门卡')];
    let reply: Node | null = null;
    const answer = (): void => {
      door.child('敲').active = false;
      // A second knock takes down the earlier reply first, so that two bubbles do not overlap.
      reply?.destroy();
      reply = this.dialogue.speech.say(this.part('门上聊天'), NOT_HOME, 2.2);
    };
    this.button('门', () => {
      door.child('敲').active = true;
      this.PlaySound('敲门声');
      this.scheduleOnce(answer, 0.8);
    });
    slide(this, '门口地毯', 'left', (mat) => {
      mat.run(moveBy(0.5, -200, 0));
      card.active = true;
    });
    // The card counts as a find only after the door has taken it, so it is made findable here,
    // just before it is answered.
    const accepted = (): void => {
      makeFindable(card);
      this.OnAnswer(card);
      this.PlaySound_Other('开普通门');
    };
    const swipe = (): void => {
      card.child('平放').active = false;
      card.child('手持').active = true;
      // The stroke runs from 200 above the door's y to 200 below it; accepted comes last in the
      // sequence, so the find waits for the full 0.5 s.
      card.setPosition(door.x + 30, door.y + 200).run(moveBy(0.5, 0, -400), call(accepted));
    };
    this.carry('门卡', { drop: { on: door, do: swipe } });
  }

  private livingRoom(): void {
    const room = this.part('场景2底图');
    const breakFloor = (): void => {
      const shards = room.child('地面碎');
      quake(this);
      giveWay(this, [room.child('地面'), shards], ['一地名酒']);
      shards.run(wait(1), fadeTo(0.5, 0));
      room.child('名酒').active = true;
    };
    const thud = (): void => this.PlaySound_Other('砸地');
    hammer(this, '锤子', { 砸地板点: { from: [100, 150], begins: thud, ends: 0.2, do: breakFloor } });
    // 名酒 is the picture on the floor; the find itself is 一地名酒, and finding that hides the picture.
    this.part('一地名酒').once('found', () => void (room.child('名酒').active = false));
    slide(this, '电视柜', 'right', (cabinet) => {
      this.part('私房钱').active = true;
      cabinet.run(moveBy(0.5, 400, 0));
      this.PlaySound_Other('暗格');
    });
  }
  private switchOn(television: Node): void {
    television.child('开').active = true;
    this.PlaySound_Other('电视');
    this.study(television, '电视', { seconds: 0.2 });
  }

  private bedroom(): void {
    const [dog, safe] = [this.part('狗子'), this.part('保险柜门')];
    const open = (): void => {
      this.PlaySound_Other('开门');
      showOnly(safe, 1);
      this.part('借条').active = true;
      showOnly(dog.setPosition(-574, -177), 0);
    };
    // The dog is set at the safe with its other picture; 1.1 s later open puts it back, shows the
    // open safe and brings out 借条.
    const scan = (): void => {
      showOnly(dog.setPosition(-540, 35), 1);
      this.PlaySound_Other('扫描');
      this.scheduleOnce(open, 1.1);
    };
    this.carry('狗子', { drop: { on: safe, do: scan } });
    this.button('抽屉', box(this, '抽屉', ['名表']));
    this.button('名表', (watch) => this.OnAnswer(watch), true);
    this.button('女人', () => this.say('点击女人'));
    slide(this, '一床钱', 'right', (bed) => {
      // The sheet has to go first: only now can the bed be found, and a tap on the money counts
      // for the bed.
      bed.child('床单').active = false;
      bed.child('一床钱').active = bed.child('床单开').active = true;
      makeFindable(bed);
      this.button('一床钱', () => this.OnAnswer(bed), true);
      bed.once('found', () => void (bed.child('一床钱').active = false));
    });
  }

  /**
   * Once the count is full, further taps are refused. 电视 needs two taps: the first switches it on
   * and returns false, the next reaches the base class.
   */
  override OnAnswer(thing: Node): boolean {
    if (this.answerNum >= this.answerCount) return false;
    if (thing.name !== '电视' || thing.child('开').active) return super.OnAnswer(thing);
    this.switchOn(thing);
    return false;
  }
  protected override found(thing: Node): void {
    thing.child('Circle').run(wait(0.5), fadeTo(0.2, 0));
    if (SEIZED.includes(thing.name)) thing.active = false;
    super.found(thing);
  }

  /** A scene has been searched: it is enough, or the next one opens. After the last there is no more to get. */
  protected override complete(held: number): void {
    // The wait is the length of the spoken line, or 0.5 s without one, plus held: a silent find
    // with held at 1 waits 1.5 s. With three layers, scene 2 makes next 3, which is the end.
    const after = (this.clue.str ? this.lengthOf(this.clue.str) : SILENT_FIND) + held;
    const next = this.scenes.current + 1;
    if (this.settled) this.succeed(after);
    else if (next === this.clickNdeFathers.length) this.lose(after);
    else {
      lock(this, after);
      // A startTie still pending could otherwise come due while the scene changes.
      this.unschedule(this.startTie);
      this.scheduleOnce(() => this.SceneSwitch(next), after);
    }
  }
}
