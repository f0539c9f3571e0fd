import { call, fadeTo, type Node, register, wait } from '#engine';
import { TTAPI } from '#script/control/platform/tt/TTAPI.ts';
import { nextLevel } from '#script/view/game/nextLevel.ts';
import { hudOf } from '../Hud.ts';
import { fadeIn } from '../moves.ts';
import { unlockScreen } from '../screenLock.ts';
import { LastPage } from './LastPage.ts';

/** Seconds that a speaker has for his last words. */
const FAREWELL = 4;
/** What goes dark with the level. */
const HUD = ['gametitle', 'vvs', 'backhome'] as const;

/** The last page of a story, which comes up out of the dark. */
export class EndView extends LastPage {
  /** Darkens the level below it. */
  blackView!: Node;

  /** The level goes dark and the page comes up: after 2 s, or after 6 s if a speaker has the last word and fades away. */
  ShowGameEnd(speaker?: Node): void {
    const darken = (): void => {
      this.blackView.active = true;
      this.blackView.opacity = 0;
      this.blackView.run(
        wait(1),
        call(() => hudOf(this).fade(...HUD)),
        fadeTo(1, 255),
      );
    };
    const reveal = call(() => this.reveal());
    if (speaker) speaker.run(wait(FAREWELL), call(darken), fadeTo(2, 0), reveal);
    else {
      darken();
      this.blackView.run(wait(2), reveal);
    }
  }
  private reveal(): void {
    hudOf(this).hide(...HUD);
    this.nextBtn.active = nextLevel() !== null;
    fadeIn(this.node, 0.5);
    unlockScreen();
    this.scheduleOnce(() => TTAPI.stopRecord(), 0.6);
  }
}

register({ EndView });

/** Ends the level with that root on the page that `endView` has put there. */
export const showEndView = (root: Node, speaker?: Node): void =>
  root.child('endView').need(EndView).ShowGameEnd(speaker);
