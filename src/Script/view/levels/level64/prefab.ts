/*
 * Assembles the dodging game: the booth, the field with the player's tile, a hidden pattern for
 * the pursuers and the panel with the questions. The component finds its nodes by name, so the
 * names in the tree are as binding as code. The order of the tree matters too, since later nodes
 * lie over earlier ones. Pictures and characters that are chosen only during play are listed at
 * the end, because no node here shows them.
 */
import { C, card, emoji as e, panel, photo, button as pill } from '#art/kit/index.ts';
import { bundle, node, pic, ref, spoken, text, use } from '#art/prefab/index.ts';
import { Label, Mask, Sprite } from '#engine';
import { fill } from '#script/control/widgets/parts/prefab.ts';
import { commentator, commented, levelRoot, livesCounter } from '#script/view/base/prefab.ts';
import { answerPictures, askersLines, counted, questValues, questView } from '#script/view/kinds/QuestWalk/prefab.ts';
import { quests, stages } from './data.ts';
import { acts, answerPage, booth, generals, heroPlate, plate, SCREEN } from './drawings.ts';
import { LevelItem_64 } from './LevelItem_64.ts';
import { Level_64 } from './script.ts';

/**
 * The booth is 1900 high, so its middle is 950, while the middle of its screen is 1000. The booth
 * is therefore placed at MIDDLE + 50, which is 0, and its screen falls on MIDDLE.
 */
const MIDDLE = -50;
/** Only the middle of the hero can be hit: the whole tile would not get through between twenty-five sons. */
const CORE = 10;
/** Nobody's middle goes further, so that a tile at the edge of the screen is whole. */
const FIELD = [SCREEN[0] - 24, SCREEN[1] - 24] as const;
/**
 * Goes to both questValues and questView, so the level's numbers match the nodes that are built.
 */
const look = {
  quest: 246,
  answers: -126,
  progress: [262, 400],
  cards: { art: card(120, 120, C.butter), words: [280, 130], picture: [260, 230] },
} as const;
/**
 * An empty node without a picture; the same object has to be passed to the level and placed in the
 * tree.
 */
const teller = commentator(node('说书人'), {}, { unwritten: true });

/**
 * The names from view1 to scenery are those of nodes in the tree below; rename both together.
 */
const level = use(Level_64, {
  ...questValues({ data: quests }, look),
  ...commented(teller),
  view1: ref('view1'),
  gameOpenLabel: ref('gameOpenLabel', Label),
  playerNode: ref('playerNode'),
  playerLabel: ref('playerLabel', Label),
  touchNode: ref('touchNode'),
  ziItem: ref('ziItem'),
  ziFather: ref('ziFather'),
  scenery: ref('scenery'),
  failLabel: ref('failLabel', Label),
});

/**
 * The mask cuts off riders, who start at 500 from the middle, until they reach the screen.
 * ziFather sets the bounds: 676 / 2 - 20 is 318, and half a hero's tile of 62 more makes 349, just
 * inside the screen's 350. The first three children of ziItem must keep their order for dress.
 * view1 follows touchNode, so the answer cards lie above the layer that covers the whole screen.
 * The generals are listed twice, as 2/ names for the field and by full name for question 4.
 */
export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [level],
      [
        pic('戏台', booth, 0, MIDDLE + 50, undefined, { look: 'bare', density: 1 }),
        node(
          'scenery',
          { at: [0, MIDDLE] },
          acts.map((act, i) => pic(`第${i + 1}回`, act, 0, 0, undefined, { look: 'bare', density: 0.8 })),
        ),
        pic('更牌', pill(C.navy, 300, 72), 0, 402, 300, {}, [
          text('gameOpenLabel', '', 0, 3, { size: 42, color: C.yellow }),
        ]),
        text('玩法', '拖动躲开，边跑边看！', 0, -526, { size: 36, font: 'text', color: C.butter }),
        node('幕布', { at: [0, MIDDLE], size: SCREEN, components: [use(Mask)] }, [
          node('ziFather', { size: FIELD }, [
            node('playerNode', { size: [CORE, CORE] }, [
              pic('令牌', heroPlate, 0, 0, 62),
              text('playerLabel', '', 0, 0, { size: 42, font: 'text', bold: true }),
            ]),
          ]),
        ]),
        node('ziItem', { hidden: true, components: [use(LevelItem_64, { ziLabel: ref('./ziLabel', Label) })] }, [
          node('骑将', { hidden: true, components: [use(Sprite)] }),
          pic('火苗', e('fire'), 0, 14, 78, { look: 'bare' }),
          pic('牌', plate, 0, 0, 56, { look: 'bare', color: C.navy }),
          text('ziLabel', '', 0, 0, { size: 36, font: 'text', bold: true, color: C.white }),
        ]),
        node('touchNode', { size: [750, 1334], components: [fill()] }),
        node('view1', { scale: 0 }, [
          pic('考题', panel(200, 200, C.paper, C.wine), 0, -56, undefined, { size: [746, 846] }),
          ...questView(look),
        ]),
        ...livesCounter(-260),
        teller,
      ],
    ),
  },
  pictures: {
    ...answerPictures(Object.fromEntries(Object.entries(generals).map(([name, art]) => [`2/${name}`, art])), 120),
    ...answerPictures({ 周瑜: generals.周, 吕蒙: generals.蒙, 黄盖: generals.黄, 孙权: generals.权 }, 160),
  },
  lines: spoken('grandpa', askersLines(quests)),
  texts: {
    title: '再坚持:0123456789S',
    text: [...counted.text, '火', ...stages.map(({ hero, foes }) => hero + foes)],
  },
  cover: photo(C.butter, [e('monkey'), 110, 150, 150], [e('fire'), 230, 180, 90], [e('fire'), 220, 80, 60]),
  answer: answerPage,
});
