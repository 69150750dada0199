// Children: twelve kinds, a boy and a girl of each gift, the three schools, and how children are born and grow up.
import type { ChildrenConfig, ChildrenLearnConfig } from '@script/config/rows';
import { range } from './economy';
import { goodId, items } from './goods';
import type { Content } from './tables';

const GIFTS = ['平庸', '活泼', '机灵', '机敏', '聪明', '睿智'];
const GROWN = [600, 800, 1000, 1300, 1600, 2000],
  JADE = [20, 40, 80, 150, 300, 600],
  /** what a lesson teaches */
  LESSONS = [10, 15, 20];

/** A child may be born of time spent with a beauty who is so close; the first one then comes for certain. */
export const BIRTH = { intimacy: 60, chance: 0.15 };
/** how often each gift comes, and the charm of the mother from which on she hopes for the better of two, three or four */
export const GIFT_CHANCES = [40, 30, 16, 8, 4, 2],
  CHARMS = [500, 1500, 4000];
/** lessons that a rested child can take, and that a candy is good for */
export const VITALITY = 20;
/** percent of a well-kept sect's earnings that a child of this quality earns when it is grown */
export const earningShare = (quality: number) => [1, 1.25, 1.5, 2, 2.5, 3][quality - 1]!,
  lessonOf = (school: number) => LESSONS[school - 1]!;

/** boys have odd ids: 101, 102 for the first gift, 201, 202 for the second */
const child = (quality: number, sex: number): ChildrenConfig => {
  const exp = GROWN[quality - 1]!;
  return {
    id: 100 * quality + sex,
    sex,
    quality,
    quality_name: GIFTS[quality - 1]!,
    head_icon: `zn_${100 * quality + sex}`,
    exp,
    grow_stage: range(7)
      .map(stage => Math.round((exp * stage) / 7))
      .join('|'),
    alone_rate: 200,
    ...items(`仙玉 ${JADE[quality - 1]}`),
  };
};
const SCHOOLS: ChildrenLearnConfig[] = ['自学', '私塾', '官学'].map((name, i) => ({
  id: i + 1,
  name,
  item_id: goodId('修为'),
  item_num: [100, 200, 400][i]!,
}));

export const childTables = {
  ChildrenConfig: range(6).flatMap(quality => [child(quality, 1), child(quality, 2)]),
  ChildrenLearnConfig: SCHOOLS,
  ChildrenSlot: [],
  ChildrenDropConfig: [],
} satisfies Content;
