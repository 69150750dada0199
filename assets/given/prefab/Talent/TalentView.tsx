/*
 * Builds the talent page: two cards, one for each way, between a title with currencies and a
 * footer with the points left and a reset button. Rows come from the TalentItem prefab.
 */
import { comp, prefab } from '@engine';
import { Btn, Card, Column, Page, Section, Space, Text } from '@kit';
import { TalentView } from '@script/given/view/TalentView';
import { CurrencyBar, TsLayout } from '@script/ui/widgets';
import TalentItem, { sample as talent } from './TalentItem';

/**
 * The name goes to the column that holds the rows, not to the card, and the lists in the sample go
 * by it.
 */
const Way = (name: string, text: string) => (
  <Card gap={12}>
    <Section text={text} />
    <Column name={name} gap={6}>
      {comp(TsLayout, { of: TalentItem })}
    </Column>
  </Card>
);

export default prefab('prefab/Talent/TalentView', () => (
  <Page
    name="TalentView"
    title="宗门天赋"
    purse={<CurrencyBar />}
    footer={[
      <Text name="points" kind="light" size={27} bold />,
      <Space />,
      <Btn name="reset" text="重置" look="wood" />,
    ]}
  >
    <TalentView cache />
    {Way('martial', '剑道')}
    {Way('civil', '文道')}
  </Page>
));
/**
 * In the full row, 10/10, raise is an object that changes the button's text and grays it.
 */
export const sample = {
  points: '天赋点：6',
  martial: [
    talent,
    { icon: 'gi:breastplate/red', title: '铜皮铁骨', level: '0/10', gain: '每级：统率+25' },
    { icon: 'gi:crossed-swords/red', title: '同门一心', level: '1/10', gain: '武力+4　统率+12' },
  ],
  civil: [
    {
      icon: 'gi:open-book/jade',
      title: '博览群书',
      level: '10/10',
      gain: '智力+60',
      raise: { text: '已满级', gray: true },
    },
    { icon: 'gi:lotus-flower/jade', title: '吐纳有方', level: '0/10', gain: '每级：统率+15　智力+2' },
    { icon: 'gi:abacus/jade', title: '运筹帷幄', level: '2/10', gain: '武力+6　智力+6' },
  ],
};
