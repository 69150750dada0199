import type { Sprite } from '@engine';
import type { EmployeeConfig } from '../../config/rows';
import { CampIcon, CorpsIcon, QualityIcon } from '../../names/looks';

/** The seals beside a disciple tell his rank, if he has one, his camp and his arms. */
export function showSeals(
  { quality_level, type, arms }: EmployeeConfig,
  quality: Sprite,
  camp: Sprite,
  corps: Sprite,
) {
  const rank = QualityIcon[quality_level];
  quality.node.active = !!rank;
  if (rank) quality.frame = `Disciple/${rank}`;
  camp.frame = `Disciple/${CampIcon[type - 1]}`;
  corps.frame = `Common/${CorpsIcon[arms - 1]}`;
}
