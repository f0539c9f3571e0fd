/** What comes into the room at each blink, and what answers it. */
import {
  call,
  fadeTo,
  hide,
  moveBy,
  moveTo,
  type Node,
  repeat,
  Skeleton,
  scaleTo,
  sequence,
  together,
  wait,
} from '#engine';
import { fadeIn, fadeOut, pulses, showOnly } from '#script/view/base/moves.ts';
import { GUEST, type HauntRound } from './data.ts';
import type { Level_258 } from './script.ts';

/** Where the guest hangs, and where he lands. */
const HANGS = { x: 250, y: 130 };
const LANDS = { x: 130, y: -480 };
const FOOTPRINTS = ['脚印', '脚印2', '脚印3'];

/**
 * Activates a part and hands it back, so a round can reveal a thing and keep its node in one step.
 */
function show(room: Level_258, name: string): Node {
  const thing = room.part(name);
  thing.active = true;
  return thing;
}
/**
 * Gives the closing move of a round time to play before the eyes shut. NextRound counts up by one,
 * so a round must get here a single time: a second call would skip the round after it.
 */
const nextIn = (room: Level_258, seconds: number): void => room.scheduleOnce(() => room.NextRound(), seconds);

/** A drop into the brazier, whose flame leaps up. */
function burning(room: Level_258, thing: Node) {
  const brazier = room.part('火盆');
  // The thing jumps to the brazier, waits 0.3 s and fades for 1 s. The flame takes 0.3 + 0.7 + 0.7
  // = 1.7 s, and that is when the next round is asked for.
  const burn = (): void => {
    const flame = brazier.child('火');
    const flare = (scale: number, y: number) => together(scaleTo(0.7, scale), moveTo(0.7, flame.x, y));
    room.PlaySound('烧毁');
    thing.setPosition(brazier.x, brazier.y).run(wait(0.3), fadeTo(1, 0), hide());
    // flame.y is read here, before the flame has moved, so the second flare brings it back to its
    // resting height: 100, up to 234, and down to 100.
    flame.run(wait(0.3), flare(3, 234), flare(1, flame.y));
    nextIn(room, 1.7);
  };
  return { on: brazier, do: burn };
}
/**
 * Serves both the punishment for the shoes and the scissors round, so it sets place, figure, rope
 * and animation itself and relies on nothing from the round before.
 */
function hang(room: Level_258): void {
  showOnly(room.part('人').setPosition(HANGS.x, HANGS.y), 'shu3');
  show(room, '绳子');
  room.part('人').child('shu3').need(Skeleton).play('diao', 0);
}

/**
 * One function for each key of HauntRound; the Record type turns a forgotten one into a compile
 * error. Level_258 runs it 0.7 s into the blink, just before the lids part. It brings in its own
 * things, clears away what must be gone, and attaches the move that leads to NextRound; the last
 * entry ends the level instead.
 */
