/*
 * Walks through the level by proofreading: 大葱 is passed apart from the wrong words, which go in as
 * shown.
 */
import { asShown } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';
import { proofread } from '#script/view/kinds/TypoHunt/walk.ts';
import { walk } from '#workbench';
import { list } from './data.ts';

/**
 * asShown alters only marked-up words, so right words and prices drop out.
 */
const wrong = list.flat().filter((word) => word !== asShown(word));

export default walk((p) => proofread(p, '大葱', wrong.map(asShown)));
