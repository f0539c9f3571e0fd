import { call, distance, fadeTo, hide, moveTo, type Node, scaleTo, together, type Vec2, wait } from '#engine';
import { UICheckImg } from '#script/view/base/UICheckImg.ts';
import { CODE, digitAt, type Story } from './data.ts';
import { scraping, slide } from './slide.ts';

/** The pages, and the place in the code of the digit that each shows. The clock has none. */
const PLACES = { 药瓶: 0, 书籍: 2, 绝句: 3, 黑板: 4, 试卷: 5 } as const;
const CLOCK = 1;
/** So far a book must be pulled. */
const PULL = 60;

/** The six digits of the code, hidden in the classroom. Finding them all does the player no good. */
export class Clues {
  /** The place of the digit that waits behind the open page. */
  private waiting: number | null = null;

  constructor(private readonly story: Story) {}

  /** From now on they can be found. */
  onRunAction(): void {
    const { story } = this;
    story.show(['线索', '黑板1/箭头', '黑板2/箭头']);
    story.part('线索').pauseTouches(); // one on a glint is meant for what lies beneath
    story.onTap('alertTexie/bg', () => this.onCloseTexie());
    story.onTap('黑板牌', () => this.readSign(), { once: true });
    this.setShizhong();
    this.setShijuan();
    this.setShuji();
    this.setHeiban();
  }
  /** The bat has hit the hollow tile. */
  breakFloor(tile: Node): void {
    const { story } = this;
    const shards = tile.child('碎');
    story.part('药瓶').active = true;
    tile.setSize(0, 0);
    story.setState(tile, '碎');
    shards.child('左').run(moveTo(0.2, -50, -10));
    shards.child('右').run(moveTo(0.2, 50, 10));
    story.onTap('药瓶', () => this.take('药瓶'), { once: true });
    story.PlaySound('敲木板');
  }

  // ---- Where they hide

  private take(thing: '药瓶' | '试卷'): void {
    this.story.hide(thing);
    this.showTexie(thing);
  }
  private setShizhong(): void {
    const { story } = this;
    const popup = story.part('alertShizhong');
    story.onTap('时钟', () => story.show(popup));
    popup.on('sound', () => story.PlaySound('时针转动'));
    popup.once('success', () => {
      story.disable('时钟');
      this.onShowNum(CLOCK);
    });
  }
  /** A book that can be pulled from its place. */
  private onPull(book: Node, away: () => void, back: (home: Vec2) => void, start?: () => void): void {
    this.story.drag(book, {
      ghost: null,
      start,
      laid: (home) => (distance(book, home) > PULL ? away() : back(home)),
    });
  }
  private setShijuan(): void {
    const { story } = this;
    const books = story.parts(['课本1', '课本2']);
    const uncover = (): void => {
      for (const book of books) book.pauseTouches();
      story.hide(books);
      story.onTap('试卷', () => this.take('试卷'), { once: true });
    };
    for (const book of books) this.onPull(book, uncover, ({ x, y }) => book.run(moveTo(0.2, x, y)));
  }
  private setShuji(): void {
    const { story } = this;
    const book = story.part('书籍');
    const read = (): void => {
      story.locked = true;
      book.pauseTouches();
      book.zIndex = 1;
      book.run(
        together(moveTo(0.5, 0, 0), scaleTo(0.5, 3)),
        call(() => this.showTexie('书籍')),
        fadeTo(0.2, 0),
        hide(),
      );
    };
    const putBack = ({ x, y }: Vec2): void => {
      story.lockFor(0.2);
      book.run(
        moveTo(0.2, x, y),
        call(() => story.setState(book, 0)),
      );
    };
    this.onPull(book, read, putBack, () => story.setState(book, 1));
  }
  private setHeiban(): void {
    const { story } = this;
    const scrape = scraping(story, '拉开黑板');
    const x = (part: string): number => story.part(part).x;
    slide(story, '黑板1', ['hb12', 'hb11'], scrape);
    slide(story, '黑板2', ['hb22', 'hb21'], scrape);
    story.onTap('黑板擦', () => {}); // keeps taps from what lies behind it
    story.onTap('绝句', () => {
      if (x('黑板1') > x('pointNode/hb12') + 15 || x('黑板2') < x('pointNode/hb21') - 15) return;
      story.disable('黑板擦', '绝句');
      this.showTexie('绝句');
    });
  }
  private readSign(): void {
    const { story } = this;
    story.locked = true;
    story.show(`黑板牌/${digitAt(PLACES.黑板)}`, 1);
    story.scheduleOnce(() => this.showTexie('黑板'), 1);
  }

  // ---- The page, and its digit's way to the screen

  private showTexie(name: keyof typeof PLACES): void {
    const { story } = this;
    const pages = story.part('alertTexie/页');
    this.waiting = PLACES[name];
    story.lockFor(0.2);
    story.show('alertTexie');
    story.setState(pages, name);
    pages.setScale(0.5).run(scaleTo(0.2, 1));
    story.scheduleOnce(this.onCloseTexie, name === '绝句' ? 3 : 2);
    if (name !== '绝句') return;
    pages.child('绝句/零').run(wait(1.2), fadeTo(0.5, 0));
    pages.child('绝句/0').run(wait(1.2), fadeTo(0.5, 255));
  }
  private readonly onCloseTexie = (): void => {
    const { story, waiting } = this;
    if (story.busy || waiting === null) return;
    story.unschedule(this.onCloseTexie);
    story.hide('alertTexie');
    this.waiting = null;
    this.onShowNum(waiting);
  };
  private onShowNum(place: number): void {
    const { story } = this;
    const flying = story.part('xianshuzi');
    const cells = story.part('显示屏/数字').children.map((cell) => cell.need(UICheckImg));
    const { x, y } = story.part('pointNode/xsp');
    const land = (): void => {
      story.unlock();
      (cells[place] as UICheckImg).check = digitAt(place);
      if (cells.map(({ check }) => check).join('') === CODE) story.flash('tips4');
    };
    story.locked = true;
    story.PlaySound('验证成功');
    story.hide(story.part('线索').children.slice(place, place + 1));
    flying.child('数字').need(UICheckImg).check = digitAt(place);
    story.show(flying.setPosition(0, 0));
    flying.run(scaleTo(0.5, 2), together(moveTo(1, x, y), scaleTo(1, 1)), fadeTo(0.2, 0), call(land), hide());
  }
}
