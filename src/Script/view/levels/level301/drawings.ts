/*
 * Draws the things and people of the level from simple shapes, emoji and dolls. Coordinates run
 * from the top left corner, and what is listed later is painted over what came before, so the
 * order of the pieces decides what covers what. Several pictures are built from others: the son's
 * doll, the cup, the cards and the drawer front appear more than once, and a change to one shows
 * in all its uses. Mosaic and noise also share one source of chance.
 */
import {
  type Art, art, bowl, bunkBed, C, chat, clip, cropped, dark, dice, doll, emoji, faded, letters, light, line, lit, many, mix, notice, oval, path, portrait, put, rect, SKINS, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { marked } from '#script/view/kinds/DialogueClue/drawings.ts';

export const father = doll('grandpa', { wear: 'sweater', colors: ['#7b6a8f'], arms: ['hold', 'hold'] });
/**
 * The fireman, the caller on the phone and the left half of the split face all derive from this
 * doll.
 */
export const son = doll('man', { hair: 'neat', wear: 'hoodie' });
/** What lies under the son's face. */
export const trueFace = { hair: 'bald', on: ['beard', 'scar'], mood: 'nervous' } as const;
/** He stands behind the desk, also when he is drawn in front of everything. */
export const friend = marked(
  doll('man', {
    hair: 'mohawk',
    hairColor: '#f3cf6b',
    wear: 'jacket',
    on: ['sunglasses'],
    mood: 'nervous',
    arms: ['hip', 'wave'],
  }),
  () => ({ endsAt: 80 }),
);
/**
 * Used for the memorial and for the old chat, so that both clearly show the same man.
 */
const fireman = son.as({ wear: 'worker', hat: ['helmet', C.red], mood: 'happy' });

// ---- At home
export const memorial = mix(
  300,
  360,
  rect(0, 0, 300, 360, C.ink, 10),
  [lit(portrait(fireman), 'mourning'), 150, 180, 256],
  line('M6 80L80 6M220 6L294 80', C.night, 26),
);
/**
 * Larger than the memorial's 300 by 360, so at the same scale it covers the frame. Four curves
 * make the wavy hem.
 */
export const cloth = art(
  340,
  390,
  path('M20 0H320L340 370Q300 400 255 374Q212 400 170 376Q128 400 85 374Q40 400 0 370z', '#5f86a8') +
    line('M90 30L80 330M170 30V340M250 30L260 330', dark(0.12), 12),
);
/**
 * The bowl comes last and hides the lower parts of the dumplings, which so seem to lie in it.
 */
export const dumplings = mix(
  300,
  330,
  [emoji('dumpling'), 104, 170, 130, -14],
  [emoji('dumpling'), 196, 170, 130, 14],
  [bowl(), 150, 250, 270],
);
/**
 * The tail starts at 176, a little inside the bubble that ends at 180, so no gap shows between
 * them.
 */
export const message = mix(
  600,
  220,
  path('M170 176L180 220L230 176z', C.white) + rect(0, 0, 600, 180, C.white, 36) + rect(26, 30, 120, 120, C.violet, 28),
  [emoji('video-camera'), 86, 88, 90],
  letters('儿子发来消息', 346, 64, 56) +
    letters('点击查看', 346, 132, 44, C.violet) +
    oval(570, 28, 28, 28, C.red) +
    letters('1', 570, 28, 40, C.white),
);
/** He has taken the call already. */
export const ringing = mix(
  560,
  960,
  rect(0, 0, 560, 960, C.plum, 60) + rect(20, 20, 520, 920, C.navy, 42),
  clip(rect(170, 130, 220, 240, '#000', 36), put(portrait(son.as({ mood: 'happy' })), 280, 256)),
  letters('儿子（新号）', 290, 440, 56, C.white) + letters('邀请你视频通话…', 280, 520, 36, C.lilac),
  oval(150, 790, 66, 66, C.red) +
    oval(410, 790, 66, 66, C.jade) +
    line('M116 800Q150 770 184 800', C.white, 20) +
    line('M392 762Q388 808 434 812', C.white, 20),
  [emoji('backhand-index-pointing-up-light'), 440, 860, 170, -14],
);
/**
 * A plain string is a date between the messages. A pair with the fireman is his message, one with
 * null is the father's own.
 */
export const lastTalk = chat(
  '儿子',
  [
    '五年前 · 除夕',
    [fireman, '爸，有火警，\n我去去就回。'],
    [fireman, '饺子给我留一碗！'],
    [null, '给你留着呢'],
    '去年 · 除夕',
    [null, '还给你留着呢'],
    '今天',
    [null, '饺子又凉了'],
  ],
  900,
);

// ---- The caller's room
export const dorm = mix(
  1500,
  1500,
  [faded(bunkBed(C.blue), 0.75), 400, 980, 760],
  rect(300, 220, 720, 130, C.pink, 8) + letters('好好学习', 660, 285, 96, C.white),
);
/**
 * The keys are colours of the emoji's drawing, the values what replaces them.
 */
export const headset = emoji('headphone', { '#cdc4d6': C.red, '#998ea4': C.night });
export const desk = art(
  1900,
  1540,
  path('M60 0H1840L1900 380H0z', '#d9a066') +
    rect(0, 380, 1900, 50, '#b97c45') +
    rect(0, 430, 1900, 1110, '#99623a') +
    rect(0, 430, 1900, 24, dark(0.2)) +
    line('M160 90H620M1100 300H1500', dark(0.07), 10),
);
/**
 * Shared by the closed and the open drawer, so both have the same front; y leaves room above it
 * for what sticks out.
 */
const front = (y: number) => rect(0, y, 480, 200, '#c48850', 14) + rect(170, y + 84, 140, 32, C.yellow, 16);
/**
 * The card is painted first and reaches down to 60, the front begins at 30, so just its upper 30
 * peep out.
 */
export const drawer = art(480, 230, rect(300, 0, 110, 60, C.blue, 10) + front(30));
/**
 * The dashes stand for the number: three of 44 and one of 40 with gaps of 20, from 34 to 266,
 * which leaves 34 on both sides.
 */
const bankCard = (color: string): Art =>
  art(
    300,
    190,
    rect(0, 0, 300, 190, color, 20) +
      rect(30, 56, 60, 46, C.butter, 8) +
      line('M34 146h44m20 0h44m20 0h44m20 0h40', light(0.8), 12),
  );
/**
 * One card per colour, in the same order in the drawer and in the fan.
 */
const COLORS = [C.blue, C.red, C.jade, C.violet, C.orange];
/**
 * The cards turn from 70 to 110 degrees, the middle one standing upright at 90. The front is
 * painted last and hides their lower ends.
 */
export const openDrawer = mix(
  480,
  330,
  path('M30 0H450L480 134H0z', C.night),
  ...COLORS.map((color, i) => put(bankCard(color), 90 + i * 76, 100, 150, 70 + i * 10)),
  front(130),
);
/**
 * A fan around the middle card: index 2 lies at 340, 210 and 90 degrees, while 0 and 4 sit 48
 * lower at 54 and 126 degrees.
 */
export const cardFan = mix(
  680,
  440,
  ...COLORS.map((color, i) => put(bankCard(color), 170 + i * 85, 210 + Math.abs(i - 2) * 24, 300, 54 + i * 18)),
);
export const lightSwitch = art(
  180,
  180,
  rect(0, 0, 180, 180, C.paper, 20) +
    rect(50, 30, 80, 120, C.silver, 10) +
    rect(50, 30, 80, 62, C.white, 10) +
    rect(76, 44, 28, 12, C.red, 6),
);
/**
 * The body covers the feet of the aerials. Of the four lamps the first is red, since its index is
 * 0.
 */
export const router = art(
  320,
  250,
  line('M60 160L30 10M160 160V10M260 160L290 10', C.ink, 16) +
    rect(0, 150, 320, 96, C.navy, 26) +
    many(4, (i) => oval(60 + i * 46, 198, 12, 12, i ? C.leaf : C.red)),
);
/**
 * The red heading repeats the corner radius of 30 at the top and is straight at the bottom, so it
 * fits the card exactly.
 */
export const abroad = mix(
  620,
  300,
  rect(0, 0, 620, 300, C.white, 30) +
    path('M0 90V30Q0 0 30 0H590Q620 0 620 30V90z', C.red) +
    letters('网络已断开', 310, 46, 56, C.white),
  [emoji('globe-with-meridians'), 100, 194, 140],
  letters('当前位置：境外\n某某园区 3 号楼', 390, 194, 48),
);
/**
 * The handle is painted first, so the body hides where its ends join.
 */
export const cup = art(
  200,
  260,
  line('M150 80Q210 80 190 140Q180 180 146 180', C.jade, 22) +
    path('M10 20H160L148 254H22z', C.jade) +
    oval(85, 22, 75, 18, '#bfeaff') +
    put(word('发', { size: 90, color: C.white }), 85, 150),
);
/**
 * The same cup laid on its side by a turn of -90.
 */
export const spilled = mix(
  520,
  260,
  oval(170, 200, 170, 44, '#9fdcff'),
  [cup, 390, 150, 190, -90],
  [emoji('high-voltage'), 70, 90, 150],
);
/**
 * Three rows of ten keys: the remainder gives the column, the quotient the row. Key 29 stands at
 * 473, 100.
 */
export const keyboard = art(
  560,
  150,
  path('M30 0H530L560 150H0z', C.plum) +
    many(30, (i) => rect(50 + (i % 10) * 47, 16 + Math.floor(i / 10) * 42, 38, 32, C.lilac, 6)),
);
/**
 * The glass is narrower than the frame and set 10 to the right, which makes the mirror look
 * turned.
 */
export const sideMirror = art(
  220,
  420,
  oval(110, 394, 100, 24, C.wine) +
    line('M110 280V390', C.rose, 22) +
    oval(110, 150, 76, 148, C.rose) +
    oval(120, 150, 54, 128, '#d6f1ff') +
    line('M100 130L136 70M104 190L146 120', C.white, 10),
);
/**
 * The clip is 28 smaller than the frame all round, which leaves the rim and keeps the wide
 * portrait inside the glass.
 */
export const trueMirror = mix(
  460,
  600,
  line('M230 480V586', C.rose, 40) + oval(230, 250, 228, 248, C.rose),
  clip(oval(230, 250, 200, 220, '#000'), put(portrait(doll('uncle', trueFace), '#d6f1ff'), 230, 256, 410)),
);
/**
 * The ring is painted after the fingers so that it lies on one of them.
 */
export const hand = art(
  260,
  230,
  rect(0, 60, 90, 130, C.ink, 14) +
    oval(130, 124, 70, 76, SKINS.light) +
    line('M150 70H232M160 108H244M160 146H238M150 182H216M110 70L140 18', SKINS.light, 34) +
    rect(186, 126, 20, 40, C.yellow, 6),
);
export const microphone = art(220, 320, line('M130 60Q150 250 30 270', C.ink, 14) + oval(30, 270, 30, 24, C.red));
/**
 * Mosaic and noise draw from this in turn while the module loads. Another number of blocks, or
 * another order of the two, changes the noise as well.
 */
const roll = dice(7);
/**
 * Squares are one unit larger than their step, so neighbours overlap and no seams show. The
 * colours must not be empty: the cast relies on the index finding one.
 */
const blocks = (columns: number, rows: number, step: number, colors: readonly string[]) =>
  many(columns * rows, (i) =>
    rect(
      (i % columns) * step,
      Math.floor(i / columns) * step,
      step + 1,
      step + 1,
      colors[Math.floor(roll() * colors.length)] as string,
    ),
  );
/**
 * Seven squares of 60 fill the 420 exactly, and the clip cuts them to a circle.
 */
export const mosaic = art(
  420,
  420,
  clip(oval(210, 210, 210, 210, '#000'), blocks(7, 7, 60, [C.skin, C.shade, SKINS.tan, C.skin, C.walnut, C.blush])),
);
/**
 * Bars start between -50 and 190, so some are cut off on the left. Place and size are left to
 * chance, while the colours take turns by index.
 */
export const noise = art(
  240,
  520,
  many(90, (i) =>
    rect(
      roll() * 240 - 50,
      roll() * 520,
      40 + roll() * 140,
      3 + roll() * 22,
      [C.night, C.rose, C.blue, C.leaf, C.white][i % 5] as string,
    ),
  ),
);
/**
 * Both portraits have the same centre, and the second is clipped to the right half, so the
 * features meet at x = 110.
 */
export const halfFace = cropped(
  mix(
    220,
    260,
    [portrait(son), 110, 130],
    clip(rect(110, 0, 110, 260, '#000'), put(portrait(son.as(trueFace), C.pink), 110, 130)),
  ),
);
export const flipButton = art(
  240,
  300,
  oval(120, 110, 108, 108, C.navy) +
    rect(62, 76, 116, 80, C.white, 16) +
    rect(96, 60, 48, 30, C.white, 10) +
    line('M100 124a22 22 0 1 1 30 12', C.navy, 9) +
    rect(0, 226, 240, 74, C.navy, 30) +
    letters('长按翻转', 120, 263, 54, C.white),
);
/**
 * The clip is 10 smaller on all sides, which leaves a white border, and the portrait is wide
 * enough to fill it.
 */
export const ownView = mix(
  280,
  340,
  rect(0, 0, 280, 340, C.white, 24),
  clip(rect(10, 10, 260, 320, '#000', 16), put(portrait(father.as({ mood: 'moved' }), '#e7c9a0'), 140, 170, 272)),
);
export const playbook = notice(
  '骗术剧本',
  ['一、先喊爸', '二、说出事了', '三、要钱', '四、被看穿就说是同学', '五、千万别心软'],
  '内部资料',
);
/**
 * The circles stand at 110, 450 and 790, the middle one red for hanging up. The two emoji and the
 * handset repeat these centres as plain numbers and must move with them.
 */
export const buttons = art(
  900,
  220,
  many(3, (i) => oval(110 + i * 340, 110, 104, 104, i === 1 ? C.red : dark(0.5))) +
    line('M396 126Q450 80 504 126', C.white, 30) +
    put(emoji('studio-microphone'), 110, 110, 120) +
    put(emoji('speaker-high-volume'), 790, 110, 120),
);
