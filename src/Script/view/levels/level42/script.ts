import { fadeTo, moveBy, moveTo, type Node, together, turnTo } from '#engine';
import type { VoiceOptions } from '#script/view/base/LevelVoice.ts';
import { fadeIn } from '#script/view/base/moves.ts';
import { QuietFind } from '#script/view/kinds/FindPicture/variants.ts';

/** How near an animal must come to what it makes, and how many moves of a finger part the cloud. */
const NEAR = 450;
const CLOUD_MOVES = 16;
/** A finger that goes less far along the cloud has tapped it. */
const TAP_TRAVEL = 15;

/** An outing to the waterfall, where much is called "xiang". The sun shines on the poet's hat, and purple smoke rises. */
export class Level_42 extends QuietFind {
  override levelNum = 42;
  override speech: VoiceOptions = { cooldown: 0.5 };
  override isPunishTime = false;

  protected override setUp(): void {
    this.ignoreTaps('太阳触发点', '红脸', '紫烟', '人');
    this.part('乡里别').once('found', () => this.saySoon('乡里别'));
    this.hangCloud();
    this.hangSun();
    const [rooster, clam] = [this.part('公鸡'), this.part('蚌壳')];
    const { x, y } = rooster;
    this.pair(rooster, '相机', {
      joined: () => rooster.setPosition(-500, 500),
      missed: () => rooster.setPosition(x, y),
    });
    this.pair(clam, '象拔蚌', { joined: () => void (clam.active = false) });
  }

  override OnAnswer(thing: Node): boolean {
    if (thing.name === '帽子' && this.part('红脸').active) this.dropHat(thing);
    if (thing.name === '向日葵' && !thing.child('抬头').active) return false;
    return super.OnAnswer(thing);
  }

  /** A tap finds it, and after that a long swipe parts it. */
  private hangCloud(): void {
    const cloud = this.part('祥云');
    let [moves, travel] = [0, 0];
    const prop = this.prop(cloud, {
      pressed: () => void (moves = travel = 0),
      missed: () => travel < TAP_TRAVEL && this.OnAnswer(cloud),
      moved: (_x, _y, { dx }) => {
        travel += Math.abs(dx);
        if (!cloud.child('Circle').active || ++moves < CLOUD_MOVES) return;
        prop.disable();
        this.saySoon('原来太阳藏在这儿啊');
        cloud.child('左').run(moveTo(0.5, -300, 0));
        cloud.child('右').run(moveTo(0.5, 300, 0));
        cloud.child('Circle').run(fadeTo(0.5, 0));
        this.turnSunflower();
      },
    });
  }

  /** It slides along the sky until it stands over the poet. */
  private hangSun(): void {
    const sun = this.part('太阳');
    const prop = this.prop(sun, {
      missed: () => this.viewport.keep(sun),
      moved: (dx) => {
        sun.x += dx;
        if (!this.CheckInRect(sun.toWorld(), this.part('太阳触发点'))) return;
        prop.disable();
        sun.x = 500;
        for (const heat of ['红脸', '紫烟']) fadeIn(this.part(heat), 1);
        this.saySoon('冒烟');
        this.turnSunflower();
      },
    });
  }

  /** An animal that is brought to its elephant makes an answer with him. */
  private pair(animal: Node, makes: string, { joined, missed }: { joined(): void; missed?(): void }): void {
    const answer = this.part(makes);
    const join = (): void => {
      joined();
      answer.active = true;
      this.OnAnswer(answer);
    };
    this.prop(animal, { drag: true, missed, drop: { on: answer, within: NEAR, again: true, do: join } });
  }

  private dropHat(hat: Node): void {
    this.ignoreTaps(hat);
    this.part('香炉').active = true;
    this.saySoon('香炉');
    hat.run(together(moveBy(1, 0, -600), turnTo(1, 1440)));
  }
  private turnSunflower(): void {
    const flower = this.part('向日葵');
    flower.child('低头').active = false;
    flower.child('抬头').active = true;
  }
  private saySoon(line: string): void {
    this.scheduleOnce(() => this.PlaySound(line), 1);
  }
}
