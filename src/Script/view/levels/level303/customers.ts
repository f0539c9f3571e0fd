/** Who comes into the shop at night, in turn, and what comes of it. */
import { forever, moveBy, type Node, sequence, turnBy } from '#engine';
import { beat, showNow } from '#script/view/base/moves.ts';
import { phoneCall } from './closing.ts';
import { replies } from './data.ts';
import type { Level_303 } from './script.ts';

type Reply = keyof typeof replies;

// ---- No cash. She cannot pay otherwise, so she cannot pay at all.

export function barGirl(shop: Level_303): void {
  shop.approach('酒吧女');
  shop.timeline([
    [2.5, () => shop.speak('结账！', 1)],
    [2.5, () => shop.show(['点击商品', '点击钱'])],
    [2.5, () => shop.unlock()],
    [2.5, () => shop.onTap('点击钱', () => serve(shop, () => shop.scare('收了现金')))],
    [2.5, () => shop.onTap('二维码', () => askForCode(shop))],
  ]);
}
function askForCode(shop: Level_303): void {
  shop.lockFor(1);
  shop.playClip(shop.guest.figure, '没电');
  shop.speak('我手机没电了。', 1.5);
  if (shop.part('点击商品').listens('touchend')) return;
  shop.onTap('点击商品', () => serve(shop, () => takeBack(shop)));
  shop.scheduleOnce(() => shop.show('点击商品/提示'), 1);
}
function serve(shop: Level_303, then: () => void): void {
  shop.disable('点击商品', '点击钱', '二维码');
  shop.remove('点击商品', '点击钱');
  then();
}
function takeBack(shop: Level_303): void {
  shop.locked = true;
  shop.timeline([
    [0, () => shop.speak('那还是下次再买吧。')],
    [1.5, () => shop.playClip(shop.guest.figure, 'zhuangtai_02_meidongxi')],
    [1.5, () => shop.show('酒吧女商品')],
    [2, () => shop.stand(4)],
    [2.5, () => shop.hide('酒吧女')],
    [2.5, () => shop.unlock()],
    [3, () => shop.next(1, child)],
  ]);
}

// ---- The toy is not to be touched. He can get it himself.

function child(shop: Level_303): void {
  const toy = shop.part('玩具车');
  const touchToy = (): void => {
    toy.stop();
    toy.scale = 1;
    shop.scare('碰了玩具');
  };
  shop.approach('小孩');
  shop.timeline([
    [2.5, () => shop.speak('哥哥，能帮我拿一下这个玩具嘛？', 2.5)],
    [5, () => shop.unlock()],
    [5, () => toy.run(beat(0.3, 1.2))],
    [5, () => shop.onTap(toy, touchToy, { once: true })],
    [5, () => shop.drag('凳子', { laid: () => {} })], // he takes it wherever it is let go
    [5, () => shop.onTap('凳子', () => lendStool(shop), { once: true })],
  ]);
}
function lendStool(shop: Level_303): void {
  shop.locked = true;
  shop.timeline([
    [0, () => shop.hide('凳子')],
    [0, () => shop.stand(4, '搬')],
    [0, () => shop.show([shop.guest.figure, '搬凳子'])],
    [1, () => shop.remove('搬凳子')],
    [1, () => shop.stand(5, '够')],
    [2, () => shop.stand(6, '拿到')],
    [2.5, () => shop.speak('谢谢哥哥。', 1)],
    [4, () => shop.disable('玩具车')],
    [4, () => shop.hide(['小孩', '玩具车'])],
    [4, () => shop.unlock()],
    [5, () => knock(shop)],
  ]);
}

// ---- Somebody knocks, and nobody is there.

function knock(shop: Level_303): void {
  const knocking = (): void => {
    shop.PlaySound('敲门');
    showNow(shop.part('咚咚'));
    shop.hide('咚咚', 1);
  };
  const go = (then: () => void) => (): void => {
    shop.locked = true;
    shop.unschedule(knocking);
    shop.remove('下班', '柜门', '咚咚');
    then();
  };
  shop.locked = true;
  shop.show('影子', 0.5);
  for (const door of shop.parts(['下班', '柜门'])) showNow(door);
  shop.timeline([
    [0.5, () => shop.unlock()],
    [0.5, () => shop.schedule(knocking, 1.5, Number.POSITIVE_INFINITY, 0)],
  ]);
  shop.choose({
    柜门: go(() => hideAway(shop)),
    仓库门: go(() => openStoreroom(shop)),
    下班: go(() => shop.openDoor(() => shop.scream('给它开了门'), 0.7)),
  });
}
function openStoreroom(shop: Level_303): void {
  shop.setState('仓库门', '开');
  shop.scheduleOnce(() => shop.scream('进了仓库'), 0.5);
}

