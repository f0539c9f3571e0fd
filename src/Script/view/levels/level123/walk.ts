/*
 * Proofreads all wishes; 愿 is a character written correctly there.
 */
import { proofread } from '#script/view/kinds/TypoHunt/walk.ts';
import { walk } from '#workbench';

export default walk((p) => proofread(p, '愿'));
