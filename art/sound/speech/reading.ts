/** Writes a line as the synthesiser reads it right. */

type Rule = readonly [pattern: RegExp, written: string];

/**
 * The order matters, since each rule sees what the earlier ones wrote: "12:00" must become 12点
 * before the next rule makes 12点00分 of it, and "3-5" must become 3到5 before other dashes turn into
 * commas. Likewise 打110 passes through 打幺110 to 打幺幺零.
 */
const SIGNS: readonly Rule[] = [
  [/(\d+(?:\.\d+)?)%/g, '百分之$1'],
  [/¥\s*(\d[\d.]*[万亿]?)/g, '$1元'],
  [/(\d)\s*[wW](?![a-z])/g, '$1万'],
  [/(\d+):00/g, '$1点'],
  [/(\d+):(\d\d)/g, '$1点$2分'],
  [/(?<=\d),(?=\d{3})/g, ''],
  [/([12])(\d)(\d)(\d)(?<!000)(?=年)/g, '$1 $2 $3 $4'],
  [/(?<=\d)\s*[-~]\s*(?=\d)/g, '到'],
  [/(?<=\d)\s*[×xX*]\s*(?=\d)/g, '乘'],
  [/\+/g, '加'],
  [/=/g, '等于'],
  [/\//g, '每'],
  [/(?<=打|叫)1(?:10|19|20)(?!\d)/g, '幺$&'],
  [/幺110/g, '幺幺零'],
  [/幺119/g, '幺幺九'],
  [/幺120/g, '幺二零'],
  [/(?<![\d.第])2(?=[个只块万千次天年条张口把位岁杯碗件瓶点斤家份种双包米倍][^月号楼]?)/g, '两'],
  [/(?<=\d)\.(?=\d)/g, '点'],
  [/[~—·-]+/g, ','],
  [/["'“”‘’「」『』《》〈〉()[\]{}<>【】#*_^|\\@]/g, ' '],
];

/** Characters with several readings, written as one that sounds as this one does here. */
const ALIKE: readonly Rule[] = [
  [/还不还/g, '孩不环'],
  [/还(?=[钱债款清给账帐]|[我你他她它](?!们?[有是在要会能想])|不[起上]|得起)/g, '环'],
  [/(?<=^|[\s,.!?，。！？、拖扫擦洗这那])地(?![方位])|地(?=[砖沟图洞窖毯板])/g, '弟'],
  [/(?<![心内肝肾])脏(?!腑)/g, '赃'],
  [/(?<=[一二两三四五六七八九十几半每])只(?![有是能要会好想看爱剩])/g, '支'],
  [/(?<![以认成作变称身行因])为(?=[您你我他她咱谁])/g, '未'],
  [/(?<=[左右打摔晕跌推撞绊吓笑醉扑踢病累])倒|倒(?=[下闭霉塌])/g, '岛'],
  [/重(?=[启做写开装播返])/g, '崇'],
  [/弹(?=[窗琴簧跳出飞开])/g, '谈'],
  [/(?<=[最太很真更])差/g, '岔'],
  [/反差/g, '反插'],
  [/少(?=[爷奶侠])/g, '哨'],
  [/(?<=电)钻|钻(?=[戒石])/g, '攥'],
  [/挣(?!扎)/g, '正'],
  [/角色/g, '决色'],
  [/框/g, '矿'],
];

/** What no other character sounds like, and what would be spelt in English letters ("iong", endings in 儿): as sounds. */
const SOUNDS: readonly Rule[] = [
  [/(?<![女婴幼孤少胎男健宠弃乳])儿(?![子女童孙媳科歌戏化时])/g, '@r33'],
  [/[兄凶胸汹匈]/g, "S;j'ong55"],
  [/[熊雄]/g, "S;j'ong35"],
  [/[穷琼穹]/g, "tS;hj'ong35"],
  [/[窘炯迥]/g, "tS;j'ong21"],
  [/(?<!仿)佛/g, "f'o35"],
  [/咋(?!呼)/g, "ts'A21"],
  [/(?<=[鸡猫狗凤鹰])爪|爪(?=子)/g, "ts.w'A21"],
  [/干(?=[什嘛吗啥活架得完坏])/g, "k'a51n"],
  [/(?<=[植脱假染烫剪理护秀])发|发(?=[型丝际簪廊膜])|(?<=生)发(?=$|[\p{P}水液])/gu, "f'A51"],
  [/(?<=穿)着(?=[呢吧的])/g, 'ts.o-11'],
  [/(?<=没完没)了/g, "lj'Au21"],
  [/(?<=(.))一(?=\1)/g, 'ji11'],
  [/一(?=[看碰见卖笑按键路]|不小)/g, "j'i35"],
  [/(?<![第十])一(?=[喝吃说听高刀晚锅波])/g, "j'i51"],
];

export function readable(line: string): string {
  // Brings wide digits and signs to their plain forms, so that the rules need only one: "５０％"
  // becomes "50%", then 百分之50.
  let text = line.normalize('NFKC');
  for (const [pattern, written] of [...SIGNS, ...ALIKE]) text = text.replace(pattern, written);
  // Sounds come last, because the rules for signs would blank out their brackets. Within this list
  // 看一看 must meet the rule for a repeated character before the one for 一 in front of 看, which
  // would give it another tone.
  for (const [pattern, sound] of SOUNDS) text = text.replace(pattern, `[[${sound}]]`);
  return text.trim();
}
