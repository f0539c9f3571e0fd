import { expect, test } from 'vitest';
import { withNumerals } from './numerals.ts';
import { numbersOf, soundsOf } from './phonetics.ts';
import { read } from './reading.ts';

test.each([
  ['22楼', '二十二楼'],
  ['2个，第2个', '两个，第二个'],
  ['82年，10500元', '八二年，一万零五百元'],
  ['500年前，2024年，90后', '五百年前，二零二四年，九零后'],
  ['3.05%', '百分之三点零五'],
  ['110元，拨打110', '一百一十元，拨打幺幺零'],
  ['12:30吃了1/2', '十二点三十吃了二分之一'],
])('%s is read as %s', (written, read) => {
  expect(withNumerals(written)).toBe(read);
});

test.each([
  ['zhong4', 'ꭧʊ↘ŋ'],
  ['si3', 'sɨ↓'],
  ['xu1', 'ɕy→'],
  ['yuan2', 'ɥɛ↗n'],
  ['wei5', 'wei'],
  ['bo1', 'pwo→'],
  ['ng4', 'ŋ↘'],
])('%s sounds as %s', (syllable, sounds) => {
  expect(soundsOf(syllable)).toBe(sounds);
});

test('a sign is a pause, several are one, and what cannot be said is told', () => {
  const [a, comma, end] = [43, 3, 5];
  expect(numbersOf([['“'], ['a5'], ['，'], ['……'], ['a5'], ['！'], ['！'], ['”']])).toEqual([a, comma, 16, a, end]);
  expect(() => numbersOf([['O'], ['K']])).toThrow('nobody can say "O"');
});

test.each([
  ['还我钱，还得一起长大', 'huan2 wo3 qian2 hai2 dei3 yi4 qi3 zhang3 da4'],
  ['谁只有一只鸡？', 'shei2 zhi3 you3 yi4 zhi1 ji1'],
  ['啊！好吃啊！', 'a1 hao3 chi1 a5'],
  ['当然，你得转身', 'dang1 ran2 ni3 dei3 zhuan3 shen1'],
  ['你得意多长时间？', 'ni3 de2 yi4 duo1 chang2 shi2 jian1'],
  ['为何没计划？吃得了还不起床', 'wei4 he2 mei2 ji4 hua4 chi1 de5 liao3 hai2 bu4 qi3 chuang2'],
  ['干杯！你干的？', 'gan1 bei1 ni3 gan4 de5'],
  ['中[zhong4]！OK[ou1 kei4]', 'zhong4 ou1 kei4'],
])('%s is %s', (line, syllables) => {
  expect(
    read(line)
      .flat()
      .filter((syllable) => /\d/.test(syllable))
      .join(' '),
  ).toBe(syllables);
});

test('one pauses after somebody who is called, sign or not', () => {
  expect(read('大郎你看').flat()).toEqual(['da4', 'lang2', '，', 'ni3', 'kan4']);
});
