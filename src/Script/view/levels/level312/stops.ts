/** Whom the bus meets on its way, and what is to be done about each. */
import { scaleTo } from '#engine';
import { showNow } from '#script/view/base/moves.ts';
import { blink } from '#script/view/kinds/StoryScene/effects.ts';
import { toScene2JS } from './attack.ts';
import type { Line } from './data.ts';
import type { Level_312 } from './script.ts';

// ---- There is no jam at night.

export function onDuche(bus: Level_312): void {
  // The far car is 200 wide and grows 2.5 times within a second, which gives the 500 of the near
  // car that replaces it at 2. A change to one of these numbers makes the car jump.
  const ways = { 停车等待: () => waitInJam(bus), 油门: () => driveThrough(bus) };
  bus.timeline([
    [1, () => bus.show('车/远')],
    [1, () => bus.part('车/远').run(scaleTo(1, 2.5))],
    [2, () => bus.hide('车/远')],
    [2, () => bus.show(['车/近', '停车等待'])],
    [2, () => bus.showCaption('这么晚了，怎么还堵车？')],
    [2, () => (bus.isRun = false)],
    [2, () => bus.choose(ways)],
  ]);
}
/** Either way the car comes close, and those in it turn round. */
function closeIn(bus: Level_312): void {
  // The button goes at once, for the choice is made. The near car then doubles from 500 to 1000,
  // the width of the picture with the turned heads, so the swap at 1 second fits.
  bus.remove('停车等待');
  bus.part('车/近').run(scaleTo(1, 2));
  bus.timeline([
    [1, () => bus.hide('车/近')],
    [1, () => bus.show('车/回头')],
  ]);
}
/**
 * The turned heads appear after 1 second, which leaves another second to see them before the
 * restart.
 */
function waitInJam(bus: Level_312): void {
  bus.PlaySound('刹车声');
  closeIn(bus);
  bus.scheduleOnce(() => bus.restart(), 2);
}
/**
 * speedUp also sets isRun again, which the jam had cleared. The growing at 1 second has to wait
 * for closeIn to show the turned heads, and the speed ends as the first stop begins.
 */
function driveThrough(bus: Level_312): void {
  bus.speedUp();
  closeIn(bus);
  bus.timeline([
    [1, () => bus.part('车/回头').run(scaleTo(1.2, 2))],
    [2, () => (bus.isSD = false)],
    [2, () => bus.stopFor('胖子', toScene2PZ)],
    [2.2, () => bus.hide('车/回头', 1)],
  ]);
}

// ---- He asks the way, and must get no word.

function toScene2PZ(bus: Level_312): void {
  // Whichever answer is given, all three buttons go, not just the one tapped.
  const answers = ['5站', '不知道', '路线牌'];
  // Returns the handler instead of running it, so that choose can keep it until the tap. The 2
  // leaves time to read the caption before the restart.
  const reply = (line: Line) => (): void => {
    bus.remove(...answers);
    bus.showCaption(line);
    bus.restart(2);
  };
  // The button and the route map above the door both lead here.
  const point = (): void => {
    bus.remove(...answers);
    showRoute(bus);
  };
  // Times count from the moment the bus stops. The door opens at 1.5, so he can step in at 2.5,
  // and the replies wait until his question has had its 2 seconds.
  bus.timeline([
    [2.5, () => bus.stepIn('胖子')],
    [3, () => bus.say('车内/胖子', '师傅，这车到黄泉站嘛？')],
    [5, () => bus.parts(answers).forEach(showNow)],
    [5, () => bus.choose({ '5站': reply('还有五站'), 不知道: reply('我也不太清楚。'), 路线牌: point, 线路图: point })],
  ]);
}
/**
 * He takes his seat while the door view still covers the cab, so he is already in the mirror when
 * lookAhead uncovers it a second later.
 */
function showRoute(bus: Level_312): void {
  const man = '车内/胖子';
  bus.timeline([
    [0, () => bus.playClip(man, 'daiji_01')],
    [1, () => bus.playClip(man, 'daiji_moren')],
    [1, () => bus.say(man, '谢谢！', 1)],
    [2, () => bus.playClip(man, 'daiji_02')],
    [2.5, () => bus.playClip(man, 'daiji_03')],
    [3, () => bus.takeSeat('胖子')],
    [4, () => bus.lookAhead()],
    [5, () => bus.stopFor('行李女', toScene2XLN)],
  ]);
}

