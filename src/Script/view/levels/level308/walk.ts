import { walk } from '#workbench';

export default walk(async (p) => {
  const [hero, coach] = ['content/主角', 'content/教练'];
  /** Takes somebody to a place, and looks on for so long. */
  const take = async (who: string, to: string, seconds: number, shot: string): Promise<void> => {
    await p.drag(who, to);
    await p.wait(0.8);
    await p.shot(shot);
    await p.wait(seconds);
  };
  /** Reads a page, and the close-up that follows. */
  const look = async (thing: string, closeUp: string): Promise<void> => {
    await p.tap(`content/${thing}`);
    await p.wait(0.4);
    await p.tap('alertTX/bg');
    await p.wait(1.2);
    await p.shot('close');
    await p.tap(closeUp);
    await p.wait(0.5);
  };

  await p.wait(0.7);
  await p.tap(hero);
  await p.wait(3.1);
  await p.drag('仙人掌1', '仙人掌2');
  await take(hero, '跑步机', 2, 'cactus');

  await p.drag(hero, '游泳池');
  await p.wait(0.5);
  await p.shot('pool');
  await p.drag('sy', p.beside('sy', -150, -240));
  await p.wait(0.4);
  await p.shot('shark');
  await p.wait(2);

  await look('名片', '教练特写');
  await p.wait(1.5);
  await take(hero, '单车', 2.6, 'bike');
  await take(coach, hero, 1.6, 'squat');
  await p.drag(coach, '杠铃椅');
  await p.wait(2);
  await take(hero, '杠铃椅', 2.2, 'bench');

  await p.tap('抽屉');
  await look('手机', '帅哥特写');
  await p.shot('dream');
  await p.wait(1);

  await p.tap('计划表');
  await p.drag('bi', 'jhb');
  await p.wait(1.7);
  await p.shot('plan');
});
