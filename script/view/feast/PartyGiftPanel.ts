/*
 * Lists the rows of PartyGiftConfig, each of which can join the feast of the host passed to
 * onOpen.
 */
import { ref } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';
import { PartyGiftListItem } from './PartyGiftListItem';

/** What to bring to a feast. */
export class PartyGiftPanel extends UIView {
  private layout_party = ref(TsLayout);

  onOpen(below: UIID | 0, host: number) {
    // Set before data, so that rows drawn from it already have this host.
    this.layout_party.renderEvent = (row, gift) => row.get(PartyGiftListItem)!.setInfo(host, gift);
    this.layout_party.data = ConfigManager.getConfig('PartyGiftConfig')!;
  }
}
