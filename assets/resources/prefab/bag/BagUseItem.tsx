/*
 * Lays out the card for the chosen bag item: its icon, name and description, with the action
 * buttons in a column at the right. One layout serves plain goods and items with attributes,
 * because the parts that differ start inactive and must be switched on when needed.
 */
import { prefab } from '@engine';
import { Btn, Card, Column, Grid, Row, StarRow, Text } from '@kit';
import { Goods } from '@script/ui/widgets';
import { BagUseItem } from '@script/view/bag/BagUseItem';

/**
 * lab_wearer, node_weapon and moreBtn start with active={false}, so a plain item shows its
 * description and two buttons. The description is cut at four lines to fit the card's fixed
 * height.
 */
export default prefab('prefab/bag/BagUseItem', () => (
  <Card name="chosen" h={206} pad={[18, 18, 20, 18]}>
    <BagUseItem />
    <Row gap={18} grow={1}>
      <Goods name="lyReward" size={116} self="start" />
      <Column grow={1} gap={4} self="start">
        <Row gap={8}>
          <Text name="paopName" kind="head" />
          <Text name="lab_wearer" kind="small" active={false} />
        </Row>
        <Text name="paopDetails" wrap lineLimit={4} size={21} />
        <Column name="node_weapon" gap={6} active={false}>
          <Grid cols={2} gap={6}>
            <Text name="lab_hp" />
            <Text name="lab_atk" />
            <Text name="lab_intelligence" />
            <Text name="lab_speed" />
          </Grid>
          <StarRow name="lay_star" size={28} />
        </Column>
      </Column>
      <Column gap={12} w={164}>
        <Btn name="singleBtn" text="使用" look="red" w={164} />
        <Btn name="moreBtn" text="获取途径" look="jade" w={164} active={false} />
        <Btn name="allBtn" text="批量使用" look="jade" w={164} />
      </Column>
    </Row>
  </Card>
));
/**
 * The long description is there to exercise wrapping in the narrow middle column.
 */
export const sample = {
  lyReward: { id: 80201, count: 12 },
  paopName: '百宝囊',
  paopDetails:
    '伸手进去，摸到什么算什么。随机可得其一：铜币×20000、修为×2000、御兽丹×30、悟道残卷×30、淬灵石×8、招贤令×2。',
};
const gray = { gray: true };
/**
 * Overrides the plain sample for a count of 0: the note beside the name gets its text and both use
 * buttons turn gray, while name and description carry over.
 */
export const usedUp = {
  ...sample,
  lyReward: { id: 80201, count: 0 },
  lab_wearer: '(已用完)',
  singleBtn: gray,
  allBtn: gray,
};
