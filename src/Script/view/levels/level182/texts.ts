/*
 * Gives level 182 its title, success line and hint, with `satisfies` checking their shape.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '怀旧民宿，找出10处诡异',
  succesTx: '老板说：都是沉浸式体验,不另外收费',
  levelTip: '把皮球拖进地上的白圈，等它弹起来再点。窗外的人荡过去才算数；女鬼抓不住，点她的缝纫机。',
} satisfies LevelTexts;
