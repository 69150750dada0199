import { ConfigHelper } from '../../config/ConfigHelper';
import { RankType } from '../../names/enums';
import type { TopGetConsortiaTopListOkPro, TopGetTopListOkPro } from '../../proto/top';
import { currencyConvert } from '../../utils/format';
import { getConsortiaInformation } from '../consortia/ConsortiaVo';
import { player } from '../player/PlayerInfoModel';
import { getPlayerInformation, type PlayerInfoVo } from '../player/PlayerInfoVo';
import { RankList } from './RankModel';

/** One line of a ranking, as the screen shows it. */
export interface RankEntry {
  list: RankList;
  rank: number;
  who?: PlayerInfoVo;
  name: string;
  /** what stands below the name */
  note: string;
  value: string;
}

/** these are told as the server writes them */
const PLAIN = [RankType.Arena, RankType.Children];
/** what a list says about somebody: strength and the like as an amount, or the point of the campaign reached */
export function valueText(type: RankType, value: string) {
  if (type === RankType.MainPace) return ConfigHelper.getPointsConfig(Number(value))?.name ?? '0';
  return PLAIN.includes(type) ? value : currencyConvert(Number(value));
}
type PlayerList = Pick<TopGetTopListOkPro, 'topType' | 'playerRank' | 'playerJsonInfo' | 'topValue'>;
export const entriesOf = (
  { topType, playerRank, playerJsonInfo, topValue }: PlayerList,
  list = RankList.Players,
) =>
  playerRank.map((rank, i): RankEntry => {
    const who = getPlayerInformation(playerJsonInfo[i]!);
    return {
      list,
      rank,
      who,
      name: who?.name ?? '',
      note: (who && player().getGroupName(who.level)) ?? '',
      value: valueText(topType, topValue[i]!),
    };
  });
export const unionEntriesOf = (list: TopGetConsortiaTopListOkPro) =>
  list.rank.map((rank, i): RankEntry => {
    const who = getPlayerInformation(list.consortiaHeadJson[i]!);
    return {
      list: RankList.Unions,
      rank,
      who,
      name: `盟主：${who?.name ?? ''}`,
      note: getConsortiaInformation(list.consortiaInfoJsons[i]!)?.consortiaName ?? '',
      value: currencyConvert(Number(list.consortiaCombat[i])),
    };
  });
