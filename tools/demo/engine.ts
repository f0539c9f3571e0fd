import {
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
} from '#engine';

/** The engine without the game and without a prefab: touches, actions, a mask, a paper doll that talks, and sound. */
export default async function engine(stage: Node): Promise<void> {
  const put = (x: number, y: number, width: number, height = width, parent = stage): Node =>
    parent.addChild(new Node()).setPosition(x, y).setSize(width, height);
  const write = (text: string, y: number, size = 40): Node => {
    const node = put(0, y, 0);
    node.color = 0x402a32;
    node.add(Label, { text, font: 'title', fontSize: size });
    return node;
  };

  const [home, level] = await Promise.all(['Home', 'level242'].map((name) => game.assets.load(name)));
  await game.assets.loadDeferred('Gamebase'); // the letters that levels share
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
}
