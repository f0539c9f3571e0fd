/** The drawing kit: import everything from here. Build time only. */

export * from './effects.ts';
export * from './icons.ts';
export * from './light.ts';
export * from './papers.ts';
export * from './people/cast.ts';
export * from './people/doll.ts';
export { faceOf, type Mood, moods } from './people/faces.ts';
export { type HairName, hairNames } from './people/hair.ts';
export { type Held, type Pose, poses, type ToolName, toolNames } from './people/hands.ts';
export { type Build, builds, HAIR, type Kind, kinds, type Look, SKINS } from './people/look.ts';
export { type MotionName, motionNames } from './people/motions.ts';
export { type OutfitName, outfitNames } from './people/outfits.ts';
export * from './people/puppet.ts';
export { type HatName, hatNames, type WornName, wornNames } from './people/worn.ts';
export { type LandStyle, land, nightSky, PHONE, type RoomStyle, room, UPRIGHT } from './places/backdrops.ts';
export { place, placeNames } from './places/place.ts';
export * from './screens.ts';
export * from './strokes.ts';
export * from './svg.ts';
export * from './things/furniture.ts';
export * from './things/olden.ts';
export * from './things/outdoors.ts';
export * from './things/props.ts';
export * from './things/workplace.ts';
export * from './words.ts';
