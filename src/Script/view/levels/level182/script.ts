/*
 * Runs the scares of level 182 as endless loops and quiets them when their source is found.
 * `setUp` waits for the horror warning, then `haunt` starts the loops on nodes that ignore taps. A
 * find arrives through `found`, which looks up the answer's name in `reactions`; there the moving
 * node is halted and either put to rest or given one last pass. The flickering light is the
 * exception and goes on after the lamp is found.
 */
import {
  type Action,
  call,
  fadeTo,
  forever,
  hide,
  moveBy,
  moveTo,
  type Node,
  repeat,
  sequence,
  turnTo,
  wait,
} from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { VoiceOptions } from '#script/view/base/LevelVoice.ts';
import { showOnly } from '#script/view/base/moves.ts';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import { Level_52 } from '#script/view/kinds/FindPicture/variants.ts';

/** A night in a guest house that promises perfect quiet. Each scare comes again and again until its source is found. */
export class Level_182 extends Level_52 {
  override speech: VoiceOptions = { overlap: true };
  /** The haunting has begun, but the neighbour has not shown himself yet. */
  private neighbourUnseen = false;

  protected override setUp(): void {
    // These nodes only show something; the answers are separate nodes, such as 摇椅 for 摇椅动.
    this.ignoreTaps('灯闪', '摇椅动', '女鬼', '盆', '电视机动', '白蒙版', '窗户蒙版', '野人', '皮球点');
    for (const closeUp of ['恐怖照片', '大拍立得'].map((name) => this.showMask.child(name)))
      closeUp.on('touchend', () => void (closeUp.active = false));
    warnOfHorror(() => this.scheduleOnce(this.haunt, 0.3));
  }

  override OnAnswer(answer: Node): boolean {
    // Returns before the base class hears of the tap, so an early one neither counts nor costs
    // time.
    return !(answer.name === '隔壁的野人' && this.neighbourUnseen) && super.OnAnswer(answer);
  }
  protected override found(answer: Node): void {
    // Answers without an entry, such as 灯, simply have no reaction.
    this.reactions[answer.name]?.(answer);
    super.found(answer);
  }
  protected override complete(held: number): void {
    this.part('皮球').stop();
    super.complete(held);
  }

  private haunt(): void {
    this.voice.music('bgm1');
    this.rollBall(this.part('皮球'), this.part('皮球点'));
    const photo = this.part('诡异合照');
    // One tap both opens the close-up and counts the photo as found.
    const look = (): void => {
      this.showMask.child('恐怖照片').active = true;
      this.OnAnswer(photo);
    };
    this.prop(photo, { missed: look });

    const loop = (node: Node, ...pass: Action[]) => node.run(forever(sequence(...pass)));
    // An answer can be found before the haunting begins. Its reaction has then already run and
    // would not stop a loop started later, so the active `Circle` serves as the sign to leave that
    // scare out.
    const unlessFound = (source: string, ...scare: Parameters<typeof loop>): void => {
      if (!this.part(source).child('Circle').active) loop(...scare);
    };
    // The scale starts at 0 and jumps between 1 and 0. Six flips are an even number, so each pass
    // ends with the dark sheet gone; an odd number would leave it on during the wait of 10
    // seconds.
    const flip = call((gloom) => void gloom.setScale(1 - gloom.scale));
    loop(this.part('灯闪'), wait(10), this.sound('灯电流'), repeat(6, sequence(wait(0.2), flip)));
    unlessFound('摇椅', this.part('摇椅动'), this.sound('摇椅'), turnTo(1, 10), turnTo(0.7, 0), wait(0.2));
    // One pass takes 4 + 1 + 1 + 3 = 9 seconds and ends at opacity 0, where the next one begins.
    unlessFound('缝纫机', this.part('女鬼'), wait(4), fadeTo(1, 255), this.sound('缝纫机'), wait(1), fadeTo(3, 0));
    unlessFound('电视雪花', this.part('电视机动'), wait(2), flicker());
    this.neighbourUnseen = true;
    // The sound belongs to the first pass alone. From here on, a tap on the window counts.
    const appear = call(() => {
      if (this.neighbourUnseen) this.PlaySound('黑影');
      this.neighbourUnseen = false;
    });
    unlessFound(
      '隔壁的野人',
      this.wildMan,
      wait(6),
      appear,
      this.swing(),
      call(() => void (this.part('窗户蒙版').active = false)),
    );
  }

