import { call, fadeTo, hide, type Node, wait } from '#engine';
import { showEndView } from '#script/view/base/ending/EndView.ts';
import { showNow, showOnly } from '#script/view/base/moves.ts';
import { showTips } from '#script/view/base/tipBanner.ts';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import type { DebtLevelData, PriceEntry } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import type { LayoutOptions } from '#script/view/kinds/FindPicture/layout.ts';
import { SceneLayers, STAGES } from '#script/view/kinds/FindPicture/SceneLayers.ts';
import { furnishBedroom } from './bedroom.ts';

const [LANDING, LIVING_ROOM, BEDROOM] = [0, 1, 2];
/** What a tip takes whose length the data do not tell. */
const USUAL_TIP = 2;

/** A child is missing. The search leads from the front door through the living room to her bedroom. */
export class Level_259 extends FindPicture {
  levelJsonData: DebtLevelData = {};
  /** The things of each scene. */
  clickNdeFathers: Node[] = [];
  tipsNode!: Node;
  /** Covers the picture while the scene changes. */
  blackView!: Node;
  progressBar!: Node;

  /** The tips by name. */
  itemDataMap: Record<string, PriceEntry> = {};
  private scenes!: SceneLayers;
  /** Seconds that the tip of the last find takes. */
  private lastTip = USUAL_TIP;
  /** Where the picture goes when a close look is left. */
  private before = { x: 0, y: 0, scale: 1 };

  override layout: LayoutOptions = { top: 265, spacing: 40 };
  override fliesHome = 0.35;
  override propCooldown = 0.5;

  protected override setUp(): void {
    const { itemData = [], gameData = [] } = this.levelJsonData;
    this.itemDataMap = Object.fromEntries(itemData.map((entry) => [entry.name, entry]));
    const scenes = this.clickNdeFathers.map(({ name }, i) => ({ layer: name, ...gameData[i] }));
    this.scenes = new SceneLayers(this, scenes, {
      things: 'stay',
      progress: { bar: this.progressBar, widths: STAGES },
    });
    this.ignoreTaps('场景2底图', '场景3底图');
    this.landing();
    this.livingRoom();
    furnishBedroom(this);
    warnOfHorror(() => this.scheduleOnce(() => this.SceneSwitch(LANDING), 0));
  }

  /** Enters a scene, and says what it is about. */
  SceneSwitch(scene: number): void {
    this.scenes.show(scene);
    if (scene === LANDING) this.scheduleOnce(() => this.tell('第一场景'), 0.5);
    else if (scene === BEDROOM) this.scheduleOnce(() => this.tell('第三场景'), 1.5);
    else {
      const uncovered = call(() => this.tell('第二场景'));
      this.PlaySound_Other('开门');
      showNow(this.blackView);
      this.blackView.run(wait(1), fadeTo(0.5, 0), hide(), uncovered);
    }
  }

  private landing(): void {
    const knock = (door: Node): void => {
      showNow(door.child('敲'));
      door.child('敲').run(wait(0.3), hide());
      this.tell('敲门');
      this.PlaySound_Other('敲门声');
      this.gameStartFlag = true;
    };
    const open = (hydrant: Node): void => {
      showOnly(hydrant, 1);
      this.PlaySound('消防栓开门');
      this.scheduleOnce(() => this.reveal(true, '备用钥匙'), 0.05);
      this.gameStartFlag = true;
    };
    this.button('门', knock, true);
    this.button('消防栓', open, true);
  }

  private livingRoom(): void {
    const lookDown = (looks: boolean): void => this.lookAt(looks, '阳台UI', '掉落的鞋子');
    const findShoes = (shoes: Node): void => {
      this.voice.music();
      this.OnAnswer(shoes);
    };
    const watch = (television: Node): void => {
      this.study(television, '电视');
      this.PlaySound('新闻');
    };
    this.button('阳台', () => this.scheduleOnce(() => lookDown(true), 0.2));
    this.button('阳台UI', () => lookDown(false));
    this.button('掉落的鞋子', findShoes, true);
    this.button('打开的电视', watch, true);
  }

  /** Shows these things, or hides them. */
  reveal(shown: boolean, ...things: readonly string[]): void {
    for (const thing of things) this.part(thing).active = shown;
  }
  /** Opens a close look, or leaves it. All of it can be seen: meanwhile the picture stands in the middle of its window. */
  lookAt(opens: boolean, view: string, ...things: readonly string[]): void {
    const { showImg, viewport, before } = this;
    if (this.part(view).active === opens) return; // a second tap, before the first has opened it
    const to = opens ? { x: 0, y: 0, scale: this.minImageScale } : before;
    this.before = { x: showImg.x, y: showImg.y, scale: showImg.scale };
    viewport.zoom(to.scale - showImg.scale);
    viewport.pan(to.x - showImg.x, to.y - showImg.y);
    this.reveal(opens, view, ...things);
  }
  /** Shows and speaks the tip of that name, if there is one. Gives its seconds. */
  tell(name: string): number {
    const text = this.itemDataMap[name]?.str;
    if (!text) return USUAL_TIP;
    this.ShowTips(text);
    return this.levelJsonData.soundTime?.[text] ?? USUAL_TIP;
  }
  ShowTips(text: string, speak = true): void {
    showTips(this.tipsNode, text);
    if (speak) this.PlaySound(text);
  }

  /** Nothing counts between the last find of a scene and the next scene. */
  override OnAnswer(thing: Node): boolean {
    return this.answerNum < this.answerCount && super.OnAnswer(thing);
  }
  protected override found(thing: Node): void {
    this.lastTip = this.tell(thing.name);
    super.found(thing);
  }
  protected override complete(): void {
    const { scenes, lastTip } = this;
    if (scenes.current === BEDROOM) this.endLevel(2, () => showEndView(this.node));
    else if (scenes.current === LANDING) this.scheduleOnce(() => this.SceneSwitch(LIVING_ROOM), lastTip);
    else
      this.timeline([
        [lastTip, () => this.tell('第二场景结束')],
        [lastTip + 2.5, () => this.SceneSwitch(BEDROOM)],
      ]);
  }
}
