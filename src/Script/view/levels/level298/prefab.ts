/*
 * Builds the telescope level's bundle: the node tree, the spoken lines, the sounds, the cover and
 * the answer strip. The scenes are siblings and scene1 alone starts visible; Level_298 finds nodes
 * by the names given here and switches them on as the story moves, so a renamed node must be
 * renamed in the script too. Backgrounds are kept coarse, while things worth looking at get a
 * higher density. The lens sits above the scenes, and its inverted mask leaves a round hole 730
 * wide in the dark overlay.
 */
import { arrow, C, type Part, photo, ring } from '#art/kit/index.ts';
import { bundle, limitSeconds, node, overlay, pic, ref, spoken, states, text, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { background, strip, tally } from '#script/view/base/prefab.ts';
import { UIJumpText } from '#script/view/base/UIJumpText.ts';
import { cameraStates, storyLevel } from '#script/view/kinds/StoryScene/prefab.ts';
import { CALL, captions, FIGHT, OPENING } from './data.ts';
import {
  camcorder, den, dial, drapes, drawnCurtain, evidence, eyepiece, facade, frontage, furniture, glare, lastLight, pages, phone, rage, rescue, ruin,
  SIZE, showerCurtain, telescope, watcher, windows,
} from './drawings.ts'; // biome-ignore format: a list
import { Level_298 } from './script.ts';

/**
 * Marks a node that waits out of sight until the script shows it. It is passed whole as options,
 * or stands as the last argument of a text.
 */
const later = { hidden: true };
/**
 * Shared by the windows and both curtains, which must look alike because a curtain lies exactly
 * over its window. The facade behind them has a density of just 0.4.
 */
const pane = { look: 'bare', density: 1.5 } as const;
/**
 * Options for things lying about in the room and the flat, with an optional tilt. It has no say in
 * visibility, so parts that start hidden spread it and add the flag themselves.
 */
const lying = (turn = 0) => ({ look: 'paper', turn }) as const;
/** What stands in a place is as sharp as what one looks for there, however coarse the plain place itself. */
const furnished = (things: readonly Part[], density: number) =>
  things.map(([thing, x, y, width, turn]) =>
    pic('物', thing, x - SIZE.w / 2, SIZE.h / 2 - y, width, { look: 'bare', turn, density }),
  );

/**
 * The shower and the fight each need three nodes at one spot: the window picture, an empty 380 by
 * 400 tap area that starts hidden, and a curtain on top. The script pulls the curtain and wakes
 * the tap area, so neither clue can be found early. Lists given to furnished measure from the
 * picture's top left corner with y downwards; a thing at (SIZE.w / 2, SIZE.h / 2) ends up at (0,
 * 0). The answer strip takes the first seven entries of evidence, so the key order there decides
 * what it shows.
 */
export default bundle({
  prefabs: {
    'prefab/level': storyLevel(Level_298, {
      width: 2000,
      scene: [
        node('scene1', {}, [
          background('房间', den, undefined, { density: 0.52 }),
          pic('窗帘关', drapes, 0, 470, 1180, { look: 'bare', density: 0.5 }),
          pic('点击望远镜', telescope, 130, -520, 760, { look: 'paper', density: 0.7, flip: true }),
          states(
            '我',
            { 看: watcher, 吓: watcher.as({ mood: 'terrified', arms: ['head', 'head'] }) },
            -460,
            -490,
            600,
            {
              density: 0.6,
            },
          ),
          pic('点击电话', phone, 820, -440, 280, lying()),
          node('箭头', { at: [130, 0], hidden: true }, [pic('箭', arrow(), 0, 0, 260, { turn: 90 })]),
        ]),
        node('scene2', later, [
          background('对楼', facade, undefined, { density: 0.4 }),
          furnished(frontage, 1.5),
          pic('点击情侣', windows.情侣, 0, 0, 380, pane),
          pic('点击主播', windows.主播, 450, 0, 380, pane),
          pic('点击痴汉', windows.痴汉, -450, -518, 380, pane),
          pic('浴室', windows.洗澡, 450, 518, 380, pane),
          node('点击洗澡', { at: [450, 518], size: [380, 400], hidden: true }),
          pic('洗澡帘子', showerCurtain, 450, 518, 380, pane),
          pic('打架', windows.家暴, -450, 518, 380, pane),
          node('点击家暴', { at: [-450, 518], size: [380, 400], hidden: true }),
          pic('家暴窗帘', drawnCurtain, -450, 518, 380, pane),
        ]),
        node('scene3', later, [
          background('客厅', ruin, undefined, { density: 0.6 }),
          furnished(furniture, 1),
          pic('余晖', lastLight, 0, 150, undefined, { look: 'bare', density: 0.1 }),
          pic('点击电视', evidence.电视, 350, 322, 340, lying(4)),
          pic('点击伤情鉴定书', evidence.伤情鉴定书, -200, 30, 130, lying(-12)),
          pic('点击女人', evidence.女人, 330, -130, 320, lying()),
          pic('点击结婚照', evidence.结婚照, -520, -190, 250, lying(-18)),
          pic('点击离婚协议书', evidence.离婚协议书, -250, -330, 130, lying(8)),
          pic('点击酒瓶', evidence.酒瓶, 0, -320, 230, lying()),
          pic('点击皮带', evidence.皮带, 270, -470, 240, lying()),
          node('点击摄像头', { at: [130, 600], size: [220, 184], hidden: true }, [
            states('灯', cameraStates, 0, 0, 220),
          ]),
          pic('摄像机', camcorder, -280, -60, 240, { ...lying(), hidden: true }),
          pic('点击男人', evidence.男人, 230, -100, 520, { ...lying(), hidden: true }),
        ]),
        node('endtx', later, [
          background('end', rage, 2028, { density: 0.05 }),
          pic('脸', glare, 0, 0, 1560, { look: 'bare', density: 0.5 }),
        ]),
        pic('quan', ring(), 0, 0, undefined, { size: [300, 300], look: 'bare', density: 1.5, hidden: true }),
      ],
      above: [
        node('lens', later, [
          node('筒', { size: [730, 730], components: [use(Mask, { shape: 'ellipse', inverted: true })] }, [
            overlay('暗', '#0c0714', { hidden: false, opacity: 205 }),
          ]),
          pic('镜筒', eyepiece, 0, 0, 800, { look: 'bare', density: 1 }),
          pic('刻度', dial, 0, 0, 740, { look: 'bare', density: 0.8, hidden: true }),
          node('用法', { at: [0, -430] }, [
            text('看', '拖动看别处，点出不对劲的', 0, 0, { size: 34, font: 'text', color: C.white }),
            text('躲', '被发现了！点他的脸躲开', 0, 0, { size: 40, font: 'text', color: C.yellow }, later),
          ]),
        ]),
        tally('不对劲 ', 0),
      ],
      onDark: [
        node('bg', { size: [2400, 2400] }),
        node('font', later, [
          text('话', '“喂！我的邻居需要帮助。”', 0, 380, { size: 44, font: 'text', color: C.lilac }),
          pic('警车', rescue, 0, 130, 560, { look: 'bare', density: 1 }),
          text('结语', '家暴不是家务事\n看见了，就别装作没看见', 0, -180, { size: 56, color: C.white }),
          text('点', '点一下继续', 0, -400, { size: 36, color: C.steel }),
        ]),
      ],
      pages: {
        离婚协议书: pic('离婚协议书', pages.离婚协议书, 0, 0, 600, { look: 'bare', density: 1.2 }),
        伤情鉴定书: pic('伤情鉴定书', pages.伤情鉴定书, 0, 0, 600, { look: 'bare', density: 1.2 }),
      },
      values: { lens: ref('lens'), quan: ref('quan'), endtx: ref('endtx'), font: ref('计数/font', UIJumpText) },
    }),
  },
  lines: limitSeconds(spoken('man', [OPENING, FIGHT, CALL, ...Object.values(captions).map(([line]) => line)]), 2.2),
  sounds: ['成功', '齿轮声', '电流声', '恐怖转场', '电话'],
  cover: photo(C.navy, [watcher, 86, 176, 140], [telescope, 200, 160, 160]),
  answer: strip(
    ['点望远镜，点这些窗户\n浴帘要先点开', telescope, ...Object.values(windows)],
    ['点屋里的这七样', ...Object.values(evidence).slice(0, 7)],
    ['点墙上的摄像头、男人\n他的脸，再打电话', cameraStates.闪, evidence.男人, glare, phone],
  ),
});
