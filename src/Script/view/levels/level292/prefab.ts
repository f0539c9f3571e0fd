/*
 * Lays out level 292 as one prefab with three scenes, and adds its spoken lines, sounds, cover and
 * answer strip. The corridor is visible from the start; the script enters the other two by name.
 * Part names are what ties this to the script: the clues are named after the keys of the corridor
 * and room tables, so a name changed in one place must change in the other. Parts marked hidden
 * wait until the script shows them.
 */
import { focus, photo } from '#art/kit/index.ts';
import { bundle, limitSeconds, node, overlay, pic, ref, spoken, states } from '#art/prefab/index.ts';
import { background, strip } from '#script/view/base/prefab.ts';
import { cameraStates, knockMark } from '#script/view/kinds/StoryScene/prefab.ts';
import { secret, seenThrough, xray, xrayLevel } from '#script/view/kinds/Xray/prefab.ts';
import { corridor, HAND, LAUGH, OPENING, room, WELCOME } from './data.ts';
import {
  ajar, boss, brokenLock, claw, cleaner, closet, darkDoor, finder, footage, hallway, hand, quilt, roomDoor, secrets,
  seepage, shoe, suite, unmasked, wrapped,
} from './drawings.ts'; // biome-ignore format: a list
import { Level_292 } from './script.ts';

/**
 * The three backgrounds share one density, so a change here reaches them together.
 */
const backdrop = { density: 0.58 } as const;

/**
 * Positions count from the middle of the scene with y upwards, while the drawings count from their
 * top left corner with y downwards. The corridor door, 520 wide and 1000 tall at y 300, therefore
 * ends at y -200, which is 1650 + 200 = 1850 in the drawing, exactly where the floor begins. A new
 * width for a door needs a new y, or it leaves the floor. The hand comes after the quilt in the
 * list, and the two have to stay close together, since the player finds the one by searching the
 * other.
 */
export default bundle({
  prefabs: {
    'prefab/level': xrayLevel(Level_292, {
      width: 1900,
      counts: ['诡异之处 ', 0],
      lens: { at: [300, 290], hidden: true },
      scene: [
        node('scene1', {}, [
          background('走廊', hallway, undefined, backdrop),
          states('点击门框', { 关: { art: roomDoor, look: 'paper' }, 开: { art: ajar, look: 'paper' } }, 150, 300, 520),
          pic('点击水渍', seepage, 150, -315, 520, { look: 'bare' }),
          pic('点击门锁', brokenLock, 460, 250, 240, { look: 'bare' }),
          pic('点击鞋子', shoe, 400, -720, 230, { look: 'rim', turn: 10 }),
          pic('保洁', cleaner, -430, -480, 580),
        ]),
        node('scene2', { hidden: true }, [
          background('客房', suite, undefined, backdrop),
          states('门', { 关: { art: roomDoor, look: 'paper' }, 开: { art: darkDoor, look: 'paper' } }, 560, 465, 380),
          states('摄像头', cameraStates, 830, 850, 240),
          xray('透视电视', secrets.电视, 110, 680, 420),
          xray('透视浴缸', secrets.浴缸, -470, 100, 560),
          xray('透视枕头', secrets.枕头, -230, -350, 380),
          xray('透视被子', { looks: quilt }, -230, -690, 900),
          xray(HAND, { hides: hand }, -220, -630, 250, { hidden: true }),
          states('老板', { 笑: boss, 凶: unmasked }, 490, 300, 480, { hidden: true }),
          xray('透视注射器', secrets.注射器, 380, -400, 320),
          xray('透视酒杯', secrets.酒杯, 380, -190, 190),
          xray('透视麻绳', secrets.麻绳, 555, -800, 400),
          xray('透视鞭子', secrets.鞭子, 290, -950, 220),
          xray('透视木工锯', secrets.木工锯, -380, -1090, 540),
        ]),
        node('scene3', { hidden: true }, [
          background('录像', footage, undefined, backdrop),
          pic('门', closet, 300, 300, 520, { look: 'paper' }),
          pic('尸体', wrapped, 300, -330, 760, { look: 'paper', hidden: true }),
          pic('手', claw, 1000, -310, 900, { look: 'bare', hidden: true }),
          knockMark(230, 350),
        ]),
      ],
      above: [
        pic('取景框', finder, 0, -95, undefined, { look: 'bare', density: 1, hidden: true }),
        overlay('alertX'),
        overlay('alertLB', '#4a0a1c', {}, [
          pic('线', focus('#160d28', 750, 1700), 0, 0, 800, { look: 'bare', density: 0.5 }),
          pic('老板', unmasked, -50, -140, 960, { look: 'bare', density: 0.8 }),
        ]),
      ],
      values: { hei: ref('alertX') },
    }),
  },
  lines: limitSeconds(
    {
      ...spoken('auntie', [OPENING, ...Object.values(corridor), ...Object.values(room)]),
      ...spoken('boss', [WELCOME, room[HAND] as string, LAUGH]),
      啊: ['auntie', '啊！'],
    },
    2,
  ),
  sounds: [['bgm1', '夜半'], ['bgm2', '紧张'], '成功', '开门', '电流声', '敲门声', '恐怖转场'],
  cover: photo('#5a4a7d', [ajar, 206, 140, 110], [cleaner.as({ mood: 'scared' }), 96, 176, 150]),
  answer: strip(
    ['点水渍、鞋子、门锁\n再点门', seepage, shoe, brokenLock, ajar],
    ['放大镜拖到这八样上\n各点一下', ...Object.values(secrets).map(seenThrough)],
    ['点右上角的摄像头\n再点门和地上的人', cameraStates.闪, closet, wrapped],
    ['放大镜拖到被子上\n点一下那只手', seenThrough(secret(quilt, [hand, 460, 190, 250]))],
  ),
});
