import { C, button as pill, word } from '#art/kit/index.ts';
import {
  type Art,
  button,
  click,
  jsonFile,
  limitSeconds,
  type NodeSpec,
  node,
  pic,
  ref,
  spoken,
  text,
  use,
  type Values,
} from '#art/prefab/index.ts';
import type { Voice } from '#art/sound/index.ts';
import { Label, Mask } from '#engine';
import { UIScrollSelectY } from '#script/common/component/UIScrollSelectY.ts';
import { background, levelRoot } from '#script/view/base/prefab.ts';
import { drum, HALF, HIGH, WHOLE } from './drawings.ts';
import { BELOW, type Level_70 } from './Level_70.ts';
import { DRAMA, type Phrases, phraseFile, WINS } from './PhraseWheelData.ts';

/** From one word of a wheel to the next. */
const SPACING = 80;
/** What of a wheel takes the finger: its arrows too. */
const REACH = [210, 3 * SPACING] as const;
/** The middles of the comic's rows and columns, and the height of the wheels. */
const [UPPER, LOWER, SIDE, WHEELS] = [338, -10, 182, -350];

interface Comic {
  phrases: Phrases;
  /** The whole screen, with whatever holds the wheels. */
  place: Art;
  /** Four, or two and a wide one. The last but one has the empty balloon, the last shows what should come of it. */
  pictures: readonly Art[];
  /** What slides over the last picture: with an empty balloon for a reply, for the win, and for the remark on the drama. */
  cards: { reply: Art; won: Art; drama?: Art };
  /** Marks the chosen words, and the button that says them. */
  colors: readonly [band: string, button: string];
  values: Pick<Values<Level_70>, 'verdictX' | 'verdictY'>;
}

/** The prefab of a comic whose missing line is put together on wheels. */
export function wheelLevel(type: new () => Level_70, comic: Comic): NodeSpec {
  const { pictures, cards, colors } = comic;
  const wide = pictures.length === 3;
  const placeOf = (i: number): [number, number] => [wide && i === 2 ? 0 : i % 2 ? SIDE : -SIDE, i < 2 ? UPPER : LOWER];
  const [x, y] = placeOf(pictures.length - 2);
  const values: Values<Level_70> = {
    levelData: jsonFile('json/levelData', phraseFile(comic.phrases)),
    labelFather: [0, 1, 2].map((i) => ref(`wheel${i}/content`)),
    itemBase: ref('itemBase'),
    saoHuaNode: ref('saoHuaNode'),
    saoHuaLabel: ref('saoHuaLabel', Label),
    selfSaoHuaLabel: ref('selfSaoHuaLabel', Label),
    saoHuaBtn: ref('saoHuaBtn'),
    ...comic.values,
  };
  const wheel = (i: number): NodeSpec[] => {
    const turns = use(UIScrollSelectY, {
      content: ref('./content'),
      deltaY: SPACING,
      minScale: 0.7,
      scrollSpeed: 500,
      selectEvents: [click(ref('level'), type, 'ShowLabelCheck', `${i}`)],
    });
    const at = [(i - 1) * 222, WHEELS] as const;
    return [
      pic(`滚筒${i}`, drum(colors[0]), ...at, undefined, { look: 'bare' }),
      node(`wheel${i}`, { at, size: REACH, hidden: true, components: [use(Mask), turns] }, [
        node('content', { size: REACH }),
      ]),
    ];
  };
  const bare = { look: 'bare', density: 1.5 } as const;
  const hidden = { ...bare, hidden: true };
  return levelRoot(
    [use(type, values)],
    [
      background('底图', comic.place, 750),
      pictures.map((picture, i) => pic(`图${i + 1}`, picture, ...placeOf(i), undefined, bare)),
      node('台词', { at: [x, y + 109] }, [
        pic('selfSaoHuaNode', word('？？？', { color: C.red, size: 66, weight: 3 }), 0, 0, undefined, bare),
        text('selfSaoHuaLabel', '', 0, 0, { size: 36, font: 'text', color: C.red, fit: [296, 80] }),
      ]),
      node('卡槽', { at: placeOf(pictures.length - 1), size: [wide ? WHOLE : HALF, HIGH], components: [use(Mask)] }, [
        pic('saoHuaNode', cards.reply, 0, BELOW, undefined, bare, [
          text('saoHuaLabel', '', 0, 109, { size: 30, font: 'text', fit: [296, 82] }),
          cards.drama && pic(DRAMA.picture, cards.drama, 0, 0, undefined, hidden),
          pic('trueNode', cards.won, 0, 0, undefined, hidden),
        ]),
      ]),
      [0, 1, 2].flatMap(wheel),
      button('saoHuaBtn', pill(colors[1], 340, 104), 0, -578, 340, { label: '就这么说', labelLook: { size: 50 } }),
      text('itemBase', '', 0, 0, { size: 48, font: 'text' }, { hidden: true }),
    ],
  );
}

/** The `lines` of the bundle: every reply in the listener's voice. */
export function replyLines({ replies, other }: Phrases, voice: Voice) {
  const all = [...Object.values(replies), ...other].filter((line) => line !== WINS);
  return limitSeconds(spoken(voice, all), Object.fromEntries(all.map((line) => [line, 2.5])));
}
