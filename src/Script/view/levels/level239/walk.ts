import { carry, find, getCaught, push, tap } from '#script/view/kinds/TidyUp/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await getCaught(p);
  await p.shot('cell');
  await carry(p, '电焊', '窗户'); // too early: it falls on the monk, and everything begins anew
  await p.wait(1.2);
  await p.shot('ouch');
  await p.tap('收拾好了');
  await p.wait(1.2);
  await p.shot('bump');
  await p.ready();

  await find(p, '酒');
  await p.shot('left');
  await carry(p, '铁棍', '酒');
  await p.wait(0.3);
  await carry(p, '酒', '马桶');
  await tap(p, '家书');
  await p.shot('letter');
  await p.tap('alertTX/bg');
  await p.wait(0.3);
  await carry(p, '家书', '火盆');
  await tap(p, '地图');
  await p.shot('half');
  await tap(p, '地图');
  for (const thing of ['地图', '囚服']) await carry(p, thing, '白素贞');
  await carry(p, '镣铐', '镣铐点');
  await carry(p, '红薯', '火盆');
  await p.wait(0.6);
  await carry(p, '红薯', '白素贞');
  await p.wait(3);
  await carry(p, '雨伞', '窗户');
  await p.wait(0.4);
  await p.shot('gone');

  await push(p, '暗格板子', -90);
  await push(p, '草影', -90);
  await p.shot('right');
  await carry(p, '对讲机', '对讲机点');
  await carry(p, '逃生工具', '藏逃生工具点');
  for (const thing of ['铁棍', '电焊']) await carry(p, thing, '窗户');
  await p.wait(0.5);
  await p.shot('welded');
  await p.tap('收拾好了');
});
