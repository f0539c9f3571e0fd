/** Who gets which parcels, and what he says of them. Those that share a belt are equally long. */
export const dynasties = {
  秦: {
    words: ['兵马俑', '统一文字', '蒙恬', '焚书坑儒', '阿房宫'],
    remarks: { 兵马俑: '朕的手办到了！', 阿房宫: '怎么还没完工？', wrong: '朕没买过这个！' },
  },
  唐: {
    words: ['武则天', '玄奘取经', '李白', '贞观之治', '杨贵妃'],
    remarks: { 李白: '怎么一股酒味？', 杨贵妃: '荔枝包邮吗？', wrong: '大唐查无此件！' },
  },
  宋: {
    words: ['东坡肉', '活字印刷', '秦桧', '岳母刺字', '包青天'],
    remarks: { 东坡肉: '还是热的！', 秦桧: '这个能退货吗？', wrong: '拒收，差评！' },
  },
  明: {
    words: ['锦衣卫', '本草纲目', '郑和', '永乐大典', '唐伯虎'],
    remarks: { 唐伯虎: '姓唐，也是咱的人！', 永乐大典: '超重了吧？', wrong: '历史是体育老师教的？' },
  },
};
export type Dynasty = keyof typeof dynasties;
