// The player's VIP level: how far it is filled, and what the next one takes.
import { Button, comp, Label, type Node, Progress, ref, RichText } from '@engine';
import { Bar, Btn, Column, Pic, Rich, Row, split, Text, type Place } from '@kit';
import { vipPay } from '../../data/pay/VipPayModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';
import { PayTab } from './PayPrivilegeView';

/** levels beyond his own of which he may read */
const AHEAD = 6;

/**
 * Draws the level, the bar and the line below from the VIP model, and again at each
 * VIP_DATA_UPDATE.
 */
class VipLevelHead extends ResKeeper {
  private level = ref(Label);
  private exp = ref(Progress);
  private need = ref(RichText);
  // one of them
  private privileges = ref(Button, true);
  /**
   * VipHead builds one button or the other, depending on toTill, so either ref may be empty.
   */
  private topUp = ref(Button, true);

  onLoad() {
    if (this.privileges) this.privileges.onTap = () => this.tellPrivileges();
    // PayPrivilegeView listens for this event and turns to the tab, so the button does nothing
    // unless that view is listening.
    if (this.topUp) this.topUp.onTap = () => EventMgr.raiseEvent(GameEvent.VIP_VIEW_SKIP, PayTab.Pay);
    EventMgr.addEventListener(GameEvent.VIP_DATA_UPDATE, this.show, this);
    this.level.text = `VIP${vipPay().level}`;
    // Until the award list is there, only the level is written; the bar and the amount wait for
    // the update event.
    if (vipPay().vipAwardListData) this.show();
  }
  private tellPrivileges() {
    // He may look six levels ahead, but not beyond the last: with 12 levels, level 3 reads up to 9
    // and level 10 up to 12.
    const { level, maxLevel } = vipPay();
    uiManager.open(UIID.UIVIPPrivilege, {
      vipLevelNow: level,
      maxLevel: Math.min(level + AHEAD, maxLevel),
    });
  }
  private show() {
    // When yuan is undefined there is no further level, and the line says that the top is reached.
    // Otherwise it names the money still needed and the next level: at level 3 with 70 to go, 70元
    // and VIP4.
    const { level, progress } = vipPay(),
      { exp, goal, yuan } = progress,
      gold = (text: string) => `<color=#EDA814>${text}</color>`;
    this.level.text = `VIP${level}`;
    this.exp.value = [exp, goal];
    this.need.text =
      yuan === undefined ? gold('VIP等级已满') : `再充值${gold(`${yuan}元`)}成为${gold(`VIP${level + 1}`)}`;
  }
}

/** its button tells of the privileges, or leads to where jade is sold */
export function VipHead(props: Place & { toTill?: boolean }): Node {
  // toTill is split off, so that only the placing is spread onto the picture, where it may
  // override the height.
  const [place, { toTill }] = split(props);
  return (
    <Pic name="vipHead" frame="vista:dusk:gold" h={176} {...place}>
      {comp(VipLevelHead)}
      <Pic frame="shade" opacity={215} left={4} right={4} top={4} bottom={4} />
      <Pic frame="rim" left={0} right={0} top={0} bottom={0} />
      <Row left={28} right={28} top={16} bottom={16} pad={[14, 18]} gap={22}>
        <Text name="level" kind="title" size={56} />
        <Column grow={1} gap={10}>
          <Rich name="need" size={23} light />
          <Bar name="exp" look="gold" h={28} />
        </Column>
        {toTill ? (
          <Btn name="topUp" text="充值" size="small" look="gold" />
        ) : (
          <Btn name="privileges" text="查看特权" size="small" look="wood" />
        )}
      </Row>
    </Pic>
  );
}
/** what the gallery shows */
export const vipHeadSample = {
  level: 'VIP3',
  exp: [1280, 1980],
  need: '再充值<color=#EDA814>70元</color>成为<color=#EDA814>VIP4</color>',
};
