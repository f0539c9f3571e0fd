/** Who is registered at which window, and what its clerk says. Those that share a current are equally long. */
export const classes = {
  鱼类: {
    words: ['海马', '弹涂鱼', '黄鳝', '大白鲨', '泥鳅'],
    remarks: { 海马: '这马不能骑！', 黄鳝: '别装蛇了，进来！', 大白鲨: '别吃工作人员！', wrong: '会游泳就算鱼？' },
  },
  鸟类: {
    words: ['企鹅', '猫头鹰', '鸵鸟', '丹顶鹤', '鸳鸯'],
    remarks: { 企鹅: '不会飞也是亲戚！', 鸳鸯: '领证请去隔壁！', wrong: '先长根羽毛再来！' },
  },
  哺乳类: {
    words: ['鲸鱼', '鸭嘴兽', '蝙蝠', '穿山甲', '海豚'],
    remarks: { 鲸鱼: '谁给你起的名？', 鸭嘴兽: '下蛋的，下不为例！', wrong: '它小时候喝奶吗？' },
  },
  爬行类: {
    words: ['鳄鱼', '眼镜蛇', '壁虎', '绿海龟', '甲鱼'],
    remarks: { 鳄鱼: '别哭了，给你办！', 壁虎: '就你也敢叫虎？', 眼镜蛇: '拍照请摘眼镜！', wrong: '不归我管，慢走！' },
  },
};
export type Class = keyof typeof classes;
