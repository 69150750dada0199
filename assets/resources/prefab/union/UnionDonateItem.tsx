/*
 * One row of the donation log, with donor and time above and what was given below; gift fills its
 * three texts.
 */
import { prefab } from '@engine';
import { Column, ListRow, Rich, Row, Text } from '@kit';
import { UnionDonateItem } from '@script/view/union/UnionDonateItem';

export default prefab('prefab/union/UnionDonateItem', () => (
  <ListRow name="UnionDonateItem" h={98} pad={[8, 20, 12, 20]}>
    <UnionDonateItem />
    <Column gap={4} grow={1}>
      <Row>
        <Rich name="theName" size={22} color="#3a2414" grow={1} />
        <Text name="time" kind="small" />
      </Row>
      <Rich name="content" size={19} color="#705839" />
    </Column>
  </ListRow>
));
/**
 * The donor and the kind vary, while the time and the gains in content are fixed text. Colours are
 * inline tags, so both texts that carry them sit in Rich nodes.
 */
export const gift = (name: string, kind: string) => ({
  theName: `主公：<color=#2f7d1f>${name}</color>`,
  time: '2024.05.06  12:00:00',
  content: `进行了<color=#d22a10>${kind}</color>，增加了15点捐献进度，500联盟经验，500联盟贡献`,
});
export const sample = gift('沈清歌', '土豪捐献');
