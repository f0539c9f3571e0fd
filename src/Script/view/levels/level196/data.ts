/** Six stratagems of a village. */
export const rows = ['蛇手牵羊梯', '惊顺浑屋抽', '草打水上坐', '抛鱼摸观山', '砖引玉虎斗'];
export const words = ['上屋抽梯', '坐山观虎斗', '顺手牵羊', '打草惊蛇', '浑水摸鱼', '抛砖引玉'];
