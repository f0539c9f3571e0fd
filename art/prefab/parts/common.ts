import { frame, icon, round } from '#art/kit/index.ts';
import { type NodeSpec, pic } from '../node.ts';
import { circle } from './answer.ts';
import { answerSlot } from './answer-bar.ts';
import { choices } from './choices.ts';
import { addTimeButton, clock } from './clock.ts';
import { closeUps } from './overlay.ts';
import { caption, speech } from './speech.ts';

/** One of each part: the shared bundle holds their pictures for all levels. */
export const commonParts: readonly NodeSpec[] = [
  clock(0, 0),
  addTimeButton(0, 0),
  answerSlot(),
  circle(100, 100),
  speech(0, 0, { tail: 'left' }),
  speech(0, 0, { tail: 'right' }),
  caption(0, 0),
  closeUps({}),
  choices('choices', ['1', '2', '3', '4'], 0, 0),
  pic('frame', frame(), 0, 0, undefined, { look: 'bare' }),
  pic('moreBelow', round(icon('down')), 0, 0, 70),
];
