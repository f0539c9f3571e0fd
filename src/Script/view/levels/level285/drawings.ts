import {
  type Art,
  art,
  banknotes,
  C,
  cracks,
  dark,
  doll,
  emoji,
  flip,
  HAIR,
  hole,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  picture,
  plant,
  puppet,
  rect,
  shelf,
  sign,
  sofa,
  television,
  word,
} from '#art/kit/index.ts';
import { at, on, scenery, shade, walls } from '#script/view/base/drawings.ts';
import { checklist } from '#script/view/base/prefab.ts';
import { label } from '#script/view/kinds/PrefixItemScene/prefab.ts';

const GOLD = '#f2b93b';
const WALL = '#7d3f78';
const tag = (words: string): Art =>
  mix(170, 76, rect(0, 0, 170, 76, C.white, 14), [label(words, C.red), 85, 38, words.length * 48]);
const glint = (x: number, y: number, r = 22): string =>
  path(
    `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}`,
    C.white,
  );

// ---- Who is there
const rich = doll('uncle', {
  hair: 'afro',
  hairColor: HAIR.red,
  wear: 'suit',
  colors: [C.white, GOLD],
  on: ['curled'],
  mood: 'smug',
  posture: 'sit',
  arms: ['hip', 'shrug'],
});
const beauty = doll('woman', {
  hair: 'wavy',
  hairColor: HAIR.blond,
  wear: 'evening',
  colors: [C.violet],
  mood: 'proud',
  posture: 'sit',
  arms: ['lap', 'lap'],
});
const demand = sign('还我\n血汗钱', C.red);
const worker = doll('aunt', {
  hair: 'bun',
  wear: 'apron',
  colors: [C.sky, C.navy, C.jade],
  mood: 'wronged',
  arms: ['give', 'down'],
  holds: { left: [flip(demand), 130, -6, 0.5, 0.9] },
});
const bald = { hair: 'bald', mood: 'nervous' } as const;
export const boss = puppet(rich, {
  daiji: 'idle',
  shuohua: 'talk',
  chiteng_shuohua: { does: 'talk', mood: 'hurt' },
  daiji_tutou: { does: 'idle', ...bald },
  tutou_shuohua: { does: 'talk', ...bald },
  chiteng_shuohua_tutou: { does: 'talk', ...bald, mood: 'hurt' },
});
export const mistress = puppet(beauty, {
  daiji: 'idle',
  shuohua: 'talk',
  beizou_shuohua: { does: 'talk', mood: 'hurt' },
});
export const woman = puppet(worker, { daiji: 'idle', daiji_shuohua: 'talk' });
export const eyes = (open: number): Art =>
  art(
    170,
    70,
    many(
      2,
      (i) =>
        oval(40 + i * 90, 35, 30, 32 * open, C.white) + oval(40 + i * 90, 35, 13, Math.min(15, 32 * open), C.night),
    ),
  );

