/*
 * Lays out the mansion panel: the master's figure with titles and nickname above, and below it a
 * card with level, two goals, the needs of the next grade and the button to advance.
 */
import { Button, comp, prefab } from '@engine';
import { Bar, Btn, Card, Column, NameSign, Pic, RoundBtn, Row, Space, Tag, Text } from '@kit';
import { lordMansionItem } from '@script/view/lordMansion/lordMansionItem';
import { NextGradeView } from '@script/view/lordMansion/NextGrade';
import { MasterFigure } from '@script/view/player/Master';

/**
 * The name argument yields two node names: exp gives bar_exp and btn_exp. Renaming a goal
 * therefore means changing the matching sample key as well.
 */
const Goal = (name: string, icon: string, text: string) => (
  <Row gap={12} h={56}>
    <Pic frame={icon} w={42} h={42} />
    <Text text={text} />
    <Bar name={'bar_' + name} look="gold" h={28} grow={1} />
    <RoundBtn name={'btn_' + name} sign="plus" w={44} />
  </Row>
);

/**
 * nOtitle and sp_title take the same spot under the caption, so only one of them should be on; the
 * sample sets nOtitle to false because it has a title picture.
 */
export default prefab('prefab/lordMansion/lordMansionItem', () => (
  <Column name="lordMansionItem" h={1180} gap={12}>
    {comp(lordMansionItem)}
    <node grow={1}>
      <MasterFigure name="master" left={0} right={0} top={68} bottom={44} />
      <NameSign name="lb_leName" size={34} left={0} top={10} />
      <Text kind="number" font="body" size={19} text="我的称号" top={-4} />
      <Text name="nOtitle" kind="number" font="body" size={20} text="暂无称号" top={34} />
      <Pic name="sp_title" w={180} h={48} top={24} />
      <Row name="nickname" frame="row:dark" bottom={0} pad={[8, 22, 12, 22]} gap={10}>
        {comp(Button)}
        <Tag name="vipLv" look="gold" />
        <Text name="theName" kind="light" size={27} bold />
        <Pic frame="gi:quill-ink/gold" w={32} h={32} />
      </Row>
    </node>
    <Card gap={10}>
      <Row>
        <Row gap={10}>
          <Text name="sectName" kind="head" size={30} />
          <Tag name="lb_level" look="jade" />
        </Row>
        <Space />
        <Btn name="btn_bazaar" text="详情" look="wood" size="small" />
      </Row>
      {Goal('exp', 'icon:声望', '声望')}
      {Goal('income', 'icon:铜币', '赚速')}
      <NextGradeView name="next" />
      <Btn name="btn_levlUp" text="突破" look="red" size="big" self="center" />
    </Card>
  </Column>
));
/**
 * bar_exp is past its target, 512 against 450, while bar_income still falls short, 640 against
 * 830. In next, ids and amounts are lists joined by | and paired by position: 10002 goes with 130
 * and 70001 with 2, so both must keep the same length and order.
 */
export const sample = {
  master: [1, 8],
  sp_title: 'label:云岭少侠:jade',
  nOtitle: false,
  theName: '云中鹤',
  vipLv: 'VIP3',
  lb_leName: '县尉',
  sectName: '云岭宗',
  lb_level: '8级',
  bar_exp: [512, 450],
  bar_income: [640, 830],
  next: {
    next_id: 9,
    emp_level: 74,
    emp_num: 5,
    item_nums: '90',
    level_item_ids: '10002|70004|70031|70001',
    level_item_nums: '130|13|13|2',
  },
};
