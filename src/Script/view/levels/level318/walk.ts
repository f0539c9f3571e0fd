/*
 * Plays the good ending from start to finish in the workbench and takes a picture at each stage.
 * The order follows the script: the cabin, the husband, the parents, then the choice.
 */
import { findAll, heardOut } from '#script/view/kinds/DialogueClue/walk.ts';
import { walk } from '#workbench';
import { closeUps, inCabin, onHusband, onParents } from './data.ts';

export default walk(async (p) => {
  // Waits until the part is there, then a little longer so that fades and movements have settled.
  const picture = async (name: string, shown: string, after = 0.4): Promise<void> => {
    await p.waitFor(shown);
    await p.wait(after);
    await p.shot(name);
  };
  await p.tap('是');
  await picture('intro', 'scene1/继续');
  await p.tap('window');
  await picture('invitation', 'scene2', 1);
  await p.tap('不去');

  await picture('cabin', 'scene3', 0.7);
  for (const clue of Object.keys(inCabin.clues)) {
    // She has to finish her last remark first, for touches are locked while she speaks.
    await heardOut(p);
    await p.tap(`scene3/${clue}`);
    const page = closeUps[clue];
    // Only clues with a close-up need a second tap, which closes the page and lets the clue count.
    if (!page) continue;
    await picture(clue, page);
    await p.tap(page);
  }
  await p.wait(5.2);
  await p.shot('notice');

  await p.waitFor('scene4');
  await findAll(p, 4, onHusband);
  await picture('parents', '木板', 0.8);
  await findAll(p, 4, onParents);
  await p.tap('相信爸妈');

  await picture('helm', 'scene6', 1);
  await picture('farewell', '表情1');
  await picture('news', '本市新闻报道2');
  await p.tap('window');
});
