/*
 * Runs the story as a chain of callbacks: each scene ends by fading over to the start of the next,
 * and a choice decides which that is. In the searches `seek` hands over each clue found, and
 * `propToBox` counts it and tells whether it was the last, which moves the story on. While
 * something must not be interrupted, `locked` keeps touches out. Gale and rain are started in
 * different scenes and run on across them until `calm`, so each way out of the storm has to pass
 * through it.
 */
import { call, fadeTo, moveTo, type Node } from '#engine';
import { DialogueClueLevel } from '#script/view/kinds/DialogueClue/DialogueClueLevel.ts';
import {
  closeUps,
  FORECAST,
  father,
  husband,
  inCabin,
  type Line,
  NOTICE,
  onHusband,
  onParents,
  PLANK,
  voices,
} from './data.ts';

export { Flicker, Rainfall } from './weather.ts';

const [RAIN, GALE] = ['暴雨音效', '狂风音效'];
/** How high the cabin is thrown, step by step. */
const SWELL = [100, -30, 70, 0, -50, 80, -70, 70, 0, -150];

/** Her husband took her parents fishing. In the storm he comes back alone, and then they do, too. Whom does she let aboard? */
export class Level_318 extends DialogueClueLevel<Line> {
  override levelNum = 318;
  protected override readonly voices = voices;
  protected override hero = '我';
  override bubbleRow = 8;

  /**
   * The sounds do not belong to the level's node and would play on after it is gone.
   */
  override onDestroy(): void {
    super.onDestroy();
    this.calm();
  }

  protected override begin(): void {
    const ships = this.parts(['背景/邮轮1', '背景/邮轮1黑白']);
    const [colour, grey] = ships as [Node, Node];
    const line = (i: number) => (): void => this.show(this.part('背景/Label').children[i] as Node, 1);
    // Both ships go to 127 within half a second, so colour and grey are mixed about evenly until
    // `mourn` leaves only the grey.
    const pale = (): void => ships.forEach((ship) => void ship.run(fadeTo(0.5, 127)));
    const mourn = (): void => {
      colour.opacity = 0;
      grey.opacity = 255;
      this.show('继续');
      // Asked for only here, so a touch during the opening skips nothing.
      this.atNextTouch(() => this.fadeOver(() => this.startScene2(), '一天前'));
    };
    this.music();
    this.timeline([
      [0.5, line(0)],
      [1.5, line(1)],
      [2.5, pale],
      [3, line(2)],
      [4, line(3)],
      [5, mourn],
    ]);
  }

  // ---- The invitation

  private startScene2(): void {
    const go = (): void => {
      this.blacken(0.25);
      this.lose('经过多日搜索');
    };
    const leave = (): void => this.fadeOver(() => this.startScene3());
    const stay = (): void => this.remark(husband, '那你在游艇里，等我们回来吧。', leave);
    this.startScene(2);
    // The keys must be the labels of the buttons in the prefab. Going along loses at once; staying
    // leads on to the cabin.
    this.remark(husband, '今天天气这么好，我带爸妈去钓鱼，你去嘛？', () =>
      this.offer('ChooseBtn1', { 去: go, 不去: stay }),
    );
  }

  // ---- Alone in the cabin

  private startScene3(): void {
    this.startScene(3, inCabin);
    this.part('电视').on('touchstart', () => {}, this); // so that it has the finger which finds it
    // A clue without a line is the television, which speaks for itself; all others get her remark.
    this.seek<Line | null>(inCabin, (clue, line) => {
      if (line === null) this.broadcast(clue);
      else this.lookAt(clue, line);
    });
  }
  /**
   * The clue is counted only once its page has been closed. The phone and the paper have a page in
   * `closeUps`; without one, remark and count follow at once.
   */
  private lookAt(clue: Node, line: Line): void {
    const note = (): void => {
      this.wonder(line);
      this.collect(clue);
    };
    const page = closeUps[clue.name];
    if (page) this.present(page, note);
    else note();
  }
  /** Whoever finds it can drag it until he lets go. */
  private broadcast(television: Node): void {
    // Can run twice, when the finger is lifted and again when the forecast ends, whichever comes
    // first.
    const letGo = (): void => this.disable(television);
    this.drag(television, {});
    television.on('touchend', letGo, this).on('touchcancel', letGo, this);
    this.present('电视/电视开');
    this.say(television, FORECAST, 2.5);
    this.flash(2.5);
    // Nothing is locked meanwhile, so other clues may be found during the forecast and the
    // television may turn out to be the last. `letGo` is for a finger that is still holding it.
    this.scheduleOnce(() => {
      this.present('抠出来的海/暴雨特效');
      this.collect(television);
      letGo();
    }, 2.5);
  }
  /**
   * With five clues in the cabin, the first four are just counted and the fifth brings the storm
   * two seconds later. It does not matter which one comes last.
   */
  private collect(clue: Node): void {
    if (this.propToBox(clue)) this.scheduleOnce(() => this.breakStorm(), 2);
  }
  private breakStorm(): void {
    this.locked = true;
    const called = (): void => {
      this.PlaySound('老公/老婆，老婆');
      this.fadeOver(() => this.startScene4());
    };
    this.say('电视', NOTICE, 3);
    this.scheduleOnce(() => {
      this.PlaySound_Other(GALE, true);
      // Ten moves of 0.1 seconds make one second of swell. It ends at -150 and is not brought
      // back, because the fade to the next scene follows.
      this.scene.run(...SWELL.map((y) => moveTo(0.1, 0, y)), call(called));
    }, 3);
  }

