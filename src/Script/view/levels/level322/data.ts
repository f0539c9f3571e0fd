import type { Clue } from '#script/view/kinds/StagedClue/StagedClueLevel.ts';

/** The father's clues, the son's and the daughter's. */
export const clues: Record<string, Clue> = {
  费用单: { opens: '我都这么大岁数了，还是留些钱给孩子吧。', stays: true },
  合照: { opens: '我最放不下的就是你们两个了' },
  怀表: { opens: '老婆，我马上就要来见你了' },
  病危通知: { says: ['病危通知X', '王先生，您已经时日不多了'] },

  果篮: { says: ['儿子', '新鲜水果，特意给你买的。'] },
  手串: { says: ['儿子', '这是我小时候您送我的，我一直舍不得摘。'] },
  断角眼镜: { says: ['儿子', '为了婚房，粘上还能用'] },
  催婚短信: { says: ['儿子', '她们家已经在催婚了'], stays: true },

  保健品: { says: ['女儿', '这是给您买的补品，老贵啦。'] },
  破衣服: { says: ['女儿', '昨天又被房东赶出了，搬家弄破的'] },
  小孩子: { says: ['女儿', '下半年，想给他报个好点幼儿园'] },
  茧手: { says: ['女儿', '为了弟弟，没读多少书，只能干体力活'] },
};

export const told = { rich: '活了一辈子，从没见过这么多钱', later: '三天后...', waking: '爸？爸！' };

/** What each child says: on coming, in asking for the money, on not getting it; and what the father calls after it. */
export const said = {
  儿子: {
    greets: '爸爸身体还好吧，好久没来看你了',
    asks: '爸，为咱家的香火，拆迁款一定要给我。',
    leaves: '爸你这样选择，我一辈子都别想结婚了。',
    called: '儿子！儿子！',
  },
  女儿: {
    greets: '爸，我回来了。',
    asks: '小时候，我已经让过一次弟弟了，这次您还要偏心嘛？',
    leaves: '爸爸你真绝情，一次又一次的偏心，我再也不想见到你!',
    called: '女儿，女儿！',
  },
};

/** The seconds of the lines that take longer than usual. */
export const durations = { [said.儿子.asks]: 3, [said.儿子.leaves]: 3, [said.女儿.asks]: 3.5, [said.女儿.leaves]: 4 };
