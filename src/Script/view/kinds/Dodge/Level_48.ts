import { call, distance, type Label, moveBy, type Node, register, scaleTo, type Vec2, wait } from '#engine';
import { oneOf } from '#script/common/shuffled.ts';
import { beat, fadeOut, pulses, showOnly } from '#script/view/base/moves.ts';
import { soundVerdict } from '#script/view/base/verdict.ts';
import { BulletNode_48, MoveType, OUTSIDE } from './BulletNode_48.ts';
import { DodgeField } from './DodgeField.ts';

register({ BulletNode_48 });

const SWEEPS = {
  unrolls: [scaleTo(0.25, 1), wait(1)],
  pounces: [wait(1), moveBy(0.25, 2500, 0), wait(1)],
};

/** How the first boss attacks. */
export interface Opening {
  /** Each is fired as a fan of its characters. */
  phrases: readonly string[];
  /** Seconds between two of them. */
  every: number;
  /** 1: each is spoken. 2: the first, the third and so on. */
  spokenEvery: number;
  /** The sweep that ends it: so many seconds after the first phrase, what is said, and how it moves. */
  sweep: { after: number; says: readonly string[]; moves: keyof typeof SWEEPS };
}

/** What is said when the level begins. */
export const TAUNT = '雕虫小技班门弄斧';
/** What the task says once the goal is reached. */
export const ENCORE = '过关！还能撑多久？';
/** Where the bosses stand while the player keeps away. */
export const BOSS_HOME: Vec2 = { x: 0, y: 260 };
/** A boss comes for a player who is less than this below it. */
const BOSS_SIGHT = 250;
/** What the clock says at first. */
const START = 999;
/** What it says when the player has held out long enough, and its colour from then on. */
const GOAL = START - 60;
const WON = 0x7dff8a;
const SIDE_ROWS = [350, 300, 200, 150, 100, 50, 0, -50, -100, -200, -300, -400, -500];
const BOUNCERS = [400, 250, 100, -50, -200, -350, -500].map((y) => ({ x: 300, y }));

/** Moves a node so far straight towards a point. */
function approach(node: Node, goal: Vec2, far: number): void {
  const share = far / (distance(node, goal) || 1);
  node.setPosition(node.x + (goal.x - node.x) * share, node.y + (goal.y - node.y) * share);
}

/** Three bosses attack in turn, and the player must hold out for 60 seconds. */
export class Level_48 extends DodgeField {
  override levelNum = 48;
  /**
   * A bullet is a copy of one picture. The children of 1 are the looks of homing bullets, the first also that of the
   * bouncers; 2 is the shield; 3 has a child named after each character; 4 the looks of side bullets; 5 is the sweep.
   */
  BulletNode1!: Node;
  BulletNode2!: Node;
  BulletNode3!: Node;
  BulletNode4!: Node;
  BulletNode5!: Node;
  /** Marks the ground where the sweep will come, until it has. */
  lane!: Node;
  /** Holds the three bosses. */
  viewType!: Node;
  /** Says beside the clock what is asked. */
  TaskLabel!: Label;
  /** Says large on the ground how long the player must still hold out. */
  LeftLabel!: Label;
  opening!: Opening;

  readonly bounds = { LeftX: -290, RightX: 290, TopX: 387.5, BottomX: -530 };
  NowTime = START;
  protected get hasHeldOut(): boolean {
    return this.NowTime <= GOAL;
  }
  /** False while the shield is on. */
  isCanHit = true;
  /** The boss who is shown, and how many units a second he goes. */
  viewTypeNode!: Node;
  bulletSpeed = 100;

  private viewTypeNodeIsMove = false;
  /** How many volleys and side bullets have been fired. */
  private Level1Index = 0;
  private levelZiIndex = 0;

  override onLoad(): void {
    super.onLoad();
    this.ShowLevelType(1);
    this.PlaySound(TAUNT);
    this.scheduleOnce(this.firstPhase, 2);
  }

  override update(dt: number): void {
    if (!this.IsMove || this.IsGameOver) return;
    const { viewTypeNode: boss, PlayerNode: player } = this;
    if (boss.y - player.y < BOSS_SIGHT) {
      approach(boss, player, this.bulletSpeed * dt);
      this.viewTypeNodeIsMove = true;
      if (distance(boss, player) < 5) this.GameOver();
    } else if (this.viewTypeNodeIsMove) {
      approach(boss, BOSS_HOME, this.bulletSpeed * dt);
      if (distance(boss, BOSS_HOME) < 5) boss.setPosition(BOSS_HOME.x, BOSS_HOME.y);
    }
  }

