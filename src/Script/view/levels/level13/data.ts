/** Eight animals, each with its idiom. */
export const rows = ['落替罪添足', '汤鸡羊蛇画', '守株待井底', '对马兔蛙之', '牛为鹿假虎', '弹琴指狐威'];
export const words = ['画蛇添足', '指鹿为马', '狐假虎威', '对牛弹琴', '守株待兔', '井底之蛙', '落汤鸡', '替罪羊'];
