/*
 * Lays out the bedroom scene and hands it, with its cards, pages, voices and sounds, to
 * evidenceLevel, which ties it to Level_287. The script reaches these nodes by name or path, as
 * with 电视/新闻 and 丈夫/梦话, so a node that is renamed or moved has to be changed there too. Parts such
 * as the safe, its antique and the broken floor start hidden and come into play as the player
 * uncovers them. The things listed in PAPERS stand twice: small in the scene, and large under
 * pages for reading.
 */
import { C, button as pill } from '#art/kit/index.ts';
import { actor, bundle, button, limitSeconds, node, overlay, pic, ref, use } from '#art/prefab/index.ts';
import { TouchBlocker } from '#engine';
import { besideNotch } from '#script/view/base/prefab.ts';
import { crack, pit } from '#script/view/kinds/EvidencePick/drawings.ts';
import { evidenceLevel, hatch, lyingHammer, shrinkable, voiced } from '#script/view/kinds/EvidencePick/prefab.ts';
import { finds, NEWS, PAPERS, PLEA } from './data.ts';
import * as d from './drawings.ts';
import { Level_13_DN, Level_287 } from './script.ts';

/**
 * Scene order is depth: the quilt follows the husband and so covers him. The node for his mumbling
 * is a sibling of his figure, not a child, so it keeps its place while the figure rises. Anchors
 * are names the script passes on: cz1 and cz2 for the hammer's two targets, gd for the antique.
 * The script waits for dn-ok before it takes 学习资料, and alertDN gives Level_13_DN its background
 * and button. PLEA is held to 1 second, as long as dsSpeak(PLEA, 2) lets her speak. In pages,
 * density follows the spread so that 1.25 wins.
 */
export default bundle({
  prefabs: {
    'prefab/level': evidenceLevel(Level_287, {
      proofs: finds,
      cards: d.cards,
      color: '#4f6f74',
      meter: ['求生欲', pic('心电', d.pulse, 0, 0, 180, { look: 'bare' })],
      anchors: { cz1: [210, 850], cz2: [230, -520, 30], gd: [-235, 820] },
      place: d.place,
      above: [besideNotch('吊灯', d.lights)],
      scene: [
        // The wall
        pic('电视', d.tv, -510, 790, 420, {}, [pic('新闻', d.news, 0, 27, 388, { hidden: true, look: 'bare' })]),
        node('保险柜', { at: [0, 820], size: [340, 310], hidden: true }, [
          pic('里面', d.safeInside, 0, 0, 280, { look: 'bare' }),
          pic('古董', d.antique, 0, 0, 170, { hidden: true }),
          pic('门', d.safeDoor, 0, 0, 280, { look: 'bare' }),
        ]),
        node('照片', { at: [-75, 835], size: [380, 300], angle: 9 }, [pic('图', d.wedding, 0, 0, 380)]),
        hatch('柜子', d.cabinet, -530, 240, 380, pic('药罐', d.medicine, -530, 220, 220)),
        hatch('包包', d.bag, -560, 515, 210, pic('夜店卡', d.clubCard, -480, 590, 190, { turn: 18 })),
        hatch('抽屉', d.drawers, 440, 190, 260, pic('墓地收据', d.receipt, 440, 215, 140, { turn: -6 })),
        pic('黑暗料理', d.dish, 450, 420, 210),
        shrinkable('煤气罐', d.gas, 645, 150, 150),
        // The bed
        node('丈夫', { at: [-20, 240], size: [300, 480] }, [
          actor('人', d.sleeper, 0, 0, 670),
          node('梦话', { at: [50, 0], size: [300, 480] }), // where he mumbles
        ]),
        pic('被子', d.quilt, -20, -80, 680, { look: 'paper' }),
        pic('聊天记录', d.phone, 170, -40, 120, { turn: 20 }),
        pic('除颤器', d.paddles, 20, -340, 290),
        // In front of it
        pic('电脑', d.pc, -575, -200, 300),
        pic('房产转移', d.deed, -360, -255, 140, { turn: 8 }),
        pic('地板', d.boards, 30, -680, 340, { look: 'bare' }),
        pic('裂纹', crack, 30, -680, 320, { look: 'bare' }, [
          pic('纸条', d.slip, 20, 50, 170, { look: 'paper', turn: -6 }),
        ]),
        pic('破地板', pit, 30, -680, 360, { look: 'bare', hidden: true }),
        pic('金砖', d.gold, 30, -670, 200, { hidden: true }),
        lyingHammer(-440, -690, 70),
        node('大嫂', { at: [520, -380], size: [280, 640] }, [actor('人', d.schemer, 0, 20, 720)]),
        shrinkable('学习资料', d.studies, -200, 100, 520, true),
        node('xinwenA', { hidden: true }, [pic('新闻', d.news, 0, 0, 1300, { density: 0.7 })]),
      ],
      pages: Object.fromEntries(
        PAPERS.map((name) => [name, { ...shrinkable(name, d.pages[name], 0, 0, 560), density: 1.25 }]),
      ),
      over: [
        node('alertDN', { hidden: true, components: [use(Level_13_DN, { bg: ref('alertDN/bg'), btn: ref('打开') })] }, [
          overlay('bg', C.night, { hidden: false, opacity: 190 }),
          pic('屏幕', d.screen, 0, 40, 680, { density: 1.25, components: [use(TouchBlocker)] }),
          button('打开', pill(C.orange, 280, 96), 0, -60, 280, { label: '打开', labelLook: { size: 48 } }),
        ]),
      ],
    }),
  },
  lines: {
    ...voiced('beauty', Object.values(finds)),
    ...limitSeconds(voiced('beauty', [PLEA]), 1),
    [NEWS]: 'narrator',
  },
  sounds: ['成功', '敲木板', ['xxx', '打呼噜'], ['bgm1', '偷偷摸摸']],
  cover: d.cover,
  answer: d.answer,
});
