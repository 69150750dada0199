// Mounts: what they give, what breeding takes, and what the scores of a wash mean.
import type { PetConfig, PetRandomConfig } from '@script/config/rows';
import { base } from './disciple-growth';
import { range } from './economy';
import { goodId } from './goods';
import { MOUNTS, type Mount } from './mount-list';
import type { Content } from './tables';

const MAX_LEVEL = 100;

function kind({ id, name, quality, parents, description }: Mount): PetConfig {
  const strength = base(quality);
  return {
    id,
    quality_level: quality,
    name,
    level: 1,
    max_level: MAX_LEVEL,
    icon: `${id}`,
    description,
    aptitude: quality,
    attack: Math.round(0.8 * strength),
    intelligence: Math.round(0.25 * strength),
    magic: Math.round(0.2 * strength),
    hp: Math.round(4 * strength),
    speed: 60 + 12 * quality + (id % 4) * 3,
    upgrade_id: parents,
    target_id: MOUNTS.find(other => other.parents === id)?.id ?? 0,
    level_hp: Math.round(0.3 * strength),
    level_speed: 1 + quality,
    random_level: quality < 5 ? 0 : 20,
    random_count: 100,
    upgrade_num: 3,
    // the costs stand at the material, for the mount that is bred from it
    upgrade_ids: goodId('铜币'),
    upgrade_nums: [20000, 100000, 500000, 3000000, 20000000, 20000000][quality - 1]!,
    upgrade_item_ids: `${goodId('御兽丹')}`,
    upgrade_item_nums: `${[20, 60, 150, 400, 1000, 1000][quality - 1]}`,
  };
}
/** the least score of each quality */
const GRADES: [score: number, name: string][] = [
  [0, '平庸'],
  [6, '尚可'],
  [11, '优良'],
  [16, '精良'],
  // a rider's page calls a mount perfect from here on
  [20, '完美'],
  [28, '无双'],
];
const score = (score: number): PetRandomConfig => {
  const quality = GRADES.filter(([least]) => least <= score).length;
  return { score, id: score, name: GRADES[quality - 1]![1], quality, hp_percent: 70 * score };
};

export const mountTables = {
  PetConfig: MOUNTS.map(kind),
  PetRandomConfig: range(31, 0).map(score),
  PetStarConfig: [],
} satisfies Content;
