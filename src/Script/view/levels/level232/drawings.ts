/*
 * Draws the hall, puppets, audience, ghosts and lamps of a shadow-play theatre as vector pictures.
 * Small helpers return pieces of drawing that are joined with +, and mix lays such pieces and
 * placed drawings on one canvas in order, so whatever comes later covers what came before.
 * Variants of one thing share a helper, which keeps their outlines aligned when one replaces the
 * other. The constants are built from top to bottom as the module loads, so a drawing has to stand
 * below the pieces it uses.
 */
import {
  type Art,
  art,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  faceOf,
  faded,
  type Kind,
  type Look,
  light,
  line,
  many,
  mix,
  oval,
  paperServant,
  path,
  photo,
  put,
  rect,
  seated,
  silhouette,
  stool,
  wisp,
  word,
} from '#art/kit/index.ts';

/** The lower edge of the screen, the stage's boards, and the two benches. */
export const [SCREEN, BOARDS, FRONT_ROW, BACK_ROW] = [170, -130, -520, -880];

/**
 * The first two colour the hall and its lamps, HIDE the puppets cut from a silhouette, and PALE
 * the ghosts and the things seen in the dark.
 */
const [LACQUER, GOLD, HIDE, PALE] = ['#8e2f2f', '#e9b44c', '#7a2c1d', '#c9f5ee'];
const brush = (text: string, size: number, color: string, vertical = false) =>
  word(text, { font: 'brush', size, color, vertical });
/**
 * The four legs start at x 110, 525, 940 and 1355, so the last ends at 1385, within the seat's 40
 * to 1460. They begin 4 above the seat's lower edge, which leaves no gap.
 */
const bench = (y: number) =>
  rect(40, y, 1420, 34, '#9a6040', 8) + many(4, (i) => rect(110 + i * 415, y + 30, 30, 60, '#633a2b'));
/** The stage of the ancestral hall, seen over the heads of its audience. */
export const hall = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1150, '#5d4152') +
    many(56, (i) =>
      rect((i % 8) * 200 - (Math.floor(i / 8) % 2) * 100, 150 + Math.floor(i / 8) * 140, 188, 128, light(0.04), 6),
    ),
  rect(0, 1130, 1500, 670, '#7f6a6c') +
    line(
      `${many(11, (i) => `M${i * 150} 1134L${i * 250 - 500} 1800`)}M0 1270H1500M0 1480H1500M0 1730H1500`,
      dark(0.16),
      5,
    ),
  path('M330 1130H1170L1400 1800H100z', 'rgba(255,214,130,0.16)'),
  rect(290, 200, 920, 800, '#3a2230'),
  rect(340, 290, 820, 450, '#f7d58c') + oval(750, 520, 380, 210, '#fde6ae') + oval(750, 520, 230, 140, '#fff3cf'),
  path(
    'M340 740V640Q420 540 500 660Q560 610 640 740zM900 740Q1000 600 1060 660Q1110 560 1160 600V740z',
    'rgba(122,44,29,0.18)',
  ),
  rect(320, 730, 860, 26, GOLD) +
    rect(340, 756, 820, 250, '#27506b') +
    line(
      many(8, (i) => `M${350 + i * 100} 975q25-36 50 0t50 0`),
      '#5e93ad',
      9,
    ),
  [brush('夜半专场', 110, GOLD), 750, 850],
  rect(270, 180, 64, 830, LACQUER) + rect(1166, 180, 64, 830, LACQUER),
  rect(270, 190, 960, 90, LACQUER) +
    many(12, (i) => oval(310 + i * 80, 280, 40, 30, LACQUER) + oval(310 + i * 80, 280, 9, 9, GOLD)),
  path('M170 110Q260 150 340 50H1160Q1240 150 1330 110Q1300 210 1200 206H300Q200 210 170 110', '#2c3550') +
    line(
      many(15, (i) => `M${365 + i * 55} 64V196`),
      light(0.1),
      12,
    ),
  rect(590, 120, 320, 120, C.night, 10, { stroke: GOLD, 'stroke-width': 8 }),
  [brush('皮影班', 84, GOLD), 750, 180],
  rect(0, 0, 1500, 56, '#33202c'),
  rect(0, 1000, 1500, 46, '#b17a4e') +
    rect(0, 1046, 1500, 90, '#633a2b') +
    many(10, (i) => rect(20 + i * 148, 1064, 128, 52, dark(0.2), 8)),
);
/**
 * A tenth of the hall's 1500 by 1800, so stretched to a width of 1500 it covers the hall exactly.
 * At 0.74 opacity the theatre still shows through.
 */
