import { beforeEach, expect, test, vi } from 'vitest';
import { dictionary, game, inRows, Label, RichText } from '#engine';
import { box, picture } from '#test/engine.ts';

const WORDS = `今天 没有 办法 番茄 番茄酱 多放 很好 来给 的是 味精 萨克斯 学习 天天 向上 暖气 手风琴 手指 骨折 诊断书 乒乓 鸡蛋 作业 热水袋 泳帽
  职场 豪宅 迷路 圣诞老人 洗澡巾 结账 负心汉 不能 轮滑 单脚 考试 100个 别想 王大爷 爱心 龙王 饮水机 灯泡 其实 知道
  儿子 去世 多年 陪我 好碗 好像 有人 找个 地方 起来 亲眼 看见 爸妈 已经 海里 群主 《聊斋》 孩子 你们 教材 准备 开学`;

beforeEach(() => {
  game.reset();
  dictionary.set('a level', new Set(WORDS.split(/\s+/)));
});

test.each([
  ['between characters', '一二三四五六七', 120, ['一二三', '四五六', '七']],
  ['never before a closing sign', '你好吗？我很好。', 120, ['你好', '吗？我', '很好。']],
  ['never after an opening sign', '他说（真的）', 120, ['他说', '（真', '的）']],
  [
    'not within words, but within one wider than a line',
    'go home 欢迎ABCDEFGH',
    120,
    ['go', 'home', '欢迎', 'ABCD', 'EFGH'],
  ],
  ['before a word, not inside it', '今天这事没有办法', 210, ['今天这事', '没有办法']],
  ['not before the tail of a word', '我输的不是番茄酱', 280, ['我输的不是', '番茄酱']],
  ['before the first character of a clause', '秘方：多放味精', 160, ['秘方：', '多放味精']],
  ['before a word that only the game knows', '花洒萨克斯', 160, ['花洒', '萨克斯']],
  [
    'not inside a word that nobody knows',
    '今天这事没有300个达不溜你别想走',
    400,
    ['今天这事没有', '300个达不溜你别想走'],
  ],
  ['after a wide space, which takes no room', '学习　天天向上', 80, ['学习', '天天', '向上']],
  ['until none is too wide', '这是 —', 80, ['这', '是', '—']],
  ['where the text says so', '甲\n\n乙', 120, ['甲', '', '乙']],
])('lines break %s', (_, text, width, lines) => {
  const label = box('x', 0, 0, width, 0).add(Label, { text, fontSize: 40, overflow: 'wrap' });
  expect(label.lines).toEqual(lines);
  expect(label.node.height).toBe(lines.length * 52);
});

test('a label has its size at once, whatever changes', () => {
  const label = box('x', 0, 0, 0, 0).add(Label, { text: '你好', fontSize: 40 });
  expect([label.node.width, label.node.height]).toEqual([80, 52]);
  label.text = '你好吗\n好';
  expect([label.node.width, label.node.height]).toEqual([120, 104]);
  label.overflow = 'wrap';
  label.node.width = 40;
  expect(label.node.height).toBe(4 * 52);
});

test('text shrinks into its box without cutting numbers', () => {
  const label = box('x', 0, 0, 100, 40).add(Label, { text: '123456789', fontSize: 40, overflow: 'shrink' });
  expect(label.lines).toEqual(['123456789']);
  expect(label.drawnSize).toBeLessThan(21);
  label.text = '12';
  expect([label.drawnSize, label.node.width, label.node.height]).toEqual([40, 100, 40]);
  label.text = '一二三四五六七八';
  label.node.height = 60;
  expect([label.lines.length, label.drawnSize]).toEqual([2, 25]); // lines come closer as their letters get smaller
});

test('a page of text in a small box ends its search for a size soon', () => {
  const label = box('x', 0, 0, 300, 80).add(Label, { fontSize: 40, overflow: 'shrink' });
  const lay = vi.spyOn(label as unknown as { lay(): number }, 'lay');
  label.text = '抱歉，服务器开小差了。'.repeat(60);
  expect(lay.mock.calls.length).toBeLessThan(20);
});

test.each([
  ['暖气手风琴', ['暖气', '手风琴']],
  ['手指骨折诊断书', ['手指骨折', '诊断书']],
  ['乒乓土鸡蛋', ['乒乓', '土鸡蛋']],
  ['求狗吃作业', ['求狗', '吃作业']],
  ['热水袋泳帽', ['热水袋', '泳帽']],
  ['职场牛人', ['职场牛人']],
  ['1800平豪宅', ['1800平', '豪宅']],
  ['迷路圣诞老人', ['迷路', '圣诞老人']],
  ['洗澡巾 热水袋', ['洗澡巾', '热水袋']],
])('%s shrinks into lines of much the same length', (text, lines) => {
  const label = box('x', 0, 0, 112, 52).add(Label, { text, fontSize: 26, lineHeight: 26, overflow: 'shrink' });
  expect([label.lines, label.drawnSize]).toEqual([lines, 26]);
});

test('rich text: looks, pictures and lines have their places, and the node their size', () => {
  const face = picture('face', 60, 30);
  const text = '红<color=#f00>色<size=20>小</size></color><br/><img src=face/>好<3';
  const rich = box('x', 0, 0, 0, 0).add(RichText, { text, fontSize: 40, align: 'center', pictures: { face } });
  expect(rich.parts.map((p) => [p.text || p.picture?.path, Math.round(p.x), p.y, p.size, p.color])).toEqual([
    ['红', 33, 26, 40, undefined],
    ['色', 73, 26, 40, 0xff0000],
    ['小', 113, 26, 20, 0xff0000],
    ['face', 0, 78, 40, undefined],
    ['好<3', 80, 78, 40, undefined],
  ]);
  expect([Math.round(rich.node.width), rich.node.height]).toEqual([166, 104]);
});

test.each([
  ['结账！', 7, '结账！'],
  ['好啊，你个负心汉！', 7, '好啊，/你个负心汉！'],
  ['腿断了就不能轮滑？我练的是单脚！', 10, '腿断了就不能轮滑？/我练的是单脚！'],
  ['腿断了就不能轮滑？我练的是单脚！', 7, '腿断了/就不能轮滑？/我练的是单脚！'],
  ['今天我考试打了个零分。', 7, '今天我考试/打了个零分。'],
  ['今天这事没有100个达不溜你别想走', 10, '今天这事没有100个/达不溜你别想走'],
  ['今天来给王大爷献爱心！', 7, '今天来给/王大爷献爱心！'],
  ['龙王饮水机', 4, '龙王/饮水机'],
  ['坏的是里屋的灯泡。', 7, '坏的是里屋的/灯泡。'],
  ['其实我早知道了，我儿子去世多年，能陪我多聊会嘛？', 10, '其实我早知道了，/我儿子去世多年，/能陪我多聊会嘛？'],
  ['要饭也得有个好碗吧？', 7, '要饭也得/有个好碗吧？'],
  ['好像有人来了先找个地方躲起来', 10, '好像有人来了/先找个地方躲起来'],
  ['我亲眼看见爸妈已经掉海里了', 7, '我亲眼看见爸妈/已经掉海里了'],
  ['群主说，带本《聊斋》才让进群。', 7, '群主说，/带本《聊斋》/才让进群。'],
  ['孩子们你们教材来啦准备开学吧', 10, '孩子们你们教材来啦/准备开学吧'],
])('%s in rows of %i', (line, longest, rows) => {
  expect(inRows(line, longest)).toBe(rows.replaceAll('/', '\n'));
});