// ---- What is worth taking: it glitters
export const necklace = art(
  170,
  130,
  many(11, (i) =>
    oval(85 - 66 * Math.cos(i * 0.314), 16 + 62 * Math.sin(i * 0.314), 13, 13, i % 2 ? GOLD : '#ffe07a'),
  ) +
    oval(85, 102, 26, 26, GOLD) +
    oval(85, 102, 13, 13, C.red) +
    glint(140, 92),
);
export const champagne = mix(
  110,
  290,
  path('M42 0h26v80q34 30 34 76v120q0 14-14 14H22q-14 0-14-14V156q0-46 34-76z', '#1f6b4a') +
    rect(40, 0, 30, 88, GOLD, 8) +
    rect(8, 170, 94, 76, GOLD),
  [label('香槟'), 55, 208, 82],
  glint(88, 110),
);
export const milk = mix(
  130,
  220,
  path('M38 14h54v30q30 14 30 50q-12 16 0 34v76q0 16-16 16H24q-16 0-16-16v-76q12-18 0-34q0-36 30-50z', C.paper) +
    rect(32, 0, 66, 22, GOLD, 6) +
    rect(8, 104, 114, 104, C.jade),
  [label('82年\n钙奶', C.white), 65, 156, 96],
  glint(112, 44),
);
export const microphone = art(
  110,
  250,
  rect(14, 228, 82, 22, C.night, 10) +
    path('M34 90h42l-8 142H42z', GOLD) +
    oval(55, 52, 48, 50, '#ffe07a') +
    many(9, (i) => oval(31 + (i % 3) * 24, 28 + Math.floor(i / 3) * 22, 6, 6, C.white)) +
    rect(24, 92, 62, 16, C.rose, 6) +
    glint(90, 150, 18),
);
export const fruit = mix(
  230,
  220,
  [emoji('pineapple'), 120, 76, 150],
  [emoji('grapes'), 56, 122, 100],
  [emoji('cherries'), 178, 124, 90],
  path('M0 156h230q-20 40-96 42v8l30 14H66l30-14v-8Q20 196 0 156', GOLD),
  glint(200, 50),
);
export const cash = mix(
  260,
  190,
  [banknotes(), 90, 130, 180],
  [banknotes(), 170, 128, 180],
  [banknotes(), 130, 66, 190],
  glint(220, 40),
);
export const diamond = mix(
  220,
  220,
  oval(110, 110, 110, 110, 'rgba(174,221,255,0.25)'),
  [emoji('gem-stone'), 110, 114, 150],
  glint(176, 46, 36),
  glint(40, 160),
);
export const wig = art(
  200,
  160,
  many(7, (i) => oval(100 - 62 * Math.cos(i * 0.524), 112 - 70 * Math.sin(i * 0.524), 38, 38, HAIR.red)) +
    oval(100, 76, 60, 36, HAIR.red) +
    glint(160, 36),
);
export const wigTag = mix(170, 130, line('M10 4q50 0 60 56', C.white, 5), [tag('限量版'), 85, 90]);
export const list = mix(
  240,
  290,
  rect(0, 0, 240, 290, C.paper, 10),
  [label('欠薪名单', C.red), 120, 48, 204],
  line(
    many(4, (i) => `M28 ${116 + i * 44}h70m34 0h76`),
    C.lilac,
    14,
  ),
  glint(214, 262),
);
export const crumpled = mix(
  150,
  130,
  path('M14 40L60 4l50 18 34 40-22 56-66 10L6 92z', C.paper) + line('M60 4l8 46 76 12M68 50L30 100', C.lilac, 5),
  [label('密', C.red), 88, 88, 56],
);
const news = mix(
  340,
  200,
  rect(-12, 0, 364, 200, '#2f7fd1'),
  [rich.as({ on: ['sunglasses'] }), 170, 116, 150],
  rect(-12, 140, 364, 60, C.red),
  [label('某老板拖欠工资', C.white), 170, 170, 300],
);
export const tvOn = television(news);
export const tvOff = television(
  mix(
    340,
    200,
    rect(-12, 0, 364, 200, '#241a30'),
    path('M120 0h70L90 200H20z', light(0.08)),
    line('M146 74a40 40 0 1 0 48 0M170 56v44', C.red, 11),
  ),
);
/** Behind the set that is on, and seen once that has been taken. */
export const bracket = art(
  560,
  410,
  rect(0, 0, 560, 410, '#98589a', 14) +
    rect(200, 130, 160, 90, C.steel, 10) +
    line('M280 220q-50 70 10 100t-10 60', C.night, 9),
);

// ---- What is not: it says so
export const speaker = mix(
  220,
  380,
  rect(0, 0, 220, 380, '#4b4658', 16) +
    oval(110, 90, 54, 54, C.night) +
    oval(110, 90, 20, 20, C.steel) +
    oval(110, 260, 86, 86, C.night) +
    oval(110, 260, 32, 32, C.steel) +
    line('M50 300l110-60M70 230l80 80', '#e8d6a6', 22),
  [tag('山寨货'), 110, 162, 180, -8],
);
export const ashtray = mix(
  170,
  110,
  line('M96 34l56-24', C.white, 13) + path('M12 36h146l12 74H0z', '#b9c4cc') + oval(85, 38, 73, 16, '#7f8b96'),
  [label('赠品', C.red), 85, 82, 96],
);
export const lighter = art(
  70,
  150,
  rect(6, 40, 58, 110, C.leaf, 12) + rect(10, 8, 32, 34, C.silver, 4) + rect(42, 22, 22, 20, C.red, 4),
);
export const flyer = mix(170, 130, [lighter, 122, 50, 50, 30], path('M10 50h130l10 80H0z', C.sky), [
  label('免费\n自取'),
  74,
  90,
  72,
]);
export const cup = mix(
  200,
  210,
  [emoji('trophy', { '#ffb02e': '#c9c0a8', '#f9c23c': '#d8d0b8' }), 100, 105, 210],
  [label('老赖', C.red), 100, 62, 88],
);
export const draped = mix(
  200,
  210,
  [cup, 100, 105],
  path('M30 8h140q10 80 24 150q-40-24-64 4q-40-22-70 2q-24-18-52-8q16-70 22-148', C.mint),
  [tag('塑料的'), 100, 84, 160, 6],
);

