const DIGITS = '零一二三四五六七八九';
const SIZES = [[1e8, '亿'], [1e4, '万'], [1000, '千'], [100, '百'], [10, '十']] as const; // biome-ignore format: a table

/** Writes out numbers as they are read: "22楼" as 二十二楼, "2个" as 两个, "82年" as 八二年, "50%" as 百分之五十. */
export function withNumerals(text: string): string {
  return text
    .replace(/(\d[\d.]*)%/g, '百分之$1')
    .replace(/\d{2,4}(?=年)/g, digits)
    .replace(/(?<![\d.第])2(?=[个只块万千次天条张口把位岁杯碗件瓶斤家份种双包米倍])/g, '两')
    .replace(/(\d+)(?:\.(\d+))?/g, (_, whole, part) => numeral(Number(whole)) + (part ? `点${digits(part)}` : ''));
}

const digits = (number: string): string => number.replace(/\d/g, (digit) => DIGITS[Number(digit)]!);

function numeral(n: number): string {
  const [size, name] = SIZES.find(([size]) => n >= size) ?? [];
  if (!size) return DIGITS[n]!;
  const rest = n % size;
  const many = n >= 10 && n < 20 ? '' : numeral(Math.floor(n / size));
  return `${many}${name}${rest && rest < size / 10 ? '零' : ''}${rest ? numeral(rest) : ''}`;
}
