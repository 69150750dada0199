// What a month tells: how far a player has come each day, what he lacks, what lies idle, and where he stands among others.
import { rowsOf } from '@content/tables';
import { RankType } from '@script/names/enums/activities';
import { TaskType } from '@script/names/enums/tasks';
import { wonPoints } from '../../server/campaign';
import { disciples } from '../../server/disciple';
import { idsIn } from '../../server/frame';
import { standingOf } from '../../server/rankings';
import { unfinished } from './chores';
import { type Hand, holdings, nameOf } from './hand';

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
  /** what matters every day; the rest is collected or counted */
  GOODS = (
    '铜币 仙玉 声望 修为 木材 铁矿 石料 粮食 营造令 采办令 招贤令 求仙令 御兽丹 淬灵石 悟道残卷 洗髓灵露 ' +
    '盟贡 荣誉 矿石 兽魂 宴令 星图令 秘宝钥匙 银征收令 金征收令'
  ).split(' ');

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
  private days: Map<number, number>[] = [];

  /** a line for the day that ends */
  note(hand: Hand, day: number, events: object) {
    const { player } = hand;
    this.days.push(hand.spent);
    hand.spent = new Map();
    const spentLately = (id: number) => {
      const last = this.days.slice(-IDLE);
      return last.reduce((sum, spent) => sum + (spent.get(id) ?? 0), 0) / last.length;
    };
    const idle = [...holdings(player)].filter(
        ([id, num]) => num > 20 && num > IDLE * spentLately(id) && GOODS.includes(nameOf(id)),
      ),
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
      ...Object.fromEntries(
        Object.entries(BOARDS).map(([board, type]) => [`#${board}`, standingOf(player, type).place]),
      ),
      ...events,
      scarce: lacking.join(' '),
      idle: idle.map(([id, num]) => `${nameOf(id)} ${short(num)}`).join(' '),
      undone: unfinished(hand, TaskType.Day).join(' '),
      step: unfinished(hand, TaskType.Subtask).join(' '),
    };
  }
}
