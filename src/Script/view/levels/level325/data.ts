import type { Clue } from '#script/view/kinds/StagedClue/StagedClueLevel.ts';

/** The seconds of every line. */
export const durations = {
  '这些年为了找你，耗尽了家里所有的积蓄。': 2.6,
  '小浩，这么多年，我总算找到你了': 2.2,
  '刚提的，送你的生日礼物。': 1.6,
  '小浩我不是跟你说了吗？不要跟陌生人说话。': 2.5,
  '小浩，门口有个大叔，在找你，说是你爸。': 2.8,
  '这些年，为你操了不少心': 1.6,
  '你不是想出国留学嘛？看，都安排好了。': 2,
  '你看，你和我年轻的时候长的多像': 2.4,
  你看我们一家三口多幸福: 1.4,
  '已经不记得走了多少路。': 1.6,
  '我只有你一个儿子，将来我的所有财产都是你的': 2.3,
  '这些年，我不知道打印了多少张。': 2,
  '这是你小时候最爱玩的玩具，你还记得嘛？': 2.2,
};

/** The first words of each. */
export const greetings = {
  同学: '小浩，门口有个大叔，在找你，说是你爸。',
  生爸: '小浩，这么多年，我总算找到你了',
  养爸: '小浩我不是跟你说了吗？不要跟陌生人说话。',
} satisfies Record<string, keyof typeof durations>;

/** The clues of the father who lost him, and of the one who brought him up. */
export const clues: Record<string, Clue> = {
  补丁衣服: { says: ['生爸', '这些年为了找你，耗尽了家里所有的积蓄。'] },
  破鞋: { says: ['生爸', '已经不记得走了多少路。'] },
  波浪鼓: { says: ['生爸', '这是你小时候最爱玩的玩具，你还记得嘛？'] },
  寻人启事: { says: ['生爸', '这些年，我不知道打印了多少张。'] },
  镜子: { opens: '你看，你和我年轻的时候长的多像' },

  法拉利: { says: ['养爸', '刚提的，送你的生日礼物。'] },
  白发: { says: ['养爸', '这些年，为你操了不少心'] },
  报纸: { says: ['养爸', '我只有你一个儿子，将来我的所有财产都是你的'] },
  怀表: { says: ['养爸', '你看我们一家三口多幸福'] },
  录取通知书: { says: ['养爸', '你不是想出国留学嘛？看，都安排好了。'] },
};

/** What the cards call a clue whose name is not what people say. */
export const called: Record<string, string> = { 波浪鼓: '拨浪鼓', 法拉利: '跑车' };

/** What people say of either choice: when, its sound, and its words. */
export const gossip = {
  list: [
    [1.5, '钱真是个好东西能让人亲爹都不认（回声）-2.8', '钱真是个好东西，\n能让人亲爹都不认。'],
    [4.5, '一看就是奔着钱去的（回声）-1.9', '一看就是奔着钱去的。'],
    [6.5, '真是势利眼（回声）-1.3', '真是势利眼！'],
  ],
  list1: [
    [1.5, '他可真可怜养了个白眼狼（回声）-2.3', '他可真可怜，\n养了个白眼狼。'],
    [4, '人家养你这么多年（回声）-1.7', '人家养你这么多年……'],
    [6.5, '你还有没有良心（回声）-1.3', '你还有没有良心！'],
  ],
} as const;
