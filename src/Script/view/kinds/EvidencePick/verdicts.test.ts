import { expect, test } from 'vitest';
import type { EvidencePick } from '#script/view/kinds/EvidencePick/EvidencePick.ts';
import type { Level_287 } from '#script/view/levels/level287/script.ts';
import { Level_10_BJB, type Level_288 } from '#script/view/levels/level288/script.ts';
import { finger, play, run, touch } from '#test/playing.ts';

/** Moves by their words: "锤子>地板" is a drag, "照片*3" three quick taps. Each gets time to play out. */
function act(level: EvidencePick, moves: string): void {
  for (const move of moves.split(' ')) {
    const [what = '', times = 1] = move.split('*');
    for (let i = 0; i < Number(times); i++) touch(level, ...(what.split('>') as [string]));
    run(0.3);
    if (level.alertTX?.active) touch(level, 'alertTX/bg');
    run(7);
  }
}
const NINE_OF_HERS =
  '照片*3 锤子>保险柜 古董 电视 电脑 打开 房产转移 聊天记录 包包 夜店卡 抽屉 墓地收据 柜子 药罐 煤气罐';
const BLOWS = '锤子>猪八戒 锤子>猪八戒 锤子>猪八戒 锤子>猪八戒';
const NINE_OF_HIS = `${BLOWS} 夜店卡 衣柜 JK服>猪八戒 电视 通知单 窗户 墓景房 锤子>地板 情书 抹布>屋子 危房 冒牌包包`;

test.each([
  [287, '除颤器', 10000, 'open gamesucess'],
  [287, '黑暗料理', 9480, 'restart'],
  [287, '锤子>裂纹', 9500, 'restart'],
  [288, '抽屉 健身卡', 30000, 'restart'],
  [288, '笔记本 alertBJB/mask', 60000, 'restart'],
])('level %d with "%s" as the tenth ends at %d in "%s"', async (id, tenth, meter, end) => {
  const { level, told } = await play<EvidencePick>(id);
  act(level, id === 287 ? NINE_OF_HERS : NINE_OF_HIS);
  expect([level.vCount, told]).toEqual([9, []]);
  act(level, tenth);
  expect([level.meter.strNum, told]).toEqual([meter, [end]]);
});

test('the verdict comes 2.9 s after the tenth flies, and there is no eleventh', async () => {
  const { level, told } = await play<Level_287>(287);
  act(level, NINE_OF_HERS.replace('古董', '除颤器'));
  touch(level, '黑暗料理');
  touch(level, '古董');
  run(2.75);
  expect([level.vCount, told]).toEqual([10, []]);
  run(0.25);
  expect(told).toEqual(['restart']);
});

test.each([
  [287, '照片*2 照片*2 锤子>保险柜'],
  [287, '大嫂 电脑 包包 包包'],
  [288, '衣柜 JK服>猪八戒 电视 猪八戒 老太婆 女孩'],
])('in level %d nothing comes of "%s"', async (id, moves) => {
  const { level, heard } = await play<EvidencePick>(id);
  act(level, moves);
  expect([level.vCount, level.busy, heard.includes('敲木板')]).toEqual([0, false, false]);
});

test.each([
  [[160], 0],
  [[161], 1],
  [[161, -160], 1],
  [[161, -161], 0],
])('pulled by %j the notebook shows page %d, and nothing is chosen', async (pulls, page) => {
  const { level } = await play<Level_288>(288);
  act(level, '笔记本');
  const { x, y } = level.part('alertBJB/mask').toWorld();
  for (const pull of pulls) {
    finger({ x, y }, { x, y: y + pull });
    run(0.3);
  }
  expect([level.part('alertBJB').need(Level_10_BJB).page, level.vCount]).toEqual([page, 0]);
});
