import { Component } from '../core/component.ts';
import { settings } from '../core/settings.ts';
import type { FontName } from './text-measure.ts';

/** A line that the player types. A browser shows the field; a test sets `text`. The node emits 'edit' when typing ends. */
export class EditBox extends Component {
  declare text: string;
  declare placeholder: string;
  declare maxLength: number;
  declare fontSize: number;
  declare font: FontName;
}
settings(EditBox, { text: '', placeholder: '', maxLength: 100, fontSize: 40, font: 'text' });
