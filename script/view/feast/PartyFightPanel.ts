/*
 * Introduces the guest of honour and leads to the fight with him or to its ranking. Name and
 * picture are set at opening from the config, while the state of the fight comes from feasts():
 * ask() requests it, and show() applies it on FEAST_UPDATE.
 */
import { Button, Label, ref, Sprite } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { feasts } from '../../data/activity/FeastModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';

/** The guest of honour, with whom everybody may cross swords once. */
export class PartyFightPanel extends UIView {
  private sp_icon = ref(Sprite);
  private lb_name = ref(Label);
  private btn_fight = ref(Button);
  private btn_rank = ref(Button);

  init() {
    this.btn_fight.onTap = () => feasts().fightPartyBoss();
    this.btn_rank.onTap = () => uiManager.open(UIID.UIPartyFightRank);
  }
  onOpen(below: UIID | 0, kind: number) {
    EventMgr.addEventListener(GameEvent.FEAST_UPDATE, this.show, this);
    // Goes from the kind of feast to its boss_id and from there to the NPC. Both configs must
    // exist, as neither result is checked.
    const boss = ConfigHelper.getNpcConfig(ConfigHelper.getPartyConfig(kind)!.boss_id)!;
    this.lb_name.text = boss.name;
    this.setSprite(AppConst.npcempWhole + boss.head_id, this.sp_icon);
  }
  ask() {
    feasts().sendPartyBoss();
  }
  private show() {
    const boss = feasts().getPartyBossData();
    if (!boss) return;
    // Once the player has fought, the button is both disabled and gray; before the data is there
    // it is left as it was.
    this.btn_fight.enabled = !boss.fight;
    this.btn_fight.node.get(Face)!.gray = boss.fight;
  }
}
