/*
 * Draws a debt collector's visit to a bathroom from which a woman streams. It holds the two
 * people, the shape of a third behind the window, the finds that embarrass the collector and the
 * furniture. Things that change their state during play, such as the blind, the tile and the
 * stockings, are drawn in boxes of equal size, so one picture can replace the other without a
 * jump. The prefab combines these pieces, and the cover reuses the two people and the parcels.
 */
import {
  art,
  banknotes,
  box,
  C,
  dark,
  doll,
  emoji as e,
  faded,
  light,
  line,
  many,
  mix,
  oval,
  paper,
  path,
  photo,
  print,
  rect,
  room,
  silhouette,
  word,
} from '#art/kit/index.ts';

// ---- Who wants the money, who has none, and who listens
export const collector = doll('uncle', {
  hair: 'crew',
  on: ['scar', 'stubble'],
  wear: 'vest',
  mood: 'angry',
  arms: ['show', 'give'],
});
export const streamer = doll('woman', {
  hair: 'wavy',
  hat: 'headphones',
  wear: 'pajamas',
  mood: 'wronged',
  arms: ['hold', 'hold'],
});
/**
 * Only the outline survives, so the top hat and the pipe have to make him recognisable behind the
 * blind.
 */
export const boss = silhouette(doll('uncle', { hat: 'top', on: ['pipe'], arms: ['hip', 'hip'] }), '#5a3d74');

// ---- What he would rather hide
export const wallet = mix(
  200,
  170,
  [banknotes(), 100, 60, 130],
  rect(14, 50, 172, 112, '#7a4a2e', 14),
  `<rect x="26" y="62" width="148" height="88" rx="8" fill="none" stroke="#d9a066" stroke-width="5" stroke-dasharray="12 9"/>`,
  [word('老大', { size: 44, color: '#f0c080', font: 'brush' }), 100, 106],
);
export const chain = mix(
  200,
  200,
  many(14, (i) => {
    // The angle runs from 0.06 to about 0.94 of a half turn over the 14 links, stopping short of
    // both ends so that the chain stays open at the neck.
    const a = Math.PI * (0.06 + i * 0.0675);
    // Subtracting the cosine starts the row at the left. The first link lies near 17, 39, the
    // middle ones sag to about y 127 and the last is near 182, 39. The pendant, drawn later, hides
    // the lowest links.
    return oval(100 - Math.cos(a) * 84, 18 + Math.sin(a) * 110, 11, 11, i % 2 ? C.amber : C.yellow);
  }),
  oval(100, 150, 42, 42, C.amber),
  oval(100, 150, 33, 33, C.yellow),
  [word('發', { size: 46, color: C.red, font: 'brush' }), 100, 150],
);
export const goldCard = mix(
  220,
  150,
  rect(4, 4, 212, 142, C.amber, 16),
  rect(4, 30, 212, 28, '#7d4a1c'),
  rect(20, 76, 44, 32, '#ffe9a8', 6),
  [print('大哥', 32, C.wine), 150, 92],
  [print('逾期8年', 25, C.red), 140, 126],
);
export const notes = paper('先瞪眼\n再拍桌\n嘿嘿嘿', 180, 210, { size: 46 });
/**
 * The slot is drawn after the coin and covers its lower edge, so the coin seems to be halfway in.
 */
export const piggy = mix(210, 180, [e('pig'), 104, 92, 200], [e('coin'), 112, 26, 50], rect(86, 44, 56, 9, C.wine, 4));
export const gift = mix(220, 220, [e('wrapped-gift'), 110, 112, 200], rect(50, 130, 120, 50, C.yellow, 8), [
  word('谢礼', { size: 42, color: C.wine }),
  110,
  156,
]);

/**
 * The clean and the dirty stocking share one outline and one box of 110 by 220. The box is wider
 * than the cloth to leave room for the smell lines, and thus both icons come out at the same
 * scale.
 */
