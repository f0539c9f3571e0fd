import { type Node, Skeleton } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';
import type { Prop } from '#script/view/kinds/FindPicture/Prop.ts';
import type { DebtLevel } from './DebtLevel.ts';

/** How long the clip of a hammer takes by itself. */
export const SWING = 0.6;
const FLIGHT = 0.25;

/** One use of a hammer. Times are seconds after the drop. */
export interface Strike {
  /** Where the hammer stands meanwhile, seen from what it hits. It faces that. */
  from: readonly [dx: number, dy: number];
  /** It is so many times as large as usual. */
  size?: number;
  /** Heard at the drop. */
  sound?: string;
  /** What happens at the drop. */
  begins?(): void;
  /** When the swing is over, and what has come of it then. */
  ends: number;
  do?(): void;
  /** What happens at other times. */
  steps?: readonly (readonly [seconds: number, step: () => void])[];
  /** Afterwards it is at home at once; unless it `flies` there so many seconds later, or is `spent`. */
  flies?: number;
  spent?: boolean;
  /** It takes no touches for so long, if that is longer than the strike. */
  cooldown?: number;
  /** People can be hit as often as one likes. */
  again?: boolean;
}

/** A hammer strikes what it is dropped on: the first of these that is shown there and has not been hit yet. */
export function hammer(level: DebtLevel, name: string, strikes: Readonly<Record<string, Strike>>): Prop {
  const tool = level.part(name);
  const finish = (strike: Strike): void => {
    const { flies, spent } = strike;
    showOnly(tool, 0);
    tool.scale = 1;
    if (spent) tool.active = false;
    else if (flies === undefined) prop.goHome();
    else level.scheduleOnce(() => prop.goHome(FLIGHT), flies);
    strike.do?.();
  };
  const begin = (target: Node, strike: Strike): void => {
    const { sound, ends, steps = [], flies = 0, cooldown = 0 } = strike;
    prop.pause(Math.max(cooldown, ends + flies));
    swing(tool, target, strike);
    if (sound) level.PlaySound(sound);
    strike.begins?.();
    level.timeline([...steps, [ends, () => finish(strike)]]);
  };
  const hit = new Set<Strike>();
  const drop = Object.entries(strikes).map(([target, strike]) => ({
    on: level.part(target),
    again: true,
    when: () => !hit.has(strike),
    do: () => {
      if (!strike.again) hit.add(strike);
      begin(level.part(target), strike);
    },
  }));
  const prop = level.carry(name, { drop });
  return prop;
}

function swing(tool: Node, { x, y }: Node, { from: [dx, dy], size = 1, ends }: Strike): void {
  tool.setPosition(x + dx, y + dy).setScale(dx < 0 ? -size : size, size);
  showOnly(tool, 1);
  for (const doll of tool.all(Skeleton)) {
    doll.timeScale = SWING / ends;
    doll.play('chui', 1);
  }
}