export const rounds: Record<keyof typeof HauntRound, (room: Level_258) => void> = {
  棺材(room) {
    const lid = show(room, '棺材').child('棺盖');
    room.part('床').active = false;
    const knock = (): void => {
      room.PlaySound_Other('敲门声');
      lid.run(pulses());
    };
    room.timeline([
      [0.5, () => room.PlaySound('诡异物品')],
      [1, knock],
    ]);
    const shut = (): void => {
      // Taps have to stop first: another one during the 1.2 s wait would call nextIn again and
      // skip a round.
      coffin.disable();
      lid.run(moveTo(0.5, 0, 60));
      room.PlaySound_Other('棺材板关上');
      nextIn(room, 1.2);
    };
    // The coffin stays where it is and answers a tap. shut may name this constant above its
    // declaration because it runs on a tap, after the assignment.
    const coffin = room.carry('棺材', { drag: false, tap: shut });
  },

  纸钱(room) {
    room.part('棺材').active = false;
    show(room, '床');
    const money = show(room, '纸钱');
    room.carry('纸钱', {
      snaps: true,
      pressed: () => showOnly(money, 1),
      missed: () => showOnly(money, 0),
      drop: burning(room, money),
    });
  },

  脚印(room) {
    const rag = show(room, '抹布');
    const prints = FOOTPRINTS.map((name) => room.part(name));
    room.PlaySound('脚步渐进');
    // The prints start at 0, 1 and 2 s and take 0.5 s each, so the last is complete at 2.5 s,
    // before the rag can be carried at 3 s.
    room.timeline(prints.map((print, i) => [i, () => fadeIn(print, 0.5)]));
    room.scheduleOnce(() => {
      const clean = (): void => {
        for (const print of prints) print.active = false;
        prop.goHome();
        room.NextRound();
      };
      // Whichever print the rag is dropped on, it scrubs at the middle one and all the prints go
      // together.
      const scrub = (): void => {
        const { x, y } = room.part('脚印2');
        // The moves add up to zero (-20 + 40 - 20), so the repeat does not drift. Two strokes of
        // 0.75 s make 1.5 s before clean.
        const stroke = sequence(moveBy(0.25, -20, 0), moveBy(0.25, 40, 0), moveBy(0.25, -20, 0));
        room.PlaySound('被子摩擦');
        rag.setPosition(x, y).run(repeat(2, stroke), call(clean));
      };
      const prop = room.carry('抹布', { drop: prints.map((on) => ({ on, do: scrub })) });
    }, 3);
  },

  绣花鞋(room) {
    const [shoes, place, window] = [show(room, '绣花鞋'), room.part('鞋子点'), room.part('鞋子窗户点')];
    let sniffed = false;
    const sniff = (): void => {
      if (!sniffed) room.ShowQiPaoKuang(GUEST.sniffs);
      sniffed = true;
    };
    const putDown = (): void => {
      shoes.setPosition(place.x, place.y);
      nextIn(room, 0.8);
    };
    const punish = (): void => {
      hang(room);
      room.ShowQiPaoKuang(GUEST.repents);
    };
    const throwOut = (): void => {
      room.PlaySound('滑动2');
      shoes.setPosition(window.x + 50, window.y).run(together(fadeTo(0.8, 0), scaleTo(0.8, 0)));
      room.scheduleOnce(punish, 0.8);
      // Counted from the throw, not from punish: he hangs at 0.8 s, which leaves 3 s to see it.
      room.restart(3.8);
    };
    room.carry('绣花鞋', {
      pressed: sniff,
      drop: [
        { on: place, do: putDown },
        { on: window, do: throwOut },
      ],
    });
  },

  纸人(room) {
    room.carry('纸人', { drop: burning(room, show(room, '纸人')) });
  },

  牌位(room) {
    const [tablet, table] = [show(room, '牌位'), room.part('桌子')];
    // Shuts the cabinet, however the player left it.
    showOnly(room.part('柜子'), 0);
    const enshrine = (): void => {
      showOnly(tablet.setPosition(table.x + 10, table.y + 270), 1);
      room.PlaySound_Other('摆放牌位');
      nextIn(room, 0.8);
    };
    // The table and the empty area above it both count as a place for the tablet.
    room.carry('牌位', { drop: [table, room.part('桌上')].map((on) => ({ on, do: enshrine })) });
  },

  长明灯(room) {
    const flame = room.part('长明灯').child('火');
    flame.active = false;
    const light = (): void => {
      flame.active = true;
      room.PlaySound('烧毁');
      lamp.goHome(room.fliesHome);
      nextIn(room, 0.8);
    };
    const lamp = room.carry('长明灯', { drop: { on: room.part('火盆'), do: light } });
  },

  八卦镜拖到画上(room) {
    const [mirror, painting] = [room.part('八卦镜'), show(room, '诡异的画')];
    // The round begins with the cabinet shut and the mirror out of sight; useCabinet shows the
    // mirror when the doors are opened.
    showOnly(room.part('柜子'), 0);
    mirror.active = false;
    const banish = (): void => {
      mirror.setPosition(painting.x, painting.y);
      fadeOut(painting, 0.5);
      nextIn(room, 0.8);
    };
    room.carry('八卦镜', { drop: { on: painting, do: banish } });
  },

  剪刀剪绳子(room) {
    const [scissors, rope] = [show(room, '剪刀'), room.part('绳子')];
    hang(room);
    room.timeline([
      [0.5, () => room.PlaySound('诡异物品')],
      [1.5, () => room.ShowQiPaoKuang(GUEST.hangs)],
    ]);
    const fall = (): void => {
      rope.active = scissors.active = false;
      room.part('人').child('shu3').need(Skeleton).play('luo', 0);
      // No delay here: the fall plays while the lids close, and 0.7 s later the next round puts
      // shu1 in place of shu3.
      room.NextRound();
    };
    const cut = (): void => {
      showOnly(scissors, 1);
      room.PlaySound('剪破');
      room.scheduleOnce(fall, 1);
    };
    room.carry('剪刀', { drop: { on: rope, do: cut } });
  },

  人物放柜子(room) {
    const [guest, cabinet] = [room.part('人'), room.part('柜子')];
    showOnly(guest.setPosition(LANDS.x, LANDS.y), 'shu1');
    room.scheduleOnce(() => room.ShowQiPaoKuang(GUEST.hides), 1);
    // The active figure is itself the state, so there is no flag to keep in step with it.
    const crouches = (): boolean => guest.child('shu2').active;
    const changePose = (): void => {
      showOnly(guest, crouches() ? 'shu1' : 'shu2');
      // The pause of 0.5 is longer than the 0.35 passed for the way home, so he is back before he
      // can be carried again.
      prop.pause(room.propCooldown);
      prop.goHome(room.fliesHome);
    };
    const climbIn = (): void => {
      showOnly(guest.setPosition(cabinet.x, cabinet.y - 125), 'shu4');
      showOnly(cabinet, 2);
      // Detaches the level from the cabinet, so a further tap does not work the doors with the
      // guest inside.
      cabinet.offOwner(room);
      // He now stands at the cabinet's own place, and it has to lie over him.
      cabinet.zIndex = 1;
      nextIn(room, 0.8);
    };
    const fits = (): boolean => crouches() && cabinet.child('开').active;
    const prop = room.carry('人', { tap: changePose, drop: { on: cabinet, when: fits, do: climbIn } });
  },

  游戏结束: (room) => room.ShowEndView(),
};
