/*
 * Lays out the hall for a game of finding odd things: each piece is given as usual, odd, decoy or
 * answer, with its art, place and size. Ten count, namely nine odd ones and the mouse in the
 * pocket. The pocket is a stack of the mouse, the hidden open flap and the closed pocket, and
 * Level_172 switches these by their names, so a renamed node has to be renamed there too.
 */
import { emoji as e } from '#art/kit/index.ts';
import { answer, bundle, drawn, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { BACK, BELT, FRONT, LOW, MIDDLE, TOP } from './drawings.ts';
import { Level_172 } from './script.ts';

/**
 * Centre of both the mouse and the closed pocket. The mouse is 180 wide and the pocket 190, so it
 * is covered until the pocket opens; the open flap then appears 104 higher, at -674.
 */
const POCKET = [560, -778] as const;

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_172, {
      place: d.hall,
      picture: [
        usual(d.clothes, -528, TOP, 320),
        odd('逃票老王', d.stowaway, -176, TOP, 320),
        usual(d.snacks, 176, TOP, 320),
        odd('重金属', d.guitar, 528, TOP, 320),
        odd('熊心爆胆', d.teddy, -528, MIDDLE, 320),
        usual(d.toiletries, -176, MIDDLE, 320),
        odd('剑身面包', d.baguette, 176, MIDDLE, 320),
        usual(d.office, 528, MIDDLE, 320),
        usual(d.shoes, -528, LOW, 320),
        odd('手枪腿', d.dinner, -176, LOW, 320),
        usual(d.holiday, 176, LOW, 320),
        odd('真蛇皮袋', d.snake, 528, LOW, 320),

        usual(d.tray('handbag'), -190, BELT, 150),
        usual(d.tray('backpack'), -10, BELT, 150),
        decoy(d.officer, 270, BACK - 10, 290),
        odd('爆炸头', d.afro, 555, BACK + 30, 250),

        usual(d.mother, -630, FRONT, 280),
        odd('煤气宝宝', d.pram, -425, FRONT, 260),
        usual(d.student, -205, FRONT, 270),
        odd('人模狗样', d.dog, 10, FRONT, 280, alive({ turn: 1.5 })),
        usual(e('luggage'), 300, FRONT, 150),
        usual(d.commuter, 195, FRONT - 20, 250),
        usual(d.bigMan, 530, -901, 470),
        answer('袋鼠', d.mouse, ...POCKET, 180, { look: 'bare' }),
        pic('开', d.openFlap, POCKET[0], POCKET[1] + 104, 180, { hidden: true, look: 'paper' }),
        node('口袋', { at: POCKET, size: [190, 190] }, [pic('合', d.pocket, 0, 0, 190, { look: 'paper' })]),
        tapArea(530, -590, 200, 150), // his guilty face
        tapArea(-630, -610, 180, 180), // and her wink

        answerStep('点开口袋，再点它', 400, -560),
      ],
    }),
  },
  pictures: { 'img/w袋鼠': drawn(d.pouchling, 85) },
  cover: d.cover,
});
