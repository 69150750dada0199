/*
 * Fills one row of the battle log from the answer's parallel lists: idx picks attacker, result,
 * time, loot and status of the same attack, so the lists have to agree in order.
 */
import { Button, escape, Label, ref, RichText, Sprite } from '@engine';
import { getPlayerInformation, PlayerInfoVo } from '../../data/player/PlayerInfoVo';
import { UIID } from '../../names/UIID';
import type { PvpGetPvpPlaceRecordListOkPro } from '../../proto/pvp';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';
import { playerAvatar } from '../../ui/widgets';
import { getAbsTime, getFormatBySecond3, secToYMD } from '../../utils/moments';

const OFFERED = 0;

/** An attack on one of the player's mines, which he may avenge. */
export class BattlelogItem extends ResKeeper {
  private victoryIcon = ref(Sprite);
  private attacker = ref(playerAvatar);
  private details = ref(RichText);
  private timeYear = ref(Label);
  private timeSecond = ref(Label);
  private revengeBtn = ref(Button);

  set data({ data, idx }: { data: PvpGetPvpPlaceRecordListOkPro; idx: number }) {
    // An empty record stands in when there is no information on the attacker, so the reads of name
    // and id below still work.
    const attacker = getPlayerInformation(data.playerInfo[idx]!) ?? new PlayerInfoVo(),
      isLost = data.results[idx]!,
      time = data.createTimes[idx]!;
    this.setCommonSprite(this.victoryIcon, isLost ? 'jjc_16' : 'jjc_15', 'Pve', 'dragonVenture/');
    this.attacker.value = attacker;
    this.timeYear.text = secToYMD(time);
    // The time comes in seconds and getAbsTime is given milliseconds: 5 becomes 5000.
    this.timeSecond.text = getFormatBySecond3(getAbsTime(1000 * time).getTime());
    // The name is escaped because it goes into rich text, where its own brackets would be read as
    // markup.
    this.details.text =
      `<color=#EDA814>${escape(attacker.name)}</c>` +
      (isLost
        ? `抢占了您的矿场，并抢走了${data.takeNums[idx]}点矿石。`
        : '试图抢占您的矿场，被您成功防守住了。');
    this.revengeBtn.node.active = data.status[idx] === OFFERED;
    this.revengeBtn.onTap = () => uiManager.open(UIID.UIRevengeView, { id: attacker.id });
  }
}
