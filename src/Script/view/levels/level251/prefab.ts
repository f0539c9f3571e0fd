/*
 * Lays out the overtime level: it hands the script, the debt data, sounds, hint steps and all the
 * nodes to debtLevel. Positions are measured from the middle of the picture with y upwards, and
 * the script finds the nodes by the names given here. Much starts hidden, such as the news on the
 * screen, the letter, the chip, the newcomer and the darkness, and the script brings it out as
 * play goes on. The résumé screen is built first as a constant and gets its dark backdrop when it
 * is placed in front.
 */
import { C, emoji as e, officeChair, button as pill, puppet, steam, television } from '#art/kit/index.ts';
import { actor, circle, type NodeSpec, node, overlay, pic, ref, spot, text, use } from '#art/prefab/index.ts';
import { TouchBlocker } from '#engine';
import { growingPages, person } from '#script/view/base/prefab.ts';
import { OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import {
  BLOW_SOUNDS,
  debtLevel,
  hammerAt,
  inFront,
  looseFloor,
  mallet,
  slab,
  victim,
} from '#script/view/kinds/DebtLevel/prefab.ts';
import * as s from '#script/view/kinds/DebtLevel/safe/prefab.ts';
import { alive, looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt, { CODE } from './data.ts';
import * as d from './drawings.ts';
import { Level_251 } from './script.ts';

/**
 * Used for the loose tile in the floor and for the slab in the hint, so that the player recognises
 * one from the other.
 */
const TILE = '#8790b8';
/** The top of the long desk, and the three seats at it. */
const DESK = -610;
/**
 * The worker and his keyboard sit at MIDDLE - 90. RIGHT serves the chair, the newcomer, his head
 * and both unseen spots, while the pile of résumés and its tray repeat 440 as a plain number and
 * have to be moved by hand if RIGHT changes. Things on the desk stand at about y -630, the upper
 * edge of the bench: the cups are 230 high with their centre at -515, so their foot is at -630.
 */
const [LEFT, MIDDLE, RIGHT] = [-480, 0, 440];

/** An answer that only the script finds. */
const unseen = (name: string, x: number, y: number): NodeSpec => ({ ...spot(name, x, y, 200), hidden: true });
/**
 * Shown 346 wide, a page is about 583 high, so the button at y -219 stays inside its lower edge at
 * -291. The script listens on the child named 录用, not on the page.
 */
const resume = (name: string, page: typeof d.ox, x: number): NodeSpec =>
  pic(name, page, x, 0, 346, { look: 'paper', density: 1.25 }, [
    pic('录用', pill(C.jade, 220, 90), 0, -219, 205, { look: 'bare' }, [
      text('字', '录用', 0, 3, { size: 46, color: C.white }),
    ]),
  ]);
/**
 * The order of the two pages matters: the script hires by index, 0 for the ox and 1 for the fish.
 * With centres at -181 and 181 and a width of 346 they leave a gap of 16 between them.
 */
const resumes = node('简历界面', { size: [2400, 2400], hidden: true, components: [use(TouchBlocker)] }, [
  node('简历列表', { size: [750, 700] }, [
    resume('牛', d.resume(d.ox, '牛大力\n吃的是草\n干的是活'), -181),
    resume('鱼', d.resume(d.fish, '于得水\n擅长划水\n记性七秒'), 181),
  ]),
  text('名额', '只招一个', 0, -390, { size: 56, color: C.white }),
]);

/**
 * What the script looks up with part() or child() must be spelt the same here, and values fills
 * its node fields. The picture is listed from back to front: the desk follows the people it partly
 * covers, the tray follows the pile, and the darkness follows the room. The names under acts and
 * moods are those the script plays, such as ju for typing and niu or yu for the newcomer. Finds
 * without a fitting picture of their own, like the unseen spots, get one from icons.
 */
export default debtLevel(Level_251, debt, {
  bill: '加班',
  emblem: e('alarm-clock'),
  voices: { 老板: 'boss', 天选打工人: 'man' },
  lines: { [OUCH.him]: 'boss' },
  sounds: [
    ...BLOW_SOUNDS,
    '点击按键',
    '吃黄瓜',
    '打呼噜',
    '敲键盘',
    '骨折',
    '牛',
    ['鱼人', '水泡'],
    ['短信', '消息'],
    ['眨眼', '电闸'],
    ['电视', '电视噪音'],
  ],
  icons: { 天选打工人: d.worker, 职场牛人: d.ox, 摸鱼达人: d.fish, 晚上有约: e('love-letter'), 拔电源: d.unplugged },
  steps: [
    ['先看假新闻', d.tape],
    ['推开电视', d.dimSet],
    [`手机输${CODE}`, d.phone],
    ['简历选牛', d.pile, d.ox],
    ['砸地砖', mallet, slab(TILE)],
    ['喂他吃饼', d.pie, d.sleeper],
    ['点开抽屉', d.cabinet(false)],
    ['文件点两次', d.slips.leave],
  ],
  cover: d.cover,
  place: d.office,
  values: {
    jianLiNode: ref('简历界面'),
    pingMuHeiNode: ref('屏幕变黑'),
    daBingNode: ref('梦见'),
    shouJiNode: ref('新消息'),
    labelNode: ref('飘字'),
  },
  front: [
    growingPages('电视', { 新闻: television(d.news) }),
    growingPages('诊断书', d.pages, 540),
    s.lockedPhone(d.chat),
    { ...resumes, children: [overlay('bg', C.night, { hidden: false, opacity: 190 }), ...resumes.children] },
  ],
  picture: [
    // The back of the room
    odd('关电闸', d.breaker, 610, 520, 160),
    looks('拔电源', { 插座: d.socket, 火花: d.spark }, 650, 75, 170, [
      looks('插头', { 插着: d.plug, 拔下: d.pulledPlug }, 0, 0, 170),
      circle(150, 330),
    ]),
    usual(d.corner, -625, 250, 50),
    looks('抽屉', { 关: d.cabinet(false), 开: d.cabinet(true) }, -450, 30, 360),
    odd('辞职报告', d.slips.leave, -450, -30, 130, { hidden: true }),
    pic('电视机', d.dimSet, -450, 266, 360, { look: 'paper' }, [
      pic('屏幕', d.news, 0, 23, 336, { look: 'bare', hidden: true }),
    ]),
    s.note(CODE, -570, 290, '密码'),
    usual(e('wastebasket'), -40, -40, 170),
    odd('眼圈发黑诊断书', d.slips.eyes, -20, 250, 150, { turn: 4 }),
    odd('假新闻', d.tape, -40, 80, 170, { turn: -14 }),
    looseFloor('地砖', TILE, 130, -150),
    odd('AI智能', d.chip, 130, -228, 200, { hidden: true }),
    victim('老板', d.boss, 430, -170, { size: 1.4, moods: { daiji1: {} } }),
    node('老板头', { at: [430, 240], size: [260, 280] }),

    // The long desk
    usual(officeChair(), RIGHT, -820, 260),
    person('员工1', d.sleeper, LEFT, -740, {
      size: 1.25,
      moods: {},
      acts: { shui: 'sleep', daiji: { does: 'work', mood: 'dazzled' } },
    }),
    node('梦', {}, [pic('梦见', d.dream, -590, -226, 190)]),
    person(
      '天选打工人',
      d.worker,
      MIDDLE - 90,
      -740,
      { size: 1.25, moods: { daiji1: {} }, acts: { ju: ['work', 0.3], daiji2: { does: 'idle', mood: 'cry' } } },
      [{ ...circle(300, 400), opacity: 0 }],
    ),
    actor('大佬座位', puppet(d.ox, { niu: 'pulse', yu: { does: 'float', art: d.fish } }), RIGHT, -450, 360, {
      hidden: true,
    }),
    node('大佬头部', { at: [RIGHT, -390], size: [220, 200], hidden: true }),
    unseen('职场牛人', RIGHT, -400),
    unseen('摸鱼达人', RIGHT, -400),
    node('工位', {}, [
      pic('长桌', d.bench, 0, DESK - 135, 1420, { look: 'paper', density: 0.8 }),
      pic('咖啡', d.cups, -650, DESK + 95, 120, { look: 'paper' }),
      pic('键盘', d.keyboard, MIDDLE - 90, DESK - 20, 220, { look: 'bare' }),
      pic('显示器', d.monitor(), 630, DESK + 50, 170, { look: 'bare' }),
      node('电脑', { at: [630, DESK + 50] }, [
        pic('摸鱼', d.monitor(e('joker')), 0, 0, 170, { look: 'bare', hidden: true }),
        pic('干活', d.monitor(e('chart-increasing')), 0, 0, 170, { look: 'bare', hidden: true }),
      ]),
    ]),
    odd('手指骨折诊断书', d.slips.finger, -90, -865, 150, { turn: -5 }),
    pic('简历', d.pile, 440, -745, 190, { look: 'paper' }),
    inFront(d.tray, 440, -825, 230),
    pic('手机', d.phone, 190, DESK + 70, 130, { look: 'paper' }, [
      pic('新消息', e('red-heart'), 42, 78, 70, alive({ turn: 12 })),
    ]),
    unseen('晚上有约', 190, DESK + 70),
    hammerAt(-500, -760, 90),
    odd('画饼', d.pie, 300, 465, 196, {}, [pic('热气', steam(), 0, 130, 120, { look: 'bare', hidden: true })]),
    pic('屏幕变黑', d.eyesInTheDark, 0, 0, 1500, { look: 'bare', density: 0.4, hidden: true }),
    node('复制池', {}, [
      text(
        '飘字',
        '-0123456789 h',
        0,
        0,
        { size: 110, font: 'digits', color: C.yellow, outline: [12, C.wine] },
        { hidden: true },
      ),
    ]),
  ],
});
