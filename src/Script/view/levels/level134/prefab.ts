/*
 * Lays out level 134 as a case file: the evidence and four suspects, each with a drawing, a place
 * and a size, go to caseLevel along with the level class and the case's data. The victim is given
 * by the same name as the 金老板 exhibit.
 */
import { caseLevel, exhibit, suspect } from '#script/view/kinds/CaseFile/prefab.ts';
import data from './data.ts';
import * as d from './drawings.ts';
import { Level_134 } from './script.ts';

export default caseLevel(Level_134, 134, data, {
  place: d.place,
  exhibits: [
    exhibit('菜谱', d.recipes, 290, 372, 72),
    exhibit('账本', d.ledger, 384, 372, 72),
    exhibit('日记', d.diary, 478, 372, 72),
    suspect('老板娘', d.wife, 100, 724, 180),
    suspect('大厨', d.cook, 280, 708, 180),
    suspect('合伙人', d.partner, 470, 708, 180),
    suspect('外卖员', d.courier, 655, 728, 180),
    exhibit('金老板', d.victim, 370, 950, 330),
    exhibit('擀面杖', d.pin, 100, 850, 160),
    exhibit('手机', d.phone, 110, 984, 94),
    exhibit('球杆', d.club, 690, 904, 84),
    exhibit('带鱼', d.hairtail, 566, 996, 180),
  ],
  victim: '金老板',
  reasons: ['说是冒雨跑来，身上却是干的', '冻硬了是棍子，又凉又腥', '聊天里说的是红皮本子'],
  chat: d.chat,
  cover: d.cover,
});
