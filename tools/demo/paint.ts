import { game, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { DarwImage } from '#script/outside/erase/DarwImage.ts';
import { TouchTuMo } from '#script/outside/erase/TouchTuMo.ts';
import { Sheet } from './Sheet.ts';

/** A wall to paint, and a black sheet with a rainbow under it. */
export default async function paint(stage: Node): Promise<void> {
  const sheet = await Sheet.show('paint', stage, { DarwImage, TouchTuMo });
  game.events.on(GameEventName.TOUCH_TUMO_UP, (_, done) => sheet.say('TouchTuMo', done ? '刷好了！' : '还没刷完'));
}
