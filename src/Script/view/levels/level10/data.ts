/** Mother's note, father's, and their daughter's. */
export const notes = {
  mother: ['冰箱里的蛋羔{糕}，', '谁也不许偷吃！', '我去锻练{炼}了。'],
  father: ['只品偿{尝}了一口，', '剩下的去哪了？', '真是莫名奇{其}妙。'],
  daughter: ['爸爸一口吞了，', '保蜜{密}费才五元，', '我不会出买{卖}他！'],
};

/** Father has cream on his moustache. */
export const remarks = {
  羔: '羔？我可没吃羊！',
  练: '她练的是散打……',
  偿: '赔偿？我没钱了！',
  奇: '奇怪，谁吃的呢？',
  蜜: '五元还堵不住嘴！',
  买: '我算是白买通了！',
  miss: '它和我一样清白！',
};
