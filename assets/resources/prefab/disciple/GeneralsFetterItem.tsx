/*
 * Lays out one bond as a list row, with its name, activation state and bonus at the left, the
 * members' heads in the middle and a button at the right. TsLayout repeats the Member template for
 * the entries of lyReward.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListRow, Pic, Row, StarRow, Tag, Text } from '@kit';
import { TsLayout } from '@script/ui/TsLayout';
import { GeneralsFetterItem } from '@script/view/disciple/GeneralsFetterItem';

const Member = () => (
  <Pic w={74} h={74}>
    <Pic name="head" w={66} h={66} />
  </Pic>
);

/**
 * The inactive tag and the star row sit side by side in one line, and the sample hides the stars
 * while the tag stays. The button has no text in the markup, so its label must be supplied, here
 * 查看.
 */
export default prefab('prefab/disciple/GeneralsFetterItem', () => (
  <ListRow name="fetter" w={640} h={112} gap={10}>
    {comp(GeneralsFetterItem)}
    <Column grow={1} gap={6} align="start">
      <Row gap={10}>
        <Text name="fetterName" kind="head" size={25} />
        <Tag name="noActivate" look="gray" text="未激活" />
        <StarRow name="fetterStarVss" size={22} />
      </Row>
      <Text name="fetterAdd" size={21} />
    </Column>
    <Row name="lyReward" gap={6}>
      {comp(TsLayout, { of: Member })}
    </Row>
    <Btn name="examineBtn" size="small" w={116} />
  </ListRow>
));
export const sample = {
  fetterName: '云岭双璧',
  fetterStarVss: false,
  fetterAdd: '武力+1%',
  lyReward: [20201, 20202],
  examineBtn: '查看',
};
