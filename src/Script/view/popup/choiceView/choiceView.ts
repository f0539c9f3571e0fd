/*
 * Asks a question chosen by number: setData keeps the request and shows the matching view, and
 * both answers end in CloseThis, which runs the caller's callback before it closes the popup.
 */
import type { Node } from '#engine';
import { Popup } from '#script/control/widgets/Popup.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';

interface ChoiceData {
  /** Which question: 0 warns of horror. */
  type: number;
  sureFunc?: () => void;
  cancelFunc?: () => void;
}

/** A plain question with two answers. */
export class choiceView extends Popup {
  override readonly path = GameResourcesPath.choiceView;
  /** One view a question. */
  typeView: Node[] = [];
  private openData: ChoiceData | null = null;

  setData(data: ChoiceData): void {
    this.openData = data;
    // The type is an index into typeView: 0 shows the first view and hides the others, and a
    // number without a view hides them all.
    this.typeView.forEach((view, i) => void (view.active = i === data.type));
  }

  confirm(): void {
    this.CloseThis(true);
  }
  cancel(): void {
    this.CloseThis(false);
  }

  CloseThis(confirmed: boolean): void {
    if (confirmed) this.openData?.sureFunc?.();
    else this.openData?.cancelFunc?.();
    this.close();
  }
}
