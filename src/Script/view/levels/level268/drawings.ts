/*
 * Draws a hospital corridor and what is found in it, much of it twice: once as it pretends to be
 * and once as it is. Small builders such as door, plaque, screen, box and diploma fix the size and
 * frame, so the two states of a thing can trade places without a jump. Most builders take their
 * contents as SVG text and paint them over the frame. The characters are dolls, some derived from
 * others, and the cover picture reuses the doctor and the wife.
 */
import {
  art,
  C,
  centred,
  cleaver,
  dark,
  doll,
  emoji as e,
  faded,
  handprint,
  hospitalBed,
  light,
  line,
  lying,
  many,
  mix,
  oval,
  paper,
  path,
  photo,
  print,
  put,
  rect,
  tag,
  word,
} from '#art/kit/index.ts';

/**
 * Shared by the open morgue and the archive door that stands ajar, so that the same light comes
 * out of both.
 */
const GLOW = '#8dffb8';

// ---- Who heals, who pays, who greets
export const doctor = doll('uncle', {
  hair: 'slick',
  on: ['glasses'],
  wear: 'doctor',
  mood: 'smug',
  arms: ['hip', 'give'],
});
export const wife = doll('aunt', {
  wear: 'flowery',
  mood: 'scared',
  arms: ['show', 'cheeks'],
  holds: { left: 'paper' },
});
/**
 * The knife is set on an empty canvas of the doctor's own size. Its position 256, 280 is therefore
 * measured on him, and the picture can lie over him without an offset; a change to his size or
 * pose means placing it anew.
 */
const scalpel = (shine = '') => {
  const knife = art(30, 120, rect(10, 50, 12, 70, C.steel, 5) + path('M10 54V0Q32 24 22 54z', C.silver) + shine);
  return mix(doctor.w, doctor.h, [knife, 256, 280, 26]);
};
/**
 * The two pictures differ by one white stroke on the blade, and the shining one is shown first.
 * `as const` keeps the names as literal types.
 */
export const knives = {
  刀: { on: 'right', shows: { 闪亮: scalpel(line('M14 44V16', C.white, 5)), 无光: scalpel() }, first: '闪亮' },
} as const;
export const greeter = doll('woman', { hair: 'bun', hat: 'nurse', wear: 'qipao', mood: 'happy', arms: ['bow', 'bow'] });
/**
 * Only skin and mood are replaced, so she keeps the outfit and the bow of the greeter.
 */
export const negative = greeter.as({ skin: '#9fd8c4', mood: 'undead' });
/**
 * A doll of its own with other clothes and arms; the nurse's cap is what still ties it to the
 * greeter.
 */
export const trueFace = doll('ghost', { hat: 'nurse', wear: 'patient', arms: ['grab', 'grab'] });
export const badge = tag('长按服务', C.rose);

// ---- The corridor
export const corridor = centred(
  1500,
  1800,
  rect(-750, -900, 1500, 1800, '#c5e6dc'),
  path('M-750 -900H750L340 -760H-340z', '#f2f7f4'),
  rect(-340, -760, 680, 640, '#e3f3ec'),
  rect(-340, -330, 680, 210, '#8fcbbb'),
  path('M-750 -170L-340 -330V-120L-750 190zM750 -170L340 -330V-120L750 190z', '#74b7a6'),
  path('M-340 -120H340L750 190V900H-750V190z', '#d5cdb8'),
  line(
    many(9, (i) => `M${(i - 4) * 85} -120L${(i - 4) * 420} 900`) +
      'M-470 -20H470M-650 120H650M-750 320H750M-750 590H750',
    dark(0.08),
    6,
  ),
  path('M-330 130H330L380 270H-380z', C.jade, { opacity: 0.75 }),
  [word('缴费请直走', { size: 84, color: C.white }), 0, 200],
  line('M-750 -170L-340 -330H340L750 -170', C.white, 18),
  path('M-200 -870H200L150 -810H-150z', '#fffbe0'),
  rect(400, -790, 310, 220, C.night, 16),
  rect(416, -774, 278, 188, '#5f6d86', 8),
  line('M450 -610L540 -750', light(0.2), 22),
  [tag('患者至上', C.jade), -545, -770, 290, 12],
);
/**
 * The contents are painted over the leaf and the name plate over everything. Each door measures
 * 260 by 480, so an open one fits exactly where the shut one stood.
 */
const door = (name: string, leaf: string, inside: string) =>
  mix(260, 480, rect(0, 70, 260, 410, C.white, 8), rect(16, 86, 228, 394, leaf), inside, [
    tag(name, C.navy),
    130,
    42,
    220,
  ]);
