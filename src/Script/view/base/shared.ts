// What a prefab of any level can name. A kind of level registers its own components, beside its class; those that few levels
// need come with the script that exports them.
export { Commentator } from './Commentator.ts';
export { Grip } from './Grip.ts';
export { Particle } from './Particle.ts';
export { StopPropagation } from './StopPropagation.ts';
export { UICheck } from './UICheck.ts';
export { UICheckImg } from './UICheckImg.ts';
export { UICount } from './UICount.ts';
export { UIJumpText } from './UIJumpText.ts';
export { Whole } from './Whole.ts';
