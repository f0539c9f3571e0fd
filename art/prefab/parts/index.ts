/** What returns in every level. */
export { ANSWER_ROOM, answer, circle, spot } from './answer.ts';
export { answerBar, answerSlot, type SlotOptions } from './answer-bar.ts';
export { choices } from './choices.ts';
export { addTimeButton, clock, VIDEO_TIME } from './clock.ts';
export { commonParts } from './common.ts';
export { closeUps, overlay } from './overlay.ts';
export { caption, speech } from './speech.ts';
export { states } from './states.ts';
