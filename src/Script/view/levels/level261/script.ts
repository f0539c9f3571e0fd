/*
 * Wires the named nodes of the picture to taps, drags and the glass, and reports what is found to
 * the base class through OnAnswer. The way to the shoes is a chain: the carpet frees the key, the
 * key and the cutter each open the foremost shut door, the last door gives way to the cabinet, and
 * a tap on it after nine finds makes the father step aside from its key. Much of the state is held
 * in the active flags of the nodes, such as the cutter, the lock and the iron door. The rest is
 * the list of shut doors, the name for the bar and two flags for things that happen once.
 */
import { fadeTo, moveBy, type Node, Skeleton, scaleTo, wait } from '#engine';
import { beat, fadeOut } from '#script/view/base/moves.ts';
import { Speech } from '#script/view/base/Speech.ts';
import { lock } from '#script/view/base/screenLock.ts';
import { showTips } from '#script/view/base/tipBanner.ts';
import type { CounterOptions } from '#script/view/kinds/DebtLevel/DebtCounter.ts';
import type { EndOptions } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { PriceEntry } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';
import { hammer } from '#script/view/kinds/DebtLevel/hammer.ts';
import { PictureDebt } from '#script/view/kinds/DebtLevel/PictureDebt.ts';
import { box, slide } from '#script/view/kinds/DebtLevel/tools.ts';
import type { Prop } from '#script/view/kinds/FindPicture/Prop.ts';
import { ASIDE } from './data.ts';

/** The doors from the front to the back, and the finds that they are. */
const DOORS = [
  ['金门', '第一扇门'],
  ['铁门', '第二扇门'],
] as const;
/**
 * Shown both when the glass finds the locked cabinet and when the cabinet itself is tapped too
 * early.
 */
const LOCKED = '柜子被锁住了！';
/** Seconds that some finds let him wait for his line. */
const LATE: Record<string, number> = { 礼炮: 0.3, 现场表白: 3.5 };

/** A bride behind two doors, and her father in the way. */
export class Level_261 extends PictureDebt {
  /**
   * The two fireworks stay hidden until salute switches them on together.
   */
  heiYanHua!: Node;
  heiYanHua1!: Node;
  /** The father, who steps aside in the end. */
  zzxYueFu!: Node;
  tipsNode!: Node;

  /**
   * Shows what has been bargained off, not what is left: with 95 left it reads 5/100.
   */
  override counting: CounterOptions = { write: (left) => `${100 - left}/100`, jumps: false };
  override end: EndOptions = { testsFirst: true, stopsMusic: true };

  /**
   * Kept so that letIn can disable the hammer once the doors are gone.
   */
  private mallet!: Prop;
  /** What the bar calls the door that has just been opened. */
  private openedBy = '';
  /**
   * A copy, because openDoor shifts doors off it, while slotName still needs the full DOORS.
   */
  private readonly shut = [...DOORS];
  /**
   * The hand can be struck again and again, but only the first blow brings money.
   */
  private handHit = false;
  private steppedAside = false;

  override onLoad(): void {
    super.onLoad();
    if (this.lens) this.lens.looksAfter = 0.2;
  }
  /**
   * 门洞 is among the ignored names although tools are dropped on it, since carry takes it as a
   * target by itself. The three finds at the end are hooked with once, so that their effects
   * cannot repeat.
   */
  protected override setUp(): void {
    this.ignoreTaps('黑新郎', '场景花', '黑右伴郎', '铁门', '金门', '门洞', '窗户', '岳父手', '五金底图', '透视');
    this.setUpGlass();
    this.setUpDoors();
    this.setUpHammer();
    this.setUpCabinet();
    this.part('现场表白').once('found', this.confess, this);
    this.part('礼炮').once('found', this.salute, this);
    this.part('被锁住的柜子').once('found', () => this.ShowTips(LOCKED));
  }
  /**
   * The level can go while the heart is in the glass, and then no 'unseen' comes to end the
   * heartbeat.
   */
  override onDisable(): void {
    super.onDisable();
    this.voice.stop('心跳');
  }

  /** Shows a line on the banner. */
  ShowTips(text: string): void {
    showTips(this.tipsNode, text);
  }
  /**
   * The heartbeat is silenced before the base class handles the find, so that it does not run on
   * under what follows.
   */
  protected override found(thing: Node): void {
    if (thing.name === '爱你的心') this.voice.stop('心跳');
    super.found(thing);
  }
  /**
   * A door is listed by the tool that opened it: 第一扇门 reads 钥匙开门 if the key came first, and 电锯割门
   * if the cutter did. This relies on openedBy being set right before OnAnswer. Other finds keep
   * their own names.
   */
  protected override slotName({ name }: PriceEntry): string {
    return DOORS.some(([, find]) => find === name) ? this.openedBy : name;
  }
  /**
   * A name that is missing from LATE is spoken at once. The 3.5 seconds for 现场表白 match the lock in
   * confess, so his line comes after the groom's scene.
   */
  override SayForData(entry: PriceEntry, voiced = true): void {
    const late = LATE[entry.name];
    if (late) this.scheduleOnce(() => super.SayForData(entry, voiced), late);
    else super.SayForData(entry, voiced);
  }
  protected override succeed(): void {
    super.succeed(1);
  }
  private doll(name: string): Skeleton {
    return this.part(name).need(Skeleton);
  }

