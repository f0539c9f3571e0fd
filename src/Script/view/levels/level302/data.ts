/** What the streamer says when a thing is found, at the start, and to the director; and for how many seconds. */
export interface Entry {
  name: string;
  str: string;
  soundTime: number;
}

/** What he holds up to the camera. */
const onAir = {
  大米: '家人们，一百斤大米，我亲手扛来的！',
  食用油: '上好的花生油，让大爷顿顿有油水！',
  棉被: '新棉被盖上，暖在大爷心里！',
  红包: '一万块现金，我眼都不眨！',
  新冰箱: '大冰箱也安排上，家人们点点关注！',
  锦旗: '大爷非要送锦旗，拦都拦不住！',
};
/** What is left of it when the camera is off. */
const offAir = {
  沙子: '装的是沙子，明天那场还得用呢。',
  茶水: '隔夜茶，上镜比真油还亮。',
  练功券: '练功券，九块九一大箱。',
  坏冰箱: '轻点！废品站租的，要退押金！',
  洋葱: '没有它，我哪哭得出来？',
  假发: '大爷是我表弟，今年二十三。',
  剧本: '第八场，扑通跪下，这段得背熟。',
  水军: '说看哭了的家人，全在这儿充电呢。',
  手机: '别看我手机！那是做慈善的经费！',
};
const lines = {
  默认对话: '家人们，今天来给王大爷献爱心！',
  导演: '导演，关播了吧？这条能火不？',
  ...onAir,
  ...offAir,
};

export const ON_AIR = Object.keys(onAir);
export const OFF_AIR = Object.keys(offAir);
export const LevelData: Entry[] = Object.entries(lines).map(([name, str]) => ({
  name,
  str,
  soundTime: (str.length + 1) / 5,
}));

/** Who gives what. */
export const gifts = [
  ['善良的王姐', '火箭', 'rocket'],
  ['退休老李', '玫瑰', 'rose'],
  ['好人一生平安', '跑车', 'racing-car'],
  ['花开富贵', '皇冠', 'crown'],
  ['知足常乐', '钻石', 'gem-stone'],
] as const;
/** What the viewers write. */
export const barrage = [
  '王姐：看哭了，主播好人',
  '用户001：正能量！',
  '用户002：正能量！',
  '老李：养老金刚到，刷了',
  '路人：大爷的手好嫩啊',
  '用户003：正能量！',
  '阿花：上周也是这个大爷',
  '管理员：阿花已被禁言',
  '小明：墙怎么在晃？',
  '用户004：请输入好评内容',
] as const;
