import { call, moveTo, type Vec2, wait } from '#engine';
import { calm, shake } from '#script/view/base/moves.ts';
import type { RoomLevel } from './RoomLevel.ts';

interface CoverOptions {
  /** Where it lies when it is open, from where it lies at first. */
  by: Vec2;
  /** A swipe must be longer than this, on the screen. */
  least: number;
  /** The part that shows which way it slides, for as long as it does. */
  arrows?: string;
  /** It sets off. */
  slides?(open: boolean): void;
}

const SECONDS = 0.25;

/** A board, a picture or a mattress that hides something: a swipe slides it open, and one the other way shut. */
export class Cover {
  open = false;
  private readonly home: Vec2;

  constructor(
    private readonly level: Pick<RoomLevel, 'part' | 'handle' | 'lock'>,
    private readonly name: string,
    private readonly options: CoverOptions,
  ) {
    const { x, y } = level.part(name);
    this.home = { x, y };
    level.handle(name, { released: ({ way }) => this.swipe(way) });
  }

  /** It stays as it is for so many seconds, and then shuts for good. */
  seal(after = 0): void {
    const { level, name, options } = this;
    level.lock(name);
    if (options.arrows) level.part(options.arrows).active = false;
    level.part(name).run(
      wait(after),
      call(() => this.slide(false)),
    );
  }

  private swipe(way: Vec2): boolean {
    const { by, least } = this.options;
    const along = way.x * Math.sign(by.x) + way.y * Math.sign(by.y);
    if (Math.abs(along) > least) this.slide(along > 0);
    else this.level.part(this.name).run(shake());
    return true;
  }
  private slide(open: boolean): void {
    if (open === this.open) return;
    const { home, options } = this;
    const { x, y } = open ? options.by : { x: 0, y: 0 };
    this.open = open;
    const cover = this.level.part(this.name);
    calm(cover);
    cover.run(moveTo(SECONDS, home.x + x, home.y + y));
    options.slides?.(open);
  }
}
