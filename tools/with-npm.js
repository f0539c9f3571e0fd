/** Ends this process soon after the one that started it: npm, when it is ended alone, ends nothing but its shell. */
import { hasEnded } from './has-ended.js';

// What is started by hand may be left behind.
const starter = process.ppid;
if (process.env.npm_lifecycle_event) setInterval(() => hasEnded(starter) && process.exit(1), 1000).unref();
