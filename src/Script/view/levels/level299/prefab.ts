/*
 * Builds the wedding level's bundle: a garden scene, a hidden corridor scene, clue boxes above
 * them, readable pages and a closing card. What the player sees and what takes the tap are mostly
 * separate nodes: pictures come first, and empty areas made by token lie over them. The light
 * between the doors is both at once, so it carries the answer's name itself. Names join the parts:
 * a token's key leads to its caption and its card picture, and the four tokens that have a page
 * end in TX.
 */
import { type Art, C, photo } from '#art/kit/index.ts';
import {
  bundle,
  drawn,
  limitSeconds,
  type NodeSpec,
  node,
  overlay,
  pic,
  ref,
  spoken,
  states,
  text,
} from '#art/prefab/index.ts';
import { background, strip } from '#script/view/base/prefab.ts';
import { clueBox } from '#script/view/kinds/StoryScene/clues/prefab.ts';
import { cameraStates, storyLevel } from '#script/view/kinds/StoryScene/prefab.ts';
import { answerMsg, OPENING, type Token } from './data.ts';
import {
  atRest, bestMen, bride, child, comrades, doctor, doors, familyPhoto, garden, gift, groom, gurney, helmet, jacket, lock, lunch,
  mobile, movieCamera, pages, parents, proposal, ring, seam, supper, vows, ward, wife,
} from './drawings.ts'; // biome-ignore format: a list
import { Level_299 } from './script.ts';

/**
 * Shared by both places, so the garden and the corridor come out equally sharp.
 */
const backdrop = { density: 0.6 } as const;
const paper = { look: 'paper' } as const;
/**
 * Same look as the visible things, for those that join a scene later.
 */
const later = { ...paper, hidden: true };
/**
 * A function, so that the three places that need a black screen each get a node of their own.
 * Unlike the closing card's overlay, it does not ask to start visible.
 */
const black = () => overlay('bg', '#000000');
/** Where a token is tapped. */
const token = (name: string, x: number, y: number, w: number, h = w, hidden = false): NodeSpec =>
  node(`答案${name}`, { at: [x, y], size: [w, h], hidden });
/**
 * One line of the closing card, centred and hidden at first. The lines share a single name, so
 * they can be told apart by their order in the parent and not by name.
 */
const words = (line: string, y: number, color: string = C.white): NodeSpec =>
  text('字', line, 0, y, { size: 52, color }, { hidden: true });

/**
 * Typed by Token, so a token added to answerMsg without a drawing here fails to compile. Rings and
 * locks appear twice under different keys because each scene has its own.
 */
const cards: Record<Token, Art> = {
  钻戒1: ring,
  父母: parents,
  兄弟1: bestMen[0],
  兄弟2: bestMen[1],
  同心锁1: lock,
  誓词: vows,
  摄影机: movieCamera,
  钻戒2: ring,
  爱的结晶: child,
  爱的牵挂: familyPhoto,
  爱的记录: mobile,
  爱的便当: lunch,
  爱的期望: doors,
  爱的礼物: gift,
  同心锁2: lock,
};
/**
 * The 6 fits the garden, whose seven tokens carry six different names since both brothers share
 * one; the 8 fits the corridor's eight tokens. The cast names the two nodes taken from the list,
 * the box and the item.
 */
const [firstBox, item] = clueBox(6, 84) as [NodeSpec, NodeSpec];
/**
 * Takes the box alone, so the tree holds one item node for both. Both boxes are renamed when they
 * are placed below, to let prop1 and prop2 be looked up separately.
 */
const [secondBox] = clueBox(8, 84, { hidden: true }) as [NodeSpec];

/**
 * Inside heimu a second figure stands over the black, and in the corridor it has the place and
 * width of the wife in the scene, so she stays put while all around her goes dark. Card pictures
 * are fitted into a square of 70: a wide drawing gets the full width, while a tall one is narrowed
 * until its height is 70. The vows, 260 by 440, come out about 41 wide.
 */
