/*
 * Lays out level 116: a grid of desktop icons on the left, windows and loose figures on the right.
 * Entries marked odd are the ten finds, while usual and decoy entries fill the scene around them.
 * The names given to odd are shared with the script and the walk, and the sound listed here is the
 * one the script plays when the curtain is found.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle, drawn } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_116 } from './script.ts';

/** The columns of icons, and the lower edge of their rows. */
const [A, B, D] = [-615, -400, -185];
/**
 * Counts rows downwards although y grows upwards: row 0 stands at 640, row 1 at 395 and row 4 at
 * -340.
 */
const row = (n: number): number => 640 - n * 245;
const floats = alive({ turn: 3, seconds: 1.8 });

/**
 * The welcome window comes right before the curtain, which is wider and starts lower, so it stays
 * covered until the script fades the curtain out. Renaming the curtain here would break the
 * script's lookup of that part.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_116, {
      place: d.desktop,
      picture: [
        usual(d.shortcut('电脑', e('desktop-computer')), A, row(0), 200),
        usual(d.shortcut('文档', e('file-folder')), B, row(0), 200),
        usual(d.shortcut('邮件', e('envelope')), D, row(0), 200),
        usual(d.shortcut('音乐', e('optical-disk')), A, row(1), 200),
        odd('压缩包', d.shortcut('压缩包', d.squeezedBun), B, row(1), 200),
        usual(d.shortcut('画图', e('artist-palette')), D, row(1), 200),
        odd('防火墙', d.shortcut('防火墙', d.fireWall), A, row(2), 200),
        usual(d.shortcut('日历', e('calendar')), B, row(2), 200),
        usual(d.shortcut('相册', e('framed-picture')), D, row(2), 200),
        usual(d.shortcut('记事本', e('spiral-notepad')), A, row(3), 200),
        usual(d.shortcut('纸牌', e('joker')), B, row(3), 200),
        odd('回收站', d.shortcut('回收站', d.scrapDealer), D, row(3), 200),
        usual(d.shortcut('打印机', e('printer')), A, row(4), 200),
        usual(d.shortcut('设置', e('gear')), B, row(4), 200),
        odd('开始点菜', d.dishes, -535, -766, 360),

        usual(d.welcome, 440, 460, 500),
        odd('幕布', d.curtain, 440, 436, 540),
        odd('系统补丁', d.patch, 40, 510, 180),
        usual(d.copying, 150, 230, 420),
        odd('进度油条', d.frying, 190, 30, 420),
        odd('网上冲浪', d.surfer, 560, 20, 310, floats),
        usual(d.pointer, -40, -110, 60),
        odd('死鸡', d.deadHen, 200, -250, 380),
        decoy(d.teacher, 580, -410, 230, floats),
        decoy(d.pupil, -170, -680, 230, floats),
        usual(e('ewe'), 90, -520, 140),
        usual(e('ewe'), 30, -700, 150, { flip: true }),
        usual(e('ewe'), 120, -720, 90, { flip: true }),
        usual(e('ewe'), 630, -690, 160),
        odd('木马', d.woodenHorse, 330, -730, 290),
      ],
    }),
  },
  sounds: ['开机xp'],
  pictures: {
    'img/w压缩包': drawn(d.squeezedBun, 100),
    'img/w防火墙': drawn(d.fireWall, 100),
    'img/w回收站': drawn(d.scrapDealer, 100),
  }, // a slot names them itself
  cover: d.cover,
});
