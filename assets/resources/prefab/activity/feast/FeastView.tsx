/*
 * Lays out the feast entrance: opening hours and the shop button on top, the kinds of feast in the
 * middle, and the remaining visits with a button to attend in the footer. The cards come from
 * FeastItem through TsLayout. A Space on each side of the list shares out the spare height and
 * keeps the cards centred.
 */
import { prefab } from '@engine';
import { Btn, Column, Page, Row, Space, Text } from '@kit';
import { CCYID } from '@script/names/enums';
import { TsLayout } from '@script/ui/TsLayout';
import { CurrencyBar } from '@script/ui/widgets';
import { FeastView } from '@script/view/feast/FeastView';
import FeastItem, { kind } from './FeastItem';

const Footer = () => (
  <Row grow={1} gap={18}>
    <Space />
    <Text name="label_fuyanCount" kind="light" size={24} />
    <Btn name="btn_fuyan" text="前去赴宴" look="red" w={220} />
  </Row>
);
export default prefab('prefab/activity/feast/FeastView', () => (
  <Page
    name="FeastView"
    title="宴会"
    frame="room:banquet"
    purse={<CurrencyBar ids={[CCYID.PARTY, CCYID.JADE]} />}
    footer={<Footer />}
  >
    <FeastView />
    <Row gap={14}>
      <Row frame="strip" h={58} grow={1} spread="center">
        <Text name="rt_desc" kind="light" size={24} />
      </Row>
      <Btn name="btn_convert" text="宴会商店" size="small" look="wood" w={164} />
    </Row>
    <Space />
    <Column name="layout_list" gap={16}>
      <TsLayout of={() => <FeastItem />} />
    </Column>
    <Space />
  </Page>
));
/**
 * Each entry is built with kind, so its keys follow FeastItem's node names without being repeated
 * here.
 */
export const sample = {
  rt_desc: '每天晚上19:00-22:00可举办宴会',
  label_fuyanCount: '剩余次数：3/3',
  layout_list: [
    kind('县公宴', 10, 100, 'banner:茶:jade'),
    kind('郡公宴', 20, 300, 'banner:酒:violet'),
    kind('国公宴', 50, 800, 'banner:宴席:red'),
  ],
};
