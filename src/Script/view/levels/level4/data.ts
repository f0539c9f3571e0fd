/** It was lying on the teacher's desk. */
export const note = [
  '　　　请假条',
  '王老师：',
  '小明咳漱{嗽}得厉害，',
  '己{已}经下不了床了。',
  '我要戴{带}他去医院，',
  '绝不是去游乐圆{园}。',
  '明天在{再}来上课。',
  '　　家长：我爸爸',
];

/** The teacher has seen many of them. */
export const remarks = {
  漱: '是咳嗽，还是漱口？',
  己: '是你自己写的吧？',
  戴: '孩子是帽子吗？',
  圆: '这个谎圆不回来了！',
  在: '我在办公室等你！',
  miss: '这个字他倒写对了！',
};
