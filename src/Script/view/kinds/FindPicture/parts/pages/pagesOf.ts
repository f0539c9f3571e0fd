import { showOnly } from '#script/view/base/moves.ts';
import type { FindPicture } from '../../FindPicture.ts';

/** Gives what shows one of the level's `pagesToRead`. A tap puts them away. */
export function pagesOf(level: FindPicture): (page: string) => void {
  const pages = level.part('otherView');
  pages.on('touchend', () => void (pages.active = false));
  return (page) => {
    showOnly(pages, page);
    pages.active = true;
  };
}
