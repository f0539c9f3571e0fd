import type { Node } from '#engine';
import { EventType, type SelectEvent } from '#script/common/component/ScrollSelect.ts';
import { UIScrollSelectX } from '#script/common/component/UIScrollSelectX.ts';
import { UIScrollSelectY } from '#script/common/component/UIScrollSelectY.ts';
import { Sheet } from './Sheet.ts';

/** Three wheels that make a sentence, and one that lies on its side. */
export default async function wheels(stage: Node): Promise<void> {
  const sheet = await Sheet.show('wheels', stage, { UIScrollSelectX, UIScrollSelectY });
  const chosen = (wheel: SelectEvent['target']): string => wheel.childs[wheel.currentIndex]?.name ?? '';
  sheet.node.on('UIScrollSelectY', ({ type }: SelectEvent) => {
    const sentence = sheet.node.all(UIScrollSelectY).map(chosen).join('');
    sheet.say('UIScrollSelectY', type === EventType.SCROLL_END ? sentence : '……');
  });
  sheet.node.on('UIScrollSelectX', ({ target }: SelectEvent) => sheet.say('UIScrollSelectX', chosen(target)));
}
