/*
 * Lays out a row for one marriage request, with the suitor's portrait, four lines of text and two
 * buttons, agree above reject.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListRow, Rich, Text } from '@kit';
import { ChildHead } from '@script/view/marriage/ChildHead';
import { chosechildrenItem } from '@script/view/marriage/chosechildrenItem';

export default prefab('prefab/marriage/chosechildrenItem', () => (
  <ListRow name="chosechildrenItem" h={178} gap={16} pad={[10, 20, 16, 18]}>
    {comp(chosechildrenItem)}
    <ChildHead name="suitor" />
    <Column gap={4} grow={1} align="start">
      <Text name="childName" kind="head" size={24} />
      <Text name="owner" size={21} />
      <Text name="request" size={21} color="#a32c16" />
      <Rich name="income" size={21} />
    </Column>
    <Column gap={10}>
      <Btn name="agree" text="同意联姻" look="red" size="small" />
      <Btn name="reject" text="拒绝联姻" look="wood" size="small" />
    </Column>
  </ListRow>
));
/**
 * Two sides are named here: owner is the suitor's player, own is the child being asked for. So
 * suit('沈寒山', 301, '沈清歌', '云知微') gives the request 请求与云知微联姻. The income is one fixed text, the
 * same for each suitor.
 */
const suit = (childName: string, childrenId: number, owner: string, own: string) => ({
  suitor: { childrenId },
  childName: `子嗣：${childName}`,
  owner: `玩家：${owner}`,
  request: `请求与${own}联姻`,
  income: "赚速：<img src='icon:铜币' /> 1680.7万/秒",
});
export const suits = [
  suit('沈寒山', 301, '沈清歌', '云知微'),
  suit('顾景行', 401, '顾长风', '云知微'),
  suit('柳灵犀', 202, '柳如初', '云小满'),
];
export const sample = suits[0];