export const night = art(150, 180, rect(0, 0, 150, 180, 'rgba(8,14,48,0.74)'));
/**
 * With y at 0 the legs end at 30 + 60 = 90, which is the height of this canvas.
 */
export const benchRow = art(1500, 90, bench(0));

// On the screen
const hide = (who: Art, rods: boolean): Art =>
  mix(
    300,
    450,
    rods ? line('M150 250L170 450M50 260L30 450M250 250L280 450', HIDE, 6) : '',
    silhouette(who, HIDE).svg,
    line('M112 150q14-12 28 0M164 150q14-12 28 0M120 290h60M116 320h68', '#fde6ae', 7) +
      oval(100, 246, 6, 6, '#fde6ae') +
      oval(200, 246, 6, 6, '#fde6ae'),
  );
/**
 * hide flattens a doll to one colour and then draws eyes and seams in the screen's light tone, as
 * if cut through. The rods come first, so the figure covers their upper ends.
 */
export const general = hide(
  doll('man', { hat: 'general', wear: 'armour', arms: ['hip', 'swing'], holds: { right: 'sword' } }),
  true,
);
export const lady = hide(doll('woman', { hair: 'cloud', wear: 'hanfu', arms: ['reach', 'wave'] }), true);
/**
 * Passing false leaves out the rods, and two loose strokes lie at the feet instead. The sign
 * widens the canvas to 340 against the other puppets' 300, so its placed width must grow in
 * proportion to keep the puppet the same size.
 */
export const striker = mix(
  340,
  450,
  [hide(doll('man', { hat: 'official', wear: 'official', arms: ['hip', 'raise'] }), false), 140, 225],
  line('M262 250V80', HIDE, 8) + rect(196, 0, 140, 130, HIDE, 8),
  [brush('拒绝\n夜班', 58, '#fde6ae'), 266, 65],
  line('M30 440l70-26M190 420l90 22', HIDE, 7),
);

// On the boards
const erhu =
  line('M70 10V230', C.walnut, 12) +
  line('M70 34h34M70 60h34', C.oak, 10) +
  rect(34, 210, 84, 56, C.wood, 16) +
  oval(42, 238, 14, 26, C.butter) +
  line('M84 40V214', C.paper, 3) +
  line('M0 214L190 170', C.butter, 7);
/**
 * A placed entry gives the drawing, its x and y, then an optional width and turn: the instrument
 * is 136 wide and tilted by -6.
 */
export const fiddle = mix(
  220,
  380,
  [stool(C.oak), 110, 320, 130],
  [art(190, 270, erhu), 116, 136, 190, -6],
  [silhouette(e('musical-notes'), C.butter), 180, 70, 70],
);
export const drummer = mix(
  300,
  450,
  doll('grandpa', { colors: [C.navy], arms: ['hold', 'swing'], mood: 'nervous' }).svg,
  [e('drum'), 150, 370, 190],
);
/**
 * The gifts are drawn first, so the tray's front, whose rim is at y 96, hides their lower edges
 * and they seem to lie in it.
 */
const tray = (gifts: string) =>
  art(
    220,
    150,
    gifts +
      path('M4 96H216Q200 146 110 146T4 96', GOLD) +
      oval(110, 120, 26, 22, LACQUER) +
      put(brush('赏', 40, C.paper), 110, 120),
  );
/**
 * The coins sit at x 44, 77, 110, 143 and 176, centred on the tray's middle at 110, and alternate
 * between y 86 and 64.
 */
