import { ActId, TaskType as TaskKind } from './enums';

/** Frames of heads by quality; 0 is the plain one, also of empty and locked places. */
export const QualityLevel = ['kuang', 'kuang1', 'kuang2', 'kuang3', 'kuang4', 'kuang5', 'kuang6'];
/** Grounds of item cells by quality. */
export const backQualityLevel = QualityLevel;
/** Badges of a disciple's quality; the first quality has none. */
export const QualityIcon = ['', '', 'wjhd_pj', 'wjhd_yj', 'wjhd_lj', 'wjhd_mj', 'wjhd_dj'];

/** Grounds behind a disciple of camp 1 to 4, in the bundle AppConst.gameBgPath. */
export const CampBgImage = ['', 'bj_wei', 'bj_shu', 'bj_wu', 'bj_qun'];
/** Badges by camp - 1. */
export const CampIcon = ['wjhd_weig', 'wjhd_shug', 'wjhd_wug', 'wjhd_qunx'];
/** Badges by arms - 1. */
export const CorpsIcon = ['ride', 'shield', 'bow', 'gun'];

/** the first VIP level of each frame; from the last one on the frame stays as it was */
const VIP_FRAMES = [
  { from: -Infinity, frame: 'vip_tx' },
  { from: 1, frame: 'vip_tx1' },
  { from: 2, frame: 'vip_tx2' },
  { from: 5, frame: 'vip_tx3' },
  { from: 8, frame: 'vip_tx4' },
  { from: 11, frame: 'vip_tx5' },
  { from: 19, frame: '' },
];
/** The ring around a player's head, in the folder vipPay of the bundle Pay; empty where it is not to change. */
export const vipFrame = (vipLevel: number) => VIP_FRAMES.findLast(({ from }) => vipLevel >= from)!.frame;

/** Title and ground of the emperor screen, by activity. */
export const EmperorType: Record<number, string> = { [ActId.Emperor]: 'djzg6', 115: 'dqlx2' };
export const EmperorBgType: Record<number, string> = { [ActId.Emperor]: 'djzg1', 115: 'dqlx1' };

/** Disciples who are shown moving, in place of their still picture. */
export const GeneralsEffect = [
  20106, 20414, 20418, 20422, 20430, 20501, 20502, 20503, 20504, 20437, 20436, 20307, 20409, 20428, 20426,
];

/** Titles in the tip of a task's progress. */
export const TaskType: Partial<Record<TaskKind, string>> = {
  [TaskKind.Subtask]: '主线任务',
  [TaskKind.Main]: '主线任务',
  [TaskKind.Achievement]: '成就任务',
  [TaskKind.Day]: '日常任务',
  [TaskKind.Week]: '周常任务',
};
