/*
 * Shows whom the bonds of one beauty help: disciples named in act_emp, or else a whole camp given
 * by act_type. Only her id is kept, and the partner getter looks her up in the model each time, so
 * refresh works with the current entry. A tap on a disciple goes through visit, which chooses the
 * way by his state.
 */
import { Button, Label, List, ref, setGray, Sprite, type Node } from '@engine';
import { Each } from '@kit';
import { disciples } from '../../data/disciple/DiscipleModel';
import { type EmployeeVO, LockState } from '../../data/disciple/EmployeeVO';
import { numbersIn } from '../../data/disciple/lists';
import { beauties } from '../../data/hongyan/HongYanModel';
import type { PartnerVO } from '../../data/hongyan/PartnerVO';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { beautyItem } from './beautyItem';
import { partnerAdditionItem } from './partnerAdditionItem';

/** by camp */
const CAMPS = ['', 'lmkj_wei', 'lmkj_shu', 'lmkj_wu', 'lmkj_qun'];

/** The bonds of a beauty, and the disciples or the camp that they strengthen. */
export class HongYanAdditionView extends UIView {
  private face = ref(beautyItem);
  private heading = ref(Label);
  private friends = ref(Each);
  private list = ref(List);
  private id = 0;

  init() {
    this.list.onCell = (row, place) =>
      (row.get(partnerAdditionItem)!.data = { partner: this.partner, place });
  }
  onOpen(below: UIID | 0, { id }: { id: number }) {
    this.id = id;
    // News of disciples matters as well: one who joins while the screen is open must lose his grey
    // look.
    for (const event of [GameEvent.PARTNER_DATA_UPDATE, GameEvent.EMPLOY_DATA_UPDATE])
      EventMgr.addEventListener(event, this.refresh, this);
    this.refresh();
  }
  private get partner() {
    return beauties().allPartnerMap.get(this.id)!;
  }
  private refresh() {
    const { partner } = this,
      { act_type } = partner.config;
    this.face.data = { partner };
    this.face.isClick = false;
    this.heading.text = act_type > 0 ? '加成阵营' : '势力名臣';
    this.showFriends(partner);
    this.list.count = partner.bonds.length;
  }
  private showFriends({ config: { act_emp, act_type } }: PartnerVO) {
    // An id that the map doesn't know stays in the list as undefined, so the other places don't
    // shift. showFriend hides the cell of such a gap.
    const friends = numbersIn(act_emp).map(id => disciples().discipleMap.get(id));
    this.friends.onChild = (cell, place) =>
      act_emp ? this.showFriend(cell, friends[place]) : this.showCamp(cell, act_type);
    // A camp has no disciples to list but still needs a cell for its icon, hence at least 1: no
    // ids give one cell, three ids give three.
    this.friends.count = Math.max(1, friends.length);
  }
  private showCamp(cell: Node, camp: number) {
    // The same cell may have been greyed by showFriend before, so the grey is taken off.
    setGray(cell, false);
    cell.find('name')!.get(Label)!.text = '';
    const icon = cell.find('icon')!.get(Sprite)!;
    // A camp without a picture name, such as number 5, gets an empty frame, so that no earlier
    // icon stays in the cell.
    if (CAMPS[camp]) this.setCommonSprite(icon, CAMPS[camp], 'Union');
    else icon.frame = '';
  }
  private showFriend(cell: Node, friend?: EmployeeVO) {
    cell.active = !!friend;
    if (!friend) return;
    this.setSprite(AppConst.empIcon + friend.config.icon, cell.find('icon')!.get(Sprite)!);
    cell.find('name')!.get(Label)!.text = friend.config.name;
    // Grey marks a disciple without data, the same test by which visit decides whether he has a
    // page to open.
    setGray(cell, !friend.data);
    cell.get(Button)!.onTap = () => visit(friend);
  }
}

/** to his page, or to where he can be found */
function visit(friend: EmployeeVO) {
  // His state is read at the tap, not when the cell was drawn. Data comes first, then whether he
  // can be recruited, in which case the tap itself asks for him and no screen is opened here.
  const { id } = friend.config;
  if (friend.data) leadTo(UIID.UIDiscipleInfo, { generalsVO: friend });
  else if (friend.lockState === LockState.Recruitable) disciples().onAddEmployee(id);
  else leadTo(UIID.UINotHave, { generalsId: id });
}