// ---- Her luggage stays outside, and so does she.

function toScene2XLN(bus: Level_312): void {
  const woman = '车外/行李女';
  // She is hidden after the view has changed, so she does not vanish before the player's eyes, but
  // before the next passenger can stand in her place. The attack receives the following stop as a
  // callback and need not know what comes after it.
  const shutOut = () =>
    bus.timeline([
      [0, () => bus.closeDoor()],
      [0.5, () => bus.lookAhead()],
      [1.5, () => bus.hide(woman)],
      [1.5, () => bus.stopFor('僵尸', () => toScene2JS(bus, () => bus.stopFor('屁股女', toScene2PGN)))],
    ]);
  // Her line starts at 2 and lasts 3 seconds, so the lock ends with it.
  bus.lockFor(5);
  bus.choose({ [woman]: () => bus.restart(0), 按钮: shutOut });
  bus.scheduleOnce(() => bus.say(woman, '小哥哥，我行李太多了，能帮我拿一下嘛？', 3), 2);
}

// ---- Her card is not to be touched.

function toScene2PGN(bus: Level_312): void {
  const woman = '车内/屁股女';
  // The clip needs its scene in the path, because the cab has one of the same name that would be
  // found first.
  const ways = { [woman]: () => bus.restart(0), 'scene3/夹子': () => useClip(bus, woman) };
  bus.lockFor(5);
  bus.choose(ways);
  bus.timeline([
    [2.5, () => bus.stepIn('屁股女')],
    [3, () => bus.playClip(woman, 'daiji_02')],
    [3, () => bus.say(woman, '哥哥，能帮我拿一下交通卡嘛？')],
  ]);
}
/**
 * The card leaves her hand at the very moment the clip is shown holding it, so it is never seen
 * twice. The clip in the cab goes too, and is missing when the view returns there. The last stop
 * uses pullIn, since nobody boards.
 */
function useClip(bus: Level_312, woman: string): void {
  bus.timeline([
    [0, () => bus.remove('scene2/夹子')],
    [0, () => bus.hide('scene3/夹子')],
    [0, () => bus.show('夹子A')],
    [0.5, () => bus.playClip(woman, 'daiji_02_meika')],
    [0.5, () => bus.setState('夹子A', 1)],
    [0.5, () => bus.remove(`${woman}/卡`)],
    [1, () => bus.hide('夹子A')],
    [1, () => bus.say(woman, '谢谢哥哥。')],
    [3, () => bus.playClip(woman, 'daiji_03')],
    [4, () => bus.takeSeat('屁股女')],
    [6, () => bus.lookAhead()],
    [7, () => bus.pullIn('调度员', () => onChezhanF(bus))],
  ]);
}

// ---- He says that it is over. It is one minute to six.

function onChezhanF(bus: Level_312): void {
  const man = 'scene1/调度员';
  const ways = { 'scene2/开门': () => bus.restart(0), 手机: () => checkPhone(bus) };
  // The small figure on the platform and the large one that speaks change places in the same step.
  bus.timeline([
    [0, () => bus.hide('站台人/调度员/近')],
    [0, () => bus.show(man)],
    [0.5, () => bus.say(man, '辛苦了兄弟，下班吧！')],
    [2, () => blink(bus, '箭头2')],
    [2, () => bus.choose(ways)],
  ]);
}
function checkPhone(bus: Level_312): void {
  // Phone and sign take the same number, so they cannot show different times.
  const showTime = (state: number): void => {
    bus.setState('手机', state);
    bus.setState('时间', state);
  };
  bus.timeline([
    [0, () => bus.remove('箭头2')],
    [0, () => showNow(bus.part('时间'))],
    [0, () => showTime(0)],
    [1, () => showTime(1)],
    [1, () => bus.showCaption('终于下班了。')],
    [2, () => bus.win()],
  ]);
}
