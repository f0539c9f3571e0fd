/*
 * Runs the collecting of ten things against a debt. begin() wires the taps, the drags and the
 * quilt; what they uncover goes through open() or reveal(), which switch on the hidden tap areas.
 * found() books each thing taken, and complete() ends the level with a win or a restart. The
 * hammer starts two chains: it breaks the box of gold, or it hits her twice until the key drops,
 * which opens the casket in the second wardrobe.
 */
import { call, jumpBy, type Node } from '#engine';
import type { ViewportOptions } from '#script/view/base/PictureViewport.ts';
import { playOnce } from '#script/view/base/playOnce.ts';
import { UIJumpText } from '#script/view/base/UIJumpText.ts';
import type { CardOptions } from '#script/view/kinds/StoryScene/clues/ClueCards.ts';
import { FindScene } from '#script/view/kinds/StoryScene/clues/FindScene.ts';
import { drags } from '#script/view/kinds/StoryScene/Drag.ts';
import { answerMsg, DEBT, DECOYS, type Key, worthOf } from './data.ts';

/** 武大郎 wants 100000 for his bruises, and takes it in kind. He can carry ten things: they had better be the dear ones. */
export class Level_293 extends FindScene {
  /** Shows what is still owed. */
  font!: Node;

  override view: ViewportOptions = { maxImageScale: 1.2 };
  override dragging = drags.plain;
  override sign = '答案';
  override finds = 10;
  override card: CardOptions = { size: 80, swells: 2 };
  override cardPictures = 'imgw/';

  piece = DEBT;
  /** He has taken something cheap. */
  isError = false;
  /**
   * Blows landed on her. The key drops at exactly 2, so later blows bring no second one.
   */
  private blows = 0;

  protected override begin(): void {
    for (const who of ['武大郎', '潘金莲', '西门庆'] as const) this.onTap(answerMsg[who][0], () => this.remark(who));
    this.search();
    this.wireQuilt();
    this.onTap('生蚝', () => this.open('生蚝'), { once: true });
    this.onTap('衣柜1', () => this.findHat(), { once: true });
    this.onTap('衣柜2', () => this.setState('衣柜2', '开'), { once: true });
    this.drag('锤子', {
      on: ['金砖', 'rolepjl'],
      again: true,
      do: (target) => (target.name === '金砖' ? this.breakBox(target) : this.hitHer(target)),
    });
  }

  private remark(key: Key): void {
    const [who, line, seconds] = answerMsg[key];
    this.say(who, line, seconds);
    this.playClip(who, 'daiji_shuohua');
    this.scheduleOnce(() => this.playClip(who, 'daiji'), seconds);
  }

  // ---- What he takes

  protected override labelsOf(clue: string): Record<string, string> {
    return { font: clue, num: `${worthOf(clue)}` };
  }
  /**
   * A cheap thing ends nothing at once: it sets isError, and the play goes on to the tenth thing.
   */
  protected override found(clue: string): void {
    this.remark(clue as Key);
    this.piece -= worthOf(clue);
    this.font.need(UIJumpText).string = this.piece;
    this.remove(clue);
    if (DECOYS.includes(clue)) this.isError = true;
    this.count();
  }
  protected override complete(): void {
    this.answerNodes = [];
    this.scheduleOnce(() => (this.isError ? this.restart() : this.win()), 2);
  }

  // ---- What is hidden

  /** These come to light a frame later: the touch that uncovers a thing does not take it. */
  private reveal(...names: string[]): void {
    this.scheduleOnce(() => {
      for (const part of this.parts(names)) part.active = true;
    }, 0);
  }
  /**
   * State 1 is the second look of a cover. Clue and cover differ for the quilt, which uncovers the
   * deed.
   */
  private open(cover: string, clue = cover): void {
    this.setState(cover, 1);
    this.reveal(`答案${clue}`);
  }
  private findHat(): void {
    this.setState('衣柜1', '开');
    this.reveal('绿帽子', '答案绿帽子');
  }

  /** The quilt is thrown back up and to the left. */
  private wireQuilt(): void {
    let thrown = false;
    this.drag('被子x', {
      along: 'nowhere',
      moved: ({ x, y, startX, startY }) => {
        // Worked out anew on each move, so the last position decides: from a start at (0, 0), (-5,
        // 90) throws the quilt, while (5, 90) and (-20, 50) do not.
        thrown = x < startX && y - startY > 50;
      },
      end: () => {
        if (!thrown) return;
        // The swipe area covers the whole tap area of the deed, so it has to go before that one is
        // shown.
        this.disable('被子x');
        this.remove('被子x');
        this.open('被子', '地契');
      },
    });
  }

  private strike(x: number, y: number, struck: () => void): void {
    const [hammer, blow] = [this.part('锤子'), this.part('chuiziX')];
    hammer.active = false;
    blow.setPosition(x, y).active = true;
    playOnce(this.doll(blow), 'newAnimation', () => {
      blow.active = false;
      struck();
      hammer.active = true;
    });
  }
  private breakBox(box: Node): void {
    box.width = 0;
    this.disable(box);
    this.strike(box.x, box.y, () => {
      this.PlaySound('盒子碎');
      this.open('金砖');
    });
  }
  private hitHer(her: Node): void {
    this.strike(her.x, her.y + 300, () => {
      // Reads the count before this blow is added: at 0 the key is shown loose in her hair, and
      // from the second blow on null is passed instead, as the key is then a node of its own.
      this.doll(her).show('钥匙', this.blows ? null : '松了');
      if (++this.blows === 2) this.dropKey();
      this.remark('锤子打');
      this.playClip(her, 'daiji_aizou');
    });
  }
  /** It falls out of her hair, and can be taken up where it lands. */
  private dropKey(): void {
    const key = this.part('钥匙');
    // From its place at (120, -520) the key is set to (-30, 60), and the jump by (150, -580)
    // brings it back there. The drag is wired on landing, so it cannot be caught in the air.
    key.setPosition(key.x - 150, key.y + 580).active = true;
    const land = (): void => this.drag(key, { on: ['衣柜2'], again: true, do: () => this.unlockCasket() });
    key.run(jumpBy(0.5, 150, -580, 50), call(land));
  }
  private unlockCasket(): void {
    // A shut wardrobe refuses the key, which stays in play for another try.
    if (!this.part('衣柜2/开').active) return;
    this.disable('钥匙', '衣柜2');
    this.remove('钥匙');
    for (const part of this.parts(['衣柜2/开锁', '十全大补丸'])) part.active = true;
    this.reveal('答案十全大补丸');
  }
}
