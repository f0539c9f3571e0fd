/*
 * Sets up the spelling level in the X-ray room, giving each idiom a name tag, a line for the
 * doctor and a film on the answer sheet. The idiom itself is the key that ties these together.
 */
import { bundle, pic } from '#art/prefab/index.ts';
import { avoidOverlap, background, overTitle } from '#script/view/base/prefab.ts';
import { answerSheet, nameTag, spellLevel } from '#script/view/kinds/SpellWords/prefab.ts';
import { rows, words } from './data.ts';
import { counter, cover, doctor, FILMS, lightBox, sign, ward } from './drawings.ts';
import { LinkGame } from './script.ts';

/**
 * Tags follow the light box's grid by index: i = 4 is the middle of the second row and gives (0,
 * 50).
 */
export default bundle({
  prefabs: {
    'prefab/level': spellLevel(LinkGame, {
      rows,
      selfSound: true,
      place: [background('放射科', ward, 750), overTitle('灯牌', sign)],
      scene: [
        background('诊台', counter, 750, { at: [0, -396] }),
        avoidOverlap(pic('医生', doctor, 270, 470, 210), 60),
        pic('灯箱', lightBox, 0, 226, 740, { look: 'bare' }),
      ],
      illustrations: words.map((name, i) => nameTag(name, (i % 3) * 238 - 238, 250 - Math.floor(i / 3) * 200)),
    }),
  },
  lines: {
    胸有成竹: ['grandpa', '胸有成竹！离熊猫远一点！'],
    脑洞大开: ['grandpa', '脑洞大开！下雨记得打伞！'],
    铁石心肠: ['grandpa', '铁石心肠！过不了安检！'],
    软骨头: ['grandpa', '软骨头！起来，别见人就跪！'],
    宰相肚里能撑船: ['grandpa', '宰相肚里能撑船！少喝点水！'],
    飞毛腿: ['grandpa', '飞毛腿！别跑，还没交钱呢！'],
  },
  cover,
  answer: answerSheet(FILMS),
});
