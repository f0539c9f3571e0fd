/** The last scene: under the bed, behind the curtain, and at last in the wardrobe. */
import { call, type Node } from '#engine';
import { pulses, showOnly } from '#script/view/base/moves.ts';
import type { Level_259 } from './script.ts';

const PLAIN = ['奇怪的孩子们', '诡异的玩偶', '一只鞋', '地上的人影', '床上的行李箱', '打开的柜子'];

/**
 * Attaches the handlers; the rest opens up as a chain. Finding 奇怪的孩子们 lets the dog be carried, the
 * dog once found sets the wardrobe shaking and frees the key, and the key opens the wardrobe.
 */
export function furnishBedroom(flat: Level_259): void {
  for (const clue of PLAIN) flat.button(clue, (thing) => flat.OnAnswer(thing));
  flat.ignoreTaps('旺财炸毛', '拖狗子点', '衣柜钥匙');
  flat.button('锁住的衣柜', () => flat.tell('锁住的衣柜'), true);
  flat.button('分手信', (letter) => flat.study(letter, '分手信', { to: 0.5 }));
  underBed(flat);
  atWindow(flat);
  flat.part('奇怪的孩子们').once('found', () => sendDog(flat));
}

/**
 * The dog's look is the state: once he bristles, the children have left the bed.
 */
const bristles = (flat: Level_259): boolean => flat.part('旺财炸毛').child('炸毛').active;

function underBed(flat: Level_259): void {
  let looked = false;
  flat.button('看床底', () => {
    // Read once per look, so the drawing chosen now and the clue shown 0.2 s later agree.
    const moved = bristles(flat);
    showOnly(flat.part('床底界面'), Number(moved));
    flat.scheduleOnce(() => {
      flat.lookAt(true, '床底界面', moved ? '诡异的玩偶' : '奇怪的孩子们');
      if (!looked) flat.PlaySound_Other('诡异物品');
      looked = true;
    }, 0.2);
  });
  // Names both clues, since either may be the one on show.
  flat.button('床底界面', () => flat.lookAt(false, '床底界面', '奇怪的孩子们', '诡异的玩偶'));
}

function atWindow(flat: Level_259): void {
  flat.button('点击窗户', (window) => {
    // The first tap opens the window and reveals the shoe; later taps look outside.
    if (window.child('关').active) {
      showOnly(window, 1);
      flat.scheduleOnce(() => flat.reveal(true, '一只鞋'), 0.2);
      return;
    }
    flat.scheduleOnce(() => flat.lookAt(true, '窗外UI', '地上的人影'), 0); // once the picture has judged this tap
    if (!flat.part('地上的人影').child('Circle').active) flat.PlaySound_Other('诡异转场2');
  });
  flat.button('窗外UI', () => flat.lookAt(false, '窗外UI', '地上的人影'));
}

/** The dog is carried to the bed, and then will not be moved: a touch finds it. */
function sendDog(flat: Level_259): void {
  const [dog, spot] = [flat.part('旺财炸毛'), flat.part('拖狗子点')];
  const bristle = (): void => {
    dog.setPosition(spot.x, spot.y);
    dog.child('趴着').active = false;
    dog.child('炸毛').active = true;
    flat.part('看床底').child('眼睛').active = false; // they have gone
    flat.PlaySound_Other('狗叫');
    // This prop has no drop target, so letting go of him ends in missed, which disables it first
    // and thus counts him once.
    const prop = flat.prop(dog, {
      missed: () => {
        prop.disable();
        flat.OnAnswer(dog);
        flat.scheduleOnce(() => {
          cryForHelp(flat, flat.part('锁住的衣柜'));
          freeKey(flat);
        }, 2.5);
      },
    });
  };
  flat.carry('旺财炸毛', { drop: { on: spot, again: true, do: bristle } });
}

function cryForHelp(flat: Level_259, wardrobe: Node): void {
  const shaking = wardrobe.child('柜身').child('晃动');
  const bang = (...more: string[]) =>
    call(() => {
      for (const sound of [...more, '敲门声', '柜子晃动']) flat.PlaySound_Other(sound);
    });
  const still = call(() => void (shaking.active = false));
  shaking.active = true;
  // The steps run one after another: knocks, a shake, the cry for help with more knocks, another
  // shake, then stillness.
  wardrobe.run(bang(), pulses(), bang('救救我'), pulses(), still);
}

function freeKey(flat: Level_259): void {
  const [key, wardrobe] = [flat.part('衣柜钥匙'), flat.part('打开的柜子')];
  const readVerdict = (): void => {
    // The open wardrobe is also a plain clue, so a touch may have found it during the 1 s wait;
    // the verdict is then not brought up again.
    if (!wardrobe.child('Circle').active) flat.study(wardrobe, '判决书');
  };
  const unlock = (): void => {
    // The key and the locked wardrobe go together, and the open one takes over below.
    flat.reveal(false, '衣柜钥匙', '锁住的衣柜');
    flat.PlaySound('开门');
    wardrobe.active = true;
    flat.scheduleOnce(readVerdict, 1);
  };
  flat.carry('衣柜钥匙', {
    pressed: () => showOnly(key, 1),
    missed: () => showOnly(key, 0),
    drop: { on: flat.part('锁住的衣柜'), do: unlock },
  });
}