  /** Somebody small wants it back, and plays with it. */
  private rollBall(ball: Node, spot: Node): void {
    // After the drop the ball bounces between -300, the height of the ring, and -170, at 1.2
    // seconds a bounce. It now has to be caught by a second touch.
    const play = (): void => {
      ball.setPosition(spot.x, spot.y);
      this.PlaySound('小孩');
      ball.run(forever(sequence(this.sound('拍皮球'), moveTo(0.6, -260, -300), moveTo(0.6, -260, -170))));
      const seize = (): void => {
        // Disabled before the answer is passed on, so that a further touch cannot catch the ball
        // again.
        bouncing.disable();
        ball.stop();
        this.OnAnswer(ball);
      };
      const bouncing = this.prop(ball, { missed: seize, back: true });
    };
    this.prop(ball, { drag: true, drop: { on: spot, within: 150, onScreen: true, again: true, do: play }, back: true });
  }

  private readonly reactions: Record<string, (answer: Node) => void> = {
    收音机: () => {
      MySoundMag.instance.puaseMusic();
      this.timeline([
        [0.5, () => this.PlaySound('收音机2')],
        [2.35, () => this.voice.music('bgm2')],
      ]);
    },
    // She may be halted in the middle of a fade, so her opacity has to be set back by hand.
    缝纫机: () => void (this.halt(this.part('女鬼')).opacity = 0),
    照相机: (camera) => {
      this.PlaySound('相机');
      const [flash, print] = [this.part('白蒙版'), camera.child('拍立得')];
      // Both start inactive and have to be switched on before they are animated.
      flash.active = print.active = true;
      flash.run(fadeTo(0.1, 255), fadeTo(0.5, 0), hide());
      // The wait of 0.8 outlasts the flash, which takes 0.1 + 0.5 seconds.
      print.run(wait(0.8), moveTo(0.8, 0, 26));
      this.preventMiss('照相机/拍立得');
      print.on('touchend', () => void (this.showMask.child('大拍立得').active = true));
    },
    电视雪花: () => {
      this.PlaySound('电视雪花');
      this.halt(this.part('电视机动')).run(flicker());
    },
    // Stopped mid-swing, the chair could stay tilted by up to 10 degrees.
    摇椅: () => void (this.halt(this.part('摇椅动')).angle = 0),
    猫眼: (eye) => {
      this.PlaySound('猫叫');
      eye.run(moveBy(0.2, 150, 0), hide());
    },
    隔壁的野人: () => {
      this.halt(this.wildMan).run(this.swing());
      this.PlaySound('野人叫');
    },
  };

  private get wildMan(): Node {
    return this.part('野人').child('荡藤');
  }
  private swing(): Action {
    // The swing ends at -50, so without this reset the next pass would have nowhere to turn.
    const start = call((man) => {
      man.angle = -90;
      this.part('窗户蒙版').active = true;
    });
    return sequence(start, turnTo(1, -50));
  }
  private halt(scare: Node): Node {
    scare.stop();
    return scare;
  }
  private sound(name: string): Action {
    return call(() => this.PlaySound(name));
  }
}

/** The television shows its two pictures in turn, and goes dark. */
function flicker(): Action {
  // From a dark screen the first turn shows 雪花, since neither picture is active.
  const other = call((set) => showOnly(set, set.child('雪花').active ? '人脸' : '雪花'));
  // Six turns of 0.25 make 1.5 seconds; -1 then leaves neither picture showing.
  return sequence(
    repeat(6, sequence(wait(0.25), other)),
    call((set) => showOnly(set, -1)),
  );
}
