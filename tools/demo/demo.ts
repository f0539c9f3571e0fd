/** The engine on one page, without the game: touches, actions, a mask, a paper doll that talks, and sound. */
import {
  Assets,
  backOut,
  call,
  Drawing,
  forever,
  game,
  Label,
  Mask,
  moveBy,
  Node,
  quadInOut,
  Skeleton,
  Sprite,
  scaleTo,
  sequence,
  type TouchEvent,
  turnBy,
  Widget,
} from '#engine';
import { FetchedBundles } from '#engine/view/bundles.ts';
import { Page } from '#engine/view/page.ts';
import { WebAudio } from '#engine/view/web-audio.ts';

const audio = new WebAudio();
game.reset({ assets: new Assets(new FetchedBundles(audio)), audio });
const page = await Page.open(game, document.querySelector('#game') as HTMLElement);
page.run();

const stage = game.world.root.addChild(new Node('stage'));
stage.add(Widget, { left: 0, right: 0, top: 0, bottom: 0 });
const put = (x: number, y: number, width: number, height = width, parent = stage): Node =>
  parent.addChild(new Node()).setPosition(x, y).setSize(width, height);
const write = (text: string, y: number, size = 40): Node => {
  const node = put(0, y, 0);
  node.color = 0x402a32;
  node.add(Label, { text, font: 'title', fontSize: size });
  return node;
};

const [shell, home, level] = await Promise.all(['Gamebase', 'Home', 'level242'].map((name) => game.assets.load(name)));
put(0, 0, 2000).add(Drawing).rect(-1000, -1000, 2000, 2000, { fill: 0xfff3cf });
write('拖贴纸，点人说话', 560, 64);

// A sticker that the finger drags, and that springs when it is let go.
const shark = put(-200, 330, 0);
shark.add(Sprite, { picture: home?.picture('鲨鱼') ?? null });
shark.on('touchmove', ({ touch }: TouchEvent) => void shark.setPosition(shark.x + touch.dx, shark.y + touch.dy));
shark.on('touchend', () => void shark.run(scaleTo(0.15, 1.3), scaleTo(0.3, 1, 1, backOut)));

// A round window: what lies behind it goes on turning.
const porthole = put(200, 330, 220);
porthole.add(Mask, { shape: 'ellipse' });
put(0, 0, 220, 220, porthole).add(Drawing).rect(-110, -110, 220, 220, { fill: 0x3aa0d8 });
const pot = put(0, 0, 0, 0, porthole);
pot.add(Sprite, { picture: home?.picture('茶壶') ?? null });
pot.run(forever(sequence(turnBy(2, 360), moveBy(0.5, 0, 60, quadInOut), moveBy(0.5, 0, -60, quadInOut))));

// A paper doll that says one of its lines when it is tapped, for as long as the line lasts.
const [name = ''] = level?.list('armatures') ?? [];
const doll = put(0, -380, 300, 500);
const skeleton = doll.add(Skeleton, { armature: level?.armature(name) ?? null });
const [quiet = '', talks = ''] = skeleton.animations;
const lines = level?.list('sounds') ?? [];
const words = write('……', 20);
doll.on('touchend', () => {
  const sound = level?.sound(lines[Math.floor(game.random() * lines.length)] ?? '');
  const done = (): void => {
    skeleton.play(quiet);
    words.need(Label).text = '……';
  };
  skeleton.play(talks, 0);
  words.need(Label).text = sound?.path.replace('sound/', '') ?? '（没有声音）';
  if (!sound || !game.audio.play(sound, { ended: done })) doll.run(moveBy(1, 0, 0), call(done));
});
console.log(`${shell?.name}, ${home?.name} and ${level?.name} are there`);
document.title = 'ready';
