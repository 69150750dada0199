// What a pool may bring, in the rows in which the preview shows it: the rarest first, and goods last.
import { ConfigHelper } from '../../config/ConfigHelper';
import type { EmployeeConfig } from '../../config/rows';
import { getReward, type Reward } from '../../data/bag/goods';
import { ItemType } from '../../names/enums';
import type { TradePreviewLotteryOkPro } from '../../proto/trade';
import { getGeneralsWill } from '../../utils/names';

export interface PrizeRow {
  /** above the first row of its kind */
  title?: string;
  disciples: EmployeeConfig[];
  goods: Reward[];
}
export type Preview = Pick<TradePreviewLotteryOkPro, 'itemIds'>;

const ACROSS = 5;
const QUALITIES = [6, 5, 4, 3, 2, 1],
  /** the first quality has no rank, and is called what the filters call it */
  UNRANKED = '士卒';

const inRows = <Entry>(entries: readonly Entry[]) =>
  Array.from({ length: Math.ceil(entries.length / ACROSS) }, (_, row) =>
    entries.slice(row * ACROSS, (row + 1) * ACROSS),
  );

export function rowsOf({ itemIds }: Preview): PrizeRow[] {
  const known = [...new Set(itemIds)].filter(id => ConfigHelper.getShopItemConfig(id)),
    isDisciple = (id: number) => ConfigHelper.getShopItemConfig(id)?.type === ItemType.Disciple,
    disciples = known.filter(isDisciple).flatMap(id => ConfigHelper.getEmployeeConfig(id) ?? []);

  const people = QUALITIES.flatMap(quality => {
    const found = disciples
      .filter(({ quality_level }) => quality_level === quality)
      .sort((one, other) => one.id - other.id);
    return inRows(found).map((row, place): PrizeRow => ({
      ...(place ? {} : { title: getGeneralsWill(quality) || UNRANKED }),
      disciples: row,
      goods: [],
    }));
  });
  const goods = known
    .filter(id => !isDisciple(id))
    .map(id => ({ ...getReward(id)!, count: 0 }))
    .sort((one, other) => other.base.quality_type - one.base.quality_type || one.base.id - other.base.id);
  return [
    ...people,
    ...inRows(goods).map((row, place): PrizeRow => ({
      ...(place ? {} : { title: '道具奖励' }),
      disciples: [],
      goods: row,
    })),
  ];
}
