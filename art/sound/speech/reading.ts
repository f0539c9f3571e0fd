/** Writes a line as the synthesiser reads it right. */

const RULES: readonly [RegExp, string][] = [
  [/还(?=[钱债款清给账帐]|[我你他她它](?!们?[有是在要会能想])|不[还起上]|得起)/g, '环'],
  [/(\d+(?:\.\d+)?)%/g, '百分之$1'],
  [/(\d)\s*[wW](?![a-z])/g, '$1万'],
  [/(?<=\d)\s*[-~]\s*(?=\d)/g, '到'],
  [/(?<=\d)\s*[×xX*]\s*(?=\d)/g, '乘'],
  [/\+/g, '加'],
  [/=/g, '等于'],
  [/\//g, '每'],
  [/[~—·-]+/g, ','],
  [/["'“”‘’「」『』《》〈〉()[\]{}<>【】#*_^|\\@]/g, ' '],
];
/** What it would spell in English letters: endings in 儿 and syllables in "iong". These are given to it as sounds. */
const SOUNDS: readonly [RegExp, string][] = [
  [/(?<![女婴幼孤少胎男健宠弃乳])儿(?![子女童孙媳科歌戏化时])/g, '@r33'],
  [/[兄凶胸汹匈]/g, "S;j'ong55"],
  [/[熊雄]/g, "S;j'ong35"],
  [/[穷琼穹]/g, "tS;hj'ong35"],
  [/[窘炯]/g, "tS;j'ong21"],
];

export function readable(line: string): string {
  let text = line.normalize('NFKC');
  for (const [pattern, written] of RULES) text = text.replace(pattern, written);
  for (const [pattern, sound] of SOUNDS) text = text.replace(pattern, `[[${sound}]]`);
  return text.trim();
}
