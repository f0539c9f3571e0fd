import {
  call,
  forever,
  moveBy,
  moveTo,
  type Node,
  scaleTo,
  sequence,
  type TouchEvent,
  together,
  turnBy,
  wait,
} from '#engine';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { PictureViewport } from '#script/view/base/PictureViewport.ts';
import { lockUntilPopup } from '#script/view/base/screenLock.ts';

/** Who must be on the motorbike before each rider finds a hold. */
const mSetObj: Readonly<Record<string, readonly number[]>> = { 1: [], 2: [], 3: [1, 2], 4: [2], 5: [2], 6: [3], 7: [4], 8: [5], 9: [5, 8], 10: [7] }; // biome-ignore format: a table

/** How strong a rider's shadow is: where he finds a hold, and where nobody carries him yet. */
const [FREE, BARRED] = [140, 45];

/** A family of ten and one motorbike: they are stacked from the bottom up, and then it drives off. */
export class level_311 extends LevelGameBase {
  override levelNum = 1;
  eventNode!: Node;
  showMask!: Node;
  showImg!: Node;
  /** The tray: each child is a slot with a rider in it, who is named by his number. */
  propNode!: Node;
  /** The motorbike; its "显示节点" has every rider in his place, hidden. */
  carNode!: Node;

  override clock: ClockOptions = {
    unit: '',
    autoStart: true,
    loud: false,
    pulse: 'swells',
    videos: 'unasked',
    rescue: 'one',
  };
  private viewport!: PictureViewport;

  override start(): void {
    super.start();
    const { showImg: picture, showMask: mask } = this;
    this.viewport = this.eventNode.add(PictureViewport, { picture, mask, fit: 'height', pinch: 0, wheel: 0 });
    for (const slot of this.propNode.children) this.letDrag(slot.children[0] as Node, slot);
    this.shade();
  }
  /** The clock does not wait for the hint. */
  override openPop(): void {}

  private seatOf(id: string | number): Node {
    return this.carNode.child('显示节点').child(`${id}`);
  }
  private letDrag(rider: Node, slot: Node): void {
    const rest = rider.scale;
    const drop = (e: TouchEvent): void => {
      e.stopPropagation();
      const inPlace = this.viewport.CheckInRect(rider.toWorld(), this.seatOf(rider.name));
      if (inPlace && this.isCarried(rider.name)) this.seat(rider);
      else slot.addChild(rider).setScale(rest).setPosition(0, 0);
    };
    rider
      .on('touchstart', (e: TouchEvent) => {
        e.stopPropagation();
        this.carNode.addChildInPlace(rider);
        rider.setScale(1);
      })
      .on('touchmove', (e: TouchEvent) => {
        e.stopPropagation();
        this.scrollFor(rider.setWorldPosition(e.touch));
      })
      .on('touchend', drop)
      .on('touchcancel', drop);
  }
  /** The picture gives way to a rider who reaches over the screen's side. */
  private scrollFor(rider: Node): void {
    const { x } = rider.toWorld();
    const reach = (rider.width / 4) * this.showImg.scale;
    this.viewport.pan(Math.max(0, reach - x) - Math.max(0, x + reach - this.world.root.width), 0);
  }
  private isCarried(id: string): boolean {
    return mSetObj[id]?.every((carrier) => this.seatOf(carrier).active) ?? false;
  }
  private shade(): void {
    for (const shadow of this.carNode.child('圈/影子').children)
      shadow.opacity = this.isCarried(shadow.name) ? FREE : BARRED;
  }
  private seat(rider: Node): void {
    const seat = this.seatOf(rider.name);
    this.PlaySound_Other('成功4');
    rider.active = false;
    seat.active = true;
    seat.run(scaleTo(0.4, 1.2), scaleTo(0.4, 1));
    this.shade();
    if (!Object.keys(mSetObj).every((id) => this.seatOf(id).active)) return;
    this.stopClock();
    this.scheduleOnce(this.onOver, 0.5);
  }

  private onOver(): void {
    lockUntilPopup(this);
    if (this.showImg.x === 0) this.driveOff();
    else
      this.showImg.run(
        moveTo(0.5, 0, 0),
        call(() => this.driveOff()),
      );
  }
  private driveOff(): void {
    const bike = this.carNode;
    bike.child('圈').active = false;
    this.PlaySound('bgm1');
    for (const wheel of bike.children) if (wheel.name === '轮胎') wheel.run(forever(turnBy(1, 360)));
    bike.run(forever(sequence(scaleTo(0.5, 1, 0.8), scaleTo(0.5, 1))));
    const rock = (...degrees: number[]) => degrees.map((by) => turnBy(0.2, by));
    bike.run(
      wait(1),
      moveBy(0.2, 100, 0),
      ...rock(10, -20, 10),
      moveBy(0.2, 100, 0),
      ...rock(-10, 10),
      moveBy(0.8, 400, 0),
      together(moveBy(0.2, 100, 0), ...rock(-10)),
      ...rock(10),
      moveBy(1.5, 1200, 0),
      call(() => {
        this.voice.stop('bgm1');
        this.win(0);
      }),
    );
  }
}
