/*
 * Answers taps on the guests and the sedan chair, and runs the steps that lead to 童子尿. The hammer
 * breaks the jar for a bottle of water, the scholar drinks it and leaves the empty bottle, and he
 * fills that in turn. Each step gains the thing that the next one needs, so the order holds
 * without a flag of its own.
 */
import { call, fadeTo, hide, type Node, turnBy } from '#engine';
import { jdSpeak, type Story } from './data.ts';
import { gain, rock, trickle } from './moves.ts';

const SCHOLAR = '宁采臣';
const SERVANTS = ['白天家丁1', '白天家丁2'];

/** The courtyard by day: the guests, the hammer, and how water becomes something stronger. */
export class Wedding {
  /** The next line of the blessing. */
  private jdCount = 0;

  constructor(private readonly story: Story) {}

  wire(): void {
    const { story } = this;
    for (const servant of SERVANTS) story.onTap(servant, () => this.bless(servant));
    story.onTap('白天小孩', () => this.cheer(), { always: true });
    this.onNudge('白天轿子/帘子', () => this.drawCurtain());
    this.onNudge('白天轿子/背景色', () => this.tickleBride());
    this.onNudge('白天瓦罐', () => story.part('白天瓦罐').run(rock(5)));
    this.onNudge('白天门', () => story.PlaySound('敲门声'));
    const targets = ['白天瓦罐', SCHOLAR, ...SERVANTS, '白天轿子/新娘cz'];
    story.use('锤子', targets, (target) => this.strike(target), { ghost: null, again: true });
    story.use('水瓶', [SCHOLAR], () => this.drink());
    story.use('空瓶', [SCHOLAR], () => this.fill());
  }
  /** A tap that takes half a second. */
  private onNudge(part: string, answer: () => void): void {
    this.story.onTap(part, () => {
      this.story.lockFor(0.5);
      answer();
    });
  }

  /**
   * Both servants share one counter, so the lines go on in order whoever is tapped: 0, 1, 2, 3,
   * then 0 again. The remainder keeps the count in range, so the fallback to the first line is not
   * reached.
   */
  private bless(servant: string): void {
    this.story.speak(servant, jdSpeak[this.jdCount] ?? jdSpeak[0], 3);
    this.story.mime(servant, 'shuohua', 3, 'daiji');
    this.jdCount = (this.jdCount + 1) % jdSpeak.length;
  }
  private cheer(): void {
    this.story.speak('白天小孩', '又有喜糖吃啦');
    this.story.mime('白天小孩', 'shuohua_xiaohai', 2, 'daiji_xiaohai');
  }
  private drawCurtain(): void {
    // Disabled before it fades, so that a second tap during the half second gets no answer.
    this.story.disable('白天轿子/帘子');
    this.story.hide('白天轿子/帘子', 0.5);
  }
  private tickleBride(): void {
    for (const bride of this.story.parts(['白天轿子/透视新娘x/新娘', '白天轿子/透视新娘/新娘'])) bride.run(rock(2));
    this.story.PlaySound('嗯');
  }

  // ---- The hammer

  private strike(target: Node): void {
    const { story } = this;
    const hammer = target.child('锤子');
    const land = (): void => {
      story.bag.hold('锤子');
      this.react(target);
    };
    story.takeOut('锤子');
    // A finished strike leaves the hammer at -20 degrees and faded out, so its pose is set afresh
    // before each run. The blow lands 0.9 s in (0.2 + 0.5 + 0.2); only then does the tool return
    // to the hand and the target react.
    hammer.stop();
    hammer.active = true;
    hammer.opacity = 1;
    hammer.angle = 0;
    hammer.run(
      fadeTo(0.2, 255),
      turnBy(0.5, -90),
      turnBy(0.2, 90),
      call(land),
      turnBy(0.1, -20),
      fadeTo(0.2, 0),
      hide(),
    );
  }
  /**
   * The name is the last part of the target's path, so the bride is known here as 新娘cz. The
   * scholar and the servants share the last branch, which locks for 2 s, as long as their clip.
   */
  private react(target: Node): void {
    const { story } = this;
    if (target.name === '白天瓦罐') this.breakJar(target);
    else if (target.name === '新娘cz') {
      story.unlock();
      story.speak('白天轿子', 'xxx');
    } else {
      const isScholar = target.name === SCHOLAR;
      story.speak(target, isScholar ? '放过我把' : '啊赔钱');
      story.mime(target, isScholar ? 'daiji_weiqu' : 'daiji_naolu', 2, 'daiji');
      story.lockFor(2);
    }
  }
  private breakJar(jar: Node): void {
    const { story } = this;
    story.PlaySound('瓦罐被打碎');
    story.disable(jar);
    jar.width = 0; // shards hold no second bottle
    story.hide(jar.child('瓦罐'));
    story.show(jar.child('瓦罐碎'));
    gain(story, jar.child('水瓶'));
  }

  // ---- The scholar is thirsty

  private drink(): void {
    const { story } = this;
    story.takeOut('水瓶');
    story.hide('想要');
    story.actOnce(SCHOLAR, 'hejiu', () => {
      story.playClip(SCHOLAR, 'daiji_hejiu');
      story.PlaySound('喝水');
    });
    story.timeline([
      [2, () => story.playClip(SCHOLAR, 'daiji')],
      [2, () => story.setState('宁采臣/样子', '憋尿')],
      [2, () => story.speak(SCHOLAR, '憋不住了')],
      [2, () => gain(story, story.part('空瓶'))],
    ]);
  }
  private fill(): void {
    const { story } = this;
    story.takeOut('空瓶');
    // The pose is set first, since the stream that trickle is given lies inside it.
    story.setState('宁采臣/样子', '撒尿');
    story.PlaySound('尿尿声');
    trickle(story, story.part('宁采臣/样子/撒尿/尿'));
    story.timeline([
      [2, () => story.setState('宁采臣/样子', '宁采臣')],
      [2, () => gain(story, story.part('童子尿'))],
    ]);
  }
}
