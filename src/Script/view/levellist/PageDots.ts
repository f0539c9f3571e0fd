import { Component, type Node, type PageView } from '#engine';

const GAP = 40;

/** One dot a page; the page shown has the large red one. */
export class PageDots extends Component {
  pages!: PageView;
  /** Copied for every page. */
  dot!: Node;
  private dots: Node[] = [];

  override update(): void {
    const { page, pageCount } = this.pages;
    while (this.dots.length < pageCount) this.dots.push(this.node.addChild(this.dot.clone()));
    this.dots.forEach((dot, i) => {
      dot.active = i < pageCount && pageCount > 1;
      dot.x = (i - (pageCount - 1) / 2) * GAP;
      dot.scale = i === page ? 1.5 : 1;
      dot.color = i === page ? 0xf8312f : 0xdcc3a4;
    });
  }
}
