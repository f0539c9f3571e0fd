/** A message: who sends it ("A" is the other one), its pictures, and what they mean. */
export interface Message {
  type: string;
  quest: readonly string[];
  answer: readonly string[];
}
/** The data file of a chat in pictures. */
export interface SecretChatData {
  /** The keyboard. */
  Font: readonly string[];
  Data: readonly Message[];
}

/** The pictures, by how they are read. */
export const faces = {
  栽: 'potted-plant', 马: 'horse-face', 戒: 'ring', 钱: 'money-bag', 玫: 'rose', 油: 'fuel-pump', 球: 'soccer-ball',
  你: 'index-pointing-at-the-viewer', 蜗: 'snail', 象: 'elephant', 鲸: 'spouting-whale', 笑: 'grinning-squinting-face',
  七: 'keycap-7', 鬼: 'ghost', 剑: 'dagger',
} as const; // biome-ignore format: a table

const says = (type: string, quest: string, answer: string): Message => ({
  type,
  quest: [...quest],
  answer: [...answer],
});
/** A friend who has not written for three years. */
export const chat: SecretChatData = {
  Font: [...'你钱静在气好有见没吗我不求鬼借小再想哥还了'],
  Data: [
    says('A', '栽马', '在吗'),
    says('B', '栽', '在'),
    says('A', '戒钱', '借钱'),
    says('B', '玫油', '没有'),
    says('A', '球球你', '求求你'),
    says('B', '蜗象鲸鲸', '我想静静'),
    says('A', '笑七鬼', '小气鬼'),
    says('B', '栽剑', '再见'),
  ],
};
