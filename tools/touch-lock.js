/** Loaded into npm: whoever waits for its lock sees that it still installs, even if what had started it was killed. */
import { utimes } from 'node:fs';

setInterval(() => utimes(process.env.INSTALLING, new Date(), new Date(), () => {}), 1000).unref();
