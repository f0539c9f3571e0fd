import {
  arrow,
  art,
  C,
  dark,
  emoji as e,
  light,
  line,
  many,
  mix,
  nightSky,
  oval,
  path,
  photo,
  picture,
  plant,
  rect,
  room,
  stand,
  word,
} from '#art/kit/index.ts';
import { bundle, node, pic, ref, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { answerPage, strokeLevel, written } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds } from './data.ts';
import { LevelBind103, level_99 } from './script.ts';

const wall = mix(
  750,
  1624,
  [room({ w: 750, h: 1624, edge: 1060, wall: '#cfe6f5', paper: 'stripes', floor: 'planks' }), 375, 812],
  [picture(e('tulip')), 80, 800, 110, -3],
  stand(plant(), 680, 1140, 170),
  stand(e('cat'), 74, 1120, 130),
  rect(0, 0, 750, 1624, 'rgba(255,255,255,0.3)'),
);

// ---- The window stands where the character stood, and its pane is the character's lower half.
const SIZE = 440;
const [W, H] = [300, 196] as const;
const PANE = [0, -82] as const;
const hills = path(`M0 ${H}V150Q60 96 130 140Q200 90 ${W} 146V${H}z`, '#8a5a83');
const dusk = art(W, H, rect(0, 0, W, H, '#ffb46b') + rect(0, 70, W, H, '#ff8f6b', 0, { opacity: 0.6 }) + hills);
const sun = mix(130, 130, oval(65, 65, 62, 62, C.yellow), [word('夕', { color: C.red, size: 84 }), 65, 66]);
const night = art(
  W,
  H,
  rect(0, 0, W, H, '#3d3673') +
    nightSky(W, H, 'none') +
    path(`M0 ${H}V150Q60 96 130 140Q200 90 ${W} 146V${H}z`, '#2a2450'),
);
const cloth = art(
  W / 2,
  H,
  rect(0, 0, W / 2, H, C.rose) +
    line(
      many(4, (i) => `M${20 + i * 36} 0V${H}`),
      dark(0.14),
      10,
    ) +
    line(
      many(4, (i) => `M${36 + i * 36} 0V${H}`),
      light(0.25),
      6,
    ),
);
const frame = art(
  W + 40,
  H + 40,
  `<rect x="12" y="12" width="${W + 16}" height="${H + 16}" rx="14" fill="none" stroke="${C.oak}" stroke-width="24"/>`,
);

/** Half of the night, which is seen through a gap that closes towards the middle, and the way in which the curtain goes. */
const half = (name: string, side: -1 | 1) => {
  const anchor = [side < 0 ? 1 : 0, 0.5] as const;
  return node(name, { size: [W / 2, H], anchor, hidden: true, is: [use(Mask)] }, [
    pic('夜', night, 0, 0, W, { look: 'bare' }),
    pic('拉', arrow(C.yellow), side * 76, 30, 84, { flip: side > 0 }),
  ]);
};
const curtain = (name: string, side: -1 | 1) =>
  pic(name, cloth, (side * W) / 2, 0, W / 2, { look: 'bare', anchor: [side < 0 ? 1 : 0, 0.5], hidden: true });

export default bundle({
  prefabs: {
    'prefab/level': strokeLevel(level_99, 103, {
      place: wall,
      finds,
      wins: 10,
      textMap: { 窗: 6 },
      characters: {
        百: { at: [-170, 344], size: 300 },
        叶: { at: [170, 344], size: 300 },
        窗: { at: [0, -48], size: SIZE },
        帘: { at: [0, -48], size: SIZE, color: C.wine, hidden: true },
      },
      before: [
        node('aniNode', { at: [0, -48], size: [SIZE, SIZE], hidden: true }, [
          pic('穴', written('窗', C.oak, [2, 3, 4, 5]), 0, 0, SIZE),
          node('窗格', { at: PANE, size: [W, H], is: [use(Mask)] }, [
            pic('黄昏', dusk, 0, 0, W, { look: 'bare' }),
            pic('xiTextNode', written('窗', C.red, [9, 10, 11]), -PANE[0], -PANE[1], SIZE, { look: 'rim' }),
            node('xiMaskNode', { size: [W, H], hidden: true }, [
              pic('夕', sun, 0, 26, 130, { look: 'bare' }),
              pic('山', art(W, H, hills), 0, 0, W, { look: 'bare' }),
            ]),
            half('leftMask', -1),
            half('rightMask', 1),
            curtain('leftMoveNode', -1),
            curtain('rightMoveNode', 1),
          ]),
          pic('窗框', frame, ...PANE, W + 40),
          pic('topNode', written('窗', C.red, [1]), 0, 0, SIZE, { look: 'rim' }, [
            pic('拉', arrow(C.yellow), 110, -70, 100, { turn: 90 }),
          ]),
        ]),
      ],
      twists: [
        use(LevelBind103, {
          textListContent: ref('textListContent'),
          aniNode: ref('aniNode'),
          topNode: ref('topNode'),
          xiTextNode: ref('xiTextNode'),
          xiMaskNode: ref('xiMaskNode'),
          leftMask: ref('leftMask'),
          rightMask: ref('rightMask'),
          leftMoveNode: ref('leftMoveNode'),
          rightMoveNode: ref('rightMoveNode'),
        }),
      ],
    }),
  },
  sounds: ['开锁', '虫鸣', '窗帘'],
  cover: photo('#ffb46b', [written('窗'), 150, 130, 210]),
  answer: answerPage(finds),
});
