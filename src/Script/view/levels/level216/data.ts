import { FROZEN, ICE } from '#script/view/kinds/Survival/SurvivalScene.ts';

const SOCK = '袜子能当弹弓，还差根木棍';
const ONE_IS_ENOUGH = ['海鸥', '弹弓一把就够了'] as const;
/** What she says of things that were tried in vain. */
export const uses = {
  礁石: '石头够硬，能砸开破船',
  木棍堆: '木棍能敲椰子、生火、串鱼',
  枯草堆: '干草放进石圈，好引火',
  铁丝网: '铁丝网软塌塌，缺块布',
  绳子: '绳子绑根木棍，就能钓鱼',
  青椰子: '别浪费，快给我喝！',
  披肩UI: '披肩配铁丝网，就是渔网',
  袜子UI1: SOCK,
  袜子UI2: SOCK,
  渔网: '渔网当然要下海捞',
  鱼竿: '钓鱼得去海边呀',
  鱼: '直接烤会烫手，串根木棍',
  烤鱼串: '它还瞪着我呢，先烤熟',
  箱子: '打开是空的，钓了个寂寞',
  矿泉水瓶: '海水越喝越渴，我可不喝',
  汽油桶: '离火远点，会炸的！',
  烤鱼串烤熟: FROZEN,
  羽绒服: FROZEN,
} as const;
/** For what they are good, and what she says instead once that is gone. */
export const spent = {
  礁石: ['破船', '船都砸了，木棍管够'],
  木棍堆: ['椰树/椰树/椰子', '木棍能生火、串鱼、做弹弓'],
  袜子UI1: ONE_IS_ENOUGH,
  袜子UI2: ONE_IS_ENOUGH,
  烤鱼串烤熟: [ICE],
  羽绒服: [ICE],
} as const;
/** And of what she has taken off, when she gets it back in the cold. */
export const THIN = '太薄了，我要羽绒服！';
/** And of a stone for the gull. */
export const TOO_FAR = '手扔不到，得有弹弓';
/** What she says of things that cannot be taken, when they are tapped. */
export const sights = {
  椰树: '椰子够不着，拿木棍敲',
  破船: '船早漏了，砸开全是木棍',
  大海: '海里宝贝多，就缺张网',
  海鸥: '它穿得比我暖，打下来！',
} as const;
/** What she says of the fire, as far as it has come. */
export const fire = {
  tooHot: '这么热还生火？别闹！',
  noStick: '放根木棍，才能钻木取火',
  drill: '点点木棍，使劲搓！',
  small: '火太小，再添根木棍',
} as const;

export const lines = [
  '啊！好热！快帮我凉快凉快',
  '啊！好冷！快帮我暖和起来',
  '谢谢你',
  '这样舒服多了',
  '好奇怪的味道',
  '好热',
  '这样就暖和多了',
  '这就是海的味道',
  '谢谢老板',
  THIN,
  TOO_FAR,
  ...Object.values(fire),
  ...Object.values(uses),
  ...Object.values(spent).flatMap(([, ...line]) => line),
  ...Object.values(sights),
] as const;
export type Line = (typeof lines)[number];
