/** What is said in the stories that two levels tell, for `scripted`. */

const HANDS_OFF = '大嫂|别碰我！你个臭流氓！';

/** The medical fee; `hero` is the name of him who shall pay. */
export const feeLines = (hero: string) => ({
  开场: '你下手真黑啊，赶紧赔我医药费！',
  [`点击${hero}`]: `${hero}|我真没钱！`,
  点击大嫂: HANDS_OFF,
  失败: '再不赔我医药费，就拿你老婆去抵债',
});

/** The card debt. */
export const cardLines = {
  开场: '信用卡逾期两年还不还，把值钱的东西抵押给我！',
  点击大嫂: HANDS_OFF,
  挨打: '诶呀，我的头，赔钱！',
  失败: '还不上钱就拿你去抵债！',
};
