/*
 * Plays the level from street to last proof and takes pictures on the way. The waits outlast the
 * script's own times: 0.7 for the phone's flight of 0.5, 1.1 for granny's leap of one second.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const key of ['孙子', '手表', '皮带', '大哥大', '路人']) await p.tap(`点击${key}`);
  await p.wait(0.5);
  await p.shot('street');
  await p.tap('点击手机');
  await p.wait(0.7);
  await p.shot('phone');
  await p.tap('点击显示手机特写');
  await p.wait(1);
  await p.shot('video');
  await p.tap('点击摄像头');
  await p.swipe('移动垃圾桶', 100, 0);
  await p.tap('点击番茄酱显示');
  await p.wait(0.6);
  await p.swipe('移动路人手', 0, -60);
  await p.drag('移动蛇', '点击奶奶');
  await p.shot('snake');
  await p.wait(1.1);
  await p.drag('移动放大镜', '点击录音笔');
  await p.shot('lens');
  await p.tap('点击录音笔');
  await p.drag('移动放大镜', '点击手机聊天记录');
  await p.tap('点击手机聊天记录');
  await p.shot('chat');
  await p.tap('点击聊天记录');
});