export const morgue = door(
  '太平间',
  '#9fb0bd',
  line('M130 86V480M110 270v60M150 270v60', C.navy, 8) + oval(74, 180, 32, 32, C.sky) + oval(186, 180, 32, 32, C.sky),
);
/**
 * Makes two pairs of lights from one index: 0 and 1 stand at 76 and 106 on height 200, 2 and 3 at
 * 160 and 190 on height 290.
 */
export const morgueOpen = door(
  '太平间',
  '#06140f',
  oval(130, 470, 110, 30, GLOW) +
    many(4, (i) => oval(76 + (i % 2) * 30 + (i > 1 ? 84 : 0), i > 1 ? 290 : 200, 10, 14, GLOW)),
);
export const archive = door('资料室', C.oak, rect(50, 130, 160, 120, C.sky, 8) + oval(212, 310, 14, 14, C.yellow));
/**
 * Repeats the window of the shut door at the same place but lit, so the handprint stands out on
 * it. The second print is turned by -20 and lies on the leaf.
 */
export const archiveAjar = door(
  '资料室',
  C.walnut,
  rect(50, 130, 160, 120, GLOW, 8) + put(handprint(), 130, 190, 100) + put(handprint(), 90, 350, 90, -20),
);
export const notice = paper('入院须知\n一切为了\n您的健康', 220, 260, { color: C.jade });
/**
 * Has the same 220 by 260 sheet as the harmless notice, so it can replace it in place.
 */
export const deathNotice = paper('死亡\n告知书', 220, 260, { color: C.red, size: 64, font: 'brush' });
const plaque = (text: string, board: string, ink: string) =>
  mix(220, 200, rect(0, 0, 220, 200, C.amber, 14), rect(10, 10, 200, 180, board, 8), [
    word(text, { size: 76, color: ink, font: 'brush' }),
    110,
    100,
  ]);
export const motto = plaque('医者\n仁心', C.walnut, C.yellow);
/**
 * Nothing but a bright corner line on a clear sheet of the plaque's size, so it can be laid over a
 * plaque without an offset.
 */
export const gleam = art(220, 200, line('M7 76V18Q7 7 18 7H92', light(0.7), 6));
/**
 * One character differs from the motto. The heart is centred at 196 and 70 wide, so it reaches to
 * 231, past the board's edge at 220.
 */
export const trueMotto = mix(220, 200, plaque('医者\n人心', C.night, C.red).svg, [e('anatomical-heart'), 196, 110, 70]);
/**
 * Measures 278 by 188, the same as the inner screen painted in the corridor, which it covers
 * exactly when centred at 555, -680.
 */
const screen = (inside: string) => art(278, 188, rect(0, 0, 278, 188, C.white, 8) + inside);
/**
 * The remainders scatter the flecks the same way each time: fleck 1 is at 67, 41 and fleck 4 at
 * 18, 164. No x passes 249 and no y 179, so with 28 by 7 they stay inside the screen.
 */
export const snow = screen(many(90, (i) => rect((i * 67) % 250, (i * 41) % 180, 28, 7, C.steel)));
export const apparition = screen(put(e('skull'), 139, 94, 160));
/**
 * A single flat colour, so the small tile can be stretched over a large area without showing it.
 */
export const gloom = art(20, 20, rect(0, 0, 20, 20, '#04241f'));
export const morgueButton = tag('关灯', C.wine);

// ---- What lies open
export const wheel = mix(
  240,
  360,
  line('M120 130L60 354M120 130L180 354', C.steel, 14),
  oval(120, 130, 116, 116, C.yellow),
  path('M120 130V14A116 116 0 0 1 236 130zM120 130V246A116 116 0 0 1 4 130z', C.pink),
  ...['重病', '绝症', '大病', '怪病'].map((text, i) =>
    put(word(text, { size: 52 }), i % 2 ? 174 : 66, i < 2 ? 92 : 168),
  ),
  path('M100 0H140L120 46z', C.red),
);
export const airMeter = mix(
  200,
  220,
  rect(0, 0, 200, 220, C.blue, 16),
  [e('nose-light'), 100, 56, 90],
  [print('呼吸\n2元/口', 48, C.white), 100, 156],
);
/**
 * The socks go first and the box hides them from 72 down, so they seem to stick out of it.
 */
export const overshoes = mix(200, 190, [e('socks'), 100, 52, 110], rect(0, 72, 200, 116, C.sky, 12), [
  print('鞋套\n2000元', 47, C.wine),
  100,
  130,
]);
const patient = doll('man', { hat: 'bandage', mood: 'speechless', wear: 'patient' });
/**
 * The white wrap lies over the bed and the patient from 176 to 436. Its eight stripes start at 200
 * and end at 412, which keeps them within the wrap; more stripes would need a wider one.
 */
