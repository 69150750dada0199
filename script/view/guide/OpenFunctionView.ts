import { Button, Label, Node, ref, Sprite, tween } from '@engine';
import { effect, play, Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PlayPreviewConfig } from '../../config/rows';
import { plots } from '../../data/plot/PlotModel';
import { playItemFlyAnim } from '../../effect/Coin_fly_to_wallet';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { leaveFor } from '../../screens/ways';

/** seconds until the function's medal is there, and of its way to the hall's bottom bar */
const RISE = 0.4,
  FLIGHT = 0.5;

/** The sect's new level has opened a function: what it is, and the way there. */
export class OpenFunctionView extends UIView {
  private light = ref(Node);
  private functionIcon = ref(Sprite);
  private title = ref(Words);
  private functionTip = ref(Label);
  private look = ref(Button);
  private row?: PlayPreviewConfig;

  init() {
    this.look.onTap = () => this.onCilckJump();
  }
  onOpen(_below: UIID | 0, args?: { configId: number }) {
    this.row = args && ConfigHelper.getPlayPreviewConfig(args.configId);
    if (!this.row) return this.leave();
    this.setSprite(this.picture, this.functionIcon);
    this.title.value = this.row.name;
    this.functionTip.text = this.row.describe;
    this.celebrate();
  }
  private get picture() {
    return AppConst.iconFunctionPath + this.row!.icon;
  }
  private celebrate() {
    const { node } = this.functionIcon;
    for (const old of [...this.light.children]) old.destroy();
    play(this.light, effect('gift-light')).scale = 2.6;
    play(this.light, effect('gift-burst')).scale = 2.2;
    node.stop();
    node.scale = 0;
    tween(node).to(RISE, { scale: 1 }, 'backOut').start();
  }

  /** Its story is told there, not behind it. On the way many screens may close, and what they open then is dropped. */
  private onCilckJump() {
    const { row } = this;
    this.row = undefined;
    leaveFor(row!.function_id);
    this.leave();
    tellStory(row);
  }
  /** a tap anywhere: the medal flies to where the function lives from now on */
  close() {
    const tab = uiManager.getUI(UIID.UIHall)?.node.find('lyBottom')?.children[this.row!.postion_id];
    if (tab) playItemFlyAnim(this.picture, this.functionIcon.node, tab, FLIGHT);
    this.leave();
  }
  onClose() {
    tellStory(this.row);
  }
}

function tellStory(row?: PlayPreviewConfig) {
  if (row?.plot_id) plots().setPlotData(row.plot_id);
}
