import { Label, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PlayerInfoVo } from '../../data/player/PlayerInfoVo';
import { entriesOf } from '../../data/rank/entries';
import { ranks } from '../../data/rank/RankModel';
import type { RankType } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { PriceTag } from '../../ui/Price';

interface Args {
  /** who is worshipped: by default the first of the list that was asked for last */
  data?: PlayerInfoVo;
  type: RankType;
}

/** One who is worshipped, and what that brings. */
export class RankWorshipUI extends UIView {
  private figure = ref(Sprite);
  private playerName = ref(Label);
  private vip = ref(Label);
  private reward = ref(PriceTag);

  onOpen(below: UIID | 0, args?: Args) {
    const { rankData } = ranks(),
      who = args?.data ?? (rankData && entriesOf(rankData).find(({ rank }) => rank === 1)?.who),
      row = args && ConfigHelper.getRankTypeConfig(args.type);
    if (who) {
      this.figure.frame = `full:${who.name}?sex=${who.sex === 1 ? 'man' : 'woman'}&age=youth&calling=master`;
      this.playerName.text = who.name;
      this.vip.text = `vip${who.vipLevel}`;
    }
    if (row) this.reward.value = { id: row.item_id, num: row.item_num };
  }
}
