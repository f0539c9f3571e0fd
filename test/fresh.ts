/** All tests of pieces share one world of modules: none begins with what another's player has done. */
import { beforeEach } from 'vitest';
import { GlobalData } from '#script/data/GlobalData.ts';

beforeEach(() => GlobalData.forgetTries());