export default bundle({
  prefabs: {
    'prefab/level': storyLevel(Level_299, {
      captionAt: { top: 160 },
      scene: [
        node('scene1', {}, [
          background('花园', garden, undefined, backdrop),
          pic('同心锁', lock, 0, 710, 190, paper),
          pic('新郎', groom, -190, 210, 460, paper),
          pic('兄弟1', bestMen[0], -560, -80, 400, paper),
          pic('兄弟2', bestMen[1], 570, -80, 400, paper),
          pic('誓词', vows, 250, -480, 250, paper),
          pic('父母', parents, -450, -700, 620, paper),
          pic('摄影机', movieCamera, 560, -680, 300, paper),
          pic('钻戒', ring, 0, 140, 130),
          node('heimu', {}, [black(), pic('nvren', bride, 190, 210, 460, paper)]),
          token('钻戒1', 0, 120, 190),
          token('父母', -450, -720, 500, 520),
          token('兄弟1', -560, -100, 300, 540),
          token('兄弟2', 570, -100, 300, 540),
          token('同心锁1', 0, 710, 220, 240),
          token('誓词TX', 250, -460, 250, 400),
          token('摄影机', 560, -660, 300, 500),
        ]),
        node('scene2', { hidden: true }, [
          background('走廊', ward, undefined, backdrop),
          states('点击摄像头', cameraStates, 600, 790, 240, { hidden: true }),
          pic('兄弟1', comrades[0], -520, 210, 460, paper),
          pic('兄弟2', comrades[1], 540, 200, 460, paper),
          pic('头盔', helmet, -530, 70, 220, paper),
          pic('照片', familyPhoto, -410, 40, 170, { ...paper, turn: 14 }),
          pic('消防服', jacket, 540, 60, 280, paper),
          pic('便当', lunch, -470, -790, 220, paper),
          pic('手机', mobile, 480, -850, 110, { ...paper, turn: 20 }),
          pic('小孩', child, -170, -440, 380, paper),
          pic('妻子', wife, 190, -330, 460, paper),
          node('heimu', { hidden: true }, [black(), pic('nvren', wife, 190, -330, 460, later)]),
          pic('戒指', ring, 190, -440, 90, { look: 'rim' }),
          pic('医生', doctor, -480, 260, 440, later),
          pic('车轮', gurney, -330, -400, 800, later),
          node('男人', { hidden: true }, [
            black(),
            pic('nanren', atRest, -330, -170, 800, paper, [
              pic('轮子', gurney, 0, -230, 800),
              pic('锁', lock, 130, -150, 150, { look: 'rim' }),
            ]),
            pic('qiuhun', proposal, 0, 100, 1300, { look: 'bare', density: 0.6, hidden: true }),
          ]),
          token('钻戒2', 190, -440, 200),
          token('爱的结晶', -170, -450, 280, 440),
          token('爱的牵挂TX', -470, 50, 320, 260),
          token('爱的记录TX', 480, -850, 220, 240),
          token('爱的便当', -470, -790, 260),
          pic('答案爱的期望', seam, 0, 400, undefined, { look: 'bare', density: 0.6 }),
          token('爱的礼物', 540, 60, 300, 260),
          token('同心锁2TX', -200, -320, 230, 230, true),
        ]),
      ],
      above: [{ ...firstBox, name: 'prop1' }, { ...secondBox, name: 'prop2', scale: 0.79 }, item],
      pages: Object.fromEntries(
        Object.entries(pages).map(([name, page]) => [name, pic(name, page, 0, 0, 600, { look: 'bare', density: 1.1 })]),
      ),
      over: [
        node('alertEnd', { hidden: true }, [
          overlay('bg', '#000000', { hidden: false }),
          pic('饭桌', supper, 0, 240, 600, { look: 'bare', density: 1 }),
          node('font', {}, [
            words('他守住了万家灯火', -40),
            words('却没能赶上家里的那顿饭', -130),
            words('致敬每一位逆行者', -270, C.yellow),
          ]),
          text('继续', '点一下继续', 0, -420, { size: 36, color: C.steel }, { hidden: true }),
        ]),
      ],
      values: { prop1: ref('prop1'), prop2: ref('prop2'), item: ref('item'), alertEnd: ref('alertEnd') },
    }),
  },
  pictures: Object.fromEntries(
    Object.entries(cards).map(([name, art]) => [
      `imgw/${name}`,
      drawn(art, 70 * Math.min(1, art.w / art.h), { look: 'bare' }),
    ]),
  ),
  lines: limitSeconds(spoken('narrator', [OPENING, ...Object.values(answerMsg).map(({ sound }) => sound)]), 2),
  sounds: [['bgm1', '结婚bgm'], ['bgm2', '伤心'], ['bgm3', '静思'], '成功', '电流声'],
  cover: photo(C.blush, [groom, 100, 170, 150], [bride, 204, 170, 150]),
  answer: strip(
    ['钻戒 父母 兄弟\n同心锁 誓词 摄影机', ring, parents, bestMen[0], lock, vows, movieCamera],
    ['戒指 孩子 照片 手机\n便当 门缝 礼物', ring, child, familyPhoto, mobile, lunch, doors, gift],
    ['点右上角的摄像头\n再点他手里的同心锁', cameraStates.闪, lock],
  ),
});
