/*
 * Builds the recruitment page: a stage of heroes that takes the spare height, and two pools side
 * by side below it. Both pools use the same Pool component and differ in token, title and look, so
 * a change to Pool affects both. The wish gauge is placed inside the hero stage and keeps to its
 * top right corner.
 */
import { prefab } from '@engine';
import { Check, Page, Row } from '@kit';
import { RecruitProps } from '@script/names/enums';
import { CurrencyBar } from '@script/ui/widgets';
import { EmployeeLotteryView } from '@script/view/employeeLottery/EmployeeLotteryView';
import { Heroes } from '@script/view/employeeLottery/HeroStage';
import { Pool } from '@script/view/employeeLottery/RecruitPool';
import { Wish } from '@script/view/employeeLottery/WishGauge';

export default prefab('prefab/employeeLottery/EmployeeLotteryView', () => (
  <Page
    name="EmployeeLotteryView"
    title="点将台"
    help={false}
    purse={<CurrencyBar />}
    frame="room:banquet"
    gap={8}
  >
    <EmployeeLotteryView />
    <Heroes grow={1}>
      <Wish name="wishNode" right={0} top={4} />
    </Heroes>
    <Row gap={12} align="stretch">
      <Pool name="normalRecruit" token={RecruitProps.normal} title="普通招募" look="gold" />
      <Pool name="highRecruit" token={RecruitProps.high} title="高级招募" look="red" />
    </Row>
    <Check name="audioBtn" text="令牌不足时以仙玉补足" light self="center" />
  </Page>
));

/**
 * Gives both pools the same three fields. The normal one has free set to false because its promise
 * text is still counting down to the free turn.
 */
const pool = (promise: string, owned: string, free: boolean) => ({ promise, owned, free });
export const sample = {
  normalRecruit: pool('<color=#00ff00>07:59:12后</c><color=#FFEC19>免费</color>', '6', false),
  highRecruit: pool(
    '再招募<color=#00FF00>9</c>次必得<color=#FF00D7>良将</c>或<color=#FFA800>名将</c>',
    '10',
    false,
  ),
  'wishNode/points': '75/150',
};
