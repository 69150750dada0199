/*
 * Shows one way to play as a row of the hub and reacts to taps on it. show decides between the
 * open and the closed look and remembers the way, which the tap handler reads later. Rows are
 * reused, so show sets every part anew, and the red dot is rebuilt only when its key changes.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PlayWayConfig } from '../../config/rows';
import { guides } from '../../data/guide/GuideModel';
import { GuideBtnEnums, playWayType, RedPointCorner, redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';
import { leaveFor } from '../../screens/ways';
import { addRedDot } from '../../ui/redPoints';
import { amountOf, isOpenWay, missingFor, type Stamina } from './ways';

/**
 * Ways that are not listed here have no button for the guide to point at.
 */
const GUIDES: Partial<Record<number, GuideBtnEnums>> = {
  [playWayType.sgz]: GuideBtnEnums.shuGuoZhi,
  [playWayType.passBeheading]: GuideBtnEnums.passBeheading,
  [playWayType.wgz]: GuideBtnEnums.weiGuoZhi,
  [playWayType.surrender]: GuideBtnEnums.surrender,
};

/** the list cuts off what hangs over a row */
const INSIDE = { x: -22, y: -22 };

/** One way to play in the hub, or what it will be once it opens. */
export class PVECopyItem extends ResKeeper {
  private banner = ref(Sprite);
  private wayName = ref(Sprite);
  private wayTitle = ref(Label);
  private purse = ref(Node);
  private strength = ref(Label);
  private ready = ref(Node);
  private dots = ref(Node);
  private closed = ref(Words);
  private way!: PlayWayConfig;

  onLoad() {
    this.node.get(Button)!.onTap = () => this.onCilckGoCopy();
  }
  show(way: PlayWayConfig, stamina: Stamina) {
    // Undefined means that there is no stamina to show, because the way is closed or amountOf
    // finds none, and the purse is hidden. 0 is different: the purse stays and shows 0, but the
    // ready mark is off.
    const isOpen = isOpenWay(way),
      amount = isOpen ? amountOf(stamina, way.mobility_id) : undefined,
      row = ConfigHelper.getFunctionConfig(way.function_id),
      guide = GUIDES[way.id];
    this.way = way;
    this.setCommonSprite(this.banner, isOpen ? way.banner : way.unopenedBanner, 'Pve');
    this.setCommonSprite(this.wayName, way.icon, 'Pve');
    this.wayTitle.node.active = isOpen;
    this.wayTitle.text = way.title;
    this.purse.active = amount !== undefined;
    this.strength.text = `剩余体力: ${amount}`;
    this.ready.active = !!amount;
    this.closed.node.active = !isOpen;
    // what else it takes is told by its preview
    this.closed.value = row && missingFor(row).level ? `宗门${row.player_level}级开启` : '尚未开启';
    this.follow(row?.redKey);
    if (guide) guides().rgMainBtn(guide, this.node);
  }
  private redKey?: string;
  /** rows are used again for other ways, with other red dots */
  private follow(redKey?: string) {
    // Keeps the present dot when the row is shown again with the same key, for instance after new
    // stamina has come.
    if (redKey === this.redKey) return;
    this.redKey = redKey;
    // Goes through a copy, since destroying a dot may change the list of children under the loop.
    for (const dot of [...this.dots.children]) dot.destroy();
    if (redKey)
      addRedDot(this.dots, redDotType[redKey as keyof typeof redDotType], RedPointCorner.RightUp, INSIDE);
  }

  private onCilckGoCopy() {
    const { id, isCilck, function_id } = this.way;
    if (!isCilck) return;
    // Asked at the tap and not remembered from show, so a way that has opened since then leads
    // straight in.
    if (isOpenWay(this.way)) leaveFor(function_id);
    else uiManager.open(UIID.UIFeaturePreview, { copyId: id });
  }
}
