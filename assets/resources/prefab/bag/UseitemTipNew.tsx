/*
 * Lays out an item's description window with a list of places where the item can be obtained. The
 * list scrolls once it is taller than 470.
 */
import { prefab } from '@engine';
import { Column, Scroll, Section, Window } from '@kit';
import { Intro, TsLayout } from '@script/ui/widgets';
import { UseitemTipNew } from '@script/view/bag/UseitemTipNew';
import Jump from '../Common/InterfaceJumpNew';

export default prefab('prefab/bag/UseitemTipNew', () => (
  <Window name="itemTip" title="物品" w={640} gap={18}>
    <UseitemTipNew quickClose />
    <Intro name="good" isShowCount={false} />
    <Column name="sources" gap={12}>
      <Section text="获取途径" />
      <Scroll most={470}>
        <Column name="list" gap={10}>
          <TsLayout of={() => <Jump />} />
        </Column>
      </Scroll>
    </Column>
  </Window>
));
/**
 * Builds the data of one Jump row.
 */
const jump = (spIcon: string, theName: string, desc: string) => ({ spIcon, theName, desc });
/**
 * list is the name of the column around TsLayout, so the array is keyed by that column.
 */
export const sample = {
  good: { id: 70001, count: 12 },
  list: [
    jump('crest:战役:red', '征战', '挥师出征，收复九州失地。'),
    jump('crest:商店:red', '集市', '以物易物，调剂木石铁粮。'),
  ],
};
