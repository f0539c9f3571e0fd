/** What the player thinks of a find, and for how long. Some leave him speechless. */
export const captions: Record<string, readonly [line: string, seconds: number]> = {
  情侣: ['这女生我好像经常在楼下看到。', 2.5],
  主播: ['哇喔！小姐姐在直播！', 2.5],
  痴汉: ['嗯？这人在干嘛啊？', 3],
  洗澡: ['这反差也太大了吧？', 2.5],
  皮带: ['这皮带上怎么有血？', 2.5],
  离婚协议书: ['看样子他们感情已经破裂了。', 2.5],
  结婚照: ['结婚照都摔了？', 2.5],
  酒瓶: ['这是谁喝了这么多酒？', 2.5],
  伤情鉴定书: ['这女的经常受伤嘛？', 2.5],
  电视: ['看样子今天闹的有点凶啊！', 2.5],
  女人: ['这是被打了嘛？伤成这样？', 2.5],
  男人: ['这男的够可恶的。', 2.5],
};
/** These are read before they count. */
export const documents = ['离婚协议书', '伤情鉴定书'];

export const OPENING = '新买的望远镜，试试效果。';
export const FIGHT = '诶，这是在打架吗？';
export const CALL = '喂！我的邻居需要帮助。';
