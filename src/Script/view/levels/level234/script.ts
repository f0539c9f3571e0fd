/*
 * Runs a level with two scenes, of which one shows at a time. Finding the ticket turns it into
 * something to drag, and dropping it on 进站口 shows the platform; the close button or a tap on a
 * bare spot goes back. Finding the tricycle brings up a handle, and pushing that to the right
 * reverses the tricycle and reveals the last find outside. The platform picture 蒙版 is switched by
 * hand next to the scenes, and its visibility also tells missed() which scene is on.
 */
import { moveBy, moveTo, type Node, type Vec2 } from '#engine';
import { showTips } from '#script/view/base/tipBanner.ts';
import { SceneLayers } from '#script/view/kinds/FindPicture/SceneLayers.ts';
import { Level_232 } from '#script/view/kinds/FindPicture/variants.ts';

/** Everybody goes home for the New Year. Only who has a ticket gets to see the platform. */
export class Level_234 extends Level_232 {
  private scenes!: SceneLayers;
  private announced = false;

  protected override setUp(): void {
    this.scenes = new SceneLayers(this, [{ layer: '站外' }, { layer: '站内' }], { things: 'stay' });
    this.ignoreTaps('进站口', '蒙版');
    this.dropTicket(this.part('车票'));
    this.parkTricycle(this.part('三轮车'), this.part('行车记录仪'));
    this.addButton(this.part('closeBtn'), () => this.leave());
  }

  /** On the platform a tap that hits nothing leads out again, and the banner is never a miss. */
  protected override missed(at: Vec2): void {
    // A hidden node still has a place, so being shown is checked before the position.
    const isOn = (name: string): boolean => this.part(name).shown && this.CheckInRect(at, this.part(name));
    if (isOn('2')) return;
    if (isOn('蒙版')) this.leave();
    else super.missed(at);
  }

  private dropTicket(ticket: Node): void {
    // Where the finger last was. It stays null if the ticket is tapped without being moved.
    let at: Vec2 | null = null;
    // Counts the find and then sets the ticket up again, now to be dragged. A player who dragged
    // it to the entrance right away is told to do it once more.
    const pickUp = (): void => {
      this.OnAnswer(ticket);
      const early = at && this.CheckInRect(at, this.part('进站口'));
      showTips(this.part('2'), early ? '先捡票，再检票！\n再拖一次' : '有票了！\n拖到进站口试试');
      const show = (): void => {
        // The ticket goes home first, so it lies ready for another visit; again: true keeps the
        // drop working.
        prop.goHome();
        this.enter();
      };
      const prop = this.prop(ticket, {
        drag: true,
        drop: { on: this.part('进站口'), again: true, do: show },
        back: 0.25,
      });
    };
    this.prop(ticket, { moved: (_x, _y, finger) => void (at = finger), missed: pickUp });
  }

  private enter(): void {
    this.scenes.show(1);
    this.part('蒙版').active = true;
    if (!this.announced) this.PlaySound('列车到站');
    this.announced = true;
  }
  private leave(): void {
    this.scenes.show(0);
    this.part('蒙版').active = false;
    // Cuts the announcement short when the player leaves before it is over.
    this.voice.stop('列车到站');
  }

  private parkTricycle(tricycle: Node, dashcam: Node): void {
    const [handle, sign] = [this.part('三轮车拖动'), this.part('请注意倒车')];
    const reverse = (): void => {
      // Comes first because a second push would carry the riders another 100, while the body, sent
      // to a fixed place, would stay at 100.
      prop.disable();
      this.PlaySound('倒车请注意');
      handle.active = false;
      sign.active = true;
      // The body starts at 0 inside 车位, so moving to 100 equals moving by 100. The riders start
      // elsewhere and need moveBy. All take 3 seconds and so stay together.
      tricycle
        .child('车位')
        .child('车身')
        .run(moveTo(3, 100, 0));
      for (const rider of [dashcam, sign, tricycle.child('Circle')]) rider.run(moveBy(3, 100, 0));
    };
    const prop = this.prop(handle, { swipe: { way: 'right', over: 50, do: reverse } });
    // Without the find there is no handle, so the push cannot come first.
    tricycle.once('found', () => void (handle.active = true));
    this.prop(dashcam, { tap: () => this.OnAnswer(dashcam) });
  }
}
