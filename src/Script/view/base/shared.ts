import { register } from '#engine';
import { Grip } from './Grip.ts';
import { Particle } from './Particle.ts';
import { StopPropagation } from './StopPropagation.ts';
import { UICheck } from './UICheck.ts';
import { UICheckImg } from './UICheckImg.ts';
import { UICount } from './UICount.ts';
import { UIJumpText } from './UIJumpText.ts';
import { Whole } from './Whole.ts';

// What a prefab of any level can name. A kind of level registers its own components, beside its class; those that few levels
// need come with the script that exports them.
register({ Grip, Particle, StopPropagation, UICheck, UICheckImg, UICount, UIJumpText, Whole });
