/*
 * Shows one bond as a card, with its name, a wrapped description and a sideways list of member
 * portraits.
 */
import { comp, prefab } from '@engine';
import { Card, ListView, Text } from '@kit';
import { FettersItemList } from '@script/given/view/FettersItemList';
import FettersItem from './FettersItem';

export default prefab('prefab/disciple/FettersItemList', () => (
  <Card name="fetter" w={640} gap={12}>
    {comp(FettersItemList)}
    <Text name="fetterName" kind="head" size={26} />
    <Text name="desc" wrap size={21} />
    <ListView name="members" cell={FettersItem} axes="x" h={120} grow={0} />
  </Card>
));
/**
 * Entries of members have the shape of the FettersItem sample, because that prefab is the list's
 * cell.
 */
export const sample = {
  fetterName: '桃园旧义',
  desc: '一同上阵时，攻击+5%\n激活：武力+20\n一星：武力+40',
  members: [{ head: 'head:20101' }, { head: 'head:20102' }, { head: 'head:20103' }],
};
