/** What PixiJS and the game take for granted, and a host may lack. It must run before either is loaded. */
const globals = globalThis as { performance?: object; navigator?: object; Intl?: object };

const start = Date.now();
globals.performance ??= { now: () => Date.now() - start };
globals.navigator ??= { userAgent: '' };
globals.Intl ??= {};

export {};
