import type { Chapter } from '#script/view/kinds/StoryScene/clues/ClueStory.ts';

/** Three doors, three favours. The `opening` is what the rider calls when he knocks. */
export const story = [
  {
    opening: '您好，您点的大肠刺身到了。',
    says: ['老人', '外卖小哥，能帮我换个灯泡嘛？'],
    speaker: '老人',
    clues: {
      刀: '这是我切水果用的。',
      锯子: '家里也得备一些常用工具嘛！',
      绳子: '刚刚买的晾衣绳。',
      灯泡: '坏的是里屋的灯泡。',
      绞肉机: '做包子用的。',
    },
  },
  {
    opening: '您好，您的炭烤生蚝到了。',
    says: ['美女', '帅哥，能帮我修下水管嘛？'],
    speaker: '美女',
    clues: {
      安眠药: '我最近睡眠不好。',
      水费单: '这不是水管漏水了嘛！',
      污渍: '刚宰完鱼，忘记拖地了。',
      扳手: '太久没用了，都有些生锈了。',
      手印: '宰完鱼还没来的急洗手呢。',
    },
  },
  {
    opening: '您点的韭菜炒蛋到了。',
    says: ['淑女', '小哥哥，你能帮我修下电脑嘛？'],
    speaker: '淑女',
    clues: {
      筋膜枪: '最近肌肉有点酸痛。',
      蜡烛: '小区经常停电。',
      骨灰盒: '这是我前夫。',
      皮鞋: '前夫的，一直没收拾。',
      碗筷: '还没习惯一个人的生活。',
    },
    twins: { 碗筷: ['碗筷1', '碗筷2'] },
  },
] as const satisfies readonly Chapter[];
