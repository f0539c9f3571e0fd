import { call, fadeTo, hide, Label, type Node, wait } from '#engine';

interface TipOptions {
  /** Seconds for which it stands, and in which it then fades. */
  stays?: number;
  fades?: number;
  /** It has faded. Never called for a tip that the next one cuts short. */
  gone?: () => void;
}

/** Shows a line on a banner, a node with a label in it, in place of the one before. */
export function showTips(banner: Node, text: string, { stays = 2, fades = 1, gone = () => {} }: TipOptions = {}): void {
  banner.stop();
  for (const label of banner.all(Label)) label.text = text;
  banner.opacity = 255;
  banner.active = true;
  banner.run(wait(stays), fadeTo(fades, 0), hide(), call(gone));
}
