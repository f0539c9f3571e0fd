import { type Label, moveBy, moveTo, type Node, type Running, Skeleton, scaleTo, together, wait } from '#engine';
import { fadeIn, fadeOut } from '#script/view/base/moves.ts';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import { DebtLevel, type EndOptions } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { SceneLayers } from '#script/view/kinds/FindPicture/SceneLayers.ts';

const [OUTSIDE, CABIN] = [0, 1];
/** How far the salesman sinks to be out of sight. */
const SUNK = 1110;
/** How far he rises when he has shown his true face, and has grown. */
const LOOMS = 130;

/** A private jet, going cheap. It is made of paper, and so is its crew. */
export class Level_257 extends DebtLevel {
  minLabel!: Label;

  override keepsFinds = true;
  override priceSign = -1;
  override propCooldown = 0.5;
  override end: EndOptions = { view: true, stopsMusic: true };

  private scenes!: SceneLayers;
  private salesman!: Node;
  private standsAt = 0;
  private sinking?: Running;

  protected override setUp(): void {
    this.scenes = new SceneLayers(this, [{ layer: '机外', lens: '放大镜' }, { layer: '机舱' }], { things: 'stay' });
    this.salesman = this.part('销售');
    this.standsAt = this.salesman.y;
    this.ignoreTaps('销售', '骨架', '舱内', '放大镜ui图片', '防盗锁');

    let unlocked = false;
    const unlock = (): void => {
      unlocked = true;
      this.part('钥匙').active = false;
      this.PlaySound_Other('开锁');
      this.scheduleOnce(this.openDoor, 0.5);
    };
    this.carry('钥匙', { drop: { on: this.part('防盗锁'), do: unlock } });
    this.button('飞机门', () => unlocked && this.ChangeScene(CABIN));
    this.button('人物1', () => this.say('人物1'));
    this.showMask.child('closeViewBtn').on('touchend', () => this.ChangeScene(OUTSIDE));

    let omens = 0;
    for (const omen of ['储物盒', '香炉'])
      this.part(omen).once('found', () => {
        if (++omens === 2) this.voice.music();
      });
    this.part('喇叭').once('found', () => this.PlaySound_Other('自行车铃'));

    this.ChangeScene(OUTSIDE);
    warnOfHorror();
  }

  private openDoor(): void {
    for (const door of ['飞机门', '放大镜ui图片']) {
      fadeOut(this.part(door).child('关'), 0.6);
      fadeIn(this.part(door).child('开'), 0.6);
    }
    this.PlaySound_Other('飞机舱门');
    this.OnAnswer(this.part('防盗锁'));
    this.part('防盗锁').active = false;
  }

  /** Goes outside or into the cabin. What the data give a scene is gone by then if it has been found. */
  ChangeScene(scene: number): void {
    this.scenes.show(scene);
    this.dialogue.speech.clear();
    for (const { name, sceneType = -1 } of Object.values(this.priceDataMap)) {
      const thing = this.clickNodeData[name];
      if (!thing || sceneType === -1) continue;
      thing.active = (sceneType === scene || sceneType === OUTSIDE) && !thing.find('Circle')?.active;
    }
    this.showMask.child('closeViewBtn').active = scene === CABIN;
    this.sinking?.stop();
    this.salesman.y = this.standsAt - (scene === CABIN ? SUNK : 0);
  }

  /** In the cabin he comes up through the floor for each line, and stays only for his last. */
  override ShowQiPaoKuang(who: string, text: string, voiced = true): void {
    const { salesman, standsAt } = this;
    this.sinking?.stop();
    salesman.y = standsAt;
    if (this.scenes.current === CABIN && !this.hasEnded)
      this.sinking = salesman.run(wait(this.lengthOf(text)), moveTo(0.2, salesman.x, standsAt - SUNK));
    super.ShowQiPaoKuang(who, text, voiced);
  }

  protected override succeed(after: number): void {
    this.minLabel.text = '底价：0';
    super.succeed(after);
  }
  override ShowGameEnd(): void {
    super.ShowGameEnd();
    this.sinking?.stop();
    this.salesman.y = this.standsAt;
    const { salesman } = this;
    const doll = salesman.need(Skeleton);
    this.schedule(() => this.dialogue.speech.follow());
    this.scheduleOnce(() => {
      doll.timeScale = 0.5;
      doll.play('gui1', 1);
      salesman.run(together(scaleTo(0.4, 1.5), moveBy(0.4, 0, LOOMS)));
    }, 0.1);
  }
}
