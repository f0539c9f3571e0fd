// What a prefab of any level can name. A kind of level registers its own components, beside its class; those that few levels
// need come with the script that exports them.

export { AvoidOverlap } from './AvoidOverlap.ts';
export { Commentator } from './Commentator.ts';
export { HitArea } from './HitArea.ts';
export { Particle } from './Particle.ts';
export { StopPropagation } from './StopPropagation.ts';
export { UICheck } from './UICheck.ts';
export { UICheckImg } from './UICheckImg.ts';
export { UICount } from './UICount.ts';
export { UIJumpText } from './UIJumpText.ts';