export const stocking = (dirty: boolean) =>
  art(
    110,
    220,
    path('M14 4H70V130Q74 150 86 170Q92 200 62 212Q30 220 24 186Q16 150 14 120z', '#4c4058') +
      rect(12, 4, 60, 26, '#332a3d', 6) +
      line('M30 50V150', light(0.25), 7) +
      (dirty ? oval(58, 188, 20, 12, '#8aa33a') + line('M84 130q14-14 0-28M96 150q14-14 0-28', '#8aa33a', 6) : ''),
  );
/**
 * The white oval is a hole in the left leg.
 */
export const worn = mix(
  180,
  220,
  path('M30 6H150L160 130Q176 190 150 208Q120 214 118 170L92 70L66 170Q62 214 30 208Q6 190 22 130z', '#b98562'),
  rect(28, 4, 124, 24, '#8a5a3c', 8),
  oval(46, 120, 10, 18, C.white),
);
/**
 * The sheet is cut off between 180, 130 and 120, 190, and the lilac flap over that cut looks like
 * a corner peeling away. With the label it tells that the dragon is a sticker.
 */
export const tattoo = mix(
  190,
  200,
  path('M10 10H180V130L120 190H10z', '#fff3ea'),
  [e('dragon'), 92, 74, 130],
  path('M180 130L120 190Q116 140 180 130', C.lilac),
  [print('贴纸', 42, C.violet), 62, 162],
);
/**
 * The dashes are 1 long with round ends on a stroke of 8, so they turn into dots 19 apart and read
 * as a string of bulbs round the sign.
 */
export const board = mix(
  240,
  420,
  rect(106, 160, 28, 256, C.oak, 8),
  rect(4, 4, 232, 176, C.night, 22),
  rect(14, 14, 212, 156, 'none', 16, {
    stroke: C.yellow,
    'stroke-width': 8,
    'stroke-dasharray': '1 18',
    'stroke-linecap': 'round',
  }),
  [word('大嫂\n我爱你', { size: 60, color: '#ff8fc0' }), 120, 92],
);
/**
 * The two halves are the same shape drawn at x 10 and 114, and the figure is laid over the right
 * one.
 */
export const shoe = mix(
  220,
  150,
  ...[10, 114].map((x) => rect(x, 44, 96, 100, C.orange, 10) + rect(x - 4, 4, 104, 52, C.night, 24)),
  line('M10 78H106M114 78H210', light(0.5), 6),
  [word('+8cm', { size: 58, color: C.white, font: 'digits' }), 110, 110],
);
export const badge = mix(
  170,
  190,
  line('M40 2L78 60M130 2L92 60', C.blue, 12),
  rect(8, 52, 154, 134, C.sky, 14),
  rect(60, 46, 50, 18, C.blue, 6),
  [print('实习\n催收', 50, C.wine), 85, 124],
);
/**
 * The colour map repaints one red of the emoji in pink, and the rabbit makes it a child's bag.
 */
export const bag = mix(
  200,
  220,
  [e('backpack', { '#f92f60': C.pink }), 100, 110, 200],
  [e('rabbit-face'), 100, 150, 84],
);
export const handbag = mix(220, 200, [e('handbag'), 100, 100, 200], rect(110, 108, 106, 58, C.white, 8), [
  print('新款', 44, C.red),
  163,
  137,
]);

// ---- The bathroom, from which she goes on the air
export const bathroom = room({ edge: 1000, wall: '#9fd8e0', paper: 'tiles', floor: 'tiles', ground: '#efc9d4' });
/**
 * The glass measures 400 by 360 inside the frame, which is exactly the box of the blind.
 */
export const pane = mix(
  440,
  400,
  rect(0, 0, 440, 400, C.paper, 12),
  rect(20, 20, 400, 360, '#8fd6ff'),
  [e('cloud'), 120, 130, 110],
  path('M20 300Q120 230 220 290T420 270V380H20z', C.leaf),
);
/**
 * The box keeps its full size whatever the height, so a raised blind still hangs from the top of
 * the window. A height of 360 gives 12 slats and 60 gives 2. Use multiples of 30, or the last slat
 * will not match the cloth. The cord has the same length in both states.
 */
