/** Who has a word for a find: the client, the masseuse, or the caption. */
export type Speaker = '男人' | '女人2' | null;

interface Find {
  says: readonly [who: Speaker, line: string, seconds?: number];
  /** What loses its secret with it. */
  with?: string;
}

export const finds: Record<string, Find> = {
  皮鞭: { says: ['男人', '这是我防身工具。', 2.5] },
  安眠药: { says: ['男人', '最近我睡眠不好。', 2.5], with: '切换床头柜打开' },
  雕像: { says: ['男人', '你不觉得这样更好看吗？', 3] },
  水费单: { says: ['男人', '最近厕所上的有点多。', 2.5] },
  头发: { says: ['女人2', '怎么有这么多头发？'] },
  衣服: { says: ['女人2', '这些衣服都是谁的？'], with: '切换柜子打开' },
  腰子: { says: ['女人2', '他买这么多猪肝干嘛？'], with: '切换衣柜打开' },
  面具: { says: ['女人2', '这面具好恐怖啊！'] },
  血手印: { says: ['女人2', '啊！手印！'], with: '切换窗帘打开' },
  马桶: { says: [null, '啊！好多血。'] },
  电锯: { says: [null, '卫生间怎么会有这个？'], with: '透视工具箱' },
  人头: { says: [null, '啊！这是谁？'], with: '透视塑料布' },
};

/** An answer's name is this and its item. */
export const ANSWER = '透视C';

export const HELLO = '是您点的按摩服务嘛？';
export const PRAISE = '小姐姐你手法真棒！';
export const EXCUSE = '我去上个厕所。';
export const WAITING = '怎么去这么久？';
export const ENOUGH = '不等了，我还是去找他吧！';
