/** How prefabs and bundles are written. Build time only: see README.md. */
export { type LineEntry, type SoundEntry, type Voice, wordsOf } from '#art/sound/index.ts';
export { actor, type Doll, type Puppet } from './actor.ts';
export { answersIn, type BundleOptions, type BundleSpec, bundle, limitSeconds, spoken } from './bundle.ts';
export { type ButtonOptions, button, type Click, click } from './button.ts';
export { type JsonFile, jsonFile, type LineLengths, lineLengths } from './json-file.ts';
export {
  type Child,
  type Color,
  childrenOf,
  type Flat,
  flat,
  isFlat,
  type NodeOptions,
  type NodeSpec,
  node,
  nodesIn,
  pic,
} from './node.ts';
export * from './parts/index.ts';
export {
  type Art,
  type Asset,
  asset,
  type Drawing,
  type Drawn,
  drawn,
  type Look,
  type PictureValue,
} from './picture.ts';
export { colorNumber, richText, type TextLook, text } from './text.ts';
export { type ComponentRef, type NodeRef, ref, type Use, use, type Values } from './use.ts';
