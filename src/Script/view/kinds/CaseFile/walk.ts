/** For the walkthroughs of cases. */
import { type Walk, walk } from '#workbench';
import type { CaseFileData } from './CaseFileData.ts';

/** Reads the introduction, looks at one `clue`, files the solution and closes the case. */
export const solve = ({ TypeList, answer }: CaseFileData, clue: string): Walk =>
  walk(async (p) => {
    await p.tap('startCloseBtn');
    await p.shot('scene');
    await p.tap(clue);
    await p.shot('clue');
    await p.tap('closeBtn');
    for (const [i, name] of answer.entries()) {
      await p.tap(name);
      if (i === 0) await p.shot('suspect');
      await p.tap(`选${TypeList[i]}`);
    }
    await p.tap('pushBtn');
    await p.wait(1.3);
    await p.shot('closed');
    await p.tap('endCloseBtn');
  });