  // ---- What the glass shows

  /** Whoever is looked through holds still, and the groom's heart is heard until it is found. */
  private setUpGlass(): void {
    // The rest is a function, asked at each 'unseen', because the pose of 伴郎左 changes during play:
    // daiji1 while his cutter is there, the shrugging daiji2 once it is used up.
    const holdsStill = (shadow: string, who: string, rests: () => string): void => {
      this.part(shadow).on('seen', () => this.doll(who).play('ding', 0));
      this.part(shadow).on('unseen', () => this.doll(who).play(rests(), 0));
    };
    const cutter = this.part('切割机');
    holdsStill('黑新郎', '新郎', () => 'daiji1');
    holdsStill('黑左伴郎', '伴郎左', () => (cutter.active ? 'daiji1' : 'daiji2'));
    holdsStill('黑右伴郎', '伴郎右', () => 'daiji');

    // Only the first child, the drawing, beats, so the circle around it keeps its size. An active
    // Circle marks the heart as found, and looking at it again then starts no sound.
    const heart = this.part('爱你的心');
    heart.children[0]?.run(beat(0.2, 1.3));
    heart.on('seen', () => heart.child('Circle').active || this.PlaySound_Other('心跳', true));
    heart.on('unseen', () => this.voice.stop('心跳'));
  }
  /**
   * The times fit together: daiji2 runs five rounds of 0.7 seconds, which is the 3.5 of the lock
   * and of the return to daiji1. The bubble comes at 1.7 and lasts 1.5, so it is gone at 3.2. If
   * this was the last find needed, the method stops before the lock and the pose, and the ending
   * is not held up.
   */
  private confess(): void {
    const groom = this.part('新郎');
    this.PlaySound('成功音效');
    this.scheduleOnce(() => this.dialogue.show(groom, '额...忘词了', 1.5), 1.7);
    if (this.answerNum >= this.answerCount) return;
    this.pushGlassAside();
    this.doll('新郎').play('daiji2', 5);
    lock(this, 3.5);
    this.scheduleOnce(() => this.doll('新郎').play('daiji1', 0), 3.5);
  }
  /**
   * Moves the glass 200 right and 200 down from where it is, to uncover the groom while he acts.
   * Without a lens nothing happens, as the optional call does not even read glass.x.
   */
  private pushGlassAside(): void {
    const glass = this.lens?.node;
    glass?.setPosition(glass.x + 200, glass.y - 200);
    this.lens?.comeBack();
  }
  private salute(): void {
    this.heiYanHua.active = this.heiYanHua1.active = this.part('伴郎右').child('粒子').active = true;
    this.PlaySound_Other('礼炮');
  }

  // ---- The doors

  private setUpDoors(): void {
    // The carpet is 440 wide and goes from x 60 to -240, so its right edge moves from 280 to -20
    // and bares the key, which spans 60 to 240. The key is switched on at once but brought forward
    // only after the 0.5 seconds, or it would lie on top of the moving carpet. Its new index
    // leaves four siblings over it: of 30 children it becomes number 25, counted from 0.
    const [doorway, key, cutter] = [this.part('门洞'), this.part('钥匙'), this.part('切割机')];
    const blade = cutter.child('锯片');
    slide(this, '地毯', 'left', (carpet) => {
      key.active = true;
      carpet.run(moveBy(0.5, -300, 0));
      this.scheduleOnce(() => (key.siblingIndex = this.showImg.children.length - 5), 0.5);
    });
    this.carry('钥匙', { drop: { on: doorway, do: () => this.openDoor(key, '钥匙开门') } });

    const take = (): void => {
      blade.active = true;
      this.doll('伴郎左').play('daiji2', 0);
    };
    // Undoes take after a drop beside the doorway. After a hit it does not run: the blade stays
    // out for the sawing and 伴郎左 goes on shrugging.
    const giveBack = (): void => {
      blade.active = false;
      this.scheduleOnce(() => this.doll('伴郎左').play('daiji1', 0), 0.25);
    };
    // The cutter is set 100 left of and 60 below the middle of the doorway, at -100, -115. The
    // sawing takes 2 seconds and openDoor another 0.3, so the find counts 2.3 seconds after the
    // drop.
    const cut = (): void => {
      cutter.setPosition(doorway.x - 100, doorway.y - 60);
      this.PlaySound_Other('电锯切割');
      blade.child('火花').active = true;
      this.scheduleOnce(() => this.openDoor(cutter, '电锯割门'), 2);
    };
    this.carry('切割机', { pressed: take, missed: giveBack, drop: { on: doorway, do: cut } });
  }
  /** The foremost door that is still shut gives way, and the tool is found in its name. */
  private openDoor(tool: Node, how: string): void {
    // The door is taken off the list at once, so two tools in quick succession cannot get the same
    // one. The tool takes the name of the find because finds are told apart by node name. openedBy
    // waits for the callback: if the key opens at 1.8 and the cutter at 2.0, their finds come at
    // 2.1 and 2.3, and setting it earlier would list the key's door under the cutter. The 0.3
    // seconds also outlast the fade of 0.2, so the iron door is already inactive when it is
    // checked.
    const [door, find] = this.shut.shift() ?? DOORS[1];
    fadeOut(this.part(door), 0.2);
    tool.name = find;
    tool.active = false;
    this.scheduleOnce(() => {
      this.openedBy = how;
      this.OnAnswer(tool);
      if (!this.part('铁门').active) this.letIn();
    }, 0.3);
  }
  /**
   * The cabinet stands behind the doors and appears only now. The hammer's target, the iron door,
   * is gone, so the hammer is disabled and the hand leaves as well.
   */
  private letIn(): void {
    this.part('上锁的鞋柜').active = true;
    this.mallet.disable();
    fadeOut(this.part('岳父手'), 0.5);
  }

