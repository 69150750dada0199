/*
 * Builds one row of the talent list: a medal that is also a button, then title, level and gain,
 * and a button to raise the talent.
 */
import { Button, comp, prefab } from '@engine';
import { Btn, Column, ListRow, Pic, Row, Text } from '@kit';
import { TalentItem } from '@script/given/view/TalentItem';

export default prefab('prefab/Talent/TalentItem', () => (
  <ListRow name="talent" w={660} h={118}>
    {comp(TalentItem)}
    <Pic name="details" frame="medal:wood" w={84} h={84}>
      {comp(Button)}
      <Pic name="icon" w={52} h={52} />
    </Pic>
    <Column grow={1} gap={6} align="start">
      <Row gap={14}>
        <Text name="title" kind="head" size={25} />
        <Text name="level" kind="value" />
      </Row>
      <Text name="gain" size={21} />
    </Column>
    <Btn name="raise" text="提升" look="jade" size="small" />
  </ListRow>
));
/**
 * TalentView takes this as its first martial row; keys match the node names above.
 */
export const sample = {
  icon: 'gi:broadsword/red',
  title: '剑心通明',
  level: '3/10',
  gain: '武力+24',
};
