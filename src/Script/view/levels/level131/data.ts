/** Column by column, from the right. */
export const edict = [
  '奉天成{承}运皇帝诏曰',
  '朕日理万鸡{机}',
  '早朝实在太早',
  '即日起改到下午',
  '御善{膳}直接送到床头',
  '谁敢叫朕起床',
  '一律严惩不怠{贷}',
  '朕一言九顶{鼎}　钦此',
];

/** An emperor is never wrong. */
export const remarks = {
  成: '朕说成，那就成！',
  鸡: '谁说朕是养鸡的？',
  善: '朕只是善于吃！',
  怠: '朕是有点懈怠。',
  顶: '你还敢顶嘴？',
  miss: '大胆！这个字没错！',
};
