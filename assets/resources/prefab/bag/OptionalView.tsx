/*
 * Lays out the window for choosing rewards from a selectable pack: a titled list of choices, the
 * running total and the use button.
 */
import { prefab } from '@engine';
import { Btn, ListView, Row, Section, Space, Text, Window } from '@kit';
import { OptionalView } from '@script/view/bag/OptionalView';
import Choice from './Optionalitem';

export default prefab('prefab/bag/OptionalView', () => (
  <Window name="choices" title="自选礼包" h={760} gap={16}>
    <OptionalView quickClose />
    <Section name="boxName" text="招贤自选匣" />
    <ListView name="optionalList" cell={Choice} gap={10} />
    <Row>
      <Text name="selectNum" kind="value" size={24} />
      <Space />
      <Btn name="use" text="使用" look="red" />
    </Row>
  </Window>
));
/**
 * The keys must equal the node names in Optionalitem, which is the list's cell.
 */
const choice = (id: number, theName: string, count: number, inputBox: string) => ({
  gridItem: { id, count },
  theName,
  inputBox,
});
/**
 * The amounts 2, 0 and 1 add up to the 3 in "3/4".
 */
export const sample = {
  selectNum: '已选: 3/4',
  optionalList: [
    choice(70001, '招贤令', 20, '2'),
    choice(70002, '求仙令', 5, '0'),
    choice(10002, '仙玉', 500, '1'),
  ],
};