  private ShowLevelType(phase: number): void {
    showOnly(this.viewType, phase - 1);
    this.viewTypeNode = this.viewType.children[phase - 1] as Node;
  }
  protected override showTime(seconds: number): void {
    super.showTime(seconds);
    if (seconds > GOAL) this.LeftLabel.text = `再撑${seconds - GOAL}秒`;
    else if (seconds === GOAL) this.cheer();
  }
  private cheer(): void {
    soundVerdict(true);
    this.LeftLabel.text = '过关！';
    this.TaskLabel.text = ENCORE;
    for (const { node } of [this.TaskLabel, this.TimeLabel]) {
      node.color = WON;
      node.run(pulses());
    }
  }
  private AddTime(): void {
    this.showTime(this.NowTime - 1);
    if (this.NowTime > 0) return;
    this.unschedule(this.AddTime);
    this.win(0);
  }

  // ---- The first boss: phrases, then the sweep

  private firstPhase(): void {
    const { phrases, every, sweep } = this.opening;
    this.ShowMa();
    this.schedule(this.ShowMa, every, phrases.length - 2);
    this.showTime(this.NowTime);
    this.schedule(this.AddTime, 1);
    this.scheduleOnce(this.ShouTouxi, sweep.after);
  }
  private ShowMa(): void {
    const volley = this.Level1Index++;
    const phrase = this.opening.phrases[volley] as string;
    const side = volley % 2 ? -1 : 1;
    [...phrase].forEach((character, i) => {
      const direction = { x: side * 1.5 * (i - 3), y: -8 + 0.4 * Math.abs(i - 2) };
      this.fire(this.BulletNode3.child(character), MoveType.phrase, this.viewTypeNode, direction);
    });
    if (volley % this.opening.spokenEvery === 0) this.PlaySound(phrase);
  }
  private ShouTouxi(): void {
    const { says, moves } = this.opening.sweep;
    const sweep = this.fire(this.BulletNode5, MoveType.sweep, this.BulletNode5);
    for (const line of says) this.PlaySound(line);
    sweep.node.run(
      ...SWEEPS[moves],
      call(() => {
        this.scheduleOnce(this.secondPhase, 1);
        sweep.end();
      }),
    );
  }

  // ---- The second: bullets from the sides

  private secondPhase(): void {
    this.ShowLevelType(2);
    fadeOut(this.lane, 1);
    this.ShowZi();
    this.schedule(this.ShowZi, 0.5, 29);
    this.scheduleOnce(this.thirdPhase, 20);
  }
  private ShowZi(): void {
    const [x, type] = this.levelZiIndex++ % 2 ? [-OUTSIDE, MoveType.rightward] : [OUTSIDE, MoveType.leftward];
    const { node } = this.fire(oneOf(this.BulletNode4.children), type, { x, y: oneOf(SIDE_ROWS) });
    node.scaleX = -Math.sign(x); // they are drawn flying to the right
  }

  // ---- The third: homing bullets without end, shields and bouncers

  private thirdPhase(): void {
    this.ShowLevelType(3);
    this.startChase();
    this.schedule(this.AddBulletNode2, 10);
    this.scheduleOnce(() => BOUNCERS.forEach(this.foretell), 9);
    this.scheduleOnce(this.AddBulletNode_Type1, 10);
  }
  protected addChaser(at: Vec2): void {
    this.fire(oneOf(this.BulletNode1.children), MoveType.homing, at);
  }
  private AddBulletNode2(): void {
    this.fire(this.BulletNode2, MoveType.shield, this.GetBulletPos());
  }
  private AddBulletNode_Type1(): void {
    for (const place of BOUNCERS) this.fire(this.BulletNode1.children[0] as Node, MoveType.bouncer, place);
  }

  // ---- Shots and hits

  private fire(look: Node, type: MoveType, { x, y }: Vec2, direction?: Vec2): BulletNode_48 {
    const bullet = this.swarm.launch(look.clone().need(BulletNode_48), x, y);
    bullet.setTarget(this.PlayerNode, this.HitCallBack, type, direction);
    return bullet;
  }
  private readonly HitCallBack = (type: MoveType, bullet: BulletNode_48): void => {
    if (type === MoveType.shield) {
      this.shield(true);
      this.scheduleOnce(this.SetCanHit, 3);
      bullet.end();
    } else if (this.isCanHit) {
      this.GameOver();
      if (type !== MoveType.sweep) bullet.node.run(beat(0.2, 2)); // so that one sees what it was
    }
  };
  private SetCanHit(): void {
    this.shield(false);
  }
  private shield(on: boolean): void {
    this.isCanHit = !on;
    this.PlayerNode.child('wudi').active = on;
  }

  /** What is already set to happen once still does. */
  protected override GameOver(): void {
    for (const repeated of [this.AddBulletNode, this.AddBulletNode2, this.AddTime, this.ShowMa, this.ShowZi])
      this.unschedule(repeated);
    for (const bullet of this.swarm.bullets) bullet.GameOver();
    super.GameOver();
  }
}
