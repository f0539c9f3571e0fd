/*
 * Supplies the X-ray level's title, closing line and hint, type-checked as LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '看片子，连出6种怪病',
  succesTx: '六位都没病,医生请了病假',
  levelTip: '片子里有什么就连什么：胸口长竹子，石头心配铁肠子。戴官帽的那位有七个字，从“宰”连起。',
} satisfies LevelTexts;