export const coins = tray(many(5, (i) => put(e('coin'), 44 + i * 33, 86 - (i % 2) * 22, 62)));
const note = mix(
  130,
  84,
  rect(0, 0, 130, 84, '#e9e6c4', 4) + rect(7, 7, 116, 70, 'none', 3, { stroke: C.jade, 'stroke-width': 4 }),
  [brush('冥币', 54, C.ink), 65, 42],
);
/**
 * The upright note comes last and covers the inner ends of the two tilted ones.
 */
export const hellMoney = tray(put(note, 60, 70, 110, -24) + put(note, 164, 70, 110, 22) + put(note, 110, 48, 130, -3));

// On the benches
export const viewer = (kind: Kind, look: Partial<Look>): Art =>
  seated(doll(kind, { facing: 'back', ...look }), { h: 370 });
/**
 * Drawn twice below, from behind and from the front. Since both views are the same doll, one neck
 * height serves to clip the front view down to its head and set it on the back.
 */
const guest = doll('man', { wear: 'jacket', colors: [C.jade], skin: '#d6e8f5', mood: 'evil' });
/** His back is towards us, and so is his face. */
export const regular = seated(
  mix(
    300,
    450,
    guest.as({ facing: 'back' }).svg,
    [e('backpack'), 150, 304, 140],
    clip(rect(0, 0, 300, guest.joints.neck[1], '#000'), guest.svg),
    line(`M126 ${guest.joints.neck[1] + 2}l46 10M126 ${guest.joints.neck[1] + 12}l46 10`, C.shade, 6),
  ),
  { h: 370 },
);
export const paperGuest = seated(
  mix(300, 450, [paperServant(C.violet), 150, 240, 230], [e('popcorn'), 220, 310, 100]),
  { h: 370 },
);

// In the dark
const spirit = doll('ghost', { skin: PALE, colors: [PALE], hairColor: '#3c5f86' });
/**
 * The turn of 180 puts the doll upside down, feet at the rope. At 260 wide it is 390 high and
 * starts at y 85, so it covers the end of the rope, which runs to 120.
 */
export const hanger = mix(
  260,
  470,
  line('M130 0V120', PALE, 7),
  [spirit.as({ hair: 'topknot', mood: 'laughing', eyes: null, arms: ['cheer', 'hold'] }), 130, 280, 260, 180],
  [e('admission-tickets'), 216, 340, 90, 20],
);
/**
 * The same strokes are drawn twice, 54 wide in the pale colour and 42 wide in the dark one, which
 * leaves a rim of 6 on both sides. The palm's ovals differ by 6 as well, so change both sets
 * together.
 */
export const bigHand = mix(
  420,
  420,
  line('M104 150L20 400M170 196L110 400M246 196L270 400M316 150L390 380', PALE, 4),
  line('M210 30V70M180 80L104 150M196 90L170 196M224 90L246 196M240 80L316 150M250 60L340 76', PALE, 54) +
    oval(210, 74, 78, 66, PALE),
  line('M210 30V70M180 80L104 150M196 90L170 196M224 90L246 196M240 80L316 150M250 60L340 76', '#0b0716', 42) +
    oval(210, 74, 72, 60, '#0b0716'),
);
const body = spirit.as({
  wear: 'robe',
  colors: ['#8fd6d0'],
  hair: 'topknot',
  eyes: null,
  mood: 'dazzled',
  arms: ['high', 'high'],
});
const NECK = body.joints.neck[1];
/**
 * The body is put together from its layers without the head. The head is clipped at the neck from
 * a second doll with lowered arms, because raised ones would reach into the clipped area. It is
 * drawn at 270 of 300, a little smaller than the body, and sits well above it.
 */
export const headUp = mix(
  300,
  520,
  [art(300, 450, body.layers().body + body.layers().left + body.layers().right), 150, 300],
  line(`M66 ${NECK + 20}Q40 200 84 150M234 ${NECK + 20}Q260 200 216 150`, PALE, 22),
  [
    art(
      300,
      450,
      clip(
        rect(0, 0, 300, NECK, '#000'),
        spirit.as({ hair: 'topknot', wear: 'robe', eyes: null, mood: 'dazzled', arms: ['down', 'down'] }).svg,
      ),
    ),
    150,
    196,
    270,
  ],
);
/**
 * Sticks and arms come first, so the body covers their inner ends.
 */
