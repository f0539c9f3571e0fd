import { hide, inRows, instantiate, Label, moveTo, type Node, type Prefab, Skeleton } from '#engine';
import type { LevelGameBase } from '#script/view/base/LevelGameBase.ts';

/** Where a close-up waits, and how long it takes from there. */
const BELOW = -1200;
const SLIDE = 0.25;

/** Where a bubble hangs on its speaker, how large it is, and whether it is mirrored. */
export type BubblePlace = readonly [x: number, y: number, scale: number, side?: -1];

/** Lines in bubbles, and the close-ups of those who say them. */
export class Voices {
  constructor(
    private readonly level: LevelGameBase,
    private readonly bubble: Prefab,
    /** Seconds by the name of each sound. */
    private readonly soundTime: Readonly<Record<string, number>>,
  ) {}

  /** The doll in that node says a line from that folder. Its bubble stays so many seconds longer; then it goes on. */
  say(who: Node, folder: string, line: string, [x, y, scale, side]: BubblePlace, then: () => void, lingers = 0): void {
    const sound = `${folder}/${line}`;
    const seconds = this.soundTime[sound] ?? 3;
    const [doll] = who.all(Skeleton);
    const bubble = who
      .addChild(instantiate(this.bubble))
      .setPosition(x, y)
      .setScale(scale * (side ?? 1), scale);
    bubble
      .child('Label')
      .setScale(side ?? 1, 1)
      .need(Label).text = inRows(line, 8);
    doll?.play('shuohua', 0);
    this.level.PlaySound_Other(sound); // two may answer at once
    const end = (): void => {
      bubble.destroy();
      then();
    };
    this.level.timeline([
      [seconds, () => doll?.play(lingers ? 'daiji2' : 'daiji', 0)],
      [seconds + lingers, end],
    ]);
  }

  /** The role of that button slides up on a panel to that height, says a line, and slides away. */
  closeUp(panel: Node, button: Node, height: number, line: string, then: () => void, lingers = 0): void {
    const name = button.child('Label').need(Label).text;
    panel.child('Label').need(Label).text = name;
    panel.child('Img').destroyChildren();
    panel.child('Img').addChild(button.child('RoleImg').clone()).setPosition(0, 0).setScale(1);
    panel.stop();
    panel.active = true;
    panel.y = BELOW;
    panel.run(moveTo(SLIDE, panel.x, height));
    const leave = (): void => {
      panel.run(moveTo(SLIDE, panel.x, BELOW), hide());
      then();
    };
    this.level.scheduleOnce(() => this.say(panel, name, line, [90, 280, 0.6], leave, lingers), 2 * SLIDE);
  }
}
