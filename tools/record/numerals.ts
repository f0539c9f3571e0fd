/**
 * Turns digits into Chinese numerals by a chain of replacements, each working on what the one
 * before has left. Special readings come first, and the last step reads the remaining numbers by
 * size.
 */
const DIGITS = '零一二三四五六七八九';
const SIZES = [[1e8, '亿'], [1e4, '万'], [1000, '千'], [100, '百'], [10, '十']] as const; // biome-ignore format: a table

/** Writes out numbers as they are read: "22楼" as 二十二楼, "2个" as 两个, "82年" as 八二年, "50%" as 百分之五十. */
export function withNumerals(text: string): string {
  // The order matters: "3:05" becomes "3点05", then "3点零五", and at last 三点零五.
  return text
    .replace(/(?<=\d),(?=\d{3})/g, '')
    .replace(/(\d[\d.]*)%/g, '百分之$1')
    .replace(/(\d+)\/(\d+)/g, '$2分之$1')
    .replace(/(?<=\d)[:：](?:00|(?=\d\d))/g, '点')
    .replace(/(?<!\d)(?:(?:1[5-9]|20)\d\d(?=年)|[06-9]\d(?=年(?!代)|后))/g, digits)
    .replace(/(?<![\d.])0\d+|\d{11,}|(?<=[打拨])1[12]\d(?!\d)/g, (number) => digits(number).replaceAll('一', '幺'))
    .replace(/(?<![\d.第])2(?=[个只块万千次天条张口把位岁杯碗件瓶斤家份种双包米倍点元名秒]|分钟|小时|年(?!级))/g, '两')
    .replace(/(\d+)(?:\.(\d+))?/g, (_, whole, part) => numeral(Number(whole)) + (part ? `点${digits(part)}` : ''));
}

const digits = (number: string): string => number.replace(/\d/g, (digit) => DIGITS[Number(digit)]!);

const numeral = (n: number): string => sized(n).replace(/^一十/, '十');

/**
 * Takes the biggest size and calls itself for both sides of it: 10005 is 一万, then 零 because 5 is
 * under 1000, then 五.
 */
function sized(n: number): string {
  const [size, name] = SIZES.find(([size]) => n >= size) ?? [];
  if (!size) return DIGITS[n]!;
  const rest = n % size;
  return `${sized(Math.floor(n / size))}${name}${rest && rest < size / 10 ? '零' : ''}${rest ? sized(rest) : ''}`;
}
