/** Six sums that are sayings. */
export const rows = ['寸得上七五', '进下八添作', '尺无千一四', '有独方二落', '偶计百丢三'];
export const words = ['七上八下', '丢三落四', '得寸进尺', '无独有偶', '千方百计', '二一添作五'];
