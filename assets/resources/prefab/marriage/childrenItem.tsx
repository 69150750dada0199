/*
 * Lays out one list row for a possible match: portrait, name, income and owner first, the marry
 * button at the end.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListRow, Rich, Text } from '@kit';
import { ChildHead } from '@script/view/marriage/ChildHead';
import { childrenItem } from '@script/view/marriage/childrenItem';

/**
 * The class goes in through comp() because JSX reads a lower-case tag such as childrenItem as a
 * built-in element name, not as the imported class.
 */
export default prefab('prefab/marriage/childrenItem', () => (
  <ListRow name="childrenItem" h={136} gap={16} pad={[8, 20, 14, 18]}>
    {comp(childrenItem)}
    <ChildHead name="child" size={94} />
    <Column gap={4} grow={1} align="start">
      <Text name="childName" kind="head" size={25} />
      <Rich name="income" size={21} />
      <Text name="owner" kind="small" size={20} />
    </Column>
    <Btn name="marry" text="联姻" look="red" size="small" />
  </ListRow>
));
/**
 * Puts label and unit around bare values: income '1840' becomes 赚速：, the coin icon, then 1840/秒,
 * so callers pass the figure alone.
 */
const match = (childName: string, childrenId: number, owner: string, income: string) => ({
  child: { childrenId },
  childName,
  income: `赚速：<img src='icon:铜币' /> ${income}/秒`,
  owner: `主公：${owner}`,
});
export const matches = [
  match('独孤承影', 601, '独孤照夜', '1840'),
  match('顾景行', 401, '顾长风', '966'),
  match('沈寒山', 301, '沈清歌', '412'),
  match('裴云起', 101, '裴无咎', '188'),
];
export const sample = matches[0];
