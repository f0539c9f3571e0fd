/*
 * Shows the page of touch controls and turns what they report into words and movement. Some
 * reports reach the page as events named after a card, by way of Sheet.heard; the others come
 * through the game's events. The ball and the fish are moved here, in answer to those events.
 */
import { backOut, clamp, game, moveTo, type Node, quadOut, scaleTo } from '#engine';
import { GameEventName as Told } from '#script/control/GameEventName.ts';
import { TouchClick } from '#script/outside/touch/TouchClick.ts';
import { TouchControl } from '#script/outside/touch/TouchControl.ts';
import { TouchScale } from '#script/outside/touch/TouchScale.ts';
import { TouchScaleAni } from '#script/outside/touch/TouchScaleAni.ts';
import { TouchShape } from '#script/outside/touch/TouchShape.ts';
import { TouchDirectionControl } from '#script/view/base/touch/TouchDirectionControl.ts';
import { Sheet } from './Sheet.ts';

/**
 * Keyed by the direction that the event carries: the word to show, then the step in x and y, with
 * y upwards.
 */
const WAYS = { 1: ['右', 1, 0], 2: ['左', -1, 0], 3: ['上', 0, 1], 4: ['下', 0, -1] } as const;

/** The six controls. The two that are pinched want a touch screen. */
export default async function touch(stage: Node): Promise<void> {
  const controls = { TouchClick, TouchControl, TouchDirectionControl, TouchScale, TouchScaleAni, TouchShape };
  const sheet = await Sheet.show('touch', stage, controls);
  for (const card of Object.keys(controls)) sheet.node.on(card, () => sheet.say(card, '点了一下'));

  const { events } = game;
  // What is dragged lies above the other cards.
  for (const event of [Told.Touch_Click_Move_POS, Told.TOUCH_POS_MOVE_MOVE])
    events.on(event, ({ node }) => {
      // The dragged picture sits directly in its card, so its parent gets 1 and the other cards
      // fall back to 0.
      for (const card of sheet.node.children) card.zIndex = Number(card === node.parent);
    });
  events.on(Told.Touch_Click_Move_POS, () => sheet.say('TouchClick', '拖着'));
  events.on(Told.Touch_Click_up_POS, () => sheet.say('TouchClick', '放下了'));
  events.on(Told.TOUCH_POS_MOVE_MOVE, () => sheet.say('TouchControl', '拖着'));
  events.on(Told.TOUCH_POS_MOVE, ({ longPressed }) => sheet.say('TouchControl', longPressed ? '长按' : '放下了'));
  events.on(Told.LACHANG_SUCCESS, () => sheet.say('TouchShape', '够长了！'));
  for (const event of [Told.TOUCH_SCALE_Move, Told.TOUCH_SCALE_UP])
    events.on(event, ({ scaleTag }) => sheet.say('TouchScale', `${scaleTag.scale.toFixed(1)} 倍`));

  const ball = sheet.node.child('TouchDirectionControl/lawn/ball');
  events.on(Told.TOUCH_DIRECTION, (_, direction) => {
    const [way, dx, dy] = WAYS[direction];
    // The limits keep the ball, 70 wide, on the lawn of 300 by 280. From x 110 another swipe to
    // the right aims at 220, is cut to 110, and the ball stays.
    ball.run(moveTo(0.2, clamp(ball.x + dx * 110, -110, 110), clamp(ball.y + dy * 90, -90, 90), quadOut));
    sheet.say('TouchDirectionControl', `向${way}`);
  });
  events.on(Told.SCALE_ANI_FANGDA, ({ node }) => {
    node.child('fish').run(scaleTo(0.4, 2, 2, backOut));
    sheet.say('TouchScaleAni', '鼓起来了！');
  });
}
