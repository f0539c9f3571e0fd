/*
 * Puts together the level where a few questions lead to a prophecy. The question data drives both
 * the play and the spoken lines, the cover waits for a tap, and the ending holds the nodes that
 * Level_47 reveals one after another in divine. Much of it is joined by name: divine looks up
 * children of the ending by their names, and the picture answers find their drawings by the answer
 * text.
 */
import { C, card, couplet, emoji as e, photo, tape } from '#art/kit/index.ts';
import { bundle, node, pic, ref, spoken, text, use } from '#art/prefab/index.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { commentator, person, tapHere } from '#script/view/base/prefab.ts';
import { balloon } from '#script/view/kinds/QuestWalk/drawings.ts';
import { answerPictures, divined, questLevel, verdictButtons } from '#script/view/kinds/QuestWalk/prefab.ts';
import { quests, spell } from './data.ts';
import { cloth, fish, halfGod, knots, outer, thread, underpass } from './drawings.ts';
import { Level_47 } from './script.ts';

const he = person('半仙', halfGod, -40, -272, { size: 1.46, moods: { 算: {} } });
/**
 * The same teller is handed to questLevel as an option and also placed in the scene list, so both
 * refer to one definition.
 */
const teller = commentator(he, {}, { unwritten: true });

/**
 * The ending's texts start hidden because divine fades them in, and taiJiNode stays hidden until
 * spin makes it active. The order of its three children matters: spin turns them by position, 360
 * degrees for outer, -720 for knots and 1440 for fish. Each key in pictures must equal an entry of
 * imgAnswers in the data. The spoken lines include far and there but not near, since divine shows
 * near without saying it.
 */
export default bundle({
  prefabs: {
    'prefab/level': questLevel(Level_47, {
      quests,
      teller,
      quest: 422,
      answers: -320,
      cards: { words: [216, 150], picture: [204, 236] },
      values: { taiJiNode: ref('taiJiNode') },
      scene: [
        pic('天桥', underpass, 0, 200, undefined, { look: 'bare', density: 1 }),
        pic('左联', couplet('不准不要钱'), -300, 120, 96),
        pic('右联', couplet('准了加点钱'), 300, 120, 96),
        teller,
        pic('桌', cloth, 0, -435, undefined, { look: 'bare', density: 1 }),
        pic('乌龟', e('turtle'), 196, -70, 116),
        pic('铜钱', e('coin'), -196, -78, 84),
        pic('泡', balloon(-43), 0, 404, 690),
      ],
      cover: [
        node('帖子', { size: [750, 1334], components: [use(SafeWidget, { bottom: 0 })] }, [
          text('留步', '施主留步！你的红线露出来了！', 0, 422, { size: 42, font: 'text', fit: [610, 120] }),
          pic('帖', card(), 0, -372, undefined, { size: [640, 564], look: 'paper' }),
          pic('胶带', tape(C.rose, 190, 52), 0, -92, 190, { look: 'paper' }),
          pic('线', thread, 0, -210, 520, { look: 'bare' }),
          text('话', '你的红线\n拴在哪儿？', 0, -360, { font: 'brush', size: 92, color: C.wine, lineHeight: 104 }),
          text('点', '点一下，让半仙算算', 0, -530, { size: 44 }),
          tapHere(250, -580, 110),
        ]),
      ],
      ending: [
        text('这一头', spell.near, 0, 448, { size: 42, font: 'text' }, { hidden: true }),
        text('那一头', spell.far, 0, 390, { size: 42, font: 'text' }, { hidden: true }),
        node('法坛', {}, [
          pic('席', card(60, 60, C.paper), 0, -388, undefined, { size: [716, 540] }),
          pic('红线', thread, 0, -250, 690, { look: 'bare' }),
          node('taiJiNode', { at: [0, -246], hidden: true }, [
            pic('八卦', outer, 0, 0, 236),
            pic('结', knots, 0, 0, 236, { look: 'bare' }),
            pic('鱼', fish, 0, 0, 236, { look: 'bare' }),
          ]),
        ]),
        text('有缘人', spell.there, 0, -398, { size: 40, font: 'text' }, { hidden: true }),
        text('cityLabel', '手机屏幕前', 0, -474, { size: 76, color: C.red, fit: [660, 100] }, { hidden: true }),
        verdictButtons(-584, '大师，真准！', '骗子，退钱！'),
      ],
    }),
  },
  pictures: answerPictures({
    床: e('bed'),
    手机: e('mobile-phone'),
    猫: e('cat'),
    吃草: e('herb'),
    吃火锅: e('pot-of-food'),
    手指: e('backhand-index-pointing-up-light'),
    钱包: e('purse'),
    奶茶: e('bubble-tea'),
  }),
  sounds: ['齿轮'],
  lines: spoken('scholar', [...quests.map(({ quest }) => quest), spell.far, spell.there]),
  texts: divined,
  cover: photo(C.pink, [halfGod, 150, 190, 230], [e('red-heart'), 240, 70, 60]),
});
