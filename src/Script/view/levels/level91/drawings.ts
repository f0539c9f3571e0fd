/*
 * Draws the comic strip, the result cards, the clinic background and the cover for a puzzle about
 * a granny in a wheelchair. Two base dolls, the doctor and the patient, are varied in mood, arms
 * and things held, so a change to a base shows in its variants. Small helpers put the patient in
 * her chair and set a scene in a ward or a street before the frames are composed. Within a drawing
 * the parts are listed from back to front.
 */
import {
  C,
  dark,
  doll,
  drip,
  emoji as e,
  focus,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  pennant,
  photo,
  rays,
  rect,
  sign,
  smoke,
} from '#art/kit/index.ts';
import { balloon, frameOf, HALF } from '#script/view/kinds/PhraseWheels/drawings.ts';

const doctor = doll('man', { hair: 'neat', wear: 'doctor', on: ['square'] });
const patient = doll('granny', { wear: 'patient', mood: 'gloomy' });
/**
 * Derived from patient, so the runner still wears the patient's clothes and is plainly the same
 * granny out of her chair.
 */
const runner = patient.as({
  mood: 'dazzled',
  hat: ['headband', C.red],
  arms: ['fist', 'high'],
  holds: { right: 'basket' },
});

/**
 * A wheel seen from the front: a navy bar 26 wide with a silver strip inside it. Called with 26
 * and 248 it fills 26 to 52 and 248 to 274, which is even about the middle of the 300 wide chair.
 */
const wheel = (x: number): string => rect(x, 300, 26, 150, C.navy, 13) + rect(x + 9, 316, 8, 118, C.silver, 4);
/**
 * The sitter goes between the back of the chair and its pink seat, so the seat, its pattern and
 * the wheels cover the lower body. Moving who to the end would put her in front of the chair.
 */
const wheelchair = (who: Part) =>
  mix(
    300,
    450,
    rect(56, 180, 188, 190, C.blue, 24),
    line('M56 200v-40h-22M244 200v-40h22', C.steel, 12),
    who,
    rect(60, 318, 180, 100, C.pink, 22),
    line('M100 322v92M150 322v92M200 322v92M64 366h172', light(0.5), 7),
    wheel(26),
    wheel(248),
  );
const seated = (mood: 'gloomy' | 'bored' | 'sleepy') => wheelchair([patient.as({ mood }), 150, 226]);
const ward = (number: number, ...parts: (Part | string)[]) =>
  frameOf(number, HALF, '#d7ecff', rect(0, 210, HALF, 14, '#8fc2ee'), rect(0, 300, HALF, 40, '#b5cde6'), ...parts);
/**
 * The frame number is fixed at 4 because both users, the last picture and the won card, are fourth
 * frames.
 */
const street = (...parts: (Part | string)[]) =>
  frameOf(4, HALF, C.orange, [rays(C.yellow, 420, 420), 176, 190], rect(0, 296, HALF, 44, C.oak), ...parts);

export const pictures = [
  ward(1, [drip(), 286, 230, 70], [seated('gloomy'), 156, 222, 160], balloon('大夫，我这腿，\n三年没下过地了……', 166)),
  ward(
    2,
    [seated('sleepy'), 84, 240, 126],
    [doctor.as({ mood: 'thinking', arms: ['hold', 'chin'], holds: { left: 'syringe' } }), 244, 266, 200],
    balloon('打针吃药都没用，\n只能下猛药了！', 256),
  ),
  frameOf(
    3,
    HALF,
    '#b5dcff',
    [focus(C.white, HALF, 336), 176, 168],
    [doctor.as({ mood: 'shout', arms: ['hip', 'show'], holds: { right: 'megaphone' } }), 140, 262, 210],
    balloon('', 160),
  ),
  street(
    [e('manual-wheelchair'), 62, 236, 96, -30],
    [smoke(C.paper), 128, 300, 60],
    [e('fire'), 176, 206, 200, -30],
    [runner, 214, 214, 160, 16],
    balloon('都让开！\n给我留两斤！', 150),
  ),
];
/**
 * Both cards carry number 4, like the last picture. In the won card the eggs stand at 120, 156,
 * 276 and 312, which leaves a gap for the runner at 216, and they tilt by -14, -5, 4 and 13.
 */
export const cards = {
  reply: ward(4, [seated('bored'), 166, 266, 220], balloon('', 260)),
  won: street(
    [sign('超市', C.jade), 58, 230, 100],
    [runner.as({ mood: 'laughing', holds: {}, arms: ['cheer', 'cheer'] }), 216, 222, 156],
    ...[120, 156, 276, 312].map((x, i): Part => [e('egg'), x, 300, 48, i * 9 - 14]),
    [e('1st-place-medal'), 216, 266, 44],
    balloon('神医啊！\n我排第一个！', 270),
  ),
};

/** The clinic: a chest of herbs above, and the monitor that holds the wheels. */
export const clinic = mix(
  750,
  1624,
  rect(-130, 0, 1010, 1694, '#eaf5ff'),
  rect(-130, -70, 1010, 354, C.walnut),
  many(40, (i) => {
    // Ten drawers to a row and four rows, 124 apart across and 92 down. Drawer 0 lies at -239, -86
    // and drawer 39 at 877, 190; the outer columns run past the chest's sides.
    const [x, y] = [(i % 10) * 124 - 239, Math.floor(i / 10) * 92 - 86];
    return (
      rect(x, y, 112, 82, C.oak, 8) + rect(x + 30, y + 14, 52, 22, C.paper, 3) + oval(x + 56, y + 58, 9, 9, C.yellow)
    );
  }),
  rect(-130, 1250, 1010, 444, '#9fcbef'),
  rect(14, 1290, 722, 44, dark(0.16), 20),
  rect(20, 1008, 710, 308, C.silver, 34),
  rect(34, 1022, 682, 280, '#1f3a52', 28),
  line('M-130 1570H190l18-30l22 56l26-96l26 118l20-48H430l18-30l22 56l26-96l26 118l20-48H880', C.white, 9),
  [pennant('妙手\n回春'), 76, 1402, 88],
  [pennant('话到\n病除'), 674, 1402, 88],
);

export const cover = photo(
  '#d7ecff',
  rect(18, 200, 264, 50, '#b5cde6'),
  [seated('sleepy'), 96, 146, 124],
  [doctor.as({ mood: 'thinking', arms: ['hip', 'chin'] }), 212, 142, 132],
);
