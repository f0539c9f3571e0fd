import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: 'AI体验馆，找出12处不对劲',
  succesTx: '馆长说：有多少人工,就有多少智能',
  levelTip: '先点音箱，再点门。机器里藏着人，人里也藏着机器：用扫描仪照照保安的脸、讲解员的腰。',
} satisfies LevelTexts;
