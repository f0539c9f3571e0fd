/** The groom has seen it all, and has an excuse for everything. */
export const excuses: Readonly<Record<string, string>> = {
  阴笑: '你看，她见了我笑得多开心！',
  我不甘心: '不甘心……没能早点嫁给我！',
  破门: '这叫新风系统，城里都这么装。',
  恐怖头饰: '骨瓷的，一看就是大户人家。',
  人影: '闹洞房的，就是脚没沾地。',
  抓痕: '她刚做的美甲，质量真好。',
  污渍: '开门红嘛，吉利！',
  烟雾: '这蜡烛还会拉花，讲究！',
  绿水: '交杯酒，抹茶味的。',
  三长两短: '香嘛，总有几根烧得着急。',
  小刀: '怕我半夜想吃苹果，真贴心。',
  红眼: '床下那位，是羡慕得眼红。',
};

/** How he looks after so many finds. */
export const nerves: Readonly<Record<number, string>> = { 4: '心虚', 8: '发抖', 12: '认了' };
