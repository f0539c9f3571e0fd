/** Ends this process soon after the one that has started it: npm ends nothing but its own shell when somebody ends it alone. */
import { hasEnded } from './has-ended.js';

// What is started by hand may be left behind.
const starter = process.ppid;
if (process.env.npm_lifecycle_event) setInterval(() => hasEnded(starter) && process.exit(1), 1000).unref();
