/*
 * Lays out the sickroom as one findLevel scene and exports it as a bundle with the answer pictures
 * and the cover. Each entry pairs a drawing with a place and a size, and later entries lie over
 * earlier ones, so the charger has to come before the pillow that covers it. The names given here
 * are the link to the rest of the level: the script looks up 枕头, its child 枕芯 and 充电器, and shows
 * the charger once the pushes are done.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { answer, bundle, drawn, flat, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, findLevel, tapArea } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_177 } from './script.ts';

/**
 * The const assertion keeps the look as the literal 'paper' rather than any string. Entries that
 * need a turn or hidden as well spread it; the others pass it as it is.
 */
const paper = { look: 'paper' } as const;

/**
 * The pillow's path follows from the script's step of 200 left and 75 down. Inside its 600 wide
 * node it goes from (100, 30) to (-100, -45), where its left edge is at -300, just the node's own,
 * and ends at (-300, -120). Changing the node's size or the pillow's start changes how much of it
 * can still be grabbed for the second push.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_177, {
      place: d.room,
      picture: [
        flat(d.pillow(C.white), 460, 640, 420),
        flat(d.quilt, 385, 20, 640),
        flat(e('alarm-clock'), 160, 460, 100, { turn: 14 }),
        flat(e('glass-of-milk'), 20, 420, 90),
        flat(e('tangerine'), 30, 335, 66),
        flat(d.tissues, -110, 415, 140, { turn: -12 }),
        answer('病号炸鸡', d.chicken, -70, 215, 220, { ...paper, turn: 8 }),
        answer('发烫手柄', d.gamepad, 10, -39, 210, { look: 'bare' }),
        flat(e('socks'), 630, -750, 110, { turn: 30 }),
        answer('自签假条', d.sickNote, 480, 160, 240, { ...paper, turn: 9 }),
        answer('糖豆药片', d.sweets, 320, -160, 250, { ...paper, turn: -8 }),
        answer('被窝球鞋', d.boots, 470, -490, 230, { look: 'bare' }),
        answer('小熊代打', d.gamer, -70, -370, 240, { ...paper, ...alive({ turn: 2 }) }),
        flat(e('sauropod'), 130, -490, 140, { turn: 10 }),
        flat(e('rabbit'), 260, -505, 110),
        flat(e('racing-car'), -140, -520, 110),
        flat(d.book('语文', '下册', C.jade), -100, -700, 170, { turn: -10 }),
        flat(d.book('数学', '口算', C.orange), 280, -720, 170, { turn: -4 }),
        answer('装病指南', d.book('装病', '入门', C.blue), 90, -705, 180, { ...paper, turn: 8 }),
        flat(e('t-shirt'), 520, -715, 160, { turn: 16 }),

        flat(e('backpack'), -580, 750, 200, { turn: -20 }),
        flat(e('thong-sandal'), -640, 540, 120, { turn: 20 }),
        flat(e('thong-sandal'), -520, 510, 120, { turn: -30 }),
        flat(e('soccer-ball'), -430, 800, 110),
        flat(e('badminton'), -430, 690, 130),
        pic('便条', d.timetable, -610, 170, 190, { ...paper, turn: -8 }),
        pic('妈妈', d.mother, -540, -70, 340, paper),
        answer('开水体温', d.thermometer, -550, -400, 260, paper),
        flat(d.plant, -630, -610, 160),
        flat(e('notebook'), -470, -590, 130, { turn: -8 }),
        flat(e('pencil'), -430, -600, 90),
        flat(e('triangular-ruler'), -680, -780, 90),
        answer('盆栽喝药', d.dosedPlant, -510, -760, 230, paper),

        pic('病人', d.patient, 460, 600, 400, { look: 'bare' }),
        answer('充电器', d.charger, -80, 640, 210, { ...paper, hidden: true }),
        // It reaches as far to the left as the pillow does after the first push.
        node('枕头', { at: [-100, 620], size: [600, 330] }, [pic('枕芯', d.pillow(C.yellow), 100, 30, 400, paper)]),
        tapArea(260, 740, 170, 220), // its cable
        tapArea(470, -378, 260, 40, '被窝球鞋'), // the quilt on them

        answerStep('枕头左划两次，点充电器', 240, 830),
      ],
    }),
  },
  // Without the quilt's edge, which lies over both.
  pictures: { 'img/w发烫手柄': drawn(d.hotGamepad, 90), 'img/w被窝球鞋': drawn(d.pairOfBoots, 100) },
  cover: d.cover,
});
