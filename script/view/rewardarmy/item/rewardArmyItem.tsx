// The army's esteem for the player, as a ring that fills.
import { Button, comp, Label, Node, ref, Sprite } from '@engine';
import { Caption, Pic, Row, Text, type Place } from '@kit';
import { activityTemplate } from '../../../data/activity/ActivityTemplateModel';
import { player } from '../../../data/player/PlayerInfoModel';
import { GameEvent } from '../../../events/EventConst';
import { EventMgr } from '../../../events/EventMgr';
import { ARMY_REWARD_PRICE } from '../../../names/enums';
import { UIID } from '../../../names/UIID';
import { ResKeeper } from '../../../res/ResKeeper';
import { uiManager } from '../../../screens/UIManager';

/** at most twice as much as a reward takes */
export const esteemShown = () => Math.min(player().prestigeNum, 2 * ARMY_REWARD_PRICE);
/** share of the ring that is full when a reward is due */
const DUE = 0.45;

export class rewardArmyItem extends ResKeeper {
  private lb_num = ref(Label);
  private sp_aperture = ref(Sprite);
  private anim = ref(Node);

  onLoad() {
    this.node.get(Button)!.onTap = () => uiManager.open(UIID.UIRewardArmyView);
    EventMgr.addEventListener(GameEvent.UPDATE_PRESTIGE, this.draw, this);
    this.draw();
    activityTemplate().onSendPrestige();
  }
  set isClick(isOn: boolean) {
    this.node.get(Button)!.enabled = isOn;
  }
  private draw() {
    const esteem = esteemShown();
    this.sp_aperture.fill = (esteem / ARMY_REWARD_PRICE) * DUE;
    this.lb_num.text = `${esteem}/${ARMY_REWARD_PRICE}`;
    this.anim.active = esteem >= ARMY_REWARD_PRICE;
  }
}
/** `ref(rewardArmyItem)` */
export const EsteemRing = (place: Place) => (
  <node w={92} h={124} {...place}>
    {comp(Button)}
    {comp(rewardArmyItem)}
    <Pic name="anim" frame="light:gold" w={118} h={118} x={0} y={17} />
    <Pic frame="medal:wood" w={78} h={78} x={0} y={17}>
      <Pic frame="icon:繁荣值" w={50} h={50} />
    </Pic>
    <node name="sp_aperture" w={100} h={100} x={0} y={17}>
      {comp(Sprite, { frame: 'fx:ring:gold', way: 'ring' })}
    </node>
    <Row frame="pill" h={26} pad={[0, 10]} x={0} y={-22}>
      <Text name="lb_num" kind="number" size={18} />
    </Row>
    <Caption text="犒赏" />
  </node>
);
