import { register } from '#engine';
import { Lens } from '#script/view/FindPicture/Lens.ts';
import { PhotoWidget } from '#script/view/FindPicture/PhotoWidget.ts';
import { RoomWidget } from '#script/view/TidyUp/RoomWidget.ts';
import { Particle } from './Particle.ts';
import { StopPropagation } from './StopPropagation.ts';
import { UICheck } from './UICheck.ts';
import { UICheckImg } from './UICheckImg.ts';
import { UICount } from './UICount.ts';
import { UIJumpText } from './UIJumpText.ts';

// The components that the prefabs of many levels name.
register({ Lens, Particle, PhotoWidget, RoomWidget, StopPropagation, UICheck, UICheckImg, UICount, UIJumpText });
