// A place that shows one of many panels at a time, each from a prefab of its own.
import { appear, assets, comp, Node, owe, ref, soon } from '@engine';
import { Empty, split, type Place } from '@kit';
import { Request } from '../network/Request';
import { ResKeeper } from '../res/ResKeeper';
import { MISSING } from '../screens/UIManager';

/** What the root of a panel may carry: it hears each time that it is chosen, and then asks the server. */
interface Root extends ResKeeper {
  setInfo?(info?: unknown): void;
}

/** A panel is made when it is first chosen, and kept. */
export class PanelHost extends ResKeeper {
  private closed = ref(Node);
  private panels = new Map<number, Node>();
  private wanted = -1;

  async show(id: number, prefab: string, info?: unknown) {
    this.wanted = id;
    if (!this.panels.has(id)) await this.loadPanel(id, prefab);
    if (this.valid && this.wanted === id) this.turnTo(id, info);
  }
  /** the panel that is there stays until the next one is whole */
  private turnTo(id: number, info?: unknown) {
    const panel = this.panels.get(id),
      isNew = !panel?.active,
      part = panel?.get(ResKeeper) as Root | undefined;
    this.closed.active = !panel;
    const isAnswered = Request.fromNow();
    if (panel) panel.active = true;
    part?.setInfo?.(info);
    part?.ask?.();
    if (panel && isNew) appear(panel, () => this.leave(id), isAnswered);
    else this.leave(id);
  }
  /** all others go; if another one is wanted by now, this one */
  private leave(id: number) {
    const isWanted = id === this.wanted;
    for (const [other, panel] of this.panels) if ((other !== id) === isWanted) panel.active = false;
  }
  private async loadPanel(id: number, prefab: string) {
    const asset = await soon(owe(this.node, assets.load(prefab))).catch(console.warn);
    if (!asset || !this.valid || this.panels.has(id)) return;
    this.cacheAsset(asset);
    const panel = asset.data();
    panel.active = false;
    this.node.add(panel);
    this.panels.set(id, panel);
  }
}

/** `ref(PanelHost)` */
export function Panels(props: Place): Node {
  const [place] = split(props);
  return (
    <node name="(panels)" grow={1} {...place}>
      <Empty name="closed" icon="gi:stable/gold" text={MISSING} x={0} y={0} active={false} />
      {comp(PanelHost)}
    </node>
  );
}
