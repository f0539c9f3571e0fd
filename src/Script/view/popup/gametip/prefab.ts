import { type Art, C, card, emoji, tape, word } from '#art/kit/index.ts';
import { type Child, click, type NodeSpec, node, pic, ANSWER_ROOM as ROOM, ref, text, use } from '#art/prefab/index.ts';
import { Layout, Mask, ScrollView, Sprite } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { closeButton, popup, sheet, wide } from '#script/control/widgets/parts/prefab.ts';
import { AutoLoadGameTis } from './AutoLoadGameTis.ts';
import { gametip } from './gametip.ts';

const root = ref('gametip');

/** A part of the page with its name on a piece of tape. */
const section = (
  name: string,
  y: number,
  height: number,
  color: string,
  sign: Art,
  children: readonly Child[],
): NodeSpec =>
  pic(name, card(), 0, y, undefined, { size: [600, height], look: 'paper' }, [
    pic('签', tape(color, 170, 54, 'dots'), -190, height / 2, 170, { turn: -4, look: 'paper' }, [
      text('字', name, 0, 3, { size: 36, color: C.white }),
    ]),
    pic('图', sign, 170, height / 2 + 4, 92, { components: [use(Wobble, { turn: 7 })] }),
    ...children,
  ]);

/** A window onto a picture that is larger. */
const scrolling = (name: string, image: string, way: 'vertical' | 'horizontal'): NodeSpec =>
  node(
    name,
    {
      at: [0, -28],
      size: ROOM,
      hidden: true,
      components: [
        use(Mask, { shape: 'rect' }),
        use(ScrollView, { content: ref(image), vertical: way === 'vertical', horizontal: way === 'horizontal' }),
      ],
    },
    [
      node(image, {
        size: ROOM,
        anchor: [way === 'horizontal' ? 0 : 0.5, way === 'vertical' ? 1 : 0.5],
        at: [way === 'horizontal' ? -ROOM[0] / 2 : 0, way === 'vertical' ? ROOM[1] / 2 : 0],
        components: [use(Sprite, { sizeMode: 'custom' })],
      }),
    ],
  );

/** Level 250 has no answer picture: the popup tells it in words. */
const SPENDING = [
  '1. 楼上六家店，各点一次',
  '2. 再点球队、跑车和塑料袋',
  '3. 把钱堆拖到男主角身上',
  '4. 十格满了，点“交账”',
  '夕阳红产业只投一次就好！',
].join('\n');

export default popup(
  'gametip',
  use(gametip, {
    playtip: ref('playtip'), tipimg: ref('tipimg'), tipSprite: ref('tipSprite', Sprite),
    playanswer: ref('playanswer'), answerimg: ref('answerimg'), answerok: ref('answerok'), answerImage: ref('answerImage'),
    comingLabel: ref('comingLabel'),
    curLevelTis: ref('curLevelTis', Sprite), scrollNode: ref('scrollNode'), scrollImg: ref('scrollImg', Sprite),
    scrollNode_Row: ref('scrollNode_Row'), scrollImg_Row: ref('scrollImg_Row', Sprite),
    curLevelViewTis: ref('curLevelViewTis', AutoLoadGameTis),
  }), // biome-ignore format: a table
  [
    sheet('纸', 670, 1010, { y: -30 }),
    pic('标题', word('小抄', { color: C.violet, size: 120 }), 0, 480, 240, { turn: -3 }),
    section('提示', 280, 250, C.orange, emoji('light-bulb'), [
      node('playtip', {}, [
        wide('看提示', '免费看提示', 0, -6, 440, click(root, gametip, 'showTip'), { color: C.orange, sign: 'hint' }),
      ]),
      text('tipimg', '', 0, -4, { size: 38, font: 'text', fit: [540, 180] }, { hidden: true }),
      node('tipSprite', {
        at: [0, -6],
        size: [540, 200],
        hidden: true,
        components: [use(Sprite, { sizeMode: 'custom' })],
      }),
    ]),
    section('答案', -190, 620, C.jade, emoji('key'), [
      node('playanswer', {}, [
        pic('信封', emoji('envelope'), 0, 96, 250, { components: [use(Wobble, { turn: 3 })] }, [
          pic('answerImage', emoji('locked'), 0, -36, 110),
          pic('answerok', emoji('sparkling-heart'), 0, -36, 100, { hidden: true }),
        ]),
        wide('看答案', '看答案', 0, -140, 380, click(root, gametip, 'showAnswer'), { color: C.jade, sign: 'video' }),
      ]),
      text('answerimg', '', 0, 250, { size: 32, font: 'text' }, { hidden: true }),
      text('comingLabel', '图片正在赶来……', 0, -28, { size: 40, font: 'text' }, { hidden: true }),
      node('curLevelTis', {
        at: [0, -28],
        size: ROOM,
        hidden: true,
        components: [use(Sprite, { sizeMode: 'custom' })],
      }),
      scrolling('scrollNode', 'scrollImg', 'vertical'),
      scrolling('scrollNode_Row', 'scrollImg_Row', 'horizontal'),
      node('curLevelViewTis', { at: [0, -28], size: ROOM, hidden: true, components: [use(AutoLoadGameTis)] }, [
        node(
          'tisNode',
          {
            size: ROOM,
            components: [
              use(Mask, { shape: 'rect' }),
              use(ScrollView, { content: ref('content'), horizontal: true, vertical: false }),
            ],
          },
          [
            node('view', { size: ROOM }, [
              node('content', {
                at: [-ROOM[0] / 2, 0],
                anchor: [0, 0.5],
                size: [600, 600],
                scale: ROOM[1] / 600,
                components: [use(Layout, { kind: 'row', gapX: 20, fit: true })],
              }),
            ]),
          ],
        ),
      ]),
    ]),
    text('level250Tis', SPENDING, 0, -210, { size: 38, font: 'text', lineHeight: 72 }, { hidden: true }),
    closeButton(300, 448, click(root, gametip, 'onClose')),
  ],
);
