import type { ItemData } from '@kit';
import type { Reward } from '../utils/goods';

/** what a cell shows of a reward */
export const cellOf = ({ base, count }: Reward): ItemData => ({
  name: base.name,
  quality: base.quality_type - 1,
  count,
});
