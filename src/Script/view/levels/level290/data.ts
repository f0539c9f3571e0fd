/** So many stunts pay for the school. */
export const GOAL = 8;

export const WISH = '每天都要走2个小时去上学,村里要是能有所学校就好了';
/** The voice of the same words when the boy says them. */
export const BOYS_WISH = `${WISH}小男孩`;

/** What the streamer says. */
export const patter = {
  hello: '直播间家人们，用你们的热情来帮助小朋友们拥有自己的学校吧！',
  drill: '电钻吃玉米牙好吃嘛嘛香',
  corn: '纯原生态农产品原价九块九现价九毛九',
  jade: '一刀穷，一刀富，一刀住上大别墅。要买的看链接啊',
  stone: '新学的绝活，给家人们表演少林铁头功',
  board: '给家人们整个狠活蒙面飞镖',
  firstDart: '家人们，小礼物刷起来啊！',
  lastDart: '感谢家人礼物，在这献丑了',
  teacher: '这是你们支教，圆圆老师。',
  books: '孩子们你们教材来啦准备开学吧',
};

/** The seconds of each line. */
export const mSoundTimeObj: Record<string, number> = {
  [BOYS_WISH]: 4.15,
  [WISH]: 4.45,
  [patter.hello]: 4.92,
  [patter.drill]: 2.371,
  [patter.corn]: 3.43,
  [patter.jade]: 3.85,
  [patter.stone]: 3.37,
  [patter.board]: 2.17,
  [patter.firstDart]: 1.81,
  [patter.lastDart]: 2.17,
  [patter.teacher]: 2.69,
  [patter.books]: 2.56,
};

/** What the viewers ask for, until they get it. */
export const requests = {
  corn: '玉米怎么卖？',
  drill: '想看电钻啃玉米！',
  shake: '主播左右摇摇头～',
  jade: '铲子敲石头有翡翠？',
  dig: '拿铲子挖呀挖呀挖',
  darts: '敢不敢当飞镖靶子？',
};
export type Request = keyof typeof requests;
