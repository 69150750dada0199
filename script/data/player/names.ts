// The names of the player and of his sect, and how they may be changed.
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { GoodId, LONGEST_NAME, LONGEST_SECT_STEM, NameType } from '../../names/enums';
import { receive } from '../../network/talk';
import { PlayerRenameOkPro } from '../../proto/player';
import { TipsMgr } from '../../screens/TipsMgr';
import { player } from './PlayerInfoModel';

/** the goods that pay for a new name */
export const CARDS = { [NameType.Player]: GoodId.NameCard, [NameType.Sect]: GoodId.SectCard };

const isFit = (name: string, isSame: boolean, longest: number, tooLong: string) => {
  const refusal = isSame
    ? '和之前的名字不能相同'
    : name.length > longest
      ? tooLong
      : name
        ? ''
        : '名字不能为空';
  if (refusal) TipsMgr.showTips(refusal);
  return !refusal;
};
/** Asks for a new name of the player, or says what is wrong with it. */
export function renamePlayer(name: string) {
  if (isFit(name, name === player().playerInfo.playerName, LONGEST_NAME, '不能超过六个个字'))
    return player().modifyName(NameType.Player, name);
}
/** the same for his sect, whose name is a stem with an ending */
export function renameSect(stem: string, ending: string) {
  if (isFit(stem, stem + ending === player().playerInfo.groupName, LONGEST_SECT_STEM, '不能超过五个字'))
    return player().modifyName(NameType.Sect, stem + ending);
}

/** whatever screen is open when the answer comes */
export function followNames() {
  receive(PlayerRenameOkPro, ({ nameType, newName }) => {
    const { playerInfo } = player();
    if (nameType === NameType.Player) playerInfo.playerName = newName;
    else playerInfo.groupName = newName;
    TipsMgr.showTips('改名成功');
    EventMgr.raiseEvent(GameEvent.PLAYER_INFO_UPDATE);
  });
}