  // ---- The storm

  private startScene4(): void {
    this.startScene(4, onHusband);
    this.PlaySound_Other(RAIN, true);
    this.speak(husband, '暴风雨，马上就过来了，快让我上来。');
    this.seek<Line>(onHusband, (clue, line) =>
      this.speak(husband, line, this.propToBox(clue) ? () => this.driftIn() : undefined),
    );
  }
  /**
   * The plank is switched on before it moves, since it starts hidden. The father speaks when it
   * has arrived, and the search begins after his warning; the clues on the parents are laid out
   * for that resting place.
   */
  private driftIn(): void {
    const plank = this.part('木板');
    const warn = (): void => this.speak(father, '不要相信他！让我们上来。', () => this.searchParents());
    this.locked = true;
    this.flash(1.5);
    plank.active = true;
    plank.run(moveTo(0.2, PLANK.near, plank.y), call(warn));
  }
  private searchParents(): void {
    const ways = { 相信爸妈: () => this.trustParents(), 相信老公: () => this.trustHusband() };
    const claim = (): void =>
      this.speak(husband, '相信我，我亲眼看见爸妈已经掉海里了', () => this.offer('ChooseBtn2', ways));
    // The scene stays the same, so there is no `startScene` to set out the new clues; it is done
    // here, before they are sought.
    this.fill(onParents);
    this.seek<Line>(onParents, (clue, line) => {
      this.wonder(line);
      if (this.propToBox(clue)) this.scheduleOnce(claim, 1.5);
    });
  }
  private trustParents(): void {
    this.speak(husband, '他们根本就不是人！', () => this.fadeOver(() => this.startScene6()));
  }
  private trustHusband(): void {
    this.remark(father, '相信他，你会后悔的。', () => this.fadeOver(() => this.startScene5()));
  }

  // ---- The endings

  private startScene5(): void {
    const line = '你看我还有机会嘛？';
    // He starts after one second. If the line takes 2 seconds, the screen goes black with the
    // scream at 3, and splash and news follow at 3.5.
    const asked = 1 + this.seconds(line);
    this.startScene(5);
    // Without an end to its time, the bubble stays until the dark. The sound is named in full
    // because the node is called 他 and the voice is filed under 老公.
    this.timeline([
      [1, () => this.say('冲锋舟/动作3/他', line, Number.POSITIVE_INFINITY, `老公/${line}`)],
      [asked, () => this.blacken()],
      [asked, () => this.PlaySound_Other('尖叫')],
      [asked + 0.5, () => this.PlaySound_Other('落水')],
      [asked + 0.5, () => this.lose('本市新闻报道1')],
    ]);
  }
  /**
   * Serves both lost endings. The storm may still be sounding after the second, so it is silenced
   * before the restart.
   */
  private lose(news: string): void {
    this.awaitTouch(news, () => {
      this.calm();
      this.restart(0);
    });
  }

  /**
   * Read the helpers from the bottom up: her question, the zoom to the mirror, the smile, its
   * fading, then the dark and the news. Rain and gale end here because the storm is left behind.
   */
  private startScene6(): void {
    const report = (): void => {
      this.blacken();
      this.atNextTouch(() => {
        this.remove('本市新闻报道2/继续');
        this.win(0);
      });
      this.scheduleOnce(() => this.present('本市新闻报道2'), 0.5);
    };
    const leave = (): void => void this.part('后视镜/表情1').run(fadeTo(1, 0), call(report));
    const smile = (): void => {
      this.part('后视镜/表情1').active = true;
      this.part('后视镜/表情2').active = false;
      // Shown as a thought of hers, but heard in her father's voice.
      this.think('女儿，你要好好活下去。', leave, father.voice);
    };
    this.startScene(6);
    this.calm();
    this.think('爸，妈，究竟发生了什么？', () => this.zoomTo(0.5, 0.7, this.content.x, -300, smile));
  }

  /** She says it to herself, and nothing can be touched meanwhile. */
  private wonder(line: Line): void {
    this.locked = true;
    this.think(line, () => this.unlock());
  }
  /**
   * One round of the flicker takes 0.8 seconds, so 2.5 seconds give about three flashes and 1.5
   * about two. The node is kept in a variable, so the same one is switched off even if the scene
   * has changed by then.
   */
  private flash(seconds: number): void {
    const lightning = this.part('闪电特效');
    lightning.active = true;
    this.PlaySound_Other('闪电音效');
    this.scheduleOnce(() => (lightning.active = false), seconds);
  }
  /**
   * Also called when neither is playing, as after the first lost ending, and again when the level
   * is destroyed.
   */
  private calm(): void {
    this.voice.stop(RAIN);
    this.voice.stop(GALE);
    this.voice.stop();
  }
}
