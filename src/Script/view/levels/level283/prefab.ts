/*
 * Describes the tomb as a tree of named nodes and ties it to Level_283, together with the bag's
 * things, the sounds, the cover and the answer picture. The script finds nodes by these names and
 * paths, such as 棺材/女孩子 or 门锁, so renaming one here means renaming it there. Later stages of a
 * scene are already in the tree but hidden: the script swaps 盖1 for 盖2, 锁 for 开, and brings up the
 * tools at work when a thing is used on its target.
 */
import { type Art, C, puppet } from '#art/kit/index.ts';
import { actor, bundle, node, overlay, pic, states, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { background } from '#script/view/base/prefab.ts';
import { bagLevel, fumes, glint, hint, sparks, within } from '#script/view/kinds/Adventure/prefab.ts';
import { masked, padLens } from '#script/view/kinds/Xray/prefab.ts';
import { lines, MAGNIFIER } from './data.ts';
import * as d from './drawings.ts';
import { Level_283 } from './script.ts';

/**
 * Options for a node that starts out of sight until the script shows or activates it, as
 * layCharge() does with 炸药. It is spread into other options where a node needs both.
 */
const hidden = { hidden: true };
/**
 * With as const the look stays the literal 'bare' instead of widening to string; the same goes for
 * paper.
 */
const bare = { look: 'bare' } as const;
const paper = { look: 'paper' } as const;
/** A tool at work, a blow in so many seconds. */
const working = (name: string, tool: Art, x: number, y: number, seconds = 0.7) =>
  pic(name, tool, x, y, 220, { ...hidden, components: [use(Wobble, { turn: 30, seconds })] });
/**
 * One description placed under two parents, 妹子脸 and 老鼠, the two targets the script gives the
 * swatter. A change to its size or offset shows in both places.
 */
const slap = actor('苍蝇拍', puppet(d.swatter, { newAnimation: 'chop' }), 70, 40, 240, hidden);
/**
 * What the girl's puppet does for each animation name: a plain string names the movement alone, an
 * object adds a mood. The ghost has a separate map with daiji_bianlian only, where the same name
 * means 'pulse' and not a smug shake.
 */
const moods = {
  daiji_chandou: 'idle',
  daiji_meiwenzi: 'idle',
  daiji_beidazhong: { does: 'shake', mood: 'hurt' },
  daiji_weixiao: { does: 'idle', mood: 'smug' },
  daiji_kunbang: { does: 'shake', mood: 'silent' },
  daiji_bianlian: { does: 'shake', mood: 'smug' },
} as const;

/**
 * The keys of things are the names the script passes to use(), takeOut() and bag.hold(), so they
 * must agree. 苍蝇拍 is not under held because begin() puts it in the bag. 十字镐 occurs three times in
 * the scene: under 门锁 and 棺材盖, where hew() activates the child of its target, and once on its own.
 * 盖1 and 盖2 are the same drawing at the same place and differ in colour alone, so the swap in
 * mark() reads as the lid turning red. In a paired sound the first name is the one the script
 * plays, as with 撬棺材.
 */
export default bundle({
  prefabs: {
    'prefab/level': bagLevel(Level_283, {
      things: { 苍蝇拍: d.swatter, 放大镜: d.magnifier, 卫生纸: d.paper, 船锚: d.anchor, 十字镐: d.pickaxe, 铲子: d.shovel, 沙子: d.sand, 朱砂: d.cinnabar, 炸药: d.explosive },
      held: ['铲子', '炸药'],
      rows: 2,
      scene: [
        // The wall
        background('墓室', d.tomb, undefined, { density: 0.45 }),
        pic('壁画', d.mural, -135, 230, 430, paper),
        pic('放大镜', d.magnifier, -504, 378, 112),
        pic('石头', d.slab, -504, 372, 210, paper, [pic('箭头', d.down, 0, 0, 56, { ...bare, components: [use(Wobble, { turn: 0, rise: 10, seconds: 1 })] }), glint(90, 56)]),
        pic('船锚', d.anchor, -500, 20, 180, { turn: -8 }),
        // The cell
        pic('出口', d.exit, 225, 345, 120, bare),
        node('妹子', { at: [370, 190], size: [240, 480] }, [
          actor('透视妹子', puppet(d.girl, moods), 0, 0, d.girl.h * 1.1),
          masked('透视妹子x', [pic('鬼', d.ghostSeen, 0, 0, 330, bare)]),
          pic('妹子黑', d.sooty, 0, 0, 330, hidden),
          pic('纸', d.wrapping, 0, -110, 200, { ...paper, ...hidden }),
        ]),
        node('妹子说', { at: [160, 130] }),
        pic('门', d.bars, 370, 215, 440, bare),
        node('妹子脸', { at: [370, 280], size: [210, 210] }, [pic('蚊子', d.mosquito, 50, -10, 56, { ...bare, components: [use(Wobble, { turn: 14, rise: 8, seconds: 0.6 })] }), slap]),
        node('符咒', { at: [530, 350], size: [120, 230] }, [
          masked('透视符咒', [pic('符', d.charm, 0, 0, 170, bare)]),
          pic('透视符咒x', d.charm, 0, 0, 170, { ...bare, ...hidden }),
        ]),
        node('门锁', { at: [165, 110], size: [160, 170] }, [pic('锁', d.shut, 0, 0, 150), pic('开', d.open, 0, 0, 150, hidden), working('十字镐', d.pickaxe, 80, 50)]),
        pic('炸药', d.explosive, 300, -70, 150, hidden, [sparks('引线', 40, 74)]),
        node('真身', { at: [370, 150], ...hidden }, [
          pic('鬼魂', d.spirit, 0, 40, 420, { ...bare, ...hidden, density: 0.4 }),
          actor('鬼', puppet(d.ghost as Art, { daiji_bianlian: 'pulse' }), 0, 0, d.ghost.h * 1.3, { density: 0.8 }),
        ]),
        // The floor
        node('棺材', { at: [-220, -350] }, [
          pic('里面', d.hollow, 0, 125, 540, bare),
          pic('女孩子', d.victim, 0, 150, 270, hidden),
          pic('棺身', d.coffin, 0, 0, 560, paper),
          masked('透视手', [pic('手', d.knocking, 0, -4, 480, bare)]),
        ]),
        node('棺材盖', { at: [-220, -215], size: [590, 340], anchor: [0.5, 0.68] }, [
          pic('盖1', d.lid('#35504c'), 0, 0, 590, paper),
          pic('盖2', d.lid(C.red), 0, 0, 590, { ...paper, ...hidden }),
          fumes(0, 0, 220),
          working('十字镐', d.pickaxe, 150, 40),
        ]),
        states('烛台', { 左: d.candlestick(-8), 右: d.candlestick(8) }, 530, -200, 130),
        node('马桶', { at: [-470, -700] }, [
          pic('桶', d.pot, 0, 0, 210),
          glint(90, 90),
          within(pic('卫生纸', d.paper, 0, 0, 120)),
        ]),
        node('骨头', { at: [-150, -730], size: [220, 200] }, [pic('图', d.bone, 0, 0, 170, { turn: 30 })]),
        pic('沙坑', d.pit, 440, -790, 300, { ...bare, ...hidden }),
        node('沙堆', { at: [440, -750], size: [300, 190] }, [pic('图', d.sand, 0, 0, 300), working('铲子', d.shovel, 50, 90)]),
        node('老鼠洞', { size: [280, 200], ...hidden }, [pic('图', d.hole, 0, -10, 280, bare)]),
        node('老鼠', { at: [370, -520], size: [220, 180] }, [
          pic('老鼠', d.rat, 25, 0, 160),
          slap,
          working('铲子', d.shovel, 0, 110, 0.4),
          pic('鄙视', d.sneer, 0, 130, 220, { ...bare, ...hidden }),
        ]),
        node('死老鼠', { size: [160, 120], ...hidden }, [pic('图', d.deadRat, -30, 30, 160)]),
        pic('烤老鼠', d.roastRat, 0, 0, 190, hidden),
        // What the skits show
        pic('十字镐', d.pickaxe, 0, 0, 220, hidden),
        pic('朱砂', d.cinnabar, 0, 0, 180, hidden),
        sparks('qiaoda'),
        pic('爆炸', d.bang, 260, 40, 900, { ...bare, ...hidden, density: 0.4 }),
        padLens(MAGNIFIER),
      ],
      above: [hint('tips1', '棺材盖被封印了，撬不动！\n先撒上朱砂', d.cinnabar), overlay('alertA', C.butter)],
    }), // biome-ignore format: one thing a line
  },
  lines,
  sounds: [
    '古墓逃脱bgm', '成功', '苍蝇拍拍打', '妹子叫', '老鼠叫', ['合成', '合成成功'], ['铲沙子', '铲子铲土'], '引线燃烧', '炸弹爆炸', '砸锁',
    ['撬棺材', '撬开'], ['棺材被打开', '棺材打开'], '棺材抖动', '女鬼笑', ['女鬼被捆', '收妖'],
  ], // biome-ignore format: a list
  cover: d.cover,
  answer: d.answer,
});
