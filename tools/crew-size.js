/** How many processes may work side by side here. Plain JavaScript: Node reads the settings of the tests by itself. */
import { availableParallelism, totalmem } from 'node:os';

/** Bytes of memory for each. Most need half, few need all; the rest is for the system and what has started them. */
const SHARE = 2.2e9;

/** A container may get less than the machine has. */
const memory = Math.min(totalmem(), process.constrainedMemory() || Number.POSITIVE_INFINITY);

export const crewSize = Math.max(1, Math.min(availableParallelism(), Math.floor(memory / SHARE)));