// ---- What hides something
export const painting = mix(
  440,
  370,
  [banknotes(), 380, 316, 130, 30],
  [banknotes(), 290, 326, 110, -70],
  [picture('', 400, 320, GOLD), 210, 160],
  rect(34, 24, 352, 272, C.paper),
  [word('诚信\n为本', { font: 'brush' }), 210, 160, 230],
  [cracks(), 340, 236, 130],
);
export const niche = mix(400, 340, [hole(), 200, 170, 380]);
export const gash = mix(260, 230, oval(50, 60, 44, 34, C.white), oval(206, 176, 48, 36, C.white), [
  hole(),
  130,
  115,
  240,
]);
const patch = art(
  220,
  190,
  path('M150 30l50-26 14 50-40 16z', C.paper) +
    oval(104, 104, 100, 80, light(0.22)) +
    line('M24 130L186 62', C.night, 8) +
    line(
      many(5, (i) => `M${40 + i * 30} ${98 - i * 13}l18 44`),
      C.butter,
      7,
    ),
);
export const lid = art(
  280,
  90,
  path('M0 90V50Q0 0 60 0h160q60 0 60 50v40z', C.jade) +
    rect(40, 4, 26, 86, GOLD) +
    rect(214, 4, 26, 86, GOLD) +
    oval(140, 66, 22, 22, GOLD),
);
export const chest = mix(
  280,
  170,
  rect(0, 0, 280, 170, '#068a6b', 10) +
    rect(0, 0, 280, 18, GOLD) +
    rect(10, 0, 22, 170, GOLD) +
    rect(248, 0, 22, 170, GOLD),
  [label('私人珍藏', '#ffe07a'), 140, 94, 200],
);
export const lightSwitch = mix(
  130,
  160,
  rect(0, 0, 130, 160, C.paper, 16),
  [emoji('light-bulb'), 65, 46, 70],
  rect(34, 92, 62, 52, C.orange, 10),
);
const iron = art(
  150,
  440,
  line('M50 40V420', C.silver, 14) +
    line('M50 330V424', C.night, 26) +
    path('M40 10q90-24 104 26q2 40-96 44z', '#ffe07a'),
);
export const leaning = mix(170, 440, [iron, 85, 220, 150, 172]);
export const club = puppet(iron, { daiji: 'still', da: 'chop' });

// ---- The lounge
const pillar = (x: number): string =>
  rect(x - 45, -130, 90, 1600, GOLD) +
  rect(x - 16, -130, 12, 1600, light(0.4)) +
  rect(x + 16, -130, 12, 1600, dark(0.12)) +
  rect(x - 62, -140, 124, 60, '#d99a22', 10);
const glassTable = art(
  900,
  260,
  rect(60, 50, 46, 210, '#d99a22', 14) +
    rect(794, 50, 46, 210, '#d99a22', 14) +
    path('M50 0h800l50 70H0z', '#fff3dc') +
    rect(0, 66, 900, 34, GOLD, 12),
);
export const lounge = scenery(
  walls(-130, { wall: WALL, paper: 'stars', ground: '#e9cfa4', floor: 'tiles', skirt: GOLD }),
  rect(-1000, 700, 2000, 750, '#4d2456') + rect(-1000, 680, 2000, 36, GOLD),
  many(14, (i) => oval(-910 + i * 140, 650, 15, 15, [C.pink, C.sky, '#ffe07a'][i % 3] as string)),
  pillar(-790) + pillar(790),
  path('M-560-420H260L520-1450H-820z', '#b8324a') + line('M-530-420L-780-1450M230-420L480-1450', GOLD, 12),
  at(shelf(GOLD, 240), -50, 200, 240),
  shade(-190, -450, 1100) + on(sofa('#c9284d'), -190, -440, 1060),
  at(patch, -520, -110),
  oval(450, -490, 130, 36, C.jade) + oval(520, -478, 17, 17, C.white),
  shade(-50, -900, 900) + on(glassTable, -50, -880),
  shade(580, -980, 260) + shade(630, -320, 260) + shade(-460, -1005, 340),
  at(word('天道酬勤', { font: 'brush', color: GOLD }), -150, -1110, 520),
  on(plant(undefined, GOLD), -760, -1480, 320) + on(plant(undefined, GOLD), 760, -1480, 320),
);

// ---- The photo in the list, and the answer
export const cover = photo(
  WALL,
  rect(0, 180, 300, 70, '#e9cfa4'),
  [sofa('#c9284d'), 96, 156, 200],
  [rich, 92, 128, 130],
  [worker, 232, 146, 130],
);
export const answer = checklist(
  ['点桌上的香槟', champagne],
  ['点果盘', fruit],
  ['点金麦克风', microphone],
  ['点金项链', necklace],
  ['点开电视\n再点一次', tvOn],
  ['点开箱盖\n拿钙奶', milk],
  ['球杆拖到画上\n拿钱', cash],
  ['球杆砸沙发补丁\n点纸团，拿名单', list],
  ['球杆拖到\n老板头上', wig],
  ['按开关，熄灯后\n拿桌下的钻石', diamond],
);
