// The sect's levels: official grades with their salaries and promotions, level packs, previews and VIP levels.
import type { LevelRewardConfig, PlayerLevelConfig, PlayPreviewConfig } from '@script/config/rows';
import { LEVELS } from './disciple-growth';
import { SECT_LEVELS, earning, minutes, esteem, neat, range, workersOfBuilding } from './economy';
import { functionOf, opensAt } from './functions';
import { gift, goodId, items } from './goods';
import type { Content } from './tables';

/** one name a level, from a nobody to the lord of all under heaven */
const GRADES = (
  '布衣 里正 亭长 乡佐 游徼 啬夫 县佐 县尉 县丞 县令 郡掾 功曹 督邮 主簿 郡丞 郡尉 太守 从事 治中 别驾 ' +
  '刺史 州牧 校尉 都尉 骑都尉 虎贲郎 中郎将 牙门将 裨将军 偏将军 安远将军 平寇将军 镇军将军 征西将军 前将军 ' +
  '后将军 左将军 右将军 卫将军 车骑将军 骠骑将军 大将军 侍中 尚书 尚书令 中书令 廷尉 太常 御史大夫 司空 司徒 太尉 ' +
  '太保 太傅 太师 丞相 国公 郡王 亲王 天下共主'
).split(' ');

/**
 * Goods for one of five grades at a level. The third good joins from grade 3 on: grade 3 at level
 * 10 gives 仙玉 30 and 御兽丹 50, while grades 1 and 2 hold two goods only.
 */
const escort = (level: number, grade: number) =>
  gift(
    `铜币 ${minutes(10 * grade, level)}, 仙玉 ${10 * grade}` +
      (grade > 2 ? `, 御兽丹 ${10 * grade + 2 * level}` : ''),
  );
/**
 * The id is the level itself, counted from 1, so GRADES needs a name for every level up to
 * SECT_LEVELS; a missing one would leave the name undefined without an error.
 */
const levelRow = (id: number): PlayerLevelConfig => {
  // Every fifth level adds 求仙令. Level 10 gives the amounts 150|15|15|2|2, level 11 only four of
  // them.
  const promotion = gift(
      `仙玉 ${50 + 10 * id}, 营造令 ${5 + id}, 采办令 ${5 + id}, 招贤令 ${1 + Math.floor(id / 10)}` +
        (id % 5 ? '' : ', 求仙令 2'),
    ),
    [primary, middle, senior, top, supreme] = range(5).map(grade => escort(id, grade));
  // The share of earning that income asks for grows by 0.03 a level and stops at 0.8 from level
  // 15; level 10 asks for 0.65. emp_num is 6 at level 10 and reaches its cap of 24 at level 59.
  // The last level has next_id 0 and takes LEVELS as emp_level instead of the formula. A level
  // that opens nothing gets '0', as an empty join falls through to it.
  return {
    id,
    name: GRADES[id - 1]!,
    exp: esteem(id),
    income: neat(Math.min(0.8, 0.35 + 0.03 * id) * earning(id)),
    item_ids: `${goodId('仙玉')}`,
    item_nums: `${50 + 5 * id}`,
    next_id: id < SECT_LEVELS ? id + 1 : 0,
    emp_num: Math.min(24, 3 + Math.floor(id / 2.8)),
    emp_level: id < SECT_LEVELS ? 10 + 8 * id : LEVELS,
    mine_max_time: 14400 + 600 * id,
    level_item_ids: promotion.ids,
    level_item_nums: promotion.nums,
    unlock_function:
      opensAt(id)
        .map(row => row.id)
        .join('|') || '0',
    plot_id: 0,
    worker_num: workersOfBuilding(id),
    build_train_cost_num: minutes(5, id),
    defend_cost_num: minutes(3, id),
    primary_item_ids: primary!.ids,
    primary_item_nums: primary!.nums,
    middle_item_ids: middle!.ids,
    middle_item_nums: middle!.nums,
    senior_item_ids: senior!.ids,
    senior_item_nums: senior!.nums,
    top_item_ids: top!.ids,
    top_item_nums: top!.nums,
    super_item_ids: supreme!.ids,
    super_item_nums: supreme!.nums,
    private_learn_cost: minutes(0.2, id),
    public_learn_cost: minutes(0.5, id),
    consortia_donate_cost_num: minutes(5, id),
  };
};
/**
 * Levels 5, 10, 15 and so on to 60.
 */
export const LEVEL_PACKS = range(12).map(step => 5 * step);
/**
 * Id, amounts and shop ids all follow from the place in LEVEL_PACKS, not from the level, so a
 * level put in between shifts every later pack.
 */
const levelPack = (level: number, i: number): LevelRewardConfig => {
  // For level 15, where i is 2: 招贤令 4, 银征收令 4 and 御兽丹 60, and on the card 仙玉 200.
  const free = gift(`招贤令 ${i + 2}, 银征收令 ${i + 2}, 御兽丹 ${20 * (i + 1)}`),
    card = gift(`仙玉 ${100 + 50 * i}`);
  // Two shop ids a pack, without overlap: 1501|1502 for the first, 1503|1504 for the second.
  return {
    id: i + 1,
    level,
    item1_ids: free.ids,
    item1_nums: free.nums,
    item2_ids: card.ids,
    item2_nums: card.nums,
    shop_ids: [1, 2].map(place => 1500 + 2 * i + place).join('|'),
  };
};

/** functions that announce themselves: [id, function, tab that the icon flies to, reward, first step of a plot] */
const PREVIEWS: [id: number, target: number, tab: number, reward: string, plot?: number][] = [
  [1, 12, 0, '仙玉 30, 铜币 5000'],
  [3, 201, 3, '仙玉 50, 招贤令 2'],
  [4, 7, 0, '御兽丹 50, 仙玉 50'],
  [5, 13, 0, '荣誉 200, 仙玉 50'],
  [6, 14, 0, '盟贡 200, 仙玉 50'],
  [2, 15, 0, '绢花 5, 桂花糕 3', 21],
  [7, 70, 0, '淬灵石 20, 仙玉 80'],
  [8, 202, 3, '修为 150000, 仙玉 80'],
  [9, 16, 0, '矿石 20000, 仙玉 80'],
  [10, 203, 3, '修为 200000, 仙玉 100'],
  [11, 204, 3, '御兽丹 80, 仙玉 100'],
  [12, 154, 0, '宴令 200, 仙玉 100'],
  [13, 205, 3, '求仙令 1, 仙玉 100'],
  [14, 17, 0, '活力饴糖 5, 仙玉 150'],
  [15, 18, 0, '桂花糕 10, 仙玉 200'],
];
/**
 * The banner goes by the preview's own id, not by the function: function 15 has preview_2. Without
 * a fifth cell plot_id is 0.
 */
const preview = ([
  id,
  target,
  postion_id,
  reward,
  plot_id = 0,
]: (typeof PREVIEWS)[number]): PlayPreviewConfig => {
  // Level, icon and texts are taken from the function itself, so a preview can't disagree with it.
  const { player_level, icon, name, desc } = functionOf(target);
  return {
    id,
    player_level,
    ...items(reward),
    icon,
    name,
    describe: desc,
    banner: `preview_${id}`,
    function_id: target,
    postion_id,
    plot_id,
  };
};

export const levelTables = {
  PlayerLevelConfig: range(SECT_LEVELS).map(levelRow),
  LevelRewardConfig: LEVEL_PACKS.map(levelPack),
  PlayPreviewConfig: PREVIEWS.map(preview),
} satisfies Content;