export const blind = (height: number) =>
  art(
    400,
    360,
    rect(0, 0, 400, height, '#ffe7a8') +
      line(
        many(height / 30, (i) => `M4 ${26 + i * 30}H396`),
        'rgba(216,150,70,0.35)',
        7,
      ) +
      line('M376 6V250', C.walnut, 5) +
      oval(376, 256, 9, 14, C.walnut),
  );
/**
 * The picture for the hint about the wallet. The blind is centred on the glass, and the faded
 * figure lies over it like a shadow.
 */
export const shut = mix(440, 400, pane.svg, [blind(360), 220, 200], [faded(boss, 0.6), 220, 210, 220]);
/**
 * Has the same 240 by 170 box as the shards, which replace it when the floor is broken.
 */
export const tile = mix(
  240,
  170,
  path('M8 26H232V166H8z', dark(0.3)),
  path('M4 20L228 4L236 142L12 160z', '#fbe6ec'),
  line('M120 14L104 60L130 88L110 150M104 60L50 76', '#a5788a', 6),
);
export const shards = mix(
  240,
  170,
  rect(8, 20, 224, 146, '#6b4f5e', 8),
  path('M0 10L70 2L20 60zM240 120L180 170H240zM170 4L240 0L226 50z', '#fbe6ec'),
);
export const rail = art(300, 60, line('M14 6V30H286V6', C.silver, 14));
/**
 * The phone sits on the centre of the ring, 130, 130, and covers the upper end of the pole behind
 * it.
 */
export const ringLight = mix(
  260,
  700,
  line('M130 240V620M130 610L60 690M130 610L200 690', C.steel, 12),
  oval(130, 130, 104, 104, 'none', { stroke: '#fff6d8', 'stroke-width': 34 }),
  line('M130 150V240', C.steel, 8),
  [e('mobile-phone'), 130, 130, 110],
);
/**
 * The label is centred on its white sticker, which spans 50 to 170 and 86 to 142, so the middle is
 * 110, 114.
 */
const parcel = (label: string) =>
  mix(220, 180, box().svg, rect(50, 86, 120, 56, C.white, 6), [print(label, 46), 110, 114]);
/** She has had no bath for a long time: it is full of parcels. */
export const parcels = mix(
  640,
  260,
  [parcel('快递'), 120, 190, 190, -8],
  [parcel('包邮'), 290, 200, 170, 6],
  [parcel('爆款'), 190, 84, 160, 4],
  [e('duck'), 620, 220, 90],
);
/**
 * At 700 it is wider than the heap of 640 that the prefab puts behind it, so the parcels seem to
 * lie inside.
 */
export const tub = mix(
  700,
  240,
  rect(100, 200, 50, 38, C.yellow, 12),
  rect(550, 200, 50, 38, C.yellow, 12),
  path('M20 20H680Q668 220 550 220H150Q32 220 20 20', '#f2f5fb'),
  path('M44 150Q80 220 150 220H550Q620 220 656 150Q560 180 350 180T44 150', dark(0.07)),
  rect(2, 2, 696, 36, C.white, 18),
);
export const pail = art(170, 130, path('M6 10H164L144 128H26z', C.jade) + rect(0, 0, 170, 22, '#00785f', 10));

/**
 * The collector gets other arms here and holds a demand for payment, while the streamer appears as
 * in the level. Her parcels are drawn after her and cover her feet.
 */
export const cover = photo(
  '#9fd8e0',
  rect(0, 210, 300, 60, '#efc9d4'),
  [streamer, 86, 140, 116],
  [parcel('快递'), 54, 222, 76, -6],
  [parcel('包邮'), 124, 226, 68, 5],
  [
    collector.as({
      arms: ['hip', 'raise'],
      holds: { right: [paper('催款', 120, 150, { size: 48 }), 90, 0, 0.5, 0.95] },
    }),
    192,
    156,
    144,
  ],
);
