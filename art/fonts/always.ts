/**
 * What the shell's fonts always hold: digits, letters and signs of which scripts make up counters, clocks and toasts. A
 * number must not change its font half-way because nobody has written a 7 so far.
 */
const ascii = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');
const chinese = '，。！？：；、…—～·“”‘’（）《》【】「」×÷￥℃零一二三四五六七八九十百千万亿元块分秒个次';

export const ALWAYS = ascii + chinese;
