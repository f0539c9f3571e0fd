/*
 * Seven questions form one chain, walked by id. In each quest the answers, toIds and trueStr are
 * parallel lists, so an answer moved in one must move in all three. A wrong answer has X and the
 * right one has the id of the next quest: quest 2 has [X, 3, X], so only 牛奶 leads on to 3. The
 * last quest has 0 there, as no quest follows it.
 */
import { type ChoseQuestData, WRONG as X } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';

/** What mother has always said. She is pleased with every wrong answer. */
export const quests: readonly ChoseQuestData[] = [
  {
    id: 1,
    quest: '西瓜籽吞下去，会怎么样？',
    imgList: ['头顶瓜'],
    strAnswers: ['头上长瓜', '原样出来'],
    toIds: [X, 2],
    trueStr: [
      '肚子里没光还有胃酸，长不了。\n妈说：那是你吃得不够多。',
      '它只是到此一游。\n妈说：那年你吓得三天没敢喝水。',
    ],
  },
  {
    id: 2,
    quest: '想补钙，该喝哪一样？',
    imgAnswers: ['骨头汤', '牛奶', '热水'],
    toIds: [X, 3, X],
    trueStr: [
      '汤白是因为脂肪，\n钙远不如牛奶多。\n妈说：再来一碗。',
      '牛奶的钙比骨头汤多几十倍。\n妈说：我炖了四个钟头！',
      '补钙还得靠牛奶。\n妈说：多喝热水总没错。',
    ],
  },
  {
    id: 3,
    quest: '流鼻血了，脑袋该怎么摆？',
    strAnswers: ['使劲仰头', '低头捏鼻翼'],
    toIds: [X, 4],
    trueStr: [
      '仰头会呛着，\n该稍稍低头捏住鼻翼。\n妈说：都是玩手机玩的。',
      '稍稍前倾，捏住鼻翼十分钟。\n妈说：都是玩手机玩的。',
    ],
  },
  {
    id: 4,
    quest: '手烫着了，先用哪一样？',
    imgAnswers: ['牙膏', '酱油', '凉水'],
    toIds: [X, X, 5],
    trueStr: [
      '牙膏捂热又容易感染，先冲凉水。\n妈说：薄荷的也不行？',
      '抹完酱油再撒把葱花，\n这手就能上桌了。该先冲凉水！',
      '流动的凉水冲十五分钟以上。\n妈说：水费不要钱啊？',
    ],
  },
  {
    id: 5,
    quest: '鱼刺卡住了，怎么办？',
    strAnswers: ['喝口醋', '吞饭团', '上医院', '叫猫来'],
    toIds: [X, X, 6, X],
    trueStr: [
      '醋泡不软它，得找医生。\n妈说：那再来盘饺子。',
      '越吞扎得越深，得找医生。\n妈说：是饭团不够大。',
      '医生一夹就出来了。\n妈说：谁让你吃饭说话！',
      '得找医生。猫只负责鱼，\n不负责售后。',
    ],
  },
  {
    id: 6,
    quest: '白头发拔一根，会长几根？',
    strAnswers: ['最多一根', '十根'],
    toIds: [7, X],
    trueStr: ['拔头发不会多出毛囊。\n妈说：那我这些都是你气的。', '拔一根最多长一根。真能长十根，\n你爸早就动手了。'],
  },
  {
    id: 7,
    quest: '妈帮你存的压岁钱，在哪儿呢？',
    imgList: ['红包'],
    strAnswers: ['还存着呢', '早花完了'],
    toIds: [X, 0],
    trueStr: ['妈说：对对对，存着呢。快吃饭，\n别问了。', '妈说：你吃的穿的哪样不要钱？\n算下来你还欠我八万。'],
  },
];

/**
 * The moods run backwards: a right answer earns the cross line and a wrong one the praise. The
 * prefab uses `report` as its closing words.
 */
export const remarks = {
  right: '就你懂得多！',
  wrong: '这才是妈的好孩子！',
  report: '考多少分都得洗碗。',
};