export const fan = mix(
  300,
  260,
  line('M60 150L20 40', '#ff7ad9', 20) +
    line('M240 150L280 40', '#8dff7a', 20) +
    line('M90 190L56 146M210 190L244 146', PALE, 14),
  path('M100 80H200Q250 130 226 210Q214 256 190 256H110Q86 256 74 210Q50 130 100 80', PALE) +
    path('M92 80Q150 20 208 80z', '#8fd6d0') +
    oval(150, 44, 14, 12, '#8fd6d0') +
    rect(76, 96, 148, 40, C.rose, 8),
  [brush('奠', 42, C.white), 150, 116],
  [faceOf('love'), 150, 184, 130],
);
export const ghostFire = mix(
  180,
  200,
  oval(90, 110, 88, 88, 'rgba(90,200,255,0.2)'),
  [wisp(), 90, 100, 160],
  [faceOf('cold'), 90, 130, 80],
);

// Lamps
const lanternOf = (paper: string, ink: string, halo: string) =>
  mix(
    260,
    380,
    oval(130, 200, 130, 140, halo) +
      line('M130 0V110', GOLD, 7) +
      oval(130, 200, 104, 92, paper) +
      line('M130 110Q40 200 130 290Q220 200 130 110', dark(0.12), 5) +
      rect(90, 98, 80, 22, GOLD, 6) +
      rect(90, 282, 80, 22, GOLD, 6),
    [brush('戏', 100, ink), 130, 200],
  );
/**
 * Both states share one canvas and shape, so swapping them does not shift the lantern. The unlit
 * one passes 'none' as its halo, which paints nothing.
 */
export const [lanternOn, lanternOff] = [
  lanternOf(C.red, C.butter, 'rgba(255,190,110,0.22)'),
  lanternOf('#46527a', '#1b2140', 'none'),
];
/**
 * The small triangle under the word points down, the way the cord has to be pulled.
 */
export const cord = mix(
  190,
  420,
  line('M95 0V230', GOLD, 8) + rect(45, 220, 100, 130, C.butter, 16) + path('M75 350H115L130 416H60z', C.red),
  [brush('拉', 66, LACQUER), 95, 262],
  path('M70 304H120L95 338z', LACQUER),
);
/**
 * Shared by the burning, the cold and the ever-burning wall lamp, so all three have the same bowl
 * and bracket.
 */
const sconce = (color: string) =>
  rect(74, 150, 32, 66, color, 10) + path('M16 116H164Q150 168 90 168T16 116', color) + line('M90 116V96', C.paper, 7);
export const sconceOn = mix(180, 220, oval(90, 76, 76, 76, 'rgba(255,190,110,0.25)'), sconce(GOLD), [
  e('fire'),
  90,
  70,
  86,
]);
/**
 * In place of the fire there is a faint flame shape at 0.22 opacity.
 */
export const sconceOff = mix(180, 220, sconce('#8b93bd'), [faded(silhouette(wisp(), PALE), 0.22), 90, 60, 110]);
export const flame = wisp();
/**
 * The sconce, 220 high and centred at 150, has its bracket end at y 256, so the name plate
 * starting at 250 covers its foot.
 */
export const everLamp = mix(
  240,
  300,
  oval(120, 120, 118, 118, 'rgba(90,200,255,0.3)'),
  [art(180, 220, sconce('#8b93bd')), 120, 150],
  [wisp(), 120, 90, 110],
  rect(30, 250, 180, 50, PALE, 8),
  [brush('千年不灭', 42, C.night), 120, 275],
);

/**
 * Reuses the puppets and viewers at small widths, with the viewers last so that they sit in front
 * of the screen.
 */
export const cover = photo(
  '#5d4152',
  rect(46, 46, 208, 140, LACQUER, 6) + rect(58, 60, 184, 114, '#fde6ae'),
  [general, 112, 118, 76],
  [lady, 190, 118, 76],
  [viewer('granny', {}), 84, 216, 100],
  [viewer('man', {}), 216, 216, 100],
);
