import { type Node, scaleTo, type Vec2 } from '#engine';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { PictureViewport } from '#script/view/base/PictureViewport.ts';
import { drawRing, GREEN, HUNT_CLOCK, Hunt, RED } from '#script/view/kinds/TypoHunt/Hunt.ts';
import type { Hotspots } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';

/** The level whose picture comes nearer by itself. */
const ZOOMS_IN = 95;

/** A house full of shops, whose signs are all by the same painter. The picture can be moved and zoomed. */
export class level_142 extends Hunt {
  override levelNum = 1;
  override clock: ClockOptions = { ...HUNT_CLOCK, rescue: 'one', buzz: true };
  override winAfter = 2;

  ziJson!: Hotspots;
  /** The window, and the picture behind it. */
  showMask!: Node;
  showImg!: Node;
  maxImageScale = 2;
  /** In the picture: the hotspots over the wrong characters, the right characters, and the rings. */
  questNode!: Node;
  answerNode!: Node;
  circleNode!: Node;
  /** Copied for a ring. */
  circleItem!: Node;

  private viewport!: PictureViewport;
  private readonly rings = new Map<Node, Node>();

  override onLoad(): void {
    super.onLoad();
    const { showImg: picture, showMask: mask, maxImageScale } = this;
    this.viewport = mask.add(PictureViewport, { picture, mask, maxImageScale, fit: 'whole', lastFingerPans: true });
    mask.on('tap', this.onTap, this);
  }
  override start(): void {
    super.start();
    this.blankClock();
    for (const mark of this.answerNode.children) mark.active = false;
    this.maxAnswerCount = this.questNode.children.length;
    this.showCount();
    this.scheduleOnce(() => {
      if (this.levelNum === ZOOMS_IN) this.showImg.run(scaleTo(0.5, 1.5));
    }, 1);
  }

  /** The first tap only starts the clock: if it is a miss, it costs nothing. */
  private onTap(point: Vec2): void {
    const hotspot = this.questNode.children.find((spot) => spot.active && this.viewport.CheckInRect(point, spot));
    if (hotspot) this.OnAnswer(hotspot);
    else if (this.showMask.contains(point)) {
      this.TimePunish();
      this.commentator?.remark('miss');
    }
    this.gameStartFlag = true;
  }
  /** Puts a wrong character right. */
  OnAnswer(hotspot: Node): void {
    hotspot.active = false;
    this.answerNode.child(this.ziJson.Quest[hotspot.name]!).active = true;
    drawRing(this.ringOf(hotspot), RED);
    this.score(hotspot.name);
  }
  /** Rings what nobody has found yet. */
  override ShowAllAnswer(): void {
    for (const hotspot of this.questNode.children) if (!this.rings.has(hotspot)) drawRing(this.ringOf(hotspot), GREEN);
  }
  private ringOf(hotspot: Node): Node {
    const ring = this.rings.get(hotspot) ?? this.circleNode.addChild(this.circleItem.clone());
    this.rings.set(hotspot, ring);
    ring.angle = hotspot.angle;
    return ring.setPosition(hotspot.x, hotspot.y).setSize(hotspot.width + 10, hotspot.height + 10);
  }

  /** For whoever lays out such a picture by hand: puts each hotspot onto its mark, and prints the data file's `Quest`. */
  checkOutAndXY(): void {
    const snap = (place: number): number => Math.round(place * 2) / 2;
    const pairs = this.questNode.children.map((hotspot, i) => {
      const mark = this.answerNode.children[i]!;
      mark.setPosition(snap(mark.x), snap(mark.y));
      hotspot.setPosition(mark.x, mark.y);
      return [hotspot.name, mark.name];
    });
    console.log(JSON.stringify(Object.fromEntries(pairs)));
  }
}
