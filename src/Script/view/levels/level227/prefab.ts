/*
 * Lays out level 227 as one painted scene and three sets of things: those seen plainly, those
 * under the magnifier and those in the camera. The sets hold 7, 5 and 2 odd() entries, which make
 * the 14 of the title. The magnifier itself is a hidden prop lying among the toys.
 */
import { cobweb, emoji as e, securityCamera } from '#art/kit/index.ts';
import { bundle, circle } from '#art/prefab/index.ts';
import { alive, decoy, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import { answerOf, frameLevel, hiddenProp, type Views } from '#script/view/kinds/MultiViewFind/prefab.ts';
import { tips } from './data.ts';
import * as d from './drawings.ts';
import { Level_227 } from './script.ts';

/** A row of toys, from the one with that number on. */
const heap = (first: number, bottom: number, ...xs: number[]) =>
  xs.map((x, i) =>
    usual(d.toys[(first + i) % d.toys.length] ?? e('teddy-bear'), x, bottom + (i % 2) * 14, 190, {
      turn: ((i % 3) - 1) * 12,
    }),
  );
const bare = { look: 'bare' } as const;

/**
 * A thing under 放大镜 has the same place and width as its partner in plain: 封条 and 符 are both at
 * -280, -795 and 260 wide. Move one and the other has to follow. In painted, lower heaps come
 * later and so lie in front, and the controls come after them to cover the lowest feet.
 */
const views: Views = {
  place: d.machine,
  painted: [
    usual(cobweb(), -640, 680, 220),
    usual(d.exit, -250, 730, 260),
    usual(securityCamera(), 640, 700, 170),
    usual(d.closed, 632, 200, 175),
    heap(6, -110, -130, 30, 200, 380),
    heap(3, -230, -380, -200, -30, 150, 370),
    heap(0, -360, -380, -220, -50, 130),
    usual(d.gleam, 0, -330, 960, bare),
    usual(d.controls, 0, -860, 1100),
    usual(e('balloon', { '#3f5fff': 'none' }), -640, -180, 150),
    usual(e('coin'), 280, -890, 60),
    usual(e('coin'), 380, -880, 50),
  ],
  plain: [
    odd('封条', d.sealed, -280, -795, 260, bare),
    odd('字迹', d.writing, -310, 220, 290, bare),
    odd('手印', d.print, 320, 160, 190, bare),
    odd('诡异的娃娃', d.creepyDoll, -340, -110, 240),
    odd('骷髅爪子', d.boneClaw, 0, 100, 230, alive({ turn: 3, seconds: 2.5 })),
    odd('寻人启事', d.missing, -630, 110, 180),
    odd('没插的插头', d.unplugged, 620, -640, 200),
    hiddenProp('放大镜', 60, -110, 20, [circle(170, 170)]),
    decoy(d.plushMan, 345, -330, 240),
  ],
  放大镜: [
    odd('符', d.charmed, -280, -795, 260, bare),
    odd('救救我', d.plea, -310, 220, 290, bare),
    odd('血手印', d.redPrint, 320, 160, 190, bare),
    odd('破损的娃娃', d.brokenDoll, -340, -110, 240),
    odd('失踪的人', d.trappedMan, 345, -330, 240),
  ],
  照相机: [odd('机顶的老板娘', d.lurker, 250, 648, 280), odd('排队的顾客', d.customer, -610, -850, 290)],
};

/**
 * Level and answer are both built from views, so a thing added there reaches both.
 */
export default bundle({
  prefabs: { 'prefab/level': frameLevel(Level_227, views, tips, { hints: true }) },
  sounds: [['bgm', '音乐盒']],
  answer: answerOf(views),
  cover: d.cover,
});
