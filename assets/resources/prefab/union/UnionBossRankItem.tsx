import { prefab } from '@engine';
import { Row, Text } from '@kit';
import { UnionBossRankItem } from '@script/view/union/UnionBossRankItem';

export default prefab('prefab/union/UnionBossRankItem', () => (
  <Row name="UnionBossRankItem" h={36} pad={[0, 10]} gap={6}>
    <UnionBossRankItem />
    <Text name="rank" kind="number" size={20} w={32} />
    <Text name="theName" kind="light" size={20} grow={1} />
    <Text name="damage" kind="number" size={19} />
  </Row>
));
export const rank = (place: number, theName: string, damage: string) => ({
  rank: `${place}.`,
  theName,
  damage,
});
export const sample = rank(1, '顾长风', '2860000');
