import { scaleTo } from '#engine';
import { showNow } from '#script/view/base/moves.ts';
import type { ViewportOptions } from '#script/view/base/PictureViewport.ts';
import { playOnce } from '#script/view/base/playOnce.ts';
import { type DragOptions, drags } from '#script/view/kinds/StoryScene/Drag.ts';
import { StoryScene, TAP_TRAVEL } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { type Complaint, type Line, presents, SCOLDS, SMILES, type Woman } from './data.ts';

const RESTS = 'moren_daiji';
const WOMEN: readonly Woman[] = ['老婆', '老妈'];
/** A knock that comes so many seconds after the last is the first again. */
const PATIENCE = 5;

/** Wife and mother quarrel over the boy's marks. No present helps; a visitor does. */
export class Level_321 extends StoryScene<Line> {
  override view: ViewportOptions = { fit: 'height', wheel: 0 };
  override dragging: DragOptions = { ...drags.ghost, scrolls: 'carrying' };
  private knocks = 0;

  protected override begin(): void {
    this.timeline([
      [0.5, () => this.speak('老婆', SCOLDS, 1, '怪你！')],
      [1.5, () => this.speak('老妈', SCOLDS, 1, '都怪你！')],
      [2.5, () => this.onClickRole()],
      [2.5, () => this.onEvent()],
    ]);
  }
  private onClickRole(): void {
    const answers = (who: string, clip: string, line: Line, seconds = 2): void => {
      const answer = (): void => {
        this.playAnima(who, clip, 2);
        this.say(who, line, seconds);
        this.locked = true;
        this.scheduleOnce(() => this.unlock(), seconds);
      };
      this.onTap(who, answer, { within: TAP_TRAVEL });
    };
    answers('老婆', SCOLDS, '小孩考成这样，都是你惯的！');
    answers('老妈', SCOLDS, '小孩考成这样，你怎么管的？');
    answers('男人', 'changdou_daiji', '怎么办，怎么办。');
    answers('小孩', 'moren_daiji_shuohua', '这瓜真香！', 1.5);
  }
  private onEvent(): void {
    this.drag('鸡毛掸子', { on: ['小孩'], do: () => this.spank() });
    this.drag('游戏机', { on: ['垃圾桶'], do: () => this.throwAway() });
    this.drag('包包', {
      on: ['老婆'],
      do: () => this.favour('包包', '老婆', '老妈', '钱都花到这上面了？不知道孩子读书用啊？'),
    });
    this.drag('保健品', {
      on: ['老妈'],
      do: () => this.favour('保健品', '老妈', '老婆', '老是买这些骗人的东西，真当钱好赚啊？'),
    });
    for (const [prop, outcomes] of Object.entries(presents)) {
      this.drag(prop, { on: WOMEN, do: ({ name }) => this.present(prop, name, outcomes[name as Woman]) });
    }
    this.onTap('门', () => this.knock(), { always: true });
  }

  /** Somebody goes on in a clip for so long, and then rests. */
  private playAnima(who: string, clip: string, seconds: number): void {
    this.playClip(who, clip);
    this.scheduleOnce(() => this.playClip(who, RESTS), seconds);
  }
  private speak(who: Woman, clip: string, seconds: number, line: Line): void {
    this.playAnima(who, clip, seconds);
    this.say(who, line, seconds);
  }
  private spend(prop: string): void {
    this.locked = true;
    this.remove(prop);
  }
  private centre(): void {
    this.look(0, 0, 0.2);
  }

  // ---- What ends in words

  private present(prop: string, to: string, [takes, speaker, clip, seconds, line]: Complaint): void {
    this.spend(prop);
    this.centre();
    this.playClip(to, takes);
    this.timeline([
      [0.5, () => this.speak(speaker, clip, seconds, line)],
      [1, () => this.cower()],
    ]);
  }
  private throwAway(): void {
    this.spend('游戏机');
    this.show('垃圾桶/游戏机');
    this.timeline([
      [0.4, () => this.centre()],
      [0.6, () => this.speak('老妈', SCOLDS, 2.5, '你知道这多少钱买的嘛？说丢就丢？')],
      [1, () => this.cower()],
    ]);
  }
  /** He makes himself small until it is over. */
  private cower(): void {
    const man = this.doll('男人');
    const over = (): void => {
      this.playClip('男人', RESTS);
      this.unlock();
    };
    playOnce(man, 'suoxiao_chandou', () => playOnce(man, 'chandou_bianda', over));
  }

  // ---- What ends in a beating

  private favour(prop: string, lucky: Woman, other: Woman, line: Line): void {
    this.spend(prop);
    this.centre();
    this.playClip(lucky, SMILES);
    this.timeline([
      [0.5, () => this.speak(other, SCOLDS, 2.5, line)],
      [3, () => this.beat([other])],
    ]);
  }
  private spank(): void {
    const duster = this.part('小孩/jmdz');
    const defend = (): void => {
      this.remove(duster);
      showNow(this.part('鸡毛掸子'));
      this.speak('老婆', SCOLDS, 2, '孩子还小，他懂什么？');
      this.speak('老妈', SCOLDS, 2, '孩子还小，他懂什么？ ');
      this.scheduleOnce(() => this.beat(WOMEN), 2);
    };
    this.spend('鸡毛掸子');
    showNow(duster);
    playOnce(duster, 'newAnimation', () => {
      this.playClip('小孩', 'daku_daiji');
      this.centre();
      playOnce(duster, 'newAnimation', defend);
    });
  }
  private beat(women: readonly Woman[]): void {
    const blow = (frame: number) => (): void => {
      for (const woman of women) this.setState(woman, frame);
    };
    const closeUp = this.part('特写');
    this.timeline([
      [0, blow(1)],
      [0.3, blow(2)],
      [0.4, blow(3)],
      [0.4, () => women.map((woman) => this.PlaySound(`${woman}打人`))],
      [0.5, () => showNow(closeUp.setScale(0.1))],
      [0.5, () => closeUp.run(scaleTo(0.2, 1))],
      [0.7, () => this.PlaySound('碎玻璃')],
      [0.7, () => this.show('特写/玻璃')],
      [0.7, () => this.restart(1)],
    ]);
  }

  // ---- The way out

  private knock(): void {
    this.scheduleOnce(this.forgetKnocks, PATIENCE);
    this.PlaySound('敲门');
    showNow(this.part('门/咚'));
    this.hide('门/咚', 0.6);
    if (++this.knocks === 3) this.homeVisit();
  }
  private forgetKnocks(): void {
    this.knocks = 0;
  }
  private homeVisit(): void {
    this.locked = true;
    this.disable('门');
    this.PlaySound('敲门声');
    this.timeline([
      [1, () => this.show('hei')],
      [1, () => this.PlaySound('我是阳老师，来家访，有人嘛？')],
      [3.5, () => this.content.setPosition(0, 0)],
      [3.5, () => this.hide('hei')],
      [3.5, () => showNow(this.part('场景2'))],
      [4.5, () => this.show('场景2/继续')],
      [4.5, () => this.onTap('场景2', () => this.win(), { once: true, always: true })],
    ]);
  }
}
