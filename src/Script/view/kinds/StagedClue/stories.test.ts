/*
 * Plays two staged stories, levels 322 and 325, and checks their close-ups, endings and swipes.
 * `find` collects clues, and each `atChoice` leads its story to the choice from which the tests
 * branch off. The waits follow the story's timers, so a shorter one can make the next touch come
 * too early.
 */
import { describe, expect, test } from 'vitest';
import { game } from '#engine';
import type { StagedClueLevel } from '#script/view/kinds/StagedClue/StagedClueLevel.ts';
import { finger, play, run, touch } from '#test/playing.ts';

const MIDDLE = { x: 375, y: 667 };

function find(level: StagedClueLevel, ...clues: string[]): void {
  for (const clue of clues) {
    touch(level, `${clue}X`);
    // A clue without a close-up leaves the stage free and needs no second touch.
    if (!level.isState) continue;
    run(0.3);
    finger(MIDDLE);
    // The fade lasts 1 second, and only at its end is the stage free again and the clue on its way
    // to the box.
    run(1.05);
  }
}
async function inHospital() {
  const played = await play<StagedClueLevel>(322);
  run(8);
  return played;
}

describe('a close-up', () => {
  test.each([
    ['合照', 1],
    ['费用单', 0],
  ])('of %s, left alone, counts %i', async (clue, count) => {
    const { level } = await inHospital();
    touch(level, `${clue}X`);
    run(2.9);
    expect(level.answerCount).toBe(0);
    run(0.2);
    expect(level.answerCount).toBe(count);
  });

  test('keeps the stage still, and gives one card when touch and timer meet', async () => {
    const { level } = await inHospital();
    touch(level, '合照X');
    run(1.95);
    touch(level, '病危通知X');
    touch(level, '怀表X');
    run(3);
    expect(level.answerCount).toBe(1);
  });
});

describe('the inheritance', () => {
  async function atChoice() {
    const played = await inHospital();
    const { level } = played;
    find(level, '费用单', '合照', '怀表', '病危通知');
    run(2.5);
    finger(MIDDLE);
    run(2);
    expect(level.part('儿子').active, 'the phone waits for the swap').toBe(false);
    finger(MIDDLE);
    run(4);
    // Touched too early, the clue must stay unspent, since `find` takes it again below.
    touch(level, '果篮X');
    expect(level.answerCount, 'the son greets first').toBe(0);
    run(2.1);
    find(level, '果篮', '手串', '断角眼镜', '催婚短信');
    run(3.1);
    find(level, '保健品', '破衣服', '小孩子', '茧手');
    touch(level, '花瓶小');
    run(9.6);
    return played;
  }

  test.each([
    ['给儿子', 10, 'restart'],
    ['给女儿', 9, 'restart'],
    ['花瓶小', 4, 'open gamesucess'],
  ])('%s ends after %i s in %s, and nothing else does', async (way, seconds, end) => {
    const { level, told } = await atChoice();
    touch(level, way);
    // Touches after the choice must change nothing: `told` may hold one ending, and not before its
    // time.
    touch(level, '花瓶小');
    touch(level, '给儿子');
    run(seconds - 0.2);
    expect(told).toEqual([]);
    run(0.3);
    expect(told).toEqual([end]);
  });
});

describe('two fathers', () => {
  async function atChoice() {
    const played = await play<StagedClueLevel>(325);
    const { level } = played;
    run(5);
    finger(MIDDLE);
    run(6.6);
    touch(level, '蛇皮袋');
    find(level, '镜子', '补丁衣服', '破鞋', '波浪鼓', '寻人启事');
    run(5.3);
    find(level, '报纸', '怀表', '录取通知书', '白发', '法拉利');
    return played;
  }

  test.each(['选养父', '选亲爸'])('%s begins anew after 8 s, whatever hand was held', async (button) => {
    const { level, told } = await atChoice();
    const { x, y } = level.part('手1').toWorld();
    // Touch 1 holds the hand while the button is pressed; its later move by 10 must not join the
    // hands any more.
    game.world.touches.down(x, y, 1);
    touch(level, `btnList/${button}`);
    game.world.touches.move(x - 10, y, 1);
    run(7.8);
    expect([told, level.part('养爸牵手').active]).toEqual([[], false]);
    run(0.3);
    expect(told).toEqual(['restart']);
  });

  test.each([
    ['手1', [49], true],
    ['手1', [51, 10], false],
    ['手2', [-49], false],
    ['手2', [20, -51], true],
  ])('a swipe on %s by %j joins them: %s', async (hand, moves, joined) => {
    const { level } = await atChoice();
    const { x, y } = level.part(hand).toWorld();
    // Offsets count from where the finger came down, not from each other: 20 and -51 end 51 to the
    // left. The limit lies between 49 and 51: 手1 fails once it is passed, even back at 10, while
    // 手2 joins beyond it.
    finger({ x, y }, ...moves.map((dx) => ({ x: x + dx, y })));
    expect(level.part('养爸牵手').active).toBe(joined);
  });
});
