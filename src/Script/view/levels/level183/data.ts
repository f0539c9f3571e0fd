/** The jobs of the fair, row by row: who is wanted, its symbol, the place of work, the notice, and what it says when hired. */
export const jobs = {
  铁: { symbol: 'Fe', at: 'cooking', wanted: '厨房急招\n专业背锅', says: '老铁\n没毛病' },
  氦: { symbol: 'He', at: 'balloon', wanted: '上升空间大\n人要飘', says: '入职\n就起飞' },
  钙: { symbol: 'Ca', at: 'bone', wanted: '诚聘骨干\n要够硬', says: '缺了我\n腿抽筋' },
  锂: { symbol: 'Li', at: 'battery', wanted: '常驻手机\n天天充电', says: '有锂\n走遍天下' },
  钨: { symbol: 'W', at: 'light-bulb', wanted: '当电灯泡\n不怕烫', says: '你们聊\n我就照着' },
  金: { symbol: 'Au', at: 'crown', wanted: '要真的\n不怕火炼', says: '早说了\n我会发光' },
  钠: { symbol: 'Na', at: 'salt', wanted: '一份咸差\n与氯搭班', says: '这班上得\n太咸了' },
  汞: { symbol: 'Hg', at: 'thermometer', wanted: '头脑一热\n就往上爬', says: '下班前\n记得甩我' },
  氟: { symbol: 'F', at: 'toothbrush', wanted: '早晚两班\n专防蛀牙', says: '这就叫\n有口氟' },
  碳: { symbol: 'C', at: 'gem-stone', wanted: '抗压能力强\n包变钻石', says: '我弟\n还在烧烤摊' },
  氧: { symbol: 'O', at: 'lungs', wanted: '全年无休\n缺你会憋死', says: '放心吧\n我氧你啊' },
  硅: { symbol: 'Si', at: 'laptop', wanted: '沙子出身\n转行做芯片', says: '这份工\n很走芯' },
} as const;
