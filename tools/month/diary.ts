// What a month tells: how far a player has come each day, what he lacks, what lies idle, and where he stands among others.
import { rowsOf } from '@content/tables';
import { RankType } from '@script/names/enums/activities';
import { ItemType } from '@script/names/enums/goods';
import { TaskType } from '@script/names/enums/tasks';
import { capacity } from '../../server/building';
import { wonPoints } from '../../server/campaign';
import { disciples } from '../../server/disciple';
import { goodOf, idsIn, sum } from '../../server/frame';
import { childrenOf } from '../../server/nursery';
import { standingOf } from '../../server/rankings';
import { unfinished } from './chores';
import { MATERIALS } from './city';
import { type Hand, holdings, nameOf } from './hand';
import { priceOf } from './offers';

const FUNCTIONS = rowsOf('PlayPreviewConfig').map(({ player_level }) => player_level),
  BOARDS = {
    strength: RankType.Fight,
    level: RankType.Level,
    income: RankType.Output,
    campaign: RankType.MainPace,
    mounts: RankType.SpiritAnimal,
    treasures: RankType.Equip,
    ladder: RankType.Arena,
  },
  /** days for which a good lasts before it counts as idle */
  IDLE = 4,
  /** jade that is worth a word */
  WORTH = 100,
  /** of disciples who have all their stars */
  PIECES = 1000,
  /** what may stop him */
  GOODS =
    '铜币 仙玉 声望 修为 木材 铁矿 石料 粮食 营造令 采办令 招贤令 求仙令 御兽丹 淬灵石 悟道残卷 洗髓灵露'.split(
      ' ',
    );

const short = (value: number) =>
  value < 1e4
    ? `${Math.round(value)}`
    : value < 1e6
      ? `${Math.round(value / 1e3)}k`
      : value < 1e9
        ? `${+(value / 1e6).toFixed(1)}M`
        : `${+(value / 1e9).toFixed(1)}G`;
const campaignOf = (points: number) =>
  points < 180 ? `${Math.floor(points / 5) + 1}-${(points % 5) + 1}` : 'won';

export class Diary {
  /** what was spent of each good */
  private days: Map<number, number>[] = [];

  /** A day begins: what he spends belongs into this. */
  begin() {
    const spent = new Map<number, number>();
    this.days.push(spent);
    return spent;
  }
  /** what would last for days, the most precious first */
  private idle({ player }: Hand) {
    const full = rowsOf('EmployeeConfig').filter(
        ({ id, max_star_level }) => disciples(player)[id]?.star === max_star_level,
      ),
      pieces = sum(full, ({ piece_item }) => player.owns(piece_item));
    const last = this.days.slice(-IDLE),
      spentLately = (id: number) => sum(last, spent => spent.get(id) ?? 0) / last.length,
      worth = (id: number, num: number) =>
        MATERIALS.includes(id) ? (200 * num) / capacity(player) : num * priceOf(id);
    const goods = [...holdings(player)]
      .filter(([id]) => goodOf(id).type !== ItemType.Chip)
      .filter(([id, num]) => num > IDLE * spentLately(id) && worth(id, num) > WORTH)
      .sort(([one, few], [other, many]) => worth(other, many) - worth(one, few))
      .map(([id, num]) => `${nameOf(id)} ${short(num)}`);
    return pieces > PIECES ? [...goods, `信物 ${short(pieces)}`] : goods;
  }
  /** a line for the day that ends */
  note(hand: Hand, day: number, events: object) {
    const { player } = hand,
      lacking = GOODS.filter(name => hand.missed.has(name));
    hand.missed.clear();
    return {
      day,
      level: player.level,
      strength: short(player.figure('power')),
      campaign: campaignOf(wonPoints(player)),
      income: short(player.figure('income')),
      open: FUNCTIONS.filter(level => level <= player.level).length,
      people: idsIn(disciples(player)).length,
      children: `${childrenOf(player).length} ${Math.round((100 * player.figure('childrenIncome')) / player.figure('income'))}%`,
      ...Object.fromEntries(
        Object.entries(BOARDS).map(([board, type]) => [`#${board}`, standingOf(player, type).place]),
      ),
      ...events,
      scarce: lacking.join(' '),
      idle: this.idle(hand).join(' '),
      undone: unfinished(hand, TaskType.Day).join(' '),
      step: unfinished(hand, TaskType.Subtask).join(' '),
    };
  }
}
