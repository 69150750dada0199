/*
 * Lays the children of the content in a row, each resized to the view, and does so again whenever
 * pages change or the scroll view settles.
 */
import type { Node } from './node';
import { ScrollView } from './scroll-view';

/** Pages side by side, each as large as the view. */
export class PageView extends ScrollView {
  axes = 'x' as const;
  paged = true;

  get pages(): readonly Node[] {
    return this.content.children;
  }
  addPage(...pages: Node[]) {
    this.content.add(...pages);
    this.arrange();
  }
  removeAllPages() {
    for (const page of [...this.pages]) {
      // Removed first, since destroy alone keeps a page among the children until the frame ends,
      // and arrange would still count it.
      page.remove();
      page.destroy();
    }
    this.arrange();
  }
  protected settle() {
    super.settle();
    this.arrange();
  }
  private arrange() {
    const { pages, content, node } = this;
    content.resize(node.w * pages.length, node.h);
    pages.forEach((page, i) => {
      page.resize(node.w, node.h);
      // With centred anchors, three pages of 300 stand at -300, 0 and 300.
      page.x = content.inner.left + node.w * i + page.w * page.ax;
      page.y = content.inner.bottom + page.h * page.ay;
    });
  }
}
