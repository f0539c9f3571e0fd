/*
 * Holds the questions of level 265 as a graph, with the captions and the closing remark. The
 * numbers in toIds stand in the order of the answers, so the two lists must keep the same length.
 * The paths run from 1 to 8, which has no toIds and ends them: 1, 2, 4, 6, 8 is a short one, and
 * 1, 2, 4, 7, 6, 8 a long one.
 */
import type { ChoseQuestData } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';

/** What a pilot asks who has only been told "Earth". */
export const quests: readonly ChoseQuestData[] = [
  { id: 1, quest: '你们部落过节，吃哪一种？', imgAnswers: ['带馅的耳朵', '白色小行星'], toIds: [2, 3] },
  {
    id: 2,
    quest: '你们泡澡，会被人抛光吗？',
    imgList: ['搓澡巾'],
    strAnswers: ['还要加醋', '太可怕了'],
    toIds: [4, 5],
  },
  {
    id: 3,
    quest: '这位室友，在你家会飞吗？',
    imgList: ['蟑螂'],
    strAnswers: ['专往脸上飞', '只会散步'],
    toIds: [5, 4],
  },
  { id: 4, quest: '天一冷，母舰命令你穿什么？', imgAnswers: ['贴身宇航服', '家用导弹'], toIds: [6, 7] },
  {
    id: 5,
    quest: '你家附近，哪种仪式最多？',
    imgList: ['麻将', '音箱', '烤串'],
    strAnswers: ['坐着的', '蹦着的'],
    toIds: [7, 6],
  },
  { id: 6, quest: '雷达拍到了这个，是你吗？', imgList: ['被窝'], strAnswers: ['别拍了', '我没这么瘦'], toIds: [8, 8] },
  { id: 7, quest: '你每天靠什么补充燃料？', imgAnswers: ['碳水', '糖水', '老板的饼'], toIds: [6, 6, 8] },
  { id: 8, quest: '最后核对：你的主人在身边吗？', imgList: ['手机'], strAnswers: ['正捧着呢', '正给它喂电'] },
];

/** What his catalogue calls them. */
export const imgName = {
  搓澡巾: '人类专用砂纸',
  蟑螂: '地球原住民',
  麻将: '四人砌墙',
  音箱: '大妈召唤器',
  烤串: '深夜烧香',
  手机: '人类的主人',
};

export const remarks = {
  divining: '定位失败，启动备用系统：算命。',
};
