/*
 * Plays level 136 through by handing joinAll the link move.
 */
import { joinAll, link } from '#script/view/kinds/DrawLines/walk.ts';
import { walk } from '#workbench';

export default walk((p) => joinAll(p, link));
