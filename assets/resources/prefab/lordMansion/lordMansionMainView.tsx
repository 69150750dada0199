/*
 * Sets the mansion panel into a full page and adds a column of salary, dress and settings buttons
 * at its right edge. The panel is stretched with FULL, and the buttons follow it in the same node
 * so that they lie on top. The sample is re-exported from lordMansionItem.
 */
import { comp, prefab } from '@engine';
import { Column, FULL, IconBtn, Page } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { lordMansionMainView } from '@script/view/lordMansion/lordMansionMainView';
import LordMansionItem from './lordMansionItem';

export default prefab('prefab/lordMansion/lordMansionMainView', () => (
  <Page name="lordMansionMainView" title="主公府" help={false} purse={<CurrencyBar />} frame="room:library">
    {comp(lordMansionMainView)}
    <node grow={1}>
      <LordMansionItem name="item" {...FULL} />
      <Column right={0} top={10} gap={12}>
        <IconBtn name="salaryBtn" icon="icon:元宝" text="俸禄" look="red" />
        <IconBtn name="dressBtn" icon="gi:kimono/red" text="换装" look="gold" />
        <IconBtn name="settingBtn" icon="gi:cog/paper" text="设置" />
      </Column>
    </node>
  </Page>
));
export { sample } from './lordMansionItem';
