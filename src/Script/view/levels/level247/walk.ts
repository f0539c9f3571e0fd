/*
 * Plays level 247 to its verdict: finding 素颜 must come before 龅牙, and the names listed twice need
 * a second tap.
 */
import { inspect } from '#script/view/kinds/DebtLevel/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await inspect(p, '镜下/地中海', '镜下/地中海', '镜下/素颜', '镜下/龅牙', '镜下/龅牙');
  await inspect(p, '变声器', '四十六码', '巧克力金条', '一箱结婚证', '丈母娘', '下一位新郎', '通缉令');
  await p.tap('nowCheckBtn');
});
