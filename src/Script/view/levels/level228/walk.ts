import { type Node, Skeleton } from '#engine';
import { TidyUpLevel } from '#script/view/TidyUp/TidyUpLevel.ts';
import { walk } from '#workbench';
import { chores } from './data.ts';

export default walk(async (p) => {
  const level = p.level.need(TidyUpLevel as never) as TidyUpLevel;
  level.judge.setPosition(0, -550).active = true;
  for (const [name, [, line]] of Object.entries(chores)) {
    level.judge.need(Skeleton).play(name, 0);
    level.say(level.judge as Node, line, 3);
    await p.wait(0.35);
    await p.shot(name);
  }
});
