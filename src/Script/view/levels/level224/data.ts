/** Every line, and who says it. */
export const lines = {
  真懂事: 'auntie',
  '咋啦这地是你家的！': 'auntie',
  '不好意思，我这个是有蓝牙的！': 'auntie',
  今天这事没有100个达不溜你别想走: 'auntie',
  今天这事没有300个达不溜你别想走: 'auntie',
  '哎哟！我感冒了，赔钱！': 'auntie',
  '单脚超神，基操勿6': 'auntie',
  '哼！人家还单着呢！': 'auntie',
  '姐妹们冲呀！': 'auntie',
  '这是跳舞的地吗！': 'woman',
  '接孩子咯！': 'woman',
  表妹我先走了: 'man',
  全场一折: 'speaker',
} as const;
/** One is only written. */
export type Line = keyof typeof lines | '退！';

/** Where things can be dropped; whoever is named first is asked first. */
export const targets = ['大妈', '狗笼', '司机', '音响', '围观群众1', '围观群众2', '超市门口', '5点钟'] as const;