function hideAway(shop: Level_303): void {
  shop.look();
  shop.inTheDark(() => watchIntruder(shop));
}
/** From the cupboard. He looks around in the shop, and then he looks for you. */
function watchIntruder(shop: Level_303): void {
  shop.enter('scene2');
  const man = shop.part('男人/人');
  const walk = (way: number, seconds: number): void => {
    man.scaleX = Math.sign(-way) * Math.abs(man.scaleX);
    man.run(moveBy(seconds, way, 0));
  };
  shop.timeline([
    [0, () => shop.show(man, 0.5)],
    [0, () => walk(-900, 1.5)],
    [1.5, () => walk(600, 1)],
    [2.5, () => walk(-300, 0.5)],
    [3.5, () => shop.PlaySound('恐怖转场')],
    [3.5, () => shop.setState('男人', '眼睛')],
    [3.5, () => shop.part('男人/眼睛').children.forEach(roll)],
    [5.5, () => shop.setState('男人', '人')],
    [5.5, () => walk(900, 1.5)],
    [7.5, () => shop.hide(man)],
    [7.5, () => shop.unlock()],
    [7.5, () => shop.show('离开')],
    [7.5, () => shop.onTap('离开', () => comeOut(shop), { once: true })],
  ]);
}
function comeOut(shop: Level_303): void {
  shop.inTheDark(() => {
    shop.enter('scene1');
    shop.next(2, classmate);
  });
}

// ---- She knows your name.

function classmate(shop: Level_303): void {
  const ways = {
    点击扫码: () => scanSilently(shop),
    选择1: () => reply(shop, '选择1', '选择2'),
    选择2: () => reply(shop, '选择2', '选择1'),
  };
  shop.approach('JK少女', 2);
  shop.timeline([
    [0.5, () => shop.showCaption('这不是隔壁的班花么？', 1.5)],
    [2, () => shop.showCaption('这么晚还不回宿舍？', 1.5)],
    [4, () => shop.show('JK少女商品')],
    [4.5, () => shop.speak('你不是6班的小博嘛？怎么在这上班？', 3)],
    [6.5, () => shop.show(Object.keys(ways))],
    [6.5, () => shop.unlock()],
    [6.5, () => shop.choose(ways)],
  ]);
}
function reply(shop: Level_303, given: Reply, other: Reply): void {
  shop.locked = true;
  shop.hide(given);
  shop.remove(other, '点击扫码');
  shop.showCaption(replies[given]);
  shop.scheduleOnce(() => shop.scare('答了她的话'), 2);
}
function scanSilently(shop: Level_303): void {
  shop.locked = true;
  shop.timeline([
    [0, () => shop.remove('点击扫码', '选择1', '选择2')],
    [0, () => shop.PlaySound('扫码')],
    [0.5, () => shop.speak('不说话，装什么高冷，哼！')],
    [2.5, () => shop.hide(['JK少女', 'JK少女商品'])],
    [3.5, () => shop.next(3, redDress)],
  ]);
}

// ---- She must not pay.

function redDress(shop: Level_303): void {
  const pay = (): void => takeMoney(shop);
  shop.approach('连衣裙');
  shop.timeline([
    [2.5, () => shop.speak('多少钱？', 1)],
    [2.5, () => shop.show('点击二维码')],
    [2.5, () => shop.unlock()],
    [2.5, () => shop.choose({ 扫码枪: () => sendAway(shop), 二维码: pay, 点击二维码: pay })],
  ]);
}
function takeMoney(shop: Level_303): void {
  shop.locked = true;
  shop.remove('点击二维码');
  shop.PlaySound('扫码');
  shop.scheduleOnce(() => shop.scare('给红裙结了账'), 0.5);
}
function sendAway(shop: Level_303): void {
  shop.locked = true;
  shop.timeline([
    [0, () => shop.remove('点击二维码')],
    [0, () => shop.showCaption('扫码枪坏了，扫不了。')],
    [2, () => shop.stand(4)],
    [2.5, () => shop.hide('连衣裙')],
    [2.5, () => shop.unlock()],
    [3, () => shop.setClock(4)],
    [3, () => phoneCall(shop)],
  ]);
}

/** An eye turns in its socket, for as long as it is there. */
function roll(eye: Node): void {
  eye.run(forever(turnBy(0.4, 360)));
  eye.run(forever(sequence(moveBy(0.6, 0, -38), moveBy(0.6, 0, 38))));
}
