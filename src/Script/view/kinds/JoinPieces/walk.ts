import { walk } from '#workbench';

interface Way {
  /** What is weighed in vain. */
  tried: string;
  /** The pieces to take apart, the parts to join, and what these make. */
  apart: string;
  parts: string;
  whole: string;
}

/** The walkthrough of a table; each character of a way is a piece. */
export const tableWalk = ({ tried, apart, parts, whole }: Way) =>
  walk(async (p) => {
    for (const piece of tried) {
      await p.drag(`ziFather/${piece}`, 'chengNode');
      await p.wait(1.5);
    }
    await p.shot('wrong');
    for (const piece of apart) await p.doubleTap(`ziFather/${piece}`);
    await p.wait(0.7);
    await p.shot('parts');
    await p.drag(`ziFather/${parts[0]}`, `ziFather/${parts[1]}`);
    await p.wait(0.5);
    await p.drag(`ziFather/${whole}`, 'chengNode');
    await p.wait(2.5);
    await p.shot('right');
  });
