/** Everything that game code may use of the engine. It runs without a browser; only `view` draws. */
export * from './assets/assets.ts';
export * from './assets/format.ts';
export { componentType, instantiate, register } from './assets/prefab.ts';
export * from './audio/audio.ts';
export * from './components/index.ts';
export * from './core/action.ts';
export { Component } from './core/component.ts';
export * from './core/easing.ts';
export { Emitter } from './core/emitter.ts';
export * from './core/geometry.ts';
export { Node } from './core/node.ts';
export * from './core/storage.ts';
export { Timeline, type TimelineStep } from './core/timeline.ts';
export { Touch, TouchEvent, type TouchType } from './core/touch.ts';
export { DESIGN, FRAMES_A_SECOND, World } from './core/world.ts';
export * from './game.ts';
export * from './skeleton/index.ts';
