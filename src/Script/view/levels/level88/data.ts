/** His life so far, from the shoulders down. */
export const tattoo = [
  '生来桀傲{骜}不驯',
  '叱诧{咤}风云十年',
  '出手所向披糜{靡}',
  '两勒{肋}插刀不悔',
  '唯独见了老婆',
  '立马甘败{拜}下风',
];

/** The tattooist keeps his voice down. */
export const remarks = {
  傲: '我当时还挺骄傲……',
  诧: '他知道了会很诧异。',
  糜: '我会被剁成肉糜！',
  勒: '他非勒死我不可！',
  败: '完了，事情败露了！',
  miss: '别乱戳！大哥怕疼！',
};
