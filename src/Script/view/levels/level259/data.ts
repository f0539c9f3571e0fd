/*
 * Gives the three scenes their titles and numbers of finds, and the searcher's lines by name. The
 * level looks a line up by the name of the thing found, so a key here must equal the node's name
 * in the prefab.
 */
import type { SceneEntry } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';

/**
 * The counts must match the finds laid out in the prefab, 3, 5 and 8; in the bedroom the dog is
 * one of the 8.
 */
export const SCENES: readonly SceneEntry[] = [
  { answerCount: 3, titleStr: '朵朵不见了，先查门口' },
  { answerCount: 5, titleStr: '找出客厅的5处线索' },
  { answerCount: 8, titleStr: '找出卧室的8处线索' },
];

/** What the searcher thinks aloud: in each scene, and about each clue. */
export const TIPS: Readonly<Record<string, string>> = {
  第一场景: '朵朵家到了，静得出奇。',
  敲门: '没人应。备用钥匙在哪？',
  寻人启事: '昨晚不见的，没出过小区。',
  小脚印: '只有进去的，没有出来的。',
  备用钥匙: '钥匙果然藏在这儿。',

  第二场景: '她的生日还没过完。',
  掉落的鞋子: '鞋是故意扔的，人没下去。',
  打开的电视: '全城在找，没人找过家里。',
  撕开的合影: '撕开了，又被她粘上了。',
  生日蛋糕: '过了一夜，蜡烛还亮着？',
  蜡笔画: '她家哪来这么多孩子？',
  第二场景结束: '卧室里有人在数数……',

  第三场景: '捉迷藏，还没结束。',
  奇怪的孩子们: '他们说：让小狗来闻闻。',
  旺财炸毛: '旺财盯着衣柜不放！',
  诡异的玩偶: '孩子没了，多了个娃娃。',
  锁住的衣柜: '锁着。先看床底，再问旺财。',
  打开的柜子: '朵朵！可找到你了！',
  一只鞋: '这只纸鞋，不是她的。',
  地上的人影: '有影子，却没有人。',
  床上的行李箱: '她把爸爸的箱子捆住了。',
  分手信: '原来她看到了这封信。',
};
