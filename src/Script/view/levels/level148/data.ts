/** His master's poster, and his own. */
export const posters = {
  master: ['寻狗启示{事}', '爱犬旺财走丢了，', '性格温训{驯}不拆家，', '脖子上挂着铃当{铛}，', '找到必有重筹{酬}！'],
  dog: ['本狗声明', '没丢，是我要走。', '说好顿顿吃排骨，', '却天天青菜罗{萝}卜。', '没鸡腿誓不摆{罢}休！'],
};

/** He is keeping an eye on both, in disguise. */
export const remarks = {
  示: '是该给他点启示！',
  训: '他还想训我？',
  当: '铃铛早让我当了！',
  筹: '钱还没筹到吧？',
  罗: '爪子写字，体谅一下！',
  摆: '尾巴也不给他摆！',
  miss: '汪！这个字没错！',
};
