/*
 * Hands UnionBossRankItem to the shared StandingRow, so the layout of the row is changed there,
 * not here.
 */
import { prefab } from '@engine';
import { standing, StandingRow } from '@script/ui/StandingLine';
import { UnionBossRankItem } from '@script/view/union/UnionBossRankItem';

export default prefab('prefab/union/UnionBossRankItem', () => <StandingRow of={UnionBossRankItem} />);
export const sample = standing(1, '顾长风', 2860000);
