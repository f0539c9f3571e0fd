/** A pupil's wish, a clerk's, and that of a lady who is hard to please. */
export const wishes = {
  pupil: ['愿我金榜提{题}名！', '书是一页没看，', '全靠您鼎立{力}相助'],
  clerk: ['愿我不劳而货{获}，', '躺着财原{源}滚滚，', '先投一毛试试。'],
  lady: ['求个如意朗{郎}君，', '必须英俊萧{潇}洒，', '别像池里那位。'],
};

/** The turtle has heard it all for three hundred years. */
export const remarks = {
  提: '就这？别提了！',
  立: '立？我只会趴着！',
  货: '这货想得真美！',
  原: '一毛钱？原路退回！',
  朗: '先把字典朗读一遍！',
  萧: '我年轻时也很帅！',
  miss: '别砸了，字没错！',
};
