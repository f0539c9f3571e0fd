import { Component, game, type Node, type Picture, Sprite, Widget } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';

interface NodeState {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
  angle: number;
  active: boolean;
  picture: Picture | null | undefined;
}

/** The game scene's title, back button and hint button. Levels may move, shrink or hide them: each new level gets them back. */
export class CommonNodeCtrl extends Component {
  /** The one of the running game scene. */
  static I: CommonNodeCtrl;

  titleNode!: Node;
  backBtn!: Node;
  answer!: Node;

  /** How the three nodes stand in the scene. */
  nodeData: NodeState[] | null = null;

  override onLoad(): void {
    CommonNodeCtrl.I = this;
  }
  /** By now the scene has the screen's size. */
  override start(): void {
    this.ResetThis();
  }

  override onEnable(): void {
    game.events.on(GameEventName.GAME_NEXT, this.ResetThis, this);
    game.events.on(GameEventName.GAME_RESET_DEL, this.ResetThis, this);
    this.world.root.on('resize', this.follow, this);
  }

  override onDisable(): void {
    game.events.offOwner(this);
    this.world.root.offOwner(this);
  }

  /** The first call notes how the nodes stand, every later one puts them back. */
  ResetThis(): void {
    if (!this.nodeData) {
      this.nodeData = this.nodes.map((node) => this.record(node));
      return;
    }
    this.nodeData.forEach(({ picture, ...place }, i) => {
      const node = Object.assign(this.nodes[i] as Node, place);
      if (picture !== undefined) node.need(Sprite).picture = picture;
    });
  }

  /** The screen has another size: moves the nodes with its edge, wherever the level has put them. */
  private follow(): void {
    this.nodeData?.forEach((home, i) => {
      const node = this.nodes[i] as Node;
      const { x, y, scaleX, scaleY } = node;
      node.setScale(home.scaleX, home.scaleY).get(Widget)?.apply();
      node.setScale(scaleX, scaleY);
      const moved = { x: node.x - home.x, y: node.y - home.y };
      Object.assign(home, { x: node.x, y: node.y });
      node.setPosition(x + moved.x, y + moved.y);
    });
  }

  private get nodes(): Node[] {
    return [this.titleNode, this.backBtn, this.answer];
  }
  private record(node: Node): NodeState {
    const widget = node.get(Widget);
    if (widget) {
      widget.apply();
      widget.enabled = false;
    }
    const { x, y, scaleX, scaleY, angle, active } = node;
    return { x, y, scaleX, scaleY, angle, active, picture: node.get(Sprite)?.picture };
  }
}
