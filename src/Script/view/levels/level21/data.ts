/** One day’s weather. */
export const rows = ['飞沙走卷龙', '出来石风桑', '边电闪天拿', '西从雷鸣雨', '太阳倾盆大'];
export const words = ['桑拿天', '飞沙走石', '电闪雷鸣', '倾盆大雨', '龙卷风', '太阳从西边出来'];
