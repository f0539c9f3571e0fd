import type { Node } from '#engine';
import { fadeIn, fadeOut } from '#script/view/base/moves.ts';
import type { DebtLevel } from './DebtLevel.ts';

const FADE = 0.5;

/** What the first tap on a fixture does. Usually its child 1, the defect, is there at once. */
export interface Defect {
  sound?: string;
  /** The defect fades 'in'; 'across': child 0 fades out meanwhile. */
  fades?: 'in' | 'across';
  /** Child 1 is a cover instead, and goes. */
  covered?: boolean;
  /** The defect is this other part of the picture instead, which shows until the find. Child 1 goes. */
  outside?: string;
  /** Whatever else happens. */
  do?(fitting: Node): void;
}

/** Fittings that take two taps: the first shows what is wrong with one, the second finds it, even while that still fades in. */
export function fixtures(level: DebtLevel, all: Readonly<Record<string, Defect>>): void {
  for (const [name, defect] of Object.entries(all)) fixture(level, name, defect);
}

function fixture(level: DebtLevel, name: string, defect: Defect): void {
  const { sound, fades, covered, outside } = defect;
  const fitting = level.part(name);
  const [first, second] = fitting.children as [Node, Node];
  const state = outside ? level.part(outside) : second;
  const expose = (): void => {
    if (sound) level.PlaySound(sound);
    second.active = false;
    state.active = !covered;
    if (fades) fadeIn(state, FADE);
    if (fades === 'across') fadeOut(first, FADE);
    defect.do?.(fitting);
  };
  const confirm = (): void => {
    level.OnAnswer(fitting);
    fitting.offOwner(level);
    if (outside) state.active = false;
  };
  level.button(name, () => (state.active === !covered ? confirm() : expose()));
}
