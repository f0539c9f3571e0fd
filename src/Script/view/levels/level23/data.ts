/** The team of the housing estate: who, at which position, what the coach asks for there, and where that is. */
export const team = [
  { who: '外卖员', position: '左边锋', needs: '准时送达', x: -240, y: 320 },
  { who: '老板', position: '中锋', needs: '画饼最在行', x: 0, y: 340 },
  { who: '护士', position: '右边锋', needs: '一针见血', x: 240, y: 320 },
  { who: '理发师', position: '左前卫', needs: '头上功夫好', x: -230, y: 130 },
  { who: '老中医', position: '后腰', needs: '专治腰不好', x: 0, y: 130 },
  { who: '演员', position: '右前卫', needs: '假摔特别真', x: 230, y: 130 },
  { who: '班主任', position: '左后卫', needs: '在后门盯人', x: -270, y: -60 },
  { who: '泥瓦匠', position: '中卫', needs: '会砌人墙', x: -90, y: -60 },
  { who: '保洁', position: '清道夫', needs: '扫清禁区', x: 90, y: -60 },
  { who: '厨师', position: '右后卫', needs: '一铲一个准', x: 270, y: -60 },
  { who: '保安', position: '门将', needs: '谁也别想进', x: 0, y: -250 },
] as const;
