/*
 * Shows the page of things to rub off and writes the progress on its cards. The wiping tools
 * report through the game's events, the ticket through an event on its own node.
 */
import { game, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { TouchCha } from '#script/outside/erase/TouchCha.ts';
import { TouchChachu } from '#script/outside/erase/TouchChachu.ts';
import { ScratchCover } from '#script/view/base/erase/ScratchCover.ts';
import { Sheet } from './Sheet.ts';

/** A window to wipe with two tools, and a ticket to scratch. */
export default async function erase(stage: Node): Promise<void> {
  const sheet = await Sheet.show('erase', stage, { ScratchCover, TouchCha, TouchChachu });
  // The share is a fraction: 0.256 reads as 26%.
  game.events.on(GameEventName.CHACHU_MOVE, (share) => sheet.say('TouchCha', `还剩 ${Math.round(share * 100)}%`));
  sheet.node
    .child('ScratchCover/ticket')
    .on('scratch', (cover: ScratchCover) => sheet.say('ScratchCover', `刮开 ${Math.round(cover.calcProgress())}%`));
}
