/** All tests of pieces share one world of modules: none begins with what another's player has done. */
import { afterAll, beforeEach, expect } from 'vitest';
import { lineFile, recording } from '#art/sound/recordings.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { linesOf } from '../tools/record/lines.ts';

beforeEach(() => GlobalData.forgetTries());

/** A level is not done before all that is said there has been recorded. */
afterAll(async () => {
  const [level] = /level\d+(?=\/[^/]+$)/.exec(expect.getState().testPath ?? '') ?? [];
  const silent: string[] = [];
  for (const line of level ? await linesOf([level]) : []) if (!(await recording(lineFile(line)))) silent.push(line.say);
  expect(silent, 'lines without a recording, which npm run record makes').toEqual([]);
});