export const mummy = mix(
  460,
  280,
  [hospitalBed(C.sky, lying(patient)), 230, 140, 460],
  rect(176, 84, 260, 84, C.white, 40, { stroke: C.steel, 'stroke-width': 4 }),
  line(
    many(8, (i) => `M${200 + i * 28} 88l16 76`),
    C.steel,
    5,
  ),
  [e('index-pointing-up-light'), 230, 50, 90],
  [e('adhesive-bandage'), 220, 26, 40],
);

// ---- What the glass sees through
const bag = (inside: string) => mix(180, 560, line('M90 190V550M30 554H150', C.steel, 12), inside);
export const drip = bag(
  rect(36, 10, 108, 170, C.sky, 26) + rect(34, 60, 112, 68, C.white, 6) + put(word('特效', { size: 53 }), 90, 94),
);
/**
 * Has no pole of its own. It is about as tall as the bag on the drip, whose pole starts at 190, so
 * it can stand in for the bag alone.
 */
export const cola = mix(
  170,
  210,
  path('M30 6H140V130Q140 160 102 180V204H68V180Q30 160 30 130z', '#4a2318'),
  rect(30, 46, 110, 64, C.red),
  [word('可乐', { size: 50, color: C.white }), 85, 78],
);
/**
 * The casing shared by the monitor and the meter. The monitor adds a pole, painted first so that
 * its top is hidden behind the casing; the meter is the bare box and can cover the monitor's upper
 * part.
 */
const box = (inside: string) =>
  art(220, 180, rect(0, 0, 220, 180, C.mist, 18) + rect(14, 14, 192, 152, C.night, 10) + inside);
export const monitor = mix(
  220,
  440,
  line('M110 170V430M50 434H170', C.steel, 14),
  box(line('M26 100H76L96 44L124 140L142 100H196', C.leaf, 8)).svg,
);
export const meter = box(
  put(word('载客中', { size: 48, color: C.red }), 110, 56) + put(print('5元/跳', 50, C.yellow), 110, 122),
);
/**
 * `face` takes its type from the emoji function itself, so the two accept the same names.
 */
const diploma = (text: string, face: Parameters<typeof e>[0]) =>
  mix(
    190,
    210,
    rect(0, 0, 190, 210, C.amber, 8),
    rect(12, 12, 166, 186, C.paper),
    [e(face), 95, 76, 100],
    [word(text, { size: 40, color: C.wine }), 95, 164],
  );
export const licence = diploma('名医证书', 'man-health-worker-light');
export const vet = diploma('兽医执照', 'pig-face');
/**
 * Keeps the 190 by 210 of the two diplomas, so all three fit one place on the wall.
 */
export const butcher = mix(190, 210, [cleaver(), 90, 100, 130, 10], [e('pig-nose'), 140, 160, 80]);
export const booking = mix(
  190,
  200,
  [paper('死亡日期\n明天', 190, 200, { color: C.red }), 95, 100],
  [e('check-mark-button'), 164, 176, 50],
);
export const sheep = mix(
  200,
  210,
  rect(10, 0, 180, 210, C.amber, 10),
  [e('ewe'), 100, 76, 130],
  [word('肥羊名单', { size: 42, color: C.wine }), 100, 172],
);
/**
 * The skull is slightly see-through, and the web and the number tag are painted over it.
 */
export const oldPatient = mix(
  210,
  220,
  [faded(e('skull'), 0.95), 105, 70, 130],
  [e('spider-web'), 40, 40, 80],
  [tag('第2号', C.blue), 105, 174, 160],
);
/**
 * The seats repeat every 146, which is also the width of a cushion, so the cushions touch while
 * the backs leave a gap of 12. The legs start at 150, behind the cushions that reach down to 160.
 */
export const seats = art(
  300,
  220,
  line('M40 150V216M260 150V216', C.steel, 14) +
    many(2, (i) => rect(10 + i * 146, 0, 134, 120, C.blue, 24) + rect(4 + i * 146, 124, 146, 36, '#0b86bd', 12)),
);

/**
 * The counter is painted before the doctor and the wife, so both stand in front of it.
 */
export const cover = photo(
  '#c5e6dc',
  rect(0, 190, 300, 60, '#e9e4d6'),
  [tag('收费处', C.jade), 150, 50, 120],
  [doctor, 90, 164, 116],
  [wife, 214, 166, 116],
);