  // ---- His hand

  private setUpHammer(): void {
    const [hand, door] = [this.part('岳父手'), this.part('铁门')];
    // Both dolls return to daiji by themselves when da is complete. The check of the clip keeps
    // the end of other clips from restarting it.
    const fingers = hand.child('手').need(Skeleton);
    for (const doll of [fingers, this.doll('岳父')])
      doll.node.on(
        'skeleton',
        (what: string, clip: string) => what === 'complete' && clip === 'da' && doll.play('daiji', 0),
      );
    // A second blow repeats the pain but not the money. The hand is stopped first, so that its
    // swelling to five times its size and back starts anew instead of running against the one
    // before. The fingers play at half the father's speed.
    const hurt = (): void => {
      this.say('锤子');
      if (!this.handHit) this.AddMoney(this.priceDataMap.锤子?.price ?? 0);
      this.handHit = true;
      fingers.timeScale = 0.5;
      fingers.play('da', 2);
      this.doll('岳父').play('da', 2);
      hand.stop();
      hand.run(scaleTo(0.5, 5), scaleTo(0.5, 1));
    };
    // The target is the iron door, but the blow has to land on the hand, so the start is worked
    // out from the distance between them: 130 - 0 + 250 = 380 across and 70 + 35 + 180 = 285 up.
    // Because again allows more blows, hurt needs handHit.
    this.mallet = hammer(this, '锤子', {
      铁门: {
        from: [hand.x - door.x + 250, hand.y - door.y + 180],
        size: 1.3,
        ends: 0.6,
        again: true,
        steps: [[0.4, () => this.PlaySound('石头砸人')]],
        do: hurt,
      },
    });
  }

  // ---- The shoes

  private setUpCabinet(): void {
    const cabinet = this.part('上锁的鞋柜');
    const toggle = box(this, '上锁的鞋柜', ['婚鞋']);
    // The father moves only when the tap comes at exactly nine finds. Before that the cabinet just
    // rattles and shows the banner.
    const rattle = (): void => {
      this.ShowTips(LOCKED);
      this.PlaySound_Other('点击锁');
      if (this.answerNum === 9 && !this.steppedAside) this.stepAside(cabinet);
    };
    // The lock is asked at each tap: while it is there the cabinet rattles, and after unlock has
    // hidden it the same tap opens or closes the box.
    this.button('上锁的鞋柜', () => (cabinet.child('锁').active ? rattle() : toggle()));
    this.button('婚鞋', (shoes) => this.OnAnswer(shoes), true);
  }
  /** He has had the key behind his back all along. */
  private stepAside(cabinet: Node): void {
    // The key is listed before the father, so he covers it until he moves. It goes from -150, -40
    // to -110, 50 and can be dragged only after this move of 0.4 seconds, so that the drag does
    // not fight with it.
    const key = this.part('抽屉钥匙');
    const unlock = (): void => {
      key.active = cabinet.child('锁').active = false;
      this.PlaySound_Other('开锁');
    };
    // Set before anything moves, so that another tap during the half second cannot send him off
    // twice.
    this.steppedAside = true;
    this.zzxYueFu.run(moveBy(0.5, -300, -80));
    this.timeline([
      [0.1, () => (key.active = true)],
      [0.1, () => key.run(moveBy(0.4, 40, 90))],
      [0.5, () => this.carry('抽屉钥匙', { drop: { on: cabinet, do: unlock } })],
    ]);
    // This bubble shows even where the game has switched them off.
    const speech = new Speech(this, this.speeches, this.speakItem, null, 10);
    speech.quiet();
    // The wait of 4 seconds and the fade of 0.5 add up to the 4.5 the bubble lasts, so it is clear
    // just as its time ends.
    speech.say(this.zzxYueFu, ASIDE.written, 4.5, ASIDE.heard)?.run(wait(4), fadeTo(0.5, 0));
  }
}
