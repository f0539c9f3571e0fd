/*
 * Plays the level from start to finish: uncovers the four hidden ghosts, then taps all twelve.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  // Comes first because the ghoul takes 4.5 seconds to appear.
  await p.tap('门帘');
  for (let quarter = 0; quarter < 2; quarter++) await p.tap('钟');
  for (let knock = 0; knock < 2; knock++) await p.tap('电视机');
  await p.swipe('棺材', -90, 0);
  await p.shot('snores');
  for (let pull = 0; pull < 2; pull++) await p.swipe('棺材', -90, 0);
  await p.waitFor('食尸鬼');
  await p.wait(0.5);
  await p.shot('out');
  for (const ghost of ['吸血鬼', '懒鬼', '机灵鬼', '食尸鬼', '胆小鬼', '内鬼']) await p.tap(ghost);
  for (const ghost of ['鬼打墙', '鬼剃头', '穷鬼', '鬼哭狼嚎', '陶器鬼', '鬼脸']) await p.tap(ghost);
});
