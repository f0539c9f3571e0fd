/** A level as a script from outside writes it: it knows nothing but the global object. */
import { expect, test } from 'vitest';
import { Node, type TouchEvent } from '#engine';
import '#script/VexoGame_Zento.ts';
import type * as Door from '#script/VexoGame_Zento.ts';
import { stage } from '#test/kinds/finds.ts';
import { finger, run } from '#test/playing.ts';

const { FindPicture, ChildMoveEvent } = (globalThis as unknown as typeof Door).VexoSubGame.VexoGame_Zento;

/** The cat is there to be found; the letter only when the key has opened the box. A clock gives ten seconds. */
class Outsider extends FindPicture {
  override start(): void {
    this.answerItem?.addChild(new Node('框'));
    super.start();
    this.maxImageScale = 3;
    this.timeDie = 30;
    this.StartAddNodeEvent('钥匙');
    this.addButton(this.thing('闹钟'));
    this.specialData[`click_${this.thing('信').uuid}`] = 1;
  }
  override OnAnswer(node: Node): boolean {
    if (node.name === '信') this.delayTime = 3.7;
    const fresh = super.OnAnswer(node);
    if (fresh) this.PlaySound(node.name);
    return fresh;
  }
  override onChildTouchUp({ target }: TouchEvent): void {
    const home = this.startPosMap[target.uuid];
    if (this.clickType !== 1 || !home) return;
    if (this.childeMoveLength >= 15 && this.CheckNodeRect(target, this.thing('信'))) {
      target.need(ChildMoveEvent).offEvent();
      this.PlaySound('开锁');
      this.specialData[`click_${this.thing('信').uuid}`] = 0;
    } else target.setPosition(home.x, home.y);
    this.clickType = 0;
  }
  override onChildJustClick(): void {
    this.timeDie += 10;
  }
  thing(name: string): Node {
    return this.clickNodeData[name] as Node;
  }
}

test('a level that extends the exported FindPicture is played to its win', () => {
  const { level, log, events } = stage(Outsider, {
    answers: { 猫: [0, 400, 100], 信: [400, 0, 100] },
    things: { 钥匙: [-400, 0, 100], 闹钟: [0, -400, 100] },
    answerCount: 2,
  });
  const [cat, letter, key] = [level.thing('猫'), level.thing('信'), level.thing('钥匙')];
  expect(level.time?.text).toBe('时间:30s');

  finger(cat);
  finger(letter); // still locked away: a miss
  finger(level.thing('闹钟')); // ten seconds, and a miss as well
  expect([level.answerNum, level.timeDie]).toEqual([1, 30]);

  finger(key, cat);
  expect([key.x, key.y, level.timeDie]).toEqual([-400, 0, 30]);
  finger(key, letter);
  finger(letter);
  expect(level.answerLabels.map((label) => label.text)).toEqual(['猫', '信']);
  expect(log).toEqual(['成功', '猫', '开锁', '成功', '信']);
  run(4.9);
  expect(events).toEqual([]);
  run(0.2);
  expect([events, level.timeDie]).toEqual([['open gamesucess'], 30]);
});

test('its slots keep what else they show, and its picture grows as far as it says', () => {
  const { level } = stage(Outsider, {
    answers: { 猫: [0, 400, 100], 信: [400, 0, 100] },
    things: { 钥匙: [-400, 0, 100], 闹钟: [0, -400, 100] },
  });
  finger(level.thing('猫'));
  level.viewport.zoom(9);
  expect([level.answerFather?.children[0]?.child('框').active, level.showImg.scale]).toEqual([true, 3]);
});

test('a level that only notes that a finger has come down leaves the dragging to the exported FindPicture', () => {
  class Noter extends FindPicture {
    override start(): void {
      super.start();
      this.StartAddNodeEvent('钥匙');
    }
    override onChildTouchStart(): void {
      if (this.clickType !== 0) return;
      this.clickType = 1;
      this.childeMoveLength = 0;
    }
  }
  const { level, picture } = stage(Noter, { things: { 钥匙: [0, 0, 100] } });
  const key = picture.child('钥匙');
  for (const x of [140, 280]) {
    const at = key.toWorld();
    finger(at, { x: at.x + 70, y: at.y });
    expect([key.x, level.clickType, level.childeMoveLength]).toEqual([x, 0, 70]);
  }
});
