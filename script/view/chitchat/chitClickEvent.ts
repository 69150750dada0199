import { feasts } from '../../data/activity/FeastModel';
import type { ChatLine } from '../../data/chat/ChatLine';
import { getEmployeeInformation } from '../../data/disciple/EmployeeInfoVO';
import { getPetInformation } from '../../data/pet/PetInfoVO';
import { getWeaponInformation } from '../../data/treasure/WeaponInfoVO';
import { ItemType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { leadTo } from '../../screens/ways';

/** a disciple, his mount and his treasure, by the id of the good that a line shows */
function sharedIn({ itemInfo }: ChatLine, id: string) {
  try {
    return itemInfo ? JSON.parse(itemInfo)[id] : undefined;
  } catch (error) {
    console.warn('shared:', error);
  }
}

/** A tap on an invitation, or on the name of a good: who spoke of it may have sent along what it is like. */
export function showShared(line: ChatLine, kind: string, id: string) {
  if (kind === 'onInviteParty') return feasts().goPartyByChat(Number(id));
  const [disciple, mount, treasure] = sharedIn(line, id) ?? [],
    employeeInfo = getEmployeeInformation(disciple)?.[0],
    petInfo = getPetInformation(mount)?.[0],
    weaponInfo = getWeaponInformation(treasure)?.[0];
  if (kind === ItemType[ItemType.Disciple] && employeeInfo)
    leadTo(UIID.UIDisciplePreview, { shareDate: { employeeInfo, petInfo, weaponInfo } });
  else if (kind === ItemType[ItemType.Pet] && petInfo?.id)
    leadTo(UIID.UIMountPreView, { mountId: petInfo.id, isShow: true, data: petInfo });
  else if (kind === ItemType[ItemType.Treasure] && weaponInfo?.id)
    leadTo(UIID.UIWeaponDetails, {
      treasureId: weaponInfo.id,
      discipleId: 0,
      idx: 0,
      data: weaponInfo,
    });
  else TipsMgr.showTips('对方只提到了名字，未附详情');
}
