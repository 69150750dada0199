// The look that the activity and the welfare window share: what they offer at the top, the chosen one below.
import type { Child, Prefab } from '@engine';
import { ListView, Page } from '@kit';
import { CurrencyBar, Panels } from '../../ui/widgets';

export const ActivityPage = (props: { name: string; title: string; tab: Prefab<any>; children: Child }) => (
  <Page name={props.name} title={props.title} help={false} purse={<CurrencyBar />}>
    {props.children}
    <ListView name="strip" cell={props.tab} axes="x" grow={0} h={140} gap={2} frame="strip" />
    <Panels name="panels" />
  </Page>
);
