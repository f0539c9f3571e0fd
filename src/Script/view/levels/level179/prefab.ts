/*
 * Lays out a picture puzzle of heaven's gate turned office, with a close-up of a time clock's
 * keypad kept in front of it. The script reaches the nodes by their names and listens for touches
 * on the keys, so a renamed node has to change in both places. Some things start hidden: the badge
 * appears when its owner is found, the counter and the award when the door has slid aside, and the
 * keypad on a further tap on the reader. The eight odd things and four answers make up the twelve
 * that the title promises.
 */
import { C, emoji as e, gourd, incense, lanterns, vat } from '#art/kit/index.ts';
import { answer, bundle, node, overlay, pic, ref, text, use } from '#art/prefab/index.ts';
import { TouchBlocker } from '#engine';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { DOORWAY, GATE, LOW, MIDDLE } from './drawings.ts';
import { Level_179 } from './script.ts';

/**
 * Reading order fills three columns: the zero has index 10, so it lands in column 1 of row 3, at x
 * -62 and y -234. For a digit, the name is also what the script appends to the screen.
 */
const KEYS = [...'123456789', 'esc', '0', 'ok'];
/**
 * Keys without an entry here show their own name on a white cap.
 */
const CAPS: Record<string, [string, string]> = { esc: ['取消', C.pink], ok: ['确定', C.leaf] };
const bare = { look: 'bare' } as const;
/**
 * The script wires the pad's children except the last three, which are lettering. A new key
 * therefore belongs before the texts, and a fourth text would need the script's count raised, or
 * the first text would answer taps as a key.
 */
const keypad = node('打卡机', { hidden: true }, [
  overlay('eventNode', C.night, { hidden: false, opacity: 190 }),
  pic('打卡机按键', d.casing, 0, 0, 560, { look: 'paper', components: [use(TouchBlocker)] }, [
    KEYS.map((key, i) =>
      pic(
        key,
        d.keyCap(...(CAPS[key] ?? [key, C.white])),
        -186 + (i % 3) * 124,
        90 - Math.floor(i / 3) * 108,
        104,
        bare,
      ),
    ),
    pic('shang', d.keyCap('↑', C.silver), 186, 90, 104, bare),
    pic('指纹', d.fingerPad, 186, -128, 104, bare),
    text('文本', '', 0, 224, { size: 76, font: 'text', color: C.ink }),
    text('厂牌', '天庭考勤机', 0, 332, { size: 40, color: C.white }),
    text('告示', '密码早忘了，请刷工作证', 0, -328, { size: 34, font: 'text', color: C.butter }),
  ]),
]);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_179, {
      values: { tempNode1: ref('袖子'), tempNode2: ref('袖里追剧') },
      place: d.heaven,
      front: [keypad],
      picture: [
        usual(e('sun'), -430, 730, 130),
        usual(d.cloudlet, 440, 740, 170),
        odd('云盘', d.cloudDrive, -590, 640, 250, alive({ rise: 8, seconds: 2 })),
        odd('天鹅快递', d.courier, 610, 640, 200, alive({ rise: 8, seconds: 1.6 })),
        odd('千里眼', d.lookout, -590, GATE - 10, 290),
        usual(lanterns(3), -370, 410, 290),
        usual(lanterns(3), 370, 410, 290),
        usual(incense(), 400, GATE, 150),
        usual(d.peachTree, -440, GATE, 90),
        usual(d.lotusPond, -310, GATE - 20, 180),

        usual(d.peachTree, -650, MIDDLE, 220),
        odd('月老牵网线', d.matchmaker, -440, MIDDLE - 10, 310),
        usual(d.fairy(C.pink, 'flowers'), -180, MIDDLE - 10, 250),
        usual(d.lotusPond, 250, MIDDLE - 40, 190),
        usual(d.fairy(C.mint, 'paperFan'), 380, MIDDLE - 10, 250),
        odd('龙王饮水机', d.dispenser, 610, MIDDLE, 200),
        odd('工作证', d.erlang, 70, MIDDLE - 20, 310),
        // The script counts on the badge being the eighth of eighteen things.
        pic('工作证动', d.badge, 70, MIDDLE + 85, 150, { hidden: true }),

        odd('延迟退休', d.longLife, -590, LOW, 280),
        usual(vat(), -420, LOW, 110),
        usual(gourd(), -420, LOW + 80, 60),
        usual(d.minister, -250, LOW, 290),
        pic('袖子', d.sleeve, -125, LOW + 105, 180, { look: 'paper' }, [
          pic('卷起', d.rolledSleeve, -70, 50, 50, { hidden: true, look: 'paper' }),
        ]),
        answer('袖里追剧', d.drama, -125, LOW + 105, 180, { hidden: true, look: 'paper' }),
        usual(d.peachTable, 80, LOW + 30, 210),
        decoy(e('rabbit'), 80, LOW - 10, 120, alive({ rise: 6 })),
        odd('财神收款码', d.wealth, 320, LOW, 320),
        decoy(d.fairy(C.butter, 'lantern'), 600, LOW, 270, alive({ turn: 1.5 })),

        pic('感应门动', d.door, 0, DOORWAY - 5, 400, { look: 'paper' }),
        answer('服务台', d.counter, 0, DOORWAY - 90, 360, { hidden: true, look: 'paper' }),
        answer('先进集体', d.award, 0, DOORWAY + 140, 320, { hidden: true, look: 'paper' }),
        answer('电子打卡机', d.reader, -325, DOORWAY, 180, { look: 'paper' }),
        decoy(d.guardian, 640, GATE - 10, 260), // the open door lies behind him

        answerStep('先点工作证，再拖去打卡', 0, 790),
        answerStep('点开袖子', -100, -500),
      ],
    }),
  },
  sounds: ['打卡', '感应门开', '扫描', '点击按键'],
  cover: d.cover,
});
