/*
 * Plays rooms from strings of moves, checking which remark a bad hiding place earns and when the
 * durian offers its gaps.
 */
import { expect, test } from 'vitest';
import { enter, expectCaught } from '#test/kinds/rooms.ts';

/**
 * `POWDER` ends in ">", so a place appended to it forms a whole move.
 */
const [POWDER, WIFE] = ['一堆化妆品>', '席梦思/大嫂'];

test.each([
  [`${POWDER}窗外 ${POWDER}${WIFE}`, 0, '失败通用'],
  [`${POWDER}空调外机 ${POWDER}窗外 ${POWDER}窗外`, 0.99, '砸到头'],
  [`${POWDER}${WIFE} ${POWDER}${WIFE}`, 0.99, '人变白'],
  [`烤箱 ${POWDER}烤箱`, 0.99, '被炸黑'],
  [`锤子>暗格 ${POWDER}暗格钱 方便面>暗格`, 0.99, '地板没修复'],
  [`${POWDER}空调外机`, 0.99, '空调外机藏钱'],
])('"%s" (dice %f) is lost: %s', (moves, dice, chore) => expectCaught(278, moves, dice, chore));

// Cutting alone is not enough: eating the flesh makes room.
test.each([
  ['榴莲刀>榴莲', false],
  [`榴莲刀>榴莲 榴莲肉>${WIFE}`, true],
])('after "%s" the durian shows where boxes fit: %s', async (moves, shows) => {
  const { level } = await enter(278, moves);
  const parts = level.part('榴莲').subtree();
  expect(parts.some(({ name, shown }) => name === '空' && shown)).toBe(shows);
});
