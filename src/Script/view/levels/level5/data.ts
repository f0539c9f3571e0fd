/** One stage of the poem. */
export interface Stage {
  /** The characters that it takes, and the part of the picture that each brings to light. */
  takes: Readonly<Record<string, string>>;
  /** What shows in place of these once they are all there. */
  shows?: readonly string[];
  /** What is said then, and for how many seconds nothing can be touched. */
  remark?: readonly [line: string, seconds: number];
  /** The mark of the gesture that it waits for after that; without one it is over. */
  gesture?: string;
}

/** The stages, from 1. */
export const gameTouchData: Readonly<Record<number, Stage>> = {
  1: { takes: { 三: '春' }, remark: ['这是个嘛呢', 3] },
  2: { takes: { 人: '春1' }, remark: ['三字经是吧', 7] },
  3: { takes: { 日: '春2' }, remark: ['三人日；啊对对', 3], gesture: '拼春' },
  4: { takes: { 目: '眠1', 民: '眠' } },
  5: { takes: { 夕: '处', 卜: '处1' }, shows: ['处', '处1', '处Touch'], remark: ['处处蚊子咬？', 4], gesture: '滑处' },
  6: { takes: { 耳: '闻1', 门: '闻' }, remark: ['闻？', 3] },
  7: { takes: { 鸟: '鸟' }, gesture: '点鸟' },
  8: { takes: { 腋: '腋' }, shows: ['月', '夜'], remark: ['这味儿有点大啊', 3], gesture: '掰腋' },
};
