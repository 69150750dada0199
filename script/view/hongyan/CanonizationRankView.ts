/*
 * Lists the rows of the title table for the one beauty handed over on opening. A cell reports a
 * conferred title through onConferred, which tells the player and closes the screen. Until then,
 * news of the beauties refreshes the cells.
 */
import { List, ref } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import type { PartnerPositionConfig } from '../../config/rows';
import type { PartnerVO } from '../../data/hongyan/PartnerVO';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { canonizationRankItem } from './canonizationRankItem';

/** The titles that can be conferred on a beauty; those that she is worthy of stand first. */
export class CanonizationRankView extends UIView {
  private list = ref(List);

  onOpen(below: UIID | 0, { partner }: { partner: PartnerVO }) {
    // Two filters keep the table's order inside each group: of rows 1 to 4, with 2 and 4 in her
    // reach, the list reads 2, 4, 1, 3. The order is settled here once, so a later refresh moves
    // no title to another place.
    const all = ConfigManager.getConfig('PartnerPositionConfig')!,
      isWorthy = (title: PartnerPositionConfig) => partner.isWorthy(title),
      titles = [...all.filter(isWorthy), ...all.filter(title => !isWorthy(title))];
    this.list.onCell = (row, place) => {
      const item = row.get(canonizationRankItem)!;
      item.data = { config: titles[place]!, partner };
      item.onConferred = () => this.onConferred();
    };
    this.list.count = titles.length;
    EventMgr.addEventListener(GameEvent.PARTNER_DATA_UPDATE, () => this.list.refresh(), this);
  }
  private onConferred() {
    TipsMgr.showTips('册封成功');
    this.sound('main/get/effect_dress_open_one');
    this.close();
  }
}
